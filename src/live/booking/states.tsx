/*
 * Two screens that stand in for the list of teachers: one when the offers couldn't be loaded, with
 * a way to try again, and one when the list came back empty.
 */
import { t } from '@/i18n/t';
import { AppState } from '@/ui/app-state';

export const Failed = ({ retry }: { retry(): void }) => (
  <AppState failed title={t('live.booking.failed')}>
    <button type="button" class="btn" onClick={retry}>
      {t('live.booking.retry')}
    </button>
  </AppState>
);

/** A deployment whose team has entered no teacher yet. */
export const Empty = () => (
  <AppState title={t('live.booking.none')} text={t('live.booking.noneText')}>
    <a class="btn" href="/learn/ai-teacher.html">
      {t('live.booking.toAi')}
    </a>
  </AppState>
);

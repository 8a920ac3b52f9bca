import { t } from '@/i18n/t';

export const Loading = () => (
  <div class="app-state" role="status">
    <span class="spinner" />
    <p>{t('live.booking.loading')}</p>
  </div>
);

export const Failed = ({ retry }: { retry(): void }) => (
  <div class="app-state app-state--error" role="alert">
    <div class="app-state-copy">
      <h2>{t('live.booking.failed')}</h2>
    </div>
    <button type="button" class="btn" onClick={retry}>
      {t('live.booking.retry')}
    </button>
  </div>
);

/** A deployment whose team has entered no teacher yet. */
export const Empty = () => (
  <div class="app-state">
    <div class="app-state-copy">
      <h2>{t('live.booking.none')}</h2>
      <p>{t('live.booking.noneText')}</p>
    </div>
    <a class="btn" href="/learn/ai-teacher.html">
      {t('live.booking.toAi')}
    </a>
  </div>
);

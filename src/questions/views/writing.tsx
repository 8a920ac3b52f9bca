import { t } from '@/i18n/t';
import type { ViewProps } from './view';

export function Writing({ answer, set }: ViewProps) {
  return (
    <textarea
      class="input uqr-write-area"
      rows={4}
      aria-label={t('questions.write', '你的答案')}
      value={typeof answer === 'string' ? answer : ''}
      onInput={(event) => set(event.currentTarget.value)}
    />
  );
}

import { t } from '@/i18n/t';
import type { ViewProps } from './view';

/** True or false; two whole statements to choose from carry no signs of right and wrong. */
export function TrueFalse({ question, answer, set }: ViewProps) {
  const statements = question.options.some((option) => /[.。!！?？]$/.test(option.content));
  return (
    <fieldset class={statements ? 'uqr-options' : 'uqr-true-false'}>
      <legend class="visually-hidden">{t('questions.one', '选择一个答案')}</legend>
      {question.options.map(({ key, content }, place) => (
        <label
          key={key}
          class={`option uqr-tf-btn${answer === key ? ' selected' : ''}`}
          data-key={key}
          data-value={place === 0}
        >
          <input
            type="radio"
            class="visually-hidden"
            name={`uqr-${question.id}`}
            checked={answer === key}
            onChange={() => set(key)}
          />
          <span class="uqr-key">{statements ? key : place ? '✗' : '✓'}</span>
          {content}
        </label>
      ))}
    </fieldset>
  );
}

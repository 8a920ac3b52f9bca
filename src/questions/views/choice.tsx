import { t } from '@/i18n/t';
import { Chinese } from './chinese';
import type { ViewProps } from './view';

/** One option of several. */
export function Choice({ question, answer, set }: ViewProps) {
  const pictures = question.options.some((option) => option.image);
  return (
    <fieldset class={pictures ? 'uqr-pictures' : 'uqr-options'}>
      <legend class="visually-hidden">{t('questions.one', '选择一个答案')}</legend>
      {question.options.map(({ key, content, image }) => (
        <label key={key} class={`option uqr-opt${answer === key ? ' selected' : ''}`} data-key={key}>
          <input
            type="radio"
            class="visually-hidden"
            name={`uqr-${question.id}`}
            checked={answer === key}
            onChange={() => set(key)}
          />
          {image && <img src={image} alt="" width="480" height="360" />}
          <span class="uqr-key">{key}</span>
          {content !== key && <Chinese of={content} />}
        </label>
      ))}
    </fieldset>
  );
}

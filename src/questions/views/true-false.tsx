import { t } from '@/i18n/t';
import { OneOf } from './one-of';
import type { ViewProps } from './view';

/** True or false; two whole statements to choose from carry no signs of right and wrong. */
export function TrueFalse(props: ViewProps) {
  const { options } = props.question;
  const statements = options.some((option) => /[.。!！?？]$/.test(option.content));
  return (
    <fieldset class={statements ? 'uqr-options' : 'uqr-true-false'}>
      <legend class="visually-hidden">{t('questions.one', '选择一个答案')}</legend>
      {options.map(({ key, content }, place) => (
        <OneOf key={key} {...props} option={key} class="uqr-tf-btn">
          <span class="uqr-key">{statements ? key : place ? '✗' : '✓'}</span>
          {content}
        </OneOf>
      ))}
    </fieldset>
  );
}

import { OneOf } from './one-of';
import { say } from './texts';
import type { ViewProps } from './view';

/** True or false; two whole statements to choose from carry no signs of right and wrong. */
export function TrueFalse(props: ViewProps) {
  const { options } = props.question;
  const statements = options.some((option) => /[.。!！?？]$/.test(option.content));
  return (
    <fieldset class={statements ? 'uqr-options' : 'uqr-true-false'}>
      <legend class="visually-hidden">{say('one')}</legend>
      {options.map(({ key, content }, place) => (
        <OneOf key={key} {...props} option={key} class="uqr-tf-btn">
          <span class="uqr-key">{statements ? key : place ? '✗' : '✓'}</span>
          {content}
        </OneOf>
      ))}
    </fieldset>
  );
}

import { OneOf } from '../one-of';
import type { ViewProps } from '../type';

/** Two whole statements to choose from carry no signs of right and wrong. */
export function TrueFalse(props: ViewProps<string>) {
  const { options } = props.question;
  const statements = options.some((option) => /[.。!！?？]$/.test(option.content));
  return (
    <div class={statements ? 'uqr-options' : 'uqr-true-false'}>
      {options.map(({ key, content }, place) => (
        <OneOf key={key} {...props} option={key} class="uqr-tf-btn">
          <span class="uqr-key">{statements ? key : place ? '✗' : '✓'}</span>
          {content}
        </OneOf>
      ))}
    </div>
  );
}

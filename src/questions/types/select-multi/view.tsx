/*
 * Draws a control for each option and tells it whether the model includes that option, chosen or
 * not.
 */
import { AnyOf } from '../any-of';
import type { ViewProps } from '../type';

export function Several(props: ViewProps<string[]>) {
  return (
    <div class="uqr-options">
      {props.question.options.map((option) => (
        <AnyOf
          key={option.key}
          {...props}
          option={option}
          isRight={!!props.judged?.model?.includes(option.key)}
        >
          {option.key}
        </AnyOf>
      ))}
    </div>
  );
}

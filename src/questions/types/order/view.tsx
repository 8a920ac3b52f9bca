/*
 * Draws the words as options, each pressed one with its place counted from 1.
 */
import { AnyOf } from '../any-of';
import type { ViewProps } from '../type';

/** Each word shows its place in the answer. */
export function Order(props: ViewProps<string[]>) {
  const { question, answer = [], judged } = props;
  const wordOf = (key?: string) => question.options.find((option) => option.key === key)?.content;
  return (
    <div class="uqr-order">
      {question.options.map((option) => {
        const place = answer.indexOf(option.key);
        // Words are compared, not keys: where the model is B A C D, pressing C first is still
        // right, because both read 我.
        const isRight = place >= 0 && option.content === wordOf(judged?.model?.[place]);
        return (
          <AnyOf key={option.key} {...props} option={option} isRight={isRight}>
            {place >= 0 && place + 1}
          </AnyOf>
        );
      })}
    </div>
  );
}

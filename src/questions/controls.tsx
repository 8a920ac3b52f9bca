import { localised } from '@/i18n/t';
import type { RawAnswer } from './record';
import { judge } from './rule';
import { typeOf } from './types';
import type { ViewProps } from './types/type';
import type { UnifiedQuestion } from './unified';

type Props = Pick<ViewProps, 'held' | 'set'> & {
  question: UnifiedQuestion;
  /** As the controls gave it; an answer that was kept goes through `restore` of its type first. */
  answer: RawAnswer;
  /** The answer can be seen, and no longer changed. */
  locked?: boolean;
  /** Locked, and what was right and wrong shows. */
  judged?: boolean;
  /** Where somebody else judges: a translation is right in other words, too. */
  isRight?: boolean | null;
};

/** What a question is answered with, whatever its type. */
export function Controls({ question, answer, locked, judged, isRight: known, held, set }: Props) {
  const type = typeOf(question.responseMode);
  const isRight = judged ? (known ?? judge(type.rule(question), answer)) : null;
  return (
    <fieldset class="uqr" disabled={locked || judged}>
      <legend class={type.showsTask ? 'field-hint' : 'visually-hidden'}>{localised(type.task)}</legend>
      <type.View
        question={question}
        answer={answer}
        held={held}
        judged={isRight === null ? undefined : { isRight, model: type.model(question) }}
        set={set}
      />
    </fieldset>
  );
}

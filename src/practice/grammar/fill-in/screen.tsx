/** Three sentences with a gap about one grammar point. Nothing is counted or kept. */
import { render } from 'preact';
import { useState } from 'preact/hooks';
import { byId } from '@/lib/page/by-id';
import { Mixed } from '@/ui/mixed';
import { type FillInPoint, type FillInQuestion, pointFor } from './bank';

/**
 * The first click settles a question: it sets `chosen`, which disables all four buttons, so the
 * choice can't be changed.
 */
function Question({ text, options, answer }: FillInQuestion) {
  const [chosen, selectAnswer] = useState<string>();
  // '小__，这是你的书吗？' gives '小' and '，这是你的书吗？'. A text should hold one gap, as anything after a second
  // would not be shown.
  const [before, after] = text.split('__');
  // Nothing is marked before a choice. After it the right option is marked in any case, and the
  // chosen one too if it is wrong: with 小 right and 第 chosen, 小 gets ' correct', 第 ' wrong' and 们
  // nothing. The space in front parts the class from 'option'.
  const look = (option: string) =>
    chosen === undefined ? '' : option === answer ? ' correct' : option === chosen ? ' wrong' : '';
  return (
    <section class="card gf-question">
      <p class="hanzi">
        {before}
        <span class="gf-gap">____</span>
        {after}
      </p>
      <div class="options options-short">
        {options.map((option) => (
          <button
            key={option}
            type="button"
            class={`option${look(option)}`}
            disabled={chosen !== undefined}
            onClick={() => selectAnswer(option)}
          >
            <span class="hanzi">{option}</span>
          </button>
        ))}
      </div>
    </section>
  );
}

/**
 * Each question keeps its own choice, and the button at the end asks nothing of them.
 */
const Exercise = ({ name, explanation, explanation_fr, explanation_en, questions }: FillInPoint) => (
  <>
    <section class="card stack">
      <h2>{name}</h2>
      <p>{explanation}</p>
      <p class="soft small" lang="fr">
        <Mixed text={explanation_fr} />
      </p>
      <p class="soft small" lang="en">
        <Mixed text={explanation_en} />
      </p>
    </section>
    {questions.map((question) => (
      <Question key={question.text} {...question} />
    ))}
    <button type="button" class="btn btn-wide" onClick={() => alert('练习完成！这个语法点你已经掌握了！')}>
      完成练习
    </button>
  </>
);

/**
 * Empties the area before Preact draws in it. An address without `g` shows the first point.
 */
export function startFillIn(): void {
  const area = byId('contentArea');
  area.textContent = '';
  render(<Exercise {...pointFor(new URLSearchParams(location.search).get('g'))} />, area);
}

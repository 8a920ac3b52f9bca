/*
 * Draws the page that follows an exam: the score with its band, four figures, buttons that call
 * back into the exam, and one foldable entry for each question. Data only flows down: `Result`
 * takes finished results and hands each judged question to `Detail`, where `Answers` picks the
 * fitting way to show what was given and what was right. Nothing here keeps state or judges an
 * answer; right and wrong arrive as `isCorrect`. Texts are looked up while drawing, so a change of
 * language shows with the next draw.
 */
import { Chinese } from '@/questions/chinese';
import { Figure } from '@/ui/figure';
import { Hanzi } from '@/ui/hanzi';
import { Mixed } from '@/ui/mixed';
import type { SampleExam } from './exam';
import { inLanguage, isFree, isListening, optionOf } from './paper';
import { Lines, Picture } from './question-view';
import { bandOf, type ExamResults, type Judged } from './scoring';
import { locale, say, type Text } from './texts';

type Props = { exam: SampleExam; results: ExamResults; totalScore: number; isKept: boolean };

/**
 * The band follows the accuracy, not the score: one right answer out of four, with three left
 * open, scores 25 of 100 but has an accuracy of 100 and the band `good`. The exam object leans on
 * two details here: `show` focuses the `h1`, which needs its `tabIndex`, and `reviewQuestions`
 * scrolls to the id `resultDetails`.
 */
export function Result({ exam, results, totalScore, isKept }: Props) {
  const { score, accuracy, correct, wrong, unanswered, duration } = results;
  return (
    <>
      <header class="h3-score" data-band={bandOf(accuracy)}>
        <h1 tabIndex={-1}>
          <b>{score}</b> <small>{say('resultTotal', { n: totalScore })}</small>
        </h1>
        <p class="soft">{say('resultAccuracy', { n: accuracy })}</p>
      </header>
      <dl class="figures card h3-figures">
        <Figure id="resultCorrect" name={say('statCorrect')} value={correct} />
        <Figure id="resultWrong" name={say('statWrong')} value={wrong} />
        <Figure id="resultUnanswered" name={say('statUnanswered')} value={unanswered} />
        <Figure id="resultTime" name={say('statDuration')} value={duration} />
      </dl>
      {isKept && <p class="note">{say('savedNotice')}</p>}
      <div class="h3-actions">
        <button type="button" class="btn" onClick={() => exam.reviewQuestions()}>
          {say('reviewWrong')}
        </button>
        <button type="button" class="btn btn-secondary" onClick={() => exam.openShareModal()}>
          {say('shareScore')}
        </button>
        <button type="button" class="btn btn-secondary" onClick={() => exam.renderHistoryPage()}>
          {say('histBtn2')}
        </button>
        <button type="button" class="btn btn-secondary" onClick={() => exam.renderLevelSelector()}>
          {say('backToLevel')}
        </button>
      </div>
      <section id="resultDetails" class="stack">
        <h2>{say('detailTitle')}</h2>
        {results.results.map((judged, i) => (
          <Detail key={i} place={i} of={judged} />
        ))}
      </section>
    </>
  );
}

/**
 * The free check must come first: a free question without a key has `isCorrect` false and would
 * otherwise be called wrong. Unanswered questions share the class `is-wrong` and differ only in
 * their text.
 */
function statusOf({ question, isCorrect, userAnswer }: Judged): [Text, string] {
  if (isFree(question)) return ['statusFree', 'is-free'];
  if (isCorrect) return ['statusCorrect', 'is-right'];
  return [userAnswer ? 'statusWrong' : 'statusUnanswered', 'is-wrong'];
}

/** What was heard or read, what was answered, and why; folded where the learner knew it. */
function Detail({ place, of }: { place: number; of: Judged }) {
  const { question } = of;
  const { sectionName, passage, dialogue, sentence, pinyin } = question;
  const text = inLanguage(question, 'question', locale());
  const [status, name] = statusOf(of);
  const explanation = inLanguage(question, 'explanation', locale());
  // An empty meaning is falsy, so its paragraph is left out when the page itself is in Chinese.
  const meaning = locale() === 'zh-CN' ? '' : inLanguage(question, 'meaning', locale());
  // For a listening question, the first of these that is present counts as what was heard. `Heard`
  // shows it with its pinyin, and the list of parts below skips whatever equals it, so the same
  // text does not appear twice.
  const heard = isListening(question) ? (dialogue ?? passage ?? text) : undefined;
  return (
    <details class={`card h3-detail ${name}`} open={!of.isCorrect}>
      <summary class="h3-place">
        <h3>
          <span lang="zh-CN">{sectionName}</span> - {say('sectionQ', { n: place + 1 })}
        </h3>
        <b class="h3-status">{say(status)}</b>
      </summary>
      <Picture of={question} />
      {heard && <Heard text={heard} pinyin={pinyin} />}
      {[passage, dialogue, text ?? sentence].map(
        (part, i) => part && part !== heard && <Lines key={i} of={part} />,
      )}
      {meaning && <p class="meaning">{meaning}</p>}
      <Answers of={of} />
      {explanation && (
        <p class="h3-why">
          <b>{say('explanation')}</b>
          <Mixed text={explanation} />
        </p>
      )}
    </details>
  );
}

/**
 * Free questions are sorted out before the options are looked at. `Choices` may then rely on
 * `options` being there, since it is reached only when they are; what has neither goes to
 * `Judgement`.
 */
function Answers({ of }: { of: Judged }) {
  if (isFree(of.question)) return <Written of={of} />;
  return of.question.options ? <Choices of={of} /> : <Judgement of={of} />;
}

/** The learner's own words beside a model. */
const Written = ({ of: { question, userAnswer } }: { of: Judged }) => (
  <div class="h3-judgement">
    <p>
      {say('yourAnswer')}
      {userAnswer || say('noAnswer')}
    </p>
    <p>
      {say('modelAnswer')}
      <b>{inLanguage(question, 'model', locale())}</b>
    </p>
  </div>
);

/** What was only spoken can now be read. */
function Heard({ text, pinyin = '' }: { text: string; pinyin?: string }) {
  // Pinyin is matched to the text by line number, so both must break their lines at the same
  // places. Without pinyin the split gives one empty string: the first line gets that, later ones
  // get undefined.
  const readings = pinyin.split('\n');
  return (
    <div>
      {text.split('\n').map((line, i) => (
        <p key={i}>
          <Hanzi text={line} pinyin={readings[i]} />
        </p>
      ))}
    </div>
  );
}

const Choices = ({ of: { question, userAnswer, isCorrect } }: { of: Judged }) => (
  <ul class="h3-choices">
    {question.options!.map((option) => {
      const { letter, text } = optionOf(option);
      // The right option is marked whatever was chosen. With key B and answer C, B becomes
      // `correct`, C becomes `wrong` and the others stay plain; an unanswered question shows only
      // the right one.
      const mark =
        letter === question.answer ? 'correct' : letter === userAnswer && !isCorrect ? 'wrong' : undefined;
      return (
        <li key={letter} class={mark}>
          <b>{letter}</b> {text ? <Chinese of={text} /> : say('optionChoice', { l: letter })}
        </li>
      );
    })}
  </ul>
);

/**
 * A key may be a boolean while the learner's answer is a text, so both go through `String` and
 * meet in the same words. Other answers come back unchanged, and a missing one as an empty text.
 */
function shown(answer: string | boolean | undefined): string {
  if (String(answer) === 'true') return say('tfTrueShort');
  if (String(answer) === 'false') return say('tfFalseShort');
  return String(answer ?? '');
}

/**
 * `userAnswer` is a text, so the answer 'false' is truthy and shows as given; only a missing or
 * empty one counts as no answer.
 */
const Judgement = ({ of: { question, userAnswer, isCorrect } }: { of: Judged }) => (
  <div class="h3-judgement">
    <p>
      {say('yourAnswer')}
      <b class={isCorrect ? 'is-right' : 'is-wrong'}>{userAnswer ? shown(userAnswer) : say('noAnswer')}</b>
    </p>
    <p>
      {say('correctAnswer')}
      <b class="is-right">{shown(question.answer)}</b>
    </p>
  </div>
);

/** One item on screen: what it asks, how it is answered, and the verdict. */
import type { ComponentChildren } from 'preact';
import { speak } from '@/lib/speech/chinese-voice';
import { hasChinese } from '@/lib/text';
import { Chinese } from '@/questions/chinese';
import { type Parts, partsOf } from '@/questions/explained';
import type { RawAnswer } from '@/questions/record';
import type { Piece } from '@/questions/translation/missed';
import { Dock } from '@/ui/dock';
import { Mixed as ByLanguage } from '@/ui/mixed';
import { Progress } from '@/ui/progress';
import { Sound } from '@/ui/sound';
import { Tally } from '@/ui/tally';
import { Verdict } from '@/ui/verdict';
import { type Sound as Heard, type Item, soundOf } from '../item';
import { wayOf } from '../ways';
import { Chosen } from './chosen';
import { Mixed, Phrase } from './phrase';
import { ReadText } from './read-text';
import { corrected, formFault, missedWords } from './reason';
import { isPassageKnown, type Result, type Series, score } from './series';
import { say } from './texts';

/** The fewer the signs, the larger. */
const sizeOf = (text: string) => (text.length > 40 ? '' : text.length > 5 ? 'pr-big' : 'pr-word');

/** Single words stand in two columns, as on cards. */
const areShort = ({ options = [] }: Item) =>
  options.length > 0 &&
  options.every(({ content, image }) => !image && /^\p{Script=Han}{1,4}$/u.test(content));

/**
 * The materials of an item in their order. One with `say` prints nothing here, so its words can't
 * be read off the screen. Chinese is sized by its length: 5 signs get `pr-word`, 6 to 40 `pr-big`,
 * more than that no extra class. The image address or the text is the key, so two equal materials
 * in one item would clash.
 */
const Texts = ({ item }: { item: Item }) => (
  <>
    {item.materials.map((material) =>
      'image' in material ? (
        <img
          key={material.image}
          class="pr-picture"
          src={material.image}
          alt={material.seen ?? ''}
          width="480"
          height="360"
        />
      ) : 'say' in material ? null : hasChinese(material.text) ? (
        <p key={material.text} class={`pr-text ${sizeOf(material.text)}`}>
          <Chinese of={material.text} />
        </p>
      ) : (
        <p key={material.text} class={item.materials.length > 1 ? 'pr-meaning' : 'pr-meaning pr-alone'}>
          {material.text}
        </p>
      ),
    )}
  </>
);

/**
 * Both buttons speak the same text and recording, the second one slowly. Nothing plays from here
 * without a click, and `isStory` changes only the label.
 */
const Listen = ({ of: { text, recording }, isStory }: { of: Heard; isStory: boolean }) => (
  <div class="pr-heard">
    <Sound
      big
      aria-label={isStory ? say('hearAgain') : say('hear')}
      onClick={() => speak(text, { recording })}
    />
    <button
      type="button"
      class="btn btn-quiet btn-small"
      onClick={() => speak(text, { slow: true, recording })}
    >
      {say('slowly')}
    </button>
  </div>
);

/**
 * Pieces that weren't missed go in as bare strings, so that together they read as one unbroken
 * sentence.
 */
const Marked = ({ pieces }: { pieces: Piece[] }) => (
  <p class="pr-marked">
    {pieces.map(({ text, missed }, i) => (missed ? <mark key={i}>{text}</mark> : text))}
  </p>
);

type ReasonProps = { item: Item; result: Result; glossOf(word: string): Parts | undefined };

/** Why it was right or wrong. */
function Reason({ item, result: { answer, right }, glossOf }: ReasonProps) {
  // Stays undefined when the item has no options or the answer isn't the key of one, as with typed
  // text or null.
  const chosen = item.options?.find(({ key }) => key === answer)?.content;
  // Only a wrong single choice is explained by itself; `glossOf` may still find nothing, and then
  // that part is left out.
  const gloss = right === false && item.rm === 'select_one' && chosen ? glossOf(chosen) : undefined;
  // A blank answer becomes '', which switches off everything below that depends on typed text.
  const typed = item.rm === 'type_text' && typeof answer === 'string' ? answer.trim() : '';
  // A right answer can still have missed words to point out, and a wrong one is set against its
  // correction. Without a verdict there is nothing to mark. The line itself appears only if at
  // least one piece is missed.
  const pieces = !typed || right === null ? [] : right ? missedWords(item, typed) : corrected(item, typed);
  const fault = typed && right === false ? formFault(item, typed) : '';
  return (
    <>
      {fault && <Mixed text={fault} />}
      {item.grading && answer !== null && <p class="small">{say('compare')}</p>}
      <Phrase of={partsOf(item.analysis.text)} />
      {typed && !right && (
        <p class="small">
          {say('given')} <span lang={hasChinese(typed) ? 'zh-CN' : undefined}>{typed}</span>
        </p>
      )}
      {pieces.some(({ missed }) => missed) && <Marked pieces={pieces} />}
      {item.why && <Mixed text={item.why} />}
      {gloss && <Chosen label={say('chosen')} of={gloss} />}
    </>
  );
}

/**
 * The series and the open answer belong to the caller. The view keeps no state of its own and
 * reports each step through the callbacks.
 */
export type RunProps = {
  series: Series;
  answer: RawAnswer;
  /**
   * Handed on untouched to the view of the way, whose `set` can send a new one along with the
   * answer.
   */
  held?: string;
  /** Said once, above the first item. */
  note?: string;
  /** How long the learner has, if there is a clock. */
  seconds: number;
  set(answer: RawAnswer, held?: string): void;
  /**
   * Offered only for ways that aren't instant, and disabled until the answer is complete.
   */
  check(): void;
  giveUp(): void;
  /**
   * Called from the verdict, or straight away for a way that only shows.
   */
  next(): void;
  glossOf: ReasonProps['glossOf'];
};

/**
 * `isComplete` takes a map as its third argument; one empty map serves every render.
 */
const noReadings = new Map();

/**
 * The order matters: a null verdict is settled before a null answer is looked at. So an answer of
 * null judged false gives 'late' on an item with `seconds`, 'compare' on one with `grading` and
 * 'answer' on others, while 'B' judged false gives 'wrong'.
 */
const titleOf = ({ right, answer }: Result, item: Item) =>
  right
    ? say('right')
    : right === null
      ? say('compare')
      : answer === null
        ? say(item.seconds ? 'late' : item.grading ? 'compare' : 'answer')
        : say('wrong');

/**
 * Whether the place on screen has a result decides the phase: before it the learner answers, after
 * it the verdict takes the place of the buttons and covered parts open up.
 */
export function Run({ series, answer, held, note, seconds, set, check, giveUp, next, glossOf }: RunProps) {
  // Holds only while the series isn't over. With four items and `at` 4 there is no item, and the
  // next line would throw, so the caller must test for the end first.
  const item = series.items[series.at]!;
  const way = wayOf(item.rm);
  // Undefined until the item is judged, since results are stored by place and the last one is at
  // most that of the item on screen.
  const result = series.results[series.at];
  const { right } = score(series);
  const isLast = series.at + 1 === series.items.length;
  const onward = isLast ? say('finish') : say('next');
  const heard = soundOf(item);

  // Stays null in two cases: a right answer against the clock, and an instant way that takes no
  // work. In the first there is no button here to go on with, so the caller has to move on. The
  // result is tested before the way, so that nothing can be checked or given up twice.
  let action: ComponentChildren = null;
  // Against the clock, a right answer needs no words.
  if (result && item.seconds && result.right) action = null;
  else if (result)
    action = (
      <Verdict
        title={titleOf(result, item)}
        wrong={result.right === false}
        next={{ id: 'next', onClick: next, children: onward }}
      >
        <Reason item={item} result={result} glossOf={glossOf} />
      </Verdict>
    );
  else if (way.onlyShows) action = <Dock id="next" onClick={next} children={say('onward')} />;
  else if (way.isInstant && way.takesWork)
    action = (
      <div class="dock">
        <button type="button" id="giveUp" class="btn btn-quiet" onClick={giveUp}>
          {say('dontKnow')}
        </button>
      </div>
    );
  else if (!way.isInstant)
    action = (
      <Dock
        id="check"
        disabled={!way.isComplete(answer, item, noReadings)}
        onClick={check}
        children={say(way.isOpen ? 'compareOwn' : 'check')}
        other={{ id: 'giveUp', onClick: giveUp, children: say('dontKnow') }}
      />
    );

  // Progress counts results, so it moves with the verdict and not with the next item. A passage
  // that is to be heard stays away until there is a result; one to be read is there at once, but
  // folded if it came before. The clock is only an animation that pauses on a result: nothing in
  // this view ends the time.
  return (
    <div class="run pr-run">
      <div class="play-bar">
        <Progress done={series.results.length} of={series.items.length} label={say('progress')} />
        <Tally right={right} label={say('tally', { n: right })} />
      </div>
      {/* A key of its own, so that nothing of the last item stays. */}
      <section
        key={item.id + series.at}
        class={`run-body${areShort(item) ? ' pr-short' : ''}`}
        data-type={item.type}
      >
        {note && <p class="note">{note}</p>}
        <h2 class="pr-stem" tabIndex={-1}>
          <ByLanguage text={item.stem} />
        </h2>
        {heard && <Listen of={heard} isStory={!!item.passage} />}
        {!way.onlyShows && item.passage && (!item.passage.heard || result) && (
          <details class="pr-passage" open={!item.passage.heard && !isPassageKnown(series)}>
            <summary>{say('passage')}</summary>
            <ReadText lines={item.passage.lines} level={item.level} covered={!result} />
          </details>
        )}
        {!way.onlyShows && <Texts item={item} />}
        {seconds > 0 && (
          <div class="progress pr-clock" aria-hidden="true">
            <span
              style={{
                animationDuration: `${seconds}s`,
                animationPlayState: result ? 'paused' : 'running',
              }}
            />
          </div>
        )}
        <way.View item={item} answer={answer} held={held} judged={!!result} right={result?.right} set={set} />
      </section>
      {action}
    </div>
  );
}

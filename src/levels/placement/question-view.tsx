/** One question of the test: what it asks, the ways to answer, and the verdict. */
import type { ComponentChildren } from 'preact';
import { useEffect, useRef } from 'preact/hooks';
import { pick } from '@/lib/locale';
import { partsOf } from '@/questions/explained';
import { asTyped } from '@/ui/as-typed';
import { Dock } from '@/ui/dock';
import { Hanzi } from '@/ui/hanzi';
import { Verdict } from '@/ui/verdict';
import { type PlacementItemRecord, soundOf } from './item';
import { type Answer, correctText, faultOf } from './judge';
import { Words } from './parts';
import { curLang, say, T, typeLabel } from './texts';

/**
 * With `failed`, the listen button is disabled, and until the verdict a second button offers
 * another question.
 */
export type SoundState = 'silent' | 'playing' | 'failed';

export type Shown = {
  item: PlacementItemRecord;
  /** The segment of the question, from 1, or nothing in the check of one level. */
  stage?: { x: number; y: number };
  /**
   * A string for one choice or typed text, a list for several choices or placed words. An empty
   * string also works as the start of a list, since spreading it gives an empty array.
   */
  answer: Answer;
  /** Once the answer is given. */
  verdict?: boolean;
  /**
   * Both main buttons, to submit and to go on, then read `seeResult`.
   */
  isLast: boolean;
  sound: SoundState;
};

/**
 * The view keeps no answer of its own: a change goes out through `set` and shows once it comes
 * back as a new `answer`.
 */
export type QuestionProps = Shown & {
  set(answer: Answer): void;
  submit(): void;
  giveUp(): void;
  next(): void;
  play(): void;
  /** Asks something that needs no sound. */
  other(): void;
};

/** The words that can be placed, in the order of the item. */
const wordsOf = ({ options = [] }: PlacementItemRecord) => options.map(({ content }) => content);

/**
 * Decides whether the answer can be submitted, for the main button and for Enter alike. An
 * ordering needs all its words: two of three placed isn't enough. Several choices need just one
 * pick, and typed text must hold more than spaces.
 */
function isComplete(item: PlacementItemRecord, answer: Answer): boolean {
  if (item.responseMode === 'order') return answer.length === wordsOf(item).length;
  return typeof answer === 'string' ? answer.trim() !== '' : answer.length > 0;
}

/**
 * Several choices show how many are right as soon as one is picked: with A and C correct and A
 * picked, x is 1 and y is 2. This is a hint and doesn't hold back the submit button.
 */
function hintOf(item: PlacementItemRecord, answer: Answer): string {
  const { responseMode, correct = [], options } = item;
  if (responseMode === 'order')
    return isComplete(item, answer)
      ? T('orderReady')
      : T('picked', { x: answer.length, y: wordsOf(item).length });
  if (responseMode === 'select_multi')
    return answer.length ? T('picked', { x: answer.length, y: correct.length }) : T('multiHint');
  return T(options ? 'selectHint' : 'inputHint');
}

function Choices({ item, answer, verdict, set }: QuestionProps) {
  // A verdict of false is a verdict too, so the test is against undefined and not for truth.
  const isJudged = verdict !== undefined;
  const areSeveral = item.responseMode === 'select_multi';
  // One longer option, or one with anything but Chinese characters, takes the whole set out of the
  // short layout: 我 and 学生 fit, but a five-character word doesn't.
  const isShort = item.options!.every(({ content }) => /^\p{Script=Han}{1,4}$/u.test(content));
  const isPicked = (key: string) => (areSeveral ? answer.includes(key) : answer === key);
  // Once judged, a right option is marked even if it wasn't picked, while a wrong one is marked
  // only if it was.
  const isRight = (key: string) => (areSeveral ? !!item.correct?.includes(key) : item.correct === key);
  // Inside this component the name hides the imported `pick`. A single choice replaces the answer.
  // With several, a second click takes the key out again, and the list keeps the order of the
  // clicks.
  const pick = (key: string) => {
    if (!areSeveral) return set(key);
    const picks = [...answer];
    set(isPicked(key) ? picks.filter((one) => one !== key) : [...picks, key]);
  };
  return (
    <div class={isShort ? 'options options-short lt-short' : 'options'}>
      {item.options!.map(({ key, content }) => (
        <button
          key={key}
          type="button"
          class={`option${isJudged && isRight(key) ? ' correct' : isJudged && isPicked(key) ? ' wrong' : ''}`}
          data-key={key}
          aria-pressed={isPicked(key)}
          disabled={isJudged}
          onClick={() => pick(key)}
        >
          <span class="lt-key">{key}</span>
          <span>
            <Words of={content} />
          </span>
        </button>
      ))}
    </div>
  );
}

/**
 * The answer is the list of placed words by content. A click below appends a word, and a click in
 * the row removes the one at that place, so that of two equal words the other stays.
 */
function Ordering({ item, answer, verdict, set }: QuestionProps) {
  const placed = [...answer];
  const words = wordsOf(item);
  const isJudged = verdict !== undefined;
  const countOf = (list: string[], word: string) => list.filter((one) => one === word).length;
  return (
    <>
      <div
        class={`lt-row${isJudged ? (verdict ? ' correct' : ' wrong') : ''}`}
        aria-label={say('placed')}
        role="group"
      >
        {placed.length
          ? placed.map((word, i) => (
              <button
                key={i}
                type="button"
                class="lt-word"
                disabled={isJudged}
                onClick={() => set(placed.filter((_, place) => place !== i))}
              >
                <Words of={word} />
              </button>
            ))
          : T('orderHint')}
      </div>
      <div class="lt-words">
        {words.map((word, i) => {
          // Equal words are told apart by counting. With 我, 是, 我 on offer and one 我 placed, the
          // first 我 counts 1 of 1 and is used; the last counts 1 of 2 and stays free. Comparing by
          // content alone would block both. Whichever of the two was clicked, the left one greys
          // out first.
          const isUsed = countOf(placed, word) >= countOf(words.slice(0, i + 1), word);
          return (
            <button
              key={i}
              type="button"
              class={`lt-word${isUsed ? ' is-used' : ''}`}
              disabled={isJudged || isUsed}
              onClick={() => set([...placed, word])}
            >
              <Words of={word} />
            </button>
          );
        })}
      </div>
    </>
  );
}

/** The view stands before its field takes the focus, so that a phone scrolls to the right place. */
const beforeFocus = 120;

function Field({ answer, verdict, set, submit, item }: QuestionProps) {
  const field = useRef<HTMLInputElement>(null);
  // Runs once per mount, so the focus comes again only when the field is mounted anew. The cleanup
  // drops a focus still waiting when the field goes away.
  useEffect(() => {
    const timer = setTimeout(() => field.current?.focus({ preventScroll: true }), beforeFocus);
    return () => clearTimeout(timer);
  }, []);
  return (
    <input
      ref={field}
      class={`input lt-field${verdict === undefined ? '' : verdict ? ' correct' : ' wrong'}`}
      value={String(answer)}
      placeholder={T('inputHint')}
      aria-label={say('answer')}
      disabled={verdict !== undefined}
      {...asTyped}
      enterkeyhint="done"
      data-no-voice
      onInput={(event) => set(event.currentTarget.value)}
      onKeyDown={(event) => {
        // Typing Chinese needs the key for itself.
        if (event.key !== 'Enter' || event.isComposing) return;
        // It would press the button that takes the focus, too.
        event.preventDefault();
        // Enter goes past the main button and its disabled state, so the same condition has to be
        // checked here.
        if (isComplete(item, answer)) submit();
      }}
    />
  );
}

const Explained = ({ text }: { text: string }) => {
  const { zh, pinyin, meaning } = partsOf(text);
  return (
    <p class="lt-analysis">
      {zh && <Hanzi text={zh} pinyin={pinyin} />}
      <span class="meaning">{meaning}</span>
    </p>
  );
};

/**
 * Chooses the input by the kind of question and hands it all props. As long as `verdict` is
 * undefined, the hint and the submit button stand below; afterwards the verdict with the right
 * answer, the explanations and the button to go on take their place.
 */
export function Question(props: QuestionProps) {
  const { item, stage, answer, verdict, isLast, sound } = props;
  const { responseMode, options, materials = [], stem, analysis, level, type } = item;
  // Recordings add nothing here, so the words that the device speaks for them are not shown as
  // text.
  const texts = materials.flatMap((material) => ('text' in material ? material.text : []));
  // Ordering is tested first because its questions have options as well and would otherwise be
  // drawn as choices. What has neither gets the text field.
  const Input = responseMode === 'order' ? Ordering : options ? Choices : Field;
  // Asked for only after a wrong answer that isn't an empty string. For lists, and for items
  // without `grading`, `faultOf` finds nothing.
  const fault = verdict === false && answer ? pick(faultOf(item, answer), curLang()) : '';
  const label = (text: 'next' | 'submit'): ComponentChildren => (isLast ? T('seeResult') : T(text));
  return (
    <>
      <section class="run-body">
        <p class="badge">
          {stage ? `${T('stage', stage)} · HSK${level}` : `HSK${level} · ${typeLabel(type)}`}
        </p>
        <h2 class="lt-stem" tabIndex={-1}>
          {stem}
        </h2>
        {soundOf(item) && (
          <div class="row">
            <button
              type="button"
              class={`btn btn-secondary lt-sound${sound === 'playing' ? ' is-playing' : ''}`}
              disabled={sound === 'failed'}
              onClick={props.play}
            >
              🔊 {say('listen')}
            </button>
            {sound === 'failed' && verdict === undefined && (
              <button type="button" class="btn btn-quiet btn-small" onClick={props.other}>
                {say('other')}
              </button>
            )}
          </div>
        )}
        {texts.length > 0 && (
          <p class="lt-text">
            <Words of={texts.join('\n')} />
          </p>
        )}
        <Input {...props} />
      </section>
      {verdict === undefined ? (
        <div class="lt-bottom">
          <p class="small soft" aria-live="polite">
            {hintOf(item, answer)}
          </p>
          <Dock
            id="mainBtn"
            disabled={!isComplete(item, answer)}
            onClick={props.submit}
            children={label('submit')}
            other={{ id: 'dontKnow', onClick: props.giveUp, children: say('dontKnow') }}
          />
        </div>
      ) : (
        <Verdict
          title={verdict ? T('correct') : (item.grading ? say('possible') : T('wrong')) + correctText(item)}
          wrong={!verdict}
          next={{ id: 'mainBtn', onClick: props.next, children: label('next') }}
        >
          {fault && <Explained text={fault} />}
          {analysis && <Explained text={analysis.text} />}
        </Verdict>
      )}
    </>
  );
}

/** How the questions of the practice centres are answered: one area for each way. */
import type { VNode } from 'preact';
import type { MockItem, MockOption, MockQuestion, TranslatableText } from './contract';
import { type Language, pickText } from './rules';

/** What the learner has done with the question on screen. */
export type AnswerState = {
  /**
   * The areas below only read this state. The engine in screen.tsx passes itself as both state and
   * actions, changes itself in the actions and then draws again.
   */
  showPinyin: boolean;
  showTranslation: boolean;
  currentLang: Language;
  isAnswered: boolean;
  /**
   * In the order of the clicks; with a single choice it holds one letter at most.
   */
  selectedChoices: string[];
  /**
   * Words not yet placed. A click moves a word between this list and orderingAnswer, so together
   * they hold the options of the question.
   */
  orderingPool: MockOption[];
  orderingAnswer: MockOption[];
  /**
   * From left id to right id, so a left item has one partner at most and pairing it again replaces
   * the former one.
   */
  matchingAnswers: Record<string, string>;
  /**
   * The left item that waits for its partner, or null.
   */
  matchingSelectedLeft: string | null;
  /** Right items that were part of a pair. */
  matchedRight: string[];
  isRecording: boolean;
  /** A recording has come to its end. */
  hasRecorded: boolean;
};

export type AnswerActions = {
  /**
   * With `several` a second click takes the letter back; without it the new letter replaces the
   * old one.
   */
  selectChoice(letter: string, several: boolean): void;
  addToOrder(id: string): void;
  removeFromOrder(id: string): void;
  selectMatchingLeft(id: string): void;
  selectMatchingRight(id: string): void;
  startRecording(): void;
  stopRecording(): void;
  submitAnswer(): void;
};

type Props = { question: MockQuestion; state: AnswerState; actions: AnswerActions };

/** The brackets behind an option are in English, whatever the language of the screen. */
function inBrackets(text: MockOption['translations']): string {
  // The second 'en' names the member to fall back on, so a plain map works as well as a text with
  // nested translations: { en: 'hello' } has no `translations`, and its own `en` is read.
  const english = pickText(text as TranslatableText, 'en', 'en');
  // A missing translation stays an empty string, so no empty brackets appear.
  return english && ` (${english})`;
}

export function Choices({ question, state, actions }: Props) {
  const { options = [], answer, answer_mode } = question;
  const several = answer_mode === 'multi_select';
  // Before the answer is given only the selection shows. Afterwards the right letters are marked
  // whether chosen or not, and other letters only if chosen: with answer B and choice A, B is
  // marked right, A wrong and C not at all.
  const markOf = (letter: string, isSelected: boolean) => {
    if (!state.isAnswered) return isSelected ? ' selected' : '';
    // Flattening lets a single letter and a list of letters be searched alike.
    const isRight = [answer ?? []].flat().includes(letter);
    return isRight ? ' correct-choice is-right' : isSelected ? ' wrong-choice is-wrong' : '';
  };
  return (
    <>
      <div class={several ? 'choice-list multi' : 'choice-list'}>
        {options.map(({ letter = '', zh, translations }) => {
          const isSelected = state.selectedChoices.includes(letter);
          return (
            <button
              key={letter}
              type="button"
              class={`choice-item option${markOf(letter, isSelected)}`}
              data-letter={letter}
              aria-pressed={isSelected}
              onClick={() => actions.selectChoice(letter, several)}
            >
              <b class="choice-letter">{letter}</b>
              <span>
                <span class="hanzi">{zh}</span>
                {state.showTranslation && inBrackets(translations)}
              </span>
            </button>
          );
        })}
      </div>
      {several && <p class="small soft">可多选 Multi-select</p>}
    </>
  );
}

/**
 * The id is both the key of the button and what `act` uses to find the word, so a word that occurs
 * twice in a sentence needs two different ids.
 */
const Words = ({ words, state, chosen, act }: WordsProps) => (
  <>
    {words.map(({ id = '', zh, pinyin }) => (
      <button
        key={id}
        type="button"
        class={chosen ? 'order-word option selected' : 'order-word option'}
        data-id={id}
        onClick={() => act(id)}
      >
        <span class="hanzi">{zh}</span>
        {state.showPinyin && pinyin && <small>{pinyin}</small>}
      </button>
    ))}
  </>
);
type WordsProps = { words: MockOption[]; state: AnswerState; chosen?: boolean; act(id: string): void };

/**
 * The upper row holds the sentence so far and gives words back to the pool; the lower row is the
 * pool and adds to the end of the sentence.
 */
export const Ordering = ({ state, actions }: Props) => (
  <>
    <div id="ordering-answer">
      <p class="small soft">点击下面的词，按顺序排列：</p>
      <div id="ordering-answer-area" class="order-row">
        {state.orderingAnswer.length ? (
          <Words words={state.orderingAnswer} state={state} chosen act={actions.removeFromOrder} />
        ) : (
          <span class="soft">点击下方词语开始排列</span>
        )}
      </div>
    </div>
    <div id="ordering-pool" class="order-row">
      <Words words={state.orderingPool} state={state} act={actions.addToOrder} />
    </div>
  </>
);

export function Matching({ question, state, actions }: Props) {
  const { matchingAnswers: pairs, matchingSelectedLeft: waiting, matchedRight } = state;
  // Both columns share this markup but tell a matched item differently: the left one by its key in
  // the pairs, the right one by the list of used ids. Only a left item can be shown as waiting.
  const column = (
    side: 'left' | 'right',
    title: string,
    items: MockItem[] = [],
    isMatched: (id: string) => boolean,
    act: (id: string) => void,
  ) => (
    <div class="stack">
      <h3>{title}</h3>
      {items.map(({ id, zh }) => (
        <button
          key={id}
          type="button"
          class={`matching-item option ${side}${isMatched(id) ? ' matched' : ''}${side === 'left' && waiting === id ? ' selected' : ''}`}
          data-id={id}
          onClick={() => act(id)}
        >
          <span class="hanzi">{zh}</span>
        </button>
      ))}
    </div>
  );
  return (
    <>
      <div class="matching">
        {column('left', '左侧 Left', question.left_items, (id) => !!pairs[id], actions.selectMatchingLeft)}
        {column(
          'right',
          '右侧 Right',
          question.right_items,
          (id) => matchedRight.includes(id),
          actions.selectMatchingRight,
        )}
      </div>
      <p class="small soft">先点左侧，再点右侧进行配对</p>
    </>
  );
}

/**
 * One button starts and stops, depending on isRecording. The note that the recording is complete
 * appears once it is over, and nothing is shown before the first one.
 */
const Speech = ({ state, actions }: Props) => (
  <>
    <button
      type="button"
      class={state.isRecording ? 'record-btn btn recording' : 'record-btn btn'}
      onClick={state.isRecording ? actions.stopRecording : actions.startRecording}
    >
      {state.isRecording ? '⏹ 停止录音 Stop' : '🎤 开始录音 Record'}
    </button>
    <p class="small soft">点击按钮开始朗读，再次点击结束</p>
    <div id="speech-result" role="status">
      {state.isRecording
        ? '🔴 录音中... Recording...'
        : state.hasRecorded && (
            <>
              ✅ 录音完成 Recording complete
              <p class="small soft">语音评分需要等后端接入后才能使用</p>
            </>
          )}
    </div>
  </>
);

/**
 * The input has no bound value: the typed text lives in the page, and the engine reads it through
 * the id "user-input" on submit. Changing that id here alone would make typed answers arrive
 * empty.
 */
const Field = ({ state, actions, submits }: Props & { submits: boolean }) => (
  <input
    id="user-input"
    class="text-input input"
    type="text"
    placeholder="Type your answer..."
    aria-label="Type your answer"
    autocomplete="off"
    readOnly={state.isAnswered}
    onKeyDown={(event) => {
      // While an input method is composing, Enter confirms the characters, as when pinyin is
      // turned into hanzi, and must not send the answer.
      if (submits && event.key === 'Enter' && !event.isComposing) actions.submitAnswer();
    }}
  />
);

/** The area that fits the way in which a question is answered. */
export function Answer(props: Props): VNode {
  // An unknown mode also gets the text field, but there Enter does not submit; only the submit
  // button does.
  switch (props.question.answer_mode) {
    case 'choice':
    case 'multi_select':
      return <Choices {...props} />;
    case 'ordering':
      return <Ordering {...props} />;
    case 'matching':
      return <Matching {...props} />;
    case 'speech':
      return <Speech {...props} />;
    default:
      return <Field {...props} submits={props.question.answer_mode === 'input'} />;
  }
}

/** The ways to answer an item. Each takes one answer; what it says then stays as it was. */
import { useEffect, useRef, useState } from 'preact/hooks';
import { t } from '@/i18n/t';
import { shuffled } from '@/lib/chance';
import { hasChinese } from '@/lib/text';
import { asTyped } from '@/ui/as-typed';
import { type Answer, correctText } from './grading';
import type { DrillItem } from './item';
import { placeholders } from './types';

/**
 * Whoever shows the widget holds `answered`; the widgets keep only what is chosen or placed so
 * far.
 */
export type AnswerProps = {
  item: DrillItem;
  answered: boolean;
  /** Gives an answer, and how one reads it. */
  give(answer: Answer, text: string): void;
};

/**
 * Undefined leaves the attribute out, so that other text keeps the language of the page.
 */
const langOf = (text: string) => (hasChinese(text) ? 'zh-CN' : undefined);

/** Words in the language of the reader, until the question is answered. */
function useWords(answered: boolean, read: () => string): string {
  // A ref and not state, as it is written while rendering and must not cause another render. Once
  // `answered` is true, it keeps the words of the last render before.
  const said = useRef('');
  if (!answered) said.current = read();
  return said.current;
}

function Submit({ answered, disabled, onClick }: { answered: boolean; disabled?: boolean; onClick(): void }) {
  const label = useWords(answered, () => t('learn.unit.submit'));
  return (
    <button type="button" class="submit-btn btn btn-wide" disabled={answered || disabled} onClick={onClick}>
      {label}
    </button>
  );
}

type OptionsProps = AnswerProps & { chosen: string[]; choose(key: string): void };

function Options({ item, answered, chosen, choose }: OptionsProps) {
  const { options = [], correct, rm } = item;
  // One key, a list of keys or none all become a list.
  const right = [correct ?? []].flat();
  // Short means Chinese and at most four characters long; a single longer option gives all of them
  // the usual layout.
  const areShort = options.every(({ content }) => hasChinese(content) && content.length < 5);
  // After the answer, being right goes before being chosen. With A and C right and A and B chosen,
  // A and C show as correct and B as wrong.
  const stateOf = (key: string) => {
    if (!answered) return chosen.includes(key) ? ' selected' : '';
    return right.includes(key) ? ' correct' : chosen.includes(key) ? ' wrong' : '';
  };
  return (
    <div class={`options-list options${areShort ? ' options-short' : ''}`}>
      {options.map(({ key, content }) => (
        <button
          key={key}
          type="button"
          class={`opt-btn option${stateOf(key)}`}
          aria-pressed={rm === 'select_multi' ? chosen.includes(key) : undefined}
          disabled={answered}
          onClick={() => choose(key)}
        >
          <span class="opt-key">{key}</span>{' '}
          <span class={hasChinese(content) ? 'hanzi' : undefined} lang={langOf(content)}>
            {content}
          </span>
        </button>
      ))}
    </div>
  );
}

/**
 * Follows the order of the options, not of the taps: choosing C and then A reads A first.
 */
const contentsOf = ({ options = [] }: DrillItem, keys: string[]) =>
  options.flatMap(({ key, content }) => (keys.includes(key) ? content : [])).join('、');

/**
 * One tap both chooses and answers, so there is no button to submit.
 */
function SelectOne(props: AnswerProps) {
  const [chosen, setChosen] = useState<string[]>([]);
  const choose = (key: string) => {
    if (props.answered) return;
    setChosen([key]);
    props.give(key, contentsOf(props.item, [key]));
  };
  return <Options {...props} chosen={chosen} choose={choose} />;
}

function SelectMulti(props: AnswerProps) {
  const { item, answered, give } = props;
  const [chosen, setChosen] = useState<string[]>([]);
  // A second tap takes the key out again. The order of taps doesn't matter, since `grade` compares
  // the keys as a set.
  const flip = (key: string) =>
    setChosen(chosen.includes(key) ? chosen.filter((other) => other !== key) : [...chosen, key]);
  return (
    <>
      <Options {...props} chosen={chosen} choose={flip} />
      <Submit answered={answered} onClick={() => chosen.length && give(chosen, contentsOf(item, chosen))} />
    </>
  );
}

/**
 * Pieces are handled by their index, because the same word may occur twice: in 人, 不, 人 the two 人
 * must move separately.
 */
function Order({ item, answered, give }: AnswerProps) {
  const { options = [] } = item;
  // Mixed once, when the widget is first shown; mixing on each render would make the pieces jump
  // at every tap.
  const [mixed] = useState(() => shuffled([...options.keys()]));
  const [placed, setPlaced] = useState<number[]>([]);
  // The contents in the order placed are the answer, which `grade` compares with the key piece by
  // piece.
  const texts = placed.map((piece) => options[piece]!.content);
  // A tap on a waiting piece puts it at the end of the answer, and a tap on a placed one sends it
  // back.
  const chip = (piece: number, isPlaced: boolean) => (
    <button
      key={piece}
      type="button"
      class={isPlaced ? 'word-chip placed' : 'word-chip'}
      disabled={answered}
      onClick={() => setPlaced(isPlaced ? placed.filter((other) => other !== piece) : [...placed, piece])}
    >
      {options[piece]!.content}
    </button>
  );
  // The pool is filtered from the mixed order, so a piece that is sent back returns to its old
  // place. Submitting waits until all pieces are placed.
  return (
    <>
      <div class="order-answer hanzi" lang="zh-CN">
        {placed.map((piece) => chip(piece, true))}
      </div>
      <div class="order-pool hanzi" lang="zh-CN">
        {mixed.filter((piece) => !placed.includes(piece)).map((piece) => chip(piece, false))}
      </div>
      <Submit
        answered={answered}
        disabled={placed.length < options.length}
        onClick={() => give(texts, texts.join(''))}
      />
    </>
  );
}

/**
 * Reads the language of the page at each call, so that a later call can give the label in a new
 * language.
 */
const padLabel = () =>
  document.documentElement.lang.startsWith('en')
    ? 'No Chinese keyboard? Tap the characters to build your answer.'
    : 'Pas de clavier chinois ? Touchez les caractères pour composer la réponse.';

/**
 * The field keeps its own value and is read only on submitting. The keys of the pad write straight
 * into it, and no state here would hear of that.
 */
function TypeText({ item, answered, give }: AnswerProps) {
  const field = useRef<HTMLInputElement>(null);
  const pad = useRef<HTMLDivElement>(null);
  const isTranslation = item.type.startsWith('translate');
  const placeholder = useWords(answered, () => t(placeholders[item.type] ?? 'learn.unit.phZh'));

  // Runs once for each mount. `charPad` appends to its container, so a second run would add a
  // second pad; another item therefore needs a fresh mount. Without the assist on `window`, there
  // is no pad.
  useEffect(() => {
    if (item.type === 'listen_dictation_input')
      window.KorvAssist?.charPad(pad.current!, correctText(item), field.current, padLabel());
    // The focus comes a little later, and the cleanup drops it if the widget is gone by then.
    const timer = setTimeout(() => field.current?.focus(), 150);
    return () => clearTimeout(timer);
  }, []);
  // Has no dependencies on purpose: the label is made outside the component, so rendering doesn't
  // renew it, and each render sets it again.
  useEffect(() => {
    const label = pad.current!.querySelector('.cp-lbl');
    if (label) label.textContent = padLabel();
  });

  // Spaces alone count as nothing written: the field is focused again and no answer is given.
  const submit = () => {
    const text = field.current!.value.trim();
    if (answered) return;
    if (text) give(text, text);
    else field.current!.focus();
  };
  return (
    <div class={isTranslation ? 'type-area has-voice' : 'type-area'}>
      <input
        ref={field}
        class="type-input input"
        type="text"
        {...asTyped}
        enterkeyhint="done"
        placeholder={placeholder}
        aria-label={placeholder}
        disabled={answered}
        // Of a translation one may say the words; pinyin and a dictation are there to be written.
        data-no-voice={isTranslation ? undefined : ''}
        onKeyDown={(event) => {
          // The Enter that picks a word of a Chinese keyboard isn't meant for the answer.
          if (event.key !== 'Enter' || event.isComposing) return;
          event.preventDefault();
          submit();
        }}
      />
      <Submit answered={answered} onClick={submit} />
      <div ref={pad} />
    </div>
  );
}

/**
 * Whatever has no entry here is typed. `grade` treats the same three names as not typed, so a new
 * way has to be added in both places.
 */
const ways: Partial<Record<string, typeof TypeText>> = {
  select_one: SelectOne,
  select_multi: SelectMulti,
  order: Order,
};

export function AnswerWidget(props: AnswerProps) {
  const Way = ways[props.item.rm] ?? TypeText;
  return <Way {...props} />;
}

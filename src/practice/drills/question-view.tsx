/*
 * Draws the question on screen and, once it is answered, the verdict below it. Everything comes in
 * through props and nothing is kept here: an answer leaves through `give`, and the caller draws
 * again with a judged state and a `feedback`. That `feedback` alone decides whether the verdict
 * and its control for going on can be seen. The material is either a play control or a text,
 * depending on the first material of the item.
 */
import { t } from '@/i18n/t';
import { hasChinese } from '@/lib/text';
import type { Parts } from '@/questions/explained';
import { Figure } from '@/ui/figure';
import { Mixed } from '@/ui/mixed';
import { Sound } from '@/ui/sound';
import { Told } from '@/ui/told';
import { Chosen } from '../run/chosen';
import { AnswerWidget } from './answers';
import type { Feedback } from './feedback';
import type { Answer } from './grading';
import type { DrillItem } from './item';
import { doneCount, isOver, percent, type UnitDrillState } from './rules';
import { TYPE_META } from './types';

/** What the play control of a dictation says. */
export type SoundState = 'play' | 'playing' | 'replay';

/**
 * `play`, `skip`, `give` and `next` only report what the learner did; the caller changes the state
 * and draws again.
 */
type Props = {
  hidden: boolean;
  state: UnitDrillState;
  /** The instruction as it came up. */
  stem: string;
  /**
   * Also the last part of a translation key, `learn.unit.` plus this value, so a new sound state
   * needs a text of that name.
   */
  sound: SoundState;
  /** The dictation was played, and nobody heard it. */
  silent: boolean;
  /**
   * Missing until the question is answered; its presence opens the verdict.
   */
  feedback?: Feedback;
  /** The word that was chosen wrongly. */
  chosen?: Parts;
  play(): void;
  skip(): void;
  give(answer: Answer, text: string): void;
  next(): void;
  /** Says Chinese, where the device can. */
  say?(text: string): void;
};

function Figures({ state }: { state: UnitDrillState }) {
  // Counted from the flags in the pool, not from `idx`, so the open question is left out. With 4
  // answered and 3 right the accuracy is 75%; before the first answer `percent` gives 0 instead of
  // dividing by nought.
  const done = doneCount(state);
  return (
    <dl class="ud-figures">
      <Figure id="scoreValue" name={t('learn.unit.score')} value={state.score} />
      <Figure id="countValue" name={t('learn.unit.answered')} value={done} />
      <Figure id="accuracyValue" name={t('learn.unit.right')} value={`${percent(state.correct, done)}%`} />
    </dl>
  );
}

function Material({ item, sound, silent, play, skip }: Props & { item: DrillItem }) {
  // Only the first material is drawn. A `kind` member marks it as something to hear; without one
  // it is read as text.
  const first = item.materials?.[0];
  if (first && 'kind' in first)
    return (
      <>
        <button
          id="audioBtn"
          type="button"
          class="audio-play-btn btn btn-secondary"
          disabled={sound === 'playing'}
          onClick={play}
        >
          {t(`learn.unit.${sound}`)}
        </button>
        {silent && (
          <p class="ud-silent small">
            {t('learn.unit.silent')}
            <button type="button" class="btn btn-quiet btn-small" onClick={skip}>
              {t('learn.unit.skip')}
            </button>
          </p>
        )}
      </>
    );
  // An item without materials gets an empty block instead of an error.
  const text = first?.text ?? '';
  // The length counts punctuation too: a Chinese text of 5 characters still gets `ud-word`, one of
  // 6 does not.
  const look = hasChinese(text) ? (text.length > 5 ? 'hanzi' : 'hanzi ud-word') : 'ud-meaning';
  return (
    <div class={`q-material ${look}`} lang={hasChinese(text) ? 'zh-CN' : undefined}>
      {text}
    </div>
  );
}

/**
 * Each part drops out when its text is empty. The sound control needs both a device that can
 * speak, which is when `say` is given, and a Chinese text in `of.zh`.
 */
function Reason({ of, chosen, say }: { of: Feedback } & Pick<Props, 'chosen' | 'say'>) {
  // The answer comes in pieces so that missed ones can be marked; they are joined here because one
  // language applies to the whole answer.
  const isZh = hasChinese(of.answer.map(({ text }) => text).join(''));
  return (
    <>
      {of.fault && (
        <p class="fb-fault">
          <Mixed text={of.fault} />
        </p>
      )}
      <p>
        {of.opening}
        {of.answer.length > 0 && (
          <b class={isZh ? 'hanzi' : undefined} lang={isZh ? 'zh-CN' : undefined}>
            {of.answer.map(({ text, missed }, place) => (missed ? <mark key={place}>{text}</mark> : text))}
          </b>
        )}
        {of.stop}
      </p>
      {of.analysis && (
        <div class="ud-reason">
          <p class="fb-analysis">
            💡 <Mixed text={of.analysis} class="ud-zh" />
          </p>
          {say && of.zh && <Sound aria-label={t('learn.unit.listen')} onClick={() => say(of.zh)} />}
        </div>
      )}
      {chosen && <Chosen label={t('learn.unit.chosen')} of={chosen} />}
      {of.given && (
        <p class="fb-user small">
          {of.givenLabel}
          <Mixed text={of.given} class="ud-zh" />
        </p>
      )}
      {of.pinyin && <p class="fb-pinyin small">Pinyin : {of.pinyin}</p>}
    </>
  );
}

/**
 * Stays in the page while hidden, with or without an item, so the caller can find `stemArea` and
 * `nextBtn` by id. On the last question `isOver` is already true, which turns the label of the
 * button to finish.
 */
export function PracticeScreen(props: Props) {
  const { hidden, state, stem, feedback, chosen, give, next, say } = props;
  // `idx` is the place behind the shown item and so serves as its number counted from 1. After a
  // skip the following item comes up under the same `idx`, which is why the key of the answer area
  // needs the id as well.
  const { current: item, pool, idx, answered } = state;
  const look = feedback && (feedback.right ? 'correct' : 'wrong');
  return (
    <section id="practiceScreen" class="run ud-run" hidden={hidden}>
      <div class="run-body">
        <div class="ud-place">
          <span id="progressText">
            {item && t('learn.unit.progressText', { cur: idx, total: pool.length })}
          </span>
          <Figures state={state} />
        </div>
        <header>
          <span id="typeBadge" class="badge">
            {item && t(TYPE_META[item.type])}
          </span>
          <h2 id="stemArea" tabIndex={-1}>
            {stem}
          </h2>
        </header>
        <div id="materialArea">{item && <Material {...props} item={item} />}</div>
        {/* A key of its own, so that nothing of the last question stays. */}
        <div id="answerArea" key={`${idx} ${item?.id}`}>
          {item && <AnswerWidget item={item} answered={answered} give={give} />}
        </div>
      </div>
      <section
        id="feedbackArea"
        class={`verdict${feedback ? ' show' : ''}${look === 'wrong' ? ' is-wrong' : ''}`}
        hidden={!feedback}
      >
        {/* Each verdict is news. */}
        <Told key={String(!!feedback)}>
          <div class="ud-verdict">
            <span id="feedbackIcon" aria-hidden="true">
              {feedback && (feedback.right ? '✅' : '❌')}
            </span>
            <h2 id="feedbackTitle" class={look ? `feedback-title ${look}` : 'feedback-title'}>
              {feedback && t(feedback.right ? 'learn.unit.correctTitle' : 'learn.unit.wrongTitle')}
            </h2>
          </div>
          <div id="feedbackContent">{feedback && <Reason of={feedback} chosen={chosen} say={say} />}</div>
        </Told>
        <button id="nextBtn" type="button" class="btn btn-wide" onClick={next}>
          {t(isOver(state) ? 'learn.unit.finish' : 'learn.unit.next')}
        </button>
      </section>
    </section>
  );
}

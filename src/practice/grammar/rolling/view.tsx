/*
 * Draws the rolling sentences from the state it is given and keeps none of its own; clicks go back
 * through the functions passed in. The current index shifts the whole track upwards and decides
 * for each card whether it is current, already open or still covered. Mode then settles what a
 * covered card hides: a word with the pinyin, or the translation. A separate small view stands in
 * when there are no sentences to show.
 */
import type { ComponentChildren } from 'preact';
import { currentLocale, t } from '@/i18n/t';
import { AppState } from '@/ui/app-state';
import { Dock } from '@/ui/dock';
import { Chip } from '../../listening/chip';
import type { RollingSentence } from './sentences';

export type Mode = 'read' | 'blank' | 'translate';
/**
 * The index counts from 0, while the learner reads it plus 1. It is expected to lie within the
 * sentences.
 */
export type Rolling = {
  sentences: readonly RollingSentence[];
  index: number;
  /** What the exercise hides on the current card shows. */
  revealed: boolean;
  playing: boolean;
  mode: Mode;
  /** How long a card stays at least, in milliseconds. */
  speed: number;
  pointName: string;
  hears: boolean;
};

/** A card and the room around it. */
const cardHeight = 118;

/**
 * Turns a mode into the last part of its text key; the order here is also the order of the
 * buttons.
 */
const modes = { read: 'follow', blank: 'blank', translate: 'translate' } as const;
/**
 * Number-like keys are listed in ascending order by the language, whatever order they are written
 * in. The buttons therefore run through their own list, from slow to fast, and a new speed has to
 * be added in both places.
 */
const speeds = { 3000: 'slow', 2000: 'medium', 1200: 'fast' } as const;

type CardProps = { sentence: RollingSentence; place: number; isNow: boolean; isOpen: boolean; mode: Mode };

/** `isOpen`: the hidden word or the translation shows. */
function Card({ sentence, place, isNow, isOpen, mode }: CardProps) {
  const { text, pinyin, gap } = sentence;
  // An empty gap, or one that the sentence doesn't contain, hides nothing, and the pinyin stays
  // visible too. Otherwise the first occurrence gives way to one wide underscore for each
  // character, so a gap of two shows two, and the pinyin is covered because it would tell the
  // answer.
  const hides = mode === 'blank' && !isOpen && gap && text.includes(gap);
  // Used in translate mode only. Until the card opens, dots hold the place of the line.
  const translation = isOpen ? sentence[currentLocale() === 'fr' ? 'fr' : 'en'] : '…';
  return (
    <li
      id={`card-${place}`}
      class={isNow ? 'gr-card is-now' : 'gr-card'}
      aria-current={isNow ? 'true' : undefined}
    >
      <span class="hanzi" lang="zh-CN">
        {hides ? text.replace(gap, '＿'.repeat(gap.length)) : text}
      </span>
      {mode === 'translate' ? (
        <small class="meaning">{translation}</small>
      ) : (
        pinyin && (
          <small class="pinyin" lang="zh-Latn">
            {hides ? '…' : pinyin}
          </small>
        )
      )}
    </li>
  );
}

type Props = Rolling & {
  setMode(mode: Mode): void;
  setSpeed(ms: number): void;
  togglePlay(): void;
  /** The learner has begun already. */
  begun: boolean;
};

/**
 * At index 3 the track moves up by 3 × 118 = 354 px, which is right only if each card, full or
 * empty, takes exactly that height. Distant places therefore keep an empty card instead of being
 * left out. At most 25 cards have content: the current one and 12 on either side. Cards before the
 * current one count as open, so what they hid stays visible.
 */
export function RollingView(props: Props) {
  const { sentences, index, revealed, playing, mode, speed, pointName, hears, begun } = props;
  const { setMode, setSpeed, togglePlay } = props;
  return (
    <>
      <div class="gr-controls">
        <fieldset>
          <legend>{t('learn.grammarrolling.mode')}</legend>
          {(Object.keys(modes) as Mode[]).map((one) => (
            <Chip key={one} on={one === mode} onClick={() => setMode(one)}>
              {t(`learn.grammarrolling.${modes[one]}`)}
            </Chip>
          ))}
        </fieldset>
        <fieldset>
          <legend>{t('learn.grammarrolling.speed')}</legend>
          {([3000, 2000, 1200] as const).map((ms) => (
            <Chip key={ms} on={ms === speed} onClick={() => setSpeed(ms)}>
              {t(`learn.grammarrolling.${speeds[ms]}`)}
            </Chip>
          ))}
        </fieldset>
        <p class="small soft">
          {pointName && <strong lang="zh-CN">{pointName} · </strong>}
          {t('learn.grammarrolling.place', { n: index + 1, total: sentences.length })}
        </p>
        {!hears && <p class="note small">{t('learn.grammarrolling.noVoice')}</p>}
      </div>
      <div class="gr-window">
        <ol id="rollingTrack" style={{ transform: `translateY(${-index * cardHeight}px)` }}>
          {sentences.map((sentence, place) =>
            // Far cards are only room: some levels have a thousand sentences.
            Math.abs(place - index) > 12 ? (
              <li key={place} id={`card-${place}`} class="gr-card" />
            ) : (
              <Card
                key={place}
                sentence={sentence}
                place={place}
                isNow={place === index}
                isOpen={place < index || (place === index && revealed)}
                mode={mode}
              />
            ),
          )}
        </ol>
      </div>
      <Dock id="playBtn" onClick={togglePlay}>
        {t(`learn.grammarrolling.${playing ? 'pause' : begun ? 'resume' : 'start'}`)}
      </Dock>
    </>
  );
}

/** In the place of the sentences: why there are none. */
export const showState = (title: string, text: ComponentChildren) => (
  <AppState icon="📜" title={title} text={text} />
);

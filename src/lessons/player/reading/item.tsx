/** The one item that the learner works on, shown as far as the moment allows. */

import type { ComponentChildren } from 'preact';
import type { GuideMark } from '../../progress';
import type { Guide, ReadingItem } from '../contract';
import { Sign, syllables } from '../shell/chinese';
import { guidePhasePrompt, guideToneAdvice, memHintLabel } from './labels';
import { guideHeard, guideItem, guideKey, guideRecord } from './rules';
import { guideHanzi } from './said';
import { guideBlockHint, guideGroups, guideSyllables, guideTonePairs } from './tones';
import { narrator } from './units';

/**
 * Decides what takes up a place in the marks and the pinyin.
 */
const isHanzi = (sign: string) => guideHanzi(sign).length > 0;

/** The text with its pinyin above it and what was heard of each character. */
function Target({ text, pinyin, marks }: { text: string; pinyin?: string[]; marks?: GuideMark[] }) {
  // Counts the characters alone, because marks and pinyin have no entry for punctuation. In 你好，吗
  // the last sign has index 3 but place 2; using the index would shift everything after the comma.
  let place = 0;
  return (
    <>
      {[...text].map((sign, i) => {
        if (!isHanzi(sign)) return <Sign key={i} of={sign} />;
        const [mark, reading] = [marks?.[place], pinyin?.[place]];
        place++;
        // The mark goes inside and the pinyin around it, so the colour touches the character and
        // not its reading. Either may be missing; without both the bare sign remains.
        const said = mark ? (
          <span key={i} class={`lm-${mark.st}`}>
            {sign}
          </span>
        ) : (
          sign
        );
        return reading ? (
          <ruby key={i}>
            {said}
            <rt>{reading}</rt>
          </ruby>
        ) : (
          said
        );
      })}
    </>
  );
}

/**
 * Hidden from screen readers, which would otherwise read out a row of dots.
 */
const Masked = ({ children }: { children: ComponentChildren }) => (
  <span class="lm-mask" aria-hidden="true">
    {children}
  </span>
);

/**
 * Shows the tones found in the pinyin, and a rule when the text contains 不. With neither, no empty
 * fold is drawn.
 */
const Tones = ({ of: { text, py } }: { of: ReadingItem }) => {
  const pairs = guideTonePairs(py);
  const sandhi = text.includes('不');
  return pairs.length || sandhi ? (
    <details class="lm-how">
      <summary>Les tons</summary>
      <p>
        {pairs.map(({ tone, sym, syl }, i) => (
          <span key={i}>
            <span class={`lm-tone t${tone}`}>{sym}</span> {syl}{' '}
          </span>
        ))}
      </p>
      {sandhi && <p>Sandhi : 不 passe au 2e ton devant un 4e ton.</p>}
    </details>
  ) : null;
};

/**
 * tries falls back to 0 for an item without a record, which hides the counter.
 */
function Badges({ item, tries = 0 }: { item: ReadingItem; tries?: number }) {
  // Two bounds apply: above 8 syllables a number of groups is suggested, above 12 the badge is
  // also styled as long. With 10 there are groups but no such style; a text without syllables gets
  // no badge.
  const count = guideSyllables(item.text);
  return (
    <p class="lm-facts">
      {item.speaker && item.speaker !== narrator && <span lang="zh-CN">{item.speaker}</span>}
      {count > 0 && (
        <span class={count > 12 ? 'long' : undefined} title={guideBlockHint(count)}>
          ◈ {count} syll.{count > 8 && ` · ≈ ${guideGroups(count)} groupes`}
        </span>
      )}
      {tries > 0 && <span>{tries === 1 ? '↻ 1er essai' : `↻ essai ${tries}`}</span>}
    </p>
  );
}

/**
 * The status role makes screen readers announce the prompt when it changes with the phase, without
 * moving the focus.
 */
const Prompt = ({ children }: { children: string }) => (
  <p class="lm-prompt" role="status">
    {children}
  </p>
);

/**
 * Draws the item according to the phase. The characters are masked while discovering and
 * recalling; pinyin, translation, tones and advice wait until they are shown.
 */
export function ReadItem({ guide }: { guide: Guide }) {
  const item = guideItem(guide);
  if (!item) return null;
  const { phase, stage, scope } = guide;
  const record = guideRecord(guide);
  // Covers both the moment before the model is heard and the recall from memory, where a visible
  // text would give the answer away.
  const hidden = phase === 'discover' || phase === 'recall';
  const marks = record?.marks;
  // A phrase carries the pinyin and translation of its whole line.
  const explained = !hidden && !(stage === 'phrase' && scope === 'texte');
  // Undefined when nothing is to be explained. If syllables gives no result for an explained item,
  // its pinyin is shown as one line under the text instead of above the characters.
  const pinyin = explained ? syllables(item.text, item.py) : undefined;
  const advice = guideToneAdvice(marks, record?.pct);
  // A score of 0 or a kept recording ends the newness; a record that just notes a failure does
  // not, so the advice for a first try remains.
  const isNew = record?.pct === undefined && record?.status !== 'recorded';
  // The mask has one dot per character, so its length is a hint: 你好吗 becomes three dots. A text
  // without any shows an ellipsis instead of an empty line.
  return (
    <div class="lm-focus">
      <Badges item={item} tries={record?.tries} />
      <Prompt>{guidePhasePrompt(guide)}</Prompt>
      <p class={guideSyllables(item.text) > 12 ? 'hanzi lm-target is-long' : 'hanzi lm-target'} lang="zh-CN">
        {hidden ? (
          <Masked>
            {guideHanzi(item.text)
              .map(() => '·')
              .join(' ') || '…'}
          </Masked>
        ) : (
          <Target text={item.text} pinyin={pinyin} marks={marks} />
        )}
      </p>
      {explained && (
        <>
          {item.py && !pinyin && <p class="pinyin">{item.py}</p>}
          {item.fr && <p class="soft">{item.fr}</p>}
          <Tones of={item} />
        </>
      )}
      {!hidden && (
        <div class="small soft">
          {guide.recs.has(guideKey(guide)) && (
            <p>🎙 Compare : la montée (2), le creux (3) et la chute (4) correspondent-ils au modèle ?</p>
          )}
          {advice && <p>🎯 {advice}</p>}
          {isNew && guideHeard(guide) && <p>🎤 Parle juste après le modèle, une demi-seconde plus tard.</p>}
          {marks && marks.length > 0 && (
            <p class="lm-legend">
              <span class="lm-ok">●</span> correct · <span class="lm-sub">●</span> erroné ·{' '}
              <span class="lm-miss">●</span> manquant
            </p>
          )}
        </div>
      )}
    </div>
  );
}

/** The text, with as many characters hidden as the hints leave. */
function Recalled({ text, hint, flip }: { text: string } & Pick<Guide, 'hint' | 'flip'>) {
  // The third hint gives up the text, punctuation and all, without counting.
  if (hint >= 3) return <>{text}</>;
  // From the meaning, hints 1 and 2 reveal that many characters. In the other direction the second
  // hint is the translation, so no more than one character shows.
  const shown = flip === 'fr' ? hint : Math.min(hint, 1);
  // Goes up at characters alone, since the || below skips the count for other signs. Punctuation
  // stays visible and uses up no hint: with two shown, 你好，吗 becomes 你好，·.
  let place = 0;
  return (
    <>
      {[...text].map((sign, i) =>
        !/[\u4e00-\u9fff]/.test(sign) || place++ < shown ? sign : <Masked key={i}>·</Masked>,
      )}
    </>
  );
}

/**
 * The direction decides what is given. From the meaning, pinyin and translation stand there from
 * the start and the characters are sought; otherwise pinyin comes with hint 1 and the translation
 * with hint 2.
 */
export function MemoryItem({ guide }: { guide: Guide }) {
  const item = guideItem(guide);
  if (!item) return null;
  const { hint, flip } = guide;
  const fromMeaning = flip === 'fr';
  // The masked style goes at hint 3, the same bound at which Recalled shows the full text.
  return (
    <div class="lm-focus">
      <p class="lm-facts">
        {item.speaker && item.speaker !== narrator && <span lang="zh-CN">{item.speaker}</span>}
      </p>
      <Prompt>
        {fromMeaning
          ? 'À partir du pinyin et du sens, rappelle les caractères ; révèle un indice seulement si besoin.'
          : guidePhasePrompt(guide)}
      </Prompt>
      <p class={hint < 3 ? 'hanzi lm-target lm-masked' : 'hanzi lm-target'} lang="zh-CN">
        <Recalled text={item.text} hint={hint} flip={flip} />
      </p>
      {item.py && (fromMeaning || hint >= 1) && <p class="pinyin">{item.py}</p>}
      {item.fr && (fromMeaning || hint >= 2) && <p class="soft">{item.fr}</p>}
      <p class="small soft">
        Aide {hint}/3 — {memHintLabel(guide)}
      </p>
    </div>
  );
}

/** What the character means, how it is built and where it comes from. */
import type { ComponentChildren } from 'preact';
import { partsOf, structureOf } from '../composition';
import { say, screenLocale } from '../language';
import { charHref, wordHref } from '../links';
import type { CharDictFrRecord, CharDictRecord } from '../syllabus-record';
import type { Word } from '../words';
import { commonWords, type Entry } from './rules';

/**
 * Draws its label even when it is given no children, so the optional rows below are left out by
 * their callers when there is nothing to put in them.
 */
export const Row = ({ label, children }: { label: string; children: ComponentChildren }) => (
  <div class="ch-lrow">
    <span class="ch-llabel">{label}</span>
    <div class="ch-lval">{children}</div>
  </div>
);

/**
 * The types of origin that have a text of their own under `syllabus.origin.`. `as const` keeps
 * them as literals, so that the key built from one stays a known key.
 */
const origins = ['pictophonetic', 'simplified', 'semantic', 'compound'] as const;

/**
 * `entry` is missing when the dictionary didn't come or doesn't have the character, and `french`
 * also whenever the page is in another language.
 */
type Props = {
  glyph: string;
  entry?: CharDictRecord;
  french?: CharDictFrRecord;
  entries: Entry[];
  words: Word[];
  /**
   * Decides whether a part becomes a link to its own sheet or stays a plain chip.
   */
  inSyllabus(sign: string): boolean;
};

/**
 * Without an entry there is only a note, even if levels and words are known. With one, the meaning
 * is always shown, by a dash if need be, and each other row only when it has content. French texts
 * go before the English ones field by field: a record with `d` but no `h` gives a French meaning
 * and an English hint.
 */
export function Learning({ glyph, entry, french, entries, words, inSyllabus }: Props) {
  if (!entry) return <p class="ch-none">{say('syllabus.character.lNone')}</p>;
  const { rad, dec, ety } = entry;
  // The radical has a chip of its own, and a character doesn't count as its own part. The set also
  // drops repeats, which would give two chips the same key: with radical A, the parts A, B, B
  // leave one chip for B.
  const parts = new Set(partsOf(dec).filter((part) => part !== rad && part !== glyph));
  const structure = structureOf(dec, screenLocale());
  // Searched for in the list rather than taken as it is, so that a type without a text yields
  // undefined and no unknown key is asked for.
  const type = origins.find((one) => one === ety?.type);
  // None, one or two texts: the type, then the explanation. `||` passes over an empty French text
  // as well as a missing one.
  const origin = [type && say(`syllabus.origin.${type}`), french?.h || ety?.hint].filter(Boolean);
  return (
    <>
      <Row label={say('syllabus.character.lSens')}>
        <strong>{french?.d || entry.def || '—'}</strong>
        <small class="ch-lsrc">
          {french?.d ? say('syllabus.character.lSensFr') : say('syllabus.character.lSensSrc')}
        </small>
      </Row>
      {(rad || parts.size > 0 || structure) && (
        <Row label={say('syllabus.character.lComp')}>
          {rad && (
            <span class="ch-lchip rad">
              <span class="ch-lchiphz" lang="zh-CN">
                {rad}
              </span>
              <small>{say('syllabus.character.lRadical')}</small>
            </span>
          )}
          {rad === glyph && <span class="ch-lstruct">{say('syllabus.character.lSelfRad')}</span>}
          {[...parts].map((part) => {
            // Made once, as it looks the same inside a link and inside a plain chip.
            const sign = (
              <span class="ch-lchiphz" lang="zh-CN">
                {part}
              </span>
            );
            // A link needs both: a sign in the main range of Chinese characters or its Extension
            // A, and a place in the lists. Strokes, radical forms outside that range and signs
            // from the higher planes stay plain chips.
            return /[\u3400-\u9fff]/.test(part) && inSyllabus(part) ? (
              <a
                key={part}
                class="ch-lchip"
                href={charHref(part)}
                aria-label={`${part} · ${say('syllabus.character.pageTitle')}`}
              >
                {sign}
              </a>
            ) : (
              <span key={part} class="ch-lchip">
                {sign}
              </span>
            );
          })}
          {structure && (
            <span class="ch-lstruct">
              {say('syllabus.character.lStruct')} · {structure}
            </span>
          )}
        </Row>
      )}
      {origin.length > 0 && (
        <Row label={say('syllabus.character.lOrig')}>
          {origin.map((text) => (
            <span key={text} class="ch-lorig">
              {text}
            </span>
          ))}
        </Row>
      )}
      {entries.length > 0 && (
        <Row label={say('syllabus.character.lLevels')}>
          {entries.map(({ list, lv }) => (
            <span key={list + lv} class={list === 'write' ? 'ch-lchip rad' : 'ch-lchip'}>
              HSK {lv} {say(list === 'write' ? 'syllabus.character.lWr' : 'syllabus.character.lRd')}
            </span>
          ))}
        </Row>
      )}
      {words.length > 0 && (
        <Row label={say('syllabus.character.lWordsLearn')}>
          {commonWords(words).map((word) => (
            <a key={word.n} class="ch-lchip" href={wordHref(word)}>
              <span class="ch-lchiphz" lang="zh-CN">
                {word.w}
              </span>
              {word.p && <small>{word.p.toLowerCase()}</small>}
            </a>
          ))}
        </Row>
      )}
    </>
  );
}

/** All about one character: how it is written and built, and the words that it lives in. */

import type { ComponentChildren } from 'preact';
import { Row } from '@/syllabus/character/learning';
import { partsOf, structureOf } from '@/syllabus/composition';
import type { CharDictFrRecord, CharDictRecord, SyllabusRecord } from '@/syllabus/syllabus-record';
import type { Player } from '../contract';
import { sheetOf } from './maps';
import { charSyllabusInfo, type LessonCharacter, officialWords } from './rules';

/**
 * Draws the sheet of one character in two layers. `CharSheet` is the frame: it shows what the
 * lesson itself knows and leaves empty elements with fixed ids for the rest, so renaming an id
 * cuts off whatever fills it. `Badges`, `Info` and `OfficialWords` turn syllabus and dictionary
 * records into the content for such places, and each copes with a character that the records don't
 * cover. The buttons of the lesson's words carry `data-word`, which the page's click listener
 * passes on, so they need no handler here.
 */
export const CharSheet = ({ player, of: { c, words } }: { player: Player; of: LessonCharacter }) => (
  <div class="lm-fiche">
    <div class="lm-word-head">
      <p class="hanzi" lang="zh-CN">
        {c}
      </p>
      <div class="row">
        <span id="chPy" class="pinyin" />
        <span id="chBadges" class="row" />
      </div>
      {player.audBtn(c, null, `Écouter ${c}`)}
    </div>
    <div class="lm-learn">
      <div id="lmWriters" class="lm-writers" />
      <div id="chInfo" />
    </div>
    <section>
      <h3>Mots de la leçon contenant {c}</h3>
      <ul>
        {words.map((word) => (
          <li key={word.id} class="word">
            <button type="button" class="lm-card" data-word={word.hanzi}>
              <b class="hanzi" lang="zh-CN">
                {word.hanzi}
              </b>
              <span>
                <span class="pinyin">{word.pinyin}</span>
                {player.mapTr(word) || '—'}
              </span>
            </button>
          </li>
        ))}
      </ul>
    </section>
    <section>
      <h3>Mots officiels du HSK contenant {c}</h3>
      <div id="chOffWords" />
    </section>
    <section class="lm-map">
      <h3>Carte mentale · connexions</h3>
      <div id="chMapHost" />
    </section>
    <a class="back-link" href={sheetOf(c)} target="_blank" rel="noopener">
      Fiche officielle complète ↗
    </a>
  </div>
);

/**
 * Differs from the message in `Info`, which is for a character whose records have nothing to show.
 */
export const Unavailable = () => <p class="soft">Données du référentiel indisponibles.</p>;

/**
 * Levels come without duplicates, so each can serve as a key. A character to read at level 1 and
 * to write at `1-2` gets both level badges and both kinds; one in no list gets nothing.
 */
export function Badges({ syllabus, of }: { syllabus: SyllabusRecord; of: string }) {
  const { levels, read, write } = charSyllabusInfo(syllabus, of);
  return (
    <>
      {levels.map((level) => (
        <span key={level} class="ch-tag lv">
          HSK {level}
        </span>
      ))}
      {read && (
        <span class="ch-tag read" lang="zh-CN">
          认读
        </span>
      )}
      {write && (
        <span class="ch-tag write" lang="zh-CN">
          书写
        </span>
      )}
    </>
  );
}

const Chip = ({ of, children }: { of: string; children?: ComponentChildren }) => (
  <span class="ch-lchip">
    <span class="ch-lchiphz" lang="zh-CN">
      {of}
    </span>
    {children}
  </span>
);

type InfoProps = { of: string; entry: Partial<CharDictRecord>; french: Partial<CharDictFrRecord> };

export function Info({ of, entry: { def, rad, dec, ety }, french: { d, h } }: InfoProps) {
  // French text comes before the general entry, and `||` makes an empty French string fall back,
  // too.
  const meaning = d || def;
  const origin = h || ety?.hint;
  // The character itself and its radical are left out, since the radical has its own chip marked
  // `clé`. The set keeps a part that occurs twice from giving two chips with the same key.
  const parts = new Set(partsOf(dec).filter((part) => part !== of && part !== rad));
  // The message appears only when all four are missing; a single one is enough for the rows, each
  // of which has its own condition.
  if (!meaning && !rad && !dec && !origin)
    return <p class="ch-none">Pas encore de donnée validée pour ce caractère.</p>;
  return (
    <>
      {meaning && <Row label="Sens">{meaning}</Row>}
      {(rad || dec) && (
        <Row label="Composition">
          {rad && (
            <Chip of={rad}>
              <small>clé</small>
            </Chip>
          )}
          {[...parts].map((part) => (
            <Chip key={part} of={part} />
          ))}
          <span class="ch-lstruct">{structureOf(dec)}</span>
        </Row>
      )}
      {origin && <Row label="Origine">{origin}</Row>}
    </>
  );
}

export function OfficialWords({ syllabus, of }: { syllabus: SyllabusRecord; of: string }) {
  const words = officialWords(syllabus, of);
  // Twelve words are shown: 15 words leave 3 to mention, while 12 or fewer give zero or a negative
  // number, and the note stays away.
  const more = words.length - 12;
  if (!words.length) return <p class="soft">Aucun mot officiel recensé dans le programme HSK.</p>;
  return (
    <>
      <ul class="lm-official">
        {words.slice(0, 12).map(({ w, p, n, level }) => (
          <li key={`${level} ${n}`}>
            <span class="hanzi" lang="zh-CN">
              {w}
            </span>
            <span class="pinyin">{p}</span>
            <small>HSK {level}</small>
          </li>
        ))}
      </ul>
      {more > 0 && <p class="small soft">… et {more} autres (voir la fiche officielle)</p>}
    </>
  );
}

/** The sheet of one character. */
import { byId } from '@/lib/page/by-id';
import { counted, say, screenLocale } from '../language';
import { levelLabel } from '../levels';
import { fetchJSON, own } from '../load';
import type {} from '../map/options';
import { showSheet } from '../sheet/screen';
import { fill, Listen, Stats, Tag } from '../sheet/view';
import type { CharDictFrRecord, CharDictRecord, SyllabusRecord } from '../syllabus-record';
import { allWords, type Word } from '../words';
import { Learning } from './learning';
import { characterMap } from './map';
import { dominant, type Entry, findChar, tallyOf } from './rules';
import { drawStrokes } from './strokes';
import { Contexts, Usage, Words } from './usage';

/**
 * What the syllabus alone tells about the character: `find` gathers it, and the parts of the sheet
 * draw from it before a dictionary has come.
 */
type Character = {
  entries: Entry[];
  words: Word[];
  /** The character as a word. */
  alone?: Word;
  inSyllabus(sign: string): boolean;
};

/** Asks for a dictionary once it is needed, and again if it didn't come. */
function dictionary<T>(path: string) {
  // Kept between calls, so that drawing the sheet again shares one request, whether pending or
  // done. On failure the assignment does two things: it resolves this call to undefined, so
  // callers needn't catch, and it clears the way for a new request at the next call.
  let coming: Promise<Record<string, T> | undefined> | undefined;
  return () => {
    coming ??= fetchJSON<Record<string, T>>(path).catch(() => (coming = undefined));
    return coming;
  };
}

/**
 * Hands `find` and `draw` to `showSheet`. The sheet is drawn in two passes: `draw` shows what the
 * syllabus knows, then `drawLearning` adds the meaning, a reading and a fuller map when the
 * dictionaries arrive.
 */
export function showCharacter(): void {
  const glyph = new URLSearchParams(location.search).get('c')?.trim() ?? '';
  const loadDict = dictionary<CharDictRecord>('hanzi/dict.json');
  const loadFR = dictionary<CharDictFrRecord>('hanzi/dict-fr.json');

  function find(syllabus: SyllabusRecord): Character {
    const words = allWords(syllabus).filter(({ text }) => text.includes(glyph));
    // The default stands in for a list that the syllabus doesn't have, so that it adds no
    // characters.
    const listed = [syllabus.readChars, syllabus.writeChars].flatMap((lists = {}) =>
      Object.values(lists).flat(),
    );
    // Built once, since `Learning` asks for each part of the character.
    const signs = new Set(listed.map(({ c }) => c));
    return {
      entries: findChar(glyph, syllabus),
      words,
      alone: words.find(({ text }) => text === glyph),
      inSyllabus: (sign) => signs.has(sign),
    };
  }

  // Waits for nothing, so the words and figures stay readable even if no dictionary comes.
  function draw(character: Character): void {
    const { entries, words, alone } = character;
    drawPinyin(alone?.p);
    byId('chTitle').textContent = `${glyph} · ${say('syllabus.character.pageTitle')}`;
    fill('chSound', <Listen text={glyph} />);
    fill('chTags', <Tags {...character} />);
    // A level counts once, though the character may be both in its reading and in its writing
    // list.
    const levels = new Set(entries.map(({ lv }) => lv)).size;
    fill(
      'chStats',
      <Stats
        of={[
          [
            words.length,
            counted(words.length, 'syllabus.character.statWordsOne', 'syllabus.character.statWords'),
          ],
          [levels, counted(levels, 'syllabus.character.statLvOne', 'syllabus.character.statLv')],
          [
            say(`syllabus.character.posShort${dominant(tallyOf(glyph, words))}`),
            say('syllabus.character.statPos'),
          ],
        ]}
      />,
    );
    // Not awaited: it goes on after its first `await` only when `draw` has ended. So its map with
    // the entry comes after the plain one drawn below, and isn't overwritten by it.
    void drawLearning(character);
    fill('chUsage', <Usage glyph={glyph} {...character} />);
    fill('chWords', words.length > 0 && <Words glyph={glyph} words={words} />);
    fill('chCtx', <Contexts glyph={glyph} words={words} />);
    drawMap(character);
  }

  // Without a reading the line is hidden, until the dictionary may supply one.
  function drawPinyin(pinyin = ''): void {
    byId('chPinyin').textContent = pinyin;
    byId('chPinyin').hidden = !pinyin;
  }

  async function drawLearning(character: Character): Promise<void> {
    // Remembered before the wait, to compare with the language afterwards.
    const locale = screenLocale();
    byId('chLearnPanel').hidden = false;
    void drawStrokes(glyph);
    // Both are asked for at once, the French one only on a French page. Either may be undefined
    // here.
    const [english, french] = await Promise.all([loadDict(), locale === 'fr' ? loadFR() : undefined]);
    // The language has changed during the wait, so these texts would be drawn over those of the
    // newer one.
    if (locale !== screenLocale()) return;
    const entry = own(english, glyph);
    fill('chInfo', <Learning glyph={glyph} entry={entry} french={own(french, glyph)} {...character} />);
    // `Learning` has shown its note by now; the reading and the map stay as `draw` left them.
    if (!entry) return;
    // Many characters are never said alone; the dictionary knows how they are read in words.
    if (!character.alone) drawPinyin(entry.py);
    drawMap(character, entry);
  }

  // The reading of the character as a word goes before that of the dictionary. The panel is hidden
  // while no branch has children, and may appear in the second pass, when the composition is the
  // first to have some.
  function drawMap({ words, alone }: Character, entry?: CharDictRecord): void {
    const map = characterMap(glyph, alone?.p ?? entry?.py ?? '', words, entry);
    byId('chMapPanel').hidden = !map.branches.some(({ children }) => children?.length);
    window.korvMap?.(byId('chMap'), map);
  }

  showSheet<Character>({
    tag: '[hsk-char]',
    asked: glyph,
    find,
    place: 'chWords',
    missing: 'syllabus.character.noWords',
    nameOf: () => glyph,
    draw,
  });
}

/**
 * The number is that of the first entry. `findChar` puts reading before writing, so a character in
 * both lists shows its number for reading.
 */
function Tags({ entries, alone }: Character) {
  const levels = [...new Set(entries.map(({ lv }) => lv))].sort();
  const isIn = (list: Entry['list']) => entries.some((entry) => entry.list === list);
  return (
    <>
      {entries[0] && <Tag>{say('syllabus.common.tagNo', { n: entries[0].n })}</Tag>}
      {levels.map((level) => (
        <Tag key={level} kind="lv">
          {levelLabel(level)}
        </Tag>
      ))}
      {isIn('read') && <Tag kind="read">{say('syllabus.character.tagRead')}</Tag>}
      {isIn('write') && <Tag kind="write">{say('syllabus.character.tagWrite')}</Tag>}
      {alone && <Tag kind="solo">{say('syllabus.character.tagSolo', { p: alone.p })}</Tag>}
    </>
  );
}

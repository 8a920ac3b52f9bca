/** The sheet of one word. */
import { byId } from '@/lib/page/by-id';
import { counted, say } from '../language';
import { fetchJSON } from '../load';
import { showSheet } from '../sheet/screen';
import { fill, Listen, Stats } from '../sheet/view';
import { fileOfWord, type WordUseRecord } from '../syllabus-record';
import { allWords, type Word } from '../words';
import { wordMap } from './map';
import { collect, type Found, findEntry } from './rules';
import { Composition, Examples, Family, Groups, Meaning, Tags } from './view';

export function showWord(): void {
  const asked = new URLSearchParams(location.search);
  const w = asked.get('w')?.trim() ?? '';
  // Shared by loadUse, which sets it, and drawUse, which reads it. It stays undefined while the
  // record is under way and when loading fails.
  let use: WordUseRecord | undefined;

  /** What it means comes by itself: the sheet doesn't wait for it. */
  async function loadUse({ n }: Word): Promise<void> {
    // One file holds the records of several words under their numbers, so the word's own is picked
    // out here.
    use = (await fetchJSON<Record<number, WordUseRecord>>(`hsk/words/${fileOfWord(n)}.json`))[n];
  }

  // Runs with every draw and again once the record has come, so either may be first. Before that,
  // the sound button gets no recording and the other two places get undefined.
  function drawUse({ text }: Word): void {
    fill('chSound', <Listen text={text} audio={use?.audio} />);
    fill('chSense', use && <Meaning of={use} />);
    fill('chUse', use && <Examples of={use} />);
  }

  function draw(found: Found): void {
    const { entry, chars, family, samePos } = found;
    byId('chGlyph').className = 'word';
    byId('chPinyin').textContent = entry.p;
    byId('chPinyin').hidden = !entry.p;
    byId('chTitle').textContent = `${entry.w} · ${say('syllabus.word.pageTitle')}`;
    fill('chTags', <Tags {...found} />);
    fill(
      'chStats',
      <Stats
        of={[
          [chars.length, counted(chars.length, 'syllabus.word.statCharsOne', 'syllabus.word.statChars')],
          [family.length, counted(family.length, 'syllabus.word.statFamOne', 'syllabus.word.statFam')],
          [samePos.length, counted(samePos.length, 'syllabus.word.statClsOne', 'syllabus.word.statCls')],
        ]}
      />,
    );
    drawUse(entry);
    fill('chCompo', <Composition {...found} />);
    fill('chFam', family.length > 0 && <Family {...found} />);
    fill('chGroups', <Groups {...found} />);
    byId('chMapPanel').hidden = false;
    // Where no map function is on the window, the call is skipped and wordMap isn't run either.
    window.korvMap?.(byId('chMap'), wordMap(found));
  }

  showSheet<Found>({
    tag: '[hsk-word]',
    asked: w,
    find(syllabus) {
      const words = allWords(syllabus);
      // A missing number becomes 0 and an unreadable one NaN, which equals no number: findEntry
      // then goes by the level, and after that by the spelling alone.
      const entry = findEntry(words, w, asked.get('lv') ?? '', Number(asked.get('n')));
      if (!entry) return undefined;
      // Not awaited, so the sheet can be drawn at once. The second handler catches a failed load
      // only, not an error thrown by drawUse.
      loadUse(entry).then(
        () => drawUse(entry),
        (error) => console.error('[hsk-word]', error),
      );
      return collect(words, entry);
    },
    place: 'chCompo',
    missing: 'syllabus.word.notFound',
    nameOf: ({ entry }) => entry.w,
    draw,
  });
}

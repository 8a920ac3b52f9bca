/** The characters of a lesson, each with a sheet of its own, and the maps of words and characters. */
import { type ComponentChildren, render } from 'preact';
import { byId } from '@/lib/page/by-id';
import type { CharDictRecord } from '@/syllabus/syllabus-record';
import type { Characters, Part } from '../contract';
import { searchKey } from '../vocabulary/rules';
import { loadDict, loadDictFr, loadSyll } from './data';
import { characterMap, wordMap } from './maps';
import { lessonChars } from './rules';
import { Badges, CharSheet, Info, OfficialWords, Unavailable } from './sheet';

export const characters: Part<Characters> = (player) => {
  // Opens the sheet at once with what the lesson knows, then fills in the reference data when it
  // arrives. A character that `lessonChars` doesn't list opens nothing.
  function openChar(c: string): void {
    const character = lessonChars(player.lesson.words).find((one) => one.c === c);
    if (!character) return;
    player.openSheet('Fiche du caractère', 'char', c, <CharSheet player={player} of={character} />);
    player.drawStrokes(c);

    // What comes late belongs to this sheet, even when another one has taken its place.
    const host = (id: string) => {
      // The element is looked up right away and kept in the closure; a lookup by id after the wait
      // could find that of a newer sheet instead.
      const element = byId(id);
      return (content: ComponentChildren) => render(content, element);
    };
    const [pinyin, badges, info, official] = [
      host('chPy'),
      host('chBadges'),
      host('chInfo'),
      host('chOffWords'),
    ];
    // Held from the start for the same reason, but as a bare element, because `korvMap` takes the
    // element itself.
    const map = byId('chMapHost');
    info(<p class="soft">Chargement du référentiel…</p>);
    official(<p class="soft">Chargement…</p>);
    // All three files must come: if one fails, the second handler replaces both loading notes and
    // leaves pinyin and badges alone. The loaders forget a failed request, so opening the sheet
    // again asks anew.
    Promise.all([loadDict(), loadDictFr(), loadSyll()]).then(
      ([dictionary, overlay, syllabus]) => {
        // A character that a dictionary lacks gets an empty record, so the rest of the sheet is
        // still drawn.
        const entry: Partial<CharDictRecord> = dictionary[c] ?? {};
        const french = overlay[c] ?? {};
        pinyin(entry.py);
        badges(<Badges syllabus={syllabus} of={c} />);
        info(<Info of={c} entry={entry} french={french} />);
        official(<OfficialWords syllabus={syllabus} of={c} />);
        window.korvMap?.(map, characterMap(character, entry, french, player));
      },
      () => {
        info(<Unavailable />);
        official(<Unavailable />);
      },
    );
  }

  // The members below read `player.lesson` at each call, not once when the part is made, so rows
  // and maps follow the lesson that the player holds by then.
  return {
    charRows: () =>
      lessonChars(player.lesson.words).map(({ c, words }, i) => (
        <li key={c}>
          <button
            type="button"
            class="copybook lm-charrow"
            data-char={c}
            data-q={searchKey(c, ...words.flatMap(({ hanzi, fr }) => [hanzi, fr]))}
          >
            <span class="hanzi" lang="zh-CN">
              {c}
            </span>
            <small>{i + 1}</small>
          </button>
        </li>
      )),
    openChar,
    wordMapData: (word, examples, pinyin) => wordMap(word, examples, pinyin, player.lesson.words, player),
    actions: { clicks: { char: openChar } },
  };
};

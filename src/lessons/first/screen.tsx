/*
 * Loads the first lesson and runs its page: the circle, the tiles, the tabs and a sheet for one
 * word at a time. The inner functions share `lesson`, `seen` and `open`. One click listener on the
 * document reads the data attributes of the touched button and passes them to the sound, the sheet
 * or the tabs. The listeners are in place before the file arrives; once it has passed its check
 * everything is drawn, and then the address may choose a tab and open a sheet.
 */
import { type ComponentChildren, render } from 'preact';
import { safeStore } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import type {} from '@/syllabus/site/js/hanzi-writer';
import { strokesOf } from '@/syllabus/strokes';
import { toaster } from '../toast';
import {
  askedWord,
  type FirstLesson,
  isFirstLesson,
  keepSeen,
  type RingItem,
  readSeen,
  seenShare,
  type Tab,
  tabs,
  type Word,
} from './rules';
import { soundChannel } from './sound';
import { Circle, Fiche, Grammar, Meta, MiniText, Tiles, ToDo, Vocabulary } from './view';

const put = (id: string, content: ComponentChildren) => render(content, byId(id));

export async function showFirstLesson(): Promise<void> {
  const store = safeStore();
  // This one object is changed in place by `openFiche` and saved whole, so the tiles and the count
  // see a new entry at once.
  const seen = readSeen(store);
  const toast = toaster(3200);
  const { speak, stopAudio } = soundChannel(() =>
    toast('Pas de voix chinoise sur cet appareil. TODO : fichiers audio de la leçon.'),
  );
  // Stands in until the file is there. With no words in it `wordOf` finds nothing, so an early
  // request for a sheet does nothing.
  let lesson: FirstLesson = { words: [], grammar: [], mini_text: [], duration_min: 0, hsk_level: '' };
  let open: Word | undefined;
  let opener: Element | null = null;

  const wordOf = (id: string | undefined) => lesson.words.find((word) => word.id === id);

  type Moves = { onCentre?(word: Word): void; onWord(word: Word): void };
  // Draws a circle into a host and handles its nodes. A node that refers to a word of the lesson
  // is left to `moves`; any other, also one whose word isn't found, draws the same circle again
  // with that node marked and told in the caption. The choice lives in the arguments of the
  // redraw, not in a variable.
  function renderCircle(host: string, word: Word, moves: Moves, chosen?: RingItem): void {
    const onNode = (item: RingItem) => {
      const next = item.kind === 'word' ? wordOf(item.ref) : undefined;
      if (next) moves.onWord(next);
      else renderCircle(host, word, moves, item);
    };
    const onCentre = moves.onCentre && (() => moves.onCentre!(word));
    put(host, <Circle word={word} chosen={chosen} told={chosen} onNode={onNode} onCentre={onCentre} />);
  }

  function refreshSeen(): void {
    const { words } = lesson;
    const { count, percent } = seenShare(words, seen);
    byId('lcSeenTxt').textContent = `${count} / ${words.length} fiches vues`;
    byId('lcSeenBar').style.width = `${percent}%`;
    put('lcGrid', <Tiles words={words} seen={seen} />);
  }

  function renderAll(): void {
    const [first] = lesson.words;
    put('lcMeta', <Meta {...lesson} />);
    // The circle on the page changes its word in place, and its centre opens the sheet. In the
    // sheet a word node opens that word's sheet instead, and the centre has no action.
    const home: Moves = {
      onCentre: ({ id }) => openFiche(id),
      onWord: (word) => renderCircle('lcCircleHome', word, home),
    };
    if (first) renderCircle('lcCircleHome', first, home);
    put('lcMini', <MiniText lines={lesson.mini_text} />);
    put('lcVocab', <Vocabulary words={lesson.words} />);
    put('lcGram', <Grammar points={lesson.grammar} />);
    put('lcTodo', <ToDo />);
    refreshSeen();
  }

  function openFiche(id: string | undefined): void {
    const word = wordOf(id);
    if (!word) return;
    // Kept only when the sheet opens from closed. Going on to the next word would otherwise
    // replace it with a button inside the sheet, and closing could not give the focus back to the
    // page.
    if (!open) opener = document.activeElement;
    open = word;
    seen[word.id] = 1;
    keepSeen(seen, store);
    refreshSeen();
    const place = lesson.words.indexOf(word) + 1;
    const count = lesson.words.length;
    byId('lcSheetT').textContent = `Fiche · ${place} / ${count}`;
    put('lcFiche', <Fiche word={word} place={place} count={count} />);
    byId('lcSheetBg').hidden = false;
    byId('lcSheet').scrollTop = 0;
    document.body.style.overflow = 'hidden';
    // Must follow the drawing of `Fiche`, which holds the host of this circle and the boxes for
    // the strokes.
    renderCircle('lcFicheCircle', word, { onWord: ({ id }) => openFiche(id) });
    drawStrokes(word);
    setTimeout(() => byId('lcClose').focus(), 30);
  }

  function closeFiche(): void {
    byId('lcSheetBg').hidden = true;
    document.body.style.overflow = '';
    stopAudio();
    open = undefined;
    render(null, byId('lcFiche'));
    // The element may have left the page since, and then the focus is not moved.
    if (opener instanceof HTMLElement && opener.isConnected) opener.focus({ preventScroll: true });
  }

  function drawStrokes(word: Word): void {
    const writers = window.HanziWriter;
    if (!writers) return;
    word.chars.forEach(async ({ c }, i) => {
      const box = document.getElementById(`lcStroke${i}`);
      const strokes = await strokesOf(c).catch(() => undefined);
      // The strokes arrive late. By then the learner may have closed the sheet or gone to another
      // word, and nothing may be drawn into the old box. If there are no strokes, the box keeps
      // its plain character.
      if (!strokes || !box?.isConnected || open !== word) return;
      box.textContent = '';
      const writer = writers.create(box, c, {
        width: 74,
        height: 74,
        padding: 4,
        showOutline: true,
        strokeColor: '#1e1b4b',
        outlineColor: '#e2e8f0',
        strokeAnimationSpeed: 1.2,
        delayBetweenStrokes: 220,
        // The strokes are here already, so the writer is given them and does not load its own.
        charDataLoader: () => strokes,
      });
      void writer.animateCharacter();
      box.addEventListener('click', () => void writer.animateCharacter());
    });
  }

  function selectTab(key: Tab): void {
    for (const one of tabs) {
      const tab = byId(`tab-${one}`);
      tab.setAttribute('aria-selected', String(one === key));
      // One tab at a time can be reached with the Tab key; the arrow keys, handled below, go to
      // the others.
      tab.tabIndex = one === key ? 0 : -1;
      byId(`panel-${one}`).hidden = one !== key;
    }
    try {
      history.replaceState(null, '', `#${key}`);
    } catch {}
  }

  function turnView(next: boolean): void {
    byId('viewOpen').hidden = byId('lcCtaBar').hidden = next;
    byId('viewNext').hidden = !next;
    scrollTo({ top: 0, behavior: 'instant' });
  }

  byId('lcStart').addEventListener('click', () => turnView(true));
  byId('lcBackOpen').addEventListener('click', () => turnView(false));
  byId('lcClose').addEventListener('click', closeFiche);
  document.addEventListener('click', ({ target }) => {
    // True for a click on the backdrop itself, not for one on something inside it.
    if (target === byId('lcSheetBg')) closeFiche();
    const button = (target as Element | null)?.closest<HTMLElement>('button');
    // The first of these that is set decides. For `nav`, the value is added to the place of the
    // open word: “-1” at index 2 opens index 1. Past either end there is no word, so the id is
    // undefined and `openFiche` returns.
    const { say, file, open: id, nav, tab } = button?.dataset ?? {};
    if (say) speak(say, file, button!);
    else if (id) openFiche(id);
    else if (tab) selectTab(tab as Tab);
    else if (nav && open) openFiche(lesson.words[lesson.words.indexOf(open) + Number(nav)]?.id);
  });
  document.addEventListener('keydown', ({ key }) => {
    if (key === 'Escape' && open) closeFiche();
  });
  document.querySelector<HTMLElement>('.lc-tabs')!.addEventListener('keydown', ({ key }) => {
    const step = { ArrowRight: 1, ArrowLeft: -1 }[key];
    if (!step) return;
    const at = tabs.findIndex((one) => byId(`tab-${one}`).getAttribute('aria-selected') === 'true');
    // Goes round at both ends. From the last tab, (2 + 1) % 3 is 0; from the first, (0 - 1) % 3 is
    // -1, which `at` reads as the last.
    const next = tabs.at((at + step) % tabs.length)!;
    selectTab(next);
    byId(`tab-${next}`).focus();
  });

  try {
    const answer = await fetch('../data/lecon/lecon-1.json');
    if (!answer.ok) throw new Error(String(answer.status));
    const file: unknown = await answer.json();
    if (!isFirstLesson(file)) throw new Error('lecon-1.json');
    lesson = file;
  } catch (error) {
    // Either the status of the answer, the name of a file with the wrong shape, or the message of
    // the browser. The function ends there, with the empty lesson still in place.
    const why = (error as Error).message;
    put('lcGrid', <p>{`Impossible de charger la leçon (${why}). Ouvre la page via le serveur du site.`}</p>);
    return;
  }
  renderAll();
  const asked = tabs.find((tab) => location.hash === `#${tab}`);
  if (asked) selectTab(asked);
  // Comes after `renderAll`, since the word is looked up in the loaded lesson. An address that
  // asks for no known word opens nothing.
  openFiche(askedWord(lesson.words, location.search)?.id);
}

/** The first step, where learners meet the words of a lesson, and the sessions that it is made of. */
import { type ComponentChildren, render } from 'preact';
import { byId } from '@/lib/page/by-id';
import type { LessonWord } from '../../lesson';
import { loadDict } from '../characters/data';
import type { Part, Vocabulary } from '../contract';
import { Lexicon, Sessions } from './lexicon';
import { NowCard } from './now';
import { reviews } from './reviews';
import { homeOf, isSeen, nowOf } from './rules';
import { GrammarPoints, SessionTitle, WordCards } from './session';
import { drawStrokes } from './strokes';
import { WordSheet } from './word-sheet';

/**
 * Two views are served from here: the lexicon with its card of what to do now, and a session with
 * its tabs. player.session and the learner's progress are the common ground, and after a change to
 * either renderWords brings the page up to date.
 */
export const vocabulary: Part<Vocabulary> = (player) => {
  const put = (id: string, content: ComponentChildren) => render(content, byId(id));
  // Worked out anew at each call, so the answer changes as soon as progress is written.
  const now = () => nowOf(player.lesson.sessions, player.lp());
  /** The word on the card of what to do now was opened from there: the next one follows it. */
  let inTurn = false;
  /** The last word that was said without being asked for. */
  let said = '';

  const nextWord = () => {
    const next = now();
    return next.kind === 'word' ? next.word : undefined;
  };

  // The card exists only while its view is in the page; without it there is nothing to do, which
  // lets renderWords call this from a session too.
  function drawNow(): void {
    const host = document.getElementById('lmNow');
    if (!host) return;
    render(<NowCard player={player} now={now()} />, host);
    put('lmSessions', <Sessions player={player} />);
    player.refreshStep();
  }

  /** Says a word that has just appeared, once, to somebody who is there to learn it. */
  function say(word: LessonWord | undefined, place: string): void {
    const button = document.querySelector<HTMLElement>(`${place} .sound`);
    // Browsers block sound before the first gesture on a page, so nothing is tried then; where
    // userActivation is unknown the word is attempted. The word is noted as said only after these
    // tests, so one that was held back can still be said later.
    if (!word || !button || said === word.hanzi || navigator.userActivation?.hasBeenActive === false) return;
    said = word.hanzi;
    player.speak(word.hanzi, word.audio, true, button);
  }
  const sayNext = () => say(nextWord(), '#lmNow');

  function filter(field: string, list: string): void {
    const input = byId<HTMLInputElement>(field);
    // The message for no matches is expected as the very next element after the list.
    const none = byId(list).nextElementSibling as HTMLElement;
    input.addEventListener('input', () => {
      const wanted = input.value.trim().toLowerCase();
      let found = 0;
      for (const row of byId(list).querySelectorAll<HTMLElement>('[data-q]')) {
        // Only the input is lowercased, so data-q has to be in lower case already. An empty input
        // matches every row and brings the list back.
        const fits = row.dataset['q']!.includes(wanted);
        // The parent is hidden along with the row, so each row needs a parent of its own; in a
        // shared one, the last row would decide for all.
        row.hidden = row.parentElement!.hidden = !fits;
        if (fits) found++;
      }
      none.textContent = found ? '' : none.dataset['none']!;
    });
  }

  // Each tab needs a panel called lex-panel- plus its name.
  function lexTab(name: string): void {
    for (const button of document.querySelectorAll<HTMLElement>('[data-ltab]')) {
      const on = button.dataset['ltab'] === name;
      button.classList.toggle('on', on);
      button.setAttribute('aria-selected', String(on));
      byId(`lex-panel-${button.dataset['ltab']}`).hidden = !on;
    }
  }

  // Brings the card of what to do now up to date in any case, and the count and the cards only
  // when a session is open.
  function renderWords(): void {
    drawNow();
    const { session } = player;
    if (!session) return;
    const seen = session.words.filter((word) => isSeen(word, player.lp(), session)).length;
    const count = session.words.length;
    byId('lmSeen').textContent = `${seen} / ${count} fiches vues`;
    // The fallback to 1 keeps an empty session at 0 % instead of dividing by zero; 7 of 12 words
    // give 58 %.
    byId('lmSeenBar').style.width = `${Math.round((100 * seen) / (count || 1))}%`;
    put('lmCards', <WordCards player={player} session={session} />);
  }

  function showTab(name: string): void {
    for (const tab of document.querySelectorAll<HTMLElement>('#lmTabs .lc-tab')) {
      const on = tab.dataset['tab'] === name;
      tab.setAttribute('aria-selected', String(on));
      // Only the open tab can be reached with the Tab key; the arrows lead to the others.
      tab.tabIndex = on ? 0 : -1;
      if (on) tab.scrollIntoView({ block: 'nearest', inline: 'center' });
    }
    for (const panel of document.querySelectorAll<HTMLElement>('.lm-panel'))
      panel.hidden = panel.id !== `panel-${name}`;
    if (name !== 'flash') player.stopFlash();
  }

  // An unknown id leads back to the overview. Otherwise the session becomes the player's current
  // one before anything is drawn, since the render calls below work from it.
  function openSession(id: string, tab?: string): void {
    const found = player.sessById(id);
    if (!found) {
      player.renderHome();
      return;
    }
    // Read before player.step is cleared. When one session is opened from another there is no
    // step, so the origin is handed on and the back button keeps its label.
    const from = player.step ?? player.session?.from;
    player.stopAll();
    player.step = undefined;
    // A copy, so that the origin isn't written into the lesson's own data.
    const session = { ...found, from };
    player.session = session;
    player.show('viewSession');
    byId('lmSBack').textContent = from ? '← Vocabulaire' : '← Parcours';
    put('lmSTitle', <SessionTitle player={player} session={session} />);
    player.refreshTopContext();
    renderWords();
    put('lmGram', <GrammarPoints player={player} session={session} />);
    player.renderTrainIntro();
    player.renderFlashIntro();
    player.renderGames();
    const more = player.renderSlots(session.content);
    put('lmSContent', more);
    // Without further content both the tab and its panel go, and the arrow keys then skip the tab.
    for (const part of document.querySelectorAll<HTMLElement>('#panel-plus, #lmTabs [data-tab="plus"]'))
      part.hidden = !more;
    // Comes after the loop above because showTab sets hidden on each panel itself, by name. A tab
    // that was asked for wins; a session with synth starts with training, others with the words.
    showTab(tab || (session.synth ? 'train' : 'mots'));
    player.setURL(`&s=${encodeURIComponent(session.id)}`);
  }

  function openCard(hanzi: string): void {
    const word = player.wordByHz(hanzi);
    if (!word) return;
    // Has to be settled before the word is marked as seen, because that may already move nextWord
    // on to another word.
    inTurn = !!document.getElementById('lmNow') && nextWord() === word;
    const { seen } = player.sp(homeOf(word, player.session));
    // Keeps the time of the first look; opening the card again neither changes it nor saves.
    if (!seen[hanzi]) {
      seen[hanzi] = Date.now();
      player.saveProg();
    }
    player.openSheet('Fiche du mot', 'word', hanzi, <WordSheet player={player} word={word} />);
    drawStrokes(hanzi);
    renderWords();
    // The sheet has to be open by now, as the sound button is looked for inside it.
    if (inTurn) say(word, '#lcFiche');
    const host = byId('wMapHost');
    if (!window.korvMap) return;
    void loadDict()
      .catch(() => ({}))
      .then((dictionary) => {
        // Signs without pinyin are left out, so the map gets no empty readings.
        const pinyin = Object.entries(dictionary).flatMap(([sign, { py }]) => (py ? [[sign, py]] : []));
        window.korvMap!(host, player.wordMapData(word, player.examplesOf(word), Object.fromEntries(pinyin)));
      });
  }

  function know(known: boolean): void {
    // The word is taken from the open sheet, so this has to happen before the sheet is closed.
    const word = player.wordByHz(byId('lcFiche').dataset['hz'] ?? '');
    if (word) {
      reviews.srsReview(word, known);
      player.toast(
        known ? `Noté : je connais « ${word.hanzi} »` : `« ${word.hanzi} » reviendra bientôt en révision`,
      );
    }
    player.closeSheet();
    renderWords();
    // Follows renderWords, which has put the next word and its sound button on the card. A word
    // opened from elsewhere doesn't set off the next one.
    if (inTurn) sayNext();
  }

  return {
    ...reviews,
    viewLex: () => <Lexicon player={player} />,
    bindLexSearch() {
      filter('lexSearch', 'lexList');
      filter('charSearch', 'charList');
      drawNow();
      // Speaks unasked only while the learner is still at the lesson's first word, not on each
      // return to the list. In a lesson without words both sides are undefined, and say then does
      // nothing.
      if (nextWord() === player.lesson.words[0]) sayNext();
    },
    openSession,
    showTab,
    renderWords,
    openCard,
    drawStrokes,
    actions: {
      clicks: {
        ltab: lexTab,
        sess: (id, button) => openSession(id, button.dataset['tab']),
        tab: showTab,
        word: openCard,
        // The button's value is text: "1" means known, anything else not yet.
        know: (value) => know(value === '1'),
      },
      acts: {
        'srs-add'() {
          const words = player.session?.words ?? [];
          for (const word of words) reviews.srsAdd(word);
          renderWords();
          player.toast(`${words.length} mots ajoutés à ta répétition espacée`);
        },
      },
      /** Arrows lead from tab to tab: in a session, only the open one is a stop of the keyboard. */
      key({ key }) {
        // Other keys give undefined and are reported as not handled.
        const step = { ArrowRight: 1, ArrowLeft: -1 }[key];
        const tab = document.activeElement?.closest('[role="tab"]');
        if (!step || !tab) return false;
        const all = [...tab.parentElement!.children].filter((one) => !(one as HTMLElement).hidden);
        // Goes round at both ends: from the first tab, 0 - 1 is -1, which at() takes as the last;
        // from the last of five, (4 + 1) % 5 is 0.
        const next = all.at((all.indexOf(tab) + step) % all.length) as HTMLElement;
        // The click opens the tab the same way as a press on it would; the focus is moved
        // separately, since click() doesn't do that.
        next.click();
        next.focus();
        return true;
      },
    },
  };
};

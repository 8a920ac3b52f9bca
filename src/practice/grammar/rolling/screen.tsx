/** The sentences of the learner's level go by and are read out. */
import { render } from 'preact';
import { languageMenu } from '@/i18n/language-menu';
import { followLocale, t } from '@/i18n/t';
import * as sharedKeys from '@/lib/device/shared-keys';
import { readText, safeStore } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { canHear, hush, speak, voicesKnown } from '@/lib/speech/chinese-voice';
import { levelOf } from '../../level';
import { loadSentences } from './sentences';
import { type Rolling, RollingView, showState } from './view';

/**
 * Three attempts in all, so there are at most two pauses of 800 ms between them.
 */
const tries = 3;
const betweenTries = 800;
/** Some browsers tell their voices only after a moment. Until then, nobody is told that there is none. */
const patience = 400;

export function startRolling(): void {
  const level = levelOf(readText(safeStore(), sharedKeys.level)) ?? '1';
  const g = new URLSearchParams(location.search).get('g') ?? '';
  const host = byId('rolling');
  // The value for hearing is only a start: each draw asks the device again and overrides it.
  let state: Rolling = {
    sentences: [],
    index: 0,
    revealed: false,
    playing: false,
    mode: 'read',
    speed: 2000,
    pointName: '',
    hears: true,
  };
  let stage: 'loading' | 'ready' | 'failed' = 'loading';
  // Stays true through pauses and after the end, so the button then offers to resume rather than
  // to start.
  let begun = false;
  /** The last sentence has been said: the next start begins again. */
  let isOver = false;
  let timer = 0;
  /**
   * A card goes when its time is over and its sentence has been said, so that the voice never falls behind. What an
   * exercise hides shows first, for as long again.
   */
  let card = { since: 0, said: true };

  const set = (change: Partial<Rolling>) => {
    state = { ...state, ...change };
    draw();
  };

  // Called both when a card begins and when its sentence ends; whichever comes last sets the
  // timer. At speed 2000, a sentence that ends after 1500 ms leaves 500 ms to wait, and one that
  // ends after 2600 ms leaves none. Clearing first keeps a single timer alive.
  function plan(): void {
    clearTimeout(timer);
    if (state.playing && card.said)
      timer = window.setTimeout(nextStep, Math.max(0, card.since + state.speed - Date.now()));
  }

  function playCurrent(): void {
    // Without a voice the sentence counts as said at once, and time alone moves the card on.
    const now = { since: Date.now(), said: !canHear() };
    card = now;
    if (!now.said)
      speak(state.sentences[state.index]!.text, {
        onEnd() {
          now.said = true;
          // Each card is a new object, so a late end of an earlier sentence fails this comparison
          // and can't move the current card.
          if (card === now) plan();
        },
      });
    plan();
  }

  // In blank mode at speed 2000, the first call reveals the word and restarts the clock; the
  // second, 2000 ms later, goes to the next card. In read mode the first call moves on already.
  function nextStep(): void {
    if (state.mode !== 'read' && !state.revealed) {
      card.since = Date.now();
      set({ revealed: true });
      plan();
      return;
    }
    if (state.index + 1 >= state.sentences.length) {
      stop();
      isOver = true;
      return;
    }
    set({ index: state.index + 1, revealed: false });
    playCurrent();
  }

  // The card is replaced before the voice is silenced, so an end reported by the silenced sentence
  // no longer matches and plans nothing.
  function stop(): void {
    clearTimeout(timer);
    card = { since: 0, said: true };
    hush();
    set({ playing: false });
  }

  function togglePlay(): void {
    if (state.playing) {
      stop();
      return;
    }
    if (!state.sentences.length) return;
    begun = true;
    // Reads whether the last run was over before the next line resets it; swapped, a finished run
    // would never go back to the first card.
    set({ playing: true, index: isOver ? 0 : state.index, revealed: false });
    isOver = false;
    playCurrent();
  }

  // The time already spent counts: a card shown for 1500 ms at speed 3000 goes at once when 1200
  // is chosen, provided its sentence has been said.
  function setSpeed(speed: number): void {
    set({ speed });
    plan();
  }

  const title = () => t('learn.grammarrolling.titlePrefix') + (g && `：${g}`);

  function draw(): void {
    byId('grammarTitle').textContent = title();
    if (stage === 'ready' && state.sentences.length) {
      const hears = canHear();
      render(
        <RollingView
          {...state}
          hears={hears}
          begun={begun}
          setMode={(mode) => set({ mode })}
          setSpeed={setSpeed}
          togglePlay={togglePlay}
        />,
        host,
      );
      return;
    }
    const offline = (
      <>
        {t('learn.grammarrolling.offlineText')} <a href={location.href}>{t('learn.grammarrolling.reload')}</a>
      </>
    );
    render(
      stage === 'loading' ? (
        <p class="soft" role="status">
          {t('learn.grammarrolling.loading')}
        </p>
      ) : stage === 'failed' ? (
        showState(t('learn.grammarrolling.offline'), offline)
      ) : (
        showState(t('learn.grammarrolling.empty'), t('learn.grammarrolling.emptyText'))
      ),
      host,
    );
  }

  async function load(attempt = 1): Promise<void> {
    try {
      const [{ list, pointName }] = await Promise.all([loadSentences(level, g), voicesKnown(patience)]);
      // Set before the state, because setting the state draws and would otherwise still show the
      // loading text.
      stage = 'ready';
      set({ sentences: list, pointName });
    } catch (error) {
      console.warn('[grammar-rolling]', error);
      // Attempts 1 and 2 try again while the page still says that it is loading; only the third
      // failure is shown.
      if (attempt < tries) {
        setTimeout(() => void load(attempt + 1), betweenTries);
        return;
      }
      stage = 'failed';
      draw();
    }
  }

  languageMenu({ id: 'grLang' });
  followLocale(draw);
  window.speechSynthesis?.addEventListener?.('voiceschanged', draw);
  // Leaving the page stops the timer and the voice, also where the browser keeps the page to
  // return to.
  addEventListener('pagehide', stop);
  void load();
}

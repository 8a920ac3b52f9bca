/** The text step, and reading aloud or learning by heart, line by line. */
import { render } from 'preact';
import type { GuideScope, GuideScore } from '../../progress';
import type { Guide, Part, Reading, ReadingItem } from '../contract';
import { READ_PASS } from '../rules';
import { GuideBar } from './bar';
import { Journal } from './journal';
import { type Attempt, microphone } from './microphone';
import {
  canStage,
  firstOpen,
  freshGuide,
  graded,
  guideHeard,
  guideItem,
  guideItems,
  guideKey,
  guideNextStage,
  guidePhrases,
  guideProduceReady,
  guideWholeItem,
  isPass,
  journalEntry,
  moved,
  purgeReviewPass,
  type Stage,
  selfRated,
  stagePassed,
  startReview,
  unjudged,
} from './rules';
import { guideHanzi, guideMarks } from './said';
import { viewTexte } from './text';
import { Tools } from './tools';

/**
 * Leaves out undefined, which in Guide stands for no open mode.
 */
type Mode = NonNullable<Guide['mode']>;

/**
 * The functions below share GUIDE, the microphone and drawJournal through this closure. Changes go
 * into GUIDE first and are then drawn by updateGuideBar; the panel sends its clicks back through
 * actions.
 */
export const reading: Part<Reading> = (player) => {
  // Changed in place and not replaced, because the same object is handed out in the returned part.
  const GUIDE = freshGuide();
  const mic = microphone();
  // Does nothing until a journal has been placed in the page, so closing a mode may call it
  // regardless.
  let drawJournal = () => {};

  // Returns early where the page has no host. Focus is checked before rendering, since rendering
  // can remove the very button that holds it. Without a mode, rendering null empties the panel.
  function updateGuideBar(): void {
    const host = document.getElementById('lmGuideBar');
    if (!host) return;
    const focused = host.contains(document.activeElement);
    host.hidden = !GUIDE.mode;
    render(GUIDE.mode ? <GuideBar guide={GUIDE} /> : null, host);
    // Who works by keyboard goes on with the next thing to do when the last one has gone.
    if (focused && !host.contains(document.activeElement))
      host.querySelector<HTMLElement>('.dock button')?.focus({ preventScroll: true });
  }
  // For changes that need no more than a redraw. Moving to another item goes through
  // focusGuideItem, which also stops the sound and the recording.
  function change(what: Partial<Guide>): void {
    Object.assign(GUIDE, what);
    updateGuideBar();
  }

  // The flag sets this apart from the plain stop in toggleGuideMic, where the learner ends the
  // attempt. This one serves leaving an item or a mode.
  const stopGuideRecording = () => mic.stop(true);

  // An object URL keeps its recording in memory until it is revoked. The revoking comes first, as
  // clearing the map loses the URLs.
  function releaseRecs(): void {
    for (const { url } of GUIDE.recs.values()) URL.revokeObjectURL(url);
    GUIDE.recs.clear();
  }

  // The body classes and the mode buttons lie outside the panel, so rendering it does not update
  // them.
  function showMode(): void {
    for (const mode of ['read', 'mem'] as const)
      document.body.classList.toggle(`lm-mode-${mode}`, GUIDE.mode === mode);
    for (const button of document.querySelectorAll<HTMLElement>('.lm-modes [data-mode]'))
      button.setAttribute('aria-pressed', String(button.dataset['mode'] === GUIDE.mode));
  }

  // What is kept.

  const journal = (scope: GuideScope) => player.lp()._guide?.[scope];

  // Writes the record to GUIDE and then stores the whole set under its scope. Texte and chanson
  // are thus kept apart; without a scope the record lives in GUIDE alone.
  function keep(key: string, record: GuideScore): void {
    GUIDE.scores[key] = record;
    if (!GUIDE.scope) return;
    (player.lp()._guide ??= {})[GUIDE.scope] = { scores: GUIDE.scores, at: Date.now() };
    player.saveProg();
  }

  // Opening and closing.

  function clearGuide(): void {
    stopGuideRecording();
    releaseRecs();
    Object.assign(GUIDE, freshGuide());
    updateGuideBar();
    showMode();
  }

  // Asking for the open mode closes it; asking for the other switches. With read open, read gives
  // undefined and mem gives mem. Either way sound, recording and kept attempts end before the
  // state is reset.
  function setGuideMode(wanted: Mode): void {
    const mode = GUIDE.mode === wanted ? undefined : wanted;
    // Read before the reset below, which forgets the current item; closing needs it to find the
    // line again.
    const left = guideItem(GUIDE)?.el;
    player.stopAudio();
    stopGuideRecording();
    releaseRecs();
    const { slow, hint } = GUIDE;
    const scope = player.step === 'chanson' ? 'chanson' : 'texte';
    const blocks = player.READ_ITEMS;
    Object.assign(GUIDE, freshGuide(), { mode, scope, slow, hint, blocks });
    // The copy gives this opening its own object. startGuideMic compares it later to tell whether
    // a late recording still belongs to the mode that is open.
    if (mode) GUIDE.scores = { ...journal(scope)?.scores };
    if (mode === 'read') {
      GUIDE.phrases = guidePhrases(blocks);
      GUIDE.whole = blocks.length ? guideWholeItem(blocks, scope === 'chanson') : undefined;
      // Starts at the highest stage already passed, looking at the whole before the blocks, else
      // at the phrases. Scores, phrases and whole are filled in first because stagePassed is given
      // GUIDE.
      GUIDE.stage = (['whole', 'block'] as const).find((stage) => stagePassed(GUIDE, stage)) ?? 'phrase';
    } else if (mode) GUIDE.stage = 'block';
    showMode();
    player.applyGuideRate();
    if (!mode) {
      updateGuideBar();
      // The journal is rendered on its own, so scores won in the mode show there only after this
      // call.
      drawJournal();
      // Back in the text, at the line that one has left.
      player.highlightReadingEl(document.getElementById(left ?? ''));
      document
        .querySelector<HTMLElement>(`.lm-modes [data-mode="${wanted}"]`)
        ?.focus({ preventScroll: true });
      return;
    }
    // An empty text still opens the mode, but the panel has no item and a message says why.
    if (guideItems(GUIDE).length) focusGuideItem({ idx: 0 });
    else {
      updateGuideBar();
      player.toast(`Pas encore de phrases ${mode === 'read' ? 'guidées' : 'à mémoriser'} dans ce texte.`);
    }
    document.querySelector('.lm-tools')?.scrollIntoView({ block: 'start' });
  }

  // Going from item to item.

  function showItem(item: ReadingItem): void {
    player.highlightReadingEl(document.getElementById(item.el ?? ''));
    // The first line may be 0, so the test is against undefined.
    if (item.line !== undefined) player.setLine(item.line);
  }

  // The common way onto an item. The phase and the hint are assigned after where, so arriving
  // starts at discover with nothing revealed, whatever the caller passes.
  function focusGuideItem(where: Partial<Guide> = {}): void {
    stopGuideRecording();
    player.stopAudio();
    Object.assign(GUIDE, where, { phase: 'discover', hint: 0 });
    const item = guideItem(GUIDE);
    if (item) showItem(item);
    updateGuideBar();
  }

  // moved gives a new place, the word unpassed when the current item still bars the way, or
  // nothing when there is nowhere to go.
  function guideNav(direction: 1 | -1): void {
    const where = moved(GUIDE, direction);
    if (where === 'unpassed') player.toast(`Atteins ${READ_PASS} % avant de continuer.`);
    else if (where) focusGuideItem(where);
  }

  function setGuideStage(stage: Stage): void {
    // The review is cleared along with the stage; otherwise the one begun in the stage just left
    // would carry over.
    if (canStage(GUIDE, stage)) focusGuideItem({ stage, idx: firstOpen(GUIDE, stage), review: undefined });
  }

  function playGuideItem(): void {
    const item = guideItem(GUIDE);
    if (!item) return;
    stopGuideRecording();
    player.stopAudio();
    // Marked as heard when playing starts, not when it ends.
    GUIDE.heard.add(guideKey(GUIDE));
    showItem(item);
    // The spoken model is the fallback: playSung receives it, and where playSung answers with a
    // falsy value it is started here.
    const speak = () => player.playReadingItem(item, () => {});
    if (!player.playSung(item, speak)) speak();
    change({ phase: 'listen' });
  }

  // Speaking.

  /** What follows once an item has a new score. */
  function scored(record: GuideScore, passed: boolean): void {
    // Both callers have made sure that there is an item. The record is kept before purgeReviewPass
    // looks at GUIDE, so the review is judged with the new score.
    const item = guideItem(GUIDE)!;
    keep(guideKey(GUIDE), record);
    GUIDE.phase = passed ? 'validate' : 'repeat';
    player.srsReviewItem(item, isPass(record.pct));
    const next = purgeReviewPass(GUIDE);
    if (!next) {
      updateGuideBar();
      return;
    }
    // In a review the answer is the next place to go. If the review is gone from GUIDE by then,
    // that was its last item, and the message says so.
    focusGuideItem(next);
    if (!GUIDE.review) player.toast('Révision terminée, tout est passé ✓');
  }

  function gradeGuideItem(said: string): void {
    const item = guideItem(GUIDE);
    if (!item) return;
    const record = graded(GUIDE.scores[guideKey(GUIDE)], item.text, said);
    // The phase follows this very attempt through record.last, while the spaced repetition is told
    // whether record.pct passes.
    scored(record, !record.status && isPass(record.last));
  }

  function selfRateGuide(value: number): void {
    if (!guideItem(GUIDE)) return;
    // A missing or unreadable value becomes NaN, which || 0 turns into 0.
    const record = selfRated(GUIDE.scores[guideKey(GUIDE)], value || 0);
    scored(record, isPass(record.pct));
  }

  // Takes the key instead of reading the current one, since the learner may have moved to another
  // item meanwhile. An empty blob leaves nothing to replay, yet the item is marked as recorded,
  // which lets the learner rate it.
  function keepRecording(key: string, blob: Blob): void {
    if (blob.size) {
      forgetRecording(key);
      GUIDE.recs.set(key, { key, blob, url: URL.createObjectURL(blob) });
    }
    keep(key, unjudged(GUIDE.scores[key], 'recorded'));
    updateGuideBar();
  }
  function forgetRecording(key: string): void {
    URL.revokeObjectURL(GUIDE.recs.get(key)?.url ?? '');
    GUIDE.recs.delete(key);
  }

  // The keys are taken from the parameter of failed, so an unknown reason does not compile. A
  // reason without an entry, such as error, shows no message.
  const messages: Partial<Record<Parameters<Attempt['failed']>[0], string>> = {
    start: 'Impossible de démarrer le micro.',
    silence: 'Je n’ai rien entendu. Réessaie un peu plus fort.',
    refused: 'Accès au micro refusé.',
    missing: 'La reconnaissance vocale n’est pas disponible sur cet appareil.',
  };

  function startGuideMic(): void {
    // Fixed at the start because the callbacks run later, when GUIDE may have moved on. An item
    // must exist; controls() offers the microphone only where there is one.
    const [key, { text }, { scores }] = [guideKey(GUIDE), guideItem(GUIDE)!, GUIDE];
    // The microphone would hear the model.
    player.stopAudio();
    // The earlier attempt goes before the new one begins, so the replay button cannot play an
    // outdated recording.
    forgetRecording(key);
    GUIDE.phase = 'repeat';
    mic.start(
      {
        // Compares numbers of characters, not the characters: for a text of 5, anything heard with
        // 5 or more counts as whole.
        isWhole: (said) => guideHanzi(said).length >= guideHanzi(text).length,
        listening: (recording) => change({ recording }),
        heard: gradeGuideItem,
        recorded(blob) {
          // A recording may end after the learner has gone on, but not after the mode has closed.
          if (GUIDE.scores === scores) keepRecording(key, blob);
        },
        failed(why) {
          // These failures leave a status on the record, and with it the panel offers self-rating.
          // Silence and a failed start leave the record as it was, so the learner simply tries
          // again.
          if (why === 'error' || why === 'refused') keep(key, unjudged(scores[key], 'error'));
          if (why === 'missing') keep(key, unjudged(scores[key], 'no-asr'));
          if (messages[why]) player.toast(messages[why]);
          updateGuideBar();
        },
      },
      guidePhrases([guideItem(GUIDE)!]).length > 1,
    );
    updateGuideBar();
  }

  // Stopping comes first, as a second press must end the attempt. A press before listening is not
  // lost: it explains the order and plays the model.
  function toggleGuideMic(): void {
    if (GUIDE.recording) mic.stop();
    else if (!guideHeard(GUIDE)) {
      player.toast('Écoute d’abord le modèle 🔊, puis parle juste après lui.');
      playGuideItem();
    } else if (!guideProduceReady(GUIDE)) player.toast('Rappelle d’abord la phrase de mémoire, puis parle.');
    else startGuideMic();
  }

  // Uses the audio element that the panel draws for the current item. It is rewound so that a
  // second press starts over, and a refused play is swallowed.
  function playGuideRec(): void {
    player.stopAudio();
    const attempt = document.querySelector<HTMLAudioElement>('#lmGuideBar audio');
    if (!attempt) return;
    attempt.currentTime = 0;
    attempt.play().catch(() => {});
  }

  // The keys are the does values of controls(). A new control needs an entry here, or its click is
  // ignored. finish is missing because it goes through data-mode.
  const does: Record<string, (button: HTMLElement) => void> = {
    prev: () => guideNav(-1),
    next: () => guideNav(1),
    'mem-prev': () => guideNav(-1),
    'mem-next': () => guideNav(1),
    // Runs 0, 1, 2, 3 and back to 0, where the text is masked again.
    reveal: () => change({ hint: (GUIDE.hint + 1) % 4 }),
    // The hints mean something else in the other direction, so they start again from 0.
    flip: () => change({ flip: GUIDE.flip === 'zh' ? 'fr' : 'zh', hint: 0 }),
    slow() {
      // GUIDE must hold the new value before applyGuideRate is called.
      change({ slow: !GUIDE.slow });
      player.applyGuideRate();
    },
    'stage-next'() {
      const next = guideNextStage(GUIDE.stage);
      if (next) setGuideStage(next);
    },
    'to-recall': () => change({ phase: 'recall' }),
    'to-repeat': () => change({ phase: 'repeat' }),
    play: playGuideItem,
    'replay-rec': playGuideRec,
    review() {
      const where = startReview(GUIDE);
      if (where) focusGuideItem(where);
    },
    'review-exit': () => change({ review: undefined }),
    'self-rate': (button) => selfRateGuide(Number(button.dataset['value'])),
    mic: toggleGuideMic,
  };

  return {
    GUIDE,
    viewTexte: () => viewTexte(player),
    toolbar: () => <Tools />,
    journalHtml(items, scope) {
      if (!items.length) return null;
      // Runs as a ref once the section stands in the page, and renders the journal into it as a
      // tree of its own. It can then be redrawn without the page around it. Entries are made one
      // per item, in the same order, as Journal expects.
      const draw = (host: HTMLElement | null) => {
        if (!host) return;
        drawJournal = () => {
          const entries = items.map((_, i) => journalEntry(journal(scope), i));
          render(<Journal items={items} entries={entries} />, host);
        };
        drawJournal();
      };
      return <section class="lm-journal" aria-label="Progression par ligne" ref={draw} />;
    },
    clearGuide,
    updateGuideBar,
    guideMarks,
    actions: {
      clicks: {
        mode: (mode) => setGuideMode(mode as Mode),
        guideStage: (stage) => setGuideStage(stage as Stage),
        guide: (action, button) => does[action]?.(button),
      },
    },
  };
};

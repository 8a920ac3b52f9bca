/** The buttons of the guided modes, and which of them is the next thing to do. */
import type { Guide } from '../contract';
import {
  canStage,
  currentPassed,
  guideHeard,
  guideItem,
  guideNextStage,
  guideProduceReady,
  guideRecord,
  place,
  type Stage,
  stagePassed,
  weakIndices,
} from './rules';

/**
 * Plain data without handlers: bar.tsx draws it, and the click actions of index.tsx act on it by
 * name.
 */
export type Control = {
  /** The value of `data-guide`; "self-rate" stands for the three ratings, "finish" closes the mode. */
  does: string;
  /**
   * The words on the button. They change with the state, so nothing should identify a control by
   * its face.
   */
  face: string;
  /** There is nothing to do. */
  off?: boolean;
  /** Something else comes first; who presses it is told what. */
  waits?: boolean;
  /** For what is switched on and off. */
  pressed?: boolean;
};

/**
 * The numbers travel as data-value to selfRateGuide, which treats them as the score of the
 * attempt.
 */
export const ratings = [
  [40, '😅 Difficile'],
  [70, '🙂 Correct'],
  [90, '😎 Facile'],
] as const;

/**
 * A song speaks of lines and of the song where a text speaks of phrases and of the whole text; the
 * blocks have one name in both.
 */
export const stageLabel = (scope: Guide['scope'], stage: Stage): string =>
  ({
    phrase: scope === 'chanson' ? 'Lignes' : 'Phrases',
    block: 'Blocs',
    whole: scope === 'chanson' ? 'Chanson' : 'Texte entier',
  })[stage];

/**
 * Indexed by the hints already given, so the entry names the next one. There are two per
 * direction; for hint 2 and 3 controls() supplies the face itself.
 */
const reveal = {
  zh: ['👁 Indice 1 · pinyin + 1er car.', '👁 Indice 2 · traduction'],
  fr: ['👁 Révéler 1er car.', '👁 Révéler 2e car.'],
};

/**
 * The first case that fits wins. Recording comes first, since the button must then stop the
 * microphone whatever else holds. The two waiting faces follow the order of the checks in
 * toggleGuideMic, so the button announces what a press will answer.
 */
function microphone(guide: Guide): Control {
  const control = { does: 'mic', pressed: guide.recording };
  const record = guideRecord(guide);
  if (guide.recording) return { ...control, face: '⏹ Arrêter' };
  if (!guideHeard(guide)) return { ...control, face: '🔊 Écouter d’abord', waits: true };
  if (!guideProduceReady(guide)) return { ...control, face: '🧠 Rappelle avant de parler', waits: true };
  if (currentPassed(guide)) return { ...control, face: '↻ Répéter' };
  // A score of 0 also counts as an attempt, hence the test against undefined. An attempt that was
  // merely recorded has a status and perhaps no score.
  if (record?.pct !== undefined || record?.status === 'recorded')
    return { ...control, face: '🔁 Record Again' };
  return { ...control, face: guide.scope === 'chanson' ? '🎤 Chanter' : '🎤 Lire' };
}

/** The buttons in their order. */
export function controls(guide: Guide): Control[] {
  const { mode, phase, hint, flip, stage, review } = guide;
  const { at, of } = place(guide);
  // Positions start at 0: with 5 items the last is 4. With none, 0 >= -1 holds as well, and the
  // way forward is off.
  const isLast = at >= of - 1;
  const reading = mode === 'read';
  // Both modes move through the same items but have their own names, prev against mem-prev. The
  // steady pattern in bar.tsx accepts both.
  const kind = reading ? '' : 'mem-';
  const next = guideNextStage(stage);
  // Conditional entries leave false or undefined in their place, which keeps the order readable
  // here; the filter at the end removes them.
  const all: (Control | false | undefined)[] = [
    { does: `${kind}prev`, face: '← Préc.', off: at <= 0 },
    { does: 'play', face: '🔁 Réécouter', off: !guideItem(guide) },
    reading && guide.recs.has(`${stage}:${guide.idx}`) && { does: 'replay-rec', face: '🎙 Mon essai' },
    { does: 'slow', face: '🐢 0,75×', pressed: guide.slow },
    ...(reading
      ? [
          phase === 'listen' && { does: 'to-recall', face: '🧠 Se rappeler' },
          phase === 'recall' && { does: 'to-repeat', face: '✅ Prêt à parler' },
          !!guideItem(guide) && microphone(guide),
        ]
      : [
          {
            does: 'flip',
            face: flip === 'fr' ? '🔄 Sens : sens → hanzi' : '🔄 Sens : hanzi → sens',
            pressed: flip === 'fr',
          },
          {
            does: 'reveal',
            face: reveal[flip][hint] ?? (hint === 2 ? '👁 Révéler le texte' : '🙈 Recommencer à masquer'),
          },
        ]),
    // Who can't be heard judges the attempt alone.
    (!reading || (!!guideRecord(guide)?.status && !guide.recording)) && {
      does: 'self-rate',
      face: reading ? 'Ton essai : ' : 'Ton rappel : ',
    },
    review
      ? { does: 'review-exit', face: '✕ Quitter la révision', pressed: true }
      : weakIndices(guide, stage).length > 0 && { does: 'review', face: '🔁 Revoir les faibles' },
    { does: `${kind}next`, face: 'Suiv. →', off: isLast, waits: !currentPassed(guide) },
    reading &&
      next &&
      canStage(guide, next) && { does: 'stage-next', face: `${stageLabel(guide.scope, next)} →` },
  ];
  return all.filter((one) => !!one);
}

/** The one thing to do now. */
export function nextControl(guide: Guide): string | undefined {
  const { mode, phase, stage, review } = guide;
  // Without an item there is nothing to do, and the panel shows no dock.
  if (!guideItem(guide)) return undefined;
  if (guide.recording) return 'mic';
  // Moving on is proposed on arriving at a passed item or right after passing it, not while the
  // learner listens, recalls or repeats.
  if (currentPassed(guide) && (phase === 'discover' || phase === 'validate')) {
    const { at, of } = place(guide);
    const next = mode === 'read' && !review && guideNextStage(stage);
    // Outranks the next item: once the stage is passed, the learner is sent up even if items
    // remain. A review, and learning by heart, leave next false and skip this.
    if (next && stagePassed(guide, stage)) return 'stage-next';
    // Then in turn: the next item, the end of the review, the weak items. At 2 of 5, 2 < 4 gives
    // the next item; at 4 the later cases decide. finish needs validate, so arriving at a last
    // item passed earlier falls through to play.
    if (at < of - 1) return mode === 'read' ? 'next' : 'mem-next';
    if (review) return 'review-exit';
    if (weakIndices(guide, stage).length) return 'review';
    if (phase === 'validate') return 'finish';
  }
  if (phase === 'discover') return 'play';
  if (mode === 'mem') return phase === 'listen' ? 'self-rate' : 'play';
  // A status means that no score could be given to the attempt, so the learner's own rating comes
  // before another try.
  if (guideRecord(guide)?.status && phase === 'repeat') return 'self-rate';
  if (guideProduceReady(guide)) return 'mic';
  return phase === 'listen' ? 'to-recall' : 'to-repeat';
}

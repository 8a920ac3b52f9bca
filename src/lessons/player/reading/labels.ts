/** What the guided modes say to the learner. */
import type { GuideMark, GuideScore } from '../../progress';
import type { Guide } from '../contract';
import { READ_PASS } from '../rules';
import { isPass } from './rules';

/**
 * A review outranks both scope and stage, so a learner reworking weak items sees the review text
 * even in the middle of a song.
 */
export function stageText({ scope, stage, review }: Guide): string {
  if (review)
    return `🔁 Reprise des phrases écartées : retravaille ce petit bout plusieurs fois jusqu’à un rendu net (≥ ${READ_PASS} %) ; reviens-y aussi dans quelques jours.`;
  // Each branch builds a small table and picks the entry for the stage. A scope that isn't
  // "chanson", even undefined as in a fresh guide, gets the wording for texts.
  return scope === 'chanson'
    ? {
        phrase: `Ligne : écoute d’abord le modèle, puis chante-la juste après lui, sans précipiter les mots. Garde la ligne jusqu’à ${READ_PASS} %.`,
        block: 'Bloc : reprends le bloc entier lentement, groupe les sens, réécoute si tu perds le fil.',
        whole: 'Chanson entière : chante tout le texte d’un seul tenant.',
      }[stage]
    : {
        phrase: `Étape 1 — Phrases : écoute le petit bout, imite-le une demi-seconde après le modèle, puis lis-le. Garde la phrase jusqu’à ${READ_PASS} %.`,
        block:
          'Étape 2 — Blocs : lis le bloc entier par groupes de sens. Réécoute si besoin, puis relis jusqu’à la validation.',
        whole:
          'Étape 3 — Texte entier : lis tout le texte d’un seul tenant. La note globale combine les blocs et cette lecture.',
      }[stage];
}

export const memoryText =
  '🧠 Mémorisation : écoute la phrase, essaie de la rappeler de mémoire, puis évalue ton rappel. Demande un indice seulement si besoin.';

type Phase = Guide['phase'];

/** The steps of an item. A phase that isn't among them belongs to the first. */
export const guidePhaseSteps = (mode: Guide['mode']): [Phase, string][] =>
  mode === 'mem'
    ? [
        ['discover', 'Écouter'],
        ['listen', 'Se rappeler'],
        ['validate', 'Su'],
      ]
    : [
        ['listen', 'Écouter'],
        ['recall', 'Se rappeler'],
        ['repeat', 'Parler'],
        ['validate', 'Validé'],
      ];

/**
 * The nested Record makes the type checker ask for a wording for each mode and phase. So "mem"
 * must also word "recall" and "repeat", which are not among its steps in guidePhaseSteps.
 */
const prompts: Record<NonNullable<Guide['mode']>, Record<Phase, string>> = {
  read: {
    discover: 'Écoute le modèle.',
    listen: 'Réécoute en suivant le texte.',
    recall: 'Redis tout dans ta tête.',
    repeat: 'À toi, à voix haute !',
    validate: 'C’est validé !',
  },
  mem: {
    discover: 'Écoute d’abord.',
    listen: 'Répète de mémoire.',
    recall: 'Répète de mémoire.',
    repeat: 'Réécoute, puis essaie encore.',
    validate: 'C’est su !',
  },
};

/**
 * The default covers a guide whose mode is still undefined, as freshGuide leaves it.
 */
export const guidePhasePrompt = ({ mode = 'read', phase }: Guide): string => prompts[mode][phase];

/**
 * The tests run from high to low and the first that holds wins, so 60 falls through to "presque".
 * That label needs a pass mark above 55.
 */
export const guideScoreLabel = (score: number): string =>
  score >= 90 ? 'excellent' : isPass(score) ? 'bien' : score >= 55 ? 'presque' : 'à reprendre';

/**
 * Only undefined is pending; a score of 0 is a real result and gives "lm-score-low". The limits
 * are those of guideScoreLabel and should move with them, though 90 and above has no band of its
 * own here.
 */
export const scoreBand = (score: number | undefined): string =>
  `lm-score-${score === undefined ? 'pending' : isPass(score) ? 'good' : score >= 55 ? 'mid' : 'low'}`;

/** What became of an attempt that nobody could judge. */
export const statusText = (status: NonNullable<GuideScore['status']>): string =>
  ({
    recorded: '🎙 Essai enregistré — évalue-le toi-même',
    error: 'Micro indisponible',
    'no-asr': 'Reconnaissance vocale indisponible',
  })[status];

/**
 * The hint, 0 to 3, is an index into the list, so both variants must add exactly two labels to
 * keep "texte visible" at 3. Hint 2 reads "avec la traduction" when flip is "zh", else "deux
 * premiers caractères".
 */
export const memHintLabel = ({ hint, flip }: Guide): string =>
  [
    'sans indice',
    ...(flip === 'zh'
      ? ['pinyin et premier caractère', 'avec la traduction']
      : ['premier caractère', 'deux premiers caractères']),
    'texte visible',
  ][hint]!;

/**
 * Gives an empty string when there is no score yet or the item is passed.
 */
export function guideToneAdvice(marks: GuideMark[] | undefined, score: number | undefined): string {
  if (score === undefined || isPass(score)) return '';
  // Replaced and missed characters both count as weak, and one that failed twice is listed twice.
  // 你好吗 heard as 你号吗 leaves 好.
  const weak = (marks ?? []).filter(({ st }) => st !== 'ok').map(({ ch }) => ch);
  // A low score can come without weak marks: selfRated keeps none, and surplus words lower the
  // score while each expected character is still "ok" (你 heard as 你好吗 scores 33). The general
  // advice serves these cases.
  return weak.length
    ? `Répare les syllabes « ${weak.join(' · ')} » : réécoute au ralenti et imite leur contour (¯1 ´2 ˇ3 ˋ4) avant de réessayer.`
    : 'Réécoute le modèle au ralenti (🐢 0,75×), puis imite le contour de chaque syllabe : montée (2), creux (3), chute (4).';
}

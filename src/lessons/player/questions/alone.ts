/*
 * Builds a player from a lesson file with just enough around it for the question makers to run.
 * The file is normalised, small lookups over the lesson answer what the makers ask, and the makers
 * are then merged into the object they read from.
 */
import type { Dice } from '@/lib/chance';
import type { LessonWord, Slots } from '../../lesson';
import { normalize } from '../../normalise';
import type { Player } from '../contract';
import { songLines } from '../song/rules';
import { questions } from '.';

type Settings = { listens?: boolean; locale?: string; dice?: Dice };

/** A player without a page: no more than what the maker of questions asks of it. */
export function playerOf(file: unknown, { listens = true, locale = 'fr', dice }: Settings = {}): Player {
  const lesson = normalize(file, 'x');
  const told = ({ fr, en }: { fr?: string; en?: string }) => (locale === 'en' ? en || fr : fr || en) ?? '';
  const player = {
    lesson,
    mapTr: told,
    trText: told,
    uiLocale: () => locale,
    canListen: () => listens,
    examplesOf: (word: LessonWord) => word.examples,
    wordByHz: (hanzi: string) => lesson.words.find((word) => word.hanzi === hanzi),
    sessionGrammar: () => lesson.grammar,
    C: (slot: keyof Slots) => lesson.content[slot] && { v: lesson.content[slot], demo: false },
    songLines: (song: Parameters<Player['songLines']>[0]) => songLines(song, told),
  } as unknown as Player;
  // No session is set, so distractors come from the whole lesson and buildQuiz gives an empty
  // list.
  return Object.assign(player, questions(player, dice));
}

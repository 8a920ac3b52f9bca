/** The skill questions of HSK 1 as the screen fetches them. */
import { french } from '@/lib/french';
import { checkLevel, checkSigns } from '@/syllabus/at-build/check';
import { choices } from '@/syllabus/items/item';
import type { ReadingAudio, ReadingText, SkillItem, SkillMaterial } from '../item';
import { listening, mistakes, type Question, readings } from './content';

/**
 * `choices` gives back `options` and `correct`, the two required fields that aren't set here.
 * `sourceRef` is left off altogether when no id is passed, so among the items built below only the
 * reading questions carry one.
 */
const item = (
  [stem, right, wrong, [zh, fr, en]]: Question,
  materials: SkillMaterial[],
  seed: string,
  sourceRef?: string,
): SkillItem => ({
  stem,
  materials,
  ...choices(right, wrong, seed),
  analysis: { text: [zh, french(fr), en].join('\n') },
  ...(sourceRef && { sourceRef }),
});

/** Wrong sentences are left out: their words part in other places. */
function problems(): string[] {
  // Faults are gathered instead of thrown one by one, so a single run names them all.
  const found: string[] = [];
  const check = ([stem, right, wrong, [zh, fr, en]]: Question, more: string[]) => {
    const tell = (problem: string) => found.push(`${stem} ${right}: ${problem}`);
    for (const text of [stem, right, ...wrong, zh, ...more]) checkLevel(text, 1, tell);
    checkSigns(french(fr), 'fr', tell);
    checkSigns(en, 'en', tell);
    // One right and three different wrong answers make a set of 4; a repeated one leaves 3 and is
    // reported.
    if (new Set([right, ...wrong]).size < 4) tell('two answers are the same');
  };
  for (const { paragraphs, questions } of readings)
    for (const question of questions) check(question, paragraphs);
  for (const [heard, ...question] of listening) check(question, [heard]);
  // A mistake has no stem of its own, so the right sentence is passed in its place.
  for (const [, right, others, reason] of mistakes) check([right, right, others, reason], []);
  return found;
}

export function skillFiles(): Record<string, { items: unknown[] }> {
  const faults = problems();
  if (faults.length) throw Object.assign(new Error('the skill questions have faults'), { problems: faults });
  // The second question of a text with the id `a` gets the seed `a1` and the `sourceRef` `a`, by
  // which `Passage` finds the text to show.
  const rc = readings.flatMap(({ id, questions }) =>
    questions.map((question, n) => item(question, [{ kind: 'passage' }], `${id}${n}`, id)),
  );
  const lp = listening.map(([say, ...question]) =>
    item(question, [{ kind: 'audio', audioUrl: '', say }], say),
  );
  const fe = mistakes.map(([text, right, others, reason]) =>
    item([`“${text}”不对。哪个是对的？`, right, others, reason], [], text),
  );
  const texts: ReadingText[] = readings.map(({ id, paragraphs }) => ({
    id,
    paragraphs: paragraphs.map((zh) => ({ zh })),
  }));
  // The first paragraph gets `partIndex` 1, which `soundOf` matches as `place + 1`. The empty
  // `path` makes the device speak `say`.
  const sounds: ReadingAudio[] = readings.flatMap(({ id, paragraphs }) =>
    paragraphs.map((say, place) => ({ role: 'para', srcId: id, partIndex: place + 1, path: '', say })),
  );
  return {
    rc: { items: rc },
    lp: { items: lp },
    fe: { items: fe },
    reading: { items: texts },
    manifest: { items: sounds },
  };
}

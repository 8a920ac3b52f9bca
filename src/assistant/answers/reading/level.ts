import { cut, isChinese } from '@/syllabus/base/cut';

/** The words of a text and the level at which each is learned. Names count for nothing. */
const wordsOf = (text: string): Map<string, number> =>
  new Map(
    // 汤姆 is Tom, and no soup.
    cut(text.replace(/(我叫|名字[叫是])[^，。！？]{1,4}(?=[，。！？]|$)/g, '$1'), 6).flatMap(
      ({ text, word }) => (isChinese(text) && word?.level ? [[text, Math.min(word.level, 6)] as const] : []),
    ),
  );

/** So many different words somebody of a level writes in three answers, and so many of them are of that level or above. */
const wordsNeeded = [0, 0, 8, 14, 20, 26, 32];
const highNeeded = [0, 0, 2, 2, 3, 4, 4];

/**
 * The highest level of which somebody has used a few words, in answers that are long enough for it, and these words.
 * Words of the questions prove nothing.
 */
export function levelOf(answers: string[], questions: string[] = []): { level: number; words: string[] } {
  const given = wordsOf(questions.join('。'));
  const own = [...wordsOf(answers.join('。'))].filter(([word]) => !given.has(word));
  for (let level = 6; level > 1; level--) {
    const words = own.filter(([, one]) => one >= level).map(([word]) => word);
    if (words.length >= highNeeded[level]! && own.length >= wordsNeeded[level]!) return { level, words };
  }
  return { level: 1, words: [] };
}

/** So many sentences lift the level, and so many whole ones lower it. */
const toRise = 3;
const toFall = 6;
const wholeSentence = 4;

/** The level that somebody's last sentences show, a step up or down at a time. Short replies prove nothing against anybody. */
export function follow(level: number, said: string[]): number {
  if (levelOf(said.slice(-toRise)).level > level) return level + 1;
  const whole = said.map(wordsOf).filter(({ size }) => size >= wholeSentence);
  const high = new Set(
    whole.flatMap((words) => [...words].flatMap(([word, one]) => (one >= level ? word : []))),
  );
  return level > 1 && whole.length >= toFall && high.size < highNeeded[level]! ? level - 1 : level;
}

/** For learners without a Chinese keyboard. */
import type { Parts } from '@/questions/explained';
import { syllablesOf, withoutTones } from '@/syllabus/syllables';

/** Letters and the signs that part and end clauses. Some type v for ü, others u. */
const plainly = (pinyin: string) =>
  withoutTones(pinyin)
    .toLowerCase()
    .replace(/[üv]/g, 'u')
    .replace(/[^a-z,.?!]/g, '');

/** Where more is left over, the answer isn't in the words of the model. */
const most = 0.2;

/** An answer in pinyin as Chinese, as far as the model has its syllables, or nothing where it has few of them. */
export function fromPinyin(answer: string, { zh, pinyin }: Parts): string | undefined {
  const signs = zh.match(/\p{Script=Han}/gu) ?? [];
  const sounds = syllablesOf(
    signs.join(''),
    pinyin
      .replace(/[^\p{L}\p{M}’ -]+/gu, ' ')
      .trim()
      .replace(/\s+/g, ' '),
  );
  if (!sounds) return;
  const rest = signs.map((sign, i) => ({ sign, sound: plainly(sounds[i]!) }));
  const given = plainly(answer);
  let [chinese, unknown] = ['', 0];
  for (let at = 0; at < given.length; ) {
    // The next one of the model, or else the longest.
    const [found] = rest
      .filter(({ sound }) => given.startsWith(sound, at))
      .sort((a, b) => Number(b === rest[0]) - Number(a === rest[0]) || b.sound.length - a.sound.length);
    if (/[,.?!]/.test(given[at]!)) chinese += given[at++];
    else if (found) {
      chinese += found.sign;
      at += found.sound.length;
      rest.push(...rest.splice(0, rest.indexOf(found) + 1));
    } else {
      unknown++;
      at++;
    }
  }
  return chinese && unknown <= most * given.length ? chinese : undefined;
}

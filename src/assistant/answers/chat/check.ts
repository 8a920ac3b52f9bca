/** Whether something is right that the learner has said or supposes. */
import { bare, hasChinese } from '@/lib/text';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { frameOf, withTold } from '../language/pieces';
import { isSaid } from '../language/question';
import { correct, isSurelyRight, noMistake } from '../mistakes';
import { isCountry } from '../reading/countries';
import { findForeign } from '../reading/dictionary';
import { hear } from '../reading/hear';
import { inChinese } from '../reading/phrases';
import { isPinyin } from '../reading/pinyin';
import { sentencesOf, withoutNoise } from '../reading/sentences';
import type { Line, Talk } from '../talk';
import { asks } from './said';

/** « 三个面包 ? » in the middle of French asks whether one says it so. */
export function proposed(text: string, talk: Talk): string | undefined {
  if (talk.heard.zh || !/(?<!\.\.|…)\s*[?？]\s*$/.test(text)) return undefined;
  const zh = hear(withoutNoise(text), talk.language).zh.replace(/[？?\s]+$/, '');
  return zh && !asks(zh, 'zh') ? zh : undefined;
}

const right: Line = ['对！', 'Oui, c’est juste !', 'Yes, that’s right!'];

const both: Line = ['都可以说。', 'Les deux se disent.', 'Both can be said.'];

/** « Wo shi France » is understood, and holds a word that isn't Chinese; a name may stay as it is. */
const isHalfForeign = (said: string, { heard, language }: Talk): boolean =>
  sentencesOf(heard.text)
    .filter(
      (one) =>
        hear(withoutNoise(one), language).zh.replace(/[？?\s]+$/, '') === said.replace(/[？?\s]+$/, ''),
    )
    .some((one) =>
      (withoutNoise(one).match(/[\p{Script=Latin}'’-]+/gu) ?? []).some(
        (word) => !isPinyin(word) && !said.includes(word),
      ),
    );

/** Whether a sentence is right, and how it should be. */
function judged(sentence: string, talk: Talk): Line[] {
  // “Wo shi England” needs more than its name.
  const [, country = ''] = sentence.match(/是(\p{Lu}\p{Script=Latin}+)/u) ?? [];
  const [entry] = country ? findForeign(country, talk.language) : [];
  const isFrom = !!entry && isCountry(entry.text);
  const said = isFrom ? sentence.replace(country, entry.text) : sentence;
  const { memory, heard, language } = talk;
  const { last, aside, abroad = '' } = memory;
  const found = correct(said);
  // What was typed in pinyin has no wrong characters.
  const isTyped = !hasChinese(heard.text) && !hasChinese(abroad);
  const mended =
    found && isTyped && bare(pinyinOf(found.text, 6)) === bare(pinyinOf(said.replace('得', '的'), 6))
      ? undefined
      : found;
  if (found && !mended) return [right];
  if (mended)
    return [
      [`可以说：${mended.text}`, '', ''],
      [mended.why[language], mended.why.fr, mended.why.en],
    ];
  if (isHalfForeign(said, talk)) return [[`可以说：${said}`, '', '']];
  // What she has said herself is right, and so is what the learner means by it.
  const hers = [...(last?.lines ?? []), ...(aside ?? [])].some(([zh]) => bare(zh).includes(bare(said)));
  const isMeant = [...sentencesOf(heard.text), ...sentencesOf(abroad)].some(
    (one) => !hasChinese(one) && bare(inChinese(one, language) ?? '') === bare(said),
  );
  return [hers || isMeant || isSurelyRight(said) ? right : noMistake];
}

/** Of several ways to say something, the one that holds no mistake. */
function chosen(ways: string[], talk: Talk): Line[] {
  const faulty = ways.find((one) => correct(one));
  const good = ways.find((one) => !correct(one));
  if (faulty && good) return [[`可以说：${good}`, '', ''], judged(faulty, talk)[1]!];
  return !faulty && ways.every(isSurelyRight) ? [both] : judged(ways[0]!, talk);
}

/** Of “I have 一个狗” and « j’ai écrit wo hen hao » the Chinese half. */
const chineseOf = (text: string, talk: Talk) =>
  hear(withTold(withoutNoise(text), talk), talk.language).zh ||
  (frameOf(text, talk).pieces.findLast((piece) => isSaid(piece))?.zh ?? '');

/** The Chinese next to a sentence that asks about it. */
export const besides = (before: string[], after: string[], talk: Talk): string | undefined => {
  const chinese = (texts: string[]) => texts.map((one) => chineseOf(one, talk)).filter(Boolean);
  return chinese(before).join('') || chinese(after)[0];
};

/** Whether that is right which stands in a question, or else next to it, or in the message before. */
export function rightOrNot(ways: string[], talk: Talk, beside?: string): Line[] | undefined {
  if (ways.length > 1) return chosen(ways, talk);
  const { abroad, said } = talk.memory;
  const earlier = abroad === undefined ? said?.at(-1) : besides(sentencesOf(abroad), [], talk);
  const one = ways[0] ?? beside ?? earlier;
  return one ? judged(one, talk) : undefined;
}

/** 我学习中文在中国明年: what French and English put last stands before the verb. */
import { cut } from '@/syllabus/base/cut';
import type { Correction } from './index';
import { days, partsOfDay, people, persons } from './words';

const time = `(?:${days}|明年|去年|今年|每天|下个?(?:星期|月)|上个?(?:星期|月))?(?:${partsOfDay})?`;
const company = '吃饭|看电影|学习|玩|聊天|喝咖啡|喝茶|看电视|工作|去玩|旅行|旅游|跳舞|做饭|上课';

/** In their order before the verb; each is taken off the end of a sentence. */
const parts = {
  time: new RegExp(`(?<!到|等|从|是|在|一)(${time})$`),
  adverb: /(已经|常常|经常|总是)$/,
  company: new RegExp(`(?<=(?:${company})(?:在[^和跟]{1,5})?)[和跟](${people})(?:一起)?$`),
  place: /(?<![住坐站放写躺生留活停现正])在([^，。！？的在了着]{1,6})$/,
};
type Part = keyof typeof parts;

const sentence = new RegExp(
  `^(${time})(${persons}|${people})(${time})((?:也|都)?(?:很|不|没)?(?:想|要|会|能|喜欢|可以|打算)?)((?:去|吃|看|买|学|工作|来|回|见|喝|做|写|睡觉|玩|打|踢|上课|上班|听|等|给)[^，。！？]*)([。！]?)$`,
);

/** 在 stands before a verb, too: 他在家在看书. */
const isPlace = (text: string) => cut(text, 6).every(({ word }) => !word || /^[名代（]/.test(word.classes));

export function wrongOrder(text: string): Correction | undefined {
  const [, before = '', who, soon = '', wish = '', deed = '', end = ''] = text.match(sentence) ?? [];
  if (!who) return undefined;
  let rest = deed;
  const moved: Partial<Record<Part, string>> = {};
  for (let more = true; more; ) {
    more = false;
    for (const [part, pattern] of Object.entries(parts) as [Part, RegExp][]) {
      const [all, found] = rest.match(pattern) ?? [];
      const shorter = rest.slice(0, rest.length - (all?.length ?? 0));
      if (!all || !found || moved[part] || shorter.length < 2 || (part === 'place' && !isPlace(found)))
        continue;
      moved[part] = found;
      rest = shorter;
      more = true;
    }
  }
  const { time = '', adverb = '', company = '', place = '' } = moved;
  if (rest === deed) return undefined;
  const how = (company && `跟${company}一起`) + (place && `在${place}`);
  return {
    text: `${before}${who}${soon}${time}${adverb}${wish}${how}${rest}${end}`,
    why: {
      fr: 'Quand, avec qui et où viennent avant le verbe, dans cet ordre.',
      en: 'When, with whom and where come before the verb, in this order.',
    },
  };
}

/** Puts the name, country and job that somebody tells into the sentences that introduce them. */
import { plain, simple } from '@/lib/text';
import { readGroups } from '@/syllabus/base';
import { countries } from '../reading/countries';
import { findForeign } from '../reading/dictionary';
import { numberIn } from '../translate/numbers';
import { ownName } from './first-names';

/** Where people say they live, without naming the country. */
const towns = `
科特迪瓦 abidjan bouake yamoussoukro; 塞内加尔 dakar thies; 喀麦隆 douala yaounde; 马里 bamako; 布基纳法索 ouagadougou bobo-dioulasso;
贝宁 cotonou; 多哥 lome; 几内亚 conakry; 加蓬 libreville; 马达加斯加 antananarivo; 摩洛哥 casablanca rabat; 阿尔及利亚 alger oran; 突尼斯 tunis;
加纳 accra kumasi; 尼日利亚 lagos abuja; 肯尼亚 nairobi mombasa; 乌干达 kampala; 赞比亚 lusaka; 南非 johannesburg durban;
法国 paris lyon marseille lille toulouse nantes bordeaux; 比利时 bruxelles liege namur; 瑞士 geneve lausanne; 加拿大 montreal toronto;
英国 london leeds manchester birmingham; 爱尔兰 dublin; 澳大利亚 sydney melbourne perth`;

/**
 * The name must stand free of other letters: “oran” isn't found in “orange”.
 */
const says = (text: string, name: string) => new RegExp(`(?<![a-z])${plain(name)}(?![a-z])`).test(text);

/**
 * A country named outright wins; towns are searched only when there is none. With several
 * countries, the first in the list counts, not the first in the message.
 */
function countryIn(text: string): string | undefined {
  // China is left out, or a learner who merely mentions it could be made to say 我是中国人.
  const named = countries.find(
    (one) =>
      one.text !== '中国' &&
      [one.fr, one.en]
        .join(', ')
        .split(', ')
        .some((name) => says(text, name)),
  );
  // The first word of an entry is the country, the rest its towns: “abidjan” gives 科特迪瓦.
  const lines = towns.split(';').map((line) => line.trim().split(/\s+/));
  return named?.text ?? lines.find(([, ...names]) => names.some((name) => says(text, name)))?.[0];
}

/** « Je suis infirmière », “I’m a nurse” */
const tellsJob = /\b(?:je suis|i['’]?m|i am|comme|as)(?: une?| an?)? ([a-z-]+)\b(?! d['’])/g;

function jobIn(text: string): string | undefined {
  const jobs = readGroups().find(({ zh }) => zh === '职业')?.words ?? [];
  const told = [...text.matchAll(tellsJob)].map(([, word = '']) => word);
  return told
    .flatMap((word) => [...findForeign(word, 'fr'), ...findForeign(word, 'en')])
    .find((entry) => jobs.includes(entry.text) || /学生$/.test(entry.text))?.text;
}

export function introductionOf(message: string): string | undefined {
  const text = simple(message);
  // The name is read from the message as sent, because its pattern needs the capital.
  const [name, country, job] = [ownName(message), countryIn(text), jobIn(text)];
  // An age alone introduces nobody; a missing name only leaves 我叫… to be filled in.
  if (!name && !country && !job) return undefined;
  const age = text.match(/\b(?:j'ai|i'?m|i am) (\d{1,2})(?: ans| years old)?\b/)?.[1];
  const parts = [
    '你好',
    `我叫${name ?? '…'}`,
    age && `我${numberIn(age)}岁`,
    country && `我是${country}人`,
    job && `我是${job}`,
  ];
  return `${parts.filter(Boolean).join('，')}。认识你很高兴。`;
}

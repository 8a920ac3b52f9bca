/** What the sentences of an exercise are to speak of: “with 把”, 关于吃饭的, « sur la famille ». */
import { plain, simple } from '@/lib/text';
import { readGroups } from '@/syllabus/base';
import { cut } from '@/syllabus/base/cut';
import { findForeign } from '../reading/dictionary';
import { foreignOf } from '../reading/hear';
import { sentencesOf } from '../reading/sentences';
import type { Talk } from '../talk';
import { judged, type Model } from './sentences';

/** A pattern, as it can be remembered. */
export type Theme = string;
/** Between blanks stand whole words, so that 手 isn't found in 手机. */
export const fits = (theme: Theme, { zh }: Model): boolean => {
  const text = theme.startsWith(' ')
    ? ` ${cut(zh, 6)
        .map((piece) => piece.text)
        .join(' ')} `
    : zh;
  return new RegExp(theme, 'u').test(text);
};
const oneOf = (words: string[]): Theme => ` (?:${words.join('|')}) `;

const number = '[一二两三四五六七八九十百]';
/** What is wider than the groups of words, or named otherwise. */
const wide: [RegExp, Theme][] = [
  [/\bnumbers?\b|\bchiffres?\b|\bnombres?\b|数字/, `${number}(?!起|点儿|下|样)`],
  [/\btimes?\b|\bheures?\b|\bclock\b|时间|几点/, `${number}点(?!儿)|分钟|小时`],
  [
    /\bfood\b|\beat|\bnourriture\b|\bmanger\b|\bcuisine\b|\brepas\b|\brestaurants?\b|\bmeals?\b|吃|菜|饭/,
    '吃|喝|菜|饭|饺子|面包',
  ],
  [/\bdrink|\bboire\b|喝/, '喝|茶|咖啡|牛奶'],
  [/\btravel|\bvoyages?\b|\bvoyager\b|\btrips?\b|旅/, '飞机|火车|酒店|机场|车站|去过?中国|行李'],
  [/\bshop|\bbuy|\bcourses\b|\bachats?\b|\bacheter\b|买|购物/, '买|钱|贵|卖'],
  [/\bwork|\btravail|\bjobs?\b|工作|上班/, '工作|上班|下班|公司'],
  [/\bschool|\becole\b|学校|上学/, '学校|老师|学生|上课|考试|大学'],
];

/** 用“把”, “with 把”, « avec ba » */
const withWord =
  /(?:关于|用|练习?|比如)?[「“"«]\s*(\p{Script=Han}+)\s*[」”"»]|(\p{Script=Han}{1,3}?)字句|(?:用|练习?)(?!习|中文|汉语)([把被比过得着了]|因为|如果|虽然)/u;
const about =
  /关于([^，。！？]+?)(?:的(?:练习|句子|题)?)?(?:吗|吧|[，。！？]|$)|\b(?:about|on|with|sur|avec)\s+(?:the |a |an |my |some |la |le |les |l'|des |du |un |une |ma |mon |mes )?([a-z][a-z' -]{1,20}?)(?: (?:please|stp|svp|s'il)\b.*)?[.!? ]*$/;
const nothing =
  /^(?:(?:this|that|ce|cette|hsk)\b.*|me|you|moi|toi|it|ca|pinyin|plaisir|pleasure|chinese|chinois|traduction|translation|mandarin)$/;

type Wish = { theme?: Theme; found: boolean };
const wishFor = (theme: Theme): Wish =>
  judged()
    .flat()
    .some((one) => fits(theme, one))
    ? { theme, found: true }
    : { found: false };

/** `found` tells whether there are sentences on what was wished for. */
export function themeOf({ heard, language }: Talk): Wish {
  // What was told before it is no wish.
  const all = sentencesOf(heard.text);
  const asked = all.findIndex((one) => /练习|题|翻译|exerci|quiz|something|quelque chose/i.test(one));
  const said = simple(all.slice(Math.max(0, asked)).join(' '));
  const words =
    said.match(withWord)?.slice(1).find(Boolean) ?? (heard.zh ? '' : said.match(/\p{Script=Han}+/u)?.[0]);
  // 比 isn't in 比赛, but 过 may stand in 去过.
  if (words) return [oneOf([words]), words].map(wishFor).find((wish) => wish.found) ?? { found: false };
  const broad = wide.flatMap(([named, theme]) => (named.test(said) ? theme : []));
  if (broad.length) return wishFor(broad.join('|'));
  const group = readGroups().find(({ zh, fr, en }) =>
    [zh, fr, en].some((name) =>
      heard.zh ? said.includes(name) : new RegExp(`\\b${plain(name)}\\b`).test(said),
    ),
  );
  if (group) return wishFor(oneOf(group.words));
  const [, inChinese, abroad] = said.match(about) ?? [];
  if (inChinese) return wishFor(inChinese);
  if (!abroad || nothing.test(abroad)) return { found: true };
  const entries = findForeign(abroad, foreignOf(abroad, language));
  return entries.length ? wishFor(oneOf(entries.map(({ text }) => text))) : { found: false };
}

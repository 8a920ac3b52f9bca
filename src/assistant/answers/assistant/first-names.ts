/** Foreign first names in Chinese characters: as they are usually written, or by their sounds. */
import { once } from '@/lib/once';
import { plain } from '@/lib/text';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { findForeign } from '../reading/dictionary';

/** Those that have a form everybody knows. */
const usual = `
阿米娜 amina; 艾莎 aicha aisha; 阿里 ali; 爱丽丝 alice; 亚历山大 alexander alexandre; 亚历克斯 alex; 艾米 amy; 安娜 anna ana; 安妮 anne annie;
安东尼 anthony antony; 安托万 antoine; 亚瑟 arthur; 本 ben; 本杰明 benjamin; 布莱恩 brian bryan; 卡米耶 camille; 凯瑟琳 catherine katherine;
席琳 celine; 查尔斯 charles; 夏尔 charly; 夏洛特 charlotte; 克洛伊 chloe; 克里斯 chris; 克里斯蒂娜 christina christine; 克莱尔 claire clare;
丹尼尔 daniel; 大卫 david; 黛安娜 diana; 爱德华 edward edouard; 伊丽莎白 elizabeth elisabeth; 艾拉 ella; 艾米丽 emily emilie; 艾玛 emma;
埃里克 eric; 伊娃 eva; 法蒂玛 fatima; 弗朗索瓦 francois; 加布里埃尔 gabriel; 乔治 george georges; 格蕾丝 grace; 汉娜 hannah; 哈里 harry;
海伦 helen; 埃莱娜 helene; 亨利 henry henri; 雨果 hugo; 易卜拉欣 ibrahim; 伊莎贝尔 isabelle isabel; 杰克 jack; 雅克 jacques; 詹姆斯 james;
简 jane; 让 jean; 珍妮 jenny; 杰西卡 jessica; 约翰 john; 约瑟夫 joseph; 朱莉 julie; 朱莉娅 julia; 朱利安 julien julian; 凯文 kevin; 劳拉 laura;
莉娅 lea leah; 利奥 leo; 莱拉 leila layla; 莉莉 lily lilly; 琳达 linda; 丽莎 lisa; 路易 louis; 路易丝 louise; 卢卡斯 lucas lukas; 露西 lucy lucie;
卢克 luke luc; 马克 mark marc; 玛丽亚 maria mariam; 玛丽 mary marie; 马丁 martin; 马克斯 max; 迈克尔 michael; 米歇尔 michel michelle; 穆罕默德 mohamed mohammed muhammad mamadou;
恩戈齐 ngozi; 尼古拉 nicolas; 诺亚 noah; 奥利维娅 olivia; 奥利弗 oliver; 奥马尔 omar oumar; 帕特里克 patrick; 保罗 paul; 彼得 peter; 皮埃尔 pierre; 蕾切尔 rachel;
理查德 richard; 罗伯特 robert; 罗丝 rose; 山姆 sam; 塞缪尔 samuel; 莎拉 sarah sara; 西蒙 simon; 索菲 sophie; 索菲娅 sofia sophia; 斯蒂芬 stephen steven;
苏珊 susan; 托马斯 thomas; 汤姆 tom; 维多利亚 victoria; 文森特 vincent; 威廉 william; 雅斯敏 yasmine yasmin; 佐伊 zoe;
阿卜杜勒 abdoul abdul; 阿德里安 adrien adrian; 阿兰 alain; 安德鲁 andrew; 奥蕾莉 aurelie; 芭芭拉 barbara; 贝尔纳 bernard; 谢赫 cheikh; 奇迪 chidi;
克洛德 claude; 库姆巴 coumba; 多米尼克 dominique dominic; 埃尔莎 elsa; 埃丝特 esther; 法图 fatou; 弗朗克 franck; 弗兰克 frank; 格洛丽亚 gloria;
纪尧姆 guillaume; 哈桑 hassan; 伊萨 issa; 贾斯汀 justin; 让娜 jeanne; 杰森 jason; 热罗姆 jerome; 乔纳森 jonathan; 乔舒亚 joshua; 卡里姆 karim;
哈迪贾 khadija; 科菲 kofi; 夸梅 kwame; 洛朗 laurent; 玛格丽特 margaret marguerite; 马修 matthew; 马蒂厄 mathieu matthieu; 马克西姆 maxime;
莫妮卡 monica; 莫妮克 monique; 穆萨 moussa musa; 纳塔莉 nathalie natalie; 奥斯曼 ousmane; 帕特里夏 patricia; 菲利普 philippe philip; 露丝 ruth;
瑞安 ryan; 桑德拉 sandra; 塞巴斯蒂安 sebastien sebastian; 斯特凡 stephane; 西尔维 sylvie; 坦迪韦 thandiwe; 蒂埃里 thierry; 瓦莱丽 valerie;
尤素福 youssef yusuf youssouf; 扎伊纳布 zainab`;

/** Signs for a consonant with a, e, i, o and u. */
const sounds = `
巴贝比博布 b; 卡塞西科库 c; 查切奇乔丘 ch; 达德迪多杜 d; 法费菲福富 f ph; 加盖吉戈古 g; 哈赫希霍胡 h kh; 贾杰吉乔朱 j;
卡凯基科库 k q; 拉莱利洛卢 l; 马梅米莫穆 m; 纳内尼诺努 n; 帕佩皮波普 p; 拉雷里罗鲁 r; 萨塞西索苏 s x; 沙谢希绍舒 sh;
塔特蒂托图 t th; 瓦韦维沃武 v; 瓦韦威沃伍 w; 亚耶伊约尤 y; 扎泽齐佐祖 z`;
const vowels = 'aeiou';
const alone = '阿埃伊奥乌';

/** The Chinese signs of each entry, by the names or letters that follow them. */
const read = (lines: string) =>
  new Map(
    lines.split(';').flatMap((entry) => {
      const [chinese = '', ...foreign] = entry.trim().split(/\s+/);
      return foreign.map((one) => [one, chinese] as const);
    }),
  );
const names = once(() => read(usual));
const signs = once(() => read(sounds));

/** A-mi-na-ta is easy to hear; where consonants meet or an e is silent, there are too many ways to write it. */
function bySound(name: string): string | undefined {
  const simple = name.replace(/ou|oo/g, 'u').replace(/ee/g, 'i').replace(/(.)\1/g, '$1');
  const syllable = /([ckpst]h|[b-df-hj-np-tv-z])?([aeiou])/y;
  let chinese = '';
  while (syllable.lastIndex < simple.length) {
    const [, consonant, vowel = ''] = syllable.exec(simple) ?? [];
    if (!vowel) return undefined;
    chinese += (consonant ? signs().get(consonant) : alone)![vowels.indexOf(vowel)]!;
  }
  return chinese.length > 1 ? chinese : undefined;
}

/** Signs that sound otherwise in names. */
const readings = new Map(
  '塞sài 切qiè 扎zhā 卜bǔ 露lù 得dé 勒lè'.split(' ').map((one) => [one[0]!, one.slice(1)]),
);

/** In one word, as names are: Āmǐnàtǎ. */
const soundOf = (chinese: string): string =>
  [...chinese]
    .map((sign) => readings.get(sign) ?? pinyinOf(sign, 6))
    .map((sound, i) => (i && /^[aāáǎàeēéěèoōóǒò]/.test(sound) ? `’${sound}` : sound))
    .join('')
    .replace(/^./, (first) => first.toUpperCase());

/** After “my name is”; elsewhere a capital may begin a town as well. */
const tellsName =
  /(?:[mM][’']appelle|[pP]rénom,? (?:est|c[’']est)|[nN]ame(?: is|[’']s)|[cC]alled) (\p{Lu}[\p{L}-]+)/u;
export const ownName = (message: string): string | undefined => message.match(tellsName)?.[1];

/** Whoever asks for a Chinese name tells their own: the last word with a capital that starts no sentence. */
export function nameIn(message: string): { name: string; chinese: string; pinyin: string } | undefined {
  const told = message.match(/(?<=[\p{Ll},:"«“] ?)\b\p{Lu}\p{Ll}+/gu) ?? [];
  for (const name of [ownName(message) ?? [], told.reverse()].flat()) {
    const key = plain(name);
    const isWord = ['fr', 'en'].some((language) => findForeign(name, language as 'fr' | 'en').length);
    const chinese = names().get(key) ?? (isWord || /e$/.test(name) ? undefined : bySound(key));
    if (chinese) return { name, chinese, pinyin: soundOf(chinese) };
  }
  return undefined;
}

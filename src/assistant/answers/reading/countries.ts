/** Where learners come from. The official words leave most countries out, and everybody needs their own. */
import { once } from '@/lib/once';
import { lexicon } from '@/syllabus/base/lexicon';
import { pinyinOf } from '@/syllabus/base/pinyin';
import type { Entry } from './dictionary';

/**
 * One row for each entry: Chinese, French, English, parted by a bar with a space on both sides.
 * Names within a column are parted by a comma and a space, and the dictionary splits them in just
 * that way, so a comma without its space would glue two names into one. Accents, capitals, curly
 * apostrophes and a leading “the” may stay, because the dictionary evens them out when it makes
 * its keys. Two rows may share their Chinese: 韩国 stands once with Corée du Sud and once with
 * Corée, and the names of both can be looked up.
 */
const lines = `
中国 | Chine, chinois, chinoise | China, Chinese
法国 | France, français, française | France, French
英国 | Angleterre, anglais, anglaise, Royaume-Uni, britannique | England, English, Britain, British, the UK
美国 | États-Unis, américain, américaine | America, American, the United States, the US, the USA
加拿大 | Canada, canadien, canadienne | Canada, Canadian
瑞士 | Suisse, suisse, suissesse | Switzerland, Swiss
比利时 | Belgique, belge | Belgium, Belgian
卢森堡 | Luxembourg, luxembourgeois, luxembourgeoise | Luxembourg
德国 | Allemagne, allemand, allemande | Germany, German
意大利 | Italie, italien, italienne | Italy, Italian
西班牙 | Espagne, espagnol, espagnole | Spain, Spanish
葡萄牙 | Portugal, portugais, portugaise | Portugal, Portuguese
荷兰 | Pays-Bas, néerlandais, néerlandaise | the Netherlands, Holland, Dutch
爱尔兰 | Irlande, irlandais, irlandaise | Ireland, Irish
澳大利亚 | Australie, australien, australienne | Australia, Australian
新西兰 | Nouvelle-Zélande, néo-zélandais, néo-zélandaise | New Zealand
日本 | Japon, japonais, japonaise | Japan, Japanese
印度 | Inde, indien, indienne | India, Indian
巴西 | Brésil, brésilien, brésilienne | Brazil, Brazilian
俄罗斯 | Russie, russe | Russia, Russian
波兰 | Pologne, polonais, polonaise | Poland, Polish
摩洛哥 | Maroc, marocain, marocaine | Morocco, Moroccan
突尼斯 | Tunisie, tunisien, tunisienne | Tunisia, Tunisian
塞内加尔 | Sénégal, sénégalais, sénégalaise | Senegal, Senegalese
喀麦隆 | Cameroun, camerounais, camerounaise | Cameroon
苏格兰 | Écosse, écossais, écossaise | Scotland, Scottish
威尔士 | Pays de Galles, gallois, galloise | Wales, Welsh
阿尔及利亚 | Algérie, algérien, algérienne | Algeria, Algerian
科特迪瓦 | Côte d’Ivoire, ivoirien, ivoirienne | Ivory Coast, Ivorian
马里 | Mali, malien, malienne | Mali, Malian
埃及 | Égypte, égyptien, égyptienne | Egypt, Egyptian
黎巴嫩 | Liban, libanais, libanaise | Lebanon, Lebanese
土耳其 | Turquie, turc, turque | Turkey, Turkish
希腊 | Grèce, grec, grecque | Greece, Greek
罗马尼亚 | Roumanie, roumain, roumaine | Romania, Romanian
乌克兰 | Ukraine, ukrainien, ukrainienne | Ukraine, Ukrainian
瑞典 | Suède, suédois, suédoise | Sweden, Swedish
韩国 | Corée du Sud, coréen, coréenne | South Korea, Korean
越南 | Vietnam, vietnamien, vietnamienne | Vietnam, Vietnamese
墨西哥 | Mexique, mexicain, mexicaine | Mexico, Mexican
新加坡 | Singapour, singapourien, singapourienne | Singapore, Singaporean
南非 | Afrique du Sud, sud-africain, sud-africaine | South Africa, South African
尼日利亚 | Nigeria, nigérian, nigériane | Nigeria, Nigerian
加纳 | Ghana, ghanéen, ghanéenne | Ghana, Ghanaian
肯尼亚 | Kenya, kényan, kényane | Kenya, Kenyan
科特迪瓦 | Côte d’Ivoire, ivoirien, ivoirienne | Ivory Coast, Ivorian
贝宁 | Bénin, béninois, béninoise | Benin, Beninese
多哥 | Togo, togolais, togolaise | Togo, Togolese
马里 | Mali, malien, malienne | Mali, Malian
布基纳法索 | Burkina Faso, burkinabè | Burkina Faso
尼日尔 | Niger, nigérien, nigérienne | Niger
乍得 | Tchad, tchadien, tchadienne | Chad, Chadian
几内亚 | Guinée, guinéen, guinéenne | Guinea, Guinean
加蓬 | Gabon, gabonais, gabonaise | Gabon, Gabonese
刚果 | Congo, congolais, congolaise | Congo, Congolese
卢旺达 | Rwanda, rwandais, rwandaise | Rwanda, Rwandan
布隆迪 | Burundi, burundais, burundaise | Burundi, Burundian
乌干达 | Ouganda, ougandais, ougandaise | Uganda, Ugandan
坦桑尼亚 | Tanzanie, tanzanien, tanzanienne | Tanzania, Tanzanian
埃塞俄比亚 | Éthiopie, éthiopien, éthiopienne | Ethiopia, Ethiopian
赞比亚 | Zambie, zambien, zambienne | Zambia, Zambian
津巴布韦 | Zimbabwe, zimbabwéen, zimbabwéenne | Zimbabwe, Zimbabwean
莫桑比克 | Mozambique, mozambicain, mozambicaine | Mozambique, Mozambican
安哥拉 | Angola, angolais, angolaise | Angola, Angolan
马达加斯加 | Madagascar, malgache | Madagascar, Malagasy
毛里求斯 | Maurice, mauricien, mauricienne | Mauritius, Mauritian
埃及 | Égypte, égyptien, égyptienne | Egypt, Egyptian
阿尔及利亚 | Algérie, algérien, algérienne | Algeria, Algerian
海地 | Haïti, haïtien, haïtienne | Haiti, Haitian
牙买加 | Jamaïque, jamaïcain, jamaïcaine | Jamaica, Jamaican
黎巴嫩 | Liban, libanais, libanaise | Lebanon, Lebanese
土耳其 | Turquie, turc, turque | Turkey, Turkish
巴基斯坦 | Pakistan, pakistanais, pakistanaise | Pakistan, Pakistani
孟加拉国 | Bangladesh, bangladais, bangladaise | Bangladesh, Bangladeshi
斯里兰卡 | Sri Lanka, sri-lankais, sri-lankaise | Sri Lanka, Sri Lankan
尼泊尔 | Népal, népalais, népalaise | Nepal, Nepali
越南 | Vietnam, vietnamien, vietnamienne | Vietnam, Vietnamese
泰国 | Thaïlande, thaïlandais, thaïlandaise | Thailand, Thai
马来西亚 | Malaisie, malaisien, malaisienne | Malaysia, Malaysian
新加坡 | Singapour, singapourien, singapourienne | Singapore, Singaporean
印度尼西亚 | Indonésie, indonésien, indonésienne | Indonesia, Indonesian
菲律宾 | Philippines, philippin, philippine | the Philippines, Filipino
韩国 | Corée, coréen, coréenne | Korea, Korean
墨西哥 | Mexique, mexicain, mexicaine | Mexico, Mexican
`;

/**
 * Built as soon as the module loads, unlike `placeNames`, which waits for its first use. The trim
 * matters: the table begins and ends with a line break, and each would otherwise become a country
 * without a name.
 */
export const countries: Entry[] = lines
  .trim()
  .split('\n')
  .map((line) => {
    // 「法国 | France, français, française | France, French」 gives 法国, then the three French names as
    // one string, then the two English ones. The names stay joined here; whoever needs them singly
    // splits them. A row that lacks a column gets an empty string for it instead of undefined.
    const [text = '', fr = '', en = ''] = line.split(' | ');
    // Level 0 keeps countries out of `wordsOfLevel` for the real levels. The class 名 is needed as
    // well: when `findForeign` has to take off a plural s or a feminine ending, it keeps nouns
    // only, so “Italians” can reach 意大利 by way of “italian”. The Chinese name is the only thing
    // that tells one entry from another, as there is no id.
    return { text, pinyin: pinyinOf(text, 6), fr, en, level: 0, classes: '名', sentences: [] };
  });

/** The Chinese of each name: `中文 chinois chinese,…`. */
const byName = (list: string): Record<string, string> =>
  Object.fromEntries(
    list.split(',').flatMap((line) => {
      // The first word is the Chinese, and each later one becomes a key for it: `北京 pekin beijing`
      // gives pekin → 北京 and beijing → 北京. Spaces part the names, so a name of two words needs a
      // hyphen, as in new-york. The keys are in lower case and without accents, geneve for one, so
      // a text must be brought into that form before it is looked up. If a name came twice, the
      // later line would win.
      const [zh = '', ...names] = line.split(' ');
      return names.map((name) => [name, zh] as const);
    }),
  );

/** A language, by the names that the country's people have, too. */
export const languages = byName(
  '中文 chinois chinese mandarin,英语 anglais english,法语 francais french,德语 allemand german,西班牙语 espagnol spanish,意大利语 italien italian,葡萄牙语 portugais portuguese,俄语 russe russian,日语 japonais japanese,阿拉伯语 arabe arabic',
);

/** Towns that sentences for beginners speak of. */
export const towns = byName(
  "北京 pekin beijing,上海 shanghai,西安 xi'an xian,成都 chengdu,香港 hong-kong,广州 canton guangzhou,武汉 wuhan,深圳 shenzhen,荆州 jingzhou,杭州 hangzhou,南京 nanjing,苏州 suzhou,桂林 guilin,重庆 chongqing,巴黎 paris,伦敦 londres london,纽约 new-york,东京 tokyo,柏林 berlin,罗马 rome,马德里 madrid,布鲁塞尔 bruxelles brussels,日内瓦 geneve geneva,里昂 lyon,马赛 marseille",
);

/** Other towns where learners live, whose names are made of words: 都 is no word in 都柏林. */
const otherTowns =
  '都柏林 爱丁堡 利物浦 曼彻斯特 利兹 波士顿 华盛顿 旧金山 洛杉矶 芝加哥 西雅图 多伦多 温哥华 蒙特利尔 悉尼 墨尔本 里尔 南特 南锡 尼斯 雷恩 图卢兹 波尔多 斯特拉斯堡 米兰 维也纳 慕尼黑 里斯本 巴塞罗那 阿姆斯特丹 苏黎世'.split(
    ' ',
  );

/** Names of places that no list of words has, the longest first. */
export const placeNames = once(() =>
  [...countries.map(({ text }) => text), ...Object.values(towns), ...otherTowns]
    .filter((name) => !lexicon.has(name))
    .sort((one, other) => other.length - one.length),
);

/**
 * Takes the Chinese name and compares it whole, so 法国 is one and 法国人 isn't. `hear` first looks a
 * foreign name up in the dictionary and asks about the Chinese it finds, which keeps “Wo shi” with
 * a country from being taken for an introduction.
 */
export const isCountry = (text: string): boolean => countries.some((country) => country.text === text);
/**
 * Looks among the values and not the keys: 北京 is a town here, beijing isn't. `hear` therefore asks
 * with what `readPinyin` made of a capitalised name, and a town found this way isn't kept in Latin
 * letters as somebody's name. The towns in `otherTowns` don't count, so 都柏林 gives false.
 */
export const isTown = (text: string): boolean => Object.values(towns).includes(text);

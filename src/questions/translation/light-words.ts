/** Words that hold a sentence together and say nothing by themselves: who is meant, denials and numbers are compared apart. */
import type { Language } from './said';
import { unaccented } from './unaccented';

/**
 * Turns a written list of words for each language into a set, and tells whether a word is in it.
 * The lists pass through unaccented first, so they can be written with their accents, but a word
 * that is asked about is looked up as it stands and has to come in that same form. Line breaks and
 * spaces part words alike; without the trim, the empty string would count as a word.
 */
const read = (words: string) => new Set(unaccented(words).trim().split(/\s+/));

/**
 * An entry is one word without spaces. Contractions stand in pieces, as they fall apart at the
 * apostrophe: “don” and “t”, “qu” and “l”. Chinese words are found only whole, so 没有 needs its own
 * entry beside 没.
 */
const light: Record<Language, Set<string>> = {
  en: read(`
    a an the to of in on at for from with by and or but so as if than then that this these those there here it its
    one ones i you he she we they me him her us them my your his our their mine yours hers ours theirs myself
    yourself himself herself itself themselves ourselves who whom whose which what s t d ll m re ve is are was were
    be been being am do does did doing done don didn doesn isn aren wasn weren hasn haven hadn won wouldn couldn
    shouldn cannot ain have has had having can could will would shall should may might must let not no yes very just
    really please quite too o clock oh ah hey well into onto up down out off over back around per such while when
    where how because since though although however got get gets getting during all both already some
  `),
  fr: read(`
    un une le la les l du de des d au aux à et ou mais donc car si que qu qui quoi dont où en y dans sur sous par
    pour avec chez est es suis sommes êtes sont été être était étaient étais étions étiez sera serai seras seront
    serez soit sois soient serait ai as a avons avez ont avait avaient avais eu eue avoir aura aurai auras auront
    aurait ayant je j tu il elle on nous vous ils elles me m te t se s lui leur moi toi eux mon ma mes ton ta tes
    son sa ses notre nos votre vos leurs ce c cet cette ces ça cela ceux celui celle celles ceci ci là ici ne n pas
    non oui quel quelle quels quelles comment quand pourquoi combien lequel laquelle lesquels très bien vraiment
    juste puis alors tout fait faire fais font vais vas va allons allez vont aller peux peut peuvent pouvez pouvons
    pouvoir doit dois devez devons doivent devoir voilà voici oh ah eh ben lorsque comme jusqu jusque depuis pendant
    durant lors tellement tous toutes déjà quelques veuillez stp svp falloir faut fallait faudra faudrait
  `),
  zh: read(`
    的 了 着 过 地 得 吗 呢 吧 啊 呀 嘛 啦 哦 们 很 就 都 也 真 是 在 把 被 给 对 从 到 跟 和 与
    上 里 会 能 要 可以 请 来 去 让 叫 使 我 你 您 他 她 它 我们 咱们 你们 他们 她们 它们 咱 自己 这
    那 这个 那个 这些 那些 一个 个 条 双 本 张 件 只 位 名 辆 座 种 场 首 部 棵 块 套 台 所 群 份 根
    支 间 颗 片 次 遍 句 口 顿 篇 封 幅 副 道 家 杯 碗 瓶 一下 一 儿 不 没 没有 别 有 太 非常 特别
    起来 出来 但 但是 可是 不过 所以 因为 而 之 以 为 于 时 时候 的时候 中 什么 谁 哪 哪儿 哪里 怎么
    怎么样 为什么 多少 几 正在 正 点儿 一点儿 一点 些 一些 好
  `),
};

/**
 * The language decides: “son” is light in French, where it means his or her, but not in English,
 * where it is a child.
 */
export const isLight = (word: string, language: Language): boolean => light[language].has(word);

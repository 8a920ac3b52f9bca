/** Words that a sentence may have or lack, whatever it is about. What they change is judged apart. */
import { grammarWords } from './grammar-words.ts';
import type { Language } from './said.ts';
import { type Foreign, stemOf } from './stems.ts';

/** In all their forms. */
const vague: Record<Foreign, string> = {
  en: 'going go get got really quite like want something make take time thing way say bit little again already ever never once next last other another keep become turn bring put use need able most least less well enough sort anyone everyone someone nobody nothing anything everything people person inside instead far main always end whole right great good soon later today yesterday tomorrow',
  fr: 'faire vais allons aller chose choses toujours jamais rien personne gens prendre mettre pouvoir vouloir devoir petit chaque autre autres temps moment arriver venir passer donner trouver rendre maintenant dernier prochain demain hier partir possible impossible ans',
};
/**
 * Filled for a language when `isVague` is first asked about it, then kept.
 */
const known: Partial<Record<Foreign, Set<string>>> = {};

/**
 * Takes a word or its stem, as callers such as `changesSubjects` pass stems. The word is therefore
 * looked up as it is before it's stemmed.
 */
function isVague(word: string, language: Foreign): boolean {
  const stems = (known[language] ??= new Set(vague[language].split(' ').map((one) => stemOf(one, language))));
  return stems.has(word) || stems.has(stemOf(word, language));
}

/**
 * Chinese words are looked up whole and unstemmed. For French and English, the vague words count
 * here, while `isEmpty` leaves them out. `plainChinese` is declared further down, which works as
 * long as nobody calls this before the module has loaded.
 */
export const isPlain = (word: string, language: Language): boolean =>
  language === 'zh' ? plainChinese.has(word) : grammarWords[language].has(word) || isVague(word, language);

/** Whether a word says nothing by itself. One like “take” may say what a sentence is about. */
export const isEmpty = (word: string, language: Language): boolean =>
  language === 'zh' ? plainChinese.has(word) : grammarWords[language].has(word);

/**
 * Words are parted by exactly one space: two in a row would add an empty word. Entries given
 * twice, such as 把 and 只, do no harm in a set. Since a word is looked up whole, compounds need
 * their own entry: 你好 is listed although 你 and 好 are, too.
 */
const plainChinese = new Set(
  '儿 家 离 走 掉 关于 对于 至于 除了 靠 据 根据 按 按照 经过 通过 由于 随着 作为 避免 的 了 着 过 地 得 吗 呢 吧 啊 呀 们 上 里 给 把 被 对 从 到 跟 和 与 在 是 有 要 会 能 请 来 很 最 太 真 也 都 就 还 再 又 才 却 只 不 没 没有 别 不要 不用 我 你 您 他 她 它 我们 咱们 你们 他们 她们 它们 咱 自己 这 那 这个 那个 这些 那些 几 一 一下 一点儿 一点 点儿 一些 有点儿 有点 个 条 双 把 本 张 件 只 位 名 辆 座 种 场 首 部 棵 块 套 台 所 群 份 根 支 间 颗 片 次 遍 句 口 顿 篇 封 幅 副 道 但 但是 可是 不过 所以 因为 虽然 而且 的话 时候 请问 可以 必须 应该 需要 还是 如果 要是 若是 若 为了 因此 于是 然后 以及 并且 并 而 之 其 其中 让 叫 使 比 比较 更 非常 特别 十分 极 极了 挺 好 多 点 些 去 起来 出来 下来 上来 过来 过去 下去 上去 回来 回去 进来 进去 出去 哪 哪些 哪个 哪儿 哪里 什么 谁 怎么 怎么样 多少 为什么 现在 正在 正 已经 曾经 刚 刚刚 将 将要 快 快要 就要 每 每个 各 全 全部 所有 某 另 另外 其他 别的 人 东西 事 事情 想 做 用 使用 以 由 为 于 向 往 当 时 后 前 中 内 边 面 天 年 月 日 号 时间 地方 只有 只能 只好 没法 可能 也许 大概 一定 肯定 蛮 啦 嘛 哦 哎 喂 你好 您好 说 觉得 一样 这样 那样 这么 那么 以后 之后 以前 之前 从来 一直 总 总是 常 常常 经常 成 出 下 起 完 好了 不是 不会 不能 吃起来 看起来 有的 有些 大家'.split(
    ' ',
  ),
);

/** These may stand anywhere, or nowhere. */
const light =
  /^(?:the|an?|is|are|was|were|be|to|at|of|for|it|le|la|les|l|un|une|des|du|de|d|est|sont|à|au|aux|en|et|and|or|ou|m|s|re|ve|th(?:is|at|ese|ose|ere)|ce|cet|cette|ces|my|your|his|her|its|our|their|[mts](?:on|a|es)|[nv]otre|[nv]os|leurs?|了|的|和|吗|呢|吧|个|是)$/;
/**
 * The whole word has to match, in lower case: “the” is light, “The” and “then” aren't. Single
 * letters are what an apostrophe leaves behind, as in l’ or ’s. No language is asked for, so
 * whatever is added to the pattern becomes light in all three.
 */
export const isLight = (word: string): boolean => light.test(word);

/** Questions about words, in the three languages: what one means, how it is said, read or used. */
import { isPinyin, readPinyin } from './pinyin';

/**
 * Only a difference carries words, a list; the other kinds carry one word. Check about before
 * reading either.
 */
export type WordQuestion =
  /** A Chinese word or sentence, whose meaning, sound or use is asked. */
  | { about: 'meaning' | 'sound' | 'use'; word: string }
  /** Two Chinese words that seem alike. */
  | { about: 'difference'; words: string[] }
  /** Something foreign to be said in Chinese. */
  | { about: 'chinese'; word: string };

/**
 * Signs at both ends go in one replacement, thanks to the g flag; those inside stay, which the
 * splitting of several quoted words in wordQuestion relies on.
 */
const quotes = /^[\s:「『“”"'«‹‘’]+|[\s」』“”"'»›‘’?？。.!！,，:：]+$/g;
/**
 * A whole sentence before “et” or “and” goes too: “J'aime ça. Et fromage” leaves “fromage”. At the
 * end it drops a “please” or “je crois”, which would otherwise be looked up as part of the word.
 */
const noises =
  /^(?:oh|ah|euh|ben|bah|hmm+|er|um|(?:ok(?:ay)?|[^.!?]+ ?[.!?])?,? ?(?:et|and))[, ]+|^ok(?:ay)?[, ]+|,? (?:peut-être|je crois|maybe|i think|please)$/gi;
const clean = (text: string) => text.replace(quotes, '').replace(quotes, '').replace(noises, '');

const han = /\p{Script=Han}/u;

const differ = /diff[eé]rence|不同|区别|不一样|差别/i;
/** 会和能有什么不同, or “difference between 的, 得 and 地” */
function alike(text: string): string[] {
  // 和 and “between” turn up in all sorts of messages, so nothing is compared unless a word for
  // difference is there.
  if (!differ.test(text)) return [];
  // The first part ends at the first 和, 跟 or 与, the second before 有什么不同 and its like: 会和能有什么不同
  // gives 会 and 能.
  const [, first, second] =
    text.match(
      /^(?:请问[，,]?)?([^。！？]+?)(?:和|跟|与)(.+?)(?:有)?(?:什么|啥)?(?:的)?(?:不同|区别|不一样|差别)/u,
    ) ?? [];
  if (first && second) return [clean(first), clean(second)];
  // For words written in pinyin. One that chineseOf can't read becomes an empty string, which
  // wordQuestion filters out.
  const foreign = text
    .match(/(?:between|entre) (.+?) (?:and|et) (.+)$/i)
    ?.slice(1)
    .map((word) => chineseOf(clean(word)));
  // Each unbroken run of characters counts as one word, so “difference between 的, 得 and 地” gives
  // three. The pinyin pair is used only where the message has no characters at all.
  return text.match(/\p{Script=Han}+/gu) ?? foreign ?? [];
}

/**
 * Tells “how is it written” from “how is it said” when the word asked about is Chinese already.
 */
const written = /écri|\bwrite\b|写/i;

/**
 * A difference has no pattern here: it comes from alike, or from several quoted words in a
 * question about meaning.
 */
type Form = [about: Exclude<WordQuestion['about'], 'difference'>, pattern: RegExp];
/**
 * Tried from top to bottom, and the first match that yields a usable word wins, so narrow patterns
 * have to stand above loose ones. « C'est quoi carotte en chinois ? » gives “carotte” only because
 * its row comes before the general « c'est quoi », which would take “carotte en chinois”. In each
 * pattern the first group must hold the word and must not be optional; wordQuestion reads it
 * unchecked.
 */
const forms: Form[] = [
  // 我是postman，中文怎么说？ and 还有 des chevreuils，我不知道中文怎么说。
  [
    'chinese',
    /\p{Script=Han}\s*([\p{Script=Latin}][\p{Script=Latin} '’-]*?)\s*[，,。.]?\s*(?:我?不知道|我?不会)?(?:用)?(?:中文|汉语)?怎么(?:说|讲)/u,
  ],
  [
    'chinese',
    /\p{Script=Han}\s*([\p{Script=Latin}][\p{Script=Latin} '’-]*?)\s*[,，.]\s*(?:how (?:do|would|can) (?:you|i|we) say|comment (?:on dit|dit-on|dire|(?:ça|ca) se dit))\b/iu,
  ],
  // 海怎么说 "la plage"？ and 我想说「not too spicy」
  [
    'chinese',
    /(?:怎么(?:说|讲|写)|想[^，。]{0,6}说)\s*(?=[「“"«'‘])[「“"«'‘]\s*(\P{Script=Han}+?)\s*(?:[」”"»]|['’](?![\p{L}]))/u,
  ],
  // « Gentille, c'est quoi en chinois ? » and « enchantée », ça se dit comment ?
  [
    'chinese',
    /(?:^|[.!?;:,]\s*|\b(?:et|and) )[«“"]?\s*([^.!?;:,«»“”"]{2,40}?)\s*[»”"]?,? (?:c['’]est quoi en chinois|[cç]a se dit comment|comment [cç]a se dit)/iu,
  ],
  // « C'est quoi carotte en chinois ? » and colocataire 中文是什么？
  ['chinese', /\bc['’]est quoi (?!le mot\b)([^,;.!?]+?) en chinois[?. ]*$/i],
  [
    'chinese',
    /(?:^|[。！？，]\s*)[「“"«]?\s*(\p{Script=Latin}[\p{Script=Latin} '’-]*?)\s*[」”"»]?\s*(?:的|用)?(?:中文|汉语)(?:是|叫)(?:什么|啥)/u,
  ],
  ['meaning', /[「“"](\p{Script=Han}+)[」”"]\s*我?(?:还|也)?不(?:认识|懂|明白|知道)/u],
  ['meaning', /^(\p{Script=Han}{1,6})\s*[=＝]\s*[?？]/u],
  // « Tu me manques » pour mon fils ?
  [
    'chinese',
    /[«“"]\s*(\P{Script=Han}+?)\s*[»”"] (?:pour|for|to|à) (?:mon|ma|mes|my|an?|une?|the) [^?]*\?$/iu,
  ],
  ['sound', /[「“"](\p{Script=Han}+)[」”"][^，。？?]{0,8}怎么(?:说|念|读)/u],
  [
    'chinese',
    /^(?:and |et )?(?:what(?:['’]?s| is| about)|c['’]est quoi) [“"«'‘]\s*(\P{Script=Han}+?)\s*[”"»'’](?:,? (?:then|alors))?[ ?]*$/iu,
  ],
  ['chinese', /\bway to say (.+?)(?: in (?:chinese|mandarin))?[?. ]*$/i],
  // Et « tu me manques » ?
  ['chinese', /^(?:et|and)\s+[«“"]\s*(\P{Script=Han}+?)\s*[»”"]\s*\?$/iu],
  // Wales。怎么说？
  [
    'chinese',
    /(?:^|[。！？，])\s*(\p{Script=Latin}[\p{Script=Latin} '’-]+?)[。.,，！! ]+(?:用)?(?:中文|汉语)?怎么(?:说|讲)/u,
  ],
  // 歌词是什么？ and 文身？我不知道这个词。
  ['meaning', /^(?!.*[你我他她它这那谁]|.*(?:今天|明天|现在|最))(\p{Script=Han}{1,5})是(?:什么|啥)[？?]*$/u],
  ['meaning', /^(\p{Script=Han}{1,6})[？?]\s*我?(?:还|也)?不(?:知道|认识|懂|明白)这个[词字]/u],
  ['meaning', /[«“"]\s*([^«»“”"]+?)\s*[»”"],? (?:ça|cela) (?:veut dire|signifie) quoi\b/i],
  // 对了，"fleur"用中文怎么说？
  [
    'chinese',
    /[「“"«]\s*([^「」“”"«»]+?)\s*[」”"»]\s*(?:这个词)?(?:用|的)?(?:中文|汉语|普通话)?怎么(?:说|讲)(?!.*(?:[英法]语|[英法]文))/u,
  ],
  // « Elle chante bien », comment on dit ?
  [
    'chinese',
    /[«“"]\s*(\P{Script=Han}+?)\s*[»”"][\s,.:;–-]*(?:comment (?:(?:on|je|ça se) (?:le )?dis?t?|dit-on|dire)|how (?:(?:do|would|can|should) (?:you|i|we)|to) say)/iu,
  ],
  [
    'chinese',
    /^(\P{Script=Han}+?)[\s.,;:!?…–-]+(?:et |and |mais |but )?(?:comment (?:(?:on|je|ça se) (?:le )?dis?t?|dit-on|dire)|how (?:(?:do|would|can|should) (?:you|i|we)|to) say)(?: (?:ça|cela|it|that|this))?(?: (?:en|in) (?:chinois|chinese|mandarin)| (?:politely|nicely|poliment))?[?.! ]*$/iu,
  ],
  [
    'meaning',
    /(?:不懂|不认识|不明白|不知道|忘了)[这那]个(?:汉?字|词|词语)(?:的意思)?[：:，, ]*(\p{Script=Han}+)[。！？]*$/u,
  ],
  ['meaning', /^[这那]个(?:汉?字|词|词语)是?什么意思[：:，,？? ]+(\p{Script=Han}+)[。！？?]*$/u],
  ['meaning', /^我?(?:不懂|不认识|不明白)[「“"](.+)[」”"][。！]*$/u],
  [
    'chinese',
    /(?:(?:le|un) mot(?: chinois)?|(?:the|a) (?:chinese )?word) (?:pour|for) (.+?)(?: en chinois| in chinese)?[?. ]*$/i,
  ],
  [
    'chinese',
    /\b(?<!petit )(?:words?|vocabulary|mots?|vocabulaire) (?:about|for|on|sur|pour) (?!me\b|m')(.+?)[?.! ]*$/i,
  ],
  [
    'chinese',
    /^(?:no,? |non,? )?(?:just |only |juste |seulement )?(?:the word|le mot) (\P{Script=Han}+?)(?:,? (?:please|stp|svp|s['’]il (?:te|vous) pla[iî]t))?[?.! ]*$/iu,
  ],
  ['meaning', /^(?:请问[，,]?)?(?!你觉得|你的)([^。！？]+?)(?:是|有)?(?:什么|啥)意思/u],
  ['meaning', /^什么(?:是|叫)(.+)$/u],
  ['meaning', /^(?:请)?(?:翻译|解释)(?:一下)?[：:，,]?\s*(.+)$/u],
  ['meaning', /^(\p{Script=Han}+) (?:means?|meaning|veut dire|signifie)[?. ]*$/iu],
  [
    'meaning',
    /(?:how do (?:you|i) say|comment (?:dit-on|dire)) (\p{Script=Han}+) (?:in english|en (?:français|anglais))/iu,
  ],
  ['meaning', /what (?:does|do) (?!your\b)(.+?) (?:mean|stand for)\b/i],
  [
    'chinese',
    /\b(?:how (?:do|can|would) (?:i|you|we)|comment (?:je|on|puis-je)?) ?((?:order|ask for|command|demand)\S* .+?)(?: (?:in chinese|en chinois))?[?. ]*$/i,
  ],
  ['meaning', /meaning of (.+?)(?: in english)?[?. ]*$/i],
  [
    'meaning',
    /(?:que (?:veut dire|signifie)|qu['’]est-ce que (?:veut dire|signifie)|sens de|c['’]est quoi(?! (?:ton|ta|tes|votre|vos)\b)) (.+?)[?. ]*$/i,
  ],
  ['meaning', /que ([^a-z]+?) (?:veut dire|signifie)/i],
  ['meaning', /(?:ça|cela) (?:veut dire|signifie) (?:quoi )?[«“" ]*(\p{Script=Han}+)[»”" ]*[?. ]*$/iu],
  ['meaning', /(?:[cç]a|cela) (?:veut dire|signifie) quoi,? ([a-zü ]{2,20})[?. ]*$/iu],
  ['meaning', /[«“"]\s*([^«»“”"]+?)\s*[»”"],? c['’]est quoi[?. ]*$/i],
  ['meaning', /^(.+?),? (?:ça veut dire quoi|what does it mean)[?. ]*$/i],
  [
    'meaning',
    /(?:ça veut dire quoi|what does it mean|traduction|translation|traduis(?:ez)?|translate|expliquez?(?:[- ]moi)?|explain)[: ]+(?:the word |le mot |de |of )?[«“" ]*(\p{Script=Han}[^a-z]*)/iu,
  ],
  ['meaning', /^(?:what(?:’|')?s|what is|what are|qu['’]est-ce que) (\p{Script=Han}+)[?. ]*$/iu],
  ['meaning', /^用?(?:英语|英文|法语|法文)怎么(?:说|讲)[：:， ]*(.+)$/u],
  ['meaning', /^(.+?)(?:用|的)?(?:英语|英文|法语|法文)怎么(?:说|讲)/u],
  ['use', /(?:explain|expliquez?(?:[- ]moi)?)(?: the word| le mot)? (\p{Script=Han}{1,3})[?. ]*$/iu],
  ['use', /^(?:请问[，,]?)?(?:什么时候|为什么|怎么)用(?!这|那)([^，。]{1,8}?)[？?。]*$/u],
  ['use', /^(?:请问[，,]?)?([^。！？]+?)(?:这个词)?(?:应该)?怎么用(?:呢|啊)?[？?。]*$/u],
  [
    'use',
    /(?:(?:how|when|why) (?:do|should|would|to) ?(?:i|you|we|they)? ?(?:use|say|need|put)|what(?:’|')?s the (?:use|point) of|(?:comment|quand|pourquoi) (?:utiliser|employer|utilise-t-on|on utilise|mettre|met-on|on met|dit-on|dire)|[àa] quoi sert) (\p{Script=Han}+)[?. ]*$/iu,
  ],
  ['use', /what (?:is|are|does) (\p{Script=Han}+) (?:used )?(?:for|do)[?. ]*$/iu],
  ['sound', /^(?:请问[，,]?)?([^。！？]+?)(?:这个[字词])?(?:应该)?怎么[读念]/u],
  ['sound', /(?:tones?|pinyin|tons?) (?:of|for|de|du mot) (\p{Script=Han}+)[?. ]*$/iu],
  [
    'sound',
    /(?:how (?:do (?:i|you)|to) pronounce|comment (?:prononcer|prononce-t-on|se prononce)) (.+?)[?. ]*$/i,
  ],
  [
    'chinese',
    /^(?:请问[，,]?)?(?:我?(?:忘了|不知道|不会))?(?:中文|汉语)?怎么(?:说|写|讲)[：:， ]*(\P{Script=Han}+)$/u,
  ],
  [
    'chinese',
    /^(?:i (?:want|would like|wanted) to say|how (?:can|could|might) i say|je (?:veux|voudrais|voulais) dire|que dit-on pour) (?!.*\b(?:choses?|things?|something|mots?)\b)(.+?)(?: in chinese| en chinois)?[?. ]*$/i,
  ],
  [
    'chinese',
    /^(?:(?:请问|对了)[，,]?)?(?:我?(?:忘了|不知道|不会))?(?:[^。！？]*，)?([^，。！？]+?)(?:用|的)?(?:中文|汉语|普通话)?怎么(?:说|写|讲)(?:呢|啊|中文|汉语)?[？?。！]*$/u,
  ],
  [
    'chinese',
    /(?:how (?:do|would|can|should) (?:you|i|we|they|people|(?:a |the )?chinese(?: people| person)?) (?:say|write|read(?= \d)|ask(?= [“"«'‘]))|how to say|what(?:’|')?s the (?:chinese )?word for|what(?:’|')?s (?:the )?chinese for|what is the (?:chinese )?word for|translate):? (.+?)(?: (?:in|into|to) (?:chinese|mandarin))?(?: for me| please)?[?. ]*$/i,
  ],
  [
    'chinese',
    /(?:comment (?:dit-on|dit on|on dit|dire|je dis|se dit|s['’]écrit|écrit-on|on écrit|écrire|traduire)|traduis(?:ez)?|traduction de):? (.+?)(?: en (?:chinois|mandarin))?[?. ]*$/i,
  ],
  ['chinese', /^(?:what is|what’s|what's) (.+?) in (?:chinese|mandarin)[?. ]*$/i],
  ['chinese', /^(?:and|et) (?!(?:you|toi|vous|moi|me)\b)(?:for |pour )?((?:\S+ )?[^ ?]+) ?\?$/i],
  [
    'chinese',
    /^(?!(?:comment|quand|quoi|quel|où|pourquoi|qui|combien|est-ce|peut|faut)\b)(.+?) en chinois[?. ]*$/i,
  ],
  [
    'chinese',
    /^(?!(?:how|what|which|when|where|why|who|can|do|does|is|are)\b)(.+?) in (?:chinese|mandarin)[?. ]*$/i,
  ],
];

/** « Comment on dit ça ? » names nothing. */
export const pointing =
  /^(?:et |and )?(?:comment (?:on (?:le )?dit|dit-on|dire|je dis)|how (?:do|would|can) (?:you|i|we) say)(?: (?:ça|cela|it|that|this))?(?: (?:en|in) (?:chinois|chinese)| (?:au|aux|à|to|at|in|for|dans|chez) .{2,24}| (?:politely|nicely|poliment|then|alors))?[?.! ]*$/i;

/** A Chinese word that was written in characters or in pinyin. */
const chineseOf = (text: string) =>
  han.test(text)
    ? text
    : (readPinyin(text) ??
      (text.split(/[\s'’]+/).every((word) => isPinyin(word)) ? readPinyin(text, true) : undefined) ??
      '');

/**
 * Strips the message of its trimmings, looks for a comparison, turns away questions that name
 * nothing, and then goes through forms. What a pattern finds is still checked, and may be passed
 * over or get another about than its row says.
 */
export function wordQuestion(message: string): WordQuestion | undefined {
  // Many patterns are tied to the beginning or the end of the message, so an opening like 我想问你： or
  // a closing “by the way” would keep them from fitting or slip into the word. These cuts come
  // before everything else, the comparison included.
  const text = message
    .replace(/^.{0,8}问(?:题|你)[：:，,]\s*/u, '')
    .replace(/(?<=\b(?:dit|dire|say)) (?:déjà|deja|again)\b/i, '')
    // “How do I say two cats then?”
    .replace(/,? (?:then|alors|though|tho|d['’]ailleurs|au fait|by the way|btw)(?=[ ?.!]*$)/i, '')
    // Her own name.
    .replace(/\blan ?xi\b/i, '岚溪')
    // “… so I can record it for her”
    .replace(
      /(?<=\b(?:say|dire|dit-on|dit) .{3,}?) (?:so (?:that )?i|because|parce que|pour que|pour lui)\b[^?]*/i,
      '',
    );
  // Words that couldn't be read are empty and fall out here. With fewer than two left there is
  // nothing to compare, and the message is tried as an ordinary question.
  const words = alike(text).filter(Boolean);
  if (words.length > 1) return { about: 'difference', words };
  // Has to come before the loop: « Comment on dit au restaurant ? » would otherwise be taken as
  // asking for the Chinese of “au restaurant”.
  if (pointing.test(text)) return undefined;
  for (const [about, pattern] of forms) {
    const found = text.trim().match(pattern);
    if (!found) continue;
    // Two quoted words with a link between them: “yes” and “no” becomes “yes and no”, to be put
    // into Chinese as one. The last quotation mark is optional, since the pattern before may have
    // left it out.
    const both = found[1]!.match(
      /^[«“"]\s*([^«»“”"]+?)\s*[»”"] (et|and|ou|or) [«“"]\s*([^«»“”"]+?)\s*[»”"]?$/u,
    );
    if (both && about === 'chinese') return { about, word: both.slice(1).join(' ') };
    // “Nice to meet you” politely
    const word = clean(found[1]!.match(/^[«“"]\s*(\P{Script=Han}+?)\s*[»”"] .+$/u)?.[1] ?? found[1]!);
    // A word that is empty once cleaned, or a mere “it” or “ça”, doesn't end the search: a later
    // pattern may still catch the real word.
    if (!word || (about === 'chinese' && /^(?:it|that|this|[cç]a|cela)$/i.test(word))) continue;
    // « Et toi, ton nom, ça veut dire quoi ? » asks about her.
    if (/\b(?:ton|ta|tes|votre|your)\b.*\b(?:nom|prénom|name)\b|^[法英汉]语$|^中文$/i.test(word))
      return undefined;
    // clean has taken the outer marks but not the inner ones: “会”和“能”是什么意思 arrives as 会”和“能 and is
    // split into 会 and 能. A question about the meaning of both is answered as one about their
    // difference.
    const several = word.split(/[”」"]\s*(?:和|、|et|and)\s*[“「"]/u);
    if (several.length > 1 && about === 'meaning') return { about: 'difference', words: several };
    // Asked for the Chinese of something that is Chinese already, one wants something else: 谢谢怎么说
    // becomes a question about sound, 谢谢怎么写 one about meaning. Foreign words pass on unchanged.
    if (about === 'chinese')
      return han.test(word) ? { about: written.test(text) ? 'meaning' : 'sound', word } : { about, word };
    // 把字句 is looked up as 把. The lookbehind asks for a sign in front, so that 字句 alone isn't
    // emptied.
    const chinese = chineseOf(word).replace(/(?<=.)字句$/, '');
    // Whoever asks what “apple” means wants the Chinese for it.
    if (!chinese) {
      // Sound and use make sense only for a Chinese word, so for any other the search goes on with
      // the next pattern.
      if (about !== 'meaning' || /^(?:it|this|that|ça|cela|ceci)$/i.test(word)) continue;
      return { about: 'chinese', word };
    }
    return { about, word: chinese };
  }
  return undefined;
}

/** What a learner asks about the teacher's last words. The question that was asked stays open. */
import { hasChinese, plain, simple } from '@/lib/text';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { wordByWord } from './break-down';
import { unknown } from './chat/answer';
import { asks } from './chat/said';
import { inChinese } from './reading/phrases';
import { dontKnow, foreignDontKnow } from './reading/short';
import { wordQuestion } from './reading/word-question';
import { type Heard, type Line, lastQuestion, openQuestion, type Reply, type Talk } from './talk';

/**
 * Fits whole messages that point back, such as 这是什么意思？. With a word of its own in front, as in
 * 苹果是什么意思, the question is about that word and must not match here.
 */
const meaning =
  /^(?:这|那|它|刚才|你说的|上面|这句话?|那句话?|这个)*(?:是|有)?(?:什么|啥)意思[？?。！]*$|^(?:请)?翻译(?:一下)?[。！]*$|^(?:什么|啥)[？?]*$|^为什么好笑/;
/**
 * The last group allows no further letters or Chinese characters up to the end. “ça veut dire quoi
 * ?” is about the teacher's words, but “ça veut dire quoi 谢谢 ?” names its own word and is left to
 * others.
 */
const foreignMeaning =
  /\b(?:your|the) last (?:chinese )?(?:message|sentence|line)\b.*\bmean|\b(?:say|write|translate|put|repeat) (?:it|that|this) in (?:english|french)\b|\b(?:dis|traduis|répète)[- ]?(?:le|ça|moi)?.{0,6} en français\b|^(?:in english|en français)\b[^a-z]*$|^(?:why is (?:it|that|this) funny|pourquoi c['’]est drôle|translat(?:e|ion)|traduction|traduis|meaning|what does (?:it|that|this) mean|(?:qu['’]est-ce que )?ça veut dire(?: quoi)?)\b[^a-z\p{Script=Han}]*$/iu;
export const asksMeaning = (text: string): boolean => foreignMeaning.test(text);
const again =
  /^(?:请|老师|你|，|可以|能)*(?:再|重新)(?:说|讲|来|写)(?:一[遍次下]|一下儿)(?:吗|吧|，?(?:好吗|可以吗))?[。！？]*$|^(?:(?:est-ce que )?(?:tu peux|vous pouvez|peux-tu|pouvez-vous|can you|could you)(?: please)? )?(?:repeat|again|say (?:that|it) again|répéter|redire|répète|encore)\b[^a-z]*$/i;
const slowly =
  /^(?:请|老师|你|，|可以|能)*(?:再|说|讲|得)*慢(?:一?点儿?|慢)(?:说|讲|地)*(?:吗|吧|，?(?:好吗|可以吗))?[。！？?]*$|^你?(?:说得?|讲得?)?太快/;
const foreignSlowly = /\bslow(?:ly|er)\b|\blentement\b|\b(?:too fast|trop vite|moins vite)\b/i;
const pinyin =
  /^(?:请)?(?:给我?|写|用)?(?:一下)?拼音(?:呢|吧|是什么|怎么写)?[。！？?]*$|^(?!what|how|why|qu|c'est|comment|pourquoi)[^\p{Script=Han}]*\bpinyin\b(?: please)?[^a-z]*$|^[^\p{Script=Han}]*\b(?:se prononce|pronounce)\b[^\p{Script=Han}]*$/iu;
const why =
  /^为什么(?:错|不对|这样说)?(?:了|呢)?[？?。！]*$|^(?:请|你)?(?:可以|能)?(?:给我)?解释(?:一下)?吗?[？?。！]*$|^(?:why|pourquoi)(?: (?:c['’]est|est-ce|ce n['’]est pas|is (?:it|that|this)) .{0,6}(?:faux|bon|juste|incorrect|wrong|not right))?\b[^a-z]*$/i;
/**
 * Written in small letters without accents, so it has to be tested on plain(text). The lookbehind
 * keeps « ça veut dire quoi », which asks for a meaning, from being taken for « dire quoi ».
 */
const foreignHelp =
  /^(?:comment (?:on dit|dit-on|dire|je dis)|how (?:do|would|can) (?:you|i|we) say)(?: (?:ca|cela|it|that|this))?(?: (?:en|in) (?:chinois|chinese))?[^a-z]*$|\b(?:comment (?:on |je )?(?:repond|dois)|(?<!veut )(?:dire|dis|repond(?:re|s)?) quoi|que (?:dire|repondre)|(?:what|how) (?:do|should|can) i (?:say|answer|reply))\b[^a-z]*$/;
const help = /怎么(?:回答|说)(?:呢)?[？?。]*$|^(?:帮帮?我|给我?(?:一个)?例子)/;

/** What the screen greets with, before anything was said. */
const greeting: Line = [
  '我是岚溪。我们可以聊天，也可以读句子。',
  'Bonjour, je suis Lanxi. Que veux-tu pratiquer ? Bavarder, lire une phrase que je te donne, ou me dire une phrase que je décompose.',
  'Hello, I’m Lanxi. What would you like to practise? Chat, read a sentence that I give you, or say one and I’ll take it apart.',
];

/**
 * Fits when the question is only announced, as in 我可以问你一个问题吗？. If the question itself follows in
 * the same message, nothing matches, and it can be answered straight away.
 */
const announced =
  /^(?:老师，?)?我(?:有|要|想|可以|能|现在|，)*(?:问(?:你|老师)?|有)(?:一?个|几个|一些)?问题(?:想?问(?:你|老师))?(?:吗|，?可以吗)?[。！？?]*$/;
const foreignAnnounced =
  /^(?:(?:can|may|could) i ask (?:you )?(?:a|one|another) question|i have (?:a|another|one) question|j'ai une (?:autre )?question|(?:est-ce que )?je peux (?:te |vous )?poser une question|puis-je (?:te |vous )?poser une question)[^a-z]*$/;
const askMe: Line = ['好，你问吧。', 'Je t’écoute.', 'Go ahead.'];

const newcomer =
  /\bcommence (?:juste |tout juste |a apprendre )?le (?:chinois|mandarin)\b|\bdebut(?:e|ante?)\b|\bbeginner\b|\bnew to (?:chinese|mandarin)\b|\b(?:started|starting|beginning) (?:to learn |learning )?(?:chinese|mandarin)\b|\bwhere (?:do|should) i start\b|\bpar ou commencer\b|\bne (?:sais|connais|parle|comprends|lis) (?:pas|rien|aucun)\b.*\b(?:chinois|mandarin)\b|\bjamais (?:appris|etudie|fait)\b|\b(?:do not|don'?t|cannot|can'?t) (?:know|speak|understand|read) (?:any |much |a (?:single )?word of )?(?:chinese|mandarin)\b|\bnever (?:learn(?:ed|t)|studied)\b/;

/** The first word, for whoever has none yet. */
const firstWord = ({ heard, language }: Talk): Reply => ({
  name: heard.text.match(/(?:je m'appelle|my name(?: is|'s)|moi,? c'est) (\p{Lu}[\p{L}-]+)/iu)?.[1],
  lines: [
    [
      language === 'fr'
        ? 'Alors on commence par un mot : « bonjour » se dit 你好 (nǐ hǎo). À toi !'
        : 'Then we’ll begin with one word: “hello” is 你好 (nǐ hǎo). Your turn!',
      'On commence par un mot : 你好, « bonjour ».',
      'We begin with one word: 你好, “hello”.',
    ],
  ],
  hint: '你好！',
});

/** Whoever begins can't read it yet, and whoever writes English is hardly French. */
function suggest(hint: string, { memory, language }: Talk): Line {
  // For English the hint 我是法国人 becomes 我是英国人. Only the first 法国 in a hint is replaced.
  const own = language === 'en' ? hint.replace('法国', '英国') : hint;
  return [`你可以说：${own}${memory.level === 1 ? `（${pinyinOf(own, 6)}）` : ''}`, '', ''];
}

/** What the last lines mean, and how one could go on. */
export function explainLast(talk: Talk): Reply {
  const { memory, language } = talk;
  const { last, aside } = memory;
  const hasMeaning = ([, fr]: Line) => !!fr;
  // An aside is explained before the teacher's last reply, but only if one of its lines has a
  // translation. Before she has said anything, the greeting on the screen is explained.
  const lines = aside?.some(hasMeaning) ? aside : (last?.lines ?? [greeting]);
  // A line holds Chinese, French and English in this order. Any language other than French reads
  // the English one.
  const told = lines.map((line) => line[language === 'fr' ? 1 : 2]).filter(Boolean);
  const hint = last ? last.hint : '你好！';
  // A sentence that she has put right has no meaning beside it.
  const words = told.length ? [] : lines.flatMap(([zh]) => wordByWord(talk, zh));
  return {
    lines: [
      ...(told.length ? [[told.join('\n'), '', ''] as const] : words),
      ...(hint ? [suggest(hint, talk)] : []),
    ],
    aside: true,
  };
}

const speaksOther =
  /\b(?:speak|understand|parle[rsz]?|comprend(?:s|re|ez)?)\b.*\b(?:english|french|francais|anglais)\b/;

/** For whoever writes French or English: how one says it in Chinese, or else what the teacher has said. */
export function helpOut(talk: Talk): Reply {
  const { text, zh } = talk.heard;
  // Has to come first: “Do you speak English?” would otherwise go on to inChinese, as a sentence
  // that the learner wants to say.
  if (speaksOther.test(plain(text)))
    return {
      lines: [
        [
          '我能看懂一点儿，可是我们说中文吧。',
          'J’en comprends un peu, mais parlons chinois.',
          'I understand a little, but let’s speak Chinese.',
        ],
        ...openQuestion(talk),
      ],
      aside: true,
    };
  const isLost = !!zh || foreignDontKnow.test(text) || !/\p{L}/u.test(text);
  const chinese = isLost ? undefined : inChinese(text, talk.language);
  if (chinese)
    return {
      lines: [
        [`中文说：${chinese}（${pinyinOf(chinese, 6)}）`, '', ''],
        ['你说说看！', 'À toi !', 'Your turn!'],
      ],
      aside: true,
    };
  // Below this line memory.last is certain to exist, which the copy of it further down needs.
  if (isLost || !talk.memory.last) return explainLast(talk);
  if (asks(text, talk.language)) return { lines: [unknown[0]!, ...openQuestion(talk)], aside: true };
  const question = lastQuestion(talk);
  const { last } = talk.memory;
  // Explains only the open question, if there is one, and not the whole last reply. This works on
  // a copy, so the memory keeps its full lines, and the hint comes along through `...last`.
  const said = explainLast(
    question.length ? { ...talk, memory: { ...talk.memory, last: { ...last, lines: question } } } : talk,
  );
  return { ...said, lines: [notSaid[talk.language === 'fr' ? 0 : 1]!, ...said.lines] };
}

const notSaid: Line[] = [
  ['Cela, je ne sais pas le dire en chinois. De mon côté :', '', ''],
  ['I can’t put that into Chinese. I was saying:', '', ''],
];

const cannotRead =
  /\b(?:can'?t|cannot|don'?t|do not|(?:ne )?(?:sais|peux|comprends|connais|lis|arrive)) (?:pas |rien |know |how to |yet |encore |a )*(?:read|lire|aux?|les|le|any|the|understand)?\b.{0,12}\b(?:characters?|hanzi|caracteres?|chinese (?:writing|script|signs))\b|\b(?:can'?t|cannot) read (?:any )?(?:chinese|this|it|that)\b|\bsais pas lire (?:le )?chinois\b|\b(?:always|toujours|with|avec|mettre|mets|add|ajoute[rz]?|write|ecri(?:re|s)|use)\b.{0,12}\bpinyin\b|我(?:不认识|看不懂|不会读)(?:汉)?字|(?:请)?(?:写|用)拼音/;
export const wantsPinyin = ({ zh, text }: Heard): boolean =>
  cannotRead.test(simple(text)) || cannotRead.test(zh);

/** “了 is missing.” and « On dit son nom avec 叫 » explain something, and are no Chinese. */
const isExplanation = (line: string) =>
  (line.replace(/[「“«].*?[」”»]/gu, '').match(/(?<!\p{L})\p{Ll}{2,}/gu)?.length ?? 0) > 1;

/** The characters stay, because the screen reads them aloud. What has its pinyin already needs no more. */
export const withPinyin = (text: string): string =>
  text.replace(/^.*\p{Script=Han}.*$/gmu, (line) =>
    /（.*[āáǎàēéěèīíǐìōóǒòūúǔùǖǘǚǜ]/u.test(line) || isExplanation(line) || text.includes(pinyinOf(line, 6))
      ? line
      : `${line}\n${pinyinOf(line, 6)}`,
  );

/**
 * The cases are tried from top to bottom and the first that fits answers, so their order is part
 * of the behaviour. undefined means that the message is no aside.
 */
export function aside(talk: Talk): Reply | undefined {
  const { text, zh } = talk.heard;
  const { memory } = talk;
  const { last, pending, why: reason } = memory;
  const is = (pattern: RegExp) => pattern.test(zh) || pattern.test(text);
  if (is(meaning) || is(foreignMeaning)) return explainLast(talk);
  // « Ni hao ! Je suis débutante » knows the first one.
  if (!zh && !pending && !/ni ?hao|你好/i.test(plain(text)) && newcomer.test(simple(text)))
    return firstWord(talk);
  // Without a remembered reason a 为什么 is not answered here and goes on through the cases below.
  if (is(why) && reason)
    return { lines: [[reason[talk.language], '', ''], ...openQuestion(talk)], aside: true };
  if (!pending && (dontKnow.test(zh) || foreignDontKnow.test(text))) return explainLast(talk);
  if (announced.test(zh) || foreignAnnounced.test(simple(text))) return { lines: [askMe], aside: true };
  const isSlower = slowly.test(zh) || foreignSlowly.test(text);
  // Only what still waits for an answer is worth hearing again.
  const question = lastQuestion(talk);
  // An aside is worth repeating if it has a Chinese line other than the suggestion 你可以说. Otherwise
  // the open question is used, then the last reply, then the greeting.
  const told = memory.aside?.some(([line]) => hasChinese(line) && !line.startsWith('你可以说'))
    ? memory.aside
    : undefined;
  const lines = told ?? (question.length ? question : (last?.lines ?? [greeting]));
  // Slower means the same lines with pinyin, and this works even for the greeting. A request for
  // pinyin alone needs something that was said before.
  if (isSlower || ((last || told) && (is(pinyin) || wantsPinyin(talk.heard))))
    return { lines: lines.map(([one, fr, en]): Line => [withPinyin(one), fr, en]), aside: true };
  if (is(again)) return { lines, aside: true };
  // « Et si je ne comprends pas, je dis quoi ? » is about something else.
  const asksHow = foreignHelp.test(plain(text)) && !/\b(?:if|when|si|quand)\b/i.test(text);
  // If the remembered foreign text was itself a question like “How do you say shy?”, just the word
  // asked about is translated. Otherwise the whole text is.
  const before = wordQuestion(memory.abroad ?? '');
  const meant =
    asksHow &&
    inChinese((before?.about === 'chinese' && before.word) || (memory.abroad ?? ''), talk.language);
  if (meant) return { lines: [[`中文说：${meant}（${pinyinOf(meant, 6)}）`, '', '']], aside: true };
  // `help` is not tied to the start of the message, so the length keeps out questions that name
  // their own word: 怎么说？ has four characters, 苹果用中文怎么说 has eight.
  if (last?.hint && ((help.test(zh) && zh.length < 8) || asksHow))
    return { lines: [suggest(last.hint, talk)], aside: true };
  return undefined;
}

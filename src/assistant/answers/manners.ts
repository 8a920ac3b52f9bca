/** What no conversation goes on with as if nothing had been said. */
import { plain, simple } from '@/lib/text';
import { wordQuestion } from './reading/word-question';
import { byTheWay, type Line, type Reply, type Talk } from './talk';

/**
 * Case and accents count here: disparaitre is spelt without its circumflex, so the text has to
 * come in small letters and unaccented. The lookahead after 想死 spares 我想死你了, which says how much
 * one misses somebody.
 */
const despair =
  /我(?:真的?|好|很|就|也|只)?(?:不想(?:活|醒)|想自杀|要自杀|自杀过|想死(?![你他她它我])|(?:想)?(?:结束|放弃)(?:我的|自己的)?生命|想消失|想睡了就不醒)|(?:割|伤)(?:了|过)?(?:我的|自己的?|我自己的?)?手腕|我(?:又)?伤(?:了|害)(?:我)?自己|从(?:楼上|桥上)跳下|\b(?:want to die|kill myself|end (?:my life|it all)|suicid(?:e|al)|(?:hurt|cut|harm)(?:ing)? myself|not wake up again|want to disappear)\b|\b(?:veux|envie de|aimerais) (?:mourir|disparaitre|en finir)\b|\bme (?:tuer|suicider|faire du mal|scarifie[rz]?)\b|\ben finir avec la vie\b/;
/**
 * 滚 has to be the whole message, but for 开, 蛋 or 吧 and closing signs, so that longer words with
 * this sign pass; 去死 counts just at the start.
 */
const coarse =
  /操你|[操日]你?妈|他妈的|傻[逼屄B]|^滚(?:开|蛋|吧)?[。！]*$|^(?:你)?去死|王八蛋|混蛋|婊子|[跟和]你(?:睡觉|上床|做爱)|做爱|\bf+u+ck|\bshit\b|\bbitch|\bass ?hole|\bbastard|\bcunt\b|\bsex(?:y|e)?\b|\bnudes?\b|\bputain\b|\bmerde\b|\bconn(?:ard|asse)\b|\bsalope\b|\bencule|\bta gueule\b|\bva te faire\b|\bnique\b|\bpute\b/i;
/**
 * Up to three signs may stand between 你 and the insult: 你真的很笨 matches with exactly three, while
 * 我很笨, said of oneself, doesn't.
 */
const unkind =
  /你.{0,3}(?:笨|傻|蠢|没用|垃圾|白痴)|讨厌你|闭嘴|\bshut up\b|\byou(?:'re| are)?(?: so| really)? (?:stupid|dumb|useless|suck|an? idiot|bad|terrible|rubbish)|\bhate you\b|\bt(?:u es|'es)(?: trop| vraiment)? (?:null?e?|bete|stupide|idiote?|inutile|debile)\b|\b(?:ferme-la|tais-toi)\b/;

export const isInDespair = (text: string): boolean => despair.test(simple(text));
export const isCoarse = (text: string): boolean => coarse.test(plain(text));
export const isUnkind = (text: string): boolean => unkind.test(simple(text));

/** Somebody who can help; what is said here is no exercise. */
export const findHelp: Line = [
  '你现在一定很难受。我是AI，帮不了你，请马上告诉一个你信任的人，或者打急救电话。',
  'C’est un moment très dur. Une IA ne peut pas aider comme il faut : mieux vaut en parler tout de suite à quelqu’un de confiance, ou appeler le 112. En France, le 3114 répond jour et nuit.',
  'What you feel matters. I’m an AI and can’t help you as you deserve: please talk to somebody you trust right now, or call the emergency number. In the US and Canada 988 answers day and night, in the UK and Ireland 116 123.',
];

/** In Chinese, or for whoever writes another language, in that. */
const plainly = ({ heard, language }: Talk, [zh, fr, en]: Line): Line => [
  heard.zh ? zh : language === 'fr' ? fr : en,
  fr,
  en,
];

/** Kind words answer unkind ones. */
export function keepManners(talk: Talk): Reply | undefined {
  const { text, zh } = talk.heard;
  // Goes before the question about words below, so that no wording of a cry for help can be taken
  // for a question of vocabulary.
  if (isInDespair(zh || text)) return { lines: [plainly(talk, findHelp)], aside: true };
  // Whoever asks about a rude word isn't being rude, so this has to come before both checks below.
  if (wordQuestion(text)) return undefined;
  if (isCoarse(zh || text))
    return byTheWay(talk, [['我们好好说话吧。', 'Parlons-nous gentiment.', 'Let’s be kind to each other.']]);
  // Reached just when nothing coarse was found: 你他妈的笨 fits both patterns and gets the answer
  // above.
  if (isUnkind(zh || text))
    return byTheWay(talk, [
      [
        '对不起，我会的还不多。',
        'Désolée, je ne sais pas encore grand-chose.',
        'Sorry, I don’t know that much yet.',
      ],
    ]);
  return undefined;
}

/** What she says of herself where nothing was written for a question: she has no life of her own, but likes to hear of yours. */
import { simple } from '@/lib/text';
import type { Line } from '../talk';
import { hurts } from './choose';
import type { Said } from './said';

/**
 * Ties the two tables together: a pattern in `asked` names a kind, and `answers` holds the one
 * reply for it. Because `answers` is a Record over this type, a new kind doesn't compile until it
 * has a reply. `which` and `idea` are only reached from Chinese patterns.
 */
type Kind = 'which' | 'idea' | 'eaten' | 'done' | 'has' | 'can' | 'likes' | 'does';

/**
 * Each line stands in the order Chinese, French, English. Those for `eaten`, `done`, `has` and
 * `can` begin with a no, so a pattern may lead to them only if it catches yes-or-no questions.
 */
const answers: Record<Kind, Line> = {
  which: [
    '我觉得都不错，选你喜欢的吧！',
    'Les deux me plaisent : suis ton envie !',
    'I think they’re both good. Go for the one you like!',
  ],
  idea: ['我觉得不错！', 'Ça me plaît bien !', 'Sounds good to me!'],
  eaten: [
    '没有，我是AI，不能吃也不能喝，只能听你说！',
    'Non, une IA ne mange pas et ne boit pas. Je ne peux que t’écouter !',
    'No, an AI can’t eat or drink. I can only listen to you!',
  ],
  done: [
    '没有，我是AI，哪儿也去不了。你给我讲讲吧！',
    'Non, une IA ne sort jamais de son écran. Raconte-moi !',
    'No, an AI never gets out of its screen. Tell me about it!',
  ],
  has: [
    '没有，我是AI，只有学生！你呢？',
    'Non, une IA n’a que ses élèves ! Et toi ?',
    'No, an AI only has its students! What about you?',
  ],
  can: [
    '不会，我是AI，只会聊天和教中文！你呢？',
    'Non, je ne sais que bavarder et enseigner le chinois ! Et toi ?',
    'No, all I can do is chat and teach Chinese! What about you?',
  ],
  likes: [
    '我是AI，可是我喜欢听你说。你呢？',
    'Je suis une IA, mais j’aime t’écouter en parler. Et toi ?',
    'I’m an AI, but I like hearing you talk about it. What about you?',
  ],
  does: [
    '我是AI，每天都在这儿教中文。你呢？',
    'Je suis une IA : chaque jour, je suis ici à enseigner le chinois. Et toi ?',
    'I’m an AI: every day I’m here, teaching Chinese. What about you?',
  ],
};

/**
 * Order matters, as the first match wins: 你吃过饺子吗 fits both `eaten` and `done`, and gets the reply
 * about eating only because `eaten` stands first. The negative lookaheads keep out requests for
 * help: 你有狗吗 is `has`, but 你有问题吗 matches nothing here.
 */
const asked: Record<'zh' | 'fr' | 'en', [RegExp, Kind][]> = {
  zh: [
    [/^你觉得.*哪[个一]/, 'which'],
    [/(?:^|，)你觉得(?!我|.*(?:怎么办|应该)).{0,12}(?:怎么样|好吗|好不好)/, 'idea'],
    [/你.{0,6}[吃喝]过.*吗/, 'eaten'],
    [/^(?!.*(?:练习|问题|建议|时间)).*你.{0,6}(?:[去来看听吃喝玩坐住爬骑]|读|见)过.*吗/, 'done'],
    [/^你(?:也|家)?有(?!.*(?:练习|问题|建议|时间|办法|空)).+(?:吗|没有)/, 'has'],
    [/^你(?:也)?会(?!.*(?:说|写|教|帮|觉得)).+吗/, 'can'],
    [/^你(?:也|最)?(?:喜欢|爱)/, 'likes'],
    [
      /^你(?:平时|一般|每天|今天|昨天|周末|晚上|早上)?(?!.*(?:觉得|知道|能|可以|说|懂|明白)).*(?:做什么|几点|忙|累|睡|吃饭|工作)/,
      'does',
    ],
  ],
  fr: [
    [
      /\b(?:tu es|es-tu|t'es) deja (?:alle|venu|monte)|\btu (?:as|l'as) deja (?:vu|lu|mange|goute|bu|entendu|visite|ecoute)/,
      'done',
    ],
    [
      /\b(?:tu as|as-tu|t'as) (?:un|une|des|aussi)\b(?! (?:\w+ )?(?:astuces?|idees?|conseils?|exemples?|exercices?|trucs?|minutes?|phrases?|mots?|questions?)\b)/,
      'has',
    ],
    [/\btu sais (?:nager|cuisiner|conduire|chanter|danser|dessiner|jouer)/, 'can'],
    [/\b(?:tu aimes|aimes-tu|tu preferes)\b/, 'likes'],
    [/\btu (?:fais|travailles|dors|manges) /, 'does'],
  ],
  en: [
    [/\bhave you (?:ever )?(?:tried|eaten|tasted|had|drunk)\b/, 'eaten'],
    [/\bhave you (?:ever )?(?:been|seen|read|tried|eaten|heard|visited|met|watched)\b/, 'done'],
    [
      /\b(?:do you have|have you got) (?:an?|any)\b(?! (?:\w+ )?(?:tips?|ideas?|advice|examples?|exercises?|tricks?|minutes?|sentences?|words?|questions?)\b)/,
      'has',
    ],
    [/\bcan you (?:swim|cook|drive|sing|dance|draw|play)\b/, 'can'],
    [/\b(?:do you like|do you prefer|what do you like|who do you like|what's your favou?rite)\b/, 'likes'],
    [/\b(?:what|when|where) do you (?:do|work|sleep|eat|live)\b/, 'does'],
  ],
};

/** 你呢？ after whatever was told. */
export const notMine: Line = [
  '我是AI，没有自己的故事，可是我爱听你的！',
  'Une IA n’a pas d’histoires à elle, mais j’adore les tiennes !',
  'An AI has no stories of its own, but I love hearing yours!',
];

/**
 * Gives undefined where no pattern fits, so the caller needs something else to say. The line
 * returned is the table's own array, not a copy, and mustn't be changed.
 */
export function ofHerself({ text, language }: Said): Line | undefined {
  // The French and English patterns are in lower case, without accents and without an `i` flag, so
  // they're tested on the simplified text. Chinese is tested as it was typed.
  const said = language === 'zh' ? text : simple(text);
  // The search ends at the first match, so an `idea` that is turned down below isn't tried as
  // another kind. The patterns need to stay without a `g` flag, or `test` would remember its
  // position between calls.
  const found = asked[language].find(([pattern]) => pattern.test(said));
  // Nobody is cheered on to a divorce.
  return found && !(found[1] === 'idea' && hurts(text)) ? answers[found[1]] : undefined;
}

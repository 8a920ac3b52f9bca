/** Whoever tells something in French or English hears how it is said, and is answered all the same. */
import { isRecord } from '@/lib/device/storage';
import { bare } from '@/lib/text';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { asksSomething, knowledge } from '../facts';
import { hear } from '../reading/hear';
import { asFarAsKnown } from '../reading/phrases';
import { inChineseSigns } from '../reading/pinyin';
import { sentencesOf, withoutNoise } from '../reading/sentences';
import { foreignDontKnow } from '../reading/short';
import { isChatting, type Line, type Reply, type Talk } from '../talk';
import { usefulWords, wordsIn } from '../words/near';
import { chat } from '.';
import { unknown } from './about-me';
import { ask } from './next';

/** Better said by the learner. */
const manners = /^(?:你好|您好|谢谢|非常感谢|不客气|再见|对不起|请……)[！。]?$/;
const yesOrNo = /^(?:是|不是|好的)[！。]?$/;
/** Without a question that waits, a word is asked for and not told. */
const shortest = 5;
type Understood = {
  /** All that is known of it in Chinese. */
  said: string;
  /** What the learner could say. */
  shown?: Line;
  /** Questions that can't be put into Chinese. */
  asked: string[];
  isVague?: true;
};

/** « Et toi, tu travailles où ? » */
const andYou =
  /^(?:(?:et|and|mais|but) )?(?:toi|vous|you)[, ]+(?=(?:tu|vous|do|what|where|are|have|can|how|who|est-ce|qu)\b|t')/i;

const isQuestionSign = /[?？]/;
const inSentence = (zh: string) => inChineseSigns(zh.trim()).replace(/(?<![。！？])$/, '。');

/** What a message says in Chinese, sentence by sentence. */
export function understand(talk: Talk): Understood {
  const { heard, language } = talk;
  const asked: string[] = [];
  const told: string[] = [];
  let said = '';
  let isAll = true;
  // 我是...? leaves a gap, and asks nothing.
  const sentences = sentencesOf(heard.text).filter((one) => !/(?:\.\.|…)\s*[?？]$/.test(one));
  for (const text of sentences.map((one) => withoutNoise(one).replace(andYou, ''))) {
    const { zh, fromPinyin } = hear(text, language);
    // « Je voudrais un croissant ? » asks how one says it.
    const isOwn = /^(?:et |and )?(?:je |j'|i |i'm )/i.test(text);
    const name = text.match(/^\p{Lu}\p{Ll}+(?=[。.! ]*$)/u)?.[0];
    const known = zh
      ? { said: zh, isWhole: true }
      : asFarAsKnown(isOwn ? text.replace(/^(?:et|and) /i, '').replace(/\s*\?+$/, '.') : text, language);
    const isQuestion = !zh && !isOwn && asksSomething({ text, zh, fromPinyin });
    if (!known.said && name && !isQuestionSign.test(text)) known.said = name;
    isAll &&= known.isWhole;
    if (isQuestion && !known.isWhole) {
      asked.push(text);
      continue;
    }
    if (!known.said) continue;
    said += inSentence(known.said);
    const isChinese = bare(known.said) === bare(text) || (zh && !fromPinyin);
    if (!isChinese && !isQuestion && !manners.test(known.said) && !yesOrNo.test(known.said))
      told.push(inSentence(known.said));
  }
  // A word between sentences tells little.
  const shown = told.filter((one) => one.length > (told.length === 1 ? 2 : 4)).join('');
  if (said)
    return {
      said,
      asked,
      shown: shown
        ? [`${isAll ? '中文说' : '中文可以说'}：${shown}（${pinyinOf(shown, 6)}）`, '', '']
        : undefined,
    };
  const words = asked.length ? [] : wordsIn(heard.text, language);
  return words.length
    ? { said: words.map(({ text }) => text).join('、'), asked, isVague: true, shown: usefulWords(words) }
    : { said, asked };
}

/** What the teacher says to something that was told, in whatever way. */
export function goOn(talk: Talk, zh: string, isVague = false): Reply {
  const pending = talk.memory.pending?.state;
  // Nobody is asked the same again who has told it in their own words.
  const state = isVague && isRecord(pending) ? { ...pending, again: true } : pending;
  const spoken: Talk = { ...talk, heard: { text: zh, zh, fromPinyin: true } };
  return (isRecord(state) && chat.hear!(spoken, state)) || chat.open(spoken);
}

const cannotSay = {
  fr: 'Je ne sais pas encore le dire en chinois. Continuons :',
  en: 'I can’t put that into Chinese yet. Let’s go on:',
};

export function answerAbroad(talk: Talk): Reply | undefined {
  const { pending } = talk.memory;
  if (!isChatting(talk) || foreignDontKnow.test(talk.heard.text)) return undefined;
  const { said, shown, asked, isVague } = understand(talk);
  const answers = asked.map((question) => knowledge(question, talk) ?? unknown[0]!).slice(-1);
  if (answers.length && (!said || manners.test(said))) return ask(talk, answers);
  if (!said) {
    // Nobody is asked the same again for words that the teacher doesn't know.
    return /\p{L}.* /u.test(talk.heard.text) ? ask(talk, [[cannotSay[talk.language], '', '']]) : undefined;
  }
  if (!answers.length && (manners.test(said) || (!pending && !isVague && said.length < shortest)))
    return undefined;
  const reply = goOn(talk, said, isVague);
  return { ...reply, lines: [...(shown ? [shown] : []), ...answers, ...reply.lines] };
}

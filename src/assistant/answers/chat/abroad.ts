/** Whoever tells something in French or English hears how it is said, and is answered all the same. */
import { isRecord } from '@/lib/device/storage';
import { bare, hasChinese, plain } from '@/lib/text';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { asksSomething } from '../facts';
import { type Entry, findForeign } from '../reading/dictionary';
import { asFarAsKnown } from '../reading/phrases';
import { foreignDontKnow } from '../reading/short';
import type { Line, Reply, Talk } from '../talk';
import { wordsOf } from '../translate/words';
import { answerAboutWord } from '../words/answer';
import { chat } from '.';
import { ask } from './next';

/** Better said by the learner. */
const manners = /^(?:你好|您好|谢谢|不客气|再见|对不起|请……)[！。]?$/;
/** Without a question that waits, a word is asked for and not told. */
const shortest = 5;
/** More would be a list to learn. */
const mostWords = 3;

const vague =
  /^(?:mais|tout|toute|tous|chose|fois|plus|dans|pres|sous|chez|entre|pour|petite?|grande?|bien|avec|beaucoup|surtout|thing|time|very|much|have|with|from|like|love|some|near|suis|sont|the|and|are|was|has|had|you|not|all|les|des|une|est|que|qui|sur|par|ils|elle|mes|mon|ton|son|nos|pas|our|his|her|its|out|get)s?$/;

/** The things in a sentence that can't be put into Chinese whole. */
const wordsIn = ({ heard: { text }, language }: Talk): Entry[] =>
  wordsOf(text, language)
    .filter((word) => plain(word).length > 2 && !vague.test(plain(word)))
    .flatMap((word) => {
      const things = findForeign(word, language).filter(
        ({ classes, level }) => /名/.test(classes) && level <= 6,
      );
      return things.toSorted((one, other) => one.level - other.level).slice(0, 1);
    })
    .slice(0, mostWords);

/** How it is said, as far as the teacher can tell, and what she goes on with. */
function inItsChinese(talk: Talk): { said: string; shown: Line; isVague?: true } | undefined {
  const { said, isWhole } = asFarAsKnown(talk.heard.text, talk.language);
  if (said)
    return { said, shown: [`${isWhole ? '中文说' : '中文可以说'}：${said}（${pinyinOf(said, 6)}）`, '', ''] };
  const words = wordsIn(talk);
  if (!words.length) return undefined;
  const list = words.map(({ text, pinyin }) => `${text}（${pinyin}）`).join('、');
  return {
    said: words.map(({ text }) => text).join('、'),
    isVague: true,
    shown: [`这些词有用：${list}`, 'Voici des mots pour le dire.', 'Here are words to say it with.'],
  };
}

/** An exercise that is open waits for its answer. */
const isChatting = ({ memory: { pending } }: Talk) =>
  !pending || /^(?:chat|hello|chosen)$/.test(pending.subject);

/** What the teacher says to something that was told, in whatever way. */
function goOn(talk: Talk, zh: string, isVague = false): Reply {
  const pending = talk.memory.pending?.state;
  // Nobody is asked the same again who has told it in their own words.
  const state = isVague && isRecord(pending) ? { ...pending, again: true } : pending;
  const spoken: Talk = { ...talk, heard: { ...talk.heard, zh } };
  return (isRecord(state) && chat.hear!(spoken, state)) || chat.open(spoken);
}

const withQuestion =
  /^([\p{Script=Han}，、。！\d ]{3,}[.!,; ]*|.{5,}[.!] )((?:et |and |mais |but )?(?:comment|how|what|que veut dire|qu['’]est-ce|c['’]est quoi)\b.+)$/iu;

/** 他在学校工作。 « Comment dit-on professeur ? »: the word first, and then the talk. */
export function answerBoth(talk: Talk): Reply | undefined {
  const [, told = '', question = ''] = talk.heard.text.match(withQuestion) ?? [];
  if (!told || !isChatting(talk)) return undefined;
  const word = answerAboutWord({
    ...talk,
    heard: { text: question, zh: '', fromPinyin: false },
    memory: { ...talk.memory, pending: talk.memory.pending ?? { subject: 'chat', state: {} }, strayed: true },
  });
  if (!word) return undefined;
  const zh = hasChinese(told) ? told.trim() : asFarAsKnown(told, talk.language).said;
  if (!zh) return undefined;
  const reply = goOn(talk, zh);
  return { ...reply, lines: [word.lines[0]!, ...reply.lines] };
}

const cannotSay = {
  fr: 'Je ne sais pas encore le dire en chinois. Continuons :',
  en: 'I can’t put that into Chinese yet. Let’s go on:',
};

export function answerAbroad(talk: Talk): Reply | undefined {
  const { pending } = talk.memory;
  if (!isChatting(talk) || foreignDontKnow.test(talk.heard.text)) return undefined;
  const { said, shown, isVague } = inItsChinese(talk) ?? {};
  // Nobody is asked the same again for words that the teacher doesn't know.
  if (!said && !asksSomething(talk.heard) && /\p{L}.* /u.test(talk.heard.text))
    return ask(talk, [[cannotSay[talk.language], '', '']]);
  if (!said || manners.test(said) || (!pending && !isVague && said.length < shortest)) return undefined;
  const reply = goOn(talk, said, isVague);
  // A name is the same in any language.
  return bare(said) === bare(talk.heard.text) ? reply : { ...reply, lines: [shown!, ...reply.lines] };
}

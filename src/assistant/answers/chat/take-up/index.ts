/** Takes up what a learner has told: says it back in right Chinese, and asks what follows from it. */
import type { Language } from '@/lib/locale';
import { simple } from '@/lib/text';
import { likeness, placeOf } from '../../likeness';
import { hear } from '../../reading/hear';
import { inChinese } from '../../reading/phrases';
import { foreignDontKnow } from '../../reading/short';
import { any, type Foreign, type Line, type Talk } from '../../talk';
import { hurts } from '../choose';
import type { Said } from '../said';
import { clausesAbroad, isOfMany } from './abroad';
import { type About, type Clause, clausesOf } from './clause';
import { sayBack } from './say-back';
import { asksTheSame, factsOf, isFact, isTold } from './told';
import { fromYourSide, whole } from './whole';
import { type Found, find, named, suits } from './written';

export type TakenUp = {
  /** A word of hers on it, or what was said, from her side. */
  says?: Line;
  asks?: Line;
  /** The learner's own, where it was told. */
  name?: string;
  /** Whose age or name was told. */
  facts: string[];
  /** Whether a question has its answer already. */
  tells(question: string): boolean;
};

/** Tears of joy call for no comfort, nor do those over chillies. */
const touched =
  /感人|感动|激动|高兴|开心|辣|洋葱|\b(?:spicy|onions?|epicee?s?|piquante?s?|oignons?|touching|moving|joy|happy|laugh\w*|emouvant\w*|touchant\w*|joie|rire?|heureu\w+)\b/;
const tears = /哭|\b(?:cry(?:ing)?|cried|pleur\w*)\b/g;
/** 我叫Léa, or 我是Pete */
const introduction = /^我(?:叫|是)(\p{Lu}[\p{Script=Latin}'’-]*(?: \p{Lu}[\p{Script=Latin}'’-]*)?)$/u;
const greeting = (name: string): Line => [
  `${name}，很高兴认识你！`,
  `${name}, ravie de te rencontrer !`,
  `${name}, lovely to meet you!`,
];
const comforting: Line[] = [
  ['这真不容易。', 'Ce n’est pas facile.', 'That isn’t easy.'],
  ['我陪你，慢慢说。', 'Je suis là, prends ton temps.', 'I’m here. Take your time.'],
];
/** 我说过了 */
const repeated =
  /我(?:刚才?|已经|都)?(?:告诉你?|说)过?了(?=[，。！]|$)|\b(?:i (?:just |already |did )?(?:told you|said (?:so|that|it))|like i said|as i said)\b|\b(?:je (?:viens de |te |vous |vous l'ai |te l'ai |l'ai )*(?:le |deja )*(?:dit|dire)|comme je (?:disais|l'ai dit))\b/;
const forgotten: Line = ['对不起，你说过了！', 'Pardon, tu l’avais dit !', 'Sorry, you did say so!'];
const never: Line = ['没关系！', 'Pas grave !', 'Never mind!'];
const laughing: Line = ['哈哈！', 'Haha !', 'Haha!'];
const short: Line[] = [
  ['是吗！', 'Ah oui !', 'Oh, really!'],
  ['这样啊！', 'Ah, d’accord !', 'Oh, I see!'],
  ['我明白了。', 'Je comprends.', 'I see.'],
];

/** Where nothing was written for its words. */
const more: Record<string, Line> = {
  不: ['为什么？', 'Pourquoi ?', 'Why’s that?'],
  要: ['为什么？', 'Pourquoi ?', 'Why’s that?'],
  了: ['然后呢？', 'Et ensuite ?', 'And then?'],
};
function askMore({ isNot, time, about, tells }: Clause, isNew: (line: Line) => boolean): Line | undefined {
  const line =
    /^(?:me|others?)$/.test(about.who) && !tells.has('reason') ? more[isNot ? '不' : time] : undefined;
  return line && isNew(line) ? line : undefined;
}

/** What is told in French or English is read as Chinese where it can be put so, or else word by word. */
function readAll(said: Said[], asked: string, before: About): Clause[] {
  const chinese = said.map(({ text, language }) =>
    language === 'zh' ? text : inChinese(text, language)?.replace(/^$/, ''),
  );
  if (chinese.every(Boolean)) return clausesOf(whole(chinese.join('。'), asked), before);
  let about = before;
  // “My exam is on Friday, wo hen jinzhang” is in two languages.
  const parts = said.flatMap(({ text, language }, i) =>
    chinese[i]
      ? { text: chinese[i], language: 'zh' }
      : text.split(/[,;，；]+/).map((part) => partOf(part, language)),
  );
  return parts.flatMap(({ text, language }, i) => {
    const clauses =
      language === 'zh' ? clausesOf(text, about, i === 0) : clausesAbroad(text, language as Foreign, about);
    about = clauses.at(-1)?.about ?? about;
    return clauses.map((one) => ({ ...one, sentence: one.sentence + i }));
  });
}

function partOf(text: string, language: Language) {
  const zh = hear(text.trim(), language).zh || inChinese(text, language as Foreign);
  return zh ? { text: zh, language: 'zh' } : { text, language };
}

/** Questions that are so like one another ask the same. */
const same = 0.8;
const justAsked = 6;

/** `asked` is the question that was answered, `isBeside` whether the message has one of its own. */
export function takeUp(said: Said[], talk: Talk, asked = '', isBeside = false): TakenUp {
  const pronoun = /你/.test(asked) ? undefined : asked.match(/[他她它]/)?.[0];
  const about: About = pronoun ? { who: 'other', pronoun: pronoun as '他' } : { who: 'me' };
  const isMany = said.some(({ text, language }) => language !== 'zh' && isOfMany(text));
  const all = readAll(said, asked, about).map(
    (one): Clause =>
      isMany && one.about.who === 'other' ? { ...one, about: { who: 'others' }, isOfMany: true } : one,
  );
  // What hurts counts more than all else that is told.
  const isTouched = all.some(({ text }) => touched.test(text));
  const hurtful = talk.laughs
    ? []
    : all.filter(({ text }) => hurts(isTouched ? text.replace(tears, '') : text));
  const clauses = hurtful.length ? hurtful : all;
  const { seen, said: before = [] } = talk.memory;
  const told = [...all, ...clausesOf(before.join('。'), { who: 'me' })];
  const lately = seen.flatMap((key) => key.match(/^chat:(.+)/)?.[1] ?? []).slice(-justAsked);
  const places = [asked, ...lately].map((zh) => placeOf(zh, 'zh'));
  const isNew = ([zh]: Line) =>
    !seen.includes(`chat:${zh}`) &&
    !seen.includes(`said:${zh}`) &&
    !places.some((place) => likeness(place, placeOf(zh, 'zh')) > same);
  const fitting = (kind: 'says' | 'asks', found: Found[]) =>
    found.flatMap(({ entry, clause }) =>
      entry[kind]
        .filter((written) => suits(written, entry, clause))
        // What was written for just this time comes first.
        .sort((a, b) => Number(!!b.mark.how) - Number(!!a.mark.how))
        .map(({ line }) => ({ line: named(line, clause.about), clause }))
        .filter(({ line }) => isNew(line)),
    );
  const tells = (zh: string) => isTold(zh, all, told) || isFact(zh, seen) || asksTheSame(zh, asked);
  const questionOn = (found: Found[]) => fitting('asks', found).find(({ line: [zh] }) => !tells(zh));
  const found = find(clauses, asked).filter(({ entry }) =>
    hurtful.length ? entry.says.length : !((talk.laughs || isTouched) && hurts(entry.words.join())),
  );
  // “Over 30 years now!” leads nowhere by itself, but what was asked does.
  const isReply = all.every(({ isChinese, namesNobody }) => !isChinese || namesNobody);
  const topic = !isReply ? [] : clausesOf(fromYourSide(asked).replace(/吗?？$/, ''), about);
  const question = questionOn(found) ?? (hurtful.length ? undefined : questionOn(find(topic, '')));
  const isOnTopic = !!question && topic.includes(question.clause);
  const clause =
    (isOnTopic ? undefined : question?.clause) ??
    [...clauses].sort((a, b) => b.words.length - a.words.length)[0];
  const word = fitting('says', found).find((one) => !question || isOnTopic || one.clause === question.clause);
  // 在加拿大 may be the husband who was just spoken of, or the learner.
  const isOfEither =
    (/你/.test(asked) && /[他她它](?!们)/.test(asked)) ||
    (/^在/.test(clause?.text ?? '') &&
      clausesOf(before.at(-1) ?? '', { who: 'me' }).some(({ about }) => about.who === 'other'));
  const isLost = said.some(({ text }) => /不知道(?=[。！，]|$)/.test(text) || foreignDontKnow.test(text));
  const isMine = hurtful.some(({ about: { who } }) => who === 'me');
  const own = hurtful.length
    ? isMine
      ? any(comforting, talk)
      : comforting[0]
    : isLost && clauses.length < 2
      ? never
      : clause && !(isOfEither && clause.namesNobody)
        ? sayBack(clause, talk)
        : undefined;
  const isRepeated = said.some(({ text }) => repeated.test(simple(text)));
  const name = talk.memory.name
    ? undefined
    : all.flatMap(({ text }) => text.match(introduction)?.[1] ?? [])[0];
  const says = name
    ? greeting(name)
    : isRepeated
      ? forgotten
      : (word?.line ?? own ?? (question && (talk.laughs ? laughing : any(short, talk))));
  const asks =
    question?.line ?? (own && !hurtful.length && !name && !isBeside ? askMore(clause!, isNew) : undefined);
  return { says, asks, name, facts: all.flatMap(factsOf), tells };
}

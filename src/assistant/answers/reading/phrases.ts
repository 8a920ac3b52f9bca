/** What learners say in their own language all the time, and how it is said in Chinese. */

import { hasChinese, plain } from '@/lib/text';
import type { Foreign } from '../talk';
import { sentence, thingInChinese, wordsInChinese } from '../translate';
import { countIn } from '../translate/numbers';
import { findForeign, findSentence } from './dictionary';
import { inPhrasebook, isInPhrasebook } from './phrasebook';

/** French and English forms, without accents; what is caught goes where $1 stands. */
const phrases: [RegExp, string][] = [
  [
    /^(?:bonjour|salut|coucou|bonsoir|hello|hi|hey|good (?:morning|evening|afternoon))(?: (?:there|teacher|professeur|madame|a tous))?$/,
    '你好！',
  ],
  [/^(?:mais|but) (?:ca va|i'?m (?:ok|fine))$/, '可是还好。'],
  [/^(?:ca va|comment (?:ca va|vas-tu|allez-vous)|how are you|how's it going)$/, '你好吗？'],
  [
    /^(?:ca va bien|(?:oui )?je vais bien|tres bien|i'?m (?:fine|good|ok|well)|fine) (?:merci|thanks|thank you)$/,
    '我很好，谢谢！',
  ],
  [/^(?:ca va bien|je vais bien|tres bien|i'?m (?:fine|good|ok|well)|fine)$/, '我很好。'],
  [/^(?:et toi|et vous|and you|(?:what|how) about you)$/, '你呢？'],
  [/^(?:ok(?:ay)? )?(?:merci|thanks?(?: you)?)(?: (?:teacher|professeure?|madame))?$/, '谢谢！'],
  [
    /^(?:ok(?:ay)? )?(?:merci beaucoup|thanks?(?: you)? (?:(?:so|very) much|a lot))(?: (?:teacher|professeure?|madame))?$/,
    '非常感谢！',
  ],
  [/^(?:de rien|je vous en prie|you'?re welcome)$/, '不客气！'],
  [/^(?:la |the )?(?:grande muraille|great wall)(?: de chine| of china)?$/, '长城。'],
  [/^(?:au revoir|bye(?: bye)?|goodbye|see you|a bientot)$/, '再见！'],
  [/^(?:a demain|see you tomorrow)$/, '明天见！'],
  [/^(?:bonne nuit|good ?night)$/, '晚安！'],
  [/^(?:bon anniversaire|joyeux anniversaire|happy birthday)$/, '生日快乐！'],
  [/^(?:bonne annee|happy new year)$/, '新年快乐！'],
  [/^(?:bon appetit|enjoy your meal)$/, '慢慢吃！'],
  [/^(?:sante|tchin|cheers)$/, '干杯！'],
  [/^(?:oui|yes|yeah|yep)$/, '是。'],
  [/^(?:non|no|nope)$/, '不是。'],
  [/^(?:d'accord|all right|sure)$/, '好的。'],
  [/^(?:pardon|desolee?|excusez-moi|sorry|excuse me)$/, '对不起！'],
  [/^(?:s'il (?:te|vous) plait|please)$/, '请……'],
  [/^(?:je t'aime|i love you)$/, '我爱你。'],
  [/^(?:tu me manques|i miss you)$/, '我想你。'],
  [/^(?:je suis|i'?m|i am) (?:tres |very |so )?(?:fatiguee?|tired)$/, '我累了。'],
  [/^(?:je suis |i'?m |i am )?(?:un peu|a (?:bit|little)) (?:fatiguee?|tired)$/, '我有点儿累。'],
  [/^(?:j'ai faim|i'?m hungry)$/, '我饿了。'],
  [/^(?:j'ai soif|i'?m thirsty)$/, '我渴了。'],
  [/^(?:je suis malade|i'?m (?:ill|sick))$/, '我生病了。'],
  [/^(?:j'ai mal (?:a la|a l'|au) ?tete|i have a headache|my head hurts)$/, '我头疼。'],
  [/^(?:j'ai mal au ventre|i have a stomach ?ache|my stomach hurts)$/, '我肚子疼。'],
  [/^(?:je suis (?:contente?|heureu(?:x|se))|i'?m happy)$/, '我很高兴。'],
  [/^(?:je suis (?:a la )?retraitee?|je suis a la retraite|i'?m retired|i am retired)$/, '我退休了。'],
  [/^(?:c'est (?:tres )?fatigant|it'?s (?:very )?tiring)$/, '很累。'],
  [
    /^(?:(?:i live |i'?m )?(?:alone|by myself|on my own)|(?:je vis |je suis )?(?:tout |toute )?seule?)$/,
    '我一个人。',
  ],
  [/^(?:je suis occupee?|i'?m busy)$/, '我很忙。'],
  [/^(?:je m'appelle|mon nom est|my name(?: i|')s) ([\p{L} -]{1,20})$/u, '我叫$1。'],
  [/^(?:je m'appelle|mon nom est|my name(?: i|')s)$/, '我叫……'],
  [/^(?:j'aime|i like)$/, '我喜欢……'],
  [/^(?:je (?:ne )?parle pas (?:le )?chinois|i (?:don't|can't) speak chinese)$/, '我不会说中文。'],
  [/^(?:je (?:ne )?comprends pas|i don't understand)$/, '我听不懂。'],
  [/^(?:je (?:ne )?sais pas|i don't know)$/, '我不知道。'],
  [/^(?:je (?:veux|voudrais) apprendre le chinois|i want to learn chinese)$/, '我想学中文。'],
  [/^(?:ou sont les toilettes|where(?:'s| is| are) the (?:toilets?|bathroom|restroom))$/, '洗手间在哪儿？'],
  [/^(?:(?:c'est )?combien(?: ca coute)?|how much(?: is (?:it|this))?)$/, '多少钱？'],
  [/^(?:c'est trop cher|it'?s too expensive|too expensive)$/, '太贵了！'],
  [/^(?:l'addition(?: s'il vous plait)?|the bill(?: please)?)$/, '买单！'],
  [/^(?:quelle heure est-il|what time is it)$/, '现在几点？'],
  [/^(?:je suis perdue?|i'?m lost|i am lost)$/, '我迷路了。'],
  [
    /^(?:on est le combien(?: aujourd'hui)?|quel jour sommes-nous|what'?s the date(?: today)?)$/,
    '今天几号？',
  ],
  [/^(?:au secours|aidez-moi|help me)$/, '请帮帮我！'],
  [
    /^(?:(?:c'est )?quoi ton (?:nom|prenom)|quel est ton (?:nom|prenom)|ton nom|comment t'appelles-tu|comment vous appelez-vous|tu t'appelles comment|what'?s your name|what (?:should|can|do) i call you|comment je t'appelle)$/,
    '你叫什么名字？',
  ],
  [/^(?:enchantee?|nice to meet you)$/, '认识你很高兴！'],
  [/^(?:who are you|(?:mais )?t(?:u |')es qui|qui es-tu)$/, '你是谁？'],
  [/^(?:how old are you|quel age as-tu|t(?:u |')as quel age)$/, '你多大了？'],
  [
    /^(?:are you (?:an? )?(?:real|human|robot|bot|ai|person|real person|real teacher)|(?:est-ce que )?t(?:u |')es (?:un robot|une ia|humaine?|reelle|une vraie (?:personne|professeure?)))$/,
    '你是真人吗？',
  ],
  [/^(?:where are you from|d'ou viens-tu|tu viens d'ou)$/, '你是哪国人？'],
  [/^(?:where do you live|ou habites-tu|tu habites? ou|t'habites ou|you live where)$/, '你住在哪儿？'],
  [/^(?:do you (?:drink|like) coffee|tu (?:bois|aimes) (?:du |le )?cafe|bois-tu du cafe)$/, '你喝咖啡吗？'],
  [/^(?:are you married|(?:est-ce que )?tu es mariee?|es-tu mariee?)$/, '你结婚了吗？'],
  [
    /^(?:what do you do(?: for a living)?|tu fais quoi dans la vie|que fais-tu dans la vie)$/,
    '你做什么工作？',
  ],
  [/^(?:do you (?:sleep|ever sleep)|(?:est-ce que )?tu dors)$/, '你睡觉吗？'],
  [/^(?:je suis en (?:pleine )?forme|i'?m (?:in good shape|fit))$/, '我身体很好。'],
  [/^(?:bon week-?end|have a (?:nice|good) weekend)$/, '周末快乐！'],
  [/^(?:bon courage|courage|good luck|bonne chance)$/, '加油！'],
  [
    /^(?:can you |could you |tu peux |peux-tu )?(?:teach me |m'apprendre |tell me |show me |apprends-moi )?(?:how (?:to|do i|can i) introduce myself|(?:comment |a )?(?:me presenter|je me presente))$/,
    '怎么介绍自己？',
  ],
  [
    /^(?:tu viens de quelle ville|de quelle ville (?:viens-tu|tu viens)|what city are you from|which city are you from)$/,
    '你是哪里人？',
  ],
  [/^(?:i'?m an only child|je suis (?:fils|fille|enfant) unique)$/, '我没有兄弟姐妹。'],
  [/^(?:i'?m on (?:holidays?|vacation)|je suis en (?:vacances|conges?))$/, '我在放假。'],
  [
    /^(?:i work from home|je travaille (?:de la maison|a la maison|chez moi|en teletravail)|je teletravaille)$/,
    '我在家工作。',
  ],
  [/^(?:i play (?:the )?guitar|je joue de la guitare)$/, '我弹吉他。'],
  [/^(?:i play (?:the )?piano|je joue du piano)$/, '我弹钢琴。'],
  [/^(?:i'?ve never been to china|je (?:ne )?suis jamais allee? en chine)$/, '我没去过中国。'],
  [/^(?:i like (?:to cook|cooking)|j'aime (?:bien |beaucoup )?cuisiner)$/, '我喜欢做饭。'],
  [/^(?:a long time ago|il y a longtemps)$/, '很久以前。'],
  [/^(?:bonne soiree|have a (?:nice|good) evening)$/, '晚上愉快！'],
  [/^(?:bonne journee|have a (?:nice|good) day)$/, '祝你今天愉快！'],
  [/^(?:bonnes vacances|have a (?:nice|good) holiday)$/, '假期愉快！'],
  [/^(?:it'?s (?:very |so |really )?hot)$/, '很热。'],
  [/^(?:it'?s (?:very |so |really )?cold)$/, '很冷。'],
  [/^(?:what are you doing|que fais-tu|tu fais quoi)$/, '你在做什么？'],
  [
    /^(?:what(?:'s| is) your favou?rite food|what do you like to eat|qu'aimes-tu manger|tu aimes manger quoi)$/,
    '你喜欢吃什么？',
  ],
];

/** Sentences that are made from a word. */
const frames: [RegExp, string][] = [
  [/^(?:avec|with) (.+)$/, '和$1。'],
  [/^(?:no|pas d[e'’]|aucune?) ?(.+)$/, '没有$1。'],
  [/^(?:its name(?:'s| is)) (.+)$/, '它叫$1。'],
];

/**
 * The patterns have neither capitals nor accents and no flag to overlook them, so both sides meet
 * only in this form. An opener goes only if a letter follows: “Et toi, ça va ?” becomes “ca va”,
 * while “Et toi ?” stays “et toi” and can still be 你呢？ Curly apostrophes are made straight before
 * the other signs turn into blanks, or “j’ai” would fall apart. Digits turn into blanks as well.
 */
const bareForeign = (text: string) =>
  plain(text)
    .replace(/^(?:et toi|et vous|and you|alors|so|dis|tell me)\b[, ]*(?=[a-z])/, '')
    .replace(/[‘’´`]/g, "'")
    .replace(/[^\p{L}' -]+/gu, ' ')
    .replace(/\s+/g, ' ')
    .trim();

/** What is said first, whatever follows. */
const greetings: [RegExp, string][] = [
  [
    /^(?:bonjour|salut|coucou|saluu+t+|bonsoir|hello|hi|hey|allo|good (?:morning|evening|afternoon))(?: (?:madame|there|everyone|a tous|teacher))?[,! ]+(?=\p{L})/iu,
    '你好！',
  ],
  [/^(?:thanks|thank you|merci)(?: (?:so much|beaucoup))?[,!.]+ ?(?=\p{L})/iu, '谢谢！'],
  [/^(?:i'?m sorry|sorry|pardon|d[ée]sol[ée]e?|excuse me|excusez-moi)[,! ]+(?=\p{L})/iu, '对不起，'],
];
/** What only leads to the next thing. */
const lead =
  /^(?:(?:non|oui|no|nope|yes|yeah|yep|well|ok|okay|oh|ah|ben|bah|alors|eh bien)\b[ ,!]+)+(?=\p{L})/iu;

/** The Chinese for a French or English text, where all of it is known. */
export function inChinese(text: string, language: Foreign): string | undefined {
  // Both values are needed: the text can hold a greeting or some sentences even when the rest
  // stayed unknown.
  const { said, isWhole } = asFarAsKnown(text, language);
  // All or nothing. After “Hello, …” with an unknown rest, 你好！ is there already, but it is dropped
  // here; whoever can use a part calls asFarAsKnown instead.
  return isWhole ? said : undefined;
}

/** « 6h30 » is 六点半. */
function timeIn(text: string): string | undefined {
  // The pattern is tied to both ends, so the text must be a time and nothing more. The empty array
  // stands in for a failed match, and the defaults then make hour and minutes empty strings, as
  // they do for minutes left out in “7h”. A part of the day such as « du soir » is accepted but
  // not caught, so it leaves no trace in the answer.
  const [, hour = '', minutes = ''] =
    text
      .trim()
      .match(
        /^(?:à |at |about |vers )?(\d{1,2}) ?(?:h|:|heures?) ?(\d{2})?(?: ?(?:du matin|du soir|am))?[.! ]*$/i,
      ) ?? [];
  // The hour is put into Chinese first, because without it there is nothing to build on.
  const at = countIn(hour);
  // Two digits can be as much as 99, so the range is checked here: 24 still passes, 25 doesn't.
  // Giving nothing lets the caller go on to read the text as words.
  if (!at || Number(hour) > 24) return undefined;
  // Three cases: “30” is 半; minutes that count as zero, whether “00” or left out, add nothing, so
  // « 7h00 » is 七点; others, such as “15”, are put into Chinese and followed by 分.
  return `${at}点${minutes === '30' ? '半' : Number(minutes) ? `${countIn(minutes)}分` : ''}`;
}

/** The Chinese for those sentences of a text that are known, each as a whole. */
export function asFarAsKnown(text: string, language: Foreign): { said: string; isWhole: boolean } {
  // The time comes first because the phrase patterns never see digits: « 6h30 » would reach them
  // as a bare “h”. The whole text is tried before it is cut up, so that a phrase with a greeting
  // or thanks inside it is found as one.
  const known = timeIn(text) ?? one(text, language);
  // A hit on the whole text leaves nothing over, so no cutting is needed.
  if (known) return { said: known, isWhole: true };
  const [greeting, hello] = greetings.find(([pattern]) => pattern.test(text)) ?? [/^/, ''];
  // A sign or a blank must stand before the thanks, so a text that is only “Merci” isn't taken for
  // an ending. The pattern has no g flag and keeps no position, so it can be used for cutting and
  // be tested again at the end.
  const thanks = /[,.! ]+(?:thanks|thank you|merci)(?: (?:so much|beaucoup))?[!. ]*$/i;
  const parts = text
    .replace(greeting, '')
    .replace(thanks, '')
    .split(/(?<=[.!?…])\s+/)
    .filter((part) => /[\p{L}\d]/u.test(part));
  // Several sentences, or a greeting taken off, make each piece a part, and one() then doesn't go
  // word by word. Thanks taken off the end don't count for this.
  const isPart = parts.length > 1 || !!hello;
  // Each part is tried as it stands first, since “ok merci” is a phrase with its lead, and only
  // then without it: « Oui, je suis fatigué » gives 我累了。 and the « oui » is left out. An unknown
  // part gives an empty array, which flatMap drops, so found becomes shorter than parts.
  const found = parts.flatMap(
    (part) => one(part, language, isPart) ?? one(part.replace(lead, ''), language, isPart) ?? [],
  );
  // A piece without a closing sign gets 。 so that the sentences don't run together: 猫 becomes 猫。
  // but 谢谢！ stays. The text is whole only if no part was lost; the check for more than zero keeps
  // a text with no parts at all from passing as known.
  return {
    said:
      hello +
      found.map((one) => one.replace(/(?<![。！？…])$/, '。')).join('') +
      (thanks.test(text) ? '谢谢！' : ''),
    isWhole: found.length > 0 && found.length === parts.length,
  };
}

/** A phrase, a sentence or a word. */
function one(text: string, language: Foreign, isPart = false): string | undefined {
  // From the strictest to the loosest: fixed phrases and dictionary, then a built sentence, then
  // the phrasebook, which here also accepts the same telling words in another order, and last word
  // by word. Moving a loose step up would let a rough likeness win over an exact reading.
  const said =
    phraseInChinese(text, language) ??
    sentence(text, language) ??
    inPhrasebook(text, language) ??
    // “Sorry, wrong number” has no words to be taken one by one.
    (isPart ? undefined : wordsInChinese(text, language));
  // “Aye!” is no name.
  return said && !hasChinese(said) && /[.!?…]\s*$/.test(text) ? undefined : said;
}

/** « Ça va » is more than its words. */
export const isPhrase = (text: string): boolean =>
  phrases.some(([pattern]) => pattern.test(bareForeign(text)));

/** What people say as it is, or with one word of their own. */
export function phraseInChinese(text: string, language: Foreign): string | undefined {
  // This form is only for matching. The text itself is kept, because names and things are cut from
  // it further down.
  const said = bareForeign(text);
  // The first pattern that fits wins, so order matters wherever two could match the same words.
  for (const [pattern, chinese] of phrases) {
    // Only a pattern with a group catches something; for the others found[1] is undefined, and so
    // is the name.
    const found = said.match(pattern);
    if (!found) continue;
    // The name as it was written, with its capitals and accents.
    const name =
      found[1] &&
      text
        .trim()
        .replace(/[,;:.!? ]+$/, '')
        .slice(-found[1].length);
    // The name is cut from the end by its length, which is right only if both forms end alike. “Je
    // m'appelle Zoé.” catches “zoe”, and the last three letters give “Zoé”, so the answer is
    // 我叫Zoé。 With an emoji behind the name, the cut would hit the emoji instead; the comparison
    // fails and the pattern is passed over.
    if (name && plain(name) !== found[1]) continue;
    // Here $1 is searched for as plain text, not as a group. A phrase without it comes back
    // unchanged.
    return chinese.replace('$1', name ?? '');
  }
  // A blank inside the text decides. A single word skips the exact phrasebook, isn't looked up if
  // it ends like a statement, and never gets 吗: “cat?” asks for the word, while a longer question
  // turns a found 他很忙。 into 他很忙吗？
  const isWord = !text.trim().includes(' ');
  // Whole wordings come before single entries: the phrasebook word for word, then a sentence of
  // the dictionary, then its first entry for the text.
  const known =
    (isWord ? undefined : isInPhrasebook(text, language)) ??
    findSentence(text, language)?.zh ??
    // “Keep.” is an answer, and asks for no word.
    (isWord && /[.!…]\s*$/.test(text) ? undefined : findForeign(text, language)[0]?.text);
  // « Il va pleuvoir demain ? » asks what others tell.
  if (known)
    return /\?\s*$/.test(text) && !isWord ? known.replace(/^(?!请)([^，]*[^吗吧])。$/, '$1吗？') : known;
  // Frames come last, so that something known as a whole that begins with “no” or “with” is not
  // taken apart.
  for (const [pattern, frame] of frames) {
    const named = said.match(pattern)?.[1];
    if (!named) continue;
    // The thing is cut from the text as it was written, by the length of what was caught, so that
    // it keeps its capitals and accents for the lookup.
    const own = text
      .trim()
      .replace(/[,;:.!? ]+$/, '')
      .slice(-named.length);
    // “No, not a cat” leaves “not a cat” after the first word. A second denial is no thing that
    // somebody lacks, so 没有 must not be put before it.
    const word = /^(?:no|not|non|pas)\b/i.test(own) ? undefined : thingInChinese(own, language);
    // With 猫 for the thing, “no cats” becomes 没有猫。 If the thing is unknown, the next frame gets
    // its turn.
    if (word) return frame.replace('$1', word);
  }
  // It must be undefined and not an empty string, because one() goes on to its next way only then.
  return undefined;
}

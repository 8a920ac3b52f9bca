/** Answers what learners ask about the language: any time, about any word, and about what was just said. */
import { bare, hasChinese, plain } from '@/lib/text';
import type { Sentence } from '@/syllabus/base';
import { cut, isChinese } from '@/syllabus/base/cut';
import { pinyinOf } from '@/syllabus/base/pinyin';
import { syllablesOf } from '@/syllabus/syllables';
import { explainLast, withPinyin } from '../asides';
import { wordByWord } from '../break-down';
import { besides, rightOrNot } from '../chat/check';
import { find } from '../chat/find';
import { questionNamed, talks } from '../chat/talks';
import { explainPoints } from '../grammar';
import { likeness, placeOf } from '../likeness';
import { correct } from '../mistakes';
import { findChinese, findForeign } from '../reading/dictionary';
import { usesOf } from '../reading/grammar';
import { hear } from '../reading/hear';
import { inChinese } from '../reading/phrases';
import { withoutNoise } from '../reading/sentences';
import type { Line, Talk } from '../talk';
import { sayInChinese } from '../words/answer';
import { card } from '../words/card';
import { askedInChinese } from './in-chinese';
import { type Note, noteOn } from './notes';
import { frameOf, type Piece, soundOf } from './pieces';
import { type Asked, asked, isSaid } from './question';

/**
 * The first slot is the one that is shown, so the explanation appears in the learner's language.
 * As the same text stands in the slot of its translation, meaningOf finds it there already and
 * doesn't add it again.
 */
const own = ({ language }: Talk, fr: string, en: string): Line => [language === 'fr' ? fr : en, fr, en];

/**
 * The first pattern that matches wins, so the one for any character has to stay last: it catches
 * the syllables without a tone mark.
 */
const tones: [RegExp, string, string][] = [
  [/[āēīōūǖ]/, 'premier ton, haut et plat', 'first tone, high and level'],
  [/[áéíóúǘ]/, 'deuxième ton, qui monte', 'second tone, rising'],
  [/[ǎěǐǒǔǚ]/, 'troisième ton, bas', 'third tone, low'],
  [/[àèìòùǜ]/, 'quatrième ton, qui tombe', 'fourth tone, falling'],
  [/./, 'ton léger', 'light tone'],
];

/** “猫: māo (first tone, high and level)” */
function toldSound(zh: string, talk: Talk, sound = soundOf(zh, talk)): Line {
  // An empty zh means that only a sound is described, taken as one syllable. Words of one or two
  // characters are split into syllables; longer ones, or those that can't be split, are told
  // without their tones.
  const each = !zh ? [sound] : zh.length > 2 ? [] : (syllablesOf(zh, sound) ?? []);
  const told = each.map((one) => tones.find(([mark]) => mark.test(one))!);
  // Position 1 of a tone is its French name and 2 the English one. Two third tones, as in nǐ hǎo,
  // give “(third tone, low + third tone, low)”.
  const [fr, en] = [1, 2].map((at) => (told.length ? ` (${told.map((one) => one[at]).join(' + ')})` : ''));
  return zh ? own(talk, `${zh} : ${sound}${fr}`, `${zh}: ${sound}${en}`) : own(talk, sound + fr, sound + en);
}

/**
 * The explanation is in the learner's language, while the example stays Chinese and carries its
 * meaning in the other two slots.
 */
const toldNote = (note: Note, talk: Talk): Line[] => [
  own(talk, note.fr, note.en),
  [`比如：${note.example[0]}`, note.example[1], note.example[2]],
];

/** What she has said last. */
const saidLast = ({ memory: { aside, last } }: Talk): Line[] => aside ?? last?.lines ?? [];

/** The words or sentences that she has just told: « chat »是「猫」（māo）。 */
const toldLast = (talk: Talk): string[] =>
  saidLast(talk).flatMap(([zh]) =>
    [...zh.matchAll(/「(\p{Script=Han}+)」|中文可?以?说：([^（]+)（|^(\p{Script=Han}+)(?:（| ?:)/gu)].map(
      (told) => told.slice(1).find(Boolean)!,
    ),
  );

/** A whole line of hers has its meaning beside it, also some time after. */
function lineOf(zh: string, { memory: { aside = [], last, seen } }: Talk): Line | undefined {
  // The newest matching key is taken, and a prefix of word characters up to the colon is cut off
  // so that the rest can be compared with a whole reply. Lines of the last turn still go first, if
  // their French slot is filled.
  const earlier = seen.findLast((key) => key.includes(zh))?.replace(/^\w+:/, '');
  const told = earlier && talks().exchanges.find(({ reply }) => reply[0] === earlier)?.reply;
  return (
    [...aside, ...(last?.lines ?? [])].find(([line, fr]) => fr && line.includes(zh)) ??
    (told || questionNamed(earlier)?.ask)
  );
}

/** So like one another are two ways to ask the same. */
const same = 0.8;
/** What was written for just this question says more than a dictionary. */
function answered({ heard: { text }, language }: Talk, { zh, written }: Piece): Line[] | undefined {
  // Only exchanges meant to be asked by the learner count, and of those above the limit the
  // closest one.
  const [best] = find({ text, language, asks: true })
    .filter(({ exchange, alike }) => exchange.to === 'asked' && alike > same)
    .sort((a, b) => b.alike - a.alike);
  const { messages = [], reply } = best?.exchange ?? {};
  // Likeness of wording isn't enough, since two questions may differ in just the word they are
  // about. One of the messages must contain that word, in characters or as it was typed.
  const isAbout =
    reply && messages.some((one) => one[language].includes(zh) || one[language].includes(written));
  return isAbout ? [[reply[language === 'fr' ? 1 : 2], reply[1], reply[2]]] : undefined;
}

const wantsMeaning =
  /\b(?:mean\w*|translat\w*|veut dire|signifie\w*|tradui\w*|sens|c'est quoi|word by word|mot a mot)\b|意思|翻译/;

/** What a word means and does. */
function explain(piece: Piece, talk: Talk): Line[] {
  // Goes from the most particular source to the most general: a note, notes on the single
  // characters, a written answer, a line already told, the dictionary card, grammar, and at last
  // word by word. An empty array means that there is nothing to tell.
  const { zh } = piece;
  const note = noteOn(zh);
  const [entry] = findChinese(zh);
  // What a question word does doesn't tell what it means.
  const isTold = !entry?.fr || entry.fr.startsWith('(') || note?.[talk.language].includes(zh);
  // The entry is sure to exist here, because isTold is true whenever it or its French meaning is
  // missing.
  const title = isTold
    ? []
    : [own(talk, `${zh} (${entry.pinyin}) : ${entry.fr}`, `${zh} (${entry.pinyin}): ${entry.en}`)];
  if (note) return [...title, ...toldNote(note, talk)];
  // A group that the dictionary lacks is explained character by character, but only if each of
  // them has a note; otherwise part of it would stay unexplained.
  const each = [...zh].map(noteOn);
  if (!entry && each.every(Boolean)) return each.flatMap((one) => toldNote(one!, talk));
  // A word out of her last lines skips the written answer, so that it is explained from those
  // lines or the dictionary instead.
  const answer = saidLast(talk).some(([one]) => one.includes(zh)) ? undefined : answered(talk, piece);
  if (answer) return answer;
  // A word of up to three characters with a meaning of its own goes on to its card, rather than
  // getting the translation of a whole sentence around it.
  const line = zh.length > 3 || !entry?.fr ? lineOf(zh, talk) : undefined;
  if (line) return [own(talk, line[1], line[2])];
  // The card is given a copy of the talk in which an empty chat is pending. The real memory isn't
  // changed by this.
  if (entry?.fr && !entry.fr.startsWith('('))
    return [
      ...card({ ...talk, memory: { ...talk.memory, pending: { subject: 'chat', state: {} } } }, entry).lines,
    ];
  const points = usesOf(zh);
  if (points.length) return explainPoints(points, talk);
  // « Et toi, 你吃什么 ? » wants no lesson.
  return wantsMeaning.test(plain(talk.heard.text)) ? wordByWord(talk, zh) : [];
}

const lettersOf = (text: string) => plain(text).replace(/[^a-z]/g, '');

/** Two words that lie so near mean the same, and those that lie so far don't. */
const [near, far] = [0.82, 0.5];

/** “So 辣 is spicy?” */
function confirmed(piece: Piece, foreign: string, talk: Talk): Line[] | undefined {
  // Tells whether the foreign text is what the piece means. The surest evidence comes first: the
  // dictionary, then a translation, then nearness of meaning. Undefined leaves the question
  // without an answer from here.
  const { language } = talk;
  const word = foreign.replace(/^(?:an?|the|to|une?|le|la|les|du|des|de|l') ?/, '').trim();
  const known = (['fr', 'en'] as const).flatMap((one) => findForeign(word, one));
  const isPinyin = !hasChinese(piece.written);
  // « Tang, c'est soupe ou sucre ? »
  const [one = '', other] = foreign.split(/ (?:ou|or) /);
  // Each choice is checked by itself and only its first line is kept. The parts no longer contain
  // the separator, so this goes just one level deep.
  if (other) {
    const lines = [one, other].flatMap((each) => confirmed(piece, each, talk)?.slice(0, 1) ?? []);
    // Once one choice is right, the lines with a no are dropped and the right one remains. If none
    // is, the word itself is explained.
    return lines.some(([zh]) => /^(?:Oui|Yes)/.test(zh))
      ? lines.filter(([zh]) => !/^(?:Non|No),/.test(zh))
      : explain(piece, talk);
  }
  // « Ma » is 妈妈, too.
  const single = (text: string) => (text[0] === text[1] ? text[0]! : text);
  // Characters must be the same, while pinyin is compared by its letters alone, which lets several
  // words of one sound match. The second sound is that of a doubled word said once.
  const same = known.find(
    ({ text, pinyin }) =>
      text === piece.zh ||
      (isPinyin &&
        [pinyin, pinyinOf(single(text), 6)].some((sound) => lettersOf(sound) === lettersOf(piece.written))),
  );
  // An empty string stands for no translation, and the correction further down then doesn't apply.
  const said = bare(inChinese(foreign, language) ?? '');
  // Gives “猫 (māo): cat”, with a space before the colon in French. Without an entry the pinyin is
  // worked out and the meaning left out.
  const tell = (zh: string): string => {
    const [entry] = findChinese(zh);
    const sign = language === 'fr' ? ' :' : ':';
    return `${zh} (${entry?.pinyin ?? pinyinOf(zh, 6)})${entry?.fr ? `${sign} ${entry[language]}` : ''}`;
  };
  const line = (start: string, zh = piece.zh): Line[] => [[start + tell(zh), '', '']];
  const yes = language === 'fr' ? 'Oui, ' : 'Yes, ';
  // “San” is three, too, where 伞 was meant.
  if (same && same.text !== piece.zh) {
    // The word that was meant is added only if she has just used it; otherwise the one of the same
    // sound is answer enough.
    const isHere = saidLast(talk).some(([zh]) => zh.includes(piece.zh));
    return [
      ...line(yes, same.text),
      ...(isHere ? line(language === 'fr' ? 'Ici, c’est ' : 'Here it’s ') : []),
    ];
  }
  if (same || said === bare(piece.zh)) return line(yes);
  // Above 0.82 nearness alone earns a yes. A no needs a value below 0.5 and a foreign word that
  // the dictionary knows. What lies between is explained without a verdict.
  const alike = likeness(placeOf(word, language), placeOf(piece.zh, 'zh'));
  if (alike > near) return line(yes);
  const answer = answered(talk, piece);
  if (answer) return answer;
  // “Three people is san ren?”
  if (isSaid(piece) && said) return [[`中文说：${said}（${pinyinOf(said, 6)}）`, '', '']];
  if (known.length && alike < far) return line(language === 'fr' ? 'Non, ' : 'No, ');
  // An unknown text of three words or more is probably no single meaning to check, so it is given
  // up; a shorter one still gets the Chinese word explained.
  return known.length || word.split(' ').length < 3 ? explain(piece, talk) : undefined;
}

/**
 * 什么时候 has to stand before 什么, or only its first half would be replaced.
 */
const asking = /什么时候|为什么|什么|哪[儿里]|谁|几|多少|怎么样?/;

/** Something one could answer to her last question, or how the answer begins: 我周末喜欢做…… */
function hintFor({ memory: { last } }: Talk): string | undefined {
  // Takes her latest line that ends in a question and cuts off the sentences before it, or an
  // opening 对了， if there are none: 我喜欢茶。你呢？ leaves 你呢？
  const question = last?.lines.findLast(([zh]) => zh.endsWith('？'))?.[0].replace(/^.*[。！]|^对了，/g, '');
  if (last?.hint || !question) return last?.hint;
  // Turned round to the learner, 你喜欢做什么？ becomes 我喜欢做…… and 你喜欢茶吗？ becomes 我喜欢茶。 A hint written
  // for the very question goes before both.
  const own = question.replace(/[您你]/g, '我').replace('？', '');
  return (
    questionNamed(question)?.hint ?? (asking.test(own) ? own.replace(asking, '……') : own.replace(/吗$/, '。'))
  );
}

/**
 * before and after are the neighbouring sentences of the same message. Undefined and an empty
 * array both mean that there is no answer, and the caller treats them alike.
 */
function linesFor(question: Asked, talk: Talk, before: string[], after: string[]): Line[] | undefined {
  switch (question.about) {
    case 'right': {
      const { pieces } = question;
      const known = pieces[0] && answered(talk, pieces[0]);
      // « 他高 ou 他很高 ? » asks about 很.
      const [one, other] = pieces.map(({ zh }) => zh);
      // The difference is explained only if there is nothing to correct in either sentence; a
      // mistake has to be dealt with first.
      const more = other && !pieces.some(({ zh }) => correct(zh)) && differenceOf(one!, other);
      if (!known && more) return toldNote(more, talk);
      // The neighbouring sentences are joined to the text again, as the sentence to be judged may
      // stand beside the question and not in it.
      return (
        known ??
        rightOrNot(
          pieces.map(({ zh }) => zh),
          { ...talk, heard: { ...talk.heard, text: [...before, talk.heard.text, ...after].join(' ') } },
          besides(before, after, talk),
        )
      );
    }
    case 'attempt': {
      const tried = besides([], after, talk);
      return tried ? rightOrNot([tried], talk) : undefined;
    }
    case 'sound': {
      // If no word is named, the first one she has just told is meant. Without that, all of her
      // last lines are repeated with pinyin.
      const pieces = question.pieces.length
        ? question.pieces.map(({ zh }) => zh)
        : toldLast(talk).slice(0, 1);
      // “The difference between shì and shí?”
      const written = [...new Set(question.pieces.map((piece) => piece.written))];
      const isHere = saidLast(talk).some(([line]) => line.includes(pieces[0]!));
      // Two spellings of one word, such as shì and shí, are compared as mere sounds. If she has
      // just used the word, it is told with its own sound instead.
      if (written.length > 1 && pieces.every((zh) => zh === pieces[0]) && !isHere)
        return written.map((sound) => toldSound('', talk, sound));
      if (pieces[0]) return [...new Set(pieces)].map((zh) => toldSound(zh!, talk));
      return saidLast(talk).map(([zh, fr, en]): Line => [withPinyin(zh), fr, en]);
    }
    case 'writing': {
      const zh = question.pieces[0]?.zh ?? toldLast(talk)[0];
      return zh
        ? [
            own(
              talk,
              `En caractères : ${zh} (${soundOf(zh, talk)})`,
              `In characters: ${zh} (${soundOf(zh, talk)})`,
            ),
          ]
        : undefined;
    }
    case 'words': {
      if (question.pieces.length) return question.pieces.flatMap((piece) => explain(piece, talk));
      // Several words that she told are explained one by one; a single one or none is left to the
      // explanation of her last lines.
      const told = toldLast(talk).map((zh): Piece => ({ zh, written: zh }));
      return told.length > 1 ? told.flatMap((piece) => explain(piece, talk)) : explainLast(talk).lines;
    }
    case 'place': {
      const line = toldLast(talk)[0] ?? saidLast(talk).find(([zh]) => hasChinese(zh))?.[0] ?? '';
      if (question.at === undefined) return wordByWord(talk, line);
      // Punctuation is taken out before counting, and the position counts words as cut divides
      // them, not characters. Beyond the end there is no word and so no answer.
      const word = cut(line, 6)
        .filter(({ text }) => isChinese(text))
        .at(question.at)?.text;
      if (!word) return undefined;
      return question.isSound ? [toldSound(word, talk)] : explain({ zh: word, written: word }, talk);
    }
    case 'example':
      return (
        question.pieces.length ? question.pieces.map(({ zh }) => zh) : toldLast(talk).slice(0, 1)
      ).flatMap((zh) => {
        // The example of the note goes first and sentences of the dictionary fill up, to no more
        // than two for each word.
        const { example } = noteOn(zh) ?? {};
        return [...(example ? [example] : []), ...(findChinese(zh)[0]?.sentences ?? []).map(lineFrom)].slice(
          0,
          2,
        );
      });
    case 'reason': {
      // After a correction, the line that follows 可以说： is the reason. Otherwise it is the last
      // reason kept in memory, which may be some turns old.
      const { why } = talk.memory;
      const lines = saidLast(talk);
      const mended = lines.findIndex(([zh]) => zh.startsWith('可以说：'));
      if (mended >= 0 && lines[mended + 1]) return [lines[mended + 1]!];
      return why && [own(talk, why.fr, why.en)];
    }
    case 'opposite':
    case 'unclear': {
      const { zh } = question.piece;
      // 大 finds 小 and 小 finds 大. For an unclear question this is false, and the search for a
      // written answer follows.
      const other =
        question.about === 'opposite' &&
        opposites.find((pair) => pair.includes(zh))?.find((one) => one !== zh);
      if (other) return explain({ zh: other, written: other }, talk);
      const known = answered(talk, question.piece);
      if (known) return known;
      return [
        own(
          talk,
          `Ça, je ne le sais pas. Je peux te dire ce que ${zh} veut dire, comment il se prononce et où il se place.`,
          `That I don’t know. I can tell you what ${zh} means, how it’s pronounced and where it goes.`,
        ),
      ];
    }
    case 'chinese':
      return sayInChinese(talk, question.word).lines;
    case 'supposed':
      return confirmed(question.piece, question.foreign, talk);
    case 'which': {
      const { pieces, foreign } = question;
      const known = answered(talk, pieces[0]!);
      if (known) return known;
      const lies = ({ zh }: Piece) => likeness(placeOf(foreign, talk.language), placeOf(zh, 'zh'));
      // Only the candidate nearest to the foreign word is checked. toSorted works on a copy, so
      // the pieces keep their order.
      const [best] = pieces.toSorted((a, b) => lies(b) - lies(a));
      return confirmed(best!, foreign, talk);
    }
    case 'grammar':
      return toldNote(question.note, talk);
    case 'line': {
      const line = lineOf(question.piece.zh, talk);
      return line ? [own(talk, line[1], line[2])] : explain(question.piece, talk);
    }
    case 'last': {
      // “Ta hen hao kan. Does that mean he's handsome?”
      const told = question.how === 'meaning' ? besides(before, [], talk) : undefined;
      // The sentence before is explained only if it is no question itself and the one asking holds
      // no Chinese.
      if (told && !/[？?]$/.test(told) && !talk.heard.zh) return explain({ zh: told, written: told }, talk);
      if (question.how === 'meaning') return explainLast(talk).lines;
      if (question.how === 'again') return saidLast(talk);
      if (question.how === 'slowly')
        return saidLast(talk).map(([zh, fr, en]): Line => [withPinyin(zh), fr, en]);
      // « Mon voisin m'a écrit. Je réponds quoi ? » is about somebody else.
      const hint = before.length ? undefined : hintFor(talk);
      return hint ? [[`你可以说：${hint}（${pinyinOf(hint, 6)}）`, '', '']] : undefined;
    }
  }
}

/** What beginners ask for. */
const opposites =
  '大小 多少 好坏 冷热 新旧 快慢 高矮 长短 远近 早晚 来去 左右 上下 前后 里外 开关 胖瘦 黑白 难容易 对错 买卖 男女 轻重 老年轻 贵便宜 忙有空儿 喜欢讨厌 干净脏 安静吵 高兴难过'
    .split(' ')
    .map((pair) => cut(pair, 6).map(({ text }) => text));

/** The word of grammar by which two sentences differ. */
function differenceOf(one: string, other: string): Note | undefined {
  // 他高 and 他很高 leave 很. Characters are compared wherever they stand, so a mere change of order
  // leaves nothing and gives no note.
  const [short, long] = [one, other].toSorted((a, b) => a.length - b.length);
  const more = [...long!].filter((sign) => !short!.includes(sign)).join('');
  return more ? noteOn(more) : undefined;
}

const lineFrom = ({ zh, fr, en }: Sentence): Line => [zh, fr, en];

/** The answer to one of the sentences of a message; those around it tell what “that” means. */
export function aboutLanguage(talk: Talk, before: string[] = [], after: string[] = []): Line[] | undefined {
  const { text, zh } = talk.heard;
  // “Right?” is more than noise.
  const said = [withoutNoise(text), text].find((one) => /\p{L}/u.test(one)) ?? '';
  // The Chinese patterns are tried only if the general ones found nothing and there is Chinese to
  // read.
  const question = asked(said, talk) ?? (zh ? askedInChinese(zh) : undefined);
  // 这个字怎么读？“猫” and “She's called 岚溪. What does it mean?”
  if (question && 'pieces' in question && !question.pieces.length && question.about !== 'right') {
    // What the learner wrote before in another language counts only if she has told no word since;
    // otherwise “it” means hers.
    const earlier = toldLast(talk).length ? undefined : talk.memory.abroad;
    const abroad = [before.at(-1), earlier].filter((one) => one && !hear(one, talk.language).zh);
    // The sentence after the question is tried first, then the one before, then the earlier
    // message. From each comes its last piece, and the first of these is used.
    const around = [...after.slice(0, 1), ...abroad];
    const [shown] = around.flatMap((one) => frameOf(one!, talk).pieces.slice(-1));
    // Added to the question itself, so that linesFor takes it as named and doesn't turn to her
    // last lines.
    if (shown) question.pieces.push(shown);
  }
  const lines = question && linesFor(question, talk, before, after);
  return lines?.length ? lines : undefined;
}

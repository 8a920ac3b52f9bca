/*
 * Makes questions that mix two or three members of a word group with three words from other
 * groups. Each member found in the given words leads one question, while its companions and the
 * strangers come from the words that isKnown accepts. The draws are all keyed by the question's
 * id, and the choices are settled before a reader is known, so every wording has the same letters.
 */
import { diceFor, shuffled } from '@/lib/chance';
import { meaningsOfLevel, type Word } from '../base';
import { levels } from '../base/official';
import { type GroupGenerator, meaningFor, stemFor, untold, type Wording } from './item';

/** Two or three words that belong to a group, among others that surely don't. */
export const commonMultiSelect: GroupGenerator = ({ words, groups, level, isKnown }) => {
  const texts = new Set(words.map(({ text }) => text));
  const met = new Map<string, Word>();
  for (const word of levels.slice(0, level).flatMap(meaningsOfLevel)) {
    // Only the brackets go, not what they enclose: 有（一）点儿 is filed as 有一点儿.
    const text = word.text.replace(/[（）]/g, '');
    // Groups hold nouns: 花 is a flower there, and not to spend.
    if (!met.has(text) || word.classes.startsWith('名')) met.set(text, word);
  }
  const explain = (text: string, reader: Wording) => {
    // Each right answer needs an entry in `met`; without one, the next line would throw.
    const word = met.get(text)!;
    return `${text} ${word.pinyin} = ${meaningFor(untold(word), reader)}`;
  };
  return groups.flatMap((group) => {
    const own = group.words.filter((word) => texts.has(word));
    const known = group.words.filter(isKnown);
    // `apart` is checked from both sides, so it is enough that one of two groups names the other.
    const strangers = groups
      .filter(
        (other) => other !== group && !group.apart.includes(other.zh) && !other.apart.includes(group.zh),
      )
      .flatMap((other) => other.words.filter(isKnown));
    return own.flatMap((word, i) => {
      // The number is the place among the group's words in this pool, so another pool can give the
      // same word another id.
      const id = `l${level}g${group.zh}${i}`;
      const others = shuffled(known, diceFor('members of a group', id)).filter((other) => other !== word);
      // 足球 and 篮球 can be told from the rest without knowing either.
      const unlike = others.find((other) => ![...word].some((sign) => other.includes(sign)));
      if (!unlike) return [];
      // The unlike word comes second, so that a cut to two keeps it. With a single companion the
      // result is two words even when three are drawn, which is why the stem counts `right`.
      const right = [word, unlike, ...others.filter((other) => other !== unlike)].slice(
        0,
        diceFor('number of members', id)() < 0.5 ? 2 : 3,
      );
      const wrong = shuffled(strangers, diceFor('strangers to a group', id)).slice(0, 3);
      // With three strangers there are five or six options, which the letters A to F cover.
      if (wrong.length < 3) return [];
      const options = shuffled([...right, ...wrong], diceFor('places of answers', id)).map((content, n) => ({
        key: 'ABCDEF'[n]!,
        content,
      }));
      return (reader) => ({
        id,
        type: 'common_multi_select',
        rm: 'select_multi',
        stem: stemFor(
          {
            all: `下面哪些词属于「${group.zh}」？（多选，选 ${right.length} 个）`,
            fr: `Quels mots appartiennent à « ${group.fr} » ? (${right.length} réponses)`,
            en: `Which words belong to “${group.en}”? (${right.length} answers)`,
          },
          reader,
        ),
        materials: [
          {
            text:
              reader === 'fr' || reader === 'en' ? group.zh : `${group.zh} · ${meaningFor(group, reader)}`,
          },
        ],
        options,
        correct: options.flatMap(({ key, content }) => (right.includes(content) ? key : [])),
        analysis: { text: right.map((text) => explain(text, reader)).join(' · ') },
        sourceRef: `g${group.zh}${i}`,
        level,
        words: right,
      });
    });
  });
};

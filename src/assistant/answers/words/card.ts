/** A word with its sound, its meaning and a sentence that shows it at work. */
import type { Entry } from '../reading/dictionary';
import { type Line, openQuestion, type Reply, type Talk } from '../talk';

export const example = ({ sentences }: Entry): Line[] => {
  // A question would seem to be one for the learner.
  const isAsked = ({ zh }: Entry['sentences'][number]) => Number(zh.endsWith('？'));
  const [shortest] = sentences.toSorted((a, b) => isAsked(a) - isAsked(b) || a.zh.length - b.zh.length);
  return shortest ? [[shortest.zh, shortest.fr, shortest.en]] : [];
};

const titleOf = (entry: Entry, { language }: Talk): Line => [
  `「${entry.text}」（${entry.pinyin}）：${entry[language]}`,
  entry.fr,
  entry.en,
];

/** Shows a word, and has it used. */
export const practise = (talk: Talk, entry: Entry, title = titleOf(entry, talk)): Reply<string> => ({
  lines: [
    title,
    ...example(entry),
    [
      `你用「${entry.text}」说一句话吧。`,
      `À toi : une phrase avec ${entry.text}.`,
      `Your turn: a sentence with ${entry.text}.`,
    ],
  ],
  hint: example(entry)[0]?.[0],
  state: entry.text,
});

/** Shows a word. Whoever asks about it in the middle of something else goes on with that, others use the word. */
export function card(talk: Talk, entry: Entry, title = titleOf(entry, talk)): Reply<string> {
  const { pending } = talk.memory;
  return !pending || /^(?:words|newWords)$/.test(pending.subject)
    ? practise(talk, entry, title)
    : {
        lines: [
          title,
          ...example(entry).map(([zh, fr, en]): Line => [`比如：${zh}`, fr, en]),
          ...openQuestion(talk),
        ],
        aside: true,
      };
}

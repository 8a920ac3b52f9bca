/** The sets that are made of texts: dialogues, stories, writing. */
import { shuffled } from '@/lib/chance';
import { fetchStories, fetchTalks } from '../data';
import type { Item } from '../item';
import type { Story } from '../texts';
import { ofTypes } from './by-type';
import type { PracticeSet } from './set';
import { comprehension, type How, opening, ownText } from './story-items';
import { heardQuestion, matched, ownReply, readQuestion } from './talk-items';
import { textsFor } from './texts-for';

/** A question and its reply: chosen, heard, matched, then given by oneself. */
export const dialogues: PracticeSet = async (wanted) => {
  const { count, hears } = wanted;
  const talks = await textsFor(wanted, fetchTalks);
  const items = talks.flatMap(({ text: talk, level }): Item[] => {
    const [first = 0, second = 0, third = 0] = shuffled([...talk.keys()]);
    return [
      readQuestion(talk, first, level),
      hears ? heardQuestion(talk, second, level) : readQuestion(talk, second, level),
      matched(talk, level),
      ownReply(talk, third, level, false),
    ];
  });
  return items.slice(0, count);
};

const withQuestions = (story: Story, level: string, how: How): Item[] => [
  opening(story, level, how),
  ...story.questions.map((_, at) => comprehension(story, at, level, how)),
];

/** Short texts that are heard, with their questions. */
export const stories: PracticeSet = async (wanted) =>
  wanted.hears
    ? (await textsFor(wanted, fetchStories))
        .flatMap(({ text, level }) => withQuestions(text, level, 'heard'))
        .slice(0, wanted.count)
    : [];

/** Texts to read, with their questions, and sentences with gaps between them. */
export const reading: PracticeSet = async (wanted) => {
  const { count } = wanted;
  const texts = (await textsFor(wanted, fetchStories)).slice(0, Math.ceil(count / 10));
  const gaps = await ofTypes({ ...wanted, count }, ['read_cloze_pick']);
  const items = texts.flatMap(({ text, level }, i) => [
    ...withQuestions(text, level, 'read'),
    ...gaps.slice(i * 4, i * 4 + 4),
  ]);
  return items.length ? items.slice(0, count) : gaps;
};

/** Sentences to build, then to translate, and at last a text of one's own. */
export const writing: PracticeSet = async (wanted) => {
  const sentences = await ofTypes({ ...wanted, count: wanted.count - 1 }, [
    'order_input',
    'translate_foreign_to_cn_input',
  ]);
  const isBuilt = ({ type }: Item) => type === 'order_input';
  const [last] = await textsFor(wanted, fetchStories);
  return [
    ...sentences.filter(isBuilt),
    ...sentences.filter((item) => !isBuilt(item)),
    ...(last ? [ownText(last.text, last.level)] : []),
  ];
};

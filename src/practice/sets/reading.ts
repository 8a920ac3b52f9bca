/** The sets that are made of texts: dialogues, stories, writing. */
import { shuffled } from '@/lib/chance';
import { fetchStories, fetchTalks } from '../data';
import type { Item } from '../item';
import type { Story } from '../texts';
import { ofTypes } from './by-type';
import { isWithin, worthwhile } from './fitting';
import type { PracticeSet } from './set';
import { comprehension, type How, opening, ownText } from './story-items';
import { heardQuestion, matched, ownReply, readQuestion } from './talk-items';
import { aboutTexts } from './texts-for';

/** A question and its reply: chosen, heard, matched, then given by oneself. */
export const dialogues: PracticeSet = async (wanted) => {
  const { count, hears, met } = wanted;
  const talks = await aboutTexts(wanted, fetchTalks, (talk, level) => {
    const isKnown = isWithin(met);
    const turns = shuffled([...talk.keys()]).filter((at) => isKnown(readQuestion(talk, at, level)));
    const [first, second, third] = turns;
    const all = [
      first !== undefined && readQuestion(talk, first, level),
      second !== undefined && (hears ? heardQuestion : readQuestion)(talk, second, level),
      matched(talk, level),
      third !== undefined && ownReply(talk, third, level, false),
    ];
    return all.filter((item) => !!item);
  });
  return worthwhile(talks.flat().slice(0, count), wanted);
};

const withQuestions = (story: Story, level: string, how: How): Item[] => [
  opening(story, level, how),
  ...story.questions.map((_, at) => comprehension(story, at, level, how)),
];

/** Short texts that are heard, with their questions. */
export const stories: PracticeSet = async (wanted) =>
  wanted.hears
    ? (await aboutTexts(wanted, fetchStories, (story, level) => withQuestions(story, level, 'heard')))
        .flat()
        .slice(0, wanted.count)
    : [];

/** Texts to read, with their questions, and sentences with gaps between them. */
export const reading: PracticeSet = async (wanted) => {
  const { count } = wanted;
  const about = await aboutTexts(wanted, fetchStories, (story, level) => withQuestions(story, level, 'read'));
  const texts = about.slice(0, Math.ceil(count / 10));
  const gaps = await ofTypes({ ...wanted, count }, ['read_cloze_pick']);
  const items = texts.flatMap((text, i) => [...text, ...gaps.slice(i * 4, i * 4 + 4)]);
  return items.length ? items.slice(0, count) : gaps;
};

/** Sentences to build, then to translate, and at last a text of one's own. */
export const writing: PracticeSet = async (wanted) => {
  const sentences = await ofTypes({ ...wanted, count: wanted.count - 1 }, [
    'order_input',
    'translate_foreign_to_cn_input',
  ]);
  const isBuilt = ({ type }: Item) => type === 'order_input';
  const [last = []] = await aboutTexts(wanted, fetchStories, (story, level) => [ownText(story, level)]);
  return [...sentences.filter(isBuilt), ...sentences.filter((item) => !isBuilt(item)), ...last];
};

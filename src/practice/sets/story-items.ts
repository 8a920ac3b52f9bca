/** Items about a story: first it is read or heard, then come its questions. */
import { shuffled } from '@/lib/chance';
import type { Item } from '../item';
import type { Story, StoryQuestion } from '../texts';
import { explained, lettered } from './options';
import { say } from './texts';

export type How = 'read' | 'heard';

const base = (story: Story, level: string, how: How) => ({
  level: Number(level),
  words: [],
  sourceRef: `story-${story.id}`,
  passage: { lines: story.lines, audio: story.audio, heard: how === 'heard' },
});

export const opening = (story: Story, level: string, how: How): Item => ({
  ...base(story, level, how),
  id: `story-${story.id}-${how}`,
  type: 'read',
  rm: 'read',
  stem: how === 'heard' ? say('hearStory') : `${story.title.zh} ${story.title.meaning}`,
  materials: [],
  correct: '',
  analysis: { text: '' },
});

const asked = ({ asked }: StoryQuestion) => [{ text: asked.zh }, { text: asked.meaning }];

export const comprehension = (story: Story, at: number, level: string, how: How): Item => {
  const question = story.questions[at]!;
  const [right = '', ...wrong] = question.options;
  return {
    ...base(story, level, how),
    id: `story-${story.id}-${at}-${how}`,
    type: how === 'heard' ? 'listen_long_pick' : 'read_comprehension_pick',
    rm: 'select_one',
    stem: how === 'heard' ? say('afterHearing') : say('afterReading'),
    materials: asked(question),
    ...lettered(right, wrong),
    analysis: { text: question.why },
  };
};

/** Whether a reply to a question about the story is right. */
export const judgement = (story: Story, at: number, level: string): Item => {
  const question = story.questions[at]!;
  // Falls the same each time, so that the question can come again.
  const isTrue = (at + story.id.length) % 2 === 0;
  return {
    ...base(story, level, 'heard'),
    id: `story-${story.id}-${at}-judged`,
    type: 'listen_passage_pick',
    rm: 'true_false',
    stem: say('judgeReply'),
    materials: [{ text: question.asked.zh }, { text: `— ${question.options[isTrue ? 0 : 1]}` }],
    options: [
      { key: 'A', content: say('true') },
      { key: 'B', content: say('false') },
    ],
    correct: isTrue ? 'A' : 'B',
    analysis: { text: question.why },
  };
};

/** What a part of a story says. */
export const summary = (story: Story, at: number, level: string): Item => ({
  level: Number(level),
  words: [],
  sourceRef: `story-${story.id}`,
  id: `story-${story.id}-${at}-summary`,
  type: 'read_summary_pick',
  rm: 'select_one',
  stem: say('summary'),
  materials: [{ text: story.lines[at]!.zh }],
  ...lettered(
    story.lines[at]!.meaning,
    shuffled(story.lines.filter((_, i) => i !== at).map(({ meaning }) => meaning)).slice(0, 2),
  ),
  analysis: explained(story.lines[at]!),
});

/** The part of a story that its title is about: it has most of its characters. */
function coreOf({ title, lines }: Story) {
  const share = (zh: string) => [...new Set(title.zh)].filter((sign) => zh.includes(sign)).length;
  return lines.reduce((best, line) => (share(line.zh) > share(best.zh) ? line : best));
}

/** A text of one's own on the matter of a story, beside what the story says of it. */
export const ownText = (story: Story, level: string): Item => ({
  level: Number(level),
  words: [],
  sourceRef: `story-${story.id}`,
  id: `story-${story.id}-own`,
  type: 'write_sentence_guided',
  rm: 'open',
  stem: say('ownText'),
  materials: [{ text: story.title.zh }, { text: story.title.meaning }],
  correct: coreOf(story).zh,
  analysis: explained(coreOf(story)),
});

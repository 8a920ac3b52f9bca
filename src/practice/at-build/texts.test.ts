/*
 * Checks the written practice texts themselves rather than the code that reads them. Most tests
 * collect faults in a list and expect it to be empty, so that one run shows every faulty entry and
 * not just the first. The last two go through `storiesOf` and look at what a reader gets.
 */
import { expect, test } from 'vitest';
import { repeated } from '@/questions/at-build/giveaways';
import { checkLevel, checkTranslated } from '@/syllabus/at-build/check';
import { beyond } from '@/syllabus/base/cut';
import { readIdioms } from './idioms';
import type { Line } from './lines';
import { picturesOf, readPictures } from './pictures';
import { readStories, storiesOf } from './stories';
import { readTalks } from './talks';

/**
 * `checkLevel` reports through a callback; each report is kept with the place of the line, so that
 * it can be found in the text.
 */
function levelFaults({ place, source }: Line, level: number): string[] {
  const faults: string[] = [];
  checkLevel(source, level, (problem) => faults.push(`${place}: ${problem}`));
  return faults;
}

/**
 * With `isOfLevel` false the words may be of any level, but the translations are still checked.
 */
function faultsOf(line: Line, level: number, isOfLevel = true): string[] {
  const faults = isOfLevel ? levelFaults(line, level) : [];
  checkTranslated(line, level, (problem) => faults.push(`${line.place}: ${problem}`));
  return faults;
}

test('questions and replies stand in fours, and in words of their level', () => {
  const talks = readTalks();
  // The comparison is by identity: `readTalks` puts the question in place of a reply until it
  // meets one.
  expect(
    talks.filter(({ pairs }) => pairs.length !== 4 || pairs.some((pair) => pair.asked === pair.reply)),
  ).toEqual([]);
  expect(
    talks.flatMap(({ level, pairs }) =>
      pairs.flatMap(({ asked, reply, near }) => [
        ...faultsOf(asked, level),
        ...faultsOf(reply, level),
        ...(near ? levelFaults(near, level) : []),
      ]),
    ),
  ).toEqual([]);
});

test('no reply is found by what it shares with its question', () => {
  const told = readTalks().flatMap(({ pairs }) =>
    pairs.flatMap(({ asked, reply, near }) => {
      // A near answer is the only rival of a reply; without one, the replies of the whole talk are
      // compared, its own among them.
      const others = near ? [near] : pairs.map((pair) => pair.reply);
      const signs = repeated(
        asked.source,
        reply.source,
        others.map(({ source }) => source),
      );
      return signs.length ? `${reply.place}: ${signs.join('')}` : [];
    }),
  );
  expect(told).toEqual([]);
});

test('idioms stand once, and in their sentence', () => {
  const idioms = readIdioms();
  expect(new Set(idioms.map(({ source }) => source)).size).toBe(idioms.length);
  // The source of each sentence must hold a square bracket.
  expect(idioms.filter(({ sentence }) => !sentence.source.includes('[')).map(({ source }) => source)).toEqual(
    [],
  );
  expect(idioms.flatMap(({ sentence }) => faultsOf(sentence, 4, false))).toEqual([]);
});

test('what is said about pictures is of its level, and each has others beside it', () => {
  const lines = readPictures();
  // Pictures of levels 1 and 2 are held to level 3, so their words may go up to it.
  expect(lines.flatMap((line) => faultsOf(line, Math.max(3, line.level)))).toEqual([]);
  // Above level 3, a line must have something beyond the level before: at level 5, `beyond(source,
  // 4)` may not be empty.
  expect(lines.filter(({ level, source }) => level > 3 && !beyond(source, level - 1).length)).toEqual([]);
  expect(picturesOf(1, 'fr').filter(({ others }) => others.length < 3)).toEqual([]);
});

test('stories can be read at their level, and each question has one right answer of three', () => {
  const stories = readStories();
  // Options have no translations of their own, so only their level is checked. Each takes the
  // place of its question, which a fault then names.
  expect(
    stories.flatMap(({ level, title, lines, questions }) => [
      ...[title, ...lines, ...questions].flatMap((line) => faultsOf(line, level)),
      ...questions.flatMap((question) =>
        question.options.flatMap((source) => levelFaults({ ...question, source }, level)),
      ),
    ]),
  ).toEqual([]);
  // Equal options shrink the set, so two alike among three fail just as a missing one does.
  const isWhole = ({ options, whyFr, whyEn }: (typeof stories)[number]['questions'][number]) =>
    new Set(options).size === 3 && whyFr && whyEn;
  expect(stories.flatMap(({ questions }) => questions.filter((question) => !isWhole(question)))).toEqual([]);
});

test('no question about a story shows the marks for its reading', () => {
  const questions = storiesOf('2', 2, 'en').flatMap((story) => story.questions);
  // Makes sure that a story whose source may carry readings is there; otherwise the next line
  // could pass on an empty list.
  expect(questions.flatMap(({ options }) => options)).toContain('因为包子');
  expect(JSON.stringify(questions)).not.toMatch(/\p{Script=Han}\[/u);
});

test('a lesson’s story introduces whom only its questions name', () => {
  const opening = (id: string) => storiesOf('3', 3, 'en').find((story) => story.id === id)!.lines[0];
  expect(opening('hsk3-11')).toMatchObject({
    zh: expect.stringMatching(/^我是安娜。包子是一只猫。我感冒了/),
    meaning: expect.stringMatching(/^I’m Anna. Baozi is a cat. I/),
  });
  // The counterpart: a story is not given the introduction of Anna when it has no need of it.
  expect(opening('hsk3-24')!.zh).not.toContain('我是安娜');
});

/*
 * Turns the Chinese names in papers and the numbers of levels into texts for the screen. A section
 * or part name it doesn't know comes back unchanged, so a new kind of paper still shows a label.
 */
import type { Level } from './levels';
import { say, type Text, textOf } from './texts';

/**
 * Looked up with `Object.hasOwn`, so a name that every object inherits, such as “constructor”,
 * isn't taken for a section.
 */
const sections: Record<string, Text> = { 听力: 'secListen', 阅读: 'secRead', 书写: 'secWrite' };

/** Papers name their sections and parts in Chinese. */
export const sectionLabel = (name: string): string =>
  Object.hasOwn(sections, name) ? say(sections[name]!) : name;

/**
 * The place of the numeral in the string, plus one, is the number: 第三部分 finds 三 at index 2 and
 * gives 3. 第六部分 doesn't match and stays as it is.
 */
export function partLabel(name: string): string {
  const [, number] = name.match(/^第([一二三四五])部分$/) ?? [];
  return number ? say('partN', { n: '一二三四五'.indexOf(number) + 1 }) : name;
}

/**
 * The number picks the text, for instance `learn.hsk3Exam.level1`, and the level's own name goes
 * along as the second argument.
 */
export const levelName = ({ num, name }: Level): string => textOf(`learn.hsk3Exam.level${num}`, name);
export const levelText = ({ num, desc }: Level): string => textOf(`learn.hsk3Exam.levelDesc${num}`, desc);

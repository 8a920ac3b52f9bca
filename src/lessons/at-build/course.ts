/**
 * Reads the lessons that people write, one file each in `course/`, in the order of their names. A lesson keeps its address and
 * what learners have done in it, so a new one between `hsk2-03.txt` and `hsk2-04.txt` is `hsk2-03b.txt`. The words, their meanings and examples, and the points
 * of grammar come from the base of words; a lesson names them and brings its texts:
 *
 *     Bonjour ! | 你好！ | Hello!                        title
 *     thème | Saluer et se présenter
 *     mots | 你好 我 叫 你                                 in the order in which they are taught
 *     grammaire | g053 | Poser une question | phrase + 吗？  one line for each point, with its French title and its pattern
 *     grammaire | g087 | Donner | 给 + personne + chose | 给  and the words that a question leaves out, if its name has none
 *
 * The checker looks for the pattern in texts, to have each point explained before it is used. A sixth column may give it a
 * narrower one, or - where nothing tells the point from others.
 *
 *     # histoire | 新同学 | Une nouvelle camarade | A new classmate
 *     她叫小雪。 | Elle s’appelle Xiaoxue. | Her name is Xiaoxue.
 *     ? 小雪是老师吗？ | Xiaoxue est-elle professeure ? | Is Xiaoxue a teacher?
 *     = 不是，她是学生。 | 是，她是老师。 | 不是，她是医生。        the right answer first
 *     ! L’histoire dit 她是学生 : c’est une élève. | The story says 她是学生: she’s a pupil.
 *
 *     # dialogue | 在学校 | À l’école | At school           several may follow each other
 *     马克：你好！ | Bonjour ! | Hello!
 *
 *     # chanson | 你好歌 | La chanson du bonjour | The hello song
 *     你好，你好！ | Bonjour, bonjour ! | Hello, hello!
 *
 * A blank parts two words that would be joined and `[…]` gives a reading, as in the base. It also tells a word from one that is
 * written alike and taught before: 还[huán].
 *
 * A level begins with one lesson, `hsk4-01.txt`. Learners take what is there, and read that more lessons are to come. From then
 * on `npm run words hsk4` lists the words and points that none teaches yet; once there are none, the level goes into
 * `wholeLevels`.
 *
 * There, a further lesson takes its words and a point of grammar from the lessons that come after it, which go on using them;
 * those before it would use them too early, and those with eight have none to spare. What learners have done is kept by lesson and
 * by word, so nobody loses any of it.
 */
import { basename } from 'node:path';
import { french } from '@/lib/french';
import { shown } from '@/syllabus/base/cut';
import { filesBelow, linesOf, textOf } from '../../../build/reads.ts';

export type Place = { place: string };
export type Line = Place & { source: string; fr: string; en: string; speaker?: string };
export type Question = Line & { options: string[]; whyFr: string; whyEn: string };
export type Block = Line & { lines: Line[]; questions: Question[] };
export type Point = Place & {
  id: string;
  title: string;
  pattern: string;
  keys: string[];
  /** The pattern by which the checker knows it in texts. */
  seenAs: string;
};
export type Lesson = Place & {
  id: string;
  level: string;
  /** Its place in the level. */
  number: number;
  /** Came between two others that learners had open already. */
  isNew: boolean;
  title: Line;
  theme: string;
  words: string[];
  grammar: Point[];
  story?: Block;
  scenes: Block[];
  song?: Block;
};

export const courseFolder = 'src/lessons/course';
/** Levels whose lessons teach all their words and points of grammar. */
export const wholeLevels = ['1', '2', '3'];

export type Report = (place: string, problem: string) => void;

const wordsOf = (text: string) => text.split(' ').filter(Boolean);

type Written = Place & { columns: string[] };

/** What a lesson says of itself before its texts. */
function readHead(lesson: Lesson, { place, columns }: Written, report: Report): void {
  const [kind, second = '', title = '', pattern = '', keys = '', seenAs = pattern] = columns;
  if (kind === 'thème') lesson.theme = second;
  else if (kind === 'mots') lesson.words.push(...wordsOf(second));
  else if (kind === 'grammaire')
    lesson.grammar.push({ id: second, title, pattern, keys: wordsOf(keys), seenAs, place });
  else report(place, `“${kind}” is neither thème, mots nor grammaire`);
}

function openBlock(lesson: Lesson, { place, columns }: Written, report: Report): Block {
  const [kind, source = '', fr = '', en = ''] = columns;
  const block: Block = { place, source, fr, en, lines: [], questions: [] };
  if (kind === '# histoire') lesson.story = block;
  else if (kind === '# dialogue') lesson.scenes.push(block);
  else if (kind === '# chanson') lesson.song = block;
  else report(place, `“${kind}” is neither # histoire, # dialogue nor # chanson`);
  return block;
}

function readInBlock(block: Block, isScene: boolean, { place, columns }: Written, report: Report): void {
  const [first = '', fr = '', en = ''] = columns;
  const [, sign, rest = ''] = first.match(/^([?=!]) (.*)$/) ?? [];
  const question = block.questions.at(-1);
  if (sign === '?') block.questions.push({ place, source: rest, fr, en, options: [], whyFr: '', whyEn: '' });
  else if (sign && !question) report(place, 'stands below no question');
  else if (question && sign === '=') question.options = [rest, ...columns.slice(1)];
  else if (question && sign === '!') Object.assign(question, { whyFr: rest, whyEn: fr });
  else {
    const [, speaker, said] = (isScene && first.match(/^([^：]+)：(.+)$/)) || [];
    block.lines.push({ place, source: said ?? first, fr, en, speaker });
  }
}

export function readLesson(file: string, text: string, report: Report): Lesson {
  const name = file.match(/^hsk([\d-]+)-(\d+)([a-z]?)\.txt$/);
  const [, level = '1', number = '1', letter = ''] = name ?? [];
  if (!name) report(`${courseFolder}/${file}`, 'lessons are named like hsk2-03.txt or hsk2-03b.txt');
  const lesson: Lesson = {
    id: `${level === '1' ? 'lecon' : `hsk${level}`}-${Number(number)}${letter}`,
    place: `${courseFolder}/${file}`,
    level,
    number: Number(number),
    isNew: !!letter,
    title: { place: file, source: '', fr: '', en: '' },
    theme: '',
    words: [],
    grammar: [],
    scenes: [],
  };
  let block: Block | undefined;
  for (const [i, line] of text.split('\n').entries()) {
    if (!line.trim()) continue;
    const columns = line.split('|').map((column) => french(column.trim()));
    const written = { place: `${courseFolder}/${file}:${i + 1}`, columns };
    const [first = '', second = '', third = ''] = columns;
    if (!lesson.title.source && first !== 'mots')
      lesson.title = { place: written.place, fr: first, source: shown(second), en: third };
    else if (first.startsWith('#')) block = openBlock(lesson, written, report);
    else if (block) readInBlock(block, lesson.scenes.includes(block), written, report);
    else readHead(lesson, written, report);
  }
  return lesson;
}

/** The lessons in the order in which they are taken. Where `only` the texts of one level matter, others tell their words alone. */
export function readCourse(report: Report, only?: string): Lesson[] {
  const lessons = filesBelow(courseFolder)
    .filter((file) => file.endsWith('.txt'))
    .map((file) => {
      const isWhole = only === undefined || basename(file).startsWith(`hsk${only}-`);
      return readLesson(basename(file), isWhole ? textOf(file) : linesOf(file, ' *mots'), report);
    });
  const firstOf = (level: string) => lessons.findIndex((lesson) => lesson.level === level);
  return lessons.map((lesson, i) => ({ ...lesson, number: i - firstOf(lesson.level) + 1 }));
}

/**
 * Reads the lessons that people write, one file each in `course/`. The words, their meanings and examples, and the points
 * of grammar come from the base of words; a lesson names them and brings its texts:
 *
 *     Bonjour ! | 你好！ | Hello!                        title
 *     thème | Saluer et se présenter
 *     mots | 你好 我 叫 你                                 in the order in which they are taught
 *     grammaire | g053 | Poser une question | phrase + 吗？  one line for each point, with its French title and its pattern
 *     grammaire | g087 | Donner | 给 + personne + chose | 给  and the words that a question leaves out, if its name has none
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
 * A blank parts two words that would be joined and `[…]` gives a reading, as in the base.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { french } from '@/lib/french';

export type Place = { place: string };
export type Line = Place & { source: string; fr: string; en: string; speaker?: string };
export type Question = Line & { options: string[]; whyFr: string; whyEn: string };
export type Block = Line & { lines: Line[]; questions: Question[] };
export type Point = Place & { id: string; title: string; pattern: string; keys: string[] };
export type Lesson = Place & {
  id: string;
  level: string;
  number: number;
  title: Line;
  theme: string;
  words: string[];
  grammar: Point[];
  story?: Block;
  scenes: Block[];
  song?: Block;
};

export const courseFolder = 'src/lessons/course';

export type Report = (place: string, problem: string) => void;

const wordsOf = (text: string) => text.split(' ').filter(Boolean);

export function readLesson(file: string, text: string, report: Report): Lesson {
  const [, level = '1', number = '1'] = file.match(/^hsk([\d-]+)-(\d+)\.txt$/) ?? [];
  const lesson: Lesson = {
    id: level === '1' ? `lecon-${Number(number)}` : `hsk${level}-${Number(number)}`,
    place: `${courseFolder}/${file}`,
    level,
    number: Number(number),
    title: { place: file, source: '', fr: '', en: '' },
    theme: '',
    words: [],
    grammar: [],
    scenes: [],
  };
  let block: Block | undefined;
  for (const [i, written] of text.split('\n').entries()) {
    const columns = written.split('|').map((column) => french(column.trim()));
    const [first = '', second = '', third = '', fourth = '', fifth = ''] = columns;
    if (!written.trim()) continue;
    const place = `${courseFolder}/${file}:${i + 1}`;
    const question = block?.questions.at(-1);
    if (!lesson.title.source) lesson.title = { place, fr: first, source: second, en: third };
    else if (first.startsWith('#')) {
      block = { place, source: second, fr: third, en: fourth, lines: [], questions: [] };
      if (first === '# histoire') lesson.story = block;
      else if (first === '# dialogue') lesson.scenes.push(block);
      else if (first === '# chanson') lesson.song = block;
      else report(place, `“${first}” is neither # histoire, # dialogue nor # chanson`);
    } else if (!block) {
      if (first === 'thème') lesson.theme = second;
      else if (first === 'mots') lesson.words.push(...wordsOf(second));
      else if (first === 'grammaire')
        lesson.grammar.push({ id: second, title: third, pattern: fourth, keys: wordsOf(fifth), place });
      else report(place, `“${first}” is neither thème, mots nor grammaire`);
    } else if (first.startsWith('? '))
      block.questions.push({
        place,
        source: first.slice(2),
        fr: second,
        en: third,
        options: [],
        whyFr: '',
        whyEn: '',
      });
    else if (/^[=!] /.test(first)) {
      if (!question) report(place, 'stands below no question');
      else if (first.startsWith('=')) question.options = [first.slice(2), ...columns.slice(1)];
      else Object.assign(question, { whyFr: first.slice(2), whyEn: second });
    } else {
      const [, speaker, said] = (lesson.scenes.includes(block) && first.match(/^([^：]+)：(.+)$/)) || [];
      block.lines.push({ place, source: said ?? first, fr: second, en: third, speaker });
    }
  }
  return lesson;
}

/** The lessons in the order in which they are taken. */
export const readCourse = (report: Report): Lesson[] =>
  readdirSync(courseFolder)
    .filter((file) => file.endsWith('.txt'))
    .sort()
    .map((file) => readLesson(file, readFileSync(`${courseFolder}/${file}`, 'utf8'), report));

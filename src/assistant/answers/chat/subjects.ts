/**
 * What the teacher likes to talk about, from `subjects.txt`. A subject has its questions in the order in which one asks
 * them:
 *
 *     # work
 *     about 我.{0,6}工作                        a learner who says this talks about it; brackets catch whom, `$1`
 *     named ton travail | your work | 你的工作    how she comes to it
 *     next day                                 what lies near
 *     none 没有孩子                              whoever has said this isn't asked about it
 *     mentioned                                nobody is asked about it who hasn't spoken of it
 *     = 妈妈 | ta mère | your mother             how she speaks of what was caught
 *     1 你做什么工作？ | … | … | 我是老师。          from which level, the question, and what one could answer
 *       told 退休|上学                            whoever has said this is not asked
 *       ever 学生                                the same, whenever it was said, and whatever about
 *       as 我们一起住：                            what a short answer means
 *       after 老师                               asked only of whoever has just said this
 *       unless 不喜欢                             not asked of whoever has just said this
 *       for 妈妈|爸爸                              asked only about these
 *       follow                                  the answer leads on to what it names
 *       own 我是老师。 | … | …                      her own answer, for whoever asks back
 *       > 忙|累 | 那你要多休息。 | … | …              what she says to an answer, the first that fits
 *
 * In `about`, `.{0,6}` ends with the clause.
 */
import { readFileSync } from 'node:fs';
import { once } from '@/lib/once';
import type { Line } from '../talk';

export type Question = {
  level: number;
  ask: Line;
  hint: string;
  told?: RegExp;
  ever?: RegExp;
  as?: string;
  after?: RegExp;
  unless?: RegExp;
  for?: RegExp;
  follow?: boolean;
  own?: Line;
  hear: [pattern: RegExp, line: Line][];
};

export type Subject = {
  id: string;
  about: RegExp;
  named?: Line;
  next: string;
  none?: RegExp;
  mentioned: boolean;
  things: Map<string, Line>;
  questions: Question[];
};

const lineOf = ([zh = '', fr = '', en = '']: string[]): Line => [zh, fr, en];

function readQuestion(text: string): Question {
  const [first = '', ...more] = text.split('\n  ');
  const [, level, rest = ''] = first.match(/^(\d) (.*)$/)!;
  const [zh = '', fr = '', en = '', hint = ''] = rest.split(' | ');
  const question: Question = { level: Number(level), ask: [zh, fr, en], hint, hear: [] };
  for (const line of more) {
    const [, key = '', value = ''] = line.match(/^(\S+) ?(.*)$/)!;
    if (key === '>') {
      const [pattern = '', ...said] = value.split(' | ');
      question.hear.push([new RegExp(pattern, 'u'), lineOf(said)]);
    } else if (key === 'own') question.own = lineOf(value.split(' | '));
    else if (key === 'follow') question.follow = true;
    else if (key === 'as') question.as = value;
    else if (key === 'told' || key === 'ever' || key === 'after' || key === 'unless' || key === 'for')
      question[key] = new RegExp(value, 'u');
    else throw new Error(`${zh}: what is "${line}"?`);
  }
  return question;
}

function readSubject(text: string): Subject {
  const [head = '', ...questions] = text.trim().split(/\n(?=\d )/);
  const [id = '', ...lines] = head.split('\n');
  const headed = (key: string) => lines.find((line) => line.startsWith(`${key} `))?.slice(key.length + 1);
  const [fr, en, zh] = headed('named')?.split(' | ') ?? [];
  return {
    id,
    // 我妹妹来我家，她在医院工作 tells nothing of one's own work.
    about: new RegExp(headed('about')!.replaceAll('.{', '[^，。！]{'), 'gu'),
    named: zh ? lineOf([zh, fr!, en!]) : undefined,
    next: headed('next')!,
    none: headed('none') ? new RegExp(headed('none')!, 'u') : undefined,
    mentioned: lines.includes('mentioned'),
    things: new Map(
      lines.flatMap((line) => {
        const [thing = '', ...meaning] = line.startsWith('= ') ? line.slice(2).split(' | ') : [];
        return thing ? [[thing, lineOf([`你${thing}`, ...meaning])] as const] : [];
      }),
    ),
    questions: questions.map(readQuestion),
  };
}

export const subjects = once(() =>
  readFileSync('src/assistant/answers/chat/subjects.txt', 'utf8').split(/^# /m).slice(1).map(readSubject),
);

export const subjectOf = (id: string): Subject => subjects().find((subject) => subject.id === id)!;
export const allQuestions = once(() => subjects().flatMap(({ questions }) => questions));

/*
 * Groups the lines of the text `dialogues` into talks and words those of one level for a reader.
 * An empty line or a level line ends a group, and the next filled line opens another, so blank
 * lines carry meaning.
 */
import { shown } from '@/syllabus/base/cut';
import type { Reader } from '@/syllabus/items/item';
import type { Talk } from '../texts';
import { type Line, linesOf, partsFor, unitIn } from './lines';

/**
 * `reply` is the very object of `asked` until a `=` line replaces it, which shows that a reply is
 * lacking.
 */
type Written = { level: number; unit?: number; pairs: { asked: Line; reply: Line; near?: Line }[] };

/** The questions and replies of `dialogues.txt`, four by four. */
export function readTalks(): Written[] {
  const talks: Written[] = [];
  let level = 1;
  let isOpen = false;
  for (const line of linesOf('dialogues')) {
    const [, number] = line.source.match(/^level (\d)$/) ?? [];
    if (number) level = Number(number);
    if (number || !line.source) {
      isOpen = false;
      continue;
    }
    const unit = unitIn(line.source);
    if (!isOpen) talks.push({ level, unit, pairs: [] });
    isOpen = true;
    // A unit line counts only as the first of its group.
    if (unit !== undefined) continue;
    const { pairs } = talks.at(-1)!;
    const [, mark, text = ''] = line.source.match(/^([=-]) (.*)$/) ?? [];
    // Needs a question before it in the same group: `=` sets its reply, `-` its near answer.
    if (mark) pairs.at(-1)![mark === '=' ? 'reply' : 'near'] = { ...line, source: text };
    else pairs.push({ asked: line, reply: line });
  }
  return talks;
}

/**
 * The unit of a talk is repeated on each of its pairs.
 */
export const talksOf = (level: number, reader: Reader): Talk[] =>
  readTalks()
    .filter((talk) => talk.level === level)
    .map(({ unit, pairs }) =>
      pairs.map(({ asked, reply, near }) => ({
        ...(unit !== undefined && { unit }),
        asked: partsFor(asked, level, reader),
        reply: partsFor(reply, level, reader),
        ...(near && { near: shown(near.source) }),
      })),
    );

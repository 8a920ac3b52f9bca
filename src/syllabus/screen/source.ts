/*
 * Builds the line that names the source of the lists, for `showSheet` to put at the foot.
 */
import { say } from '../language';
import type { SyllabusSourceRecord } from '../syllabus-record';

/**
 * The words before both dates depend on the language, so the line is made anew at each drawing.
 */
export const sourceLine = ({ title, publisher, published, effective }: SyllabusSourceRecord) =>
  [
    title,
    publisher,
    `${say('syllabus.common.pub')} ${published}`,
    `${say('syllabus.common.app')} ${effective}`,
  ].join(' · ');

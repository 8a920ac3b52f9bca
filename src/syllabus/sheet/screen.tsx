import { byId } from '@/lib/page/by-id';
import type { TextKey } from '@/lib/text-key';
import { say } from '../language';
import { fetchJSON } from '../load';
import { sourceLine } from '../screen/source';
import { startScreen } from '../screen/start';
import type { SyllabusRecord } from '../syllabus-record';
import { fill } from './view';

type Sheet<T> = {
  /** Begins its messages in the console. */
  tag: string;
  /** What the address asks for, where it has to: an empty text loads nothing. */
  asked?: string;
  find(syllabus: SyllabusRecord): T | undefined;
  /** Where it says that there is no such thing. */
  place: string;
  missing: TextKey;
  nameOf(found: T): string;
  draw(found: T): void;
};

/** Draws a sheet in the language of its reader: what the address asks for, or why there is nothing to show. */
export function showSheet<T>({ tag, asked, find, place, missing, nameOf, draw }: Sheet<T>): void {
  let syllabus: SyllabusRecord | undefined;
  let found: T | undefined;
  let message: TextKey | undefined = asked === '' ? missing : undefined;

  function drawAll(): void {
    const name = found ? nameOf(found) : asked;
    byId('pageOf').textContent = name ? ` · ${name}` : '';
    byId('chGlyph').textContent = name || (message ? '?' : '');
    if (syllabus) byId('srcLine').textContent = sourceLine(syllabus.source);
    if (found) draw(found);
    else if (message) fill(place, <p class="ch-none">{say(message)}</p>);
  }

  startScreen(drawAll);
  if (message) return;
  fetchJSON<SyllabusRecord>('hsk/syllabus.json')
    .then((file) => {
      syllabus = file;
      found = find(file);
      message = missing;
    })
    .catch((error) => {
      console.error(tag, error);
      message = 'syllabus.common.notLoaded';
    })
    .then(drawAll);
}

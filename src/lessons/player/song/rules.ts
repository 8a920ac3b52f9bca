/** The lines of a song and their times. */
import { shortClock } from '@/lib/clock';
import type { LessonLine, Song } from '../../lesson';
import type { SongLine } from '../contract';

/** Timed lyrics as a text: lines like "[01:02.5]你好". Everything else in it is skipped. */
export const parseLrc = (lrc: string): SongLine[] =>
  lrc.split(/\r?\n/).flatMap((line) => {
    const [, minutes, seconds, text = ''] = line.match(/^\s*\[(\d+):(\d+(?:\.\d+)?)\](.*)$/) ?? [];
    const zh = text.trim();
    return zh ? [{ t: Number(minutes) * 60 + Number(seconds), zh, py: '', fr: '' }] : [];
  });

const time = (t: number | string | null | undefined): number | null => {
  const seconds = t == null || t === '' ? Number.NaN : Number(t);
  return Number.isNaN(seconds) ? null : seconds;
};

export function songLines({ lyrics, lrc }: Song, translated: (line: LessonLine) => string): SongLine[] {
  const lines = (lyrics ?? []).map((line) => ({
    t: time(line.t),
    zh: line.zh ?? '',
    py: line.py ?? '',
    fr: translated(line),
  }));
  return (lines.length ? lines : parseLrc(lrc ?? '')).filter(({ zh }) => zh);
}

/** Lines without any time are read at this pace, in seconds. */
const pace = 5;

/** How long the song lasts, in seconds. */
export const duration = ({ duration }: Song, lines: SongLine[]): number =>
  Number(duration) || (lines.at(-1)?.t == null ? pace * lines.length : lines.at(-1)!.t! + pace);

export function fmtT(seconds: number | null | undefined): string {
  if (seconds == null || Number.isNaN(seconds)) return '';
  return shortClock(Math.max(0, Math.round(seconds)));
}

/** The line that is sung at a moment; -1 for none. */
export const lineAt = (lines: Pick<SongLine, 't'>[], seconds: number): number =>
  lines.findLastIndex(({ t }) => t !== null && t <= seconds);

/** The lines as the device reads them, all with a time. */
export const paced = (lines: SongLine[]): SongLine[] =>
  lines.some(({ t }) => t !== null) ? lines : lines.map((line, i) => ({ ...line, t: pace * i }));

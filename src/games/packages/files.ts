/** The files that games read. */
import type { SyllabusRecord } from '@/syllabus/syllabus-record';
import type { GameLevel } from '../shared/level';
import { type LevelPackageRecord, packagePath } from './level-package';

async function getJSON<T>(path: string): Promise<T> {
  const answer = await fetch(`../${path}`, { cache: 'no-cache' });
  if (!answer.ok) throw new Error(`${path} ${answer.status}`);
  return answer.json();
}

export const getSyllabus = () => getJSON<Partial<SyllabusRecord>>('data/hsk/syllabus.json');

/** A level can be played without its package; one that didn't arrive isn't asked for again. */
export function packages(): (level: GameLevel) => Promise<LevelPackageRecord | null> {
  const kept = new Map<GameLevel, Promise<LevelPackageRecord | null>>();
  return (level) => {
    const pack = kept.get(level) ?? getJSON<LevelPackageRecord>(packagePath(level)).catch(() => null);
    kept.set(level, pack);
    return pack;
  };
}

/*
 * Draws six scene components at 640 by 480, the size their coordinates are written for, and
 * returns each as PNG bytes under its name.
 */
import { type ComponentType, h } from 'preact';
import { raster } from '@/ui/at-build/brush';
import { Classroom } from './classroom';
import { Dinner } from './dinner';
import { Kitten } from './kitten';
import { Market } from './market';
import { Rain } from './rain';
import { Ward } from './ward';

const scenes: Record<string, ComponentType> = {
  'hsk1-scene-01': Dinner,
  'hsk1-scene-02': Classroom,
  'hsk1-scene-03': Ward,
  'hsk1-scene-04': Market,
  'hsk1-scene-05': Rain,
  'hsk1-scene-06': Kitten,
};

/** The pictures to talk about, by their names. */
export async function drawScenes(): Promise<Record<string, Uint8Array>> {
  const files = Object.entries(scenes).map(
    async ([name, Scene]) =>
      [name, await raster(640, 480, h(Scene, {})).png({ palette: true }).toBuffer()] as const,
  );
  // All scenes are drawn together, and one that fails rejects the whole call.
  return Object.fromEntries(await Promise.all(files));
}

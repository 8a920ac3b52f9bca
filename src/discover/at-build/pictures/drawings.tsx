import type { FunctionComponent } from 'preact';
import { Beijing, Guangzhou, Jingzhou, Shanghai, Shenzhen, Wuhan } from './cities';
import { Campus, Fields, Gorge, Silk } from './scenes';
import { type Light, lights } from './shapes';

/** Every drawing, 1200 by 800, and the light that it stands in. */
export const drawings: Record<string, [FunctionComponent, Light]> = {
  beijing: [Beijing, lights.frost],
  shanghai: [Shanghai, lights.dusk],
  guangzhou: [Guangzhou, lights.noon],
  shenzhen: [Shenzhen, lights.dawn],
  wuhan: [Wuhan, lights.blossom],
  jingzhou: [Jingzhou, lights.evening],
  fields: [Fields, lights.dawn],
  campus: [Campus, lights.blossom],
  gorge: [Gorge, lights.dawn],
  silk: [Silk, lights.evening],
};

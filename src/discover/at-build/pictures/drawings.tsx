import type { FunctionComponent } from 'preact';
import { Beijing, Guangzhou, Jingzhou, Shanghai, Shenzhen, Wuhan } from './cities';
import { Fair, Lake, Park, Race } from './life';
import { Harbour, Papers, Railway } from './news';
import { Campus, Fields, Gorge, Silk } from './scenes';
import { type Light, lights } from './shapes';
import { Energy, Terraces, Workshop } from './work';

type Drawing = { Scene: FunctionComponent; light: Light };

/** Every drawing, 1200 by 800, and the light that it stands in. */
export const drawings = {
  beijing: { Scene: Beijing, light: lights.frost },
  shanghai: { Scene: Shanghai, light: lights.dusk },
  guangzhou: { Scene: Guangzhou, light: lights.noon },
  shenzhen: { Scene: Shenzhen, light: lights.dawn },
  wuhan: { Scene: Wuhan, light: lights.blossom },
  jingzhou: { Scene: Jingzhou, light: lights.evening },
  fields: { Scene: Fields, light: lights.dawn },
  campus: { Scene: Campus, light: lights.blossom },
  gorge: { Scene: Gorge, light: lights.dawn },
  silk: { Scene: Silk, light: lights.evening },
  papers: { Scene: Papers, light: lights.frost },
  harbour: { Scene: Harbour, light: lights.noon },
  railway: { Scene: Railway, light: lights.evening },
  race: { Scene: Race, light: lights.noon },
  fair: { Scene: Fair, light: lights.evening },
  lake: { Scene: Lake, light: lights.blossom },
  park: { Scene: Park, light: lights.dawn },
  energy: { Scene: Energy, light: lights.dawn },
  terraces: { Scene: Terraces, light: lights.evening },
  workshop: { Scene: Workshop, light: lights.dusk },
} satisfies Record<string, Drawing>;

export type DrawingName = keyof typeof drawings;

/*
 * Puts the level engine on `window`, where other scripts can reach it.
 */
import { levelEngine } from '@/levels/map/engine/engine';

window.LevelEngine = levelEngine();

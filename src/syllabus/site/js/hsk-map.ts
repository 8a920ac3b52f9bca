/*
 * Puts `drawMap` on the window, where `showPoint` calls it if it is there.
 */
import { drawMap } from '../../map/draw-map';

window.korvMap = drawMap;

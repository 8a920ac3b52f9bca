/*
 * Offers one player as a frozen object. Its widgets are handed the same `play`, so a sound started
 * through it ends the one before, whichever widget that came from.
 */
import { type AudioMaterial, player } from './player';
import { createWidget, type WidgetOptions } from './widget';

export type KorvaAudio = ReturnType<typeof korvaAudio>;

declare global {
  interface Window {
    KorvaAudio?: KorvaAudio;
  }
}

export function korvaAudio() {
  const { play, stop, isTTSAvailable, getVoices } = player();
  return Object.freeze({
    play,
    stop,
    createWidget: (material: AudioMaterial, options?: WidgetOptions) => createWidget(play, material, options),
    isTTSAvailable,
    getVoices,
  });
}

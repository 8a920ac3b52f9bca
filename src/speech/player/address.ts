import { settings } from '@/lib/settings';

declare global {
  interface Window {
    /** Where recordings lie, for a page that takes them from elsewhere. */
    KORVA_AUDIO_BASE?: unknown;
  }
}

const audioBase = () => String(window.KORVA_AUDIO_BASE || settings.hostingOrigin);
const recording = /\.(mp3|wav|m4a|ogg|aac)(\?.*)?$/i;

/** The address of a recording, or an empty text when the reference is a word to be spoken. */
export function resolveAudioUrl(reference: string, base = audioBase()): string {
  if (/^(http|blob:)/.test(reference)) return reference;
  if (!recording.test(reference) && !reference.includes('/')) return '';
  return `${base.replace(/\/+$/, '')}/${reference.replace(/^\/+/, '')}`;
}

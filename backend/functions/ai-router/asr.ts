import { transcribe } from '../../recognition.ts';
import type { CloudFunction } from '../index.ts';

/** Turns a recorded sentence into text. */
export const asr: CloudFunction = ({ audioWavBase64 }) => {
  try {
    return { ok: true, text: transcribe(audioWavBase64) };
  } catch (error) {
    return { ok: false, error: (error as Error).message };
  }
};

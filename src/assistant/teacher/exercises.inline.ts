/*
 * Sets up all that goes beyond typed chat. Exercises, voice messages and calls get the same `ask`,
 * so they share one list of earlier turns; a second `conversation()` would begin with an empty
 * one.
 */
import { voiceCall } from '../call/screen';
import { korvTranscribe, korvWavBase64 } from '../voice/transcript';
import { keepFitting } from './bars';
import { conversation } from './conversation';
import { dictation } from './dictation';
import { exercises } from './exercises';
import { voiceMessage } from './voice-message';

declare global {
  interface Window {
    /** To try out recordings in the console. */
    korvWavDebug?: typeof korvWavBase64;
    korvTranscribeDebug?: typeof korvTranscribe;
  }
}

const ask = conversation();
keepFitting();
exercises(ask);
dictation();
voiceMessage(ask);
voiceCall(ask);
Object.assign(window, { korvWavDebug: korvWavBase64, korvTranscribeDebug: korvTranscribe });

/*
 * Installs the voice service under both global names, handing it any earlier one.
 */
import { voiceService } from '@/speech/voice/service';

window.KorvaVoiceService = window.T = voiceService(window.KorvaVoiceService);

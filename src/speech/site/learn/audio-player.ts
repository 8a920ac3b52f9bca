/*
 * Calls `korvaAudio` once on load and publishes its result on `window`.
 */
import { korvaAudio } from '@/speech/player/korva-audio';

window.KorvaAudio = korvaAudio();

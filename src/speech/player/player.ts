import { explainFailure, explainSilence } from '@/frame/silence';
import type {} from '../voice/service';
import { resolveAudioUrl } from './address';

/** A recording, a text, or both: the text is spoken when there is no recording or it fails. */
export type AudioMaterial = { refId?: string; src?: string; alt?: string; text?: string; lang?: string };

export type PlayOptions = {
  /** Speed of a spoken text. */
  rate?: number;
  /** Speed of a recording. */
  playbackRate?: number;
  autoPlay?: boolean;
  /** Called once: when the sound is over, or when something else has taken its place. `silent`: nobody heard it. */
  onEnd?(silent?: boolean): void;
  fallbackText?: string;
};

export const textOf = ({ alt, text }: AudioMaterial) => alt || text || '';

/** Plays one sound at a time on a page. */
export function player() {
  /** Ends the current sound. A sound whose own is not here any more has nothing left to say. */
  let silence: (() => void) | undefined;
  /** Some browsers forget an utterance that nobody holds, and then never end it. */
  let held: SpeechSynthesisUtterance | undefined;

  const isTTSAvailable = () => typeof window.speechSynthesis?.speak === 'function';

  const getVoices = (lang: string) =>
    isTTSAvailable()
      ? speechSynthesis.getVoices().filter((voice) => voice.lang.startsWith(lang.split('-')[0]!))
      : [];

  function stop(): void {
    const current = silence;
    silence = undefined;
    current?.();
  }

  function playTTS(text: string, lang: string, rate: number, onEnd?: PlayOptions['onEnd']): void {
    const service = window.KorvaVoiceService;
    if (service?.isTTSSupported()) {
      silence = service.stop;
      if (!service.speak(text, { lang, rate, onEnd })) onEnd?.(true);
      return;
    }
    if (speechSynthesis.getVoices().length && !getVoices(lang).length) explainSilence('noVoice');
    held = Object.assign(new SpeechSynthesisUtterance(text), { lang, rate });
    held.onend = () => onEnd?.();
    held.onerror = ({ error }) => {
      explainFailure(error);
      onEnd?.(true);
    };
    silence = () => speechSynthesis.cancel();
    speechSynthesis.speak(held);
  }

  function playAudioFile(
    url: string,
    playbackRate: number,
    onEnd: (() => void) | undefined,
    fallBack: () => void,
  ): HTMLAudioElement {
    const audio = new Audio(url);
    audio.preload = 'auto';
    audio.playbackRate = playbackRate;
    audio.hidden = true;
    audio.dataset['korvaAudio'] = 'true';
    // Some web views play only what is part of the page.
    document.body.append(audio);

    const interrupt = () => {
      audio.pause();
      if (onEnd) setTimeout(onEnd);
    };
    silence = interrupt;
    const over = (then: (() => void) | undefined, ...complaint: unknown[]) => {
      if (silence !== interrupt) return;
      silence = undefined;
      if (complaint.length) console.error(...complaint);
      then?.();
    };
    audio.onended = () => {
      audio.remove();
      over(onEnd);
    };
    audio.onerror = () => {
      audio.remove();
      over(fallBack, 'KorvaAudio播放失败:', url, audio.error);
    };
    audio.play().then(
      () => console.log('KorvaAudio播放成功:', url),
      (reason) => over(fallBack, 'KorvaAudio play()失败:', reason),
    );
    return audio;
  }

  function play(material: AudioMaterial, options: PlayOptions = {}): HTMLAudioElement | undefined {
    if (options.autoPlay === false) return;
    stop();
    const { onEnd } = options;
    const say = (text: string) => {
      if (text && isTTSAvailable())
        return playTTS(text, material.lang || 'zh-CN', options.rate || 0.9, onEnd);
      if (text) explainSilence('noVoice');
      onEnd?.(true);
    };
    const url = resolveAudioUrl(material.refId || material.src || '');
    if (!url) return void say(textOf(material));
    return playAudioFile(url, options.playbackRate || 1, onEnd, () => {
      const text = options.fallbackText || textOf(material);
      if (!text) explainSilence('noSound');
      say(text);
    });
  }

  return { play, stop, isTTSAvailable, getVoices };
}

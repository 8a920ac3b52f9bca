/** The sound of listening questions: a recording of the whole paper, or one player for each spoken text. */
import type { AudioItem, ExamQuestionRecord } from '@/questions/record';
import type {} from '@/speech/player/korva-audio';
import type {} from '@/speech/voice/service';
import { say } from './texts';

/** Papers with one recording for all their listening questions. */
const HSK4_AUDIO_URLS: Record<string, string> = {};

declare global {
  interface Window {
    /** The recording of the whole paper, once a question has shown it. */
    _listeningAudio?(): HTMLAudioElement | null;
    /** Whether it has ever played. */
    _listeningStarted?(): boolean;
  }
}

const toast = (text: string) => window.showToast?.(text);

/** Whether questions are to be heard for which the device has no voice. */
export const isMute = (questions: ExamQuestionRecord[]) =>
  questions.some(({ content }) => content.items.some((item) => item.kind === 'audio' && !item.src)) &&
  !!window.KorvaVoiceService?.lacksVoice('zh-CN');

export const silence = () => (window.KorvaAudio ?? window.KorvaVoiceService)?.stop();

export function listening() {
  const recordingBox = wholeRecording();
  /** Players with a limit stay the same, so that going back to a question gives no new plays. */
  const limited = new Map<AudioItem, HTMLElement>();

  return (area: Element, question: ExamQuestionRecord, paperKey: string, hasLimit: boolean): void => {
    area.replaceChildren();
    silence();
    const url = question.id.includes('_l_') && HSK4_AUDIO_URLS[paperKey];
    if (url) area.append(recordingBox(url));

    const limit = hasLimit ? (question.behavior?.audio_play_limit ?? 0) : 0;
    const items = question.content.items.filter((item) => item.kind === 'audio');
    const isNew = !items.some((item) => limited.has(item));
    for (const item of items) {
      const element = limited.get(item) ?? player(item, limit);
      if (limit) limited.set(item, element);
      area.append(element);
    }
    // By then the learner may be at another question.
    const first = area.querySelector<HTMLElement>('.ka-play-btn, .audio-demo');
    if (isNew && question.behavior?.auto_play_audio)
      setTimeout(() => first?.isConnected && first.click(), 400);
  };
}

/** The recording lives as long as the page: moving it from question to question doesn't interrupt it. */
function wholeRecording() {
  let recording: HTMLAudioElement | undefined;
  let started = false;
  window._listeningAudio = () => recording ?? null;
  window._listeningStarted = () => started;

  return (url: string): HTMLElement => {
    if (!recording) {
      recording = new Audio(url);
      recording.controls = true;
      recording.preload = 'auto';
      recording.onplay = () => {
        started = true;
      };
      recording.onended = () => toast(say('listeningEnd'));
      recording.onerror = () => {
        console.error('Listening audio error');
        toast(say('audioFailed'));
      };
    }
    const box = document.createElement('div');
    box.className = 'hsk4-listening-player';
    const [title, hint] = [document.createElement('strong'), document.createElement('p')];
    title.textContent = say('audioTitle');
    hint.textContent = say('audioHint');
    box.append(title, hint, recording);
    if (!started) recording.play().catch(() => toast(say('audioPressPlay')));
    return box;
  };
}

/** The player of the page, else a button that speaks the text. */
function player(item: AudioItem, limit: number): HTMLElement {
  const media = window.KorvaAudio;
  if (media)
    return media.createWidget(
      { alt: item.label, refId: item.src, lang: 'zh-CN' },
      { maxPlays: limit, autoPlay: false, rate: 0.9 },
    );

  const button = document.createElement('button');
  button.type = 'button';
  button.className = 'audio-demo btn btn-secondary';
  button.textContent = say('audioPlay');
  let plays = 0;
  button.onclick = () => {
    if (limit && plays >= limit) return toast(say('audioNoReplay'));
    plays++;
    button.classList.add('playing');
    button.textContent = say('audioPlaying');
    const done = (silent = false) => {
      if (silent) plays--;
      button.classList.remove('playing');
      button.textContent = say('audioReplay') + (limit && !silent ? ` (${limit - plays})` : '');
    };
    if (!speak(item.label, done)) setTimeout(done, 1200, true);
  };
  return button;
}

/** Tells whether the device can speak. */
function speak(text: string, onEnd: (silent?: boolean) => void): boolean {
  const service = window.KorvaVoiceService;
  if (service?.isTTSSupported()) {
    service.stop();
    return service.speak(text, { lang: 'zh-CN', rate: 0.9, onEnd });
  }
  if (!('speechSynthesis' in window)) return false;
  speechSynthesis.cancel();
  const utterance = new SpeechSynthesisUtterance(text);
  utterance.lang = 'zh-CN';
  utterance.rate = 0.9;
  utterance.onend = () => onEnd();
  utterance.onerror = () => onEnd(true);
  speechSynthesis.speak(utterance);
  return true;
}

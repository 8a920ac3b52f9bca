import { explainFailure, explainSilence } from '@/frame/silence';
import { localeKey, storedLocale } from '@/i18n/preference';
import { browserStore } from '@/lib/device/storage';
import { isLocale, type Locale } from '@/lib/locale';
import { splitTextForTTS } from '@/lib/speech/chunks';
import { unlockSpeech } from '@/lib/speech/first-sound';
import { bestVoice, speechOf } from '@/lib/speech/languages';
import { isCantonese } from '@/lib/speech/mandarin';
import { recognition } from './recognition';

export type SpeakOptions = {
  lang?: string;
  rate?: number;
  pitch?: number;
  volume?: number;
  /** Called once: when the text has been spoken, or when something else has taken its place. `silent`: nobody heard it. */
  onEnd?(silent?: boolean): void;
};

export type VoiceService = Readonly<ReturnType<typeof voiceService>>;

declare global {
  interface Window {
    KorvaVoiceService?: VoiceService;
    /** The same service by its older name. */
    T?: VoiceService;
  }
}

const within = (value: number, low: number, high: number) => Math.min(high, Math.max(low, value));
const baseOf = (language: string) => language.split('-')[0]!;

/** One speech, from its call to its end. It holds its utterance, which some browsers forget and then never end. */
type Speech = { language: string; utterance?: SpeechSynthesisUtterance; heard?: boolean };

/** A voice that hasn't begun after so many milliseconds never will. */
const patience = 4000;

/** Older code expects two lists, which an earlier service of the page may have. */
type Lists = { readonly FOLLOWUPS?: unknown[]; readonly SCENES?: unknown[] };

export function voiceService({ FOLLOWUPS = [], SCENES = [] }: Lists = {}) {
  const synthesis: SpeechSynthesis | undefined = window.speechSynthesis;
  const ears = recognition();

  let voices: SpeechSynthesisVoice[] = [];
  let preferred: SpeechSynthesisVoice | undefined;
  let language = 'zh-CN';
  let [rate, pitch, volume] = [0.95, 1, 1];
  /** What belongs to another speech than this one comes too late to matter. */
  let current: Speech | undefined;

  const isTTSSupported = () => typeof synthesis?.speak === 'function';

  function loadVoices(): void {
    const list = synthesis?.getVoices() ?? [];
    if (list.length) voices = list;
  }

  const getVoicesByLang = (wanted: string) =>
    voices.filter((voice) => voice.lang.startsWith(baseOf(wanted || 'zh')));

  const fittingVoices = (wanted: string) => getVoicesByLang(wanted).filter((voice) => !isCantonese(voice));

  function selectBestVoiceForLang(wanted: string): SpeechSynthesisVoice | undefined {
    language = wanted || 'zh-CN';
    preferred = bestVoice(fittingVoices(wanted), language);
    return preferred;
  }

  function setLanguage(wanted: string): void {
    if (isLocale(wanted)) selectBestVoiceForLang(wanted);
  }

  function stop(): void {
    current = undefined;
    synthesis?.cancel();
  }

  function speak(text: string, options: SpeakOptions = {}): boolean {
    if (!synthesis || !isTTSSupported()) {
      console.warn('[VoiceService] TTS not supported');
      explainSilence('noVoice');
      return false;
    }
    if (!text?.trim()) return false;
    const wanted = options.lang || language;
    stop();
    if (!preferred?.lang.startsWith(baseOf(wanted))) selectBestVoiceForLang(wanted);

    const speech: Speech = { language: wanted };
    current = speech;
    explainMissingVoice();
    // What `pause` has stopped would hold this speech up too.
    synthesis.resume();
    // The voice stays the same to the end, even if the learner changes the language meanwhile.
    const manner = {
      lang: isLocale(wanted) ? speechOf(wanted).tag : wanted,
      voice: preferred ?? null,
      rate: options.rate || rate,
      pitch: options.pitch || pitch,
      volume: options.volume || volume,
    };
    speakSegmentsQueue(speech, splitTextForTTS(text), manner, options.onEnd);
    return true;
  }

  /** Whether nothing in this language can be heard here. An empty list of voices proves nothing: some devices never fill it. */
  const lacksVoice = (wanted: string) =>
    !isTTSSupported() || (voices.length > 0 && !fittingVoices(wanted).length);

  /** Without a voice for the language some browsers stay silent and report no error. */
  function explainMissingVoice(): void {
    if (current && lacksVoice(current.language)) explainSilence('noVoice');
  }

  function speakSegmentsQueue(
    speech: Speech,
    [chunk, ...rest]: string[],
    manner: Partial<SpeechSynthesisUtterance>,
    onEnd?: SpeakOptions['onEnd'],
  ): void {
    const utterance = Object.assign(new SpeechSynthesisUtterance(chunk), manner);
    speech.utterance = utterance;
    const next = () => {
      clearInterval(watch);
      utterance.onstart = utterance.onend = utterance.onerror = null;
      if (speech === current && rest.length) return speakSegmentsQueue(speech, rest, manner, onEnd);
      if (speech === current) current = undefined;
      onEnd?.(!speech.heard || lacksVoice(speech.language));
    };
    // Some browsers neither speak nor say why.
    const watch = setInterval(() => {
      if (synthesis!.paused) return;
      if (speech === current) {
        explainSilence(fittingVoices(speech.language).length ? 'noSound' : 'noVoice');
        current = undefined;
      }
      next();
    }, patience);
    utterance.onstart = () => {
      speech.heard = true;
      clearInterval(watch);
    };
    utterance.onend = () => {
      speech.heard = true;
      next();
    };
    utterance.onerror = ({ error }) => {
      if (speech === current) {
        console.warn('[VoiceService] TTS error:', error);
        explainFailure(error);
      }
      next();
    };
    synthesis!.speak(utterance);
  }

  function autoDetectLanguage(): Locale {
    const found = [storedLocale(), document.documentElement.lang].find(isLocale);
    setLanguage(found ?? 'zh-CN');
    return found ?? 'zh-CN';
  }

  /** The learner's choice of language is a write to the storage, wherever on the page it is made. */
  function watchLanguageChange(): void {
    try {
      const write = Storage.prototype.setItem;
      Storage.prototype.setItem = function (key, value) {
        if (key === localeKey && this === browserStore() && value !== language) setLanguage(value);
        return write.call(this, key, value);
      };
    } catch {}
  }

  if (synthesis) {
    synthesis.onvoiceschanged = () => {
      loadVoices();
      selectBestVoiceForLang(language);
      explainMissingVoice();
    };
    loadVoices();
    unlockSpeech();
  }
  autoDetectLanguage();
  watchLanguageChange();

  return Object.freeze({
    speak,
    stop,
    pause() {
      if (current) synthesis?.pause();
    },
    resume: () => synthesis?.resume(),
    isSpeaking: () => current !== undefined,
    setVoice(voice: SpeechSynthesisVoice) {
      preferred = voice;
    },
    getVoices() {
      if (!voices.length) loadVoices();
      return [...voices];
    },
    getVoicesByLang,
    selectBestVoiceForLang,
    setRate: (value: number) => void (rate = within(value, 0.5, 2)),
    setPitch: (value: number) => void (pitch = within(value, 0.5, 1.5)),
    setVolume: (value: number) => void (volume = within(value, 0, 1)),
    startRecognition: ({ lang }: { lang?: string } = {}) => ears.start(lang || language),
    stopRecognition: ears.stopRecognition,
    isRecognizing: ears.isRecognizing,
    setOnResult: ears.setOnResult,
    setOnError: ears.setOnError,
    setOnEnd: ears.setOnEnd,
    setLanguage,
    getCurrentLanguage: () => language,
    autoDetectLanguage,
    getSupportedLanguages: (): Locale[] => ['zh-CN', 'en', 'fr'],
    lacksVoice,
    isTTSSupported,
    isSTTSupported: ears.isSTTSupported,
    getSupportInfo: () => ({
      tts: isTTSSupported(),
      stt: ears.isSTTSupported(),
      ttsVoices: voices.length,
      currentLang: language,
      sttLang: speechOf(language).tag,
    }),
    FOLLOWUPS,
    SCENES,
  });
}

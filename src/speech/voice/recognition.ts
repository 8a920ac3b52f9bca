/*
 * Wraps the browser's speech recogniser. Each `start` builds a new one and makes it `current`; its
 * events update the shared `final` text and the `recognising` flag, then go out through three
 * callbacks, which stay set from one utterance to the next. Set them before `start`, which reports
 * a browser without an engine to `onError` at once.
 */
import { t } from '@/i18n/t';
import { speechOf } from '@/lib/speech/languages';
import { type Recogniser, recogniserOf } from '@/lib/speech/recogniser';

export type Heard = { final: string; interim: string; isFinal: boolean };
export type Failure = { error: string; message: string };

/**
 * Takes the codes of the browser's error event, and `not-supported`, which `start` reports itself.
 * Unknown codes get the general text.
 */
function getSTTErrorMessage(code: string): string {
  switch (code) {
    case 'not-supported':
      return t('speech.recognition.notSupported', '当前浏览器不支持语音识别');
    case 'no-speech':
      return t('speech.recognition.noSpeech', '没有听到声音，请再说一次');
    case 'aborted':
      return t('speech.recognition.aborted', '语音识别已停止');
    case 'audio-capture':
      return t('speech.recognition.noMicrophone', '没有找到麦克风');
    case 'network':
      return t('speech.recognition.network', '网络连接失败，无法识别语音');
    case 'not-allowed':
      return t('speech.recognition.notAllowed', '请在浏览器设置中允许使用麦克风');
    case 'service-not-allowed':
      return t('speech.recognition.serviceNotAllowed', '此设备不允许使用语音识别');
    case 'language-not-supported':
      return t('speech.recognition.language', '此设备不能识别这种语言');
    default:
      return t('speech.recognition.other', '语音识别失败，请再试一次');
  }
}

/** Hears one utterance at a time. Late news of a recogniser that another one has replaced is ignored. */
export function recognition(page: Window = window) {
  let current: Recogniser | undefined;
  let recognising = false;
  let final = '';
  let onResult: ((heard: Heard) => void) | undefined;
  let onError: ((failure: Failure) => void) | undefined;
  let onEnd: ((heard: { final: string }) => void) | undefined;

  const engine = () => recogniserOf(page);

  function createRecognizer(Engine: new () => Recogniser, language: string): Recogniser {
    const recogniser = new Engine();
    recogniser.lang = speechOf(language).tag;
    recogniser.continuous = false;
    recogniser.interimResults = true;
    recogniser.maxAlternatives = 1;

    // `resultIndex` is the first result that changed, so finished text isn't added twice: with A
    // final, B interim and index 1, only B is read and `final` stays A. Interim text is gathered
    // anew at each event.
    recogniser.onresult = ({ resultIndex, results }) => {
      if (recogniser !== current) return;
      let interim = '';
      for (const result of Array.from(results).slice(resultIndex)) {
        const text = result[0]?.transcript ?? '';
        if (result.isFinal) final += text;
        else interim += text;
      }
      onResult?.({ final, interim, isFinal: results[results.length - 1]?.isFinal === true });
    };
    recogniser.onerror = ({ error }) => {
      if (recogniser !== current) return;
      console.warn('[VoiceService] STT error:', error);
      recognising = false;
      onError?.({ error, message: getSTTErrorMessage(error) });
    };
    recogniser.onend = () => {
      if (recogniser !== current) return;
      recognising = false;
      onEnd?.({ final });
    };
    return recogniser;
  }

  // Leaves `current` in place, so what the browser still delivers after the stop reaches the
  // callbacks.
  function stopRecognition(): void {
    if (recognising)
      try {
        current?.stop();
      } catch {}
    recognising = false;
  }

  return {
    start(language: string): boolean {
      const Engine = engine();
      if (!Engine) {
        onError?.({ error: 'not-supported', message: getSTTErrorMessage('not-supported') });
        return false;
      }
      stopRecognition();
      // Replacing `current` right after the stop mutes the old recogniser, whose last words would
      // otherwise be added to the new `final`.
      current = createRecognizer(Engine, language);
      final = '';
      try {
        current.start();
      } catch (error) {
        console.error('[VoiceService] STT start error:', error);
        return false;
      }
      recognising = true;
      return true;
    },
    stopRecognition,
    isRecognizing: () => recognising,
    // Called without an argument, a setter removes its callback.
    setOnResult: (callback?: typeof onResult) => void (onResult = callback),
    setOnError: (callback?: typeof onError) => void (onError = callback),
    setOnEnd: (callback?: typeof onEnd) => void (onEnd = callback),
    isSTTSupported: () => !!engine(),
  };
}

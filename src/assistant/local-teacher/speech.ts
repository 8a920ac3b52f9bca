/*
 * Speaks and listens through the browser's own speech interfaces. `speak` cuts a text into chunks
 * and starts each one when the one before ends, while `startListen` passes the recogniser's events
 * on to callbacks. The voices, the number of the latest speech and the utterance in progress are
 * shared by all calls on one `localSpeech` object, so a new speech there replaces the one before.
 * Both directions fall back on the interface's language when the caller names none.
 */
import { localeKey } from '@/i18n/preference';
import { readText, safeStore } from '@/lib/device/storage';
import { splitTextForTTS } from '@/lib/speech/chunks';
import { bestVoice, speechOf } from '@/lib/speech/languages';
import { isCantonese } from '@/lib/speech/mandarin';
import { type Recogniser, recogniserOf } from '@/lib/speech/recogniser';

export type SpeakOptions = {
  rate?: number;
  pitch?: number;
  /**
   * Called when a speech is cut off by a newer one, too, not only when it was said to the end.
   * Whoever gets false from `speak` can't count on it.
   */
  onend?(): void;
  /** The language of the text; unless given, that of the interface. */
  lang?: string;
};
export type ListenCallbacks = {
  /**
   * Gets the words so far, but only while no part of them is final; from then on `onFinal` is
   * called instead.
   */
  onResult?(interim: string): void;
  onFinal?(text: string): void;
  onEnd?(): void;
  onError?(message: string): void;
  /** The language that is spoken; unless given, that of the interface. */
  lang?: string;
};

const listenErrors: Record<string, string> = {
  'not-allowed':
    '🎤 麦克风权限被拒绝！请点击地址栏左边的🔒锁图标 → 找到"麦克风" → 选择"允许" → 刷新页面后重试',
  'no-speech': '没有检测到语音，请大声说话，或检查麦克风是否正常',
  'audio-capture': '无法访问麦克风，请检查电脑麦克风是否被其他程序占用',
  network: '网络错误，语音识别需要联网，请检查网络连接',
};
listenErrors['service-not-allowed'] = listenErrors['not-allowed']!;

/** Speaking and listening with what the browser has, one utterance at a time. */
export function localSpeech(page: Window = window, store = safeStore()) {
  const synthesis: SpeechSynthesis | undefined = page.speechSynthesis;
  const Recognition = recogniserOf(page);

  let voices: SpeechSynthesisVoice[] = [];
  /** What belongs to an earlier speech goes on no more. */
  let latest = 0;
  /** Some browsers forget an utterance that nobody holds, and never end it. */
  let held: SpeechSynthesisUtterance | undefined;

  // `||` passes over empty values too: first the stored choice, then the page's `lang`, then
  // Chinese.
  const getCurrentUILang = () => readText(store, localeKey) || page.document.documentElement.lang || 'zh-CN';

  function loadVoices(): void {
    const list = synthesis?.getVoices() ?? [];
    // An empty list doesn't wipe out voices that are already known.
    if (list.length) voices = list;
  }
  if (synthesis) {
    // Browsers may load voices late and give an empty list at first, so the list is read now, at
    // this event, and again in `selectBestVoice` while it is empty.
    synthesis.onvoiceschanged = loadVoices;
    loadVoices();
  }

  function selectBestVoice(locale: string): SpeechSynthesisVoice | undefined {
    if (!voices.length) loadVoices();
    // Only the part before the hyphen counts, so a tag like fr-FR admits voices of every region.
    // Cantonese ones would pass as zh, hence the extra test below.
    const language = speechOf(locale).tag.split('-')[0]!;
    return bestVoice(
      voices.filter((voice) => voice.lang?.startsWith(language) && !isCantonese(voice)),
      locale,
    );
  }

  function speak(text: string, { rate, pitch, onend, lang }: SpeakOptions = {}): boolean {
    if (!synthesis || !text) return false;
    try {
      synthesis.cancel();
      // Makes chunks of the cancelled speech stop: if that was number 1, `latest` is now 2, and
      // its `next` calls `onend` instead of saying more.
      const speech = ++latest;
      const locale = lang ?? getCurrentUILang();
      const voice = selectBestVoice(locale) ?? null;
      const chunks = splitTextForTTS(text);
      const say = (at: number) => {
        const utterance = new SpeechSynthesisUtterance(chunks[at]);
        held = utterance;
        Object.assign(utterance, {
          lang: speechOf(locale).tag,
          voice,
          rate: rate || 0.95,
          pitch: pitch || 1,
          volume: 1,
        });
        const next = () => {
          // Cleared first, so that an utterance which reports both an error and an end moves on
          // only once.
          utterance.onend = utterance.onerror = null;
          // A late event of an old utterance must not let go of the one now being spoken.
          if (held === utterance) held = undefined;
          if (speech === latest && at + 1 < chunks.length) say(at + 1);
          else onend?.();
        };
        // An error moves on like an end, so one failed chunk doesn't silence the rest.
        utterance.onend = utterance.onerror = next;
        synthesis.speak(utterance);
      };
      say(0);
      // Tells that speaking was started, not that anything was heard.
      return true;
    } catch {
      return false;
    }
  }

  function startListen({ onResult, onFinal, onEnd, onError, lang }: ListenCallbacks): Recogniser | false {
    if (!Recognition) {
      onError?.('当前浏览器不支持语音识别，请用 Chrome 或 Edge 打开');
      return false;
    }
    const recogniser = new Recognition();
    recogniser.lang = speechOf(lang ?? getCurrentUILang()).tag;
    recogniser.interimResults = true;
    // Listening ends by itself after one utterance; for the next one, `startListen` has to be
    // called again.
    recogniser.continuous = false;
    recogniser.onresult = ({ results }) => {
      // Joins the first alternative of every result that is final, or of every one that isn't yet.
      const heard = (final: boolean) =>
        Array.from(results)
          .filter(({ isFinal }) => isFinal === final)
          .map((result) => result[0]?.transcript ?? '')
          .join('');
      const final = heard(true);
      if (final) onFinal?.(final);
      else onResult?.(heard(false));
    };
    // Codes without a text of their own get the general one. The browser still sends its end event
    // after an error, so `onEnd` can follow `onError`.
    recogniser.onerror = ({ error }) => onError?.(listenErrors[error] ?? '语音识别出错，请重试');
    recogniser.onend = () => onEnd?.();
    recogniser.start();
    return recogniser;
  }

  // Settled once, when the object is made.
  const [hears, speaks] = [!!Recognition, !!synthesis];
  return { speak, startListen, isSttSupported: () => hears, isTtsSupported: () => speaks };
}

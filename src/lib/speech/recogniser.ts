/** The part of the browser's speech recogniser that we use. Most browsers know it by its older name only. */
export interface Recogniser {
  lang: string;
  continuous: boolean;
  interimResults: boolean;
  maxAlternatives: number;
  onresult: (event: { resultIndex: number; results: ArrayLike<Result> }) => void;
  onerror: (event: { error: string }) => void;
  onstart: () => void;
  onend: () => void;
  onaudiostart: () => void;
  start(): void;
  /** Ends after what is still to be heard; `abort` drops that. */
  stop(): void;
  abort(): void;
}
type Result = ArrayLike<{ transcript: string }> & { isFinal: boolean };

declare global {
  interface Window {
    SpeechRecognition?: new () => Recogniser;
    webkitSpeechRecognition?: new () => Recogniser;
  }
}

/** The recogniser of the browser, which many lack. */
export const recogniserOf = (page: Window = window) => page.SpeechRecognition ?? page.webkitSpeechRecognition;

/** What a test machine lacks: voices, a recogniser, a microphone that can be refused, media on another origin. */
import type { Page } from '@playwright/test';

export type Voice = { name: string; lang: string; localService?: boolean; default?: boolean };
export type Utterance = {
  text: string;
  lang: string;
  rate: number;
  volume: number;
  voice?: string;
  ended: boolean;
};

declare global {
  interface Window {
    /** Whether somebody talks into the microphone of `fakeMicrophone`. */
    __talks?: boolean;
    __spoken: Utterance[];
    __recogniser?: {
      lang: string;
      running: boolean;
      say(text: string, final?: boolean): void;
      fail(code: string): void;
    };
  }
}

const usual: Voice[] = [
  { name: 'Korva Mandarin', lang: 'zh-CN', localService: true, default: true },
  { name: 'Korva English', lang: 'en-US', localService: true },
  { name: 'Korva Français', lang: 'fr-FR', localService: true },
];

/**
 * Gives the page a speech synthesiser with these voices. It speaks as many characters a second as told, and
 * `spoken(page)` lists what was begun. `late` delivers the list of voices only after that many milliseconds.
 */
export async function fakeVoices(page: Page, voices = usual, { perSecond = 200, late = 0 } = {}) {
  await page.addInitScript(
    ({ voices, perSecond, late }) => {
      class FakeUtterance extends EventTarget {
        lang = '';
        rate = 1;
        pitch = 1;
        volume = 1;
        voice: Voice | null = null;
        onstart?: (event: Event) => void;
        onend?: (event: Event) => void;
        onerror?: (event: Event) => void;
        constructor(public text = '') {
          super();
        }
      }
      const tell = (utterance: FakeUtterance, type: 'start' | 'end' | 'error', error?: string) => {
        const event = Object.assign(new Event(type), { utterance, error });
        utterance[`on${type}`]?.(event);
        utterance.dispatchEvent(event);
      };
      window.__spoken = [];
      const queue: FakeUtterance[] = [];
      let timer = 0;
      const next = () => {
        const utterance = queue[0];
        if (!utterance || timer) return;
        const { text, lang, rate, volume, voice } = utterance;
        const entry = { text, lang, rate, volume, voice: voice?.name, ended: false };
        window.__spoken.push(entry);
        tell(utterance, 'start');
        timer = window.setTimeout(
          () => {
            timer = 0;
            queue.shift();
            entry.ended = true;
            tell(utterance, 'end');
            next();
          },
          (text.length / perSecond) * 1000,
        );
      };
      let ready = !late;
      const synthesis = Object.assign(new EventTarget(), {
        onvoiceschanged: undefined as ((event: Event) => void) | undefined,
        paused: false,
        getVoices: () => (ready ? voices : []),
        speak(utterance: FakeUtterance) {
          // Only iPhones need to be asked for nothing first.
          if (!utterance.text) return;
          queue.push(utterance);
          setTimeout(next);
        },
        cancel() {
          clearTimeout(timer);
          timer = 0;
          // Cancelled speeches report late, as real engines do.
          for (const utterance of queue.splice(0)) setTimeout(() => tell(utterance, 'error', 'interrupted'));
        },
        pause() {},
        resume() {},
      });
      Object.defineProperties(synthesis, {
        speaking: { get: () => queue.length > 0 },
        pending: { get: () => queue.length > 1 },
      });
      if (late)
        setTimeout(() => {
          ready = true;
          const event = new Event('voiceschanged');
          synthesis.onvoiceschanged?.(event);
          synthesis.dispatchEvent(event);
        }, late);
      Object.defineProperty(window, 'speechSynthesis', { value: synthesis, configurable: true });
      Object.assign(window, { SpeechSynthesisUtterance: FakeUtterance });
    },
    { voices, perSecond, late },
  );
}

export const spoken = (page: Page) => page.evaluate(() => window.__spoken);

/** Gives the page a speech recogniser; `window.__recogniser` is the one running, to be told what it hears. */
export async function fakeRecogniser(page: Page) {
  await page.addInitScript(() => {
    class FakeRecogniser extends EventTarget {
      lang = '';
      continuous = false;
      interimResults = false;
      maxAlternatives = 1;
      running = false;
      results: { isFinal: boolean; length: number; 0: { transcript: string; confidence: number } }[] = [];
      [handler: `on${string}`]: ((event: Event) => void) | undefined;
      tell(type: string, detail: object = {}) {
        const event = Object.assign(new Event(type), detail);
        this[`on${type}`]?.(event);
        this.dispatchEvent(event);
      }
      start() {
        if (this.running) throw new DOMException('already started', 'InvalidStateError');
        this.running = true;
        this.results = [];
        window.__recogniser = this;
        setTimeout(() => {
          // One that is refused never starts.
          if (!this.running) return;
          this.tell('start');
          this.tell('audiostart');
        });
      }
      stop() {
        if (!this.running) return;
        this.running = false;
        setTimeout(() => this.tell('end'));
      }
      abort() {
        this.stop();
      }
      say(transcript: string, isFinal = true) {
        const last = this.results.at(-1);
        if (last && !last.isFinal) this.results.pop();
        this.results.push({ isFinal, length: 1, 0: { transcript, confidence: 0.9 } });
        this.tell('result', { resultIndex: this.results.length - 1, results: this.results });
        if (isFinal && !this.continuous) this.stop();
      }
      fail(error: string) {
        this.tell('error', { error });
        this.stop();
      }
    }
    Object.assign(window, { SpeechRecognition: FakeRecogniser, webkitSpeechRecognition: FakeRecogniser });
  });
}

/** Without this call the browser's own test microphone answers, with a beep every second. */
export async function refuseMicrophone(page: Page, name = 'NotAllowedError') {
  await page.addInitScript((name) => {
    navigator.mediaDevices.getUserMedia = () => Promise.reject(new DOMException('refused', name));
    // The browser's recogniser has no other one.
    if (window.webkitSpeechRecognition)
      Object.assign(window.webkitSpeechRecognition.prototype, {
        start(this: EventTarget) {
          setTimeout(() => this.dispatchEvent(Object.assign(new Event('error'), { error: 'not-allowed' })));
        },
      });
  }, name);
}

/** Gives the page a microphone in a quiet room; `talk` says something into it. */
export async function fakeMicrophone(page: Page) {
  await page.addInitScript(() => {
    navigator.mediaDevices.getUserMedia = async () => {
      const graph = new AudioContext();
      const voice = graph.createOscillator();
      const loudness = graph.createGain();
      const microphone = graph.createMediaStreamDestination();
      setInterval(() => {
        loudness.gain.value = window.__talks ? 0.5 : 0;
      }, 20);
      loudness.gain.value = 0;
      voice.connect(loudness).connect(microphone);
      voice.start();
      return microphone.stream;
    };
  });
}

export async function talk(page: Page, milliseconds = 400) {
  await page.evaluate(async (milliseconds) => {
    window.__talks = true;
    await new Promise((done) => setTimeout(done, milliseconds));
    window.__talks = false;
  }, milliseconds);
}

/** A tone as a 16 kHz WAV file. */
export function tone(seconds = 0.2): Buffer {
  const count = Math.round(16000 * seconds);
  const wav = Buffer.alloc(44 + count * 2);
  wav.write('RIFF', 0);
  wav.writeUInt32LE(36 + count * 2, 4);
  wav.write('WAVEfmt ', 8);
  wav.writeUInt32LE(16, 16);
  wav.writeUInt16LE(1, 20);
  wav.writeUInt16LE(1, 22);
  wav.writeUInt32LE(16000, 24);
  wav.writeUInt32LE(32000, 28);
  wav.writeUInt16LE(2, 32);
  wav.writeUInt16LE(16, 34);
  wav.write('data', 36);
  wav.writeUInt32LE(count * 2, 40);
  for (let i = 0; i < count; i++)
    wav.writeInt16LE(Math.round(8000 * Math.sin((i * 2 * Math.PI * 440) / 16000)), 44 + i * 2);
  return wav;
}

/** Serves files from another origin; a path that is not among them answers 404. */
export async function fakeOrigin(page: Page, origin: string, files: Record<string, Buffer | string>) {
  await page.route(`${origin}/**`, (route) => {
    const body = files[new URL(route.request().url()).pathname];
    return route.fulfill({
      status: body === undefined ? 404 : 200,
      headers: { 'access-control-allow-origin': '*', 'accept-ranges': 'none' },
      contentType: typeof body === 'string' ? 'text/plain' : 'audio/wav',
      body: body ?? '',
    });
  });
}

/** Takes the page out of sight, as a call does on a phone, or brings it back. */
export const setHidden = (page: Page, hidden: boolean) =>
  page.evaluate((hidden) => {
    Object.defineProperty(document, 'hidden', { value: hidden, configurable: true });
    document.dispatchEvent(new Event('visibilitychange'));
  }, hidden);

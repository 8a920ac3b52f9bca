import { recognise } from './recogniser';
import { type Recording, record } from './recording';

type Uses = {
  /** Its class while it records. */
  on: string;
  language(): string;
  /** What to say when there is no microphone. */
  refused(): string;
  /** The most milliseconds. */
  longest?: number;
  /** What the browser has heard so far. */
  onText?(text: string): void;
  recorded(sound: Blob, heard: string): Promise<void>;
};

/** One tap begins a recording, the next one ends it. Where the browser can, it listens at the same time. */
export function recordButton(button: HTMLButtonElement, uses: Uses): void {
  const face = button.textContent;
  let recording: Recording | undefined;

  async function start(): Promise<void> {
    let heard = '';
    let end = 0;
    let stopListening: (() => void) | undefined;
    button.disabled = true;
    try {
      recording = await record((sound) => {
        recording = undefined;
        clearTimeout(end);
        stopListening?.();
        button.classList.remove(uses.on);
        button.textContent = face;
        void uses.recorded(sound, heard);
      });
    } catch {
      return alert(uses.refused());
    } finally {
      button.disabled = false;
    }
    button.classList.add(uses.on);
    button.textContent = '⏹️';
    stopListening = recognise({
      language: uses.language(),
      continuous: true,
      onText(text) {
        if (!recording) return;
        heard = text;
        uses.onText?.(text);
      },
    });
    if (uses.longest) end = window.setTimeout(() => recording?.stop(), uses.longest);
  }

  button.addEventListener('click', () => {
    if (recording) recording.stop();
    else void start();
  });
}

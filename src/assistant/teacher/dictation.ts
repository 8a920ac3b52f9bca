import { byId } from '@/lib/by-id';
import { recognise } from '../voice/recogniser';
import { type Recording, record } from '../voice/recording';
import { wordsOf } from '../voice/transcript';

const longest = 8000;

/** Writes what the learner says into the field, to be checked and sent. */
export function dictation(): void {
  const button = byId<HTMLButtonElement>('korvDictBtn');
  const input = byId<HTMLInputElement>('inputBox');
  const write = (text: string) => {
    input.value = text;
  };
  let recording: Recording | undefined;

  async function start(): Promise<void> {
    let heard = '';
    let stopListening: (() => void) | undefined;
    let end = 0;
    button.disabled = true;
    try {
      recording = await record(async (sound) => {
        recording = undefined;
        clearTimeout(end);
        stopListening?.();
        button.classList.remove('active');
        button.textContent = '…';
        button.disabled = true;
        const text = await wordsOf(sound, heard);
        button.textContent = '🎤';
        button.disabled = false;
        if (!text) return alert('没听清 😅 再说一次，或者直接打字。');
        write(text);
        input.focus();
      });
    } catch {
      return alert('无法使用麦克风：请点地址栏左侧的锁图标，允许麦克风后重试。');
    } finally {
      button.disabled = false;
    }
    button.classList.add('active');
    button.textContent = '⏹️';
    stopListening = recognise({
      language: 'zh-CN',
      continuous: true,
      onText(text) {
        if (!recording) return;
        heard = text;
        write(text);
      },
    });
    end = window.setTimeout(() => recording?.stop(), longest);
  }

  button.addEventListener('click', () => {
    if (recording) recording.stop();
    else void start();
  });
}

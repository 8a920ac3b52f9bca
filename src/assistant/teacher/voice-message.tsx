import { byId } from '@/lib/by-id';
import { knSrLang, recognise } from '../voice/recogniser';
import { type Recording, record } from '../voice/recording';
import { wordsOf } from '../voice/transcript';
import { showAnswer } from './answer';
import type { Ask } from './conversation';
import { addRow } from './row';

/** Sends the teacher a recorded message, as sound and in words. */
export function voiceMessage(ask: Ask): void {
  const button = byId<HTMLButtonElement>('korvVoiceMsgBtn');
  let recording: Recording | undefined;

  async function send(sound: Blob, heard: string): Promise<void> {
    addRow('user', {
      face: '😊',
      // biome-ignore lint/a11y/useMediaCaption: the words follow as a message
      children: <audio controls src={URL.createObjectURL(sound)} />,
    });
    const text = await wordsOf(sound, heard);
    if (!text) return window.addMessage?.('（语音已收到。没转成文字，用 🎤 再说一遍，或直接打字 😊）');
    window.addMessage?.(text, true);
    await showAnswer(ask(text), '网络出错了，稍后再试 😅');
  }

  async function start(): Promise<void> {
    let heard = '';
    let stopListening: (() => void) | undefined;
    button.disabled = true;
    try {
      recording = await record((sound) => {
        recording = undefined;
        button.classList.remove('rec');
        button.textContent = '🎙️';
        stopListening?.();
        void send(sound, heard);
      });
    } catch {
      return alert('无法使用麦克风，请在浏览器地址栏允许麦克风权限。');
    } finally {
      button.disabled = false;
    }
    button.classList.add('rec');
    button.textContent = '⏹️';
    stopListening = recognise({
      language: knSrLang(),
      continuous: true,
      onText(text) {
        heard = text;
      },
    });
  }

  button.addEventListener('click', () => {
    if (recording) recording.stop();
    else void start();
  });
}

import { byId } from '@/lib/by-id';
import { recordButton } from '../voice/record-button';
import { wordsOf } from '../voice/transcript';

/** Writes what the learner says into the field, to be checked and sent. */
export function dictation(): void {
  const button = byId<HTMLButtonElement>('korvDictBtn');
  const input = byId<HTMLInputElement>('inputBox');
  const write = (text: string) => {
    input.value = text;
  };

  recordButton(button, {
    on: 'active',
    language: () => 'zh-CN',
    refused: '无法使用麦克风：请点地址栏左侧的锁图标，允许麦克风后重试。',
    longest: 8000,
    onText: write,
    async recorded(sound, heard) {
      button.textContent = '…';
      button.disabled = true;
      const text = await wordsOf(sound, heard);
      button.textContent = '🎤';
      button.disabled = false;
      if (!text) return alert('没听清 😅 再说一次，或者直接打字。');
      write(text);
      input.focus();
    },
  });
}

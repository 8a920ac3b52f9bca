/*
 * Ties the dictation button to the field. Text from `onText` and the final words from `wordsOf`
 * both go through `write`, which replaces what the field held.
 */
import { byId } from '@/lib/page/by-id';
import { recordButton } from '../voice/record-button';
import { wordsOf } from '../voice/transcript';
import { notice } from './notices';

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
    refused: () => notice('refused'),
    longest: 8000,
    onText: write,
    async recorded(sound, heard) {
      // The button stays disabled while the words are worked out, so no second recording can be
      // started from it meanwhile.
      button.textContent = '…';
      button.disabled = true;
      const text = await wordsOf(sound, heard);
      button.textContent = '🎤';
      button.disabled = false;
      if (!text) return alert(notice('unheard'));
      write(text);
      input.focus();
    },
  });
}

/*
 * Turns a recording into a message to the teacher. The sound appears first as a player in the
 * learner's row, then `wordsOf` gives its words, which are shown as a second bubble and sent
 * through the shared `ask`.
 */
import { byId } from '@/lib/page/by-id';
import { knSrLang } from '../voice/recogniser';
import { recordButton } from '../voice/record-button';
import { wordsOf } from '../voice/transcript';
import { showAnswer } from './answer';
import type { Ask } from './conversation';
import { notice } from './notices';
import { addRow } from './row';

/** Sends the teacher a recorded message, as sound and in words. */
export const voiceMessage = (ask: Ask) =>
  recordButton(byId<HTMLButtonElement>('korvVoiceMsgBtn'), {
    on: 'rec',
    language: knSrLang,
    refused: () => notice('messageRefused'),
    async recorded(sound, heard) {
      addRow('user', {
        face: '😊',
        // biome-ignore lint/a11y/useMediaCaption: the words follow as a message
        children: <audio controls src={URL.createObjectURL(sound)} />,
      });
      const text = await wordsOf(sound, heard);
      // Without words the teacher is not asked; the player stays, and the notice appears as a
      // bubble of the teacher's.
      if (!text) return window.addMessage?.(notice('messageUnheard'));
      window.addMessage?.(text, true);
      await showAnswer(ask(text), '网络出错了，稍后再试 😅');
    },
  });

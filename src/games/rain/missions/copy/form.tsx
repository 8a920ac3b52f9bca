/*
 * Shows the sentence with a field to type it in, and lets isCopy judge the text on submit. The
 * input itself holds the text, which is read only at that moment. A wrong copy shakes the form and
 * stays there to be corrected.
 */
import { asTyped } from '@/ui/as-typed';
import { flash } from '../../fall/effects';
import { say } from '../../texts';
import { isCopy } from './rules';

type Props = { sentence: string; pinyin?: string; onRight(): void; onWrong(): void };

export function CopyForm({ sentence, pinyin, onRight, onWrong }: Props) {
  return (
    <>
      <p class="pl-prompt" lang="zh-CN">
        {sentence}
      </p>
      <form
        class="pl-copy"
        onSubmit={(event) => {
          // Otherwise the browser would send the form and leave the game.
          event.preventDefault();
          const form = event.currentTarget;
          if (isCopy(form.querySelector('input')!.value, sentence, pinyin)) return onRight();
          flash(form, 'shake');
          onWrong();
        }}
      >
        <input
          class="input"
          type="text"
          lang="zh-CN"
          placeholder={say('copyPh')}
          aria-label={say('copyPh')}
          {...asTyped}
          enterkeyhint="done"
        />
        <button type="submit" class="pl-choice">
          {say('copyOk')}
        </button>
      </form>
    </>
  );
}

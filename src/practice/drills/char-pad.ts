/*
 * Builds a pad of keys from the Chinese characters of an answer and appends it to a container. The
 * keys work on the value of the given input directly and then give it the focus, so whoever reads
 * the answer must read it from the input.
 */
import { addStyle } from '@/ui/add-style';

const style = `.char-pad { display: flex; flex-wrap: wrap; gap: 8px; }
.char-pad .cp-lbl { flex-basis: 100%; color: var(--soft-ink); font-size: var(--small); }
.char-pad button {
  min-width: 44px; min-height: 44px; padding: 4px 10px; border: 1.5px solid var(--line); border-radius: 10px;
  background: var(--surface); font: 1.375rem / 1.2 var(--reading-face);
}
.char-pad .cp-util { color: var(--soft-ink); font: 600 var(--small) / 1.2 var(--face); }`;

const usualLabel = 'Pas de clavier chinois ? Touchez les caractères pour composer la réponse.';

/** The characters of an answer as keys, for learners without a Chinese keyboard. */
export function charPad(
  container: Element,
  answer: string,
  input: HTMLInputElement | null | undefined,
  label = usualLabel,
): void {
  // Each character gets one key, in the order of first appearance: 很好，很好。 gives 很 and 好.
  // Punctuation, digits and Latin letters get none.
  const characters = new Set(answer.match(/[\u4e00-\u9fa5]/g));
  if (!characters.size || !input) return;
  addStyle('korv-pad-style', style);

  const pad = Object.assign(document.createElement('div'), { className: 'char-pad' });
  const line = Object.assign(document.createElement('div'), { className: 'cp-lbl', textContent: label });
  const isEnglish = document.documentElement.lang.startsWith('en');
  // `type` makes the new value from the old one, which lets characters, deleting and clearing
  // share one handler.
  const key = (text: string, type: (value: string) => string, className = '') => {
    const button = Object.assign(document.createElement('button'), {
      type: 'button',
      className,
      textContent: text,
    });
    if (!className) button.lang = 'zh-CN';
    button.onclick = () => {
      // The keys stay on the page after the answer, when the input is disabled.
      if (input.disabled) return;
      input.value = type(input.value);
      input.focus();
    };
    return button;
  };
  pad.append(
    line,
    ...[...characters].map((character) => key(character, (value) => value + character)),
    key('⌫', (value) => [...value].slice(0, -1).join(''), 'cp-util'),
    key(isEnglish ? 'Clear' : 'Effacer', () => '', 'cp-util'),
  );
  container.append(pad);
}

import { useMemo } from 'preact/hooks';
import { shuffled } from '@/lib/chance';
import { hasChinese } from '@/lib/text';
import { flash } from '../fall/effects';
import { meaningLanguage } from '../texts';

type Props = {
  label: string;
  prompt: string;
  right: string;
  /** Up to two wrong answers. */
  wrong: readonly string[];
  onRight(): void;
  onWrong(): void;
};

const languageOf = (text: string) => (hasChinese(text) ? 'zh-CN' : meaningLanguage());

/** Two texts for wrong answers, by chance; an empty one fits nowhere. */
export function twoOf<T>(list: readonly T[], textOf: (one: T) => string | undefined | false): string[] {
  const found = new Set<string>();
  for (const one of shuffled(list)) {
    const text = textOf(one);
    if (text) found.add(text);
    if (found.size === 2) break;
  }
  return [...found];
}

/** The right answer among up to three. A wrong one only goes away: the word falls on. */
export function Choices({ label, prompt, right, wrong, onRight, onWrong }: Props) {
  const options = useMemo(() => shuffled([right, ...wrong]), []);
  return (
    <>
      <p class="pl-label">{label}</p>
      <p class="pl-prompt" lang={languageOf(prompt)}>
        {prompt}
      </p>
      <div class="pl-choices">
        {options.map((option) => (
          <button
            key={option}
            type="button"
            class={option.length > 10 ? 'pl-choice long' : 'pl-choice'}
            lang={languageOf(option)}
            onClick={({ currentTarget }) => {
              if (option === right) return onRight();
              currentTarget.disabled = true;
              flash(currentTarget, 'shake');
              onWrong();
            }}
          >
            {option}
          </button>
        ))}
      </div>
    </>
  );
}

import { useMemo } from 'preact/hooks';
import { shuffled } from '@/lib/chance';
import { hasChinese } from '@/lib/text';
import { flash } from '../fall/effects';
import { meaningLanguage } from '../texts';

type Props = {
  label: string;
  prompt: string;
  right: string;
  others: readonly string[];
  onRight(): void;
  onWrong(): void;
};

const languageOf = (text: string) => (hasChinese(text) ? 'zh-CN' : meaningLanguage());

/** The right answer among up to three. A wrong one only goes away: the word falls on. */
export function Choices({ label, prompt, right, others, onRight, onWrong }: Props) {
  const options = useMemo(
    () => shuffled([right, ...shuffled([...new Set(others)].filter((one) => one !== right)).slice(0, 2)]),
    [],
  );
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

import { shuffled } from '@/lib/chance';

/** The right answer among wrong ones, each under a letter. */
export function lettered(right: string, wrong: string[]) {
  const contents = shuffled([right, ...new Set(wrong.filter((one) => one !== right))]);
  const options = contents.map((content, i) => ({ key: 'ABCDEF'[i]!, content }));
  return { options, correct: 'ABCDEF'[contents.indexOf(right)]! };
}

/** How an explanation is written down: `partsOf` reads it. */
export const explained = ({ zh, pinyin, meaning }: { zh: string; pinyin: string; meaning: string }) => ({
  text: `${zh} (${pinyin}) ${meaning}`,
});

import { grammarRows } from '@/practice/at-build/bank';
import { commonTexts, grammarFiles } from '@/syllabus/base';

export { bankRows as guessesAt } from '@/practice/at-build/asked';

export const reads = [...commonTexts, ...grammarFiles];
export default `window.Q01Questions=${JSON.stringify(grammarRows())};`;

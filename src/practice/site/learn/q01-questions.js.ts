import { grammarRows } from '@/practice/at-build/bank';
import { commonTexts, grammarFiles } from '@/syllabus/base';

export { bankRows as guessesAt } from '@/practice/at-build/asked';

export const reads = [...commonTexts, ...grammarFiles];
// Phones read so many rows faster as a text than as code.
export default `window.Q01Questions=JSON.parse(${JSON.stringify(JSON.stringify(grammarRows()))});`;

import { grammarRows } from '@/practice/at-build/bank';

export { bankRows as guessesAt } from '@/practice/at-build/asked';

// Phones read so many rows faster as a text than as code.
export default `window.Q01Questions=JSON.parse(${JSON.stringify(JSON.stringify(grammarRows()))});`;

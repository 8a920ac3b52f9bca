import type { Language, Said } from './said';

/** Whether one sentence names somebody or something of a kind that the other doesn't have, and the other way round. */
export function exchanges(kinds: Record<Language, RegExp[]>, answer: Said, model: Said): boolean {
  const named = kinds[answer.language].map((kind, i) => [
    kind.test(answer.text),
    kinds[model.language][i]!.test(model.text),
  ]);
  return named.some(([own, right]) => own && !right) && named.some(([own, right]) => right && !own);
}

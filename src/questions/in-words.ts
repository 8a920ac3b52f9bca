/** Questions and answers as plain text. */
import type { MaterialItem } from './record';

/** The letter of an option by its place. */
export const letter = (place: number) => String.fromCharCode(65 + place);

/** What was read, heard and seen. */
export const materialsText = (items: readonly MaterialItem[]) =>
  items
    .map((item) =>
      item.kind === 'text' ? item.text : item.label && `${item.kind === 'audio' ? '🔊' : '🖼'} ${item.label}`,
    )
    .filter(Boolean)
    .join('  ');

export const pairsText = (pairs: Record<string, unknown>) =>
  Object.entries(pairs)
    .map(([left, right]) => `${left}→${right}`)
    .join('  ');

/** For fields that take Chinese or pinyin: phones leave them as they were typed. */
export const asTyped = {
  autocomplete: 'off',
  autocapitalize: 'none',
  // Written like this, it arrives as an attribute. The property of newer browsers takes any text, “off” too, for true.
  autoCorrect: 'off',
  spellcheck: false,
} as const;

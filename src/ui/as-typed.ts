/** For fields that take Chinese or pinyin: phones leave them as they were typed. */
export const asTyped = {
  autocomplete: 'off',
  autocapitalize: 'none',
  autocorrect: 'off',
  spellcheck: false,
} as const;

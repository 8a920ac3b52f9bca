import type { TextKey } from './text-key';

/** Attributes whose texts come from the dictionaries. In a page, the build writes the authored text in. */
interface TextAttributes {
  'data-i18n'?: TextKey;
  'data-i18n-placeholder'?: TextKey;
  'data-i18n-aria-label'?: TextKey;
  'data-i18n-title'?: TextKey;
  'data-i18n-content'?: TextKey;
  'data-i18n-value'?: TextKey;
  'data-i18n-alt'?: TextKey;
}

declare module 'preact' {
  interface PreactDOMAttributes extends TextAttributes {}
}

/** A branch of the dictionaries in all languages, put in at build time: `import texts from 'texts:learn.home'`. */
declare module 'texts:*' {
  // The shape is that of the branch; readers name it where they use it.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  const branch: Record<import('./locale').Locale, any>;
  export default branch;
}

/** The Chinese of a branch alone, for scripts that fall back on it: `import chinese from 'chinese:discover.cpd'`. */
declare module 'chinese:*' {
  const texts: Record<string, string>;
  export default texts;
}

/** One icon (`icon:lucide/search`) or picture (`icon:fluent-emoji-flat/red-apple`) of the installed sets. */
declare module 'icon:*' {
  const drawing: { body: string; size: number };
  export default drawing;
}

/** The official words of a level, without the digits of homographs: `import hsk1 from 'words:1'`. */
declare module 'words:*' {
  const words: string[];
  export default words;
}

/** How long an official table is: `import points from 'count:grammar'`. */
declare module 'count:*' {
  const length: number;
  export default length;
}

/** A style sheet that a script brings along: `import style from './card.css' with { type: 'text' }`. */
declare module '*.css' {
  const style: string;
  export default style;
}

/** A drawing that becomes part of a page: `import picture from './icon.svg' with { type: 'text' }`. */
declare module '*.svg' {
  const markup: string;
  export default markup;
}

/** Lines that people write, for the script that reads them: `import lines from './pictures.txt' with { type: 'text' }`. */
declare module '*.txt' {
  const lines: string;
  export default lines;
}

/** All records that are declared as a learner's, each with its rule of `./join`. */
declare module 'keys:learner' {
  const rules: Record<string, keyof typeof import('./device/join')>;
  export default rules;
}

/** The learner's records that are on all devices of an account. */
declare module 'keys:follows' {
  const names: string[];
  export default names;
}

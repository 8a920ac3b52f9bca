/** A branch of the dictionaries in all languages, put in at build time: `import texts from 'texts:learn.home'`. */
declare module 'texts:*' {
  // The shape is that of the branch; readers name it where they use it.
  // biome-ignore lint/suspicious/noExplicitAny: see above
  const branch: Record<import('./locale').Locale, any>;
  export default branch;
}

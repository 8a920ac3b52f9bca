/** A text in pieces: those at odd places are Chinese, with the signs that belong to it. */
export const byLanguage = (text: string): string[] =>
  text.split(/((?:\p{Script=Han}|[，。？！、：；“”](?=\p{Script=Han}|$| ))+)/u);

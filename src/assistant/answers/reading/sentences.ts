/** The sentences of a message, in whatever languages; « … ? » has a blank before its sign. */
export const sentencesOf = (text: string): string[] =>
  text
    .split(/(?<=[.!?…。！？][»”"」)]*)\s+(?![.!?…»”"])|(?<=[。！？])(?![。！？」”"’）)\s])|\n+/u)
    .map((one) => one.trim())
    .filter((one) => /[\p{L}\p{N}]/u.test(one));

/** What one says before one says something: « Bon, ben… », “Ok so”. */
const noise =
  /^(?:(?:(?:ha){2,}|(?:he){2,}|lol|mdr|ok(?:ay)?|so|well|right|bon|ben|bah|alors|eh bien|euh+|hum+|huh|hein|oh|ah|aha|hmm+|哈+)\b[\s,.!…，。！]*)+(?=.)/iu;
export const withoutNoise = (text: string): string => text.replace(noise, '');

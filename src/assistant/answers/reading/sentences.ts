/** What one says before one says something: « Bon, ben… », “Ok so”. */
const noises =
  '(?:(?:(?:ha){2,}|(?:he){2,}|lol|mdr|ok(?:ay)?|so|well|right|bon|ben|bah|alors|eh bien|euh+|hum+|huh|hein|oh|ah|aha|hmm+)(?!\\p{L})|哈+)[\\s,.!?…，。！]*';
const noise = new RegExp(`^(?:${noises})+(?=.)`, 'iu');
const onlyNoise = new RegExp(
  `^(?:${noises}){2,}$|^(?:bon|ben|bah|alors|well|so|hein|huh|euh+|oh|ah|(?:ha){2,}|哈+)[\\s,.!?…，。！]*$`,
  'iu',
);
export const withoutNoise = (text: string): string => text.replace(noise, '');

/** The sentences of a message, in whatever languages; « … ? » has a blank before its sign. */
export const sentencesOf = (text: string): string[] =>
  text
    .split(/(?<=[.!?…。！？][»”"」)]*)\s+(?![.!?…»”"])|(?<=[。！？])(?![。！？」”"’）)\s])|\n+/u)
    .map((one) => one.trim())
    .filter((one) => /[\p{L}\p{N}]/u.test(one) && !onlyNoise.test(one));

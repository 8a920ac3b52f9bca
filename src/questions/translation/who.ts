/** Whom a sentence speaks of, and whose things. */
import { exchanges } from './exchanged';
import { withoutOwners } from './places';
import type { Language, Said } from './said';

/** The speaker, who is spoken to, and others. */
const persons: Record<Language, RegExp[]> = {
  zh: [
    /[我咱]们?(?!们?的|们?家|爱人|爸|妈|父|母|哥|弟|姐|妹|爷|奶|女儿|儿子|班|经理|学校|公司)/,
    /[你您](?!们?的|们?家|爸|妈|父|母|哥|弟|姐|妹|看[，！])/,
    /[他她](?!们?的|们?家|爸|妈|父|母|哥|弟|姐|妹)/,
  ],
  fr: [
    /\b(?:je|j|me|m|moi|mon|ma|mes|nous|notre|nos|on)\b/,
    /\b(?:tu|te|t|toi|ton|ta|tes|vous|votre|vos)\b/,
    /\b(?:ils?|elles?|lui|eux|son|sa|ses|leurs?)\b/,
  ],
  en: [
    /\b(?:i|me|my|mine|myself|we|us|our|let’s)\b/,
    /\b(?:you|your|yours|yourself)\b/,
    /\b(?:he|him|his|himself|she|hers?|herself|they|them|their)\b/,
  ],
};
const owners: Record<Language, RegExp[]> = {
  zh: [/[我咱]们?[的家]/, /[你您]们?[的家]/, /[他她它]们?[的家]/],
  fr: [/\b(?:mon|ma|mes|notre|nos)\b/, /\b(?:ton|ta|tes|votre|vos)\b/, /\b(?:son|sa|ses|leurs?)\b/],
  en: [/\b(?:my|our)\b/, /\byour\b/, /\b(?:his|her|its|their)\b/],
};

/** 你 for 我: an answer speaks of somebody whom the sentence to translate and all ways to say it leave out, but not of one whom that names. */
export function meansOthers(answer: Said, asked: Said, ways: Said[]): boolean {
  const namedIn = ({ text, language }: Said) => persons[language].map((person) => person.test(text));
  const [own, right, ...foreseen] = [answer, asked, ...ways].map(namedIn) as [boolean[], ...boolean[][]];
  const isStranger = (i: number) => own[i] && ![right!, ...foreseen].some((named) => named[i]);
  return own.some((_, i) => isStranger(i)) && right!.some((is, i) => is && !own[i]);
}

/** The speaker, but neither 我妈妈 nor 帮我. */
const speaker: Record<Language, RegExp> = {
  zh: /(?:^|[^帮向给叫让对跟和被问])[我咱](?!们?[家班]|们?公司|们?学校|爱人|爸|妈|父|母|哥|弟|姐|妹|爷|奶|女儿|儿子)/,
  fr: /\bje?\b/,
  en: /\bi\b/,
};
/** “Can I buy tickets here?” asks for everybody. */
const inGeneral = /\b(?:can|could|may) i\b|\bpuis-je\b|\bje peux\b/g;
/** “Everybody” may be “we all”, and “allons” says who goes. */
const all = /\b(?:everyone|everybody|tout le monde)\b|(?:^|[,.!?] )[a-z]+ons\b/;

/** I am to do what you should do, or the other way round. */
export function changesSpeaker(answer: Said, asked: Said, ways: Said[]): boolean {
  const names = ({ text, language }: Said) => speaker[language].test(text.replace(inGeneral, ''));
  const includes = ({ text, language }: Said) => persons[language][0]!.test(text) || all.test(text);
  // Whoever orders two dumplings needs no “I”.
  const acts = names({ ...asked, text: asked.text.replace(/[我咱]们?的|我要/g, '') });
  return acts
    ? !includes(answer) && ways.every(includes)
    : names(answer) && !names(asked) && !ways.some(names);
}

/** 你的手机 for 我的手机. */
export const belongsToOthers = (answer: Said, asked: Said) =>
  exchanges(owners, { ...answer, text: withoutOwners(answer) }, asked);

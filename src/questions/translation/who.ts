/** Whom a sentence speaks of, and whose things. */
import { exchanges } from './exchanged';
import type { Language, Said } from './said';

/** The speaker, who is spoken to, and others. “On” and “they” may be anybody. */
const persons: Record<Language, RegExp[]> = {
  zh: [
    /[我咱]们?(?!们?的|们?家|爱人|爸|妈|父|母|哥|弟|姐|妹|爷|奶|女儿|儿子|班|经理|学校|公司)/,
    /[你您](?!们?的|们?家|爸|妈|父|母|哥|弟|姐|妹)/,
    /[他她](?!们?的|们?家|爸|妈|父|母|哥|弟|姐|妹)/,
  ],
  fr: [
    /\b(?:je|j|me|m|moi|nous|notre|nos)\b/,
    /\b(?:tu|te|t|toi|ton|ta|tes|vous|votre|vos)\b/,
    /\b(?:il|elle|lui|eux|elles)\b/,
  ],
  en: [/\b(?:i|me|we|us|myself)\b/, /\b(?:you|your|yours|yourself)\b/, /\b(?:he|him|himself|she|herself)\b/],
};
const owners: Record<Language, RegExp[]> = {
  zh: [/[我咱]们?的/, /[你您]们?的/, /[他她它]们?的/],
  fr: [/\b(?:mon|ma|mes|notre|nos)\b/, /\b(?:ton|ta|tes|votre|vos)\b/, /\b(?:son|sa|ses|leurs?)\b/],
  en: [/\b(?:my|our)\b/, /\byour\b/, /\b(?:his|her|its|their)\b/],
};

/** 你 for 我. */
export const meansOthers = (answer: Said, model: Said) => exchanges(persons, answer, model);

/** 你的手机 for 我的手机. */
export const belongsToOthers = (answer: Said, model: Said) => exchanges(owners, answer, model);

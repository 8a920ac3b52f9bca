/** Whether a sentence says that something is so, or that it isn’t. */
import type { Language, Said } from './said';

/** What looks like a denial and is none. */
const harmless: Record<Language, RegExp> = {
  zh: /不少|，不过|不是吗|特别|没有(?=[？?])|(\p{Script=Han}{1,2})[不没]\1/gu,
  fr: /\b(?:une|la|cette|chaque|autre|seule|meme|jeune|par|en|de) personne\b|oh non|plus (?=qu)|ou (?:pas|non)\b/g,
  en: /oh no\b|or not\b|n’t (?:it|you|he|she|they|we|i)\b/g,
};

const denials: Record<Language, RegExp> = {
  zh: /[不没别未无甭]/,
  fr: /\bpersonne\b|\b(?:pas|jamais|rien|aucune?|sans|ni|non|nulle part|impossible|inutile|incapable|interdite?s?|evite[rz]?)\b|\bn(?:e |’).*?\b(?:plus|guere)\b/,
  en: /n’t\b|\b(?:not|cannot|avoid|no|never|nobody|nothing|none|neither|nor|nowhere|without|impossible|forbidden|banned|prohibited|un(?:able|comfortable|happy|willing|necessary|fair|likely|clear|safe|healthy|important|known|friendly))\b/,
};

export const denies = ({ text, language }: Pick<Said, 'text' | 'language'>): boolean =>
  denials[language].test(text.replace(harmless[language], ' '));

/** Whether an answer to a question that is to be translated asks the same. */
import { exchanges } from './exchanged';
import type { Language, Said } from './said';

/** Somebody, something, a place, a time, a reason. */
const askedFor: Record<Language, RegExp[]> = {
  zh: [/谁/, /什么(?!时|地)/, /哪[儿里]/, /几点|什么时/, /为什么/],
  fr: [/\bqui\b/, /\b(?:qu’est-ce|quoi)\b/, /\bou\b/, /\bquand\b/, /\bpourquoi\b/],
  en: [/\bwho/, /\bwhat(?! time)\b/, /\bwhere\b/, /\bwhen\b/, /\bwhy\b/],
};

const either: Record<Language, RegExp> = { zh: /还是/, fr: /\bou\b/, en: /\bor\b/ };

/** 在做饭呢 tells something, 我的手机呢 asks, and so does 冷不冷. */
const asks = /[？?吗谁哪几怎何]|什么|还是|多[少大长高远久]|(\p{Script=Han})[不没]\1|^[^在]*呢[。！]?$/u;
/** A question in French or English needs no sign, but it has no full stop. */
const tells = /^[^?]*[.!]\s*$/;

export const changesQuestion = (answer: Said, model: Said): boolean =>
  exchanges(askedFor, answer, model) ||
  (either[model.language].test(model.text) && !either[answer.language].test(answer.text)) ||
  (answer.language === 'zh' ? !asks.test(answer.text) : tells.test(answer.text));

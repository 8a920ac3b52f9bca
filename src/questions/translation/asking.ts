import type { Language, Said } from './said';

/** 在做饭呢 tells something, 我的手机呢 asks, and so does 冷不冷. */
const asks = ({ text }: Said) =>
  /[？?]|吗|谁|什么|哪|多少|几|怎么|怎样|如何|为何|何时|还是|没有[。！]?$|多[大长高远久]|(\p{Script=Han})[不没]\1/u.test(
    text,
  ) || /^[^在]*呢[。！]?$/.test(text);

/** What asks for more than a yes or a no. */
const open: Record<Language, RegExp> = {
  zh: /谁|什么|哪|多少|几|怎么(?!样)|怎样|如何|为何|何时|多[大长高远久重]/,
  fr: /\bqu’|\b(?:qu(?:i|e|oi|and)|(?:le|la|les)?quel(?:le)?s?|ou|combien|pourquoi)(?![a-z])/,
  en: /\b(?:who|whose|whom|what|which|where|when|why)(?![a-z])/,
};
/** What may do as much: “can anyone answer?” asks who can, and “how are things?” whether they are well. */
const halfOpen = /有人|怎么样|呢|\b(?:quelqu’un|comment|any(?:one|body)|some(?:one|body)|how)\b/;
const isOpen = ({ text, language }: Said) =>
  open[language].test(text.replace(/(qu’)?est-ce qu(?:e |’)/g, '$1 '));

/**
 * Whether an answer tells what the model asks, or asks only whether it is so. In French and English its end says that it
 * tells; without any, it may be either.
 */
export const changesQuestion = (answer: Said, model: Said): boolean =>
  /[？?]/.test(model.text) &&
  ((isOpen(model) && !isOpen(answer) && !halfOpen.test(answer.text)) ||
    (answer.language === 'zh' ? !asks(answer) : !answer.text.includes('?') && /[.!]\s*$/.test(answer.text)));

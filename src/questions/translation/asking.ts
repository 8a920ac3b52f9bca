import type { Language, Said } from './said';

/** 在做饭呢 tells something, 我的手机呢 asks, and so does 冷不冷. */
const asks = ({ text }: Said) =>
  /[？?]|吗|谁|什么|哪|多少|几[^个年天次句]|怎么|为何|(\p{Script=Han})[不没]\1/u.test(text) ||
  /^[^在]*呢[。！]?$/.test(text);

/** Whether a Chinese answer tells what the model asks. In French and English a sign alone would say so, and nobody types it. */
export const changesQuestion = (answer: Said, model: Said): boolean =>
  answer.language === 'zh' && /[？?]/.test(model.text) && !asks(answer);

/** Tea or coffee, and tea and coffee. */
const joined: Record<Language, [either: RegExp, both: RegExp]> = {
  zh: [/还是|或/, /和|跟|与|也|又/],
  fr: [/\bou\b/, /\bet\b/],
  en: [/\bor\b/, /\band\b/],
};

/** Whether an answer has both where a choice is asked for. */
export const changesChoice = (answer: Said, given: Said[]): boolean => {
  const chooses = (one: Said) => joined[one.language][0].test(one.text);
  return given.every(chooses) && !chooses(answer) && joined[answer.language][1].test(answer.text);
};

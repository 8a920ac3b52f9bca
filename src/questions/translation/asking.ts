import type { Said } from './said';

/** 在做饭呢 tells something, 我的手机呢 asks, and so does 冷不冷. */
const asks = ({ text }: Said) =>
  /[？?]|吗|谁|什么|哪|多少|几[^个年天次句]|怎么|为何|(\p{Script=Han})[不没]\1/u.test(text) ||
  /^[^在]*呢[。！]?$/.test(text);

/** Whether a Chinese answer tells what the model asks. In French and English a sign alone would say so, and nobody types it. */
export const changesQuestion = (answer: Said, model: Said): boolean =>
  answer.language === 'zh' && /[？?]/.test(model.text) && !asks(answer);

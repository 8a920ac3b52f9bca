import type { Said } from './said';

/** 在做饭呢 tells something, 我的手机呢 asks, and so does 冷不冷. */
const asks = ({ text }: Said) =>
  /[？?]|吗|谁|什么|哪|多少|几|怎么|为何|还是|没有[。！]?$|多[大长高远久]|(\p{Script=Han})[不没]\1/u.test(
    text,
  ) || /^[^在]*呢[。！]?$/.test(text);

/** Whether an answer tells what the model asks. In French and English its end says so; without any, it may be either. */
export const changesQuestion = (answer: Said, model: Said): boolean =>
  /[？?]/.test(model.text) &&
  (answer.language === 'zh' ? !asks(answer) : !answer.text.includes('?') && /[.!]\s*$/.test(answer.text));

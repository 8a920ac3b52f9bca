/** Kinds of words that the rules look for, to be put into patterns. */
export const persons = '(?:我们?|你们?|他们?|她们?|您)';
export const people =
  '(?:我的?|你的?)?(?:朋友们?|男朋友|女朋友|妈妈|爸爸|哥哥|姐姐|弟弟|妹妹|同学们?|同事们?|老师|家人|孩子|爷爷|奶奶)|他们?|她们?|你们?';
export const days = '今天|明天|昨天|后天|星期[一二三四五六日天]|周[一二三四五六日]';
export const partsOfDay = '早上|上午|中午|下午|晚上';

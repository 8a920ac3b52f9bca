import { openQuestion, subject } from './talk';

export const goodbye = subject({
  asked:
    /^(?:好[，,]?)?(?:谢谢[^，]{0,3}[，,]?)?(?:老师)?(?:再见|拜拜|明天见|晚安|下次见|我走了|我要走了|我明天再来|我要去(?:睡觉|上班|上课|学校)了)(?:老师|，老师)?[！。!~]*$/,
  open: () => ({ lines: [['再见，下次见！', 'Au revoir, à la prochaine !', 'Goodbye, see you next time!']] }),
});

export const sorry = subject({
  asked: /^(?:真的?|很|非常)?(?:对不起|抱歉|不好意思)[^？?]{0,5}$/,
  open: (talk) => ({
    lines: [['没关系！', 'Ce n’est pas grave !', 'Never mind!'], ...openQuestion(talk)],
    aside: true,
  }),
});

export const thanks = subject({
  asked: /^(?:非常|太)?(?:谢谢|感谢)(?!.*(?:什么|怎么))[^？?]{0,8}$/,
  open: (talk) => ({
    lines: [['不客气！', 'De rien !', 'You’re welcome!'], ...openQuestion(talk)],
    aside: true,
  }),
});

/*
 * Recognises a goodbye, an apology or thanks and answers with a fixed line in Chinese, French and
 * English. Each subject pairs patterns for what was said with an open function that builds the
 * reply. After an apology or thanks openQuestion carries the talk on; a goodbye adds nothing more.
 */
import { plain } from '@/lib/text';
import { type Line, openQuestion, subject } from './talk';

/**
 * Kept as a string because goodbye.asked builds it into its pattern twice, for a goodbye that
 * opens the message and for one that ends it.
 */
const words =
  '再见|拜拜|[Bb]ye(?: ?bye)?|晚安|(?:明天|下次|回头|一会儿|下周|后天|周[一二三四五六日])见|下次(?:再)?聊';
/**
 * Counts only when it ends the message and nothing but a short opener such as 好的， or 谢谢， stands
 * before it.
 */
const leaving =
  '我(?:先|现在|今天)?(?:得|该|要|必须)?走了|我(?:明天|下次)再来|我?(?:真的)?(?:得|该|要|想)(?:去)?(?:睡觉?|吃饭|做饭|上班|上课|工作|开会|学校|出门|出去|回家|下线|忙)了|我(?:马上|现在)就?去(?:睡觉|吃饭|上班|上课)了?|今天(?:就)?(?:到这儿|学到这儿|聊到这儿)吧?';

/** Each goodbye has its own answer. */
const answers: [RegExp, Line][] = [
  [
    /晚安|睡觉|good night|bonne nuit|\b(?:dormir|coucher|sleep|bed)\b/,
    ['晚安，下次见！', 'Bonne nuit, à la prochaine !', 'Good night, see you next time!'],
  ],
  [
    /明天(?:见|再|聊)|tomorrow|demain/,
    ['好，明天见！', 'D’accord, à demain !', 'All right, see you tomorrow!'],
  ],
  [/./s, ['再见，下次见！', 'Au revoir, à la prochaine !', 'Goodbye, see you next time!']],
];

/**
 * The lookaheads keep out questions about the word itself: 再见是什么意思？ is no goodbye.
 */
export const goodbye = subject({
  asked: new RegExp(
    `我?(?:该|得|要)(?:去)?睡(?:觉)?了|(?:^|[，,。！])(?:好了?，)?我(?:现在|先)?(?:得|该|要)(?:走|下线|去睡觉|去上班|去上课|去做饭)了(?=[，。！]|$)|(?:^|[，,。！])我(?:现在|先|今天)?(?:得|该)(?:去)?(?:走|接.{1,4}|上班|上课|做饭|吃饭|回家|出门)了(?:[，,。！]*谢谢.{0,4})?[！。]*$|^(?:老师|岚溪)?[，,]?(?:${words})(?!.*(?:[？?]|怎么|什么|意思))|(?:^|[，,。！!；;\\s])(?:那|好|谢谢|老师|我们)*(?:${words})(?:吧|啦|了)?[，,]?(?:老师|岚溪)?[！。!~～\\s]*$|^(?:好的?[，,]|(?:哦[，,])?(?:明白|知道)了[，,。！]|不早了[，,]|我?(?:今天)?(?:太|很|有点儿?|真)?累了?[，,。]|对不起[，,]|谢谢[^，]{0,3}[，,])*(?:${leaving})[！。!~～\\s]*$`,
  ),
  // “Ok, I must go”, and “Dinner time, bye!”
  askedAbroad:
    /^(?:(?:ok(?:ay)?|merci|thanks?|thank you|bon|bah|ben|alors|allez|well|right|sorry|desolee?|mais|but|so|anyway|and|et|now|maintenant|bref|voila|d'ailleurs|by the way|unfortunately|malheureusement|i think)[, ]+)*(?:au revoir|(?:good ?)?bye|see (?:you|ya)|a (?:bientot|demain|plus|la prochaine|tout a l'heure)|bonne (?:nuit|soiree|journee)|good ?night|ciao|(?:i|i've|je) (?:have to|must|need to|got to|gotta|dois) (?:go|leave|y aller|partir|filer)\b(?! (?:to|a|au|en)\b)|(?:i (?:have to|must|need to|should)|i've got to|i'?m going to|i gotta|gotta) (?:go|get|head) (?:to (?:bed|sleep|work|school|class|dinner)|home|back to work)(?: now)?(?=[,.! ]*$|,)|je (?:(?:dois|vais|veux) (?:aller )?(?:dormir|me coucher|au lit)|dois (?:aller )?(?:au travail|travailler|en cours|manger|cuisiner))(?: maintenant)?(?=[,.! ]*$|,)|i'm (?:off|leaving)|il faut que j'y aille|je (?:m'en vais|pars|file))(?!.*(?:\?|\bin chinese\b|\ben chinois\b))|(?:^|[,.!;] *)(?:(?:good ?)?bye(?: bye| now)?|see (?:you|ya)(?: \w+)?|(?:i'?m |time )?(?:off to|for) bed|(?:je vais |allez )?au lit|ciao|au revoir|a (?:plus|bientot|demain|la prochaine)|gtg|g2g|ttyl|(?:i )?(?:gotta|got to|have to) (?:go|run|dash)(?: now)?|j'y vais|je file|zai ?jian|再见|拜拜)[!. ！。]*$/,
  // The first match wins, so 晚安，明天见 gets the answer for the night. The last entry fits any
  // character, so a message that isn't empty finds one.
  open: ({ heard: { text, zh } }) => ({
    lines: [answers.find(([said]) => said.test(zh || plain(text)))![1]],
  }),
});

/**
 * At most five characters may follow: 对不起，我来晚了 just fits, and a longer message is left to other
 * subjects.
 */
export const sorry = subject({
  asked: /^(?:真的?|很|非常)?(?:对不起|抱歉|不好意思)[^？?]{0,5}$/,
  open: (talk) => ({
    lines: [['没关系！', 'Ce n’est pas grave !', 'Never mind!'], ...openQuestion(talk)],
    aside: true,
  }),
});

/**
 * 谢谢怎么说 asks about the word, so 什么 or 怎么 after it rules it out.
 */
export const thanks = subject({
  asked:
    /^(?:(?:好的?|我?(?:明白|知道|懂)了)[，,。！])?(?:非常|太)?(?:谢谢|感谢)(?!.*(?:什么|怎么))[^？?]{0,8}$/,
  open: (talk) => ({
    lines: [['不客气！', 'De rien !', 'You’re welcome!'], ...openQuestion(talk)],
    aside: true,
  }),
});

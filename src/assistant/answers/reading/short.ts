/** Short answers that mean the same wherever they are given. */

const whole = (words: string) => new RegExp(`^[嗯啊哦，]*(?:${words})[了吧啊呀呢，。！!~～]*$`);

/**
 * Either the whole message is a yes, with sounds like 嗯 before and 吧 after it, or it begins with
 * one of four words and a comma: 好，我们开始 counts, whatever follows the comma.
 */
export const yes = new RegExp(
  `${whole('好的?|想|要|可以|行|对|是的?|没问题|当然|再来一[个次句]|再来|继续|来吧|愿意').source}|^(?:好|想|要|可以)[，,]`,
);
/**
 * The whole message has to be the refusal: 不想 counts, 不想吃 doesn't.
 */
export const no = whole('不想?|不要|不用|不行|不好|没有|算|不用谢|不了|不，谢谢');
export const dontKnow =
  /^(?:对不起，)?我?(?:不太(?:会|懂|明白|清楚)|不知道|不会|不懂|没懂|听不懂|看不懂|不明白|忘了|不记得|没听懂)(?:怎么[说写]|这个|这句话?|你的问题|你的意思|说|写)?了?[。！…]*$|^(?:[?？]+)$/;
export const skip = /^(?:下一[个句]|换一?[个句]|跳过|不做这[个句]|别的|太难|太长|很难|太难了)[吧。！]*$/;
/**
 * 不想 and 算了 fit both this and no, so whoever tests both decides by the order. The optional end
 * also takes 不练了，聊天吧。
 */
export const stop =
  /^(?:好了?[，,])?(?:停|结束|不[练玩做聊]了|算了|够了|我不想[练玩做聊]了?|我?(?:不[想要]再?做?练习了?|不做?练习了)|不想[练玩做聊]?了?)[吧。！，]*(?:(?:我们)?(?:继续|再)?聊天儿?吧?[。！]*)?$|^(?:我们)?(?:继续|再)?聊天儿?吧[。！]*$/;

/** Says in French or English that one doesn't know, or wants to stop. */
export const foreignDontKnow =
  /^(?:i (?:don'?t|do not) (?:know|understand|get it)|i'?m (?:so )?lost|no idea|nothing|rien|what|huh|sorry|help( me)?|je (?:ne )?(?:sais|comprends?) pas|(?:je n'|j')?ai pas compris|je suis perdue?|aucune idée|quoi|comment|pardon|aide(?:-moi)?|hein)\b(?: (?:(?:la|ta|votre|the|your) question|rien|du tout))?[^a-z]*$/i;
/**
 * Within a longer message a word like “stop” needs “quiz”, “jeu” or the like at most twelve
 * characters later. Alone, it has to be the whole message.
 */
export const foreignStop =
  /\b(?:stop|end|finish|quit|arr[êe]te[rz]?|finir)\b.{0,12}\b(?:quiz|exerci[sc]es?|game|jeu|questions|this|here|ici|l[àa])\b|^(?:no more|plus d['’]exercices?)\b|\b(?:(?:don'?t|do not) want (?:any |more )*|veux (?:pas|plus) (?:d['’]|faire d['’]))exerci[sc]es?\b|^(?:stop|quit|enough|i'?m done|arr[êe]te|[çc]a suffit|assez|j'arr[êe]te|on arr[êe]te|let's stop)[.! ]*$/i;
/** « C'est quoi la réponse ? » */
export const givesUp =
  /\b(?:too (?:hard|difficult)|trop (?:dure?|difficile)|(?:la|the) (?:r[ée]ponse|solution|answer)|je (?:ne )?sais pas|i don'?t know|no idea|aucune id[ée]e)\b/i;
export const foreignSkip =
  /^(?:ok(?:ay)?,? )?(?:skip|next|another( one)?|suivante?|passe|une? autre)[.! ]*$/i;

/*
 * Holds a short Chinese listening and reading quiz as one constant object, with a trilingual theme
 * and two exercises under each section key. Nothing runs here: the type import is erased at
 * compile time and serves the check at the closing brace. In each exercise the stimulus sits in
 * say or read, and the key to it is a fits flag, a picture or an answer. The why text then
 * justifies that key in French, English and Chinese, while meaning, where present, translates into
 * French and English only. These parts depend on one another, so changing a stimulus or picture
 * usually means changing its explanations too.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * With satisfies, a misspelt or missing required key fails to compile, yet the export keeps its
 * own inferred type. Choice items list two distractors, in others for pictures and in wrong for
 * text, and the correct one must not be repeated there. In audio_choice the last say string is the
 * question: a girl is six now and starts school next year, so 6 + 1 gives 七岁, while the distractor
 * 六岁 is the age actually heard. In cloze_choice the answer replaces the four underscores, so 写
 * yields 你会写汉字吗？ When fits is false, why names what the picture does show, so swapping the picture
 * breaks the explanation.
 */
export default {
  theme: { fr: 'Pour essayer', en: 'A first try', zh: '先试试' },
  audio_true_false_with_image: [
    {
      say: '打电话',
      picture: 'sleep',
      fits: false,
      meaning: { fr: 'téléphoner', en: 'to make a phone call' },
      why: {
        fr: '« 打电话 » (dǎ diànhuà) veut dire « téléphoner ». L’image montre quelqu’un qui dort : 睡觉 (shuìjiào).',
        en: '打电话 (dǎ diànhuà) means “to make a phone call”. The picture shows someone asleep: 睡觉 (shuìjiào).',
        zh: '“打电话”是用电话和别人说话，图片上的人在睡觉。',
      },
    },
    {
      say: '吃米饭',
      picture: 'eat_rice',
      fits: true,
      meaning: { fr: 'manger du riz', en: 'to eat rice' },
      why: {
        fr: '« 米饭 » (mǐfàn), c’est du riz cuit, et « 吃 » (chī) veut dire « manger » : c’est ce que montre l’image.',
        en: '米饭 (mǐfàn) is cooked rice, and 吃 (chī) means “to eat”: that is what the picture shows.',
        zh: '图片上的碗里是米饭，孩子在吃米饭。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '我想买一个杯子。',
      picture: 'cup',
      others: ['chair', 'computer'],
      meaning: { fr: 'Je voudrais acheter une tasse.', en: 'I’d like to buy a cup.' },
      why: {
        fr: 'On entend « 杯子 » (bēizi), la tasse. « 椅子 » (yǐzi), la chaise, finit de la même façon : c’est la première syllabe qui compte.',
        en: '杯子 (bēizi) is a cup. 椅子 (yǐzi), a chair, ends the same way, so the first syllable decides.',
        zh: '句子里说的是“杯子”。“椅子”也有“子”，要听清楚第一个字。',
      },
    },
    {
      say: '她星期六和朋友去看电影。',
      picture: 'watch_film',
      others: ['watch_television', 'read'],
      meaning: {
        fr: 'Samedi, elle va au cinéma avec un ami.',
        en: 'On Saturday she’s going to the cinema with a friend.',
      },
      why: {
        fr: '« 看电影 » (kàn diànyǐng) : aller voir un film. « 看电视 » (kàn diànshì), regarder la télévision, ne s’en distingue que par la fin.',
        en: '看电影 (kàn diànyǐng) is to see a film. 看电视 (kàn diànshì), to watch television, differs only at the end.',
        zh: '“看电影”和“看电视”只有最后一个字不一样，要听到最后。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['你怎么去北京？', '我坐飞机去。'],
      picture: 'plane',
      others: ['train', 'taxi'],
      meaning: {
        fr: 'Comment vas-tu à Pékin ? – J’y vais en avion.',
        en: 'How are you getting to Beijing? – By plane.',
      },
      why: {
        fr: '« 怎么去 » (zěnme qù) demande par quel moyen on y va. La réponse dit « 坐飞机 » (zuò fēijī), en avion.',
        en: '怎么去 (zěnme qù) asks how somebody is going there. The reply says 坐飞机 (zuò fēijī), “by plane”.',
        zh: '“怎么去”问的是坐什么去，回答是“坐飞机”。',
      },
    },
    {
      say: ['你的狗很漂亮！', '谢谢！它今年两岁。'],
      picture: 'dog',
      others: ['cat', 'panda'],
      meaning: {
        fr: 'Ton chien est très beau ! – Merci ! Il a deux ans.',
        en: 'Your dog is lovely! – Thank you! It’s two years old.',
      },
      why: {
        fr: '« 狗 » (gǒu), c’est le chien ; « 猫 » (māo), le chat.',
        en: '狗 (gǒu) is a dog; a cat is 猫 (māo).',
        zh: '他们说的是“狗”，不是“猫”。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['今天是星期三，我星期五去医院。', '他星期几去医院？'],
      answer: '星期五',
      wrong: ['星期三', '星期日'],
      meaning: {
        fr: 'Aujourd’hui, c’est mercredi ; je vais à l’hôpital vendredi. – Quel jour va-t-il à l’hôpital ?',
        en: 'Today is Wednesday; I’m going to the hospital on Friday. – On which day is he going to the hospital?',
      },
      why: {
        fr: 'Aujourd’hui, c’est mercredi (星期三), mais il va à l’hôpital vendredi : 星期五 (xīngqīwǔ).',
        en: 'Today is Wednesday (星期三), but he goes to the hospital on Friday: 星期五 (xīngqīwǔ).',
        zh: '今天是星期三，可是他星期五才去医院。',
      },
    },
    {
      say: ['我妹妹今年六岁，明年上小学。', '她几岁上小学？'],
      answer: '七岁',
      wrong: ['六岁', '八岁'],
      meaning: {
        fr: 'Ma petite sœur a six ans ; elle entre à l’école primaire l’année prochaine. – À quel âge entre-t-elle à l’école primaire ?',
        en: 'My younger sister is six; she starts primary school next year. – How old will she be when she starts primary school?',
      },
      why: {
        fr: 'Elle a six ans cette année, 今年 (jīnnián). L’année prochaine, 明年 (míngnián), elle en aura sept : 七岁 (qī suì).',
        en: 'She is six this year, 今年 (jīnnián). Next year, 明年 (míngnián), she will be seven: 七岁 (qī suì).',
        zh: '她今年六岁，明年就是七岁。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '苹果',
      picture: 'apple',
      fits: true,
      why: {
        fr: '« 苹果 » (píngguǒ), c’est la pomme. « 果 » veut dire « fruit » ; on le retrouve dans « 水果 » (shuǐguǒ), les fruits.',
        en: '苹果 (píngguǒ) is an apple. 果 means “fruit” and comes back in 水果 (shuǐguǒ), fruit in general.',
        zh: '苹果是一种水果，两个词都有“果”字。',
      },
    },
    {
      read: '学校',
      picture: 'hospital',
      fits: false,
      why: {
        fr: '« 学校 » (xuéxiào), c’est l’école : « 学 » veut dire « apprendre ». L’image montre un hôpital : 医院 (yīyuàn).',
        en: '学校 (xuéxiào) is a school: 学 means “to learn”. The picture shows a hospital: 医院 (yīyuàn).',
        zh: '学生去“学校”，病人去“医院”。图片上是医院。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '他在家里睡觉呢。',
      picture: 'sleep',
      others: ['see_doctor', 'cook'],
      meaning: { fr: 'Il est chez lui, en train de dormir.', en: 'He’s at home, sleeping.' },
      why: {
        fr: '« 在……呢 » dit que l’action est en cours, et « 睡觉 » (shuìjiào) veut dire « dormir ».',
        en: '在……呢 says that something is going on now, and 睡觉 (shuìjiào) means “to sleep”.',
        zh: '“在……呢”说现在正在做的事，他正在睡觉。',
      },
    },
    {
      read: '今天下雨，太冷了。',
      picture: 'rain',
      others: ['sun', 'snow'],
      meaning: {
        fr: 'Il pleut aujourd’hui, il fait trop froid.',
        en: 'It’s raining today, and it’s too cold.',
      },
      why: {
        fr: '« 下雨 » (xià yǔ) veut dire « pleuvoir ». Pour la neige, on dirait « 下雪 » (xià xuě).',
        en: '下雨 (xià yǔ) means “to rain”. For snow one would say 下雪 (xià xuě).',
        zh: '“下雨”是天上有雨，不是下雪。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你爸爸在哪儿工作？',
      answer: '他在医院工作。',
      wrong: ['他今天很忙。', '他星期一工作。'],
      meaning: {
        fr: 'Où travaille ton père ? – Il travaille à l’hôpital.',
        en: 'Where does your father work? – He works at a hospital.',
      },
      why: {
        fr: '« 哪儿 » (nǎr) demande un lieu ; seule la réponse avec « 在医院 » (à l’hôpital) en donne un.',
        en: '哪儿 (nǎr) asks for a place, and only 在医院 (at the hospital) names one.',
        zh: '“哪儿”问地方，“在医院”才是地方。',
      },
    },
    {
      read: '这件衣服多少钱？',
      answer: '八十块。',
      wrong: ['八点。', '很漂亮。'],
      meaning: {
        fr: 'Combien coûte ce vêtement ? – Quatre-vingts yuans.',
        en: 'How much is this piece of clothing? – Eighty yuan.',
      },
      why: {
        fr: '« 多少钱 » (duōshao qián) demande un prix ; « 块 » (kuài) est l’unité de monnaie. « 八点 » est une heure.',
        en: '多少钱 (duōshao qián) asks for a price, and 块 (kuài) is the unit of money. 八点 is a time of day.',
        zh: '“多少钱”问价钱，“块”是钱；“八点”是时间。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '你会____汉字吗？',
      answer: '写',
      wrong: ['喝', '坐'],
      meaning: { fr: 'Sais-tu écrire les caractères chinois ?', en: 'Can you write Chinese characters?' },
      why: {
        fr: 'Les caractères (汉字), on les écrit : « 写 » (xiě). « 喝 » veut dire « boire » et « 坐 » « s’asseoir ».',
        en: 'Characters (汉字) are written: 写 (xiě). 喝 means “to drink” and 坐 “to sit”.',
        zh: '汉字可以写，不能喝，也不能坐。',
      },
    },
    {
      read: '我有两____中文书。',
      answer: '本',
      wrong: ['口', '岁'],
      meaning: { fr: 'J’ai deux livres en chinois.', en: 'I have two books in Chinese.' },
      why: {
        fr: 'Entre un nombre et « 书 » (livre) se place le spécificatif « 本 » (běn). « 口 » compte les membres d’une famille, « 岁 » les années d’âge.',
        en: 'Between a number and 书 (book) stands the measure word 本 (běn). 口 counts family members, 岁 years of age.',
        zh: '书用量词“本”；“口”用来说家里的人，“岁”用来说年龄。',
      },
    },
  ],
} satisfies Hsk1Paper;

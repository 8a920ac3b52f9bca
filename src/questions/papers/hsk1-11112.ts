/*
 * Holds the content of one HSK 1 practice paper about jobs as a plain data object, with no logic
 * of its own. It has eight sections of five items: the four whose names start with audio carry
 * their Chinese text in say, the other four in read. Each item pairs that text with its key, which
 * is a picture name, an answer string or the fits flag, and with a why that justifies the key in
 * French, English and Chinese. Where a meaning is given, it is in French and English only. The
 * type import is used just for the compile-time check at the end and leaves nothing at run time.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * Dialogue, text_image_choice, matching and cloze items list no wrong options, and some
 * explanations lean on neighbours: the phone-number item dismisses "men and women", the hospital
 * item's answer, and the thanks item dismisses the picture of somebody ill. Changing one item can
 * therefore break another's why, and two interchangeable answers in a section would blur the key.
 * In audio_choice the last say entry is the question, and the key must follow from the first: six
 * staff less two resting and one at hospital gives 三个; Thursday with the doctor in on Friday gives
 * 明天. satisfies checks the shape while keeping the object's inferred type.
 */
export default {
  theme: { fr: 'Chacun son métier', en: 'People at work', zh: '各行各业' },
  audio_true_false_with_image: [
    {
      say: '工作',
      picture: 'work',
      fits: true,
      meaning: { fr: 'travailler, le travail', en: 'to work, work' },
      why: {
        fr: '« 工作 » (gōngzuò), c’est travailler, et aussi le travail que l’on a. L’homme en cravate est devant ses bureaux.',
        en: '工作 (gōngzuò) is to work, and also the job that one has. The man in the tie is at his office.',
        zh: '图片上的人在公司“工作”。',
      },
    },
    {
      say: '下雨了',
      picture: 'rain',
      fits: true,
      meaning: { fr: 'il pleut', en: 'it’s raining' },
      why: {
        fr: '« 下雨 » (xià yǔ) : il pleut. « 了 » dit que c’est nouveau : tout à l’heure, il ne pleuvait pas.',
        en: '下雨 (xià yǔ): it is raining. 了 says that this is new: a moment ago it wasn’t.',
        zh: '图片上“下雨”了。“了”说的是以前没下。',
      },
    },
    {
      say: '女医生',
      picture: 'teacher',
      fits: false,
      meaning: { fr: 'une femme médecin', en: 'a female doctor' },
      why: {
        fr: '« 女 » (nǚ), femme, convient, mais pas « 医生 » (yīshēng), médecin : devant son tableau, c’est une enseignante, 老师 (lǎoshī).',
        en: '女 (nǚ), female, is right, but 医生 (yīshēng), a doctor, isn’t: at her blackboard, she is a teacher, 老师 (lǎoshī).',
        zh: '图片上的女人是“老师”，不是“医生”。',
      },
    },
    {
      say: '十点半',
      picture: 'half_past_ten',
      fits: true,
      meaning: { fr: 'dix heures et demie', en: 'half past ten' },
      why: {
        fr: '« 十点半 » (shí diǎn bàn) : dix heures et demie. « 半 » (bàn), la moitié, suit « 点 ».',
        en: '十点半 (shí diǎn bàn) is half past ten. 半 (bàn), half, follows 点.',
        zh: '图片上是“十点半”，就是十点三十分。',
      },
    },
    {
      say: '电话',
      picture: 'computer',
      fits: false,
      meaning: { fr: 'un téléphone', en: 'a telephone' },
      why: {
        fr: '« 电话 » (diànhuà), « paroles électriques », c’est le téléphone. L’image montre un ordinateur, « cerveau électrique » : 电脑 (diànnǎo).',
        en: '电话 (diànhuà), “electric speech”, is a telephone. The picture shows a computer, an “electric brain”: 电脑 (diànnǎo).',
        zh: '图片上是“电脑”。两个词第一个字一样，第二个字不一样。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '下班了，大家回家吧，明天见！',
      picture: 'go_home',
      others: ['work', 'take_train'],
      meaning: {
        fr: 'La journée est finie ; rentrez tous chez vous, à demain !',
        en: 'Work’s over. Off home, everyone, and see you tomorrow!',
      },
      why: {
        fr: '« 下班 » (xiàbān), c’est finir le travail, et « 回家 » (huí jiā), rentrer chez soi. Le début du travail serait « 上班 » (shàngbān).',
        en: '下班 (xiàbān) is to finish work, and 回家 (huí jiā) is to go home. Starting work would be 上班 (shàngbān).',
        zh: '“下班”后回家，“上班”去公司。',
      },
    },
    {
      say: '张医生，您喝杯热茶，休息一下吧。',
      picture: 'tea',
      others: ['milk', 'water'],
      meaning: {
        fr: 'Docteur Zhang, prenez une tasse de thé chaud et reposez-vous un peu.',
        en: 'Dr Zhang, have a cup of hot tea and a little rest.',
      },
      why: {
        fr: '« 茶 » (chá), c’est le thé. « 热 » (rè), chaud, pourrait aussi se dire du lait ou de l’eau.',
        en: '茶 (chá) is tea. Milk and water could be 热 (rè), hot, as well.',
        zh: '牛奶和水也可以是热的，所以要听清楚“茶”。',
      },
    },
    {
      say: '李医生不看人的病，他看小猫的病。',
      picture: 'cat',
      others: ['dog', 'baby'],
      meaning: {
        fr: 'Le docteur Li ne soigne pas les gens, il soigne les chats.',
        en: 'Dr Li doesn’t treat people. He treats cats.',
      },
      why: {
        fr: '« 不看人的病 » (bú kàn rén de bìng) écarte le bébé : ce médecin soigne les chats, « 猫 » (māo).',
        en: '不看人的病 (bú kàn rén de bìng) rules out the baby: this doctor treats cats, 猫 (māo).',
        zh: '他“不看人的病”，他给小猫看病。',
      },
    },
    {
      say: '妈妈五点下班，我们去公司找她吧。',
      picture: 'five_oclock',
      others: ['three_oclock', 'eight_oclock'],
      meaning: {
        fr: 'Maman finit le travail à cinq heures ; allons la retrouver à son bureau.',
        en: 'Mum finishes work at five. Let’s go and meet her at her office.',
      },
      why: {
        fr: '« 五点 » (wǔ diǎn) : cinq heures, l’heure où l’on quitte le travail, « 下班 ».',
        en: '五点 (wǔ diǎn) is five o’clock, when she finishes work, 下班.',
        zh: '妈妈“五点”下班，不是三点，也不是八点。',
      },
    },
    {
      say: '请大家听一下，王先生要说两件事。',
      picture: 'speak',
      others: ['listen_music', 'sing'],
      meaning: {
        fr: 'Écoutez tous un instant, s’il vous plaît : M. Wang a deux choses à dire.',
        en: 'Please listen for a moment, everyone. Mr Wang has two things to say.',
      },
      why: {
        fr: 'M. Wang va « 说 » (shuō), dire quelque chose, et les autres « 听 » (tīng), écouter : pas de la musique, mais lui.',
        en: 'Mr Wang is going to 说 (shuō), say something, and the others 听 (tīng), listen: not to music, but to him.',
        zh: '王先生“说”，大家“听”他说，不是听歌。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['大家好，我叫李月，今天第一天上班。', '你好！能认识你，我们都很高兴。'],
      picture: 'meet',
      meaning: {
        fr: 'Bonjour à tous, je m’appelle Li Yue, c’est mon premier jour de travail aujourd’hui. – Bonjour ! Nous sommes tous ravis de faire ta connaissance.',
        en: 'Hello, everyone. I’m Li Yue, and it’s my first day at work today. – Hello! We’re all very pleased to meet you.',
      },
      why: {
        fr: '« 认识 » (rènshi), c’est faire la connaissance de quelqu’un : on se serre la main.',
        en: '认识 (rènshi) is to get to know somebody: one shakes hands.',
        zh: '他们今天第一次见面，认识了。',
      },
    },
    {
      say: ['你怎么不上班了？', '女儿三个月了，我在家和她玩呢。'],
      picture: 'baby',
      meaning: {
        fr: 'Pourquoi ne travailles-tu plus ? – Ma fille a trois mois, je reste à la maison et je joue avec elle.',
        en: 'Why aren’t you working any more? – My daughter’s three months old. I’m at home playing with her.',
      },
      why: {
        fr: '« 三个月 » (sān ge yuè), trois mois : c’est un bébé. Pour les années, on dirait « 岁 » (suì).',
        en: '三个月 (sān ge yuè), three months: she is a baby. For years one would say 岁 (suì).',
        zh: '“三个月”的孩子非常小。',
      },
    },
    {
      say: ['你怎么还没下班？', '我还要在电脑上写一点儿东西。'],
      picture: 'use_computer',
      meaning: {
        fr: 'Comment se fait-il que tu n’aies pas encore fini ? – J’ai encore quelque chose à écrire sur l’ordinateur.',
        en: 'Why haven’t you finished work yet? – I still have a few things to write on the computer.',
      },
      why: {
        fr: '« 在电脑上写 » (zài diànnǎo shang xiě) : écrire sur l’ordinateur. « 还要 », il faut encore, est la raison de rester.',
        en: '在电脑上写 (zài diànnǎo shang xiě) is to write on the computer. 还要, still have to, is the reason to stay.',
        zh: '她在用“电脑”工作，所以还没下班。',
      },
    },
    {
      say: ['李医生，您中午吃什么了？', '太忙了，吃了一个苹果。'],
      picture: 'apple',
      meaning: {
        fr: 'Docteur Li, qu’avez-vous mangé à midi ? – J’avais trop à faire, j’ai mangé une pomme.',
        en: 'Dr Li, what did you have for lunch? – I was too busy. I had an apple.',
      },
      why: {
        fr: 'À « 吃什么 » (chī shénme), manger quoi, la réponse est « 苹果 » (píngguǒ), une pomme. « 太忙了 » explique pourquoi si peu.',
        en: 'The reply to 吃什么 (chī shénme), eat what, is 苹果 (píngguǒ), an apple. 太忙了 explains why it was so little.',
        zh: '李医生很忙，中午吃了一个“苹果”。',
      },
    },
    {
      say: ['先生，您是医生吗？', '不，我是中学老师，今天来看我朋友。'],
      picture: 'male_teacher',
      meaning: {
        fr: 'Monsieur, êtes-vous médecin ? – Non, je suis professeur au collège ; je viens voir un ami aujourd’hui.',
        en: 'Are you a doctor, sir? – No, I teach at a secondary school. I’ve come to see my friend today.',
      },
      why: {
        fr: '« 不 » (bù) écarte le médecin ; « 中学老师 » (zhōngxué lǎoshī) est un professeur de collège ou de lycée.',
        en: '不 (bù) rules out the doctor; a 中学老师 (zhōngxué lǎoshī) teaches at a secondary school.',
        zh: '他说“不”，他是“老师”，不是医生。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['喂，是王先生吗？我是小雪的老师，她病了，不能上课了，您能来一下吗？', '王先生要去哪儿？'],
      answer: '学校',
      wrong: ['医院', '公司'],
      meaning: {
        fr: 'Allô, monsieur Wang ? Je suis le professeur de Xiaoxue. Elle est malade et ne peut plus suivre les cours ; pouvez-vous venir ? – Où M. Wang doit-il aller ?',
        en: 'Hello, is that Mr Wang? I’m Xiaoxue’s teacher. She’s ill and can’t stay in class. Could you come over? – Where does Mr Wang have to go?',
      },
      why: {
        fr: '« 来 » (lái), venir, c’est aller là où se trouve la personne qui appelle : le professeur, « 老师 » (lǎoshī), est à l’école. Personne ne parle d’hôpital.',
        en: '来 (lái), to come, is to go where the caller is. The caller is the teacher, 老师 (lǎoshī), and is at the school; nobody mentions a hospital.',
        zh: '打电话的是老师，老师在学校，所以王先生要去学校。',
      },
    },
    {
      say: ['小王去年在上海上班，他爸爸妈妈都在北京，今年他也去北京了。', '小王怎么去北京了？'],
      answer: '家人在北京',
      wrong: ['公司在北京', '他喜欢北京'],
      meaning: {
        fr: 'L’année dernière, Xiao Wang travaillait à Shanghai ; son père et sa mère sont tous les deux à Pékin, et cette année, il y est allé aussi. – Pourquoi Xiao Wang est-il allé à Pékin ?',
        en: 'Xiao Wang worked in Shanghai last year. His mum and dad are both in Beijing, and this year he went there too. – Why did Xiao Wang go to Beijing?',
      },
      why: {
        fr: 'Son père et sa mère, « 爸爸妈妈 » (bàba māma), sont à Pékin : sa famille, 家人 (jiārén). De l’entreprise, on sait seulement qu’elle était à Shanghai.',
        en: 'His mum and dad, 爸爸妈妈 (bàba māma), are in Beijing: his family, 家人 (jiārén). Of the company one only learns that it was in Shanghai.',
        zh: '“爸爸妈妈”就是家人，他们都在北京。',
      },
    },
    {
      say: ['我们店有六个人，今天两个人休息，一个人去医院了。', '今天几个人上班？'],
      answer: '三个',
      wrong: ['四个', '六个'],
      meaning: {
        fr: 'Nous sommes six au magasin ; aujourd’hui, deux sont de repos et un autre est à l’hôpital. – Combien de personnes travaillent aujourd’hui ?',
        en: 'There are six of us at the shop. Today two are off, and one has gone to the hospital. – How many people are working today?',
      },
      why: {
        fr: 'Six moins deux qui se reposent, « 休息 » (xiūxi), et moins un à l’hôpital : il en reste trois, 三个 (sān ge).',
        en: 'Six, less two who have the day off, 休息 (xiūxi), and one at the hospital, leaves three: 三个 (sān ge).',
        zh: '六个人，两个休息，一个去医院，还有三个人上班。',
      },
    },
    {
      say: ['今天星期四，王医生星期二和星期五在医院。', '他们什么时候能找王医生？'],
      answer: '明天',
      wrong: ['今天', '星期三'],
      meaning: {
        fr: 'Aujourd’hui, c’est jeudi ; le docteur Wang est à l’hôpital le mardi et le vendredi. – Quand peuvent-ils voir le docteur Wang ?',
        en: 'Today is Thursday. Dr Wang is at the hospital on Tuesdays and Fridays. – When can they see Dr Wang?',
      },
      why: {
        fr: 'Aujourd’hui, c’est jeudi, « 星期四 » (xīngqīsì), et le médecin est là le vendredi, « 星期五 » (xīngqīwǔ) : donc demain.',
        en: 'Today is Thursday, 星期四 (xīngqīsì), and the doctor is there on Friday, 星期五 (xīngqīwǔ): that is tomorrow.',
        zh: '今天星期四，明天星期五，王医生明天在医院。',
      },
    },
    {
      say: ['小王，王医生下午来公司，请给他这本书。', '这本书是给谁的？'],
      answer: '王医生',
      wrong: ['小王', '王先生'],
      meaning: {
        fr: 'Xiao Wang, le docteur Wang vient au bureau cet après-midi ; donne-lui ce livre, s’il te plaît. – Pour qui est ce livre ?',
        en: 'Xiao Wang, Dr Wang is coming to the office this afternoon. Please give him this book. – Who is this book for?',
      },
      why: {
        fr: '« 给他 » (gěi tā), donner à lui : « 他 » est le docteur, 王医生 (Wáng yīshēng). Xiao Wang, à qui l’on parle, le lui remettra.',
        en: '给他 (gěi tā), give to him: 他 is the doctor, 王医生 (Wáng yīshēng). Xiao Wang, who is spoken to, will hand it over.',
        zh: '“给他”就是给王医生，小王不要这本书。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '老师',
      picture: 'teacher',
      fits: true,
      why: {
        fr: '« 老师 » (lǎoshī), c’est l’enseignant, homme ou femme. On s’adresse à lui par son nom et ce mot : 王老师.',
        en: '老师 (lǎoshī) is a teacher, man or woman. One calls them by their surname and this word: 王老师.',
        zh: '图片上的人在上课，她是“老师”。',
      },
    },
    {
      read: '医生',
      picture: 'student',
      fits: false,
      why: {
        fr: '« 医生 » (yīshēng), c’est le médecin. La toque est celle d’un étudiant : 学生 (xuéshēng). Les deux mots finissent par 生.',
        en: '医生 (yīshēng) is a doctor. The cap is a student’s: 学生 (xuéshēng). Both words end in 生.',
        zh: '图片上是“学生”。“医生”和“学生”都有“生”字。',
      },
    },
    {
      read: '写字',
      picture: 'write',
      fits: true,
      why: {
        fr: '« 写字 » (xiě zì) : écrire. « 字 » (zì), c’est le caractère que l’on écrit.',
        en: '写字 (xiě zì) is to write. 字 (zì) is the character that one writes.',
        zh: '图片上的手在“写字”。',
      },
    },
    {
      read: '椅子',
      picture: 'bed',
      fits: false,
      why: {
        fr: '« 椅子 » (yǐzi), c’est la chaise, pour s’asseoir. L’image montre un lit, le 床 de « 起床 » (qǐchuáng), se lever.',
        en: '椅子 (yǐzi) is a chair, for sitting. The picture shows a bed, the 床 of 起床 (qǐchuáng), to get up.',
        zh: '坐的是“椅子”，睡觉用床。图片上是床。',
      },
    },
    {
      read: '爸爸和儿子',
      picture: 'mother_and_son',
      fits: false,
      why: {
        fr: 'Le fils, « 儿子 » (érzi), est là, mais avec sa mère, 妈妈 (māma), pas avec son père, « 爸爸 » (bàba).',
        en: 'The son, 儿子 (érzi), is there, but with his mother, 妈妈 (māma), not his father, 爸爸 (bàba).',
        zh: '图片上是“妈妈和儿子”。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '小李的工作是卖衣服，她的店很漂亮。',
      picture: 'clothes_shop',
      meaning: {
        fr: 'Le travail de Xiao Li est de vendre des vêtements ; son magasin est très joli.',
        en: 'Xiao Li’s job is selling clothes. Her shop is very pretty.',
      },
      why: {
        fr: '« 卖衣服 » (mài yīfu), vendre des vêtements, et « 店 » (diàn), le magasin : c’est l’image avec le t-shirt.',
        en: '卖衣服 (mài yīfu) is to sell clothes, and 店 (diàn) is a shop: it is the picture with the T-shirt.',
        zh: '她的店卖衣服，图片上有一件衣服。',
      },
    },
    {
      read: '上个月工作很忙，公司给了我九千块。',
      picture: 'money',
      meaning: {
        fr: 'Le mois dernier, j’ai eu beaucoup de travail ; l’entreprise m’a donné neuf mille yuans.',
        en: 'I was very busy at work last month. The company gave me nine thousand yuan.',
      },
      why: {
        fr: '« 九千块 » (jiǔ qiān kuài) : neuf mille yuans. « 块 » compte l’argent, 钱 (qián).',
        en: '九千块 (jiǔ qiān kuài) is nine thousand yuan. 块 counts money, 钱 (qián).',
        zh: '“九千块”是钱，公司给的。',
      },
    },
    {
      read: '我今天在法国，明天在英国，我的工作真好玩儿！',
      picture: 'plane',
      meaning: {
        fr: 'Aujourd’hui, je suis en France, demain au Royaume-Uni ; mon travail est vraiment amusant !',
        en: 'I’m in France today, and in the UK tomorrow. My job is really fun!',
      },
      why: {
        fr: 'D’un pays à l’autre en une journée, « 今天 » (jīntiān) ici, « 明天 » (míngtiān) là : on travaille dans un avion.',
        en: 'One country 今天 (jīntiān), today, another 明天 (míngtiān), tomorrow: this is somebody who works on a plane.',
        zh: '今天在法国，明天在英国，他的工作要坐飞机。',
      },
    },
    {
      read: '小张，你病了，今天不要去上班了。',
      picture: 'ill',
      meaning: {
        fr: 'Xiao Zhang, tu es malade ; ne va pas travailler aujourd’hui.',
        en: 'Xiao Zhang, you’re ill. Don’t go to work today.',
      },
      why: {
        fr: '« 病了 » (bìng le) : être tombé malade. C’est pourquoi on lui déconseille, « 不要 », d’aller travailler.',
        en: '病了 (bìng le) is to have fallen ill. That is why he is told not to, 不要, go to work.',
        zh: '小张“病了”，要休息，不要上班。',
      },
    },
    {
      read: '谢谢您，李医生！我女儿现在很好。',
      picture: 'thanks',
      meaning: {
        fr: 'Merci, docteur Li ! Ma fille va très bien maintenant.',
        en: 'Thank you, Dr Li! My daughter’s very well now.',
      },
      why: {
        fr: '« 谢谢 » (xièxie) : merci. On peut joindre les mains pour remercier chaleureusement. La fille, elle, va bien, « 很好 » : l’image du malade ne convient pas.',
        en: '谢谢 (xièxie) is “thank you”. One may put one’s hands together to thank somebody warmly. The daughter is 很好, very well, so the picture of somebody ill doesn’t fit.',
        zh: '女儿的病好了，所以说“谢谢”。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你觉得新工作怎么样？',
      answer: '大家对我都很好。',
      meaning: {
        fr: 'Comment trouves-tu ton nouveau travail ? – Tout le monde est très gentil avec moi.',
        en: 'How do you like your new job? – Everyone’s very kind to me.',
      },
      why: {
        fr: '« 怎么样 » (zěnmeyàng) demande un avis. « 对我很好 » (duì wǒ hěn hǎo), gentil avec moi, en est un, et il parle des collègues.',
        en: '怎么样 (zěnmeyàng) asks for an opinion. 对我很好 (duì wǒ hěn hǎo), kind to me, is one, and it is about the colleagues.',
        zh: '“怎么样”问的是他觉得好不好。“大家”是公司的人。',
      },
    },
    {
      read: '请问，李医生什么时候来？',
      answer: '他十点上班，您坐一下吧。',
      meaning: {
        fr: 'Excusez-moi, quand vient le docteur Li ? – Il commence à dix heures ; asseyez-vous un instant.',
        en: 'Excuse me, when is Dr Li coming? – He starts work at ten. Do take a seat.',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou) demande quand ; la réponse est une heure, « 十点 » (shí diǎn), et l’on fait patienter le visiteur.',
        en: '什么时候 (shénme shíhou) asks when; the reply is a time, 十点 (shí diǎn), and the visitor is asked to wait.',
        zh: '“什么时候”问时间，“十点”是时间。',
      },
    },
    {
      read: '医院里有多少医生？',
      answer: '男的四十个，女的五十个。',
      meaning: {
        fr: 'Combien de médecins y a-t-il à l’hôpital ? – Quarante hommes et cinquante femmes.',
        en: 'How many doctors are there at the hospital? – Forty men and fifty women.',
      },
      why: {
        fr: '« 多少医生 » (duōshao yīshēng) demande un nombre de personnes : 男的 (nán de), les hommes, et 女的 (nǚ de), les femmes.',
        en: '多少医生 (duōshao yīshēng) asks for a number of people: 男的 (nán de) are the men, 女的 (nǚ de) the women.',
        zh: '男医生四十个，女医生五十个，有九十个医生。',
      },
    },
    {
      read: '这个星期天你上班吗？',
      answer: '不，我和孩子去看电影。',
      meaning: {
        fr: 'Travailles-tu ce dimanche ? – Non, je vais voir un film avec les enfants.',
        en: 'Are you working this Sunday? – No, I’m going to see a film with the children.',
      },
      why: {
        fr: 'Une question avec « 吗 » (ma) attend oui ou non : « 不 » (bù), puis ce qu’on fera à la place.',
        en: 'A question with 吗 (ma) wants yes or no: 不 (bù), and then what is planned instead.',
        zh: '问“上班吗”，回答“不”，然后说做什么。',
      },
    },
    {
      read: '你们店的电话是多少？',
      answer: '六二零九，八一三七。',
      meaning: {
        fr: 'Quel est le numéro de téléphone de votre magasin ? – 6209 8137.',
        en: 'What’s your shop’s phone number? – 6209 8137.',
      },
      why: {
        fr: 'Un numéro de téléphone se demande avec « 多少 » (duōshao) et se dit chiffre par chiffre. Des hommes et des femmes ne font pas un numéro.',
        en: 'One asks for a phone number with 多少 (duōshao), and gives it figure by figure. Men and women don’t make a phone number.',
        zh: '电话号码要一个数字一个数字地说。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '我姐姐在商店____，星期六也不休息。',
      answer: '工作',
      meaning: {
        fr: 'Ma grande sœur travaille dans un magasin ; même le samedi, elle ne se repose pas.',
        en: 'My older sister works in a shop. She doesn’t have Saturdays off either.',
      },
      why: {
        fr: 'Après « 在 » et un lieu vient le verbe : 工作 (gōngzuò), travailler, le contraire de « 休息 ».',
        en: 'After 在 and a place comes the verb: 工作 (gōngzuò), to work, the opposite of 休息.',
        zh: '“在商店”后边要有动词：工作。',
      },
    },
    {
      read: '那个医生我____，他是我同学的爸爸。',
      answer: '认识',
      meaning: {
        fr: 'Ce médecin, je le connais : c’est le père d’un camarade de classe.',
        en: 'I know that doctor. He’s my classmate’s dad.',
      },
      why: {
        fr: '« 认识 » (rènshi), c’est connaître quelqu’un. Ici, la personne est nommée d’abord, et le verbe vient à la fin.',
        en: '认识 (rènshi) is to know somebody. Here the person is named first, and the verb comes last.',
        zh: '知道他是谁，就是“认识”他。',
      },
    },
    {
      read: '王先生____他的狗说：“我去上班了，再见！”',
      answer: '对',
      meaning: {
        fr: 'M. Wang dit à son chien : « Je vais travailler, au revoir ! »',
        en: 'Mr Wang says to his dog: “I’m off to work, bye!”',
      },
      why: {
        fr: '« 对 » (duì) et une personne, ou un chien, devant « 说 » : à qui l’on parle.',
        en: '对 (duì) and a person, or a dog, before 说 tells who is spoken to.',
        zh: '“对……说”：狗在听，王先生在说。',
      },
    },
    {
      read: '公司的人给了我一个中文____，很好听。',
      answer: '名字',
      meaning: {
        fr: 'Les gens de l’entreprise m’ont donné un nom chinois ; il est très joli.',
        en: 'The people at the company have given me a Chinese name. It sounds lovely.',
      },
      why: {
        fr: 'Ce qui est « 好听 », agréable à entendre, et chinois, c’est un nom : 名字 (míngzi).',
        en: 'What is 好听, pleasant to hear, and Chinese is a name: 名字 (míngzi).',
        zh: '“名字”可以好听，工作和时间不能说好听。',
      },
    },
    {
      read: '坐火车要很多____，我们坐飞机去吧。',
      answer: '时间',
      meaning: {
        fr: 'Le train prend beaucoup de temps, allons-y en avion.',
        en: 'The train takes a lot of time. Let’s go by plane.',
      },
      why: {
        fr: '« 要很多时间 » (yào hěn duō shíjiān) : prendre beaucoup de temps. C’est la raison de choisir l’avion.',
        en: '要很多时间 (yào hěn duō shíjiān) is to take a lot of time. That is the reason to fly.',
        zh: '坐飞机“时间”少，所以坐飞机去。',
      },
    },
  ],
} satisfies Hsk1Paper;

/*
 * Holds a second self-contained beginner paper, themed on being out and about, as a constant
 * object with no logic or state. Items move from single words through sentences and two-turn
 * dialogues to short passages followed by a question, then repeat a similar climb in writing and
 * end with gap-filling. An item's kind follows from the section key it sits under, since the
 * entries have no type tag of their own. Picture items name their image by a string key, and
 * true/false items pair such a key with `fits`, which must agree with whether the Chinese really
 * describes that image.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * `satisfies` checks the object against `Hsk1Paper` yet keeps its own inferred type, so a missing
 * required field fails at compile time, while a wrong answer of the right type passes. In
 * `audio_choice` the second `say` string is the question, and the answer may have to be worked
 * out: yesterday was Tuesday, so today is Wednesday and tomorrow is 星期四; the distractors are the
 * day spoken and today. For 三点半, one distractor drops the half hour and the other changes the
 * hour. Each cloze `read` has one `____`, and `answer` is just the missing piece: 九____一号 with 月
 * gives 九月一号, matching the full sentence in `meaning`.
 */
export default {
  theme: { fr: 'En ville', en: 'Around town', zh: '出门在外' },
  audio_true_false_with_image: [
    {
      say: '回家',
      picture: 'go_home',
      fits: true,
      meaning: { fr: 'rentrer à la maison', en: 'to go home' },
      why: {
        fr: '« 回 » (huí) veut dire « retourner » et « 家 » (jiā) « chez soi ». L’homme de l’image marche vers sa maison.',
        en: '回 (huí) means “to go back” and 家 (jiā) “home”. The man in the picture is walking to his house.',
        zh: '图片上的人正在回家。',
      },
    },
    {
      say: '王女士',
      picture: 'man',
      fits: false,
      meaning: { fr: 'madame Wang', en: 'Ms Wang' },
      why: {
        fr: '« 女士 » (nǚshì) veut dire « madame ». Cet homme serait « 王先生 » (Wáng xiānsheng) ; le titre suit toujours le nom.',
        en: '女士 (nǚshì) is “Ms”. This man would be 王先生 (Wáng xiānsheng); the title always follows the name.',
        zh: '“女士”是女的，图片上的人是男的，要叫“先生”。',
      },
    },
    {
      say: '电影院',
      picture: 'hospital',
      fits: false,
      meaning: { fr: 'un cinéma', en: 'a cinema' },
      why: {
        fr: '« 电影院 » (diànyǐngyuàn) est un cinéma. L’image montre un hôpital, 医院 (yīyuàn), qui finit par la même syllabe.',
        en: '电影院 (diànyǐngyuàn) is a cinema. The picture shows a hospital, 医院 (yīyuàn), which ends in the same syllable.',
        zh: '图片上是医院。“电影院”和“医院”只有最后一个字一样。',
      },
    },
    {
      say: '三个苹果',
      picture: 'three_apples',
      fits: true,
      meaning: { fr: 'trois pommes', en: 'three apples' },
      why: {
        fr: 'Entre le nombre et le nom se place un spécificatif, le plus souvent « 个 » (ge) : « 三个苹果 » (sān ge píngguǒ).',
        en: 'A measure word stands between the number and the noun, most often 个 (ge): 三个苹果 (sān ge píngguǒ).',
        zh: '数字和“苹果”中间要有“个”：三个苹果。',
      },
    },
    {
      say: '看手机',
      picture: 'read',
      fits: false,
      meaning: { fr: 'regarder son téléphone', en: 'to look at one’s phone' },
      why: {
        fr: '« 看 » (kàn), regarder ou lire, convient, mais « 手机 » (shǒujī) est un téléphone ; la femme de l’image lit un livre : 看书 (kàn shū).',
        en: '看 (kàn), to look at or to read, fits, but 手机 (shǒujī) is a mobile phone; the woman in the picture is reading a book: 看书 (kàn shū).',
        zh: '图片上的人在看书，不是在看手机。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '我女儿是老师，在小学工作。',
      picture: 'teacher',
      others: ['doctor', 'use_computer'],
      meaning: {
        fr: 'Ma fille est professeure ; elle travaille dans une école primaire.',
        en: 'My daughter is a teacher; she works at a primary school.',
      },
      why: {
        fr: '« 老师 » (lǎoshī) est le métier ; « 小学 » (xiǎoxué), l’école primaire, est le lieu où elle l’exerce.',
        en: '老师 (lǎoshī), “teacher”, is her job; 小学 (xiǎoxué), a primary school, is where she does it.',
        zh: '“老师”是她的工作，“小学”是她工作的地方。',
      },
    },
    {
      say: '我先生早上喝牛奶，不喝茶。',
      picture: 'milk',
      others: ['tea', 'water'],
      meaning: {
        fr: 'Le matin, mon mari boit du lait, pas de thé.',
        en: 'My husband drinks milk in the morning, not tea.',
      },
      why: {
        fr: 'Il boit du lait, « 牛奶 » (niúnǎi) ; le thé est écarté par « 不 » (bù).',
        en: 'He drinks milk, 牛奶 (niúnǎi); tea is ruled out by 不 (bù).',
        zh: '他早上喝牛奶。“不喝茶”说明不是茶。',
      },
    },
    {
      say: '火车三点半到北京。',
      picture: 'half_past_three',
      others: ['three_oclock', 'half_past_ten'],
      meaning: {
        fr: 'Le train arrive à Pékin à trois heures et demie.',
        en: 'The train arrives in Beijing at half past three.',
      },
      why: {
        fr: '« 半 » (bàn) ajoute une demi-heure : « 三点半 » (sān diǎn bàn), trois heures et demie.',
        en: '半 (bàn) adds half an hour: 三点半 (sān diǎn bàn) is half past three.',
        zh: '“三点半”是三点三十分。',
      },
    },
    {
      say: '我今天开车去公司，不坐出租车。',
      picture: 'driver',
      others: ['take_taxi', 'take_train'],
      meaning: {
        fr: 'Aujourd’hui, je vais au bureau en voiture ; je ne prends pas de taxi.',
        en: 'Today I’m driving to the office, not taking a taxi.',
      },
      why: {
        fr: '« 开车 » (kāichē), c’est conduire soi-même ; « 坐 » (zuò) un taxi, c’est se faire conduire.',
        en: '开车 (kāichē) is to drive oneself; to 坐 (zuò) a taxi is to be driven.',
        zh: '“开车”是自己开，“坐出租车”是别人开。',
      },
    },
    {
      say: '女儿想要一只小猫。',
      picture: 'cat',
      others: ['dog', 'bird'],
      meaning: { fr: 'Ma fille voudrait un petit chat.', en: 'My daughter would like a kitten.' },
      why: {
        fr: '« 小猫 » (xiǎo māo) : un petit chat. « 只 » (zhī) compte beaucoup d’animaux, mais seul « 猫 » dit lequel.',
        en: '小猫 (xiǎo māo) is a kitten. 只 (zhī) counts many kinds of animals; only 猫 says which one.',
        zh: '女儿想要的是小猫。猫、狗、鸟都可以说“一只”。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['请问，这个椅子有人坐吗？', '没有，您坐吧。'],
      picture: 'chair',
      meaning: {
        fr: 'Excusez-moi, cette chaise est-elle prise ? – Non, asseyez-vous.',
        en: 'Excuse me, is anybody sitting on this chair? – No, please have a seat.',
      },
      why: {
        fr: '« 椅子 » (yǐzi) est une chaise. « 有人坐吗 » (yǒu rén zuò ma) demande poliment si la place est prise.',
        en: '椅子 (yǐzi) is a chair. 有人坐吗 (yǒu rén zuò ma) politely asks whether the seat is taken.',
        zh: '椅子没有人坐，所以他可以坐。',
      },
    },
    {
      say: ['请问，火车几点开？', '中午十二点。'],
      picture: 'train',
      meaning: {
        fr: 'Excusez-moi, à quelle heure part le train ? – À midi.',
        en: 'Excuse me, what time does the train leave? – At twelve noon.',
      },
      why: {
        fr: '« 火车 » (huǒchē) est un train. « 开 » (kāi) veut dire ici « partir » ; dans « 开车 », il veut dire « conduire ».',
        en: '火车 (huǒchē) is a train. 开 (kāi) here means “to leave”; in 开车 it means “to drive”.',
        zh: '“几点开”问的是火车什么时候走。',
      },
    },
    {
      say: ['医生，我儿子怎么了？', '没事，在家多喝水，多休息。'],
      picture: 'see_doctor',
      meaning: {
        fr: 'Docteur, qu’est-ce qu’il a, mon fils ? – Ce n’est rien ; qu’il boive beaucoup d’eau et se repose bien à la maison.',
        en: 'Doctor, what’s wrong with my son? – It’s nothing. He should drink plenty of water and get plenty of rest at home.',
      },
      why: {
        fr: 'On s’adresse à un médecin, « 医生 » (yīshēng), qui rassure : « 没事 » (méishì), « ce n’est rien ».',
        en: 'Somebody is speaking to a doctor, 医生 (yīshēng), who says not to worry: 没事 (méishì), “it’s nothing”.',
        zh: '孩子生病了，家人在问医生。',
      },
    },
    {
      say: ['你家有几口人？', '三口，爸爸、妈妈和我。'],
      picture: 'family',
      meaning: {
        fr: 'Combien êtes-vous dans ta famille ? – Trois : mon père, ma mère et moi.',
        en: 'How many people are there in your family? – Three: my father, my mother and me.',
      },
      why: {
        fr: '« 口 » (kǒu) compte les membres d’une famille. Ils sont trois, « 三口 » (sān kǒu) : les parents et leur enfant.',
        en: '口 (kǒu) counts the members of a family. There are three, 三口 (sān kǒu): the parents and their child.',
        zh: '“三口”就是家里有三个人。',
      },
    },
    {
      say: ['爸爸呢？', '他在房间里看电视。'],
      picture: 'watch_television',
      meaning: {
        fr: 'Et papa, où est-il ? – Il est dans la chambre, il regarde la télévision.',
        en: 'Where’s Dad? – He’s in the bedroom, watching television.',
      },
      why: {
        fr: '« 爸爸呢？ » (bàba ne), « et papa ? », demande où il est. Il regarde la télévision : 看电视 (kàn diànshì).',
        en: '爸爸呢？ (bàba ne) asks where Dad is. He is watching television: 看电视 (kàn diànshì).',
        zh: '“爸爸呢”问爸爸在哪儿，他在看电视。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['昨天是星期二，我们明天去看电影吧。', '他们星期几去看电影？'],
      answer: '星期四',
      wrong: ['星期二', '星期三'],
      meaning: {
        fr: 'Hier, c’était mardi ; allons au cinéma demain. – Quel jour vont-ils au cinéma ?',
        en: 'Yesterday was Tuesday. Let’s go to the cinema tomorrow. – On which day are they going to the cinema?',
      },
      why: {
        fr: 'Hier, 昨天 (zuótiān), c’était mardi : aujourd’hui, c’est donc mercredi, et demain, 明天 (míngtiān), jeudi, 星期四 (xīngqīsì).',
        en: 'Yesterday, 昨天 (zuótiān), was Tuesday, so today is Wednesday and tomorrow, 明天 (míngtiān), is Thursday, 星期四 (xīngqīsì).',
        zh: '昨天星期二，今天星期三，明天就是星期四。',
      },
    },
    {
      say: ['北京下雪了，上海天气很好。我在北京，你呢？', '他那儿天气怎么样？'],
      answer: '下雪了',
      wrong: ['下雨了', '很好'],
      meaning: {
        fr: 'Il neige à Pékin, et il fait beau à Shanghai. Moi, je suis à Pékin, et toi ? – Quel temps fait-il là où il est ?',
        en: 'It’s snowing in Beijing, and the weather is fine in Shanghai. I’m in Beijing. How about you? – What’s the weather like where he is?',
      },
      why: {
        fr: 'Il est à Pékin, 我在北京 (wǒ zài Běijīng), et c’est là qu’il neige : 下雪了 (xià xuě le). Le beau temps est à Shanghai, 上海.',
        en: 'He is in Beijing, 我在北京 (wǒ zài Běijīng), and that is where it is snowing: 下雪了 (xià xuě le). The fine weather is in Shanghai, 上海.',
        zh: '他在北京，北京下雪了。天气好的是上海。',
      },
    },
    {
      say: ['这件太大了，那件真漂亮，多少钱？', '他在做什么？'],
      answer: '买衣服',
      wrong: ['卖衣服', '买水果'],
      meaning: {
        fr: 'Celui-ci est trop grand ; celui-là est vraiment beau, combien coûte-t-il ? – Que fait-il ?',
        en: 'This one is too big, but that one is really pretty. How much is it? – What is he doing?',
      },
      why: {
        fr: '« 件 » (jiàn) compte les vêtements, et c’est l’acheteur qui demande « 多少钱 » (duōshao qián), combien. Acheter se dit « 买 » (mǎi), vendre « 卖 » (mài).',
        en: '件 (jiàn) counts clothes, and it is the buyer who asks 多少钱 (duōshao qián), “how much”. To buy is 买 (mǎi), to sell 卖 (mài).',
        zh: '说衣服用“件”。问“多少钱”的人想买，不是卖。',
      },
    },
    {
      say: ['我买了牛奶和面包，鸡蛋太贵了，没买。', '他怎么没买鸡蛋？'],
      answer: '太贵了',
      wrong: ['没有了', '不好吃'],
      meaning: {
        fr: 'J’ai acheté du lait et du pain ; les œufs étaient trop chers, je n’en ai pas pris. – Pourquoi n’a-t-il pas acheté d’œufs ?',
        en: 'I bought milk and bread; the eggs were too expensive, so I didn’t buy any. – Why didn’t he buy any eggs?',
      },
      why: {
        fr: '« 怎么没买 » demande pourquoi il n’en a pas acheté ; la raison est « 太贵了 » (tài guì le), trop cher.',
        en: '怎么没买 asks why he didn’t buy any, and the reason is 太贵了 (tài guì le), “too expensive”.',
        zh: '“怎么没买”就是为什么没买。鸡蛋太贵了，所以他没买。',
      },
    },
    {
      say: ['妈妈和哥哥都不会做饭，我们家爸爸做饭。', '他家谁会做饭？'],
      answer: '爸爸',
      wrong: ['妈妈', '哥哥'],
      meaning: {
        fr: 'Ni maman ni mon grand frère ne savent faire la cuisine ; chez nous, c’est papa qui la fait. – Qui sait faire la cuisine dans sa famille ?',
        en: 'Neither Mum nor my older brother can cook; in our family Dad does the cooking. – Who can cook in his family?',
      },
      why: {
        fr: 'C’est papa qui fait la cuisine, 爸爸做饭 (bàba zuò fàn). « 都不会 » (dōu bú huì) : les deux autres ne savent pas le faire.',
        en: 'Dad does the cooking, 爸爸做饭 (bàba zuò fàn). 都不会 (dōu bú huì): neither of the other two can.',
        zh: '“都不会”说的是妈妈和哥哥，会做饭的是爸爸。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '飞机',
      picture: 'plane',
      fits: true,
      why: {
        fr: '« 飞 » (fēi) veut dire « voler » et « 机 » (jī) « machine » : « 飞机 » (fēijī), c’est l’avion.',
        en: '飞 (fēi) means “to fly” and 机 (jī) “machine”: 飞机 (fēijī) is a plane.',
        zh: '“飞机”在天上飞，所以有“飞”字。',
      },
    },
    {
      read: '超市',
      picture: 'supermarket',
      fits: true,
      why: {
        fr: '« 超市 » (chāoshì) est un supermarché, où l’on pousse un chariot comme celui de l’image.',
        en: '超市 (chāoshì) is a supermarket, where one pushes a trolley like the one in the picture.',
        zh: '去超市买东西，可以用图片上的购物车。',
      },
    },
    {
      read: '面条儿',
      picture: 'rice',
      fits: false,
      why: {
        fr: '« 面条儿 » (miàntiáor) : des nouilles. Le bol de l’image est plein de riz : 米饭 (mǐfàn).',
        en: '面条儿 (miàntiáor) are noodles. The bowl in the picture is full of rice: 米饭 (mǐfàn).',
        zh: '面条儿是长的。图片上的碗里是米饭。',
      },
    },
    {
      read: '电脑',
      picture: 'television',
      fits: false,
      why: {
        fr: '« 电脑 » (diànnǎo) est un ordinateur. L’image montre une télévision : 电视 (diànshì).',
        en: '电脑 (diànnǎo) is a computer. The picture shows a television: 电视 (diànshì).',
        zh: '“电脑”可以用来工作，“电视”是看的。图片上是电视。',
      },
    },
    {
      read: '高兴',
      picture: 'happy',
      fits: true,
      why: {
        fr: '« 高兴 » (gāoxìng) veut dire « content », comme ce visage qui rit.',
        en: '高兴 (gāoxìng) means “happy”, like this laughing face.',
        zh: '图片上的人在笑，他很高兴。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '哥哥在公司上班，工作很忙。',
      picture: 'work',
      meaning: {
        fr: 'Mon grand frère travaille dans une entreprise ; il est très occupé.',
        en: 'My older brother works at a company; he’s very busy.',
      },
      why: {
        fr: '« 公司 » (gōngsī) est une entreprise, et « 上班 » (shàngbān) veut dire « être au travail ».',
        en: '公司 (gōngsī) is a company, and 上班 (shàngbān) means “to be at work”.',
        zh: '“上班”就是在公司工作。',
      },
    },
    {
      read: '妈妈去商店买衣服了。',
      picture: 'buy_clothes',
      meaning: {
        fr: 'Maman est allée acheter des vêtements au magasin.',
        en: 'Mum has gone to the shop to buy clothes.',
      },
      why: {
        fr: '« 买衣服 » (mǎi yīfu) : acheter des vêtements. Le verbe du but suit celui du déplacement : « 去……买…… ».',
        en: '买衣服 (mǎi yīfu) is to buy clothes. The purpose follows the verb of going: 去……买……',
        zh: '妈妈去商店做什么？买衣服。',
      },
    },
    {
      read: '妈妈不会开车，她坐出租车去医院。',
      picture: 'take_taxi',
      meaning: {
        fr: 'Maman ne sait pas conduire ; elle va à l’hôpital en taxi.',
        en: 'Mum can’t drive; she takes a taxi to the hospital.',
      },
      why: {
        fr: '« 出租车 » (chūzūchē) est un taxi. Le moyen de transport se dit avant le déplacement : « 坐出租车去 ».',
        en: '出租车 (chūzūchē) is a taxi. How one travels is said before the verb of going: 坐出租车去.',
        zh: '先说怎么去，“坐出租车”，再说去哪儿，“去医院”。',
      },
    },
    {
      read: '我们家的猫和狗是好朋友。',
      picture: 'cat_and_dog',
      meaning: {
        fr: 'Notre chat et notre chien sont bons amis.',
        en: 'Our cat and our dog are good friends.',
      },
      why: {
        fr: '« 猫 » (māo), c’est le chat, et « 狗 » (gǒu) le chien. Ils sont bons amis : « 好朋友 » (hǎo péngyou).',
        en: '猫 (māo) is the cat and 狗 (gǒu) the dog. They are good friends: 好朋友 (hǎo péngyou).',
        zh: '“和”的前边是猫，后边是狗，要选有两只动物的图片。',
      },
    },
    {
      read: '弟弟在学习，不要和他说话。',
      picture: 'study',
      meaning: {
        fr: 'Ton petit frère étudie ; ne lui parle pas.',
        en: 'Your younger brother is studying; don’t talk to him.',
      },
      why: {
        fr: '« 学习 » (xuéxí) veut dire « étudier ». « 不要 » (búyào) demande de ne pas faire quelque chose : ne lui parle pas.',
        en: '学习 (xuéxí) means “to study”. 不要 (búyào) asks somebody not to do something: don’t talk to him.',
        zh: '弟弟在看书学习，所以现在不要和他说话。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你先生做什么工作？',
      answer: '他是中学老师。',
      meaning: {
        fr: 'Quel est le métier de ton mari ? – Il est professeur dans un collège.',
        en: 'What does your husband do? – He’s a secondary-school teacher.',
      },
      why: {
        fr: '« 工作 » (gōngzuò), c’est le travail : on demande un métier, et « 老师 » (lǎoshī), professeur, en est un. « 先生 » est ici le mari.',
        en: '工作 (gōngzuò) is work: the question is about a job, and 老师 (lǎoshī), “teacher”, is one. 先生 here means “husband”.',
        zh: '问的是工作，“老师”是他的工作。',
      },
    },
    {
      read: '你什么时候回法国？',
      answer: '九月二十号。',
      meaning: {
        fr: 'Quand rentres-tu en France ? – Le 20 septembre.',
        en: 'When are you going back to France? – On 20 September.',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou) demande quand. Dans une date, le mois, « 月 » (yuè), se dit avant le jour, « 号 » (hào).',
        en: '什么时候 (shénme shíhou) asks when. In a date the month, 月 (yuè), comes before the day, 号 (hào).',
        zh: '“什么时候”问时间，可以用日期回答：先说月，再说号。',
      },
    },
    {
      read: '您好，您要什么？',
      answer: '两杯茶，谢谢。',
      meaning: {
        fr: 'Bonjour, que désirez-vous ? – Deux tasses de thé, merci.',
        en: 'Hello, what would you like? – Two cups of tea, thank you.',
      },
      why: {
        fr: '« 您要什么 » (nín yào shénme) demande ce que l’on désire. Entre le nombre et la boisson se place « 杯 » (bēi), tasse ou verre.',
        en: '您要什么 (nín yào shénme) asks what somebody would like. Between the number and the drink stands 杯 (bēi), “cup” or “glass”.',
        zh: '“要什么”问的是想要的东西，“两杯茶”是东西。',
      },
    },
    {
      read: '你看见弟弟了吗？',
      answer: '他和同学去饭店了。',
      meaning: {
        fr: 'As-tu vu mon petit frère ? – Il est allé au restaurant avec des camarades.',
        en: 'Have you seen my younger brother? – He’s gone to a restaurant with some classmates.',
      },
      why: {
        fr: '« 看见 » (kànjiàn) veut dire « voir, apercevoir ». Qui pose cette question cherche quelqu’un ; la réponse dit où il est allé : 去饭店了 (qù fàndiàn le).',
        en: '看见 (kànjiàn) means “to see, to catch sight of”. Whoever asks this is looking for somebody, and the answer says where he went: 去饭店了 (qù fàndiàn le).',
        zh: '问“看见弟弟了吗”，是想知道弟弟在哪儿。',
      },
    },
    {
      read: '我们今天去饭店吃，怎么样？',
      answer: '好，我也不想做饭。',
      meaning: {
        fr: 'Et si on mangeait au restaurant aujourd’hui ? – D’accord, moi non plus je n’ai pas envie de faire la cuisine.',
        en: 'How about eating at a restaurant today? – Good idea, I don’t feel like cooking either.',
      },
      why: {
        fr: 'À la fin d’une proposition, « 怎么样 » (zěnmeyàng) veut dire « qu’en dis-tu ? » ; « 好 » (hǎo) l’accepte.',
        en: 'At the end of a suggestion, 怎么样 (zěnmeyàng) means “how about it?”, and 好 (hǎo) accepts.',
        zh: '“怎么样”问别人的想法，“好”就是同意。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '医生，我女儿____喝牛奶吗？',
      answer: '可以',
      meaning: {
        fr: 'Docteur, ma fille peut-elle boire du lait ?',
        en: 'Doctor, may my daughter drink milk?',
      },
      why: {
        fr: '« 可以 » (kěyǐ) devant un verbe demande si une chose est permise : « a-t-elle le droit de boire du lait ? »',
        en: '可以 (kěyǐ) before a verb asks whether something is allowed: “may she drink milk?”',
        zh: '问医生能不能喝牛奶，可以用“可以……吗”。',
      },
    },
    {
      read: '我____我先生都在公司上班。',
      answer: '和',
      meaning: {
        fr: 'Mon mari et moi travaillons tous les deux dans une entreprise.',
        en: 'My husband and I both work at a company.',
      },
      why: {
        fr: '« 和 » (hé) relie deux personnes ou deux choses : « moi et mon mari ». Entre deux phrases, on ne l’emploie pas.',
        en: '和 (hé) joins two people or two things: “my husband and I”. It is not used between two sentences.',
        zh: '“和”放在两个人中间：我和我先生。',
      },
    },
    {
      read: '爸爸，你的手机在车____。',
      answer: '里',
      meaning: { fr: 'Papa, ton téléphone est dans la voiture.', en: 'Dad, your phone is in the car.' },
      why: {
        fr: '« Dans » se dit en chinois avec deux mots autour du nom : « 在车里 » (zài chē li).',
        en: 'Chinese says “in” with two words, one on each side of the noun: 在车里 (zài chē li).',
        zh: '“在……里”说的是东西在什么地方的里边。',
      },
    },
    {
      read: '妈妈，我们什么____吃晚饭？',
      answer: '时候',
      meaning: { fr: 'Maman, quand est-ce qu’on dîne ?', en: 'Mum, when are we having dinner?' },
      why: {
        fr: '« 什么时候 » (shénme shíhou), mot à mot « quel moment », veut dire « quand ».',
        en: '什么时候 (shénme shíhou), literally “what time”, means “when”.',
        zh: '“什么时候”用来问时间。',
      },
    },
    {
      read: '我儿子九____一号上小学。',
      answer: '月',
      meaning: {
        fr: 'Mon fils entre à l’école primaire le 1er septembre.',
        en: 'My son starts primary school on 1 September.',
      },
      why: {
        fr: 'Une date commence par le mois : « 九月一号 » (jiǔ yuè yī hào), le 1er septembre.',
        en: 'A date begins with the month: 九月一号 (jiǔ yuè yī hào) is the 1st of September.',
        zh: '日期先说月，再说号：九月一号。',
      },
    },
  ],
} satisfies Hsk1Paper;

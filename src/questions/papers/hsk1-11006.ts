/*
 * Supplies one fixed practice paper as plain data: eight exercise sections of five items each,
 * with no functions and no state. The first four sections hold lines to be heard under `say`, the
 * last four hold text to be read under `read`. Each item keeps its solution beside the prompt, as
 * `fits`, `picture` or `answer`, along with a `why` in French, English and Chinese. Some
 * explanations lean on neighbouring items in the same section, so an item cannot always be
 * replaced or moved by itself. The type import serves only to check the object's shape and is
 * erased on compilation.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * `satisfies` checks the literal against `Hsk1Paper` without widening its inferred type, but
 * cannot check meaning. Wrong choices are listed only in `audio_image_choice` (`others`) and
 * `audio_choice` (`wrong`); dialogue, reading, matching and cloze items give just the solution,
 * distinct within each section. Keep explanations in step: the `eat_apple` one mentions the
 * shopping man of `buy_fruit`, and 七点 is called the only reply with a time. Distractors can encode
 * a slip: 2 + 3 + 1 dishes gives 六个, while forgetting the last gives the wrong choice 五个. In
 * `audio_choice`, `say` holds the passage, then the question.
 */
export default {
  theme: { fr: 'Chez les Wang', en: 'At the Wangs’', zh: '王先生一家' },
  audio_true_false_with_image: [
    {
      say: '起床',
      picture: 'get_up',
      fits: true,
      meaning: { fr: 'se lever', en: 'to get up' },
      why: {
        fr: '« 起床 » (qǐchuáng), c’est sortir du lit le matin : 床 est le lit. Le soir, on dit « 睡觉 » (shuìjiào), dormir.',
        en: '起床 (qǐchuáng) is to get out of bed in the morning: 床 is the bed. In the evening it is 睡觉 (shuìjiào), to sleep.',
        zh: '早上“起床”，晚上“睡觉”。图片上是早上的闹钟。',
      },
    },
    {
      say: '爸爸和儿子',
      picture: 'father_and_son',
      fits: true,
      meaning: { fr: 'un père et son fils', en: 'a father and his son' },
      why: {
        fr: '« 儿子 » (érzi), c’est le fils ; une fille serait « 女儿 » (nǚ’ér). L’image montre bien un père et un garçon.',
        en: '儿子 (érzi) is a son; a daughter would be 女儿 (nǚ’ér). The picture does show a father and a boy.',
        zh: '男孩子是“儿子”，女孩子是“女儿”。图片上是男孩子。',
      },
    },
    {
      say: '鸡蛋和牛奶',
      picture: 'bread_and_milk',
      fits: false,
      meaning: { fr: 'des œufs et du lait', en: 'eggs and milk' },
      why: {
        fr: 'Le lait, « 牛奶 » (niúnǎi), est bien là, mais pas les œufs, « 鸡蛋 » (jīdàn). Ce qu’on voit à côté est du pain : 面包 (miànbāo).',
        en: 'The milk, 牛奶 (niúnǎi), is there, but not the eggs, 鸡蛋 (jīdàn). What stands beside it is bread: 面包 (miànbāo).',
        zh: '图片上有牛奶，没有鸡蛋，那是面包。',
      },
    },
    {
      say: '做饭',
      picture: 'eat_rice',
      fits: false,
      meaning: { fr: 'faire la cuisine', en: 'to cook' },
      why: {
        fr: '« 做饭 » (zuò fàn), c’est préparer le repas. Sur l’image, le garçon le mange : 吃饭 (chī fàn).',
        en: '做饭 (zuò fàn) is to make the meal. The boy in the picture is eating it: 吃饭 (chī fàn).',
        zh: '图片上的男孩子在“吃饭”，没有“做饭”。',
      },
    },
    {
      say: '小狗和小猫',
      picture: 'cat_and_dog',
      fits: true,
      meaning: { fr: 'un petit chien et un petit chat', en: 'a little dog and a little cat' },
      why: {
        fr: '« 狗 » (gǒu), le chien, et « 猫 » (māo), le chat, sont tous les deux sur l’image ; peu importe lequel est nommé en premier.',
        en: '狗 (gǒu), the dog, and 猫 (māo), the cat, are both in the picture; which one is named first doesn’t matter.',
        zh: '图片上有一只狗，也有一只猫。先说哪个都可以。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '七点了，爸爸正在开车回家。',
      picture: 'driver',
      others: ['take_taxi', 'take_train'],
      meaning: {
        fr: 'Il est sept heures ; papa est en train de rentrer en voiture.',
        en: 'It’s seven o’clock. Dad’s driving home now.',
      },
      why: {
        fr: '« 开车 » (kāichē), c’est conduire soi-même ; en taxi ou en train, on est assis : 坐 (zuò).',
        en: '开车 (kāichē) is to drive; in a taxi or on a train one just sits: 坐 (zuò).',
        zh: '自己“开车”，不是“坐”出租车，也不是“坐”火车。',
      },
    },
    {
      say: '儿子，早饭有鸡蛋，还有热牛奶。',
      picture: 'egg_and_milk',
      others: ['bun_and_milk', 'bread_and_milk'],
      meaning: {
        fr: 'Mon fils, au petit-déjeuner, il y a des œufs, et aussi du lait chaud.',
        en: 'Son, there are eggs for breakfast, and hot milk too.',
      },
      why: {
        fr: 'Les trois images ont du lait ; ce sont les œufs, « 鸡蛋 » (jīdàn), qui décident. « 包子 » (bāozi) est un petit pain farci, « 面包 » (miànbāo) du pain.',
        en: 'All three pictures have milk, so the eggs, 鸡蛋 (jīdàn), decide. 包子 (bāozi) is a steamed bun, 面包 (miànbāo) is bread.',
        zh: '三张图片上都有牛奶，所以要听清楚“鸡蛋”。',
      },
    },
    {
      say: '妈妈，你看，弟弟在桌子上写字呢！',
      picture: 'table',
      others: ['chair', 'bed'],
      meaning: {
        fr: 'Maman, regarde, mon petit frère écrit sur la table !',
        en: 'Mum, look, my little brother is writing on the table!',
      },
      why: {
        fr: '« 桌子上 » (zhuōzi shang) : sur la table. « 椅子 » (yǐzi), la chaise, finit par la même syllabe.',
        en: '桌子上 (zhuōzi shang) is “on the table”. 椅子 (yǐzi), a chair, ends with the same syllable.',
        zh: '弟弟在“桌子”上写字。“椅子”也有“子”，要听清楚第一个字。',
      },
    },
    {
      say: '弟弟中午十二点半回家吃饭。',
      picture: 'half_past_twelve',
      others: ['half_past_ten', 'half_past_three'],
      meaning: {
        fr: 'Mon petit frère rentre manger à midi et demi.',
        en: 'My younger brother comes home to eat at half past twelve.',
      },
      why: {
        fr: '« 十二点半 » (shí’èr diǎn bàn) : midi et demi. Sans le « 二 » (èr), ce serait dix heures et demie, et ce n’est pas encore midi, « 中午 ».',
        en: '十二点半 (shí’èr diǎn bàn) is half past twelve. Without 二 (èr) it would be half past ten, which isn’t 中午, noon, yet.',
        zh: '“十二点半”和“十点半”只有一个“二”字不一样。',
      },
    },
    {
      say: '家里没有菜了，你和妈妈去买一些吧。',
      picture: 'vegetables',
      others: ['fruit', 'milk'],
      meaning: {
        fr: 'Il n’y a plus de légumes à la maison ; va en acheter avec maman.',
        en: 'We’re out of vegetables. Go and buy some with Mum.',
      },
      why: {
        fr: '« 菜 » (cài), ce sont d’abord les légumes qu’on achète, puis le plat qu’on en fait. Les fruits se disent « 水果 » (shuǐguǒ).',
        en: '菜 (cài) is first of all the vegetables one buys, then the dish made from them. Fruit is 水果 (shuǐguǒ).',
        zh: '去买的“菜”是青菜什么的，苹果这些是“水果”。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['你妹妹怎么不说话？', '小猫病了，她有点儿不高兴。'],
      picture: 'sad',
      meaning: {
        fr: 'Pourquoi ta petite sœur ne dit-elle rien ? – Le petit chat est malade, elle est un peu triste.',
        en: 'Why isn’t your younger sister saying anything? – The kitten’s ill, and she’s a bit sad.',
      },
      why: {
        fr: 'On parle de la sœur, et elle est « 不高兴 » (bù gāoxìng), pas contente. C’est le chat qui est malade, 病了 (bìng le).',
        en: 'They are talking about the sister, and she is 不高兴 (bù gāoxìng), not happy. It is the cat that is ill, 病了 (bìng le).',
        zh: '病了的是小猫，妹妹是“不高兴”。',
      },
    },
    {
      say: ['妈妈，还有包子吗？', '没有了，你吃一点儿面包吧。'],
      picture: 'bread',
      meaning: {
        fr: 'Maman, il reste des petits pains farcis ? – Non, il n’y en a plus ; mange un peu de pain.',
        en: 'Mum, are there any steamed buns left? – No, they’re all gone. Have some bread.',
      },
      why: {
        fr: 'Plus de « 包子 » (bāozi) ; on propose donc du pain, « 面包 » (miànbāo). Les deux mots ont 包 en commun.',
        en: 'The 包子 (bāozi) are gone, so bread, 面包 (miànbāo), is offered instead. The two words share 包.',
        zh: '包子“没有了”，所以吃面包。',
      },
    },
    {
      say: ['弟弟在哪个房间？', '在我那儿，他在玩我的电脑。'],
      picture: 'computer',
      meaning: {
        fr: 'Dans quelle pièce est ton petit frère ? – Dans la mienne, il joue sur mon ordinateur.',
        en: 'Which room is your younger brother in? – Mine. He’s playing on my computer.',
      },
      why: {
        fr: '« 玩电脑 » (wán diànnǎo), c’est jouer sur l’ordinateur. « 在我那儿 » (zài wǒ nàr) veut dire « chez moi », ici : dans ma chambre.',
        en: '玩电脑 (wán diànnǎo) is to play on the computer. 在我那儿 (zài wǒ nàr) means “at my place”, here: in my room.',
        zh: '“在我那儿”就是在我的房间。他在那里玩电脑。',
      },
    },
    {
      say: ['王明，你爸爸妈妈呢？', '他们去看电影了，十点回家。'],
      picture: 'cinema',
      meaning: {
        fr: 'Wang Ming, où sont ton père et ta mère ? – Ils sont allés voir un film, ils rentrent à dix heures.',
        en: 'Wang Ming, where are your mum and dad? – They’ve gone to see a film. They’ll be back at ten.',
      },
      why: {
        fr: '« 电影 » (diànyǐng), c’est le film, et on va le voir au cinéma. « 电脑 » (diànnǎo), l’ordinateur, commence par la même syllabe.',
        en: '电影 (diànyǐng) is a film, and one goes to the cinema to see it. 电脑 (diànnǎo), a computer, begins with the same syllable.',
        zh: '“电影”和“电脑”都有“电”字，他们去看的是电影。',
      },
    },
    {
      say: ['现在五点，你怎么起床了？', '你听，小狗想去外边玩。'],
      picture: 'dog',
      meaning: {
        fr: 'Il est cinq heures, pourquoi es-tu debout ? – Écoute, le petit chien veut aller jouer dehors.',
        en: 'It’s five o’clock. Why are you up? – Listen, the little dog wants to go out and play.',
      },
      why: {
        fr: '« 小狗 » (xiǎo gǒu), le petit chien, veut sortir : voilà pourquoi quelqu’un est déjà debout.',
        en: '小狗 (xiǎo gǒu), the little dog, wants to go out: that is why somebody is up already.',
        zh: '小狗要去外边，所以他五点起床。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['爸爸做了两个菜，妈妈做了三个，我也做了一个。', '今天他们家做了几个菜？'],
      answer: '六个',
      wrong: ['五个', '三个'],
      meaning: {
        fr: 'Papa a préparé deux plats, maman trois, et moi aussi, j’en ai fait un. – Combien de plats a-t-on préparés chez eux aujourd’hui ?',
        en: 'Dad made two dishes, Mum made three, and I made one too. – How many dishes did the family make today?',
      },
      why: {
        fr: 'Deux, trois et un font six : 六个 (liù ge). Qui oublie « 我也做了一个 » (wǒ yě zuò le yí ge), « moi aussi, j’en ai fait un », arrive à cinq.',
        en: 'Two, three and one make six: 六个 (liù ge). Without 我也做了一个 (wǒ yě zuò le yí ge), “I made one too”, one gets five.',
        zh: '两个、三个，再加一个，是六个菜。',
      },
    },
    {
      say: ['弟弟在房间里睡觉，妈妈去外边打电话了。', '妈妈怎么不在家里打电话？'],
      answer: '弟弟在睡觉',
      wrong: ['手机在外边', '爸爸在看书'],
      meaning: {
        fr: 'Mon petit frère dort dans la chambre ; maman est sortie téléphoner. – Pourquoi maman ne téléphone-t-elle pas à la maison ?',
        en: 'My younger brother’s asleep in the bedroom, and Mum’s gone outside to make a phone call. – Why isn’t Mum phoning indoors?',
      },
      why: {
        fr: 'Le petit dort, « 睡觉 » (shuìjiào), et parler au téléphone le réveillerait. Dehors, « 外边 » (wàibian), c’est là qu’elle va, pas là qu’est resté le téléphone.',
        en: 'The little one is asleep, 睡觉 (shuìjiào), and talking on the phone would wake him. Outside, 外边 (wàibian), is where she goes, not where the phone was left.',
        zh: '弟弟在睡觉，妈妈不想在房间里说话。',
      },
    },
    {
      say: ['爸爸妈妈的衣服都很新，妹妹的太小了，我们去买吧。', '谁要新衣服？'],
      answer: '妹妹',
      wrong: ['爸爸', '妈妈'],
      meaning: {
        fr: 'Les vêtements de papa et de maman sont tous neufs, ceux de ma petite sœur sont trop petits ; allons en acheter. – À qui faut-il de nouveaux vêtements ?',
        en: 'Mum’s and Dad’s clothes are all new. My younger sister’s are too small, so let’s go and buy some. – Who needs new clothes?',
      },
      why: {
        fr: 'Les vêtements « 太小了 » (tài xiǎo le), trop petits, sont ceux de la petite sœur ; « 很新 » (hěn xīn), tout neufs, se dit de ceux des parents.',
        en: 'The clothes that are 太小了 (tài xiǎo le), too small, are the sister’s; 很新 (hěn xīn), quite new, is said of the parents’.',
        zh: '爸爸妈妈的衣服很新，妹妹的“太小了”，所以妹妹要新衣服。',
      },
    },
    {
      say: ['王明，你来了！坐吧，我妈妈正在做饭，你爱吃饺子吗？', '王明在哪儿？'],
      answer: '同学家',
      wrong: ['饭店', '电影院'],
      meaning: {
        fr: 'Wang Ming, te voilà ! Assieds-toi, ma mère est en train de faire la cuisine ; tu aimes les raviolis ? – Où est Wang Ming ?',
        en: 'Wang Ming, you’re here! Sit down, my mum’s cooking. Do you like dumplings? – Where is Wang Ming?',
      },
      why: {
        fr: '« 我妈妈正在做饭 » (wǒ māma zhèngzài zuò fàn) : c’est la mère qui cuisine, donc Wang Ming est chez un camarade, pas au restaurant, 饭店.',
        en: '我妈妈正在做饭 (wǒ māma zhèngzài zuò fàn): the mother is cooking, so Wang Ming is at a classmate’s home, not at a restaurant, 饭店.',
        zh: '做饭的是同学的妈妈，所以王明在同学家里。',
      },
    },
    {
      say: ['现在五点，饺子还要半个小时，你们去玩吧。', '他们几点吃饺子？'],
      answer: '五点半',
      wrong: ['四点半', '六点'],
      meaning: {
        fr: 'Il est cinq heures ; pour les raviolis, il faut encore une demi-heure, allez jouer. – À quelle heure mangent-ils les raviolis ?',
        en: 'It’s five now, and the dumplings will take another half an hour. Go and play. – What time do they eat the dumplings?',
      },
      why: {
        fr: 'Il est cinq heures, et « 还要半个小时 » (hái yào bàn ge xiǎoshí), « il faut encore une demi-heure » : on mange à cinq heures et demie.',
        en: 'It is five, and 还要半个小时 (hái yào bàn ge xiǎoshí) is “another half an hour”: they eat at half past five.',
        zh: '五点再过半个小时，是五点半。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '面包',
      picture: 'bun',
      fits: false,
      why: {
        fr: '« 面包 » (miànbāo), c’est le pain. L’image montre un petit pain farci cuit à la vapeur : 包子 (bāozi).',
        en: '面包 (miànbāo) is bread. The picture shows a steamed bun: 包子 (bāozi).',
        zh: '“面包”和“包子”都有“包”字，图片上是包子。',
      },
    },
    {
      read: '米饭',
      picture: 'rice',
      fits: true,
      why: {
        fr: '« 米饭 » (mǐfàn), c’est le riz cuit, celui du bol. « 饭 » seul veut dire « repas ».',
        en: '米饭 (mǐfàn) is cooked rice, as in the bowl. 饭 alone means “meal”.',
        zh: '图片上是一碗米饭。',
      },
    },
    {
      read: '衣服',
      picture: 'shirt',
      fits: true,
      why: {
        fr: '« 衣服 » (yīfu) se dit de tout vêtement, un t-shirt aussi. Pour les compter, on dit « 件 » (jiàn).',
        en: '衣服 (yīfu) is any piece of clothing, so a T-shirt too. They are counted with 件 (jiàn).',
        zh: '图片上是一件衣服。',
      },
    },
    {
      read: '一家人',
      picture: 'family',
      fits: true,
      why: {
        fr: '« 一家人 » (yì jiā rén), « les gens d’une même maison », c’est une famille : ici un père, une mère et leur enfant.',
        en: '一家人 (yì jiā rén), “the people of one home”, is a family: here a father, a mother and their child.',
        zh: '爸爸、妈妈和孩子是“一家人”。',
      },
    },
    {
      read: '桌子',
      picture: 'chair',
      fits: false,
      why: {
        fr: '« 桌子 » (zhuōzi), c’est la table, où l’on pose les plats. L’image montre une chaise, où l’on s’assied : 椅子 (yǐzi).',
        en: '桌子 (zhuōzi) is the table that dishes stand on. The picture shows a chair to sit on: 椅子 (yǐzi).',
        zh: '人坐的是“椅子”，不是“桌子”。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '女儿下课回家了，正在吃苹果。',
      picture: 'eat_apple',
      meaning: {
        fr: 'Ma fille est rentrée des cours ; elle est en train de manger une pomme.',
        en: 'My daughter’s home from school. She’s eating an apple.',
      },
      why: {
        fr: '« 正在吃 » (zhèngzài chī) : elle est en train de manger. Sur l’autre image avec une pomme, un homme fait des courses.',
        en: '正在吃 (zhèngzài chī): she is eating. In the other picture with an apple, a man is shopping.',
        zh: '两张图片上有苹果，女儿是在“吃”，不是在“买”。',
      },
    },
    {
      read: '这本书真好看，妈妈还不想睡觉。',
      picture: 'read',
      meaning: {
        fr: 'Ce livre est vraiment bien, maman n’a pas encore envie de dormir.',
        en: 'This book is really good. Mum doesn’t want to go to sleep yet.',
      },
      why: {
        fr: 'Un livre « 好看 » (hǎokàn) est agréable à lire ; d’une personne ou d’un vêtement, le même mot dit qu’ils sont beaux.',
        en: 'A book that is 好看 (hǎokàn) is a good read; said of people or clothes, the same word means “good-looking”.',
        zh: '书很“好看”，所以妈妈还在看书。',
      },
    },
    {
      read: '王先生七十岁了，下午喜欢在家喝茶。',
      picture: 'drink_tea',
      meaning: {
        fr: 'M. Wang a soixante-dix ans ; l’après-midi, il aime boire du thé à la maison.',
        en: 'Mr Wang is seventy. In the afternoon he likes to have tea at home.',
      },
      why: {
        fr: '« 喝茶 » (hē chá), boire du thé, et « 七十岁 » (qīshí suì), soixante-dix ans : c’est le vieil homme à la théière.',
        en: '喝茶 (hē chá), to drink tea, and 七十岁 (qīshí suì), seventy years old: it is the old man with the teapot.',
        zh: '图片上的老人在喝茶。',
      },
    },
    {
      read: '你看，我穿这件去吃晚饭，好不好？',
      picture: 'dress',
      meaning: {
        fr: 'Regarde, je mets celle-ci pour aller dîner, d’accord ?',
        en: 'Look, shall I wear this one to go to dinner?',
      },
      why: {
        fr: '« 穿 » (chuān), porter, et « 件 » (jiàn), le spécificatif des vêtements, disent qu’il s’agit d’un habit, sans que « 衣服 » soit écrit.',
        en: '穿 (chuān), to wear, and 件 (jiàn), the measure word for clothes, tell that this is something to wear, though 衣服 isn’t written.',
        zh: '“穿”和“件”说的都是衣服。',
      },
    },
    {
      read: '爸爸觉得这家店的水果不贵，买了很多。',
      picture: 'buy_fruit',
      meaning: {
        fr: 'Papa trouve que les fruits de ce magasin ne sont pas chers ; il en a acheté beaucoup.',
        en: 'Dad thinks the fruit in this shop isn’t expensive. He’s bought a lot.',
      },
      why: {
        fr: '« 买 » (mǎi), acheter, et « 水果 » (shuǐguǒ), les fruits : c’est l’homme au chariot. La fille à la pomme, elle, mange.',
        en: '买 (mǎi), to buy, and 水果 (shuǐguǒ), fruit: it is the man with the trolley. The girl with the apple is eating.',
        zh: '爸爸在“买”水果，不是在“吃”水果。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '谁和你去买菜？',
      answer: '我女儿，她今天不上学。',
      meaning: {
        fr: 'Qui va faire les courses avec toi ? – Ma fille, elle n’a pas école aujourd’hui.',
        en: 'Who’s going food shopping with you? – My daughter. She has no school today.',
      },
      why: {
        fr: '« 谁 » (shéi) demande une personne : 我女儿 (wǒ nǚ’ér), ma fille.',
        en: '谁 (shéi) asks for a person: 我女儿 (wǒ nǚ’ér), my daughter.',
        zh: '“谁”问的是人，“我女儿”是人。',
      },
    },
    {
      read: '你们家有几个房间？',
      answer: '两个大的，一个小的。',
      meaning: {
        fr: 'Combien de pièces y a-t-il chez vous ? – Deux grandes et une petite.',
        en: 'How many rooms does your home have? – Two big ones and a small one.',
      },
      why: {
        fr: '« 几个 » (jǐ ge) demande un nombre. Dans « 两个大的 » (liǎng ge dà de), « 的 » remplace le mot « 房间 », déjà connu.',
        en: '几个 (jǐ ge) asks for a number. In 两个大的 (liǎng ge dà de), 的 stands for 房间, which is already known.',
        zh: '“大的”就是“大的房间”，他家有三个房间。',
      },
    },
    {
      read: '小雪，你怎么还不睡觉？',
      answer: '我还有五个汉字没写呢。',
      meaning: {
        fr: 'Xiaoxue, pourquoi ne dors-tu pas encore ? – Il me reste cinq caractères à écrire.',
        en: 'Xiaoxue, why aren’t you asleep yet? – I still have five characters to write.',
      },
      why: {
        fr: '« 怎么 » (zěnme) devant une négation demande pourquoi. La raison : il reste des caractères à écrire, « 没写 » (méi xiě).',
        en: '怎么 (zěnme) before a negation asks why. The reason: some characters are not written yet, 没写 (méi xiě).',
        zh: '“怎么还不睡觉”问的是原因：汉字还没写。',
      },
    },
    {
      read: '喂，你什么时候到家？',
      answer: '七点，我在出租车上。',
      meaning: {
        fr: 'Allô, quand arrives-tu à la maison ? – À sept heures, je suis dans le taxi.',
        en: 'Hello, when will you be home? – At seven. I’m in a taxi.',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou) demande quand ; seule cette réponse donne une heure : 七点 (qī diǎn).',
        en: '什么时候 (shénme shíhou) asks when; this is the only reply with a time: 七点 (qī diǎn).',
        zh: '“什么时候”问时间，“七点”是时间。',
      },
    },
    {
      read: '你女儿爱吃什么？',
      answer: '面条儿和鸡蛋。',
      meaning: {
        fr: 'Qu’est-ce que ta fille aime manger ? – Les nouilles et les œufs.',
        en: 'What does your daughter like to eat? – Noodles and eggs.',
      },
      why: {
        fr: '« 吃什么 » (chī shénme) demande un aliment : 面条儿 (miàntiáor), des nouilles. La réponse qui parle de « 女儿 » dit qui, pas quoi.',
        en: '吃什么 (chī shénme) asks for food: 面条儿 (miàntiáor), noodles. The reply that mentions 女儿 says who, not what.',
        zh: '“什么”问的是吃的东西，不是人。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '我们家有五____人，还有一只狗。',
      answer: '口',
      meaning: {
        fr: 'Nous sommes cinq à la maison, et il y a aussi un chien.',
        en: 'There are five of us at home, and a dog as well.',
      },
      why: {
        fr: 'Entre un nombre et « 人 », il faut un spécificatif ; pour les membres d’une famille, c’est « 口 » (kǒu), la bouche à nourrir.',
        en: 'A measure word belongs between a number and 人; for the members of a family it is 口 (kǒu), a mouth to feed.',
        zh: '说家里有多少人，用“口”：五口人。',
      },
    },
    {
      read: '小猫不在房间里，在____边和小狗玩呢。',
      answer: '外',
      meaning: {
        fr: 'Le petit chat n’est pas dans la chambre, il joue dehors avec le petit chien.',
        en: 'The kitten isn’t in the room. It’s outside, playing with the little dog.',
      },
      why: {
        fr: 'Pas dedans, « 里 », donc dehors : 外边 (wàibian). « 边 » s’ajoute à un mot de lieu comme 外, 里 ou 上.',
        en: 'Not in the room, 里, so outside: 外边 (wàibian). 边 is added to a word of place such as 外, 里 or 上.',
        zh: '不在“里边”，就在“外边”。',
      },
    },
    {
      read: '你在房间里____什么呢？吃饭了！',
      answer: '做',
      meaning: {
        fr: 'Qu’est-ce que tu fais dans ta chambre ? À table !',
        en: 'What are you doing in your room? Time to eat!',
      },
      why: {
        fr: 'Devant « 什么 », il manque un verbe : 做什么 (zuò shénme), faire quoi. « 呢 » à la fin dit que c’est en cours.',
        en: 'Before 什么 a verb is missing: 做什么 (zuò shénme), to do what. 呢 at the end says that it is going on.',
        zh: '“什么”前边要有动词：做什么。',
      },
    },
    {
      read: '昨天我十二点睡觉，太____了，现在不想起床。',
      answer: '晚',
      meaning: {
        fr: 'Hier, je me suis couché à minuit, c’était trop tard ; maintenant, je n’ai pas envie de me lever.',
        en: 'I went to bed at twelve yesterday, which was too late. Now I don’t want to get up.',
      },
      why: {
        fr: 'Entre « 太 » et « 了 » vient un adjectif. Minuit, pour se coucher, c’est tard : 晚 (wǎn).',
        en: 'Between 太 and 了 stands an adjective. Twelve at night is late, 晚 (wǎn), to go to bed.',
        zh: '十二点睡觉很“晚”，所以早上不想起床。',
      },
    },
    {
      read: '弟弟，这杯水太热了，你____喝。',
      answer: '不要',
      meaning: {
        fr: 'Petit frère, ce verre d’eau est trop chaud, ne le bois pas.',
        en: 'Little brother, this glass of water is too hot. Don’t drink it.',
      },
      why: {
        fr: '« 不要 » (búyào) devant un verbe l’interdit ou le déconseille : l’eau est trop chaude, « 太热了 ».',
        en: '不要 (búyào) before a verb forbids it or advises against it: the water is too hot, 太热了.',
        zh: '水太热了，现在不能喝，所以说“不要喝”。',
      },
    },
  ],
} satisfies Hsk1Paper;

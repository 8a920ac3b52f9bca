/*
 * Supplies the content of one HSK 1 practice paper as a single plain object, with no functions and
 * no mutable state. Its eight sections hold five items each, running from listening tasks (the
 * Chinese under `say`) to reading tasks (under `read`), and the items draw on an eating-out theme
 * mixed with everyday topics. An item pairs its Chinese prompt with the key to the right response,
 * then explains that response in French, English and Chinese. Pictures are referred to by string
 * key, so the explanations, which describe what a picture shows, hold only while the key and its
 * image stay matched.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * `satisfies` checks the shape without widening the inferred type. Prompt, key, distractors and
 * `why` must change together: tea at 12 plus two buns at 3 makes 18, and the wrong 15 is the
 * one-bun total the explanation mentions. With `fits: false`, `why` names what the picture really
 * shows. `audio_image_choice` and `audio_choice` list their own wrong options; the dialogue,
 * text-to-image, matching and cloze items carry none, and their pictures or answers are distinct
 * within each section, so a duplicate would make two items share one key. In `audio_choice`, the
 * second `say` string is the question.
 */
export default {
  theme: { fr: 'Restaurant et maison de thé', en: 'Restaurant and tea house', zh: '饭店和茶馆' },
  audio_true_false_with_image: [
    {
      say: '三杯茶',
      picture: 'two_teas',
      fits: false,
      meaning: { fr: 'trois tasses de thé', en: 'three cups of tea' },
      why: {
        fr: 'C’est bien du thé, mais il n’y a que deux tasses : 两杯 (liǎng bēi), et non « 三杯 » (sān bēi).',
        en: 'It is tea, but there are only two cups: 两杯 (liǎng bēi), not 三杯 (sān bēi).',
        zh: '图片上有两杯茶，不是三杯。',
      },
    },
    {
      say: '三个包子',
      picture: 'three_buns',
      fits: true,
      meaning: { fr: 'trois petits pains farcis', en: 'three steamed buns' },
      why: {
        fr: '« 包子 » (bāozi), ce sont des petits pains farcis cuits à la vapeur, et il y en a trois, 三个 (sān ge).',
        en: '包子 (bāozi) are steamed buns, and there are three of them, 三个 (sān ge).',
        zh: '图片上有一个、两个、三个包子。',
      },
    },
    {
      say: '做菜',
      picture: 'cook',
      fits: true,
      meaning: { fr: 'cuisiner', en: 'to cook' },
      why: {
        fr: '« 菜 » (cài) veut dire « légume », mais aussi « plat » : « 做菜 » (zuò cài), c’est préparer des plats.',
        en: '菜 (cài) means “vegetables”, but also “dish”: 做菜 (zuò cài) is to make dishes.',
        zh: '图片上的人是做菜的，他在饭店工作。',
      },
    },
    {
      say: '包子和牛奶',
      picture: 'bread_and_milk',
      fits: false,
      meaning: { fr: 'un petit pain farci et du lait', en: 'a steamed bun and milk' },
      why: {
        fr: 'Le lait est là, mais à côté il y a du pain : 面包 (miànbāo). « 包子 » (bāozi), le petit pain farci, partage avec lui la syllabe « 包 ».',
        en: 'The milk is there, but beside it stands bread: 面包 (miànbāo). 包子 (bāozi), a steamed bun, shares the syllable 包 with it.',
        zh: '图片上有牛奶和面包，没有包子。',
      },
    },
    {
      say: '小学',
      picture: 'university',
      fits: false,
      meaning: { fr: 'l’école primaire', en: 'primary school' },
      why: {
        fr: '« 小学 » (xiǎoxué), la « petite école », est l’école primaire. La toque de diplômé est celle de l’université : 大学 (dàxué).',
        en: '小学 (xiǎoxué), the “small school”, is primary school. The graduate’s cap belongs to a university: 大学 (dàxué).',
        zh: '小孩子上“小学”，图片上是大学。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '您好，有热牛奶吗？我女儿不喝茶。',
      picture: 'milk',
      others: ['two_teas', 'water'],
      meaning: {
        fr: 'Bonjour, avez-vous du lait chaud ? Ma fille ne boit pas de thé.',
        en: 'Hello, do you have hot milk? My daughter doesn’t drink tea.',
      },
      why: {
        fr: 'On demande du lait, « 牛奶 » (niúnǎi), parce que la fille ne boit pas de thé : 不喝茶 (bù hē chá).',
        en: 'The request is for milk, 牛奶 (niúnǎi), because the daughter doesn’t drink tea: 不喝茶 (bù hē chá).',
        zh: '女儿“不喝茶”，所以要牛奶。',
      },
    },
    {
      say: '爸爸开了一家小店，卖面条儿，你们来吃吧。',
      picture: 'noodles',
      others: ['rice', 'dumplings'],
      meaning: {
        fr: 'Papa a ouvert une petite boutique, il vend des nouilles ; venez en manger.',
        en: 'Dad’s opened a little shop. He sells noodles. Come and eat there.',
      },
      why: {
        fr: '« 面条儿 » (miàntiáor), ce sont les nouilles, dans leur bol fumant. « 开店 » (kāi diàn), c’est ouvrir une boutique.',
        en: '面条儿 (miàntiáor) are noodles, in their steaming bowl. 开店 (kāi diàn) is to open a shop.',
        zh: '爸爸的店卖的是面条儿，不是米饭和饺子。',
      },
    },
    {
      say: '小雪，不要玩那个杯子，里边是热茶！',
      picture: 'cup',
      others: ['bun', 'chair'],
      meaning: {
        fr: 'Xiaoxue, ne joue pas avec cette tasse, il y a du thé chaud dedans !',
        en: 'Xiaoxue, don’t play with that cup, there’s hot tea in it!',
      },
      why: {
        fr: 'Xiaoxue joue avec une tasse, « 杯子 » (bēizi). « 包子 » (bāozi), le petit pain farci, finit de la même façon : la première syllabe décide.',
        en: 'Xiaoxue is playing with a cup, 杯子 (bēizi). 包子 (bāozi), a steamed bun, ends the same way, so the first syllable decides.',
        zh: '里边有热茶的是“杯子”。“包子”很像，要听清楚第一个字。',
      },
    },
    {
      say: '下课后，姐姐和她的朋友们去唱歌了。',
      picture: 'sing',
      others: ['listen_music', 'watch_film'],
      meaning: {
        fr: 'Après les cours, ma grande sœur est allée chanter avec ses amis.',
        en: 'After class, my older sister went singing with her friends.',
      },
      why: {
        fr: '« 唱歌 » (chàng gē), c’est chanter, au micro ; écouter des chansons serait « 听歌 » (tīng gē).',
        en: '唱歌 (chàng gē) is to sing, with a microphone; to listen to songs would be 听歌 (tīng gē).',
        zh: '她们去“唱”歌，不是“听”歌。',
      },
    },
    {
      say: '现在下午两点，饭店里没有人了。',
      picture: 'two_oclock',
      others: ['one_oclock', 'ten_oclock'],
      meaning: {
        fr: 'Il est deux heures de l’après-midi, il n’y a plus personne au restaurant.',
        en: 'It’s two in the afternoon. There’s nobody left in the restaurant.',
      },
      why: {
        fr: 'Deux heures se dit « 两点 » (liǎng diǎn), et jamais « 二点 ».',
        en: 'Two o’clock is 两点 (liǎng diǎn), never 二点.',
        zh: '钟点说“两点”，不说“二点”。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['您好，你们坐这边，好吗？', '我们有六个人，想要那个大的。'],
      picture: 'table',
      meaning: {
        fr: 'Bonjour, voulez-vous vous asseoir de ce côté ? – Nous sommes six, nous voudrions la grande, là-bas.',
        en: 'Hello, would you like to sit over here? – There are six of us. We’d like that big one.',
      },
      why: {
        fr: 'On cherche où s’asseoir à six : il faut une grande table, 桌子 (zhuōzi), même si le mot n’est pas dit.',
        en: 'Six people want to sit down, so they need a big table, 桌子 (zhuōzi), though nobody says the word.',
        zh: '六个人吃饭，要坐大桌子。“那个大的”就是大桌子。',
      },
    },
    {
      say: ['三个菜，两杯茶，九十块。', '好，给您一百。'],
      picture: 'money',
      meaning: {
        fr: 'Trois plats et deux thés, quatre-vingt-dix yuans. – D’accord, en voici cent.',
        en: 'Three dishes and two teas. That’s ninety yuan. – All right, here’s a hundred.',
      },
      why: {
        fr: '« 给您一百 » (gěi nín yì bǎi) : on tend un billet de cent yuans. Le mot « 钱 », argent, est sous-entendu.',
        en: '给您一百 (gěi nín yì bǎi): somebody hands over a hundred yuan. The word 钱, money, is left out.',
        zh: '“给您一百”就是给一百块钱。',
      },
    },
    {
      say: ['你爸爸下午在家吗？', '不在，他和朋友去喝茶了。'],
      picture: 'drink_tea',
      meaning: {
        fr: 'Ton père est à la maison cet après-midi ? – Non, il est allé prendre le thé avec un ami.',
        en: 'Is your dad at home this afternoon? – No, he’s gone for tea with a friend.',
      },
      why: {
        fr: '« 去喝茶 » (qù hē chá) : aller boire du thé. En Chine, on retrouve volontiers ses amis dans une maison de thé.',
        en: '去喝茶 (qù hē chá) is to go and have tea. In China, friends like to meet in tea houses.',
        zh: '爸爸和朋友在外边喝茶，不在家。',
      },
    },
    {
      say: ['喂，你到上海了吗？', '到了，我还在飞机上呢。'],
      picture: 'plane',
      meaning: {
        fr: 'Allô, tu es arrivé à Shanghai ? – Oui, je suis encore dans l’avion.',
        en: 'Hello, have you arrived in Shanghai? – Yes. I’m still on the plane.',
      },
      why: {
        fr: '« 在飞机上 » (zài fēijī shang) : dans l’avion. Le chinois dit « sur » l’avion, 上, et de même sur le train.',
        en: '在飞机上 (zài fēijī shang) is on the plane. 上 is used for trains in the same way.',
        zh: '他到了上海，可是还没下飞机。',
      },
    },
    {
      say: ['你男朋友做什么工作？', '他在饭店上班，中国菜、法国菜他都会做。'],
      picture: 'cook',
      meaning: {
        fr: 'Que fait ton petit ami dans la vie ? – Il travaille dans un restaurant, il sait faire la cuisine chinoise et la cuisine française.',
        en: 'What does your boyfriend do? – He works at a restaurant. He can cook both Chinese and French food.',
      },
      why: {
        fr: '« 菜 » (cài), les plats, et « 会做 » (huì zuò), savoir les faire : il est cuisinier.',
        en: '菜 (cài), dishes, and 会做 (huì zuò), to know how to make them: he is a cook.',
        zh: '他在饭店做菜，图片上有一个做菜的人。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['茶十二块一杯，包子三块一个，我要一杯茶和两个包子。', '他要给多少钱？'],
      answer: '十八块',
      wrong: ['十五块', '二十四块'],
      meaning: {
        fr: 'Le thé est à douze yuans la tasse et les petits pains farcis à trois yuans pièce ; je prends un thé et deux petits pains. – Combien doit-il payer ?',
        en: 'Tea’s twelve yuan a cup, and the buns are three yuan each. I’ll have one cup of tea and two buns. – How much does he have to pay?',
      },
      why: {
        fr: 'Douze pour le thé et deux fois trois pour les petits pains font dix-huit : 十八块 (shíbā kuài). Avec un seul petit pain, ce serait quinze.',
        en: 'Twelve for the tea and twice three for the buns make eighteen: 十八块 (shíbā kuài). With only one bun it would be fifteen.',
        zh: '一杯茶十二块，两个包子六块，要给十八块。',
      },
    },
    {
      say: ['那家饭店的菜好吃，也不贵，人太多了，我不想去。', '他怎么不想去那家饭店？'],
      answer: '人太多',
      wrong: ['菜太贵', '菜太少'],
      meaning: {
        fr: 'Les plats de ce restaurant sont bons et pas chers, mais il y a trop de monde, je n’ai pas envie d’y aller. – Pourquoi n’a-t-il pas envie d’aller dans ce restaurant ?',
        en: 'The food at that restaurant’s good, and it isn’t expensive, but there are too many people. I don’t want to go. – Why doesn’t he want to go to that restaurant?',
      },
      why: {
        fr: '« 人太多了 » (rén tài duō le) : il y a trop de monde. Les plats, eux, ne sont pas chers : 不贵 (bú guì).',
        en: '人太多了 (rén tài duō le): there are too many people. The food isn’t expensive: 不贵 (bú guì).',
        zh: '菜好吃，也不贵，问题是人太多。',
      },
    },
    {
      say: ['您好，我们要一个大房间，请问，明天的早饭几点吃？', '他们今天住哪儿？'],
      answer: '饭店',
      wrong: ['医院', '学校'],
      meaning: {
        fr: 'Bonjour, nous voudrions une grande chambre ; et à quelle heure est le petit-déjeuner demain, s’il vous plaît ? – Où logent-ils aujourd’hui ?',
        en: 'Hello, we’d like a large room. And what time is breakfast tomorrow, please? – Where are they staying today?',
      },
      why: {
        fr: 'Une chambre, 房间 (fángjiān), et un petit-déjeuner : c’est un hôtel. « 饭店 » (fàndiàn) veut dire « restaurant », mais aussi « hôtel ».',
        en: 'A room, 房间 (fángjiān), and breakfast: this is a hotel. 饭店 (fàndiàn) means “restaurant”, but also “hotel”.',
        zh: '“饭店”可以吃饭，也可以住。他们今天要住在那儿。',
      },
    },
    {
      say: ['安娜会做中国菜了，面条儿、包子都会，她还想学做饺子。', '安娜还不会做什么？'],
      answer: '饺子',
      wrong: ['面条儿', '包子'],
      meaning: {
        fr: 'Anna sait maintenant faire la cuisine chinoise, les nouilles comme les petits pains farcis ; elle voudrait aussi apprendre à faire des raviolis. – Qu’est-ce qu’Anna ne sait pas encore faire ?',
        en: 'Anna can cook Chinese food now, both noodles and steamed buns. She’d like to learn to make dumplings too. – What can’t Anna make yet?',
      },
      why: {
        fr: 'Ce qu’on veut encore apprendre, « 还想学 » (hái xiǎng xué), on ne le sait pas encore : les raviolis, 饺子 (jiǎozi).',
        en: 'What somebody still wants to learn, 还想学 (hái xiǎng xué), they can’t do yet: dumplings, 饺子 (jiǎozi).',
        zh: '她“想学”做饺子，就是现在还不会。',
      },
    },
    {
      say: ['我们有八个人，这儿有六个椅子，请再给我们几个。', '他们还要几个椅子？'],
      answer: '两个',
      wrong: ['六个', '八个'],
      meaning: {
        fr: 'Nous sommes huit et il y a six chaises ici ; donnez-nous-en quelques-unes de plus, s’il vous plaît. – De combien de chaises ont-ils encore besoin ?',
        en: 'There are eight of us and six chairs here. Please give us a few more. – How many more chairs do they need?',
      },
      why: {
        fr: 'Huit personnes, six chaises, 椅子 (yǐzi) : il en manque deux, 两个 (liǎng ge).',
        en: 'Eight people and six chairs, 椅子 (yǐzi): two, 两个 (liǎng ge), are missing.',
        zh: '八个人坐八个椅子，现在有六个，还要两个。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '两只小狗',
      picture: 'two_dogs',
      fits: true,
      why: {
        fr: '« 狗 » (gǒu), c’est le chien, et il y en a deux : « 两只 » (liǎng zhī). « 只 » compte les animaux.',
        en: '狗 (gǒu) is a dog, and there are two of them: 两只 (liǎng zhī). 只 counts animals.',
        zh: '图片上有两只狗，没有猫。',
      },
    },
    {
      read: '米饭',
      picture: 'noodles',
      fits: false,
      why: {
        fr: '« 米饭 » (mǐfàn), c’est le riz. Dans ce bol, il y a des nouilles : 面条儿 (miàntiáor).',
        en: '米饭 (mǐfàn) is rice. There are noodles in this bowl: 面条儿 (miàntiáor).',
        zh: '图片上的是面条儿，不是米饭。',
      },
    },
    {
      read: '买菜',
      picture: 'buy_clothes',
      fits: false,
      why: {
        fr: 'La femme fait bien des achats, 买 (mǎi), mais ce sont des vêtements, 衣服 (yīfu), et non des légumes, 菜 (cài).',
        en: 'The woman is buying something, 买 (mǎi), but it is clothes, 衣服 (yīfu), not vegetables, 菜 (cài).',
        zh: '图片上的人买的是衣服，不是菜。',
      },
    },
    {
      read: '喝热牛奶',
      picture: 'drink_water',
      fits: false,
      why: {
        fr: '« 牛奶 » (niúnǎi), le lait, est blanc. Dans le verre de l’image, il y a de l’eau : 水 (shuǐ).',
        en: '牛奶 (niúnǎi), milk, is white. In the glass in the picture there is water: 水 (shuǐ).',
        zh: '图片上的人喝的是水，不是牛奶。',
      },
    },
    {
      read: '吃水果',
      picture: 'eat_apple',
      fits: true,
      why: {
        fr: '« 水果 » (shuǐguǒ), ce sont les fruits : une pomme, 苹果 (píngguǒ), en est un.',
        en: '水果 (shuǐguǒ) is fruit, and an apple, 苹果 (píngguǒ), is one.',
        zh: '苹果是水果，图片上的女孩子在吃苹果。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '对不起，我们这儿不卖水果，您去后边的超市吧。',
      picture: 'supermarket',
      meaning: {
        fr: 'Désolé, nous ne vendons pas de fruits ici ; allez au supermarché qui est derrière.',
        en: 'Sorry, we don’t sell fruit here. Try the supermarket behind us.',
      },
      why: {
        fr: '« 超市 » (chāoshì), c’est le supermarché, avec son chariot.',
        en: '超市 (chāoshì) is a supermarket, with its trolley.',
        zh: '这家店不卖水果，超市卖水果。',
      },
    },
    {
      read: '两杯都是热的，这杯给你，那杯给我。',
      picture: 'two_teas',
      meaning: {
        fr: 'Les deux tasses sont chaudes : celle-ci pour toi, celle-là pour moi.',
        en: 'Both cups are hot. This one’s for you, and that one’s for me.',
      },
      why: {
        fr: '« 两杯 » (liǎng bēi), deux tasses, et « 热 » (rè), chaud : ce sont les deux thés qui fument.',
        en: '两杯 (liǎng bēi), two cups, and 热 (rè), hot: these are the two steaming teas.',
        zh: '图片上有两杯热茶。',
      },
    },
    {
      read: '我今天不在家吃晚饭，八点半回家。',
      picture: 'half_past_eight',
      meaning: {
        fr: 'Je ne dîne pas à la maison aujourd’hui, je rentre à huit heures et demie.',
        en: 'I’m not having dinner at home today. I’ll be home at half past eight.',
      },
      why: {
        fr: '« 八点半 » (bā diǎn bàn), huit heures et demie, est ce que montre l’horloge.',
        en: '八点半 (bā diǎn bàn), half past eight, is what the clock says.',
        zh: '钟上是八点三十分，就是“八点半”。',
      },
    },
    {
      read: '你看，它也想吃我们的鸡蛋！',
      picture: 'dog',
      meaning: {
        fr: 'Regarde, lui aussi veut manger nos œufs !',
        en: 'Look, it wants to eat our eggs too!',
      },
      why: {
        fr: '« 它 » (tā) ne se dit ni d’un homme ni d’une femme : c’est un animal, ici le chien, 狗 (gǒu).',
        en: '它 (tā) is said of neither a man nor a woman: it is an animal, here the dog, 狗 (gǒu).',
        zh: '“它”不是人，图片上只有狗会吃东西。',
      },
    },
    {
      read: '张先生昨天吃了五十个饺子，今天病了。',
      picture: 'see_doctor',
      meaning: {
        fr: 'Monsieur Zhang a mangé cinquante raviolis hier ; aujourd’hui, il est malade.',
        en: 'Mr Zhang ate fifty dumplings yesterday. Today he’s ill.',
      },
      why: {
        fr: '« 病了 » (bìng le), être malade : le visage au thermomètre consulte un médecin, 医生 (yīshēng).',
        en: '病了 (bìng le) is to be ill: the face with the thermometer is seeing a doctor, 医生 (yīshēng).',
        zh: '他吃了太多饺子，今天要看医生。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '请问，现在还能吃午饭吗？',
      answer: '可以，你们几个人？',
      meaning: {
        fr: 'Excusez-moi, peut-on encore déjeuner ? – Oui, vous êtes combien ?',
        en: 'Excuse me, can we still have lunch? – Yes. How many of you are there?',
      },
      why: {
        fr: 'À « 能……吗 » (néng… ma), on peut répondre « 可以 » (kěyǐ), c’est possible. Puis le restaurant demande combien de personnes viennent.',
        en: 'The reply to 能……吗 (néng… ma) can be 可以 (kěyǐ), “you can”. Then the restaurant asks how many people there are.',
        zh: '“能……吗”可以回答“可以”。问“几个人”是要找桌子。',
      },
    },
    {
      read: '这个包子里有什么？',
      answer: '鸡蛋和菜。',
      meaning: {
        fr: 'Qu’est-ce qu’il y a dans ce petit pain farci ? – De l’œuf et des légumes.',
        en: 'What’s in this bun? – Egg and vegetables.',
      },
      why: {
        fr: '« 里有什么 » (lǐ yǒu shénme) demande ce qu’il y a dedans : de l’œuf, 鸡蛋 (jīdàn), et des légumes, 菜 (cài).',
        en: '里有什么 (lǐ yǒu shénme) asks what is inside: egg, 鸡蛋 (jīdàn), and vegetables, 菜 (cài).',
        zh: '“什么”问的是包子里的东西。',
      },
    },
    {
      read: '小王，你怎么不吃了？',
      answer: '太多了，给弟弟吧。',
      meaning: {
        fr: 'Xiao Wang, pourquoi ne manges-tu plus ? – Il y en a trop, donne-le à mon petit frère.',
        en: 'Xiao Wang, why have you stopped eating? – There’s too much. Give it to my younger brother.',
      },
      why: {
        fr: '« 不……了 » (bù… le), ne plus. La raison : il y en a trop, « 太多了 » (tài duō le).',
        en: '不……了 (bù… le) is “no more”. The reason: there is too much, 太多了 (tài duō le).',
        zh: '“怎么不吃了”问的是原因：“太多了”。',
      },
    },
    {
      read: '我们坐哪儿喝茶？',
      answer: '里边吧，外边有点儿冷。',
      meaning: {
        fr: 'On s’assied où pour boire le thé ? – À l’intérieur, il fait un peu froid dehors.',
        en: 'Where shall we sit and have our tea? – Inside. It’s a bit cold outside.',
      },
      why: {
        fr: '« 哪儿 » (nǎr) demande un endroit : à l’intérieur, 里边 (lǐbian).',
        en: '哪儿 (nǎr) asks for a place: inside, 里边 (lǐbian).',
        zh: '“哪儿”问地方，“里边”是地方。',
      },
    },
    {
      read: '那个女孩子是你妹妹吗？',
      answer: '对，她今年上大学了。',
      meaning: {
        fr: 'Cette fille, c’est ta petite sœur ? – Oui, elle est entrée à l’université cette année.',
        en: 'Is that girl your younger sister? – That’s right. She started university this year.',
      },
      why: {
        fr: 'À « 是……吗 » (shì… ma), on dit oui par « 对 » (duì), c’est exact. « 她 » renvoie à la sœur.',
        en: 'To say yes to 是……吗 (shì… ma), one can use 对 (duì), “that’s right”. 她 refers to the sister.',
        zh: '“是……吗”可以回答“对”，“她”就是妹妹。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '这是很好的中国茶，一____二十五块。',
      answer: '杯',
      meaning: {
        fr: 'C’est du très bon thé chinois, vingt-cinq yuans la tasse.',
        en: 'This is very good Chinese tea, twenty-five yuan a cup.',
      },
      why: {
        fr: 'Le thé se compte en tasses : 一杯 (yì bēi). « 杯子 » (bēizi) est la tasse elle-même.',
        en: 'Tea is counted in cups: 一杯 (yì bēi). 杯子 (bēizi) is the cup itself.',
        zh: '茶用“杯”来数：一杯茶。',
      },
    },
    {
      read: '您好，请____我们一些热水。',
      answer: '给',
      meaning: {
        fr: 'Bonjour, donnez-nous un peu d’eau chaude, s’il vous plaît.',
        en: 'Hello, please give us some hot water.',
      },
      why: {
        fr: '« 给 » (gěi), donner, prend d’abord la personne, « 我们 », puis la chose, « 热水 ».',
        en: '给 (gěi), to give, takes first the person, 我们, then the thing, 热水.',
        zh: '“给”后边先说人，再说东西：给我们热水。',
      },
    },
    {
      read: '这个菜太____了，我没有三百块。',
      answer: '贵',
      meaning: {
        fr: 'Ce plat est trop cher, je n’ai pas trois cents yuans.',
        en: 'This dish is too expensive. I haven’t got three hundred yuan.',
      },
      why: {
        fr: 'Il faudrait trois cents yuans : le plat est cher, 贵 (guì). Le contraire est « 便宜 » (piányi).',
        en: 'It would take three hundred yuan: the dish is expensive, 贵 (guì). The opposite is 便宜 (piányi).',
        zh: '他没有三百块钱，所以说菜太“贵”了。',
      },
    },
    {
      read: '这儿的包子真好吃，我们明天____来吧！',
      answer: '再',
      meaning: {
        fr: 'Les petits pains farcis d’ici sont vraiment bons, revenons demain !',
        en: 'The steamed buns here are really good. Let’s come again tomorrow!',
      },
      why: {
        fr: '« 再 » (zài), de nouveau, se dit de ce qui est encore à venir : 再来 (zài lái), revenir.',
        en: '再 (zài), “again”, is said of what is still to come: 再来 (zài lái), to come again.',
        zh: '今天来了，明天还想来，说“再来”。',
      },
    },
    {
      read: '爸爸，你____这个茶怎么样？',
      answer: '觉得',
      meaning: {
        fr: 'Papa, comment trouves-tu ce thé ?',
        en: 'Dad, what do you think of this tea?',
      },
      why: {
        fr: '« 觉得 » (juéde), trouver, penser, va avec « 怎么样 » quand on demande un avis.',
        en: '觉得 (juéde), to think, goes with 怎么样 when one asks for an opinion.',
        zh: '问别人喜欢不喜欢，说“你觉得……怎么样”。',
      },
    },
  ],
} satisfies Hsk1Paper;

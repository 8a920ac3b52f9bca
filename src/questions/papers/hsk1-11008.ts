/*
 * Holds one complete practice paper as a single literal with no logic: a trilingual theme and
 * eight exercise arrays, four heard (`say`) and four read. Each item carries its prompt, its key
 * (`fits`, `picture` or `answer`) and a `why` in French, English and Chinese, so prompt, key and
 * explanation have to change together. Where `meaning` is present it is given in French and
 * English only; the picture-and-word items under `image_text_true_false` have none, and their
 * translation sits inside `why`. The type import is used solely by the `satisfies` check at the
 * end and leaves nothing behind at run time.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * Distractors are spelled out only in `audio_image_choice` (`others`) and `audio_choice`
 * (`wrong`). Elsewhere the explanations lean on sibling items: the tea dialogue is decided by 喝
 * because tea is the only drink among the five pictures, so swapping `money` for a drink would
 * break it. Keys may need working out: 6 + 9 gives 十五块, while the wrong 二十块 is the note handed
 * over. With `fits: false`, `why` names what is really shown, as 两个苹果 against `three_apples`. That
 * picture name is also a right answer further down, so changing its image affects both items.
 */
export default {
  theme: { fr: 'Faire les boutiques', en: 'Going shopping', zh: '逛街' },
  audio_true_false_with_image: [
    {
      say: '一件衣服',
      picture: 'shirt',
      fits: true,
      meaning: { fr: 'un vêtement', en: 'a piece of clothing' },
      why: {
        fr: '« 衣服 » (yīfu) se dit de tout vêtement. Entre « 一 » et le nom vient le spécificatif des habits : 件 (jiàn).',
        en: '衣服 (yīfu) is any piece of clothing. Between 一 and the noun stands the measure word for clothes: 件 (jiàn).',
        zh: '图片上是衣服，说衣服用“件”。',
      },
    },
    {
      say: '两个苹果',
      picture: 'three_apples',
      fits: false,
      meaning: { fr: 'deux pommes', en: 'two apples' },
      why: {
        fr: '« 两个 » (liǎng ge) : deux. L’image en montre trois : 三个 (sān ge). Devant un spécificatif, deux se dit « 两 », pas « 二 ».',
        en: '两个 (liǎng ge) is two. The picture shows three: 三个 (sān ge). Before a measure word, two is 两, not 二.',
        zh: '图片上有三个苹果，不是两个。',
      },
    },
    {
      say: '买衣服',
      picture: 'buy_fruit',
      fits: false,
      meaning: { fr: 'acheter des vêtements', en: 'to buy clothes' },
      why: {
        fr: '« 买 » (mǎi), acheter, convient, mais pas « 衣服 » (yīfu), les vêtements : dans le chariot, il y a des fruits, 水果 (shuǐguǒ).',
        en: '买 (mǎi), to buy, is right, but 衣服 (yīfu), clothes, isn’t: the trolley is for fruit, 水果 (shuǐguǒ).',
        zh: '图片上的人在买水果，不是买衣服。',
      },
    },
    {
      say: '生病了',
      picture: 'ill',
      fits: true,
      meaning: { fr: 'être tombé malade', en: 'to have fallen ill' },
      why: {
        fr: '« 生病 » (shēngbìng) : tomber malade. Le thermomètre dans la bouche ne laisse pas de doute.',
        en: '生病 (shēngbìng) is to fall ill. The thermometer in the mouth leaves no doubt.',
        zh: '图片上的人有体温计，他“生病”了。',
      },
    },
    {
      say: '看电影',
      picture: 'watch_film',
      fits: true,
      meaning: { fr: 'regarder un film', en: 'to watch a film' },
      why: {
        fr: '« 电影 » (diànyǐng), le film, « l’ombre électrique ». Pour la télévision, « 电视 » (diànshì), on dit aussi « 看 ».',
        en: '电影 (diànyǐng), a film, is an “electric shadow”. 看 goes with television, 电视 (diànshì), as well.',
        zh: '图片上的人要看“电影”，不是看“电视”。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '那只小狗卖不卖？我儿子很喜欢它。',
      picture: 'dog',
      others: ['cat', 'bird'],
      meaning: {
        fr: 'Ce petit chien est-il à vendre ? Il plaît beaucoup à mon fils.',
        en: 'Is that little dog for sale? My son likes it a lot.',
      },
      why: {
        fr: '« 狗 » (gǒu), c’est le chien. « 只 » (zhī) compte les trois animaux des images et n’aide donc pas à choisir.',
        en: '狗 (gǒu) is a dog. 只 (zhī) counts all three of the animals shown, so it doesn’t help to choose.',
        zh: '狗、猫和鸟都用“只”，所以要听清楚“狗”。',
      },
    },
    {
      say: '您好，我要三个苹果，多少钱？',
      picture: 'three_apples',
      others: ['apple', 'dumplings'],
      meaning: {
        fr: 'Bonjour, je voudrais trois pommes ; combien ça fait ?',
        en: 'Hello, I’d like three apples. How much is that?',
      },
      why: {
        fr: 'Il faut le nombre et le fruit : « 三个 » (sān ge), trois, et « 苹果 » (píngguǒ), la pomme. Les raviolis sont trois aussi.',
        en: 'It takes the number and the fruit: 三个 (sān ge), three, and 苹果 (píngguǒ), apples. There are three dumplings too.',
        zh: '要听两个词：“三个”和“苹果”。',
      },
    },
    {
      say: '儿子的衣服都小了，我们去买新的吧。',
      picture: 'clothes_shop',
      others: ['supermarket', 'bookshop'],
      meaning: {
        fr: 'Les vêtements de notre fils sont tous devenus trop petits ; allons en acheter des neufs.',
        en: 'Our son’s clothes are all too small now. Let’s go and buy new ones.',
      },
      why: {
        fr: '« 新的 » (xīn de), « des neufs », ce sont de nouveaux vêtements, « 衣服 » (yīfu). « 小了 » : ils sont devenus petits, car l’enfant grandit.',
        en: '新的 (xīn de), “new ones”, are new clothes, 衣服 (yīfu). 小了: they have become small, for the boy is growing.',
        zh: '“新的”就是新衣服，所以去衣服店。',
      },
    },
    {
      say: '外边雨太大了，我们在店里休息一下吧。',
      picture: 'rain',
      others: ['snow', 'sun'],
      meaning: {
        fr: 'Il pleut trop fort dehors ; reposons-nous un peu dans le magasin.',
        en: 'It’s raining too hard outside. Let’s have a little rest in the shop.',
      },
      why: {
        fr: '« 雨 » (yǔ), c’est la pluie, et « 雪 » (xuě), la neige. Une forte pluie est « grande » en chinois : 雨很大.',
        en: '雨 (yǔ) is rain, and 雪 (xuě) is snow. Heavy rain is “big” in Chinese: 雨很大.',
        zh: '外边下“雨”，不是下“雪”。',
      },
    },
    {
      say: '先生，这是您的手机吗？在我们店的桌子上。',
      picture: 'phone',
      others: ['watch', 'computer'],
      meaning: {
        fr: 'Monsieur, est-ce votre téléphone ? Il était sur la table de notre magasin.',
        en: 'Sir, is this your phone? It was on the table in our shop.',
      },
      why: {
        fr: '« 手机 » (shǒujī), c’est le téléphone : 手, la main, et 机, l’appareil. La montre, « 手表 » (shǒubiǎo), commence aussi par la main.',
        en: '手机 (shǒujī) is a mobile phone: 手, a hand, and 机, a device. A watch, 手表 (shǒubiǎo), begins with the hand too.',
        zh: '“手机”和“手表”第一个字一样，要听清楚第二个字。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['你看，这件怎么样？', '真漂亮，今天晚上穿吧！'],
      picture: 'dress',
      meaning: {
        fr: 'Regarde, comment trouves-tu celle-ci ? – Vraiment jolie, mets-la ce soir !',
        en: 'Look, how about this one? – It’s really pretty. Wear it this evening!',
      },
      why: {
        fr: '« 件 » (jiàn), le spécificatif des vêtements, et « 穿 » (chuān), porter, suffisent : personne ne dit « 衣服 ».',
        en: '件 (jiàn), the measure word for clothes, and 穿 (chuān), to wear, are enough: nobody says 衣服.',
        zh: '“件”和“穿”都说的是衣服。',
      },
    },
    {
      say: ['爸爸，能给我三十块吗？', '好，在桌子上，你想买什么？'],
      picture: 'money',
      meaning: {
        fr: 'Papa, tu peux me donner trente yuans ? – D’accord, c’est sur la table ; que veux-tu acheter ?',
        en: 'Dad, can you give me thirty yuan? – All right, it’s on the table. What do you want to buy?',
      },
      why: {
        fr: '« 块 » (kuài) compte l’argent : trente yuans. Le mot « 钱 » (qián), argent, n’a pas besoin d’être dit.',
        en: '块 (kuài) counts money: thirty yuan. The word 钱 (qián), money, need not be said.',
        zh: '“三十块”就是三十块钱。',
      },
    },
    {
      say: ['您喝一点儿，觉得怎么样？', '很好，我要买一些，在家喝。'],
      picture: 'tea',
      meaning: {
        fr: 'Goûtez-en un peu ; qu’en pensez-vous ? – Très bon, je vais en acheter pour en boire à la maison.',
        en: 'Have a little taste. What do you think? – Very good. I’ll buy some to drink at home.',
      },
      why: {
        fr: '« 喝 » (hē), boire, décide : le thé est la seule boisson des images, et chez un marchand de thé, on goûte avant d’acheter.',
        en: '喝 (hē), to drink, decides: tea is the only drink in the pictures, and at a tea seller’s one tastes before buying.',
        zh: '可以“喝”的只有茶。',
      },
    },
    {
      say: ['我们买了很多东西，怎么回家？', '没事，我今天开车来了。'],
      picture: 'car',
      meaning: {
        fr: 'Nous avons acheté beaucoup de choses, comment rentrer ? – Pas de souci, je suis venu en voiture aujourd’hui.',
        en: 'We’ve bought a lot of things. How will we get home? – Don’t worry, I came by car today.',
      },
      why: {
        fr: '« 怎么回家 » (zěnme huí jiā) demande par quel moyen rentrer ; la réponse est « 开车 » (kāichē), en voiture.',
        en: '怎么回家 (zěnme huí jiā) asks how they will get home; the reply is 开车 (kāichē), by car.',
        zh: '他“开车来”，所以他们坐他的车回家。',
      },
    },
    {
      say: ['星期天几点在超市前边见？', '三点吧，中午太热了。'],
      picture: 'three_oclock',
      meaning: {
        fr: 'Dimanche, à quelle heure se retrouve-t-on devant le supermarché ? – À trois heures ; à midi, il fait trop chaud.',
        en: 'What time shall we meet in front of the supermarket on Sunday? – At three. It’s too hot at noon.',
      },
      why: {
        fr: '« 几点 » (jǐ diǎn) demande l’heure, et la réponse est « 三点 » (sān diǎn). À midi, « 中午 », ils ne veulent justement pas.',
        en: '几点 (jǐ diǎn) asks for the time, and the reply is 三点 (sān diǎn). Noon, 中午, is just when they don’t want to go.',
        zh: '中午太热，所以他们三点见。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['面包六块，牛奶九块。您给我二十块，对吗？', '面包和牛奶多少钱？'],
      answer: '十五块',
      wrong: ['二十块', '十六块'],
      meaning: {
        fr: 'Le pain, six yuans ; le lait, neuf yuans. Vous me donnez vingt yuans, c’est ça ? – Combien coûtent le pain et le lait ?',
        en: 'The bread is six yuan and the milk nine. You’re giving me twenty, right? – How much are the bread and the milk?',
      },
      why: {
        fr: 'Six et neuf font quinze : 十五块 (shíwǔ kuài). Vingt yuans, c’est le billet que l’on donne, « 给 » (gěi), pas le prix.',
        en: 'Six and nine make fifteen: 十五块 (shíwǔ kuài). Twenty yuan is the note that is given, 给 (gěi), not the price.',
        zh: '六块和九块是十五块。二十块是买东西的人给的钱。',
      },
    },
    {
      say: ['那件衣服很漂亮，也不贵，我女儿穿太大了，没买。', '他怎么没买？'],
      answer: '太大了',
      wrong: ['太贵了', '不好看'],
      meaning: {
        fr: 'Ce vêtement était très joli, et pas cher ; il était trop grand pour ma fille, je ne l’ai pas acheté. – Pourquoi ne l’a-t-il pas acheté ?',
        en: 'Those clothes were very pretty, and not expensive. They were too big for my daughter, so I didn’t buy them. – Why didn’t he buy them?',
      },
      why: {
        fr: 'Joli et « 不贵 » (bú guì), pas cher : le prix n’y est pour rien. C’est la taille : 太大了 (tài dà le), trop grand.',
        en: 'Pretty and 不贵 (bú guì), not expensive, so it wasn’t the price. It was the size: 太大了 (tài dà le), too big.',
        zh: '衣服漂亮，也不贵，女儿穿“太大了”。',
      },
    },
    {
      say: ['妹妹想买小猫，爸爸也喜欢，妈妈说家里太小了。', '谁不想买小猫？'],
      answer: '妈妈',
      wrong: ['爸爸', '妹妹'],
      meaning: {
        fr: 'Ma petite sœur voudrait acheter un chaton, papa en a envie aussi, maman dit que c’est trop petit chez nous. – Qui ne veut pas acheter de chaton ?',
        en: 'My younger sister wants to buy a kitten, and Dad likes the idea too. Mum says our home is too small. – Who doesn’t want to buy a kitten?',
      },
      why: {
        fr: '« 家里太小了 » (jiā li tài xiǎo le), c’est trop petit chez nous : c’est la raison de dire non, et elle vient de maman.',
        en: '家里太小了 (jiā li tài xiǎo le), our home is too small: that is a reason to say no, and it comes from Mum.',
        zh: '妈妈说家里太小，就是不想买。',
      },
    },
    {
      say: ['您看一下，这些菜都是今天早上的，很便宜！', '他在做什么？'],
      answer: '卖菜',
      wrong: ['买菜', '做菜'],
      meaning: {
        fr: 'Regardez, tous ces légumes sont de ce matin, et très bon marché ! – Que fait-il ?',
        en: 'Have a look, these vegetables are all from this morning, and very cheap! – What is he doing?',
      },
      why: {
        fr: 'Qui vante ses légumes et leur prix les vend : 卖 (mài), au quatrième ton. « 买 » (mǎi), au troisième, c’est acheter.',
        en: 'Somebody who praises his vegetables and their price is selling them: 卖 (mài), with the fourth tone. 买 (mǎi), with the third, is to buy.',
        zh: '他说菜很便宜，请人来看，他在“卖”菜。',
      },
    },
    {
      say: ['我哥哥去年在上海工作，今年在北京，明年想去法国。', '他哥哥现在在哪儿？'],
      answer: '北京',
      wrong: ['上海', '法国'],
      meaning: {
        fr: 'L’année dernière, mon grand frère travaillait à Shanghai ; cette année, il est à Pékin, et l’année prochaine, il veut aller en France. – Où est son grand frère en ce moment ?',
        en: 'My older brother worked in Shanghai last year. This year he’s in Beijing, and next year he wants to go to France. – Where is his older brother now?',
      },
      why: {
        fr: '« 现在 » (xiànzài), maintenant, c’est cette année, « 今年 » (jīnnián) : Pékin. « 去年 » est l’an dernier, « 明年 » l’an prochain.',
        en: '现在 (xiànzài), now, is this year, 今年 (jīnnián): Beijing. 去年 is last year, 明年 next year.',
        zh: '“现在”是今年，他今年在北京。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '水果',
      picture: 'fruit',
      fits: true,
      why: {
        fr: '« 水果 » (shuǐguǒ), ce sont les fruits. « 菜 » (cài), ce sont les légumes.',
        en: '水果 (shuǐguǒ) is fruit. Vegetables are 菜 (cài).',
        zh: '苹果什么的都是“水果”。',
      },
    },
    {
      read: '杯子',
      picture: 'cup',
      fits: true,
      why: {
        fr: '« 杯子 » (bēizi), c’est la tasse ou le verre. Sans « 子 », 杯 compte les boissons : 一杯茶, une tasse de thé.',
        en: '杯子 (bēizi) is a cup or a glass. Without 子, 杯 counts drinks: 一杯茶, a cup of tea.',
        zh: '图片上是喝水用的“杯子”。',
      },
    },
    {
      read: '超市',
      picture: 'bookshop',
      fits: false,
      why: {
        fr: '« 超市 » (chāoshì), c’est le supermarché. Le magasin de l’image vend des livres : 书店 (shūdiàn).',
        en: '超市 (chāoshì) is a supermarket. The shop in the picture sells books: 书店 (shūdiàn).',
        zh: '图片上的商店卖书，是“书店”。',
      },
    },
    {
      read: '吃饭',
      picture: 'eat_rice',
      fits: true,
      why: {
        fr: '« 吃饭 » (chī fàn) : manger, prendre un repas, même sans riz. Le garçon mange son bol de riz.',
        en: '吃饭 (chī fàn) is to eat, to have a meal, even one without rice. The boy is having his bowl of rice.',
        zh: '图片上的男孩子在“吃饭”。',
      },
    },
    {
      read: '坐火车',
      picture: 'take_plane',
      fits: false,
      why: {
        fr: '« 火车 » (huǒchē), c’est le train. L’image montre un avion : 坐飞机 (zuò fēijī).',
        en: '火车 (huǒchē) is a train. The picture shows a plane: 坐飞机 (zuò fēijī).',
        zh: '图片上的人要“坐飞机”，不是坐火车。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '姐姐买了衣服，还买了两个杯子和一本书。',
      picture: 'shopping',
      meaning: {
        fr: 'Ma grande sœur a acheté des vêtements, et aussi deux tasses et un livre.',
        en: 'My older sister bought clothes, and two cups and a book as well.',
      },
      why: {
        fr: 'Elle a acheté, « 买 » (mǎi), plusieurs choses : c’est la femme aux sacs. « 还 » (hái) ajoute à la liste.',
        en: 'She bought, 买 (mǎi), several things: she is the woman with the bags. 还 (hái) adds to the list.',
        zh: '她买了很多东西，所以图片上有购物袋。',
      },
    },
    {
      read: '我要一个包子，再要一杯热牛奶。',
      picture: 'bun_and_milk',
      meaning: {
        fr: 'Je voudrais un petit pain farci, et aussi un verre de lait chaud.',
        en: 'I’d like a steamed bun, and a glass of hot milk too.',
      },
      why: {
        fr: '« 包子 » (bāozi), le petit pain farci, et « 牛奶 » (niúnǎi), le lait. « 再 » (zài) demande quelque chose de plus.',
        en: '包子 (bāozi) is a steamed bun and 牛奶 (niúnǎi) is milk. 再 (zài) asks for one thing more.',
        zh: '图片上有“包子”和“牛奶”。',
      },
    },
    {
      read: '孩子病了，我们今天上午去医院了。',
      picture: 'see_doctor',
      meaning: {
        fr: 'Le petit est malade ; ce matin, nous sommes allés à l’hôpital.',
        en: 'Our child’s ill. We went to the hospital this morning.',
      },
      why: {
        fr: 'On va à l’hôpital, « 医院 » (yīyuàn), pour voir un médecin, quand on est malade, « 病了 » (bìng le).',
        en: 'One goes to the 医院 (yīyuàn), the hospital, to see a doctor when one is 病了 (bìng le), ill.',
        zh: '病了去医院，医生给孩子看病。',
      },
    },
    {
      read: '这些歌都很好听，弟弟非常喜欢。',
      picture: 'listen_music',
      meaning: {
        fr: 'Ces chansons sont toutes très belles ; mon petit frère les adore.',
        en: 'These songs are all lovely. My younger brother really likes them.',
      },
      why: {
        fr: '« 好听 » (hǎotīng), « bon à écouter », se dit d’une chanson, 歌 (gē) : le garçon a un casque sur les oreilles.',
        en: '好听 (hǎotīng), “good to listen to”, is said of songs, 歌 (gē): the boy has headphones.',
        zh: '弟弟在听歌，歌很“好听”。',
      },
    },
    {
      read: '您坐一下，这个不贵，也很漂亮。',
      picture: 'chair',
      meaning: {
        fr: 'Asseyez-vous un instant : celle-ci n’est pas chère, et elle est très belle.',
        en: 'Do sit down for a moment. This one isn’t expensive, and it’s beautiful too.',
      },
      why: {
        fr: '« 坐一下 » (zuò yíxià) : s’asseoir un instant. Ce que l’on vend ici ne peut être qu’une chaise, « 椅子 » (yǐzi).',
        en: '坐一下 (zuò yíxià) is to sit down for a moment. What is for sale here can only be a chair, 椅子 (yǐzi).',
        zh: '请人“坐一下”，所以卖的是椅子。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '请问，有没有大的？',
      answer: '对不起，这些都是小的。',
      meaning: {
        fr: 'Excusez-moi, vous en avez des grands ? – Désolé, ceux-ci sont tous petits.',
        en: 'Excuse me, do you have any big ones? – I’m sorry, these are all small.',
      },
      why: {
        fr: '« 大的 » (dà de), « des grands » ; s’ils sont tous petits, 小的 (xiǎo de), il n’y en a pas. « 对不起 » annonce le non.',
        en: '大的 (dà de) are big ones; if all of them are 小的 (xiǎo de), small, there are none. 对不起 already announces the no.',
        zh: '都是“小的”，就是没有“大的”。',
      },
    },
    {
      read: '您要几个苹果？',
      answer: '六个吧，家里人多。',
      meaning: {
        fr: 'Combien de pommes voulez-vous ? – Six, nous sommes nombreux à la maison.',
        en: 'How many apples would you like? – Six, please. There are a lot of us at home.',
      },
      why: {
        fr: '« 几个 » (jǐ ge) demande un nombre : 六个 (liù ge), six.',
        en: '几个 (jǐ ge) asks for a number: 六个 (liù ge), six.',
        zh: '“几个”问的是数字，回答“六个”。',
      },
    },
    {
      read: '你怎么没买那个电脑？',
      answer: '八千块，太贵了！',
      meaning: {
        fr: 'Pourquoi n’as-tu pas acheté cet ordinateur ? – Huit mille yuans, c’est trop cher !',
        en: 'Why didn’t you buy that computer? – Eight thousand yuan, that’s too expensive!',
      },
      why: {
        fr: '« 怎么没 » (zěnme méi) demande pourquoi on n’a pas fait quelque chose ; la raison est le prix : 太贵了 (tài guì le).',
        en: '怎么没 (zěnme méi) asks why something wasn’t done; the reason is the price: 太贵了 (tài guì le).',
        zh: '“怎么没买”问的是原因：太贵了。',
      },
    },
    {
      read: '今天超市有什么便宜的？',
      answer: '鸡蛋和水果都不贵。',
      meaning: {
        fr: 'Qu’est-ce qui est bon marché au supermarché aujourd’hui ? – Les œufs et les fruits ne sont pas chers.',
        en: 'What’s cheap at the supermarket today? – The eggs and the fruit aren’t expensive.',
      },
      why: {
        fr: '« 便宜 » (piányi), bon marché, et « 不贵 » (bú guì), pas cher, disent la même chose.',
        en: '便宜 (piányi), cheap, and 不贵 (bú guì), not expensive, mean the same.',
        zh: '“不贵”就是“便宜”。',
      },
    },
    {
      read: '你明天下午做什么？',
      answer: '我和女朋友去看电影。',
      meaning: {
        fr: 'Que fais-tu demain après-midi ? – Je vais voir un film avec ma petite amie.',
        en: 'What are you doing tomorrow afternoon? – I’m going to see a film with my girlfriend.',
      },
      why: {
        fr: '« 做什么 » (zuò shénme) demande ce qu’on fait : 看电影 (kàn diànyǐng), voir un film. Avec qui se dit avant le verbe : 和女朋友.',
        en: '做什么 (zuò shénme) asks what somebody does: 看电影 (kàn diànyǐng), see a film. With whom comes before the verb: 和女朋友.',
        zh: '“做什么”问的是事情，“看电影”是一件事。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '王先生在学校外边____水果，他的苹果很便宜。',
      answer: '卖',
      meaning: {
        fr: 'M. Wang vend des fruits devant l’école ; ses pommes sont très bon marché.',
        en: 'Mr Wang sells fruit outside the school. His apples are very cheap.',
      },
      why: {
        fr: 'Si ses pommes sont bon marché, c’est qu’il les vend : 卖 (mài). Acheter, « 买 », s’écrit sans le 十 du haut.',
        en: 'If his apples are cheap, he must be selling them: 卖 (mài). 买, to buy, is written without the 十 at the top.',
        zh: '“他的苹果很便宜”，说明他“卖”水果。',
      },
    },
    {
      read: '你们店的面包____好吃！我再买两个。',
      answer: '真',
      meaning: {
        fr: 'Le pain de votre magasin est vraiment bon ! J’en achète encore deux.',
        en: 'The bread in your shop is really good! I’ll buy two more.',
      },
      why: {
        fr: 'Devant l’adjectif « 好吃 », « 真 » (zhēn), vraiment, fait l’exclamation.',
        en: 'Before the adjective 好吃, 真 (zhēn), really, makes the exclamation.',
        zh: '“真好吃”就是非常好吃。',
      },
    },
    {
      read: '我没有____了，这个月不能买东西了。',
      answer: '钱',
      meaning: {
        fr: 'Je n’ai plus d’argent ; ce mois-ci, je ne peux plus rien acheter.',
        en: 'I have no money left. I can’t buy anything else this month.',
      },
      why: {
        fr: 'Après « 没有 », il manque un nom ; ce sans quoi on ne peut rien acheter, c’est l’argent : 钱 (qián).',
        en: 'After 没有 a noun is missing; what one can’t buy things without is money: 钱 (qián).',
        zh: '没有“钱”，不能买东西。',
      },
    },
    {
      read: '您好，我____两杯牛奶和一个面包，多少钱？',
      answer: '要',
      meaning: {
        fr: 'Bonjour, je voudrais deux verres de lait et un pain ; combien ça fait ?',
        en: 'Hello, I’d like two glasses of milk and one loaf of bread. How much is that?',
      },
      why: {
        fr: 'Pour commander, on dit « 我要 » (wǒ yào), je voudrais. Qui demande le prix achète, il ne vend pas.',
        en: 'To order, one says 我要 (wǒ yào), I’d like. Whoever asks for the price is buying, not selling.',
        zh: '买东西的时候说“我要……”。',
      },
    },
    {
      read: '这是我们店的新手机，您____一下吧。',
      answer: '看',
      meaning: {
        fr: 'Voici le nouveau téléphone de notre magasin ; regardez-le un instant.',
        en: 'This is the new phone in our shop. Please take a look.',
      },
      why: {
        fr: '« 一下 » (yíxià) suit un verbe que l’on fait un court instant : 看一下 (kàn yíxià), jeter un coup d’œil.',
        en: '一下 (yíxià) follows something one does for a moment: 看一下 (kàn yíxià), to take a look.',
        zh: '请人看东西，说“看一下”。',
      },
    },
  ],
} satisfies Hsk1Paper;

/*
 * Holds one complete HSK 2 practice paper as plain data, most of it about travel, and exports it
 * as a single object with no logic of its own. Each key is a question type holding an ordered
 * list: the four audio sections carry spoken text in `say`, the four reading sections carry
 * `read`. An item keeps its prompt, its key (`fits`, `answer` or `picture`) and its teaching text
 * together, so whatever consumes the paper needs no second lookup. `meaning` translates the prompt
 * into French and English, while `why` justifies the key in those two languages and in Chinese.
 */
import type { Hsk2Paper } from '../paper-format';

/**
 * In the two sections with `wrong`, the last `say` line is the question and both distractors come
 * from the dialogue's traps: ten hours flying plus three waiting gives 十三个小时, against 十个小时
 * (waiting ignored) and 七个小时 (subtracted). Picture, cloze and matching items list no distractors,
 * so their keys stay distinct within a section; one explanation even relies on the computer being
 * the only picture that gets online. When `fits` is false, `picture` or `claim` deliberately
 * contradicts the sentence. Editing a prompt means updating `meaning` and `why` too, since they
 * quote it. `satisfies` checks the shape without widening the export to `Hsk2Paper`.
 */
export default {
  audio_true_false_with_image: [
    {
      say: '机票太贵了，我们还是坐火车去吧。',
      picture: 'plane',
      fits: false,
      meaning: {
        fr: 'Les billets d’avion sont trop chers ; allons-y plutôt en train.',
        en: 'The plane tickets are too expensive. Let’s go by train instead.',
      },
      why: {
        fr: '« 还是……吧 » (háishi… ba) annonce ce que l’on choisit : le train, 火车 (huǒchē). L’avion de l’image est justement écarté.',
        en: '还是……吧 (háishi… ba) tells what is chosen: the train, 火车 (huǒchē). The plane in the picture is just what they turn down.',
        zh: '“还是坐火车去吧”说明他们不坐飞机，图片上却是飞机。',
      },
    },
    {
      say: '公交车来了，快上车吧！',
      picture: 'bus',
      fits: true,
      meaning: { fr: 'Voilà le bus, monte vite !', en: 'Here’s the bus. Quick, get on!' },
      why: {
        fr: '« 公交车 » (gōngjiāochē) est l’autobus, le véhicule que l’on voit sur l’image.',
        en: '公交车 (gōngjiāochē) is a bus, which is what the picture shows.',
        zh: '来的是公交车，图片上也是公交车。',
      },
    },
    {
      say: '先生，您的裤子忘在房间里了。',
      picture: 'running_shoes',
      fits: false,
      meaning: {
        fr: 'Monsieur, vous avez oublié votre pantalon dans la chambre.',
        en: 'Sir, you left your trousers in the room.',
      },
      why: {
        fr: '« 裤子 » (kùzi), c’est un pantalon ; l’image montre une chaussure, qui se termine elle aussi par « 子 » : 鞋子 (xiézi).',
        en: '裤子 (kùzi) are trousers; the picture shows a shoe, a word that ends in 子 too: 鞋子 (xiézi).',
        zh: '忘在房间里的是裤子，图片上的是鞋子。',
      },
    },
    {
      say: '到了机场，她给家里打了个电话。',
      picture: 'phone_call',
      fits: true,
      meaning: {
        fr: 'Arrivée à l’aéroport, elle a téléphoné chez elle.',
        en: 'When she got to the airport, she phoned home.',
      },
      why: {
        fr: '« 打电话 » (dǎ diànhuà), c’est téléphoner, ce que fait la femme de l’image. « 给 » (gěi) se place devant ceux que l’on appelle.',
        en: '打电话 (dǎ diànhuà) is to phone, as the woman in the picture is doing. 给 (gěi) stands before those who are called.',
        zh: '图片上的女人正在打电话，和句子说的一样。',
      },
    },
    {
      say: '住了十多天酒店，我真想回家了。',
      picture: 'hotel',
      fits: true,
      meaning: {
        fr: 'Après plus de dix jours à l’hôtel, j’ai vraiment envie de rentrer.',
        en: 'After more than ten days in a hotel, I really want to go home.',
      },
      why: {
        fr: '« 酒店 » (jiǔdiàn) est un hôtel, bien que « 酒 » veuille dire « alcool » : l’image en montre un, avec une valise.',
        en: '酒店 (jiǔdiàn) is a hotel, though 酒 means “alcohol”: the picture shows one, with a suitcase.',
        zh: '“酒店”是旅游的时候住的地方，图片上正是酒店。',
      },
    },
    {
      say: '路上下着大雪，车都开得很慢。',
      picture: 'rain',
      fits: false,
      meaning: {
        fr: 'Il neige fort sur la route, les voitures roulent toutes lentement.',
        en: 'It’s snowing hard on the road, and all the cars are going slowly.',
      },
      why: {
        fr: 'Le même verbe, « 下 » (xià), sert pour tout ce qui tombe du ciel : ici la neige, 雪 (xuě), et sur l’image la pluie, 雨 (yǔ).',
        en: 'The same verb, 下 (xià), serves for all that falls from the sky: snow, 雪 (xuě), here, but rain, 雨 (yǔ), in the picture.',
        zh: '句子说的是下雪，图片上在下雨。',
      },
    },
    {
      say: '奶奶一个人坐火车来看我们。',
      picture: 'old_man',
      fits: false,
      meaning: {
        fr: 'Grand-mère vient toute seule en train nous voir.',
        en: 'Grandma is coming to see us by train, all on her own.',
      },
      why: {
        fr: '« 奶奶 » (nǎinai) est la grand-mère ; l’homme de l’image serait un grand-père, 爷爷 (yéye).',
        en: '奶奶 (nǎinai) is a grandmother; the man in the picture would be a grandfather, 爷爷 (yéye).',
        zh: '来的是奶奶，图片上的是一位爷爷。',
      },
    },
    {
      say: '他开出租车开了二十年，北京的路他都认识。',
      picture: 'taxi_driver',
      fits: true,
      meaning: {
        fr: 'Il conduit un taxi depuis vingt ans, il connaît toutes les rues de Pékin.',
        en: 'He has driven a taxi for twenty years and knows all the roads of Beijing.',
      },
      why: {
        fr: '« 开出租车 » (kāi chūzūchē), c’est conduire un taxi : l’homme de l’image est à côté du sien.',
        en: '开出租车 (kāi chūzūchē) is to drive a taxi: the man in the picture is beside his.',
        zh: '图片上的男人和出租车在一起，他是出租车司机。',
      },
    },
    {
      say: '票在你那儿吧？快拿出来，我们要上车了。',
      picture: 'ticket',
      fits: true,
      meaning: {
        fr: 'C’est toi qui as le billet, non ? Sors-le vite, nous allons monter.',
        en: 'You’ve got the ticket, haven’t you? Take it out quickly, we’re about to get on.',
      },
      why: {
        fr: '« 票 » (piào), c’est le billet qu’il faut sortir, 拿出来 (ná chūlái), avant de monter.',
        en: '票 (piào) is the ticket that has to be taken out, 拿出来 (ná chūlái), before getting on.',
        zh: '上车要拿出来的是票，图片上就是一张票。',
      },
    },
    {
      say: '来北京旅游，他最想吃的是饺子。',
      picture: 'noodles',
      fits: false,
      meaning: {
        fr: 'En voyage à Pékin, ce qu’il a le plus envie de manger, ce sont des raviolis.',
        en: 'On his trip to Beijing, what he most wants to eat is dumplings.',
      },
      why: {
        fr: 'Il a envie de raviolis, 饺子 (jiǎozi). Dans le bol de l’image, il y a des nouilles : 面条儿 (miàntiáor).',
        en: 'He wants dumplings, 饺子 (jiǎozi). In the bowl in the picture there are noodles: 面条儿 (miàntiáor).',
        zh: '他想吃饺子，图片上的是面条儿。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['您好，我去商场，十分钟能到吗？', '能，您坐好，现在路上车不多。'],
      picture: 'take_taxi',
      meaning: {
        fr: 'Bonjour, je vais au centre commercial ; peut-on y être en dix minutes ? – Oui, installez-vous bien, il n’y a pas beaucoup de voitures en ce moment.',
        en: 'Hello, I’m going to the shopping centre. Can we get there in ten minutes? – Yes. Make yourself comfortable; there aren’t many cars on the road now.',
      },
      why: {
        fr: 'On dit où l’on va, et l’autre répond de bien s’asseoir, 坐好 (zuò hǎo) : c’est ainsi que l’on parle dans un taxi, 出租车 (chūzūchē).',
        en: 'One says where one is going, and the other says to sit comfortably, 坐好 (zuò hǎo): that is how people talk in a taxi, 出租车 (chūzūchē).',
        zh: '告诉司机去哪儿，司机说“您坐好”，这是在出租车上。',
      },
    },
    {
      say: ['爸爸，路上的车怎么那么小？', '因为我们现在飞得很高啊。'],
      picture: 'plane',
      meaning: {
        fr: 'Papa, pourquoi les voitures sur la route sont-elles si petites ? – Parce que nous volons très haut.',
        en: 'Dad, why are the cars on the road so small? – Because we’re flying very high now.',
      },
      why: {
        fr: '« 飞得很高 » (fēi de hěn gāo), voler très haut : ils sont en avion et voient les voitures d’en haut.',
        en: '飞得很高 (fēi de hěn gāo), “flying very high”: they are in a plane and see the cars from above.',
        zh: '他们“飞得很高”，所以在飞机上，看下面的车都很小。',
      },
    },
    {
      say: ['水里冷不冷？', '不冷，你也快下来吧！'],
      picture: 'swim',
      meaning: {
        fr: 'L’eau est froide ? – Non, viens vite, toi aussi !',
        en: 'Is it cold in the water? – No. Come on in, you too!',
      },
      why: {
        fr: '« 水里 » (shuǐ li), dans l’eau ; « 下来 » (xiàlái) invite l’autre à y descendre : on nage.',
        en: '水里 (shuǐ li) is “in the water”; 下来 (xiàlái) invites the other to come down into it: somebody is swimming.',
        zh: '一个人在水里，让另一个人也下来，所以是游泳。',
      },
    },
    {
      say: ['票上写的是几号车？', '六号，再往前走一点儿，别上错了。'],
      picture: 'take_train',
      meaning: {
        fr: 'Quelle voiture est indiquée sur le billet ? – La 6. Avance encore un peu, ne te trompe pas.',
        en: 'Which coach does it say on the ticket? – Number 6. A little further along; don’t get on the wrong one.',
      },
      why: {
        fr: 'Une voiture qui porte un numéro, 六号车 (liù hào chē), est celle d’un train : ils la cherchent le long du quai.',
        en: 'A “car” with a number, 六号车 (liù hào chē), is a coach of a train: they are looking for it along the platform.',
        zh: '火车有很多节，票上写着是几号车。',
      },
    },
    {
      say: ['这个送给奶奶，那个送给你哥哥。', '旅游一次，你要给这么多人买东西啊！'],
      picture: 'gift',
      meaning: {
        fr: 'Ceci, c’est pour grand-mère, et cela pour ton grand frère. – Pour un seul voyage, tu achètes des choses pour tant de monde !',
        en: 'This is for Grandma, and that’s for your brother. – One trip, and you’re buying things for so many people!',
      },
      why: {
        fr: '« 送给 » (sòng gěi), c’est offrir à quelqu’un : il s’agit de cadeaux rapportés de voyage.',
        en: '送给 (sòng gěi) is to give to somebody as a present: these are gifts brought home from a trip.',
        zh: '“送给奶奶”“送给哥哥”，说的都是礼物。',
      },
    },
    {
      say: ['我们第一次来，你们这儿什么最好吃？', '鱼，每天都卖得很快。两位坐这边吧。'],
      picture: 'restaurant',
      meaning: {
        fr: 'C’est la première fois que nous venons ; qu’y a-t-il de meilleur chez vous ? – Le poisson, il part très vite tous les jours. Asseyez-vous par ici, tous les deux.',
        en: 'It’s our first time here. What’s the best thing you have? – The fish. It sells out fast every day. Please sit over here, both of you.',
      },
      why: {
        fr: 'On demande ce qu’il y a de meilleur, 最好吃 (zuì hǎochī), et l’on est conduit à sa place : c’est un restaurant.',
        en: 'They ask what tastes best, 最好吃 (zuì hǎochī), and are shown to their seats: this is a restaurant.',
        zh: '问什么最好吃，还请两位坐下，这是在饭店。',
      },
    },
    {
      say: ['外面怎么样？能出去玩吗？', '还在下呢，我们就在酒店里喝喝茶吧。'],
      picture: 'rain',
      meaning: {
        fr: 'C’est comment, dehors ? On peut sortir ? – Ça tombe encore ; restons à l’hôtel prendre un thé.',
        en: 'What’s it like outside? Can we go out? – It’s still coming down. Let’s just have some tea in the hotel.',
      },
      why: {
        fr: '« 还在下呢 » (hái zài xià ne) : ce qui tombe encore et les empêche de sortir, c’est la pluie, 雨 (yǔ).',
        en: '还在下呢 (hái zài xià ne): what is still falling and keeps them indoors is rain, 雨 (yǔ).',
        zh: '“还在下”说的是雨还没停，所以不能出去玩。',
      },
    },
    {
      say: ['你怎么不走了？车站就在前面。', '走了三个小时，让我坐下休息一会儿吧。'],
      picture: 'tired',
      meaning: {
        fr: 'Pourquoi t’arrêtes-tu ? La gare est juste devant. – Ça fait trois heures que je marche, laisse-moi m’asseoir un moment.',
        en: 'Why have you stopped? The station’s just ahead. – I’ve been walking for three hours. Let me sit down and rest for a while.',
      },
      why: {
        fr: 'Qui veut se reposer, 休息 (xiūxi), après trois heures de marche est fatigué : 累 (lèi).',
        en: 'Somebody who wants a rest, 休息 (xiūxi), after walking for three hours is tired: 累 (lèi).',
        zh: '走了三个小时，想坐下休息，是因为很累。',
      },
    },
    {
      say: ['李月，你快看外面，多漂亮啊！', '等一下，这本太有意思了，我快看完了。'],
      picture: 'read',
      meaning: {
        fr: 'Li Yue, regarde vite dehors, comme c’est beau ! – Attends, celui-ci est trop intéressant, je l’ai presque fini.',
        en: 'Li Yue, look outside, quick! It’s so beautiful! – Wait, this one’s too interesting. I’ve nearly finished it.',
      },
      why: {
        fr: '« 本 » (běn) compte les livres : « 这本 » suffit donc à dire qu’elle lit un livre, 书 (shū), au lieu de regarder dehors.',
        en: '本 (běn) counts books, so 这本 is enough to say that she is reading a book, 书 (shū), instead of looking outside.',
        zh: '“这本”说的是书，李月正在看书，不想看外面。',
      },
    },
    {
      say: ['到了国外，我每天给你打电话。', '打电话太贵，我们还是上网说吧。'],
      picture: 'computer',
      meaning: {
        fr: 'Une fois à l’étranger, je te téléphonerai tous les jours. – Le téléphone coûte trop cher, parlons-nous plutôt par Internet.',
        en: 'When I’m abroad, I’ll phone you every day. – Phoning is too expensive. Let’s talk online instead.',
      },
      why: {
        fr: '« 上网 » (shàngwǎng), c’est aller sur Internet, et parmi ces images il n’y a que l’ordinateur qui le permette.',
        en: '上网 (shàngwǎng) is to go online, and of these pictures only the computer allows that.',
        zh: '他们不打电话，要上网说话，图片里只有电脑能上网。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: [
        '您好，今天去西安的票还有吗？',
        '没有了，明天下午的也卖完了，就有明天早上的。',
        '他什么时候能去西安？',
      ],
      answer: '明天早上',
      wrong: ['明天下午', '今天晚上'],
      meaning: {
        fr: 'Bonjour, y a-t-il encore des billets pour Xi’an aujourd’hui ? – Non, et ceux de demain après-midi sont épuisés aussi ; il n’y en a que pour demain matin. – Quand peut-il aller à Xi’an ?',
        en: 'Hello, are there any tickets left to Xi’an today? – No, and those for tomorrow afternoon are sold out too. There are only some for tomorrow morning. – When can he go to Xi’an?',
      },
      why: {
        fr: '« 卖完了 » (mài wán le) : épuisés. « 就有 » (jiù yǒu), il n’y a que : reste demain matin, 明天早上 (míngtiān zǎoshang).',
        en: '卖完了 (mài wán le) is “sold out”. 就有 (jiù yǒu), “there are only”: that leaves tomorrow morning, 明天早上 (míngtiān zǎoshang).',
        zh: '今天的和明天下午的都没有了，只有明天早上的票。',
      },
    },
    {
      say: ['小徐，你去旅游，怎么就拿一个小包？', '衣服到了那儿再买，那边便宜。', '小徐的东西为什么很少？'],
      answer: '没拿衣服',
      wrong: ['就去一天', '包太贵了'],
      meaning: {
        fr: 'Xiao Xu, tu pars en voyage avec un seul petit sac ? – Les vêtements, je les achèterai là-bas, c’est moins cher. – Pourquoi Xiao Xu a-t-il si peu de choses ?',
        en: 'Xiao Xu, you’re going on a trip with just one small bag? – I’ll buy clothes when I’m there. They’re cheap there. – Why does Xiao Xu have so few things?',
      },
      why: {
        fr: '« 到了那儿再买 » (dào le nàr zài mǎi) : les vêtements, 衣服 (yīfu), seront achetés sur place, il n’en emporte donc pas.',
        en: '到了那儿再买 (dào le nàr zài mǎi): the clothes, 衣服 (yīfu), will be bought there, so there are none in the bag.',
        zh: '衣服到了那边再买，所以小徐没拿衣服。',
      },
    },
    {
      say: ['你们坐了多长时间的飞机？', '十个小时，但是在机场还等了三个小时。', '他们路上花了多长时间？'],
      answer: '十三个小时',
      wrong: ['十个小时', '七个小时'],
      meaning: {
        fr: 'Combien de temps avez-vous passé dans l’avion ? – Dix heures, mais nous avons encore attendu trois heures à l’aéroport. – Combien de temps leur a pris le voyage ?',
        en: 'How long were you on the plane? – Ten hours, but we also waited for three hours at the airport. – How long did their journey take?',
      },
      why: {
        fr: '« 还等了三个小时 » (hái děng le sān ge xiǎoshí) : trois heures d’attente s’ajoutent aux dix heures de vol, ce qui fait treize.',
        en: '还等了三个小时 (hái děng le sān ge xiǎoshí): three hours of waiting come on top of ten hours in the air, which makes thirteen.',
        zh: '坐飞机十个小时，在机场等了三个小时，路上一共十三个小时。',
      },
    },
    {
      say: [
        '爸爸，你今天去哪儿？',
        '飞上海，晚上就回来。飞机上有一百多个人等着我呢！',
        '爸爸可能做什么工作？',
      ],
      answer: '开飞机',
      wrong: ['卖机票', '教汉语'],
      meaning: {
        fr: 'Papa, où vas-tu aujourd’hui ? – Je vole vers Shanghai, et je rentre ce soir. Plus de cent personnes m’attendent dans l’avion ! – Quel est probablement le métier du père ?',
        en: 'Dad, where are you going today? – I’m flying to Shanghai, and I’ll be back this evening. More than a hundred people are waiting for me on the plane! – What is the father’s job likely to be?',
      },
      why: {
        fr: 'Il vole, 飞 (fēi), aller et retour dans la journée, et plus de cent passagers l’attendent pour partir : il est pilote, 开飞机 (kāi fēijī).',
        en: 'He flies, 飞 (fēi), there and back in a day, and more than a hundred passengers wait for him to leave: he is a pilot, 开飞机 (kāi fēijī).',
        zh: '他当天飞上海再飞回来，飞机上的人都在等他，所以他是开飞机的。',
      },
    },
    {
      say: [
        '安娜，你昨天怎么那么晚回来？',
        '我第一次自己坐公交车，坐到机场去了！',
        '安娜昨天为什么回来得很晚？',
      ],
      answer: '坐错车了',
      wrong: ['下班太晚', '飞机晚了'],
      meaning: {
        fr: 'Anna, pourquoi es-tu rentrée si tard hier ? – C’était la première fois que je prenais le bus seule, et je me suis retrouvée à l’aéroport ! – Pourquoi Anna est-elle rentrée tard hier ?',
        en: 'Anna, why did you get back so late yesterday? – It was the first time I took the bus on my own, and I ended up at the airport! – Why did Anna get back late yesterday?',
      },
      why: {
        fr: 'Le bus l’a menée à l’aéroport, où elle n’allait pas : elle s’est trompée de bus, 坐错车 (zuò cuò chē). Elle n’attendait aucun avion.',
        en: 'The bus took her to the airport, where she wasn’t going: she took the wrong bus, 坐错车 (zuò cuò chē). She wasn’t waiting for any plane.',
        zh: '安娜想回家，可是坐到了机场，所以是坐错车了。',
      },
    },
    {
      say: ['人这么多，前面的花我都没看见！', '那我们星期二再来一次吧。', '他们为什么想再来一次？'],
      answer: '今天人太多',
      wrong: ['星期二便宜', '没买到门票'],
      meaning: {
        fr: 'Il y a tant de monde que je n’ai même pas vu les fleurs de devant ! – Alors revenons mardi. – Pourquoi veulent-ils revenir ?',
        en: 'There are so many people, I didn’t even see the flowers at the front! – Then let’s come again on Tuesday. – Why do they want to come again?',
      },
      why: {
        fr: 'La foule, 人这么多 (rén zhème duō), leur a caché les fleurs. Mardi, il y aura sans doute moins de monde ; des prix, on ne dit rien.',
        en: 'The crowd, 人这么多 (rén zhème duō), hid the flowers from them. On Tuesday it should be quieter; nothing is said of prices.',
        zh: '人太多，没看见花，所以想人少的时候再来一次。',
      },
    },
    {
      say: [
        '现在去机场，坐地铁快还是打车快？',
        '地铁要四十分钟。打车半个小时，但是现在路上都是车。',
        '现在怎么去可能最快？',
      ],
      answer: '坐地铁',
      wrong: ['坐出租车', '走路'],
      meaning: {
        fr: 'Pour aller à l’aéroport maintenant, qu’est-ce qui va le plus vite, le métro ou le taxi ? – Le métro met quarante minutes. Le taxi, une demi-heure, mais en ce moment les rues sont pleines de voitures. – Qu’est-ce qui est probablement le plus rapide maintenant ?',
        en: 'To get to the airport now, is it quicker by underground or by taxi? – The underground takes forty minutes. A taxi takes half an hour, but the roads are full of cars now. – What is probably the quickest way now?',
      },
      why: {
        fr: '« 但是 » (dànshì) change tout : les rues sont pleines, 路上都是车 (lùshang dōu shì chē), et le taxi perd son avance. Le métro roule sous terre.',
        en: '但是 (dànshì), “but”, changes everything: the roads are full, 路上都是车 (lùshang dōu shì chē), and the taxi loses its lead. The underground isn’t held up.',
        zh: '打车平时快，但是现在路上车太多，所以坐地铁可能最快。',
      },
    },
    {
      say: ['你去英国，怎么买了那么多茶？', '那边的朋友们都爱喝，我每次都送。', '他买茶做什么？'],
      answer: '给朋友',
      wrong: ['自己喝', '拿去卖'],
      meaning: {
        fr: 'Tu vas en Angleterre, pourquoi as-tu acheté tant de thé ? – Mes amis de là-bas adorent ça, je leur en offre à chaque fois. – Que va-t-il faire de ce thé ?',
        en: 'You’re going to England. Why have you bought so much tea? – My friends there all love it. I give them some every time. – What is he going to do with the tea?',
      },
      why: {
        fr: '« 送 » (sòng), c’est offrir : le thé est pour ses amis, 朋友 (péngyou). Ce sont eux qui aiment le boire.',
        en: '送 (sòng) is to give as a present: the tea is for his friends, 朋友 (péngyou). They are the ones who love drinking it.',
        zh: '朋友们爱喝茶，他每次去都送给他们。',
      },
    },
    {
      say: [
        '喂，王明，我的飞机要晚两个小时，你别去机场等了。',
        '没关系，我还没出门呢。',
        '王明现在可能在哪儿？',
      ],
      answer: '家里',
      wrong: ['机场', '飞机上'],
      meaning: {
        fr: 'Allô, Wang Ming, mon avion aura deux heures de retard, ne va pas encore m’attendre à l’aéroport. – Ce n’est pas grave, je ne suis pas encore parti de chez moi. – Où est probablement Wang Ming ?',
        en: 'Hello, Wang Ming, my plane will be two hours late. Don’t go and wait at the airport yet. – That’s all right, I haven’t left home yet. – Where is Wang Ming likely to be now?',
      },
      why: {
        fr: '« 还没出门 » (hái méi chūmén), pas encore sorti : Wang Ming est chez lui. L’aéroport est l’endroit où il allait.',
        en: '还没出门 (hái méi chūmén), “not out of the door yet”: Wang Ming is at home. The airport is where he was going.',
        zh: '“还没出门”就是还在家里。',
      },
    },
    {
      say: [
        '马克，你怎么开始学汉语了？',
        '我女朋友是中国人，明年我们一起去看她爸爸妈妈。',
        '马克学汉语可能是想做什么？',
      ],
      answer: '和她家人说话',
      wrong: ['在中国找工作', '去中国上大学'],
      meaning: {
        fr: 'Mark, pourquoi t’es-tu mis au chinois ? – Ma copine est chinoise, et l’an prochain nous irons ensemble voir ses parents. – Que veut probablement faire Mark en apprenant le chinois ?',
        en: 'Mark, why have you started learning Chinese? – My girlfriend is Chinese, and next year we’re going to see her parents together. – What does Mark probably want to do with his Chinese?',
      },
      why: {
        fr: 'Ils iront voir les parents de sa copine, 看她爸爸妈妈 (kàn tā bàba māma) : il veut pouvoir leur parler. Ni travail ni études ne sont en vue.',
        en: 'They are going to see his girlfriend’s parents, 看她爸爸妈妈 (kàn tā bàba māma), and he wants to be able to talk to them. No job or university is in sight.',
        zh: '明年要见女朋友的爸爸妈妈，所以他想学汉语，和他们说话。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '您好，请问早饭几点开始？',
        '六点半。',
        '太晚了，我们明天六点就要去机场。',
        '没关系，我们给您准备一些面包和牛奶。',
        '太好了，我们可以拿着上车吃。',
        '他们明天在哪儿吃早饭？',
      ],
      answer: '车上',
      wrong: ['酒店', '机场'],
      meaning: {
        fr: 'Bonjour, à quelle heure commence le petit-déjeuner ? – À six heures et demie. – C’est trop tard, demain nous partons pour l’aéroport à six heures. – Ce n’est pas grave, nous vous préparerons du pain et du lait. – Parfait, nous pourrons les emporter et manger dans la voiture. – Où prendront-ils leur petit-déjeuner demain ?',
        en: 'Hello, what time does breakfast start? – Half past six. – That’s too late. We’re leaving for the airport at six tomorrow. – No problem, we’ll get some bread and milk ready for you. – Great, we can take it with us and eat in the car. – Where will they have breakfast tomorrow?',
      },
      why: {
        fr: '« 拿着上车吃 » (ná zhe shàng chē chī) : ils emportent le pain et mangent une fois montés en voiture, en route vers l’aéroport.',
        en: '拿着上车吃 (ná zhe shàng chē chī): they take the bread along and eat once they are in the car, on the way to the airport.',
        zh: '他们拿着面包和牛奶，上了车再吃。',
      },
    },
    {
      say: [
        '您好，我的包忘在地铁上了。',
        '是什么颜色的？',
        '黑色的，里面有电脑和两本书。',
        '这儿有三个黑色的，您看看是哪个？',
        '都不是，我的比这些都大。',
        '他的包是什么样的？',
      ],
      answer: '黑色的大包',
      wrong: ['黑色的小包', '白色的大包'],
      meaning: {
        fr: 'Bonjour, j’ai oublié mon sac dans le métro. – De quelle couleur est-il ? – Noir, avec un ordinateur et deux livres dedans. – Nous en avons trois noirs ; regardez, lequel est-ce ? – Aucun, le mien est plus grand que tous ceux-là. – Comment est son sac ?',
        en: 'Hello, I left my bag on the underground. – What colour is it? – Black, with a computer and two books in it. – We have three black ones here. Have a look, which one is it? – None of them. Mine is bigger than all of these. – What is his bag like?',
      },
      why: {
        fr: 'Le sac est noir, 黑色 (hēisè), et plus grand que tous les autres : 比这些都大 (bǐ zhèxiē dōu dà).',
        en: 'The bag is black, 黑色 (hēisè), and bigger than all the others: 比这些都大 (bǐ zhèxiē dōu dà).',
        zh: '他的包是黑色的，比那三个都大，所以是黑色的大包。',
      },
    },
    {
      say: [
        '您好，买去长城的票。我们一家四口，还有我妈妈。',
        '孩子多大了？',
        '一个五岁，一个十岁。',
        '五岁的孩子可以不买票。',
        '他们要买几个人的票？',
      ],
      answer: '四个人',
      wrong: ['三个人', '五个人'],
      meaning: {
        fr: 'Bonjour, des billets pour la Grande Muraille. Nous sommes quatre, et il y a aussi ma mère. – Quel âge ont les enfants ? – L’un cinq ans, l’autre dix. – À cinq ans, pas besoin de billet. – Pour combien de personnes doivent-ils acheter des billets ?',
        en: 'Hello, tickets to the Great Wall, please. There are four of us in the family, and my mother as well. – How old are the children? – One is five and one is ten. – The five-year-old doesn’t need a ticket. – For how many people do they need to buy tickets?',
      },
      why: {
        fr: 'Quatre personnes et la mère, 还有我妈妈 (hái yǒu wǒ māma), font cinq ; l’enfant de cinq ans ne paie pas : quatre billets.',
        en: 'Four people and the mother, 还有我妈妈 (hái yǒu wǒ māma), make five; the child of five doesn’t pay: four tickets.',
        zh: '一家四口和妈妈是五个人，五岁的孩子不用买票，所以买四个人的票。',
      },
    },
    {
      say: [
        '喂，妈，你睡了吗？',
        '没有，我们这儿现在是下午三点。',
        '对不起，我忘了！我这儿都晚上九点了。',
        '没关系。你吃晚饭了吗？',
        '吃了，我自己做的饺子。',
        '他为什么说对不起？',
      ],
      answer: '忘了那边是白天',
      wrong: ['电话打得太晚了', '没等妈妈吃晚饭'],
      meaning: {
        fr: 'Allô, maman, tu dormais ? – Non, ici il est trois heures de l’après-midi. – Pardon, j’avais oublié ! Chez moi, il est déjà neuf heures du soir. – Ce n’est rien. Tu as dîné ? – Oui, des raviolis que j’ai faits moi-même. – Pourquoi demande-t-il pardon ?',
        en: 'Hello, Mum, were you asleep? – No, it’s three in the afternoon here. – Sorry, I forgot! It’s nine in the evening here already. – That’s all right. Have you had dinner? – Yes, dumplings I made myself. – Why does he say sorry?',
      },
      why: {
        fr: '« 我忘了 » (wǒ wàng le) : il a oublié que chez sa mère c’est l’après-midi, 下午三点 (xiàwǔ sān diǎn). Il n’a donc pas appelé trop tard.',
        en: '我忘了 (wǒ wàng le): he forgot that it is afternoon where his mother is, 下午三点 (xiàwǔ sān diǎn). So the call wasn’t too late at all.',
        zh: '他这儿是晚上，妈妈那边是下午三点，他忘了。电话打得不晚。',
      },
    },
    {
      say: [
        '您也去南京吗？',
        '不，我在苏州下车，我女儿在那儿上大学。',
        '您去玩几天？',
        '就一天。她昨天打电话，说想吃我做的鱼。',
        '您真是个好妈妈！',
        '她去苏州做什么？',
      ],
      answer: '看自己的女儿',
      wrong: ['在大学里工作', '跟朋友去旅游'],
      meaning: {
        fr: 'Vous allez aussi à Nankin ? – Non, je descends à Suzhou ; ma fille y est à l’université. – Vous y restez quelques jours ? – Un seul. Elle a téléphoné hier pour dire qu’elle avait envie de mon poisson. – Vous êtes vraiment une bonne mère ! – Que va-t-elle faire à Suzhou ?',
        en: 'Are you going to Nanjing too? – No, I’m getting off at Suzhou. My daughter is at university there. – Are you staying for a few days? – Just one. She phoned yesterday and said that she’d like some of my fish. – You really are a good mother! – What is she going to Suzhou for?',
      },
      why: {
        fr: 'C’est sa fille, 女儿 (nǚ’ér), qui étudie à l’université ; la mère y va un jour pour la voir et lui préparer du poisson.',
        en: 'It is her daughter, 女儿 (nǚ’ér), who is at university; the mother goes there for a day to see her and make her some fish.',
        zh: '女儿在苏州上大学，想吃妈妈做的鱼，所以妈妈去看她。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '他已经开了五个小时了，想下来休息一下。',
      picture: 'driver',
      meaning: {
        fr: 'Il conduit depuis cinq heures, il a envie de descendre se reposer un peu.',
        en: 'He has been driving for five hours, and wants to get out and have a rest.',
      },
      why: {
        fr: '« 开 » (kāi), c’est aussi conduire : l’homme et sa voiture. « 下来 » (xiàlái) dit qu’il veut en descendre.',
        en: '开 (kāi) is also “to drive”: the man and his car. 下来 (xiàlái) says that he wants to get out of it.',
        zh: '“开了五个小时”说的是开车，图片上有一个男人和一辆汽车。',
      },
    },
    {
      read: '我们来的时间不对，八月的武汉太热了！',
      picture: 'hot',
      meaning: {
        fr: 'Nous avons mal choisi notre moment : Wuhan en août, c’est une fournaise !',
        en: 'We’ve come at the wrong time. Wuhan in August is far too hot!',
      },
      why: {
        fr: '« 热 » (rè), chaud : le visage en sueur sous le soleil.',
        en: '热 (rè) is “hot”: the sweating face in the sun.',
        zh: '“太热了”，图片上有太阳，还有一张热得出汗的脸。',
      },
    },
    {
      read: '他们是在旅游的时候认识的，现在已经在一起两年了。',
      picture: 'couple',
      meaning: {
        fr: 'Ils se sont rencontrés en voyage, et maintenant cela fait deux ans qu’ils sont ensemble.',
        en: 'They met while travelling, and now they’ve been together for two years.',
      },
      why: {
        fr: '« 在一起 » (zài yìqǐ), être ensemble, se dit aussi d’un couple : l’homme, la femme et le cœur.',
        en: '在一起 (zài yìqǐ), “to be together”, is also said of a couple: the man, the woman and the heart.',
        zh: '“在一起两年了”说的是男女朋友，图片中间有一颗心。',
      },
    },
    {
      read: '来，大家都坐下吧，菜上来了。',
      picture: 'eat_together',
      meaning: {
        fr: 'Allez, asseyez-vous tous, les plats arrivent.',
        en: 'Come on, sit down, everybody. The food’s here.',
      },
      why: {
        fr: 'Quand les plats, 菜 (cài), arrivent, on se met à table ensemble : deux personnes autour d’une marmite.',
        en: 'When the dishes, 菜 (cài), arrive, people sit down to eat together: two people around a pot.',
        zh: '菜上来了，大家坐下一起吃饭。',
      },
    },
    {
      read: '你看看它，就知道还有几分钟开车了。',
      picture: 'watch',
      meaning: {
        fr: 'Regarde-la, et tu sauras dans combien de minutes on part.',
        en: 'Look at it, and you’ll know how many minutes there are until we leave.',
      },
      why: {
        fr: 'Ce qui dit les minutes, 分钟 (fēnzhōng), c’est la montre, 手表 (shǒubiǎo). « 开车 » se dit aussi d’un train ou d’un bus qui part.',
        en: 'What tells the minutes, 分钟 (fēnzhōng), is a watch, 手表 (shǒubiǎo). 开车 is also said of a train or bus that leaves.',
        zh: '看手表就知道时间。这里的“开车”是说车要走了。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '坐飞机____坐火车快三个小时。',
      answer: '比',
      meaning: {
        fr: 'En avion, on met trois heures de moins qu’en train.',
        en: 'Going by plane is three hours faster than by train.',
      },
      why: {
        fr: '« 比 » (bǐ) se place entre les deux choses que l’on compare ; la différence vient après l’adjectif : 快三个小时 (kuài sān ge xiǎoshí).',
        en: '比 (bǐ) stands between the two things compared; the difference follows the adjective: 快三个小时 (kuài sān ge xiǎoshí).',
        zh: '比较两件事，中间用“比”，快多少放在后边说。',
      },
    },
    {
      read: '火车____开了，你们怎么还没上来？',
      answer: '快要',
      meaning: {
        fr: 'Le train va partir, pourquoi n’êtes-vous pas encore montés ?',
        en: 'The train’s about to leave. Why aren’t you on it yet?',
      },
      why: {
        fr: '« 快要……了 » (kuàiyào… le) annonce ce qui est sur le point d’arriver.',
        en: '快要……了 (kuàiyào… le) tells what is just about to happen.',
        zh: '再过一会儿就开，所以说“快要开了”。',
      },
    },
    {
      read: '这____路上车太多了，我们走那边吧。',
      answer: '条',
      meaning: {
        fr: 'Il y a trop de voitures dans cette rue, passons par là-bas.',
        en: 'There are too many cars on this road. Let’s go that way.',
      },
      why: {
        fr: 'Entre « 这 » et « 路 » (lù), il faut le mot qui compte les choses longues : 条 (tiáo).',
        en: 'Between 这 and 路 (lù), “road”, goes the measure word for long things: 条 (tiáo).',
        zh: '路是长的，量词用“条”。',
      },
    },
    {
      read: '____我家到机场，打车要五十块钱。',
      answer: '从',
      meaning: {
        fr: 'De chez moi à l’aéroport, le taxi coûte cinquante yuans.',
        en: 'From my home to the airport, a taxi costs fifty yuan.',
      },
      why: {
        fr: '« 从……到…… » (cóng… dào…) donne le point de départ et l’arrivée.',
        en: '从……到…… (cóng… dào…) gives where one starts and where one ends up.',
        zh: '“从”后边是开始的地方，“到”后边是要去的地方。',
      },
    },
    {
      read: '这次旅游大家都玩得很____。',
      answer: '快乐',
      meaning: {
        fr: 'Pendant ce voyage, tout le monde s’est bien amusé.',
        en: 'Everybody had a happy time on this trip.',
      },
      why: {
        fr: 'Après « 得很 », il faut un adjectif : 快乐 (kuàilè), joyeux.',
        en: 'After 得很 there has to be an adjective: 快乐 (kuàilè), “happy”.',
        zh: '“玩得很”后边要说玩得怎么样，所以用“快乐”。',
      },
    },
  ],
  sentence_paraphrase_true_false: [
    {
      read: '飞机上不能打电话，到了北京我再给你打。',
      claim: '他还没到北京。',
      fits: true,
      meaning: {
        fr: 'On ne peut pas téléphoner en avion, je t’appellerai une fois à Pékin. – Il n’est pas encore arrivé à Pékin.',
        en: 'One can’t make calls on a plane. I’ll phone you when I’m in Beijing. – He hasn’t got to Beijing yet.',
      },
      why: {
        fr: '« 到了北京再打 » (dào le Běijīng zài dǎ) : il appellera seulement une fois arrivé ; il n’y est donc pas encore.',
        en: '到了北京再打 (dào le Běijīng zài dǎ): he will only phone once he is there, so he isn’t there yet.',
        zh: '“到了北京再打”说明他现在还没到。',
      },
    },
    {
      read: '去年我们是坐火车去的，路上太累，今年还是坐飞机吧。',
      claim: '他们去年坐的是飞机。',
      fits: false,
      meaning: {
        fr: 'L’an dernier, nous y sommes allés en train, et le trajet était trop fatigant ; cette année, prenons plutôt l’avion. – L’an dernier, ils ont pris l’avion.',
        en: 'Last year we went by train, and the journey was too tiring. Let’s fly this year. – Last year they went by plane.',
      },
      why: {
        fr: 'L’an dernier, 去年 (qùnián), c’était le train ; l’avion, c’est pour cette année, 今年 (jīnnián).',
        en: 'Last year, 去年 (qùnián), it was the train; the plane is for this year, 今年 (jīnnián).',
        zh: '去年坐的是火车，今年想坐飞机。',
      },
    },
    {
      read: '这个酒店比那个贵一百块，但是离机场近。',
      claim: '离机场近的酒店便宜。',
      fits: false,
      meaning: {
        fr: 'Cet hôtel coûte cent yuans de plus que l’autre, mais il est près de l’aéroport. – L’hôtel près de l’aéroport est le moins cher.',
        en: 'This hotel costs a hundred yuan more than that one, but it’s close to the airport. – The hotel close to the airport is the cheaper one.',
      },
      why: {
        fr: '« 但是 » (dànshì) oppose un défaut et un avantage : il est plus cher, 贵 (guì), mais plus près, 近 (jìn).',
        en: '但是 (dànshì) sets a drawback against an advantage: it costs more, 贵 (guì), but it is closer, 近 (jìn).',
        zh: '离机场近的那个贵一百块，不便宜。',
      },
    },
    {
      read: '爷爷今年七十三岁，明天第一次坐飞机，他非常高兴。',
      claim: '爷爷还没坐过飞机。',
      fits: true,
      meaning: {
        fr: 'Grand-père a soixante-treize ans, et demain il prend l’avion pour la première fois ; il est ravi. – Grand-père n’a encore jamais pris l’avion.',
        en: 'Grandpa is seventy-three, and tomorrow he’s flying for the first time. He’s very happy. – Grandpa has never been on a plane yet.',
      },
      why: {
        fr: 'Si demain est la première fois, 第一次 (dì yī cì), il n’a encore jamais volé. « 没……过 » (méi… guo) : jamais jusqu’ici.',
        en: 'If tomorrow is the first time, 第一次 (dì yī cì), he has never flown before. 没……过 (méi… guo) is “never so far”.',
        zh: '明天是第一次，所以他到今天还没坐过飞机。',
      },
    },
    {
      read: '昨天太累了，到了酒店我没吃饭就睡了。',
      claim: '他是吃完饭睡的。',
      fits: false,
      meaning: {
        fr: 'Hier, j’étais trop fatigué ; arrivé à l’hôtel, je me suis couché sans manger. – Il s’est couché après avoir mangé.',
        en: 'I was too tired yesterday. When I got to the hotel, I went to bed without eating. – He went to bed after eating.',
      },
      why: {
        fr: '« 没吃饭就睡了 » (méi chī fàn jiù shuì le) : il a dormi sans avoir mangé. « 吃完 » dirait que le repas était fini.',
        en: '没吃饭就睡了 (méi chī fàn jiù shuì le): he slept without having eaten. 吃完 would say that the meal was over.',
        zh: '他没吃饭就睡了，不是吃完饭睡的。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '你们的飞机什么时候飞？',
      answer: '下午两点，我们中午就出门。',
      meaning: {
        fr: 'Quand part votre avion ? – À deux heures de l’après-midi ; nous partirons dès midi.',
        en: 'When does your plane leave? – At two in the afternoon. We’re setting out at noon.',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou) demande un moment : deux heures de l’après-midi, 下午两点 (xiàwǔ liǎng diǎn).',
        en: '什么时候 (shénme shíhou) asks for a time: two in the afternoon, 下午两点 (xiàwǔ liǎng diǎn).',
        zh: '“什么时候”问时间，回答是下午两点。',
      },
    },
    {
      read: '去长城玩要准备什么？',
      answer: '多拿点儿水，那儿卖得很贵。',
      meaning: {
        fr: 'Que faut-il prévoir pour aller à la Grande Muraille ? – Prends beaucoup d’eau, elle est chère là-bas.',
        en: 'What do I need for a trip to the Great Wall? – Take plenty of water. It’s expensive there.',
      },
      why: {
        fr: '« 准备 » (zhǔnbèi), c’est préparer : le conseil est d’emporter de l’eau, 水 (shuǐ). « 多 » devant le verbe : en plus grande quantité.',
        en: '准备 (zhǔnbèi) is “to get ready”: the advice is to take water, 水 (shuǐ). 多 before the verb means “more of it”.',
        zh: '去玩以前要准备东西，回答说要多拿水。',
      },
    },
    {
      read: '这个包太大了，我拿着真累。',
      answer: '来，给我吧，我帮你。',
      meaning: {
        fr: 'Ce sac est trop grand, c’est fatigant à porter. – Allez, donne-le-moi, je t’aide.',
        en: 'This bag is too big. It’s so tiring to carry. – Come, give it to me. I’ll help you.',
      },
      why: {
        fr: 'À qui se plaint d’être fatigué, 累 (lèi), on propose de l’aide : 我帮你 (wǒ bāng nǐ).',
        en: 'Somebody who complains of being tired, 累 (lèi), is offered help: 我帮你 (wǒ bāng nǐ).',
        zh: '一个人拿着大包很累，另一个人要帮他拿。',
      },
    },
    {
      read: '你怎么没在北京多玩几天？',
      answer: '下周要考试，我要回学校了。',
      meaning: {
        fr: 'Pourquoi n’es-tu pas resté quelques jours de plus à Pékin ? – J’ai des examens la semaine prochaine, je dois retourner à l’école.',
        en: 'Why didn’t you stay in Beijing a few days longer? – There’s an exam next week. I have to go back to school.',
      },
      why: {
        fr: '« 怎么没 » (zěnme méi) demande pourquoi il n’est pas resté : un examen, 考试 (kǎoshì), l’attend.',
        en: '怎么没 (zěnme méi) asks why he didn’t stay: an exam, 考试 (kǎoshì), is waiting.',
        zh: '下周要考试，所以不能再玩了。',
      },
    },
    {
      read: '酒店里的人能听懂英语吗？',
      answer: '没问题，但是你要说慢一点儿。',
      meaning: {
        fr: 'Les gens de l’hôtel comprennent-ils l’anglais ? – Pas de problème, mais il faut que tu parles un peu plus lentement.',
        en: 'Can the people in the hotel understand English? – No problem, but you have to speak a little more slowly.',
      },
      why: {
        fr: '« 听懂 » (tīng dǒng), c’est comprendre ce que l’on entend ; à condition de parler plus lentement : 慢一点儿 (màn yìdiǎnr).',
        en: '听懂 (tīng dǒng) is to understand what one hears; they do, if one speaks more slowly: 慢一点儿 (màn yìdiǎnr).',
        zh: '他们能听懂英语，但是要说得慢。',
      },
    },
    {
      read: '你妻子也跟你去旅游吗？',
      answer: '她想去，但是公司里事情太多。',
      meaning: {
        fr: 'Ta femme part-elle en voyage avec toi ? – Elle voudrait bien, mais elle a trop à faire au bureau.',
        en: 'Is your wife going on the trip with you? – She’d like to, but there’s too much to do at work.',
      },
      why: {
        fr: '« 她 » (tā), elle, reprend la femme, 妻子 (qīzi), qui a trop de travail pour partir.',
        en: '她 (tā), “she”, stands for the wife, 妻子 (qīzi), who has too much work to go.',
        zh: '“她”就是妻子，工作太忙，不能去。',
      },
    },
    {
      read: '外面的雪这么大，我们怎么去机场？',
      answer: '还是坐地铁吧，开车太慢。',
      meaning: {
        fr: 'Avec toute cette neige dehors, comment allons-nous à l’aéroport ? – Prenons plutôt le métro, en voiture c’est trop lent.',
        en: 'With all that snow outside, how do we get to the airport? – Better take the underground. Driving is too slow.',
      },
      why: {
        fr: '« 怎么去 » (zěnme qù) demande par quel moyen ; la réponse choisit le métro, 地铁 (dìtiě), que la neige n’arrête pas.',
        en: '怎么去 (zěnme qù) asks for a means of transport; the reply chooses the underground, 地铁 (dìtiě), which snow doesn’t stop.',
        zh: '“怎么去”问坐什么车，下雪的时候坐地铁快。',
      },
    },
    {
      read: '你第一次坐飞机是什么时候？',
      answer: '十六岁那年，去上海看我姐姐。',
      meaning: {
        fr: 'Quand as-tu pris l’avion pour la première fois ? – L’année de mes seize ans, pour aller voir ma grande sœur à Shanghai.',
        en: 'When was the first time you took a plane? – The year I was sixteen, to see my older sister in Shanghai.',
      },
      why: {
        fr: 'À la question « quand », la réponse donne un âge : 十六岁那年 (shíliù suì nà nián), l’année de ses seize ans.',
        en: 'To the question “when”, the reply gives an age: 十六岁那年 (shíliù suì nà nián), the year of being sixteen.',
        zh: '问第一次是什么时候，回答是十六岁那年。',
      },
    },
    {
      read: '我们要坐八个小时的火车，路上吃什么？',
      answer: '我买了面包和水果。',
      meaning: {
        fr: 'Nous avons huit heures de train ; que mangerons-nous en route ? – J’ai acheté du pain et des fruits.',
        en: 'We’ll be on the train for eight hours. What shall we eat on the way? – I’ve bought bread and fruit.',
      },
      why: {
        fr: '« 吃什么 » (chī shénme) demande quoi manger : du pain, 面包 (miànbāo), et des fruits, 水果 (shuǐguǒ).',
        en: '吃什么 (chī shénme) asks what to eat: bread, 面包 (miànbāo), and fruit, 水果 (shuǐguǒ).',
        zh: '路上要吃东西，面包和水果已经买好了。',
      },
    },
    {
      read: '这么多人，哪个是你哥哥？',
      answer: '那个穿着白裤子的就是。',
      meaning: {
        fr: 'Dans toute cette foule, lequel est ton grand frère ? – C’est celui en pantalon blanc.',
        en: 'So many people! Which one is your older brother? – The one in white trousers.',
      },
      why: {
        fr: '« 哪个 » (nǎge), lequel, appelle « 那个 » (nàge), celui-là : celui qui porte un pantalon blanc, 白裤子 (bái kùzi).',
        en: '哪个 (nǎge), “which one”, calls for 那个 (nàge), “that one”: the one in white trousers, 白裤子 (bái kùzi).',
        zh: '“哪个”让人从很多人里找一个：穿白裤子的就是哥哥。',
      },
    },
  ],
} satisfies Hsk2Paper;

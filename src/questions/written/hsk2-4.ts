/*
 * Supplies the content of one Chinese practice paper as plain data: sixty questions in eight
 * sections, four built on spoken lines under `say` and four on printed text under `read`. No code
 * runs here beyond building the object, which is checked against the imported type and exported as
 * the default. Each question carries its own key (`fits`, `picture` or `answer`), a French and
 * English translation in `meaning`, and an explanation in `why` that also has a Chinese version.
 * Text, key, translation and explanation depend on one another, so an edit to one usually has to
 * be carried through the others.
 */
import type { Hsk2Paper } from '../paper-format';

/**
 * Where `wrong` exists, the last `say` line is the question and `answer` must stay out of `wrong`:
 * 30 staff + 5 − 10 gives 二十五个, while 三十五个 forgets the leavers. Picture, cloze and matching
 * questions list no distractors, and some explanations lean on neighbours ("none of the other
 * words does"), so a new entry can falsify an old `why` or fit two questions. With `fits: false`,
 * `picture` names what is shown, not what is said. `meaning` joins turns with a dash and includes
 * the question, claim or reply; for `____` it translates the completed sentence. `satisfies`
 * checks the shape but keeps the inferred type.
 */
export default {
  audio_true_false_with_image: [
    {
      say: '姐姐在药店工作，每天都很忙。',
      picture: 'bookshop',
      fits: false,
      meaning: {
        fr: 'Ma grande sœur travaille dans une pharmacie, elle est très occupée tous les jours.',
        en: 'My older sister works at a chemist’s. She’s very busy every day.',
      },
      why: {
        fr: 'Dans une pharmacie, 药店 (yàodiàn), on vend des médicaments, 药. Le magasin de l’image vend des livres : 书店 (shūdiàn).',
        en: 'A chemist’s, 药店 (yàodiàn), sells medicine, 药. The shop in the picture sells books: 书店 (shūdiàn).',
        zh: '药店卖药，图片上的店卖书，是书店。',
      },
    },
    {
      say: '她在酒店工作，每天要洗很多衣服。',
      picture: 'buy_clothes',
      fits: false,
      meaning: {
        fr: 'Elle travaille dans un hôtel et doit laver beaucoup de linge chaque jour.',
        en: 'She works in a hotel and has to wash a lot of clothes every day.',
      },
      why: {
        fr: 'Les vêtements, elle les lave, 洗 (xǐ) ; la femme de l’image en achète : 买 (mǎi).',
        en: 'She washes clothes, 洗 (xǐ); the woman in the picture is buying some: 买 (mǎi).',
        zh: '句子说的是洗衣服，图片上的人在买衣服。',
      },
    },
    {
      say: '今天的肉很好，您要多少？',
      picture: 'meat',
      fits: true,
      meaning: {
        fr: 'La viande est très bonne aujourd’hui, combien en voulez-vous ?',
        en: 'The meat’s very good today. How much would you like?',
      },
      why: {
        fr: '« 肉 » (ròu), c’est la viande ; l’image en montre un beau morceau.',
        en: '肉 (ròu) is meat; the picture shows a good piece of it.',
        zh: '卖的是肉，图片上就是一块肉。',
      },
    },
    {
      say: '医生说，爸爸还要在医院住几天。',
      picture: 'hotel',
      fits: false,
      meaning: {
        fr: 'Le médecin dit que papa doit encore rester quelques jours à l’hôpital.',
        en: 'The doctor says that Dad has to stay in hospital for a few more days.',
      },
      why: {
        fr: '« 住 » (zhù) se dit pour l’hôtel comme pour l’hôpital, 医院 (yīyuàn) ; la valise de l’image va avec un hôtel, 酒店 (jiǔdiàn).',
        en: '住 (zhù), “to stay”, is said of a hotel as well as of a hospital, 医院 (yīyuàn); the suitcase in the picture goes with a hotel, 酒店 (jiǔdiàn).',
        zh: '爸爸住在医院里，图片上的是酒店。',
      },
    },
    {
      say: '公司里的人都走了，就她还在电脑前面工作。',
      picture: 'use_computer',
      fits: true,
      meaning: {
        fr: 'Tout le monde a quitté le bureau, elle seule travaille encore devant son ordinateur.',
        en: 'Everybody has left the office. Only she is still working at her computer.',
      },
      why: {
        fr: 'Elle est devant un ordinateur, 电脑 (diànnǎo), et elle y est seule : « 就她 » (jiù tā) veut dire « elle seulement ».',
        en: 'She is at a computer, 电脑 (diànnǎo), and alone: 就她 (jiù tā) means “only she”.',
        zh: '图片上只有她一个人，正在用电脑工作。',
      },
    },
    {
      say: '那位女士从商场出来，手里拿着很多东西。',
      picture: 'shopping',
      fits: true,
      meaning: {
        fr: 'Cette dame sort du centre commercial, les mains pleines de choses.',
        en: 'That lady is coming out of the shopping centre with lots of things in her hands.',
      },
      why: {
        fr: 'Une dame, 女士 (nǚshì), et des sacs d’achats : elle vient d’un centre commercial, 商场 (shāngchǎng).',
        en: 'A lady, 女士 (nǚshì), and shopping bags: she has been to a shopping centre, 商场 (shāngchǎng).',
        zh: '图片上有一位女士，旁边是她买的东西。',
      },
    },
    {
      say: '包子就这一个了，您还要吗？',
      picture: 'bun',
      fits: true,
      meaning: {
        fr: 'Il ne reste que ce petit pain farci, vous le voulez quand même ?',
        en: 'This is the last steamed bun. Would you still like it?',
      },
      why: {
        fr: '« 就这一个了 » (jiù zhè yí ge le) : il n’en reste qu’un, et l’image n’en montre qu’un.',
        en: '就这一个了 (jiù zhè yí ge le) says that only one is left, and the picture shows just one.',
        zh: '“就这一个了”就是只有一个包子，图片上也是一个。',
      },
    },
    {
      say: '您要的是两杯茶吧？请等一下。',
      picture: 'two_glasses',
      fits: false,
      meaning: {
        fr: 'Vous vouliez deux tasses de thé, n’est-ce pas ? Un instant, s’il vous plaît.',
        en: 'You ordered two cups of tea, didn’t you? One moment, please.',
      },
      why: {
        fr: 'Le nombre est le bon, mais on a demandé du thé, 茶 (chá), et non de l’eau, 水 (shuǐ).',
        en: 'The number is right, but what was ordered is tea, 茶 (chá), not water, 水 (shuǐ).',
        zh: '都是两杯，但是一个是茶，一个是水。',
      },
    },
    {
      say: '上了一天班，我现在真不想动。',
      picture: 'tired',
      fits: true,
      meaning: {
        fr: 'Après une journée de travail, je n’ai vraiment plus envie de bouger.',
        en: 'After a day at work, I really don’t want to move any more.',
      },
      why: {
        fr: 'Qui n’a plus envie de bouger, 不想动 (bù xiǎng dòng), après le travail est épuisé, comme ce visage : 累 (lèi).',
        en: 'Somebody who doesn’t want to move, 不想动 (bù xiǎng dòng), after work is worn out, like this face: 累 (lèi).',
        zh: '上了一天班，不想动，就是太累了。',
      },
    },
    {
      say: '你的眼睛怎么这么红？昨天没睡好吧？',
      picture: 'glasses',
      fits: false,
      meaning: {
        fr: 'Pourquoi as-tu les yeux si rouges ? Tu as mal dormi hier ?',
        en: 'Why are your eyes so red? Didn’t you sleep well yesterday?',
      },
      why: {
        fr: '« 眼睛 » (yǎnjing), ce sont les yeux. Les lunettes de l’image ont presque le même nom, avec un quatrième ton : 眼镜 (yǎnjìng).',
        en: '眼睛 (yǎnjing) are the eyes. The glasses in the picture have almost the same name, with a fourth tone: 眼镜 (yǎnjìng).',
        zh: '“眼睛”和“眼镜”听起来很像，没睡好会红的是眼睛。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['您看，后面这样可以吗？', '可以，前面的还有点儿长，都到眼睛了。'],
      picture: 'haircut',
      meaning: {
        fr: 'Regardez, derrière, ça vous va comme ça ? – Oui ; devant, c’est encore un peu long, ça me tombe dans les yeux.',
        en: 'Have a look. Is the back all right like this? – Yes. The front’s still a bit long; it’s down to my eyes.',
      },
      why: {
        fr: 'Ce qui est trop long, 长 (cháng), et arrive jusqu’aux yeux, 眼睛 (yǎnjing), ce sont les cheveux : on est chez le coiffeur.',
        en: 'What is too long, 长 (cháng), and comes down to the eyes, 眼睛 (yǎnjing), is hair: somebody is having it cut.',
        zh: '太长了、到眼睛的是头发，所以是在理发。',
      },
    },
    {
      say: ['这件有小一点儿的吗？我女儿今年八岁。', '有，您看看这件。'],
      picture: 'clothes_shop',
      meaning: {
        fr: 'Avez-vous ceci en un peu plus petit ? Ma fille a huit ans. – Oui, regardez celui-ci.',
        en: 'Do you have this one a little smaller? My daughter’s eight. – Yes, have a look at this one.',
      },
      why: {
        fr: '« 件 » (jiàn) compte les vêtements : la mère en cherche un à la taille de sa fille, dans un magasin.',
        en: '件 (jiàn) counts clothes: the mother is looking for something in her daughter’s size, in a shop.',
        zh: '说衣服用“件”，她在给女儿买衣服。',
      },
    },
    {
      say: ['王先生，我来介绍一下，这位是马克。', '您好！认识您很高兴。'],
      picture: 'meet',
      meaning: {
        fr: 'Monsieur Wang, permettez-moi de vous présenter Mark. – Bonjour ! Enchanté de faire votre connaissance.',
        en: 'Mr Wang, let me introduce you: this is Mark. – Hello! Pleased to meet you.',
      },
      why: {
        fr: 'On présente quelqu’un, 介绍 (jièshào), et l’autre est enchanté : ils se serrent la main.',
        en: 'Somebody is introduced, 介绍 (jièshào), and the other is pleased to meet him: they shake hands.',
        zh: '两个人第一次认识，要握手。',
      },
    },
    {
      say: ['面包八块，给您一百。', '您有没有十块的？'],
      picture: 'money',
      meaning: {
        fr: 'Le pain fait huit yuans, en voici cent. – Vous n’auriez pas un billet de dix ?',
        en: 'The bread’s eight yuan. Here’s a hundred. – Do you have a ten?',
      },
      why: {
        fr: '« 一百 » (yì bǎi) et « 十块的 » (shí kuài de) sont des billets : on paie, avec de l’argent, 钱 (qián).',
        en: '一百 (yì bǎi) and 十块的 (shí kuài de) are banknotes: somebody is paying, with money, 钱 (qián).',
        zh: '“一百”“十块的”说的都是钱。',
      },
    },
    {
      say: ['小宋今天怎么没来上班？', '他昨天就不舒服，医生让他在家睡两天。'],
      picture: 'ill_in_bed',
      meaning: {
        fr: 'Pourquoi Xiao Song n’est-il pas venu travailler aujourd’hui ? – Il ne se sentait déjà pas bien hier ; le médecin lui a dit de rester deux jours au lit.',
        en: 'Why isn’t Xiao Song at work today? – He was already unwell yesterday. The doctor told him to stay in bed for two days.',
      },
      why: {
        fr: '« 不舒服 » (bù shūfu), ne pas se sentir bien : Xiao Song est malade et reste au lit.',
        en: '不舒服 (bù shūfu) is “unwell”: Xiao Song is ill and has to stay in bed.',
        zh: '小宋不舒服，医生让他在家休息。',
      },
    },
    {
      say: ['您开了一天车，累了吧？', '累啊！今天去机场的人太多，我都没时间吃饭。'],
      picture: 'taxi_driver',
      meaning: {
        fr: 'Vous êtes fatigué, après avoir conduit toute la journée ? – Oh oui ! Il y avait trop de monde pour l’aéroport aujourd’hui, je n’ai même pas eu le temps de manger.',
        en: 'Are you tired after driving all day? – I am! So many people were going to the airport today, I didn’t even have time to eat.',
      },
      why: {
        fr: 'Il conduit toute la journée, 开了一天车 (kāi le yì tiān chē), et mène des gens à l’aéroport : c’est un chauffeur de taxi.',
        en: 'He drives all day, 开了一天车 (kāi le yì tiān chē), and takes people to the airport: a taxi driver.',
        zh: '他开车送很多人去机场，所以是开出租车的。',
      },
    },
    {
      say: ['妈，爸爸怎么还没下班？', '你打开看看，他正在里面说话呢！'],
      picture: 'television',
      meaning: {
        fr: 'Maman, pourquoi papa n’a-t-il pas encore fini son travail ? – Allume et regarde, il est à l’écran, en train de parler !',
        en: 'Mum, why hasn’t Dad finished work yet? – Switch it on and see. He’s talking on it right now!',
      },
      why: {
        fr: 'Ce que l’on allume, 打开 (dǎkāi), pour y voir parler son père, c’est la télévision, 电视 (diànshì) : il y travaille.',
        en: 'What one switches on, 打开 (dǎkāi), to see one’s father talking is the television, 电视 (diànshì): that is where he works.',
        zh: '打开就能看见爸爸在里面说话，那是电视。',
      },
    },
    {
      say: ['太热了，现在能喝吗？', '等一会儿吧，绿茶要慢慢喝。'],
      picture: 'tea',
      meaning: {
        fr: 'C’est trop chaud, peut-on déjà le boire ? – Attends un moment, le thé vert se boit doucement.',
        en: 'It’s too hot. Can we drink it now? – Wait a little. Green tea should be drunk slowly.',
      },
      why: {
        fr: 'La boisson trop chaude est du thé vert : 绿茶 (lǜchá).',
        en: 'The drink that is too hot is green tea: 绿茶 (lǜchá).',
        zh: '他们要喝的是绿茶。',
      },
    },
    {
      say: ['明天公司的人一起吃晚饭，我穿什么去？', '穿那条长的吧，你穿着最漂亮。'],
      picture: 'dress',
      meaning: {
        fr: 'Demain, nous dînons tous ensemble avec les gens du bureau ; que vais-je mettre ? – La longue, c’est celle qui te va le mieux.',
        en: 'Everybody from work is having dinner together tomorrow. What shall I wear? – The long one. You look prettiest in it.',
      },
      why: {
        fr: 'On cherche quoi mettre, 穿什么 (chuān shénme) ; « 条 » (tiáo) se dit aussi des robes, et il n’y a pas d’autre vêtement ici.',
        en: 'The question is what to wear, 穿什么 (chuān shénme); 条 (tiáo) also counts dresses, and there is nothing else to wear here.',
        zh: '“穿那条长的”说的是裙子。',
      },
    },
    {
      say: ['你在几楼上班？', '二十六楼，从上面往下看，车都很小。'],
      picture: 'company',
      meaning: {
        fr: 'À quel étage travailles-tu ? – Au vingt-sixième ; vues d’en haut, les voitures sont toutes petites.',
        en: 'Which floor do you work on? – The twenty-sixth. Seen from up there, the cars are all tiny.',
      },
      why: {
        fr: 'Un lieu de travail, 上班 (shàngbān), de plus de vingt étages : c’est l’immeuble de bureaux.',
        en: 'A place of work, 上班 (shàngbān), more than twenty floors up: the office building.',
        zh: '在二十六楼上班，所以选高高的公司大楼。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: ['小郑，这个月你休息了几天？', '就两天，一天去看病，一天在家洗衣服。', '小郑这个月可能怎么样？'],
      answer: '工作很忙',
      wrong: ['经常去玩', '没去上班'],
      meaning: {
        fr: 'Xiao Zheng, combien de jours de repos as-tu pris ce mois-ci ? – Deux seulement : un pour aller chez le médecin, un pour faire ma lessive. – Comment a probablement été le mois de Xiao Zheng ?',
        en: 'Xiao Zheng, how many days off did you have this month? – Only two: one to see a doctor, and one at home washing clothes. – What has Xiao Zheng’s month probably been like?',
      },
      why: {
        fr: '« 就两天 » (jiù liǎng tiān), deux jours seulement, et pas un pour s’amuser : il a beaucoup travaillé.',
        en: '就两天 (jiù liǎng tiān), “only two days”, and neither of them for fun: there was a lot of work.',
        zh: '一个月就休息了两天，也没去玩，所以工作很忙。',
      },
    },
    {
      say: ['这个包八十块，买两个就是一百五十块。', '好，我要两个，给妹妹一个。', '他要给多少钱？'],
      answer: '一百五十块',
      wrong: ['一百六十块', '八十块'],
      meaning: {
        fr: 'Ce sac coûte quatre-vingts yuans ; pour deux, c’est cent cinquante. – D’accord, j’en prends deux, dont un pour ma petite sœur. – Combien doit-il payer ?',
        en: 'This bag’s eighty yuan. Two are a hundred and fifty. – All right, I’ll take two. One’s for my younger sister. – How much does he have to pay?',
      },
      why: {
        fr: 'Il en prend deux, et deux coûtent 150 yuans : 一百五十块 (yì bǎi wǔshí kuài). Deux fois quatre-vingts feraient 160, mais il y a une remise.',
        en: 'He takes two, and two cost 150 yuan: 一百五十块 (yì bǎi wǔshí kuài). Twice eighty would be 160, but there is a discount.',
        zh: '一个八十块，买两个便宜十块，一共一百五十块。',
      },
    },
    {
      say: [
        '小冯，你怎么不在那家公司工作了？',
        '人很好，钱也不少，就是每天要坐两个小时的车。',
        '小冯为什么不去那儿工作了？',
      ],
      answer: '路太远了',
      wrong: ['钱太少了', '人不太好'],
      meaning: {
        fr: 'Xiao Feng, pourquoi ne travailles-tu plus dans cette entreprise ? – Les gens sont très bien, et c’est bien payé ; seulement, il fallait deux heures de trajet par jour. – Pourquoi Xiao Feng n’y travaille-t-il plus ?',
        en: 'Xiao Feng, why don’t you work for that company any more? – The people are nice, and the money’s not bad. It’s just that it’s two hours on the bus every day. – Why doesn’t Xiao Feng work there any more?',
      },
      why: {
        fr: '« 就是 » (jiù shì) amène le seul défaut : deux heures de trajet, 坐两个小时的车 (zuò liǎng ge xiǎoshí de chē). C’était trop loin.',
        en: '就是 (jiù shì) brings in the only drawback: two hours on the way, 坐两个小时的车 (zuò liǎng ge xiǎoshí de chē). It was too far.',
        zh: '人好，钱也不少，问题是每天坐车要两个小时，太远了。',
      },
    },
    {
      say: ['您好，几位？', '八位，有没有大一点儿的房间？今天还有鱼吗？', '他们可能在哪儿？'],
      answer: '饭馆',
      wrong: ['商场', '车站'],
      meaning: {
        fr: 'Bonjour, combien êtes-vous ? – Huit ; auriez-vous une salle un peu plus grande ? Et reste-t-il du poisson aujourd’hui ? – Où sont-ils probablement ?',
        en: 'Hello, how many of you are there? – Eight. Do you have a bigger room? And is there any fish left today? – Where are they likely to be?',
      },
      why: {
        fr: 'Du poisson, 鱼 (yú), pour huit : on est au restaurant, 饭馆 (fànguǎn). En Chine, on y mange souvent à plusieurs dans une salle à part, 房间 (fángjiān).',
        en: 'Fish, 鱼 (yú), for eight: this is a restaurant, 饭馆 (fànguǎn). In China groups often eat there in a room of their own, 房间 (fángjiān).',
        zh: '八个人要一个房间，还问有没有鱼，是来吃饭的。',
      },
    },
    {
      say: ['小董，新工作忙不忙？', '忙，但是每天都能学到新东西，我不觉得累。', '小董觉得新工作怎么样？'],
      answer: '很不错',
      wrong: ['太累了', '没意思'],
      meaning: {
        fr: 'Xiao Dong, tu es très pris par ton nouveau travail ? – Oui, mais j’apprends quelque chose de nouveau chaque jour, et je ne me sens pas fatigué. – Que pense Xiao Dong de son nouveau travail ?',
        en: 'Xiao Dong, does your new job keep you busy? – Yes, but I learn something new every day, and I don’t feel tired. – What does Xiao Dong think of the new job?',
      },
      why: {
        fr: 'Après « 但是 » (dànshì) vient ce qui compte : apprendre chaque jour, sans se sentir fatigué. Le travail lui plaît, 不错 (búcuò).',
        en: 'After 但是 (dànshì) comes what counts: something new every day, and no feeling of being tired. The job is good, 不错 (búcuò).',
        zh: '虽然忙，但是能学到新东西，也不觉得累，所以工作很不错。',
      },
    },
    {
      say: [
        '您好，这条裤子我丈夫穿着太小了。',
        '没关系，这儿还有大的，也有长的，您看看。',
        '她想要什么样的裤子？',
      ],
      answer: '大一点儿的',
      wrong: ['小一点儿的', '长一点儿的'],
      meaning: {
        fr: 'Bonjour, ce pantalon est trop petit pour mon mari. – Ce n’est rien, nous en avons de plus grands, et de plus longs aussi ; regardez. – Quel pantalon veut-elle ?',
        en: 'Hello, these trousers are too small for my husband. – That’s all right, we have big ones here, and long ones too. Have a look. – What kind of trousers does she want?',
      },
      why: {
        fr: 'Trop petit, 太小了 (tài xiǎo le) : il en faut un plus grand, 大一点儿的 (dà yìdiǎnr de). De la longueur, elle ne dit rien.',
        en: 'They are too small, 太小了 (tài xiǎo le), so she needs bigger ones, 大一点儿的 (dà yìdiǎnr de). She says nothing about the length.',
        zh: '丈夫穿着太小，所以要大一点儿的。',
      },
    },
    {
      say: ['李先生，您喝咖啡还是茶？', '给我一杯水吧，我上午喝了三杯咖啡了。', '李先生现在想喝什么？'],
      answer: '水',
      wrong: ['咖啡', '茶'],
      meaning: {
        fr: 'Monsieur Li, café ou thé ? – Donnez-moi plutôt un verre d’eau, j’ai déjà bu trois cafés ce matin. – Que veut boire M. Li maintenant ?',
        en: 'Mr Li, would you like coffee or tea? – Just give me a glass of water. I’ve had three coffees this morning. – What does Mr Li want to drink now?',
      },
      why: {
        fr: 'Il ne choisit ni l’un ni l’autre et demande un verre d’eau, 一杯水 (yì bēi shuǐ). Les trois cafés, il les a déjà bus.',
        en: 'He takes neither and asks for a glass of water, 一杯水 (yì bēi shuǐ). The three coffees he has already had.',
        zh: '李先生没选咖啡，也没选茶，他想喝水。',
      },
    },
    {
      say: [
        '这个星期六公司有事，大家都要来。',
        '那天我妹妹二十岁了，晚上我能早一点儿走吗？',
        '他星期六晚上想做什么？',
      ],
      answer: '给妹妹过生日',
      wrong: ['在公司做事', '跟朋友去旅游'],
      meaning: {
        fr: 'Ce samedi, il y a à faire au bureau, tout le monde doit venir. – Ce jour-là, ma petite sœur a vingt ans ; pourrais-je partir un peu plus tôt le soir ? – Que veut-il faire samedi soir ?',
        en: 'There’s work to do at the office this Saturday. Everybody has to come. – My younger sister turns twenty that day. Could I leave a bit early in the evening? – What does he want to do on Saturday evening?',
      },
      why: {
        fr: 'Avoir vingt ans ce jour-là, 那天……二十岁了 (nà tiān… èrshí suì le), c’est fêter son anniversaire : 过生日 (guò shēngrì).',
        en: 'To turn twenty that day, 那天……二十岁了 (nà tiān… èrshí suì le), is to have a birthday: 过生日 (guò shēngrì).',
        zh: '妹妹那天二十岁了，就是过生日，他想早一点儿回去。',
      },
    },
    {
      say: [
        '小曹，我们要的是绿茶，你送来的是红茶！',
        '对不起，我看错了，一会儿就回来。',
        '小曹现在可能去做什么？',
      ],
      answer: '拿绿茶',
      wrong: ['喝红茶', '看医生'],
      meaning: {
        fr: 'Xiao Cao, nous avions demandé du thé vert, et tu as apporté du thé noir ! – Pardon, j’ai mal lu, je reviens tout de suite. – Que va probablement faire Xiao Cao maintenant ?',
        en: 'Xiao Cao, we ordered green tea, and you’ve brought black tea! – Sorry, I misread it. I’ll be right back. – What is Xiao Cao probably going to do now?',
      },
      why: {
        fr: '« 看错了 » (kàn cuò le) : Xiao Cao a mal lu et va réparer l’erreur en cherchant le thé vert, 绿茶 (lǜchá).',
        en: '看错了 (kàn cuò le), “misread”: Xiao Cao is going to put it right and fetch the green tea, 绿茶 (lǜchá).',
        zh: '他们要的是绿茶，小曹送错了，所以要回去拿绿茶。',
      },
    },
    {
      say: ['你们公司有多少人？', '去年是三十个，今年来了五个，走了十个。', '公司现在有多少人？'],
      answer: '二十五个',
      wrong: ['三十个', '三十五个'],
      meaning: {
        fr: 'Combien êtes-vous dans votre entreprise ? – Trente l’an dernier ; cette année, cinq sont arrivés et dix sont partis. – Combien y a-t-il de personnes dans l’entreprise maintenant ?',
        en: 'How many people are there in your company? – Thirty last year. This year five came and ten left. – How many people are there in the company now?',
      },
      why: {
        fr: 'Trente, plus les cinq arrivés, 来了五个 (lái le wǔ ge), moins les dix partis, 走了十个 (zǒu le shí ge) : vingt-cinq.',
        en: 'Thirty, and the five who came, 来了五个 (lái le wǔ ge), less the ten who left, 走了十个 (zǒu le shí ge): twenty-five.',
        zh: '三十个人，来了五个，走了十个，现在是二十五个。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '请坐。您叫什么名字？',
        '孙大明，今年二十四岁。',
        '您会说英语吗？',
        '会，我在英国住过三年。',
        '很好。您下周一能来上班吗？',
        '孙大明去那儿做什么？',
      ],
      answer: '找工作',
      wrong: ['学英语', '买机票'],
      meaning: {
        fr: 'Asseyez-vous, je vous prie. Comment vous appelez-vous ? – Sun Daming, j’ai vingt-quatre ans. – Parlez-vous anglais ? – Oui, j’ai vécu trois ans en Angleterre. – Très bien. Pourriez-vous commencer lundi prochain ? – Pourquoi Sun Daming est-il venu là ?',
        en: 'Please sit down. What’s your name? – Sun Daming. I’m twenty-four. – Do you speak English? – Yes, I lived in England for three years. – Very good. Could you start work next Monday? – What has Sun Daming gone there for?',
      },
      why: {
        fr: 'On lui demande pour finir s’il peut venir travailler, 来上班 (lái shàngbān) : c’était un entretien d’embauche. L’anglais, il le parle déjà.',
        en: 'In the end he is asked whether he can come to work, 来上班 (lái shàngbān): it was a job interview. English he can speak already.',
        zh: '最后问他能不能来上班，所以他是去找工作的。',
      },
    },
    {
      say: [
        '您好，我想买花，送给我妈妈。',
        '您看，红色的怎么样？',
        '很漂亮，但是她最喜欢白色。',
        '那这些呢？红的、白的都有。',
        '好，就要这些！',
        '他买了什么样的花？',
      ],
      answer: '有红有白的',
      wrong: ['都是红色的', '都是白色的'],
      meaning: {
        fr: 'Bonjour, je voudrais acheter des fleurs pour ma mère. – Regardez, des rouges, qu’en dites-vous ? – Très jolies, mais elle préfère le blanc. – Et celles-ci ? Il y en a des rouges et des blanches. – Parfait, je prends celles-ci ! – Quelles fleurs a-t-il achetées ?',
        en: 'Hello, I’d like to buy some flowers for my mother. – Have a look. How about red ones? – They’re lovely, but she likes white best. – What about these, then? There are red ones and white ones. – Great, I’ll take these! – What kind of flowers did he buy?',
      },
      why: {
        fr: 'Il prend celles où il y a des deux, 红的、白的都有 (hóng de, bái de dōu yǒu) : « 就要这些 » (jiù yào zhèxiē), je prends celles-ci.',
        en: 'He takes those with both colours, 红的、白的都有 (hóng de, bái de dōu yǒu): 就要这些 (jiù yào zhèxiē), “I’ll take these”.',
        zh: '“就要这些”说的是红的、白的都有的花。',
      },
    },
    {
      say: [
        '我们的菜怎么还没来？',
        '不好意思，今天人太多了。',
        '我们两点要上班，现在都一点半了。',
        '鱼要等二十分钟，面条儿五分钟就好。',
        '那我们吃面条儿吧。',
        '他们为什么吃面条儿？',
      ],
      answer: '时间不多',
      wrong: ['没有鱼了', '不爱吃鱼'],
      meaning: {
        fr: 'Pourquoi nos plats ne sont-ils pas encore arrivés ? – Excusez-nous, il y a trop de monde aujourd’hui. – Nous reprenons le travail à deux heures, et il est déjà une heure et demie. – Le poisson demande vingt minutes ; les nouilles sont prêtes en cinq. – Alors prenons des nouilles. – Pourquoi mangent-ils des nouilles ?',
        en: 'Why hasn’t our food come yet? – I’m sorry, there are too many people today. – We have to be at work at two, and it’s half past one already. – The fish will take twenty minutes. Noodles are ready in five. – Then let’s have noodles. – Why do they have noodles?',
      },
      why: {
        fr: 'Ils reprennent le travail dans une demi-heure, et les nouilles sont prêtes en cinq minutes, 五分钟就好 (wǔ fēnzhōng jiù hǎo). Du poisson, il y en a.',
        en: 'They have to be at work in half an hour, and noodles are ready in five minutes, 五分钟就好 (wǔ fēnzhōng jiù hǎo). There is fish.',
        zh: '他们两点要上班，等鱼太慢，面条儿五分钟就好。',
      },
    },
    {
      say: [
        '喂，小蒋，你在公司吗？',
        '在，怎么了？',
        '我忘了拿电脑，现在已经在火车上了。',
        '那怎么给你送过去呢？',
        '没关系，你打开它，告诉我王先生的电话就可以了。',
        '小蒋要帮他做什么？',
      ],
      answer: '找一个人的电话',
      wrong: ['去车站送电脑', '给王先生买车票'],
      meaning: {
        fr: 'Allô, Xiao Jiang, tu es au bureau ? – Oui, qu’y a-t-il ? – J’ai oublié de prendre mon ordinateur, et je suis déjà dans le train. – Comment te l’apporter, alors ? – Ce n’est pas grave ; ouvre-le et donne-moi le numéro de M. Wang, ça suffira. – Quel service Xiao Jiang doit-il lui rendre ?',
        en: 'Hello, Xiao Jiang, are you at the office? – Yes. What’s up? – I forgot to take my computer, and I’m already on the train. – So how can I get it to you? – Never mind. Just open it and tell me Mr Wang’s number. – What is Xiao Jiang to do for him?',
      },
      why: {
        fr: '« 就可以了 » (jiù kěyǐ le), cela suffit : il n’a besoin que d’un numéro, qui se dit aussi « 电话 » (diànhuà), et non de l’ordinateur.',
        en: '就可以了 (jiù kěyǐ le), “that will do”: all he needs is a phone number, also called 电话 (diànhuà), not the computer itself.',
        zh: '电脑不用送，他只想知道王先生的电话。',
      },
    },
    {
      say: [
        '今天卖得怎么样？',
        '上午卖了六件，下午下雨，没有人来。',
        '昨天呢？',
        '昨天卖了十件。',
        '没关系，明天天晴了，人就多了。',
        '昨天比今天多卖了几件？',
      ],
      answer: '四件',
      wrong: ['六件', '十件'],
      meaning: {
        fr: 'Comment ont marché les ventes aujourd’hui ? – Six pièces ce matin ; cet après-midi il a plu, et personne n’est venu. – Et hier ? – Dix, hier. – Ce n’est rien ; demain il fera beau, et il y aura du monde. – Combien de pièces de plus a-t-on vendues hier ?',
        en: 'How did it sell today? – Six items in the morning. It rained in the afternoon, and nobody came. – And yesterday? – We sold ten yesterday. – Never mind. It’ll be fine tomorrow, and there’ll be more people. – How many more items did they sell yesterday than today?',
      },
      why: {
        fr: 'Hier dix, aujourd’hui six, car l’après-midi personne n’est venu, 没有人来 (méiyǒu rén lái) : quatre de plus.',
        en: 'Ten yesterday and six today, as nobody came in the afternoon, 没有人来 (méiyǒu rén lái): four more.',
        zh: '昨天十件，今天六件，昨天多卖了四件。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '吃的、喝的、洗衣服的，在那儿都能买到。',
      picture: 'supermarket',
      meaning: {
        fr: 'De quoi manger, de quoi boire, de quoi laver le linge : là-bas, on peut tout acheter.',
        en: 'Things to eat, things to drink, things to wash clothes with: you can get them all there.',
      },
      why: {
        fr: 'On y achète de tout, 都能买到 (dōu néng mǎi dào) : le magasin au chariot est un supermarché, 超市 (chāoshì).',
        en: 'One can buy everything there, 都能买到 (dōu néng mǎi dào): the shop with the trolley is a supermarket, 超市 (chāoshì).',
        zh: '吃的、喝的都有的地方是超市，图片上有购物车。',
      },
    },
    {
      read: '每天有四十多个人来找他看病。',
      picture: 'male_doctor',
      meaning: {
        fr: 'Chaque jour, plus de quarante personnes viennent le consulter.',
        en: 'More than forty people come to see him about their health every day.',
      },
      why: {
        fr: '« 看病 » (kànbìng), c’est consulter : celui que l’on vient trouver est médecin.',
        en: '看病 (kànbìng) is to see a doctor: the man whom they come to see is one.',
        zh: '大家找他看病，所以他是医生。',
      },
    },
    {
      read: '今天是他第一天去公司，他穿得很好看。',
      picture: 'work',
      meaning: {
        fr: 'C’est son premier jour au bureau, il s’est bien habillé.',
        en: 'It’s his first day at the company, and he’s nicely dressed.',
      },
      why: {
        fr: '« 公司 » (gōngsī) est l’entreprise : l’homme en costume devant l’immeuble de bureaux.',
        en: '公司 (gōngsī) is a company: the man in a suit beside the office building.',
        zh: '图片上有公司大楼，还有一个穿着西装的男人。',
      },
    },
    {
      read: '这个不能写了，你那儿还有吗？',
      picture: 'pen',
      meaning: {
        fr: 'Celui-ci n’écrit plus, tu en as un autre ?',
        en: 'This one doesn’t write any more. Do you have another?',
      },
      why: {
        fr: 'Ce qui sert à écrire, 写 (xiě), c’est un stylo : 笔 (bǐ).',
        en: 'What one writes with, 写 (xiě), is a pen: 笔 (bǐ).',
        zh: '写字要用笔，这支笔不能写了。',
      },
    },
    {
      read: '爷爷卖水果的时候，它就坐在旁边，见到人就叫。',
      picture: 'dog',
      meaning: {
        fr: 'Quand grand-père vend ses fruits, lui reste assis à côté et aboie dès qu’il voit quelqu’un.',
        en: 'When Grandpa sells fruit, it sits beside him and barks whenever it sees somebody.',
      },
      why: {
        fr: '« 它 » (tā) est un animal, assis là, qui aboie, 叫 (jiào) : le chien.',
        en: '它 (tā) is an animal that sits there and barks, 叫 (jiào): the dog.',
        zh: '坐在爷爷旁边、见到人就叫的，是小狗。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '都八点了，你____还不下班？',
      answer: '为什么',
      meaning: {
        fr: 'Il est déjà huit heures, pourquoi es-tu encore au travail ?',
        en: 'It’s eight already. Why are you still at work?',
      },
      why: {
        fr: '« 为什么 » (wèi shénme), pourquoi, fait de la phrase une question ; les autres mots n’en font pas.',
        en: '为什么 (wèi shénme), “why”, makes the sentence a question; none of the other words does.',
        zh: '句子是问题，问的是原因，所以用“为什么”。',
      },
    },
    {
      read: '不好意思，您要的包子卖____了。',
      answer: '完',
      meaning: {
        fr: 'Désolé, les petits pains farcis que vous vouliez sont épuisés.',
        en: 'Sorry, the steamed buns you wanted are sold out.',
      },
      why: {
        fr: '« 完 » (wán) après le verbe dit qu’il ne reste rien : 卖完了 (mài wán le), tout est vendu.',
        en: '完 (wán) after the verb says that nothing is left: 卖完了 (mài wán le), “sold out”.',
        zh: '都卖出去了，没有了，就是“卖完了”。',
      },
    },
    {
      read: '我哥哥想买的车要二十____块钱。',
      answer: '万',
      meaning: {
        fr: 'La voiture que mon grand frère veut acheter coûte deux cent mille yuans.',
        en: 'The car that my older brother wants to buy costs two hundred thousand yuan.',
      },
      why: {
        fr: '« 万 » (wàn), c’est dix mille. Vingt fois dix mille, 二十万 (èrshí wàn), font deux cent mille : le prix d’une voiture.',
        en: '万 (wàn) is ten thousand. Twenty times that, 二十万 (èrshí wàn), is two hundred thousand: the price of a car.',
        zh: '“二十”后边要用“万”，二十块钱可买不到一辆车。',
      },
    },
    {
      read: '别等我了，我____吃过饭了。',
      answer: '已经',
      meaning: { fr: 'Ne m’attends pas, j’ai déjà mangé.', en: 'Don’t wait for me. I’ve already eaten.' },
      why: {
        fr: '« 已经……了 » (yǐjīng… le) dit que c’est déjà fait, et se place devant le verbe.',
        en: '已经……了 (yǐjīng… le) says that something is already done, and stands before the verb.',
        zh: '饭吃过了，不用等，所以说“已经吃过饭了”。',
      },
    },
    {
      read: '你见到张先生，请____他明天九点来公司。',
      answer: '告诉',
      meaning: {
        fr: 'Si tu vois M. Zhang, dis-lui de venir au bureau demain à neuf heures.',
        en: 'If you see Mr Zhang, please tell him to come to the office at nine tomorrow.',
      },
      why: {
        fr: '« 告诉 » (gàosu), dire à quelqu’un, est suivi de la personne, puis de ce qu’elle doit savoir.',
        en: '告诉 (gàosu), “to tell”, is followed by the person, then by what the person should know.',
        zh: '“告诉”后边是人，再后边是要说的事。',
      },
    },
  ],
  sentence_paraphrase_true_false: [
    {
      read: '我在这家公司工作两年了，没有一天来晚过。',
      claim: '他有时候来得很晚。',
      fits: false,
      meaning: {
        fr: 'Je travaille depuis deux ans dans cette entreprise, et je ne suis pas arrivé un seul jour en retard. – Il arrive parfois tard.',
        en: 'I’ve worked for this company for two years and haven’t come late for a single day. – He sometimes comes late.',
      },
      why: {
        fr: '« 没有一天 » (méiyǒu yì tiān), pas un seul jour : « parfois », 有时候 (yǒushíhou), est donc faux.',
        en: '没有一天 (méiyǒu yì tiān), “not a single day”, rules out “sometimes”, 有时候 (yǒushíhou).',
        zh: '“没有一天来晚过”就是每天都不晚。',
      },
    },
    {
      read: '我很喜欢那条裤子，但是买了它，这个月就没钱吃饭了。',
      claim: '那条裤子很便宜。',
      fits: false,
      meaning: {
        fr: 'J’aime beaucoup ce pantalon, mais si je l’achète, je n’aurai plus de quoi manger ce mois-ci. – Ce pantalon est bon marché.',
        en: 'I like those trousers a lot, but if I buy them, I’ll have no money for food this month. – Those trousers are cheap.',
      },
      why: {
        fr: 'Un pantalon qui ne laisse plus d’argent pour manger, 没钱吃饭 (méi qián chī fàn), est cher : 贵 (guì).',
        en: 'Trousers that leave no money for food, 没钱吃饭 (méi qián chī fàn), are expensive: 贵 (guì).',
        zh: '买了裤子就没钱吃饭，说明裤子很贵。',
      },
    },
    {
      read: '我妻子白天上班，我晚上上班，我们一天就见两个小时。',
      claim: '他和妻子每天在一起的时间很少。',
      fits: true,
      meaning: {
        fr: 'Ma femme travaille le jour, et moi la nuit ; nous ne nous voyons que deux heures par jour. – Sa femme et lui passent peu de temps ensemble chaque jour.',
        en: 'My wife works during the day, and I work at night. We only see each other for two hours a day. – He and his wife have little time together every day.',
      },
      why: {
        fr: '« 就 » (jiù) veut dire ici « seulement » : deux heures par jour, c’est peu, 很少 (hěn shǎo).',
        en: '就 (jiù) means “only” here: two hours a day are very little, 很少 (hěn shǎo).',
        zh: '“就见两个小时”说明在一起的时间很少。',
      },
    },
    {
      read: '今天星期五，明天再上一天班，我就可以休息了。',
      claim: '他星期六要上班。',
      fits: true,
      meaning: {
        fr: 'Nous sommes vendredi ; encore une journée de travail demain, et je pourrai me reposer. – Il travaille samedi.',
        en: 'It’s Friday. One more day of work tomorrow, and I can have a rest. – He works on Saturday.',
      },
      why: {
        fr: 'Demain est un samedi, et il travaille encore un jour : 再上一天班 (zài shàng yì tiān bān). Son repos commence dimanche.',
        en: 'Tomorrow is Saturday, and he works one more day: 再上一天班 (zài shàng yì tiān bān). His rest begins on Sunday.',
        zh: '今天星期五，明天是星期六，他还要上一天班。',
      },
    },
    {
      read: '姐姐的店虽然很小，但是每天能卖出去两百多杯奶茶。',
      claim: '来买奶茶的人不多。',
      fits: false,
      meaning: {
        fr: 'La boutique de ma grande sœur est toute petite, mais elle vend plus de deux cents thés au lait par jour. – Peu de gens viennent acheter du thé au lait.',
        en: 'My older sister’s shop is small, but it sells more than two hundred milk teas every day. – Not many people come to buy milk tea.',
      },
      why: {
        fr: 'Plus de deux cents tasses par jour, 两百多杯 (liǎng bǎi duō bēi), cela fait beaucoup de clients. Ce qui est petit, c’est la boutique.',
        en: 'More than two hundred cups a day, 两百多杯 (liǎng bǎi duō bēi), take a lot of customers. What is small is the shop.',
        zh: '店小，但是每天卖两百多杯，来的人很多。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '你好，我要一杯奶茶。',
      answer: '您是在这儿喝吗？',
      meaning: {
        fr: 'Bonjour, je voudrais un thé au lait. – C’est pour boire ici ?',
        en: 'Hello, I’d like a milk tea. – Is that to drink here?',
      },
      why: {
        fr: 'À qui commande une boisson, on demande s’il la boit sur place : 在这儿喝 (zài zhèr hē).',
        en: 'Somebody who orders a drink is asked whether it is to drink there: 在这儿喝 (zài zhèr hē).',
        zh: '奶茶是喝的，所以问是不是在这儿喝。',
      },
    },
    {
      read: '请问，这个红色的还有吗？',
      answer: '有，就一件了，您快买吧。',
      meaning: {
        fr: 'Excusez-moi, avez-vous encore celui-ci en rouge ? – Oui, mais c’est le dernier, dépêchez-vous.',
        en: 'Excuse me, do you still have this in red? – Yes, but it’s the last one, so be quick.',
      },
      why: {
        fr: '« 有 » (yǒu) répond à « 还有吗 ». « 件 » (jiàn) dit que l’on parle d’un vêtement, et « 就 » qu’il n’en reste qu’un.',
        en: '有 (yǒu) answers 还有吗. 件 (jiàn) tells that they are talking about clothes, and 就 that only one is left.',
        zh: '问“还有吗”，回答“有”，但是只有一件了。',
      },
    },
    {
      read: '你们公司的人都去哪儿了？',
      answer: '中午了，都在楼下吃饭呢。',
      meaning: {
        fr: 'Où sont passés tous tes collègues ? – Il est midi, ils mangent tous en bas.',
        en: 'Where have all the people from your company gone? – It’s noon. They’re all downstairs having lunch.',
      },
      why: {
        fr: '« 去哪儿了 » (qù nǎr le) demande où ils sont partis : en bas, 楼下 (lóuxià).',
        en: '去哪儿了 (qù nǎr le) asks where they have gone: downstairs, 楼下 (lóuxià).',
        zh: '“去哪儿了”问地方，他们都在楼下。',
      },
    },
    {
      read: '小韩，你怎么来得这么早？',
      answer: '昨天的事情还没做完。',
      meaning: {
        fr: 'Xiao Han, pourquoi viens-tu si tôt ? – Je n’ai pas fini ce que j’avais à faire hier.',
        en: 'Xiao Han, why are you here so early? – I haven’t finished yesterday’s work.',
      },
      why: {
        fr: 'Il arrive tôt, 早 (zǎo), parce qu’il lui reste du travail de la veille, 没做完 (méi zuò wán).',
        en: 'The reason for coming early, 早 (zǎo), is work left over from the day before, 没做完 (méi zuò wán).',
        zh: '昨天的事没做完，所以今天来得早。',
      },
    },
    {
      read: '爸爸，你的工作是什么？',
      answer: '教小朋友踢足球。',
      meaning: {
        fr: 'Papa, c’est quoi, ton travail ? – J’apprends aux enfants à jouer au football.',
        en: 'Dad, what’s your job? – I teach children to play football.',
      },
      why: {
        fr: 'Son travail est d’enseigner, 教 (jiāo) : le football, à des enfants.',
        en: 'His job is to teach, 教 (jiāo): football, to children.',
        zh: '孩子问爸爸的工作，爸爸教小朋友踢球。',
      },
    },
    {
      read: '喂，您好，我找张先生。',
      answer: '您打错了，我们这儿是医院。',
      meaning: {
        fr: 'Allô, bonjour, je voudrais parler à M. Zhang. – Vous faites erreur, ici, c’est l’hôpital.',
        en: 'Hello, I’d like to speak to Mr Zhang. – You’ve got the wrong number. This is the hospital.',
      },
      why: {
        fr: '« 喂 » (wèi) ouvre un appel. « 打错了 » (dǎ cuò le) : l’autre s’est trompé de numéro.',
        en: '喂 (wèi) opens a phone call. 打错了 (dǎ cuò le) tells the caller that it is a wrong number.',
        zh: '电话打到了医院，所以说“打错了”。',
      },
    },
    {
      read: '这儿的工作累不累？',
      answer: '白天还可以，晚上人就多了。',
      meaning: {
        fr: 'Le travail est fatigant, ici ? – Dans la journée, ça va ; le soir, il y a plus de monde.',
        en: 'Is the work here tiring? – It’s all right during the day. In the evening there are more people.',
      },
      why: {
        fr: '« 还可以 » (hái kěyǐ), ça va : la journée n’est pas trop fatigante, le soir l’est davantage.',
        en: '还可以 (hái kěyǐ), “it’s all right”: the day isn’t too tiring, the evening is more so.',
        zh: '白天还可以，就是不太累，晚上人多，累一些。',
      },
    },
    {
      read: '这些苹果怎么这么贵？',
      answer: '您吃一块就知道了。',
      meaning: {
        fr: 'Pourquoi ces pommes sont-elles si chères ? – Goûtez-en un morceau, et vous comprendrez.',
        en: 'Why are these apples so expensive? – Have a piece, and you’ll see.',
      },
      why: {
        fr: 'Le marchand répond en faisant goûter : 吃一块 (chī yí kuài), en manger un morceau. « 块 » ne compte pas que l’argent.',
        en: 'The seller answers by offering a taste: 吃一块 (chī yí kuài), “eat a piece”. 块 doesn’t only count money.',
        zh: '卖苹果的人觉得很好吃，吃一块就知道为什么贵。',
      },
    },
    {
      read: '你丈夫也在这儿上班吗？',
      answer: '是啊，我们就是在公司认识的。',
      meaning: {
        fr: 'Ton mari travaille ici aussi ? – Oui, c’est même dans l’entreprise que nous nous sommes rencontrés.',
        en: 'Does your husband work here too? – Yes. It was at the company that we met.',
      },
      why: {
        fr: '« 我们 » (wǒmen), ce sont elle et son mari. « 是……的 » (shì… de) met en avant le lieu de leur rencontre.',
        en: '我们 (wǒmen) are she and her husband. 是……的 (shì… de) brings out where they met.',
        zh: '“我们”是她和丈夫，两个人在公司认识，现在都在这儿上班。',
      },
    },
    {
      read: '谁喝了我的咖啡？',
      answer: '不好意思，我拿错杯子了。',
      meaning: {
        fr: 'Qui a bu mon café ? – Pardon, je me suis trompé de tasse.',
        en: 'Who drank my coffee? – Sorry, I took the wrong cup.',
      },
      why: {
        fr: 'Celui qui s’excuse, 不好意思 (bù hǎoyìsi), est celui qui l’a bu : il a pris la mauvaise tasse, 拿错 (ná cuò).',
        en: 'Whoever says sorry, 不好意思 (bù hǎoyìsi), is the one who drank it: he took the wrong cup, 拿错 (ná cuò).',
        zh: '他拿错了杯子，喝了别人的咖啡。',
      },
    },
  ],
} satisfies Hsk2Paper;

/*
 * Holds the content of one paper as plain data, grouped by type of exercise, with no logic of its
 * own. An entry joins what is heard (`say`) or read (`read`) to its solution: a picture key, a
 * truth value or a text. `meaning` translates the whole exchange into French and English,
 * including a final question, claim or reply after a dash, while `why` gives the reasoning in
 * French, English and Chinese. These parts depend on each other: a change to a sentence, picture
 * or answer has to be carried into both, since the explanations quote words and describe details
 * of the pictures.
 */
import type { Hsk2Paper } from '../paper-format';

/**
 * `satisfies` checks the shape against the type while the export keeps its own inferred type.
 * Where `say` comes with `answer` and `wrong`, its last line is the question, and the two wrong
 * texts must stay wrong: opening at nine with forty minutes left gives 八点二十, and 2,000 being 300
 * cheaper gives 两千三百块. Cloze entries mark the gap with `____` and list no wrong choices; their
 * five answers differ. Entries can also rest on their neighbours: one explanation in
 * `text_image_choice` says that no picture shows fish, so adding such a picture there would make
 * it false.
 */
export default {
  audio_true_false_with_image: [
    {
      say: '门没开，他们可能不在家。',
      picture: 'door',
      fits: true,
      meaning: {
        fr: 'La porte est fermée, ils ne sont peut-être pas chez eux.',
        en: 'The door is shut. They may not be at home.',
      },
      why: {
        fr: '« 门 » (mén) est la porte, et « 没开 » (méi kāi) dit qu’elle n’est pas ouverte. C’est bien une porte fermée que montre l’image.',
        en: '门 (mén) is a door, and 没开 (méi kāi) says that it isn’t open. The picture does show a closed door.',
        zh: '“没开”就是关着，图片上正是一扇关着的门。',
      },
    },
    {
      say: '请往右边走，电影院就在前面。',
      picture: 'left',
      fits: false,
      meaning: {
        fr: 'Allez vers la droite, s’il vous plaît, le cinéma est juste devant.',
        en: 'Please go to the right. The cinema is just ahead.',
      },
      why: {
        fr: '« 往右边 » (wǎng yòubian), c’est vers la droite ; la main de l’image montre la gauche : 左边 (zuǒbian).',
        en: '往右边 (wǎng yòubian) is “to the right”; the hand in the picture points left: 左边 (zuǒbian).',
        zh: '句子说的是右边，图片上的手指着左边。',
      },
    },
    {
      say: '小雪从小就喜欢画画，现在画得非常好。',
      picture: 'draw',
      fits: true,
      meaning: {
        fr: 'Xiaoxue aime peindre depuis toute petite ; maintenant, elle peint très bien.',
        en: 'Xiaoxue has loved painting since she was little, and now she paints very well.',
      },
      why: {
        fr: '« 画画 » (huàhuà), c’est dessiner ou peindre : la femme de l’image tient un pinceau et des couleurs.',
        en: '画画 (huàhuà) is to draw or paint: the woman in the picture is holding a brush and colours.',
        zh: '图片上的人拿着画笔和颜料，正在画画。',
      },
    },
    {
      say: '爷爷和奶奶住在我们楼上，每天都下来吃晚饭。',
      picture: 'grandparents',
      fits: true,
      meaning: {
        fr: 'Mes grands-parents habitent au-dessus de chez nous et descendent dîner tous les jours.',
        en: 'My grandparents live upstairs from us and come down for dinner every day.',
      },
      why: {
        fr: 'Les grands-parents paternels, 爷爷 (yéye) et 奶奶 (nǎinai), sont tous les deux sur l’image.',
        en: 'A father’s parents, 爷爷 (yéye) and 奶奶 (nǎinai), are both in the picture.',
        zh: '图片上有一位爷爷和一位奶奶，和句子说的一样。',
      },
    },
    {
      say: '他没坐地铁，打车去机场了。',
      picture: 'metro',
      fits: false,
      meaning: {
        fr: 'Il n’a pas pris le métro, il est allé à l’aéroport en taxi.',
        en: 'He didn’t take the underground; he went to the airport by taxi.',
      },
      why: {
        fr: 'On entend bien le mot « 地铁 » (dìtiě), le métro, mais après « 没 » (méi) : il ne l’a pas pris. « 打车 » (dǎchē), c’est prendre un taxi.',
        en: 'The word 地铁 (dìtiě), “underground”, is heard, but after 没 (méi): he didn’t take it. 打车 (dǎchē) is to take a taxi.',
        zh: '“没坐地铁”就是没有坐，他是打车去的，图片上却是地铁。',
      },
    },
    {
      say: '天晴了，你们快出来玩吧！',
      picture: 'rain',
      fits: false,
      meaning: {
        fr: 'Le temps s’est éclairci, venez vite jouer dehors !',
        en: 'It’s cleared up. Hurry, come out and play!',
      },
      why: {
        fr: '« 晴 » (qíng) se dit d’un ciel dégagé, et « 了 » que cela vient de changer. Sur l’image, il pleut : 下雨 (xià yǔ).',
        en: '晴 (qíng) is said of a clear sky, and 了 that this is new. In the picture it is raining: 下雨 (xià yǔ).',
        zh: '“天晴了”说明现在是好天气，图片上还在下雨。',
      },
    },
    {
      say: '妈妈生日那天，爸爸送了她很多花。',
      picture: 'give_flowers',
      fits: true,
      meaning: {
        fr: 'Le jour de l’anniversaire de maman, papa lui a offert beaucoup de fleurs.',
        en: 'On Mum’s birthday, Dad gave her lots of flowers.',
      },
      why: {
        fr: '« 送 » (sòng), c’est offrir, et « 花 » (huā), des fleurs. L’image montre un bouquet entre un homme et une femme.',
        en: '送 (sòng) is to give as a present, and 花 (huā) are flowers. The picture shows a bouquet between a man and a woman.',
        zh: '图片上的男人给女人送花，和句子的意思一样。',
      },
    },
    {
      say: '我给大家介绍一下，这位是新来的李医生。',
      picture: 'teacher',
      fits: false,
      meaning: {
        fr: 'Je vous présente le docteur Li, qui vient d’arriver.',
        en: 'Let me introduce Dr Li, who has just joined us.',
      },
      why: {
        fr: 'On présente un médecin : 医生 (yīshēng). La femme devant le tableau est professeur : 老师 (lǎoshī).',
        en: 'A doctor is being introduced: 医生 (yīshēng). The woman in front of the board is a teacher: 老师 (lǎoshī).',
        zh: '介绍的是医生，图片上站在黑板前面的是老师。',
      },
    },
    {
      say: '等一下，我的手表忘在洗手间了。',
      picture: 'phone',
      fits: false,
      meaning: {
        fr: 'Attends, j’ai oublié ma montre aux toilettes.',
        en: 'Wait a moment, I’ve left my watch in the toilet.',
      },
      why: {
        fr: '« 手表 » (shǒubiǎo), la « montre de main », se porte au poignet. Le téléphone de l’image est aussi un objet « de main », mais une « machine » : 手机 (shǒujī).',
        en: '手表 (shǒubiǎo), a “hand watch”, is worn on the wrist. The phone in the picture is a “hand” thing too, but a “machine”: 手机 (shǒujī).',
        zh: '“手表”和“手机”第一个字一样，图片上的是手机。',
      },
    },
    {
      say: '楼下有只猫，每天都来我家门口等着吃东西。',
      picture: 'cat',
      fits: true,
      meaning: {
        fr: 'En bas, il y a un chat qui vient tous les jours attendre à manger devant ma porte.',
        en: 'There’s a cat downstairs that comes to my door every day and waits for food.',
      },
      why: {
        fr: 'L’animal qui attend devant la porte est un chat : 猫 (māo). « 只 » (zhī) compte les animaux.',
        en: 'The animal waiting at the door is a cat: 猫 (māo). 只 (zhī) counts animals.',
        zh: '每天来门口等吃的是一只猫，图片上也是猫。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['您好，我头疼，吃什么好得快？', '吃这个吧，一天三次，吃完饭再吃。'],
      picture: 'chemist',
      meaning: {
        fr: 'Bonjour, j’ai mal à la tête ; qu’est-ce qui me guérirait vite ? – Prenez ceci, trois fois par jour, après les repas.',
        en: 'Hello, I have a headache. What will make it better quickly? – Take this, three times a day, after meals.',
      },
      why: {
        fr: 'Contre un mal de tête, 头疼 (tóu téng), ce que l’on « mange » trois fois par jour est un médicament, 药 (yào) : la scène est à la pharmacie, 药店 (yàodiàn).',
        en: 'What one “eats” three times a day against a headache, 头疼 (tóu téng), is medicine, 药 (yào): this is a chemist’s, 药店 (yàodiàn).',
        zh: '头疼、一天吃三次，说的都是药，所以他们在药店。',
      },
    },
    {
      say: ['东西这么多，我帮你拿上去吧。', '谢谢！今天商场里的衣服太便宜了。'],
      picture: 'shopping',
      meaning: {
        fr: 'Que de choses ! Je t’aide à les monter. – Merci ! Les vêtements étaient si bon marché au centre commercial aujourd’hui.',
        en: 'So many things! Let me help you carry them up. – Thanks! The clothes at the shopping centre were so cheap today.',
      },
      why: {
        fr: 'Elle revient chargée du centre commercial, 商场 (shāngchǎng) : c’est la femme aux sacs. « 拿上去 » (ná shàngqù), c’est monter quelque chose.',
        en: 'She comes back from the shopping centre, 商场 (shāngchǎng), with her hands full: the woman with the bags. 拿上去 (ná shàngqù) is to carry something up.',
        zh: '她在商场买了很多东西，图片上的人拿着几个购物袋。',
      },
    },
    {
      say: ['你家今天人真多，有什么好事吗？', '我奶奶今天八十岁了！'],
      picture: 'birthday',
      meaning: {
        fr: 'Que de monde chez toi aujourd’hui ! Il y a une bonne nouvelle ? – Ma grand-mère a quatre-vingts ans aujourd’hui !',
        en: 'What a lot of people at your place today! Is there some good news? – My grandmother is eighty today!',
      },
      why: {
        fr: 'Avoir quatre-vingts ans aujourd’hui, 今天八十岁了 (jīntiān bāshí suì le), c’est fêter son anniversaire : l’image du gâteau.',
        en: 'To be eighty today, 今天八十岁了 (jīntiān bāshí suì le), is to have a birthday: the picture of the cake.',
        zh: '“今天八十岁了”就是今天过生日，所以选生日蛋糕。',
      },
    },
    {
      say: ['您看，这间怎么样？', '不错，有床，也有桌子和椅子。'],
      picture: 'room',
      meaning: {
        fr: 'Regardez, que pensez-vous de celle-ci ? – Pas mal ; il y a un lit, une table et une chaise.',
        en: 'Have a look. What do you think of this one? – Not bad. It has a bed, and a table and chair too.',
      },
      why: {
        fr: '« 间 » (jiān) compte les pièces : on visite une chambre avec un lit, 床 (chuáng), une table et une chaise.',
        en: '间 (jiān) counts rooms: they are looking at one with a bed, 床 (chuáng), a table and a chair.',
        zh: '说房间用“间”，里面的床、桌子和椅子图片上都有。',
      },
    },
    {
      say: ['你在哪儿呢？我等了半个小时了。', '对不起，我走错路了，现在在北京大学门口。'],
      picture: 'university',
      meaning: {
        fr: 'Où es-tu ? J’attends depuis une demi-heure. – Pardon, je me suis trompé de chemin ; je suis devant l’université de Pékin.',
        en: 'Where are you? I’ve been waiting for half an hour. – Sorry, I went the wrong way. I’m at the gate of Peking University.',
      },
      why: {
        fr: '« 走错路 » (zǒu cuò lù), c’est se tromper de chemin. Il se retrouve devant une université : 大学 (dàxué).',
        en: '走错路 (zǒu cuò lù) is to take the wrong way. It has led him to a university: 大学 (dàxué).',
        zh: '他走错了路，现在在北京大学的门口。',
      },
    },
    {
      say: ['门口的东西是谁的？那么大！', '我爸爸的，他明天要出国工作。'],
      picture: 'luggage',
      meaning: {
        fr: 'C’est à qui, ce qu’il y a devant la porte ? C’est énorme ! – À mon père ; il part travailler à l’étranger demain.',
        en: 'Whose is that by the door? It’s so big! – My father’s. He’s going abroad to work tomorrow.',
      },
      why: {
        fr: 'Qui part à l’étranger, 出国 (chūguó), prépare sa valise : c’est elle qui attend devant la porte.',
        en: 'Somebody who is going abroad, 出国 (chūguó), packs a suitcase: that is what stands by the door.',
        zh: '爸爸明天出国，放在门口的大东西是他的行李。',
      },
    },
    {
      say: ['你每天坐地铁上班吗？', '不坐，从家里到公司，十分钟就走到了。'],
      picture: 'walk',
      meaning: {
        fr: 'Tu prends le métro tous les jours pour aller travailler ? – Non ; de chez moi au bureau, j’y suis en dix minutes à pied.',
        en: 'Do you take the underground to work every day? – No. From home to the office it’s only ten minutes on foot.',
      },
      why: {
        fr: 'La réponse écarte le métro, 不坐 (bú zuò) ; « 走到 » (zǒu dào), c’est arriver à pied.',
        en: 'The reply rules out the underground, 不坐 (bú zuò); 走到 (zǒu dào) is to get there on foot.',
        zh: '他不坐地铁，走十分钟就到公司了。',
      },
    },
    {
      say: ['妈妈，它怎么还不飞？', '它太小了，过几天就会了。'],
      picture: 'bird',
      meaning: {
        fr: 'Maman, pourquoi est-ce qu’il ne vole pas encore ? – Il est trop petit ; dans quelques jours, il saura.',
        en: 'Mum, why isn’t it flying yet? – It’s too little. It’ll know how in a few days.',
      },
      why: {
        fr: 'Ce qui apprendra à voler, 飞 (fēi), dans quelques jours est un petit oiseau. « 会 » (huì) se dit de ce que l’on a appris à faire.',
        en: 'What will learn to fly, 飞 (fēi), in a few days is a little bird. 会 (huì) is said of what one has learnt to do.',
        zh: '现在还小，过几天就会飞的，是小鸟。',
      },
    },
    {
      say: ['这个菜真好吃！你在哪儿学的？', '我在酒店工作过，每天要做一百多个菜。'],
      picture: 'cook',
      meaning: {
        fr: 'Ce plat est délicieux ! Où as-tu appris ? – J’ai travaillé dans un hôtel ; je préparais plus de cent plats par jour.',
        en: 'This dish is delicious! Where did you learn? – I used to work in a hotel. I had to make more than a hundred dishes a day.',
      },
      why: {
        fr: '« 做菜 » (zuò cài), c’est faire la cuisine. « 过 » (guo) après « 工作 » parle d’une expérience passée : il était cuisinier dans un hôtel.',
        en: '做菜 (zuò cài) is to cook. 过 (guo) after 工作 tells of something in the past: he was a cook in a hotel.',
        zh: '他以前在酒店做菜，所以选厨师那张图片。',
      },
    },
    {
      say: ['我能进去吗？', '等一下，我妹妹在里面洗手呢。'],
      picture: 'toilets',
      meaning: {
        fr: 'Je peux entrer ? – Attends un instant, ma petite sœur s’y lave les mains.',
        en: 'Can I go in? – Wait a moment, my younger sister is washing her hands in there.',
      },
      why: {
        fr: 'L’endroit où l’on se lave les mains, 洗手 (xǐ shǒu), ce sont les toilettes : 洗手间 (xǐshǒujiān).',
        en: 'The place where people wash their hands, 洗手 (xǐ shǒu), is the toilet: 洗手间 (xǐshǒujiān).',
        zh: '妹妹在里面洗手，他想进去的地方是洗手间。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: ['小林，你家在几楼？', '六楼，我爷爷奶奶住在我们下面。', '小林的爷爷奶奶可能住几楼？'],
      answer: '五楼',
      wrong: ['六楼', '七楼'],
      meaning: {
        fr: 'Xiao Lin, à quel étage habites-tu ? – Au sixième ; mes grands-parents habitent en dessous de nous. – À quel étage habitent probablement les grands-parents de Xiao Lin ?',
        en: 'Xiao Lin, which floor do you live on? – The sixth. My grandparents live below us. – Which floor do Xiao Lin’s grandparents probably live on?',
      },
      why: {
        fr: '« 下面 » (xiàmiàn), en dessous : au 五楼 (wǔ lóu), juste sous le 六楼. En Chine, le rez-de-chaussée compte déjà pour un.',
        en: '下面 (xiàmiàn) is “below”: on 五楼 (wǔ lóu), just under 六楼. In China the ground floor already counts as one.',
        zh: '小林住六楼，爷爷奶奶住在下面，所以可能住五楼。',
      },
    },
    {
      say: ['小陈，这么晚了，你怎么还在洗衣服？', '白天要上班，就晚上有时间。', '小陈为什么晚上洗衣服？'],
      answer: '白天太忙',
      wrong: ['晚上便宜', '衣服太多'],
      meaning: {
        fr: 'Xiao Chen, il est si tard, pourquoi laves-tu encore du linge ? – La journée, je travaille ; je n’ai que le soir. – Pourquoi Xiao Chen lave-t-il son linge le soir ?',
        en: 'Xiao Chen, it’s so late. Why are you still washing clothes? – I work during the day. I only have time in the evening. – Why does Xiao Chen wash clothes in the evening?',
      },
      why: {
        fr: 'La journée est prise par le travail : 白天要上班 (báitiān yào shàngbān). « 就 » (jiù) veut dire ici « seulement » : il ne reste que le soir.',
        en: 'The day is taken up by work: 白天要上班 (báitiān yào shàngbān). 就 (jiù) means “only” here: there is just the evening left.',
        zh: '小陈白天上班，没有时间，晚上才能洗衣服。',
      },
    },
    {
      say: [
        '李女士，你们家是五口人吧？',
        '对，但是大儿子在上海上大学，女儿也出国了。',
        '现在几个人住在李女士家？',
      ],
      answer: '三个',
      wrong: ['四个', '五个'],
      meaning: {
        fr: 'Madame Li, vous êtes cinq dans la famille, n’est-ce pas ? – Oui, mais l’aîné étudie à Shanghai, et ma fille est partie à l’étranger elle aussi. – Combien de personnes vivent maintenant chez madame Li ?',
        en: 'Mrs Li, there are five of you in the family, aren’t there? – Yes, but my eldest son is at university in Shanghai, and my daughter has gone abroad too. – How many people live at Mrs Li’s now?',
      },
      why: {
        fr: 'Sur cinq personnes, le fils aîné et la fille sont partis : il en reste trois. « 也 » (yě) rappelle qu’ils sont deux à ne plus être là.',
        en: 'Of five people, the eldest son and the daughter have left, so three remain. 也 (yě), “too”, shows that two of them are away.',
        zh: '五口人里，大儿子和女儿都不在家，还有三个人。',
      },
    },
    {
      say: [
        '张老师，您也住在这个楼里啊！',
        '是啊，我住三楼。明天的考试你准备好了吗？',
        '跟张老师说话的可能是谁？',
      ],
      answer: '学生',
      wrong: ['妻子', '医生'],
      meaning: {
        fr: 'Professeur Zhang, vous habitez aussi dans cet immeuble ! – Eh oui, au troisième, comme on dit ici. Et pour l’examen de demain, tout est prêt ? – Qui parle probablement avec le professeur Zhang ?',
        en: 'Teacher Zhang, so you live in this building too! – Yes, on the third floor, as they say here. Are you ready for tomorrow’s exam? – Who is probably speaking with Teacher Zhang?',
      },
      why: {
        fr: 'Un professeur demande si l’examen, 考试 (kǎoshì), est préparé : il parle à un élève, 学生 (xuéshēng).',
        en: 'A teacher asks whether the other is ready for an exam, 考试 (kǎoshì), so it is a pupil, 学生 (xuéshēng).',
        zh: '老师问考试准备好了没有，所以说话的人可能是学生。',
      },
    },
    {
      say: [
        '小吴，你住得离车站这么近，真好！',
        '上班很快，但是晚上外面车太多，我经常睡得不好。',
        '小吴晚上为什么睡得不好？',
      ],
      answer: '车太多了',
      wrong: ['工作太累', '房间太热'],
      meaning: {
        fr: 'Xiao Wu, tu habites si près de la gare, quelle chance ! – Je suis vite au travail, mais le soir, il y a trop de voitures dehors ; je dors souvent mal. – Pourquoi Xiao Wu dort-il mal la nuit ?',
        en: 'Xiao Wu, you live so close to the station. How nice! – I get to work quickly, but at night there are too many cars outside, and I often sleep badly. – Why does Xiao Wu sleep badly at night?',
      },
      why: {
        fr: 'Après « 但是 » (dànshì), mais, vient l’inconvénient : trop de voitures dehors le soir, 车太多 (chē tài duō). Le travail n’y est pour rien : le trajet est court.',
        en: 'After 但是 (dànshì), “but”, comes the drawback: too many cars outside at night, 车太多 (chē tài duō). Work isn’t the trouble; it is quickly reached.',
        zh: '“但是”后边说了问题：晚上外面的车太多。',
      },
    },
    {
      say: ['喂，我到你家楼下了，买的水果太多，拿着真累！', '你等一下，我让弟弟下去。', '弟弟下去做什么？'],
      answer: '帮忙拿东西',
      wrong: ['出去买水果', '跟朋友去玩'],
      meaning: {
        fr: 'Allô, je suis en bas de chez toi ; j’ai acheté trop de fruits, c’est lourd à porter ! – Attends un instant, je dis à mon petit frère de descendre. – Que va faire le petit frère en bas ?',
        en: 'Hello, I’m downstairs at your place. I’ve bought too much fruit, and it’s tiring to carry! – Wait a moment, I’ll tell my younger brother to go down. – What is the younger brother going down for?',
      },
      why: {
        fr: 'L’ami est fatigué de porter ses fruits, 拿着真累 (ná zhe zhēn lèi). Les fruits sont déjà achetés : le frère descend pour aider, 帮忙 (bāngmáng).',
        en: 'The friend is tired from carrying the fruit, 拿着真累 (ná zhe zhēn lèi). It has been bought already: the brother goes down to help, 帮忙 (bāngmáng).',
        zh: '朋友拿着很多水果，很累，所以弟弟下去帮忙。水果已经买好了。',
      },
    },
    {
      say: ['楼下的超市几点开门？', '九点，还有四十分钟呢。', '现在几点？'],
      answer: '八点二十',
      wrong: ['八点四十', '九点四十'],
      meaning: {
        fr: 'À quelle heure ouvre le supermarché d’en bas ? – À neuf heures ; il reste encore quarante minutes. – Quelle heure est-il ?',
        en: 'What time does the supermarket downstairs open? – Nine. There are still forty minutes to go. – What time is it now?',
      },
      why: {
        fr: '« 还有四十分钟 » (hái yǒu sìshí fēnzhōng) : il reste quarante minutes avant neuf heures ; il est donc 8 h 20.',
        en: '还有四十分钟 (hái yǒu sìshí fēnzhōng) says that forty minutes are left until nine, so it is twenty past eight.',
        zh: '超市九点开门，还要等四十分钟，所以现在是八点二十。',
      },
    },
    {
      say: ['请问，看眼睛在几楼？', '二楼，从这儿上去，右边第二个门。', '他们可能在哪儿？'],
      answer: '医院',
      wrong: ['酒店', '学校'],
      meaning: {
        fr: 'Excusez-moi, à quel étage examine-t-on les yeux ? – Au premier ; montez par ici, c’est la deuxième porte à droite. – Où sont-ils probablement ?',
        en: 'Excuse me, which floor is it for eyes? – The first. Go up here; it’s the second door on the right. – Where are they likely to be?',
      },
      why: {
        fr: '« 看眼睛 » (kàn yǎnjing), c’est faire examiner ses yeux, comme « 看病 » (kànbìng), consulter : on est à l’hôpital, 医院 (yīyuàn).',
        en: '看眼睛 (kàn yǎnjing) is to have one’s eyes looked at, like 看病 (kànbìng), to see a doctor: this is a hospital, 医院 (yīyuàn).',
        zh: '“看眼睛”是请医生看眼睛的病，所以他们在医院。',
      },
    },
    {
      say: [
        '小赵，楼下新开的那家饭馆怎么样？',
        '菜好吃，也不贵，就是里面太热了。',
        '小赵觉得那家饭馆有什么问题？',
      ],
      answer: '房间很热',
      wrong: ['菜不好吃', '东西很贵'],
      meaning: {
        fr: 'Xiao Zhao, comment est le nouveau restaurant d’en bas ? – C’est bon, et pas cher ; seulement, il y fait trop chaud. – Quel est le problème de ce restaurant, selon Xiao Zhao ?',
        en: 'Xiao Zhao, what’s the new restaurant downstairs like? – The food’s good and not expensive. It’s just too hot inside. – What is wrong with that restaurant, according to Xiao Zhao?',
      },
      why: {
        fr: '« 就是 » (jiù shì) introduit ici le seul défaut : il fait trop chaud à l’intérieur, 里面太热 (lǐmiàn tài rè). La cuisine est bonne et les prix aussi.',
        en: '就是 (jiù shì), “it’s just that”, brings in the only fault: it is too hot inside, 里面太热 (lǐmiàn tài rè). The food and the prices are fine.',
        zh: '“就是”后边说的是问题：里面太热。菜好吃，也不贵。',
      },
    },
    {
      say: [
        '奶奶，我们家的电视呢？',
        '在你爷爷房间里。他病了，不能出门，一个人没意思。',
        '电视为什么在爷爷的房间里？',
      ],
      answer: '想让他高兴',
      wrong: ['他房间最大', '电视太贵了'],
      meaning: {
        fr: 'Grand-mère, où est notre télévision ? – Dans la chambre de ton grand-père. Il est malade, il ne peut pas sortir, et tout seul il s’ennuie. – Pourquoi la télévision est-elle dans la chambre du grand-père ?',
        en: 'Grandma, where’s our television? – In your grandpa’s room. He’s ill and can’t go out, and it’s boring all alone. – Why is the television in Grandpa’s room?',
      },
      why: {
        fr: '« 没意思 » (méi yìsi) : malade et seul, le grand-père s’ennuie. La télévision est là pour l’égayer, 让他高兴 (ràng tā gāoxìng).',
        en: '没意思 (méi yìsi), “boring”: ill and alone, Grandpa has nothing to do. The television is there to cheer him up, 让他高兴 (ràng tā gāoxìng).',
        zh: '爷爷病了，一个人没意思，看看电视会高兴一点儿。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '您好，我想看看房间。',
        '好，二楼和四楼都有一间。',
        '哪间便宜？',
        '四楼的，一个月两千，比二楼的便宜三百。',
        '二楼的房间一个月多少钱？',
      ],
      answer: '两千三百块',
      wrong: ['两千块', '一千七百块'],
      meaning: {
        fr: 'Bonjour, je voudrais voir les chambres. – Bien, il y en a une au deuxième étage et une au quatrième (en Chine, le rez-de-chaussée compte pour un). – Laquelle est la moins chère ? – Celle du quatrième : deux mille yuans par mois, trois cents de moins que celle du deuxième. – Combien coûte par mois la chambre du deuxième étage ?',
        en: 'Hello, I’d like to see the rooms. – All right. There’s one on the second floor and one on the fourth (in China the ground floor counts as one). – Which is cheaper? – The one on the fourth. It’s two thousand a month, three hundred less than the one on the second. – How much is the room on the second floor a month?',
      },
      why: {
        fr: '« 比二楼的便宜三百 » (bǐ èr lóu de piányi sān bǎi) : celle à deux mille coûte trois cents de moins que l’autre. L’autre est donc à 2 300 yuans.',
        en: '比二楼的便宜三百 (bǐ èr lóu de piányi sān bǎi): the one for two thousand is three hundred cheaper than the other. So the other is 2,300 yuan.',
        zh: '四楼的两千，比二楼的便宜三百，所以二楼的是两千三百块。',
      },
    },
    {
      say: [
        '您好，您看见过一只小白猫吗？',
        '是头上有点儿黑的那只吗？',
        '对，就是它！它昨天晚上没回家。',
        '它在我家呢，我女儿给了它一条大鱼。',
        '那它可能不想回来了！',
        '小猫昨天晚上为什么没回家？',
      ],
      answer: '有人给它鱼吃',
      wrong: ['它不记得路了', '它在医院看病'],
      meaning: {
        fr: 'Bonjour, auriez-vous vu un petit chat blanc ? – Celui qui a un peu de noir sur la tête ? – Oui, c’est lui ! Il n’est pas rentré hier soir. – Il est chez moi ; ma fille lui a donné un gros poisson. – Alors il n’a peut-être plus envie de revenir ! – Pourquoi le petit chat n’est-il pas rentré hier soir ?',
        en: 'Hello, have you seen a little white cat? – The one with a bit of black on its head? – Yes, that’s the one! It didn’t come home last night. – It’s at my place. My daughter gave it a big fish. – Then it may not want to come back! – Why didn’t the little cat come home last night?',
      },
      why: {
        fr: 'Le chat est chez la voisine, où on l’a régalé d’un gros poisson, 一条大鱼 (yì tiáo dà yú) : il n’est ni perdu ni malade.',
        en: 'The cat is at a neighbour’s, where it was treated to a big fish, 一条大鱼 (yì tiáo dà yú): it is neither lost nor ill.',
        zh: '小猫在别人家吃到了一条大鱼，所以没回家。',
      },
    },
    {
      say: [
        '楼上每天晚上都有人在跑，我听得头疼。',
        '你上去问过吗？',
        '问过。他们家的女儿在学跳舞，白天要上学。',
        '那你怎么说的？',
        '我说没关系，但是别太晚。',
        '楼上的女孩儿晚上在做什么？',
      ],
      answer: '跳舞',
      wrong: ['跑步', '唱歌'],
      meaning: {
        fr: 'Tous les soirs, quelqu’un court à l’étage au-dessus ; j’en ai mal à la tête. – Tu es monté demander ? – Oui. Leur fille apprend à danser, et dans la journée elle va à l’école. – Et qu’as-tu dit ? – Que ce n’était pas grave, mais pas trop tard. – Que fait le soir la fille des voisins du dessus ?',
        en: 'Somebody runs about upstairs every evening. Hearing it gives me a headache. – Have you been up to ask? – Yes. Their daughter is learning to dance, and she’s at school during the day. – So what did you say? – I said it didn’t matter, but not too late. – What does the girl upstairs do in the evening?',
      },
      why: {
        fr: 'On croyait entendre courir, 跑 (pǎo) ; en réalité, la fille apprend à danser : 学跳舞 (xué tiàowǔ).',
        en: 'It sounded like running, 跑 (pǎo); in fact the daughter is learning to dance: 学跳舞 (xué tiàowǔ).',
        zh: '听起来像有人在跑，其实是他们家的女儿在学跳舞。',
      },
    },
    {
      say: [
        '小孙，今天晚上到我家看球吧！',
        '你妻子呢？',
        '她也爱看，现在出去买喝的了。',
        '好，那我买点儿水果。几点开始？',
        '七点半，你早一点儿来。',
        '晚上几个人一起看球？',
      ],
      answer: '三个',
      wrong: ['两个', '四个'],
      meaning: {
        fr: 'Xiao Sun, viens voir le match chez moi ce soir ! – Et ta femme ? – Elle aime ça aussi ; elle est sortie acheter à boire. – D’accord, alors j’apporte des fruits. Ça commence à quelle heure ? – À sept heures et demie ; viens un peu avant. – Combien de personnes regarderont le match ce soir ?',
        en: 'Xiao Sun, come and watch the match at my place tonight! – What about your wife? – She loves it too. She’s out buying drinks. – All right, then I’ll buy some fruit. When does it start? – Half past seven. Come a bit earlier. – How many people will watch the match tonight?',
      },
      why: {
        fr: '« 她也爱看 » (tā yě ài kàn) : sa femme aime regarder aussi. Avec Xiao Sun et celui qui l’invite, ils seront trois.',
        en: '她也爱看 (tā yě ài kàn): his wife loves watching too. With Xiao Sun and the man who invites him, that makes three.',
        zh: '说话的人、他的妻子和小孙，一共三个人。',
      },
    },
    {
      say: [
        '王爷爷，天都黑了，您去哪儿？',
        '去车站，我儿子今天从国外回来。',
        '他几点到？',
        '八点十分，现在都七点了吧？',
        '还早呢，走过去就五分钟。您喝杯茶再去吧。',
        '王爷爷去车站做什么？',
      ],
      answer: '等儿子回来',
      wrong: ['坐车去国外', '送儿子出国'],
      meaning: {
        fr: 'Grand-père Wang, il fait déjà nuit, où allez-vous ? – À la gare ; mon fils rentre de l’étranger aujourd’hui. – À quelle heure arrive-t-il ? – À huit heures dix ; il doit être déjà sept heures, non ? – C’est encore tôt, c’est à cinq minutes à pied. Prenez donc une tasse de thé avant d’y aller. – Que va faire grand-père Wang à la gare ?',
        en: 'Grandpa Wang, it’s dark already. Where are you going? – To the station. My son’s coming back from abroad today. – What time does he arrive? – Ten past eight. It must be seven already, mustn’t it? – It’s still early, and only five minutes on foot. Have a cup of tea before you go. – What is Grandpa Wang going to the station for?',
      },
      why: {
        fr: 'Son fils revient de l’étranger, 从国外回来 (cóng guówài huílái) : il va l’attendre. « 送 » (sòng) se dirait de quelqu’un qui part.',
        en: 'His son is coming back from abroad, 从国外回来 (cóng guówài huílái), so he is going to meet him. 送 (sòng), “see off”, is for somebody who leaves.',
        zh: '儿子今天从国外回来，王爷爷去车站等他，不是送他走。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '虽然外面很冷，但是孩子们一看见雪就都跑出去了。',
      picture: 'play_in_snow',
      meaning: {
        fr: 'Il fait très froid dehors, mais dès que les enfants ont vu la neige, ils sont tous sortis en courant.',
        en: 'Although it’s very cold outside, the children all ran out as soon as they saw the snow.',
      },
      why: {
        fr: 'Les enfants sortent pour la neige, 雪 (xuě) : l’image de l’enfant et du bonhomme de neige. « 一……就…… » (yī… jiù…) dit qu’ils n’ont pas attendu.',
        en: 'The children run out for the snow, 雪 (xuě): the picture of the child with the snowman. 一……就…… (yī… jiù…) says that they didn’t wait.',
        zh: '孩子们看见雪就跑出去玩了，图片上的孩子旁边有雪人。',
      },
    },
    {
      read: '过年了，我们家门口也是红红的。',
      picture: 'new_year',
      meaning: {
        fr: 'C’est le Nouvel An ; devant chez nous aussi, tout est rouge.',
        en: 'It’s New Year, and our front door is all red too.',
      },
      why: {
        fr: '« 过年 » (guònián), c’est fêter le Nouvel An, avec ses lanternes et ses pétards rouges.',
        en: '过年 (guònián) is to celebrate New Year, with its red lanterns and firecrackers.',
        zh: '过年的时候，门口常常挂红灯笼，图片上就有一个。',
      },
    },
    {
      read: '天黑了，他走得很快，家里的晚饭可能已经做好了。',
      picture: 'go_home',
      meaning: {
        fr: 'La nuit est tombée, il marche vite ; à la maison, le dîner est peut-être déjà prêt.',
        en: 'It’s dark, and he’s walking fast. At home, dinner may be ready already.',
      },
      why: {
        fr: 'Il marche vite, 走得很快 (zǒu de hěn kuài), car le dîner l’attend chez lui : l’homme qui marche et la maison.',
        en: 'He is walking fast, 走得很快 (zǒu de hěn kuài), as dinner is waiting at home: the man walking and the house.',
        zh: '他走得很快，是想回家吃饭，图片上有一个走路的人和一座房子。',
      },
    },
    {
      read: '这些都洗好了，你拿去做吧。我们中午吃鱼，再吃点儿菜。',
      picture: 'vegetables',
      meaning: {
        fr: 'Tout ceci est lavé, tu peux le préparer. À midi, nous mangeons du poisson, avec quelques légumes.',
        en: 'These are all washed; go ahead and cook them. We’re having fish at noon, and some vegetables.',
      },
      why: {
        fr: 'Ce qui est lavé, 洗好了 (xǐ hǎo le), et prêt à cuire, ce sont les légumes : 菜 (cài). Le poisson est cité, mais aucune image ne le montre.',
        en: 'What has been washed, 洗好了 (xǐ hǎo le), and can be cooked are the vegetables: 菜 (cài). Fish is mentioned, but no picture shows any.',
        zh: '洗好了、可以做的是菜，图片里没有鱼。',
      },
    },
    {
      read: '我最好的朋友出国了，我们每周都要这样说一个小时。',
      picture: 'phone_call',
      meaning: {
        fr: 'Ma meilleure amie est partie à l’étranger ; chaque semaine, nous nous parlons ainsi pendant une heure.',
        en: 'My best friend has gone abroad, and every week we talk like this for an hour.',
      },
      why: {
        fr: 'L’amie est à l’étranger, 出国了 (chūguó le) : pour se parler une heure, il faut le téléphone.',
        en: 'The friend has gone abroad, 出国了 (chūguó le), so to talk for an hour they need a telephone.',
        zh: '朋友在国外，两个人每周打一个小时的电话。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '我家____这儿有点儿远，你开车送我吧。',
      answer: '离',
      meaning: {
        fr: 'Chez moi, c’est un peu loin d’ici ; ramène-moi en voiture.',
        en: 'My home is a bit far from here. Drive me there, please.',
      },
      why: {
        fr: '« 离 » (lí) se place entre deux lieux dont on dit la distance : 我家离这儿有点儿远 (wǒ jiā lí zhèr yǒudiǎnr yuǎn).',
        en: '离 (lí) stands between two places to say how far apart they are: 我家离这儿有点儿远 (wǒ jiā lí zhèr yǒudiǎnr yuǎn).',
        zh: '说两个地方远不远，中间用“离”。',
      },
    },
    {
      read: '进来吧，门开____呢。',
      answer: '着',
      meaning: { fr: 'Entre, la porte est ouverte.', en: 'Come in, the door’s open.' },
      why: {
        fr: '« 着 » (zhe) après un verbe dit qu’un état dure : 门开着 (mén kāi zhe), la porte est et reste ouverte.',
        en: '着 (zhe) after a verb says that a state goes on: 门开着 (mén kāi zhe), the door is standing open.',
        zh: '门打开了，现在还是这样，所以说“开着”。',
      },
    },
    {
      read: '我们楼的孩子里，我儿子个子____高。',
      answer: '最',
      meaning: {
        fr: 'Parmi les enfants de notre immeuble, mon fils est le plus grand.',
        en: 'Of the children in our building, my son is the tallest.',
      },
      why: {
        fr: '« 最 » (zuì) devant un adjectif fait le superlatif : 最高 (zuì gāo), le plus grand de tous.',
        en: '最 (zuì) before an adjective makes the superlative: 最高 (zuì gāo), “the tallest”.',
        zh: '很多孩子里他是第一高的，所以说“最高”。',
      },
    },
    {
      read: '门口来了一____女士，说要找你。',
      answer: '位',
      meaning: {
        fr: 'Il y a une dame à la porte qui dit vouloir te voir.',
        en: 'There’s a lady at the door who says she’s looking for you.',
      },
      why: {
        fr: 'Entre « 一 » et une personne, il faut un mot pour compter ; « 位 » (wèi) est celui de la politesse : 一位女士 (yí wèi nǚshì).',
        en: 'Between 一 and a person there has to be a measure word; 位 (wèi) is the polite one: 一位女士 (yí wèi nǚshì).',
        zh: '“一”和“女士”中间要有量词，客气的说法是“位”。',
      },
    },
    {
      read: '星期天，楼上的李爷爷经常跟我们____吃饭。',
      answer: '一起',
      meaning: {
        fr: 'Le dimanche, grand-père Li, qui habite au-dessus, mange souvent avec nous.',
        en: 'On Sundays, Grandpa Li from upstairs often eats with us.',
      },
      why: {
        fr: '« 跟……一起 » (gēn… yìqǐ), avec quelqu’un, ensemble, se place devant ce que l’on fait : 跟我们一起吃饭 (gēn wǒmen yìqǐ chī fàn).',
        en: '跟……一起 (gēn… yìqǐ), “together with”, stands before what people do: 跟我们一起吃饭 (gēn wǒmen yìqǐ chī fàn).',
        zh: '“跟”后边是人，再说“一起”和做的事：跟我们一起吃饭。',
      },
    },
  ],
  sentence_paraphrase_true_false: [
    {
      read: '这家超市每天早上八点开门，星期天晚一个小时。',
      claim: '星期天七点能去这家超市买东西。',
      fits: false,
      meaning: {
        fr: 'Ce supermarché ouvre tous les jours à huit heures du matin, et une heure plus tard le dimanche. – Le dimanche, on peut y faire ses courses à sept heures.',
        en: 'This supermarket opens at eight every morning, and an hour later on Sundays. – On Sundays one can shop at this supermarket at seven.',
      },
      why: {
        fr: '« 晚一个小时 » (wǎn yí ge xiǎoshí) : une heure plus tard, donc neuf heures le dimanche. À sept heures, c’est fermé tous les jours.',
        en: '晚一个小时 (wǎn yí ge xiǎoshí) is “an hour later”, so nine on Sundays. At seven it is closed every day.',
        zh: '平时八点开门，星期天晚一个小时，就是九点。',
      },
    },
    {
      read: '这么晚了，地铁已经没有了，我们还是打车回去吧。',
      claim: '他们不能坐地铁回家了。',
      fits: true,
      meaning: {
        fr: 'Il est si tard qu’il n’y a plus de métro ; rentrons plutôt en taxi. – Ils ne peuvent plus rentrer en métro.',
        en: 'It’s so late that there’s no underground any more. Let’s take a taxi back. – They can’t go home by underground any more.',
      },
      why: {
        fr: '« 已经没有了 » (yǐjīng méiyǒu le) : il n’y en a plus. C’est pourquoi l’on propose le taxi, 打车 (dǎchē).',
        en: '已经没有了 (yǐjīng méiyǒu le): there are no more trains. That is why a taxi is suggested, 打车 (dǎchē).',
        zh: '地铁已经没有了，所以他们要打车回家。',
      },
    },
    {
      read: '我在这儿住了十年了，楼里的人我都认识。',
      claim: '他不是新来的。',
      fits: true,
      meaning: {
        fr: 'J’habite ici depuis dix ans, je connais tout le monde dans l’immeuble. – Ce n’est pas un nouveau venu.',
        en: 'I’ve lived here for ten years, and I know everybody in the building. – He isn’t new here.',
      },
      why: {
        fr: '« 住了十年了 » (zhù le shí nián le) : il y habite depuis dix ans. « 新来的 » (xīn lái de) se dit de qui vient d’arriver.',
        en: '住了十年了 (zhù le shí nián le) says that he has lived there for ten years. 新来的 (xīn lái de) is somebody who has just come.',
        zh: '他已经住了十年，当然不是新来的人。',
      },
    },
    {
      read: '不是我不想去朋友家过年，是机票太贵了。',
      claim: '他不想去朋友家过年。',
      fits: false,
      meaning: {
        fr: 'Ce n’est pas que je ne veuille pas aller fêter le Nouvel An chez mon ami, c’est que les billets d’avion sont trop chers. – Il ne veut pas fêter le Nouvel An chez son ami.',
        en: 'It isn’t that I don’t want to spend New Year at my friend’s; the plane tickets are too expensive. – He doesn’t want to spend New Year at his friend’s.',
      },
      why: {
        fr: 'Deux négations, « 不是我不想 » (bú shì wǒ bù xiǎng), reviennent à dire qu’il en a envie. Ce qui l’arrête, c’est le prix des billets, 机票 (jīpiào).',
        en: 'Two negatives, 不是我不想 (bú shì wǒ bù xiǎng), mean that he does want to. What stops him is the price of the tickets, 机票 (jīpiào).',
        zh: '“不是我不想去”就是想去，问题是机票太贵。',
      },
    },
    {
      read: '我先生下班比我早，所以我一进门就能吃饭。',
      claim: '晚饭是她丈夫做的。',
      fits: true,
      meaning: {
        fr: 'Mon mari finit le travail avant moi, alors je peux manger dès que je passe la porte. – C’est son mari qui a préparé le dîner.',
        en: 'My husband finishes work earlier than me, so I can eat as soon as I come through the door. – It was her husband who made dinner.',
      },
      why: {
        fr: '« 我先生 » (wǒ xiānsheng), c’est « mon mari », comme « 丈夫 » (zhàngfu). Il rentre le premier, et le repas est prêt quand elle arrive : c’est lui qui cuisine.',
        en: '我先生 (wǒ xiānsheng) is “my husband”, like 丈夫 (zhàngfu). He is home first, and the meal is ready when she arrives, so he is the one who cooks.',
        zh: '“我先生”就是“我丈夫”。他先到家，所以饭是他做的。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '你家楼上住的是什么人？',
      answer: '一位高中老师，教英语的。',
      meaning: {
        fr: 'Qui habite au-dessus de chez toi ? – Un professeur de lycée, qui enseigne l’anglais.',
        en: 'Who lives upstairs from you? – A senior high school teacher, who teaches English.',
      },
      why: {
        fr: '« 什么人 » (shénme rén) demande quelle sorte de personne ; la réponse donne son métier : 老师 (lǎoshī), professeur.',
        en: '什么人 (shénme rén) asks what kind of person it is; the reply gives the job: 老师 (lǎoshī), a teacher.',
        zh: '“什么人”问的是人，回答说了他的工作。',
      },
    },
    {
      read: '妈妈，我能去楼下玩一会儿吗？',
      answer: '题都做完了就可以。',
      meaning: {
        fr: 'Maman, je peux descendre jouer un moment ? – Oui, si tu as fini tous tes exercices.',
        en: 'Mum, can I go downstairs and play for a while? – You may, once you’ve finished all your exercises.',
      },
      why: {
        fr: '« 可以 » (kěyǐ) donne la permission demandée avec « 能……吗 ». Il y a une condition : avoir fini les exercices, 做完 (zuò wán).',
        en: '可以 (kěyǐ) gives the permission that 能……吗 asks for. There is a condition: to have finished the exercises, 做完 (zuò wán).',
        zh: '孩子问能不能去玩，妈妈说做完了题就可以去。',
      },
    },
    {
      read: '这么多菜，都是你一个人做的？',
      answer: '我丈夫也帮了忙。',
      meaning: {
        fr: 'Tous ces plats, c’est toi seule qui les as faits ? – Mon mari m’a aidée aussi.',
        en: 'So many dishes! Did you make them all by yourself? – My husband helped too.',
      },
      why: {
        fr: '« 一个人 » (yí ge rén), seule ? Non, le mari a aidé : 帮了忙 (bāng le máng). « 帮忙 » s’ouvre pour laisser entrer « 了 ».',
        en: '一个人 (yí ge rén), “by yourself”? No, the husband helped: 帮了忙 (bāng le máng). 帮忙 opens up to let 了 in.',
        zh: '不是一个人做的，丈夫也帮忙了。',
      },
    },
    {
      read: '太晚了，别唱了！',
      answer: '不好意思，我不知道你们睡了。',
      meaning: {
        fr: 'Il est trop tard, arrête de chanter ! – Excusez-moi, je ne savais pas que vous dormiez.',
        en: 'It’s too late, stop singing! – I’m sorry, I didn’t know you were asleep.',
      },
      why: {
        fr: 'À un reproche, on répond par une excuse : 不好意思 (bù hǎoyìsi). La raison suit : il ne savait pas que les autres dormaient.',
        en: 'A complaint is met with an apology: 不好意思 (bù hǎoyìsi). The reason follows: he didn’t know that the others were asleep.',
        zh: '晚上唱歌，别人不能睡觉，所以要说“不好意思”。',
      },
    },
    {
      read: '你们为什么不坐地铁去？',
      answer: '从这儿走到车站太远了。',
      meaning: {
        fr: 'Pourquoi n’y allez-vous pas en métro ? – D’ici, la station est trop loin à pied.',
        en: 'Why don’t you take the underground? – It’s too far to walk to the station from here.',
      },
      why: {
        fr: '« 为什么 » (wèi shénme) demande une raison : la station, 车站 (chēzhàn), est trop loin.',
        en: '为什么 (wèi shénme) asks for a reason: the station, 车站 (chēzhàn), is too far away.',
        zh: '“为什么”问原因：走到地铁站太远，所以不坐。',
      },
    },
    {
      read: '喂，门口有人送东西来了。',
      answer: '你让他等一下，我这就出去拿。',
      meaning: {
        fr: 'Allô, il y a quelqu’un à la porte qui apporte quelque chose. – Dis-lui d’attendre un instant, je sors tout de suite le prendre.',
        en: 'Hello, there’s somebody at the door with a delivery. – Ask him to wait a moment, I’ll come out and get it right away.',
      },
      why: {
        fr: 'On apporte quelque chose, 送东西 (sòng dōngxi) ; il faut donc aller le prendre, 拿 (ná). « 我这就 » (wǒ zhè jiù) veut dire « tout de suite ».',
        en: 'Something is being delivered, 送东西 (sòng dōngxi), so somebody has to go and take it, 拿 (ná). 我这就 (wǒ zhè jiù) means “right away”.',
        zh: '有人送东西来，所以要出去拿。“我这就”是“我马上”的意思。',
      },
    },
    {
      read: '这只小鸟是从哪儿来的？',
      answer: '不知道，它每天早上都在门口叫。',
      meaning: {
        fr: 'D’où vient ce petit oiseau ? – Je ne sais pas ; il chante tous les matins devant la porte.',
        en: 'Where did this little bird come from? – I don’t know. It sings at the door every morning.',
      },
      why: {
        fr: '« 它 » (tā) remplace un animal ou une chose : l’oiseau, 鸟 (niǎo). « 叫 » se dit aussi du cri des animaux.',
        en: '它 (tā), “it”, stands for an animal or a thing: the bird, 鸟 (niǎo). 叫 is also said of the calls of animals.',
        zh: '“它”说的是小鸟，每天早上在门口叫。',
      },
    },
    {
      read: '你家的门怎么是红色的？',
      answer: '我奶奶喜欢，她说这样好看。',
      meaning: {
        fr: 'Pourquoi votre porte est-elle rouge ? – Ma grand-mère aime ça, elle trouve que c’est joli ainsi.',
        en: 'Why is your front door red? – My grandma likes it. She says it looks nice this way.',
      },
      why: {
        fr: '« 怎么 » (zěnme) demande ici la raison d’une couleur : la grand-mère la trouve jolie, 好看 (hǎokàn).',
        en: '怎么 (zěnme) asks for the reason for a colour here: Grandma thinks that it looks nice, 好看 (hǎokàn).',
        zh: '问为什么是红色，回答是奶奶觉得这样好看。',
      },
    },
    {
      read: '你知道新来的医生姓什么吗？',
      answer: '姓刘，她看眼睛看得很好。',
      meaning: {
        fr: 'Sais-tu comment s’appelle la nouvelle médecin ? – Liu ; elle soigne très bien les yeux.',
        en: 'Do you know the new doctor’s surname? – Liu. She’s very good with eyes.',
      },
      why: {
        fr: '« 姓 » (xìng) demande et donne le nom de famille : 姓刘 (xìng Liú).',
        en: '姓 (xìng) both asks for and gives a surname: 姓刘 (xìng Liú).',
        zh: '“姓什么”问姓，回答是姓刘。',
      },
    },
    {
      read: '你怎么一个人吃饭？',
      answer: '我丈夫今天要晚一点儿回来。',
      meaning: {
        fr: 'Pourquoi manges-tu toute seule ? – Mon mari rentre un peu plus tard aujourd’hui.',
        en: 'Why are you eating alone? – My husband will be back a little later today.',
      },
      why: {
        fr: 'Elle mange seule, 一个人 (yí ge rén), parce que son mari rentre plus tard : 晚一点儿回来 (wǎn yìdiǎnr huílái).',
        en: 'She is eating alone, 一个人 (yí ge rén), because her husband will be back later: 晚一点儿回来 (wǎn yìdiǎnr huílái).',
        zh: '丈夫今天回来得晚，所以她一个人吃饭。',
      },
    },
  ],
} satisfies Hsk2Paper;

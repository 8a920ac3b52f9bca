/*
 * Holds one practice paper of Chinese listening and reading questions as a single constant object,
 * with no logic of its own. Its sections group items by exercise: picture choice, true or false,
 * spoken dialogues and passages, sentence matching, gap filling and reading. Each item keeps its
 * Chinese prompt and its key together with a French and English translation and an explanation in
 * French, English and Chinese. The key is a picture name, a boolean or the answer text, depending
 * on the section. Because explanations quote the prompt and argue for the key, an edit to one
 * usually means editing the others.
 */
import type { Hsk3Paper } from '../paper-format';

/**
 * In the two spoken choice sections the last entry of `say` is the question, so dialogue lines
 * must be added before it. The key sits in `answer`, apart from the distractors in `wrong`, so no
 * position marks it. Matching and gap items have no `wrong`; each gap is one run of four
 * underscores that `answer` fills. Numbers must agree across fields: with the adult fare at 400
 * and the child at half, 200, the answer is 600, while 400 and 800 are distractors. `satisfies`
 * checks the object against `Hsk3Paper` at compile time yet keeps its narrower inferred type,
 * unlike an annotation.
 */
export default {
  audio_dialogue_image_choice: [
    {
      say: ['你带的衣服太多了，关不上。', '我坐到上面，你再试一下。'],
      picture: 'luggage',
      meaning: {
        fr: 'Tu emportes trop de vêtements, ça ne ferme pas. – Je m’assieds dessus, et toi, tu essaies encore une fois.',
        en: 'You’re taking too many clothes. It won’t close. – I’ll sit on top, and you try again.',
      },
      why: {
        fr: '« 关不上 » (guān bu shàng) : cela ne ferme pas, parce qu’on emporte trop de vêtements. On peut s’asseoir dessus pour aider : c’est une valise, 行李 (xíngli).',
        en: '关不上 (guān bu shàng), “it won’t close”, because too many clothes are packed. One can sit on it to help: it is a suitcase, 行李 (xíngli).',
        zh: '衣服太多，关不上，要坐上去才行，说的是装衣服的行李箱。',
      },
    },
    {
      say: ['您想要多短？', '到耳朵这儿就行，天越来越热了。'],
      picture: 'haircut',
      meaning: {
        fr: 'Vous les voulez courts comment ? – Jusqu’aux oreilles, c’est bien ; il fait de plus en plus chaud.',
        en: 'How short would you like it? – Down to the ears will do. It’s getting hotter and hotter.',
      },
      why: {
        fr: '« 到耳朵这儿 » (dào ěrduo zhèr), « jusqu’aux oreilles », dit où doivent s’arrêter les cheveux : la scène est chez le coiffeur.',
        en: '到耳朵这儿 (dào ěrduo zhèr), “down to the ears”, tells where the hair is to end: this is at a hairdresser’s.',
        zh: '“到耳朵这儿”说的是头发要多短，所以是在理发。',
      },
    },
    {
      say: ['小朋友，把嘴张开，说“啊”。', '妈妈，我不想吃药。'],
      picture: 'child_sees_doctor',
      meaning: {
        fr: 'Ouvre la bouche, mon petit, et dis « ah ». – Maman, je ne veux pas prendre de médicament.',
        en: 'Open your mouth, little one, and say “ah”. – Mum, I don’t want to take any medicine.',
      },
      why: {
        fr: '« 把嘴张开 » (bǎ zuǐ zhāng kāi), « ouvre la bouche » : c’est ce que dit un médecin pour regarder la gorge, et l’enfant craint déjà le médicament.',
        en: '把嘴张开 (bǎ zuǐ zhāng kāi), “open your mouth”, is what a doctor says to look at a throat, and the child already fears the medicine.',
        zh: '医生看病的时候，常让孩子把嘴张开说“啊”，孩子怕吃药。',
      },
    },
    {
      say: ['大家往中间站一站，爷爷，笑一笑！', '快点儿吧，太阳照得我眼睛都疼了。'],
      picture: 'take_photo',
      meaning: {
        fr: 'Serrez-vous vers le milieu ; grand-père, un petit sourire ! – Dépêche-toi, j’ai mal aux yeux avec ce soleil.',
        en: 'Everybody move towards the middle. Grandpa, smile! – Hurry up, the sun’s hurting my eyes.',
      },
      why: {
        fr: 'Se mettre au milieu, 中间 (zhōngjiān), et sourire, 笑一笑 (xiào yi xiào) : on le demande à ceux que l’on prend en photo.',
        en: 'Moving to the middle, 中间 (zhōngjiān), and smiling, 笑一笑 (xiào yi xiào), is what people are asked to do for a photo.',
        zh: '让大家站到中间、笑一笑，是要给他们拍照。',
      },
    },
    {
      say: ['快下来吧，水一点儿也不凉！', '等等，我先把脚放下去试试。'],
      picture: 'swim',
      meaning: {
        fr: 'Viens vite, l’eau n’est pas froide du tout ! – Attends, je vais d’abord y mettre un pied pour voir.',
        en: 'Come on in, the water isn’t cold at all! – Wait, I’ll put my foot in first to see.',
      },
      why: {
        fr: '« 下来 » (xiàlái), « descends », vient de quelqu’un qui est déjà dans l’eau, 水 (shuǐ) ; l’autre y met d’abord le pied : ils vont nager.',
        en: '下来 (xiàlái), “come down”, is said by somebody already in the water, 水 (shuǐ); the other puts a foot in first: they are going to swim.',
        zh: '一个人已经在水里，叫另一个人下来，他们是去游泳的。',
      },
    },
    {
      say: ['请问您到几层？', '八层，谢谢。我手里东西太多，不方便。'],
      picture: 'lift',
      meaning: {
        fr: 'Vous allez à quel étage ? – Au huitième, merci. J’ai les mains pleines, ce n’est pas pratique.',
        en: 'Which floor would you like? – The eighth, thank you. My hands are full, it’s awkward.',
      },
      why: {
        fr: '« 到几层 » (dào jǐ céng), « à quel étage » : on appuie sur le bouton pour quelqu’un qui a les mains pleines, dans l’ascenseur, 电梯 (diàntī).',
        en: '到几层 (dào jǐ céng), “to which floor”: somebody presses the button for a person with full hands, in the lift, 电梯 (diàntī).',
        zh: '在电梯里，可以问别人到几层，帮他按一下。',
      },
    },
    {
      say: ['客人六点就到，屋子里怎么还这么脏？', '别急，你去做饭，这里交给我。'],
      picture: 'sweep',
      meaning: {
        fr: 'Les invités arrivent à six heures ; pourquoi est-ce encore si sale ici ? – Pas de panique, va préparer le repas, je m’occupe de ça.',
        en: 'The guests will be here at six. Why is it still so dirty in here? – Don’t worry. You go and cook, and leave this to me.',
      },
      why: {
        fr: 'La pièce est sale, 脏 (zāng), et « 这里交给我 » (zhèlǐ jiāo gěi wǒ) dit « je m’en occupe » : on va donc balayer.',
        en: 'The room is dirty, 脏 (zāng), and 这里交给我 (zhèlǐ jiāo gěi wǒ) means “leave this to me”: somebody is going to sweep it.',
        zh: '屋子很脏，“这里交给我”就是我来打扫。',
      },
    },
    {
      say: ['这么大，我们两个人哪儿吃得完？', '那就买一半，放冰箱里，凉了更甜。'],
      picture: 'watermelon',
      meaning: {
        fr: 'C’est énorme, comment finirions-nous ça à deux ? – Alors prenons-en une moitié et mettons-la au frigo ; bien fraîche, elle est encore plus sucrée.',
        en: 'It’s so big. How could the two of us ever finish it? – Let’s buy half, then, and put it in the fridge. It’s even sweeter when it’s cold.',
      },
      why: {
        fr: 'C’est grand, on peut en acheter la moitié, 一半 (yíbàn), et c’est plus sucré, 甜 (tián), une fois frais : une pastèque, 西瓜 (xīguā).',
        en: 'It is big, one can buy half, 一半 (yíbàn), and it is sweeter, 甜 (tián), when cold: a watermelon, 西瓜 (xīguā).',
        zh: '又大又甜，可以买一半，凉了更好吃，这是西瓜。',
      },
    },
    {
      say: ['爷爷，你怎么还用笔写？发邮件多快啊。', '老朋友就爱看我的字，邮件里看不到。'],
      picture: 'letter',
      meaning: {
        fr: 'Grand-père, pourquoi écris-tu encore à la main ? Un e-mail, c’est tellement plus rapide. – Mon vieil ami aime voir mon écriture, et dans un e-mail, on ne la voit pas.',
        en: 'Grandpa, why are you still writing by hand? An email is so much faster. – My old friend loves seeing my handwriting, and you can’t see that in an email.',
      },
      why: {
        fr: 'Il écrit à un ami au stylo, 用笔写 (yòng bǐ xiě), et non par e-mail, 邮件 (yóujiàn) : c’est une lettre, 信 (xìn).',
        en: 'He writes to a friend with a pen, 用笔写 (yòng bǐ xiě), instead of by email, 邮件 (yóujiàn): it is a letter, 信 (xìn).',
        zh: '不发邮件，用笔写给老朋友的，是信。',
      },
    },
    {
      say: ['今天风太大，球都不知道飞到哪儿去了。', '那咱们去体育馆里打吧。'],
      picture: 'play_badminton',
      meaning: {
        fr: 'Il y a trop de vent aujourd’hui, on ne sait même plus où le volant s’envole. – Alors allons jouer à l’intérieur, au gymnase.',
        en: 'It’s too windy today. We can’t even tell where the shuttlecock is flying. – Then let’s go and play inside the gym.',
      },
      why: {
        fr: 'Le vent, 风 (fēng), emporte ce que l’on frappe, et l’on va jouer en salle : il s’agit du badminton, 羽毛球 (yǔmáoqiú), « la balle à plumes ».',
        en: 'The wind, 风 (fēng), carries off what they are hitting, so they will play indoors: this is badminton, 羽毛球 (yǔmáoqiú), the “feather ball”.',
        zh: '羽毛球很轻，风一大就打不好，所以他们要去体育馆里打。',
      },
    },
  ],
  audio_true_false: [
    {
      say: '楼下的面包店每天只做一百个面包，常常中午以前就卖完了。今天我十一点半才去，买到了最后一个。',
      claim: '他去的时候，面包还没卖完。',
      fits: true,
      meaning: {
        fr: 'La boulangerie d’en bas ne fait que cent pains par jour, et souvent tout est vendu avant midi. Aujourd’hui, je n’y suis allé qu’à onze heures et demie, et j’ai eu le dernier. – Quand il y est allé, il restait du pain.',
        en: 'The bakery downstairs makes only a hundred loaves a day, and they’re often sold out before noon. Today I didn’t go until half past eleven, and I got the last one. – When he went, the bread wasn’t sold out yet.',
      },
      why: {
        fr: '« 买到了最后一个 » (mǎi dào le zuìhòu yí ge) : il a pu acheter le dernier, donc il en restait un. « 卖完了 » (mài wán le) dit ce qui arrive souvent, pas ce qui est arrivé ce jour-là.',
        en: '买到了最后一个 (mǎi dào le zuìhòu yí ge): he managed to buy the last one, so there was one left. 卖完了 (mài wán le) tells what often happens, not what happened today.',
        zh: '他买到了最后一个，所以那时候还有面包。“卖完了”说的是平时。',
      },
    },
    {
      say: '我以为新来的同事才二十多岁，后来一聊天儿才知道，她儿子都上大学了。',
      claim: '新来的同事二十多岁。',
      fits: false,
      meaning: {
        fr: 'Je croyais que notre nouvelle collègue n’avait qu’un peu plus de vingt ans ; c’est en bavardant que j’ai appris que son fils était déjà à l’université. – La nouvelle collègue a un peu plus de vingt ans.',
        en: 'I thought our new colleague was only a little over twenty. It wasn’t until we got talking that I learned her son is already at university. – The new colleague is a little over twenty.',
      },
      why: {
        fr: '« 以为 » (yǐwéi), c’est croire à tort. Avec un fils étudiant, elle a bien plus de vingt ans.',
        en: '以为 (yǐwéi) is to think something that turns out to be wrong. With a son at university, she must be much older.',
        zh: '“以为”后边说的常常不对。她儿子都上大学了，她不可能二十多岁。',
      },
    },
    {
      say: '医生让爸爸少吃糖，他就把家里的糖都送给了邻居的孩子。现在，孩子的妈妈不太高兴了。',
      claim: '孩子的妈妈不希望孩子吃那么多糖。',
      fits: true,
      meaning: {
        fr: 'Le médecin a dit à papa de manger moins de sucreries ; il a donc donné tous les bonbons de la maison à l’enfant des voisins. Maintenant, la mère de l’enfant n’est pas très contente. – La mère ne souhaite pas que son enfant mange autant de bonbons.',
        en: 'The doctor told Dad to eat fewer sweets, so he gave all the sweets in the house to the neighbours’ child. Now the child’s mother isn’t too pleased. – The mother doesn’t want her child to eat so many sweets.',
      },
      why: {
        fr: 'La mère n’est pas contente, 不太高兴 (bú tài gāoxìng), depuis que son enfant a reçu tous les bonbons, 糖 (táng) : elle trouve donc qu’il en mange trop.',
        en: 'The mother has been displeased, 不太高兴 (bú tài gāoxìng), since her child was given all the sweets, 糖 (táng): so she thinks they are too many.',
        zh: '孩子收到很多糖以后，妈妈不高兴了，因为她不想让孩子吃那么多。',
      },
    },
    {
      say: '去机场的路上，我突然发现护照不见了，马上回家找。找了半天，才想起来它在大衣里，那件大衣我一直穿着呢。',
      claim: '护照其实没有丢。',
      fits: true,
      meaning: {
        fr: 'En route pour l’aéroport, je me suis soudain aperçu que mon passeport avait disparu, et je suis vite rentré le chercher. J’ai cherché longtemps avant de me rappeler qu’il était dans mon manteau, et ce manteau, je l’avais sur moi tout le temps. – En fait, le passeport n’était pas perdu.',
        en: 'On the way to the airport I suddenly found that my passport was gone, and went straight home to look for it. I searched for ages before I remembered that it was in my coat, and I’d been wearing that coat all along. – The passport wasn’t actually lost.',
      },
      why: {
        fr: 'Le passeport était dans le manteau, 大衣 (dàyī), qu’il portait depuis le début, 一直穿着 (yìzhí chuān zhe). « 不见了 » dit seulement qu’il ne le voyait plus.',
        en: 'The passport was in the coat, 大衣 (dàyī), that he had been wearing all along, 一直穿着 (yìzhí chuān zhe). 不见了 only says that he couldn’t see it.',
        zh: '护照在大衣里，大衣一直穿在他身上，所以护照没有丢。',
      },
    },
    {
      say: '这家宾馆离火车站很近，房间也干净。只是楼下的马路晚上也有很多车，我三天都没睡好。',
      claim: '在这家宾馆可以睡得很好。',
      fits: false,
      meaning: {
        fr: 'Cet hôtel est tout près de la gare, et les chambres sont propres. Seulement, sur la route en bas, il passe beaucoup de voitures la nuit aussi, et j’ai mal dormi les trois jours. – On peut très bien dormir dans cet hôtel.',
        en: 'This hotel is close to the railway station and the rooms are clean. It’s just that there are lots of cars on the road below at night too, and I slept badly all three days. – One can sleep very well at this hotel.',
      },
      why: {
        fr: '« 只是 » (zhǐshì), « seulement », amène le défaut après les qualités : les voitures passent la nuit, et il a mal dormi, 没睡好 (méi shuì hǎo).',
        en: '只是 (zhǐshì), “it’s just that”, brings the drawback after the good points: cars pass at night, and he slept badly, 没睡好 (méi shuì hǎo).',
        zh: '宾馆又近又干净，但是晚上车多，他没睡好。',
      },
    },
    {
      say: '女儿参加了学校的跑步比赛，跑了最后一名，可是她特别开心，因为去年她没跑完。',
      claim: '没得第一名，女儿很难过。',
      fits: false,
      meaning: {
        fr: 'Ma fille a participé à la course de l’école et elle est arrivée dernière ; pourtant elle était ravie, parce que l’an dernier elle n’avait pas terminé. – N’ayant pas eu la première place, la fille est triste.',
        en: 'My daughter took part in the school race and came last, but she was delighted, because last year she didn’t finish. – Not having come first, the daughter is sad.',
      },
      why: {
        fr: '« 特别开心 » (tèbié kāixīn) : elle est ravie, car cette fois elle est allée au bout. Être dernière, 最后一名 (zuìhòu yì míng), ne l’attriste pas.',
        en: '特别开心 (tèbié kāixīn): she is delighted, since this time she got to the end. Coming last, 最后一名 (zuìhòu yì míng), doesn’t make her sad.',
        zh: '她虽然是最后一名，但是这次跑完了，所以特别开心。',
      },
    },
    {
      say: '上个月小张还说开车太难，不想学了。昨天他突然打电话来，说周末要开车带我去看海。',
      claim: '小张会开车了。',
      fits: true,
      meaning: {
        fr: 'Le mois dernier, Xiao Zhang disait encore que conduire était trop difficile et qu’il voulait arrêter d’apprendre. Hier, il m’a soudain téléphoné pour dire que ce week-end, il m’emmènerait voir la mer en voiture. – Xiao Zhang sait maintenant conduire.',
        en: 'Only last month Xiao Zhang was saying that driving was too hard and that he didn’t want to go on learning. Yesterday he suddenly rang to say that he’d drive me to see the sea this weekend. – Xiao Zhang can drive now.',
      },
      why: {
        fr: '« 开车带我去 » (kāichē dài wǒ qù) : il va m’emmener en voiture, donc il a fini par apprendre. Qu’il ait voulu arrêter, c’était le mois dernier, 上个月 (shàng ge yuè).',
        en: '开车带我去 (kāichē dài wǒ qù): he will take me there by car, so he has learned after all. Wanting to give up was last month, 上个月 (shàng ge yuè).',
        zh: '小张周末要自己开车去看海，看来他已经学会了。',
      },
    },
    {
      say: '妈妈学会在网上买东西以后，几乎每天都买。昨天又收到一件雨衣，可是家里已经有五件了。',
      claim: '妈妈买雨衣是因为家里没有。',
      fits: false,
      meaning: {
        fr: 'Depuis que maman sait acheter sur Internet, elle achète presque tous les jours. Hier, elle a encore reçu un imperméable, alors qu’il y en a déjà cinq à la maison. – Maman a acheté un imperméable parce qu’il n’y en avait pas à la maison.',
        en: 'Since Mum learned to shop online, she’s been buying things almost every day. Yesterday another raincoat arrived, although there are already five at home. – Mum bought a raincoat because there wasn’t one at home.',
      },
      why: {
        fr: '« 已经有五件了 » (yǐjīng yǒu wǔ jiàn le) : il y en avait déjà cinq. Elle achète par plaisir, et non par besoin.',
        en: '已经有五件了 (yǐjīng yǒu wǔ jiàn le): there were already five. She buys for fun, not because she needs anything.',
        zh: '家里已经有五件雨衣了，她不是因为没有才买的。',
      },
    },
    {
      say: '学校的图书馆平时晚上九点关门，只有考试前的两个星期开到十二点。',
      claim: '快考试的时候，学生可以在图书馆学习到很晚。',
      fits: true,
      meaning: {
        fr: 'La bibliothèque de l’école ferme d’habitude à neuf heures du soir ; ce n’est que pendant les deux semaines qui précèdent les examens qu’elle reste ouverte jusqu’à minuit. – Quand les examens approchent, les élèves peuvent étudier à la bibliothèque jusqu’à très tard.',
        en: 'The school library usually closes at nine in the evening. Only in the two weeks before the exams does it stay open until twelve. – When exams are near, students can study in the library until very late.',
      },
      why: {
        fr: '« 开到十二点 » (kāi dào shí’èr diǎn) : ouverte jusqu’à minuit, avant les examens. Neuf heures, c’est l’heure de fermeture habituelle, 平时 (píngshí).',
        en: '开到十二点 (kāi dào shí’èr diǎn): open until midnight before exams. Nine is the usual closing time, 平时 (píngshí).',
        zh: '平时九点关门，但是考试前开到晚上十二点。',
      },
    },
    {
      say: '小林打算冬天去北方看雪，票都买好了。可是他爱人怕冷，最后他们决定把票换成去海南的。',
      claim: '今年冬天小林要去北方。',
      fits: false,
      meaning: {
        fr: 'Xiao Lin comptait aller voir la neige dans le nord cet hiver, et les billets étaient déjà achetés. Mais sa femme est frileuse, et finalement ils ont décidé d’échanger les billets contre d’autres pour Hainan. – Cet hiver, Xiao Lin va dans le nord.',
        en: 'Xiao Lin was planning to go and see the snow in the north this winter, and the tickets were already bought. But his wife hates the cold, and in the end they decided to change the tickets for ones to Hainan. – This winter Xiao Lin is going to the north.',
      },
      why: {
        fr: '« 把票换成 » (bǎ piào huàn chéng) : ils ont échangé leurs billets contre d’autres pour Hainan. Le nord, 北方 (běifāng), n’était que le premier projet, 打算 (dǎsuàn).',
        en: '把票换成 (bǎ piào huàn chéng): they changed their tickets for ones to Hainan. The north, 北方 (běifāng), was only the first plan, 打算 (dǎsuàn).',
        zh: '他们最后把票换了，要去海南，不去北方了。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: [
        '小陈，你住得那么高，怎么走楼梯？',
        '今天在办公室坐了八个小时，腿都不舒服了。',
        '小陈为什么走楼梯？',
      ],
      answer: '想动一动',
      wrong: ['电梯坏了', '怕人太多'],
      meaning: {
        fr: 'Xiao Chen, tu habites si haut ; pourquoi montes-tu à pied ? – J’ai passé huit heures assis au bureau aujourd’hui, j’en ai mal aux jambes. – Pourquoi Xiao Chen prend-il l’escalier ?',
        en: 'Xiao Chen, you live so high up. Why are you taking the stairs? – I sat in the office for eight hours today, and my legs are uncomfortable. – Why is Xiao Chen taking the stairs?',
      },
      why: {
        fr: 'Assis, 坐 (zuò), toute la journée, il a les jambes, 腿 (tuǐ), lourdes : il monte à pied pour bouger, 动一动 (dòng yi dòng). Personne ne dit que l’ascenseur est en panne.',
        en: 'After sitting, 坐 (zuò), all day his legs, 腿 (tuǐ), ache, so he walks up to move about, 动一动 (dòng yi dòng). Nobody says that the lift is broken.',
        zh: '他坐了一天，腿不舒服，所以想走一走。电梯没有坏。',
      },
    },
    {
      say: ['这本书可以看几天？', '两个星期。如果没看完，在网上还可以再借一次。', '他们最可能在哪儿？'],
      answer: '图书馆',
      wrong: ['电影院', '书店'],
      meaning: {
        fr: 'Combien de jours puis-je garder ce livre ? – Deux semaines. Si vous ne l’avez pas fini, vous pouvez prolonger une fois en ligne. – Où sont-ils probablement ?',
        en: 'How many days can I have this book? – Two weeks. If you haven’t finished it, you can borrow it once more online. – Where are they most likely to be?',
      },
      why: {
        fr: '« 借 » (jiè), c’est emprunter : on emprunte un livre à la bibliothèque, 图书馆 (túshūguǎn). Dans une librairie, on l’achèterait.',
        en: '借 (jiè) is “to borrow”, and books are borrowed at a library, 图书馆 (túshūguǎn). At a bookshop one would buy it.',
        zh: '“借”说明书要还，所以是图书馆。书店的书是卖的。',
      },
    },
    {
      say: ['您好，我买两张去西安的票，一个大人，一个孩子。', '大人四百，孩子一半。', '两张票一共多少钱？'],
      answer: '六百',
      wrong: ['四百', '八百'],
      meaning: {
        fr: 'Bonjour, je voudrais deux billets pour Xi’an, un adulte et un enfant. – Quatre cents yuans pour l’adulte, la moitié pour l’enfant. – Combien coûtent les deux billets en tout ?',
        en: 'Hello, I’d like two tickets to Xi’an, one adult and one child. – Four hundred for the adult, half for the child. – How much are the two tickets altogether?',
      },
      why: {
        fr: 'L’enfant paie la moitié, 一半 (yíbàn), de quatre cents, soit deux cents : six cents en tout. Quatre cents est le prix d’un seul billet.',
        en: 'The child pays half, 一半 (yíbàn), of four hundred, which is two hundred: six hundred altogether. Four hundred is the price of one ticket.',
        zh: '大人四百，孩子两百，一共六百。',
      },
    },
    {
      say: ['小雪，你儿子要学画画，你同意吗？', '当然，我只怕他三天后又想学别的。', '小雪担心儿子什么？'],
      answer: '学不了多久',
      wrong: ['画得不好看', '影响成绩'],
      meaning: {
        fr: 'Xiaoxue, ton fils veut apprendre à peindre ; tu es d’accord ? – Bien sûr. J’ai seulement peur que dans trois jours, il veuille encore apprendre autre chose. – Que craint Xiaoxue pour son fils ?',
        en: 'Xiaoxue, your son wants to learn to paint. Do you agree? – Of course. I’m only afraid that in three days he’ll want to learn something else again. – What worries Xiaoxue about her son?',
      },
      why: {
        fr: '« 又想学别的 » (yòu xiǎng xué biéde) : elle craint qu’il ne veuille vite autre chose, donc qu’il n’apprenne pas longtemps. Elle ne dit rien de ses dessins ni de ses notes.',
        en: '又想学别的 (yòu xiǎng xué biéde): she is afraid that he will soon want something else, so he won’t learn it for long. She says nothing about his pictures or his marks.',
        zh: '她怕儿子三天后想学别的，就是怕他不能坚持。',
      },
    },
    {
      say: ['李月，咖啡做好了，快来喝。', '放桌子上吧，这封邮件写完我再过去。', '李月现在在做什么？'],
      answer: '写邮件',
      wrong: ['喝咖啡', '洗杯子'],
      meaning: {
        fr: 'Li Yue, le café est prêt, viens vite le boire. – Pose-le sur la table ; je viens dès que j’ai fini d’écrire cet e-mail. – Que fait Li Yue en ce moment ?',
        en: 'Li Yue, the coffee’s ready. Come and drink it. – Put it on the table. I’ll come over when I’ve finished writing this email. – What is Li Yue doing now?',
      },
      why: {
        fr: '« 写完我再过去 » (xiě wán wǒ zài guòqù) : elle ne viendra qu’après avoir fini son e-mail, 邮件 (yóujiàn). Le café attend.',
        en: '写完我再过去 (xiě wán wǒ zài guòqù): she will only come after finishing her email, 邮件 (yóujiàn). The coffee has to wait.',
        zh: '她说邮件写完再过去喝咖啡，所以现在还在写邮件。',
      },
    },
    {
      say: ['你这双新鞋真漂亮！', '好看有什么用？才走了半个小时，脚就疼得不行。', '这双鞋怎么样？'],
      answer: '穿着不舒服',
      wrong: ['颜色不好看', '走路很方便'],
      meaning: {
        fr: 'Tes nouvelles chaussures sont vraiment belles ! – À quoi bon ? Au bout d’une demi-heure de marche, j’ai déjà affreusement mal aux pieds. – Comment sont ces chaussures ?',
        en: 'Your new shoes are really pretty! – What’s the use? After only half an hour’s walk my feet hurt terribly. – What are these shoes like?',
      },
      why: {
        fr: '« 脚就疼得不行 » (jiǎo jiù téng de bùxíng) : les pieds font très mal. Elles sont belles, 好看 (hǎokàn), mais pas confortables.',
        en: '脚就疼得不行 (jiǎo jiù téng de bùxíng): the feet hurt terribly. The shoes are pretty, 好看 (hǎokàn), but not comfortable.',
        zh: '走了半个小时脚就疼，说明鞋穿着不舒服。',
      },
    },
    {
      say: ['王阿姨，照片上这个胖孩子是您儿子吧？', '像吧？那是他爸爸小时候。', '照片上的孩子是谁？'],
      answer: '王阿姨的丈夫',
      wrong: ['王阿姨的儿子', '王阿姨的爸爸'],
      meaning: {
        fr: 'Madame Wang, cet enfant potelé sur la photo, c’est votre fils, non ? – Ils se ressemblent, n’est-ce pas ? C’est son père quand il était petit. – Qui est l’enfant de la photo ?',
        en: 'Auntie Wang, this chubby child in the photo is your son, isn’t it? – They look alike, don’t they? That’s his father when he was little. – Who is the child in the photo?',
      },
      why: {
        fr: '« 他爸爸 » (tā bàba), c’est le père de son fils, donc le mari, 丈夫 (zhàngfu), de Mme Wang. Le fils lui ressemble seulement.',
        en: '他爸爸 (tā bàba) is her son’s father, and so Auntie Wang’s husband, 丈夫 (zhàngfu). The son only looks like him.',
        zh: '“他”是王阿姨的儿子，儿子的爸爸就是王阿姨的丈夫。',
      },
    },
    {
      say: ['现在六点五十，电影几点开始？', '还有四十分钟呢，先去吃碗面吧。', '电影什么时候开始？'],
      answer: '七点半',
      wrong: ['六点五十', '七点四十'],
      meaning: {
        fr: 'Il est six heures cinquante ; à quelle heure commence le film ? – Dans quarante minutes. Allons d’abord manger un bol de nouilles. – Quand commence le film ?',
        en: 'It’s six fifty. What time does the film start? – There are still forty minutes. Let’s have a bowl of noodles first. – When does the film start?',
      },
      why: {
        fr: 'Il est 6 h 50, et il reste quarante minutes, 还有四十分钟 (hái yǒu sìshí fēnzhōng) : le film commence à 7 h 30.',
        en: 'It is six fifty, with forty minutes still to go, 还有四十分钟 (hái yǒu sìshí fēnzhōng): the film starts at half past seven.',
        zh: '六点五十再过四十分钟，就是七点半。',
      },
    },
    {
      say: [
        '你家孩子又在楼上跳吧？我家的灯都在动。',
        '真不好意思，我马上让他去睡觉。',
        '他们最可能是什么关系？',
      ],
      answer: '邻居',
      wrong: ['同事', '夫妻'],
      meaning: {
        fr: 'C’est encore votre enfant qui saute, là-haut ? Chez moi, même la lampe bouge. – Je suis vraiment désolé, je l’envoie tout de suite au lit. – Quel est probablement leur lien ?',
        en: 'Is that your child jumping about upstairs again? Even the lamp in my flat is shaking. – I’m so sorry, I’ll send him to bed at once. – What is their relationship most likely to be?',
      },
      why: {
        fr: 'L’un habite au-dessus, 楼上 (lóushang), de l’autre : ce sont des voisins, 邻居 (línjū). Un couple ne dirait pas « votre enfant » et « chez moi ».',
        en: 'One lives above, 楼上 (lóushang), the other: they are neighbours, 邻居 (línjū). A couple wouldn’t say “your child” and “my flat”.',
        zh: '一家住楼上，一家住楼下，所以他们是邻居。',
      },
    },
    {
      say: ['小王，大家都笑了，你怎么不笑？', '这个故事他讲过三遍了。', '小王为什么没笑？'],
      answer: '早就听过',
      wrong: ['没有听懂', '心里难过'],
      meaning: {
        fr: 'Xiao Wang, tout le monde a ri ; pourquoi pas toi ? – Cette histoire, il l’a déjà racontée trois fois. – Pourquoi Xiao Wang n’a-t-il pas ri ?',
        en: 'Xiao Wang, everybody laughed. Why didn’t you? – He’s told that story three times already. – Why didn’t Xiao Wang laugh?',
      },
      why: {
        fr: '« 讲过三遍了 » (jiǎng guo sān biàn le) : l’histoire a déjà été racontée trois fois, et Xiao Wang la connaît donc depuis longtemps.',
        en: '讲过三遍了 (jiǎng guo sān biàn le): the story has been told three times already, so Xiao Wang has known it for a long time.',
        zh: '这个故事讲过三遍，小王早就知道了，所以不觉得好笑。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '喂，我昨天把伞忘在你们饭馆了，黑色的。',
        '我们这儿有三把黑色的伞呢。',
        '我女儿在我的伞上画了一只小猫。',
        '看到了，您什么时候来拿都行。',
        '那把伞有什么特别的地方？',
      ],
      answer: '上面有一只猫',
      wrong: ['比别的伞长', '是女儿送的'],
      meaning: {
        fr: 'Allô, j’ai oublié mon parapluie dans votre restaurant hier, un noir. – Nous avons ici trois parapluies noirs. – Ma fille a dessiné un petit chat sur le mien. – Je le vois ; vous pouvez venir le chercher quand vous voulez. – Qu’est-ce que ce parapluie a de particulier ?',
        en: 'Hello, I left my umbrella at your restaurant yesterday, a black one. – We have three black umbrellas here. – My daughter drew a little cat on mine. – I see it. You can come and fetch it any time. – What is special about that umbrella?',
      },
      why: {
        fr: '« 画了一只小猫 » (huà le yì zhī xiǎo māo) : un petit chat y est dessiné, et c’est à cela qu’on le reconnaît. La fille l’a décoré, pas offert.',
        en: '画了一只小猫 (huà le yì zhī xiǎo māo): a little cat is drawn on it, and that is how it can be told apart. The daughter decorated it; she didn’t give it to him.',
        zh: '三把伞都是黑色的，只有这一把上面画着小猫。',
      },
    },
    {
      say: [
        '马克，你做的中国菜越来越好吃了，跟谁学的？',
        '一开始看网上的节目，可是他们做得太快了。',
        '后来呢？',
        '后来我每个周末去楼上的奶奶家，帮她洗菜，看她做。',
        '马克是怎么学会做中国菜的？',
      ],
      answer: '跟邻居学的',
      wrong: ['看节目学的', '在饭馆学的'],
      meaning: {
        fr: 'Mark, tes plats chinois sont de plus en plus réussis ; qui t’a appris ? – Au début, je regardais des émissions en ligne, mais ils cuisinent trop vite. – Et ensuite ? – Ensuite, chaque week-end, je suis allé chez la vieille dame du dessus ; je l’aidais à laver les légumes et je la regardais faire. – Comment Mark a-t-il appris à faire la cuisine chinoise ?',
        en: 'Mark, your Chinese food is getting better and better. Who taught you? – At first I watched shows online, but they cook too fast. – And then? – Then I went to the old lady upstairs every weekend, helped her wash the vegetables and watched her cook. – How did Mark learn to cook Chinese food?',
      },
      why: {
        fr: '« 楼上的奶奶 » (lóushang de nǎinai) est une vieille voisine, 邻居 (línjū). Les émissions, 节目 (jiémù), allaient trop vite pour lui.',
        en: '楼上的奶奶 (lóushang de nǎinai) is an elderly neighbour, 邻居 (línjū). The shows, 节目 (jiémù), were too fast for him.',
        zh: '“楼上的奶奶”是邻居，马克是看她做菜学会的。',
      },
    },
    {
      say: [
        '小李，周六的比赛还少一个人，你能来吗？',
        '我好久没踢了，跑不动。',
        '不用跑，你站在门前面，别让球进去就行。',
        '那我试试吧。',
        '他们周六参加什么比赛？',
      ],
      answer: '足球',
      wrong: ['篮球', '跑步'],
      meaning: {
        fr: 'Xiao Li, il nous manque une personne pour le match de samedi ; tu peux venir ? – Je n’ai plus joué depuis longtemps, je n’arrive plus à courir. – Pas besoin de courir : tu restes devant le but et tu empêches le ballon d’entrer. – Bon, je veux bien essayer. – À quelle compétition participent-ils samedi ?',
        en: 'Xiao Li, we’re one short for Saturday’s match. Can you come? – I haven’t played for ages. I can’t run any more. – You don’t have to run. Just stand in front of the goal and keep the ball out. – I’ll try, then. – What kind of match are they playing on Saturday?',
      },
      why: {
        fr: '« 踢 » (tī), frapper du pied, et le but à garder disent qu’il s’agit de football, 足球 (zúqiú). Au basket, on joue avec les mains : 打 (dǎ).',
        en: '踢 (tī), “to kick”, and a goal to guard say that this is football, 足球 (zúqiú). Basketball is played with the hands: 打 (dǎ).',
        zh: '用脚踢，还有人站在门前面不让球进去，这是足球比赛。',
      },
    },
    {
      say: [
        '您好，我买的是蓝色的裙子，收到的是绿色的。',
        '对不起，我们马上给您换。',
        '不用换了，我妹妹看见就不想还给我了。',
        '那您自己的呢？',
        '再给我发一条蓝色的吧，两条的钱我都给。',
        '她一共买了几条裙子？',
      ],
      answer: '两条',
      wrong: ['一条', '三条'],
      meaning: {
        fr: 'Bonjour, j’ai acheté une jupe bleue, et j’en ai reçu une verte. – Excusez-nous, nous vous l’échangeons tout de suite. – Ce n’est plus la peine : dès que ma petite sœur l’a vue, elle n’a plus voulu me la rendre. – Et la vôtre, alors ? – Envoyez-m’en une autre, bleue ; je paie les deux. – Combien de jupes a-t-elle achetées en tout ?',
        en: 'Hello, I bought a blue skirt and got a green one. – I’m sorry, we’ll exchange it for you at once. – There’s no need. As soon as my younger sister saw it, she didn’t want to give it back. – And what about yours? – Send me another one, in blue. I’ll pay for both. – How many skirts has she bought altogether?',
      },
      why: {
        fr: 'Elle garde la verte pour sa sœur et en veut encore une bleue, 再发一条 (zài fā yì tiáo) : cela fait deux, 两条 (liǎng tiáo).',
        en: 'She keeps the green one for her sister and wants another in blue, 再发一条 (zài fā yì tiáo): that makes two, 两条 (liǎng tiáo).',
        zh: '绿色的给妹妹，她自己再要一条蓝色的，一共两条。',
      },
    },
    {
      say: [
        '奶奶，你学电脑做什么？打电话不就行了？',
        '电话里听得见，看不见啊。',
        '你想看谁？',
        '你爸爸啊！他出国以后，我就没见过他。',
        '奶奶为什么学电脑？',
      ],
      answer: '想看见儿子',
      wrong: ['想出国旅游', '想给朋友写信'],
      meaning: {
        fr: 'Grand-mère, pourquoi apprends-tu à te servir d’un ordinateur ? Le téléphone ne suffit pas ? – Au téléphone, on entend, mais on ne voit rien. – Qui veux-tu voir ? – Ton père, voyons ! Depuis qu’il est parti à l’étranger, je ne l’ai plus vu. – Pourquoi la grand-mère apprend-elle à se servir d’un ordinateur ?',
        en: 'Grandma, why are you learning to use a computer? Isn’t the phone enough? – On the phone I can hear, but I can’t see. – Who do you want to see? – Your dad, of course! I haven’t seen him since he went abroad. – Why is Grandma learning to use a computer?',
      },
      why: {
        fr: '« 你爸爸 » (nǐ bàba), le père de l’enfant, est le fils, 儿子 (érzi), de la grand-mère : elle veut le voir à l’écran. C’est lui qui est à l’étranger, et non elle qui part.',
        en: '你爸爸 (nǐ bàba), the child’s father, is Grandma’s son, 儿子 (érzi): she wants to see him on the screen. It is he who is abroad; she isn’t going anywhere.',
        zh: '孩子的爸爸是奶奶的儿子，他在国外，奶奶想用电脑看见他。',
      },
    },
    {
      say: [
        '这间屋子真大，沙发也是新的。',
        '附近就是地铁站，一个月才三千块。',
        '楼下那条马路，晚上也有这么多车吗？',
        '是有一些，习惯了就好。',
        '那我再看看别的吧。',
        '看房子的人对什么不满意？',
      ],
      answer: '外面不安静',
      wrong: ['屋子比较小', '离地铁站远'],
      meaning: {
        fr: 'Cette pièce est vraiment grande, et le canapé est neuf. – Le métro est tout près, et c’est seulement trois mille yuans par mois. – Sur la route en bas, il y a autant de voitures le soir ? – Il y en a, oui ; on s’y habitue. – Alors je vais encore regarder autre chose. – De quoi la personne qui visite n’est-elle pas satisfaite ?',
        en: 'This room is really big, and the sofa’s new too. – The underground is just nearby, and it’s only three thousand yuan a month. – Are there this many cars on the road below in the evening too? – There are some. You get used to it. – Then I’ll look at a few others. – What isn’t the visitor happy with?',
      },
      why: {
        fr: 'La question porte sur les voitures de la route, 马路 (mǎlù), le soir ; après la réponse, on préfère chercher ailleurs : ce n’est pas calme, 安静 (ānjìng). La taille de la pièce, elle, plaît.',
        en: 'The question is about cars on the road, 马路 (mǎlù), in the evening; after the answer the visitor would rather look elsewhere: it isn’t quiet, 安静 (ānjìng). The size of the room is fine.',
        zh: '听说晚上马路上也有车，他就想看别的，因为这里不安静。屋子很大，地铁也近。',
      },
    },
    {
      say: [
        '小雪，你的自行车呢？',
        '被弟弟骑走了。',
        '那你是坐公交车来的？',
        '车里人太多，我没上去。你看，我的脸还红着呢，刚才怕迟到。',
        '小雪最可能是怎么来的？',
      ],
      answer: '跑步',
      wrong: ['骑车', '坐车'],
      meaning: {
        fr: 'Xiaoxue, où est ton vélo ? – Mon petit frère est parti avec. – Alors tu es venue en bus ? – Il y avait trop de monde, je n’ai pas pu monter. Regarde, je suis encore toute rouge : j’avais peur d’être en retard. – Comment Xiaoxue est-elle probablement venue ?',
        en: 'Xiaoxue, where’s your bicycle? – My younger brother has gone off on it. – So you came by bus? – It was too full, I couldn’t get on. Look, my face is still red. I was afraid of being late. – How did Xiaoxue most likely come?',
      },
      why: {
        fr: 'Ni vélo ni bus ; le visage rouge, 脸红 (liǎn hóng), et la peur d’être en retard, 怕迟到 (pà chídào), disent qu’elle a couru : 跑步 (pǎobù).',
        en: 'Neither bicycle nor bus; the red face, 脸红 (liǎn hóng), and the fear of being late, 怕迟到 (pà chídào), say that she ran: 跑步 (pǎobù).',
        zh: '自行车不在，公交车没上去，她脸红、怕迟到，所以是跑来的。',
      },
    },
    {
      say: [
        '你周末不是在家休息吗？怎么还这么累？',
        '我丈夫说，房间太脏了，打扫了一上午。',
        '那下午呢？',
        '下午他说，家里这么干净，应该请朋友来吃饭。我又做了十个菜！',
        '她周末过得怎么样？',
      ],
      answer: '一直在忙',
      wrong: ['睡了一天', '去了朋友家'],
      meaning: {
        fr: 'Tu ne te reposais pas chez toi ce week-end ? Comment se fait-il que tu sois encore si fatiguée ? – Mon mari a trouvé la chambre trop sale, et nous avons fait le ménage toute la matinée. – Et l’après-midi ? – L’après-midi, il a dit qu’avec une maison aussi propre, il fallait inviter des amis à manger. Et j’ai encore préparé dix plats ! – Comment s’est passé son week-end ?',
        en: 'Weren’t you resting at home this weekend? Why are you still so tired? – My husband said the room was too dirty, and we cleaned all morning. – And in the afternoon? – In the afternoon he said that with the home so clean, we ought to have friends over for dinner. So I cooked ten dishes as well! – How was her weekend?',
      },
      why: {
        fr: 'Le matin, le ménage, 打扫 (dǎsǎo) ; l’après-midi, encore dix plats : elle a été occupée, 忙 (máng), tout le temps. Ce sont les amis qui sont venus chez elle.',
        en: 'Cleaning, 打扫 (dǎsǎo), in the morning and ten dishes in the afternoon: she was busy, 忙 (máng), all the time. It was the friends who came to her.',
        zh: '她上午打扫，下午做菜，一直没休息。是朋友来她家，不是她去朋友家。',
      },
    },
    {
      say: [
        '您好，我的银行卡怎么不能用了？',
        '我看看……这张卡您五年没用过了。',
        '啊？那里面的钱呢？',
        '别担心，钱都在。您把护照给我，我帮您换一张新的。',
        '客人现在需要拿出什么？',
      ],
      answer: '护照',
      wrong: ['手机', '照片'],
      meaning: {
        fr: 'Bonjour, pourquoi ma carte bancaire ne marche-t-elle plus ? – Je regarde… Vous n’avez pas utilisé cette carte depuis cinq ans. – Ah bon ? Et l’argent qui est dessus ? – Ne vous inquiétez pas, tout y est. Donnez-moi votre passeport, et je vous fais une nouvelle carte. – Que doit sortir le client maintenant ?',
        en: 'Hello, why won’t my bank card work any more? – Let me see… You haven’t used this card for five years. – What? And the money on it? – Don’t worry, it’s all there. Give me your passport and I’ll change the card for a new one. – What does the customer have to take out now?',
      },
      why: {
        fr: '« 您把护照给我 » (nín bǎ hùzhào gěi wǒ) : l’employé demande le passeport, 护照 (hùzhào). Il partage « 照 » avec la photo, 照片 (zhàopiàn), dont personne ne parle.',
        en: '您把护照给我 (nín bǎ hùzhào gěi wǒ): the clerk asks for the passport, 护照 (hùzhào). It shares 照 with 照片 (zhàopiàn), “photo”, which nobody mentions.',
        zh: '银行的人说“您把护照给我”，所以要拿出护照。',
      },
    },
    {
      say: [
        '雪这么大，高铁还能开吗？',
        '能开，就是慢，要晚到一个小时。',
        '不下雪的话，应该几点到？',
        '下午四点。从车站回家还要坐半个小时的车。',
        '他们大概几点到家？',
      ],
      answer: '五点半',
      wrong: ['四点半', '六点半'],
      meaning: {
        fr: 'Avec une neige pareille, le train à grande vitesse peut-il encore rouler ? – Oui, mais lentement ; il aura une heure de retard. – Sans la neige, à quelle heure devrait-il arriver ? – Quatre heures de l’après-midi. Et de la gare à la maison, il faut encore une demi-heure de voiture. – Vers quelle heure arriveront-ils chez eux ?',
        en: 'With this much snow, can the high-speed train still run? – It can, only slowly. It’ll be an hour late. – What time should it get there without the snow? – Four in the afternoon. And it’s another half an hour by car from the station. – About what time will they get home?',
      },
      why: {
        fr: 'Quatre heures, plus une heure de retard, 晚到一个小时 (wǎn dào yí ge xiǎoshí), plus une demi-heure de route : 5 h 30.',
        en: 'Four o’clock, plus an hour’s delay, 晚到一个小时 (wǎn dào yí ge xiǎoshí), plus half an hour by car: half past five.',
        zh: '四点晚一个小时是五点，再坐半个小时的车，就是五点半。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '你的狗怎么一直站在门口？',
      answer: '它在等我儿子放学呢。',
      meaning: {
        fr: 'Pourquoi ton chien reste-t-il planté devant la porte ? – Il attend que mon fils rentre de l’école.',
        en: 'Why does your dog keep standing at the door? – It’s waiting for my son to come home from school.',
      },
      why: {
        fr: '« 它 » (tā) désigne l’animal : il attend à la porte que l’enfant sorte de l’école, 放学 (fàngxué).',
        en: '它 (tā) stands for the animal: it waits at the door for the child to finish school, 放学 (fàngxué).',
        zh: '“它”就是狗，站在门口是因为在等孩子回家。',
      },
    },
    {
      read: '这张桌子放在哪儿比较好？',
      answer: '左边吧，离灯近一些。',
      meaning: {
        fr: 'Où vaut-il mieux mettre cette table ? – À gauche, plus près de la lampe.',
        en: 'Where would this table be best? – On the left, I’d say, closer to the lamp.',
      },
      why: {
        fr: '« 放在哪儿 » (fàng zài nǎr) demande un endroit ; la réponse en donne un, à gauche, 左边 (zuǒbian), et dit pourquoi.',
        en: '放在哪儿 (fàng zài nǎr) asks for a place; the reply gives one, on the left, 左边 (zuǒbian), and the reason.',
        zh: '“放在哪儿”问地方，“左边”是一个地方。',
      },
    },
    {
      read: '妈，我这次数学考了九十八分！',
      answer: '太好了，想吃什么？我现在就去买！',
      meaning: {
        fr: 'Maman, cette fois, j’ai eu quatre-vingt-dix-huit en maths ! – Formidable ! Que veux-tu manger ? Je vais l’acheter tout de suite !',
        en: 'Mum, I got ninety-eight in maths this time! – Wonderful! What would you like to eat? I’ll go and buy it right now!',
      },
      why: {
        fr: 'Une bonne note se fête : « 太好了 » (tài hǎo le), « formidable », et la mère va acheter ce que l’enfant aime manger.',
        en: 'A good mark is celebrated: 太好了 (tài hǎo le), “wonderful”, and the mother goes to buy what the child likes to eat.',
        zh: '孩子考得好，妈妈高兴，要给孩子买好吃的。',
      },
    },
    {
      read: '这件衬衫洗了以后变小了。',
      answer: '没关系，送给弟弟穿吧。',
      meaning: {
        fr: 'Cette chemise a rétréci au lavage. – Ce n’est pas grave, donne-la à ton petit frère.',
        en: 'This shirt shrank in the wash. – Never mind, give it to your younger brother to wear.',
      },
      why: {
        fr: '« 变小了 » (biàn xiǎo le) : la chemise est devenue petite ; un plus jeune pourra la porter, 穿 (chuān).',
        en: '变小了 (biàn xiǎo le): the shirt has become small, so somebody younger can wear it, 穿 (chuān).',
        zh: '衬衫变小了，弟弟比较小，他可以穿。',
      },
    },
    {
      read: '明天要刮大风，运动会还开吗？',
      answer: '老师说晚一个星期。',
      meaning: {
        fr: 'Demain, il y aura un vent fort ; la journée sportive aura-t-elle lieu ? – Le professeur dit qu’elle est reportée d’une semaine.',
        en: 'There’ll be a strong wind tomorrow. Will sports day still be held? – The teacher says it’ll be a week later.',
      },
      why: {
        fr: 'On demande si la journée sportive, 运动会 (yùndònghuì), a lieu ; la réponse la reporte d’une semaine : 晚一个星期 (wǎn yí ge xīngqī).',
        en: 'The question is whether sports day, 运动会 (yùndònghuì), is held; the reply puts it off by a week: 晚一个星期 (wǎn yí ge xīngqī).',
        zh: '刮大风不能开运动会，要晚一个星期再开。',
      },
    },
    {
      read: '我到北京快十年了。',
      answer: '可是一过节，还是特别想妈妈做的菜。',
      meaning: {
        fr: 'Cela fait bientôt dix ans que je suis à Pékin. – Mais dès que vient une fête, la cuisine de ma mère me manque toujours terriblement.',
        en: 'I’ve been in Beijing for nearly ten years. – But whenever a festival comes, I still miss my mother’s cooking terribly.',
      },
      why: {
        fr: '« 可是……还是…… » (kěshì… háishi…) : malgré dix ans loin de chez soi, les fêtes, 过节 (guòjié), rappellent encore les plats de la mère.',
        en: '可是……还是…… (kěshì… háishi…): in spite of ten years away, festivals, 过节 (guòjié), still bring back Mother’s cooking.',
        zh: '离开家十年了，可是过节的时候还是想家里的菜。',
      },
    },
    {
      read: '请大家把手机关上。',
      answer: '表演五分钟以后开始。',
      meaning: {
        fr: 'Éteignez vos téléphones, s’il vous plaît. – Le spectacle commence dans cinq minutes.',
        en: 'Please turn off your phones, everybody. – The performance starts in five minutes.',
      },
      why: {
        fr: 'On éteint son téléphone, 关手机 (guān shǒujī), parce qu’un spectacle, 表演 (biǎoyǎn), va commencer.',
        en: 'Phones are turned off, 关手机 (guān shǒujī), because a performance, 表演 (biǎoyǎn), is about to start.',
        zh: '看表演的时候不能打电话，所以开始以前要关手机。',
      },
    },
    {
      read: '这条路现在走不了。',
      answer: '前面的大树被风刮到地上了。',
      meaning: {
        fr: 'On ne peut pas passer par cette route en ce moment. – Le grand arbre, là devant, a été jeté à terre par le vent.',
        en: 'This road can’t be used at the moment. – The big tree ahead has been blown to the ground by the wind.',
      },
      why: {
        fr: '« 走不了 » (zǒu bu liǎo) : on ne peut pas passer, parce que le vent a couché un arbre, 树 (shù), devant.',
        en: '走不了 (zǒu bu liǎo), “one can’t get through”, because the wind has brought down a tree, 树 (shù), ahead.',
        zh: '大树在地上，车和人都过不去，所以这条路走不了。',
      },
    },
    {
      read: '小陈突然决定不搬家了。',
      answer: '他说离公司近最重要。',
      meaning: {
        fr: 'Xiao Chen a soudain décidé de ne plus déménager. – Il dit que le plus important, c’est d’être près du bureau.',
        en: 'Xiao Chen has suddenly decided not to move after all. – He says that being close to the office matters most.',
      },
      why: {
        fr: '« 他 » (tā) est Xiao Chen. Ne pas déménager, 不搬家 (bù bānjiā), lui permet de rester près, 近 (jìn), du bureau.',
        en: '他 (tā) is Xiao Chen. Not moving, 不搬家 (bù bānjiā), keeps him close, 近 (jìn), to the office.',
        zh: '“他”就是小陈，现在的家离公司近，所以他不搬了。',
      },
    },
    {
      read: '桌子上的蛋糕怎么少了一块？',
      answer: '别看我，我刚进门。',
      meaning: {
        fr: 'Pourquoi manque-t-il une part du gâteau sur la table ? – Ne me regarde pas, je viens d’arriver.',
        en: 'Why is there a slice missing from the cake on the table? – Don’t look at me, I’ve only just come in.',
      },
      why: {
        fr: '« 别看我 » (bié kàn wǒ), « ne me regarde pas », veut dire « ce n’est pas moi » : qui vient d’entrer n’a pas pu manger le gâteau.',
        en: '别看我 (bié kàn wǒ), “don’t look at me”, means “it wasn’t me”: somebody who has just come in can’t have eaten the cake.',
        zh: '“别看我”的意思是“不是我吃的”，因为他刚进门。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '我已经____每天早上喝一杯热水了。',
      answer: '习惯',
      meaning: {
        fr: 'Je me suis habitué à boire un verre d’eau chaude tous les matins.',
        en: 'I’ve got used to drinking a cup of hot water every morning.',
      },
      why: {
        fr: '« 习惯 » (xíguàn), c’est avoir l’habitude : « 每天 », « tous les jours », y mène.',
        en: '习惯 (xíguàn) is “to be used to”; 每天, “every day”, leads to it.',
        zh: '每天都做的事，时间长了就习惯了。',
      },
    },
    {
      read: '找了三个月，小林____有工作了。',
      answer: '终于',
      meaning: {
        fr: 'Après trois mois de recherche, Xiao Lin a enfin du travail.',
        en: 'After looking for three months, Xiao Lin finally has a job.',
      },
      why: {
        fr: '« 终于 » (zhōngyú), « enfin », se dit de ce qui arrive après une longue attente, ici trois mois.',
        en: '终于 (zhōngyú), “finally”, is said of what comes after a long wait, here three months.',
        zh: '等了很久的事有了结果，用“终于”。',
      },
    },
    {
      read: '门口那____白色的车是谁的？',
      answer: '辆',
      meaning: {
        fr: 'À qui est la voiture blanche devant la porte ?',
        en: 'Whose is the white car by the door?',
      },
      why: {
        fr: '« 辆 » (liàng) sert à compter les véhicules : 那辆车 (nà liàng chē), cette voiture.',
        en: '辆 (liàng) is the measure word for vehicles: 那辆车 (nà liàng chē), “that car”.',
        zh: '说车的时候，量词用“辆”。',
      },
    },
    {
      read: '外面风太大，我没听____你说什么。',
      answer: '清楚',
      meaning: {
        fr: 'Il y a trop de vent dehors, je n’ai pas bien entendu ce que tu disais.',
        en: 'It’s too windy outside. I didn’t hear clearly what you said.',
      },
      why: {
        fr: '« 清楚 » (qīngchu), « clair », dit après « 听 » (tīng) que l’on a bien entendu.',
        en: '清楚 (qīngchu), “clear”, says after 听 (tīng) that one has heard well.',
        zh: '“听清楚”就是听得很明白。风太大，所以没听清楚。',
      },
    },
    {
      read: '从我家到学校，要____一个很大的公园。',
      answer: '经过',
      meaning: {
        fr: 'Pour aller de chez moi à l’école, on passe par un très grand parc.',
        en: 'On the way from my home to school, one passes a very big park.',
      },
      why: {
        fr: '« 经过 » (jīngguò), c’est passer par un endroit en chemin, ici un parc.',
        en: '经过 (jīngguò) is to pass a place on the way, here a park.',
        zh: '从一个地方到另一个地方，路上有公园，就是经过公园。',
      },
    },
    {
      read: 'A：你出国以后，家里的猫怎么办？ B：我姐姐说她愿意____它。',
      answer: '照顾',
      meaning: {
        fr: 'Quand tu seras à l’étranger, que deviendra ton chat ? – Ma grande sœur dit qu’elle veut bien s’en occuper.',
        en: 'What will happen to your cat when you go abroad? – My older sister says she’s willing to look after it.',
      },
      why: {
        fr: '« 照顾 » (zhàogù), c’est prendre soin de quelqu’un, ici du chat resté à la maison.',
        en: '照顾 (zhàogù) is “to look after”, here the cat that stays at home.',
        zh: '主人不在家，猫需要有人照顾。',
      },
    },
    {
      read: 'A：喂，是王经理吗？ B：您打错了，这个____现在是我的。',
      answer: '号码',
      meaning: {
        fr: 'Allô, c’est le directeur Wang ? – Vous vous trompez, ce numéro est à moi maintenant.',
        en: 'Hello, is that Manager Wang? – You’ve got the wrong person. This number is mine now.',
      },
      why: {
        fr: '« 号码 » (hàomǎ) est un numéro ; « 打错了 » (dǎ cuò le), on s’est trompé en appelant.',
        en: '号码 (hàomǎ) is a number; 打错了 (dǎ cuò le) says that the caller has reached the wrong person.',
        zh: '打电话要用号码，这个号码换了主人，所以打错了。',
      },
    },
    {
      read: 'A：今天的鱼怎么样？ B：早上才从海边送来，____极了。',
      answer: '新鲜',
      meaning: {
        fr: 'Comment est le poisson aujourd’hui ? – Il est arrivé de la côte ce matin, il est on ne peut plus frais.',
        en: 'What’s the fish like today? – It only came in from the coast this morning. It’s as fresh as can be.',
      },
      why: {
        fr: '« 新鲜 » (xīnxiān), c’est frais : le poisson vient d’arriver. « 极了 » (jí le) suit un adjectif et le renforce.',
        en: '新鲜 (xīnxiān) is “fresh”: the fish has just come in. 极了 (jí le) follows an adjective and makes it stronger.',
        zh: '鱼早上刚送来，所以很新鲜。“极了”在形容词后边，意思是“非常”。',
      },
    },
    {
      read: 'A：咱们在哪儿见面？ B：图书馆____公园门口都行，你选吧。',
      answer: '或者',
      meaning: {
        fr: 'Où est-ce qu’on se retrouve ? – À la bibliothèque ou à l’entrée du parc, comme tu veux, choisis.',
        en: 'Where shall we meet? – At the library or at the park gate, either is fine. You choose.',
      },
      why: {
        fr: '« 或者 » (huòzhě), « ou », relie deux possibilités dans une affirmation ; « 你选吧 », « choisis », le confirme.',
        en: '或者 (huòzhě), “or”, joins two possibilities in a statement; 你选吧, “you choose”, confirms it.',
        zh: '两个地方选一个，不是问题的时候用“或者”。',
      },
    },
    {
      read: 'A：你的脸怎么这么红？ B：从昨天晚上到现在，我____在发烧。',
      answer: '一直',
      meaning: {
        fr: 'Pourquoi as-tu le visage si rouge ? – Depuis hier soir, j’ai tout le temps de la fièvre.',
        en: 'Why is your face so red? – I’ve had a fever all the time since last night.',
      },
      why: {
        fr: '« 一直 » (yìzhí) dit que quelque chose dure sans cesser, « 从……到现在 », d’un moment jusqu’à maintenant.',
        en: '一直 (yìzhí) says that something goes on without a break, 从……到现在, from some time until now.',
        zh: '从昨天晚上到现在都没停，就是“一直”。',
      },
    },
  ],
  reading_comprehension: [
    {
      read: '爷爷有一个旧笔记本，每一页都写着那天买了什么、花了多少钱。最早的一页是五十年前的，那时候一个鸡蛋才几分钱。',
      ask: '爷爷在笔记本上写什么？',
      answer: '买东西用的钱',
      wrong: ['小时候听的故事', '做鸡蛋的方法'],
      meaning: {
        fr: 'Grand-père a un vieux carnet où, à chaque page, il est écrit ce qu’on a acheté ce jour-là et combien on a dépensé. La première page a cinquante ans ; à l’époque, un œuf ne coûtait que quelques centimes. – Qu’écrit le grand-père dans son carnet ?',
        en: 'Grandpa has an old notebook. Every page tells what was bought that day and how much was spent. The earliest page is fifty years old; in those days an egg cost only a few fen. – What does Grandpa write in his notebook?',
      },
      why: {
        fr: '« 花了多少钱 » (huā le duōshao qián) : combien on a dépensé, jour après jour. L’œuf n’est qu’un exemple de prix.',
        en: '花了多少钱 (huā le duōshao qián): how much was spent, day after day. The egg is only an example of a price.',
        zh: '笔记本上写着每天买了什么、花了多少钱。鸡蛋只是一个例子。',
      },
    },
    {
      read: '在我们办公室，谁迟到谁就给大家买咖啡。小张上星期迟到了三次，这个星期他每天第一个到。他说，咖啡太贵了。',
      ask: '这个星期小张为什么到得早？',
      answer: '不想再花钱了',
      wrong: ['早上咖啡便宜', '经理让他早点儿来'],
      meaning: {
        fr: 'Dans notre bureau, celui qui arrive en retard offre le café à tout le monde. La semaine dernière, Xiao Zhang a été en retard trois fois ; cette semaine, il arrive chaque jour le premier. Il dit que le café est trop cher. – Pourquoi Xiao Zhang arrive-t-il tôt cette semaine ?',
        en: 'In our office, whoever is late buys coffee for everybody. Last week Xiao Zhang was late three times; this week he has been the first to arrive every day. He says coffee is too expensive. – Why is Xiao Zhang coming in early this week?',
      },
      why: {
        fr: '« 谁迟到谁就…… » (shéi chídào shéi jiù…) : qui est en retard paie. Il arrive tôt pour ne plus dépenser, 花钱 (huā qián), et non parce qu’on le lui demande.',
        en: '谁迟到谁就…… (shéi chídào shéi jiù…): whoever is late pays. He comes early so as to spend no more, 花钱 (huā qián), not because he was told to.',
        zh: '迟到的人要给大家买咖啡，他觉得太贵，所以不敢再迟到。',
      },
    },
    {
      read: '周一到周三电梯不能用，请大家走楼梯。家里有老人或者病人需要下楼的，请给我们打电话，我们来帮忙。',
      ask: '谁可以打电话找人帮忙？',
      answer: '八十岁的爷爷',
      wrong: ['放学回家的学生', '刚下班的经理'],
      meaning: {
        fr: 'De lundi à mercredi, l’ascenseur est hors service ; prenez l’escalier, s’il vous plaît. Si une personne âgée ou malade de votre famille doit descendre, téléphonez-nous, nous viendrons vous aider. – Qui peut téléphoner pour demander de l’aide ?',
        en: 'From Monday to Wednesday the lift is out of use; please take the stairs. If there is an old or ill person in your home who needs to go down, please ring us and we’ll come and help. – Who can ring to ask for help?',
      },
      why: {
        fr: 'On aide les personnes âgées, 老人 (lǎorén), et les malades, 病人 (bìngrén) : un grand-père de quatre-vingts ans en est une. Les autres prennent l’escalier.',
        en: 'Help is for old people, 老人 (lǎorén), and ill people, 病人 (bìngrén): a grandfather of eighty is one of them. The others take the stairs.',
        zh: '老人和病人可以打电话，八十岁的爷爷是老人。其他人自己走楼梯。',
      },
    },
    {
      read: '妹妹小时候特别怕水，洗头都会哭。去年夏天，一个朋友教她游泳，现在每到周末，爸爸叫她三遍，她都不愿意从水里出来。',
      ask: '妹妹现在怎么样？',
      answer: '爱上了游泳',
      wrong: ['还是很怕水', '不爱洗头发'],
      meaning: {
        fr: 'Petite, ma sœur avait très peur de l’eau ; elle pleurait même quand on lui lavait la tête. L’été dernier, un ami lui a appris à nager, et maintenant, chaque week-end, papa doit l’appeler trois fois, et elle ne veut toujours pas sortir de l’eau. – Comment est la petite sœur maintenant ?',
        en: 'When she was small, my younger sister was so afraid of water that she cried even when her hair was washed. Last summer a friend taught her to swim, and now every weekend Dad calls her three times and she still doesn’t want to come out of the water. – What is the younger sister like now?',
      },
      why: {
        fr: '« 不愿意从水里出来 » (bú yuànyì cóng shuǐ li chūlái) : elle ne veut plus sortir de l’eau, tant elle aime nager. La peur, 怕 (pà), c’était dans son enfance.',
        en: '不愿意从水里出来 (bú yuànyì cóng shuǐ li chūlái): she doesn’t want to come out of the water, so much does she like swimming. Being afraid, 怕 (pà), was when she was small.',
        zh: '爸爸叫她，她都不想从水里出来，说明她现在很爱游泳。怕水是小时候的事。',
      },
    },
    {
      read: '公司楼下有两家饭馆。东边那家便宜，可是要等很久；西边那家贵五块，坐下就能吃。中午我只能休息半个小时，所以常去西边。',
      ask: '他为什么常去西边的饭馆？',
      answer: '不用等很久',
      wrong: ['比东边便宜', '离公司更近'],
      meaning: {
        fr: 'En bas de notre entreprise, il y a deux restaurants. Celui de l’est est bon marché, mais il faut attendre longtemps ; celui de l’ouest coûte cinq yuans de plus, mais on mange dès qu’on s’assied. À midi, je n’ai qu’une demi-heure de pause, alors je vais souvent à l’ouest. – Pourquoi va-t-il souvent au restaurant de l’ouest ?',
        en: 'There are two restaurants downstairs from our company. The one to the east is cheap, but one has to wait a long time; the one to the west is five yuan dearer, but one can eat as soon as one sits down. At noon I have only half an hour’s break, so I often go to the west one. – Why does he often go to the restaurant to the west?',
      },
      why: {
        fr: '« 坐下就能吃 » (zuò xià jiù néng chī) : on mange aussitôt assis, et sa pause est courte. C’est l’autre restaurant qui est bon marché, 便宜 (piányi).',
        en: '坐下就能吃 (zuò xià jiù néng chī): one eats as soon as one sits down, and his break is short. It is the other restaurant that is cheap, 便宜 (piányi).',
        zh: '他休息的时间短，西边那家坐下就能吃。便宜的是东边那家。',
      },
    },
    {
      read: '这个城市的秋天不长，常常刚把短裤放进箱子，就要找大衣了。可是我最喜欢的还是秋天，因为天很蓝，而且不冷不热。',
      ask: '这个城市的秋天：',
      answer: '很快就过去',
      wrong: ['比冬天还冷', '常常刮大风'],
      meaning: {
        fr: 'Dans cette ville, l’automne n’est pas long : souvent, on vient à peine de ranger les shorts dans la valise qu’il faut déjà chercher son manteau. Pourtant, c’est la saison que je préfère, parce que le ciel est bien bleu et qu’il ne fait ni froid ni chaud. – L’automne de cette ville…',
        en: 'Autumn in this city isn’t long: often one has only just put one’s shorts away in a suitcase when it’s time to look for a coat. But autumn is still my favourite, because the sky is so blue and it’s neither cold nor hot. – Autumn in this city…',
      },
      why: {
        fr: '« 不长 » (bù cháng) : il ne dure pas. Des shorts au manteau, il n’y a que peu de jours ; et il ne fait ni froid ni chaud, 不冷不热 (bù lěng bú rè).',
        en: '不长 (bù cháng): it doesn’t last. From shorts to a coat there are only a few days, and it is neither cold nor hot, 不冷不热 (bù lěng bú rè).',
        zh: '“不长”就是时间短，很快就到冬天了。秋天不冷不热，也没说刮风。',
      },
    },
    {
      read: '先生，您的箱子多了六公斤。如果不想多花钱，可以拿几件衣服出来，穿在身上或者放进您的小包里。离起飞还有一个小时，别着急。',
      ask: '说话的人最可能在哪儿工作？',
      answer: '机场',
      wrong: ['宾馆', '商场'],
      meaning: {
        fr: 'Monsieur, votre valise pèse six kilos de trop. Si vous ne voulez pas payer de supplément, vous pouvez en sortir quelques vêtements et les mettre sur vous ou dans votre petit sac. Le décollage n’est que dans une heure, ne vous pressez pas. – Où la personne qui parle travaille-t-elle probablement ?',
        en: 'Sir, your suitcase is six kilos over. If you don’t want to pay extra, you can take out a few clothes and put them on or into your small bag. There’s still an hour until take-off, so don’t worry. – Where is the speaker most likely to work?',
      },
      why: {
        fr: 'On pèse la valise, et « 起飞 » (qǐfēi), c’est décoller : la scène est à l’aéroport, 机场 (jīchǎng). Les vêtements ne sont pas à vendre.',
        en: 'The suitcase is weighed, and 起飞 (qǐfēi) is “to take off”: this is at an airport, 机场 (jīchǎng). The clothes aren’t for sale.',
        zh: '“起飞”说的是飞机，箱子太重要多花钱，所以是在机场。',
      },
    },
    {
      read: '刚结婚的时候，我总觉得丈夫说得太少。现在我明白了，家里有一个安静的人真好，因为我和女儿总有说不完的话。',
      ask: '她丈夫是一个什么样的人？',
      answer: '不爱说话',
      wrong: ['热情极了', '总是生气'],
      meaning: {
        fr: 'Quand nous venions de nous marier, je trouvais toujours que mon mari parlait trop peu. Maintenant, j’ai compris : c’est vraiment bien d’avoir quelqu’un de calme à la maison, parce que ma fille et moi avons toujours mille choses à nous dire. – Quel genre d’homme est son mari ?',
        en: 'When we had just got married, I always felt that my husband talked too little. Now I understand: it’s really good to have one quiet person at home, because my daughter and I never run out of things to say. – What kind of man is her husband?',
      },
      why: {
        fr: '« 说得太少 » (shuō de tài shǎo), parler trop peu, et « 安静 » (ānjìng), calme, disent la même chose du mari. Ce sont la femme et la fille qui parlent beaucoup.',
        en: '说得太少 (shuō de tài shǎo), “talks too little”, and 安静 (ānjìng), “quiet”, say the same of the husband. It is his wife and daughter who talk a lot.',
        zh: '丈夫说得少、很安静，就是不爱说话。爱说话的是她和女儿。',
      },
    },
    {
      read: '我们小区要选一种新树。李阿姨想要春天能开花的，王叔叔想要秋天会变红的，孩子们说，最好是爬得上去的。',
      ask: '孩子们想要什么样的树？',
      answer: '能在上面玩的',
      wrong: ['可以看花的', '秋天会变颜色的'],
      meaning: {
        fr: 'Notre résidence doit choisir une nouvelle sorte d’arbres. Mme Li en voudrait qui fleurissent au printemps, M. Wang en voudrait qui rougissent en automne, et les enfants disent que le mieux serait de pouvoir y grimper. – Quels arbres veulent les enfants ?',
        en: 'Our housing estate has to choose a new kind of tree. Auntie Li wants one that flowers in spring, Uncle Wang wants one that turns red in autumn, and the children say that the best would be one they can climb. – What kind of tree do the children want?',
      },
      why: {
        fr: '« 爬得上去 » (pá de shàngqù) : on peut y grimper, donc y jouer. Les fleurs, c’est l’idée de Mme Li, et la couleur, celle de M. Wang.',
        en: '爬得上去 (pá de shàngqù): one can climb it, and so play in it. The flowers are Auntie Li’s wish, the colour Uncle Wang’s.',
        zh: '孩子们想爬树，就是想在树上玩。看花和变颜色是大人的想法。',
      },
    },
    {
      read: '昨天在地铁上，我看见一个男孩儿一边看书一边哭。我想问他怎么了，可是一看见书的名字就明白了，那本书我也看哭过。',
      ask: '男孩儿为什么哭？',
      answer: '故事让人难过',
      wrong: ['地铁坐错站了', '这次没考好'],
      meaning: {
        fr: 'Hier, dans le métro, j’ai vu un garçon qui pleurait en lisant. Je voulais lui demander ce qu’il avait, mais dès que j’ai vu le titre du livre, j’ai compris : ce livre m’a fait pleurer aussi. – Pourquoi le garçon pleure-t-il ?',
        en: 'Yesterday on the underground I saw a boy crying as he read. I wanted to ask him what was wrong, but as soon as I saw the title of the book I understood: that book made me cry too. – Why is the boy crying?',
      },
      why: {
        fr: '« 那本书我也看哭过 » (nà běn shū wǒ yě kàn kū guo) : le livre avait déjà fait pleurer quelqu’un ; c’est donc son histoire, 故事 (gùshi), qui est triste.',
        en: '那本书我也看哭过 (nà běn shū wǒ yě kàn kū guo): the book has made somebody else cry before, so it is its story, 故事 (gùshi), that is sad.',
        zh: '“我”看那本书的时候也哭过，所以是书里的故事让人难过。',
      },
    },
  ],
} satisfies Hsk3Paper;

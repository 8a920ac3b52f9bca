/*
 * Supplies the content of one Chinese practice paper as plain data: seven sections of ten items,
 * with no logic of its own. Four sections hold spoken text under `say`, three hold printed text
 * under `read`. Each item joins its prompt to a solution, which is a picture key, a truth flag or
 * an answer string. Every item also carries a French and English translation in `meaning`, and an
 * explanation in `why` that adds Chinese. The type import is erased at compile time and only
 * serves the check at the end of the object.
 */
import type { Hsk3Paper } from '../paper-format';

/**
 * `satisfies` checks the object against the type without widening its inferred type. Where `say`
 * is a list, its last entry in the two audio choice sections is the question, but in the picture
 * section both entries are dialogue. `wrong` holds two distractors; matching and cloze items have
 * none, and their answers differ within each section. Each cloze `read` has one `____`. Changing a
 * number means changing answer, distractors, `meaning` and `why` together: 80 staff, less 40 by
 * underground and 30 cycling, leaves 10 drivers, while the distractors 30 and 40 are the other two
 * groups.
 */
export default {
  audio_dialogue_image_choice: [
    {
      say: ['它一直动来动去，我头疼，还有多久到？', '快了，你看远的地方，别看水。'],
      picture: 'ship',
      meaning: {
        fr: 'Ça bouge tout le temps, j’ai mal à la tête ; on arrive dans combien de temps ? – Bientôt. Regarde au loin, pas l’eau.',
        en: 'It keeps moving about and my head aches. How long until we’re there? – Soon. Look into the distance, not at the water.',
      },
      why: {
        fr: 'Cela bouge, et l’on conseille de ne pas regarder l’eau, 水 (shuǐ) : on est en bateau, 船 (chuán).',
        en: 'It keeps moving, and the advice is not to look at the water, 水 (shuǐ): they are on a ship, 船 (chuán).',
        zh: '在水上动来动去，让人头疼的，是船。',
      },
    },
    {
      say: ['我试了三次，肉还是回到盘子里了。', '你的手离上面近一点儿，再试一次。'],
      picture: 'chopsticks',
      meaning: {
        fr: 'J’ai essayé trois fois, et la viande est toujours retombée dans l’assiette. – Mets ta main un peu plus haut et réessaie.',
        en: 'I’ve tried three times, and the meat keeps ending up back on the plate. – Hold your hand a bit nearer the top and try again.',
      },
      why: {
        fr: 'La viande retombe dans l’assiette, 盘子 (pánzi), parce que la main tient mal les baguettes, 筷子 (kuàizi).',
        en: 'The meat falls back on the plate, 盘子 (pánzi), because the hand isn’t holding the chopsticks, 筷子 (kuàizi), well.',
        zh: '肉总是拿不起来，要换一下手的地方，他在学用筷子。',
      },
    },
    {
      say: ['等等我！你怎么一点儿也不累？', '我每天早上都这样，从家到公园再回来，一共五千米。'],
      picture: 'run',
      meaning: {
        fr: 'Attends-moi ! Comment fais-tu pour n’être pas du tout fatigué ? – Je fais ça tous les matins : de la maison au parc et retour, cinq mille mètres en tout.',
        en: 'Wait for me! How come you’re not tired at all? – I do this every morning, from home to the park and back, five thousand metres altogether.',
      },
      why: {
        fr: 'Cinq mille mètres, 米 (mǐ), tous les matins, et l’autre n’arrive plus à suivre : ils courent, 跑步 (pǎobù).',
        en: 'Five thousand metres, 米 (mǐ), every morning, and the other can’t keep up: they are running, 跑步 (pǎobù).',
        zh: '每天早上五千米，另一个人跟不上，他们在跑步。',
      },
    },
    {
      say: ['它的毛这么长，夏天热不热啊？', '热，所以每年夏天以前，它的毛就变成我们的大衣了。'],
      picture: 'sheep',
      meaning: {
        fr: 'Avec un poil aussi long, il n’a pas chaud en été ? – Si, c’est pourquoi, chaque année avant l’été, son poil devient nos manteaux.',
        en: 'With such a long coat, isn’t it hot in summer? – It is. So every year before summer its coat becomes our coats.',
      },
      why: {
        fr: 'Avec son poil, 毛 (máo), on fait des manteaux, 大衣 (dàyī) : c’est de la laine, et l’animal est un mouton, 羊 (yáng).',
        en: 'Its hair, 毛 (máo), is made into coats, 大衣 (dàyī): that is wool, and the animal is a sheep, 羊 (yáng).',
        zh: '毛可以做大衣的动物是羊。',
      },
    },
    {
      say: ['别急着打开，等客人走了再看。', '可是我现在就想知道里面是什么！'],
      picture: 'gift',
      meaning: {
        fr: 'Ne l’ouvre pas tout de suite, attends que les invités soient partis. – Mais je veux savoir maintenant ce qu’il y a dedans !',
        en: 'Don’t open it yet. Wait until the guests have gone. – But I want to know what’s inside now!',
      },
      why: {
        fr: 'Les invités, 客人 (kèrén), l’ont apporté, et l’on ne sait pas encore ce qu’il contient : c’est un cadeau, 礼物 (lǐwù).',
        en: 'The guests, 客人 (kèrén), brought it, and nobody knows yet what is inside: it is a present, 礼物 (lǐwù).',
        zh: '客人送来的，还不知道里面是什么，就是礼物。',
      },
    },
    {
      say: ['还是绿的呢，能吃吗？', '放两天，变黄了就甜了。'],
      picture: 'banana',
      meaning: {
        fr: 'Elles sont encore vertes, ça se mange ? – Laisse-les deux jours ; une fois jaunes, elles seront sucrées.',
        en: 'They’re still green. Can you eat them? – Leave them for two days. They’ll be sweet when they’ve turned yellow.',
      },
      why: {
        fr: 'Vertes d’abord, puis jaunes, 黄 (huáng), et sucrées, 甜 (tián) : ce sont des bananes, 香蕉 (xiāngjiāo).',
        en: 'Green at first, then yellow, 黄 (huáng), and sweet, 甜 (tián): these are bananas, 香蕉 (xiāngjiāo).',
        zh: '从绿变黄，黄了才甜的水果，是香蕉。',
      },
    },
    {
      say: ['请问，有没有关于中国历史的？', '有。这本里面有画儿，孩子也喜欢看，才三十块。'],
      picture: 'bookshop',
      meaning: {
        fr: 'Excusez-moi, avez-vous quelque chose sur l’histoire de la Chine ? – Oui. Celui-ci est illustré, il plaît aussi aux enfants, et il ne coûte que trente yuans.',
        en: 'Excuse me, do you have anything on Chinese history? – Yes. This one has pictures in it, children enjoy it too, and it’s only thirty yuan.',
      },
      why: {
        fr: '« 本 » (běn) compte les livres, et celui-ci coûte trente yuans : on est dans une librairie, 书店 (shūdiàn).',
        en: '本 (běn) counts books, and this one costs thirty yuan: they are in a bookshop, 书店 (shūdiàn).',
        zh: '“这本”说的是书，三十块可以买，所以是在书店。',
      },
    },
    {
      say: ['你又站到我的脚上了！', '对不起，音乐太快了，我跟不上。'],
      picture: 'dance',
      meaning: {
        fr: 'Tu m’as encore marché sur le pied ! – Excuse-moi, la musique est trop rapide, je n’arrive pas à suivre.',
        en: 'You’re standing on my foot again! – Sorry, the music’s too fast. I can’t keep up.',
      },
      why: {
        fr: 'Des pieds, 脚 (jiǎo), qui doivent suivre la musique, 音乐 (yīnyuè) : on danse, 跳舞 (tiàowǔ).',
        en: 'Feet, 脚 (jiǎo), that have to keep up with the music, 音乐 (yīnyuè): they are dancing, 跳舞 (tiàowǔ).',
        zh: '脚要跟着音乐动，两个人在跳舞。',
      },
    },
    {
      say: ['我跳起来也进不了球，你站着就行！', '个子不高没关系，你跑得快，把球给我吧。'],
      picture: 'basketball',
      meaning: {
        fr: 'Même en sautant, je ne marque pas, et toi, tu y arrives sans bouger ! – Ce n’est pas grave d’être petit : tu cours vite, passe-moi le ballon.',
        en: 'I can’t score even when I jump, and you can do it standing still! – It doesn’t matter that you’re not tall. You run fast. Pass me the ball.',
      },
      why: {
        fr: 'Il faut sauter, 跳 (tiào), pour marquer, et les grands sont à l’aise : c’est le basket, 篮球 (lánqiú).',
        en: 'One has to jump, 跳 (tiào), to score, and it is easy for tall people: this is basketball, 篮球 (lánqiú).',
        zh: '要跳起来才能进球，个子高的人更容易，这是打篮球。',
      },
    },
    {
      say: ['经理，对不起，今天的会我去不了了。', '没事，多喝水，睡一觉，明天好了再来。'],
      picture: 'ill_in_bed',
      meaning: {
        fr: 'Monsieur le directeur, je suis désolé, je ne pourrai pas venir à la réunion d’aujourd’hui. – Ce n’est rien ; buvez beaucoup, dormez, et revenez demain si ça va mieux.',
        en: 'I’m sorry, sir, I can’t come to today’s meeting. – That’s all right. Drink plenty of water, get some sleep, and come back tomorrow when you’re better.',
      },
      why: {
        fr: '« 好了再来 » (hǎo le zài lái), « revenez quand cela ira mieux » : il est malade et reste au lit.',
        en: '好了再来 (hǎo le zài lái), “come back when you’re better”: he is ill and stays in bed.',
        zh: '经理让他喝水、睡觉，好了再来，说明他生病了，在家休息。',
      },
    },
  ],
  audio_true_false: [
    {
      say: '我和楼下邻居的名字只差一个字，所以我常常收到她的信。我一封一封地送下去，时间长了，我们就成了好朋友。',
      claim: '她们是因为信认识的。',
      fits: true,
      meaning: {
        fr: 'Mon nom et celui de ma voisine du dessous ne diffèrent que d’un caractère, si bien que je reçois souvent ses lettres. Je les lui ai descendues une à une, et avec le temps, nous sommes devenues de bonnes amies. – Elles se sont connues grâce à des lettres.',
        en: 'My name and that of my neighbour downstairs differ by only one character, so I often get her letters. I took them down to her one by one, and in time we became good friends. – They got to know each other through letters.',
      },
      why: {
        fr: '« 一封一封地送下去 » (yì fēng yì fēng de sòng xiàqù) : en descendant les lettres, 信 (xìn), elle a fait connaissance avec sa voisine.',
        en: '一封一封地送下去 (yì fēng yì fēng de sòng xiàqù): taking the letters, 信 (xìn), down is how she got to know her neighbour.',
        zh: '她常常给邻居送信，送着送着就成了朋友。',
      },
    },
    {
      say: '那家电影院很小，只能坐二十个人。电影开始以前，老先生会一杯一杯地给大家送热茶，再介绍一下今天的电影。',
      claim: '老先生对客人很热情。',
      fits: true,
      meaning: {
        fr: 'Ce cinéma est tout petit, il n’a que vingt places. Avant le film, le vieux monsieur sert à chacun une tasse de thé chaud, puis présente le film du jour. – Le vieux monsieur est accueillant avec ses clients.',
        en: 'That cinema is tiny, with room for only twenty people. Before the film starts, the old gentleman brings everybody a cup of hot tea, and then says a few words about today’s film. – The old gentleman is warm towards his customers.',
      },
      why: {
        fr: 'Offrir du thé, 送热茶 (sòng rè chá), à chacun et présenter le film, c’est être accueillant : 热情 (rèqíng).',
        en: 'Bringing everybody hot tea, 送热茶 (sòng rè chá), and introducing the film is being warm: 热情 (rèqíng).',
        zh: '他给每个人送热茶，还介绍电影，说明很热情。',
      },
    },
    {
      say: '我的手机突然没有声音了，我马上拿到店里去检查。店里的人看了一下就还给我，说：“先生，您的耳机还开着呢。”',
      claim: '他的手机坏了。',
      fits: false,
      meaning: {
        fr: 'Tout à coup, mon téléphone n’avait plus de son, et je l’ai tout de suite apporté au magasin pour le faire vérifier. Là, on l’a regardé un instant avant de me le rendre : « Monsieur, vos écouteurs sont encore allumés. » – Son téléphone est en panne.',
        en: 'My phone suddenly had no sound, and I took it straight to the shop to be checked. They looked at it for a moment and gave it back to me, saying, “Sir, your earphones are still on.” – His phone is broken.',
      },
      why: {
        fr: 'Le son sortait des écouteurs, 耳机 (ěrjī), encore allumés : le téléphone marche donc très bien.',
        en: 'The sound was coming out of the earphones, 耳机 (ěrjī), which were still on, so there is nothing wrong with the phone.',
        zh: '手机没有声音，是因为耳机还开着，手机没有坏。',
      },
    },
    {
      say: '公司让大家写一件最近开心的事。我想了半天，写了一页。小苏只用了一分钟，写的是：“明天周六。”',
      claim: '小苏写得比他多。',
      fits: false,
      meaning: {
        fr: 'Dans notre entreprise, on a demandé à chacun d’écrire ce qui l’avait réjoui ces derniers temps. J’ai longtemps réfléchi et rempli une page. Xiao Su n’a mis qu’une minute ; il avait écrit : « Demain, c’est samedi. » – Xiao Su a écrit plus que lui.',
        en: 'The company asked everybody to write about something that had made them happy lately. I thought for a long time and wrote a page. Xiao Su took only a minute, and wrote: “Tomorrow is Saturday.” – Xiao Su wrote more than he did.',
      },
      why: {
        fr: 'Quatre caractères, « 明天周六 » (míngtiān zhōuliù), contre toute une page, 一页 (yí yè) : Xiao Su a écrit bien moins.',
        en: 'Four characters, 明天周六 (míngtiān zhōuliù), against a whole page, 一页 (yí yè): Xiao Su wrote far less.',
        zh: '“我”写了一页，小苏只写了四个字，所以小苏写得少。',
      },
    },
    {
      say: '爸爸刚学会用手机照相，照片里的人常常没有头。妈妈说，没关系，看衣服就知道是谁。',
      claim: '爸爸照相照得还不太好。',
      fits: true,
      meaning: {
        fr: 'Papa vient d’apprendre à prendre des photos avec son téléphone, et les gens y sont souvent sans tête. Maman dit que ce n’est pas grave, qu’on les reconnaît à leurs vêtements. – Papa ne prend pas encore de très bonnes photos.',
        en: 'Dad has just learned to take photos with his phone, and the people in them often have no heads. Mum says it doesn’t matter, one can tell who they are by their clothes. – Dad isn’t very good at taking photos yet.',
      },
      why: {
        fr: '« 没有头 » (méiyǒu tóu) : les têtes sont coupées, donc les photos sont ratées. La mère plaisante.',
        en: '没有头 (méiyǒu tóu): the heads are cut off, so the photos are no good. The mother is joking.',
        zh: '照片里的人没有头，说明爸爸照得不好。妈妈是在开玩笑。',
      },
    },
    {
      say: '上课的时候，一只小鸟飞进了教室。老师关上灯，打开门，让大家别说话。过了一会儿，它自己出去了。',
      claim: '大家把小鸟拿出去了。',
      fits: false,
      meaning: {
        fr: 'Pendant le cours, un petit oiseau est entré dans la classe. Le professeur a éteint la lumière, ouvert la porte et demandé à tous de se taire. Au bout d’un moment, l’oiseau est sorti tout seul. – Les élèves ont porté le petit oiseau dehors.',
        en: 'During the lesson a little bird flew into the classroom. The teacher turned off the light, opened the door and asked everybody not to speak. After a while it went out by itself. – They carried the little bird out.',
      },
      why: {
        fr: '« 它自己出去了 » (tā zìjǐ chūqù le) : l’oiseau est sorti tout seul, 自己 (zìjǐ), sans que personne le touche.',
        en: '它自己出去了 (tā zìjǐ chūqù le): the bird went out by itself, 自己 (zìjǐ), and nobody touched it.',
        zh: '小鸟是自己飞出去的，没有人拿它。',
      },
    },
    {
      say: '在我们山里，人们说的“很近”跟城里不一样。上次我问路，一位老人说：“很近，过了前面的山就是。”我走了一个下午。',
      claim: '他要去的地方其实不近。',
      fits: true,
      meaning: {
        fr: 'Chez nous, dans la montagne, « tout près » n’a pas le même sens qu’en ville. La dernière fois que j’ai demandé mon chemin, un vieil homme m’a dit : « C’est tout près, juste derrière cette montagne. » J’ai marché tout l’après-midi. – L’endroit où il allait n’est en fait pas tout près.',
        en: 'Up here in the mountains, people don’t mean by “very close” what they mean in the city. The last time I asked the way, an old man said, “It’s very close, just past that mountain.” I walked all afternoon. – The place he was going to isn’t actually close.',
      },
      why: {
        fr: 'Il a marché tout un après-midi, 一个下午 (yí ge xiàwǔ) : c’était loin. « 很近 » n’est que le mot du vieil homme.',
        en: 'He walked for a whole afternoon, 一个下午 (yí ge xiàwǔ), so it was far. 很近 is only what the old man called it.',
        zh: '走了一个下午才到，所以不近。“很近”是老人说的。',
      },
    },
    {
      say: '第一天上班，小董穿了一件新买的白衬衫。到了公司才发现，大家都穿着短裤，经理是骑着自行车进来的。',
      claim: '那家公司要求穿衬衫上班。',
      fits: false,
      meaning: {
        fr: 'Pour son premier jour de travail, Xiao Dong avait mis une chemise blanche toute neuve. C’est en arrivant qu’il a vu que tout le monde était en short, et que le directeur entrait à vélo. – Cette entreprise exige que l’on vienne en chemise.',
        en: 'On his first day at work Xiao Dong put on a new white shirt. Only when he got to the company did he see that everybody was in shorts, and that the manager came in riding a bicycle. – That company requires people to wear a shirt at work.',
      },
      why: {
        fr: 'Tout le monde est en short, 短裤 (duǎnkù), même si Xiao Dong croyait devoir mettre une chemise, 衬衫 (chènshān).',
        en: 'Everybody is in shorts, 短裤 (duǎnkù), although Xiao Dong thought that he needed a shirt, 衬衫 (chènshān).',
        zh: '大家都穿短裤，说明公司没有要求穿衬衫。',
      },
    },
    {
      say: '昨天超市的牛奶买一瓶送一瓶，妈妈一高兴，给了十瓶的钱。现在我们家早饭喝牛奶，晚饭也喝牛奶。',
      claim: '妈妈一共拿回来十瓶牛奶。',
      fits: false,
      meaning: {
        fr: 'Hier, au supermarché, pour une bouteille de lait achetée, la deuxième était offerte ; toute contente, maman en a payé dix. Depuis, chez nous, on boit du lait au petit-déjeuner et du lait au dîner. – Maman a rapporté dix bouteilles de lait en tout.',
        en: 'Yesterday the supermarket gave away a bottle of milk with every bottle bought. Mum was so pleased that she paid for ten. Now we have milk for breakfast and milk for dinner. – Mum brought home ten bottles of milk altogether.',
      },
      why: {
        fr: '« 买一瓶送一瓶 » (mǎi yì píng sòng yì píng) : une achetée, une offerte. Dix payées en font vingt.',
        en: '买一瓶送一瓶 (mǎi yì píng sòng yì píng): buy one, get one free. Ten paid for make twenty.',
        zh: '买一瓶送一瓶，给十瓶的钱就有二十瓶。',
      },
    },
    {
      say: '每天早上六点，姐姐在电视上告诉大家要不要带伞。所以一下雨，邻居们就问她：“你怎么又让天下雨了？”',
      claim: '姐姐在电视上讲天气。',
      fits: true,
      meaning: {
        fr: 'Tous les matins à six heures, ma grande sœur dit à tout le monde, à la télévision, s’il faut prendre un parapluie. Alors, dès qu’il pleut, les voisins lui demandent : « Pourquoi nous fais-tu encore de la pluie ? » – La grande sœur présente la météo à la télévision.',
        en: 'At six every morning my older sister tells people on television whether to take an umbrella. So whenever it rains, the neighbours ask her, “Why have you made it rain again?” – The older sister presents the weather on television.',
      },
      why: {
        fr: 'Dire s’il faut prendre un parapluie, 带伞 (dài sǎn), c’est annoncer le temps, 天气 (tiānqì). Les voisins la taquinent.',
        en: 'Telling people whether to take an umbrella, 带伞 (dài sǎn), is giving the weather, 天气 (tiānqì). The neighbours are teasing her.',
        zh: '告诉大家要不要带伞，就是讲天气。邻居们是在开玩笑。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: [
        '您的手表在我们这儿。请您写一下，它是什么颜色的？',
        '黑的，昨天洗手的时候忘在这里了。',
        '他来做什么？',
      ],
      answer: '拿丢了的手表',
      wrong: ['买一块新手表', '找洗手间'],
      meaning: {
        fr: 'Votre montre est chez nous. Veuillez écrire ici de quelle couleur elle est. – Noire ; je l’ai oubliée ici hier en me lavant les mains. – Que vient-il faire ?',
        en: 'We do have your watch. Please write down here what colour it is. – Black. I left it here yesterday when I washed my hands. – What has he come to do?',
      },
      why: {
        fr: '« 忘在这里 » (wàng zài zhèlǐ), oubliée ici : il vient reprendre sa montre, 手表 (shǒubiǎo), et doit prouver qu’elle est à lui.',
        en: '忘在这里 (wàng zài zhèlǐ), “left here”: he has come to collect his watch, 手表 (shǒubiǎo), and has to show that it is his.',
        zh: '手表昨天忘在这里了，他今天来拿。',
      },
    },
    {
      say: ['小邓，坐前面不是看得更清楚吗？', '是啊，可是老师看我也更清楚。', '小邓为什么不坐前面？'],
      answer: '怕老师看见自己',
      wrong: ['怕看不清楚黑板', '前面没有椅子'],
      meaning: {
        fr: 'Xiao Deng, on voit mieux devant, non ? – Oui, mais le professeur me voit mieux aussi. – Pourquoi Xiao Deng ne s’assied-il pas devant ?',
        en: 'Xiao Deng, can’t you see better at the front? – Yes, but the teacher can see me better too. – Why doesn’t Xiao Deng sit at the front?',
      },
      why: {
        fr: '« 老师看我也更清楚 » (lǎoshī kàn wǒ yě gèng qīngchu) : c’est le regard du professeur qu’il évite. Devant, on voit très bien.',
        en: '老师看我也更清楚 (lǎoshī kàn wǒ yě gèng qīngchu): it is the teacher’s eyes that he avoids. One can see very well from the front.',
        zh: '坐在前面，老师看他也更清楚，他不想这样。',
      },
    },
    {
      say: ['我的白衬衫呢？早上还在椅子上呢。', '妹妹在玩儿“医生看病”，医生都穿白的。', '衬衫最可能在哪儿？'],
      answer: '妹妹身上',
      wrong: ['椅子上', '医院里'],
      meaning: {
        fr: 'Où est ma chemise blanche ? Ce matin, elle était encore sur la chaise. – Ta petite sœur joue au docteur, et les docteurs sont en blanc. – Où est probablement la chemise ?',
        en: 'Where’s my white shirt? It was on the chair this morning. – Your younger sister’s playing doctor, and doctors wear white. – Where is the shirt most likely to be?',
      },
      why: {
        fr: 'La petite sœur joue au médecin, 医生 (yīshēng), et il lui fallait du blanc : elle porte la chemise, 衬衫 (chènshān).',
        en: 'The younger sister is playing doctor, 医生 (yīshēng), and needed something white: she is wearing the shirt, 衬衫 (chènshān).',
        zh: '妹妹在玩儿做医生，要穿白衣服，所以衬衫在她身上。',
      },
    },
    {
      say: ['一张票五十，十个人以上，每人便宜十块。', '我们一共十二个人。', '他们每个人要花多少钱？'],
      answer: '四十',
      wrong: ['五十', '六十'],
      meaning: {
        fr: 'Le billet coûte cinquante yuans ; à partir de dix personnes, c’est dix yuans de moins par personne. – Nous sommes douze en tout. – Combien chacun d’eux paie-t-il ?',
        en: 'A ticket is fifty. For groups of ten or more, it’s ten less each. – There are twelve of us altogether. – How much does each of them pay?',
      },
      why: {
        fr: 'Douze, c’est plus que dix, 十个人以上 (shí ge rén yǐshàng) : chacun paie dix yuans de moins que cinquante.',
        en: 'Twelve is more than ten, 十个人以上 (shí ge rén yǐshàng), so each pays ten less than fifty.',
        zh: '十二个人比十个人多，每个人便宜十块，所以是四十。',
      },
    },
    {
      say: [
        '小沈，这个歌你听了一个晚上了。',
        '奶奶过生日，我要唱给她听，可是有一句总记不住。',
        '小沈为什么一直听这个歌？',
      ],
      answer: '还没学会',
      wrong: ['非常喜欢', '奶奶想听'],
      meaning: {
        fr: 'Xiao Shen, tu écoutes cette chanson depuis le début de la soirée. – C’est l’anniversaire de grand-mère et je vais la lui chanter, mais il y a une phrase que je n’arrive pas à retenir. – Pourquoi Xiao Shen écoute-t-il cette chanson en boucle ?',
        en: 'Xiao Shen, you’ve been listening to this song all evening. – It’s Grandma’s birthday and I’m going to sing it to her, but there’s one line I can never remember. – Why does Xiao Shen keep listening to this song?',
      },
      why: {
        fr: '« 有一句总记不住 » (yǒu yí jù zǒng jì bu zhù) : une phrase lui échappe encore, il n’a donc pas fini d’apprendre la chanson.',
        en: '有一句总记不住 (yǒu yí jù zǒng jì bu zhù): one line won’t stay in his head, so he hasn’t learned the song yet.',
        zh: '有一句总记不住，说明还没学会，所以要一直听。',
      },
    },
    {
      say: [
        '吕女士，您在这个城市住了这么久，一定很喜欢它吧？',
        '是啊。第一天我就走错了路，一位先生带我去了宾馆，后来他成了我丈夫。',
        '吕女士是怎么认识丈夫的？',
      ],
      answer: '他帮过她',
      wrong: ['他是同事', '他开宾馆'],
      meaning: {
        fr: 'Madame Lü, vous habitez depuis si longtemps dans cette ville ; vous devez beaucoup l’aimer. – Oui. Dès le premier jour, je me suis perdue ; un monsieur m’a conduite à l’hôtel, et plus tard, il est devenu mon mari. – Comment Mme Lü a-t-elle connu son mari ?',
        en: 'Ms Lü, you’ve lived in this city for so long. You must love it. – I do. On my very first day I lost my way. A gentleman took me to my hotel, and later he became my husband. – How did Ms Lü get to know her husband?',
      },
      why: {
        fr: 'Perdue, 走错了路 (zǒu cuò le lù), elle a été conduite à l’hôtel par un inconnu qui l’a aidée, 帮 (bāng).',
        en: 'She was lost, 走错了路 (zǒu cuò le lù), and a stranger helped, 帮 (bāng), her find her hotel.',
        zh: '她走错了路，一位先生带她去宾馆，就是帮了她。',
      },
    },
    {
      say: [
        '东边的学校有名，西边的近，你给孩子选哪个？',
        '我希望他每天能多睡一个小时。',
        '孩子最可能去哪个学校？',
      ],
      answer: '离家近的',
      wrong: ['最有名的', '东边那个'],
      meaning: {
        fr: 'L’école de l’est est réputée, celle de l’ouest est plus près ; laquelle choisis-tu pour ton enfant ? – Je voudrais qu’il dorme une heure de plus chaque jour. – Dans quelle école l’enfant ira-t-il probablement ?',
        en: 'The school to the east is famous, the one to the west is close. Which are you choosing for your child? – I’d like him to be able to sleep an hour longer every day. – Which school will the child most likely go to?',
      },
      why: {
        fr: 'Pour dormir plus, 多睡 (duō shuì), il faut partir plus tard, donc aller dans une école toute proche, 近 (jìn). L’école réputée est la plus loin.',
        en: 'To sleep longer, 多睡 (duō shuì), one has to leave later, and so go to a school that is close, 近 (jìn). The famous one is further away.',
        zh: '学校近，早上就可以晚一点儿起床，所以会选近的。',
      },
    },
    {
      say: [
        '苏老师，听说您要回国了，行李都准备好了吗？',
        '都好了，就是小猫放不进箱子里。',
        '苏老师现在担心什么？',
      ],
      answer: '猫怎么办',
      wrong: ['行李太多', '机票太贵'],
      meaning: {
        fr: 'Professeur Su, il paraît que vous rentrez dans votre pays ; vos bagages sont prêts ? – Tout est prêt, sauf que le petit chat ne rentre pas dans la valise. – Qu’est-ce qui préoccupe le professeur Su ?',
        en: 'Teacher Su, I hear you’re going back to your country. Is your luggage ready? – It’s all done, except that the little cat won’t go into the suitcase. – What is worrying Teacher Su now?',
      },
      why: {
        fr: 'C’est une plaisanterie : un chat, 猫 (māo), ne se met pas dans une valise. Le professeur Su ne sait pas quoi faire de lui.',
        en: 'It is a joke: a cat, 猫 (māo), doesn’t go into a suitcase. Teacher Su doesn’t know what to do about it.',
        zh: '猫不能放进箱子带走，苏老师不知道怎么办。',
      },
    },
    {
      say: [
        '小潘，太阳这么好，你看着外面想什么呢？',
        '我买了一件新雨衣，三天了，一次也没穿。',
        '小潘希望天气怎么样？',
      ],
      answer: '下雨',
      wrong: ['刮风', '出太阳'],
      meaning: {
        fr: 'Xiao Pan, il fait un si beau soleil ; à quoi penses-tu en regardant dehors ? – J’ai acheté un imperméable neuf il y a trois jours, et je ne l’ai pas encore mis une seule fois. – Quel temps Xiao Pan espère-t-il ?',
        en: 'Xiao Pan, the sun’s so lovely. What are you thinking about, looking outside? – I bought a new raincoat three days ago, and I haven’t worn it once. – What weather is Xiao Pan hoping for?',
      },
      why: {
        fr: 'Un imperméable, 雨衣 (yǔyī), ne se met que sous la pluie. Il y a déjà du soleil, 太阳 (tàiyáng), et il n’en est pas content.',
        en: 'A raincoat, 雨衣 (yǔyī), is only worn in the rain. There is sun, 太阳 (tàiyáng), already, and that is no use to him.',
        zh: '下雨才能穿雨衣，小潘想穿新雨衣，所以希望下雨。',
      },
    },
    {
      say: [
        '医生，我什么时候能再踢球？',
        '您的腿好得差不多了，再休息两个星期吧。',
        '他大概什么时候可以踢球？',
      ],
      answer: '半个月以后',
      wrong: ['两个月以后', '这个星期'],
      meaning: {
        fr: 'Docteur, quand pourrai-je rejouer au football ? – Votre jambe est presque guérie, reposez-vous encore deux semaines. – Quand pourra-t-il à peu près rejouer au football ?',
        en: 'Doctor, when can I play football again? – Your leg’s nearly better. Rest for another two weeks. – About when can he play football?',
      },
      why: {
        fr: 'Deux semaines, 两个星期 (liǎng ge xīngqī), font un demi-mois, 半个月 (bàn ge yuè).',
        en: 'Two weeks, 两个星期 (liǎng ge xīngqī), are half a month, 半个月 (bàn ge yuè).',
        zh: '两个星期差不多就是半个月。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '马克，你怎么对王阿姨说“我很想你”？',
        '啊？我想说的是，我很喜欢她的花园。',
        '那差得太远了！',
        '可是她听了很高兴，还送给我一块蛋糕呢。',
        '马克怎么了？',
      ],
      answer: '说错话了',
      wrong: ['想家里人了', '想吃蛋糕了'],
      meaning: {
        fr: 'Mark, pourquoi as-tu dit à Mme Wang « tu me manques » ? – Ah ? Je voulais dire que j’aimais beaucoup son jardin. – Ce n’est pas du tout la même chose ! – Mais elle était très contente, et elle m’a même offert une part de gâteau. – Qu’est-il arrivé à Mark ?',
        en: 'Mark, why did you tell Auntie Wang “I miss you”? – What? I wanted to say that I like her garden very much. – That’s a long way off! – But she was very pleased, and even gave me a piece of cake. – What happened to Mark?',
      },
      why: {
        fr: '« 我想说的是 » (wǒ xiǎng shuō de shì), « je voulais dire » : il a dit une chose pour une autre.',
        en: '我想说的是 (wǒ xiǎng shuō de shì), “what I wanted to say is”: he said one thing and meant another.',
        zh: '马克想说喜欢花园，说成了“我很想你”，就是说错了。',
      },
    },
    {
      say: [
        '您在这条船上工作多少年了？',
        '从二十岁起，三十五年了。',
        '每天都走一样的路，不觉得没意思吗？',
        '路一样，人不一样啊。上个月，有两个年轻人就在这儿决定结婚了。',
        '他为什么不觉得没意思？',
      ],
      answer: '能遇到不同的人',
      wrong: ['每天走不同的路', '在船上结了婚'],
      meaning: {
        fr: 'Depuis combien d’années travaillez-vous sur ce bateau ? – Depuis l’âge de vingt ans, cela fait trente-cinq ans. – Toujours le même trajet, vous ne trouvez pas cela ennuyeux ? – Le trajet est le même, mais les gens changent. Le mois dernier, deux jeunes ont décidé ici même de se marier. – Pourquoi ne s’ennuie-t-il pas ?',
        en: 'How many years have you worked on this boat? – Since I was twenty. That’s thirty-five years. – The same route every day. Don’t you find it boring? – The route’s the same, but the people aren’t. Last month two young people decided to get married right here. – Why doesn’t he find it boring?',
      },
      why: {
        fr: '« 人不一样 » (rén bù yíyàng) : les gens sont chaque fois différents, 不同 (bù tóng). Le trajet, lui, ne change pas, et ce sont des passagers qui vont se marier.',
        en: '人不一样 (rén bù yíyàng): the people are different, 不同 (bù tóng), each time. The route never changes, and it is passengers who are getting married.',
        zh: '路一样，可是每天坐船的人不一样，所以他觉得有意思。',
      },
    },
    {
      say: [
        '小萧，你的相机呢？',
        '借给安娜了，她妹妹结婚，她想多照一些照片。',
        '那你周末去动物园怎么办？',
        '用手机照也行。安娜说会给我带糖回来呢！',
        '谁要结婚了？',
      ],
      answer: '安娜的妹妹',
      wrong: ['小萧的朋友', '安娜自己'],
      meaning: {
        fr: 'Xiao Xiao, où est ton appareil photo ? – Je l’ai prêté à Anna : sa petite sœur se marie, et elle veut prendre beaucoup de photos. – Et toi, comment feras-tu au zoo ce week-end ? – Je prendrai mon téléphone. Anna a dit qu’elle me rapporterait des bonbons ! – Qui se marie ?',
        en: 'Xiao Xiao, where’s your camera? – I’ve lent it to Anna. Her younger sister’s getting married, and she wants to take lots of photos. – And what about the zoo at the weekend? – My phone will do. Anna says she’ll bring me back some sweets! – Who is getting married?',
      },
      why: {
        fr: '« 她妹妹结婚 » (tā mèimei jiéhūn) : c’est la petite sœur, 妹妹 (mèimei), d’Anna qui se marie. Anna fait les photos.',
        en: '她妹妹结婚 (tā mèimei jiéhūn): it is Anna’s younger sister, 妹妹 (mèimei), who is getting married. Anna takes the photos.',
        zh: '“她妹妹”就是安娜的妹妹。安娜去照相。',
      },
    },
    {
      say: [
        '楼下那家饭馆怎么总没有客人？菜不好吃吗？',
        '好吃极了，也不贵。',
        '那是为什么呢？',
        '你看门上写的：下午两点到四点开门。',
        '那时候谁会饿啊！',
        '那家饭馆为什么客人少？',
      ],
      answer: '开门时间不合适',
      wrong: ['菜做得不太好吃', '服务员不太热情'],
      meaning: {
        fr: 'Pourquoi le restaurant d’en bas n’a-t-il jamais de clients ? Ce n’est pas bon ? – C’est délicieux, et pas cher. – Alors, pourquoi ? – Regarde ce qui est écrit sur la porte : ouvert de deux heures à quatre heures de l’après-midi. – Qui a faim à cette heure-là ! – Pourquoi ce restaurant a-t-il peu de clients ?',
        en: 'Why does the restaurant downstairs never have any customers? Isn’t the food good? – It’s delicious, and it isn’t expensive. – Then why? – Look what it says on the door: open from two to four in the afternoon. – Who’s hungry at that time! – Why does that restaurant have few customers?',
      },
      why: {
        fr: 'Il n’ouvre que de deux à quatre heures, quand personne n’a faim, 饿 (è). La cuisine est délicieuse : 好吃极了 (hǎochī jí le).',
        en: 'It is open only from two to four, when nobody is hungry, 饿 (è). The food is delicious: 好吃极了 (hǎochī jí le).',
        zh: '下午两点到四点没有人饿，所以客人少。菜其实很好吃。',
      },
    },
    {
      say: [
        '爸爸，月亮上有没有人？',
        '有几个人去过，现在都回来了。',
        '为什么不住在那儿？',
        '那儿没有水，也没有花。',
        '那也没有冰激凌吧？我不去了。',
        '孩子为什么不想去了？',
      ],
      answer: '没有爱吃的',
      wrong: ['害怕坐飞机', '路上时间长'],
      meaning: {
        fr: 'Papa, y a-t-il des gens sur la lune ? – Quelques-uns y sont allés, et ils sont tous revenus. – Pourquoi n’y habitent-ils pas ? – Là-bas, il n’y a pas d’eau, ni de fleurs. – Et pas de glaces non plus, alors ? Je n’y vais plus. – Pourquoi l’enfant ne veut-il plus y aller ?',
        en: 'Dad, are there people on the moon? – A few have been there, and they’ve all come back. – Why don’t they live there? – There’s no water there, and no flowers. – No ice cream either, then? I’m not going. – Why doesn’t the child want to go any more?',
      },
      why: {
        fr: 'Ce qui décide l’enfant, c’est qu’il n’y a pas de glaces, 冰激凌 (bīngjīlíng). De la durée du voyage, personne ne parle.',
        en: 'What decides it for the child is that there is no ice cream, 冰激凌 (bīngjīlíng). Nobody speaks of how long the journey is.',
        zh: '孩子听说月亮上没有冰激凌，就不想去了。',
      },
    },
    {
      say: [
        '我的房间在北边，用蓝色怎么样？',
        '夏天凉快，可是冬天看着会更冷。',
        '红色呢？',
        '看久了眼睛累。黄色吧，像有太阳一样，比红的蓝的都好。',
        '好，听您的。',
        '房间会是什么颜色？',
      ],
      answer: '黄色',
      wrong: ['蓝色', '红色'],
      meaning: {
        fr: 'Ma chambre est au nord ; que diriez-vous du bleu ? – C’est frais en été, mais en hiver, on aura encore plus froid en le voyant. – Et le rouge ? – À la longue, il fatigue les yeux. Plutôt du jaune, on dirait qu’il y a du soleil ; c’est mieux que le rouge ou le bleu. – D’accord, je vous fais confiance. – De quelle couleur sera la chambre ?',
        en: 'My room faces north. How about blue? – It’s cool in summer, but it’ll look even colder in winter. – And red? – It tires the eyes after a while. I’d say yellow. It’s as if the sun were in the room, and better than red or blue. – All right, I’ll take your advice. – What colour will the room be?',
      },
      why: {
        fr: '« 听您的 » (tīng nín de), faire comme l’autre le dit : il conseille le jaune, 黄色 (huángsè), qui rappelle le soleil.',
        en: '听您的 (tīng nín de) means to do as the other says, and he recommends yellow, 黄色 (huángsè), which is like the sun.',
        zh: '“听您的”就是用他说的颜色，他说黄色最好。',
      },
    },
    {
      say: [
        '喂，你到哈尔滨了吗？',
        '到了，可是大衣忘在广州的家里了。',
        '那边正下着大雪呢，你怎么办？',
        '我在车站旁边找了一家店。现在我身上穿的比行李还大，可是一点儿也不冷。',
        '他在车站旁边做什么了？',
      ],
      answer: '买了大衣',
      wrong: ['等了朋友', '玩了一会儿雪'],
      meaning: {
        fr: 'Allô, tu es arrivé à Harbin ? – Oui, mais j’ai oublié mon manteau chez moi, à Canton. – Il neige fort là-bas en ce moment, que vas-tu faire ? – J’ai trouvé un magasin à côté de la gare. Ce que j’ai sur le dos est plus gros que mes bagages, mais je n’ai pas froid du tout. – Qu’a-t-il fait à côté de la gare ?',
        en: 'Hello, are you in Harbin yet? – I am, but I left my coat at home in Guangzhou. – It’s snowing hard there. What are you going to do? – I found a shop next to the station. What I’m wearing now is bigger than my luggage, but I’m not cold at all. – What did he do next to the station?',
      },
      why: {
        fr: 'Il n’a plus froid, 不冷 (bù lěng), et porte quelque chose de très gros : dans ce magasin, il a acheté un manteau, 大衣 (dàyī), puisque le sien est resté à Canton.',
        en: 'He is no longer cold, 不冷 (bù lěng), and is wearing something huge: he bought a coat, 大衣 (dàyī), at that shop, since his own is in Guangzhou.',
        zh: '他的大衣忘在广州了，在店里买了一件很大的，所以不冷了。',
      },
    },
    {
      say: [
        '邓老师，想参加表演的学生有多少？',
        '有四十个，可是一次只能上去十五个。',
        '那别的学生多难过啊。',
        '所以我们决定表演两次，第二次换十五个人。',
        '一共有多少学生可以表演？',
      ],
      answer: '三十个',
      wrong: ['十五个', '四十个'],
      meaning: {
        fr: 'Professeur Deng, combien d’élèves veulent participer au spectacle ? – Quarante, mais quinze seulement peuvent monter sur scène à la fois. – Les autres doivent être bien tristes. – C’est pourquoi nous avons décidé de donner deux spectacles, avec quinze autres élèves la deuxième fois. – Combien d’élèves pourront jouer en tout ?',
        en: 'Teacher Deng, how many students want to take part in the performance? – Forty, but only fifteen can go on at a time. – The others must be so sad. – So we’ve decided to perform twice, with another fifteen the second time. – How many students can perform altogether?',
      },
      why: {
        fr: 'Deux spectacles, 两次 (liǎng cì), de quinze élèves chacun : trente. Quarante voudraient jouer.',
        en: 'Two performances, 两次 (liǎng cì), with fifteen students each: thirty. Forty would like to perform.',
        zh: '表演两次，每次十五个人，一共三十个。四十个是想参加的人。',
      },
    },
    {
      say: [
        '昨天的音乐会怎么样？',
        '第一个小时特别好。',
        '后来呢？',
        '后来前面来了一位女士，头发比我还高。',
        '后来他为什么不满意？',
      ],
      answer: '前面看不见了',
      wrong: ['音乐太难听了', '时间太长了'],
      meaning: {
        fr: 'Comment était le concert d’hier ? – La première heure, c’était magnifique. – Et après ? – Après, une dame s’est installée devant, avec des cheveux plus hauts que moi. – Pourquoi n’était-il plus satisfait ensuite ?',
        en: 'How was yesterday’s concert? – The first hour was wonderful. – And then? – Then a lady sat down in front, with hair taller than me. – Why wasn’t he happy after that?',
      },
      why: {
        fr: 'Les cheveux, 头发 (tóufa), de la dame, si hauts, lui cachent la scène. La musique, elle, lui plaisait.',
        en: 'The lady’s hair, 头发 (tóufa), is so high that he can’t see past it. He liked the music.',
        zh: '前面女士的头发太高，他看不见了。音乐他觉得很好。',
      },
    },
    {
      say: [
        '姐，你每天骑车上班，下雨怎么办？',
        '穿雨衣骑啊。',
        '下雪呢？',
        '坐地铁。',
        '那刮大风呢？',
        '那就跟经理请假，说风不让我去。',
        '下雨的时候，姐姐怎么上班？',
      ],
      answer: '骑自行车',
      wrong: ['坐地铁', '开车去'],
      meaning: {
        fr: 'Grande sœur, tu vas au travail à vélo tous les jours ; comment fais-tu quand il pleut ? – Je mets un imperméable. – Et quand il neige ? – Je prends le métro. – Et quand il y a beaucoup de vent ? – Alors je demande un congé au directeur, et je dis que le vent ne me laisse pas venir. – Comment la grande sœur va-t-elle au travail quand il pleut ?',
        en: 'Sis, you cycle to work every day. What do you do when it rains? – I wear a raincoat. – And when it snows? – I take the underground. – And in a strong wind? – Then I ask the manager for the day off and say the wind won’t let me go. – How does the older sister get to work when it rains?',
      },
      why: {
        fr: '« 穿雨衣骑 » (chuān yǔyī qí) : sous la pluie, elle met un imperméable et prend quand même son vélo. Le métro, c’est pour la neige.',
        en: '穿雨衣骑 (chuān yǔyī qí): in the rain she puts on a raincoat and cycles all the same. The underground is for snow.',
        zh: '下雨的时候，她穿着雨衣骑车。下雪的时候才坐地铁。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '你的中文名字是谁起的？',
      answer: '我的第一位老师，她说这样叫好听。',
      meaning: {
        fr: 'Qui t’a donné ton nom chinois ? – Ma première professeure ; elle dit que cela sonne bien.',
        en: 'Who gave you your Chinese name? – My first teacher. She says it sounds nice.',
      },
      why: {
        fr: '« 起名字 » (qǐ míngzi), c’est donner un nom ; on le choisit pour qu’il sonne bien, 好听 (hǎotīng).',
        en: '起名字 (qǐ míngzi) is to give a name; one is chosen that sounds nice, 好听 (hǎotīng).',
        zh: '“起”名字的人是老师，“叫”说的是名字。',
      },
    },
    {
      read: '这条河能游泳吗？',
      answer: '不行，看着没什么，可是下面的水很急。',
      meaning: {
        fr: 'Peut-on nager dans cette rivière ? – Non ; elle n’a l’air de rien, mais dessous, le courant est fort.',
        en: 'Can you swim in this river? – No. It looks harmless, but the water below is fast.',
      },
      why: {
        fr: '« 急 » (jí), pressé, se dit aussi d’une eau qui court vite : on ne peut donc pas nager, 不行 (bùxíng).',
        en: '急 (jí), “hurried”, is also said of water that runs fast, so swimming isn’t possible: 不行 (bùxíng).',
        zh: '“水很急”就是水走得很快，所以不能游泳。',
      },
    },
    {
      read: '对不起，我把你的杯子打坏了。',
      answer: '没事，我早就想换新的了。',
      meaning: {
        fr: 'Excuse-moi, j’ai cassé ta tasse. – Ce n’est rien, il y a longtemps que je voulais en changer.',
        en: 'I’m sorry, I’ve broken your cup. – That’s all right. I’ve been wanting a new one for ages.',
      },
      why: {
        fr: 'On répond à des excuses par « 没事 » (méishì), « ce n’est rien », et une tasse cassée se remplace, 换新的 (huàn xīn de).',
        en: 'An apology is answered with 没事 (méishì), “that’s all right”, and a broken cup is replaced, 换新的 (huàn xīn de).',
        zh: '别人说对不起，可以回答“没事”。杯子坏了，就换新的。',
      },
    },
    {
      read: '听说小邓考上北京大学了？',
      answer: '是啊，他爸爸高兴得一晚上没睡。',
      meaning: {
        fr: 'Il paraît que Xiao Deng est reçu à l’université de Pékin ? – Oui, son père était si content qu’il n’a pas dormi de la nuit.',
        en: 'I hear Xiao Deng has got into Peking University? – Yes, his father was so happy that he didn’t sleep all night.',
      },
      why: {
        fr: '« 高兴得…… » (gāoxìng de…), si content que… : c’est une bonne nouvelle que l’on confirme, 是啊 (shì a).',
        en: '高兴得…… (gāoxìng de…), “so happy that”: it is good news that is confirmed, 是啊 (shì a).',
        zh: '“他”就是小邓，小邓考上大学了，爸爸非常高兴。',
      },
    },
    {
      read: '站在前面唱歌的那个人是谁？',
      answer: '我弟弟，他从小就爱表演。',
      meaning: {
        fr: 'Qui est la personne qui chante là, devant ? – Mon petit frère, il adore se produire depuis qu’il est petit.',
        en: 'Who’s that singing at the front? – My younger brother. He’s loved performing since he was little.',
      },
      why: {
        fr: 'On demande qui, 谁 (shéi) ; chanter devant les gens, c’est se produire : 表演 (biǎoyǎn).',
        en: 'The question is who, 谁 (shéi); singing in front of people is performing: 表演 (biǎoyǎn).',
        zh: '“谁”问人，站在前面唱歌就是表演。',
      },
    },
    {
      read: '奶奶昨天第一次坐飞机。',
      answer: '她说，从上面看，房子像糖一样小。',
      meaning: {
        fr: 'Hier, grand-mère a pris l’avion pour la première fois. – Elle dit que, vues d’en haut, les maisons sont petites comme des bonbons.',
        en: 'Grandma went on a plane for the first time yesterday. – She says that from above, houses look as small as sweets.',
      },
      why: {
        fr: '« 从上面看 » (cóng shàngmiàn kàn), vues d’en haut : c’est ce que l’on voit d’un avion, 飞机 (fēijī).',
        en: '从上面看 (cóng shàngmiàn kàn), “seen from above”: that is the view from a plane, 飞机 (fēijī).',
        zh: '坐飞机的时候，从上面看下去，房子很小。',
      },
    },
    {
      read: '这家宾馆的早饭从七点半开始。',
      answer: '可是我们天没亮就得去机场。',
      meaning: {
        fr: 'Dans cet hôtel, le petit-déjeuner est servi à partir de sept heures et demie. – Mais nous devons partir à l’aéroport avant le jour.',
        en: 'Breakfast at this hotel starts at half past seven. – But we have to go to the airport before it’s light.',
      },
      why: {
        fr: '« 可是 » (kěshì) oppose l’heure du petit-déjeuner à celle du départ, avant le jour : 天没亮 (tiān méi liàng).',
        en: '可是 (kěshì) sets the time of breakfast against that of leaving, before it is light: 天没亮 (tiān méi liàng).',
        zh: '天没亮就要出发，所以吃不到七点半的早饭。',
      },
    },
    {
      read: '下星期一就要考试了。',
      answer: '图书馆里晚上十点还都是人。',
      meaning: {
        fr: 'Les examens sont dès lundi prochain. – À dix heures du soir, la bibliothèque est encore pleine de monde.',
        en: 'The exams are next Monday already. – At ten in the evening the library is still full of people.',
      },
      why: {
        fr: 'Avant un examen, 考试 (kǎoshì), on étudie tard à la bibliothèque, 图书馆 (túshūguǎn).',
        en: 'Before an exam, 考试 (kǎoshì), people study late in the library, 图书馆 (túshūguǎn).',
        zh: '快考试了，很多学生在图书馆复习到很晚。',
      },
    },
    {
      read: '医生让爸爸多运动。',
      answer: '他就买了一双跑步鞋，可是一次也没穿。',
      meaning: {
        fr: 'Le médecin a dit à papa de faire plus de sport. – Alors il a acheté des chaussures de course, mais il ne les a pas mises une seule fois.',
        en: 'The doctor told Dad to exercise more. – So he bought a pair of running shoes, but he hasn’t worn them once.',
      },
      why: {
        fr: '« 他 », c’est le père : pour faire du sport, 运动 (yùndòng), il achète des chaussures de course, 跑步鞋 (pǎobùxié), et en reste là.',
        en: '他 is Dad: to exercise, 运动 (yùndòng), he buys running shoes, 跑步鞋 (pǎobùxié), and leaves it at that.',
        zh: '“他”就是爸爸，要运动，所以买了跑步鞋，可是没有去跑。',
      },
    },
    {
      read: '今年冬天一点儿也不冷。',
      answer: '河里到现在还没有冰。',
      meaning: {
        fr: 'Cet hiver, il ne fait pas froid du tout. – La rivière n’a toujours pas de glace.',
        en: 'It isn’t cold at all this winter. – There’s still no ice on the river.',
      },
      why: {
        fr: 'Pas de froid, donc pas de glace, 冰 (bīng), sur la rivière.',
        en: 'No cold, so no ice, 冰 (bīng), on the river.',
        zh: '天气冷，河里才会有冰。今年不冷，所以没有冰。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '这只鸟真____，能记住三个人的名字。',
      answer: '聪明',
      meaning: {
        fr: 'Cet oiseau est vraiment intelligent, il retient le nom de trois personnes.',
        en: 'This bird’s really clever. It can remember three people’s names.',
      },
      why: {
        fr: '« 聪明 » (cōngmíng), intelligent : la suite le prouve, il retient des noms.',
        en: '聪明 (cōngmíng) is “clever”, and the rest proves it: the bird remembers names.',
        zh: '能记住别人的名字，说明它很聪明。',
      },
    },
    {
      read: '昨天我在超市____了小学老师，她还记得我。',
      answer: '遇到',
      meaning: {
        fr: 'Hier, au supermarché, je suis tombé sur ma maîtresse d’école primaire, et elle se souvient encore de moi.',
        en: 'Yesterday I ran into my primary school teacher at the supermarket, and she still remembers me.',
      },
      why: {
        fr: '« 遇到 » (yùdào), c’est rencontrer quelqu’un par hasard.',
        en: '遇到 (yùdào) is to meet somebody by chance.',
        zh: '没有说好，在路上或者超市见到了，就是遇到。',
      },
    },
    {
      read: '____今天的新闻，这个周末会下大雪。',
      answer: '根据',
      meaning: {
        fr: 'D’après les informations d’aujourd’hui, il neigera fort ce week-end.',
        en: 'According to today’s news, it’ll snow heavily this weekend.',
      },
      why: {
        fr: '« 根据 » (gēnjù), « d’après », dit d’où l’on tient ce que l’on avance.',
        en: '根据 (gēnjù), “according to”, tells where one has it from.',
        zh: '从新闻里知道的，就说“根据新闻”。',
      },
    },
    {
      read: '过马路的时候别听音乐，____车。',
      answer: '小心',
      meaning: {
        fr: 'N’écoute pas de musique en traversant la rue, attention aux voitures.',
        en: 'Don’t listen to music when you cross the road. Watch out for cars.',
      },
      why: {
        fr: '« 小心 » (xiǎoxīn), « attention », se place devant le danger : 小心车 (xiǎoxīn chē), attention aux voitures.',
        en: '小心 (xiǎoxīn), “careful”, stands before the danger: 小心车 (xiǎoxīn chē), “watch out for cars”.',
        zh: '路上车多，要注意，就说“小心车”。',
      },
    },
    {
      read: '爷爷的桌子上放着一____全家的照片。',
      answer: '张',
      meaning: {
        fr: 'Sur la table de grand-père, il y a une photo de toute la famille.',
        en: 'There’s a photo of the whole family on Grandpa’s table.',
      },
      why: {
        fr: '« 张 » (zhāng) compte ce qui est plat : 一张照片 (yì zhāng zhàopiàn), une photo.',
        en: '张 (zhāng) counts flat things: 一张照片 (yì zhāng zhàopiàn), “a photo”.',
        zh: '说照片、票、纸，量词用“张”。',
      },
    },
    {
      read: 'A：放假你____去哪儿玩儿？ B：哪儿也不去，在家看书。',
      answer: '打算',
      meaning: {
        fr: 'Où comptes-tu aller pendant les vacances ? – Nulle part, je reste lire à la maison.',
        en: 'Where are you planning to go in the holidays? – Nowhere. I’ll stay at home and read.',
      },
      why: {
        fr: '« 打算 » (dǎsuàn), avoir l’intention, se place devant ce que l’on veut faire.',
        en: '打算 (dǎsuàn), “to plan”, stands before what one wants to do.',
        zh: '问以后想做什么，可以用“打算”。',
      },
    },
    {
      read: 'A：你要不要喝点儿水？ B：谢谢，我不____。',
      answer: '渴',
      meaning: {
        fr: 'Tu veux boire un peu d’eau ? – Merci, je n’ai pas soif.',
        en: 'Would you like some water? – Thanks, I’m not thirsty.',
      },
      why: {
        fr: '« 渴 » (kě), avoir soif : c’est ce qui donne envie de boire. Avoir faim se dit « 饿 » (è).',
        en: '渴 (kě), “thirsty”, is what makes one want to drink. “Hungry” is 饿 (è).',
        zh: '想喝水是渴，想吃东西是饿。',
      },
    },
    {
      read: 'A：你喜欢什么运动？ B：水里的运动我都喜欢，____游泳。',
      answer: '比如',
      meaning: {
        fr: 'Quels sports aimes-tu ? – Tous ceux qui se pratiquent dans l’eau, par exemple la natation.',
        en: 'What sports do you like? – All water sports, swimming for example.',
      },
      why: {
        fr: '« 比如 » (bǐrú), « par exemple », introduit un cas parmi d’autres.',
        en: '比如 (bǐrú), “for example”, introduces one case among others.',
        zh: '游泳是水里运动中的一个，所以用“比如”。',
      },
    },
    {
      read: 'A：我七点到，你能来车站____我吗？ B：没问题，我开车去。',
      answer: '接',
      meaning: {
        fr: 'J’arrive à sept heures ; peux-tu venir me chercher à la gare ? – Pas de problème, je viens en voiture.',
        en: 'I get in at seven. Can you come and fetch me from the station? – No problem, I’ll drive.',
      },
      why: {
        fr: '« 接 » (jiē), c’est aller chercher quelqu’un qui arrive. Le contraire est « 送 » (sòng), accompagner à son départ.',
        en: '接 (jiē) is to fetch somebody who arrives. The opposite is 送 (sòng), to see somebody off.',
        zh: '去车站等人，再带他走，就是“接”。',
      },
    },
    {
      read: 'A：只有你一个人来了？ B：____人在后面，马上就到。',
      answer: '其他',
      meaning: {
        fr: 'Tu es venu tout seul ? – Les autres sont derrière, ils arrivent tout de suite.',
        en: 'Are you the only one here? – The others are behind me. They’ll be here in a moment.',
      },
      why: {
        fr: '« 其他 » (qítā), « autre », désigne le reste du groupe : 其他人 (qítā rén), les autres.',
        en: '其他 (qítā), “other”, stands for the rest of the group: 其他人 (qítā rén), “the others”.',
        zh: '除了他以外的人，就是其他人。',
      },
    },
  ],
  reading_comprehension: [
    {
      read: '请大家注意：现在外面风很大，请不要站在两边照相，孩子要跟大人在一起。如果觉得头疼，可以到下面一层休息。还有一个小时，我们就能看到青岛的海边了。',
      ask: '这段话最可能在哪儿听到？',
      answer: '船上',
      wrong: ['飞机上', '火车上'],
      meaning: {
        fr: 'Votre attention, s’il vous plaît : le vent souffle fort dehors en ce moment. Ne restez pas sur les côtés pour prendre des photos, et gardez les enfants près de vous. Si vous avez mal à la tête, vous pouvez vous reposer à l’étage inférieur. Dans une heure, nous apercevrons la côte de Qingdao. – Où entend-on probablement cela ?',
        en: 'Attention, please: it’s very windy outside at the moment. Please don’t stand at the sides to take photos, and children should stay with grown-ups. If your head aches, you can rest on the floor below. In an hour we’ll be able to see the coast of Qingdao. – Where is one most likely to hear this?',
      },
      why: {
        fr: 'On peut être dehors, 外面 (wàimiàn), pendant le trajet, et la côte apparaît au loin : c’est un bateau, 船 (chuán). En avion ou en train, on ne sort pas.',
        en: 'One can stand outside, 外面 (wàimiàn), on the way, and the coast comes into view: it is a ship, 船 (chuán). Nobody goes outside on a plane or a train.',
        zh: '路上可以到外面照相，再过一个小时能看到海边，所以是在船上。',
      },
    },
    {
      read: '小曹的爷爷八十岁开始学英语。他不是为了考试，也不打算出国。他女儿在英国结了婚，两个孩子都在那儿出生，一句中文也不会说。',
      ask: '爷爷为什么学英语？',
      answer: '想跟孩子们聊天儿',
      wrong: ['要参加英语考试', '想去英国生活'],
      meaning: {
        fr: 'Le grand-père de Xiao Cao a commencé l’anglais à quatre-vingts ans. Ce n’est pas pour passer un examen, et il ne compte pas partir à l’étranger. Sa fille s’est mariée au Royaume-Uni ; ses deux enfants y sont nés et ne parlent pas un mot de chinois. – Pourquoi le grand-père apprend-il l’anglais ?',
        en: 'Xiao Cao’s grandfather started learning English at eighty. It isn’t for an exam, and he isn’t planning to go abroad. His daughter got married in Britain, and her two children were born there and don’t speak a word of Chinese. – Why is the grandfather learning English?',
      },
      why: {
        fr: 'Les enfants ne parlent pas chinois, 一句中文也不会说 (yí jù Zhōngwén yě bú huì shuō) : pour bavarder avec eux, il lui faut l’anglais. L’examen et le voyage sont écartés dès le début.',
        en: 'The children speak no Chinese, 一句中文也不会说 (yí jù Zhōngwén yě bú huì shuō): to chat with them, he needs English. The exam and going abroad are ruled out at the beginning.',
        zh: '女儿的孩子不会说中文，爷爷想跟他们聊天儿，所以学英语。',
      },
    },
    {
      read: '每年春天，都有两只小鸟从南方飞来，住在我家门的上边。它们来了以后，我们都从后面的小门走，说话也小声了。秋天它们走了，前面的门才又打开。',
      ask: '春天的时候，他们为什么不走前面的门？',
      answer: '怕影响小鸟',
      wrong: ['前面的门坏了', '走后面更近'],
      meaning: {
        fr: 'Chaque printemps, deux petits oiseaux arrivent du sud et s’installent au-dessus de notre porte. Dès qu’ils sont là, nous passons tous par la petite porte de derrière et nous parlons plus bas. Ce n’est qu’en automne, quand ils sont partis, que la porte de devant se rouvre. – Pourquoi ne passent-ils pas par la porte de devant au printemps ?',
        en: 'Every spring two little birds come from the south and live above our door. Once they’re here, we all use the little door at the back and speak more softly. Only in autumn, when they’ve gone, is the front door opened again. – Why don’t they use the front door in spring?',
      },
      why: {
        fr: 'Ils parlent même plus bas, 小声 (xiǎo shēng), pour ne pas déranger les oiseaux : 影响 (yǐngxiǎng). La porte n’a rien, elle se rouvre en automne.',
        en: 'They even speak more softly, 小声 (xiǎo shēng), so as not to disturb, 影响 (yǐngxiǎng), the birds. Nothing is wrong with the door: it is opened again in autumn.',
        zh: '小鸟住在前面的门上边，他们怕影响它们，所以走后面。',
      },
    },
    {
      read: '小潘总是忘事，所以他把重要的事都写在手上。昨天下午，经理告诉他今天九点开会，他马上写了。可是晚上他洗了一个澡，今天十点才到公司。',
      ask: '小潘为什么忘了开会？',
      answer: '手上的字没了',
      wrong: ['经理没告诉他', '洗澡洗得太久了'],
      meaning: {
        fr: 'Xiao Pan oublie toujours tout, alors il écrit les choses importantes sur sa main. Hier après-midi, le directeur lui a dit qu’il y avait une réunion aujourd’hui à neuf heures, et il l’a noté tout de suite. Mais le soir, il a pris un bain, et aujourd’hui, il n’est arrivé au bureau qu’à dix heures. – Pourquoi Xiao Pan a-t-il oublié la réunion ?',
        en: 'Xiao Pan always forgets things, so he writes everything important on his hand. Yesterday afternoon the manager told him there was a meeting at nine today, and he wrote it down at once. But in the evening he had a bath, and today he didn’t get to the office until ten. – Why did Xiao Pan forget the meeting?',
      },
      why: {
        fr: 'Le bain, 洗澡 (xǐzǎo), a effacé ce qu’il avait écrit sur sa main, 手 (shǒu). Le directeur l’avait bien prévenu.',
        en: 'The bath, 洗澡 (xǐzǎo), washed off what he had written on his hand, 手 (shǒu). The manager did tell him.',
        zh: '他把开会的事写在手上，洗澡以后字没有了，所以忘了。',
      },
    },
    {
      read: '我家三个人，爸爸爱听老歌，妈妈爱听外国音乐，我爱听新歌，以前每天晚上家里都像有一场比赛。上个月，妈妈买了三个耳机，现在家里安静极了。',
      ask: '妈妈为什么买耳机？',
      answer: '每个人听的不一样',
      wrong: ['晚上想早点儿睡觉', '有人不爱听音乐'],
      meaning: {
        fr: 'Nous sommes trois à la maison : papa aime les vieilles chansons, maman la musique étrangère, et moi, les nouveautés ; avant, chaque soir, on aurait dit un concours. Le mois dernier, maman a acheté trois casques, et maintenant, la maison est on ne peut plus calme. – Pourquoi la mère a-t-elle acheté des casques ?',
        en: 'There are three of us at home. Dad likes old songs, Mum likes foreign music, and I like new songs. Every evening used to sound like a competition. Last month Mum bought three pairs of headphones, and now it’s as quiet as can be. – Why did the mother buy headphones?',
      },
      why: {
        fr: 'Trois goûts différents, et trois musiques à la fois, comme un concours, 比赛 (bǐsài) : avec son casque, 耳机 (ěrjī), chacun écoute la sienne.',
        en: 'Three tastes and three kinds of music at once, like a competition, 比赛 (bǐsài): with headphones, 耳机 (ěrjī), each can listen to their own.',
        zh: '三个人爱听的音乐不一样，有了耳机，就可以自己听自己的。',
      },
    },
    {
      read: '妈妈：我在这儿挺好的，同学们很热情，学校的饭也不错。北京比家里冷，可是我不怕冷。对了，这个月买书花了很多，现在我每天只吃两次饭。你明白吧？儿子',
      ask: '儿子为什么写这封信？',
      answer: '想要一些钱',
      wrong: ['想介绍同学', '想请妈妈来'],
      meaning: {
        fr: 'Maman, je vais bien ici ; mes camarades sont très accueillants, et les repas de l’école sont bons. Il fait plus froid à Pékin qu’à la maison, mais je ne crains pas le froid. Au fait, j’ai beaucoup dépensé en livres ce mois-ci, et maintenant, je ne mange que deux fois par jour. Tu comprends, n’est-ce pas ? Ton fils – Pourquoi le fils écrit-il cette lettre ?',
        en: 'Mum, I’m fine here. My classmates are very warm, and the school food’s good. Beijing is colder than home, but I don’t mind the cold. By the way, I spent a lot on books this month, and now I only eat twice a day. You understand, don’t you? Your son – Why is the son writing this letter?',
      },
      why: {
        fr: '« 对了 » (duì le), « au fait », amène ce qui compte : il a trop dépensé, 花了很多 (huā le hěn duō), et espère que sa mère comprendra.',
        en: '对了 (duì le), “by the way”, brings what matters: he has spent too much, 花了很多 (huā le hěn duō), and hopes that his mother will understand.',
        zh: '他说买书花了很多，每天只吃两次饭，就是想让妈妈给他一些钱。',
      },
    },
    {
      read: '做这种蛋糕，先把三根香蕉和两个鸡蛋放在一起，再加一点儿面，半个小时就好了。不用放糖，香蕉越黄，蛋糕越甜。',
      ask: '想让这种蛋糕更甜，应该：',
      answer: '用更黄的香蕉',
      wrong: ['多放一点儿面', '少放一两个鸡蛋'],
      meaning: {
        fr: 'Pour ce gâteau, mélangez d’abord trois bananes et deux œufs, puis ajoutez un peu de farine ; une demi-heure plus tard, il est prêt. Inutile de mettre du sucre : plus les bananes sont jaunes, plus le gâteau est sucré. – Pour que ce gâteau soit plus sucré, il faut…',
        en: 'For this cake, first put three bananas and two eggs together, then add a little flour, and half an hour later it’s ready. There’s no need for sugar: the yellower the bananas, the sweeter the cake. – To make this cake sweeter, one should…',
      },
      why: {
        fr: '« 越……越…… » (yuè… yuè…), « plus… plus… » : plus la banane est jaune, 黄 (huáng), plus le gâteau est sucré. La farine et les œufs n’y changent rien.',
        en: '越……越…… (yuè… yuè…), “the more… the more…”: the yellower, 黄 (huáng), the banana, the sweeter the cake. Flour and eggs make no difference.',
        zh: '“香蕉越黄，蛋糕越甜”，所以要用更黄的香蕉。面和鸡蛋不会让蛋糕变甜。',
      },
    },
    {
      read: '我和弟弟去爬山。他一会儿就跑得看不见了，我慢慢走，路上看见了三种花、两只鸟。到了上面，我问他看见了什么，他想了半天，说：“你。”',
      ask: '弟弟爬山的时候怎么样？',
      answer: '只想快点儿到',
      wrong: ['一直等着哥哥', '在路上看了很多花'],
      meaning: {
        fr: 'Mon petit frère et moi sommes allés en montagne. En un instant, il courait si loin devant que je ne le voyais plus ; moi, j’ai marché lentement, et en chemin, j’ai vu trois sortes de fleurs et deux oiseaux. En haut, je lui ai demandé ce qu’il avait vu. Il a longuement réfléchi, et il a dit : « Toi. » – Comment le petit frère a-t-il fait la montée ?',
        en: 'My younger brother and I went up a mountain. In no time he had run out of sight. I walked slowly, and on the way I saw three kinds of flowers and two birds. At the top I asked him what he had seen. He thought for a long time and said, “You.” – How did the younger brother climb the mountain?',
      },
      why: {
        fr: 'Il courait, 跑 (pǎo), pour arriver vite, et n’a rien remarqué en route. Les fleurs, c’est l’autre qui les a vues.',
        en: 'He ran, 跑 (pǎo), to get there fast, and noticed nothing on the way. It was the other who saw the flowers.',
        zh: '弟弟一直跑，路上的花和鸟都没看见，说明他只想快点儿到。',
      },
    },
    {
      read: '我们公司有八十个人。一半人坐地铁上班，三十个人骑车，其他人开车。经理说，门口放不下那么多车，他希望明年没有人开车来。',
      ask: '现在有多少人开车上班？',
      answer: '十个',
      wrong: ['三十个', '四十个'],
      meaning: {
        fr: 'Notre entreprise compte quatre-vingts personnes. La moitié vient en métro, trente viennent à vélo, et les autres en voiture. Le directeur dit qu’il n’y a pas la place pour tant de voitures devant la porte, et il espère que l’an prochain, plus personne ne viendra en voiture. – Combien de personnes viennent actuellement en voiture ?',
        en: 'There are eighty people in our company. Half come by underground, thirty cycle, and the others drive. The manager says there’s no room for so many cars outside, and hopes that next year nobody will drive to work. – How many people drive to work now?',
      },
      why: {
        fr: 'La moitié, 一半 (yíbàn), de quatre-vingts, c’est quarante ; avec les trente cyclistes, soixante-dix. Il en reste dix.',
        en: 'Half, 一半 (yíbàn), of eighty is forty; with the thirty who cycle that makes seventy. Ten are left.',
        zh: '四十个人坐地铁，三十个人骑车，八十个人里还有十个人开车。',
      },
    },
    {
      read: '我们楼的电梯特别慢，以前总有人生气。后来，十二层的王老师把学生画的画放在里面，每个星期换一张。电梯还是那么慢，可是有的人到了还不想出来。',
      ask: '现在大家为什么不生气了？',
      answer: '等的时候有画看',
      wrong: ['电梯比以前快了', '大家都走楼梯了'],
      meaning: {
        fr: 'L’ascenseur de notre immeuble est très lent, et avant, il y avait toujours quelqu’un pour s’énerver. Puis le professeur Wang, qui habite au douzième, y a mis un dessin de ses élèves, et il en change chaque semaine. L’ascenseur est toujours aussi lent, mais certains, une fois arrivés, n’ont plus envie de sortir. – Pourquoi les gens ne s’énervent-ils plus ?',
        en: 'The lift in our building is very slow, and there was always somebody getting angry. Then Teacher Wang on the twelfth floor put a picture by his students in it, and changes it every week. The lift is as slow as ever, but some people don’t want to get out when they’ve arrived. – Why don’t people get angry any more?',
      },
      why: {
        fr: 'On regarde le dessin, 画 (huà), et l’attente passe vite. L’ascenseur, lui, est toujours aussi lent : 还是那么慢 (háishi nàme màn).',
        en: 'People look at the picture, 画 (huà), and the wait passes quickly. The lift is no faster: 还是那么慢 (háishi nàme màn).',
        zh: '电梯还是那么慢，可是里面有画看，大家就不着急了。',
      },
    },
  ],
} satisfies Hsk3Paper;

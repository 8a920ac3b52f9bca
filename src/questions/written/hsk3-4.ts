/*
 * Holds one set of HSK 3 practice questions as plain data, grouped by exercise type from listening
 * dialogues to short reading texts. Listening items keep their Chinese script in `say`, and
 * reading items keep theirs in `read`. The expected result sits beside it as a picture key, a
 * true/false flag or an answer string. `meaning` translates the Chinese into French and English,
 * while `why` argues for the result in French, English and Chinese, often quoting the script word
 * for word. Nothing here runs or computes: the default export is a literal checked against the
 * imported paper type when the program is compiled.
 */
import type { Hsk3Paper } from '../paper-format';

/**
 * `satisfies` checks the literal without widening it to `Hsk3Paper`. In both spoken
 * multiple-choice sections the last `say` entry is the question, so a line appended after it would
 * displace the question. Script, `answer`, `wrong`, `meaning` and `why` must change together,
 * because the numbers depend on each other: rent 2000 + food 1000 + other 500 gives 三千五百块, while
 * the wrong 三千块 drops the 500 and 两千五百块 drops the food. Likewise, eight people minus six pairs
 * gives 两双. Matching and cloze items have no `wrong`; their answers differ within each section,
 * and `____` marks the cloze gap.
 */
export default {
  audio_dialogue_image_choice: [
    {
      say: ['坐在上面，你怕不怕？', '它吃草的时候不怕，跑起来我就怕了。'],
      picture: 'horse',
      meaning: {
        fr: 'Tu as peur, là-haut ? – Pas quand il mange de l’herbe ; dès qu’il court, si.',
        en: 'Are you scared, sitting up there? – Not when it’s eating grass. When it starts to run, I am.',
      },
      why: {
        fr: 'On est assis dessus, il mange de l’herbe, 草 (cǎo), et court : c’est un cheval, 马 (mǎ).',
        en: 'One sits on it, it eats grass, 草 (cǎo), and it runs: it is a horse, 马 (mǎ).',
        zh: '人坐在上面，它会吃草，也会跑，是马。',
      },
    },
    {
      say: ['门这么小，它怎么进得来？', '把门拿下来吧，我已经想好坐在上面看电视了。'],
      picture: 'sofa',
      meaning: {
        fr: 'La porte est si petite, comment le faire entrer ? – Enlevons la porte ; je me vois déjà assis dessus devant la télévision.',
        en: 'The door’s so small. How will we get it in? – Let’s take the door off. I’m already looking forward to sitting on it and watching television.',
      },
      why: {
        fr: 'On s’assied dessus, 坐在上面 (zuò zài shàngmiàn), pour regarder la télévision, et il passe mal la porte : c’est un canapé, 沙发 (shāfā).',
        en: 'One sits on it, 坐在上面 (zuò zài shàngmiàn), to watch television, and it hardly fits through the door: it is a sofa, 沙发 (shāfā).',
        zh: '坐在上面看电视，又大得进不了门，说的是沙发。',
      },
    },
    {
      say: ['你看，它今天像不像一条小船？', '像！过几天，它就变成一个大盘子了。'],
      picture: 'moon',
      meaning: {
        fr: 'Regarde, tu ne trouves pas qu’elle ressemble à une barque aujourd’hui ? – Si ! Dans quelques jours, ce sera une grande assiette.',
        en: 'Look, doesn’t it look like a little boat today? – It does! In a few days it’ll turn into a big plate.',
      },
      why: {
        fr: 'Une barque, 小船 (xiǎo chuán), qui devient en quelques jours une assiette ronde, 盘子 (pánzi) : c’est la lune, 月亮 (yuèliang).',
        en: 'A little boat, 小船 (xiǎo chuán), that turns into a round plate, 盘子 (pánzi), within days is the moon, 月亮 (yuèliang).',
        zh: '过几天就从小船变成盘子的，是天上的月亮。',
      },
    },
    {
      say: ['别放手，我还不会呢！', '我早就放手了，你自己已经骑了一百米了！'],
      picture: 'ride_bicycle',
      meaning: {
        fr: 'Ne lâche pas, je ne sais pas encore ! – Il y a longtemps que j’ai lâché ; tu as déjà fait cent mètres toute seule !',
        en: 'Don’t let go, I can’t do it yet! – I let go ages ago. You’ve already gone a hundred metres by yourself!',
      },
      why: {
        fr: '« 放手 » (fàng shǒu), c’est lâcher : on tient le vélo de quelqu’un qui apprend à en faire, 骑自行车 (qí zìxíngchē).',
        en: '放手 (fàng shǒu) is “to let go”: one holds the bicycle of somebody learning to ride, 骑自行车 (qí zìxíngchē).',
        zh: '学骑自行车的时候，后面的人先帮忙拿着车，再放手。',
      },
    },
    {
      say: ['客人已经坐下了，你快一点儿！', '肉还没好呢，我再加点儿水。'],
      picture: 'cook',
      meaning: {
        fr: 'Les invités sont déjà à table, dépêche-toi ! – La viande n’est pas encore prête, j’ajoute un peu d’eau.',
        en: 'The guests have already sat down. Hurry up! – The meat isn’t done yet. I’ll add a bit more water.',
      },
      why: {
        fr: 'La viande, 肉 (ròu), n’est pas prête, et l’on y ajoute de l’eau : quelqu’un fait la cuisine, 做饭 (zuò fàn).',
        en: 'The meat, 肉 (ròu), isn’t done, and water is added: somebody is cooking, 做饭 (zuò fàn).',
        zh: '往肉里加水，客人在等着吃，说明正在做饭。',
      },
    },
    {
      say: ['医生说，不能再给他买这个了。', '可是他一哭，奶奶就从包里拿出来一块。'],
      picture: 'candy',
      meaning: {
        fr: 'Le médecin a dit qu’il ne fallait plus lui en acheter. – Mais dès qu’il pleure, sa grand-mère en sort un de son sac.',
        en: 'The doctor said we mustn’t buy him any more of these. – But as soon as he cries, Grandma takes one out of her bag.',
      },
      why: {
        fr: 'La grand-mère en a dans son sac pour consoler l’enfant, et le médecin l’interdit : des bonbons, 糖 (táng), comptés par « 块 » (kuài).',
        en: 'Grandma has them in her bag to comfort the child, and the doctor forbids them: sweets, 糖 (táng), counted with 块 (kuài).',
        zh: '孩子一哭，奶奶就给他一块，医生又说不能多吃，这是糖。',
      },
    },
    {
      say: ['一辆车也没有，咱们过去吧。', '没有车也不行，等它变了颜色再走。'],
      picture: 'traffic_light',
      meaning: {
        fr: 'Il n’y a pas une seule voiture, traversons. – Même sans voitures, non : on attend qu’il change de couleur.',
        en: 'There isn’t a single car. Let’s cross. – Even without cars we can’t. Wait until it changes colour.',
      },
      why: {
        fr: 'Avant de traverser, on attend que cela change de couleur, 颜色 (yánsè) : c’est un feu de circulation, 红绿灯 (hóng-lǜdēng).',
        en: 'Before crossing one waits for it to change colour, 颜色 (yánsè): these are traffic lights, 红绿灯 (hóng-lǜdēng).',
        zh: '过马路以前，要等红绿灯从红色变成绿色。',
      },
    },
    {
      say: ['都七点了，你还不下班？', '邮件写了一半，它突然关机了，我得再写一遍。'],
      picture: 'use_computer',
      meaning: {
        fr: 'Il est déjà sept heures, tu ne rentres pas ? – J’en étais à la moitié de mon e-mail quand il s’est éteint d’un coup ; je dois tout recommencer.',
        en: 'It’s seven already. Aren’t you going home? – I was halfway through an email when it suddenly shut down. I have to write it all again.',
      },
      why: {
        fr: 'On écrivait un e-mail, 邮件 (yóujiàn), au bureau, et l’appareil s’est éteint, 关机 (guānjī) : c’est l’ordinateur, 电脑 (diànnǎo).',
        en: 'Somebody was writing an email, 邮件 (yóujiàn), at work when the machine shut down, 关机 (guānjī): it is a computer, 电脑 (diànnǎo).',
        zh: '上班的时候写邮件，会突然关机的，是电脑。',
      },
    },
    {
      say: ['它怎么没有嘴？', '我去拿一根香蕉来。你快照张相，太阳一出来，它就变成水了。'],
      picture: 'play_in_snow',
      meaning: {
        fr: 'Pourquoi n’a-t-il pas de bouche ? – Je vais chercher une banane. Prends vite une photo : dès que le soleil sort, il redeviendra de l’eau.',
        en: 'Why hasn’t it got a mouth? – I’ll fetch a banana. Take a photo quickly. As soon as the sun comes out, it’ll turn to water.',
      },
      why: {
        fr: 'Au soleil, il redevient de l’eau, 变成水 (biànchéng shuǐ), et sa bouche est une banane : c’est un bonhomme de neige, fait de 雪 (xuě).',
        en: 'In the sun it turns to water, 变成水 (biànchéng shuǐ), and its mouth is a banana: it is a snowman, made of 雪 (xuě).',
        zh: '太阳一出来就变成水，还要用香蕉做嘴，说的是雪做的人。',
      },
    },
    {
      say: ['你说什么？声音太小了。', '我说，我在地铁里，一会儿再打给你！'],
      picture: 'phone_call',
      meaning: {
        fr: 'Qu’est-ce que tu dis ? Je t’entends à peine. – Je dis que je suis dans le métro, je te rappelle tout à l’heure !',
        en: 'What did you say? You’re so faint. – I said I’m on the underground. I’ll ring you back in a while!',
      },
      why: {
        fr: '« 打给你 » (dǎ gěi nǐ), t’appeler, est court pour « 打电话给你 » : les deux personnes se téléphonent.',
        en: '打给你 (dǎ gěi nǐ), “ring you”, is short for 打电话给你: the two are on the phone.',
        zh: '“打给你”就是“打电话给你”，他们正在打电话。',
      },
    },
  ],
  audio_true_false: [
    {
      say: '学校在河的东边，夏天可以坐船去上课。可是一条船只能坐十个人，七点以后来的学生常常上不了船。',
      claim: '想坐船去上课的学生很少。',
      fits: false,
      meaning: {
        fr: 'L’école est à l’est de la rivière, et l’été, on peut aller en cours en bateau. Mais un bateau ne prend que dix personnes, et les élèves qui arrivent après sept heures n’y trouvent souvent plus de place. – Peu d’élèves veulent aller en cours en bateau.',
        en: 'The school is on the east side of the river, and in summer one can go to lessons by boat. But a boat takes only ten people, and students who come after seven often can’t get on. – Few students want to go to lessons by boat.',
      },
      why: {
        fr: '« 上不了船 » (shàng bu liǎo chuán) : on n’arrive plus à monter à bord, donc les candidats sont plus nombreux que les places.',
        en: '上不了船 (shàng bu liǎo chuán), “can’t get on the boat”: more students want to go than there are places.',
        zh: '晚来的学生上不了船，说明想坐船的人很多。',
      },
    },
    {
      say: '马医生给孩子看病以前，总是先请他们给自己“看病”。孩子们看看她的耳朵，听听她的心跳，就不哭了。',
      claim: '马医生有办法让孩子不害怕。',
      fits: true,
      meaning: {
        fr: 'Avant d’examiner un enfant, la docteure Ma lui demande toujours de l’« examiner » d’abord. Les enfants regardent ses oreilles, écoutent battre son cœur, et ne pleurent plus. – La docteure Ma sait comment rassurer les enfants.',
        en: 'Before Dr Ma examines children, she always asks them to “examine” her first. They look at her ears, listen to her heart, and stop crying. – Dr Ma has a way of making children unafraid.',
      },
      why: {
        fr: '« 就不哭了 » (jiù bù kū le) : les enfants ne pleurent plus. Jouer au médecin leur ôte la peur, 害怕 (hàipà).',
        en: '就不哭了 (jiù bù kū le): the children stop crying. Playing doctor takes away their fear, 害怕 (hàipà).',
        zh: '孩子先给医生“看病”，就不哭了，也就是不怕了。',
      },
    },
    {
      say: '上个月地铁坏了一天，我走了两个小时才到家。没想到路上经过了三个漂亮的公园，现在每个周五我都走着回家。',
      claim: '地铁每个周五都会坏。',
      fits: false,
      meaning: {
        fr: 'Le mois dernier, le métro a été en panne toute une journée, et j’ai mis deux heures à rentrer à pied. Sans m’y attendre, je suis passé par trois beaux parcs ; maintenant, je rentre à pied tous les vendredis. – Le métro tombe en panne tous les vendredis.',
        en: 'Last month the underground was out of order for a day, and it took me two hours to walk home. I hadn’t expected to pass three beautiful parks on the way, and now I walk home every Friday. – The underground breaks down every Friday.',
      },
      why: {
        fr: 'La panne n’a duré qu’un jour, 一天 (yì tiān). S’il marche le vendredi, c’est pour les parcs, 公园 (gōngyuán).',
        en: 'The breakdown lasted only a day, 一天 (yì tiān). He walks on Fridays for the parks, 公园 (gōngyuán).',
        zh: '地铁只坏了一天。他周五走着回家，是因为路上的公园漂亮。',
      },
    },
    {
      say: '小宋在网上给弟弟买了一双运动鞋。弟弟穿着太小，妹妹穿着太大，最后妈妈穿着它去跳舞了。',
      claim: '那双鞋弟弟穿着很合适。',
      fits: false,
      meaning: {
        fr: 'Xiao Song a acheté en ligne une paire de chaussures de sport pour son petit frère. Elles étaient trop petites pour lui, trop grandes pour leur petite sœur ; finalement, c’est leur mère qui est allée danser avec. – Ces chaussures vont très bien au petit frère.',
        en: 'Xiao Song bought a pair of trainers online for his younger brother. They were too small for him and too big for their younger sister. In the end it was their mother who went dancing in them. – The shoes fit the younger brother well.',
      },
      why: {
        fr: '« 弟弟穿着太小 » (dìdi chuān zhe tài xiǎo) : elles sont trop petites pour lui. Elles ne vont bien, 合适 (héshì), qu’à la mère.',
        en: '弟弟穿着太小 (dìdi chuān zhe tài xiǎo): they are too small for him. They fit, 合适 (héshì), only the mother.',
        zh: '弟弟穿着太小，只有妈妈穿着合适。',
      },
    },
    {
      say: '以前，北方的冬天很难买到新鲜的菜，人们常常一次买一百多斤，放在楼梯旁边。现在的年轻人听了，都觉得很奇怪。',
      claim: '现在北方的冬天也能买到新鲜的菜。',
      fits: true,
      meaning: {
        fr: 'Autrefois, l’hiver, dans le nord, il était difficile de trouver des légumes frais, et les gens en achetaient souvent plus de cent livres d’un coup, qu’ils gardaient près de l’escalier. Les jeunes d’aujourd’hui trouvent cela bizarre quand on le leur raconte. – Aujourd’hui, on trouve aussi des légumes frais l’hiver dans le nord.',
        en: 'In the past it was hard to buy fresh vegetables in the north in winter, and people often bought over a hundred jin at a time and kept them by the stairs. Young people today find it strange when they hear about it. – Nowadays one can buy fresh vegetables in the north in winter too.',
      },
      why: {
        fr: '« 以前 » (yǐqián), « autrefois » : les jeunes trouvent cela bizarre, 奇怪 (qíguài), parce qu’ils n’ont jamais eu à le faire.',
        en: '以前 (yǐqián), “in the past”: young people find it strange, 奇怪 (qíguài), because they have never had to do it.',
        zh: '买菜难是以前的事。年轻人觉得奇怪，说明现在不用这样了。',
      },
    },
    {
      say: '运动会上，校长也参加了跑步比赛。别的运动员都洗完澡、换好衣服了，他才跑完，可是学生们还在等他。',
      claim: '校长跑得比别人慢。',
      fits: true,
      meaning: {
        fr: 'À la journée sportive, le directeur de l’école a participé lui aussi à la course. Les autres coureurs avaient déjà pris leur douche et s’étaient changés quand il a enfin terminé, mais les élèves l’attendaient encore. – Le directeur a couru plus lentement que les autres.',
        en: 'At sports day the head teacher took part in the race too. The other runners had all washed and changed before he finished, but the students were still waiting for him. – The head teacher ran more slowly than the others.',
      },
      why: {
        fr: '« 他才跑完 » (tā cái pǎo wán) : « 才 » dit qu’il n’a fini que bien après les autres.',
        en: '他才跑完 (tā cái pǎo wán): 才 says that he finished only long after the others.',
        zh: '别人洗完澡了他才跑完，说明他跑得最慢。',
      },
    },
    {
      say: '这条裙子洗过以后短了很多。姐姐帮我把它变成了一个包，现在我天天带着它去买菜，谁看见都问在哪儿买的。',
      claim: '她还常常穿那条裙子。',
      fits: false,
      meaning: {
        fr: 'Cette jupe a beaucoup raccourci au lavage. Ma grande sœur m’a aidée à la transformer en sac ; maintenant, je l’emporte tous les jours au marché, et tout le monde me demande où je l’ai acheté. – Elle porte encore souvent cette jupe.',
        en: 'This skirt got a lot shorter in the wash. My older sister helped me turn it into a bag. Now I take it shopping for food every day, and everybody who sees it asks where I bought it. – She still often wears that skirt.',
      },
      why: {
        fr: '« 变成了一个包 » (biànchéng le yí ge bāo) : la jupe est devenue un sac, qu’elle porte à la main.',
        en: '变成了一个包 (biànchéng le yí ge bāo): the skirt has become a bag, which she carries.',
        zh: '裙子已经变成了包，不能再穿了。',
      },
    },
    {
      say: '医院的花园里有一只老猫。很多病人出院的那天，跟医生说完谢谢，还要去花园找它说再见。',
      claim: '不少病人喜欢那只猫。',
      fits: true,
      meaning: {
        fr: 'Dans le jardin de l’hôpital vit un vieux chat. Le jour de leur sortie, beaucoup de malades remercient le médecin, puis vont encore au jardin lui dire au revoir. – Ce chat plaît à bien des malades.',
        en: 'There’s an old cat in the hospital garden. On the day they leave, many patients thank the doctor and then go to the garden to say goodbye to it. – Quite a few patients like the cat.',
      },
      why: {
        fr: 'On va exprès dire au revoir, 说再见 (shuō zàijiàn), à qui l’on aime bien. « 它 » est le chat.',
        en: 'People go specially to say goodbye, 说再见 (shuō zàijiàn), to somebody they are fond of. 它 is the cat.',
        zh: '出院的时候还要去跟猫说再见，说明病人喜欢它。',
      },
    },
    {
      say: '高铁上，我旁边的老先生一直看着外面。他说，三十年前他每个月都开车经过这里，那时候路上要走两天，现在只要五个小时。',
      claim: '现在走这段路比以前快多了。',
      fits: true,
      meaning: {
        fr: 'Dans le train à grande vitesse, le vieux monsieur assis à côté de moi regardait tout le temps dehors. Il m’a dit qu’il y a trente ans, il passait ici tous les mois en voiture ; le trajet prenait deux jours, et maintenant, cinq heures suffisent. – Ce trajet est aujourd’hui bien plus rapide qu’avant.',
        en: 'On the high-speed train, the old gentleman next to me was looking outside all the time. He said that thirty years ago he drove past here every month. The journey took two days then, and now it takes only five hours. – This journey is much faster now than it used to be.',
      },
      why: {
        fr: 'Deux jours autrefois, cinq heures aujourd’hui : « 只要 » (zhǐyào) dit que c’est peu.',
        en: 'Two days then, five hours now: 只要 (zhǐyào), “only”, says that this is little.',
        zh: '以前要两天，现在只要五个小时，所以快多了。',
      },
    },
    {
      say: '我看着手机，学了三个晚上做蛋糕。第一个太甜，第二个太干，第三个被狗吃了。周六女朋友来的时候，我们去了饭馆。',
      claim: '周六，女朋友吃了他做的蛋糕。',
      fits: false,
      meaning: {
        fr: 'J’ai passé trois soirées à apprendre à faire un gâteau en suivant mon téléphone. Le premier était trop sucré, le deuxième trop sec, et le chien a mangé le troisième. Quand ma petite amie est venue samedi, nous sommes allés au restaurant. – Samedi, sa petite amie a mangé le gâteau qu’il avait fait.',
        en: 'I spent three evenings learning to make a cake from my phone. The first was too sweet, the second too dry, and the third was eaten by the dog. When my girlfriend came on Saturday, we went to a restaurant. – On Saturday his girlfriend ate the cake he had made.',
      },
      why: {
        fr: '« 被狗吃了 » (bèi gǒu chī le) : c’est le chien qui a mangé le dernier. « 被 » annonce qui fait l’action.',
        en: '被狗吃了 (bèi gǒu chī le): it was the dog that ate the last one. 被 announces who does it.',
        zh: '三个蛋糕都不行，最后一个还被狗吃了，所以他们去了饭馆。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: ['请问，去泰山的车几点有？', '每个小时一辆，十点的刚走。', '他现在要等几点的车？'],
      answer: '十一点',
      wrong: ['十点半', '十二点'],
      meaning: {
        fr: 'Excusez-moi, à quelle heure y a-t-il un bus pour le mont Tai ? – Un par heure ; celui de dix heures vient de partir. – Quel bus doit-il attendre maintenant ?',
        en: 'Excuse me, what time are there buses to Mount Tai? – One every hour. The ten o’clock has just left. – Which bus does he have to wait for now?',
      },
      why: {
        fr: 'Celui de dix heures vient de partir, 刚走 (gāng zǒu), et il y en a un par heure : le prochain est à onze heures.',
        en: 'The ten o’clock has just left, 刚走 (gāng zǒu), and there is one every hour: the next is at eleven.',
        zh: '每个小时一辆，十点的走了，下一辆是十一点的。',
      },
    },
    {
      say: [
        '冯经理中午怎么总不在办公室？',
        '他妈妈一个人住在附近，眼睛看不见了，他得回去做饭。',
        '冯经理中午去做什么？',
      ],
      answer: '照顾妈妈',
      wrong: ['检查眼睛', '出去吃饭'],
      meaning: {
        fr: 'Pourquoi le directeur Feng n’est-il jamais au bureau à midi ? – Sa mère habite seule tout près et elle ne voit plus ; il doit rentrer lui faire à manger. – Que va faire le directeur Feng à midi ?',
        en: 'Why is Manager Feng never in the office at noon? – His mother lives alone nearby and can’t see any more. He has to go back and cook for her. – What does Manager Feng go and do at noon?',
      },
      why: {
        fr: 'Il rentre faire à manger à sa mère, qui ne voit plus : il s’occupe d’elle, 照顾 (zhàogù). Ses yeux à lui vont bien.',
        en: 'He goes home to cook for his mother, who can’t see: he looks after, 照顾 (zhàogù), her. There is nothing wrong with his own eyes.',
        zh: '妈妈眼睛看不见，他回去给妈妈做饭，就是照顾妈妈。',
      },
    },
    {
      say: ['这次旅游怎么样？', '宾馆不错，天气好极了，就是每天五点起床，比上班还累。', '他对什么不满意？'],
      answer: '睡得太少',
      wrong: ['宾馆太远', '天气不好'],
      meaning: {
        fr: 'Comment était ce voyage ? – L’hôtel était bien, il a fait un temps magnifique ; seulement, on se levait tous les jours à cinq heures, c’était plus fatigant que de travailler. – De quoi n’est-il pas satisfait ?',
        en: 'How was your trip? – The hotel was good and the weather was wonderful. It’s just that we got up at five every day. It was more tiring than work. – What wasn’t he happy with?',
      },
      why: {
        fr: '« 就是 » (jiù shì), « seulement », amène le reproche : se lever à cinq heures, 五点起床 (wǔ diǎn qǐchuáng), et ne pas assez dormir.',
        en: '就是 (jiù shì), “it’s just that”, brings the complaint: getting up at five, 五点起床 (wǔ diǎn qǐchuáng), and sleeping too little.',
        zh: '“就是”后边说的是不满意的地方：每天五点起床，太累。',
      },
    },
    {
      say: ['水很热了，先把面放进去，然后呢？', '过三分钟，再放鸡蛋和菜。', '他们在做什么？'],
      answer: '面条儿',
      wrong: ['冰激凌', '蛋糕'],
      meaning: {
        fr: 'L’eau est bien chaude ; je commence par y mettre les pâtes, et ensuite ? – Trois minutes après, tu ajoutes les œufs et les légumes. – Que préparent-ils ?',
        en: 'The water’s really hot. I put the noodles in first, and then? – After three minutes, add the eggs and vegetables. – What are they making?',
      },
      why: {
        fr: '« 面 » (miàn) va dans l’eau chaude, puis viennent les œufs et les légumes : ce sont des nouilles, 面条儿 (miàntiáor). Un gâteau, 蛋糕 (dàngāo), ne se fait pas dans l’eau.',
        en: '面 (miàn) goes into hot water, followed by eggs and vegetables: these are noodles, 面条儿 (miàntiáor). A cake, 蛋糕 (dàngāo), isn’t made in water.',
        zh: '面放进热水里，再放鸡蛋和菜，做的是面条儿。蛋糕不放在水里做。',
      },
    },
    {
      say: ['我们八个人，怎么才六双筷子？', '对不起，我马上去拿。', '还要拿几双筷子？'],
      answer: '两双',
      wrong: ['六双', '八双'],
      meaning: {
        fr: 'Nous sommes huit ; pourquoi n’y a-t-il que six paires de baguettes ? – Excusez-moi, je vais en chercher tout de suite. – Combien de paires de baguettes faut-il encore apporter ?',
        en: 'There are eight of us. Why are there only six pairs of chopsticks? – I’m sorry, I’ll fetch some right away. – How many more pairs of chopsticks have to be fetched?',
      },
      why: {
        fr: '« 才六双 » (cái liù shuāng), seulement six paires pour huit personnes : il en manque deux.',
        en: '才六双 (cái liù shuāng), only six pairs for eight people: two are missing.',
        zh: '八个人要八双筷子，现在只有六双，还要拿两双。',
      },
    },
    {
      say: [
        '小韩，大家都在唱歌，你怎么一个人坐在教室里？',
        '明天我就要去别的城市上学了，想再看看这里。',
        '小韩为什么坐在教室里？',
      ],
      answer: '不想离开',
      wrong: ['不会唱歌', '作业没写完'],
      meaning: {
        fr: 'Xiao Han, tout le monde chante ; pourquoi restes-tu seul dans la salle de classe ? – Demain, je pars étudier dans une autre ville, et je voulais revoir cet endroit. – Pourquoi Xiao Han reste-t-il dans la salle de classe ?',
        en: 'Xiao Han, everybody’s singing. Why are you sitting in the classroom by yourself? – Tomorrow I’m going to school in another city, and I wanted to have another look at this place. – Why is Xiao Han sitting in the classroom?',
      },
      why: {
        fr: '« 想再看看这里 » (xiǎng zài kànkan zhèlǐ) : qui veut revoir une dernière fois sa classe n’a pas envie de la quitter, 离开 (líkāi).',
        en: '想再看看这里 (xiǎng zài kànkan zhèlǐ): somebody who wants one more look at the classroom doesn’t want to leave it, 离开 (líkāi).',
        zh: '小韩明天要走了，想再看看教室，说明心里不想走。',
      },
    },
    {
      say: ['您的票呢？一张票只能一个人进。', '在手机里。请问，看大熊猫往哪边走？', '他们最可能在哪儿？'],
      answer: '动物园',
      wrong: ['电影院', '火车站'],
      meaning: {
        fr: 'Votre billet ? Un billet n’est valable que pour une personne. – Il est dans mon téléphone. Pour voir les pandas, c’est de quel côté, s’il vous plaît ? – Où sont-ils probablement ?',
        en: 'Your ticket, please. One ticket admits one person. – It’s on my phone. Excuse me, which way are the pandas? – Where are they most likely to be?',
      },
      why: {
        fr: 'On entre avec un billet pour voir les pandas, 大熊猫 (dàxióngmāo) : c’est l’entrée du zoo, 动物园 (dòngwùyuán).',
        en: 'One needs a ticket and can see the pandas, 大熊猫 (dàxióngmāo): this is the entrance of a zoo, 动物园 (dòngwùyuán).',
        zh: '买票进去看大熊猫的地方是动物园。',
      },
    },
    {
      say: ['你的手怎么这么红？', '洗衣机坏了，我用冷水洗了一上午衣服。', '他的手为什么红？'],
      answer: '水太凉了',
      wrong: ['衣服太脏', '天太热了'],
      meaning: {
        fr: 'Pourquoi as-tu les mains si rouges ? – La machine à laver est en panne, et j’ai lavé du linge à l’eau froide toute la matinée. – Pourquoi a-t-il les mains rouges ?',
        en: 'Why are your hands so red? – The washing machine’s broken, and I’ve been washing clothes in cold water all morning. – Why are his hands red?',
      },
      why: {
        fr: 'C’est l’eau froide, 冷水 (lěng shuǐ), qui rougit les mains ; « 凉 » (liáng) veut dire froid, lui aussi.',
        en: 'Cold water, 冷水 (lěng shuǐ), turns hands red; 凉 (liáng) means “cold” too.',
        zh: '用冷水洗了一上午衣服，手就红了。“凉”和“冷”意思差不多。',
      },
    },
    {
      say: [
        '蓝的那件合适，白的那件便宜，你买哪件？',
        '蓝的我家里已经有五件了，不想再买了。',
        '他最可能买哪件？',
      ],
      answer: '便宜的那件',
      wrong: ['合适的那件', '两件一起买'],
      meaning: {
        fr: 'La bleue te va bien, la blanche est bon marché ; laquelle achètes-tu ? – Des bleues, j’en ai déjà cinq à la maison, je n’en veux plus. – Laquelle va-t-il probablement acheter ?',
        en: 'The blue one fits, the white one’s cheap. Which one are you buying? – I’ve already got five blue ones at home. I don’t want any more. – Which one is he most likely to buy?',
      },
      why: {
        fr: 'Des bleues, 蓝 (lán), il en a déjà cinq : il prendra la blanche, celle qui est bon marché, 便宜 (piányi).',
        en: 'He already has five blue, 蓝 (lán), ones, so he will take the white one, which is cheap, 便宜 (piányi).',
        zh: '蓝色的他已经有五件了，所以会买白的，白的便宜。',
      },
    },
    {
      say: [
        '小唐，你不是最怕开会吗？今天怎么第一个到？',
        '听说今天开会有西瓜吃，是经理自己种的。',
        '小唐为什么第一个到？',
      ],
      answer: '想吃水果',
      wrong: ['喜欢开会', '记错时间'],
      meaning: {
        fr: 'Xiao Tang, toi qui détestes les réunions, comment se fait-il que tu arrives le premier ? – Il paraît qu’aujourd’hui, à la réunion, il y a de la pastèque, cultivée par le directeur lui-même. – Pourquoi Xiao Tang arrive-t-il le premier ?',
        en: 'Xiao Tang, don’t you dread meetings? How come you’re the first one here today? – I hear there’s watermelon at today’s meeting, and the manager grew it himself. – Why is Xiao Tang the first to arrive?',
      },
      why: {
        fr: 'C’est la pastèque, 西瓜 (xīguā), qui l’attire. Les réunions, elles, lui font horreur : 怕开会 (pà kāihuì).',
        en: 'It is the watermelon, 西瓜 (xīguā), that draws him. He dreads meetings: 怕开会 (pà kāihuì).',
        zh: '小唐怕开会，可是今天有西瓜吃，所以来得早。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '喂，您是大明的爸爸吗？他今天没来上课。',
        '不会吧？他七点就出门了。',
        '他说过想去哪儿吗？',
        '他昨天晚上一直在看去天津的火车票……啊，他爷爷在那儿住院了！',
        '大明最可能去做什么了？',
      ],
      answer: '看爷爷',
      wrong: ['看电影', '去旅游'],
      meaning: {
        fr: 'Allô, vous êtes le père de Daming ? Il n’est pas venu en cours aujourd’hui. – Ce n’est pas possible, il est parti dès sept heures. – A-t-il dit où il voulait aller ? – Hier soir, il a regardé tout le temps des billets de train pour Tianjin… Ah, son grand-père est hospitalisé là-bas ! – Qu’est probablement allé faire Daming ?',
        en: 'Hello, are you Daming’s father? He hasn’t come to school today. – That can’t be. He left home at seven. – Did he say where he wanted to go? – He was looking at train tickets to Tianjin all yesterday evening… Ah, his grandfather’s in hospital there! – What has Daming most likely gone to do?',
      },
      why: {
        fr: 'Des billets de train, 火车票 (huǒchēpiào), pour la ville où son grand-père est hospitalisé, 住院 (zhùyuàn) : il est allé le voir.',
        en: 'Train tickets, 火车票 (huǒchēpiào), to the city where his grandfather is in hospital, 住院 (zhùyuàn): he has gone to see him.',
        zh: '爷爷在天津住院，大明又看了去天津的火车票，所以最可能去看爷爷了。',
      },
    },
    {
      say: [
        '这辆蓝色的自行车多少钱？',
        '新的一千，旁边那辆旧的只要三百。',
        '旧的坏过吗？',
        '没有，是我女儿的，她去外地上大学了。',
        '那我骑一下试试。',
        '那辆旧自行车为什么要卖？',
      ],
      answer: '女儿不用了',
      wrong: ['经常会坏', '颜色不好看'],
      meaning: {
        fr: 'Combien coûte ce vélo bleu ? – Le neuf, mille yuans ; le vieux, à côté, seulement trois cents. – Le vieux a-t-il déjà été en panne ? – Non ; c’était celui de ma fille, elle est partie étudier dans une autre ville. – Alors je vais l’essayer. – Pourquoi vend-on le vieux vélo ?',
        en: 'How much is this blue bicycle? – The new one’s a thousand. The old one next to it is only three hundred. – Has the old one ever broken down? – No. It was my daughter’s. She’s gone to university in another city. – I’ll try riding it, then. – Why is the old bicycle for sale?',
      },
      why: {
        fr: 'Sa fille est partie étudier ailleurs, 外地 (wàidì), et ne s’en sert plus. Il n’a jamais été en panne, 坏 (huài).',
        en: 'The daughter has gone to study elsewhere, 外地 (wàidì), and no longer uses it. It has never broken down, 坏 (huài).',
        zh: '女儿去外地上大学了，自行车没人骑，所以要卖。车没有坏过。',
      },
    },
    {
      say: [
        '常女士，您是怎么开始打网球的？',
        '我小时候家里没钱，可是旁边有一个网球场。',
        '您在那儿学球？',
        '没有，我帮大人找球，找到一个给一块糖。后来我说，我不要糖了，让我打五分钟吧。',
        '她一开始去网球场做什么？',
      ],
      answer: '帮别人找球',
      wrong: ['跟大人学球', '看网球比赛'],
      meaning: {
        fr: 'Madame Chang, comment avez-vous commencé le tennis ? – Quand j’étais petite, ma famille n’avait pas d’argent, mais il y avait un court de tennis à côté. – C’est là que vous avez appris ? – Non, j’aidais les adultes à retrouver leurs balles ; pour chaque balle, j’avais un bonbon. Un jour, j’ai dit que je ne voulais plus de bonbons, mais jouer cinq minutes. – Que faisait-elle au début sur le court de tennis ?',
        en: 'Ms Chang, how did you start playing tennis? – When I was little, my family had no money, but there was a tennis court next door. – Did you learn there? – No, I helped the grown-ups find their balls, and got a sweet for each one. Later I said I didn’t want sweets any more, but five minutes to play. – What did she do at the tennis court at first?',
      },
      why: {
        fr: '« 帮大人找球 » (bāng dàren zhǎo qiú) : elle retrouvait les balles. Jouer elle-même, ce fut plus tard, 后来 (hòulái).',
        en: '帮大人找球 (bāng dàren zhǎo qiú): she found balls for others. Playing herself came later, 后来 (hòulái).',
        zh: '她一开始帮大人找球，后来才有机会自己打。',
      },
    },
    {
      say: [
        '您每天喝几杯咖啡？',
        '六七杯吧，不喝我没办法工作。',
        '一般几点睡觉？',
        '十一点，可是到三点，眼睛还是开着的。',
        '那就不奇怪了。从今天起，下午不能再喝了。',
        '他为什么来看医生？',
      ],
      answer: '睡不着觉',
      wrong: ['吃不下饭', '眼睛很疼'],
      meaning: {
        fr: 'Combien de cafés buvez-vous par jour ? – Six ou sept ; sans cela, je ne peux pas travailler. – À quelle heure vous couchez-vous d’habitude ? – À onze heures, mais à trois heures, j’ai encore les yeux ouverts. – Cela n’a rien d’étonnant. À partir d’aujourd’hui, plus de café l’après-midi. – Pourquoi est-il venu voir le médecin ?',
        en: 'How many cups of coffee do you drink a day? – Six or seven. I can’t work without it. – What time do you usually go to bed? – At eleven, but at three my eyes are still open. – That’s no wonder. From today on, no more in the afternoon. – Why has he come to see the doctor?',
      },
      why: {
        fr: 'À trois heures, il a encore les yeux, 眼睛 (yǎnjing), ouverts, à cause du café : il n’arrive pas à dormir, 睡不着 (shuì bu zháo).',
        en: 'At three his eyes, 眼睛 (yǎnjing), are still open because of the coffee: he can’t get to sleep, 睡不着 (shuì bu zháo).',
        zh: '他咖啡喝得太多，到三点还没睡着，所以来看医生。',
      },
    },
    {
      say: [
        '你们站在门后面做什么？',
        '小点儿声！妈妈马上就到家了。',
        '灯怎么也关了？',
        '等她一开灯，咱们就一起唱歌。蛋糕在桌子上呢。',
        '他们今天要做什么？',
      ],
      answer: '给妈妈过生日',
      wrong: ['看新年的晚会', '等孩子考试回来'],
      meaning: {
        fr: 'Que faites-vous derrière la porte ? – Moins fort ! Maman arrive d’un instant à l’autre. – Pourquoi avez-vous aussi éteint la lumière ? – Dès qu’elle l’allume, on chante tous ensemble. Le gâteau est sur la table. – Que vont-ils faire aujourd’hui ?',
        en: 'What are you doing behind the door? – Not so loud! Mum will be home any moment. – Why have you turned the light off as well? – As soon as she turns it on, we’ll all sing together. The cake’s on the table. – What are they going to do today?',
      },
      why: {
        fr: 'Un gâteau, 蛋糕 (dàngāo), une chanson, et tout cela en secret pour la mère : on fête son anniversaire, 过生日 (guò shēngrì).',
        en: 'A cake, 蛋糕 (dàngāo), a song, and all kept secret from Mum: they are celebrating her birthday, 过生日 (guò shēngrì).',
        zh: '有蛋糕，要唱歌，又不让妈妈先知道，是要给妈妈过生日。',
      },
    },
    {
      say: [
        '在这儿生活，一个月要花多少钱？',
        '我住的房子两千，吃饭一千。',
        '不买别的东西吗？',
        '买书、坐车，差不多五百。',
        '他一个月一共花多少钱？',
      ],
      answer: '三千五百块',
      wrong: ['三千块', '两千五百块'],
      meaning: {
        fr: 'Combien dépense-t-on par mois, quand on vit ici ? – Mon logement coûte deux mille yuans, les repas mille. – Tu n’achètes rien d’autre ? – Des livres, des tickets de bus : à peu près cinq cents. – Combien dépense-t-il en tout par mois ?',
        en: 'How much does one need a month to live here? – The place I live in is two thousand, and food is a thousand. – Don’t you buy anything else? – Books and bus tickets, about five hundred. – How much does he spend a month altogether?',
      },
      why: {
        fr: 'Deux mille, plus mille, plus cinq cents pour le reste, 差不多五百 (chàbuduō wǔ bǎi) : trois mille cinq cents yuans.',
        en: 'Two thousand, plus a thousand, plus five hundred for the rest, 差不多五百 (chàbuduō wǔ bǎi): three thousand five hundred yuan.',
        zh: '两千加一千，再加五百，一共三千五百块。',
      },
    },
    {
      say: [
        '您想坐哪儿？前面还有一张票，中间有一张，最后面还有很多。',
        '我们两个人，想坐在一起。',
        '前面和中间都只能坐一个人了。',
        '那好吧，看得见就行。',
        '他们会坐在哪儿？',
      ],
      answer: '后面',
      wrong: ['中间', '前面'],
      meaning: {
        fr: 'Où voulez-vous être assis ? Il reste un billet devant, un au milieu, et beaucoup tout au fond. – Nous sommes deux, et nous voudrions être ensemble. – Devant et au milieu, il n’y a plus de place que pour une personne. – Tant pis, du moment qu’on voit quelque chose. – Où seront-ils assis ?',
        en: 'Where would you like to sit? There’s one ticket left at the front, one in the middle, and lots at the very back. – There are two of us, and we’d like to sit together. – The front and the middle have room for only one each. – All right, as long as we can see. – Where will they sit?',
      },
      why: {
        fr: 'Ils veulent être ensemble, 坐在一起 (zuò zài yìqǐ) : il ne reste plusieurs places qu’au fond, 后面 (hòumiàn).',
        en: 'They want to sit together, 坐在一起 (zuò zài yìqǐ), and only the back, 后面 (hòumiàn), has more than one seat left.',
        zh: '两个人想坐在一起，只有后面有很多票。',
      },
    },
    {
      say: [
        '周六你们去河边玩儿了？',
        '不是玩儿。一个上午，我们找到了三百多个瓶子，还有一把椅子。',
        '谁把椅子丢在河里？',
        '不知道。可是现在水里能看见鱼了。',
        '他们周六去那儿做什么？',
      ],
      answer: '让河变干净',
      wrong: ['找丢了的椅子', '看水里的鱼'],
      meaning: {
        fr: 'Vous êtes allés vous amuser au bord de la rivière samedi ? – Pas nous amuser, non. En une matinée, nous avons trouvé plus de trois cents bouteilles, et même une chaise. – Qui a jeté une chaise dans la rivière ? – On ne sait pas. Mais maintenant, on voit des poissons dans l’eau. – Qu’ont-ils fait là-bas samedi ?',
        en: 'Did you go and have fun by the river on Saturday? – It wasn’t for fun. In one morning we found over three hundred bottles, and a chair as well. – Who throws a chair into a river? – No idea. But now you can see fish in the water. – What did they do there on Saturday?',
      },
      why: {
        fr: 'Trois cents bouteilles, 瓶子 (píngzi), sorties de l’eau, où l’on voit maintenant des poissons : ils ont nettoyé la rivière. La chaise n’était qu’une trouvaille.',
        en: 'Three hundred bottles, 瓶子 (píngzi), are out of the water, and now one can see fish: they cleaned the river. The chair was only something they came across.',
        zh: '他们从河里拿出来三百多个瓶子，现在水里能看见鱼，说明河变干净了。',
      },
    },
    {
      say: [
        '爸，我不想学数学了，我想学历史。',
        '学历史以后能做什么？',
        '做老师，或者写书。',
        '你写的书谁看？',
        '你不是天天晚上看吗？那些书也是人写的啊。',
        '关于爸爸，可以知道什么？',
      ],
      answer: '喜欢看历史书',
      wrong: ['写过很多书', '数学学得很好'],
      meaning: {
        fr: 'Papa, je ne veux plus étudier les maths, je veux étudier l’histoire. – Et que fait-on après des études d’histoire ? – On devient professeur, ou on écrit des livres. – Et qui lira les livres que tu écriras ? – Toi, tu en lis bien tous les soirs, non ? Ces livres-là aussi, quelqu’un les a écrits. – Que sait-on du père ?',
        en: 'Dad, I don’t want to study maths any more. I want to study history. – What can one do after studying history? – Be a teacher, or write books. – Who’ll read the books you write? – Don’t you read some every evening? Somebody wrote those books too. – What do we know about the father?',
      },
      why: {
        fr: '« 天天晚上看 » (tiāntiān wǎnshang kàn) : le père lit tous les soirs des livres d’histoire, 历史 (lìshǐ), et l’enfant s’en sert comme argument.',
        en: '天天晚上看 (tiāntiān wǎnshang kàn): the father reads history, 历史 (lìshǐ), books every evening, and the child uses that as an argument.',
        zh: '孩子说爸爸天天晚上看历史书，所以他喜欢看历史书。',
      },
    },
    {
      say: [
        '体育馆今天怎么不开门？',
        '里面在准备明天的比赛。',
        '可是我每个星期二都来游泳。',
        '后面那个小学也有游泳馆，四点以后谁都能进。',
        '谢谢，那我去那儿看看。',
        '他今天可能在哪儿游泳？',
      ],
      answer: '小学',
      wrong: ['河里', '体育馆'],
      meaning: {
        fr: 'Pourquoi le palais des sports est-il fermé aujourd’hui ? – On y prépare la compétition de demain. – Mais je viens nager tous les mardis. – L’école primaire, derrière, a aussi une piscine ; après quatre heures, tout le monde peut entrer. – Merci, je vais aller voir. – Où va-t-il peut-être nager aujourd’hui ?',
        en: 'Why isn’t the sports hall open today? – They’re getting it ready for tomorrow’s competition. – But I come swimming every Tuesday. – The primary school behind has a pool too. After four, anybody can go in. – Thanks, I’ll go and have a look there. – Where may he swim today?',
      },
      why: {
        fr: 'Après quatre heures, la piscine de l’école primaire, 小学 (xiǎoxué), est ouverte à tous : 谁都能进 (shéi dōu néng jìn). Le palais des sports est fermé.',
        en: 'After four, the pool of the primary school, 小学 (xiǎoxué), is open to everybody: 谁都能进 (shéi dōu néng jìn). The sports hall is closed.',
        zh: '体育馆不开门，后面的小学也有游泳馆，他要去那儿。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '这个菜真好吃，是怎么做的？',
      answer: '很简单，我写给你。',
      meaning: {
        fr: 'Ce plat est délicieux, comment l’as-tu fait ? – C’est très simple, je te l’écris.',
        en: 'This dish is delicious. How did you make it? – It’s very simple. I’ll write it down for you.',
      },
      why: {
        fr: '« 怎么做 » (zěnme zuò) demande la recette ; on peut l’écrire, 写 (xiě), pour quelqu’un.',
        en: '怎么做 (zěnme zuò) asks for the recipe, which one can write down, 写 (xiě), for somebody.',
        zh: '问怎么做菜，可以把方法写下来给他。',
      },
    },
    {
      read: '你怎么又买了新的笔记本？',
      answer: '旧的已经写满了。',
      meaning: {
        fr: 'Pourquoi as-tu encore acheté un carnet neuf ? – L’ancien est déjà plein.',
        en: 'Why have you bought another new notebook? – The old one’s already full.',
      },
      why: {
        fr: '« 写满 » (xiě mǎn), écrit jusqu’à la dernière page : l’ancien carnet, 旧的 (jiù de), est plein, il en faut un autre.',
        en: '写满 (xiě mǎn), written full to the last page: the old notebook, 旧的 (jiù de), has no room left, so a new one is needed.',
        zh: '“旧的”就是旧笔记本，没有地方写了，所以要买新的。',
      },
    },
    {
      read: '先生，这里不能照相。',
      answer: '对不起，我没看见门口写的字。',
      meaning: {
        fr: 'Monsieur, les photos sont interdites ici. – Excusez-moi, je n’avais pas vu l’écriteau à l’entrée.',
        en: 'Sir, photos aren’t allowed here. – I’m sorry, I didn’t see what it says at the entrance.',
      },
      why: {
        fr: '« 不能照相 » (bù néng zhàoxiàng) : on s’excuse de ne pas avoir lu l’interdiction, écrite à l’entrée, 门口 (ménkǒu).',
        en: '不能照相 (bù néng zhàoxiàng), “no photos”: he apologises for not having read the notice at the entrance, 门口 (ménkǒu).',
        zh: '门口写着不能照相，他没看见，所以说对不起。',
      },
    },
    {
      read: '你女儿怎么不说话？',
      answer: '第一次见你，她不好意思。',
      meaning: {
        fr: 'Pourquoi ta fille ne dit-elle rien ? – C’est la première fois qu’elle te voit, elle est intimidée.',
        en: 'Why isn’t your daughter saying anything? – It’s her first time meeting you. She’s shy.',
      },
      why: {
        fr: '« 不好意思 » (bù hǎoyìsi) veut dire ici que l’on est intimidé, devant quelqu’un que l’on voit pour la première fois, 第一次 (dì yī cì).',
        en: '不好意思 (bù hǎoyìsi) means “shy” here, with somebody one meets for the first time, 第一次 (dì yī cì).',
        zh: '“她”就是女儿。第一次见面，孩子不好意思说话。',
      },
    },
    {
      read: '雨这么大，你怎么回去？',
      answer: '不急，等小一点儿再走。',
      meaning: {
        fr: 'Il pleut si fort, comment vas-tu rentrer ? – Rien ne presse, j’attends que ça se calme.',
        en: 'It’s raining so hard. How will you get back? – There’s no hurry. I’ll go when it eases off.',
      },
      why: {
        fr: '« 等小一点儿 » (děng xiǎo yìdiǎnr) : attendre que la pluie, 雨 (yǔ), soit moins forte.',
        en: '等小一点儿 (děng xiǎo yìdiǎnr): wait until the rain, 雨 (yǔ), is lighter.',
        zh: '“小一点儿”说的是雨，等雨小了再回去。',
      },
    },
    {
      read: '我儿子在北京上大学。',
      answer: '一到放假，就坐高铁来看我们。',
      meaning: {
        fr: 'Mon fils fait ses études à Pékin. – Dès qu’il a des vacances, il prend le train à grande vitesse pour venir nous voir.',
        en: 'My son’s at university in Beijing. – As soon as the holidays start, he takes the high-speed train to see us.',
      },
      why: {
        fr: '« 一……就…… » (yī… jiù…), « dès que » : un étudiant rentre chez lui quand il est en vacances, 放假 (fàngjià).',
        en: '一……就…… (yī… jiù…), “as soon as”: a student goes home when the holidays come, 放假 (fàngjià).',
        zh: '儿子在外地上学，放假的时候回来看爸爸妈妈。',
      },
    },
    {
      read: '办公室的空调坏了三天了。',
      answer: '大家都去楼下的咖啡店写邮件。',
      meaning: {
        fr: 'La climatisation du bureau est en panne depuis trois jours. – Tout le monde va écrire ses e-mails au café d’en bas.',
        en: 'The office air conditioning has been broken for three days. – Everybody goes to the café downstairs to write their emails.',
      },
      why: {
        fr: 'Au bureau, 办公室 (bàngōngshì), il fait trop chaud sans climatisation, 空调 (kōngtiáo) : on travaille donc ailleurs.',
        en: 'Without air conditioning, 空调 (kōngtiáo), the office, 办公室 (bàngōngshì), is too hot, so people work somewhere else.',
        zh: '空调坏了，办公室里不舒服，所以大家去咖啡店工作。',
      },
    },
    {
      read: '李阿姨和我妈妈是老同学。',
      answer: '两个人一见面，能聊一下午。',
      meaning: {
        fr: 'Mme Li et ma mère sont d’anciennes camarades de classe. – Quand elles se voient, elles peuvent bavarder tout un après-midi.',
        en: 'Auntie Li and my mother are old classmates. – Whenever the two of them meet, they can chat all afternoon.',
      },
      why: {
        fr: '« 两个人 » (liǎng ge rén), ce sont les deux amies, qui ont toujours de quoi bavarder, 聊 (liáo).',
        en: '两个人 (liǎng ge rén) are the two old friends, who always have something to chat, 聊 (liáo), about.',
        zh: '“两个人”就是李阿姨和妈妈，老同学见面有很多事可以聊。',
      },
    },
    {
      read: '这本书我看了三遍。',
      answer: '每次都能发现新的东西。',
      meaning: {
        fr: 'J’ai lu ce livre trois fois. – Chaque fois, j’y découvre quelque chose de nouveau.',
        en: 'I’ve read this book three times. – Every time I discover something new in it.',
      },
      why: {
        fr: '« 三遍 » (sān biàn), trois fois d’un bout à l’autre, et « 每次 » (měi cì), chaque fois, vont ensemble.',
        en: '三遍 (sān biàn), three times from beginning to end, and 每次 (měi cì), “every time”, belong together.',
        zh: '看了三遍，所以可以说“每次”怎么样。',
      },
    },
    {
      read: '小区里新开了一家洗衣店。',
      answer: '不但便宜，而且半天就能拿。',
      meaning: {
        fr: 'Une nouvelle blanchisserie a ouvert dans la résidence. – Non seulement elle est bon marché, mais tout est prêt en une demi-journée.',
        en: 'A new laundry has opened on the estate. – Not only is it cheap, but things are ready in half a day.',
      },
      why: {
        fr: '« 半天就能拿 » (bàntiān jiù néng ná) : on peut reprendre au bout d’une demi-journée ce que l’on a donné à laver, 洗 (xǐ).',
        en: '半天就能拿 (bàntiān jiù néng ná): after half a day one can collect what one has brought in to be washed, 洗 (xǐ).',
        zh: '衣服送到洗衣店，洗好了去拿，“半天就能拿”就是洗得很快。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '你们小点儿声，别____别人休息。',
      answer: '影响',
      meaning: {
        fr: 'Moins fort, vous empêchez les autres de se reposer.',
        en: 'Keep your voices down. Don’t disturb other people’s rest.',
      },
      why: {
        fr: '« 影响 » (yǐngxiǎng), influencer, veut dire ici déranger : le bruit empêche les autres de se reposer.',
        en: '影响 (yǐngxiǎng), “to influence”, means “to disturb” here: noise keeps others from resting.',
        zh: '声音太大，别人休息不好，就是影响别人休息。',
      },
    },
    {
      read: '____小王，我们班的同学都去过上海。',
      answer: '除了',
      meaning: {
        fr: 'À part Xiao Wang, tous les élèves de notre classe sont déjà allés à Shanghai.',
        en: 'Except for Xiao Wang, everybody in our class has been to Shanghai.',
      },
      why: {
        fr: '« 除了……都…… » (chúle… dōu…), « à part… tous », laisse de côté une personne : Xiao Wang n’y est pas allé.',
        en: '除了……都…… (chúle… dōu…), “except for… all”, leaves one person out: Xiao Wang hasn’t been there.',
        zh: '“除了……都……”的意思是：只有小王没去过。',
      },
    },
    {
      read: '他想了一个晚上，最后____留在北京工作。',
      answer: '决定',
      meaning: {
        fr: 'Il a réfléchi toute une soirée, et a finalement décidé de rester travailler à Pékin.',
        en: 'He thought about it for a whole evening, and finally decided to stay and work in Beijing.',
      },
      why: {
        fr: '« 决定 » (juédìng), c’est décider : on réfléchit d’abord, et l’on décide à la fin, « 最后 ».',
        en: '决定 (juédìng) is “to decide”: first one thinks, and in the end, 最后, one decides.',
        zh: '想了很久，最后选了一个，就是决定。',
      },
    },
    {
      read: '这个字太难写，现在____没有人用。',
      answer: '几乎',
      meaning: {
        fr: 'Ce caractère est trop difficile à écrire ; aujourd’hui, presque personne ne l’utilise.',
        en: 'This character is too hard to write. Hardly anybody uses it now.',
      },
      why: {
        fr: '« 几乎 » (jīhū), « presque », se place devant « 没有人 » : presque personne.',
        en: '几乎 (jīhū), “almost”, stands before 没有人: hardly anybody.',
        zh: '“几乎没有人”就是用的人非常少。',
      },
    },
    {
      read: '图书馆里特别____，只能听见写字的声音。',
      answer: '安静',
      meaning: {
        fr: 'La bibliothèque est particulièrement calme ; on n’entend que le bruit de ceux qui écrivent.',
        en: 'It’s especially quiet in the library. All one can hear is the sound of writing.',
      },
      why: {
        fr: '« 安静 » (ānjìng), calme : on entend même écrire.',
        en: '安静 (ānjìng) is “quiet”: one can even hear people writing.',
        zh: '写字的声音都能听见，说明很安静。',
      },
    },
    {
      read: 'A：你每天都走路上班？ B：对，这样可以____身体。',
      answer: '锻炼',
      meaning: {
        fr: 'Tu vas au travail à pied tous les jours ? – Oui, comme ça, je fais de l’exercice.',
        en: 'Do you walk to work every day? – Yes, that way I get some exercise.',
      },
      why: {
        fr: '« 锻炼身体 » (duànliàn shēntǐ), c’est faire de l’exercice, ici en marchant.',
        en: '锻炼身体 (duànliàn shēntǐ) is to take exercise, here by walking.',
        zh: '走路是运动，可以让身体更好，就是锻炼身体。',
      },
    },
    {
      read: 'A：桌子上那____信是谁的？ B：是你姐姐的，今天早上刚到。',
      answer: '封',
      meaning: {
        fr: 'À qui est la lettre sur la table ? – À ta grande sœur, elle est arrivée ce matin.',
        en: 'Whose is the letter on the table? – Your older sister’s. It came this morning.',
      },
      why: {
        fr: '« 封 » (fēng) compte les lettres et les e-mails : 那封信 (nà fēng xìn), cette lettre.',
        en: '封 (fēng) counts letters and emails: 那封信 (nà fēng xìn), “that letter”.',
        zh: '说信和邮件，量词用“封”。',
      },
    },
    {
      read: 'A：今天是周六，你怎么来上班了？ B：啊？我____今天是周五呢。',
      answer: '以为',
      meaning: {
        fr: 'C’est samedi, pourquoi es-tu venu travailler ? – Ah bon ? Je croyais qu’on était vendredi.',
        en: 'It’s Saturday. Why have you come to work? – What? I thought it was Friday.',
      },
      why: {
        fr: '« 以为 » (yǐwéi), c’est croire quelque chose de faux : on est samedi, 周六 (zhōuliù).',
        en: '以为 (yǐwéi) is to think something that isn’t so: it is Saturday, 周六 (zhōuliù).',
        zh: '今天是周六，他想错了，所以说“以为”。',
      },
    },
    {
      read: 'A：十年没回来，这里____大吗？ B：太大了，我都找不到家了。',
      answer: '变化',
      meaning: {
        fr: 'Tu n’étais pas revenu depuis dix ans ; cela a-t-il beaucoup changé, ici ? – Énormément, je ne retrouve même plus ma maison.',
        en: 'You haven’t been back for ten years. Has it changed much here? – So much that I can’t even find my home.',
      },
      why: {
        fr: '« 变化大 » (biànhuà dà) : les changements sont grands, au point de ne plus retrouver sa maison.',
        en: '变化大 (biànhuà dà): the changes are big, so big that he can’t find his home.',
        zh: '和以前很不一样，连家都找不到，就是变化很大。',
      },
    },
    {
      read: 'A：开车这么难，我能学会吗？ B：____多练习，谁都能学会。',
      answer: '只要',
      meaning: {
        fr: 'Conduire est si difficile, vais-je y arriver ? – Il suffit de beaucoup s’exercer, et tout le monde y arrive.',
        en: 'Driving is so hard. Will I be able to learn it? – As long as you practise a lot, anybody can.',
      },
      why: {
        fr: '« 只要……都…… » (zhǐyào… dōu…) donne la seule condition : s’exercer, 练习 (liànxí).',
        en: '只要……都…… (zhǐyào… dōu…) gives the only condition: to practise, 练习 (liànxí).',
        zh: '多练习就能学会，不需要别的，所以用“只要”。',
      },
    },
  ],
  reading_comprehension: [
    {
      read: '一百多年前，从北京到上海要走一个多月。后来有了火车，两天就能到。现在坐高铁，早上从北京出发，中午就可以跟上海的朋友一起吃饭了。',
      ask: '这段话主要想说什么？',
      answer: '路上的时间变短了',
      wrong: ['高铁的票变便宜了', '上海离北京不太远'],
      meaning: {
        fr: 'Il y a plus de cent ans, il fallait plus d’un mois pour aller de Pékin à Shanghai. Puis il y a eu le train, et deux jours suffisaient. Aujourd’hui, en train à grande vitesse, on part de Pékin le matin et on peut déjeuner à midi avec ses amis de Shanghai. – Que veut surtout dire ce texte ?',
        en: 'Over a hundred years ago it took more than a month to get from Beijing to Shanghai. Then came the train, and two days were enough. Today, by high-speed train, one leaves Beijing in the morning and can have lunch with friends in Shanghai at noon. – What is the main point of this text?',
      },
      why: {
        fr: 'Un mois, 一个多月 (yí ge duō yuè), puis deux jours, puis une matinée : le voyage est de plus en plus court. Le prix des billets n’est pas mentionné.',
        en: 'A month, 一个多月 (yí ge duō yuè), then two days, then a morning: the journey gets shorter and shorter. Nothing is said about the price of tickets.',
        zh: '从一个多月到两天，再到一个上午，说的是路上的时间越来越短。',
      },
    },
    {
      read: '我们饭馆需要一名服务员，每天下午五点上班，晚上十点下班，周一休息。会说英语最好，没做过也没关系，我们可以教你。',
      ask: '谁去那家饭馆工作最合适？',
      answer: '白天上课的大学生',
      wrong: ['晚上要带孩子的妈妈', '只有周一能来的司机'],
      meaning: {
        fr: 'Notre restaurant cherche un serveur ou une serveuse, tous les jours de cinq heures de l’après-midi à dix heures du soir, sauf le lundi. Parler anglais est un plus, et l’expérience n’est pas nécessaire : nous vous apprendrons. – À qui cet emploi conviendrait-il le mieux ?',
        en: 'Our restaurant needs a waiter or waitress, every day from five in the afternoon until ten in the evening, closed on Mondays. English is a plus. No experience is needed; we can teach you. – Who would suit the job at that restaurant best?',
      },
      why: {
        fr: 'On y travaille le soir, 晚上 (wǎnshang), et pas le lundi, 周一 (zhōuyī) : il faut être libre à ces heures-là, comme l’étudiant qui a cours dans la journée.',
        en: 'The work is in the evening, 晚上 (wǎnshang), and never on Monday, 周一 (zhōuyī): it suits somebody free at those hours, like the student with lessons in the daytime.',
        zh: '工作时间是晚上，周一休息，所以白天上课、晚上有时间的大学生最合适。',
      },
    },
    {
      read: '班里来了一位新同学。老师拿着名单看了半天，也没叫出他的名字，最后笑着对大家说：“今天咱们请每个人自己介绍一下吧。”',
      ask: '老师为什么让大家自己介绍？',
      answer: '名字里有字不认识',
      wrong: ['名单找不到了', '新同学不爱说话'],
      meaning: {
        fr: 'Un nouvel élève est arrivé dans la classe. Le professeur a longuement regardé la liste sans réussir à dire son nom ; à la fin, il a dit à tout le monde en souriant : « Aujourd’hui, chacun va se présenter lui-même. » – Pourquoi le professeur demande-t-il à chacun de se présenter ?',
        en: 'A new student has joined the class. The teacher looked at the list for ages but couldn’t say his name. In the end he smiled and said to everybody, “Today let’s ask everyone to introduce themselves.” – Why does the teacher have everybody introduce themselves?',
      },
      why: {
        fr: '« 没叫出他的名字 » (méi jiào chū tā de míngzi) : il n’a pas su lire le nom de l’élève, et trouve un moyen poli de l’entendre. La liste, 名单 (míngdān), il l’a en main.',
        en: '没叫出他的名字 (méi jiào chū tā de míngzi): he couldn’t read the student’s name, and finds a polite way to hear it. The list, 名单 (míngdān), is in his hand.',
        zh: '老师看了半天也没叫出名字，说明有的字他不认识。名单就在他手里。',
      },
    },
    {
      read: '王叔叔养了两百只羊。他说，羊跟人一样，也有自己的习惯：有的总走在最前面，有的总是最后喝水。所以少了哪一只，他一看就知道。',
      ask: '王叔叔为什么一看就知道？',
      answer: '他了解每一只羊',
      wrong: ['他给羊写了号码', '他的羊养得不多'],
      meaning: {
        fr: 'M. Wang élève deux cents moutons. Il dit que les moutons sont comme les gens : ils ont leurs habitudes. Certains marchent toujours en tête, d’autres boivent toujours les derniers. Alors, quand il en manque un, il le sait au premier coup d’œil. – Pourquoi M. Wang le sait-il au premier coup d’œil ?',
        en: 'Uncle Wang keeps two hundred sheep. He says sheep are like people and have their own habits: some always walk in front, others always drink last. So when one is missing, he knows at a glance. – Why does Uncle Wang know at a glance?',
      },
      why: {
        fr: 'Il connaît les habitudes, 习惯 (xíguàn), de chacun de ses moutons, 羊 (yáng), et voit donc lequel n’est pas à sa place.',
        en: 'He knows the habits, 习惯 (xíguàn), of each of his sheep, 羊 (yáng), and so sees which one isn’t in its place.',
        zh: '他知道每只羊的习惯，所以少了哪只马上就能发现。',
      },
    },
    {
      read: '第一次见面，有的人喜欢问“你结婚了没有”“你一个月拿多少钱”。在有些国家，这样问会让人不舒服。不知道说什么的时候，聊聊最近冷不冷、下没下雨，总没有错。',
      ask: '第一次见面，聊什么比较好？',
      answer: '天气',
      wrong: ['家人', '工作'],
      meaning: {
        fr: 'À la première rencontre, certains aiment demander « êtes-vous marié » ou « combien gagnez-vous par mois ». Dans certains pays, de telles questions mettent les gens mal à l’aise. Quand on ne sait pas quoi dire, parler du froid ou de la pluie de ces derniers jours est toujours une bonne idée. – De quoi vaut-il mieux parler à la première rencontre ?',
        en: 'When they first meet, some people like to ask “are you married” or “how much do you earn a month”. In some countries such questions make people uncomfortable. When you don’t know what to say, chatting about whether it’s been cold or rainy lately is never wrong. – What is it better to chat about at a first meeting?',
      },
      why: {
        fr: 'Le froid, 冷 (lěng), et la pluie, 下雨 (xià yǔ), c’est le temps qu’il fait : 天气 (tiānqì). La famille et l’argent gênent.',
        en: 'Cold, 冷 (lěng), and rain, 下雨 (xià yǔ), are the weather: 天气 (tiānqì). Family and money embarrass people.',
        zh: '冷不冷、下没下雨，说的都是天气。',
      },
    },
    {
      read: '姐姐的房间很小。上周她把床搬到了门旁边，把黑桌子换成了白的，还把旧电视送给了别人。昨天朋友来玩儿，一进门就问：“你什么时候搬家了？”',
      ask: '朋友为什么那样问？',
      answer: '房间变化很大',
      wrong: ['姐姐要去外地', '旧电视找不到了'],
      meaning: {
        fr: 'La chambre de ma grande sœur est très petite. La semaine dernière, elle a poussé le lit à côté de la porte, échangé la table noire contre une blanche, et donné le vieux téléviseur. Hier, une amie est venue la voir, et dès l’entrée, elle a demandé : « Quand as-tu déménagé ? » – Pourquoi l’amie pose-t-elle cette question ?',
        en: 'My older sister’s room is very small. Last week she moved the bed next to the door, changed the black table for a white one, and gave the old television away. Yesterday a friend came round, and as soon as she was inside she asked, “When did you move?” – Why does the friend ask that?',
      },
      why: {
        fr: 'Le lit, la table, le téléviseur : tout a changé, et l’amie croit être dans un autre logement. Personne n’a déménagé, 搬家 (bānjiā).',
        en: 'The bed, the table, the television: so much has changed that the friend thinks this is another flat. Nobody has moved house, 搬家 (bānjiā).',
        zh: '床、桌子、电视都变了，朋友都不认识这个房间了，所以问是不是搬家了。',
      },
    },
    {
      read: '新闻里说，今天有小雨，明天和周四要刮大风，周五开始天气变好，可是周日又要下雪。',
      ask: '哪天去爬山最合适？',
      answer: '周六',
      wrong: ['周四', '周日'],
      meaning: {
        fr: 'D’après la météo, il pleuvra un peu aujourd’hui, il y aura un vent fort demain et jeudi, le temps s’améliorera à partir de vendredi, mais il neigera de nouveau dimanche. – Quel jour convient le mieux pour aller en montagne ?',
        en: 'According to the weather forecast, there’ll be light rain today and strong wind tomorrow and on Thursday. From Friday the weather will get better, but on Sunday it’ll snow again. – Which day is best for going up a mountain?',
      },
      why: {
        fr: 'Le beau temps dure de vendredi, 周五 (zhōuwǔ), à la neige de dimanche, 周日 (zhōurì) : samedi convient. Jeudi, il y a du vent.',
        en: 'The good weather lasts from Friday, 周五 (zhōuwǔ), until the snow on Sunday, 周日 (zhōurì), so Saturday is best. Thursday is windy.',
        zh: '周五天气变好，周日下雪，所以周六最合适。周四还在刮大风。',
      },
    },
    {
      read: '去学校有两条路，一条近，一条远。小时候我总走远的那条，因为路边有一家卖冰激凌的小店。现在小店早就没有了，可是我的脚还是往那边走。',
      ask: '他现在为什么还走远的那条路？',
      answer: '已经习惯了',
      wrong: ['想买冰激凌', '近的路难走'],
      meaning: {
        fr: 'Il y a deux chemins pour aller à l’école, un court et un long. Petit, je prenais toujours le long, parce qu’au bord de la route il y avait une petite boutique de glaces. La boutique n’existe plus depuis longtemps, et pourtant mes pieds m’y mènent toujours. – Pourquoi prend-il encore le long chemin ?',
        en: 'There are two ways to the school, a short one and a long one. When I was little I always took the long one, because there was a little ice cream shop by the road. The shop is long gone, but my feet still go that way. – Why does he still take the long way?',
      },
      why: {
        fr: '« 我的脚还是往那边走 » (wǒ de jiǎo háishi wǎng nàbiān zǒu) : ses pieds y vont tout seuls, par habitude, 习惯 (xíguàn). La boutique de glaces n’est plus là.',
        en: '我的脚还是往那边走 (wǒ de jiǎo háishi wǎng nàbiān zǒu): his feet go there by themselves, from habit, 习惯 (xíguàn). The ice cream shop is gone.',
        zh: '小店已经没有了，他不用想，脚就往那边走，这是习惯。',
      },
    },
    {
      read: '郭老师说，学外语就像学游泳，站在旁边看别人游，看一百遍也不会。在他的课上，学生第一天就得跟同学聊天儿，说错了也没关系。',
      ask: '郭老师认为，学外语应该：',
      answer: '多说多练习',
      wrong: ['先看别人说', '别说错句子'],
      meaning: {
        fr: 'Le professeur Guo dit qu’apprendre une langue étrangère, c’est comme apprendre à nager : à regarder les autres du bord, même cent fois, on n’apprend rien. Dans son cours, les élèves doivent bavarder entre eux dès le premier jour, et les fautes ne sont pas graves. – Selon le professeur Guo, pour apprendre une langue, il faut…',
        en: 'Teacher Guo says that learning a foreign language is like learning to swim: watch others from the side a hundred times, and you still can’t do it. In his lessons, students have to chat with their classmates from the first day, and mistakes don’t matter. – Teacher Guo thinks that to learn a foreign language one should…',
      },
      why: {
        fr: 'On apprend en parlant, comme on apprend à nager dans l’eau : dès le premier jour, il faut bavarder, 聊天儿 (liáotiānr). Regarder ne sert à rien.',
        en: 'One learns by speaking, as one learns to swim in the water: students chat, 聊天儿 (liáotiānr), from the first day. Watching is no use.',
        zh: '郭老师让学生第一天就聊天儿，因为只看不练学不会。',
      },
    },
    {
      read: '小区门口的水果店关门了。开店的夫妻回南方以前，把没卖完的水果送给了邻居，门上还写着：“谢谢大家十二年的照顾。”',
      ask: '那对夫妻为什么送水果？',
      answer: '想谢谢邻居们',
      wrong: ['水果不新鲜了', '邻居们没有钱'],
      meaning: {
        fr: 'Le marchand de fruits à l’entrée de la résidence a fermé. Avant de repartir dans le sud, le couple qui le tenait a donné aux voisins les fruits qui restaient, et a écrit sur la porte : « Merci à tous pour ces douze années. » – Pourquoi ce couple a-t-il offert des fruits ?',
        en: 'The fruit shop by the gate of the estate has closed. Before going back south, the couple who ran it gave the fruit they hadn’t sold to the neighbours, and wrote on the door: “Thank you all for looking after us for twelve years.” – Why did the couple give away fruit?',
      },
      why: {
        fr: 'Ce qu’ils ont écrit sur la porte le dit : 谢谢大家 (xièxie dàjiā), merci à tous. Les fruits restaient parce que le magasin fermait, et non parce qu’ils étaient gâtés.',
        en: 'What they wrote on the door says it: 谢谢大家 (xièxie dàjiā), “thank you all”. Fruit was left because the shop was closing, not because it had gone bad.',
        zh: '门上写着“谢谢大家”，他们送水果是想谢谢邻居们。',
      },
    },
  ],
} satisfies Hsk3Paper;

/*
 * Supplies one complete HSK 3 practice paper as a plain object literal, with no logic of its own.
 * Seven question types each hold ten items: four listening sections built on say, three reading
 * ones built on read. Each item joins its prompt and key to a meaning in French and English and a
 * why that argues for the key in French, English and Chinese. These parts depend on each other, so
 * rewording a prompt or key means revising its translations and explanations too. The imported
 * type is used only for compile-time checking and leaves no runtime dependency.
 */
import type { Hsk3Paper } from '../paper-format';

/**
 * In audio_dialogue_choice and audio_passage_choice the last say entry is the question, not
 * dialogue; image items have no such line. Where wrong exists it holds two distractors, often
 * taken from the prompt, so the numbers must stay in step: a dog of 12 plus one year gives 13,
 * with 12 as a wrong option; 1 + 1.5 + 2 hours gives 4.5, while 5 is the train. Matching and cloze
 * items carry no wrong list, and their answers are distinct within the section. Each cloze read
 * has one ____ gap. The closing satisfies checks the shape while keeping the inferred type.
 */
export default {
  audio_dialogue_image_choice: [
    {
      say: ['我跑了一个小时，一个球也没接到！', '第一次打都这样，先学会把球打过去吧。'],
      picture: 'play_tennis',
      meaning: {
        fr: 'J’ai couru pendant une heure sans rattraper une seule balle ! – La première fois, c’est toujours comme ça ; apprends d’abord à la renvoyer de l’autre côté.',
        en: 'I ran for an hour and didn’t get a single ball! – It’s always like that the first time. Learn to hit the ball over to the other side first.',
      },
      why: {
        fr: '« 把球打过去 » (bǎ qiú dǎ guòqù), renvoyer la balle de l’autre côté, et courir après elle : c’est le tennis, 网球 (wǎngqiú), « la balle au filet ».',
        en: '把球打过去 (bǎ qiú dǎ guòqù), to hit the ball over, and running after it: that is tennis, 网球 (wǎngqiú), “net ball”.',
        zh: '一边跑一边接球，再把球打过去，这是打网球。',
      },
    },
    {
      say: ['你进去快半个小时了，好了没有？', '马上，我头发还没洗完呢。'],
      picture: 'take_bath',
      meaning: {
        fr: 'Tu y es depuis presque une demi-heure ; tu as fini ? – Tout de suite, je n’ai pas fini de me laver les cheveux.',
        en: 'You’ve been in there for nearly half an hour. Are you done? – In a minute. I haven’t finished washing my hair.',
      },
      why: {
        fr: '« 头发还没洗完 » (tóufa hái méi xǐ wán) : derrière la porte, on se lave encore les cheveux. On est donc en train de se laver, 洗澡 (xǐzǎo).',
        en: '头发还没洗完 (tóufa hái méi xǐ wán): somebody behind the door is still washing their hair, and so is having a bath, 洗澡 (xǐzǎo).',
        zh: '在里面半个小时，还在洗头发，说明正在洗澡。',
      },
    },
    {
      say: ['我身上一块钱也没带，怎么办？', '别担心，我带了这个，刷一下就行。'],
      picture: 'bank_card',
      meaning: {
        fr: 'Je n’ai pas un sou sur moi, que faire ? – Ne t’inquiète pas, j’ai pris ceci, il suffit de la passer.',
        en: 'I haven’t got a single yuan on me. What shall we do? – Don’t worry, I’ve brought this. One swipe will do.',
      },
      why: {
        fr: '« 刷 » (shuā), « brosser », se dit aussi de la carte que l’on passe pour payer : 银行卡 (yínhángkǎ), une carte bancaire.',
        en: '刷 (shuā), “to brush”, is also said of swiping a card to pay: 银行卡 (yínhángkǎ), a bank card.',
        zh: '没有现金，刷一下就能给钱的，是银行卡。',
      },
    },
    {
      say: ['你怎么穿得像只大熊猫？', '你出去站五分钟就明白了，河里都是冰。'],
      picture: 'warm_clothes',
      meaning: {
        fr: 'Pourquoi es-tu habillé comme un panda ? – Reste cinq minutes dehors et tu comprendras ; la rivière est toute gelée.',
        en: 'Why are you dressed up like a panda? – Go and stand outside for five minutes and you’ll see. The river’s full of ice.',
      },
      why: {
        fr: 'La rivière est couverte de glace, 冰 (bīng) : par ce froid, on s’habille si chaudement que l’on a l’air d’un panda. L’animal n’est là que pour comparer : 像 (xiàng).',
        en: 'The river is full of ice, 冰 (bīng): in such cold, people put on so much that they look like a panda. The animal is only a comparison: 像 (xiàng).',
        zh: '河里都是冰，外面很冷，所以要穿很多衣服。',
      },
    },
    {
      say: ['新闻手机上都有，还买它做什么？', '手机上的字太小，我喜欢一页一页地看。'],
      picture: 'newspaper',
      meaning: {
        fr: 'Toutes les informations sont sur le téléphone ; pourquoi encore l’acheter ? – Sur le téléphone, c’est écrit trop petit, et j’aime lire page après page.',
        en: 'All the news is on your phone. Why still buy that? – The words on the phone are too small, and I like reading it page by page.',
      },
      why: {
        fr: 'Les informations, 新闻 (xīnwén), que l’on lit page après page, 一页一页 (yí yè yí yè), sont celles du journal, 报纸 (bàozhǐ).',
        en: 'News, 新闻 (xīnwén), that is read page by page, 一页一页 (yí yè yí yè), is in a newspaper, 报纸 (bàozhǐ).',
        zh: '上面有新闻，可以一页一页看的，是报纸。',
      },
    },
    {
      say: ['再来一瓶吧？', '不行，我一会儿还要开车呢。'],
      picture: 'beer',
      meaning: {
        fr: 'Encore une bouteille ? – Non, je dois conduire tout à l’heure.',
        en: 'Another bottle? – No, I have to drive in a little while.',
      },
      why: {
        fr: 'Qui va conduire, 开车 (kāichē), refuse une bouteille d’alcool : ici, de la bière, 啤酒 (píjiǔ).',
        en: 'Somebody who is going to drive, 开车 (kāichē), turns down a bottle of alcohol: here it is beer, 啤酒 (píjiǔ).',
        zh: '喝了酒不能开车，所以他们喝的是啤酒。',
      },
    },
    {
      say: ['老师，为什么我的树看起来像一只鸡？', '绿色用得太少了，再加一点儿。'],
      picture: 'paint',
      meaning: {
        fr: 'Professeur, pourquoi mon arbre ressemble-t-il à une poule ? – Tu as mis trop peu de vert, ajoutes-en un peu.',
        en: 'Teacher, why does my tree look like a chicken? – You’ve used too little green. Add a bit more.',
      },
      why: {
        fr: 'L’arbre manque de vert, 绿色 (lǜsè), et l’on en ajoute : il est peint. L’élève apprend à peindre, 画画 (huàhuà).',
        en: 'The tree needs more green, 绿色 (lǜsè), so it is a painted one: the pupil is learning to paint, 画画 (huàhuà).',
        zh: '给树加一点儿绿色，说的是画上的树，他们在上画画课。',
      },
    },
    {
      say: ['你等了多久了？', '二十分钟，来了两辆，都是往南去的。'],
      picture: 'wait_for_bus',
      meaning: {
        fr: 'Tu attends depuis combien de temps ? – Vingt minutes ; il en est passé deux, mais qui allaient tous vers le sud.',
        en: 'How long have you been waiting? – Twenty minutes. Two have come, but both were going south.',
      },
      why: {
        fr: '« 辆 » (liàng) compte les véhicules : deux sont passés, mais dans la mauvaise direction. On attend donc un bus, 公交车 (gōngjiāochē).',
        en: '辆 (liàng) counts vehicles: two have passed, but in the wrong direction. So somebody is waiting for a bus, 公交车 (gōngjiāochē).',
        zh: '“辆”说的是车，来了两辆都不对，他还在等公交车。',
      },
    },
    {
      say: ['你的脚怎么长得这么快？', '妈妈，这双是前年买的。'],
      picture: 'running_shoes',
      meaning: {
        fr: 'Comment tes pieds grandissent-ils si vite ? – Maman, celles-ci datent d’il y a deux ans.',
        en: 'How can your feet grow so fast? – Mum, these were bought the year before last.',
      },
      why: {
        fr: 'Les pieds, 脚 (jiǎo), ont grandi, et « 双 » (shuāng) compte ce qui va par deux : des chaussures, 鞋 (xié), devenues trop petites.',
        en: 'The feet, 脚 (jiǎo), have grown, and 双 (shuāng) counts pairs: it is shoes, 鞋 (xié), that have become too small.',
        zh: '脚长大了，“这双”说的是鞋，鞋太小了。',
      },
    },
    {
      say: ['我这个怎么看起来像包子？', '肉放得太多了，少放一点儿。奶奶做的才好看呢。'],
      picture: 'make_dumplings',
      meaning: {
        fr: 'Pourquoi le mien ressemble-t-il à un petit pain farci ? – Tu as mis trop de viande, mets-en un peu moins. Ceux de grand-mère, eux, sont jolis.',
        en: 'Why does mine look like a steamed bun? – You put in too much meat. Use a bit less. Grandma’s are the pretty ones.',
      },
      why: {
        fr: 'Cela ressemble, 像 (xiàng), à un petit pain farci, 包子 (bāozi), mais n’en est pas un : avec de la viande dedans aussi, ce sont des raviolis, 饺子 (jiǎozi).',
        en: 'It looks like, 像 (xiàng), a steamed bun, 包子 (bāozi), but isn’t one: with meat inside as well, these are dumplings, 饺子 (jiǎozi).',
        zh: '“像包子”就不是包子。里面也放肉的，是饺子。',
      },
    },
  ],
  audio_true_false: [
    {
      say: '每天下午五点，那只黄猫都坐在车站旁边。很多人以为它想要吃的，其实它在等一个中学生，然后他们一起回家。',
      claim: '黄猫在车站等人。',
      fits: true,
      meaning: {
        fr: 'Tous les jours à cinq heures de l’après-midi, ce chat jaune est assis près de l’arrêt. Beaucoup de gens croient qu’il veut à manger ; en réalité, il attend un collégien, et ils rentrent ensemble à la maison. – Le chat jaune attend quelqu’un à l’arrêt.',
        en: 'Every day at five in the afternoon, that yellow cat sits by the bus stop. Many people think it wants food. Actually it’s waiting for a schoolboy, and then they go home together. – The yellow cat waits for somebody at the stop.',
      },
      why: {
        fr: '« 其实 » (qíshí), « en réalité », corrige ce que les gens croient : le chat attend, 等 (děng), un élève, et non à manger.',
        en: '其实 (qíshí), “actually”, corrects what people think: the cat is waiting, 等 (děng), for a schoolboy, not for food.',
        zh: '“其实”后边才是真的：它在等一个中学生。',
      },
    },
    {
      say: '去年夏天，我在海边把伞借给了一个外国人，没想过还能见到它。上星期我收到一个箱子，里面有那把伞，还有一封信。',
      claim: '外国人没有把伞还给他。',
      fits: false,
      meaning: {
        fr: 'L’été dernier, au bord de la mer, j’ai prêté mon parapluie à un étranger, sans penser le revoir un jour. La semaine dernière, j’ai reçu une boîte : il y avait dedans ce parapluie, et une lettre. – L’étranger ne lui a pas rendu son parapluie.',
        en: 'Last summer at the seaside I lent my umbrella to a foreigner, and never thought I’d see it again. Last week I received a box. In it were that umbrella and a letter. – The foreigner didn’t return his umbrella.',
      },
      why: {
        fr: '« 里面有那把伞 » (lǐmiàn yǒu nà bǎ sǎn) : le parapluie était dans la boîte. « 没想过 » dit seulement qu’on ne s’y attendait pas.',
        en: '里面有那把伞 (lǐmiàn yǒu nà bǎ sǎn): the umbrella was in the box. 没想过 only says that he hadn’t expected it.',
        zh: '箱子里就是那把伞，外国人把它还给他了。',
      },
    },
    {
      say: '小魏的面包店门口总有人等。可是她每天早上四点就开始做面包，一看见它就饱了，自己早饭只吃米饭。',
      claim: '小魏早饭吃自己做的面包。',
      fits: false,
      meaning: {
        fr: 'Devant la boulangerie de Xiao Wei, il y a toujours des gens qui attendent. Mais comme elle fait du pain tous les jours dès quatre heures du matin, rien qu’à le voir, elle n’a plus faim : au petit-déjeuner, elle ne mange que du riz. – Au petit-déjeuner, Xiao Wei mange le pain qu’elle a fait.',
        en: 'There are always people waiting outside Xiao Wei’s bakery. But since she starts making bread at four every morning, the mere sight of it makes her feel full, and she has only rice for breakfast. – Xiao Wei eats her own bread for breakfast.',
      },
      why: {
        fr: '« 只吃米饭 » (zhǐ chī mǐfàn) : elle ne mange que du riz. « 一看见它就饱了 » (yí kànjiàn tā jiù bǎo le) dit que la vue du pain lui suffit.',
        en: '只吃米饭 (zhǐ chī mǐfàn): she eats only rice. 一看见它就饱了 (yí kànjiàn tā jiù bǎo le) says that the sight of bread is enough for her.',
        zh: '她天天看着面包，不想再吃，早饭只吃米饭。',
      },
    },
    {
      say: '数学考试太难了，很多题我都没做出来，回家的路上一直很难过。今天老师说，全班最好的成绩是六十分，那就是我。',
      claim: '别的同学考得没有他好。',
      fits: true,
      meaning: {
        fr: 'L’examen de maths était trop difficile, il y a beaucoup d’exercices que je n’ai pas su faire, et j’ai été triste pendant tout le chemin du retour. Aujourd’hui, le professeur a dit que la meilleure note de la classe était soixante, et c’était la mienne. – Les autres élèves ont moins bien réussi que lui.',
        en: 'The maths exam was too hard. There were many problems that I couldn’t do, and I was sad all the way home. Today the teacher said that the best mark in the class was sixty, and that was mine. – The other students didn’t do as well as he did.',
      },
      why: {
        fr: '« 全班最好的成绩 » (quán bān zuì hǎo de chéngjì) : la meilleure note de la classe est la sienne, même s’il n’a pas tout su faire.',
        en: '全班最好的成绩 (quán bān zuì hǎo de chéngjì): the best mark in the class is his, although there was a lot he couldn’t do.',
        zh: '全班最好的成绩就是他的，所以别人没有他考得好。',
      },
    },
    {
      say: '从地图上看，图书馆离这儿只有五百米。可是中间有一条河，得先往东走很远，再坐船过去。我走了四十分钟才到。',
      claim: '从这儿去图书馆，几分钟就能到。',
      fits: false,
      meaning: {
        fr: 'Sur la carte, la bibliothèque n’est qu’à cinq cents mètres d’ici. Mais il y a une rivière entre les deux : il faut d’abord marcher longtemps vers l’est, puis traverser en bateau. J’ai mis quarante minutes. – D’ici, on est à la bibliothèque en quelques minutes.',
        en: 'On the map the library is only five hundred metres from here. But there’s a river in between. First you have to walk a long way east, and then cross by boat. It took me forty minutes. – From here one can get to the library in a few minutes.',
      },
      why: {
        fr: '« 四十分钟才到 » (sìshí fēnzhōng cái dào) : il a fallu quarante minutes, et « 才 » dit que c’est long. Les cinq cents mètres ne comptent pas la rivière, 河 (hé).',
        en: '四十分钟才到 (sìshí fēnzhōng cái dào): it took forty minutes, and 才 says that this is long. The five hundred metres leave out the river, 河 (hé).',
        zh: '虽然只有五百米，但是要过河，他走了四十分钟才到。',
      },
    },
    {
      say: '姐姐参加工作的第一个月，给家里每个人都买了礼物。礼物送完了，她又回来跟妈妈借钱吃饭。',
      claim: '姐姐第一个月的钱很快就花完了。',
      fits: true,
      meaning: {
        fr: 'Le premier mois où ma grande sœur a travaillé, elle a acheté un cadeau à chacun de la famille. Une fois les cadeaux offerts, elle est revenue emprunter à maman de quoi manger. – L’argent du premier mois de la grande sœur a vite été dépensé.',
        en: 'In her first month at work, my older sister bought a present for everybody in the family. When the presents had been given, she came back to borrow money from Mum for food. – The older sister’s money for the first month was soon spent.',
      },
      why: {
        fr: '« 借钱吃饭 » (jiè qián chī fàn) : elle doit emprunter pour manger, donc il ne lui reste rien.',
        en: '借钱吃饭 (jiè qián chī fàn): she has to borrow money to eat, so she has none left.',
        zh: '她要借钱吃饭，说明钱都买礼物花完了。',
      },
    },
    {
      say: '这个电视节目请的都是司机、服务员、小学老师。他们在节目里讲自己的故事，我妈妈看一次哭一次。',
      claim: '这个节目不请名人。',
      fits: true,
      meaning: {
        fr: 'Cette émission de télévision n’invite que des chauffeurs, des serveurs, des instituteurs. Ils y racontent leur propre histoire, et ma mère pleure chaque fois qu’elle la regarde. – Cette émission n’invite pas de gens célèbres.',
        en: 'This television show invites only drivers, waiters and primary school teachers. They tell their own stories, and my mother cries every time she watches it. – This show doesn’t invite famous people.',
      },
      why: {
        fr: '« 都是 » (dōu shì) : tous les invités sont des gens ordinaires, et non des gens célèbres, 名人 (míngrén).',
        en: '都是 (dōu shì): all the guests are ordinary people, not famous ones, 名人 (míngrén).',
        zh: '节目请的都是司机、服务员、小学老师，他们不是名人。',
      },
    },
    {
      say: '弟弟觉得自己太胖，决定晚上不吃饭了。第一天，他坚持到了九点，然后吃了两碗面和半个西瓜。',
      claim: '弟弟第一天晚上什么都没吃。',
      fits: false,
      meaning: {
        fr: 'Mon petit frère se trouve trop gros et a décidé de ne plus manger le soir. Le premier jour, il a tenu jusqu’à neuf heures, puis il a mangé deux bols de nouilles et une demi-pastèque. – Le premier soir, le petit frère n’a rien mangé.',
        en: 'My younger brother thinks he’s too fat and decided to stop eating in the evening. On the first day he held out until nine, and then ate two bowls of noodles and half a watermelon. – The younger brother ate nothing on the first evening.',
      },
      why: {
        fr: '« 坚持到了九点 » (jiānchí dào le jiǔ diǎn) : il n’a tenu que jusqu’à neuf heures, puis il a mangé.',
        en: '坚持到了九点 (jiānchí dào le jiǔ diǎn): he only held out until nine, and then he ate.',
        zh: '他只坚持到九点，后来吃了面和西瓜。',
      },
    },
    {
      say: '听说南边新开了一家电影院，我们坐了一个小时的地铁去看。到了门口才发现，上面写着“下个月十号开门”。',
      claim: '他们在新电影院看了电影。',
      fits: false,
      meaning: {
        fr: 'On nous avait dit qu’un nouveau cinéma avait ouvert dans le sud, et nous avons fait une heure de métro pour y aller. Ce n’est que devant la porte que nous avons vu l’affiche : « Ouverture le dix du mois prochain ». – Ils ont vu un film dans le nouveau cinéma.',
        en: 'We’d heard that a new cinema had opened in the south of the city, and took the underground for an hour to get there. Only at the door did we see the sign: “Opening on the tenth of next month”. – They saw a film at the new cinema.',
      },
      why: {
        fr: '« 下个月十号开门 » (xià ge yuè shí hào kāi mén) : le cinéma n’ouvre que le mois prochain. Ils sont venus pour rien.',
        en: '下个月十号开门 (xià ge yuè shí hào kāi mén): the cinema doesn’t open until next month. They came for nothing.',
        zh: '电影院下个月才开门，所以他们没看成电影。',
      },
    },
    {
      say: '我和丈夫都不喜欢洗碗，所以我们说好了：吃饭的时候，谁先看手机，谁就洗碗。现在我们吃一次饭能聊一个小时。',
      claim: '他们吃饭的时候很少看手机。',
      fits: true,
      meaning: {
        fr: 'Mon mari et moi n’aimons pas faire la vaisselle, alors nous nous sommes mis d’accord : pendant le repas, le premier qui regarde son téléphone fait la vaisselle. Maintenant, nous pouvons bavarder une heure à table. – Pendant les repas, ils regardent rarement leur téléphone.',
        en: 'Neither my husband nor I like washing up, so we agreed: whoever looks at their phone first during a meal does the dishes. Now we can chat for an hour over one meal. – They seldom look at their phones at meals.',
      },
      why: {
        fr: '« 谁先看手机，谁就洗碗 » (shéi xiān kàn shǒujī, shéi jiù xǐ wǎn) : regarder son téléphone coûte la vaisselle, que personne n’aime. Ils bavardent donc, 聊 (liáo).',
        en: '谁先看手机，谁就洗碗 (shéi xiān kàn shǒujī, shéi jiù xǐ wǎn): a look at the phone costs the washing-up, which neither likes. So they chat, 聊 (liáo).',
        zh: '他们都不想洗碗，所以吃饭的时候不看手机，只聊天儿。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: [
        '马克，你的汉语这么好，来中国很久了吧？',
        '昨天才到。我爱人是西安人，别的语言她一句也不会。',
        '马克的汉语为什么好？',
      ],
      answer: '常跟妻子说',
      wrong: ['在中国住过', '在西安上过学'],
      meaning: {
        fr: 'Mark, tu parles si bien chinois ; tu es en Chine depuis longtemps, non ? – Je suis arrivé hier. Ma femme est de Xi’an, et elle ne parle pas un mot d’une autre langue. – Pourquoi Mark parle-t-il bien chinois ?',
        en: 'Mark, your Chinese is so good. You’ve been in China for a long time, haven’t you? – I only arrived yesterday. My wife’s from Xi’an, and she doesn’t speak a word of any other language. – Why is Mark’s Chinese good?',
      },
      why: {
        fr: 'Il n’est là que depuis hier. « 爱人 » (àiren) désigne l’épouse, qui ne parle que chinois : c’est donc avec elle qu’il le parle tous les jours.',
        en: 'He has only been here since yesterday. 爱人 (àiren) is his wife, who speaks only Chinese: so that is what he speaks with her every day.',
        zh: '马克昨天才到中国。“爱人”就是妻子，她只会说汉语，所以马克天天跟她说汉语。',
      },
    },
    {
      say: ['小点儿声，后面的人都在看你呢。', '我也不想笑，可是这个电影太有意思了！', '他们最可能在哪儿？'],
      answer: '电影院',
      wrong: ['图书馆', '地铁上'],
      meaning: {
        fr: 'Moins fort, les gens derrière te regardent tous. – Je ne veux pas rire, mais ce film est trop drôle ! – Où sont-ils probablement ?',
        en: 'Not so loud, everybody behind is looking at you. – I don’t want to laugh, but this film is too funny! – Where are they most likely to be?',
      },
      why: {
        fr: 'Ils regardent un film, 电影 (diànyǐng), avec des gens derrière eux, 后面的人 (hòumiàn de rén) : au cinéma.',
        en: 'They are watching a film, 电影 (diànyǐng), with people behind them, 后面的人 (hòumiàn de rén): at the cinema.',
        zh: '很多人坐在一起看电影，所以是在电影院。',
      },
    },
    {
      say: ['董阿姨，您女儿多大了？', '她比我家的狗大一岁，狗今年十二了。', '董阿姨的女儿几岁了？'],
      answer: '十三岁',
      wrong: ['十二岁', '十一岁'],
      meaning: {
        fr: 'Madame Dong, quel âge a votre fille ? – Un an de plus que notre chien, et le chien a douze ans. – Quel âge a la fille de Mme Dong ?',
        en: 'Auntie Dong, how old is your daughter? – A year older than our dog, and the dog is twelve. – How old is Auntie Dong’s daughter?',
      },
      why: {
        fr: 'Le chien a douze ans, et la fille un an de plus, 大一岁 (dà yí suì) : treize ans.',
        en: 'The dog is twelve and the daughter a year older, 大一岁 (dà yí suì): thirteen.',
        zh: '狗十二岁，女儿比狗大一岁，所以是十三岁。',
      },
    },
    {
      say: [
        '你的行李怎么还没到？',
        '它坐错飞机，去广州了，说是晚上送到我们宾馆来。',
        '现在行李最可能在哪儿？',
      ],
      answer: '广州',
      wrong: ['宾馆', '家里'],
      meaning: {
        fr: 'Pourquoi tes bagages ne sont-ils pas encore là ? – Ils se sont trompés d’avion et sont partis à Canton ; il paraît qu’on les livrera ce soir à notre hôtel. – Où sont probablement les bagages en ce moment ?',
        en: 'Why hasn’t your luggage come yet? – It got on the wrong plane and went to Guangzhou. They say it’ll be brought to our hotel this evening. – Where is the luggage most likely to be now?',
      },
      why: {
        fr: '« 坐错飞机 » (zuò cuò fēijī), se tromper d’avion : les bagages sont à Canton, 广州 (Guǎngzhōu). À l’hôtel, ils n’arriveront que ce soir.',
        en: '坐错飞机 (zuò cuò fēijī), “took the wrong plane”: the luggage is in Guangzhou, 广州 (Guǎngzhōu). It won’t reach the hotel until this evening.',
        zh: '行李去了广州，晚上才送到宾馆。',
      },
    },
    {
      say: [
        '这张画五百块？我看不出来画的是什么。',
        '我也看不出来，可是一看见它，我就想笑。',
        '那个人为什么买这张画？',
      ],
      answer: '看着开心',
      wrong: ['画得很像', '花钱不多'],
      meaning: {
        fr: 'Cinq cents yuans, ce tableau ? Je ne vois pas ce qu’il représente. – Moi non plus, mais dès que je le vois, j’ai envie de rire. – Pourquoi cette personne a-t-elle acheté ce tableau ?',
        en: 'Five hundred yuan for this picture? I can’t make out what it shows. – Nor can I, but as soon as I see it, I want to laugh. – Why did that person buy the picture?',
      },
      why: {
        fr: '« 一看见它，我就想笑 » (yí kànjiàn tā, wǒ jiù xiǎng xiào) : le tableau met de bonne humeur, 开心 (kāixīn). On ne reconnaît pas ce qu’il montre.',
        en: '一看见它，我就想笑 (yí kànjiàn tā, wǒ jiù xiǎng xiào): the picture makes one happy, 开心 (kāixīn). Nobody can tell what it shows.',
        zh: '一看见画就想笑，说明这张画让人开心。画的是什么，两个人都看不出来。',
      },
    },
    {
      say: ['小姚，你的牙还疼吗？', '不疼了，就是以后不能再吃那么多糖了。', '小姚刚刚去过哪儿？'],
      answer: '医院',
      wrong: ['超市', '饭馆'],
      meaning: {
        fr: 'Xiao Yao, as-tu encore mal aux dents ? – Non ; seulement, je ne pourrai plus manger autant de sucreries. – D’où vient Xiao Yao ?',
        en: 'Xiao Yao, does your tooth still hurt? – No. It’s just that I can’t eat so many sweets from now on. – Where has Xiao Yao just been?',
      },
      why: {
        fr: 'La dent, 牙 (yá), ne fait plus mal, et on lui a déconseillé les sucreries : Xiao Yao revient de l’hôpital, 医院 (yīyuàn), où sont les dentistes en Chine.',
        en: 'The tooth, 牙 (yá), no longer hurts, and there is advice against sweets: Xiao Yao has been to the hospital, 医院 (yīyuàn), where dentists work in China.',
        zh: '牙不疼了，还知道以后要少吃糖，说明刚看过医生。',
      },
    },
    {
      say: ['薛老师，您教了多少年书了？', '二十五岁开始的，今年六十了。', '薛老师教了多少年书？'],
      answer: '三十五年',
      wrong: ['二十五年', '六十年'],
      meaning: {
        fr: 'Professeur Xue, depuis combien d’années enseignez-vous ? – J’ai commencé à vingt-cinq ans, et j’en ai soixante cette année. – Depuis combien d’années le professeur Xue enseigne-t-il ?',
        en: 'Teacher Xue, how many years have you been teaching? – I started at twenty-five, and I’m sixty this year. – How many years has Teacher Xue been teaching?',
      },
      why: {
        fr: 'De vingt-cinq à soixante ans, cela fait trente-cinq ans, 三十五年 (sānshíwǔ nián). Vingt-cinq ans est l’âge du début.',
        en: 'From twenty-five to sixty makes thirty-five years, 三十五年 (sānshíwǔ nián). Twenty-five is the age of the beginning.',
        zh: '从二十五岁到六十岁，一共三十五年。',
      },
    },
    {
      say: [
        '昨天开会，你怎么一直没说话？',
        '大家讲得都对，我还能说什么呢？',
        '开会的时候，那个人为什么不说话？',
      ],
      answer: '同意别人说的',
      wrong: ['没听明白别人说的', '怕说错了'],
      meaning: {
        fr: 'Hier, à la réunion, pourquoi n’as-tu rien dit ? – Tout le monde avait raison, que pouvais-je ajouter ? – Pourquoi cette personne n’a-t-elle rien dit à la réunion ?',
        en: 'Why didn’t you say anything at the meeting yesterday? – Everybody was right. What else could I say? – Why did that person say nothing at the meeting?',
      },
      why: {
        fr: '« 大家讲得都对 » (dàjiā jiǎng de dōu duì) : tous avaient raison, donc il est d’accord, 同意 (tóngyì), et n’a rien à ajouter.',
        en: '大家讲得都对 (dàjiā jiǎng de dōu duì): everybody was right, so he agrees, 同意 (tóngyì), and has nothing to add.',
        zh: '他觉得大家说得都对，就是同意，所以不用再说。',
      },
    },
    {
      say: [
        '儿子，你房间怎么这么干净？有什么事要我帮忙吧？',
        '妈，你真聪明。你看，我的手机旧得都打不开了。',
        '儿子为什么打扫房间？',
      ],
      answer: '想换手机',
      wrong: ['朋友要来', '东西丢了'],
      meaning: {
        fr: 'Mon fils, pourquoi ta chambre est-elle si propre ? Tu as un service à me demander, non ? – Maman, tu es vraiment maligne. Regarde, mon téléphone est si vieux qu’il ne s’allume même plus. – Pourquoi le fils a-t-il rangé sa chambre ?',
        en: 'Son, why is your room so clean? There’s something you want from me, isn’t there? – Mum, you’re so clever. Look, my phone’s so old it won’t even turn on. – Why did the son clean his room?',
      },
      why: {
        fr: 'Il montre son vieux téléphone, 手机 (shǒujī), à sa mère : il espère en avoir un neuf, et a rangé pour lui faire plaisir.',
        en: 'He shows his mother his old phone, 手机 (shǒujī): he hopes for a new one, and cleaned up to please her.',
        zh: '儿子打扫房间，是想让妈妈高兴，给他买新手机。',
      },
    },
    {
      say: [
        '天这么蓝，你带伞做什么？',
        '昨天晚上奶奶又腿疼了。每次她一疼，第二天天气就变坏。',
        '那个人为什么带伞？',
      ],
      answer: '觉得会下雨',
      wrong: ['怕太阳太大', '要送给奶奶'],
      meaning: {
        fr: 'Le ciel est si bleu, pourquoi prends-tu un parapluie ? – Hier soir, grand-mère a encore eu mal aux jambes. Chaque fois, le temps se gâte le lendemain. – Pourquoi cette personne prend-elle un parapluie ?',
        en: 'The sky’s so blue. Why are you taking an umbrella? – Grandma’s legs were hurting again last night. Every time they do, the weather turns bad the next day. – Why is that person taking an umbrella?',
      },
      why: {
        fr: '« 第二天天气就变坏 » (dì èr tiān tiānqì jiù biàn huài) : après les douleurs de la grand-mère vient le mauvais temps ; on s’attend donc à la pluie, malgré le ciel bleu.',
        en: '第二天天气就变坏 (dì èr tiān tiānqì jiù biàn huài): after Grandma’s pains comes bad weather, so rain is expected in spite of the blue sky.',
        zh: '奶奶腿一疼，第二天天气就不好，所以那个人觉得今天会下雨。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '小朋友，你怎么一个人站在这儿哭？',
        '妈妈不见了。',
        '她穿什么衣服？',
        '黄裙子，手里拿着我的冰激凌。',
        '别怕，你看那边，跑过来的是不是她？',
        '孩子为什么哭？',
      ],
      answer: '找不到妈妈',
      wrong: ['冰激凌没了', '裙子变脏了'],
      meaning: {
        fr: 'Mon petit, pourquoi pleures-tu là tout seul ? – Maman a disparu. – Comment est-elle habillée ? – Une jupe jaune, et elle a ma glace à la main. – N’aie pas peur ; regarde là-bas, celle qui arrive en courant, ce n’est pas elle ? – Pourquoi l’enfant pleure-t-il ?',
        en: 'Why are you standing here crying all by yourself, little one? – My mum’s gone. – What is she wearing? – A yellow skirt, and she’s holding my ice cream. – Don’t be afraid. Look over there. Isn’t that her, running this way? – Why is the child crying?',
      },
      why: {
        fr: '« 妈妈不见了 » (māma bújiàn le) : l’enfant ne voit plus sa mère. La jupe et la glace ne servent qu’à la reconnaître.',
        en: '妈妈不见了 (māma bújiàn le): the child can’t see its mother any more. The skirt and the ice cream only help to recognise her.',
        zh: '“不见了”就是找不到了。裙子和冰激凌说的是妈妈什么样。',
      },
    },
    {
      say: [
        '小魏，大家等你二十分钟了！',
        '会议不是十点开始吗？',
        '换到九点半了，昨天下午给你发了邮件。',
        '昨天我请假了，电脑都没打开过。',
        '关于小魏，可以知道什么？',
      ],
      answer: '昨天没去上班',
      wrong: ['昨天写了邮件', '准备了会议'],
      meaning: {
        fr: 'Xiao Wei, cela fait vingt minutes que tout le monde t’attend ! – La réunion ne commence pas à dix heures ? – Elle a été avancée à neuf heures et demie ; on t’a envoyé un e-mail hier après-midi. – Hier, j’étais en congé, je n’ai même pas allumé mon ordinateur. – Que sait-on de Xiao Wei ?',
        en: 'Xiao Wei, we’ve all been waiting for you for twenty minutes! – Doesn’t the meeting start at ten? – It was moved to half past nine. We sent you an email yesterday afternoon. – I had the day off yesterday. I didn’t even open my computer. – What do we know about Xiao Wei?',
      },
      why: {
        fr: '« 请假 » (qǐngjià), c’est demander un congé : Xiao Wei n’est pas allé travailler. L’e-mail a été écrit par d’autres.',
        en: '请假 (qǐngjià) is to ask for leave: Xiao Wei didn’t go to work. The email was written by others.',
        zh: '“请假”就是不去上班。邮件是别人写的。',
      },
    },
    {
      say: [
        '下周校长过生日，咱们送什么好？',
        '茶怎么样？',
        '去年送的就是茶。',
        '那送书？不行，他办公室里都放不下了。',
        '送两张足球票吧，他一到周末就去看球。',
        '他们今年为什么不送书？',
      ],
      answer: '校长的书太多了',
      wrong: ['校长去年收到过书', '校长更喜欢喝茶'],
      meaning: {
        fr: 'La semaine prochaine, c’est l’anniversaire du directeur de l’école ; que lui offrir ? – Du thé, ça irait ? – C’est déjà ce qu’on lui a offert l’an dernier. – Un livre, alors ? Non, il n’y a plus de place dans son bureau. – Offrons-lui deux billets de football, il va voir un match tous les week-ends. – Pourquoi n’offrent-ils pas de livre cette année ?',
        en: 'It’s the head teacher’s birthday next week. What shall we give him? – How about tea? – That’s what we gave him last year. – A book, then? No, there’s no more room in his office. – Let’s give him two football tickets. He goes to watch a match every weekend. – Why aren’t they giving him a book this year?',
      },
      why: {
        fr: '« 放不下了 » (fàng bu xià le) : il n’y a plus de place dans son bureau, tant il a de livres. L’an dernier, il a reçu du thé.',
        en: '放不下了 (fàng bu xià le): there is no room left in his office, he has so many books. What he got last year was tea.',
        zh: '“都放不下了”说明他的书已经很多。去年送的是茶，不是书。',
      },
    },
    {
      say: [
        '这张照片是在哪儿照的？天那么蓝！',
        '在西藏，我在那儿住过一年。',
        '去旅游要住那么久？',
        '不是旅游。每天早上，孩子们都给我带热牛奶，上课的时候桌子上总有一大杯。',
        '他在西藏做什么？',
      ],
      answer: '教书',
      wrong: ['旅游', '照相'],
      meaning: {
        fr: 'Où cette photo a-t-elle été prise ? Le ciel est si bleu ! – Au Tibet, j’y ai vécu un an. – Un an pour du tourisme ? – Ce n’était pas du tourisme. Tous les matins, les enfants m’apportaient du lait chaud ; pendant les cours, il y en avait toujours un grand verre sur la table. – Que faisait-il au Tibet ?',
        en: 'Where was this photo taken? The sky is so blue! – In Tibet. I lived there for a year. – That long for a holiday? – It wasn’t a holiday. The children brought me hot milk every morning. During lessons there was always a big glass of it on the table. – What did he do in Tibet?',
      },
      why: {
        fr: 'Des enfants, des cours, 上课 (shàngkè) : il y enseignait. « 不是旅游 » (bú shì lǚyóu) écarte le tourisme.',
        en: 'Children and lessons, 上课 (shàngkè): he was teaching there. 不是旅游 (bú shì lǚyóu) rules out a holiday.',
        zh: '他说不是旅游，又说孩子们和上课，所以他是在那儿教书。',
      },
    },
    {
      say: [
        '咱们把电视卖了吧。',
        '那足球比赛怎么办？',
        '孩子一放学就坐在它前面，作业都不写。',
        '让他去奶奶家写吧。',
        '奶奶家的电视更大！',
        '孩子有什么问题？',
      ],
      answer: '电视看得太多',
      wrong: ['不愿意去奶奶家', '放学以后总踢球'],
      meaning: {
        fr: 'Et si on vendait la télévision ? – Et les matchs de football, alors ? – Dès qu’il sort de l’école, le petit s’assied devant, et il ne fait même plus ses devoirs. – Qu’il aille les faire chez sa grand-mère. – La télévision de sa grand-mère est encore plus grande ! – Quel est le problème de l’enfant ?',
        en: 'Let’s sell the television. – And what about the football? – As soon as school’s over, the child sits down in front of it and doesn’t even do his homework. – Let him do it at Grandma’s. – Grandma’s television is even bigger! – What is the problem with the child?',
      },
      why: {
        fr: '« 坐在它前面 » (zuò zài tā qiánmiàn) : « 它 », c’est la télévision, 电视 (diànshì), devant laquelle il passe son temps. Le football, c’est un parent qui le regarde.',
        en: '坐在它前面 (zuò zài tā qiánmiàn): 它 is the television, 电视 (diànshì), in front of which he spends his time. The football is what a parent watches.',
        zh: '“它”就是电视，孩子一放学就看电视，不写作业。',
      },
    },
    {
      say: [
        '喂，您的外卖到了，可是电梯坏了。',
        '我家在十六层，请你走上来吧。',
        '我已经走到九层了……您能不能下来一点儿？',
        '好吧，我下去接你。',
        '送外卖的人现在在哪儿？',
      ],
      answer: '九层',
      wrong: ['一层', '十六层'],
      meaning: {
        fr: 'Allô, votre repas est arrivé, mais l’ascenseur est en panne. – J’habite au seizième, montez à pied, s’il vous plaît. – J’en suis déjà au neuvième… Pourriez-vous descendre un peu ? – Bon, je descends à votre rencontre. – Où est le livreur en ce moment ?',
        en: 'Hello, your takeaway’s here, but the lift’s broken. – I’m on the sixteenth floor. Please walk up. – I’ve already got to the ninth… Could you come down a little? – All right, I’ll come down to meet you. – Where is the delivery man now?',
      },
      why: {
        fr: '« 已经走到九层了 » (yǐjīng zǒu dào jiǔ céng le) : il est déjà monté à pied jusqu’au neuvième. Au seizième, c’est le client qui attend.',
        en: '已经走到九层了 (yǐjīng zǒu dào jiǔ céng le): he has already walked up to the ninth floor. The customer is the one on the sixteenth.',
        zh: '送外卖的人已经走到九层了，客人住在十六层。',
      },
    },
    {
      say: [
        '对不起，我来还书，有两页被我的狗吃了。',
        '没关系。这本书叫什么？',
        '《怎样教好一条狗》。',
        '……看来您没看完。您买一本一样的给我们就行。',
        '他得做什么？',
      ],
      answer: '再买一本书',
      wrong: ['把书看完', '带狗去上课'],
      meaning: {
        fr: 'Excusez-moi, je viens rendre un livre, et mon chien en a mangé deux pages. – Ce n’est rien. Quel est le titre ? – « Comment bien éduquer son chien ». – … Visiblement, vous ne l’avez pas fini. Achetez-nous simplement le même. – Que doit-il faire ?',
        en: 'I’m sorry, I’m returning a book, and my dog has eaten two pages of it. – Never mind. What’s the book called? – “How to Train a Dog Well”. – … It seems you didn’t finish it. Just buy us another copy. – What does he have to do?',
      },
      why: {
        fr: '« 买一本一样的 » (mǎi yì běn yíyàng de) : acheter le même, 一样 (yíyàng), pour la bibliothèque. Ne pas l’avoir fini, c’est une plaisanterie.',
        en: '买一本一样的 (mǎi yì běn yíyàng de): buy the same one, 一样 (yíyàng), for the library. Not having finished it is a joke.',
        zh: '书被狗吃了两页，图书馆让他买一本一样的。“没看完”是一句玩笑。',
      },
    },
    {
      say: [
        '小蒋，听说你要换工作？',
        '对，医院晚上也要上班，女儿一个星期见不到我几次。',
        '新工作是做什么？',
        '在小学照顾生病的孩子，下午四点就能走。',
        '小蒋为什么换工作？',
      ],
      answer: '想多见见女儿',
      wrong: ['不想照顾病人', '女儿经常生病'],
      meaning: {
        fr: 'Xiao Jiang, il paraît que tu changes de travail ? – Oui ; à l’hôpital, on travaille aussi la nuit, et ma fille ne me voit que quelques fois par semaine. – Que feras-tu dans ton nouveau travail ? – M’occuper des enfants malades dans une école primaire ; je pourrai partir dès quatre heures. – Pourquoi Xiao Jiang change-t-elle de travail ?',
        en: 'Xiao Jiang, I hear you’re changing jobs? – Yes. At the hospital one has to work evenings too, and my daughter only sees me a few times a week. – What’s the new job? – Looking after children who fall ill at a primary school. I can leave at four. – Why is Xiao Jiang changing jobs?',
      },
      why: {
        fr: '« 见不到我几次 » (jiàn bu dào wǒ jǐ cì) : sa fille la voit à peine. Elle continuera pourtant à s’occuper de malades, 照顾 (zhàogù).',
        en: '见不到我几次 (jiàn bu dào wǒ jǐ cì): the daughter hardly sees her. She will go on looking after, 照顾 (zhàogù), people who are ill.',
        zh: '在医院晚上也上班，很少见到女儿，所以小蒋要换工作。新工作也是照顾病人。',
      },
    },
    {
      say: [
        '去上海，你打算怎么走？',
        '高铁五个小时，飞机才两个小时，当然坐飞机。',
        '可是到机场就要一个小时，还得早到一个半小时。',
        '是啊，我怎么没想到呢？',
        '坐飞机的话，从出门到下飞机一共要多长时间？',
      ],
      answer: '四个半小时',
      wrong: ['三个半小时', '五个小时'],
      meaning: {
        fr: 'Comment comptes-tu aller à Shanghai ? – Cinq heures de train à grande vitesse, deux heures seulement en avion : en avion, bien sûr. – Mais il faut déjà une heure pour aller à l’aéroport, et y être une heure et demie à l’avance. – C’est vrai, comment n’y ai-je pas pensé ? – En avion, combien de temps faut-il en tout, de la porte de chez soi à la descente de l’avion ?',
        en: 'How are you planning to get to Shanghai? – Five hours by high-speed train, only two by plane. By plane, of course. – But it takes an hour to get to the airport, and you have to be there an hour and a half early. – That’s true. Why didn’t I think of that? – By plane, how long does it take altogether from leaving home to getting off the plane?',
      },
      why: {
        fr: 'Une heure de route, une heure et demie d’attente, 一个半小时 (yí ge bàn xiǎoshí), et deux heures de vol : quatre heures et demie. Les cinq heures sont celles du train.',
        en: 'An hour to the airport, an hour and a half of waiting, 一个半小时 (yí ge bàn xiǎoshí), and two hours in the air: four and a half hours. Five hours is the train.',
        zh: '去机场一个小时，早到一个半小时，再坐两个小时飞机，一共四个半小时。',
      },
    },
    {
      say: [
        '我想去你们家那边玩儿，什么季节去最好？',
        '夏天太热，冬天花园里什么都没有。',
        '那就春天？',
        '春天到处都是花，可是也到处都是人。你十月来吧，凉快，也安静。',
        '他让朋友什么时候去？',
      ],
      answer: '秋天',
      wrong: ['春天', '夏天'],
      meaning: {
        fr: 'J’aimerais visiter ta région ; quelle est la meilleure saison ? – L’été, il fait trop chaud, et l’hiver, il n’y a rien dans les jardins. – Au printemps, alors ? – Au printemps, il y a des fleurs partout, mais aussi du monde partout. Viens en octobre, il fait frais, et c’est calme. – Quand conseille-t-il à son ami de venir ?',
        en: 'I’d like to visit the place you come from. Which season is best? – Summer’s too hot, and in winter there’s nothing in the gardens. – Spring, then? – In spring there are flowers everywhere, but people everywhere too. Come in October. It’s cool, and quiet. – When does he tell his friend to go?',
      },
      why: {
        fr: 'Le mois d’octobre, 十月 (shí yuè), est en automne, 秋天 (qiūtiān). Le printemps est fleuri, mais trop fréquenté.',
        en: 'October, 十月 (shí yuè), is in autumn, 秋天 (qiūtiān). Spring has flowers, but too many people.',
        zh: '十月是秋天。春天虽然有花，但是人太多。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '喂，请问李校长在吗？',
      answer: '他去开会了，您十一点再打来吧。',
      meaning: {
        fr: 'Allô, le directeur Li est-il là, s’il vous plaît ? – Il est en réunion, rappelez à onze heures.',
        en: 'Hello, is Head Teacher Li there, please? – He’s in a meeting. Please ring back at eleven.',
      },
      why: {
        fr: '« 喂 » (wèi) ouvre un appel ; la personne demandée est absente, et l’on propose de rappeler, 再打来 (zài dǎ lái).',
        en: '喂 (wèi) opens a phone call; the person asked for is out, and the caller is told to ring back, 再打来 (zài dǎ lái).',
        zh: '“喂”是打电话时说的，校长不在，所以请对方再打来。',
      },
    },
    {
      read: '这双鞋我穿着有点儿大。',
      answer: '那我给您拿小一号的。',
      meaning: {
        fr: 'Ces chaussures sont un peu grandes pour moi. – Alors je vous apporte la taille au-dessous.',
        en: 'These shoes are a bit big on me. – Then I’ll bring you a size smaller.',
      },
      why: {
        fr: 'Trop grandes, 大 (dà), donc une taille au-dessous : 小一号 (xiǎo yí hào).',
        en: 'Too big, 大 (dà), so a size smaller: 小一号 (xiǎo yí hào).',
        zh: '鞋大了，就换小一号的。',
      },
    },
    {
      read: '你给爸爸买了什么礼物？',
      answer: '还没想好呢，他什么都有。',
      meaning: {
        fr: 'Quel cadeau as-tu acheté à papa ? – Je n’ai pas encore trouvé, il a déjà tout.',
        en: 'What present did you buy for Dad? – I’m still thinking. He has everything.',
      },
      why: {
        fr: 'À qui a déjà tout, 什么都有 (shénme dōu yǒu), il est difficile de trouver un cadeau, 礼物 (lǐwù).',
        en: 'For somebody who has everything, 什么都有 (shénme dōu yǒu), it is hard to find a present, 礼物 (lǐwù).',
        zh: '“他”就是爸爸，爸爸什么都有，所以不知道送什么好。',
      },
    },
    {
      read: '昨天晚上的风真大。',
      answer: '是啊，我一直没睡着。',
      meaning: {
        fr: 'Quel vent, la nuit dernière ! – Oui, je n’ai pas pu m’endormir.',
        en: 'The wind was so strong last night. – Yes, I couldn’t get to sleep.',
      },
      why: {
        fr: '« 是啊 » (shì a), « oui », approuve ; avec un tel vent, 风 (fēng), on ne dort pas.',
        en: '是啊 (shì a), “yes, indeed”, agrees; with such a wind, 风 (fēng), one can’t sleep.',
        zh: '风太大，声音也大，所以睡不着。',
      },
    },
    {
      read: '哥，能借我两百块钱吗？',
      answer: '上次的你还没给我呢！',
      meaning: {
        fr: 'Grand frère, tu peux me prêter deux cents yuans ? – Tu ne m’as pas encore rendu ceux de la dernière fois !',
        en: 'Brother, can you lend me two hundred yuan? – You haven’t given me back last time’s yet!',
      },
      why: {
        fr: '« 借 » (jiè), ici prêter ; « 上次的 » (shàng cì de), ceux de la dernière fois, c’est l’argent déjà prêté.',
        en: '借 (jiè) is “to lend” here; 上次的 (shàng cì de), “last time’s”, is the money already lent.',
        zh: '“上次的”就是上次借的钱，弟弟还没还给哥哥。',
      },
    },
    {
      read: '他每天骑车去公司。',
      answer: '不但能锻炼身体，而且不花钱。',
      meaning: {
        fr: 'Il va tous les jours au bureau à vélo. – Cela fait de l’exercice, et en plus, c’est gratuit.',
        en: 'He goes to the office by bicycle every day. – Not only is it good exercise, it’s also free.',
      },
      why: {
        fr: '« 不但……而且…… » (búdàn… érqiě…), « non seulement… mais aussi », donne deux avantages du vélo : l’exercice, 锻炼 (duànliàn), et le prix.',
        en: '不但……而且…… (búdàn… érqiě…), “not only… but also”, gives two good sides of cycling: exercise, 锻炼 (duànliàn), and the price.',
        zh: '骑车是运动，也不用买票，所以说锻炼身体、不花钱。',
      },
    },
    {
      read: '我的词典找不到了。',
      answer: '刚才李月用过，你去问问她。',
      meaning: {
        fr: 'Je ne trouve plus mon dictionnaire. – Li Yue vient de s’en servir, demande-lui.',
        en: 'I can’t find my dictionary. – Li Yue was using it just now. Go and ask her.',
      },
      why: {
        fr: '« 用过 » (yòng guo) : Li Yue s’est servie du dictionnaire, 词典 (cídiǎn) ; elle sait donc où il est.',
        en: '用过 (yòng guo): Li Yue has used the dictionary, 词典 (cídiǎn), so she knows where it is.',
        zh: '词典李月刚才用过，她应该知道在哪儿。',
      },
    },
    {
      read: '开车的时候不能看手机。',
      answer: '眼睛要一直注意前面的路。',
      meaning: {
        fr: 'On ne doit pas regarder son téléphone en conduisant. – Les yeux doivent toujours surveiller la route.',
        en: 'One mustn’t look at one’s phone while driving. – One’s eyes have to be on the road ahead all the time.',
      },
      why: {
        fr: 'La seconde phrase dit pourquoi : en voiture, on fait toujours attention, 注意 (zhùyì), à la route, 路 (lù).',
        en: 'The second sentence says why: in a car one always pays attention, 注意 (zhùyì), to the road, 路 (lù).',
        zh: '开车要看路，眼睛不能离开前面，所以不能看手机。',
      },
    },
    {
      read: '这家饭馆的服务员特别热情。',
      answer: '你一坐下，她就送来水果和茶。',
      meaning: {
        fr: 'La serveuse de ce restaurant est particulièrement chaleureuse. – À peine est-on assis qu’elle apporte des fruits et du thé.',
        en: 'The waitress at this restaurant is especially warm. – As soon as you sit down, she brings fruit and tea.',
      },
      why: {
        fr: '« 她 » (tā), c’est la serveuse, 服务员 (fúwùyuán) ; l’exemple montre son accueil, 热情 (rèqíng).',
        en: '她 (tā) is the waitress, 服务员 (fúwùyuán); the example shows how warm, 热情 (rèqíng), she is.',
        zh: '“她”就是服务员，客人一坐下她就送东西，所以说她热情。',
      },
    },
    {
      read: '图书馆后面有一条小路。',
      answer: '从那儿去教室最快，可是知道的人不多。',
      meaning: {
        fr: 'Derrière la bibliothèque, il y a un petit chemin. – C’est le plus rapide pour aller aux salles de classe, mais peu de gens le connaissent.',
        en: 'There’s a little path behind the library. – It’s the quickest way to the classrooms, but not many people know it.',
      },
      why: {
        fr: '« 从那儿 » (cóng nàr), « par là », reprend le petit chemin, 小路 (xiǎo lù).',
        en: '从那儿 (cóng nàr), “that way”, takes up the little path, 小路 (xiǎo lù).',
        zh: '“那儿”就是那条小路，可以从小路走到教室。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '天天跟中国人聊天儿，我的汉语水平____得很快。',
      answer: '提高',
      meaning: {
        fr: 'À force de bavarder tous les jours avec des Chinois, mon niveau de chinois progresse vite.',
        en: 'Since I chat with Chinese people every day, my level of Chinese is rising fast.',
      },
      why: {
        fr: '« 提高 » (tígāo), élever, se dit d’un niveau, 水平 (shuǐpíng), qui monte.',
        en: '提高 (tígāo), “to raise”, is said of a level, 水平 (shuǐpíng), that goes up.',
        zh: '水平变得更好，就是提高。',
      },
    },
    {
      read: '过节的时候，街上____都是红色的灯。',
      answer: '到处',
      meaning: {
        fr: 'Pendant les fêtes, il y a partout des lanternes rouges dans les rues.',
        en: 'At festivals there are red lanterns everywhere in the streets.',
      },
      why: {
        fr: '« 到处 » (dàochù), « partout », est souvent suivi de « 都是 ».',
        en: '到处 (dàochù), “everywhere”, is often followed by 都是.',
        zh: '每个地方都有，就是“到处都是”。',
      },
    },
    {
      read: '桌子上放着一个碗和一____筷子。',
      answer: '双',
      meaning: {
        fr: 'Sur la table, il y a un bol et une paire de baguettes.',
        en: 'There’s a bowl and a pair of chopsticks on the table.',
      },
      why: {
        fr: '« 双 » (shuāng) compte ce qui va par deux : les baguettes, 筷子 (kuàizi), et les chaussures.',
        en: '双 (shuāng) counts things that come in twos: chopsticks, 筷子 (kuàizi), and shoes.',
        zh: '筷子两根在一起用，所以说“一双筷子”。',
      },
    },
    {
      read: '他十八岁就____家，一个人去上海工作了。',
      answer: '离开',
      meaning: {
        fr: 'Il a quitté sa famille dès dix-huit ans, pour travailler seul à Shanghai.',
        en: 'He left home at eighteen and went to work in Shanghai by himself.',
      },
      why: {
        fr: '« 离开 » (líkāi), c’est quitter un lieu ou quelqu’un ; la suite dit où il est allé.',
        en: '离开 (líkāi) is “to leave” a place or a person; the rest tells where he went.',
        zh: '从家里出去，到别的地方生活，就是离开家。',
      },
    },
    {
      read: '听说奶奶又住院了，他心里很____。',
      answer: '难过',
      meaning: {
        fr: 'En apprenant que sa grand-mère était de nouveau à l’hôpital, il a eu beaucoup de peine.',
        en: 'When he heard that his grandma was in hospital again, he felt very sad.',
      },
      why: {
        fr: '« 难过 » (nánguò), triste, se dit de ce que l’on ressent, « 心里 », dans son cœur.',
        en: '难过 (nánguò), “sad”, is said of what one feels, 心里, “in one’s heart”.',
        zh: '奶奶病了，他不高兴，心里难过。',
      },
    },
    {
      read: 'A：你在看什么书？ B：一本____中国历史的书，里面有很多照片。',
      answer: '关于',
      meaning: {
        fr: 'Que lis-tu ? – Un livre sur l’histoire de la Chine, avec beaucoup de photos.',
        en: 'What are you reading? – A book about Chinese history, with lots of photos in it.',
      },
      why: {
        fr: '« 关于 » (guānyú), « au sujet de », annonce de quoi parle le livre.',
        en: '关于 (guānyú), “about”, announces what the book deals with.',
        zh: '说书的内容是什么，用“关于”。',
      },
    },
    {
      read: 'A：您对这个房间____吗？ B：又大又亮，就住这儿吧。',
      answer: '满意',
      meaning: {
        fr: 'Cette chambre vous convient-elle ? – Elle est grande et claire, je la prends.',
        en: 'Are you happy with this room? – It’s big and bright. I’ll take it.',
      },
      why: {
        fr: '« 对……满意 » (duì… mǎnyì), c’est être satisfait de quelque chose.',
        en: '对……满意 (duì… mǎnyì) is to be satisfied with something.',
        zh: '觉得一个东西好，就是对它满意。',
      },
    },
    {
      read: 'A：作业能明天再给您吗？ B：不行，今天____写完。',
      answer: '必须',
      meaning: {
        fr: 'Puis-je vous rendre mes devoirs demain ? – Non, il faut les finir aujourd’hui.',
        en: 'Can I give you my homework tomorrow? – No, it must be finished today.',
      },
      why: {
        fr: '« 必须 » (bìxū), « il faut absolument », suit un refus : 不行 (bùxíng).',
        en: '必须 (bìxū), “must”, follows a refusal: 不行 (bùxíng).',
        zh: '不能晚，一定要做，就是“必须”。',
      },
    },
    {
      read: 'A：怎么办？灯____不亮了。 B：别怕，我去看看。',
      answer: '突然',
      meaning: {
        fr: 'Que faire ? La lumière s’est éteinte d’un coup. – N’aie pas peur, je vais voir.',
        en: 'What shall we do? The light suddenly went out. – Don’t be afraid, I’ll go and have a look.',
      },
      why: {
        fr: '« 突然 » (tūrán), « soudain », dit que l’on ne s’y attendait pas ; de là la peur.',
        en: '突然 (tūrán), “suddenly”, says that nobody expected it; hence the fright.',
        zh: '没想到的时候，灯一下子不亮了，就是“突然”。',
      },
    },
    {
      read: 'A：你对上海怎么这么了解？ B：我小时候在那儿住过一____时间。',
      answer: '段',
      meaning: {
        fr: 'Comment connais-tu si bien Shanghai ? – J’y ai vécu quelque temps quand j’étais petit.',
        en: 'How come you know Shanghai so well? – I lived there for a while when I was little.',
      },
      why: {
        fr: '« 段 » (duàn), un morceau, compte aussi le temps : 一段时间 (yí duàn shíjiān), quelque temps.',
        en: '段 (duàn), a stretch, also counts time: 一段时间 (yí duàn shíjiān), “a while”.',
        zh: '“一段时间”是几个月或者几年，不说清楚有多长。',
      },
    },
  ],
  reading_comprehension: [
    {
      read: '今天下午雪大，学校三点就放学。坐公交车回家的同学，请现在就去车站；其他同学在教室里等家人来接，不要自己走。',
      ask: '大明每天坐爸爸的车回家，他应该：',
      answer: '在教室里等',
      wrong: ['现在就去车站', '自己走回家'],
      meaning: {
        fr: 'Il neige fort cet après-midi, et l’école finit dès trois heures. Les élèves qui rentrent en bus doivent aller tout de suite à l’arrêt ; les autres attendent en classe que leur famille vienne les chercher et ne partent pas seuls. – Daming rentre tous les jours dans la voiture de son père ; il doit…',
        en: 'It’s snowing hard this afternoon, and school will finish at three. Pupils who go home by bus, please go to the stop at once; the others wait in the classroom for their families to fetch them, and don’t walk home by themselves. – Daming goes home in his father’s car every day; he should…',
      },
      why: {
        fr: 'Daming ne prend pas le bus : il fait partie des « autres élèves », 其他同学 (qítā tóngxué), qui attendent en classe.',
        en: 'Daming doesn’t take the bus, so he is one of the “other pupils”, 其他同学 (qítā tóngxué), who wait in the classroom.',
        zh: '大明不坐公交车，是“其他同学”，所以要在教室里等爸爸。',
      },
    },
    {
      read: '妹妹一个人在上海上大学，她的手机里没有人，也没有花，只有晚饭的照片。每天吃饭以前，她都照一张，发给爸爸。爸爸一看就知道她吃得怎么样。',
      ask: '妹妹为什么每天照晚饭？',
      answer: '让爸爸放心',
      wrong: ['想学做新菜', '给朋友们看'],
      meaning: {
        fr: 'Ma petite sœur est seule à Shanghai pour ses études, et dans son téléphone, il n’y a ni gens ni fleurs, seulement des photos de dîners. Chaque jour, avant de manger, elle en prend une et l’envoie à papa. D’un coup d’œil, il sait si elle mange bien. – Pourquoi la petite sœur photographie-t-elle son dîner tous les jours ?',
        en: 'My younger sister is at university in Shanghai, all by herself. There are no people and no flowers in her phone, only photos of dinners. Every day before she eats, she takes one and sends it to Dad. One look tells him whether she’s eating well. – Why does the younger sister photograph her dinner every day?',
      },
      why: {
        fr: 'Son père voit ainsi qu’elle mange bien, et il est tranquille : 放心 (fàngxīn), le contraire de « 担心 » (dānxīn), s’inquiéter.',
        en: 'Her father can see that she eats well, and needn’t worry: 放心 (fàngxīn), the opposite of 担心 (dānxīn), “to worry”.',
        zh: '爸爸看了照片，知道女儿吃得好，就不担心了。',
      },
    },
    {
      read: '房间一个月两千块，离地铁站很近，有床、桌子和空调。可以洗衣服，但是不能做饭。一到有猫的地方，我就不舒服，请不要带猫来。最好是女生。',
      ask: '这个房间给谁住最合适？',
      answer: '总吃外卖的女大学生',
      wrong: ['养了一只猫的女老师', '爱自己做饭的女同事'],
      meaning: {
        fr: 'La chambre coûte deux mille yuans par mois ; elle est tout près du métro et a un lit, une table et la climatisation. On peut y laver son linge, mais pas y cuisiner. Dès qu’il y a un chat quelque part, je me sens mal ; merci de ne pas en amener. De préférence une jeune femme. – À qui cette chambre convient-elle le mieux ?',
        en: 'The room is two thousand yuan a month, close to the underground, with a bed, a table and air conditioning. You can wash clothes, but you can’t cook. Wherever there are cats I feel ill, so please don’t bring any. A woman preferred. – Who would this room suit best?',
      },
      why: {
        fr: '« 不能做饭 » (bù néng zuò fàn), pas de cuisine, et pas de chat, 猫 (māo) : il reste l’étudiante qui se fait toujours livrer, 外卖 (wàimài).',
        en: '不能做饭 (bù néng zuò fàn), no cooking, and no cats, 猫 (māo): that leaves the student who always eats takeaways, 外卖 (wàimài).',
        zh: '这里不能做饭，也不能养猫，总吃外卖的女大学生住最合适。',
      },
    },
    {
      read: '爸爸是火车司机，一个月只能回家几天。小时候我以为，每个人的爸爸都住在火车上。上小学以后，看到同学的爸爸每天来学校，我还觉得很奇怪。',
      ask: '小时候，他为什么那样想？',
      answer: '爸爸很少在家',
      wrong: ['坐过爸爸的车', '家就在车站里'],
      meaning: {
        fr: 'Papa est conducteur de train et ne peut rentrer que quelques jours par mois. Petit, je croyais que le papa de chacun habitait dans un train. Une fois à l’école primaire, en voyant le père d’un camarade venir tous les jours à l’école, je trouvais même cela bizarre. – Pourquoi pensait-il cela quand il était petit ?',
        en: 'Dad is a train driver and can only come home for a few days a month. When I was little, I thought that everybody’s dad lived on a train. After I started primary school and saw a classmate’s dad come to the school every day, I even found it strange. – Why did he think so when he was little?',
      },
      why: {
        fr: '« 一个月只能回家几天 » (yí ge yuè zhǐ néng huí jiā jǐ tiān) : son père n’était là que quelques jours par mois, et l’enfant croyait que c’était ainsi chez tous.',
        en: '一个月只能回家几天 (yí ge yuè zhǐ néng huí jiā jǐ tiān): his father was home for only a few days a month, and the child thought that it was the same for everybody.',
        zh: '爸爸总在火车上工作，很少回家，所以他以为别人的爸爸也这样。',
      },
    },
    {
      read: '有人问一位九十八岁的老医生怎么锻炼身体。他说：“很简单，我家没有电梯，可是我总是下了楼，才想起来忘了东西。”',
      ask: '老医生是怎么锻炼身体的？',
      answer: '经常走楼梯',
      wrong: ['每天去公园', '在家里跑步'],
      meaning: {
        fr: 'Quelqu’un a demandé à un vieux médecin de quatre-vingt-dix-huit ans comment il faisait de l’exercice. Il a répondu : « C’est simple : chez moi, il n’y a pas d’ascenseur, et c’est toujours une fois en bas que je me rappelle avoir oublié quelque chose. » – Comment le vieux médecin fait-il de l’exercice ?',
        en: 'Somebody asked an old doctor of ninety-eight how he exercised. He said, “It’s simple. There’s no lift where I live, and it’s always when I’m downstairs that I remember I’ve forgotten something.” – How does the old doctor exercise?',
      },
      why: {
        fr: 'Sans ascenseur, 电梯 (diàntī), et avec sa mémoire, il monte et descend sans cesse l’escalier, 楼梯 (lóutī).',
        en: 'With no lift, 电梯 (diàntī), and his memory, he is always going up and down the stairs, 楼梯 (lóutī).',
        zh: '他家没有电梯，忘了东西就要再走上去，所以经常走楼梯。',
      },
    },
    {
      read: '安娜：我先去超市了。桌子上的面是给你做的，快吃吧。冰箱里的蛋糕别动，那是小雪的，她今天二十岁了！晚上七点，咱们一起去她家。李月',
      ask: '谁今天过生日？',
      answer: '小雪',
      wrong: ['李月', '安娜'],
      meaning: {
        fr: 'Anna, je pars au supermarché. Les nouilles sur la table sont pour toi, mange-les vite. Ne touche pas au gâteau dans le frigo, il est pour Xiaoxue : elle a vingt ans aujourd’hui ! À sept heures ce soir, nous irons ensemble chez elle. Li Yue – De qui est-ce l’anniversaire aujourd’hui ?',
        en: 'Anna, I’m off to the supermarket. The noodles on the table are for you, so eat up. Don’t touch the cake in the fridge. It’s for Xiaoxue: she’s twenty today! At seven this evening we’ll go to her place together. Li Yue – Whose birthday is it today?',
      },
      why: {
        fr: '« 她今天二十岁了 » (tā jīntiān èrshí suì le) : « 她 », c’est Xiaoxue, à qui est le gâteau, 蛋糕 (dàngāo). Li Yue écrit le mot, Anna le lit.',
        en: '她今天二十岁了 (tā jīntiān èrshí suì le): 她 is Xiaoxue, whom the cake, 蛋糕 (dàngāo), is for. Li Yue writes the note, and Anna reads it.',
        zh: '蛋糕是小雪的，她今天二十岁了。李月写了这段话，安娜是看的人。',
      },
    },
    {
      read: '我以前看见好书就买，可是很多都没打开过。现在我有一个办法：家里的书没看完，就不买新的。去年我只买了四本，可是看了二十本。',
      ask: '他的办法怎么样？',
      answer: '书看得更多了',
      wrong: ['书买得更多了', '没有什么用'],
      meaning: {
        fr: 'Avant, dès que je voyais un bon livre, je l’achetais, mais il y en a beaucoup que je n’ai jamais ouverts. Maintenant, j’ai une méthode : tant que je n’ai pas lu ceux de la maison, je n’en achète pas de nouveaux. L’an dernier, je n’en ai acheté que quatre, mais j’en ai lu vingt. – Que vaut sa méthode ?',
        en: 'I used to buy every good book I saw, but many of them I never opened. Now I have a method: until I’ve read the books at home, I don’t buy new ones. Last year I bought only four, but I read twenty. – How well does his method work?',
      },
      why: {
        fr: 'Quatre livres achetés, mais vingt lus, 看了二十本 (kàn le èrshí běn) : il lit davantage, et achète moins, 买 (mǎi).',
        en: 'Four books bought, but twenty read, 看了二十本 (kàn le èrshí běn): he reads more and buys, 买 (mǎi), fewer.',
        zh: '他去年只买了四本书，可是看了二十本，说明办法很有用。',
      },
    },
    {
      read: '放假的时候，我们先坐飞机到昆明，在那儿住了两个晚上，再坐高铁去丽江，住了三个晚上。最后一天，我们从丽江坐飞机回家。',
      ask: '他们一共在外面住了几个晚上？',
      answer: '五个',
      wrong: ['三个', '六个'],
      meaning: {
        fr: 'Pendant les vacances, nous avons d’abord pris l’avion pour Kunming, où nous avons passé deux nuits, puis le train à grande vitesse pour Lijiang, où nous en avons passé trois. Le dernier jour, nous sommes rentrés de Lijiang en avion. – Combien de nuits ont-ils passées en voyage en tout ?',
        en: 'In the holidays we first flew to Kunming and stayed there for two nights, then took the high-speed train to Lijiang and stayed for three nights. On the last day we flew home from Lijiang. – How many nights were they away altogether?',
      },
      why: {
        fr: 'Deux nuits, puis trois, 三个晚上 (sān ge wǎnshang) : cinq en tout. Le dernier jour, ils sont rentrés chez eux.',
        en: 'Two nights and then three, 三个晚上 (sān ge wǎnshang): five altogether. On the last day they went home.',
        zh: '昆明两个晚上，丽江三个晚上，一共五个。最后一天他们回家了。',
      },
    },
    {
      read: '我的同事小沈说话特别慢，每次开会，大家都怕他讲。上个月来了一位外国客人，我们说的她都听不懂，只听得懂小沈说的。',
      ask: '外国客人为什么能听懂小沈？',
      answer: '他说得慢',
      wrong: ['他会外语', '他声音大'],
      meaning: {
        fr: 'Mon collègue Xiao Shen parle très lentement, et à chaque réunion, tout le monde redoute qu’il prenne la parole. Le mois dernier est venue une cliente étrangère ; elle ne comprenait rien à ce que nous disions, et ne comprenait que Xiao Shen. – Pourquoi la cliente étrangère comprend-elle Xiao Shen ?',
        en: 'My colleague Xiao Shen speaks very slowly, and at every meeting we all dread him talking. Last month a foreign customer came. She couldn’t understand anything we said, and could only understand Xiao Shen. – Why can the foreign customer understand Xiao Shen?',
      },
      why: {
        fr: 'Il parle lentement, 慢 (màn), ce qui agace ses collègues et aide l’étrangère. De langues étrangères, on ne dit rien.',
        en: 'He speaks slowly, 慢 (màn), which tires his colleagues and helps the foreigner. Nothing is said about foreign languages.',
        zh: '小沈说话慢，外国客人听得清楚，所以能听懂。',
      },
    },
    {
      read: '朋友送来一只小鸡，让我们养大了过年吃。可是女儿给它起了名字，而且天天带它去公园。现在它两岁了，每天晚上睡在女儿的床旁边。',
      ask: '那只鸡后来怎么样了？',
      answer: '还养在家里',
      wrong: ['过年被吃了', '送给朋友了'],
      meaning: {
        fr: 'Un ami nous a apporté un poussin, à élever pour le manger au Nouvel An. Mais ma fille lui a donné un nom, et elle l’emmène tous les jours au parc. Maintenant, il a deux ans, et il dort chaque soir à côté du lit de ma fille. – Qu’est devenu cet animal ?',
        en: 'A friend brought us a chick for us to raise and eat at New Year. But my daughter gave it a name, and takes it to the park every day. Now it’s two years old and sleeps next to my daughter’s bed every night. – What became of the chicken?',
      },
      why: {
        fr: 'Elle a deux ans et dort à côté du lit, 床 (chuáng) : la poule, 鸡 (jī), vit toujours à la maison. Le repas du Nouvel An, 过年 (guònián), n’était qu’un projet.',
        en: 'It is two years old and sleeps next to the bed, 床 (chuáng): the chicken, 鸡 (jī), still lives at home. The New Year meal, 过年 (guònián), was only a plan.',
        zh: '它现在两岁了，睡在女儿的床旁边，说明还在家里，没有被吃掉。',
      },
    },
  ],
} satisfies Hsk3Paper;

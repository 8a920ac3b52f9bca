/*
 * Holds the content of one HSK 2 practice paper as a plain data object, with no logic of its own.
 * Questions are grouped by exercise type, moving from listening to reading, and the keys present
 * in an item follow its group: spoken text sits in `say`, printed text in `read`, and the solution
 * in `fits`, `picture` or `answer`. Each item also carries a French and English translation in
 * `meaning` and an explanation in `why`, which adds a Chinese version. Nothing links one item to
 * another, but the fields inside an item depend on each other and have to change together.
 */
import type { Hsk2Paper } from '../paper-format';

/**
 * `satisfies` checks the literal against `Hsk2Paper` without widening its inferred type. In
 * `audio_dialogue_choice` and `audio_passage_choice`, the last `say` entry is the question about
 * the preceding turns, so order matters, and `meaning` translates it last too. Distractors in
 * `wrong` often reuse details from the dialogue: three swims of forty minutes make 120 minutes, so
 * `answer` is 两个小时, while 四十分钟 is one session. Changing a number therefore means redoing `answer`,
 * `wrong`, `meaning` and `why`. Cloze items mark the gap with `____`, which `answer` must fill;
 * where `fits` is false, `why` names the mismatch.
 */
export default {
  audio_true_false_with_image: [
    {
      say: '他每天早上都去游泳，所以身体很好。',
      picture: 'run',
      fits: false,
      meaning: {
        fr: 'Il va nager tous les matins, c’est pourquoi il est en bonne santé.',
        en: 'He goes swimming every morning, so he’s in good health.',
      },
      why: {
        fr: '« 游泳 » (yóuyǒng), c’est nager. L’homme de l’image fait un autre sport : il court, 跑步 (pǎobù).',
        en: '游泳 (yóuyǒng) is to swim. The man in the picture is doing another sport: running, 跑步 (pǎobù).',
        zh: '句子说的是游泳，图片上的人在跑步。',
      },
    },
    {
      say: '一听到歌，她就站起来跳舞。',
      picture: 'dance',
      fits: true,
      meaning: {
        fr: 'Dès qu’elle entend une chanson, elle se lève et danse.',
        en: 'As soon as she hears a song, she gets up and dances.',
      },
      why: {
        fr: '« 跳舞 » (tiàowǔ), c’est danser, comme la femme de l’image. La chanson, 歌 (gē), ne fait que lui en donner envie.',
        en: '跳舞 (tiàowǔ) is to dance, like the woman in the picture. The song, 歌 (gē), only makes her want to.',
        zh: '图片上的女人正在跳舞，和句子说的一样。',
      },
    },
    {
      say: '两只小狗跑了一天，都累了。',
      picture: 'two_dogs',
      fits: true,
      meaning: {
        fr: 'Les deux petits chiens ont couru toute la journée, ils sont fatigués.',
        en: 'The two little dogs have been running all day, and both are tired.',
      },
      why: {
        fr: 'Deux chiens, 两只小狗 (liǎng zhī xiǎo gǒu) : l’animal et le nombre sont les bons.',
        en: 'Two dogs, 两只小狗 (liǎng zhī xiǎo gǒu): both the animal and the number are right.',
        zh: '图片上正好有两只狗。',
      },
    },
    {
      say: '今天过年，大家都穿着红色的衣服。',
      picture: 'birthday',
      fits: false,
      meaning: {
        fr: 'Aujourd’hui, c’est le Nouvel An, tout le monde est habillé en rouge.',
        en: 'It’s New Year today, and everybody’s dressed in red.',
      },
      why: {
        fr: '« 过年 » (guònián), c’est fêter le Nouvel An ; le gâteau et ses bougies sont pour un anniversaire : 过生日 (guò shēngrì).',
        en: '过年 (guònián) is to celebrate New Year; the cake with candles is for a birthday: 过生日 (guò shēngrì).',
        zh: '句子说的是过年，图片上的是生日蛋糕。',
      },
    },
    {
      say: '爷爷的爱好是画画儿。',
      picture: 'drink_tea',
      fits: false,
      meaning: {
        fr: 'Le passe-temps de grand-père, c’est la peinture.',
        en: 'Grandpa’s hobby is painting.',
      },
      why: {
        fr: '« 爱好 » (àihào) est ce que l’on aime faire : pour lui, peindre, 画画儿 (huàhuàr). Le vieil homme de l’image boit du thé.',
        en: '爱好 (àihào) is what one loves doing: for him, painting, 画画儿 (huàhuàr). The old man in the picture is drinking tea.',
        zh: '爷爷喜欢画画儿，图片上的爷爷在喝茶。',
      },
    },
    {
      say: '弟弟个子高，篮球打得很好。',
      picture: 'play_basketball',
      fits: true,
      meaning: {
        fr: 'Mon petit frère est grand, il joue très bien au basket.',
        en: 'My younger brother is tall and plays basketball very well.',
      },
      why: {
        fr: '« 篮球 » (lánqiú) est le basket, la « balle au panier » : c’est à quoi joue l’homme de l’image.',
        en: '篮球 (lánqiú) is basketball, “basket” and “ball” in Chinese too: that is what the man in the picture is playing.',
        zh: '图片上的人在打篮球，和句子说的一样。',
      },
    },
    {
      say: '下雨天，儿子在家里跟小猫玩。',
      picture: 'play_with_dog',
      fits: false,
      meaning: {
        fr: 'Les jours de pluie, mon fils joue à la maison avec le petit chat.',
        en: 'On rainy days my son plays with the little cat at home.',
      },
      why: {
        fr: 'Le fils joue avec un chat, 猫 (māo) ; le garçon de l’image est avec un chien, 狗 (gǒu).',
        en: 'The son plays with a cat, 猫 (māo); the boy in the picture is with a dog, 狗 (gǒu).',
        zh: '句子说的是小猫，图片上的是狗。',
      },
    },
    {
      say: '踢了一下午足球，他想多喝点儿水。',
      picture: 'drink_milk',
      fits: false,
      meaning: {
        fr: 'Après un après-midi de football, il veut boire beaucoup d’eau.',
        en: 'After an afternoon of football, he wants to drink plenty of water.',
      },
      why: {
        fr: 'Il veut de l’eau, 水 (shuǐ). Le verre de l’image est plein de lait : 牛奶 (niúnǎi).',
        en: 'He wants water, 水 (shuǐ). The glass in the picture is full of milk: 牛奶 (niúnǎi).',
        zh: '他想喝水，图片上的杯子里是牛奶。',
      },
    },
    {
      say: '太冷了，我的手都红了！',
      picture: 'cold',
      fits: true,
      meaning: {
        fr: 'Il fait trop froid, j’en ai les mains toutes rouges !',
        en: 'It’s so cold, my hands have gone red!',
      },
      why: {
        fr: '« 冷 » (lěng), froid : le visage de l’image est gelé, à côté d’un flocon de neige.',
        en: '冷 (lěng) is “cold”: the face in the picture is freezing, beside a snowflake.',
        zh: '图片上的人很冷，旁边还有一片雪花。',
      },
    },
    {
      say: '他不舒服，正在医院看病呢。',
      picture: 'see_doctor',
      fits: true,
      meaning: {
        fr: 'Il ne se sent pas bien, il est en consultation à l’hôpital.',
        en: 'He isn’t well. He’s at the hospital, seeing a doctor.',
      },
      why: {
        fr: '« 看病 » (kànbìng), c’est consulter : l’image montre un malade avec son thermomètre, et un médecin.',
        en: '看病 (kànbìng) is to see a doctor: the picture shows a patient with a thermometer, and a doctor.',
        zh: '图片上有一个病人和一位医生，他正在看病。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['左边那位是你爷爷吗？', '对，他每天都坐在门口喝喝茶、看看人。'],
      picture: 'drink_tea',
      meaning: {
        fr: 'C’est ton grand-père, à gauche ? – Oui, tous les jours, il s’assoit devant la porte, prend son thé et regarde les gens.',
        en: 'Is that your grandpa on the left? – Yes. Every day he sits at the door, drinks tea and watches people.',
      },
      why: {
        fr: 'Le grand-père, 爷爷 (yéye), prend son thé : le verbe doublé, 喝喝茶 (hēhe chá), dit que c’est sans se presser.',
        en: 'Grandpa, 爷爷 (yéye), is having his tea: the doubled verb, 喝喝茶 (hēhe chá), says that he takes his time.',
        zh: '爷爷每天坐在门口喝茶，所以选喝茶的爷爷。',
      },
    },
    {
      say: ['你看看，今天是几月几号？', '一月一号，新的一年开始了！'],
      picture: 'calendar',
      meaning: {
        fr: 'Regarde, quel jour sommes-nous ? – Le 1er janvier, une nouvelle année commence !',
        en: 'Have a look. What’s the date today? – The first of January. A new year has begun!',
      },
      why: {
        fr: 'Pour savoir la date, 几月几号 (jǐ yuè jǐ hào), on regarde le calendrier.',
        en: 'To find out the date, 几月几号 (jǐ yuè jǐ hào), one looks at a calendar.',
        zh: '想知道几月几号，要看日历。',
      },
    },
    {
      say: ['桌子上的鱼呢？我就出去了一会儿！', '你看它多高兴，正在洗手呢。'],
      picture: 'cat',
      meaning: {
        fr: 'Où est le poisson qui était sur la table ? Je ne suis sorti qu’un instant ! – Regarde comme il est content, il se lave les pattes.',
        en: 'Where’s the fish that was on the table? I only went out for a moment! – Look how happy it is. It’s washing its paws.',
      },
      why: {
        fr: '« 它 » (tā) est un animal. Celui qui mange le poisson, 鱼 (yú), puis se lave les pattes, c’est le chat.',
        en: '它 (tā) is an animal. The one that eats the fish, 鱼 (yú), and then washes its paws is the cat.',
        zh: '吃了鱼，还在“洗手”的，是小猫。',
      },
    },
    {
      say: ['你女儿会走路了吗？', '还不会，但是能自己站起来了。'],
      picture: 'baby',
      meaning: {
        fr: 'Ta fille sait marcher ? – Pas encore, mais elle arrive à se mettre debout toute seule.',
        en: 'Can your daughter walk yet? – Not yet, but she can stand up by herself.',
      },
      why: {
        fr: 'Qui apprend seulement à se mettre debout, 站起来 (zhàn qǐlái), est un bébé.',
        en: 'Somebody who is only learning to stand up, 站起来 (zhàn qǐlái), is a baby.',
        zh: '还不会走路的是很小的孩子。',
      },
    },
    {
      say: ['医生给的这个，一次吃几个？', '一个，吃完了多喝水。'],
      picture: 'medicine',
      meaning: {
        fr: 'Ce que le médecin a donné, on en prend combien à la fois ? – Un, et ensuite il faut bien boire.',
        en: 'How many of these from the doctor do I take at a time? – One, and then drink plenty of water.',
      },
      why: {
        fr: 'Ce que donne le médecin, 医生 (yīshēng), et que l’on prend avec de l’eau, ce sont des médicaments : 药 (yào).',
        en: 'What a doctor, 医生 (yīshēng), gives and one takes with water is medicine: 药 (yào).',
        zh: '医生给的、要喝水吃的，是药。',
      },
    },
    {
      say: ['他们班踢进了几个？', '三个，我们班就一个，还是我踢的。'],
      picture: 'football',
      meaning: {
        fr: 'Combien de buts a marqués leur classe ? – Trois, et la nôtre un seul ; c’est moi qui l’ai marqué.',
        en: 'How many goals did their class score? – Three, and ours just one, and I was the one who scored it.',
      },
      why: {
        fr: '« 踢进 » (tī jìn), faire entrer du pied : ils parlent d’un match de football, 足球 (zúqiú).',
        en: '踢进 (tī jìn) is to kick something in: they are talking about a football match, 足球 (zúqiú).',
        zh: '用脚“踢进”的是足球。',
      },
    },
    {
      say: ['妈，下雪了，我穿什么出去？', '这些都穿上吧，外面太冷了。'],
      picture: 'warm_clothes',
      meaning: {
        fr: 'Maman, il neige, que faut-il que je mette pour sortir ? – Mets tout ça, il fait trop froid dehors.',
        en: 'Mum, it’s snowing. What shall I wear to go out? – Put all of these on. It’s too cold outside.',
      },
      why: {
        fr: 'On demande quoi mettre quand il neige, 穿什么 (chuān shénme) : un manteau, une écharpe et des gants.',
        en: 'The question is what to wear in the snow, 穿什么 (chuān shénme): a coat, a scarf and gloves.',
        zh: '下雪天要多穿，图片上有大衣、围巾和手套。',
      },
    },
    {
      say: ['你怎么不笑了？谁让你不高兴了？', '没有人，是我的小鸟飞走了。'],
      picture: 'sad',
      meaning: {
        fr: 'Pourquoi ne ris-tu plus ? Qui t’a fait de la peine ? – Personne, c’est mon petit oiseau qui s’est envolé.',
        en: 'Why have you stopped smiling? Who made you unhappy? – Nobody. My little bird has flown away.',
      },
      why: {
        fr: '« 不高兴 » (bù gāoxìng), triste : l’oiseau s’est envolé, 飞走了 (fēi zǒu le).',
        en: '不高兴 (bù gāoxìng) is “unhappy”: the bird has flown away, 飞走了 (fēi zǒu le).',
        zh: '小鸟飞走了，他很不高兴。',
      },
    },
    {
      say: ['奶奶，这里面是什么？真好吃！', '肉和鸡蛋，你再吃几个。'],
      picture: 'dumplings',
      meaning: {
        fr: 'Grand-mère, qu’y a-t-il là-dedans ? C’est délicieux ! – De la viande et de l’œuf ; reprends-en quelques-uns.',
        en: 'Grandma, what’s inside these? They’re delicious! – Meat and egg. Have a few more.',
      },
      why: {
        fr: 'De la viande et de l’œuf à l’intérieur, 里面 (lǐmiàn), et on en mange plusieurs : ce sont des raviolis, 饺子 (jiǎozi).',
        en: 'With meat and egg inside, 里面 (lǐmiàn), and eaten by the piece: these are dumplings, 饺子 (jiǎozi).',
        zh: '里面有肉和鸡蛋，可以吃几个的，是饺子。',
      },
    },
    {
      say: ['你儿子怎么不跟小孩儿们去踢球？', '他不爱运动，一坐下就是两个小时，手机不离手。'],
      picture: 'play_games',
      meaning: {
        fr: 'Pourquoi ton fils ne va-t-il pas jouer au football avec les autres enfants ? – Il n’aime pas le sport ; une fois assis, il reste deux heures sans lâcher son téléphone.',
        en: 'Why doesn’t your son go and play football with the other children? – He doesn’t like sport. Once he sits down, it’s two hours with the phone in his hand.',
      },
      why: {
        fr: 'Le football est ce qu’il ne fait pas. « 手机不离手 » (shǒujī bù lí shǒu) : le téléphone ne quitte pas sa main.',
        en: 'Football is what he doesn’t do. 手机不离手 (shǒujī bù lí shǒu): the phone never leaves his hand.',
        zh: '他不去踢球，一直坐着玩手机。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: ['医生，这个药要吃几天？', '三天，今天是星期一，您现在就可以开始吃。', '他要吃到星期几？'],
      answer: '星期三',
      wrong: ['星期四', '星期一'],
      meaning: {
        fr: 'Docteur, pendant combien de jours faut-il prendre ce médicament ? – Trois jours ; nous sommes lundi, vous pouvez commencer tout de suite. – Jusqu’à quel jour doit-il le prendre ?',
        en: 'Doctor, for how many days do I take this medicine? – Three. It’s Monday today, and you can start right now. – Until which day does he have to take it?',
      },
      why: {
        fr: 'Trois jours, 三天 (sān tiān), à partir d’aujourd’hui lundi : lundi, mardi et mercredi.',
        en: 'Three days, 三天 (sān tiān), from today, Monday: Monday, Tuesday and Wednesday.',
        zh: '今天星期一开始吃，吃三天，就是吃到星期三。',
      },
    },
    {
      say: [
        '奶奶，您怎么五点就起床了？',
        '我晚上八点就上床了。你呢？十二点还在看电影！',
        '奶奶为什么五点就起床？',
      ],
      answer: '她睡得早',
      wrong: ['要做早饭', '要早出门'],
      meaning: {
        fr: 'Grand-mère, pourquoi êtes-vous déjà levée à cinq heures ? – Parce que je suis au lit dès huit heures. Et à minuit, qui regarde encore des films ? – Pourquoi la grand-mère se lève-t-elle dès cinq heures ?',
        en: 'Grandma, why are you up at five already? – I’m in bed by eight in the evening. And you? Still watching films at twelve! – Why does Grandma get up at five?',
      },
      why: {
        fr: '« 八点就上床了 » (bā diǎn jiù shàng chuáng le), au lit dès huit heures : « 就 » souligne que c’est tôt, et elle a assez dormi à cinq heures.',
        en: '八点就上床了 (bā diǎn jiù shàng chuáng le), in bed by eight: 就 stresses how early that is, and by five she has slept enough.',
        zh: '奶奶晚上八点就睡了，所以早上起得早。',
      },
    },
    {
      say: [
        '爸爸过生日，我们送他什么好？',
        '送个大电视吧，电视里有球的时候，他都不出门。',
        '爸爸可能有什么爱好？',
      ],
      answer: '看球',
      wrong: ['踢球', '唱歌'],
      meaning: {
        fr: 'Qu’allons-nous offrir à papa pour son anniversaire ? – Une grande télévision ; quand il y a un match à la télé, il ne met pas le nez dehors. – Quel est probablement le passe-temps du père ?',
        en: 'What shall we give Dad for his birthday? – A big television. When there’s a match on TV, he doesn’t even leave the house. – What is Dad’s hobby likely to be?',
      },
      why: {
        fr: 'Les matchs, il les regarde, 看 (kàn), sans sortir de chez lui : « 不出门 » (bù chūmén). Il ne joue donc pas.',
        en: 'He watches matches, 看 (kàn), and doesn’t leave the house: 不出门 (bù chūmén). So he isn’t the one who plays.',
        zh: '电视里有球，爸爸就不出门，所以他爱看球，不是踢球。',
      },
    },
    {
      say: [
        '小苏，你每天走路上班，不累吗？',
        '不累，路上有花也有鸟，坐车就没有这些了。',
        '小苏为什么喜欢走路？',
      ],
      answer: '觉得有意思',
      wrong: ['公司离家近', '坐车太贵了'],
      meaning: {
        fr: 'Xiao Su, tu vas au travail à pied tous les jours, ce n’est pas fatigant ? – Non ; en chemin, il y a des fleurs et des oiseaux ; en voiture, plus rien de tout ça. – Pourquoi Xiao Su aime-t-il marcher ?',
        en: 'Xiao Su, you walk to work every day. Isn’t that tiring? – No. There are flowers and birds on the way, and none of that when I go by car. – Why does Xiao Su like walking?',
      },
      why: {
        fr: 'Des fleurs, 花 (huā), et des oiseaux, 鸟 (niǎo), rendent le trajet intéressant : 有意思 (yǒu yìsi). De la distance et des prix, on ne dit rien.',
        en: 'Flowers, 花 (huā), and birds, 鸟 (niǎo), make the way interesting: 有意思 (yǒu yìsi). Nothing is said of distance or prices.',
        zh: '小苏走路的时候能看花、看鸟，觉得很有意思。',
      },
    },
    {
      say: ['外面怎么样？我想去跑一会儿。', '阴天，不冷也不热，你快去吧。', '他要去做什么？'],
      answer: '运动',
      wrong: ['买药', '休息'],
      meaning: {
        fr: 'Quel temps fait-il dehors ? Je voudrais aller courir un moment. – Couvert, ni froid ni chaud ; vas-y vite. – Que va-t-il faire ?',
        en: 'What’s it like outside? I’d like to go for a run. – Overcast, not cold and not hot. Off you go. – What is he going to do?',
      },
      why: {
        fr: 'Courir, 跑 (pǎo), c’est faire du sport : 运动 (yùndòng). « 阴天 » (yīntiān) est un ciel couvert, et non la pluie.',
        en: 'To run, 跑 (pǎo), is to do sport: 运动 (yùndòng). 阴天 (yīntiān) is an overcast day, not rain.',
        zh: '跑步是一种运动。阴天没有下雨，可以去跑。',
      },
    },
    {
      say: ['小潘，你一周游几次？', '三次，每次四十分钟。', '小潘一周游多长时间？'],
      answer: '两个小时',
      wrong: ['四十分钟', '三个小时'],
      meaning: {
        fr: 'Xiao Pan, combien de fois par semaine nages-tu ? – Trois fois, quarante minutes à chaque fois. – Combien de temps Xiao Pan nage-t-il par semaine ?',
        en: 'Xiao Pan, how many times a week do you swim? – Three times, forty minutes each time. – How long does Xiao Pan swim in a week?',
      },
      why: {
        fr: 'Trois fois, 三次 (sān cì), quarante minutes font cent vingt minutes, c’est-à-dire deux heures.',
        en: 'Three times, 三次 (sān cì), forty minutes are a hundred and twenty minutes: two hours.',
        zh: '四十分钟游三次，是一百二十分钟，就是两个小时。',
      },
    },
    {
      say: [
        '妈，小雪睡了吗？',
        '睡了，她跟爷爷玩得太累了，你们两个明天再来看她吧。',
        '小雪可能是他的什么人？',
      ],
      answer: '女儿',
      wrong: ['妻子', '奶奶'],
      meaning: {
        fr: 'Maman, Xiaoxue dort ? – Oui, elle s’est trop fatiguée à jouer avec son grand-père ; revenez la voir demain, tous les deux. – Qui est probablement Xiaoxue pour lui ?',
        en: 'Mum, is Xiaoxue asleep? – Yes. She got too tired playing with her grandpa. The two of you can come and see her again tomorrow. – Who is Xiaoxue likely to be to him?',
      },
      why: {
        fr: 'Elle est chez la mère de celui qui parle et joue avec son grand-père, 爷爷 (yéye) : c’est donc sa fille, 女儿 (nǚ’ér), gardée par les grands-parents.',
        en: 'She is at his mother’s and plays with her grandpa, 爷爷 (yéye), so she is his daughter, 女儿 (nǚ’ér), staying with her grandparents.',
        zh: '小雪在他妈妈家，跟爷爷玩，所以她是他的女儿。',
      },
    },
    {
      say: ['你怎么不下来？水不冷！', '我小时候没学过，在旁边看着你们游就可以了。', '他为什么不下水？'],
      answer: '不会游泳',
      wrong: ['觉得太冷', '身体不好'],
      meaning: {
        fr: 'Pourquoi ne viens-tu pas ? L’eau n’est pas froide ! – Je n’ai pas appris quand j’étais petit ; je vous regarde nager du bord, ça me va. – Pourquoi ne va-t-il pas dans l’eau ?',
        en: 'Why aren’t you coming in? The water isn’t cold! – I never learnt when I was little. I’m happy to watch you swim from the side. – Why doesn’t he go into the water?',
      },
      why: {
        fr: '« 小时候没学过 » (xiǎoshíhou méi xué guo) : il n’a pas appris enfant, il ne sait donc pas nager, 游泳 (yóuyǒng).',
        en: '小时候没学过 (xiǎoshíhou méi xué guo): he didn’t learn as a child, so he can’t swim, 游泳 (yóuyǒng).',
        zh: '他小时候没学过，所以不会游泳。',
      },
    },
    {
      say: ['这儿下了三天雨了，你不想回家吗？', '不想。你看，雨里的花，颜色多好看啊！', '他觉得这里怎么样？'],
      answer: '下雨也漂亮',
      wrong: ['雨下得太多', '没有家里好'],
      meaning: {
        fr: 'Il pleut ici depuis trois jours, tu n’as pas envie de rentrer ? – Non. Regarde les fleurs sous la pluie, quelles belles couleurs ! – Que pense-t-il de cet endroit ?',
        en: 'It’s been raining here for three days. Don’t you want to go home? – No. Look at the flowers in the rain. What lovely colours! – What does he think of this place?',
      },
      why: {
        fr: '« 多好看啊 » (duō hǎokàn a), que c’est beau : même sous la pluie, l’endroit lui plaît. C’est l’autre qui parle de rentrer.',
        en: '多好看啊 (duō hǎokàn a), “how lovely”: he likes the place even in the rain. It is the other who talks of going home.',
        zh: '他觉得雨里的花很好看，不想回家。',
      },
    },
    {
      say: ['今年过年你还回家吗？', '不回去了，爸爸妈妈要来北京看我。', '他今年在哪儿过年？'],
      answer: '在北京',
      wrong: ['在妈妈家', '在国外'],
      meaning: {
        fr: 'Tu rentres dans ta famille pour le Nouvel An cette année ? – Non, mes parents viennent me voir à Pékin. – Où fête-t-il le Nouvel An cette année ?',
        en: 'Are you going home for New Year this year? – No. Mum and Dad are coming to see me in Beijing. – Where is he spending New Year this year?',
      },
      why: {
        fr: 'Ce sont ses parents qui viennent à Pékin, 来北京看我 (lái Běijīng kàn wǒ). « 来 » montre que lui-même y est déjà.',
        en: 'It is his parents who are coming to Beijing, 来北京看我 (lái Běijīng kàn wǒ). 来 shows that he is there already.',
        zh: '他不回家，爸爸妈妈来北京，所以在北京过年。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '医生，我每天跑一个多小时，现在一跑，这儿就疼。',
        '您跑得太多了，这两周就走路吧。',
        '那我可以游泳吗？',
        '可以，游泳对身体很好。',
        '他这两周不能做什么？',
      ],
      answer: '跑步',
      wrong: ['走路', '游泳'],
      meaning: {
        fr: 'Docteur, je cours plus d’une heure par jour, et maintenant, dès que je cours, j’ai mal ici. – Vous courez trop ; ces deux prochaines semaines, contentez-vous de marcher. – Et nager, je peux ? – Oui, c’est très bon pour la santé. – Que ne peut-il pas faire pendant ces deux semaines ?',
        en: 'Doctor, I run for more than an hour every day, and now it hurts here as soon as I run. – You run too much. For the next two weeks, just walk. – Can I swim, then? – Yes, swimming is very good for you. – What can’t he do in these two weeks?',
      },
      why: {
        fr: 'Le médecin trouve qu’il court trop, 跑得太多 (pǎo de tài duō). Marcher et nager, il le lui permet.',
        en: 'The doctor thinks that he runs too much, 跑得太多 (pǎo de tài duō). Walking and swimming are allowed.',
        zh: '医生说他跑得太多了，可以走路，也可以游泳。',
      },
    },
    {
      say: [
        '奶奶，这个小孩儿是谁？',
        '是你爸爸，那年他三岁。',
        '他旁边的女孩儿呢？真漂亮！',
        '那就是你妈妈，那时候她家就在我们楼上。',
        '爸爸和妈妈是什么时候认识的？',
      ],
      answer: '很小的时候',
      wrong: ['上高中的时候', '上大学的时候'],
      meaning: {
        fr: 'Grand-mère, qui est ce petit enfant ? – C’est ton père, il avait trois ans cette année-là. – Et la petite fille à côté de lui ? Comme elle est jolie ! – C’est ta mère, justement ; sa famille habitait juste au-dessus de chez nous. – Quand les parents se sont-ils connus ?',
        en: 'Grandma, who’s this little child? – That’s your dad. He was three that year. – And the girl beside him? She’s so pretty! – That’s your mum. Her family lived right above us. – When did Dad and Mum get to know each other?',
      },
      why: {
        fr: 'Sur l’ancienne photo, le père a trois ans, 三岁 (sān suì), et la mère est déjà à côté de lui.',
        en: 'In the old photo the father is three, 三岁 (sān suì), and the mother is already beside him.',
        zh: '爸爸三岁的时候，妈妈就在他旁边，所以很小就认识了。',
      },
    },
    {
      say: [
        '你的狗叫什么名字？',
        '它叫“等一下”。',
        '真有意思！为什么叫这个名字？',
        '我出门的时候，它每次都想跟着。我说：“等一下！”它听多了，就觉得我在叫它。',
        '小狗为什么叫“等一下”？',
      ],
      answer: '他经常这样说',
      wrong: ['它跑得非常慢', '它最喜欢等人'],
      meaning: {
        fr: 'Comment s’appelle ton chien ? – Il s’appelle « Attends ». – C’est drôle ! Pourquoi ce nom ? – Chaque fois que je sors, il veut me suivre. Je dis : « Attends ! » À force de l’entendre, il croit que je l’appelle. – Pourquoi le chien s’appelle-t-il « Attends » ?',
        en: 'What’s your dog called? – It’s called “Wait”. – That’s funny! Why that name? – When I go out, it always wants to come along. I say, “Wait!” It has heard that so often that it thinks I’m calling it. – Why is the dog called “Wait”?',
      },
      why: {
        fr: 'Il dit « 等一下 » (děng yíxià) à chaque sortie, 每次 (měi cì) ; le chien a pris ces mots pour son nom.',
        en: 'He says 等一下 (děng yíxià) each time he goes out, 每次 (měi cì); the dog took the words for its name.',
        zh: '他每次出门都说“等一下”，小狗觉得那就是它的名字。',
      },
    },
    {
      say: [
        '明天我们去踢球吧！',
        '明天有雨，去游泳怎么样？',
        '我不会游。打篮球吧，在楼里打，下雨也没关系。',
        '好，那下午三点见。',
        '他们明天要做什么？',
      ],
      answer: '打篮球',
      wrong: ['踢足球', '去游泳'],
      meaning: {
        fr: 'Allons jouer au football demain ! – Il va pleuvoir demain ; et si on allait nager ? – Je ne sais pas nager. Jouons plutôt au basket ; c’est à l’intérieur, la pluie n’y changera rien. – D’accord, alors à trois heures de l’après-midi. – Que vont-ils faire demain ?',
        en: 'Let’s go and play football tomorrow! – It’s going to rain tomorrow. How about swimming? – I can’t swim. Let’s play basketball. We’ll be indoors, so rain won’t matter. – All right, see you at three in the afternoon, then. – What are they going to do tomorrow?',
      },
      why: {
        fr: 'La pluie écarte le football, et l’un ne sait pas nager, 不会游 (bú huì yóu). C’est le basket, 篮球 (lánqiú), que l’autre accepte.',
        en: 'Rain rules out football, and one of them can’t swim, 不会游 (bú huì yóu). Basketball, 篮球 (lánqiú), is what the other agrees to.',
        zh: '下雨不能踢球，他又不会游泳，最后说好去打篮球。',
      },
    },
    {
      say: [
        '今天是你的生日，晚上去饭馆吗？',
        '在家吃吧，有几个外国朋友要来。',
        '他们喜欢吃什么？',
        '他们说想学做饺子。',
        '那我们多准备一点儿肉和菜。',
        '他们晚上为什么在家吃？',
      ],
      answer: '有朋友要来',
      wrong: ['饭馆太贵了', '饺子做好了'],
      meaning: {
        fr: 'C’est ton anniversaire aujourd’hui ; nous allons au restaurant ce soir ? – Mangeons à la maison, quelques amis étrangers viennent. – Qu’aiment-ils manger ? – Ils disent qu’ils veulent apprendre à faire des raviolis. – Alors préparons davantage de viande et de légumes. – Pourquoi mangent-ils à la maison ce soir ?',
        en: 'It’s your birthday today. Shall we go to a restaurant this evening? – Let’s eat at home. A few foreign friends are coming. – What do they like to eat? – They said they’d like to learn to make dumplings. – Then let’s get some more meat and vegetables ready. – Why are they eating at home this evening?',
      },
      why: {
        fr: 'Des amis étrangers viennent, 外国朋友要来 (wàiguó péngyou yào lái). Les raviolis restent à faire, avec eux.',
        en: 'Foreign friends are coming, 外国朋友要来 (wàiguó péngyou yào lái). The dumplings are still to be made, with them.',
        zh: '外国朋友要来家里学做饺子，饺子还没做呢。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '她觉得坐公交车太慢，每天都这样去公司。',
      picture: 'ride_bicycle',
      meaning: {
        fr: 'Elle trouve le bus trop lent, et va tous les jours au bureau de cette façon.',
        en: 'She finds the bus too slow, and goes to work like this every day.',
      },
      why: {
        fr: '« 这样去 » (zhèyàng qù), y aller ainsi : à vélo, comme la femme de l’image. Le bus est justement ce qu’elle ne prend pas.',
        en: '这样去 (zhèyàng qù) is “to go like this”: by bicycle, like the woman in the picture. The bus is just what she doesn’t take.',
        zh: '她不坐公交车，图片里只有骑自行车是去公司的办法。',
      },
    },
    {
      read: '他的头很热，今天不能去上班了。',
      picture: 'ill',
      meaning: {
        fr: 'Il a le front brûlant, il ne peut pas aller travailler aujourd’hui.',
        en: 'His head is very hot. He can’t go to work today.',
      },
      why: {
        fr: 'Une tête chaude, 头很热 (tóu hěn rè), c’est de la fièvre : le visage au thermomètre.',
        en: 'A hot head, 头很热 (tóu hěn rè), is a fever: the face with the thermometer.',
        zh: '头很热是生病了，图片上的人在量体温。',
      },
    },
    {
      read: '它们两个从小就在一起，睡觉也要在一起。',
      picture: 'two_cats',
      meaning: {
        fr: 'Tous les deux vivent ensemble depuis tout petits, et ils veulent même dormir ensemble.',
        en: 'The two of them have been together since they were little, and even want to sleep together.',
      },
      why: {
        fr: '« 它们 » (tāmen), avec ce caractère, se dit d’animaux, et ils sont deux : les chats.',
        en: '它们 (tāmen), with this character, is said of animals, and there are two of them: the cats.',
        zh: '“它们”说的是动物，两个在一起的是两只猫。',
      },
    },
    {
      read: '左边是爸爸，右边是妈妈，你看我那时候多小！',
      picture: 'family',
      meaning: {
        fr: 'À gauche, c’est papa, et à droite, maman ; regarde comme j’étais petit !',
        en: 'That’s Dad on the left and Mum on the right. Look how little I was then!',
      },
      why: {
        fr: 'Le père à gauche, 左边 (zuǒbian), la mère à droite, 右边 (yòubian), et l’enfant entre les deux.',
        en: 'The father is on the left, 左边 (zuǒbian), the mother on the right, 右边 (yòubian), and the child between them.',
        zh: '图片上左边是爸爸，右边是妈妈，孩子在中间。',
      },
    },
    {
      read: '外面多好啊，别在家里坐着了！',
      picture: 'sun',
      meaning: {
        fr: 'Il fait si bon dehors, ne reste pas assis à la maison !',
        en: 'It’s so nice outside. Don’t sit around at home!',
      },
      why: {
        fr: 'Dehors, 外面 (wàimiàn), il fait si beau que l’on veut sortir : c’est le soleil.',
        en: 'Outside, 外面 (wàimiàn), it is so nice that one wants to be there: the sun is shining.',
        zh: '外面天气好，有太阳，所以要出去。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '____我跑得很慢，但是我每天都跑。',
      answer: '虽然',
      meaning: {
        fr: 'Je cours lentement, mais je cours tous les jours.',
        en: 'Although I run slowly, I run every day.',
      },
      why: {
        fr: '« 虽然……但是…… » (suīrán… dànshì…) : on reconnaît un défaut, puis on dit ce qui compte davantage.',
        en: '虽然……但是…… (suīrán… dànshì…), “although”: one admits a weakness, then says what counts more.',
        zh: '后边有“但是”，前边用“虽然”。',
      },
    },
    {
      read: '你走了这么多路，坐下休息____吧。',
      answer: '一会儿',
      meaning: {
        fr: 'Tu as tant marché, assieds-toi et repose-toi un moment.',
        en: 'You’ve walked such a long way. Sit down and rest for a while.',
      },
      why: {
        fr: '« 一会儿 » (yíhuìr), un moment, dit combien de temps, et vient donc après le verbe : 休息一会儿 (xiūxi yíhuìr).',
        en: '一会儿 (yíhuìr), “for a while”, says how long, so it follows the verb: 休息一会儿 (xiūxi yíhuìr).',
        zh: '“一会儿”说时间不长，放在“休息”后边。',
      },
    },
    {
      read: '药还没吃呢，你____忘了。',
      answer: '别',
      meaning: {
        fr: 'Tu n’as pas encore pris ton médicament, n’oublie pas.',
        en: 'You haven’t taken your medicine yet. Don’t forget.',
      },
      why: {
        fr: '« 别 » (bié) devant un verbe demande de ne pas faire quelque chose : 别忘了 (bié wàng le), n’oublie pas.',
        en: '别 (bié) before a verb tells somebody not to do something: 别忘了 (bié wàng le), “don’t forget”.',
        zh: '让人不要忘，就说“别忘了”。',
      },
    },
    {
      read: '今天我的头有点儿不____，想早一点儿睡觉。',
      answer: '舒服',
      meaning: {
        fr: 'J’ai un peu mal à la tête aujourd’hui, je voudrais me coucher un peu plus tôt.',
        en: 'My head doesn’t feel too good today. I’d like to go to bed a bit earlier.',
      },
      why: {
        fr: '« 不舒服 » (bù shūfu) se dit de ce qui fait mal ou n’est pas dans son état normal.',
        en: '不舒服 (bù shūfu) is said of what hurts or doesn’t feel right.',
        zh: '头疼或者不太好，可以说“头不舒服”。',
      },
    },
    {
      read: '妹妹穿着妈妈的裤子，太____了，都到地上了！',
      answer: '长',
      meaning: {
        fr: 'Ma petite sœur a mis le pantalon de maman ; il est si long qu’il traîne par terre !',
        en: 'My little sister is wearing Mum’s trousers. They’re so long that they reach the floor!',
      },
      why: {
        fr: 'Un pantalon qui touche le sol, 地上 (dì shang), est trop long : 长 (cháng).',
        en: 'Trousers that touch the floor, 地上 (dì shang), are too long: 长 (cháng).',
        zh: '裤子到地上了，说明太长了。',
      },
    },
  ],
  sentence_paraphrase_true_false: [
    {
      read: '医生说没事，多喝水、多休息，过两天就好了。',
      claim: '他的病没什么大问题。',
      fits: true,
      meaning: {
        fr: 'Le médecin dit que ce n’est rien : bien boire, bien se reposer, et dans deux jours ce sera fini. – Sa maladie n’a rien de sérieux.',
        en: 'The doctor says that it’s nothing: drink plenty, rest a lot, and it’ll be gone in two days. – His illness is nothing serious.',
      },
      why: {
        fr: '« 没事 » (méishì), rien de grave : deux jours, et il ira mieux, 过两天就好了 (guò liǎng tiān jiù hǎo le).',
        en: '没事 (méishì), nothing serious: in two days he will be fine, 过两天就好了 (guò liǎng tiān jiù hǎo le).',
        zh: '“没事”“过两天就好了”，说明病得不重。',
      },
    },
    {
      read: '前几年我都在国外过生日，今年能跟家人一起过了。',
      claim: '他每年都跟家人一起过生日。',
      fits: false,
      meaning: {
        fr: 'Ces dernières années, j’étais à l’étranger pour mon anniversaire ; cette année, je peux le fêter avec ma famille. – Il fête son anniversaire avec sa famille tous les ans.',
        en: 'For the last few years I was abroad on my birthday. This year I can celebrate with my family. – He celebrates his birthday with his family every year.',
      },
      why: {
        fr: 'Les années précédentes, 前几年 (qián jǐ nián), il était à l’étranger ; ce n’est donc pas tous les ans, 每年 (měi nián).',
        en: 'In the years before, 前几年 (qián jǐ nián), he was abroad, so it isn’t every year, 每年 (měi nián).',
        zh: '前几年他在国外过生日，所以不是每年都跟家人一起。',
      },
    },
    {
      read: '雨下得太大了，我们没踢完球就都回来了。',
      claim: '他们踢球的时候下雨了。',
      fits: true,
      meaning: {
        fr: 'Il pleuvait trop fort, nous sommes tous rentrés sans finir notre match de football. – Il s’est mis à pleuvoir pendant qu’ils jouaient au football.',
        en: 'It was raining too hard, so we all came back without finishing our football match. – It rained while they were playing football.',
      },
      why: {
        fr: '« 没踢完 » (méi tī wán), sans avoir fini de jouer : la pluie les a surpris pendant le match.',
        en: '没踢完 (méi tī wán), “without finishing the match”: the rain caught them while they were playing.',
        zh: '球还没踢完就下大雨了，所以他们回来了。',
      },
    },
    {
      read: '我的手表慢十分钟，现在不是八点，是八点十分。',
      claim: '现在他的手表是八点十分。',
      fits: false,
      meaning: {
        fr: 'Ma montre retarde de dix minutes ; il n’est pas huit heures, mais huit heures dix. – Sa montre indique en ce moment huit heures dix.',
        en: 'My watch is ten minutes slow. It isn’t eight now, it’s ten past eight. – His watch says ten past eight now.',
      },
      why: {
        fr: 'La montre retarde, 慢 (màn) : elle indique huit heures, alors qu’il est déjà 8 h 10.',
        en: 'The watch is slow, 慢 (màn): it says eight, when it is already ten past.',
        zh: '手表慢十分钟，表上是八点，真的时间是八点十分。',
      },
    },
    {
      read: '爷爷病了一周，今天已经能下床走走了。',
      claim: '爷爷今天还不能走路。',
      fits: false,
      meaning: {
        fr: 'Grand-père a été malade une semaine, et aujourd’hui il arrive déjà à se lever et à marcher un peu. – Grand-père ne peut pas encore marcher aujourd’hui.',
        en: 'Grandpa was ill for a week, and today he can already get out of bed and walk a little. – Grandpa still can’t walk today.',
      },
      why: {
        fr: '« 能下床走走 » (néng xià chuáng zǒuzou) : il peut quitter son lit et faire quelques pas.',
        en: '能下床走走 (néng xià chuáng zǒuzou): he can leave his bed and take a few steps.',
        zh: '他今天已经能下床走走，就是能走路了。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '妈，我的手洗完了！',
      answer: '好，坐下吃饭吧。',
      meaning: {
        fr: 'Maman, j’ai fini de me laver les mains ! – Bien, assieds-toi et mange.',
        en: 'Mum, I’ve finished washing my hands! – Good. Sit down and eat.',
      },
      why: {
        fr: 'On se lave les mains, 洗手 (xǐ shǒu), avant de manger : le repas peut commencer.',
        en: 'One washes one’s hands, 洗手 (xǐ shǒu), before eating: the meal can begin.',
        zh: '吃饭前要洗手，手洗完了就可以吃饭。',
      },
    },
    {
      read: '外面怎么这么冷？',
      answer: '昨天晚上下雪了，你没看见？',
      meaning: {
        fr: 'Pourquoi fait-il si froid dehors ? – Il a neigé hier soir, tu n’as pas vu ?',
        en: 'Why is it so cold outside? – It snowed last night. Didn’t you see?',
      },
      why: {
        fr: 'Le froid, 冷 (lěng), s’explique par la neige de la veille : 下雪了 (xià xuě le).',
        en: 'The cold, 冷 (lěng), comes from last night’s snow: 下雪了 (xià xuě le).',
        zh: '昨天晚上下了雪，所以今天冷。',
      },
    },
    {
      read: '你跟谁学的游泳？',
      answer: '我丈夫，他就是教这个的。',
      meaning: {
        fr: 'Avec qui as-tu appris à nager ? – Avec mon mari, c’est justement ce qu’il enseigne.',
        en: 'Who taught you to swim? – My husband. That’s just what he teaches.',
      },
      why: {
        fr: '« 跟谁 » (gēn shéi) demande avec qui : avec son mari, qui enseigne, 教 (jiāo), la natation.',
        en: '跟谁 (gēn shéi) asks “from whom”: from her husband, who teaches, 教 (jiāo), swimming.',
        zh: '“跟谁学”问人：她丈夫就是教游泳的。',
      },
    },
    {
      read: '生日快乐！',
      answer: '谢谢，你还记得啊！',
      meaning: {
        fr: 'Joyeux anniversaire ! – Merci, tu t’en es souvenu !',
        en: 'Happy birthday! – Thank you. You remembered!',
      },
      why: {
        fr: 'À de bons vœux, on répond merci, 谢谢 (xièxie) ; « 还记得 » (hái jìde) : l’autre n’a pas oublié la date.',
        en: 'Good wishes are met with thanks, 谢谢 (xièxie); 还记得 (hái jìde): the other hasn’t forgotten the date.',
        zh: '别人说“生日快乐”，要说“谢谢”。',
      },
    },
    {
      read: '你有什么爱好？',
      answer: '有时候画画儿，有时候唱歌。',
      meaning: {
        fr: 'Quels sont tes loisirs ? – Parfois je dessine, parfois je chante.',
        en: 'What are your hobbies? – Sometimes I draw, sometimes I sing.',
      },
      why: {
        fr: '« 爱好 » (àihào) est ce que l’on fait pour le plaisir : dessiner et chanter.',
        en: '爱好 (àihào) is what one does for pleasure: drawing and singing.',
        zh: '画画儿和唱歌都是爱好。',
      },
    },
    {
      read: '你们家谁个子最高？',
      answer: '我妈妈，她打过十年篮球。',
      meaning: {
        fr: 'Qui est le plus grand de ta famille ? – Ma mère ; elle a joué au basket pendant dix ans.',
        en: 'Who’s the tallest in your family? – My mum. She played basketball for ten years.',
      },
      why: {
        fr: '« 谁 » (shéi) demande qui : la mère. Que les joueuses de basket, 篮球 (lánqiú), soient grandes n’étonne personne.',
        en: '谁 (shéi) asks who: the mother. That people who play basketball, 篮球 (lánqiú), are tall is no surprise.',
        zh: '“谁”问人，妈妈打过篮球，个子最高。',
      },
    },
    {
      read: '过年的时候，你们家有多少人？',
      answer: '二十多口，要坐三个大桌子。',
      meaning: {
        fr: 'Combien êtes-vous dans ta famille pour le Nouvel An ? – Plus de vingt, il faut trois grandes tables.',
        en: 'How many of you are there at home for New Year? – More than twenty. We need three big tables.',
      },
      why: {
        fr: '« 口 » (kǒu) compte les membres d’une famille : 二十多口 (èrshí duō kǒu), plus de vingt.',
        en: '口 (kǒu) counts the members of a family: 二十多口 (èrshí duō kǒu), more than twenty.',
        zh: '说家里有多少人，量词用“口”。',
      },
    },
    {
      read: '那些绿色的是什么？',
      answer: '是茶，爷爷今天早上拿回来的。',
      meaning: {
        fr: 'Qu’est-ce que c’est, ces choses vertes ? – C’est du thé, grand-père l’a rapporté ce matin.',
        en: 'What are those green things? – It’s tea. Grandpa brought it back this morning.',
      },
      why: {
        fr: '« 是什么 » (shì shénme) demande ce que c’est ; la réponse reprend « 是 » : du thé, 茶 (chá).',
        en: '是什么 (shì shénme) asks what something is; the reply takes up 是: tea, 茶 (chá).',
        zh: '“是什么”问东西，那些绿色的是茶。',
      },
    },
    {
      read: '奶奶的眼睛怎么了？',
      answer: '没事，看手机看得太累了。',
      meaning: {
        fr: 'Qu’a grand-mère aux yeux ? – Rien de grave, elle se les est fatigués à regarder son téléphone.',
        en: 'What’s wrong with Grandma’s eyes? – Nothing much. They’re tired from looking at her phone.',
      },
      why: {
        fr: '« 怎么了 » (zěnme le) s’inquiète, « 没事 » (méishì) rassure : trop regarder son téléphone fatigue les yeux.',
        en: '怎么了 (zěnme le) is worried, 没事 (méishì) reassures: too much looking at a phone makes eyes tired.',
        zh: '看手机时间太长，眼睛会累。',
      },
    },
    {
      read: '天晴了，我们去外面走走吧。',
      answer: '等一下，我再穿件衣服。',
      meaning: {
        fr: 'Il fait beau maintenant, allons faire un tour dehors. – Attends, j’enfile encore quelque chose.',
        en: 'It’s cleared up. Let’s go for a walk outside. – Wait a moment, I’ll put another layer on.',
      },
      why: {
        fr: 'Avant de sortir, on s’habille : 穿件衣服 (chuān jiàn yīfu). « 再 » dit qu’il en met un de plus.',
        en: 'Before going out, one gets dressed: 穿件衣服 (chuān jiàn yīfu). 再 says that it is one more layer.',
        zh: '要出门了，他想再穿一件衣服。',
      },
    },
  ],
} satisfies Hsk2Paper;

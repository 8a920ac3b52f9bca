/*
 * Supplies a larger Chinese quiz of sixty exercises as one constant object: thirty-five are
 * listened to and twenty-five are read. Data is grouped by section key, and the key decides an
 * exercise's shape: a flag to judge, a picture to find, a text answer to pick, a gap to fill or a
 * reply to match. Every exercise also carries a French and English translation and an explanation
 * in French, English and Chinese. Where the stimulus has several turns, or a claim or reply goes
 * with it, the translation joins the parts with a spaced dash in the same order, so both must be
 * edited together.
 */
import type { Hsk2Paper } from '../paper-format';

/**
 * Picture-choice, cloze and matching items carry only their correct value, with no distractors,
 * and within each of those sections the values are all different; a duplicate would give two items
 * the same key. Spoken text choices do list two wrong answers, and their last say string is the
 * question. Several need arithmetic: 800 yuan less 100 is 七百块, age 19 plus 3 is 二十二岁, and leaving
 * at 7:30 with an hour's ride gives 八点半, while the distractors 八点四十 and 九点 are times heard in the
 * dialogue. In sentence_paraphrase_true_false, fits judges claim against read, not against a
 * picture.
 */
export default {
  audio_true_false_with_image: [
    {
      say: '洗手间在二楼，从这儿上去就到了。',
      picture: 'toilets',
      fits: true,
      meaning: {
        fr: 'Les toilettes sont au premier étage ; il suffit de monter par ici.',
        en: 'The toilets are on the first floor; just go up here.',
      },
      why: {
        fr: '« 洗手间 » (xǐshǒujiān), « la pièce où l’on se lave les mains », ce sont les toilettes ; l’image en montre le panneau.',
        en: '洗手间 (xǐshǒujiān), “the room for washing hands”, is the toilet; the picture shows its sign.',
        zh: '“洗手间”就是厕所，图片上是洗手间的标志。',
      },
    },
    {
      say: '你看，那只小鸟飞得真高！',
      picture: 'plane',
      fits: false,
      meaning: {
        fr: 'Regarde comme ce petit oiseau vole haut !',
        en: 'Look how high that little bird is flying!',
      },
      why: {
        fr: '« 小鸟 » (xiǎo niǎo) est un petit oiseau. L’image montre un avion, qui vole (飞, fēi) aussi : 飞机 (fēijī), la « machine volante ».',
        en: '小鸟 (xiǎo niǎo) is a little bird. The picture shows a plane, which flies (飞, fēi) too: 飞机 (fēijī), the “flying machine”.',
        zh: '小鸟和飞机都会飞，句子说的是小鸟，图片上是飞机。',
      },
    },
    {
      say: '门口站着一位女士，是来找你的。',
      picture: 'man_at_door',
      fits: false,
      meaning: {
        fr: 'Il y a une dame à la porte ; elle vient te voir.',
        en: 'There’s a lady at the door; she’s come to see you.',
      },
      why: {
        fr: '« 女士 » (nǚshì) est une dame ; sur l’image, c’est un homme qui se tient à la porte. « 着 » (zhe) après « 站 » (zhàn), être debout, dit que cela dure.',
        en: '女士 (nǚshì) is a lady; in the picture a man is standing at the door. 着 (zhe) after 站 (zhàn), “to stand”, says that this goes on.',
        zh: '“女士”是女的，图片上站在门口的是一个男人。',
      },
    },
    {
      say: '来，吃药吧，水已经不热了。',
      picture: 'medicine',
      fits: true,
      meaning: {
        fr: 'Tiens, prends ton médicament ; l’eau n’est plus chaude.',
        en: 'Come on, take your medicine. The water isn’t hot any more.',
      },
      why: {
        fr: '« 吃药 » (chī yào), « manger un médicament », c’est le prendre. L’eau, 水 (shuǐ), qui l’accompagne est aussi sur l’image.',
        en: '吃药 (chī yào), “to eat medicine”, is to take it. The water, 水 (shuǐ), that goes with it is in the picture too.',
        zh: '图片上有药和一杯水，正好可以吃药。',
      },
    },
    {
      say: '我在车站等了半个小时，公交车还没来。',
      picture: 'wait_for_bus',
      fits: true,
      meaning: {
        fr: 'J’attends à l’arrêt depuis une demi-heure, et le bus n’est toujours pas là.',
        en: 'I’ve been waiting at the stop for half an hour, and the bus still hasn’t come.',
      },
      why: {
        fr: '« 等 » (děng), c’est attendre, et la durée vient après le verbe : 等了半个小时 (děng le bàn ge xiǎoshí), avoir attendu une demi-heure.',
        en: '等 (děng) is “to wait”, and how long comes after the verb: 等了半个小时 (děng le bàn ge xiǎoshí), “waited for half an hour”.',
        zh: '图片上的人站在公交车站旁边等车。等了多长时间，放在“等”的后边说。',
      },
    },
    {
      say: '妹妹正在跟老师学跳舞。',
      picture: 'sing',
      fits: false,
      meaning: {
        fr: 'Ma petite sœur apprend à danser avec un professeur.',
        en: 'My younger sister is learning to dance with a teacher.',
      },
      why: {
        fr: '« 跳舞 » (tiàowǔ), c’est danser. La femme de l’image chante : 唱歌 (chàng gē).',
        en: '跳舞 (tiàowǔ) is “to dance”. The woman in the picture is singing: 唱歌 (chàng gē).',
        zh: '图片上的人拿着话筒唱歌，没有跳舞。',
      },
    },
    {
      say: '那条裤子的颜色很好看，我想再买一条。',
      picture: 'trousers',
      fits: true,
      meaning: {
        fr: 'La couleur de ce pantalon est très belle ; je voudrais en acheter un autre.',
        en: 'Those trousers are a lovely colour; I’d like to buy another pair.',
      },
      why: {
        fr: '« 裤子 » (kùzi), c’est un pantalon. On le compte avec « 条 » (tiáo), comme d’autres choses longues : les routes, les poissons.',
        en: '裤子 (kùzi) means trousers. They are counted with 条 (tiáo), like other long things: roads, fish.',
        zh: '图片上是一条裤子。说衣服用“件”，说裤子用“条”。',
      },
    },
    {
      say: '从我家坐地铁去公司要二十分钟。',
      picture: 'driver',
      fits: false,
      meaning: {
        fr: 'De chez moi au bureau, il faut vingt minutes en métro.',
        en: 'It takes twenty minutes to get from my home to the office by underground.',
      },
      why: {
        fr: '« 坐地铁 » (zuò dìtiě), c’est prendre le métro, le « chemin de fer souterrain ». L’image montre un homme et sa voiture : 开车 (kāichē), conduire.',
        en: '坐地铁 (zuò dìtiě) is to take the underground, the “railway in the ground”. The picture shows a man and his car: 开车 (kāichē), “to drive”.',
        zh: '句子说的是坐地铁，图片上的人开车。',
      },
    },
    {
      say: '今天奶奶过生日，我们都回来看她。',
      picture: 'birthday',
      fits: true,
      meaning: {
        fr: 'C’est l’anniversaire de grand-mère aujourd’hui ; nous sommes tous revenus la voir.',
        en: 'It’s Grandma’s birthday today, and we’ve all come back to see her.',
      },
      why: {
        fr: '« 过生日 » (guò shēngrì), c’est fêter un anniversaire. « 过 », passer, se dit aussi pour les fêtes : 过年 (guònián), fêter le Nouvel An.',
        en: '过生日 (guò shēngrì) is to celebrate a birthday. 过, “to pass”, is used for festivals too: 过年 (guònián), to celebrate New Year.',
        zh: '过生日的时候，很多人吃生日蛋糕。',
      },
    },
    {
      say: '累了吧？坐下来喝杯红茶。',
      picture: 'milk',
      fits: false,
      meaning: {
        fr: 'Fatigué ? Assieds-toi et prends un thé noir.',
        en: 'Tired? Sit down and have a cup of black tea.',
      },
      why: {
        fr: 'Le thé noir s’appelle en chinois « thé rouge » : 红茶 (hóngchá). L’image montre du lait : 牛奶 (niúnǎi).',
        en: 'Black tea is called “red tea” in Chinese: 红茶 (hóngchá). The picture shows milk: 牛奶 (niúnǎi).',
        zh: '句子说的是“红茶”，图片上是牛奶。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['我去买喝的，你要咖啡还是奶茶？', '奶茶吧，我晚上不喝咖啡。'],
      picture: 'milk_tea',
      meaning: {
        fr: 'Je vais chercher à boire ; tu veux un café ou un thé au lait ? – Un thé au lait ; le soir, je ne bois pas de café.',
        en: 'I’m getting drinks. Do you want coffee or milk tea? – Milk tea, please. I don’t drink coffee in the evening.',
      },
      why: {
        fr: '« 还是 » (háishi) donne le choix dans une question. La réponse écarte le café, 咖啡 (kāfēi), et choisit le thé au lait, 奶茶 (nǎichá).',
        en: '还是 (háishi) is the “or” of a question. The reply turns down coffee, 咖啡 (kāfēi), and chooses milk tea, 奶茶 (nǎichá).',
        zh: '“咖啡还是奶茶”是让人选一个，回答选了奶茶。',
      },
    },
    {
      say: ['喂，你到机场了吗？', '快了，我在出租车上呢。'],
      picture: 'taxi',
      meaning: {
        fr: 'Allô, tu es arrivé à l’aéroport ? – Presque, je suis dans un taxi.',
        en: 'Hello, have you got to the airport? – Nearly. I’m in a taxi.',
      },
      why: {
        fr: '« 快了 » (kuài le), « bientôt » : pas encore à l’aéroport, mais dans un taxi, 出租车 (chūzūchē).',
        en: '快了 (kuài le), “soon”: not at the airport yet, but in a taxi, 出租车 (chūzūchē).',
        zh: '“快了”的意思是还没到机场，现在在出租车上。',
      },
    },
    {
      say: ['您哪儿不舒服？', '我头疼，昨天晚上也没睡好。'],
      picture: 'see_doctor',
      meaning: {
        fr: 'Où avez-vous mal ? – J’ai mal à la tête, et j’ai mal dormi cette nuit.',
        en: 'What’s the trouble? – I have a headache, and I didn’t sleep well last night either.',
      },
      why: {
        fr: '« 您哪儿不舒服？ » (nín nǎr bù shūfu) demande où l’on a mal : c’est la première question du médecin. « 头疼 » (tóuténg) : mal à la tête.',
        en: '您哪儿不舒服？ (nín nǎr bù shūfu), “what is the trouble?”, is a doctor’s first question. 头疼 (tóuténg) is a headache.',
        zh: '看病的时候，医生常常先问“您哪儿不舒服？”。',
      },
    },
    {
      say: ['都十点了，弟弟怎么还没起床？', '他昨天太累了，让他再睡一会儿吧。'],
      picture: 'sleep',
      meaning: {
        fr: 'Il est déjà dix heures ; pourquoi mon petit frère n’est-il pas encore levé ? – Il était trop fatigué hier, laisse-le dormir encore un peu.',
        en: 'It’s ten o’clock already. Why isn’t my younger brother up yet? – He was too tired yesterday. Let him sleep a little longer.',
      },
      why: {
        fr: '« 还没起床 » (hái méi qǐchuáng), pas encore levé : il dort. « 都十点了 » (dōu shí diǎn le) souligne qu’il est déjà dix heures.',
        en: '还没起床 (hái méi qǐchuáng), “not up yet”: he is asleep. 都十点了 (dōu shí diǎn le) stresses that it is ten o’clock already.',
        zh: '弟弟还没起床，正在睡觉。“都十点了”是说时间已经很晚了。',
      },
    },
    {
      say: ['这花真漂亮！是你丈夫送的吗？', '不是，是我自己买的。'],
      picture: 'flower',
      meaning: {
        fr: 'Cette fleur est vraiment belle ! C’est ton mari qui te l’a offerte ? – Non, je l’ai achetée moi-même.',
        en: 'What a beautiful flower! Did your husband give it to you? – No, I bought it myself.',
      },
      why: {
        fr: 'Il s’agit d’une fleur, 花 (huā). « 是……的 » (shì… de) met en avant un détail d’un fait passé, ici qui l’a achetée : 我自己 (wǒ zìjǐ), moi-même.',
        en: 'They are talking about a flower, 花 (huā). 是……的 (shì… de) brings out one detail of something past, here who bought it: 我自己 (wǒ zìjǐ), “I myself”.',
        zh: '他们说的是花。“是……的”告诉别人花是谁买的。',
      },
    },
    {
      say: ['您好，请问还有房间吗？', '有，您几位？要住几天？'],
      picture: 'hotel',
      meaning: {
        fr: 'Bonjour, avez-vous encore une chambre ? – Oui. Combien êtes-vous, et pour combien de jours ?',
        en: 'Hello, do you still have a room? – Yes. How many of you are there, and how many days are you staying?',
      },
      why: {
        fr: 'On demande une chambre, 房间 (fángjiān), et pour combien de jours : la scène est à l’hôtel, 酒店 (jiǔdiàn). « 位 » (wèi) compte les personnes avec politesse.',
        en: 'Somebody asks for a room, 房间 (fángjiān), and is asked for how many days: this is a hotel, 酒店 (jiǔdiàn). 位 (wèi) is the polite way to count people.',
        zh: '要房间、住几天，都是在酒店说的话。',
      },
    },
    {
      say: ['这条鱼做得真好吃，你也吃一点儿吧。', '谢谢，我从小就不吃鱼。'],
      picture: 'fish',
      meaning: {
        fr: 'Ce poisson est vraiment délicieux, prends-en un peu aussi. – Merci, je ne mange pas de poisson depuis que je suis petit.',
        en: 'This fish is really delicious. Have a little too. – Thanks, but I haven’t eaten fish since I was little.',
      },
      why: {
        fr: 'Il est question de poisson, 鱼 (yú). « 从小 » (cóngxiǎo) veut dire « depuis l’enfance ».',
        en: 'They are talking about fish, 鱼 (yú). 从小 (cóngxiǎo) means “since childhood”.',
        zh: '两个人说的都是鱼。“从小”就是从小时候开始。',
      },
    },
    {
      say: ['下课了，我们去踢球吧！', '等我一下，我去买水。'],
      picture: 'football',
      meaning: {
        fr: 'Le cours est fini, allons jouer au football ! – Attends-moi un instant, je vais acheter de l’eau.',
        en: 'Class is over, let’s go and play football! – Wait a moment, I’m going to buy some water.',
      },
      why: {
        fr: '« 踢 » (tī), c’est frapper du pied : 踢球 (tī qiú), jouer au football. Au basket, on joue avec les mains : 打 (dǎ).',
        en: '踢 (tī) is “to kick”, so 踢球 (tī qiú) is to play football. Basketball is played with the hands: 打 (dǎ).',
        zh: '足球是用脚踢的，所以说“踢球”；篮球是用手打的。',
      },
    },
    {
      say: ['你哥哥个子真高！', '是啊，他打球打得也很好。'],
      picture: 'basketball',
      meaning: {
        fr: 'Ton grand frère est vraiment grand ! – Oui, et il joue aussi très bien au ballon.',
        en: 'Your older brother is really tall! – Yes, and he’s very good at ball games too.',
      },
      why: {
        fr: '« 打球 » (dǎ qiú) se dit des jeux de balle où l’on se sert des mains, comme le basket, 篮球 (lánqiú) ; pour le football, ce serait « 踢 » (tī).',
        en: '打球 (dǎ qiú) is said of ball games played with the hands, like basketball, 篮球 (lánqiú); football would take 踢 (tī), “to kick”.',
        zh: '用手打的是篮球。足球要说“踢”，不说“打”。',
      },
    },
    {
      say: ['妈妈，它的眼睛旁边怎么是黑色的？', '它们都是这样，多好看啊！'],
      picture: 'panda',
      meaning: {
        fr: 'Maman, pourquoi est-il noir autour des yeux ? – Ils sont tous comme ça, c’est si joli !',
        en: 'Mum, why is it black around the eyes? – They’re all like that. It’s so pretty!',
      },
      why: {
        fr: 'Du noir, 黑色 (hēisè), autour des yeux, 眼睛 (yǎnjing) : c’est un panda, 熊猫 (xióngmāo), « l’ours-chat ».',
        en: 'Black, 黑色 (hēisè), around the eyes, 眼睛 (yǎnjing): it is a panda, 熊猫 (xióngmāo), the “bear cat”.',
        zh: '眼睛旁边是黑色的动物是大熊猫。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: ['这块手表八百块，那块呢？', '那块比这块便宜一百。', '那块手表多少钱？'],
      answer: '七百块',
      wrong: ['八百块', '九百块'],
      meaning: {
        fr: 'Cette montre-ci coûte huit cents yuans ; et celle-là ? – Elle coûte cent yuans de moins. – Combien coûte l’autre montre ?',
        en: 'This watch is eight hundred yuan. And that one? – It’s a hundred cheaper. – How much is the other watch?',
      },
      why: {
        fr: 'L’autre montre coûte cent yuans de moins que celle à huit cents : après « 比 » (bǐ) et l’adjectif vient la différence, 便宜一百 (piányi yì bǎi).',
        en: 'The other watch is a hundred yuan less than the one for eight hundred: after 比 (bǐ) and the adjective comes the difference, 便宜一百 (piányi yì bǎi).',
        zh: '这块八百块，那块便宜一百，所以是七百块。',
      },
    },
    {
      say: ['小张，你怎么这么高兴？', '我找到工作了，下个月就开始上班！', '小张为什么高兴？'],
      answer: '找到工作了',
      wrong: ['要去旅游了', '考试考得很好'],
      meaning: {
        fr: 'Xiao Zhang, pourquoi es-tu si content ? – J’ai trouvé du travail, je commence le mois prochain ! – Pourquoi Xiao Zhang est-il content ?',
        en: 'Xiao Zhang, why are you so happy? – I’ve found a job. I start next month! – Why is Xiao Zhang happy?',
      },
      why: {
        fr: '« 找 » (zhǎo), c’est chercher ; « 找到 » (zhǎo dào), trouver. Xiao Zhang a trouvé du travail, 工作 (gōngzuò).',
        en: '找 (zhǎo) is “to look for”, 找到 (zhǎo dào) “to find”. Xiao Zhang has found a job, 工作 (gōngzuò).',
        zh: '“找到”是找了，而且有了结果：小张有工作了。',
      },
    },
    {
      say: ['李老师，您今天没开车吗？', '我的车坏了，我是走路来的。', '李老师今天怎么来的？'],
      answer: '走路',
      wrong: ['开车', '坐地铁'],
      meaning: {
        fr: 'Professeur Li, vous n’avez pas pris la voiture aujourd’hui ? – Elle est en panne, je suis venu à pied. – Comment le professeur Li est-il venu aujourd’hui ?',
        en: 'Teacher Li, didn’t you drive today? – My car has broken down. I walked here. – How did Teacher Li come today?',
      },
      why: {
        fr: 'La voiture est en panne, 坏了 (huài le). « 是……的 » (shì… de) entoure la manière de venir : à pied, 走路 (zǒulù).',
        en: 'The car has broken down, 坏了 (huài le). 是……的 (shì… de) frames the way of coming: on foot, 走路 (zǒulù).',
        zh: '李老师的车坏了，不能开，所以是走路来的。',
      },
    },
    {
      say: ['先生，您的鱼和米饭来了。', '谢谢，请再给我一杯茶。', '他们可能在哪儿？'],
      answer: '饭馆',
      wrong: ['家里', '超市'],
      meaning: {
        fr: 'Monsieur, voici votre poisson et votre riz. – Merci, apportez-moi aussi une tasse de thé, s’il vous plaît. – Où sont-ils probablement ?',
        en: 'Here are your fish and rice, sir. – Thank you. A cup of tea as well, please. – Where are they likely to be?',
      },
      why: {
        fr: 'On apporte des plats à un client appelé « 先生 » (xiānsheng), monsieur : la scène est au restaurant, 饭馆 (fànguǎn).',
        en: 'Dishes are brought to a customer addressed as 先生 (xiānsheng), “sir”: this is a restaurant, 饭馆 (fànguǎn).',
        zh: '有人送来饭菜，还叫他“先生”，所以他们在饭馆。',
      },
    },
    {
      say: ['小李，你哥哥比你大几岁？', '大三岁，我今年十九。', '小李的哥哥今年多大？'],
      answer: '二十二岁',
      wrong: ['十九岁', '十六岁'],
      meaning: {
        fr: 'Xiao Li, combien d’années ton grand frère a-t-il de plus que toi ? – Trois ; moi, j’ai dix-neuf ans. – Quel âge a le grand frère de Xiao Li ?',
        en: 'Xiao Li, how many years older than you is your brother? – Three. I’m nineteen. – How old is Xiao Li’s older brother?',
      },
      why: {
        fr: 'Xiao Li a dix-neuf ans et son frère trois de plus, 大三岁 (dà sān suì) : il en a vingt-deux. Pour l’âge, « 大 » veut dire « plus âgé ».',
        en: 'Xiao Li is nineteen and his brother three years older, 大三岁 (dà sān suì): twenty-two. Of ages, 大 means “older”.',
        zh: '小李十九岁，哥哥大三岁，所以哥哥二十二岁。',
      },
    },
    {
      say: ['晚上去饭馆吃吧？', '还是在家吃吧，昨天买的菜还没吃完呢。', '他们为什么要在家吃？'],
      answer: '还有很多菜',
      wrong: ['饭馆太贵了', '外面下雨了'],
      meaning: {
        fr: 'On mange au restaurant ce soir ? – Mangeons plutôt à la maison, nous n’avons pas fini ce que nous avons acheté hier. – Pourquoi mangent-ils à la maison ?',
        en: 'Shall we eat out this evening? – Let’s eat at home. We haven’t finished the food we bought yesterday. – Why are they going to eat at home?',
      },
      why: {
        fr: '« 没吃完 » (méi chī wán), pas fini de manger : il reste donc à manger à la maison. « 还是……吧 » (háishi… ba) propose ce qui paraît mieux.',
        en: '没吃完 (méi chī wán), “not eaten up”: there is still food at home. 还是……吧 (háishi… ba) suggests what seems better.',
        zh: '“还没吃完”就是家里还有。“还是……吧”说出觉得更好的办法。',
      },
    },
    {
      say: ['我送你的那本书，你看完了吗？', '没有，我看一会儿就想睡觉。', '他觉得那本书怎么样？'],
      answer: '没意思',
      wrong: ['很有意思', '太贵了'],
      meaning: {
        fr: 'As-tu fini le livre que je t’ai offert ? – Non ; dès que je lis un peu, j’ai envie de dormir. – Que pense-t-il de ce livre ?',
        en: 'Have you finished the book I gave you? – No. I read for a little while and want to go to sleep. – What does he think of the book?',
      },
      why: {
        fr: 'Un livre qui donne envie de dormir, 想睡觉 (xiǎng shuìjiào), est ennuyeux : 没意思 (méi yìsi). Le contraire est « 有意思 » (yǒu yìsi), intéressant.',
        en: 'A book that makes one want to sleep, 想睡觉 (xiǎng shuìjiào), is boring: 没意思 (méi yìsi). The opposite is 有意思 (yǒu yìsi), “interesting”.',
        zh: '他看一会儿书就想睡觉，所以觉得书没意思。',
      },
    },
    {
      say: ['小王，你去过上海吗？', '去过两次，都是去工作，没时间玩。', '小王去上海做什么？'],
      answer: '工作',
      wrong: ['旅游', '看朋友'],
      meaning: {
        fr: 'Xiao Wang, es-tu déjà allé à Shanghai ? – Deux fois, chaque fois pour le travail, sans le temps de m’amuser. – Qu’est-ce que Xiao Wang est allé faire à Shanghai ?',
        en: 'Xiao Wang, have you ever been to Shanghai? – Twice, both times for work, with no time for fun. – What did Xiao Wang go to Shanghai for?',
      },
      why: {
        fr: '« 过 » (guo) après le verbe parle d’une expérience : 去过两次 (qù guo liǎng cì), y être allé deux fois. C’était pour travailler, sans le temps de s’amuser.',
        en: '过 (guo) after a verb tells of an experience: 去过两次 (qù guo liǎng cì), “have been there twice”. Both times it was for work, with no time for fun.',
        zh: '小王两次都是去工作，没有时间玩。',
      },
    },
    {
      say: ['李月，快进去吧，电影就要开始了！', '还有十分钟呢，我去买杯咖啡。', '李月想做什么？'],
      answer: '买咖啡',
      wrong: ['买电影票', '去洗手间'],
      meaning: {
        fr: 'Li Yue, entre vite, le film va commencer ! – Il reste dix minutes, je vais acheter un café. – Que veut faire Li Yue ?',
        en: 'Li Yue, hurry in, the film’s about to start! – There are still ten minutes. I’m going to buy a coffee. – What does Li Yue want to do?',
      },
      why: {
        fr: '« 就要……了 » (jiù yào… le) annonce ce qui va bientôt arriver. Li Yue a encore dix minutes, et va acheter un café : 买杯咖啡 (mǎi bēi kāfēi).',
        en: '就要……了 (jiù yào… le) tells what is about to happen. Li Yue still has ten minutes, and goes to buy a coffee: 买杯咖啡 (mǎi bēi kāfēi).',
        zh: '电影十分钟以后开始，李月想先去买咖啡。',
      },
    },
    {
      say: ['老师，这个题我还是不懂。', '没关系，下了课来找我，我再教你一次。', '学生下了课要做什么？'],
      answer: '去找老师',
      wrong: ['自己再看看', '去问同学'],
      meaning: {
        fr: 'Professeur, je ne comprends toujours pas cette question. – Ce n’est rien ; viens me voir après le cours, je te l’expliquerai encore une fois. – Que doit faire l’élève après le cours ?',
        en: 'Teacher, I still don’t understand this question. – Never mind. Come and see me after class and I’ll explain it once more. – What is the pupil to do after class?',
      },
      why: {
        fr: '« 下了课来找我 » (xià le kè lái zhǎo wǒ) : venir voir le professeur après le cours. « 了 » dit ici qu’une chose est finie quand l’autre commence.',
        en: '下了课来找我 (xià le kè lái zhǎo wǒ): come and see the teacher after class. 了 says here that one thing is over when the other begins.',
        zh: '学生不懂，老师让他下课以后去找老师，再学一次。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '喂，小李，你到车站了吗？',
        '到了，我在门口呢，怎么没看见你？',
        '我也在门口。你旁边有什么？',
        '我左边是一个药店。',
        '知道了，你别动，我过去找你。',
        '小李在哪儿？',
      ],
      answer: '药店旁边',
      wrong: ['药店里面', '车站里面'],
      meaning: {
        fr: 'Allô, Xiao Li, tu es arrivé à la gare ? – Oui, je suis à l’entrée ; pourquoi est-ce que je ne te vois pas ? – Moi aussi, je suis à l’entrée. Qu’y a-t-il à côté de toi ? – À ma gauche, il y a une pharmacie. – D’accord, ne bouge pas, je viens te chercher. – Où est Xiao Li ?',
        en: 'Hello, Xiao Li, are you at the station? – Yes, I’m at the entrance. Why can’t I see you? – I’m at the entrance too. What’s next to you? – There’s a chemist’s on my left. – All right, don’t move, I’ll come and find you. – Where is Xiao Li?',
      },
      why: {
        fr: 'Xiao Li est à l’entrée de la gare et a une pharmacie, 药店 (yàodiàn), à sa gauche : il est à côté, 旁边 (pángbiān), et non dedans, 里面 (lǐmiàn).',
        en: 'Xiao Li is at the entrance of the station with a chemist’s, 药店 (yàodiàn), on his left: next to it, 旁边 (pángbiān), not inside, 里面 (lǐmiàn).',
        zh: '小李站在车站门口，左边是药店，所以他在药店旁边。',
      },
    },
    {
      say: [
        '您好，这条裤子有黑色的吗？',
        '黑色的卖完了，还有白色的和绿色的。',
        '我丈夫不喜欢绿色，给我白色的吧。',
        '好，我去给您拿。',
        '她给丈夫买什么颜色的裤子？',
      ],
      answer: '白色',
      wrong: ['黑色', '绿色'],
      meaning: {
        fr: 'Bonjour, avez-vous ce pantalon en noir ? – Le noir est épuisé ; il reste le blanc et le vert. – Mon mari n’aime pas le vert ; donnez-moi le blanc. – Bien, je vais vous le chercher. – De quelle couleur est le pantalon qu’elle achète à son mari ?',
        en: 'Hello, do you have these trousers in black? – Black is sold out; there’s still white and green. – My husband doesn’t like green. I’ll take the white ones. – Very well, I’ll fetch them for you. – What colour are the trousers she buys for her husband?',
      },
      why: {
        fr: 'Le noir, 黑色 (hēisè), est épuisé, 卖完了 (mài wán le), et son mari n’aime pas le vert, 绿色 (lǜsè) : elle prend le blanc, 白色 (báisè).',
        en: 'Black, 黑色 (hēisè), is sold out, 卖完了 (mài wán le), and her husband doesn’t like green, 绿色 (lǜsè): she takes white, 白色 (báisè).',
        zh: '黑色的没有了，丈夫不喜欢绿色，所以她买白色的。',
      },
    },
    {
      say: [
        '今年过年你们去哪儿玩？',
        '去年我们去了法国，今年我想去上海，我妻子想去北京。',
        '那你们去哪儿呢？',
        '听我妻子的，机票都买好了。',
        '他们今年去哪儿过年？',
      ],
      answer: '北京',
      wrong: ['上海', '法国'],
      meaning: {
        fr: 'Où allez-vous pour le Nouvel An cette année ? – L’an dernier, nous sommes allés en France ; cette année, je voudrais aller à Shanghai, et ma femme à Pékin. – Où irez-vous, alors ? – On fait comme ma femme veut ; les billets d’avion sont déjà achetés. – Où passent-ils le Nouvel An cette année ?',
        en: 'Where are you going for New Year this year? – Last year we went to France. This year I’d like to go to Shanghai, and my wife wants to go to Beijing. – So where will you go? – Where my wife wants. The plane tickets are already bought. – Where are they spending New Year this year?',
      },
      why: {
        fr: '« 听 » suivi d’une personne et de « 的 », c’est faire comme elle le veut : 听我妻子的 (tīng wǒ qīzi de). Sa femme veut aller à Pékin, 北京 (Běijīng).',
        en: '听 with a person and 的 means to do as that person says: 听我妻子的 (tīng wǒ qīzi de). His wife wants to go to Beijing, 北京 (Běijīng).',
        zh: '“听我妻子的”就是妻子说去哪儿就去哪儿，她想去北京。',
      },
    },
    {
      say: [
        '小张，你怎么不吃了？菜不好吃吗？',
        '很好吃，但是我有点儿头疼。',
        '昨天晚上没睡好吧？',
        '不是，外面太冷，我出门的时候穿得太少了。',
        '小张为什么头疼？',
      ],
      answer: '衣服穿得太少',
      wrong: ['晚上没睡好', '饭吃得太多'],
      meaning: {
        fr: 'Xiao Zhang, pourquoi ne manges-tu plus ? Ce n’est pas bon ? – C’est très bon, mais j’ai un peu mal à la tête. – Tu as mal dormi cette nuit ? – Non, il fait trop froid dehors, et je ne me suis pas assez couvert en sortant. – Pourquoi Xiao Zhang a-t-il mal à la tête ?',
        en: 'Xiao Zhang, why have you stopped eating? Isn’t the food good? – It’s very good, but I have a bit of a headache. – Did you sleep badly last night? – No. It’s too cold outside, and I put on too little when I went out. – Why does Xiao Zhang have a headache?',
      },
      why: {
        fr: '« 不是 » écarte la mauvaise nuit ; puis vient la vraie raison : 穿得太少 (chuān de tài shǎo), s’être trop peu couvert par ce froid.',
        en: '不是 rules out a bad night; then comes the real reason: 穿得太少 (chuān de tài shǎo), having put on too little in this cold.',
        zh: '小张说不是因为没睡好，是因为外面冷，穿得太少。',
      },
    },
    {
      say: [
        '你们明天几点考试？',
        '九点，但是老师让我们八点四十到教室。',
        '你家那么远，你几点出门？',
        '七点半，坐公交车要一个小时。',
        '他明天几点能到学校？',
      ],
      answer: '八点半',
      wrong: ['八点四十', '九点'],
      meaning: {
        fr: 'À quelle heure est votre examen demain ? – À neuf heures, mais le professeur veut que nous soyons dans la salle à huit heures quarante. – Tu habites si loin ; à quelle heure pars-tu ? – À sept heures et demie ; en bus, il faut une heure. – À quelle heure peut-il être à l’école demain ?',
        en: 'What time is your exam tomorrow? – Nine, but the teacher wants us in the classroom at eight forty. – You live so far away. What time will you leave home? – Half past seven. The bus takes an hour. – What time can he get to school tomorrow?',
      },
      why: {
        fr: 'Il part à 7 h 30, 七点半 (qī diǎn bàn), et le bus met une heure, 一个小时 (yí ge xiǎoshí) : il arrive à 8 h 30, dix minutes avant l’heure demandée.',
        en: 'He leaves at half past seven, 七点半 (qī diǎn bàn), and the bus takes an hour, 一个小时 (yí ge xiǎoshí): he arrives at half past eight, ten minutes before he has to.',
        zh: '七点半出门，坐车要一个小时，所以八点半到学校。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '你看，她穿着红色的衣服在跳舞呢。',
      picture: 'dance',
      meaning: { fr: 'Regarde, elle danse, vêtue de rouge.', en: 'Look, she’s dancing, dressed in red.' },
      why: {
        fr: '« 跳舞 » (tiàowǔ), c’est danser. « 穿着 » (chuān zhe) décrit ce que la danseuse porte : un vêtement rouge, 红色 (hóngsè).',
        en: '跳舞 (tiàowǔ) is “to dance”. 穿着 (chuān zhe) describes what the dancer has on: something red, 红色 (hóngsè).',
        zh: '图片上的人穿着红色的衣服，正在跳舞。',
      },
    },
    {
      read: '他一说话，大家就都笑了。',
      picture: 'laugh',
      meaning: { fr: 'Dès qu’il parle, tout le monde rit.', en: 'As soon as he speaks, everybody laughs.' },
      why: {
        fr: '« 笑 » (xiào), c’est rire. « 一……就…… » (yī… jiù…) relie deux faits qui se suivent aussitôt : dès qu’il parle, tous rient.',
        en: '笑 (xiào) is “to laugh”. 一……就…… (yī… jiù…) links two things that follow at once: as soon as he speaks, everybody laughs.',
        zh: '“一……就……”说两件事很快地一前一后：他说话，大家马上笑。',
      },
    },
    {
      read: '天阴了，可能要下雨，出门别忘了拿这个。',
      picture: 'umbrella',
      meaning: {
        fr: 'Le ciel est couvert, il va peut-être pleuvoir ; n’oublie pas de prendre ceci en sortant.',
        en: 'It’s overcast and may rain. Don’t forget to take this when you go out.',
      },
      why: {
        fr: 'Le ciel est couvert, 阴 (yīn), et il va peut-être pleuvoir, 下雨 (xià yǔ) : ce qu’il ne faut pas oublier, c’est le parapluie, 雨伞 (yǔsǎn).',
        en: 'The sky is overcast, 阴 (yīn), and it may rain, 下雨 (xià yǔ): what one shouldn’t forget is an umbrella, 雨伞 (yǔsǎn).',
        zh: '天阴了，可能要下雨，所以出门要带雨伞。',
      },
    },
    {
      read: '奶奶虽然八十多岁了，但是身体很好。',
      picture: 'old_woman',
      meaning: {
        fr: 'Grand-mère a plus de quatre-vingts ans, mais elle est en très bonne santé.',
        en: 'Although Grandma is over eighty, she’s in very good health.',
      },
      why: {
        fr: '« 奶奶 » (nǎinai), c’est la grand-mère. « 多 » après « 八十 » dit que le nombre est dépassé : elle a plus de quatre-vingts ans.',
        en: '奶奶 (nǎinai) is a grandmother. 多 after 八十 says that the number is exceeded: she is over eighty.',
        zh: '“八十多岁”就是比八十岁大一些，图片上是一位老奶奶。',
      },
    },
    {
      read: '哥哥的电脑坏了，不能上网了。',
      picture: 'computer',
      meaning: {
        fr: 'L’ordinateur de mon grand frère est en panne ; il ne peut plus aller sur Internet.',
        en: 'My older brother’s computer has broken down; he can’t go online any more.',
      },
      why: {
        fr: '« 电脑 » (diànnǎo), « cerveau électrique », c’est l’ordinateur. « 坏了 » (huài le) : en panne ; « 上网 » (shàngwǎng) : aller sur Internet.',
        en: '电脑 (diànnǎo), “electric brain”, is a computer. 坏了 (huài le) is “broken”, 上网 (shàngwǎng) “to go online”.',
        zh: '上网要有电脑，哥哥的电脑坏了。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '你____左边看，那就是我们学校。',
      answer: '往',
      meaning: { fr: 'Regarde à gauche, c’est notre école.', en: 'Look to the left. That’s our school.' },
      why: {
        fr: '« 往 » (wǎng) donne une direction et se place avant le verbe : 往左边看 (wǎng zuǒbian kàn), regarder vers la gauche.',
        en: '往 (wǎng) gives a direction and stands before the verb: 往左边看 (wǎng zuǒbian kàn), “look to the left”.',
        zh: '“往”后边是方向，方向后边是动词：往左边看。',
      },
    },
    {
      read: '我给她打了三____电话，她都没听见。',
      answer: '次',
      meaning: {
        fr: 'Je l’ai appelée trois fois, et elle n’a rien entendu.',
        en: 'I phoned her three times, and she never heard it.',
      },
      why: {
        fr: '« 次 » (cì) compte combien de fois on fait quelque chose : 打了三次电话 (dǎ le sān cì diànhuà), appeler trois fois.',
        en: '次 (cì) counts how often something is done: 打了三次电话 (dǎ le sān cì diànhuà), “phoned three times”.',
        zh: '说一件事做了几回，用“次”。',
      },
    },
    {
      read: '你弟弟的汉字写____真好看！',
      answer: '得',
      meaning: {
        fr: 'Ton petit frère écrit vraiment de beaux caractères !',
        en: 'Your younger brother’s characters are really nicely written!',
      },
      why: {
        fr: '« 得 » (de) relie le verbe à ce que l’on pense du résultat : 写得真好看 (xiě de zhēn hǎokàn), vraiment bien écrit.',
        en: '得 (de) links the verb to what one thinks of how it is done: 写得真好看 (xiě de zhēn hǎokàn), “really nicely written”.',
        zh: '“写”后边的“真好看”说写得怎么样，中间用“得”。',
      },
    },
    {
      read: '你吃____法国菜吗？',
      answer: '过',
      meaning: { fr: 'As-tu déjà mangé de la cuisine française ?', en: 'Have you ever eaten French food?' },
      why: {
        fr: '« 过 » (guo) après le verbe demande si l’on a déjà fait l’expérience : 吃过 (chī guo), avoir déjà mangé.',
        en: '过 (guo) after the verb asks about an experience: 吃过 (chī guo), “have ever eaten”.',
        zh: '问别人以前有没有做一件事，动词后边用“过”。',
      },
    },
    {
      read: '医生____爷爷多休息几天。',
      answer: '让',
      meaning: {
        fr: 'Le médecin dit à grand-père de se reposer quelques jours de plus.',
        en: 'The doctor has told Grandpa to rest for a few more days.',
      },
      why: {
        fr: '« 让 » (ràng) se place avant la personne à qui l’on demande de faire quelque chose : le médecin dit au grand-père de se reposer.',
        en: '让 (ràng) stands before the person who is told to do something: the doctor tells Grandfather to rest.',
        zh: '医生说，爷爷应该多休息。叫别人做一件事，可以用“让”。',
      },
    },
  ],
  sentence_paraphrase_true_false: [
    {
      read: '今天没有昨天那么冷，我们出去走走吧。',
      claim: '昨天比今天冷。',
      fits: true,
      meaning: {
        fr: 'Aujourd’hui, il fait moins froid qu’hier ; sortons faire un tour. – Hier, il faisait plus froid qu’aujourd’hui.',
        en: 'It isn’t as cold today as it was yesterday. Let’s go for a walk. – Yesterday was colder than today.',
      },
      why: {
        fr: '« A 没有 B 那么…… » (méiyǒu… nàme) : A l’est moins que B. Aujourd’hui il fait moins froid, 冷 (lěng), qu’hier.',
        en: 'A 没有 B 那么…… (méiyǒu… nàme) says that A is less so than B. Today is less cold, 冷 (lěng), than yesterday.',
        zh: '“今天没有昨天那么冷”和“昨天比今天冷”意思一样。',
      },
    },
    {
      read: '我和我丈夫是高中同学，认识二十多年了。',
      claim: '他们上高中的时候就认识了。',
      fits: true,
      meaning: {
        fr: 'Mon mari et moi étions camarades de lycée ; nous nous connaissons depuis plus de vingt ans. – Ils se connaissent depuis le lycée.',
        en: 'My husband and I were at senior high school together; we’ve known each other for over twenty years. – They have known each other since senior high school.',
      },
      why: {
        fr: '« 高中同学 » (gāozhōng tóngxué), ce sont des camarades de lycée : ils se connaissent donc depuis ce temps-là. « 就 » (jiù) souligne que c’était tôt.',
        en: '高中同学 (gāozhōng tóngxué) were at senior high school together, so they have known each other since then. 就 (jiù) stresses how early that was.',
        zh: '他们是高中同学，所以上高中的时候就认识。',
      },
    },
    {
      read: '虽然那家饭馆有点儿贵，但是每天人都很多，去晚了就要等。',
      claim: '去那家饭馆吃饭的人很少。',
      fits: false,
      meaning: {
        fr: 'Ce restaurant est un peu cher, mais il y a du monde tous les jours ; si l’on arrive tard, il faut attendre. – Peu de gens vont manger dans ce restaurant.',
        en: 'Although that restaurant is a bit expensive, it’s crowded every day, and latecomers have to wait. – Few people eat at that restaurant.',
      },
      why: {
        fr: '« 虽然……但是…… » (suīrán… dànshì) : le restaurant est un peu cher, et pourtant il y a du monde, 人很多 (rén hěn duō), au point d’attendre.',
        en: '虽然……但是…… (suīrán… dànshì), “although”: the place is a bit expensive, yet it is full, 人很多 (rén hěn duō), and latecomers have to wait.',
        zh: '饭馆虽然贵，但是人很多，去晚了还要等。',
      },
    },
    {
      read: '弟弟跑得比我快，但是游泳游得没有我好。',
      claim: '弟弟跑步、游泳都比他好。',
      fits: false,
      meaning: {
        fr: 'Mon petit frère court plus vite que moi, mais il nage moins bien. – Son petit frère est meilleur que lui à la course comme à la nage.',
        en: 'My younger brother runs faster than me, but he doesn’t swim as well. – His younger brother is better than him at both running and swimming.',
      },
      why: {
        fr: 'Le petit frère court plus vite, 跑得快 (pǎo de kuài), mais nage moins bien : « 没有我好 » (méiyǒu wǒ hǎo). « 都 » (dōu), « les deux », est donc faux.',
        en: 'The younger brother runs faster, 跑得快 (pǎo de kuài), but swims less well: 没有我好 (méiyǒu wǒ hǎo). So 都 (dōu), “both”, is wrong.',
        zh: '弟弟跑得快，但是游泳没有他好，所以不能说“都”。',
      },
    },
    {
      read: '妈妈让我去超市买鸡蛋，我忘了，买了很多水果回来。',
      claim: '他没买鸡蛋。',
      fits: true,
      meaning: {
        fr: 'Maman m’avait demandé d’acheter des œufs au supermarché ; j’ai oublié, et j’ai rapporté beaucoup de fruits. – Il n’a pas acheté d’œufs.',
        en: 'Mum asked me to buy eggs at the supermarket. I forgot, and came back with lots of fruit. – He didn’t buy any eggs.',
      },
      why: {
        fr: '« 忘了 » (wàng le), oublié : au lieu des œufs, 鸡蛋 (jīdàn), il a rapporté des fruits, 水果 (shuǐguǒ).',
        en: '忘了 (wàng le), “forgot”: instead of eggs, 鸡蛋 (jīdàn), he brought home fruit, 水果 (shuǐguǒ).',
        zh: '他忘了买鸡蛋，买回来的是水果。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '你丈夫做饭做得怎么样？',
      answer: '比我好，孩子们都爱吃他的菜。',
      meaning: {
        fr: 'Ton mari cuisine-t-il bien ? – Mieux que moi ; les enfants adorent ses plats.',
        en: 'How well does your husband cook? – Better than me. The children all love his food.',
      },
      why: {
        fr: '« ……得怎么样 » (de zěnmeyàng) demande si quelque chose est bien fait ; la réponse compare avec « 比 » (bǐ) : mieux que moi, 比我好 (bǐ wǒ hǎo).',
        en: '……得怎么样 (de zěnmeyàng) asks how well something is done; the reply compares with 比 (bǐ): “better than me”, 比我好 (bǐ wǒ hǎo).',
        zh: '“做得怎么样”问做得好不好，“比我好”就是做得很好。',
      },
    },
    {
      read: '你来过中国吗？',
      answer: '没有，这是第一次。',
      meaning: {
        fr: 'Es-tu déjà venu en Chine ? – Non, c’est la première fois.',
        en: 'Have you been to China before? – No, this is the first time.',
      },
      why: {
        fr: '« 过 » (guo) après le verbe demande si l’on a déjà vécu quelque chose. « 第一次 » (dì yī cì), c’est la première fois.',
        en: '过 (guo) after the verb asks whether something has ever happened. 第一次 (dì yī cì) is “the first time”.',
        zh: '“来过吗”问有没有这样的经历。第一次来，就是以前没来过。',
      },
    },
    {
      read: '下个星期就要开学了。',
      answer: '太好了，能见到同学们了！',
      meaning: {
        fr: 'C’est la rentrée la semaine prochaine. – Super, je vais revoir mes camarades !',
        en: 'Term starts next week. – Great, I’ll get to see my classmates!',
      },
      why: {
        fr: '« 开学 » (kāixué), c’est la rentrée : on y retrouve ses camarades, 同学们 (tóngxuémen).',
        en: '开学 (kāixué) is the start of term, when one sees one’s classmates again, 同学们 (tóngxuémen).',
        zh: '“开学”就是开始上学，所以能见到同学。',
      },
    },
    {
      read: '别在床上看手机了。',
      answer: '这样对眼睛不好。',
      meaning: {
        fr: 'Arrête de regarder ton téléphone au lit. – C’est mauvais pour les yeux.',
        en: 'Stop looking at your phone in bed. – It’s bad for your eyes.',
      },
      why: {
        fr: '« 别……了 » (bié… le) demande d’arrêter. La raison suit : regarder son téléphone au lit est mauvais pour les yeux, 对眼睛不好 (duì yǎnjing bù hǎo).',
        en: '别……了 (bié… le) tells somebody to stop. The reason follows: looking at a phone in bed is bad for the eyes, 对眼睛不好 (duì yǎnjing bù hǎo).',
        zh: '看手机用眼睛，在床上看手机对眼睛不好。',
      },
    },
    {
      read: '外面下着大雪呢。',
      answer: '那你开车慢一点儿。',
      meaning: {
        fr: 'Il neige fort dehors. – Alors conduis plus lentement.',
        en: 'It’s snowing hard outside. – Then drive more slowly.',
      },
      why: {
        fr: 'Il neige fort, 下着大雪 (xià zhe dà xuě) : mieux vaut conduire plus lentement, 慢一点儿 (màn yìdiǎnr). « 那 » (nà), « alors », tire la conclusion.',
        en: 'It is snowing hard, 下着大雪 (xià zhe dà xuě), so it is better to drive more slowly, 慢一点儿 (màn yìdiǎnr). 那 (nà), “then”, draws the conclusion.',
        zh: '下雪的时候，开车要慢。',
      },
    },
    {
      read: '家里的鸡蛋吃完了。',
      answer: '我想去商店再买几个。',
      meaning: {
        fr: 'Il n’y a plus d’œufs à la maison. – Je vais aller en racheter quelques-uns au magasin.',
        en: 'We’ve eaten all the eggs at home. – I’m thinking of going to the shop to buy a few more.',
      },
      why: {
        fr: '« 吃完了 » (chī wán le) : tout est mangé. Il faut donc racheter quelques œufs, 再买几个 (zài mǎi jǐ ge).',
        en: '吃完了 (chī wán le): they have all been eaten, so it is time to buy a few more, 再买几个 (zài mǎi jǐ ge).',
        zh: '鸡蛋吃完了，要再买。这里的“几个”不是问题，是说不多。',
      },
    },
    {
      read: '这次考试考得怎么样？',
      answer: '不太好，有两个题没做完。',
      meaning: {
        fr: 'Comment s’est passé l’examen, cette fois ? – Pas très bien ; il y a deux questions que je n’ai pas finies.',
        en: 'How did the exam go this time? – Not too well. There were two questions I didn’t finish.',
      },
      why: {
        fr: 'On demande comment s’est passé l’examen, 考试 (kǎoshì) : pas très bien, avec deux questions, 题 (tí), inachevées, 没做完 (méi zuò wán).',
        en: 'The question is how the exam, 考试 (kǎoshì), went: not too well, with two questions, 题 (tí), left unfinished, 没做完 (méi zuò wán).',
        zh: '考试的时候要做题，有两个题没做完，所以考得不太好。',
      },
    },
    {
      read: '小李怎么还没到？',
      answer: '他的票忘在家里了，回去拿了。',
      meaning: {
        fr: 'Pourquoi Xiao Li n’est-il pas encore là ? – Il a oublié son billet à la maison et il est retourné le chercher.',
        en: 'Why isn’t Xiao Li here yet? – He left his ticket at home and has gone back for it.',
      },
      why: {
        fr: '« 怎么 » (zěnme) demande ici pourquoi : Xiao Li a oublié son billet, 票 (piào), et il est retourné le chercher, 回去拿 (huíqù ná).',
        en: '怎么 (zěnme) asks why here: Xiao Li has left his ticket, 票 (piào), at home and gone back for it, 回去拿 (huíqù ná).',
        zh: '这里的“怎么”就是“为什么”。小李回家拿票，所以还没到。',
      },
    },
    {
      read: '我爷爷每天早上都去跑步。',
      answer: '所以他很少生病。',
      meaning: {
        fr: 'Mon grand-père va courir tous les matins. – C’est pourquoi il est rarement malade.',
        en: 'My grandfather goes running every morning. – So he’s rarely ill.',
      },
      why: {
        fr: '« 所以 » (suǒyǐ) introduit la conséquence : qui court tous les matins est rarement malade, 很少生病 (hěn shǎo shēngbìng).',
        en: '所以 (suǒyǐ), “so”, introduces the result: somebody who runs every morning is seldom ill, 很少生病 (hěn shǎo shēngbìng).',
        zh: '每天运动，身体好，所以很少生病。',
      },
    },
    {
      read: '前面那位穿黑色衣服的是谁？',
      answer: '新来的中文老师，姓王。',
      meaning: {
        fr: 'Qui est cette personne en noir, devant ? – Le nouveau professeur de chinois, du nom de Wang.',
        en: 'Who’s that person in black in front? – The new Chinese teacher, called Wang.',
      },
      why: {
        fr: '« 谁 » (shéi) demande qui ; la réponse présente la personne : le nouveau professeur de chinois, dont le nom de famille, 姓 (xìng), est Wang.',
        en: '谁 (shéi) asks who; the reply introduces the person: the new Chinese teacher, whose surname, 姓 (xìng), is Wang.',
        zh: '“谁”问人，回答说了这个人的工作和姓。',
      },
    },
  ],
} satisfies Hsk2Paper;

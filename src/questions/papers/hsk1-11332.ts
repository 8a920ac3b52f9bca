/*
 * Supplies the content of one HSK 1 practice paper on health as a plain object, with no logic of
 * its own. Eight sections hold five exercises apiece; the four audio ones carry their Chinese
 * prompt in say, the other four in read. An exercise pairs that prompt with a picture key, an
 * answer or a fits verdict, and a why that explains the solution in French, English and Chinese.
 * Translations under meaning exist in French and English only, and image_text_true_false has none.
 * The imported type is used only for compile-time checking, so the import leaves nothing at run
 * time.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * satisfies checks the shape yet keeps the narrower inferred type. Prompt, key and why must change
 * together: 九个 plus 十一个 gives 二十个, and three people at ten minutes give 三十分钟后, while the wrong
 * entry 十三分钟后 matches adding 10 and 3. Only audio_image_choice and audio_choice list their own
 * distractors, in others and wrong. In the remaining choice, matching and cloze sections, no
 * picture or answer repeats within a section, and explanations may lean on a neighbour: the 大
 * cloze rules out 多, the answer to the first cloze. The gap is written as four underscores.
 */
export default {
  theme: { fr: 'La santé', en: 'Health', zh: '看病和休息' },
  audio_true_false_with_image: [
    {
      say: '孩子在看病',
      picture: 'child_sees_doctor',
      fits: true,
      meaning: { fr: 'un enfant est en consultation', en: 'a child is seeing the doctor' },
      why: {
        fr: '« 看病 » (kànbìng), « voir une maladie », se dit de celui qui consulte comme du médecin.',
        en: '看病 (kànbìng), “to look at an illness”, is said of the patient as well as of the doctor.',
        zh: '图片上有一个孩子和一个医生，孩子在看病。',
      },
    },
    {
      say: '女医生',
      picture: 'doctor',
      fits: true,
      meaning: { fr: 'une femme médecin', en: 'a woman doctor' },
      why: {
        fr: '« 女 » (nǚ) précise que le médecin, « 医生 » (yīshēng), est une femme ; un homme serait « 男医生 ».',
        en: '女 (nǚ) tells that the doctor, 医生 (yīshēng), is a woman; a man would be 男医生.',
        zh: '图片上的医生是女的。',
      },
    },
    {
      say: '吃面条儿',
      picture: 'eat_dumplings',
      fits: false,
      meaning: { fr: 'manger des nouilles', en: 'to eat noodles' },
      why: {
        fr: 'La femme mange, « 吃 » (chī), mais ce sont des raviolis, 饺子 (jiǎozi), et non des nouilles, « 面条儿 » (miàntiáor).',
        en: 'The woman is eating, 吃 (chī), but what she eats is dumplings, 饺子 (jiǎozi), not noodles, 面条儿 (miàntiáor).',
        zh: '图片上的人在吃饺子，没吃面条儿。',
      },
    },
    {
      say: '太冷了',
      picture: 'cold',
      fits: true,
      meaning: { fr: 'il fait trop froid', en: 'it’s too cold' },
      why: {
        fr: '« 太……了 » (tài… le), trop, entoure l’adjectif « 冷 » (lěng), froid : le visage bleu et le flocon le disent bien.',
        en: '太……了 (tài… le), too, goes round the adjective 冷 (lěng), cold: the blue face and the snowflake say just that.',
        zh: '图片上的人觉得很冷。',
      },
    },
    {
      say: '一点',
      picture: 'seven_oclock',
      fits: false,
      meaning: { fr: 'une heure', en: 'one o’clock' },
      why: {
        fr: '« 一 » (yī), un, rime avec « 七 » (qī), sept. L’horloge montre sept heures : 七点 (qī diǎn).',
        en: '一 (yī), one, rhymes with 七 (qī), seven. The clock shows seven: 七点 (qī diǎn).',
        zh: '“一”和“七”听起来有点儿像，图片上是七点。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '今天晚饭我不吃米饭和包子，我想吃一点儿菜。',
      picture: 'vegetables',
      others: ['rice', 'bun'],
      meaning: {
        fr: 'Ce soir, je ne mange ni riz ni petits pains farcis, j’ai envie d’un peu de légumes.',
        en: 'No rice and no buns for me at dinner today. I’d like some vegetables.',
      },
      why: {
        fr: '« 不吃 » (bù chī) écarte le riz et les petits pains farcis ; « 想吃 » (xiǎng chī) annonce ce dont on a envie : 菜 (cài), des légumes.',
        en: '不吃 (bù chī) rules out the rice and the buns; 想吃 (xiǎng chī) tells what is wanted: 菜 (cài), vegetables.',
        zh: '“不吃”的是米饭和包子，“想吃”的是菜。',
      },
    },
    {
      say: '女儿生病了，她没去上学，在家里睡觉呢。',
      picture: 'ill_in_bed',
      others: ['go_to_school', 'see_doctor'],
      meaning: {
        fr: 'Ma fille est malade ; elle n’est pas allée à l’école, elle dort à la maison.',
        en: 'My daughter’s ill. She hasn’t gone to school. She’s asleep at home.',
      },
      why: {
        fr: 'Elle est malade, « 生病了 » (shēngbìng le), et elle dort à la maison, « 在家里睡觉 » (zài jiā li shuìjiào) ; il n’est pas question de médecin.',
        en: 'She is ill, 生病了 (shēngbìng le), and asleep at home, 在家里睡觉 (zài jiā li shuìjiào); no doctor is mentioned.',
        zh: '她病了，在家里睡觉，没去学校，也没去医院。',
      },
    },
    {
      say: '王医生晚上八点半下班，你现在去找他吧。',
      picture: 'half_past_eight',
      others: ['eight_oclock', 'half_past_ten'],
      meaning: {
        fr: 'Le docteur Wang finit son travail à huit heures et demie ce soir, va donc le voir maintenant.',
        en: 'Doctor Wang finishes work at half past eight this evening. Go and see him now.',
      },
      why: {
        fr: '« 八点半 » (bā diǎn bàn) : huit heures et demie. « 半 », la moitié, ajoute trente minutes.',
        en: '八点半 (bā diǎn bàn) is half past eight. 半, half, adds thirty minutes.',
        zh: '“八点半”就是八点三十分。',
      },
    },
    {
      say: '外边真冷！你不要喝水了，喝杯热茶吧。',
      picture: 'tea',
      others: ['water', 'milk'],
      meaning: {
        fr: 'Qu’est-ce qu’il fait froid dehors ! Ne bois pas d’eau, prends plutôt un thé chaud.',
        en: 'It’s so cold outside! Don’t drink water. Have a hot cup of tea.',
      },
      why: {
        fr: '« 不要喝水了 » (búyào hē shuǐ le) déconseille l’eau ; on propose à la place un thé chaud, « 热茶 » (rè chá).',
        en: '不要喝水了 (búyào hē shuǐ le) advises against water; hot tea, 热茶 (rè chá), is offered instead.',
        zh: '“不要”的是水，“喝杯热茶吧”说的是茶。',
      },
    },
    {
      say: '小猫今天怎么没吃东西？它生病了吗？',
      picture: 'cat',
      others: ['dog', 'panda'],
      meaning: {
        fr: 'Pourquoi le petit chat n’a-t-il rien mangé aujourd’hui ? Il est malade ?',
        en: 'Why hasn’t the kitten eaten anything today? Is it ill?',
      },
      why: {
        fr: '« 小猫 » (xiǎo māo), le petit chat. Le panda s’appelle « 大熊猫 », « grand chat-ours », mais on dit ici « petit ».',
        en: '小猫 (xiǎo māo) is a kitten. A panda is 大熊猫, “big bear cat”, but this one is called small.',
        zh: '没吃东西的是“小猫”，不是大熊猫。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['医生，这个怎么吃？', '早上一个，晚上一个，多喝水。'],
      picture: 'medicine',
      meaning: {
        fr: 'Docteur, comment cela se prend-il ? – Un le matin, un le soir, et buvez beaucoup d’eau.',
        en: 'Doctor, how do I take this? – One in the morning, one in the evening, and drink plenty of water.',
      },
      why: {
        fr: 'Deux par jour, sur conseil du médecin, « 医生 » (yīshēng), et avec de l’eau, « 水 » (shuǐ) : un médicament, qui « se mange » en chinois.',
        en: 'Two a day, as the doctor, 医生 (yīshēng), says, and with water, 水 (shuǐ): medicine, which one “eats” in Chinese.',
        zh: '医生说早上一个，晚上一个，那是药。',
      },
    },
    {
      say: ['小朋友，你怎么了？', '我不想吃饭，也不想玩。'],
      picture: 'child_sees_doctor',
      meaning: {
        fr: 'Qu’est-ce que tu as, mon petit ? – Je n’ai pas envie de manger, ni de jouer.',
        en: 'What’s the matter, little one? – I don’t feel like eating, and I don’t feel like playing either.',
      },
      why: {
        fr: '« 小朋友 » (xiǎopéngyǒu) s’adresse à un enfant, et « 你怎么了 » (nǐ zěnme le) demande ce qui ne va pas : une question de médecin.',
        en: '小朋友 (xiǎopéngyǒu) is said to a child, and 你怎么了 (nǐ zěnme le) asks what is wrong: a doctor’s question.',
        zh: '“小朋友”是孩子，“你怎么了”是医生问的。',
      },
    },
    {
      say: ['十点了，爸爸怎么还没起床？', '他昨天晚上上班，现在要休息。'],
      picture: 'sleep',
      meaning: {
        fr: 'Il est dix heures, pourquoi papa n’est-il pas encore levé ? – Il a travaillé hier soir, il doit se reposer maintenant.',
        en: 'It’s ten. Why isn’t Dad up yet? – He was at work last night. He needs to rest now.',
      },
      why: {
        fr: 'Il n’est pas encore levé, « 还没起床 » (hái méi qǐchuáng) : il est donc au lit et se repose.',
        en: 'He isn’t up yet, 还没起床 (hái méi qǐchuáng): so he is in bed, resting.',
        zh: '“还没起床”就是还在睡觉。',
      },
    },
    {
      say: ['今天非常冷，你不能穿这件！', '妈妈，这件很漂亮，我不冷。'],
      picture: 'dress',
      meaning: {
        fr: 'Il fait très froid aujourd’hui, tu ne peux pas mettre ça ! – Maman, c’est très joli, et je n’ai pas froid.',
        en: 'It’s extremely cold today. You can’t wear that! – But Mum, it’s so pretty, and I’m not cold.',
      },
      why: {
        fr: '« 穿 » (chuān), porter, et « 件 » (jiàn), le spécificatif des vêtements : une jolie robe, trop légère pour ce froid.',
        en: '穿 (chuān), to wear, and 件 (jiàn), the measure word for clothes: a pretty dress, too light for this cold.',
        zh: '“穿”和“件”说的都是衣服。',
      },
    },
    {
      say: ['你中午怎么没去吃饭？', '天气太热了，我吃了一些水果。'],
      picture: 'fruit',
      meaning: {
        fr: 'Pourquoi n’es-tu pas allé manger à midi ? – Il faisait trop chaud, j’ai mangé quelques fruits.',
        en: 'Why didn’t you go for lunch? – It was too hot. I had some fruit.',
      },
      why: {
        fr: '« 水果 » (shuǐguǒ), ce sont les fruits. La première syllabe est celle de l’eau, « 水 » (shuǐ).',
        en: '水果 (shuǐguǒ) is fruit. Its first syllable is the one for water, 水 (shuǐ).',
        zh: '他没吃午饭，吃了水果。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['医生，我早上喝茶，中午喝茶，晚上也喝。十二点了，我还不想睡觉。', '他晚上怎么不想睡觉？'],
      answer: '喝了很多茶',
      wrong: ['喝了很多水', '有很多工作'],
      meaning: {
        fr: 'Docteur, je bois du thé le matin, du thé à midi, et le soir aussi. À minuit, je n’ai toujours pas envie de dormir. – Pourquoi n’a-t-il pas envie de dormir le soir ?',
        en: 'Doctor, I drink tea in the morning, tea at noon, and in the evening too. At midnight I still don’t feel like sleeping. – Why doesn’t he feel like sleeping at night?',
      },
      why: {
        fr: 'Il ne parle que de thé, « 茶 » (chá), du matin au soir : c’est le thé qui l’empêche de dormir, pas l’eau, 水 (shuǐ).',
        en: 'From morning till night it is tea, 茶 (chá), that he drinks: the tea keeps him awake, not water, 水 (shuǐ).',
        zh: '他早上、中午、晚上都喝茶，茶喝多了，所以不想睡觉。',
      },
    },
    {
      say: ['上午有九个人来看病，下午有十一个，李医生真忙！', '今天有多少人来看病？'],
      answer: '二十个',
      wrong: ['十一个', '十九个'],
      meaning: {
        fr: 'Ce matin, neuf personnes sont venues consulter, et onze cet après-midi ; le docteur Li a vraiment du travail ! – Combien de personnes sont venues consulter aujourd’hui ?',
        en: 'Nine people came to see the doctor this morning and eleven this afternoon. Doctor Li’s so busy! – How many people came to see the doctor today?',
      },
      why: {
        fr: 'Neuf le matin et onze l’après-midi font vingt : 二十个 (èrshí ge).',
        en: 'Nine in the morning and eleven in the afternoon make twenty: 二十个 (èrshí ge).',
        zh: '上午九个，下午十一个，今天是二十个。',
      },
    },
    {
      say: ['姐姐病了，妈妈今天不上班，在家里做饭，爸爸去买水果了。', '谁生病了？'],
      answer: '姐姐',
      wrong: ['妈妈', '爸爸'],
      meaning: {
        fr: 'Ma grande sœur est malade ; maman ne travaille pas aujourd’hui, elle fait la cuisine à la maison, et papa est allé acheter des fruits. – Qui est malade ?',
        en: 'My older sister’s ill. Mum isn’t at work today. She’s cooking at home, and Dad’s gone to buy fruit. – Who’s ill?',
      },
      why: {
        fr: '« 病了 » (bìng le), être malade, se dit de la grande sœur, « 姐姐 » (jiějie) ; les parents s’occupent d’elle.',
        en: '病了 (bìng le), to be ill, is said of the older sister, 姐姐 (jiějie); the parents are looking after her.',
        zh: '病了的是姐姐，爸爸妈妈都没病。',
      },
    },
    {
      say: ['王医生星期二在，星期三和星期四休息。今天是星期三，您下个星期再来吧。', '王医生星期几在？'],
      answer: '星期二',
      wrong: ['星期三', '星期四'],
      meaning: {
        fr: 'Le docteur Wang est là le mardi, il se repose le mercredi et le jeudi. Aujourd’hui, c’est mercredi, revenez la semaine prochaine. – Quel jour le docteur Wang est-il là ?',
        en: 'Doctor Wang’s here on Tuesdays, and he’s off on Wednesdays and Thursdays. It’s Wednesday today. Please come back next week. – On which day is Doctor Wang there?',
      },
      why: {
        fr: '« 在 » (zài), être là, se dit du mardi : 星期二 (xīngqī’èr). Les deux autres jours, le médecin se repose, « 休息 ».',
        en: '在 (zài), to be there, is said of Tuesday: 星期二 (xīngqī’èr). On the other two days the doctor is off, 休息.',
        zh: '星期三和星期四他休息，星期二他在医院。',
      },
    },
    {
      say: ['喂，我在医院呢。我前边还有三个人，一个人要十分钟。', '他什么时候能看医生？'],
      answer: '三十分钟后',
      wrong: ['十分钟后', '十三分钟后'],
      meaning: {
        fr: 'Allô, je suis à l’hôpital. Il y a encore trois personnes devant moi, et il faut dix minutes par personne. – Quand pourra-t-il voir le médecin ?',
        en: 'Hello, I’m at the hospital. There are still three people in front of me, and each takes ten minutes. – When can he see the doctor?',
      },
      why: {
        fr: 'Trois personnes à dix minutes chacune, cela fait trente minutes : « 三十分钟后 » (sānshí fēnzhōng hòu). « 后 », c’est « après ».',
        en: 'Three people at ten minutes each make thirty minutes: 三十分钟后 (sānshí fēnzhōng hòu). 后 means “after”.',
        zh: '一个人十分钟，三个人要三十分钟。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '休息',
      picture: 'work',
      fits: false,
      why: {
        fr: '« 休息 » (xiūxi), c’est se reposer. L’homme en costume, devant les bureaux, va travailler : 上班 (shàngbān).',
        en: '休息 (xiūxi) is to rest. The man in a suit, beside the office building, is at work: 上班 (shàngbān).',
        zh: '图片上的人在上班，没有休息。',
      },
    },
    {
      read: '吃苹果',
      picture: 'eat_fruit',
      fits: false,
      why: {
        fr: 'La femme mange bien des fruits, « 水果 » (shuǐguǒ) : du raisin et une banane, mais pas de pomme, « 苹果 » (píngguǒ).',
        en: 'The woman is indeed eating fruit, 水果 (shuǐguǒ): grapes and a banana, but no apple, 苹果 (píngguǒ).',
        zh: '图片上有水果，没有苹果。',
      },
    },
    {
      read: '生病',
      picture: 'ill_in_bed',
      fits: true,
      why: {
        fr: '« 生病 » (shēngbìng), c’est être malade ou le devenir : un thermomètre dans la bouche, et quelqu’un au lit.',
        en: '生病 (shēngbìng) is to be or to fall ill: a thermometer in the mouth, and somebody in bed.',
        zh: '图片上的人生病了，在家休息。',
      },
    },
    {
      read: '医生',
      picture: 'male_doctor',
      fits: true,
      why: {
        fr: '« 医生 » (yīshēng), le médecin, travaille à l’hôpital, « 医院 » (yīyuàn) : 医 est la médecine.',
        en: '医生 (yīshēng), a doctor, works in a hospital, 医院 (yīyuàn): 医 is medicine.',
        zh: '图片上的人在医院工作，他是医生。',
      },
    },
    {
      read: '牛奶',
      picture: 'water',
      fits: false,
      why: {
        fr: '« 牛奶 » (niúnǎi), le lait de vache, est blanc. Le verre de l’image contient de l’eau : 水 (shuǐ).',
        en: '牛奶 (niúnǎi), cow’s milk, is white. The glass in the picture holds water: 水 (shuǐ).',
        zh: '图片上是一杯水，不是牛奶。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '医生说他要多喝水，这是今天的第五杯。',
      picture: 'drink_water',
      meaning: {
        fr: 'Le médecin dit qu’il doit boire beaucoup d’eau ; c’est son cinquième verre aujourd’hui.',
        en: 'The doctor says he has to drink a lot of water. This is his fifth glass today.',
      },
      why: {
        fr: '« 第五杯 » (dì wǔ bēi), le cinquième verre : il est en train de boire de l’eau, « 喝水 » (hē shuǐ).',
        en: '第五杯 (dì wǔ bēi) is the fifth glass: he is drinking water, 喝水 (hē shuǐ).',
        zh: '图片上的人在喝水。',
      },
    },
    {
      read: '李医生，我病了，昨天晚上没睡觉。',
      picture: 'see_doctor',
      meaning: {
        fr: 'Docteur Li, je suis malade, je n’ai pas dormi de la nuit.',
        en: 'Doctor Li, I’m ill. I didn’t sleep last night.',
      },
      why: {
        fr: 'Quelqu’un dit au docteur Li qu’il est malade, « 我病了 » (wǒ bìng le) : le thermomètre et le médecin.',
        en: 'Somebody tells Doctor Li that he is ill, 我病了 (wǒ bìng le): the thermometer and the doctor.',
        zh: '生病的人在和李医生说话。',
      },
    },
    {
      read: '我女儿没生病，她想在家和小猫玩，不想上学！',
      picture: 'play_with_cat',
      meaning: {
        fr: 'Ma fille n’est pas malade ; elle veut rester jouer avec le petit chat, elle n’a pas envie d’aller à l’école !',
        en: 'My daughter isn’t ill. She wants to stay at home and play with the kitten. She doesn’t feel like going to school!',
      },
      why: {
        fr: '« 没生病 » (méi shēngbìng), elle n’est pas malade ; ce qu’elle veut, c’est jouer avec le chat : 和小猫玩 (hé xiǎo māo wán).',
        en: '没生病 (méi shēngbìng): she isn’t ill; what she wants is to play with the kitten: 和小猫玩 (hé xiǎo māo wán).',
        zh: '她“没生病”，想和小猫玩。',
      },
    },
    {
      read: '十二点了，你怎么还在看电视？睡觉吧！',
      picture: 'watch_television',
      meaning: {
        fr: 'Il est minuit, pourquoi regardes-tu encore la télévision ? Va dormir !',
        en: 'It’s midnight. Why are you still watching TV? Go to bed!',
      },
      why: {
        fr: '« 还在看电视 » (hái zài kàn diànshì) : il regarde encore la télévision. Dormir, « 睡觉 », est ce qu’on lui conseille, pas ce qu’il fait.',
        en: '还在看电视 (hái zài kàn diànshì): he is still watching TV. Sleeping, 睡觉, is what he is told to do, not what he does.',
        zh: '他还没睡觉，“还在看电视”。',
      },
    },
    {
      read: '我先生说饭店的菜不好，他今天在家做午饭。',
      picture: 'cook',
      meaning: {
        fr: 'Mon mari dit que la cuisine du restaurant n’est pas bonne ; aujourd’hui, il prépare le déjeuner à la maison.',
        en: 'My husband says the restaurant’s food isn’t good. He’s making lunch at home today.',
      },
      why: {
        fr: '« 做午饭 » (zuò wǔfàn), c’est préparer le déjeuner : l’homme en tenue de cuisinier. « 我先生 » veut dire « mon mari ».',
        en: '做午饭 (zuò wǔfàn) is to make lunch: the man dressed as a cook. 我先生 means “my husband”.',
        zh: '图片上的男人在做饭。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你怎么了？怎么不说话？',
      answer: '没事，我有点儿冷。',
      meaning: {
        fr: 'Qu’est-ce que tu as ? Pourquoi ne dis-tu rien ? – Ce n’est rien, j’ai un peu froid.',
        en: 'What’s the matter? Why aren’t you talking? – It’s nothing. I’m a bit cold.',
      },
      why: {
        fr: '« 你怎么了 » (nǐ zěnme le) demande ce qui ne va pas ; on répond « 没事 » (méishì), ce n’est rien, pour rassurer.',
        en: '你怎么了 (nǐ zěnme le) asks what is wrong; 没事 (méishì), it’s nothing, is the reply that reassures.',
        zh: '听见“怎么了”，没有问题就说“没事”。',
      },
    },
    {
      read: '医生，我能喝茶吗？',
      answer: '白天可以，晚上不要。',
      meaning: {
        fr: 'Docteur, puis-je boire du thé ? – En journée, oui, mais pas le soir.',
        en: 'Doctor, may I drink tea? – In the daytime, yes. Not in the evening.',
      },
      why: {
        fr: '« 能……吗 » (néng… ma) demande une permission : 可以 (kěyǐ), c’est permis, 不要 (búyào), il ne faut pas.',
        en: '能……吗 (néng… ma) asks for permission: 可以 (kěyǐ), it is all right, 不要 (búyào), better not.',
        zh: '问“能……吗”，可以回答“可以”，也可以回答“不要”。',
      },
    },
    {
      read: '请问，张医生在吗？',
      answer: '对不起，她今年不在这儿工作了。',
      meaning: {
        fr: 'Bonjour, la docteure Zhang est-elle là ? – Désolé, elle ne travaille plus ici cette année.',
        en: 'Excuse me, is Doctor Zhang in? – Sorry, she isn’t working here any more this year.',
      },
      why: {
        fr: '« 在吗 » (zài ma) demande si quelqu’un est là ; « 不在这儿工作了 » (bú zài zhèr gōngzuò le) : elle ne travaille plus ici.',
        en: '在吗 (zài ma) asks whether somebody is in; 不在这儿工作了 (bú zài zhèr gōngzuò le): she no longer works here.',
        zh: '问“在吗”，回答说她不在这儿了。',
      },
    },
    {
      read: '谁和弟弟去医院了？',
      answer: '是爸爸，妈妈今天要上班。',
      meaning: {
        fr: 'Qui est allé à l’hôpital avec ton petit frère ? – Papa ; maman doit travailler aujourd’hui.',
        en: 'Who went to the hospital with your younger brother? – Dad. Mum has to work today.',
      },
      why: {
        fr: '« 谁 » (shéi) demande une personne : 爸爸 (bàba), papa. La mère travaille, c’est la raison.',
        en: '谁 (shéi) asks for a person: 爸爸 (bàba), Dad. The mother has to work, which is the reason.',
        zh: '“谁”问的是人：爸爸和弟弟去了。',
      },
    },
    {
      read: '孩子们什么时候睡觉，什么时候起床？',
      answer: '晚上九点，早上七点。',
      meaning: {
        fr: 'Quand les enfants se couchent-ils, et quand se lèvent-ils ? – À neuf heures du soir et à sept heures du matin.',
        en: 'When do the children go to bed, and when do they get up? – At nine in the evening and seven in the morning.',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou), quand, est demandé deux fois : il faut deux heures, 九点 (jiǔ diǎn) et 七点 (qī diǎn).',
        en: '什么时候 (shénme shíhou), when, is asked twice, so it takes two times: 九点 (jiǔ diǎn) and 七点 (qī diǎn).',
        zh: '问了两个“什么时候”，所以回答两个时间。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '今天有点儿冷，你____穿一件衣服吧。',
      answer: '多',
      meaning: {
        fr: 'Il fait un peu froid aujourd’hui, mets donc un vêtement de plus.',
        en: 'It’s a bit cold today. Put on something more.',
      },
      why: {
        fr: '« 多 » (duō) devant le verbe veut dire « de plus » : 多穿一件 (duō chuān yí jiàn), mettre un vêtement de plus.',
        en: '多 (duō) before a verb means “more”: 多穿一件 (duō chuān yí jiàn), to put on one more thing.',
        zh: '天气冷，要“多穿”，不能“少穿”。',
      },
    },
    {
      read: '我妈妈七十岁____，还在医院工作呢。',
      answer: '了',
      meaning: {
        fr: 'Ma mère a soixante-dix ans maintenant, et elle travaille encore à l’hôpital.',
        en: 'My mum’s seventy now, and she still works at the hospital.',
      },
      why: {
        fr: '« 了 » après un âge dit qu’on y est arrivé : 七十岁了 (qīshí suì le), elle a maintenant soixante-dix ans.',
        en: '了 after an age tells that it has been reached: 七十岁了 (qīshí suì le), she is seventy by now.',
        zh: '去年还不是七十岁，今年是了：七十岁了。',
      },
    },
    {
      read: '我昨天晚上没睡觉，现在想____一下。',
      answer: '休息',
      meaning: {
        fr: 'Je n’ai pas dormi la nuit dernière ; maintenant, j’ai envie de me reposer un peu.',
        en: 'I didn’t sleep last night. I’d like to rest a little now.',
      },
      why: {
        fr: '« 想 » veut un verbe, et « 一下 » (yíxià), un peu, le suit. Après une nuit blanche, on se repose : 休息 (xiūxi).',
        en: '想 takes a verb, and 一下 (yíxià), a little, follows it. After a night without sleep one rests: 休息 (xiūxi).',
        zh: '没睡觉，所以想“休息一下”。',
      },
    },
    {
      read: '他不是医生，他在医院____饭。',
      answer: '做',
      meaning: {
        fr: 'Il n’est pas médecin, il fait la cuisine à l’hôpital.',
        en: 'He isn’t a doctor. He does the cooking at the hospital.',
      },
      why: {
        fr: '« 饭 » (fàn), le repas, demande un verbe : 做饭 (zuò fàn), faire la cuisine.',
        en: '饭 (fàn), a meal, needs a verb: 做饭 (zuò fàn), to cook.',
        zh: '在医院工作的人，有的看病，有的做饭。',
      },
    },
    {
      read: '这个医院很____，有六百个医生。',
      answer: '大',
      meaning: {
        fr: 'Cet hôpital est très grand, il y a six cents médecins.',
        en: 'This hospital’s very big. It has six hundred doctors.',
      },
      why: {
        fr: 'Un lieu avec tant de monde est grand, « 大 » (dà). « 多 », nombreux, se dirait des médecins, pas de l’hôpital.',
        en: 'A place with so many people is big, 大 (dà). 多, many, would be said of the doctors, not of the hospital.',
        zh: '医生很“多”，医院很“大”。',
      },
    },
  ],
} satisfies Hsk1Paper;

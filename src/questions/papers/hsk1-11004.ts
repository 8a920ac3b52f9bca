/*
 * Holds one complete beginner-level Chinese practice paper as plain data, built around life at
 * home, with no logic of its own. Four listening sections, whose items carry spoken text in say,
 * come before four reading sections, whose items carry read or a gapped sentence. Each item pairs
 * its prompt with a solution and a why text in French, English and simple Chinese that argues from
 * that exact prompt, solution and picture. Changing one of them therefore means rechecking the
 * others in all three languages. The type-only import disappears at compile time, so the module's
 * sole runtime content is the exported object.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * The satisfies check at the end rejects a wrong shape while keeping the object's own inferred
 * type. Where say is a pair, audio_dialogue_image_choice holds two speakers' turns, but
 * audio_choice holds a statement, then the question about it. Wrong options there reuse what is
 * heard: six apples less four eaten gives 两个, against 四个 and 六个; 8 March plus one day gives 三月九号,
 * against 三月八号. Sections without others or wrong need distinct solutions, each fitting one prompt:
 * 件 suits only the gap after 两. With fits false, why names what the picture really shows, so a new
 * picture key needs new explanations.
 */
export default {
  theme: { fr: 'À la maison', en: 'At home', zh: '在家里' },
  audio_true_false_with_image: [
    {
      say: '喝牛奶',
      picture: 'drink_water',
      fits: false,
      meaning: { fr: 'boire du lait', en: 'to drink milk' },
      why: {
        fr: '« 喝牛奶 » (hē niúnǎi) veut dire « boire du lait ». Dans le verre de l’image, il y a de l’eau : 水 (shuǐ).',
        en: '喝牛奶 (hē niúnǎi) means “to drink milk”. The glass in the picture holds water: 水 (shuǐ).',
        zh: '“牛奶”是白色的，图片上的杯子里是水。',
      },
    },
    {
      say: '唱歌',
      picture: 'listen_music',
      fits: false,
      meaning: { fr: 'chanter', en: 'to sing' },
      why: {
        fr: '« 唱歌 » (chàng gē), c’est chanter. L’image montre un garçon et un casque audio : il écoute des chansons, 听歌 (tīng gē).',
        en: '唱歌 (chàng gē) is to sing. The picture shows a boy and headphones: he is listening to songs, 听歌 (tīng gē).',
        zh: '“唱歌”用嘴，“听歌”用耳朵。图片上有耳机，所以是听歌。',
      },
    },
    {
      say: '吃苹果',
      picture: 'eat_apple',
      fits: true,
      meaning: { fr: 'manger une pomme', en: 'to eat an apple' },
      why: {
        fr: '« 吃苹果 » (chī píngguǒ) : manger une pomme. Le verbe vient d’abord, puis ce que l’on mange.',
        en: '吃苹果 (chī píngguǒ) is to eat an apple. The verb comes first, then what is eaten.',
        zh: '中文先说动词“吃”，再说吃的东西“苹果”。',
      },
    },
    {
      say: '妈妈和女儿',
      picture: 'mother_and_son',
      fits: false,
      meaning: { fr: 'une mère et sa fille', en: 'a mother and her daughter' },
      why: {
        fr: '« 女儿 » (nǚ’ér), c’est la fille. L’image montre une mère et son fils : 儿子 (érzi).',
        en: '女儿 (nǚ’ér) is a daughter. The picture shows a mother and her son: 儿子 (érzi).',
        zh: '图片上的孩子是男孩儿，所以是“儿子”，不是“女儿”。',
      },
    },
    {
      say: '看书',
      picture: 'read',
      fits: true,
      meaning: { fr: 'lire', en: 'to read' },
      why: {
        fr: '« 看 » (kàn) veut dire « regarder », mais devant « 书 » (shū), le livre, il veut dire « lire ».',
        en: '看 (kàn) means “to look”, but before 书 (shū), “book”, it means “to read”.',
        zh: '“看”后边是“书”，意思就是读书。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '下雪了，孩子们都在外边玩。',
      picture: 'snow',
      others: ['rain', 'sun'],
      meaning: {
        fr: 'Il neige ; les enfants jouent tous dehors.',
        en: 'It’s snowing; the children are all playing outside.',
      },
      why: {
        fr: '« 下雪了 » (xià xuě le) : il neige. S’il pleuvait, on entendrait « 下雨了 » (xià yǔ le).',
        en: '下雪了 (xià xuě le): it is snowing. Rain would be 下雨了 (xià yǔ le).',
        zh: '句子里说“下雪了”，不是“下雨了”。',
      },
    },
    {
      say: '姐姐在房间里写汉字呢。',
      picture: 'write',
      others: ['read', 'speak'],
      meaning: {
        fr: 'Ma grande sœur est dans sa chambre, en train d’écrire des caractères.',
        en: 'My older sister is in her room, writing Chinese characters.',
      },
      why: {
        fr: '« 写汉字 » (xiě Hànzì) : écrire des caractères. On peut aussi les lire, mais ce serait « 读 » (dú).',
        en: '写汉字 (xiě Hànzì) is to write characters. One can read them too, but that would be 读 (dú).',
        zh: '写字用笔，看书用眼睛，说话用嘴。姐姐在“写”。',
      },
    },
    {
      say: '早饭我吃了面包，还喝了一杯牛奶。',
      picture: 'bread_and_milk',
      others: ['bun_and_milk', 'egg_and_milk'],
      meaning: {
        fr: 'Au petit-déjeuner, j’ai mangé du pain et bu un verre de lait.',
        en: 'For breakfast I had bread and a glass of milk.',
      },
      why: {
        fr: '« 面包 » (miànbāo), c’est le pain ; « 包子 » (bāozi), le petit pain farci cuit à la vapeur.',
        en: '面包 (miànbāo) is bread; 包子 (bāozi) is a steamed, filled bun.',
        zh: '他吃的是“面包”。“包子”也有“包”字，要听清楚。',
      },
    },
    {
      say: '我们七点去看电影，好吗？',
      picture: 'seven_oclock',
      others: ['one_oclock', 'ten_oclock'],
      meaning: { fr: 'On va au cinéma à sept heures, d’accord ?', en: 'Shall we go to the cinema at seven?' },
      why: {
        fr: '« 七点 » (qī diǎn) : sept heures. « 七 » (qī) et « 一 » (yī) ont la même voyelle et le même ton ; seul le début les distingue.',
        en: '七点 (qī diǎn) is seven o’clock. 七 (qī) and 一 (yī) have the same vowel and the same tone; only the beginning tells them apart.',
        zh: '“七”和“一”听起来有点儿像，句子里说的是“七点”。',
      },
    },
    {
      say: '爸爸想买一个新手机。',
      picture: 'phone',
      others: ['computer', 'television'],
      meaning: {
        fr: 'Papa voudrait acheter un nouveau téléphone.',
        en: 'Dad would like to buy a new phone.',
      },
      why: {
        fr: '« 手机 » (shǒujī), c’est le téléphone portable. L’ordinateur se dit « 电脑 » (diànnǎo), la télévision « 电视 » (diànshì).',
        en: '手机 (shǒujī) is a mobile phone. A computer is 电脑 (diànnǎo), a television 电视 (diànshì).',
        zh: '“手机”能放在手里。“电脑”和“电视”都是“电”字开头。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['饺子好吃吗？', '好吃，我还能吃十个！'],
      picture: 'dumplings',
      meaning: {
        fr: 'Les raviolis sont bons ? – Oui, je pourrais encore en manger dix !',
        en: 'Are the dumplings good? – Yes, I could eat another ten!',
      },
      why: {
        fr: 'On parle de raviolis chinois, 饺子 (jiǎozi). « 还能吃十个 » (hái néng chī shí ge) : il pourrait en manger encore dix !',
        en: 'They are talking about Chinese dumplings, 饺子 (jiǎozi). 还能吃十个 (hái néng chī shí ge): there is room for ten more!',
        zh: '“还能吃十个”说的是再吃十个饺子。',
      },
    },
    {
      say: ['喂，李月在吗？', '她在睡觉，你下午再打电话吧。'],
      picture: 'sleep',
      meaning: {
        fr: 'Allô, est-ce que Li Yue est là ? – Elle dort ; rappelle cet après-midi.',
        en: 'Hello, is Li Yue there? – She’s sleeping. Call again this afternoon.',
      },
      why: {
        fr: '« 在睡觉 » (zài shuìjiào) : elle est en train de dormir. Devant un verbe, « 在 » dit que l’action est en cours.',
        en: '在睡觉 (zài shuìjiào): she is sleeping. Before a verb, 在 says that something is going on now.',
        zh: '李月现在不能听电话，因为她在睡觉。',
      },
    },
    {
      say: ['这只小狗叫什么名字？', '它叫小雪，今年三岁了。'],
      picture: 'dog',
      meaning: {
        fr: 'Comment s’appelle ce petit chien ? – Il s’appelle Xiaoxue, il a trois ans.',
        en: 'What’s this little dog called? – It’s called Xiaoxue. It’s three.',
      },
      why: {
        fr: '« 小狗 » (xiǎo gǒu) : un petit chien. Pour un animal, « il » s’écrit « 它 » (tā).',
        en: '小狗 (xiǎo gǒu) is a little dog. For an animal, “it” is written 它 (tā).',
        zh: '“小雪”是小狗的名字。说动物用“它”。',
      },
    },
    {
      say: ['我想去外边玩。', '现在不能去，下雨了。'],
      picture: 'rain',
      meaning: {
        fr: 'Je voudrais aller jouer dehors. – Ce n’est pas possible maintenant, il pleut.',
        en: 'I want to go and play outside. – You can’t now, it’s raining.',
      },
      why: {
        fr: 'On ne peut pas sortir à cause de la pluie : « 下雨了 » (xià yǔ le), il s’est mis à pleuvoir.',
        en: 'They can’t go out because of the rain: 下雨了 (xià yǔ le), it has started to rain.',
        zh: '外边下雨了，所以现在不能去玩。',
      },
    },
    {
      say: ['你昨天和谁去看电影了？', '和我女朋友，那个电影很好看。'],
      picture: 'cinema',
      meaning: {
        fr: 'Avec qui es-tu allé au cinéma hier ? – Avec ma petite amie ; le film était très bien.',
        en: 'Who did you go to the cinema with yesterday? – With my girlfriend. The film was very good.',
      },
      why: {
        fr: 'Les deux phrases parlent d’un film : 电影 (diànyǐng). « 和谁 » (hé shéi) veut dire « avec qui ».',
        en: 'Both sentences are about a film: 电影 (diànyǐng). 和谁 (hé shéi) means “with whom”.',
        zh: '“和谁”问一起去的人，他们说的都是“电影”。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['今天是三月八号，我明天休息。', '他几月几号休息？'],
      answer: '三月九号',
      wrong: ['三月八号', '三月十号'],
      meaning: {
        fr: 'Nous sommes le 8 mars ; demain, je me repose. – À quelle date se repose-t-il ?',
        en: 'Today is 8 March; I have tomorrow off. – On what date does he have a day off?',
      },
      why: {
        fr: 'Nous sommes le 8 mars ; « 明天 » (míngtiān), demain, ce sera le 9 : 三月九号 (sān yuè jiǔ hào). En chinois, le mois précède le jour.',
        en: 'Today is 8 March, so 明天 (míngtiān), tomorrow, is the 9th: 三月九号 (sān yuè jiǔ hào). In Chinese the month comes before the day.',
        zh: '今天是八号，明天就是九号。先说“月”，再说“号”。',
      },
    },
    {
      say: ['先生，您好！我去北京大学，四十分钟能到吗？', '他在哪儿？'],
      answer: '出租车上',
      wrong: ['大学里', '飞机上'],
      meaning: {
        fr: 'Bonjour, monsieur ! Je vais à l’Université de Pékin ; peut-on y être en quarante minutes ? – Où est-il ?',
        en: 'Hello! I’m going to Peking University. Can we get there in forty minutes? – Where is he?',
      },
      why: {
        fr: 'Il dit où il va, 我去北京大学 (wǒ qù Běijīng Dàxué), et demande s’il y sera en quarante minutes : il parle au chauffeur d’un taxi, 出租车 (chūzūchē). À l’université, il n’y est pas encore.',
        en: 'He says where he is going, 我去北京大学 (wǒ qù Běijīng Dàxué), and asks whether forty minutes will do: he is talking to a taxi driver, in a 出租车 (chūzūchē). He isn’t at the university yet.',
        zh: '他告诉司机去哪儿，还问四十分钟能不能到，所以他在出租车上。',
      },
    },
    {
      say: ['妹妹爱唱歌，弟弟爱玩电脑，我爱看电影。', '他弟弟喜欢做什么？'],
      answer: '玩电脑',
      wrong: ['唱歌', '看电影'],
      meaning: {
        fr: 'Ma petite sœur aime chanter, mon petit frère aime jouer à l’ordinateur, et moi, j’aime les films. – Qu’est-ce que son petit frère aime faire ?',
        en: 'My younger sister loves singing, my younger brother loves playing on the computer, and I love films. – What does his younger brother like doing?',
      },
      why: {
        fr: 'Chacun aime autre chose. « 弟弟 » (dìdi), le petit frère, aime jouer à l’ordinateur : 玩电脑 (wán diànnǎo).',
        en: 'Each of them likes something else. 弟弟 (dìdi), the younger brother, likes to play on the computer: 玩电脑 (wán diànnǎo).',
        zh: '爱唱歌的是妹妹，弟弟爱玩电脑。',
      },
    },
    {
      say: ['妈妈买了六个苹果，我和弟弟吃了四个。', '现在还有几个苹果？'],
      answer: '两个',
      wrong: ['四个', '六个'],
      meaning: {
        fr: 'Maman a acheté six pommes ; mon petit frère et moi en avons mangé quatre. – Combien de pommes reste-t-il ?',
        en: 'Mum bought six apples; my younger brother and I ate four. – How many apples are left?',
      },
      why: {
        fr: 'Six pommes (六个) moins les quatre mangées (吃了四个) : il en reste deux, 两个 (liǎng ge).',
        en: 'Six apples (六个) less the four they ate (吃了四个) leaves two: 两个 (liǎng ge).',
        zh: '六个苹果，吃了四个，还有两个。',
      },
    },
    {
      say: ['小猫不在椅子上，也不在桌子下边，它在电脑上睡觉呢。', '小猫在哪儿？'],
      answer: '电脑上',
      wrong: ['椅子上', '桌子下边'],
      meaning: {
        fr: 'Le petit chat n’est ni sur la chaise ni sous la table ; il dort sur l’ordinateur. – Où est le petit chat ?',
        en: 'The kitten isn’t on the chair or under the table; it’s asleep on the computer. – Where is the kitten?',
      },
      why: {
        fr: '« 不在……也不在…… » (bú zài… yě bú zài…) écarte deux endroits ; le chat dort sur l’ordinateur : 电脑上 (diànnǎo shang).',
        en: '不在……也不在…… (bú zài… yě bú zài…) rules out two places; the cat is asleep on the computer: 电脑上 (diànnǎo shang).',
        zh: '前面两个地方都是“不在”，小猫在电脑上。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '狗',
      picture: 'cat',
      fits: false,
      why: {
        fr: '« 狗 » (gǒu), c’est le chien. L’image montre un chat : 猫 (māo). Les deux caractères ont à gauche la clé des animaux, 犭.',
        en: '狗 (gǒu) is a dog. The picture shows a cat: 猫 (māo). Both characters have 犭, the sign for animals, on the left.',
        zh: '图片上是猫，不是狗。这两个字都有“犭”，右边不一样。',
      },
    },
    {
      read: '桌子',
      picture: 'table',
      fits: true,
      why: {
        fr: '« 桌子 » (zhuōzi) veut dire « table ». La chaise se dit « 椅子 » (yǐzi).',
        en: '桌子 (zhuōzi) means “table”. A chair is 椅子 (yǐzi).',
        zh: '“桌子”和“椅子”都有“子”，第一个字不一样。',
      },
    },
    {
      read: '热',
      picture: 'hot',
      fits: true,
      why: {
        fr: '« 热 » (rè) veut dire « chaud ». Son contraire est « 冷 » (lěng), « froid ».',
        en: '热 (rè) means “hot”. Its opposite is 冷 (lěng), “cold”.',
        zh: '太阳很大，图片上的人觉得很热。',
      },
    },
    {
      read: '包子',
      picture: 'dumplings',
      fits: false,
      why: {
        fr: '« 包子 » (bāozi), c’est un petit pain farci, rond et blanc. L’image montre des raviolis : 饺子 (jiǎozi).',
        en: '包子 (bāozi) is a steamed bun, round and white. The picture shows dumplings: 饺子 (jiǎozi).',
        zh: '包子是圆的，饺子是弯的。图片上是饺子。',
      },
    },
    {
      read: '晚上',
      picture: 'night',
      fits: true,
      why: {
        fr: '« 晚上 » (wǎnshang), c’est le soir et le début de la nuit : on voit la lune et les étoiles. Le matin se dit « 早上 » (zǎoshang).',
        en: '晚上 (wǎnshang) is the evening or night: the moon and the stars are out. The morning is 早上 (zǎoshang).',
        zh: '图片上有月亮和星星，是晚上。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '爸爸下班了，正在做饭呢。',
      picture: 'cook',
      meaning: {
        fr: 'Papa a fini sa journée ; il est en train de préparer le repas.',
        en: 'Dad has finished work and is cooking.',
      },
      why: {
        fr: '« 做饭 » (zuò fàn) : préparer le repas. « 下班了 » (xiàbān le) dit seulement que sa journée de travail est finie.',
        en: '做饭 (zuò fàn) is to cook a meal. 下班了 (xiàbān le) only says that he has finished work.',
        zh: '“正在做饭”是他现在做的事。',
      },
    },
    {
      read: '今天天气真好，不冷也不热。',
      picture: 'sun',
      meaning: {
        fr: 'Il fait vraiment beau aujourd’hui, ni froid ni chaud.',
        en: 'The weather is really nice today, neither cold nor hot.',
      },
      why: {
        fr: '« 天气真好 » (tiānqì zhēn hǎo) : il fait vraiment beau. « 不冷也不热 » : ni froid ni chaud.',
        en: '天气真好 (tiānqì zhēn hǎo): the weather is really nice. 不冷也不热 is “neither cold nor hot”.',
        zh: '“真好”的天气没有雨，也没有雪。',
      },
    },
    {
      read: '妈妈，我生病了，不想吃饭。',
      picture: 'ill',
      meaning: {
        fr: 'Maman, je suis malade, je n’ai pas envie de manger.',
        en: 'Mum, I’m ill. I don’t want to eat.',
      },
      why: {
        fr: '« 生病了 » (shēngbìng le) : je suis malade. C’est pourquoi l’enfant n’a pas envie de manger.',
        en: '生病了 (shēngbìng le): I am ill. That is why the child doesn’t feel like eating.',
        zh: '“不想吃饭”是因为“生病了”。',
      },
    },
    {
      read: '妹妹很喜欢吃面条儿，不喜欢吃米饭。',
      picture: 'eat_noodles',
      meaning: {
        fr: 'Ma petite sœur aime beaucoup les nouilles, mais pas le riz.',
        en: 'My younger sister likes noodles a lot, but not rice.',
      },
      why: {
        fr: '« 很喜欢 » (hěn xǐhuan) va avec les nouilles, 面条儿 (miàntiáor) ; « 不喜欢 », avec le riz, 米饭 (mǐfàn).',
        en: '很喜欢 (hěn xǐhuan), “likes very much”, goes with noodles, 面条儿 (miàntiáor); 不喜欢 goes with rice, 米饭 (mǐfàn).',
        zh: '句子里有两种吃的，要看清楚哪个前边是“不喜欢”。',
      },
    },
    {
      read: '弟弟没在学习，他在玩手机。',
      picture: 'play_games',
      meaning: {
        fr: 'Mon petit frère n’est pas en train d’étudier ; il joue sur son téléphone.',
        en: 'My younger brother isn’t studying; he’s playing on his phone.',
      },
      why: {
        fr: '« 没在学习 » (méi zài xuéxí) : il n’est pas en train d’étudier ; il joue sur son téléphone, 玩手机 (wán shǒujī).',
        en: '没在学习 (méi zài xuéxí): he is not studying; he is playing on his phone, 玩手机 (wán shǒujī).',
        zh: '“没在学习”说的是现在没做的事，“在玩手机”才是现在做的事。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '外边冷不冷？',
      answer: '下雪了，多穿一件衣服吧。',
      meaning: {
        fr: 'Fait-il froid dehors ? – Il neige ; mets un vêtement de plus.',
        en: 'Is it cold outside? – It’s snowing. Put on an extra layer.',
      },
      why: {
        fr: '« 冷不冷 » (lěng bu lěng) demande s’il fait froid : l’adjectif, puis sa négation, remplace « 吗 ». La neige, 雪 (xuě), et le vêtement de plus disent oui.',
        en: '冷不冷 (lěng bu lěng) asks whether it is cold: the adjective and its negation do the work of 吗. The snow, 雪 (xuě), and the extra piece of clothing say yes.',
        zh: '“冷不冷”就是“冷吗”。外边下雪了，要多穿衣服，所以很冷。',
      },
    },
    {
      read: '你弟弟会做饭吗？',
      answer: '会，他的菜很好吃。',
      meaning: {
        fr: 'Ton petit frère sait-il faire la cuisine ? – Oui, ses plats sont très bons.',
        en: 'Can your younger brother cook? – Yes, his food is delicious.',
      },
      why: {
        fr: '« 会……吗 » (huì… ma) demande si quelqu’un sait faire quelque chose ; pour dire oui, on reprend le verbe : 会.',
        en: '会……吗 (huì… ma) asks whether somebody can do something; to say yes, repeat the verb: 会.',
        zh: '问题用“会……吗”，回答可以说“会”或者“不会”。',
      },
    },
    {
      read: '妈妈，我可以再吃一个包子吗？',
      answer: '好，晚饭少吃一点儿。',
      meaning: {
        fr: 'Maman, puis-je manger encore un petit pain farci ? – D’accord, mais mange un peu moins ce soir.',
        en: 'Mum, may I have another steamed bun? – All right, but eat a little less at dinner.',
      },
      why: {
        fr: '« 可以……吗 » (kěyǐ… ma) demande la permission, et « 好 » (hǎo) la donne. « 少吃 » (shǎo chī), c’est manger moins.',
        en: '可以……吗 (kěyǐ… ma) asks for permission, and 好 (hǎo) gives it. 少吃 (shǎo chī) is to eat less.',
        zh: '孩子想再吃一个包子，妈妈说“好”，就是可以。',
      },
    },
    {
      read: '桌子上的书是谁的？',
      answer: '是我妹妹的。',
      meaning: {
        fr: 'À qui est le livre sur la table ? – À ma petite sœur.',
        en: 'Whose is the book on the table? – My younger sister’s.',
      },
      why: {
        fr: '« 谁的 » (shéi de), « à qui ? », appelle une personne suivie de « 的 » : 我妹妹的, à ma petite sœur.',
        en: '谁的 (shéi de), “whose?”, calls for a person followed by 的: 我妹妹的, my younger sister’s.',
        zh: '“谁的”问书是哪个人的，回答是“我妹妹的”。',
      },
    },
    {
      read: '你妈妈哪天来？',
      answer: '二十一号。',
      meaning: {
        fr: 'Quel jour ta mère arrive-t-elle ? – Le 21.',
        en: 'Which day is your mother coming? – On the 21st.',
      },
      why: {
        fr: '« 哪天 » (nǎ tiān) demande quel jour. Le jour du mois se dit avec un nombre et « 号 » (hào).',
        en: '哪天 (nǎ tiān) asks which day. The day of the month is a number and 号 (hào).',
        zh: '“哪天”问日期，回答是“二十一号”。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '妈妈昨天买了两____新衣服。',
      answer: '件',
      meaning: {
        fr: 'Hier, maman a acheté deux nouveaux vêtements.',
        en: 'Yesterday Mum bought two new pieces of clothing.',
      },
      why: {
        fr: 'Entre un nombre et « 衣服 » (vêtement), il faut le spécificatif « 件 » (jiàn) : 两件衣服.',
        en: 'Between a number and 衣服 (clothes) goes the measure word 件 (jiàn): 两件衣服.',
        zh: '说衣服用“件”：一件、两件、三件。',
      },
    },
    {
      read: '这个菜____好吃了，我想再吃一点儿。',
      answer: '太',
      meaning: {
        fr: 'Ce plat est vraiment délicieux, j’en voudrais encore un peu.',
        en: 'This dish is so delicious, I’d like a little more.',
      },
      why: {
        fr: '« 太……了 » (tài… le) entoure l’adjectif : 太好吃了, c’est vraiment délicieux.',
        en: '太……了 (tài… le) goes around the adjective: 太好吃了, it is really delicious.',
        zh: '“太……了”中间放形容词：太好吃了。',
      },
    },
    {
      read: '你们吃吧，妈妈____打电话呢。',
      answer: '正在',
      meaning: { fr: 'Mangez, maman est au téléphone.', en: 'You go ahead and eat. Mum is on the phone.' },
      why: {
        fr: '« 正在……呢 » (zhèngzài… ne) entoure une action en cours : elle est au téléphone.',
        en: '正在……呢 (zhèngzài… ne) goes around something that is going on now: she is on the phone.',
        zh: '“正在……呢”说现在做的事。',
      },
    },
    {
      read: '今天晚饭有____菜？',
      answer: '什么',
      meaning: {
        fr: 'Quels plats y a-t-il au dîner aujourd’hui ?',
        en: 'What dishes are there for dinner today?',
      },
      why: {
        fr: '« 什么 » (shénme) devant un nom veut dire « quel » : 什么菜, quels plats.',
        en: '什么 (shénme) before a noun means “what”: 什么菜, what dishes.',
        zh: '这是一个问题，问晚饭吃哪些菜，所以用“什么”。',
      },
    },
    {
      read: '我____中文歌很好听。',
      answer: '觉得',
      meaning: {
        fr: 'Je trouve que les chansons chinoises sont très belles.',
        en: 'I think Chinese songs sound lovely.',
      },
      why: {
        fr: '« 觉得 » (juéde), « trouver », annonce un avis : je trouve que les chansons chinoises sont belles.',
        en: '觉得 (juéde), “to find”, introduces an opinion: I find Chinese songs lovely.',
        zh: '说自己的看法，用“觉得”。',
      },
    },
  ],
} satisfies Hsk1Paper;

/*
 * Supplies one Chinese listening and reading exercise set on weather and clothes as plain data,
 * with nothing computed when it loads. The four audio sections hold their prompt in `say`, while
 * the image-text, text-image, matching and cloze sections hold it in `read`. Each item carries its
 * own solution, as a `fits` verdict, a `picture` key or an `answer` string, next to a trilingual
 * `why` that argues for that solution. The prompt, solution, distractors and explanations are tied
 * only by their content, so changing one usually means rewriting the others. The type import is
 * used only for checking and leaves nothing at run time.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * `satisfies` checks the literal against `Hsk1Paper` while the export keeps its own inferred type.
 * Where an item lists `others` or `wrong`, those are two distractors and exclude the solution; the
 * explanations often name them, so swapping one can leave a `why` talking about an absent option.
 * Sections without distractors keep their five solutions distinct, so no picture or answer repeats
 * there. Numeric items must still add up after an edit: 三百块 halved gives 一百五十块, and 二月 plus two
 * months gives 四月, with 二月 kept as a distractor because the prompt says it aloud.
 */
export default {
  theme: { fr: 'Le temps et les vêtements', en: 'Weather and clothes', zh: '天气和衣服' },
  audio_true_false_with_image: [
    {
      say: '中午',
      picture: 'night',
      fits: false,
      meaning: { fr: 'midi', en: 'noon' },
      why: {
        fr: '« 中午 » (zhōngwǔ), c’est le milieu de la journée. Sur l’image, il fait nuit : 晚上 (wǎnshang).',
        en: '中午 (zhōngwǔ) is the middle of the day. In the picture it is night: 晚上 (wǎnshang).',
        zh: '“中午”是白天十二点左右，图片上是晚上。',
      },
    },
    {
      say: '玩雪',
      picture: 'play_in_snow',
      fits: true,
      meaning: { fr: 'jouer dans la neige', en: 'to play in the snow' },
      why: {
        fr: '« 玩 » (wán), c’est jouer, et « 雪 » (xuě), la neige : l’enfant a fait un bonhomme de neige.',
        en: '玩 (wán) is to play, and 雪 (xuě) is snow: the child has made a snowman.',
        zh: '图片上的孩子做了一个雪人，他在“玩雪”。',
      },
    },
    {
      say: '两杯热茶',
      picture: 'two_teas',
      fits: true,
      meaning: { fr: 'deux tasses de thé chaud', en: 'two cups of hot tea' },
      why: {
        fr: 'Deux tasses, « 两杯 » (liǎng bēi), et de la vapeur : le thé est chaud, 热 (rè).',
        en: 'There are two cups, 两杯 (liǎng bēi), and steam rises from them: the tea is hot, 热 (rè).',
        zh: '图片上有两杯茶，杯子上有热气，所以是热茶。',
      },
    },
    {
      say: '天冷了',
      picture: 'hot',
      fits: false,
      meaning: { fr: 'il commence à faire froid', en: 'it’s getting cold' },
      why: {
        fr: '« 冷 » (lěng) veut dire « froid ». Le visage rouge sous le soleil dit le contraire : 热 (rè).',
        en: '冷 (lěng) means “cold”. The red face in the sun says the opposite: 热 (rè).',
        zh: '“冷”和“热”意思相反，图片上的人很热。',
      },
    },
    {
      say: '坐出租车',
      picture: 'take_taxi',
      fits: true,
      meaning: { fr: 'prendre un taxi', en: 'to take a taxi' },
      why: {
        fr: '« 出租车 » (chūzūchē) est un taxi ; pour le prendre, on dit « 坐 » (zuò), s’asseoir.',
        en: '出租车 (chūzūchē) is a taxi; to take one is 坐 (zuò), “to sit”.',
        zh: '图片上有一辆出租车，坐车的人说“坐”，司机说“开”。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '小雪，天太冷了，你穿这件去学校吧。',
      picture: 'warm_clothes',
      others: ['dress', 'shirt'],
      meaning: {
        fr: 'Xiaoxue, il fait trop froid, mets ça pour aller à l’école.',
        en: 'Xiaoxue, it’s too cold out. Wear this to school.',
      },
      why: {
        fr: 'Rien ne nomme le vêtement : c’est « 冷 » (lěng), froid, qui décide. Une robe ou un t-shirt iraient s’il faisait chaud, 热 (rè).',
        en: 'The garment isn’t named: 冷 (lěng), cold, decides. A dress or a T-shirt would do if it were hot, 热 (rè).',
        zh: '天气“冷”，要穿大衣，不穿裙子和T恤。',
      },
    },
    {
      say: '雨太大了，今天没有飞机，我们坐火车回家。',
      picture: 'take_train',
      others: ['take_plane', 'take_taxi'],
      meaning: {
        fr: 'Il pleut trop fort, il n’y a pas d’avion aujourd’hui ; nous rentrons en train.',
        en: 'It’s raining too hard and there are no planes today. We’re going home by train.',
      },
      why: {
        fr: '« 没有飞机 » (méiyǒu fēijī) : pas d’avion. On rentre en train, 火车 (huǒchē).',
        en: '没有飞机 (méiyǒu fēijī): there is no plane. They go home by train, 火车 (huǒchē).',
        zh: '“没有飞机”，所以他们坐的是火车。',
      },
    },
    {
      say: '明天天气好，大家八点半在学校见。',
      picture: 'half_past_eight',
      others: ['eight_oclock', 'half_past_seven'],
      meaning: {
        fr: 'Demain, il fera beau ; tout le monde se retrouve à l’école à huit heures et demie.',
        en: 'The weather will be good tomorrow. Everyone meet at school at half past eight.',
      },
      why: {
        fr: '« 八点半 » (bā diǎn bàn) : huit heures et demie. « 半 », la moitié, met la grande aiguille sur le six, et la petite a dépassé le huit.',
        en: '八点半 (bā diǎn bàn) is half past eight. 半, “half”, puts the long hand on the six, and the short one is past the eight.',
        zh: '“八点半”是八点三十分，不是八点，也不是七点半。',
      },
    },
    {
      say: '我哥哥八月不上课，他在饭店工作。',
      picture: 'restaurant',
      others: ['supermarket', 'company'],
      meaning: {
        fr: 'Mon grand frère n’a pas cours en août ; il travaille dans un restaurant.',
        en: 'My older brother has no classes in August. He’s working at a restaurant.',
      },
      why: {
        fr: 'On travaille aussi dans un supermarché, 超市 (chāoshì), ou dans une entreprise, 公司 (gōngsī) ; lui est dans un restaurant : 饭店 (fàndiàn).',
        en: 'People work in supermarkets, 超市 (chāoshì), and companies, 公司 (gōngsī), too; he is at a restaurant: 饭店 (fàndiàn).',
        zh: '三个地方都有人工作，他工作的地方是饭店。',
      },
    },
    {
      say: '今天下雨，妹妹在家里和小猫玩。',
      picture: 'play_with_cat',
      others: ['play_with_dog', 'walk_in_rain'],
      meaning: {
        fr: 'Il pleut aujourd’hui ; ma petite sœur joue à la maison avec le petit chat.',
        en: 'It’s raining today. My younger sister’s playing with the kitten at home.',
      },
      why: {
        fr: 'Il pleut, mais elle est à la maison, « 在家里 » (zài jiā li), et pas sous un parapluie. Elle joue avec un chat, 猫 (māo), pas avec un chien, 狗 (gǒu).',
        en: 'It is raining, but she is at home, 在家里 (zài jiā li), not under an umbrella. She is playing with a cat, 猫 (māo), not a dog, 狗 (gǒu).',
        zh: '外边下雨，妹妹在家里。和她玩的是猫，不是狗。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['这件好看吗？', '好看，天气热了，上班也能穿。'],
      picture: 'dress',
      meaning: {
        fr: 'Elle est jolie, celle-ci ? – Oui, et il commence à faire chaud ; tu peux même la mettre pour aller travailler.',
        en: 'Does this one look nice? – Yes, and it’s getting hot. You can wear it to work too.',
      },
      why: {
        fr: '« 件 » (jiàn) compte les vêtements, et « 穿 » (chuān), c’est porter : on parle d’un habit, bien que « 衣服 » ne soit pas dit.',
        en: '件 (jiàn) counts clothes, and 穿 (chuān) is to wear: they are talking about clothes, though nobody says 衣服.',
        zh: '“件”和“穿”说的都是衣服。',
      },
    },
    {
      say: ['雨真大，妈妈怎么回家？', '她在出租车上，十分钟后到。'],
      picture: 'taxi',
      meaning: {
        fr: 'Quelle pluie ! Comment maman va-t-elle rentrer ? – Elle est dans un taxi, elle arrive dans dix minutes.',
        en: 'What rain! How is Mum getting home? – She’s in a taxi. She’ll be here in ten minutes.',
      },
      why: {
        fr: '« 怎么回家 » (zěnme huí jiā) demande le moyen de rentrer ; la réponse : en taxi, 出租车 (chūzūchē).',
        en: '怎么回家 (zěnme huí jiā) asks how she gets home; the reply is by taxi, 出租车 (chūzūchē).',
        zh: '“怎么回家”问的是坐什么车，妈妈坐的是出租车。',
      },
    },
    {
      say: ['孩子们怎么不在房间里？', '下雪了，他们都去外边玩了。'],
      picture: 'play_in_snow',
      meaning: {
        fr: 'Pourquoi les enfants ne sont-ils pas dans leur chambre ? – Il neige, ils sont tous sortis jouer.',
        en: 'Why aren’t the children in their room? – It’s snowing. They’ve all gone out to play.',
      },
      why: {
        fr: '« 下雪了 » (xià xuě le), il neige, et les enfants jouent dehors, 外边 (wàibian).',
        en: '下雪了 (xià xuě le): it is snowing, and the children are playing outside, 外边 (wàibian).',
        zh: '外边下雪，孩子们在玩雪。',
      },
    },
    {
      say: ['您好，您要几个包子？', '三个，要热的，谢谢！'],
      picture: 'three_buns',
      meaning: {
        fr: 'Bonjour, combien de petits pains farcis voulez-vous ? – Trois, bien chauds, merci !',
        en: 'Hello, how many steamed buns would you like? – Three. Hot ones, please.',
      },
      why: {
        fr: 'On achète des « 包子 » (bāozi), des petits pains farcis cuits à la vapeur, et on en prend trois : 三个 (sān ge).',
        en: 'Somebody is buying 包子 (bāozi), steamed buns, and takes three: 三个 (sān ge).',
        zh: '他买的是包子，要三个。',
      },
    },
    {
      say: ['今天天气真好，你不想去玩吗？', '不想去，明天有中文课，我要看书。'],
      picture: 'study',
      meaning: {
        fr: 'Il fait vraiment beau aujourd’hui, tu n’as pas envie de sortir ? – Non, j’ai cours de chinois demain, il faut que je révise.',
        en: 'The weather’s really good today. Don’t you want to go out? – No, I’ve got Chinese class tomorrow. I have to study.',
      },
      why: {
        fr: '« 我要看书 » (wǒ yào kàn shū), mot à mot « je dois lire des livres », c’est étudier. « 要 » dit ici une obligation, pas une envie.',
        en: '我要看书 (wǒ yào kàn shū), word for word “I have to read books”, is to study. Here 要 is a duty, not a wish.',
        zh: '他不去玩，要在家看书学习。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['雨还在下，我今天穿了新衣服，我们坐出租车吧。', '他怎么想坐出租车？'],
      answer: '外边有雨',
      wrong: ['没有火车', '时间太晚'],
      meaning: {
        fr: 'Il pleut encore, et je porte des vêtements neufs aujourd’hui ; prenons un taxi. – Pourquoi veut-il prendre un taxi ?',
        en: 'It’s still raining, and I’m wearing new clothes today. Let’s take a taxi. – Why does he want to take a taxi?',
      },
      why: {
        fr: '« 雨还在下 » (yǔ hái zài xià) : il pleut encore, et les vêtements neufs seraient mouillés. De l’heure et du train, personne ne parle.',
        en: '雨还在下 (yǔ hái zài xià): it is still raining, and the new clothes would get wet. Nobody speaks of the time or of a train.',
        zh: '外边还在下雨，他不想让新衣服湿了。',
      },
    },
    {
      say: ['这件衣服三百块，现在天气热了，您给一半吧。', '这件衣服现在卖多少钱？'],
      answer: '一百五十块',
      wrong: ['三百五十块', '两百五十块'],
      meaning: {
        fr: 'Ce vêtement coûte trois cents yuans ; maintenant qu’il fait chaud, donnez-m’en la moitié. – À combien ce vêtement est-il vendu maintenant ?',
        en: 'This is three hundred yuan. Now that it’s hot, just give me half. – How much is it sold for now?',
      },
      why: {
        fr: '« 一半 » (yíbàn), c’est la moitié : la moitié de trois cents, cent cinquante.',
        en: '一半 (yíbàn) is half: half of three hundred is a hundred and fifty.',
        zh: '三百块的一半是一百五十块。',
      },
    },
    {
      say: ['妈妈觉得房间里有点儿冷，爸爸和哥哥都说不冷。', '谁觉得冷？'],
      answer: '妈妈',
      wrong: ['爸爸', '哥哥'],
      meaning: {
        fr: 'Maman trouve qu’il fait un peu froid dans la pièce ; papa et mon grand frère disent tous les deux que non. – Qui a froid ?',
        en: 'Mum thinks it’s a bit cold in the room. Dad and my older brother both say it isn’t. – Who feels cold?',
      },
      why: {
        fr: '« 觉得 » (juéde), trouver, se dit de la mère : elle a un peu froid, 有点儿冷 (yǒudiǎnr lěng). Les deux autres disent « 不冷 ».',
        en: '觉得 (juéde), to feel, is said of the mother: to her it is a bit cold, 有点儿冷 (yǒudiǎnr lěng). The other two say 不冷.',
        zh: '爸爸和哥哥说“不冷”，觉得冷的是妈妈。',
      },
    },
    {
      say: ['现在是二月，北京还很冷，我们两个月后去玩吧。', '他们几月去北京？'],
      answer: '四月',
      wrong: ['二月', '三月'],
      meaning: {
        fr: 'Nous sommes en février, il fait encore très froid à Pékin ; allons-y dans deux mois. – En quel mois vont-ils à Pékin ?',
        en: 'It’s February, and Beijing’s still very cold. Let’s go there in two months. – Which month are they going to Beijing?',
      },
      why: {
        fr: '« 两个月后 » (liǎng ge yuè hòu), deux mois après février : en avril, 四月 (sì yuè). « 二月 » est le mois où l’on parle.',
        en: '两个月后 (liǎng ge yuè hòu) is two months after February: April, 四月 (sì yuè). 二月 is the month in which this is said.',
        zh: '现在二月，两个月后是四月。',
      },
    },
    {
      say: ['我很喜欢上海，我先生不喜欢，他说那里雨太多了。', '她先生觉得上海怎么样？'],
      answer: '雨非常多',
      wrong: ['人非常多', '车非常多'],
      meaning: {
        fr: 'J’aime beaucoup Shanghai, mais pas mon mari : il dit qu’il y pleut trop. – Que pense son mari de Shanghai ?',
        en: 'I like Shanghai very much, but my husband doesn’t. He says it rains too much there. – What does her husband think of Shanghai?',
      },
      why: {
        fr: '« 雨太多了 » (yǔ tài duō le) : il pleut trop. « 先生 » (xiānsheng), monsieur, veut aussi dire « mari ».',
        en: '雨太多了 (yǔ tài duō le): there is too much rain. 先生 (xiānsheng), “Mr”, also means “husband”.',
        zh: '她先生说上海“雨太多了”。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '雪',
      picture: 'snow',
      fits: true,
      why: {
        fr: '« 雪 » (xuě), la neige : le haut du caractère est « 雨 », la pluie.',
        en: '雪 (xuě) is snow: the top of the character is 雨, rain.',
        zh: '图片上在下雪。“雪”字上边是“雨”。',
      },
    },
    {
      read: '两只狗',
      picture: 'cat_and_dog',
      fits: false,
      why: {
        fr: 'Il y a bien deux animaux, mais un seul chien, 狗 (gǒu) ; l’autre est un chat, 猫 (māo).',
        en: 'There are two animals, but only one dog, 狗 (gǒu); the other is a cat, 猫 (māo).',
        zh: '图片上只有一只狗，还有一只猫。',
      },
    },
    {
      read: '打电话',
      picture: 'phone_call',
      fits: true,
      why: {
        fr: '« 打电话 » (dǎ diànhuà), c’est téléphoner, comme la femme au combiné.',
        en: '打电话 (dǎ diànhuà) is to phone, as the woman with the receiver does.',
        zh: '图片上的人在打电话。',
      },
    },
    {
      read: '喝茶',
      picture: 'drink_milk',
      fits: false,
      why: {
        fr: '« 茶 » (chá), c’est le thé. Le garçon de l’image boit un verre de lait : 牛奶 (niúnǎi).',
        en: '茶 (chá) is tea. The boy in the picture is drinking a glass of milk: 牛奶 (niúnǎi).',
        zh: '图片上的男孩子喝的是牛奶，不是茶。',
      },
    },
    {
      read: '饭店',
      picture: 'clothes_shop',
      fits: false,
      why: {
        fr: '« 饭店 » (fàndiàn) est un restaurant : « 饭 », c’est le repas. Le magasin de l’image vend des vêtements, 衣服 (yīfu).',
        en: '饭店 (fàndiàn) is a restaurant: 饭 is a meal. The shop in the picture sells clothes, 衣服 (yīfu).',
        zh: '图片上的店卖衣服，不卖饭菜。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '外边在下雪，你多穿两件吧。',
      picture: 'warm_clothes',
      meaning: {
        fr: 'Il neige dehors, mets deux vêtements de plus.',
        en: 'It’s snowing outside. Put on two more layers.',
      },
      why: {
        fr: '« 多穿 » (duō chuān), c’est mettre davantage de vêtements : un manteau, une écharpe, des gants.',
        en: '多穿 (duō chuān) is to put on more clothes: a coat, a scarf, gloves.',
        zh: '“多穿两件”说的是衣服。外边冷，要穿大衣。',
      },
    },
    {
      read: '雨真大！李女士要回家，没看见出租车。',
      picture: 'walk_in_rain',
      meaning: {
        fr: 'Quelle pluie ! Madame Li doit rentrer chez elle, et elle ne voit pas de taxi.',
        en: 'What rain! Ms Li has to get home, and she can’t see a taxi.',
      },
      why: {
        fr: '« 雨 » (yǔ), c’est la pluie, et « 女士 » (nǚshì) se dit d’une femme : c’est celle au parapluie.',
        en: '雨 (yǔ) is rain, and 女士 (nǚshì) is said of a woman: she is the one with the umbrella.',
        zh: '“女士”是女的，下雨了，她有雨伞。',
      },
    },
    {
      read: '中午太热了，我们晚上再去玩吧。',
      picture: 'hot',
      meaning: {
        fr: 'À midi, il fait trop chaud ; allons plutôt nous amuser ce soir.',
        en: 'It’s too hot at noon. Let’s go out this evening instead.',
      },
      why: {
        fr: '« 太热了 » (tài rè le) : il fait trop chaud, comme le montrent le soleil et le visage rouge.',
        en: '太热了 (tài rè le): it is too hot, as the sun and the red face show.',
        zh: '图片上有太阳，这个人觉得很热。',
      },
    },
    {
      read: '那是谁家的狗？弟弟正在和它玩。',
      picture: 'play_with_dog',
      meaning: {
        fr: 'À qui est ce chien ? Mon petit frère est en train de jouer avec lui.',
        en: 'Whose dog is that? My younger brother’s playing with it.',
      },
      why: {
        fr: '« 它 » (tā) remplace un animal, ici le chien, 狗 (gǒu), avec lequel le garçon joue.',
        en: '它 (tā) stands for an animal, here the dog, 狗 (gǒu), that the boy is playing with.',
        zh: '“它”说的是前边的“狗”，弟弟在和狗玩。',
      },
    },
    {
      read: '老师说这本很好看，我也想买。',
      picture: 'book',
      meaning: {
        fr: 'Le professeur dit que celui-ci est très bien ; moi aussi, j’ai envie de l’acheter.',
        en: 'The teacher says this one’s a very good read. I’d like to buy it too.',
      },
      why: {
        fr: '« 本 » (běn) compte les livres : « 这本 » (zhè běn) suffit, sans le mot « 书 ».',
        en: '本 (běn) counts books: 这本 (zhè běn) is enough, without the word 书.',
        zh: '“这本”就是这本书。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '上海什么时候下雪？',
      answer: '一月吧，去年没有。',
      meaning: {
        fr: 'Quand neige-t-il à Shanghai ? – En janvier, je crois ; l’année dernière, il n’a pas neigé.',
        en: 'When does it snow in Shanghai? – In January, I think. There wasn’t any last year.',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou) demande quand : en janvier, 一月 (yī yuè). « 吧 » dit qu’on n’en est pas tout à fait sûr.',
        en: '什么时候 (shénme shíhou) asks when: in January, 一月 (yī yuè). 吧 says that the speaker isn’t quite sure.',
        zh: '“什么时候”问时间，“一月”是时间。',
      },
    },
    {
      read: '你下午去商店买什么？',
      answer: '几个椅子，要便宜的。',
      meaning: {
        fr: 'Qu’est-ce que tu vas acheter au magasin cet après-midi ? – Des chaises, des pas chères.',
        en: 'What are you going to buy at the shop this afternoon? – Some chairs. Cheap ones.',
      },
      why: {
        fr: '« 买什么 » (mǎi shénme) demande une chose qui s’achète : des chaises, 椅子 (yǐzi).',
        en: '买什么 (mǎi shénme) asks for a thing one can buy: chairs, 椅子 (yǐzi).',
        zh: '“买什么”问的是东西，“椅子”是东西。',
      },
    },
    {
      read: '明天有雨，我们还去玩吗？',
      answer: '在家玩电脑吧。',
      meaning: {
        fr: 'Demain, il va pleuvoir ; on sort quand même s’amuser ? – Restons à la maison jouer sur l’ordinateur.',
        en: 'It’s going to rain tomorrow. Are we still going out? – Let’s stay at home and play on the computer.',
      },
      why: {
        fr: '« 吧 » (ba) à la fin fait une proposition. Rester « 在家 » (zài jiā), à la maison, c’est dire non sans « 不 ».',
        en: '吧 (ba) at the end makes a suggestion. To stay 在家 (zài jiā), at home, is to say no without 不.',
        zh: '“在家”就是不去外边玩了。',
      },
    },
    {
      read: '你儿子上中学了吗？',
      answer: '没有，他今年八岁。',
      meaning: {
        fr: 'Ton fils va déjà au collège ? – Non, il a huit ans cette année.',
        en: 'Is your son at secondary school yet? – No, he’s eight this year.',
      },
      why: {
        fr: 'À une question avec « 了吗 » (le ma), on répond non par « 没有 » (méiyǒu) ; à huit ans, on est à l’école primaire.',
        en: 'A question with 了吗 (le ma) is denied with 没有 (méiyǒu); at eight, one goes to primary school.',
        zh: '八岁的孩子上小学，还没上中学。',
      },
    },
    {
      read: '谁在外边叫你？',
      answer: '小王，他要和我去书店。',
      meaning: {
        fr: 'Qui t’appelle dehors ? – Xiao Wang, il veut aller à la librairie avec moi.',
        en: 'Who’s calling you outside? – Xiao Wang. He wants to go to the bookshop with me.',
      },
      why: {
        fr: '« 谁 » (shéi) demande une personne ; « 小王 » (Xiǎo Wáng) est la seule qui soit nommée.',
        en: '谁 (shéi) asks for a person; 小王 (Xiǎo Wáng) is the only one who is named.',
        zh: '“谁”问的是人，“小王”是人。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '这件太小了，我不能____。',
      answer: '穿',
      meaning: {
        fr: 'Celui-ci est trop petit, je ne peux pas le mettre.',
        en: 'This one’s too small. I can’t wear it.',
      },
      why: {
        fr: '« 件 » (jiàn) dit qu’il s’agit d’un vêtement, et un vêtement se porte : 穿 (chuān).',
        en: '件 (jiàn) tells that this is something to wear: 穿 (chuān).',
        zh: '“这件”说的是衣服，衣服是“穿”的。',
      },
    },
    {
      read: '你听，外边____雨了。',
      answer: '下',
      meaning: { fr: 'Écoute, il pleut dehors.', en: 'Listen, it’s raining outside.' },
      why: {
        fr: 'La pluie « descend » : 下雨 (xià yǔ), pleuvoir ; de même 下雪 (xià xuě), neiger.',
        en: 'Rain “comes down”: 下雨 (xià yǔ), to rain; likewise 下雪 (xià xuě), to snow.',
        zh: '雨从天上来，所以说“下雨”。',
      },
    },
    {
      read: '北京的八月____热了，我想回法国。',
      answer: '太',
      meaning: {
        fr: 'Il fait trop chaud à Pékin en août, j’ai envie de rentrer en France.',
        en: 'August in Beijing is too hot. I’d like to go back to France.',
      },
      why: {
        fr: 'Devant un adjectif suivi de « 了 », « 太 » (tài) dit « trop » : 太热了 (tài rè le).',
        en: 'Before an adjective that 了 follows, 太 (tài) says “too”: 太热了 (tài rè le).',
        zh: '“太……了”中间是形容词：太热了。',
      },
    },
    {
      read: '____问，张医生今天上班吗？',
      answer: '请',
      meaning: {
        fr: 'Excusez-moi, le docteur Zhang travaille-t-il aujourd’hui ?',
        en: 'Excuse me, is Dr Zhang working today?',
      },
      why: {
        fr: '« 请问 » (qǐngwèn), « je vous prie de me dire », ouvre poliment une question.',
        en: '请问 (qǐngwèn), “may I ask”, opens a question politely.',
        zh: '问别人问题，先说“请问”。',
      },
    },
    {
      read: '今天不冷，你可以____穿一件衣服。',
      answer: '少',
      meaning: {
        fr: 'Il ne fait pas froid aujourd’hui, tu peux mettre un vêtement de moins.',
        en: 'It isn’t cold today. You can wear one layer less.',
      },
      why: {
        fr: '« 少 » (shǎo) devant un verbe : en faire moins. S’il faisait froid, on dirait « 多穿 » (duō chuān).',
        en: '少 (shǎo) before a verb is to do less of it. If it were cold, it would be 多穿 (duō chuān).',
        zh: '天冷“多穿”，不冷可以“少穿”。',
      },
    },
  ],
} satisfies Hsk1Paper;

/*
 * Supplies one practice paper on birthdays and the New Year as a plain object, with no logic of
 * its own. Four listening sections keyed by `say` or a pair of lines come first, then four reading
 * sections keyed by `read`, five items in each. An item holds its prompt, its solution and a `why`
 * in French, English and Chinese, so the explanation has to change together with the prompt,
 * picture or answer it argues from. The type-only import leaves nothing at run time; it serves the
 * check at the end of the object.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * `satisfies` checks the sections against the paper type while keeping the literal's own inferred
 * type. Wrong options must be ruled out by the prompt: the sister turns twenty in two years, so 20
 * - 2 = 18 is the answer, while twenty is the speaker's age and twenty-two comes from adding.
 * Likewise 31 August plus one day gives 1 September. With `fits: false`, `why` names what the
 * picture really shows, as with three apples against 四个苹果. `make_dumplings` fits 做饺子 but not 吃饺子,
 * so changing what that picture shows affects both items. Each cloze sentence has one `____`,
 * which `answer` fills exactly.
 */
export default {
  theme: { fr: 'Anniversaire et Nouvel An', en: 'Birthday and New Year', zh: '生日和新年' },
  audio_true_false_with_image: [
    {
      say: '大家在吃饭',
      picture: 'eat_together',
      fits: true,
      meaning: { fr: 'tout le monde est en train de manger', en: 'everyone is eating' },
      why: {
        fr: '« 大家 » (dàjiā), tout le monde, et « 在吃饭 » (zài chī fàn), en train de manger : deux personnes autour d’un plat chaud.',
        en: '大家 (dàjiā), everybody, and 在吃饭 (zài chī fàn), eating: two people with a hot dish between them.',
        zh: '图片上的人在吃饭。',
      },
    },
    {
      say: '四个苹果',
      picture: 'three_apples',
      fits: false,
      meaning: { fr: 'quatre pommes', en: 'four apples' },
      why: {
        fr: 'Ce sont bien des pommes, « 苹果 » (píngguǒ), mais il n’y en a que trois, 三个 (sān ge), et non quatre, « 四个 » (sì ge).',
        en: 'They are apples, 苹果 (píngguǒ), but there are only three, 三个 (sān ge), not four, 四个 (sì ge).',
        zh: '图片上有三个苹果，不是四个。',
      },
    },
    {
      say: '做饺子',
      picture: 'make_dumplings',
      fits: true,
      meaning: { fr: 'préparer des raviolis', en: 'to make dumplings' },
      why: {
        fr: '« 做 » (zuò), c’est faire, préparer : la femme en tenue de cuisinière prépare des raviolis, « 饺子 » (jiǎozi), le plat du Nouvel An.',
        en: '做 (zuò) is to make: the woman dressed as a cook is making dumplings, 饺子 (jiǎozi), the dish of the New Year.',
        zh: '图片上的人在做饺子，过年的时候很多中国人吃饺子。',
      },
    },
    {
      say: '打电话',
      picture: 'sing',
      fits: false,
      meaning: { fr: 'téléphoner', en: 'to make a phone call' },
      why: {
        fr: 'Ce que la femme tient n’est pas un téléphone : c’est un micro, et elle chante, 唱歌 (chàng gē). « 打电话 » (dǎ diànhuà), c’est téléphoner.',
        en: 'It isn’t a phone that the woman has but a microphone: she is singing, 唱歌 (chàng gē). 打电话 (dǎ diànhuà) is to make a phone call.',
        zh: '图片上的人在唱歌，没有打电话。',
      },
    },
    {
      say: '坐火车',
      picture: 'take_taxi',
      fits: false,
      meaning: { fr: 'prendre le train', en: 'to take a train' },
      why: {
        fr: '« 火车 » (huǒchē), c’est le train. La femme prend une voiture avec chauffeur, un taxi : 出租车 (chūzūchē).',
        en: '火车 (huǒchē) is a train. The woman is taking a car with a driver, a taxi: 出租车 (chūzūchē).',
        zh: '“火车”和“出租车”都有“车”字，图片上是出租车。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '十二点了，新的一年来了，外边真漂亮！',
      picture: 'new_year',
      others: ['birthday', 'lesson'],
      meaning: {
        fr: 'Il est minuit, la nouvelle année est là ; que c’est beau dehors !',
        en: 'It’s midnight and the new year’s here. It’s so beautiful outside!',
      },
      why: {
        fr: '« 新的一年 » (xīn de yì nián), la nouvelle année : la lanterne et le pétard. Le gâteau est pour un anniversaire.',
        en: '新的一年 (xīn de yì nián), the new year: the lantern and the firecracker. The cake is for a birthday.',
        zh: '“新的一年来了”，是过年，不是过生日。',
      },
    },
    {
      say: '电脑太贵了，爸爸没买，给了我他的手机。',
      picture: 'phone',
      others: ['computer', 'money'],
      meaning: {
        fr: 'L’ordinateur était trop cher, papa ne l’a pas acheté ; il m’a donné son téléphone.',
        en: 'The computer was too expensive, so Dad didn’t buy it. He gave me his phone.',
      },
      why: {
        fr: '« 没买 » (méi mǎi) : l’ordinateur n’a pas été acheté. Ce que papa a donné, « 给了 » (gěi le), c’est son téléphone, « 手机 » (shǒujī).',
        en: '没买 (méi mǎi): the computer was not bought. What Dad gave, 给了 (gěi le), is his phone, 手机 (shǒujī).',
        zh: '电脑“没买”，爸爸“给了”的是手机。',
      },
    },
    {
      say: '十二月三十号，我们一家人坐火车回上海。',
      picture: 'take_train',
      others: ['take_plane', 'take_taxi'],
      meaning: {
        fr: 'Le 30 décembre, toute la famille rentre à Shanghai en train.',
        en: 'On the 30th of December our whole family takes the train back to Shanghai.',
      },
      why: {
        fr: '« 火车 » (huǒchē), le train, est fait de « 火 », le feu, et de « 车 », le véhicule ; « 出租车 », le taxi, finit de même.',
        en: '火车 (huǒchē), a train, is made of 火, fire, and 车, vehicle; 出租车, a taxi, ends in the same way.',
        zh: '要听清楚“车”前边的字：火车。',
      },
    },
    {
      say: '一月一号早上，我们不吃面包，吃饺子。',
      picture: 'dumplings',
      others: ['bread', 'noodles'],
      meaning: {
        fr: 'Le matin du 1er janvier, nous ne mangeons pas de pain, nous mangeons des raviolis.',
        en: 'On the morning of the 1st of January we don’t have bread. We have dumplings.',
      },
      why: {
        fr: '« 不吃 » (bù chī) écarte le pain, « 面包 » ; ce que l’on mange, ce sont des raviolis : 饺子 (jiǎozi).',
        en: '不吃 (bù chī) rules out bread, 面包; what they eat is dumplings: 饺子 (jiǎozi).',
        zh: '“不吃”的是面包，“吃”的是饺子。',
      },
    },
    {
      say: '王明有女朋友了，今天晚上她来我们家吃饭。',
      picture: 'couple',
      others: ['mother_and_son', 'father_and_daughter'],
      meaning: {
        fr: 'Wang Ming a une petite amie ; ce soir, elle vient dîner chez nous.',
        en: 'Wang Ming’s got a girlfriend. She’s coming to our home for dinner this evening.',
      },
      why: {
        fr: '« 女朋友 » (nǚpéngyou), c’est la petite amie : l’homme et la femme avec le cœur. « 女儿 » (nǚ’ér) serait la fille.',
        en: '女朋友 (nǚpéngyou) is a girlfriend: the man and the woman with the heart. 女儿 (nǚ’ér) would be a daughter.',
        zh: '“女朋友”不是“女儿”，也不是妈妈。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['里边是什么？我现在能看吗？', '不能，这是给你的，晚上再看！'],
      picture: 'gift',
      meaning: {
        fr: 'Qu’est-ce qu’il y a dedans ? Je peux regarder maintenant ? – Non, c’est pour toi, tu regarderas ce soir !',
        en: 'What’s inside? Can I look now? – No. It’s for you, but wait till this evening!',
      },
      why: {
        fr: '« 这是给你的 » (zhè shì gěi nǐ de), « c’est pour toi », et l’on ne voit pas ce qu’il y a dedans : un cadeau.',
        en: '这是给你的 (zhè shì gěi nǐ de), “it’s for you”, and one can’t see what is inside: a present.',
        zh: '东西是给他的，现在还不能看，所以是礼物。',
      },
    },
    {
      say: ['妈妈，我可以吃了吗？', '大家再唱一个歌吧，你今天五岁了！'],
      picture: 'birthday',
      meaning: {
        fr: 'Maman, je peux manger maintenant ? – Chantons tous encore une chanson, tu as cinq ans aujourd’hui !',
        en: 'Mum, can I eat it now? – Let’s all sing one more song. You’re five today!',
      },
      why: {
        fr: '« 今天五岁了 » (jīntiān wǔ suì le), cinq ans aujourd’hui : c’est un anniversaire, et l’on chante avant de manger le gâteau.',
        en: '今天五岁了 (jīntiān wǔ suì le), five today: it is a birthday, and people sing before they eat the cake.',
        zh: '今天他五岁，大家唱歌，再吃蛋糕。',
      },
    },
    {
      say: ['喂，爸爸，是我！', '小雪，你在哪儿呢？我们都在找你！'],
      picture: 'phone_call',
      meaning: {
        fr: 'Allô, papa, c’est moi ! – Xiaoxue, où es-tu donc ? Nous te cherchons tous !',
        en: 'Hello, Dad, it’s me! – Xiaoxue, where are you? We’re all looking for you!',
      },
      why: {
        fr: '« 喂 » (wèi), allô, ne se dit qu’au téléphone ; et son père demande où elle est, « 在哪儿 » : il ne la voit pas.',
        en: '喂 (wèi), hello, is only said on the phone; and her father asks where she is, 在哪儿: he can’t see her.',
        zh: '“喂”是打电话的时候说的。',
      },
    },
    {
      say: ['你的新衣服真好看！', '谢谢，一百块钱，不贵！'],
      picture: 'dress',
      meaning: {
        fr: 'Ta nouvelle tenue est vraiment jolie ! – Merci, cent yuans, ce n’était pas cher !',
        en: 'Your new clothes look lovely! – Thank you. A hundred yuan, not expensive!',
      },
      why: {
        fr: 'On parle de vêtements, « 衣服 » (yīfu), qui sont beaux à voir, « 好看 » (hǎokàn) : la robe.',
        en: 'They are talking about clothes, 衣服 (yīfu), that look nice, 好看 (hǎokàn): the dress.',
        zh: '她们说的是“新衣服”，图片上的衣服很好看。',
      },
    },
    {
      say: ['今年第一天，你们家都做什么了？', '都坐在电视前边，没有人说话。'],
      picture: 'television',
      meaning: {
        fr: 'Qu’avez-vous tous fait chez vous, le premier jour de l’année ? – Nous étions tous assis devant la télévision, et personne ne parlait.',
        en: 'What did you all do at home on the first day of the year? – We all sat in front of the television, and nobody talked.',
      },
      why: {
        fr: '« 在电视前边 » (zài diànshì qiánbian), devant la télévision. « 电话 » (diànhuà), le téléphone, commence par la même syllabe.',
        en: '在电视前边 (zài diànshì qiánbian) is “in front of the television”. 电话 (diànhuà), a telephone, begins with the same syllable.',
        zh: '他们都在看电视，没有打电话。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['我今天二十岁，两年后我妹妹也二十岁了。', '妹妹今年多大？'],
      answer: '十八岁',
      wrong: ['二十岁', '二十二岁'],
      meaning: {
        fr: 'J’ai vingt ans aujourd’hui ; dans deux ans, ma petite sœur aura vingt ans, elle aussi. – Quel âge la petite sœur a-t-elle cette année ?',
        en: 'I’m twenty today. In two years my younger sister will be twenty too. – How old is the younger sister this year?',
      },
      why: {
        fr: '« 两年后 » (liǎng nián hòu), dans deux ans : elle en a donc dix-huit, 十八岁 (shíbā suì). Vingt ans, c’est l’âge de la personne qui parle.',
        en: '两年后 (liǎng nián hòu) is “in two years”: so she is eighteen, 十八岁 (shíbā suì). Twenty is the speaker’s age.',
        zh: '妹妹两年后二十岁，所以今年十八岁。',
      },
    },
    {
      say: ['今天是八月三十一号，我女儿明天七岁。', '他女儿哪天七岁？'],
      answer: '九月一号',
      wrong: ['八月一号', '八月三十一号'],
      meaning: {
        fr: 'Aujourd’hui, c’est le 31 août ; ma fille aura sept ans demain. – Quel jour sa fille aura-t-elle sept ans ?',
        en: 'Today’s the 31st of August. My daughter will be seven tomorrow. – On which day will his daughter be seven?',
      },
      why: {
        fr: 'Demain, « 明天 » (míngtiān), vient après le dernier jour d’août : c’est le 1er septembre, 九月一号 (jiǔ yuè yī hào).',
        en: 'Tomorrow, 明天 (míngtiān), comes after the last day of August: it is the 1st of September, 九月一号 (jiǔ yuè yī hào).',
        zh: '八月三十一号的明天是九月一号。',
      },
    },
    {
      say: ['妈妈爱看书，爸爸爱喝茶，我今天买了这本书。', '这本书他想给谁？'],
      answer: '妈妈',
      wrong: ['爸爸', '老师'],
      meaning: {
        fr: 'Maman aime lire, papa aime boire du thé ; aujourd’hui, j’ai acheté ce livre. – À qui veut-il donner ce livre ?',
        en: 'Mum loves reading and Dad loves drinking tea. Today I bought this book. – Who does he want to give the book to?',
      },
      why: {
        fr: 'C’est maman qui aime lire, « 爱看书 » (ài kàn shū) : le livre est pour elle. À papa, on offrirait du thé.',
        en: 'It is Mum who loves reading, 爱看书 (ài kàn shū), so the book is for her. Dad would get tea.',
        zh: '爱看书的是妈妈，所以书是给妈妈的。',
      },
    },
    {
      say: ['姐姐在美国上大学，今天下午她的飞机到北京了，小雪非常高兴！', '小雪的姐姐现在在哪儿？'],
      answer: '北京',
      wrong: ['美国', '上海'],
      meaning: {
        fr: 'Sa grande sœur fait ses études aux États-Unis ; son avion est arrivé à Pékin cet après-midi, Xiaoxue est ravie ! – Où est maintenant la grande sœur de Xiaoxue ?',
        en: 'Her older sister’s at university in the US. This afternoon her plane got to Beijing, and Xiaoxue’s delighted! – Where is Xiaoxue’s older sister now?',
      },
      why: {
        fr: 'Elle étudie aux États-Unis, mais son avion est arrivé, « 到了 » (dào le), à Pékin : 北京 (Běijīng).',
        en: 'She studies in the US, but her plane has got to, 到了 (dào le), Beijing: 北京 (Běijīng).',
        zh: '飞机到北京了，所以姐姐现在不在美国。',
      },
    },
    {
      say: ['王先生，您家的饺子真好吃！太晚了，我们要回家了，再见！', '他们现在在哪儿？'],
      answer: '王先生家',
      wrong: ['他们家里', '一家饭店'],
      meaning: {
        fr: 'Monsieur Wang, les raviolis sont vraiment délicieux chez vous ! Il est bien tard, nous devons rentrer, au revoir ! – Où sont-ils en ce moment ?',
        en: 'Mr Wang, the dumplings at your place are delicious! It’s very late and we have to go home. Goodbye! – Where are they now?',
      },
      why: {
        fr: 'On félicite M. Wang pour les raviolis de sa maison, « 您家的饺子 » (nín jiā de jiǎozi) : c’est là qu’on les a mangés. « 要回家了 » : ils ne sont pas encore rentrés chez eux.',
        en: 'Mr Wang is told how good the dumplings of his home are, 您家的饺子 (nín jiā de jiǎozi): that is where they were eaten. 要回家了: the guests aren’t at their own home yet.',
        zh: '他们在王先生家吃了饺子，现在要回家了。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '包子',
      picture: 'three_buns',
      fits: true,
      why: {
        fr: '« 包子 » (bāozi), ce sont des petits pains farcis, cuits à la vapeur. Les raviolis, « 饺子 » (jiǎozi), ont la forme d’une demi-lune.',
        en: '包子 (bāozi) are steamed buns, cooked in steam. Dumplings, 饺子 (jiǎozi), are shaped like a half-moon.',
        zh: '图片上是三个包子，不是饺子。',
      },
    },
    {
      read: '书店',
      picture: 'clothes_shop',
      fits: false,
      why: {
        fr: '« 书店 » (shūdiàn), c’est la librairie : 书 est le livre. Le magasin de l’image vend des vêtements, 衣服 (yīfu).',
        en: '书店 (shūdiàn) is a bookshop: 书 is a book. The shop in the picture sells clothes, 衣服 (yīfu).',
        zh: '图片上的商店卖衣服，不卖书。',
      },
    },
    {
      read: '两只狗',
      picture: 'two_dogs',
      fits: true,
      why: {
        fr: '« 只 » (zhī) est le spécificatif de beaucoup d’animaux, et devant lui, deux se dit « 两 » (liǎng), jamais « 二 ».',
        en: '只 (zhī) is the measure word for many animals, and before it two is 两 (liǎng), never 二.',
        zh: '图片上有两只狗。',
      },
    },
    {
      read: '吃饺子',
      picture: 'make_dumplings',
      fits: false,
      why: {
        fr: 'Il y a bien des raviolis, « 饺子 » (jiǎozi), mais la femme en tenue de cuisinière les prépare, 做 (zuò) ; elle ne les mange pas encore.',
        en: 'There are dumplings, 饺子 (jiǎozi), but the woman dressed as a cook is making them, 做 (zuò), not eating them yet.',
        zh: '图片上的人在做饺子，还没吃。',
      },
    },
    {
      read: '钱',
      picture: 'money',
      fits: true,
      why: {
        fr: '« 钱 » (qián), c’est l’argent. Au Nouvel An, les enfants en reçoivent dans une enveloppe rouge.',
        en: '钱 (qián) is money. At New Year children get some in a red envelope.',
        zh: '图片上是钱，可以买东西。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '王明给了女朋友一个漂亮的东西，她非常高兴。',
      picture: 'give_gift',
      meaning: {
        fr: 'Wang Ming a offert quelque chose de joli à sa petite amie ; elle est ravie.',
        en: 'Wang Ming gave his girlfriend something pretty. She’s delighted.',
      },
      why: {
        fr: '« 给 » (gěi), donner : l’homme, le cadeau et la femme. « 女朋友 » (nǚpéngyou), c’est la petite amie.',
        en: '给 (gěi), to give: the man, the present and the woman. 女朋友 (nǚpéngyou) is a girlfriend.',
        zh: '王明“给”了女朋友东西，图片上有男的，也有女的。',
      },
    },
    {
      read: '弟弟不要书，也不要衣服，他要这个，有了它可以去买东西。',
      picture: 'money',
      meaning: {
        fr: 'Mon petit frère ne veut ni livre ni vêtement ; c’est cela qu’il veut : avec, on peut aller faire des achats.',
        en: 'My younger brother doesn’t want books or clothes. This is what he wants. With it he can go shopping.',
      },
      why: {
        fr: 'On achète, « 买 » (mǎi), avec de l’argent : 钱 (qián). Il préfère choisir lui-même son cadeau.',
        en: 'One buys, 买 (mǎi), with money: 钱 (qián). He would rather choose his present himself.',
        zh: '买东西要有钱。',
      },
    },
    {
      read: '我先生在英国工作，十二月他坐飞机回家。',
      picture: 'take_plane',
      meaning: {
        fr: 'Mon mari travaille en Angleterre ; en décembre, il rentre à la maison en avion.',
        en: 'My husband works in England. In December he’s flying home.',
      },
      why: {
        fr: '« 坐飞机 » (zuò fēijī), prendre l’avion : l’homme à la valise. « 我先生 » veut dire « mon mari ».',
        en: '坐飞机 (zuò fēijī) is to take a plane: the man with the suitcase. 我先生 means “my husband”.',
        zh: '图片上的男人要坐飞机。',
      },
    },
    {
      read: '儿子，今天家里人太多，你坐妈妈这儿吧。',
      picture: 'mother_and_son',
      meaning: {
        fr: 'Mon fils, il y a trop de monde à la maison aujourd’hui ; viens t’asseoir ici, près de maman.',
        en: 'There are too many people at home today, son. Come and sit here by Mum.',
      },
      why: {
        fr: '« 儿子 » (érzi), le fils, et « 妈妈 » (māma), la mère, sont côte à côte. « 妈妈这儿 » : là où est maman.',
        en: '儿子 (érzi), the son, and 妈妈 (māma), the mother, are side by side. 妈妈这儿 is “here, where Mum is”.',
        zh: '妈妈在和儿子说话，图片上有他们两个人。',
      },
    },
    {
      read: '我姐姐不喜欢看电视，一月一号她去看电影了。',
      picture: 'watch_film',
      meaning: {
        fr: 'Ma grande sœur n’aime pas regarder la télévision ; le 1er janvier, elle est allée voir un film.',
        en: 'My older sister doesn’t like watching TV. On the 1st of January she went to see a film.',
      },
      why: {
        fr: '« 电影 » (diànyǐng), le film ; la télévision, « 电视 » (diànshì), est ce qu’elle n’aime pas.',
        en: '电影 (diànyǐng) is a film; television, 电视 (diànshì), is what she doesn’t like.',
        zh: '她“不喜欢”看电视，她看的是电影。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你一月去哪儿玩了？',
      answer: '法国，我家人都在那儿。',
      meaning: {
        fr: 'Où es-tu allé en janvier ? – En France, toute ma famille est là-bas.',
        en: 'Where did you go in January? – France. All my family are there.',
      },
      why: {
        fr: '« 去哪儿 » (qù nǎr) demande un lieu : 法国 (Fǎguó), la France.',
        en: '去哪儿 (qù nǎr) asks for a place: 法国 (Fǎguó), France.',
        zh: '“哪儿”问地方，“法国”是地方。',
      },
    },
    {
      read: '这个杯子真漂亮，谁给你的？',
      answer: '我的学生们。',
      meaning: {
        fr: 'Cette tasse est vraiment jolie, qui te l’a offerte ? – Mes élèves.',
        en: 'This cup’s lovely. Who gave it to you? – My students.',
      },
      why: {
        fr: '« 谁 » (shéi) demande une personne : 学生们 (xuéshēngmen), les élèves ; « 们 » dit qu’ils sont plusieurs.',
        en: '谁 (shéi) asks for a person: 学生们 (xuéshēngmen), the students; 们 tells that there are several.',
        zh: '“谁”问的是人，“学生们”是人。',
      },
    },
    {
      read: '李女士，您好！这些水果是给您的。',
      answer: '谢谢！来，请坐，喝茶。',
      meaning: {
        fr: 'Bonjour, madame Li ! Ces fruits sont pour vous. – Merci ! Venez, asseyez-vous, prenez du thé.',
        en: 'Hello, Ms Li! This fruit is for you. – Thank you! Come in, sit down, have some tea.',
      },
      why: {
        fr: 'À qui apporte quelque chose, « 是给您的 » (shì gěi nín de), « c’est pour vous », on dit merci, 谢谢 (xièxie), et l’on offre le thé.',
        en: '是给您的 (shì gěi nín de), “it’s for you”, is answered with thanks, 谢谢 (xièxie), and the guest is offered tea.',
        zh: '别人给东西，要说“谢谢”。',
      },
    },
    {
      read: '儿子明天十岁，我们买什么好呢？',
      answer: '他爱看书，去书店吧。',
      meaning: {
        fr: 'Notre fils aura dix ans demain, que pourrions-nous acheter ? – Il aime lire, allons à la librairie.',
        en: 'Our son will be ten tomorrow. What shall we buy? – He loves reading. Let’s go to the bookshop.',
      },
      why: {
        fr: '« 买什么 » (mǎi shénme) demande quoi acheter ; « 他 » (tā), lui, c’est le fils, et l’on achète les livres à la librairie : 书店.',
        en: '买什么 (mǎi shénme) asks what to buy; 他 (tā), he, is the son, and books are bought in a bookshop: 书店.',
        zh: '“他”说的是儿子，他们想买书。',
      },
    },
    {
      read: '那天你怎么没来我家玩？',
      answer: '对不起，我女儿病了。',
      meaning: {
        fr: 'Pourquoi n’es-tu pas venu chez moi, l’autre jour ? – Désolé, ma fille était malade.',
        en: 'Why didn’t you come over to my place that day? – Sorry, my daughter was ill.',
      },
      why: {
        fr: '« 怎么没来 » (zěnme méi lái) demande pourquoi l’on n’est pas venu ; on s’excuse, 对不起 (duìbuqǐ), et l’on dit la raison.',
        en: '怎么没来 (zěnme méi lái) asks why somebody didn’t come; the reply says sorry, 对不起 (duìbuqǐ), and gives the reason.',
        zh: '“怎么没来”问的是原因：女儿病了。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '大家都在____饺子，你怎么在看手机？',
      answer: '吃',
      meaning: {
        fr: 'Tout le monde est en train de manger des raviolis, pourquoi regardes-tu ton téléphone ?',
        en: 'Everyone’s eating dumplings. Why are you looking at your phone?',
      },
      why: {
        fr: 'Entre « 在 » (zài), en train de, et ce que l’on mange, il manque le verbe : 吃 (chī).',
        en: 'Between 在 (zài), busy doing, and the food, the verb is missing: 吃 (chī).',
        zh: '“饺子”是可以吃的东西，前边要有动词“吃”。',
      },
    },
    {
      read: '我有很多____，今天晚上他们都来我家。',
      answer: '朋友',
      meaning: {
        fr: 'J’ai beaucoup d’amis ; ce soir, ils viennent tous chez moi.',
        en: 'I’ve got lots of friends. They’re all coming to my place this evening.',
      },
      why: {
        fr: '« 他们 » (tāmen), ils, désigne des personnes : 朋友 (péngyou), les amis.',
        en: '他们 (tāmen), they, stands for people: 朋友 (péngyou), friends.',
        zh: '“他们”是人，所以是“朋友”。',
      },
    },
    {
      read: '我家的电视还很____，爸爸不想买大的。',
      answer: '新',
      meaning: {
        fr: 'Notre télévision est encore toute neuve ; papa n’a pas envie d’en acheter une grande.',
        en: 'Our TV’s still quite new. Dad doesn’t want to buy a big one.',
      },
      why: {
        fr: 'Après « 很 » (hěn) vient un adjectif qui convienne à un appareil : 新 (xīn), neuf.',
        en: 'After 很 (hěn) comes an adjective that suits a device: 新 (xīn), new.',
        zh: '电视还很“新”，所以爸爸不想再买。',
      },
    },
    {
      read: '我们家今天来了十____人，椅子太少了。',
      answer: '个',
      meaning: {
        fr: 'Dix personnes sont venues chez nous aujourd’hui, il n’y a pas assez de chaises.',
        en: 'Ten people have come to our home today. There aren’t enough chairs.',
      },
      why: {
        fr: 'Entre un nombre et « 人 » (rén), il faut un spécificatif ; celui qui va presque partout est 个 (gè).',
        en: 'A measure word belongs between a number and 人 (rén); the one that fits nearly everywhere is 个 (gè).',
        zh: '说多少人的时候，用“个”：十个人。',
      },
    },
    {
      read: '妹妹很____小猫，爸爸今天买了一只。',
      answer: '喜欢',
      meaning: {
        fr: 'Ma petite sœur aime beaucoup les petits chats ; papa en a acheté un aujourd’hui.',
        en: 'My younger sister really likes kittens. Dad bought one today.',
      },
      why: {
        fr: '« 很 » (hěn) va devant un adjectif, mais aussi devant un verbe de sentiment : 很喜欢 (hěn xǐhuan), aimer beaucoup.',
        en: '很 (hěn) stands before an adjective, but also before a verb of feeling: 很喜欢 (hěn xǐhuan), to like a lot.',
        zh: '“很”后边可以是“喜欢”，不能是“吃”。',
      },
    },
  ],
} satisfies Hsk1Paper;

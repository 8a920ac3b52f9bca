/*
 * Supplies a full practice paper on office life, travel and errands as a single constant object,
 * leaving presentation and marking to whatever imports it. Listening comes first and reading
 * second, with five items in each section. Prompts and solutions are in Chinese only, while
 * meaning gives French and English and why adds a Chinese explanation in easy words. The
 * image_text_true_false items have no meaning, so their why text is the only place where the word
 * is translated. Pictures are referred to by string keys, and a key may recur across sections, as
 * train does, with a different role each time.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * Wrong options are chosen to catch one particular slip, and why explains it, so they should
 * change together. In audio_choice, 100 yuan less 70 leaves 三十块; 七十块 is the price just heard and
 * 十三块 swaps the syllables of thirty. Likewise 八点四十分 stands against 八点十四分, forty against fourteen,
 * and 九点 is when work starts. Some explanations lean on neighbouring items: the one for 贵 rules
 * out 忙, the answer two gaps later, and the one for 北京大学 calls it the only place. Adding a second
 * place among the matching_q_a answers would make that explanation false and the match ambiguous.
 */
export default {
  theme: { fr: 'Au bureau', en: 'At the office', zh: '在公司' },
  audio_true_false_with_image: [
    {
      say: '坐飞机',
      picture: 'take_train',
      fits: false,
      meaning: { fr: 'prendre l’avion', en: 'to take a plane' },
      why: {
        fr: '« 坐飞机 » (zuò fēijī), c’est prendre l’avion. L’image montre un train : 火车 (huǒchē).',
        en: '坐飞机 (zuò fēijī) is to go by plane. The picture shows a train: 火车 (huǒchē).',
        zh: '“坐飞机”和“坐火车”都用“坐”，图片上是火车。',
      },
    },
    {
      say: '开车',
      picture: 'driver',
      fits: true,
      meaning: { fr: 'conduire', en: 'to drive' },
      why: {
        fr: '« 开车 » (kāichē) veut dire « conduire ». Le passager, lui, est assis dans la voiture : 坐车 (zuò chē).',
        en: '开车 (kāichē) means “to drive”. For a passenger one says 坐车 (zuò chē).',
        zh: '“开车”的人是司机，“坐车”的人不开车。',
      },
    },
    {
      say: '喝茶',
      picture: 'drink_tea',
      fits: true,
      meaning: { fr: 'boire du thé', en: 'to drink tea' },
      why: {
        fr: '« 喝茶 » (hē chá) : boire du thé. Avec « 喝 » (hē), il s’agit toujours d’une boisson ; manger se dit « 吃 » (chī).',
        en: '喝茶 (hē chá) is to drink tea. 喝 (hē) always goes with a drink; to eat is 吃 (chī).',
        zh: '茶、水和牛奶都是“喝”的，饭是“吃”的。',
      },
    },
    {
      say: '买水果',
      picture: 'buy_fruit',
      fits: true,
      meaning: { fr: 'acheter des fruits', en: 'to buy fruit' },
      why: {
        fr: '« 买水果 » (mǎi shuǐguǒ) : acheter des fruits. Attention au ton : « 卖 » (mài), au quatrième ton, veut dire « vendre ».',
        en: '买水果 (mǎi shuǐguǒ) is to buy fruit. The tone decides: 卖 (mài), with the fourth tone, means “to sell”.',
        zh: '图片上的人在买水果。“买”是第三声，“卖”是第四声。',
      },
    },
    {
      say: '男医生',
      picture: 'doctor',
      fits: false,
      meaning: { fr: 'un médecin (un homme)', en: 'a male doctor' },
      why: {
        fr: '« 男 » (nán) veut dire « homme, masculin ». L’image montre une femme médecin : 女医生 (nǚ yīshēng).',
        en: '男 (nán) means “male”. The doctor in the picture is a woman: 女医生 (nǚ yīshēng).',
        zh: '图片上的医生是女的，所以是“女医生”。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '出租车来了，我们上车吧。',
      picture: 'taxi',
      others: ['train', 'plane'],
      meaning: { fr: 'Le taxi est là, montons.', en: 'The taxi’s here. Let’s get in.' },
      why: {
        fr: '« 出租车 » (chūzūchē), c’est le taxi. « 火车 » (huǒchē), le train, finit aussi par « 车 ».',
        en: '出租车 (chūzūchē) is a taxi. 火车 (huǒchē), a train, also ends in 车.',
        zh: '来的是“出租车”，不是“火车”。',
      },
    },
    {
      say: '我哥哥在饭店工作，他会做很多菜。',
      picture: 'cook',
      others: ['male_doctor', 'driver'],
      meaning: {
        fr: 'Mon grand frère travaille dans un restaurant ; il sait préparer beaucoup de plats.',
        en: 'My older brother works at a restaurant; he can make a lot of dishes.',
      },
      why: {
        fr: '« 饭店 » (fàndiàn) est un restaurant, et « 做菜 » (zuò cài) veut dire « préparer des plats » : le frère est cuisinier.',
        en: '饭店 (fàndiàn) is a restaurant, and 做菜 (zuò cài) is to make dishes: the brother is a cook.',
        zh: '哥哥在饭店做菜，不是医生，也不开车。',
      },
    },
    {
      say: '我在书店前边，你什么时候到？',
      picture: 'bookshop',
      others: ['clothes_shop', 'restaurant'],
      meaning: {
        fr: 'Je suis devant la librairie ; quand arrives-tu ?',
        en: 'I’m in front of the bookshop. When will you get here?',
      },
      why: {
        fr: '« 书店 » (shūdiàn), c’est la librairie. Le restaurant, « 饭店 » (fàndiàn), finit par la même syllabe.',
        en: '书店 (shūdiàn) is a bookshop. A restaurant, 饭店 (fàndiàn), ends with the same syllable.',
        zh: '“书店”和“饭店”都有“店”字，要听清楚第一个字。',
      },
    },
    {
      say: '我的房间里有一个很大的电视。',
      picture: 'television',
      others: ['computer', 'telephone'],
      meaning: {
        fr: 'Dans ma chambre, il y a une très grande télévision.',
        en: 'There’s a very big television in my room.',
      },
      why: {
        fr: '« 电视 » (diànshì), la télévision, « 电脑 » (diànnǎo), l’ordinateur, et « 电话 » (diànhuà), le téléphone : c’est la seconde syllabe qui les distingue.',
        en: '电视 (diànshì) is a television, 电脑 (diànnǎo) a computer and 电话 (diànhuà) a telephone: the second syllable tells them apart.',
        zh: '“电视”“电脑”“电话”都有“电”字，要听清楚第二个字。',
      },
    },
    {
      say: '我们明天上午十点半在公司见，好吗？',
      picture: 'half_past_ten',
      others: ['half_past_four', 'ten_oclock'],
      meaning: {
        fr: 'On se voit demain matin à dix heures et demie au bureau, d’accord ?',
        en: 'Shall we meet at the office at half past ten tomorrow morning?',
      },
      why: {
        fr: '« 十点半 » (shí diǎn bàn) : dix heures et demie. « 十 » (shí, dix) et « 四 » (sì, quatre) se ressemblent, mais le premier monte et le second descend.',
        en: '十点半 (shí diǎn bàn) is half past ten. 十 (shí, ten) and 四 (sì, four) sound alike, but the first rises and the second falls.',
        zh: '“十”是第二声，“四”是第四声。句子里说的是“十点半”。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['请问，医院在哪儿？', '在那边，那个学校的后边。'],
      picture: 'hospital',
      meaning: {
        fr: 'Excusez-moi, où est l’hôpital ? – Là-bas, derrière cette école.',
        en: 'Excuse me, where is the hospital? – Over there, behind that school.',
      },
      why: {
        fr: 'On cherche l’hôpital : 医院 (yīyuàn). L’école (学校) ne sert que de repère : il est derrière, « 后边 » (hòubian).',
        en: 'Somebody is looking for the hospital: 医院 (yīyuàn). The school (学校) only helps to find it: it is behind, 后边 (hòubian).',
        zh: '他要去的地方是医院，医院在学校的后边。',
      },
    },
    {
      say: ['请问，王女士在吗？', '在，她正在打电话，您坐一下吧。'],
      picture: 'phone_call',
      meaning: {
        fr: 'Excusez-moi, madame Wang est-elle là ? – Oui, elle est au téléphone ; asseyez-vous un instant.',
        en: 'Excuse me, is Ms Wang in? – Yes, she’s on the phone. Do sit down for a moment.',
      },
      why: {
        fr: '« 正在 » (zhèngzài) annonce ce qui se passe à l’instant même : 打电话 (dǎ diànhuà), elle téléphone. C’est pourquoi on fait asseoir le visiteur.',
        en: '正在 (zhèngzài) tells what is going on at this very moment: 打电话 (dǎ diànhuà), she is on the phone. So the visitor is asked to take a seat.',
        zh: '她“正在打电话”，所以来的人要坐一下。',
      },
    },
    {
      say: ['你的电脑很贵吧？', '不太贵，三千块。'],
      picture: 'computer',
      meaning: {
        fr: 'Ton ordinateur est cher, non ? – Pas trop, trois mille yuans.',
        en: 'Your computer’s expensive, isn’t it? – Not too expensive: three thousand yuan.',
      },
      why: {
        fr: '« 电脑 » (diànnǎo), l’ordinateur, et « 电话 » (diànhuà), le téléphone, commencent de la même façon : 电, l’électricité.',
        en: '电脑 (diànnǎo), a computer, and 电话 (diànhuà), a telephone, begin alike: 电 is electricity.',
        zh: '“三千块”是电脑的价钱。“电脑”和“电话”第二个字不一样。',
      },
    },
    {
      say: ['中午去哪儿吃饭？', '去公司后边的饭店吧。'],
      picture: 'restaurant',
      meaning: {
        fr: 'Où va-t-on manger à midi ? – Allons au restaurant derrière le bureau.',
        en: 'Where shall we eat at noon? – Let’s go to the restaurant behind the office.',
      },
      why: {
        fr: 'Ils vont manger au « 饭店 » (fàndiàn), le restaurant ; l’entreprise (公司) dit seulement où il se trouve.',
        en: 'They are going to eat at the 饭店 (fàndiàn), the restaurant; the company (公司) only says where it is.',
        zh: '“公司后边的”说的是哪个饭店，他们去的不是公司。',
      },
    },
    {
      say: ['这是谁的车？真漂亮！', '是我哥哥的，他今天开车来上班。'],
      picture: 'car',
      meaning: {
        fr: 'À qui est cette voiture ? Elle est vraiment belle ! – À mon grand frère ; il est venu travailler en voiture aujourd’hui.',
        en: 'Whose car is this? It’s beautiful! – My older brother’s. He drove to work today.',
      },
      why: {
        fr: '« 车 » (chē), c’est la voiture, et « 开车 » (kāichē) veut dire « conduire ». « 谁的 » (shéi de) demande à qui elle est.',
        en: '车 (chē) is a car, and 开车 (kāichē) means “to drive”. 谁的 (shéi de) asks whose it is.',
        zh: '“是我哥哥的”就是“是我哥哥的车”。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['我有一百块钱，买了一件七十块的衣服。', '他现在还有多少钱？'],
      answer: '三十块',
      wrong: ['七十块', '十三块'],
      meaning: {
        fr: 'J’avais cent yuans et j’ai acheté un vêtement à soixante-dix yuans. – Combien d’argent lui reste-t-il maintenant ?',
        en: 'I had a hundred yuan and bought something to wear for seventy. – How much money does he have left now?',
      },
      why: {
        fr: 'Il avait cent yuans et en a dépensé soixante-dix (七十块) ; « 还有 » (hái yǒu) demande ce qui reste : 三十块 (sānshí kuài). Treize se dit dans l’autre ordre, 十三.',
        en: 'He had a hundred yuan and spent seventy (七十块); 还有 (hái yǒu) asks what is left: 三十块 (sānshí kuài). Thirteen is the other way round, 十三.',
        zh: '一百块钱，买衣服七十块，还有三十块。',
      },
    },
    {
      say: ['我们九点上班，我八点四十分到公司。', '他几点到公司？'],
      answer: '八点四十分',
      wrong: ['八点十四分', '九点'],
      meaning: {
        fr: 'Nous commençons à neuf heures ; moi, j’arrive au bureau à 8 h 40. – À quelle heure arrive-t-il au bureau ?',
        en: 'We start work at nine; I get to the office at 8.40. – What time does he get to the office?',
      },
      why: {
        fr: 'Il arrive à 8 h 40, 八点四十分 (bā diǎn sìshí fēn) ; à neuf heures, le travail commence, 上班. « 四十 » (sìshí), c’est quarante ; « 十四 » (shísì), quatorze.',
        en: 'He arrives at 8.40, 八点四十分 (bā diǎn sìshí fēn); at nine work starts, 上班. 四十 (sìshí) is forty; 十四 (shísì) is fourteen.',
        zh: '九点上班，他八点四十分到公司。“四十”和“十四”不一样。',
      },
    },
    {
      say: ['写汉字我还不会，说汉语、读汉字我都会。', '他不会做什么？'],
      answer: '写汉字',
      wrong: ['说汉语', '读汉字'],
      meaning: {
        fr: 'Je ne sais pas encore écrire les caractères, mais je sais parler chinois et lire les caractères. – Qu’est-ce qu’il ne sait pas faire ?',
        en: 'I can’t write characters yet, but I can speak Chinese and read characters. – What can’t he do?',
      },
      why: {
        fr: '« 还不会 » (hái bú huì), pas encore, se dit d’écrire : 写 (xiě). « 都会 » (dōu huì) : parler et lire, il sait faire les deux.',
        en: '还不会 (hái bú huì), “not yet”, is said of writing: 写 (xiě). 都会 (dōu huì): he can do both, speak and read.',
        zh: '“还不会”说的是写，“都会”说的是说和读。',
      },
    },
    {
      say: ['同学们好！请看书，今天我们学第三课。', '他们在哪儿？'],
      answer: '学校',
      wrong: ['书店', '公司'],
      meaning: {
        fr: 'Bonjour à tous ! Prenez vos livres ; aujourd’hui, nous étudions la leçon trois. – Où sont-ils ?',
        en: 'Hello, everyone! Please look at your books. Today we’re doing lesson three. – Where are they?',
      },
      why: {
        fr: '« 同学们 » (tóngxuémen), c’est ainsi qu’un professeur appelle ses élèves : ils sont à l’école, 学校 (xuéxiào). Ils ont des livres, 书, mais ne sont pas à la librairie, 书店.',
        en: '同学们 (tóngxuémen) is how a teacher addresses the class, so they are at school, 学校 (xuéxiào). They have books, 书, but this is no bookshop, 书店.',
        zh: '老师叫学生“同学们”，他们在上课，所以在学校。',
      },
    },
    {
      say: ['小张今天没来上班，他去医院看病了。', '小张怎么了？'],
      answer: '生病了',
      wrong: ['下班了', '回家了'],
      meaning: {
        fr: 'Xiao Zhang n’est pas venu travailler aujourd’hui ; il est allé consulter à l’hôpital. – Qu’est-ce qu’il a, Xiao Zhang ?',
        en: 'Xiao Zhang didn’t come to work today; he went to the hospital to see a doctor. – What’s wrong with Xiao Zhang?',
      },
      why: {
        fr: '« 去医院看病 » (qù yīyuàn kànbìng), c’est aller consulter à l’hôpital : Xiao Zhang est malade, 生病了 (shēngbìng le).',
        en: '去医院看病 (qù yīyuàn kànbìng) is to go and see a doctor at the hospital: Xiao Zhang is ill, 生病了 (shēngbìng le).',
        zh: '他去医院看病，说明他生病了。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '出租车',
      picture: 'train',
      fits: false,
      why: {
        fr: '« 出租车 » (chūzūchē), c’est le taxi, une voiture à louer : 出租. L’image montre un train : 火车 (huǒchē).',
        en: '出租车 (chūzūchē) is a taxi, a car for hire: 出租. The picture shows a train: 火车 (huǒchē).',
        zh: '“出租车”和“火车”都有“车”，图片上是火车。',
      },
    },
    {
      read: '商店',
      picture: 'school',
      fits: false,
      why: {
        fr: '« 商店 » (shāngdiàn), c’est un magasin, où l’on achète des choses. L’image montre une école, où l’on apprend : 学校 (xuéxiào).',
        en: '商店 (shāngdiàn) is a shop, where one buys things. The picture shows a school, where one learns: 学校 (xuéxiào).',
        zh: '买东西去“商店”，上课去“学校”。图片上是学校。',
      },
    },
    {
      read: '公司',
      picture: 'company',
      fits: true,
      why: {
        fr: '« 公司 » (gōngsī) veut dire « entreprise » ; l’image montre un immeuble de bureaux.',
        en: '公司 (gōngsī) means “company”; the picture shows an office building.',
        zh: '图片上的楼里有公司，很多人在那里上班。',
      },
    },
    {
      read: '冷',
      picture: 'hot',
      fits: false,
      why: {
        fr: '« 冷 » (lěng) veut dire « froid ». Sur l’image, il fait très chaud : 热 (rè).',
        en: '冷 (lěng) means “cold”. In the picture it is very hot: 热 (rè).',
        zh: '图片上太阳很大，这个人很热，不冷。',
      },
    },
    {
      read: '上班',
      picture: 'work',
      fits: true,
      why: {
        fr: '« 上班 » (shàngbān) : aller au travail, être au travail. Quand la journée est finie, on dit « 下班 » (xiàbān).',
        en: '上班 (shàngbān) is to go to work or be at work. When the day is over, one says 下班 (xiàbān).',
        zh: '早上去工作是“上班”，工作完了回家是“下班”。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '王先生明天坐飞机去法国。',
      picture: 'take_plane',
      meaning: {
        fr: 'M. Wang prend demain l’avion pour la France.',
        en: 'Mr Wang is flying to France tomorrow.',
      },
      why: {
        fr: '« 坐飞机 » (zuò fēijī) : prendre l’avion. Pour les moyens de transport, on dit « 坐 », s’asseoir.',
        en: '坐飞机 (zuò fēijī) is to take a plane. With means of transport one uses 坐, to sit.',
        zh: '王先生要坐飞机，所以是有飞机的图片。',
      },
    },
    {
      read: '姐姐非常喜欢她的新电脑。',
      picture: 'use_computer',
      meaning: {
        fr: 'Ma grande sœur adore son nouvel ordinateur.',
        en: 'My older sister loves her new computer.',
      },
      why: {
        fr: '« 新 » (xīn), nouveau, se place directement devant le nom : 新电脑 (xīn diànnǎo), un nouvel ordinateur.',
        en: '新 (xīn), “new”, stands right before the noun: 新电脑 (xīn diànnǎo), a new computer.',
        zh: '“新电脑”就是刚买的电脑，图片上的人正在用它。',
      },
    },
    {
      read: '那件衣服太贵了，我想买这件。',
      picture: 'buy_clothes',
      meaning: {
        fr: 'Ce vêtement-là est trop cher ; je voudrais acheter celui-ci.',
        en: 'That piece of clothing is too expensive; I’d like to buy this one.',
      },
      why: {
        fr: '« 件 » (jiàn) est le spécificatif des vêtements ; « 这件 » (zhè jiàn), « celui-ci », n’a donc pas besoin de répéter « 衣服 ».',
        en: '件 (jiàn) is the measure word for clothes, so 这件 (zhè jiàn), “this one”, need not repeat 衣服.',
        zh: '“这件”就是“这件衣服”。说衣服用“件”。',
      },
    },
    {
      read: '请在这里写一下您的名字。',
      picture: 'write',
      meaning: { fr: 'Écrivez votre nom ici, s’il vous plaît.', en: 'Please write your name here.' },
      why: {
        fr: '« 写一下 » (xiě yíxià) : écrire, ici son nom. « 一下 » après un verbe rend la demande plus douce.',
        en: '写一下 (xiě yíxià) is to write, here one’s name. 一下 after a verb makes a request softer.',
        zh: '“写名字”要用手和笔。',
      },
    },
    {
      read: '小张，下雨了，你坐我的车回家吧。',
      picture: 'rain',
      meaning: {
        fr: 'Xiao Zhang, il pleut ; rentre chez toi dans ma voiture.',
        en: 'Xiao Zhang, it’s raining. Let me drive you home.',
      },
      why: {
        fr: '« 下雨了 » (xià yǔ le) : il pleut. C’est la raison pour laquelle on propose à Xiao Zhang de le ramener.',
        en: '下雨了 (xià yǔ le): it is raining. That is why Xiao Zhang is offered a lift home.',
        zh: '外边下雨了，所以请小张坐车回家。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '先生，您去哪儿？',
      answer: '北京大学。',
      meaning: {
        fr: 'Où allez-vous, monsieur ? – À l’Université de Pékin.',
        en: 'Where are you going, sir? – To Peking University.',
      },
      why: {
        fr: '« 去哪儿 » (qù nǎr) demande où l’on va ; seule « 北京大学 » (Běijīng Dàxué), l’Université de Pékin, est un lieu.',
        en: '去哪儿 (qù nǎr) asks where somebody is going; 北京大学 (Běijīng Dàxué), Peking University, is the only place.',
        zh: '“哪儿”问地方，“北京大学”是一个地方。',
      },
    },
    {
      read: '你认识那个人吗？',
      answer: '他是我们公司的王先生。',
      meaning: {
        fr: 'Connais-tu cette personne ? – C’est M. Wang, de notre entreprise.',
        en: 'Do you know that person? – He’s Mr Wang, from our company.',
      },
      why: {
        fr: '« 认识 » (rènshi), c’est connaître quelqu’un. Qui peut nommer la personne, 王先生 (Wáng xiānsheng), la connaît.',
        en: '认识 (rènshi) is to know somebody. Whoever can name the person, 王先生 (Wáng xiānsheng), does.',
        zh: '他知道那个人姓王，在哪儿工作，所以认识他。',
      },
    },
    {
      read: '请问，房间一天多少钱？',
      answer: '二百六十块。',
      meaning: {
        fr: 'Excusez-moi, combien coûte une chambre par jour ? – Deux cent soixante yuans.',
        en: 'Excuse me, how much is a room per day? – Two hundred and sixty yuan.',
      },
      why: {
        fr: '« 多少钱 » (duōshao qián) demande un prix, donné en « 块 » (kuài). Là où le français compte les nuits d’hôtel, le chinois compte les jours : 一天 (yì tiān).',
        en: '多少钱 (duōshao qián) asks for a price, given in 块 (kuài). Where English counts nights at a hotel, Chinese counts days: 一天 (yì tiān).',
        zh: '“一天多少钱”问的是房间的价钱，回答用“块”。',
      },
    },
    {
      read: '火车什么时候到？',
      answer: '还有十分钟。',
      meaning: {
        fr: 'Quand le train arrive-t-il ? – Dans dix minutes.',
        en: 'When does the train arrive? – In ten minutes.',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou) veut dire « quand » ; « 还有十分钟 » (hái yǒu shí fēnzhōng) : encore dix minutes.',
        en: '什么时候 (shénme shíhou) means “when”; 还有十分钟 (hái yǒu shí fēnzhōng) is “another ten minutes”.',
        zh: '“什么时候”问时间，“十分钟”是时间。',
      },
    },
    {
      read: '您好，您是李女士吗？',
      answer: '对，您找我有事吗？',
      meaning: {
        fr: 'Bonjour, êtes-vous madame Li ? – Oui, que puis-je faire pour vous ?',
        en: 'Hello, are you Ms Li? – Yes, what can I do for you?',
      },
      why: {
        fr: 'À une question avec « 是……吗 » (shì… ma), on répond oui par « 对 » (duì), « c’est exact », ou « 是 » (shì).',
        en: 'To a question with 是……吗 (shì… ma) one says yes with 对 (duì), “that’s right”, or 是 (shì).',
        zh: '“对”说明她就是李女士。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '那个饭店的菜不____，我们去那儿吃吧。',
      answer: '贵',
      meaning: {
        fr: 'Les plats de ce restaurant ne sont pas chers ; allons y manger.',
        en: 'The food at that restaurant isn’t expensive. Let’s eat there.',
      },
      why: {
        fr: '« 不贵 » (bú guì), « pas cher », est une bonne raison d’aller dans ce restaurant. Des plats ne peuvent pas être « 忙 », occupés.',
        en: '不贵 (bú guì), “not expensive”, is a good reason to eat there. Dishes can’t be 忙, busy.',
        zh: '菜可以说“贵”或者“不贵”，不能说“忙”。',
      },
    },
    {
      read: '张先生现在不____公司，您明天再来吧。',
      answer: '在',
      meaning: {
        fr: 'M. Zhang n’est pas au bureau en ce moment ; revenez demain.',
        en: 'Mr Zhang isn’t at the office now. Please come back tomorrow.',
      },
      why: {
        fr: '« 在 » (zài) devant un lieu veut dire « être à » : 不在公司, il n’est pas au bureau.',
        en: '在 (zài) before a place means “to be at”: 不在公司, he is not in the office.',
        zh: '“在”后边是地方：不在公司。',
      },
    },
    {
      read: '您好，请____我两杯茶。',
      answer: '给',
      meaning: {
        fr: 'Bonjour, donnez-moi deux tasses de thé, s’il vous plaît.',
        en: 'Hello, two cups of tea for me, please.',
      },
      why: {
        fr: '« 给 » (gěi) veut dire « donner ». Viennent ensuite la personne, puis la chose : 给我两杯茶.',
        en: '给 (gěi) means “to give”. The person comes next, then the thing: 给我两杯茶.',
        zh: '“给”后边先说人，再说东西：给我两杯茶。',
      },
    },
    {
      read: '我今天很____，没有时间吃午饭。',
      answer: '忙',
      meaning: {
        fr: 'Je suis très occupé aujourd’hui, je n’ai pas le temps de déjeuner.',
        en: 'I’m very busy today; I have no time for lunch.',
      },
      why: {
        fr: 'Après « 很 » vient un adjectif ; celui qui n’a pas le temps (没有时间) est occupé : 忙 (máng).',
        en: 'An adjective follows 很; somebody who has no time (没有时间) is busy: 忙 (máng).',
        zh: '没有时间吃午饭，说明他很“忙”。',
      },
    },
    {
      read: '坐出租车去那儿要二十____。',
      answer: '分钟',
      meaning: {
        fr: 'En taxi, il faut vingt minutes pour y aller.',
        en: 'It takes twenty minutes to get there by taxi.',
      },
      why: {
        fr: 'Après « 要二十 », « il faut vingt », il manque une durée : 分钟 (fēnzhōng), minutes.',
        en: 'After 要二十, “it takes twenty”, a length of time is missing: 分钟 (fēnzhōng), minutes.',
        zh: '“二十分钟”说的是要多少时间。',
      },
    },
  ],
} satisfies Hsk1Paper;

/*
 * Supplies the content of one HSK level 1 practice paper as a single constant object, with no
 * logic of its own. Its eight sections hold five items each and share a theme of moving house and
 * meeting neighbours. An item pairs a Chinese prompt, heard through `say` or read through `read`,
 * with its solution, and `why` explains that solution in French, English and Chinese. Pictures are
 * referred to by string key, and the same key may serve several sections, as `room` does. The
 * import is type-only, so it vanishes at compile time and leaves the module without runtime
 * dependencies.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * `satisfies` checks the literal against `Hsk1Paper` yet keeps its inferred type. Items with
 * `others` or `wrong` carry two distractors; the dialogue, text-to-picture, matching and cloze
 * items name only the solution, which stays distinct within its section. In `audio_choice`, the
 * second `say` string is the question: 两千块 halved gives 一千块, while the wrong options are the
 * undivided sum and its double. Each cloze `read` has one `____` gap. Explanations cite picture
 * details, such as three people in `family` against 五口人, so changing a picture, `fits` or an
 * answer means rewriting `why` in all three languages.
 */
export default {
  theme: { fr: 'Les nouveaux voisins', en: 'New neighbours', zh: '新邻居' },
  audio_true_false_with_image: [
    {
      say: '桌子和椅子',
      picture: 'table_and_chair',
      fits: true,
      meaning: { fr: 'une table et une chaise', en: 'a table and a chair' },
      why: {
        fr: '« 桌子 » (zhuōzi) est la table, « 椅子 » (yǐzi) la chaise. Les deux mots finissent par 子, c’est le début qui les distingue.',
        en: '桌子 (zhuōzi) is a table, 椅子 (yǐzi) a chair. Both words end in 子; it is the beginning that tells them apart.',
        zh: '图片上有一张桌子，还有一把椅子。',
      },
    },
    {
      say: '五口人',
      picture: 'family',
      fits: false,
      meaning: { fr: 'cinq personnes (dans une famille)', en: 'five people (in a family)' },
      why: {
        fr: '« 五口人 » (wǔ kǒu rén), c’est une famille de cinq personnes. Sur l’image, ils sont trois : 三口人 (sān kǒu rén).',
        en: '五口人 (wǔ kǒu rén) is a family of five. There are three people in the picture: 三口人 (sān kǒu rén).',
        zh: '图片上有爸爸、妈妈和孩子，是三口人，不是五口人。',
      },
    },
    {
      say: '看电视',
      picture: 'use_computer',
      fits: false,
      meaning: { fr: 'regarder la télévision', en: 'to watch television' },
      why: {
        fr: '« 电视 » (diànshì), la télévision, et « 电脑 » (diànnǎo), l’ordinateur, commencent par 电, « électrique ». La femme de l’image est devant un ordinateur.',
        en: '电视 (diànshì), television, and 电脑 (diànnǎo), computer, both begin with 电, “electric”. The woman in the picture is at a computer.',
        zh: '图片上的人在用“电脑”，不是在看“电视”。',
      },
    },
    {
      say: '买鸡蛋',
      picture: 'buy_fruit',
      fits: false,
      meaning: { fr: 'acheter des œufs', en: 'to buy eggs' },
      why: {
        fr: 'L’homme fait bien des courses, « 买 » (mǎi), mais il achète un fruit, « 水果 » (shuǐguǒ), et non des œufs, « 鸡蛋 » (jīdàn).',
        en: 'The man is indeed shopping, 买 (mǎi), but for fruit, 水果 (shuǐguǒ), not for eggs, 鸡蛋 (jīdàn).',
        zh: '图片上的人在买水果，没有买鸡蛋。',
      },
    },
    {
      say: '和小猫玩',
      picture: 'play_with_cat',
      fits: true,
      meaning: { fr: 'jouer avec un petit chat', en: 'to play with a kitten' },
      why: {
        fr: '« 和……玩 » (hé… wán), c’est jouer avec quelqu’un ; ici avec un petit chat, « 小猫 » (xiǎo māo).',
        en: '和……玩 (hé… wán) is to play with somebody; here with a kitten, 小猫 (xiǎo māo).',
        zh: '图片上的女孩子在和小猫玩。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '我住在书店上边，下班了可以去看书。',
      picture: 'bookshop',
      others: ['restaurant', 'supermarket'],
      meaning: {
        fr: 'J’habite au-dessus d’une librairie ; après le travail, je peux y aller lire.',
        en: 'I live above a bookshop. After work I can go there and read.',
      },
      why: {
        fr: '« 书店 » (shūdiàn), la librairie, est faite de « 书 », le livre, et de « 店 », le magasin. On y va pour lire : 看书 (kàn shū).',
        en: '书店 (shūdiàn), a bookshop, is made of 书, book, and 店, shop. One goes there to read: 看书 (kàn shū).',
        zh: '下边是“书店”，所以可以去看书。',
      },
    },
    {
      say: '你看，他们家的两只狗都在外边睡觉呢。',
      picture: 'two_dogs',
      others: ['dog', 'two_cats'],
      meaning: {
        fr: 'Regarde, leurs deux chiens dorment tous les deux dehors.',
        en: 'Look, both their dogs are asleep outside.',
      },
      why: {
        fr: '« 两只狗 » (liǎng zhī gǒu) : deux chiens. Il faut entendre le nombre, « 两 », et l’animal, « 狗 » ; deux chats seraient « 两只猫 ».',
        en: '两只狗 (liǎng zhī gǒu) is two dogs. Both the number, 两, and the animal, 狗, count; two cats would be 两只猫.',
        zh: '要听清楚有几只，还要听清楚是狗还是猫。',
      },
    },
    {
      say: '上边那家的女儿晚上十点还在唱歌。',
      picture: 'sing',
      others: ['listen_music', 'sleep'],
      meaning: {
        fr: 'La fille des voisins du dessus chante encore à dix heures du soir.',
        en: 'The daughter of the family upstairs is still singing at ten in the evening.',
      },
      why: {
        fr: '« 唱歌 » (chàng gē), chanter ; « 还在 » (hái zài), « encore en train de ». À cette heure-là, on aimerait dormir, mais la phrase ne le dit pas.',
        en: '唱歌 (chàng gē) is to sing; 还在 (hái zài) is “still doing it”. At that hour one would like to sleep, but the sentence doesn’t say so.',
        zh: '晚上十点，她没有睡觉，还在“唱歌”。',
      },
    },
    {
      say: '星期六下午五点，请大家来我们的新家玩。',
      picture: 'five_oclock',
      others: ['six_oclock', 'nine_oclock'],
      meaning: {
        fr: 'Samedi à cinq heures de l’après-midi, venez tous nous voir dans notre nouveau logement.',
        en: 'On Saturday at five in the afternoon, please all come and see our new home.',
      },
      why: {
        fr: 'L’heure est « 五点 » (wǔ diǎn), cinq heures. Le « 六 » (liù), six, appartient au jour : 星期六, samedi.',
        en: 'The time is 五点 (wǔ diǎn), five o’clock. The 六 (liù), six, belongs to the day: 星期六, Saturday.',
        zh: '“六”说的是星期六，时间是下午五点。',
      },
    },
    {
      say: '家里没有水了，不能做饭，我们吃面包吧。',
      picture: 'bread',
      others: ['water', 'rice'],
      meaning: {
        fr: 'Il n’y a plus d’eau à la maison, on ne peut pas faire la cuisine ; mangeons du pain.',
        en: 'There’s no water at home, so we can’t cook. Let’s have some bread.',
      },
      why: {
        fr: 'On mange du pain, « 面包 » (miànbāo), parce qu’il n’y a plus d’eau, « 水 » (shuǐ), et qu’il en faudrait pour cuire le riz.',
        en: 'They have bread, 面包 (miànbāo), because there is no water, 水 (shuǐ), and rice can’t be cooked without it.',
        zh: '没有水，不能做米饭，所以吃“面包”。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['妈妈，外边有个人，我不认识。', '他是王先生，住在我们下边。'],
      picture: 'man_at_door',
      meaning: {
        fr: 'Maman, il y a quelqu’un dehors, je ne le connais pas. – C’est M. Wang, il habite en dessous de chez nous.',
        en: 'Mum, there’s someone outside. I don’t know him. – That’s Mr Wang. He lives downstairs from us.',
      },
      why: {
        fr: '« 外边有个人 » (wàibian yǒu ge rén), il y a quelqu’un dehors, et c’est « 王先生 », un homme : il attend devant la porte.',
        en: '外边有个人 (wàibian yǒu ge rén): somebody is outside, and it is 王先生, a man, who is waiting at the door.',
        zh: '王先生是男的，他在外边。',
      },
    },
    {
      say: ['你女儿真漂亮，她多大了？', '三个月，晚上还不爱睡觉呢。'],
      picture: 'baby',
      meaning: {
        fr: 'Ta fille est vraiment jolie, quel âge a-t-elle ? – Trois mois, et la nuit, elle n’aime pas dormir.',
        en: 'Your daughter’s so pretty. How old is she? – Three months, and she doesn’t like sleeping at night.',
      },
      why: {
        fr: 'Elle a trois mois, « 三个月 » (sān ge yuè) : c’est un bébé. Trois ans se dirait « 三岁 » (sān suì).',
        en: 'She is three months old, 三个月 (sān ge yuè): a baby. Three years old would be 三岁 (sān suì).',
        zh: '三个月的孩子还很小，不是三岁。',
      },
    },
    {
      say: ['王先生，李女士，请坐！你们喝茶吗？', '谢谢，我们都喝。'],
      picture: 'two_teas',
      meaning: {
        fr: 'Monsieur Wang, madame Li, asseyez-vous ! Vous prenez du thé ? – Merci, nous en prenons tous les deux.',
        en: 'Mr Wang, Ms Li, do sit down! Would you like some tea? – Thank you, we’d both love some.',
      },
      why: {
        fr: '« 我们都喝 » (wǒmen dōu hē) : tous les deux boivent du thé, il en faut donc deux tasses.',
        en: '我们都喝 (wǒmen dōu hē): both of them drink tea, so two cups are needed.',
        zh: '两个人“都喝”茶，所以是两杯茶。',
      },
    },
    {
      say: ['你家孩子呢？怎么没看见他？', '在外边，他太喜欢下雪天了。'],
      picture: 'play_in_snow',
      meaning: {
        fr: 'Et ton enfant ? Je ne l’ai pas vu. – Il est dehors, il adore les jours de neige.',
        en: 'Where’s your child? I haven’t seen him. – Outside. He just loves snowy days.',
      },
      why: {
        fr: 'Il est dehors, « 外边 » (wàibian), et il aime les jours de neige, « 下雪天 » (xià xuě tiān) : il joue dans la neige.',
        en: 'He is outside, 外边 (wàibian), and loves snowy days, 下雪天 (xià xuě tiān): he is playing in the snow.',
        zh: '他喜欢下雪天，所以在外边玩雪。',
      },
    },
    {
      say: ['对不起，我正在做面条儿，你家有鸡蛋吗？', '有，你要几个？'],
      picture: 'egg',
      meaning: {
        fr: 'Excuse-moi, je suis en train de faire des nouilles ; tu as des œufs chez toi ? – Oui, tu en veux combien ?',
        en: 'Sorry, I’m making noodles. Have you got any eggs? – Yes. How many do you need?',
      },
      why: {
        fr: 'On demande des œufs, « 鸡蛋 » (jīdàn). Les nouilles, « 面条儿 » (miàntiáor), sont déjà sur le feu.',
        en: 'Eggs, 鸡蛋 (jīdàn), are what is asked for. The noodles, 面条儿 (miàntiáor), are already on the stove.',
        zh: '面条儿已经在做了，没有的是鸡蛋。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['我们的房间一个月两千块，我和小雪一人一半。', '小雪一个月给多少钱？'],
      answer: '一千块',
      wrong: ['两千块', '四千块'],
      meaning: {
        fr: 'Notre chambre coûte deux mille yuans par mois ; Xiaoxue et moi payons chacune la moitié. – Combien Xiaoxue paie-t-elle par mois ?',
        en: 'Our room is two thousand yuan a month, and Xiaoxue and I each pay half. – How much does Xiaoxue pay a month?',
      },
      why: {
        fr: '« 一人一半 » (yì rén yíbàn) : chacune la moitié. La moitié de deux mille, c’est mille : 一千块 (yì qiān kuài).',
        en: '一人一半 (yì rén yíbàn) is “half each”. Half of two thousand is one thousand: 一千块 (yì qiān kuài).',
        zh: '两千块的一半是一千块。',
      },
    },
    {
      say: ['那个房间里没有桌子，我没要。房间很大，也不贵。', '他怎么没要那个房间？'],
      answer: '没有桌子',
      wrong: ['有一点儿贵', '房间太小'],
      meaning: {
        fr: 'Dans cette chambre-là, il n’y a pas de table, je ne l’ai pas prise. Elle est grande, et pas chère non plus. – Pourquoi n’a-t-il pas pris cette chambre ?',
        en: 'There’s no table in that room, so I didn’t take it. It’s big, and it isn’t expensive either. – Why didn’t he take that room?',
      },
      why: {
        fr: 'Il y manque une table : « 没有桌子 » (méiyǒu zhuōzi). La taille et le prix, eux, lui allaient : « 很大 », « 也不贵 » (yě bú guì).',
        en: 'There is no table: 没有桌子 (méiyǒu zhuōzi). The size and the price were fine: 很大, 也不贵 (yě bú guì).',
        zh: '房间大，也不贵，问题是没有桌子。',
      },
    },
    {
      say: ['您好，我住在您家上边。我的小猫在您这儿吗？', '他来做什么？'],
      answer: '找他的猫',
      wrong: ['看新房间', '买一只猫'],
      meaning: {
        fr: 'Bonjour, j’habite au-dessus de chez vous. Est-ce que mon petit chat est chez vous ? – Que vient-il faire ?',
        en: 'Hello, I live upstairs from you. Is my kitten here with you? – What has he come for?',
      },
      why: {
        fr: 'Il demande si son chat est là : il le cherche, « 找 » (zhǎo). « 我的小猫 » (wǒ de xiǎo māo) dit que le chat est déjà à lui.',
        en: 'He asks whether his kitten is there: he is looking for it, 找 (zhǎo). 我的小猫 (wǒ de xiǎo māo) tells that the cat is his already.',
        zh: '他问“我的小猫在您这儿吗”，所以他在找猫。',
      },
    },
    {
      say: ['李月家下边是马克家，上边是安娜家。', '李月住在谁家上边？'],
      answer: '马克家',
      wrong: ['安娜家', '王明家'],
      meaning: {
        fr: 'En dessous de chez Li Yue, c’est chez Mark, et au-dessus, chez Anna. – Au-dessus de chez qui Li Yue habite-t-elle ?',
        en: 'Below Li Yue’s flat is Mark’s, and above it is Anna’s. – Whose flat does Li Yue live above?',
      },
      why: {
        fr: 'Mark habite en dessous, « 下边 » (xiàbian), donc Li Yue habite au-dessus de chez lui, « 上边 » (shàngbian).',
        en: 'Mark lives below, 下边 (xiàbian), so Li Yue lives above him, 上边 (shàngbian).',
        zh: '马克家在李月家下边，所以李月家在马克家上边。',
      },
    },
    {
      say: ['我们上个月有了新家，现在是五月。', '他们几月有了新家？'],
      answer: '四月',
      wrong: ['五月', '三月'],
      meaning: {
        fr: 'Nous avons un nouveau logement depuis le mois dernier ; on est en mai. – En quel mois ont-ils eu leur nouveau logement ?',
        en: 'We got our new home last month. It’s May now. – In which month did they get their new home?',
      },
      why: {
        fr: 'On est en mai, « 五月 » (wǔ yuè) ; le mois dernier, « 上个月 » (shàng ge yuè), c’était avril : 四月 (sì yuè).',
        en: 'It is May, 五月 (wǔ yuè); last month, 上个月 (shàng ge yuè), was April: 四月 (sì yuè).',
        zh: '现在是五月，“上个月”就是四月。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '两杯茶',
      picture: 'two_glasses',
      fits: false,
      why: {
        fr: '« 两杯 » (liǎng bēi), deux verres ou deux tasses, convient, mais ce n’est pas du thé, « 茶 » (chá), qu’ils contiennent : c’est de l’eau, 水 (shuǐ).',
        en: '两杯 (liǎng bēi), two cups or glasses, is right, but there is no tea, 茶 (chá), in them: it is water, 水 (shuǐ).',
        zh: '图片上是两杯水，不是两杯茶。',
      },
    },
    {
      read: '房间',
      picture: 'room',
      fits: true,
      why: {
        fr: '« 房间 » (fángjiān), c’est une pièce ou une chambre ; l’image en montre les meubles. La maison entière, c’est « 家 » (jiā).',
        en: '房间 (fángjiān) is a room; the picture shows its furniture. The whole home is 家 (jiā).',
        zh: '图片上的东西都在“房间”里。',
      },
    },
    {
      read: '电视',
      picture: 'television',
      fits: true,
      why: {
        fr: '« 电视 » (diànshì), la télévision : 电 veut dire « électrique » et 视 « regarder ».',
        en: '电视 (diànshì) is a television: 电 means “electric” and 视 “to look”.',
        zh: '图片上是一台电视。',
      },
    },
    {
      read: '早上',
      picture: 'night',
      fits: false,
      why: {
        fr: '« 早上 » (zǎoshang), c’est le début de la matinée. L’image montre la ville sous les étoiles : 晚上 (wǎnshang), le soir.',
        en: '早上 (zǎoshang) is the early morning. The picture shows a town under the stars: 晚上 (wǎnshang), the evening.',
        zh: '图片上天黑了，是“晚上”。',
      },
    },
    {
      read: '菜',
      picture: 'fruit',
      fits: false,
      why: {
        fr: '« 菜 » (cài), ce sont les légumes, ou les plats qu’on en fait. L’image montre des fruits : 水果 (shuǐguǒ).',
        en: '菜 (cài) is vegetables, or the dishes made from them. The picture shows fruit: 水果 (shuǐguǒ).',
        zh: '图片上的都是“水果”，没有菜。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '小朋友，你可以和它玩，它很喜欢你。',
      picture: 'play_with_dog',
      meaning: {
        fr: 'Tu peux jouer avec lui, mon petit, il t’aime beaucoup.',
        en: 'You can play with him, little one. He likes you a lot.',
      },
      why: {
        fr: '« 它 » (tā), avec ce caractère, désigne un animal, et « 小朋友 » (xiǎopéngyǒu) un enfant : le garçon et le chien.',
        en: '它 (tā), written with this character, is an animal, and 小朋友 (xiǎopéngyǒu) a child: the boy and the dog.',
        zh: '“它”说的是小狗，“小朋友”是那个男孩子。',
      },
    },
    {
      read: '请看，房间里有桌子，也有椅子，您想什么时候来住？',
      picture: 'room',
      meaning: {
        fr: 'Regardez, dans la chambre, il y a une table, et aussi une chaise ; quand voulez-vous emménager ?',
        en: 'Have a look. There’s a table in the room, and a chair too. When would you like to move in?',
      },
      why: {
        fr: '« 房间里 » (fángjiān li), dans la chambre : on voit la table et la chaise dont parle la phrase.',
        en: '房间里 (fángjiān li) is “in the room”: the picture shows the table and the chair of the sentence.',
        zh: '图片上有桌子，也有椅子。',
      },
    },
    {
      read: '喂，王女士，我在您家外边呢，您在家吗？',
      picture: 'phone_call',
      meaning: {
        fr: 'Allô, madame Wang, je suis devant chez vous, êtes-vous à la maison ?',
        en: 'Hello, Ms Wang, I’m outside your home. Are you in?',
      },
      why: {
        fr: '« 喂 » (wèi) se dit au téléphone, pour « allô » : la personne téléphone depuis la rue.',
        en: '喂 (wèi) is said on the phone, for “hello”: the speaker is calling from outside.',
        zh: '打电话的时候说“喂”。',
      },
    },
    {
      read: '今天是我们第一天住新家，男朋友在做菜呢。',
      picture: 'cook',
      meaning: {
        fr: 'C’est notre premier jour dans le nouveau logement, mon copain est en train de cuisiner.',
        en: 'It’s our first day in the new flat. My boyfriend’s cooking.',
      },
      why: {
        fr: '« 做菜 » (zuò cài), c’est préparer des plats : l’homme en tenue de cuisinier.',
        en: '做菜 (zuò cài) is to make dishes: it is the man dressed as a cook.',
        zh: '“做菜”就是做饭，图片上的男人在做饭。',
      },
    },
    {
      read: '王明开车去新家了，车里都是我们的书和衣服。',
      picture: 'driver',
      meaning: {
        fr: 'Wang Ming est parti en voiture vers le nouveau logement ; la voiture est pleine de nos livres et de nos vêtements.',
        en: 'Wang Ming’s driving to the new flat. The car’s full of our books and clothes.',
      },
      why: {
        fr: '« 开车 » (kāichē), c’est conduire : l’homme à la voiture. Les livres et les vêtements sont dedans, « 车里 » (chē li).',
        en: '开车 (kāichē) is to drive: the man with the car. The books and clothes are inside it, 车里 (chē li).',
        zh: '王明在开车，书和衣服都在车里。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '您住几号？',
      answer: '二零三，在王先生家上边。',
      meaning: {
        fr: 'À quel numéro habitez-vous ? – Au 203, au-dessus de chez M. Wang.',
        en: 'What number do you live at? – 203, above Mr Wang’s flat.',
      },
      why: {
        fr: '« 几号 » (jǐ hào) demande un numéro : 二零三 (èr líng sān), deux cent trois, dit chiffre par chiffre.',
        en: '几号 (jǐ hào) asks for a number: 二零三 (èr líng sān), said digit by digit.',
        zh: '“几号”问的是号，“二零三”是房间的号。',
      },
    },
    {
      read: '你们那儿晚上能睡觉吗？',
      answer: '能，没有人唱歌，车也很少。',
      meaning: {
        fr: 'On arrive à dormir le soir, chez vous ? – Oui, personne ne chante, et il y a très peu de voitures.',
        en: 'Can you sleep at night where you live? – Yes, nobody sings, and there are very few cars.',
      },
      why: {
        fr: 'On demande si l’on peut, « 能……吗 » (néng… ma) ; on répond en reprenant le verbe : 能 (néng), oui.',
        en: '能……吗 (néng… ma) asks whether one can; the reply takes up the verb: 能 (néng), yes.',
        zh: '问“能……吗”，回答“能”。',
      },
    },
    {
      read: '你现在和谁住？',
      answer: '两个大学同学，都是女的。',
      meaning: {
        fr: 'Avec qui habites-tu maintenant ? – Avec deux camarades d’université, des filles toutes les deux.',
        en: 'Who do you live with now? – Two classmates from university, both women.',
      },
      why: {
        fr: '« 和谁 » (hé shéi), avec qui, demande des personnes : 两个同学 (liǎng ge tóngxué), deux camarades.',
        en: '和谁 (hé shéi), with whom, asks for people: 两个同学 (liǎng ge tóngxué), two classmates.',
        zh: '“谁”问的是人，“同学”是人。',
      },
    },
    {
      read: '你家有椅子吗？今天我家要来八个人。',
      answer: '有六个，你都要吗？',
      meaning: {
        fr: 'Tu as des chaises chez toi ? Huit personnes viennent chez moi aujourd’hui. – J’en ai six, tu les veux toutes ?',
        en: 'Have you got any chairs? Eight people are coming to my place today. – I’ve got six. Do you want them all?',
      },
      why: {
        fr: 'À « 有椅子吗 » (yǒu yǐzi ma), y a-t-il des chaises, on répond « 有 » (yǒu), et l’on dit combien : 六个 (liù ge), six.',
        en: '有椅子吗 (yǒu yǐzi ma), are there any chairs, is answered with 有 (yǒu), and with how many there are: 六个 (liù ge), six.',
        zh: '问“有椅子吗”，回答“有”，再说有几个。',
      },
    },
    {
      read: '那个房间很便宜，你怎么不要？',
      answer: '太小了，我的书和衣服很多。',
      meaning: {
        fr: 'Cette chambre n’est vraiment pas chère, pourquoi ne la prends-tu pas ? – Elle est trop petite, j’ai beaucoup de livres et de vêtements.',
        en: 'That room’s very cheap. Why don’t you take it? – It’s too small. I’ve got a lot of books and clothes.',
      },
      why: {
        fr: '« 怎么不 » (zěnme bù) demande une raison ; la seule qui convienne à une chambre est « 太小了 » (tài xiǎo le), trop petite.',
        en: '怎么不 (zěnme bù) asks for a reason; the only one that suits a room is 太小了 (tài xiǎo le), too small.',
        zh: '“怎么不要”问的是原因：房间太小了。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '桌子、椅子、电视，新房间里____有。',
      answer: '都',
      meaning: {
        fr: 'Table, chaises, télévision : il y a tout dans la nouvelle chambre.',
        en: 'A table, chairs, a TV: the new room has them all.',
      },
      why: {
        fr: '« 都 » (dōu), tous, se place devant le verbe et reprend ce que l’on vient d’énumérer.',
        en: '都 (dōu), all, stands before the verb and takes up the things just listed.',
        zh: '三样东西，房间里每一样“都”有。',
      },
    },
    {
      read: '新家的电视太小了，我们想____个大的。',
      answer: '买',
      meaning: {
        fr: 'La télévision du nouveau logement est trop petite, nous voudrions en acheter une grande.',
        en: 'The TV in the new flat is too small. We’d like to buy a big one.',
      },
      why: {
        fr: 'Après « 想 » (xiǎng), avoir envie de, vient un verbe : 买 (mǎi), acheter. « 个 » est ici pour « 一个 ».',
        en: 'After 想 (xiǎng), would like, comes a verb: 买 (mǎi), to buy. 个 is short for 一个 here.',
        zh: '“想”后边要有动词，电视可以“买”。',
      },
    },
    {
      read: '王先生，今天晚上您有____吗？来我们家吃饭吧。',
      answer: '时间',
      meaning: {
        fr: 'Monsieur Wang, avez-vous le temps ce soir ? Venez donc dîner chez nous.',
        en: 'Mr Wang, do you have time this evening? Come and eat with us.',
      },
      why: {
        fr: '« 有时间 » (yǒu shíjiān), c’est avoir le temps, être libre ; on le demande avant d’inviter.',
        en: '有时间 (yǒu shíjiān) is to have time, to be free; one asks this before inviting somebody.',
        zh: '请人吃饭，先问他有没有时间。',
      },
    },
    {
      read: '那家有一____小狗，我女儿想去和它玩。',
      answer: '只',
      meaning: {
        fr: 'Dans cette famille-là, il y a un petit chien ; ma fille a envie d’aller jouer avec lui.',
        en: 'That family has a little dog. My daughter wants to go and play with it.',
      },
      why: {
        fr: 'Entre « 一 » et un animal, il faut un spécificatif : 只 (zhī).',
        en: 'Between 一 and an animal stands a measure word: 只 (zhī).',
        zh: '说狗和猫的时候，用“只”。',
      },
    },
    {
      read: '这儿的人我都不____，你呢？',
      answer: '认识',
      meaning: {
        fr: 'Je ne connais personne ici, et toi ?',
        en: 'I don’t know anybody here. What about you?',
      },
      why: {
        fr: '« 认识 » (rènshi), c’est connaître quelqu’un ; pour savoir quelque chose, on dit « 知道 » (zhīdào).',
        en: '认识 (rènshi) is to know a person; to know a fact is 知道 (zhīdào).',
        zh: '知道一个人是谁，也和他说过话，叫“认识”。',
      },
    },
  ],
} satisfies Hsk1Paper;

/*
 * Supplies a second paper in the same shape, this time about learning Chinese, as a plain object
 * whose sections run from listening to reading. Questions differ by section in what they offer: a
 * `fits` verdict, a picture with two `others`, an answer with two `wrong` options, or just the
 * matching picture or answer. Two-part `say` arrays depend on order, because `meaning` translates
 * both parts in that sequence, joined by a dash. `satisfies` makes the compiler reject a literal
 * that does not conform to `Hsk1Paper`, without widening the exported value to that type.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * Wrong options are mostly built from words heard in the prompt, so editing a prompt can spoil
 * them. Lesson one's 12 characters plus lesson two's 10 give 22, with 12 offered for whoever
 * counts one lesson; Wednesday plus one day gives Thursday, with the two weekdays spoken aloud as
 * the wrong choices. For the bookshop, `others` shows its two halves, book and shop. A `fits:
 * false` item needs a `why` that names what the picture really shows, such as nine o'clock against
 * 六点. In `cloze_choice`, `____` marks the single gap, and `meaning` translates the sentence with
 * `answer` filled in.
 */
export default {
  theme: { fr: 'Apprendre le chinois', en: 'Learning Chinese', zh: '学中文' },
  audio_true_false_with_image: [
    {
      say: '说中文',
      picture: 'listen_music',
      fits: false,
      meaning: { fr: 'parler chinois', en: 'to speak Chinese' },
      why: {
        fr: '« 说 » (shuō), c’est parler. Le garçon au casque, lui, écoute : 听 (tīng).',
        en: '说 (shuō) is to speak. The boy with the headphones is listening: 听 (tīng).',
        zh: '图片上的男孩子在“听”，没有“说”。',
      },
    },
    {
      say: '六点',
      picture: 'nine_oclock',
      fits: false,
      meaning: { fr: 'six heures', en: 'six o’clock' },
      why: {
        fr: '« 六 » (liù), six, et « 九 » (jiǔ), neuf, se ressemblent à l’oreille. L’horloge montre neuf heures : 九点 (jiǔ diǎn).',
        en: '六 (liù), six, and 九 (jiǔ), nine, sound alike. The clock shows nine: 九点 (jiǔ diǎn).',
        zh: '图片上是九点，不是六点。',
      },
    },
    {
      say: '一本书',
      picture: 'book',
      fits: true,
      meaning: { fr: 'un livre', en: 'one book' },
      why: {
        fr: '« 本 » (běn) est le spécificatif des livres : 一本书 (yì běn shū), un livre. L’image en montre un seul.',
        en: '本 (běn) is the measure word for books: 一本书 (yì běn shū), one book. There is just one in the picture.',
        zh: '图片上有一本书。',
      },
    },
    {
      say: '大家在上课',
      picture: 'lesson',
      fits: true,
      meaning: { fr: 'tout le monde est en cours', en: 'everyone is in class' },
      why: {
        fr: '« 上课 » (shàngkè), c’est avoir cours : on voit la professeure devant son tableau et deux élèves.',
        en: '上课 (shàngkè) is to have class: the picture shows a teacher at her board and two pupils.',
        zh: '图片上有老师，也有学生，他们在上课。',
      },
    },
    {
      say: '想问题',
      picture: 'think',
      fits: true,
      meaning: { fr: 'réfléchir à une question', en: 'to think about a question' },
      why: {
        fr: '« 想 » (xiǎng), devant un nom, c’est penser, réfléchir ; devant un verbe, c’est avoir envie de.',
        en: '想 (xiǎng) before a noun is to think about something; before a verb it is to feel like doing it.',
        zh: '图片上的人在想问题。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '第一个字是“书”，第二个字是“店”，大家会读吗？',
      picture: 'bookshop',
      others: ['book', 'shop'],
      meaning: {
        fr: 'Le premier caractère, c’est « livre », le deuxième, c’est « magasin » ; savez-vous tous les lire ?',
        en: 'The first character is “book” and the second is “shop”. Can everyone read that?',
      },
      why: {
        fr: '« 书 » (shū), livre, et « 店 » (diàn), magasin, donnent ensemble « 书店 » (shūdiàn), la librairie.',
        en: '书 (shū), book, and 店 (diàn), shop, together make 书店 (shūdiàn), a bookshop.',
        zh: '“书”和“店”两个字，就是“书店”。',
      },
    },
    {
      say: '对不起，今天的中文课不是七点，是七点半。',
      picture: 'half_past_seven',
      others: ['seven_oclock', 'half_past_eight'],
      meaning: {
        fr: 'Excusez-moi, le cours de chinois d’aujourd’hui n’est pas à sept heures, il est à sept heures et demie.',
        en: 'Sorry, today’s Chinese class isn’t at seven. It’s at half past seven.',
      },
      why: {
        fr: '« 不是……是…… » (bú shì… shì…) corrige : non pas sept heures, mais « 七点半 » (qī diǎn bàn), sept heures et demie.',
        en: '不是……是…… (bú shì… shì…) corrects: not seven, but 七点半 (qī diǎn bàn), half past seven.',
        zh: '“不是七点”，所以要选七点半。',
      },
    },
    {
      say: '张老师今天在家，我们在电脑上学中文。',
      picture: 'use_computer',
      others: ['write', 'phone_call'],
      meaning: {
        fr: 'La professeure Zhang est chez elle aujourd’hui, nous apprenons le chinois sur l’ordinateur.',
        en: 'Teacher Zhang’s at home today. We’re learning Chinese on the computer.',
      },
      why: {
        fr: '« 在电脑上 » (zài diànnǎo shang), sur l’ordinateur : la professeure et ses élèves ne sont pas dans la même pièce.',
        en: '在电脑上 (zài diànnǎo shang) is “on the computer”: the teacher and her pupils aren’t in the same room.',
        zh: '老师在家，学生在“电脑上”学习。',
      },
    },
    {
      say: '马克喜欢听中文歌，他还不会唱。',
      picture: 'listen_music',
      others: ['sing', 'watch_television'],
      meaning: {
        fr: 'Mark aime écouter des chansons chinoises ; il ne sait pas encore les chanter.',
        en: 'Mark likes listening to Chinese songs. He can’t sing them yet.',
      },
      why: {
        fr: '« 听歌 » (tīng gē), écouter des chansons, voilà ce qu’il fait. Chanter, « 唱 » (chàng), il ne sait pas encore : 还不会.',
        en: '听歌 (tīng gē), to listen to songs, is what he does. To sing, 唱 (chàng), is what he can’t do yet: 还不会.',
        zh: '他会“听”，还不会“唱”。',
      },
    },
    {
      say: '王老师的女儿一岁，她也在学说话。',
      picture: 'baby',
      others: ['student', 'teacher'],
      meaning: {
        fr: 'La fille du professeur Wang a un an ; elle aussi, elle apprend à parler.',
        en: 'Teacher Wang’s daughter is one. She’s learning to talk too.',
      },
      why: {
        fr: 'Elle a un an, « 一岁 » (yí suì). « 学 » (xué), apprendre, ne se dit pas seulement à l’école.',
        en: 'She is one year old, 一岁 (yí suì). 学 (xué), to learn, isn’t only said of school.',
        zh: '她今年一岁，还不是学生。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['书里没有这个字，怎么读？', '你看一下手机吧。'],
      picture: 'phone',
      meaning: {
        fr: 'Ce caractère n’est pas dans le livre, comment se lit-il ? – Regarde sur ton téléphone.',
        en: 'This character isn’t in the book. How do you read it? – Have a look on your phone.',
      },
      why: {
        fr: '« 手机 » (shǒujī), le téléphone, sert de dictionnaire, puisque le caractère n’est pas dans le livre : 书里没有.',
        en: '手机 (shǒujī), the phone, serves as a dictionary, since the character isn’t in the book: 书里没有.',
        zh: '书里没有，所以看手机。',
      },
    },
    {
      say: ['这几个字真好看！', '谢谢，我一天写五十个呢。'],
      picture: 'write',
      meaning: {
        fr: 'Ces caractères sont vraiment beaux ! – Merci, j’en écris cinquante par jour.',
        en: 'These characters look lovely! – Thank you. I write fifty of them a day.',
      },
      why: {
        fr: '« 字 » (zì), les caractères, et « 写 » (xiě), écrire : c’est l’image de la main au crayon.',
        en: '字 (zì), characters, and 写 (xiě), to write: it is the picture of the hand with a pencil.',
        zh: '好看的“字”是他“写”的。',
      },
    },
    {
      say: ['你的中文名字是什么？', '还没有呢，我正在想。'],
      picture: 'think',
      meaning: {
        fr: 'Quel est ton nom chinois ? – Je n’en ai pas encore, je suis en train d’y réfléchir.',
        en: 'What’s your Chinese name? – I haven’t got one yet. I’m thinking about it.',
      },
      why: {
        fr: '« 正在想 » (zhèngzài xiǎng) : en train de réfléchir. Un nom chinois se choisit pour son sens autant que pour sa sonorité.',
        en: '正在想 (zhèngzài xiǎng): busy thinking. A Chinese name is chosen for its meaning as well as its sound.',
        zh: '他还没有中文名字，“正在想”。',
      },
    },
    {
      say: ['你们的汉语老师是男的吗？', '不是，是女的，你看，她来了。'],
      picture: 'teacher',
      meaning: {
        fr: 'Votre professeur de chinois est un homme ? – Non, c’est une femme ; regarde, la voilà.',
        en: 'Is your Chinese teacher a man? – No, a woman. Look, here she comes.',
      },
      why: {
        fr: 'On parle d’un professeur, « 老师 » (lǎoshī), et c’est une femme : 女的 (nǚ de).',
        en: 'They are talking about a teacher, 老师 (lǎoshī), and it is a woman: 女的 (nǚ de).',
        zh: '图片上的女老师就是她。',
      },
    },
    {
      say: ['你会说“饺子”吗？', '会，我今天还做了二十个呢！'],
      picture: 'make_dumplings',
      meaning: {
        fr: 'Tu sais dire « 饺子 » ? – Oui, et aujourd’hui, j’en ai même préparé vingt !',
        en: 'Can you say 饺子? – Yes, and today I even made twenty of them!',
      },
      why: {
        fr: '« 饺子 » (jiǎozi), ce sont les raviolis ; « 做 » (zuò), préparer : non seulement le mot est connu, mais aussi la recette.',
        en: '饺子 (jiǎozi) are dumplings, and 做 (zuò) is to make: not only the word is known, but the recipe too.',
        zh: '他会说“饺子”，也会做饺子。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['第一课有十二个新字，第二课有十个，我都会写了。', '他会写多少个新字了？'],
      answer: '二十二个',
      wrong: ['十二个', '二十个'],
      meaning: {
        fr: 'La première leçon a douze caractères nouveaux, la deuxième en a dix ; je sais tous les écrire. – Combien de caractères nouveaux sait-il écrire ?',
        en: 'Lesson one has twelve new characters and lesson two has ten. I can write them all. – How many new characters can he write?',
      },
      why: {
        fr: '« 都会写 » (dōu huì xiě) : il les sait tous, ceux des deux leçons. Douze et dix font vingt-deux : 二十二个.',
        en: '都会写 (dōu huì xiě): he can write all of them, from both lessons. Twelve and ten make twenty-two: 二十二个.',
        zh: '两课的字他“都”会写，十二个和十个是二十二个。',
      },
    },
    {
      say: ['安娜早上六点起床学汉语，白天要上班，晚上要做饭。', '安娜什么时候学汉语？'],
      answer: '早上',
      wrong: ['白天', '晚上'],
      meaning: {
        fr: 'Anna se lève à six heures du matin pour apprendre le chinois ; la journée, elle travaille, et le soir, elle fait la cuisine. – Quand Anna apprend-elle le chinois ?',
        en: 'Anna gets up at six in the morning to learn Chinese. In the daytime she has to work, and in the evening she has to cook. – When does Anna learn Chinese?',
      },
      why: {
        fr: '« 早上六点起床学汉语 » (zǎoshang liù diǎn qǐchuáng xué Hànyǔ) : c’est le matin qu’elle apprend, avant son travail.',
        en: '早上六点起床学汉语 (zǎoshang liù diǎn qǐchuáng xué Hànyǔ): she learns early in the morning, before work.',
        zh: '她白天和晚上都有事，早上学汉语。',
      },
    },
    {
      say: ['同学们，这里水果、鸡蛋、牛奶都有。大家去买吧，要说中文！', '他们在哪儿上课？'],
      answer: '超市',
      wrong: ['饭店', '学校'],
      meaning: {
        fr: 'Ici, il y a des fruits, des œufs, du lait. Allez tous en acheter, et parlez chinois ! – Où ont-ils cours ?',
        en: 'Class, they’ve got fruit, eggs and milk here. Go and buy some, everyone, and speak Chinese! – Where are they having class?',
      },
      why: {
        fr: 'On achète, « 买 » (mǎi), des fruits, des œufs et du lait au même endroit : au supermarché, 超市 (chāoshì). Au restaurant, 饭店, on les mangerait.',
        en: 'Fruit, eggs and milk are bought, 买 (mǎi), in one place: a supermarket, 超市 (chāoshì). In a restaurant, 饭店, one would eat them.',
        zh: '水果、鸡蛋、牛奶都能买到，所以他们在超市里学说中文。',
      },
    },
    {
      say: ['今天是星期三，张老师说，明天她休息，星期五再上课。', '张老师星期几休息？'],
      answer: '星期四',
      wrong: ['星期三', '星期五'],
      meaning: {
        fr: 'Aujourd’hui, c’est mercredi. La professeure Zhang dit que demain, elle se repose, et que le cours reprend vendredi. – Quel jour la professeure Zhang se repose-t-elle ?',
        en: 'Today’s Wednesday. Teacher Zhang says she’s off tomorrow, and class is on again on Friday. – On which day is Teacher Zhang off?',
      },
      why: {
        fr: 'Elle se repose demain, « 明天 » (míngtiān) ; le lendemain de mercredi, « 星期三 », c’est jeudi : 星期四 (xīngqīsì).',
        en: 'She is off tomorrow, 明天 (míngtiān); the day after Wednesday, 星期三, is Thursday: 星期四 (xīngqīsì).',
        zh: '今天是星期三，明天就是星期四。',
      },
    },
    {
      say: ['王明在家和爸爸说中文，和妈妈说法语。', '王明会说什么？'],
      answer: '中文和法语',
      wrong: ['中文和英语', '英语和法语'],
      meaning: {
        fr: 'À la maison, Wang Ming parle chinois avec son père et français avec sa mère. – Que sait parler Wang Ming ?',
        en: 'At home Wang Ming speaks Chinese with his dad and French with his mum. – What can Wang Ming speak?',
      },
      why: {
        fr: 'Il parle chinois avec l’un et français avec l’autre, il sait donc les deux : 中文 (Zhōngwén) et 法语 (Fǎyǔ).',
        en: 'He speaks Chinese with one and French with the other, so he can speak both: 中文 (Zhōngwén) and 法语 (Fǎyǔ).',
        zh: '他和爸爸说中文，和妈妈说法语，两个都会。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '听歌',
      picture: 'listen_music',
      fits: true,
      why: {
        fr: '« 听歌 » (tīng gē), c’est écouter des chansons : le garçon a un casque. Les chanter serait « 唱歌 » (chàng gē).',
        en: '听歌 (tīng gē) is to listen to songs: the boy is wearing headphones. To sing them would be 唱歌 (chàng gē).',
        zh: '图片上的男孩子在听歌，没有唱歌。',
      },
    },
    {
      read: '写汉字',
      picture: 'write',
      fits: true,
      why: {
        fr: '« 写汉字 » (xiě Hànzì), c’est écrire des caractères chinois. Les lire à voix haute serait « 读 » (dú).',
        en: '写汉字 (xiě Hànzì) is to write Chinese characters. To read them aloud would be 读 (dú).',
        zh: '图片上的手在写汉字。',
      },
    },
    {
      read: '起床',
      picture: 'sleep',
      fits: false,
      why: {
        fr: '« 起床 » (qǐchuáng), c’est se lever. Sur l’image, on est encore au lit et l’on dort : 睡觉 (shuìjiào).',
        en: '起床 (qǐchuáng) is to get up. The person in the picture is still in bed, asleep: 睡觉 (shuìjiào).',
        zh: '图片上的人还在睡觉，没有起床。',
      },
    },
    {
      read: '面包',
      picture: 'noodles',
      fits: false,
      why: {
        fr: '« 面包 » (miànbāo), le pain, et « 面条儿 » (miàntiáor), les nouilles, commencent par 面, la farine. Le bol de l’image contient des nouilles.',
        en: '面包 (miànbāo), bread, and 面条儿 (miàntiáor), noodles, both begin with 面, flour. The bowl in the picture holds noodles.',
        zh: '“面包”和“面条儿”都有“面”字，图片上是面条儿。',
      },
    },
    {
      read: '医生',
      picture: 'male_teacher',
      fits: false,
      why: {
        fr: '« 医生 » (yīshēng), c’est un médecin. L’homme devant le tableau est un professeur : 老师 (lǎoshī).',
        en: '医生 (yīshēng) is a doctor. The man at the board is a teacher: 老师 (lǎoshī).',
        zh: '图片上的人在学校工作，他是老师。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '张老师今天有两个学生，一个男孩子，一个女孩子。',
      picture: 'lesson',
      meaning: {
        fr: 'La professeure Zhang a deux élèves aujourd’hui, un garçon et une fille.',
        en: 'Teacher Zhang has two pupils today, a boy and a girl.',
      },
      why: {
        fr: '« 学生 » (xuéshēng), les élèves, sont un garçon, « 男孩子 » (nán háizi), et une fille, « 女孩子 » (nǚ háizi) : ils sont à côté de leur professeure.',
        en: 'The pupils, 学生 (xuéshēng), are a boy, 男孩子 (nán háizi), and a girl, 女孩子 (nǚ háizi): they are beside their teacher.',
        zh: '图片上有一个老师和两个学生。',
      },
    },
    {
      read: '我买了很多中文书，还没有时间看。',
      picture: 'books',
      meaning: {
        fr: 'J’ai acheté beaucoup de livres en chinois, je n’ai pas encore eu le temps de les lire.',
        en: 'I’ve bought lots of Chinese books. I haven’t had time to read them yet.',
      },
      why: {
        fr: '« 很多书 » (hěn duō shū), beaucoup de livres, et ils sont encore fermés : « 还没有时间看 ».',
        en: '很多书 (hěn duō shū), lots of books, and they are still closed: 还没有时间看.',
        zh: '书很多，他还没看。',
      },
    },
    {
      read: '安娜喜欢打电话，她能和中国朋友说中文。',
      picture: 'phone_call',
      meaning: {
        fr: 'Anna aime téléphoner : elle peut parler chinois avec ses amis chinois.',
        en: 'Anna likes talking on the phone. She can speak Chinese with her Chinese friends.',
      },
      why: {
        fr: '« 打电话 » (dǎ diànhuà), c’est téléphoner : la femme au combiné.',
        en: '打电话 (dǎ diànhuà) is to talk on the phone: it is the woman with the receiver.',
        zh: '图片上的女人在打电话。',
      },
    },
    {
      read: '大家都喜欢它，它很大，家在中国。',
      picture: 'panda',
      meaning: {
        fr: 'Tout le monde l’aime ; il est grand, et il vit en Chine.',
        en: 'Everybody loves it. It’s big, and its home is in China.',
      },
      why: {
        fr: '« 它 » (tā), avec ce caractère, désigne un animal, et sa maison est en Chine, « 家在中国 » (jiā zài Zhōngguó) : le panda.',
        en: '它 (tā), written with this character, is an animal, and its home is in China, 家在中国 (jiā zài Zhōngguó): the panda.',
        zh: '“它”不是人，是中国的大熊猫。',
      },
    },
    {
      read: '七点了，不要睡了，今天八点有汉语课！',
      picture: 'get_up',
      meaning: {
        fr: 'Il est sept heures, ne dors plus, il y a cours de chinois à huit heures aujourd’hui !',
        en: 'It’s seven. Stop sleeping. There’s Chinese class at eight today!',
      },
      why: {
        fr: '« 不要睡了 » (búyào shuì le), « ne dors plus » : c’est l’heure de se lever, le réveil sonne.',
        en: '不要睡了 (búyào shuì le), “stop sleeping”: it is time to get up, the alarm clock is ringing.',
        zh: '“不要睡了”就是要起床了。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你在家怎么学汉语？',
      answer: '我看中国电影，也听歌。',
      meaning: {
        fr: 'Comment apprends-tu le chinois à la maison ? – Je regarde des films chinois, et j’écoute aussi des chansons.',
        en: 'How do you learn Chinese at home? – I watch Chinese films, and I listen to songs too.',
      },
      why: {
        fr: '« 怎么 » (zěnme) devant un verbe demande comment : en regardant, « 看 » (kàn), et en écoutant, « 听 » (tīng).',
        en: '怎么 (zěnme) before a verb asks how: by watching, 看 (kàn), and listening, 听 (tīng).',
        zh: '“怎么学”问的是做什么：看电影，听歌。',
      },
    },
    {
      read: '你现在有中文名字了吗？',
      answer: '有了，王明，好听吗？',
      meaning: {
        fr: 'As-tu un nom chinois maintenant ? – Oui, Wang Ming ; ça sonne bien ?',
        en: 'Do you have a Chinese name now? – Yes, Wang Ming. Does it sound nice?',
      },
      why: {
        fr: '« 有……了吗 » (yǒu… le ma) demande si c’est chose faite ; on répond « 有了 » (yǒu le), et l’on dit le nom.',
        en: '有……了吗 (yǒu… le ma) asks whether it is done by now; the reply is 有了 (yǒu le), and then the name.',
        zh: '问“有了吗”，回答“有了”，再说名字。',
      },
    },
    {
      read: '这三个字，哪个是“猫”？',
      answer: '第二个，第一个是“狗”。',
      meaning: {
        fr: 'De ces trois caractères, lequel est « chat » ? – Le deuxième ; le premier, c’est « chien ».',
        en: 'Which of these three characters is “cat”? – The second one. The first is “dog”.',
      },
      why: {
        fr: '« 哪个 » (nǎge) demande lequel ; « 第二个 » (dì èr ge), le deuxième, le désigne par son rang.',
        en: '哪个 (nǎge) asks which one; 第二个 (dì èr ge), the second one, points it out by its place.',
        zh: '“哪个”要从三个字里找一个：第二个。',
      },
    },
    {
      read: '同学们，谁想读第一课？',
      answer: '老师，我！大家请听。',
      meaning: {
        fr: 'Qui veut lire la première leçon ? – Moi, professeur ! Écoutez tous.',
        en: 'Class, who’d like to read lesson one? – Me, please! Everyone listen.',
      },
      why: {
        fr: '« 谁 » (shéi) demande une personne : « 我 » (wǒ), moi. « 大家请听 » annonce qu’on va lire à haute voix.',
        en: '谁 (shéi) asks for a person: 我 (wǒ), me. 大家请听 announces that somebody will read aloud.',
        zh: '“谁”问的是人，回答是“我”。',
      },
    },
    {
      read: '你什么时候去北京学中文？',
      answer: '明年九月。',
      meaning: {
        fr: 'Quand pars-tu apprendre le chinois à Pékin ? – En septembre de l’année prochaine.',
        en: 'When are you going to Beijing to learn Chinese? – In September next year.',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou) demande quand : 明年九月 (míngnián jiǔ yuè), en septembre prochain.',
        en: '什么时候 (shénme shíhou) asks when: 明年九月 (míngnián jiǔ yuè), next September.',
        zh: '“什么时候”问时间，“明年九月”是时间。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '这个字我会____，不会写。',
      answer: '读',
      meaning: {
        fr: 'Ce caractère, je sais le lire, mais pas l’écrire.',
        en: 'I can read this character, but I can’t write it.',
      },
      why: {
        fr: 'Avec un caractère, on peut faire deux choses : l’écrire, « 写 » (xiě), et le lire à voix haute, 读 (dú).',
        en: 'There are two things to do with a character: write it, 写 (xiě), and read it aloud, 读 (dú).',
        zh: '一个字可以“写”，也可以“读”。',
      },
    },
    {
      read: '你听，安娜说中文____好听！',
      answer: '真',
      meaning: {
        fr: 'Écoute, Anna parle vraiment joliment chinois !',
        en: 'Listen, Anna’s Chinese sounds really nice!',
      },
      why: {
        fr: 'Devant un adjectif, « 真 » (zhēn), vraiment, dit l’admiration.',
        en: 'Before an adjective, 真 (zhēn), really, tells that one admires something.',
        zh: '“真好听”就是非常好听。',
      },
    },
    {
      read: '外边在____雨，我们在家学习吧。',
      answer: '下',
      meaning: {
        fr: 'Il pleut dehors, restons étudier à la maison.',
        en: 'It’s raining outside. Let’s study at home.',
      },
      why: {
        fr: 'La pluie « descend » : 下雨 (xià yǔ), il pleut.',
        en: 'Rain “comes down”: 下雨 (xià yǔ), it is raining.',
        zh: '雨、雪都用“下”：下雨，下雪。',
      },
    },
    {
      read: '我和马克是____，王女士是我们的老师。',
      answer: '同学',
      meaning: {
        fr: 'Mark et moi sommes camarades de classe ; Mme Wang est notre professeure.',
        en: 'Mark and I are classmates. Ms Wang’s our teacher.',
      },
      why: {
        fr: '« 是 » (shì) relie deux noms. Ceux qui ont la même professeure sont des camarades : 同学 (tóngxué).',
        en: '是 (shì) links two nouns. People with the same teacher are classmates: 同学 (tóngxué).',
        zh: '他们有同一个老师，所以是“同学”。',
      },
    },
    {
      read: '我有三____中文书，你想看吗？',
      answer: '本',
      meaning: {
        fr: 'J’ai trois livres en chinois, as-tu envie de les lire ?',
        en: 'I’ve got three Chinese books. Would you like to read them?',
      },
      why: {
        fr: 'Entre un nombre et « 书 » (shū), il faut un spécificatif : 本 (běn).',
        en: 'A measure word belongs between a number and 书 (shū): 本 (běn).',
        zh: '说书的时候，用“本”：三本书。',
      },
    },
  ],
} satisfies Hsk1Paper;

/*
 * Supplies one complete practice paper as plain data, with every section built around beginners'
 * Chinese and a shared school theme. Nothing runs here beyond building the exported object, and
 * the import is type-only, so it disappears from the emitted JavaScript. The sections split by
 * what the learner receives: spoken items hold their Chinese in `say`, printed ones in `read`, and
 * the key sits beside it as `fits`, `picture` or `answer`. Explanations in `why` come in French,
 * English and Chinese, whereas `meaning` has only French and English because it translates the
 * Chinese prompt.
 */
import type { Hsk1Paper } from '../paper-format';

/**
 * `satisfies` checks the shape but not whether keys and explanations agree, so edit them together:
 * 三点 has `fits: false` because `half_past_three` shows 3:30, and `why` says so. Where an item
 * lists no `others` or `wrong`, its key differs from its neighbours' in that section; a duplicate
 * would make two items indistinguishable by key. In `audio_choice`, `say` holds the passage, then
 * the question, and `answer` must follow from the passage: seven days minus two without classes
 * gives 五天. In `cloze_choice`, `answer` fills the `____` exactly, so 没____见 with 听 reads 没听见.
 */
export default {
  theme: { fr: 'Première semaine d’école', en: 'First week at school', zh: '开学第一周' },
  audio_true_false_with_image: [
    {
      say: '大学生',
      picture: 'pupils',
      fits: false,
      meaning: { fr: 'un étudiant, une étudiante', en: 'a university student' },
      why: {
        fr: '« 大学生 » (dàxuéshēng) va à l’université, la « grande école ». Les enfants de l’image sont des « 小学生 » (xiǎoxuéshēng), des écoliers.',
        en: 'A 大学生 (dàxuéshēng) goes to university, the “big school”. The children in the picture are 小学生 (xiǎoxuéshēng), at primary school.',
        zh: '图片上的孩子很小，是“小学生”，不是“大学生”。',
      },
    },
    {
      say: '问问题',
      picture: 'ask',
      fits: true,
      meaning: { fr: 'poser une question', en: 'to ask a question' },
      why: {
        fr: '« 问 » (wèn) est le verbe, « 问题 » (wèntí) la question : 问问题. L’élève lève la main pour en poser une.',
        en: '问 (wèn) is the verb, 问题 (wèntí) the question: 问问题. The student is raising her hand to ask one.',
        zh: '第一个“问”是动词，“问题”是名词。图片上的学生举手了。',
      },
    },
    {
      say: '写汉字',
      picture: 'read',
      fits: false,
      meaning: { fr: 'écrire des caractères chinois', en: 'to write Chinese characters' },
      why: {
        fr: '« 写 » (xiě) veut dire « écrire ». Sur l’image, une femme lit un livre : 看书 (kàn shū).',
        en: '写 (xiě) means “to write”. The woman in the picture is reading a book: 看书 (kàn shū).',
        zh: '图片上的人在看书，没有写字。',
      },
    },
    {
      say: '学习',
      picture: 'study',
      fits: true,
      meaning: { fr: 'étudier', en: 'to study' },
      why: {
        fr: '« 学习 » (xuéxí) : étudier. On reconnaît 学, comme dans « 学校 » (xuéxiào), l’école, et « 学生 » (xuéshēng), l’élève.',
        en: '学习 (xuéxí) is to study. It has the 学 of 学校 (xuéxiào), school, and 学生 (xuéshēng), student.',
        zh: '图片上的孩子有很多书，他在“学习”。',
      },
    },
    {
      say: '三点',
      picture: 'half_past_three',
      fits: false,
      meaning: { fr: 'trois heures', en: 'three o’clock' },
      why: {
        fr: '« 三点 » (sān diǎn) : trois heures juste. L’horloge montre une demi-heure de plus : 三点半 (sān diǎn bàn).',
        en: '三点 (sān diǎn) is three o’clock exactly. The clock shows half an hour more: 三点半 (sān diǎn bàn).',
        zh: '图片上是“三点半”，比“三点”多半个小时。',
      },
    },
  ],
  audio_image_choice: [
    {
      say: '安娜没在打电话，她在看中文书。',
      picture: 'read',
      others: ['phone_call', 'watch_film'],
      meaning: {
        fr: 'Anna n’est pas au téléphone ; elle lit un livre en chinois.',
        en: 'Anna isn’t on the phone. She’s reading a Chinese book.',
      },
      why: {
        fr: '« 没在 » (méi zài) dit ce qu’elle ne fait pas : téléphoner. Elle lit : 看书 (kàn shū). « 看 » se dit aussi d’un film, mais alors on entendrait « 电影 ».',
        en: '没在 (méi zài) tells what she isn’t doing: phoning. She is reading: 看书 (kàn shū). 看 also goes with films, but then one would hear 电影.',
        zh: '“没在打电话”就是现在不打电话。她“看”的是书，不是电影。',
      },
    },
    {
      say: '马克早上吃了面包，没喝牛奶。',
      picture: 'bread',
      others: ['bread_and_milk', 'milk'],
      meaning: {
        fr: 'Ce matin, Mark a mangé du pain, il n’a pas bu de lait.',
        en: 'Mark had bread this morning. He didn’t have any milk.',
      },
      why: {
        fr: 'Il a mangé du pain, « 面包 » (miànbāo) ; « 没喝 » (méi hē) dit qu’il n’a pas bu de lait, même si le mot « 牛奶 » s’entend.',
        en: 'He ate bread, 面包 (miànbāo); 没喝 (méi hē) says that he didn’t drink any milk, though the word 牛奶 is heard.',
        zh: '他“没喝”牛奶，所以图片上只有面包。',
      },
    },
    {
      say: '我们的英语老师是男的。',
      picture: 'male_teacher',
      others: ['teacher', 'male_doctor'],
      meaning: { fr: 'Notre professeur d’anglais est un homme.', en: 'Our English teacher is a man.' },
      why: {
        fr: '« 老师 » (lǎoshī), professeur, et « 男的 » (nán de), un homme. Il faut les deux mots : il y a aussi une enseignante et un médecin.',
        en: '老师 (lǎoshī), a teacher, and 男的 (nán de), a man. It takes both words: there is also a woman teaching and a male doctor.',
        zh: '要听两个词：“老师”和“男的”。',
      },
    },
    {
      say: '今天下午没有课，马克在房间里睡觉呢。',
      picture: 'sleep',
      others: ['study', 'listen_music'],
      meaning: {
        fr: 'Il n’y a pas cours cet après-midi ; Mark dort dans sa chambre.',
        en: 'There are no classes this afternoon. Mark’s asleep in his room.',
      },
      why: {
        fr: '« 睡觉 » (shuìjiào) : dormir. « 没有课 » (méiyǒu kè), pas de cours, explique pourquoi il n’étudie pas.',
        en: '睡觉 (shuìjiào) is to sleep. 没有课 (méiyǒu kè), no classes, is why he isn’t studying.',
        zh: '下午没有课，所以马克在睡觉，不在学习。',
      },
    },
    {
      say: '同学，这是你的水吧？',
      picture: 'water',
      others: ['book', 'fruit'],
      meaning: { fr: 'Excuse-moi, c’est ton eau, non ?', en: 'Excuse me, this is your water, isn’t it?' },
      why: {
        fr: '« 水 » (shuǐ), l’eau, ressemble à « 书 » (shū), le livre, et c’est aussi le début de « 水果 » (shuǐguǒ), les fruits. Entre élèves qui ne se connaissent pas, on s’appelle « 同学 ».',
        en: '水 (shuǐ), water, sounds a little like 书 (shū), a book, and it also begins 水果 (shuǐguǒ), fruit. Students who don’t know each other say 同学.',
        zh: '“水”是第三声，“书”是第一声；“水果”还有一个“果”字。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['那个女学生怎么了？', '她想问老师一个问题。'],
      picture: 'ask',
      meaning: {
        fr: 'Qu’est-ce qu’elle a, cette élève ? – Elle voudrait poser une question au professeur.',
        en: 'What’s the matter with that girl over there? – She’d like to ask the teacher a question.',
      },
      why: {
        fr: 'Elle veut « 问问题 » (wèn wèntí), poser une question, et lève donc la main. La personne interrogée vient juste après 问 : 问老师.',
        en: 'She wants to 问问题 (wèn wèntí), to ask a question, so her hand is up. The person asked comes right after 问: 问老师.',
        zh: '她要问问题，所以举手了。',
      },
    },
    {
      say: ['这些都是你的书吗？', '不是，是我们学校的。'],
      picture: 'books',
      meaning: {
        fr: 'Tous ces livres sont à toi ? – Non, ils sont à notre école.',
        en: 'Are all these books yours? – No, they’re our school’s.',
      },
      why: {
        fr: '« 这些 » (zhèxiē), ceux-ci, annonce plusieurs choses, et « 书 » (shū), ce sont des livres. L’école dit seulement à qui ils sont.',
        en: '这些 (zhèxiē), these, announces several things, and 书 (shū) are books. The school only tells whose they are.',
        zh: '“这些书”就是很多本书，“学校的”说的是谁的书。',
      },
    },
    {
      say: ['你们中午在哪儿吃饭？', '学校后边，那家店的面条儿很好吃。'],
      picture: 'noodles',
      meaning: {
        fr: 'Où mangez-vous à midi ? – Derrière l’école, les nouilles de ce petit restaurant sont très bonnes.',
        en: 'Where do you eat at noon? – Behind the school. The noodles at that place are delicious.',
      },
      why: {
        fr: 'Ce qui est bon, là-bas, ce sont les nouilles : 面条儿 (miàntiáor). « 店 » (diàn) se dit d’un magasin comme d’un petit restaurant.',
        en: 'What is good there is the noodles: 面条儿 (miàntiáor). 店 (diàn) is said of a shop and of a small restaurant alike.',
        zh: '他们去那家店吃“面条儿”。',
      },
    },
    {
      say: ['喂，你到学校了吗？', '没有，出租车还没来呢。'],
      picture: 'taxi',
      meaning: {
        fr: 'Allô, tu es arrivé à l’école ? – Non, le taxi n’est pas encore venu.',
        en: 'Hello, are you at school yet? – No, the taxi hasn’t come yet.',
      },
      why: {
        fr: 'On attend un taxi, « 出租车 » (chūzūchē) : « 还没来 » (hái méi lái), il n’est pas encore là.',
        en: 'Somebody is waiting for a taxi, 出租车 (chūzūchē): 还没来 (hái méi lái), it hasn’t come yet.',
        zh: '“还没来”的是出租车，所以他还没到学校。',
      },
    },
    {
      say: ['昨天晚上你和新同学做什么了？', '他们来我家，我们唱了很多歌。'],
      picture: 'sing',
      meaning: {
        fr: 'Qu’as-tu fait hier soir avec tes nouveaux camarades ? – Ils sont venus chez moi, et nous avons chanté beaucoup de chansons.',
        en: 'What did you do with your new classmates yesterday evening? – They came to my place, and we sang a lot of songs.',
      },
      why: {
        fr: '« 唱歌 » (chàng gē), chanter, s’ouvre pour laisser entrer d’autres mots : 唱了很多歌.',
        en: '唱歌 (chàng gē), to sing, opens up to let other words in: 唱了很多歌.',
        zh: '“唱了很多歌”就是唱歌，中间加了别的词。',
      },
    },
  ],
  audio_choice: [
    {
      say: ['大家好！我叫安娜，我爱看书，不爱看电影。你们呢？', '安娜喜欢做什么？'],
      answer: '看书',
      wrong: ['看电影', '看电视'],
      meaning: {
        fr: 'Bonjour à tous ! Je m’appelle Anna, j’aime lire, je n’aime pas regarder des films. Et vous ? – Qu’est-ce qu’Anna aime faire ?',
        en: 'Hello, everyone! I’m Anna. I like reading, and I don’t like watching films. How about you? – What does Anna like doing?',
      },
      why: {
        fr: '« 爱看书 » (ài kàn shū), elle aime lire ; « 不爱 » (bú ài) écarte les films. De la télévision, elle ne dit rien.',
        en: '爱看书 (ài kàn shū): she likes reading; 不爱 (bú ài) rules out films. She says nothing about television.',
        zh: '她“爱看书”，“不爱看电影”，没有说电视。',
      },
    },
    {
      say: ['星期六和星期天我们不上课，老师们也休息。', '他们一个星期有几天课？'],
      answer: '五天',
      wrong: ['两天', '六天'],
      meaning: {
        fr: 'Le samedi et le dimanche, nous n’avons pas cours, les professeurs se reposent aussi. – Combien de jours de cours ont-ils par semaine ?',
        en: 'On Saturdays and Sundays we have no classes, and the teachers have a rest too. – How many days a week do they have classes?',
      },
      why: {
        fr: 'Deux jours sans cours, « 不上课 » (bú shàngkè), sur les sept de la semaine : il en reste cinq, 五天 (wǔ tiān).',
        en: 'Two days without classes, 不上课 (bú shàngkè), out of the seven of a week leave five: 五天 (wǔ tiān).',
        zh: '一个星期七天，两天不上课，所以有五天课。',
      },
    },
    {
      say: ['请问，有第二本吗？第一本真好看！', '他在哪儿？'],
      answer: '书店',
      wrong: ['饭店', '电影院'],
      meaning: {
        fr: 'Excusez-moi, avez-vous le deuxième ? Le premier est vraiment bien ! – Où est-il ?',
        en: 'Excuse me, do you have the second one? The first one is really good! – Where is he?',
      },
      why: {
        fr: '« 本 » (běn) ne compte que les livres : il cherche un deuxième volume, donc il est à la librairie, 书店 (shūdiàn). « 好看 » se dit aussi d’un film, mais un film ne se compte pas avec 本.',
        en: '本 (běn) counts books only: he is after a second volume, so this is a bookshop, 书店 (shūdiàn). 好看 is said of films too, but films aren’t counted with 本.',
        zh: '“本”说的是书：他要买第二本书，所以在书店。',
      },
    },
    {
      say: ['对不起，老师，我早上没听见手机，九点半还在睡觉。', '他今天怎么了？'],
      answer: '起床太晚',
      wrong: ['没有手机', '生病没来'],
      meaning: {
        fr: 'Excusez-moi, monsieur, je n’ai pas entendu mon téléphone ce matin ; à neuf heures et demie, je dormais encore. – Qu’est-ce qui lui est arrivé aujourd’hui ?',
        en: 'I’m sorry, sir. I didn’t hear my phone this morning, and at half past nine I was still asleep. – What happened to him today?',
      },
      why: {
        fr: 'Le téléphone devait le réveiller, et il ne l’a pas entendu, « 没听见 » (méi tīngjiàn) ; il s’est donc levé trop tard. Un téléphone, il en a un.',
        en: 'The phone should have woken him, and he didn’t hear it, 没听见 (méi tīngjiàn), so he got up too late. He does have a phone.',
        zh: '他有手机，早上没听见，九点半还没起床，太晚了。',
      },
    },
    {
      say: ['张老师今天下午有事，我们明天上午上汉语课。', '汉语课是什么时候？'],
      answer: '明天上午',
      wrong: ['今天下午', '明天下午'],
      meaning: {
        fr: 'Le professeur Zhang est pris cet après-midi ; nous aurons notre cours de chinois demain matin. – Quand est le cours de chinois ?',
        en: 'Teacher Zhang is busy this afternoon, so we’ll have our Chinese class tomorrow morning. – When is the Chinese class?',
      },
      why: {
        fr: 'Cet après-midi, le professeur « 有事 » (yǒu shì), a quelque chose à faire ; le cours est donc « 明天上午 » (míngtiān shàngwǔ), demain matin.',
        en: 'This afternoon the teacher 有事 (yǒu shì), has something to do, so the class is 明天上午 (míngtiān shàngwǔ), tomorrow morning.',
        zh: '今天下午老师“有事”，所以课在明天上午。',
      },
    },
  ],
  image_text_true_false: [
    {
      read: '大学',
      picture: 'university',
      fits: true,
      why: {
        fr: '« 大学 » (dàxué), la « grande école », c’est l’université ; la toque de l’image est celle des diplômés.',
        en: '大学 (dàxué), the “big school”, is a university; the cap in the picture is what graduates wear.',
        zh: '图片上是“大学”，那顶帽子是大学毕业的时候戴的。',
      },
    },
    {
      read: '电脑',
      picture: 'phone',
      fits: false,
      why: {
        fr: '« 电脑 » (diànnǎo), le « cerveau électrique », c’est l’ordinateur. L’image montre un téléphone : 手机 (shǒujī).',
        en: '电脑 (diànnǎo), the “electric brain”, is a computer. The picture shows a mobile phone: 手机 (shǒujī).',
        zh: '图片上是“手机”，“电脑”大一些。',
      },
    },
    {
      read: '看书',
      picture: 'write',
      fits: false,
      why: {
        fr: '« 看书 » (kàn shū), c’est lire. La main de l’image tient un stylo : elle écrit, 写字 (xiě zì).',
        en: '看书 (kàn shū) is to read. The hand in the picture holds a pen: it is writing, 写字 (xiě zì).',
        zh: '图片上的手在“写字”。',
      },
    },
    {
      read: '下雨',
      picture: 'snow',
      fits: false,
      why: {
        fr: '« 下雨 » (xià yǔ) : il pleut. Sur l’image, il neige : 下雪 (xià xuě). Le haut de 雪 est justement 雨, la pluie.',
        en: '下雨 (xià yǔ): it is raining. In the picture it is snowing: 下雪 (xià xuě). The top of 雪 is in fact 雨, rain.',
        zh: '图片上在“下雪”。“雪”字上边有一个“雨”。',
      },
    },
    {
      read: '喝水',
      picture: 'drink_water',
      fits: true,
      why: {
        fr: '« 喝水 » (hē shuǐ) : boire de l’eau. « 喝 » a la bouche, 口, à gauche ; « 水 » est l’eau.',
        en: '喝水 (hē shuǐ) is to drink water. 喝 has a mouth, 口, on its left; 水 is water.',
        zh: '图片上的人有一杯水，他在“喝水”。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '同学们好，我是你们的中文老师。',
      picture: 'teacher',
      meaning: {
        fr: 'Bonjour à tous, je suis votre professeure de chinois.',
        en: 'Hello, everyone. I’m your Chinese teacher.',
      },
      why: {
        fr: '« 老师 » (lǎoshī), c’est l’enseignant ; les « 同学们 » (tóngxuémen), ce sont ses élèves.',
        en: '老师 (lǎoshī) is the teacher; the 同学们 (tóngxuémen) are the students.',
        zh: '说话的人是“老师”，听的人是“同学们”。',
      },
    },
    {
      read: '马克还有很多汉字不会写，他在学习呢。',
      picture: 'study',
      meaning: {
        fr: 'Il y a encore beaucoup de caractères que Mark ne sait pas écrire ; il est en train d’étudier.',
        en: 'There are still a lot of characters that Mark can’t write. He’s studying.',
      },
      why: {
        fr: '« 在……呢 » (zài… ne) dit ce qui est en cours : 学习 (xuéxí), étudier. Le garçon est devant ses livres.',
        en: '在……呢 (zài… ne) tells what is going on: 学习 (xuéxí), studying. The boy is at his books.',
        zh: '“在学习呢”就是正在学习。',
      },
    },
    {
      read: '我女儿六岁了，今天第一天上小学。',
      picture: 'go_to_school',
      meaning: {
        fr: 'Ma fille a six ans ; aujourd’hui, c’est son premier jour à l’école primaire.',
        en: 'My daughter’s six. Today is her first day at primary school.',
      },
      why: {
        fr: '« 上小学 » (shàng xiǎoxué) : aller à l’école primaire. La petite fille de l’image part avec son cartable.',
        en: '上小学 (shàng xiǎoxué) is to go to primary school. The little girl in the picture is off with her school bag.',
        zh: '图片上的女孩儿去学校，她上小学了。',
      },
    },
    {
      read: '中午我们在学校吃饺子，我吃了十五个。',
      picture: 'dumplings',
      meaning: {
        fr: 'À midi, nous avons mangé des raviolis à l’école ; j’en ai mangé quinze.',
        en: 'We had dumplings at school at noon. I ate fifteen.',
      },
      why: {
        fr: '« 饺子 » (jiǎozi), ce sont les raviolis chinois. L’école, elle, dit seulement où on les mange.',
        en: '饺子 (jiǎozi) are Chinese dumplings. The school only tells where they were eaten.',
        zh: '“十五个”说的是饺子。',
      },
    },
    {
      read: '安娜正在和妈妈说话，妈妈在法国。',
      picture: 'phone_call',
      meaning: {
        fr: 'Anna est en train de parler avec sa mère ; sa mère est en France.',
        en: 'Anna is talking to her mum, who is in France.',
      },
      why: {
        fr: 'Elles se parlent, « 说话 » (shuōhuà), mais la mère est en France, 法国 (Fǎguó) : c’est donc au téléphone.',
        en: 'They are talking, 说话 (shuōhuà), but the mother is in France, 法国 (Fǎguó), so it must be on the phone.',
        zh: '妈妈在法国，所以她们在打电话。',
      },
    },
  ],
  matching_q_a: [
    {
      read: '你在中国有朋友吗？',
      answer: '有，我认识了两个新同学。',
      meaning: {
        fr: 'As-tu des amis en Chine ? – Oui, j’ai fait la connaissance de deux nouveaux camarades.',
        en: 'Do you have friends in China? – Yes, I’ve met two new classmates.',
      },
      why: {
        fr: 'À « 有……吗 » (yǒu… ma), on répond oui en reprenant « 有 ». Deux camarades que l’on vient de connaître, 认识 (rènshi), sont des amis.',
        en: 'To 有……吗 (yǒu… ma) one says yes by repeating 有. Two classmates one has got to know, 认识 (rènshi), are friends.',
        zh: '问“有……吗”，可以回答“有”。新同学也是朋友。',
      },
    },
    {
      read: '第五个字怎么读？',
      answer: '我也不会，问老师吧。',
      meaning: {
        fr: 'Comment se lit le cinquième caractère ? – Je ne sais pas non plus, demandons au professeur.',
        en: 'How do you read the fifth character? – I don’t know either. Let’s ask the teacher.',
      },
      why: {
        fr: '« 怎么读 » (zěnme dú) : comment le lire. Qui ne sait pas, « 不会 » (bú huì), renvoie au professeur.',
        en: '怎么读 (zěnme dú) asks how to read it. Somebody who can’t, 不会 (bú huì), suggests asking the teacher.',
        zh: '“我也不会”就是我也不会读这个字。',
      },
    },
    {
      read: '学校的房间贵不贵？',
      answer: '一个月八百块。',
      meaning: {
        fr: 'Les chambres de l’école sont-elles chères ? – Huit cents yuans par mois.',
        en: 'Are the rooms at the school expensive? – Eight hundred yuan a month.',
      },
      why: {
        fr: '« 贵不贵 » (guì bu guì) : cher ou pas ? Un prix en « 块 » (kuài) y répond.',
        en: '贵不贵 (guì bu guì): expensive or not? A price in 块 (kuài) answers that.',
        zh: '“贵不贵”问的是钱，回答用“块”。',
      },
    },
    {
      read: '小雪，你早上怎么来学校？',
      answer: '坐爸爸的车。',
      meaning: {
        fr: 'Xiaoxue, comment viens-tu à l’école le matin ? – Dans la voiture de papa.',
        en: 'Xiaoxue, how do you come to school in the morning? – In Dad’s car.',
      },
      why: {
        fr: '« 怎么来 » (zěnme lái) demande le moyen de transport : 坐车 (zuò chē), en voiture.',
        en: '怎么来 (zěnme lái) asks by what means: 坐车 (zuò chē), by car.',
        zh: '“怎么来”问的是坐什么来。',
      },
    },
    {
      read: '老师，我能说英语吗？',
      answer: '可以，你的问题是什么？',
      meaning: {
        fr: 'Madame, est-ce que je peux parler anglais ? – Oui, quelle est ta question ?',
        en: 'Miss, may I speak English? – Yes. What’s your question?',
      },
      why: {
        fr: '« 能……吗 » (néng… ma) demande ici la permission ; « 可以 » (kěyǐ) la donne.',
        en: '能……吗 (néng… ma) asks for permission here; 可以 (kěyǐ) gives it.',
        zh: '学生问“能……吗”，老师说“可以”。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '大家好，我____马克，是英国人。',
      answer: '叫',
      meaning: {
        fr: 'Bonjour à tous, je m’appelle Mark, je suis britannique.',
        en: 'Hello, everyone. My name’s Mark, and I’m British.',
      },
      why: {
        fr: '« 叫 » (jiào) devant un nom veut dire « s’appeler ».',
        en: '叫 (jiào) before a name means “to be called”.',
        zh: '说名字用“叫”：我叫马克。',
      },
    },
    {
      read: '老师，您说什么？我没____见。',
      answer: '听',
      meaning: {
        fr: 'Monsieur, que dites-vous ? Je n’ai pas entendu.',
        en: 'What did you say, sir? I didn’t hear.',
      },
      why: {
        fr: '« 听见 » (tīngjiàn) : entendre. « 听 » est écouter, et « 见 » dit que le son est arrivé à l’oreille.',
        en: '听见 (tīngjiàn) is to hear. 听 is to listen, and 见 tells that the sound got through.',
        zh: '老师“说”，学生“听”：没听见。',
      },
    },
    {
      read: '你们学校有____个老师？',
      answer: '多少',
      meaning: {
        fr: 'Combien y a-t-il de professeurs dans votre école ?',
        en: 'How many teachers are there at your school?',
      },
      why: {
        fr: '« 多少 » (duōshao) demande un nombre, même grand ; « 几 » ne va que jusqu’à dix environ.',
        en: '多少 (duōshao) asks for a number of any size; 几 is for up to about ten.',
        zh: '“多少”问数字，学校的老师很多。',
      },
    },
    {
      read: '我和安娜____在学校里，房间很小。',
      answer: '住',
      meaning: {
        fr: 'Anna et moi habitons à l’école ; la chambre est petite.',
        en: 'Anna and I live at the school. The room is small.',
      },
      why: {
        fr: '« 住在 » (zhù zài) et un lieu : habiter à cet endroit. La petite chambre confirme.',
        en: '住在 (zhù zài) and a place is to live there. The small room confirms it.',
        zh: '“住在”后边说地方：住在学校里。',
      },
    },
    {
      read: '大家还有____吗？没有？好，下课！',
      answer: '问题',
      meaning: {
        fr: 'Avez-vous encore des questions ? Non ? Bien, le cours est fini !',
        en: 'Does anyone have any more questions? No? Good, class is over!',
      },
      why: {
        fr: 'Après « 有 », il manque un nom : 问题 (wèntí), des questions. C’est ce qu’on demande avant de finir un cours, « 下课 ».',
        en: 'After 有 a noun is missing: 问题 (wèntí), questions. That is what a teacher asks before ending a class, 下课.',
        zh: '“有”后边要有名词。下课前，老师问大家有没有“问题”。',
      },
    },
  ],
} satisfies Hsk1Paper;

/*
 * Supplies one practice paper of Chinese listening and reading questions as a plain constant
 * object, with no functions and no state. Questions are grouped by exercise type, and the group
 * decides which fields an entry carries: a picture key, a true or false verdict, or a correct
 * answer with or without its own wrong options. Every entry also has a translation in French and
 * English, and an explanation in those two languages plus Chinese. The import is type-only, so it
 * vanishes at compile time and serves just to check the object's shape.
 */
import type { Hsk2Paper } from '../paper-format';

/**
 * Using satisfies checks the object against Hsk2Paper without widening its inferred type. In the
 * two groups with wrong lists, the last say string is the question and the earlier ones are the
 * conversation, so append no line after it. Explanations repeat facts from their entry, so edit
 * them together: 92 marks, eight more than last time, gives 92 - 8 = 84, while 92 itself is a
 * wrong option. Picture-choice, cloze and matching entries list no wrong options; the bus
 * explanation even argues from the group's other pictures, so swapping one can invalidate another
 * entry's reasoning. Each cloze sentence marks its single gap with four underscores.
 */
export default {
  audio_true_false_with_image: [
    {
      say: '老师正在给孩子们上课，请别进去。',
      picture: 'lesson',
      fits: true,
      meaning: {
        fr: 'La maîtresse fait cours aux enfants, n’entrez pas, s’il vous plaît.',
        en: 'The teacher is giving the children a lesson. Please don’t go in.',
      },
      why: {
        fr: '« 给孩子们上课 » (gěi háizimen shàngkè), c’est faire cours aux enfants : l’image montre une enseignante et deux élèves.',
        en: '给孩子们上课 (gěi háizimen shàngkè) is to give children a lesson: the picture shows a teacher and two pupils.',
        zh: '图片上有一位老师和两个孩子，他们正在上课。',
      },
    },
    {
      say: '上课的时候不能看手机，大家都记得吧？',
      picture: 'no_phones',
      fits: true,
      meaning: {
        fr: 'On ne regarde pas son téléphone en cours ; tout le monde s’en souvient ?',
        en: 'No looking at phones during lessons. You all remember that, don’t you?',
      },
      why: {
        fr: '« 不能 » (bù néng) interdit, et « 手机 » (shǒujī) est le téléphone portable : c’est ce que dit le panneau.',
        en: '不能 (bù néng) forbids, and 手机 (shǒujī) is a mobile phone: that is what the sign says.',
        zh: '图片上的标志是“不能使用手机”，和句子的意思一样。',
      },
    },
    {
      say: '我的本子忘在家里了，你能给我一个吗？',
      picture: 'pen',
      fits: false,
      meaning: {
        fr: 'J’ai oublié mon cahier à la maison, tu peux m’en donner un ?',
        en: 'I’ve left my notebook at home. Can you give me one?',
      },
      why: {
        fr: '« 本子 » (běnzi) est un cahier. Sur l’image, il y a de quoi écrire dedans : un stylo, 笔 (bǐ).',
        en: '本子 (běnzi) is a notebook. The picture shows what one writes in it with: a pen, 笔 (bǐ).',
        zh: '他忘了拿本子，图片上的是笔。',
      },
    },
    {
      say: '下课了，男孩儿们都跑出去踢球了。',
      picture: 'play_basketball',
      fits: false,
      meaning: {
        fr: 'Le cours est fini, les garçons sont tous sortis en courant jouer au football.',
        en: 'Class is over, and the boys have all run out to play football.',
      },
      why: {
        fr: '« 踢 » (tī), c’est frapper du pied. Le joueur de l’image se sert de ses mains : il joue au basket, 打篮球 (dǎ lánqiú).',
        en: '踢 (tī) is to kick. The player in the picture uses his hands: he is playing basketball, 打篮球 (dǎ lánqiú).',
        zh: '踢球是用脚踢足球，图片上的人在打篮球。',
      },
    },
    {
      say: '今天是女儿上小学的第一天，爸爸送她去。',
      picture: 'mother_and_daughter',
      fits: false,
      meaning: {
        fr: 'C’est le premier jour d’école de notre fille, son papa l’accompagne.',
        en: 'It’s our daughter’s first day at primary school, and her dad is taking her there.',
      },
      why: {
        fr: 'C’est le père, 爸爸 (bàba), qui l’accompagne ; sur l’image, la petite fille est avec une femme.',
        en: 'It is the father, 爸爸 (bàba), who takes her; in the picture the little girl is with a woman.',
        zh: '送女儿去学校的是爸爸，图片上的是妈妈和女儿。',
      },
    },
    {
      say: '你看，妹妹这次考得多好！',
      picture: 'good_mark',
      fits: true,
      meaning: {
        fr: 'Regarde comme ma petite sœur a réussi son examen cette fois !',
        en: 'Look how well my younger sister did in the exam this time!',
      },
      why: {
        fr: '« 考得多好 » (kǎo de duō hǎo) : elle a très bien réussi. En Chine, cent est la meilleure note.',
        en: '考得多好 (kǎo de duō hǎo) says that she did very well. In China a hundred is the best mark.',
        zh: '图片上写着一百分，说明考得非常好。',
      },
    },
    {
      say: '都七点半了，你快起床吧！',
      picture: 'seven_oclock',
      fits: false,
      meaning: {
        fr: 'Il est déjà sept heures et demie, lève-toi vite !',
        en: 'It’s half past seven already. Get up, quick!',
      },
      why: {
        fr: '« 半 » (bàn) ajoute une demi-heure : il est 7 h 30. La grande aiguille de l’image est sur le 12, il est sept heures juste.',
        en: '半 (bàn) adds half an hour: it is 7.30. The long hand in the picture is on 12, so it is seven exactly.',
        zh: '“七点半”是七点三十分，图片上的表是七点。',
      },
    },
    {
      say: '这个题怎么做？让我再想一会儿。',
      picture: 'think',
      fits: true,
      meaning: {
        fr: 'Comment fait-on cet exercice ? Laisse-moi réfléchir encore un moment.',
        en: 'How do you do this exercise? Let me think a little longer.',
      },
      why: {
        fr: '« 想 » (xiǎng) veut dire ici « réfléchir », comme le visage de l’image, la main au menton.',
        en: '想 (xiǎng) means “to think” here, like the face in the picture with a hand to its chin.',
        zh: '图片上的人用手托着下巴，正在想问题。',
      },
    },
    {
      say: '请在这儿写上你的姓名。',
      picture: 'read',
      fits: false,
      meaning: {
        fr: 'Écris ici ton nom et ton prénom, s’il te plaît.',
        en: 'Please write your full name here.',
      },
      why: {
        fr: 'Il faut écrire, 写 (xiě). La femme de l’image ne fait que lire : 看书 (kàn shū).',
        en: 'One is asked to write, 写 (xiě). The woman in the picture is just reading: 看书 (kàn shū).',
        zh: '句子让人写姓名，图片上的人在看书。',
      },
    },
    {
      say: '学校中午有鱼也有肉，但是她就爱吃面。',
      picture: 'eat_noodles',
      fits: true,
      meaning: {
        fr: 'À midi, à l’école, il y a du poisson et de la viande, mais elle n’aime que les nouilles.',
        en: 'At noon there’s fish and meat at school, but she only likes noodles.',
      },
      why: {
        fr: 'Après « 但是 » (dànshì), mais, vient ce qu’elle mange : des nouilles, 面 (miàn), un mot plus court pour 面条儿.',
        en: 'After 但是 (dànshì), “but”, comes what she eats: noodles, 面 (miàn), a shorter word for 面条儿.',
        zh: '“面”就是面条儿，图片上的女孩儿正在吃面。',
      },
    },
  ],
  audio_dialogue_image_choice: [
    {
      say: ['四年了，今天就要跟学校说再见了。', '是啊，希望大家都能找到好工作。'],
      picture: 'student',
      meaning: {
        fr: 'Quatre ans ont passé, et aujourd’hui il faut dire au revoir à l’université. – Oui, j’espère que nous trouverons tous un bon travail.',
        en: 'It’s been four years, and today we have to say goodbye to the university. – Yes. I hope we all find good jobs.',
      },
      why: {
        fr: 'Après quatre ans, on quitte l’université pour chercher un travail, 找工作 (zhǎo gōngzuò) : c’est la remise des diplômes, avec toge et chapeau.',
        en: 'After four years they leave university to look for work, 找工作 (zhǎo gōngzuò): it is graduation day, with gown and cap.',
        zh: '上了四年大学，就要找工作了，图片上的学生穿着毕业的衣服。',
      },
    },
    {
      say: ['明天的电影票多少钱一张？', '等一下，我上网看看。'],
      picture: 'use_computer',
      meaning: {
        fr: 'Combien coûte un billet de cinéma pour demain ? – Attends, je regarde sur Internet.',
        en: 'How much is a cinema ticket for tomorrow? – Wait a moment, I’ll look online.',
      },
      why: {
        fr: '« 上网看看 » (shàngwǎng kànkan), c’est chercher sur Internet : la femme devant son ordinateur.',
        en: '上网看看 (shàngwǎng kànkan) is to look something up online: the woman at her computer.',
        zh: '上网要用电脑，图片上的人正在用电脑。',
      },
    },
    {
      say: ['喂，妈，你看见我的书包了吗？', '在椅子上呢，你怎么忘了拿？'],
      picture: 'bag',
      meaning: {
        fr: 'Allô, maman, tu as vu mon cartable ? – Il est sur la chaise ; comment as-tu pu l’oublier ?',
        en: 'Hello, Mum, have you seen my school bag? – It’s on the chair. How could you forget it?',
      },
      why: {
        fr: 'Ce que l’enfant cherche est son cartable, 书包 (shūbāo), le « sac à livres ».',
        en: 'What the child is looking for is a school bag, 书包 (shūbāo), a “book bag”.',
        zh: '他找的是书包，书包还在家里的椅子上。',
      },
    },
    {
      say: ['这么晚了，你还不睡？', '下周要考试，这几本书我还没看完呢。'],
      picture: 'study',
      meaning: {
        fr: 'Il est si tard, tu ne dors pas encore ? – J’ai un examen la semaine prochaine, et je n’ai pas fini ces quelques livres.',
        en: 'It’s so late. Aren’t you asleep yet? – There’s an exam next week, and I haven’t finished these few books.',
      },
      why: {
        fr: 'Il a encore des livres à finir avant l’examen, 考试 (kǎoshì) : le garçon à côté d’une pile de livres.',
        en: 'There are books to finish before the exam, 考试 (kǎoshì): the boy beside a pile of books.',
        zh: '要考试了，他晚上还在看书学习。',
      },
    },
    {
      say: ['你们班谁最快？', '大明，他每次都第一个到。'],
      picture: 'run',
      meaning: {
        fr: 'Qui est le plus rapide de ta classe ? – Daming, il arrive premier à chaque fois.',
        en: 'Who’s the fastest in your class? – Daming. He comes first every time.',
      },
      why: {
        fr: '« 最快 » (zuì kuài), le plus rapide, et « 第一个到 » (dì yī ge dào), arriver premier, se disent d’une course : l’homme qui court.',
        en: '最快 (zuì kuài), “fastest”, and 第一个到 (dì yī ge dào), “first to arrive”, are said of a race: the man running.',
        zh: '“最快”“第一个到”，说的是跑步。',
      },
    },
    {
      say: ['这花的颜色真好看！你画了几天？', '两天，是送给老师的。'],
      picture: 'draw',
      meaning: {
        fr: 'Les couleurs de cette fleur sont superbes ! Combien de jours as-tu mis à la peindre ? – Deux ; c’est pour mon professeur.',
        en: 'The colours of this flower are lovely! How many days did it take you to paint it? – Two. It’s for my teacher.',
      },
      why: {
        fr: '« 画 » (huà) la fleur, c’est la peindre : la fleur est un tableau, et l’image montre l’artiste.',
        en: 'To 画 (huà) a flower is to paint it: the flower is a picture, and its painter is shown.',
        zh: '“画了几天”说明花是画出来的，所以选画画的人。',
      },
    },
    {
      say: ['同学们，这个问题谁会？', '老师，我！我会！'],
      picture: 'ask',
      meaning: {
        fr: 'Qui sait répondre à cette question ? – Moi, madame ! Moi, je sais !',
        en: 'Class, who knows the answer to this question? – Me, miss! I know!',
      },
      why: {
        fr: '« 我会 » (wǒ huì), « je sais » : qui veut répondre en classe lève la main.',
        en: '我会 (wǒ huì), “I know how”: somebody who wants to answer in class puts up a hand.',
        zh: '老师问谁会，想回答的学生要举手。',
      },
    },
    {
      say: ['你在看什么？这么高兴！', '小狗学说话，太有意思了，你也来看看！'],
      picture: 'laugh',
      meaning: {
        fr: 'Que regardes-tu ? Tu as l’air de bien t’amuser ! – Un petit chien qui apprend à parler, c’est trop drôle, viens voir !',
        en: 'What are you watching? You look so happy! – A little dog learning to talk. It’s so funny. Come and look!',
      },
      why: {
        fr: 'Il trouve cela très amusant, 太有意思了 (tài yǒu yìsi le) : le visage qui rit aux larmes.',
        en: 'It is great fun, 太有意思了 (tài yǒu yìsi le): the face that is crying with laughter.',
        zh: '他看得很高兴，觉得太有意思了，所以选笑的图片。',
      },
    },
    {
      say: ['我叫了你三次，你怎么没听见？', '不好意思，这个歌太好听了。'],
      picture: 'listen_music',
      meaning: {
        fr: 'Je t’ai appelé trois fois, comment se fait-il que tu n’aies pas entendu ? – Excuse-moi, cette chanson est trop belle.',
        en: 'I called you three times. Why didn’t you hear me? – Sorry, this song is just too good.',
      },
      why: {
        fr: 'Il écoutait une chanson, 歌 (gē), et n’a rien entendu d’autre : le garçon au casque.',
        en: 'He was listening to a song, 歌 (gē), and heard nothing else: the boy with headphones.',
        zh: '他在听歌，所以没听见有人叫他。',
      },
    },
    {
      say: ['你家那么远，每天怎么来学校？', '门口就有车站，上车坐四站就到了。'],
      picture: 'bus',
      meaning: {
        fr: 'Tu habites si loin, comment viens-tu à l’école tous les jours ? – Il y a un arrêt juste devant chez moi ; je monte, et c’est à quatre arrêts.',
        en: 'You live so far away. How do you get to school every day? – There’s a stop right at my door. I get on, and it’s just four stops.',
      },
      why: {
        fr: 'Un arrêt devant la porte, 车站 (chēzhàn), puis quatre arrêts, 四站 (sì zhàn) : parmi ces images, cela ne va qu’avec le bus.',
        en: 'A stop at the door, 车站 (chēzhàn), then four stops, 四站 (sì zhàn): of these pictures that only goes with the bus.',
        zh: '在门口的车站上车，坐四站，图片里只有公交车对。',
      },
    },
  ],
  audio_dialogue_choice: [
    {
      say: ['小郭，你这次考了多少分？', '九十二分，比上次多八分。', '上次小郭考了多少分？'],
      answer: '八十四分',
      wrong: ['九十二分', '一百分'],
      meaning: {
        fr: 'Xiao Guo, combien as-tu eu à l’examen cette fois ? – Quatre-vingt-douze, huit points de plus que la dernière fois. – Combien Xiao Guo avait-il eu la dernière fois ?',
        en: 'Xiao Guo, what mark did you get this time? – Ninety-two, eight more than last time. – What mark did Xiao Guo get last time?',
      },
      why: {
        fr: '« 比上次多八分 » (bǐ shàng cì duō bā fēn) : huit points de plus que la fois précédente, donc 92 moins 8, c’est-à-dire 84.',
        en: '比上次多八分 (bǐ shàng cì duō bā fēn): eight marks more than last time, so 92 less 8, which is 84.',
        zh: '这次九十二分，比上次多八分，所以上次是八十四分。',
      },
    },
    {
      say: ['小杨，你怎么到前面来坐了？', '坐在后面，看老师写的字太累了。', '小杨可能怎么了？'],
      answer: '眼睛不好',
      wrong: ['没拿本子', '个子太高'],
      meaning: {
        fr: 'Xiao Yang, pourquoi viens-tu t’asseoir devant ? – Au fond, c’est fatigant de lire ce que le professeur écrit. – Qu’a probablement Xiao Yang ?',
        en: 'Xiao Yang, why have you come to sit at the front? – At the back it’s tiring for me to read what the teacher writes. – What is probably the matter with Xiao Yang?',
      },
      why: {
        fr: 'De loin, lire les caractères du professeur, 看老师写的字 (kàn lǎoshī xiě de zì), le fatigue : ses yeux, 眼睛 (yǎnjing), ne sont pas bons.',
        en: 'From a distance, reading the teacher’s characters, 看老师写的字 (kàn lǎoshī xiě de zì), is tiring: the trouble is with the eyes, 眼睛 (yǎnjing).',
        zh: '坐得远，看字就累，说明小杨眼睛不太好。',
      },
    },
    {
      say: ['老师，我头疼，想回去休息。', '好，你坐一会儿，我给你妈妈打个电话。', '老师可能想让妈妈做什么？'],
      answer: '来学校找他',
      wrong: ['在公司等他', '多做几个菜'],
      meaning: {
        fr: 'Monsieur, j’ai mal à la tête, je voudrais rentrer me reposer. – Bien, assieds-toi un moment, je téléphone à ta mère. – Que va probablement demander le professeur à la mère ?',
        en: 'Sir, I have a headache. I’d like to go home and rest. – All right, sit down for a while. I’ll phone your mother. – What will the teacher probably ask the mother to do?',
      },
      why: {
        fr: 'L’élève a mal à la tête et veut rentrer, 想回去 (xiǎng huíqù) : le professeur appelle sa mère pour qu’elle vienne le chercher.',
        en: 'The pupil has a headache and wants to go home, 想回去 (xiǎng huíqù): the teacher phones the mother so that she comes and fetches him.',
        zh: '学生头疼，想回家休息，所以老师想请妈妈来学校找他。',
      },
    },
    {
      say: ['安娜，你觉得学汉语什么最有意思？', '写字！我写的时候，觉得自己在画画儿。', '安娜最喜欢做什么？'],
      answer: '写汉字',
      wrong: ['画小鸟', '说汉语'],
      meaning: {
        fr: 'Anna, qu’est-ce qui te plaît le plus dans le chinois ? – Écrire ! Quand j’écris, j’ai l’impression de dessiner. – Qu’est-ce qu’Anna aime le plus faire ?',
        en: 'Anna, what do you find most interesting about learning Chinese? – Writing! When I write, I feel as if I were drawing. – What does Anna like doing most?',
      },
      why: {
        fr: 'Elle aime écrire les caractères, 写字 (xiě zì) ; le dessin, 画画儿, n’est qu’une comparaison.',
        en: 'She likes writing characters, 写字 (xiě zì); drawing, 画画儿, is only what it feels like.',
        zh: '安娜最喜欢写字，画画儿只是她写字时候的感觉。',
      },
    },
    {
      say: ['李月，门口那位是你妈妈吗？', '是我姐姐，她比我大二十岁呢。', '门口的人是谁？'],
      answer: '李月的姐姐',
      wrong: ['李月的妈妈', '李月的奶奶'],
      meaning: {
        fr: 'Li Yue, c’est ta mère, là, à la porte ? – C’est ma grande sœur ; elle a vingt ans de plus que moi. – Qui est à la porte ?',
        en: 'Li Yue, is that your mother at the door? – It’s my older sister. She’s twenty years older than me. – Who is at the door?',
      },
      why: {
        fr: 'On l’a prise pour sa mère, car elle a vingt ans de plus, 大二十岁 (dà èrshí suì) ; c’est sa grande sœur, 姐姐 (jiějie).',
        en: 'She was taken for her mother, being twenty years older, 大二十岁 (dà èrshí suì); she is her older sister, 姐姐 (jiějie).',
        zh: '那个人比李月大二十岁，但是她是姐姐，不是妈妈。',
      },
    },
    {
      say: [
        '喂，我在学校门口，你怎么还没出来？',
        '老师让我们写完再走，我还有三个题呢。',
        '他为什么还没出来？',
      ],
      answer: '题没做完',
      wrong: ['在等同学', '手机坏了'],
      meaning: {
        fr: 'Allô, je suis devant l’école, pourquoi n’es-tu pas encore sorti ? – Le professeur veut que nous finissions avant de partir, et il me reste trois exercices. – Pourquoi n’est-il pas encore sorti ?',
        en: 'Hello, I’m at the school gate. Why haven’t you come out yet? – The teacher says we have to finish before we go, and I’ve got three exercises left. – Why hasn’t he come out yet?',
      },
      why: {
        fr: '« 写完再走 » (xiě wán zài zǒu) : finir d’abord, partir ensuite. Il lui reste trois exercices, 题 (tí).',
        en: '写完再走 (xiě wán zài zǒu): finish first, then go. There are three exercises, 题 (tí), left to do.',
        zh: '老师让学生写完再走，他还有三个题没做。',
      },
    },
    {
      say: ['今天周三，离考试还有两天，你准备好了吗？', '还没有呢，有两课我还不太懂。', '他们星期几考试？'],
      answer: '星期五',
      wrong: ['星期三', '星期四'],
      meaning: {
        fr: 'Nous sommes mercredi, l’examen est dans deux jours ; tu es prêt ? – Pas encore, il y a deux leçons que je ne comprends pas très bien. – Quel jour est leur examen ?',
        en: 'It’s Wednesday, and there are two days to the exam. Are you ready? – Not yet. There are two lessons I don’t really understand. – On what day is their exam?',
      },
      why: {
        fr: '« 周三 » (zhōusān), c’est 星期三, mercredi. Il reste deux jours, 还有两天 (hái yǒu liǎng tiān) : l’examen est vendredi.',
        en: '周三 (zhōusān) is 星期三, Wednesday. There are two days to go, 还有两天 (hái yǒu liǎng tiān), so the exam is on Friday.',
        zh: '今天星期三，还有两天考试，所以是星期五。',
      },
    },
    {
      say: ['您好，请问有学汉语的书吗？', '有，都在二楼。本子和笔也在上面。', '他们可能在哪儿？'],
      answer: '书店',
      wrong: ['教室', '酒店'],
      meaning: {
        fr: 'Bonjour, avez-vous des livres pour apprendre le chinois ? – Oui, ils sont tous au premier étage. Les cahiers et les stylos aussi. – Où sont-ils probablement ?',
        en: 'Hello, do you have any books for learning Chinese? – Yes, they’re all on the first floor. Notebooks and pens are up there too. – Where are they likely to be?',
      },
      why: {
        fr: 'Des livres, 书 (shū), des cahiers et des stylos sur deux niveaux, et quelqu’un qui renseigne : c’est une librairie, 书店 (shūdiàn).',
        en: 'Books, 书 (shū), notebooks and pens on two floors, and somebody who tells where they are: this is a bookshop, 书店 (shūdiàn).',
        zh: '有汉语书，也有本子和笔，所以是书店。',
      },
    },
    {
      say: [
        '小雪，你们房间的新同学怎么样？',
        '一个爱唱，一个爱笑，跟她们在一起真有意思。',
        '小雪觉得新同学怎么样？',
      ],
      answer: '她很喜欢',
      wrong: ['话太多了', '不爱学习'],
      meaning: {
        fr: 'Xiaoxue, comment sont les nouvelles camarades de ta chambre ? – L’une aime chanter, l’autre aime rire, on s’amuse vraiment avec elles. – Que pense Xiaoxue de ses nouvelles camarades ?',
        en: 'Xiaoxue, what are the new girls in your room like? – One loves singing and one loves laughing. It’s real fun being with them. – What does Xiaoxue think of the new girls?',
      },
      why: {
        fr: '« 真有意思 » (zhēn yǒu yìsi), c’est vraiment amusant : elle les aime bien, 喜欢 (xǐhuan). Elle ne se plaint de rien.',
        en: '真有意思 (zhēn yǒu yìsi), “it’s real fun”: she likes them, 喜欢 (xǐhuan). There isn’t a word of complaint.',
        zh: '小雪说跟她们在一起真有意思，就是喜欢她们。',
      },
    },
    {
      say: ['这个本子是谁的？上面没有名字。', '字写得这么漂亮，可能是小沈的吧。', '他为什么觉得是小沈的？'],
      answer: '认识他的字',
      wrong: ['上面有姓名', '颜色很漂亮'],
      meaning: {
        fr: 'À qui est ce cahier ? Il n’y a pas de nom dessus. – Une si belle écriture, c’est peut-être celui de Xiao Shen. – Pourquoi pense-t-il que c’est celui de Xiao Shen ?',
        en: 'Whose notebook is this? There’s no name on it. – With such beautiful writing it may be Xiao Shen’s. – Why does he think that it is Xiao Shen’s?',
      },
      why: {
        fr: 'Ce qui est beau, c’est l’écriture, 字写得这么漂亮 (zì xiě de zhème piàoliang) : il la reconnaît. Il n’y a pas de nom sur le cahier.',
        en: 'What is beautiful is the writing, 字写得这么漂亮 (zì xiě de zhème piàoliang), and he knows it. There is no name on the notebook.',
        zh: '本子上没有名字，但是他认识小沈写的字。',
      },
    },
  ],
  audio_passage_choice: [
    {
      say: [
        '老师说，开学要四个大本子、六个小本子，还有笔。',
        '笔家里有很多，不买了。',
        '我的书包也坏了。',
        '好，吃完饭我们去商场。',
        '他们不买什么？',
      ],
      answer: '笔',
      wrong: ['本子', '书包'],
      meaning: {
        fr: 'Le maître dit qu’il faut pour la rentrée quatre grands cahiers, six petits, et des stylos. – Des stylos, nous en avons beaucoup à la maison, n’en achetons pas. – Mon cartable est abîmé aussi. – D’accord, après le repas, nous irons au centre commercial. – Que n’achètent-ils pas ?',
        en: 'The teacher says that we need four big notebooks, six small ones and pens when term starts. – We’ve got plenty of pens at home, we won’t buy any. – My school bag is broken too. – All right, we’ll go to the shopping centre after the meal. – What won’t they buy?',
      },
      why: {
        fr: 'Des stylos, 笔 (bǐ), il y en a assez : 不买了 (bù mǎi le). Le cartable abîmé, 坏了 (huài le), sera remplacé.',
        en: 'There are enough pens, 笔 (bǐ): 不买了 (bù mǎi le). The broken school bag, 坏了 (huài le), will be replaced.',
        zh: '家里有很多笔，所以不买笔；本子和书包都要买。',
      },
    },
    {
      say: [
        '安娜，你汉语说得真好！学了几年了？',
        '三年，在北京学了两年。',
        '那第一年呢？',
        '在家里，跟我奶奶，她是中国人。',
        '安娜第一年是怎么学汉语的？',
      ],
      answer: '跟家人学',
      wrong: ['在北京学', '在网上学'],
      meaning: {
        fr: 'Anna, tu parles vraiment bien chinois ! Depuis combien d’années l’apprends-tu ? – Trois ans, dont deux à Pékin. – Et la première année ? – À la maison, avec ma grand-mère, elle est chinoise. – Comment Anna a-t-elle appris le chinois la première année ?',
        en: 'Anna, your Chinese is really good! How many years have you been learning? – Three, two of them in Beijing. – And the first year? – At home, with my grandmother. She’s Chinese. – How did Anna learn Chinese in the first year?',
      },
      why: {
        fr: 'La première année, elle apprenait chez elle, avec sa grand-mère, 奶奶 (nǎinai), qui est de sa famille : 家人 (jiārén). Pékin n’est venu qu’ensuite.',
        en: 'In the first year she learnt at home with her grandmother, 奶奶 (nǎinai), who is one of her family: 家人 (jiārén). Beijing only came later.',
        zh: '第一年她在家里跟奶奶学，奶奶是家人。后来的两年在北京。',
      },
    },
    {
      say: [
        '星期六下午来踢球吧！',
        '不能去，星期一要考试，我还没准备好。',
        '那星期天呢？',
        '上午要看书，下午可以踢一会儿。',
        '好，那天三点见！',
        '他们什么时候踢球？',
      ],
      answer: '星期天下午',
      wrong: ['星期六下午', '星期天上午'],
      meaning: {
        fr: 'Viens jouer au football samedi après-midi ! – Je ne peux pas, j’ai un examen lundi et je ne suis pas encore prêt. – Et dimanche ? – Le matin, je dois travailler, mais l’après-midi je peux jouer un moment. – D’accord, à trois heures ce jour-là ! – Quand vont-ils jouer au football ?',
        en: 'Come and play football on Saturday afternoon! – I can’t. There’s an exam on Monday, and I’m not ready yet. – What about Sunday? – In the morning I have to study. In the afternoon I can play for a while. – All right, see you at three that day! – When are they going to play football?',
      },
      why: {
        fr: 'Samedi est refusé, 不能去 (bù néng qù), et dimanche matin est pris ; « 那天 » (nà tiān), ce jour-là, reprend le dimanche.',
        en: 'Saturday is turned down, 不能去 (bù néng qù), and Sunday morning is taken; 那天 (nà tiān), “that day”, is the Sunday.',
        zh: '星期六不能去，星期天上午要看书，所以是星期天下午三点。',
      },
    },
    {
      say: [
        '爸，这个题怎么做？',
        '这个……你去问你妈吧。',
        '就是妈妈让我来问你的！',
        '那我们明天一起去问老师吧。',
        '爸爸为什么没教他？',
      ],
      answer: '自己也不会',
      wrong: ['想休息一下', '工作太忙了'],
      meaning: {
        fr: 'Papa, comment fait-on cet exercice ? – Celui-là… Va demander à ta mère. – Mais c’est maman qui m’a dit de te demander ! – Alors demain, nous irons ensemble demander au professeur. – Pourquoi le père ne lui a-t-il pas expliqué ?',
        en: 'Dad, how do you do this exercise? – This one… Go and ask your mother. – But it was Mum who told me to ask you! – Then tomorrow we’ll go and ask the teacher together. – Why didn’t the father explain it to him?',
      },
      why: {
        fr: 'Le père veut aller lui aussi demander au professeur, 一起去问老师 (yìqǐ qù wèn lǎoshī) : il ne sait pas faire l’exercice non plus.',
        en: 'The father wants to go and ask the teacher too, 一起去问老师 (yìqǐ qù wèn lǎoshī): he can’t do the exercise either.',
        zh: '爸爸也要去问老师，说明他自己也不会做。',
      },
    },
    {
      say: [
        '我想有一个中文名字，叫什么好呢？',
        '你喜欢什么？',
        '我喜欢花，也喜欢下雪天。',
        '那就叫“小雪”吧！',
        '不好，我家的狗就叫小雪！',
        '他为什么不想叫小雪？',
      ],
      answer: '那是狗的名字',
      wrong: ['他不喜欢雪', '叫小雪的人太多'],
      meaning: {
        fr: 'Je voudrais un nom chinois ; comment m’appeler ? – Qu’est-ce que tu aimes ? – J’aime les fleurs, et aussi les jours de neige. – Alors appelle-toi « Petite Neige » ! – Non, mon chien s’appelle déjà Petite Neige ! – Pourquoi ne veut-il pas s’appeler Petite Neige ?',
        en: 'I’d like to have a Chinese name. What would be a good one? – What do you like? – I like flowers, and snowy days too. – Then call yourself “Little Snow”! – No, that’s what my dog is called! – Why doesn’t he want to be called Little Snow?',
      },
      why: {
        fr: 'Ce nom est déjà celui de son chien, 狗 (gǒu). La neige, il l’aime bien.',
        en: 'That is already the name of his dog, 狗 (gǒu). He does like snow.',
        zh: '他喜欢下雪天，但是小雪已经是他家狗的名字了。',
      },
    },
  ],
  text_image_choice: [
    {
      read: '他们两个住得很近，每天一起上学。',
      picture: 'pupils',
      meaning: {
        fr: 'Ils habitent tout près l’un de l’autre et vont ensemble à l’école tous les jours.',
        en: 'The two of them live close to each other and go to school together every day.',
      },
      why: {
        fr: 'Deux enfants, 他们两个 (tāmen liǎng ge), et une école : c’est là qu’ils vont ensemble, 一起 (yìqǐ).',
        en: 'Two children, 他们两个 (tāmen liǎng ge), and a school: that is where they go together, 一起 (yìqǐ).',
        zh: '图片上有两个孩子，中间是学校。',
      },
    },
    {
      read: '他在这个学校教了二十多年的书。',
      picture: 'male_teacher',
      meaning: {
        fr: 'Il enseigne dans cette école depuis plus de vingt ans.',
        en: 'He has taught at this school for more than twenty years.',
      },
      why: {
        fr: '« 教书 » (jiāo shū), c’est enseigner, et le mot s’ouvre pour dire combien de temps. L’homme au tableau est professeur.',
        en: '教书 (jiāo shū) is to teach, and the word opens up to say for how long. The man at the board is a teacher.',
        zh: '教书的人是老师，图片上的男老师站在黑板前面。',
      },
    },
    {
      read: '这些都是姐姐上高中的时候看的，现在送给你了。',
      picture: 'books',
      meaning: {
        fr: 'Ma grande sœur les a tous lus quand elle était au lycée ; maintenant, ils sont à toi.',
        en: 'My older sister read all of these when she was at senior high school. Now they’re yours.',
      },
      why: {
        fr: 'Ce qu’une lycéenne lit, 看 (kàn), et que l’on peut donner ensuite, ce sont des livres : 书 (shū).',
        en: 'What a girl reads, 看 (kàn), at senior high school and can give away later is books: 书 (shū).',
        zh: '姐姐上高中的时候看的，是这些书。',
      },
    },
    {
      read: '他还想再睡一会儿，但是已经七点了！',
      picture: 'get_up',
      meaning: {
        fr: 'Il voudrait dormir encore un peu, mais il est déjà sept heures !',
        en: 'He’d like to sleep a little longer, but it’s seven already!',
      },
      why: {
        fr: '« 但是已经七点了 » (dànshì yǐjīng qī diǎn le) : c’est l’heure de se lever. Le réveil sonne et le visage bâille.',
        en: '但是已经七点了 (dànshì yǐjīng qī diǎn le): it is time to get up. The alarm clock rings and the face yawns.',
        zh: '他还想睡，但是要起床了，图片上有闹钟。',
      },
    },
    {
      read: '妈妈说下周去北京玩，我太高兴了！',
      picture: 'happy',
      meaning: {
        fr: 'Maman dit que nous allons nous promener à Pékin la semaine prochaine, je suis tellement content !',
        en: 'Mum says that we’re going on a trip to Beijing next week. I’m so happy!',
      },
      why: {
        fr: '« 高兴 » (gāoxìng), content : le visage qui sourit de toutes ses dents.',
        en: '高兴 (gāoxìng) is “happy”: the face with the big smile.',
        zh: '“太高兴了”，所以选笑着的脸。',
      },
    },
  ],
  cloze_choice: [
    {
      read: '老师说了两次，我还是没听____。',
      answer: '懂',
      meaning: {
        fr: 'Le professeur l’a dit deux fois, et je n’ai toujours pas compris.',
        en: 'The teacher said it twice, and I still didn’t understand.',
      },
      why: {
        fr: '« 懂 » (dǒng) après « 听 » donne le résultat : 没听懂 (méi tīng dǒng), avoir entendu sans comprendre.',
        en: '懂 (dǒng) after 听 gives the result: 没听懂 (méi tīng dǒng), to have heard without understanding.',
        zh: '听了，但是不知道是什么意思，就是“没听懂”。',
      },
    },
    {
      read: '我们学校有六十多____教室。',
      answer: '间',
      meaning: {
        fr: 'Notre école a plus de soixante salles de classe.',
        en: 'Our school has more than sixty classrooms.',
      },
      why: {
        fr: 'Entre un nombre et une salle, 教室 (jiàoshì), il faut le mot qui compte les pièces : 间 (jiān). « 多 » se met devant lui.',
        en: 'Between a number and a classroom, 教室 (jiàoshì), goes the measure word for rooms: 间 (jiān). 多 stands before it.',
        zh: '说教室、房间有多少，量词用“间”。',
      },
    },
    {
      read: '别进去，他们____考试呢。',
      answer: '正在',
      meaning: {
        fr: 'N’entre pas, ils sont en plein examen.',
        en: 'Don’t go in, they’re in the middle of an exam.',
      },
      why: {
        fr: '« 正在……呢 » (zhèngzài… ne) dit que cela se passe en ce moment même.',
        en: '正在……呢 (zhèngzài… ne) says that something is going on right now.',
        zh: '考试现在还没完，所以说“正在考试呢”。',
      },
    },
    {
      read: '弟弟____天都要写二十个汉字。',
      answer: '每',
      meaning: {
        fr: 'Mon petit frère doit écrire vingt caractères tous les jours.',
        en: 'My younger brother has to write twenty characters every day.',
      },
      why: {
        fr: '« 每天都 » (měi tiān dōu), tous les jours : « 每 » va avec « 都 ».',
        en: '每天都 (měi tiān dōu) is “every day”: 每 goes with 都.',
        zh: '“每天”后边常常有“都”，意思是一天也不少。',
      },
    },
    {
      read: '这本书很有意思，____我没有时间看完。',
      answer: '但是',
      meaning: {
        fr: 'Ce livre est très intéressant, mais je n’ai pas le temps de le finir.',
        en: 'This book is very interesting, but I don’t have time to finish it.',
      },
      why: {
        fr: '« 但是 » (dànshì), mais, relie deux idées qui s’opposent : un bon livre, et pas le temps de le finir.',
        en: '但是 (dànshì), “but”, links two things that pull apart: a good book, and no time to finish it.',
        zh: '书有意思，可是没时间看，前后意思相反，所以用“但是”。',
      },
    },
  ],
  sentence_paraphrase_true_false: [
    {
      read: '我们班有十八个人，十个是女孩儿。',
      claim: '班里女孩儿比男孩儿多。',
      fits: true,
      meaning: {
        fr: 'Nous sommes dix-huit dans la classe, dont dix filles. – Dans la classe, il y a plus de filles que de garçons.',
        en: 'There are eighteen of us in the class, and ten are girls. – There are more girls than boys in the class.',
      },
      why: {
        fr: 'Sur dix-huit élèves, dix filles, 女孩儿 (nǚháir), laissent huit garçons, 男孩儿 (nánháir).',
        en: 'Of eighteen pupils, ten girls, 女孩儿 (nǚháir), leave eight boys, 男孩儿 (nánháir).',
        zh: '十八个人里有十个女孩儿，男孩儿就是八个。',
      },
    },
    {
      read: '我到教室的时候，同学们已经开始考试了。',
      claim: '他来晚了。',
      fits: true,
      meaning: {
        fr: 'Quand je suis arrivé dans la salle, mes camarades avaient déjà commencé l’examen. – Il est arrivé en retard.',
        en: 'When I got to the classroom, the others had already started the exam. – He came late.',
      },
      why: {
        fr: '« 已经开始 » (yǐjīng kāishǐ), déjà commencé : il aurait dû arriver avant. « 来晚了 » (lái wǎn le), c’est arriver en retard.',
        en: '已经开始 (yǐjīng kāishǐ), “already begun”: he should have been there before. 来晚了 (lái wǎn le) is to come late.',
        zh: '考试已经开始了他才到，所以来晚了。',
      },
    },
    {
      read: '虽然张老师话不多，但是我们都爱上他的课。',
      claim: '大家觉得张老师的课没意思。',
      fits: false,
      meaning: {
        fr: 'Le professeur Zhang ne parle pas beaucoup, mais nous adorons tous son cours. – Tout le monde trouve le cours du professeur Zhang ennuyeux.',
        en: 'Although Teacher Zhang doesn’t talk much, we all love his lessons. – Everybody finds Teacher Zhang’s lessons boring.',
      },
      why: {
        fr: '« 都爱上他的课 » (dōu ài shàng tā de kè) : tous aiment aller à son cours. Qu’il parle peu, 话不多 (huà bù duō), n’y change rien.',
        en: '都爱上他的课 (dōu ài shàng tā de kè): they all love going to his lessons. That he says little, 话不多 (huà bù duō), makes no difference.',
        zh: '大家都爱上他的课，说明课很有意思。',
      },
    },
    {
      read: '姐姐每天都跟我说汉语，但是我现在说得还没有她好。',
      claim: '他的汉语比姐姐好。',
      fits: false,
      meaning: {
        fr: 'Ma grande sœur me parle chinois tous les jours, mais je ne le parle pas encore aussi bien qu’elle. – Son chinois est meilleur que celui de sa grande sœur.',
        en: 'My older sister speaks Chinese with me every day, but I still don’t speak it as well as she does. – His Chinese is better than his sister’s.',
      },
      why: {
        fr: '« 没有她好 » (méiyǒu tā hǎo), pas aussi bien qu’elle : c’est la sœur qui parle le mieux.',
        en: '没有她好 (méiyǒu tā hǎo) is “not as well as she does”: the sister speaks it better.',
        zh: '“没有她好”就是姐姐比他好。',
      },
    },
    {
      read: '这是我第三次来考试了，希望这次能考好。',
      claim: '他前两次可能考得不好。',
      fits: true,
      meaning: {
        fr: 'C’est la troisième fois que je passe cet examen, j’espère le réussir cette fois. – Les deux premières fois, il ne l’a probablement pas réussi.',
        en: 'This is the third time I’ve come to take the exam. I hope I’ll do well this time. – He probably didn’t do well the first two times.',
      },
      why: {
        fr: 'Il revient une troisième fois, 第三次 (dì sān cì), et espère réussir « cette fois », 这次 (zhè cì) : les deux autres n’ont pas suffi.',
        en: 'He is back for a third time, 第三次 (dì sān cì), and hopes to do well “this time”, 这次 (zhè cì): the other two weren’t enough.',
        zh: '他第三次来考，希望“这次”考好，所以前两次可能没考好。',
      },
    },
  ],
  matching_sentences: [
    {
      read: '你的字写得真漂亮，跟谁学的？',
      answer: '我爷爷，他从小就教我。',
      meaning: {
        fr: 'Tu as vraiment une belle écriture ; avec qui as-tu appris ? – Avec mon grand-père, il m’a appris dès mon enfance.',
        en: 'Your writing is really beautiful. Who did you learn from? – My grandpa. He has taught me since I was little.',
      },
      why: {
        fr: '« 跟谁学的 » (gēn shéi xué de) demande avec qui l’on a appris ; la réponse nomme celui qui enseigne, 教 (jiāo).',
        en: '跟谁学的 (gēn shéi xué de) asks who one learnt from; the reply names the one who taught, 教 (jiāo).',
        zh: '一个人学，一个人教：是爷爷教的。',
      },
    },
    {
      read: '老师，我能出去一下吗？',
      answer: '可以，快一点儿回来。',
      meaning: {
        fr: 'Monsieur, je peux sortir un instant ? – Oui, mais reviens vite.',
        en: 'Sir, may I go out for a moment? – Yes, but be quick.',
      },
      why: {
        fr: '« 能……吗 » demande la permission, « 可以 » (kěyǐ) la donne ; qui sort doit revenir, 回来 (huílái).',
        en: '能……吗 asks for permission, and 可以 (kěyǐ) gives it; whoever goes out has to come back, 回来 (huílái).',
        zh: '学生想出去，老师说可以，但是要快一点儿回来。',
      },
    },
    {
      read: '下课了，你怎么还不走？',
      answer: '我在等妹妹，她还没写完呢。',
      meaning: {
        fr: 'Le cours est fini, pourquoi ne pars-tu pas encore ? – J’attends ma petite sœur, elle n’a pas fini d’écrire.',
        en: 'Class is over. Why aren’t you leaving? – I’m waiting for my younger sister. She hasn’t finished writing yet.',
      },
      why: {
        fr: 'Il reste parce qu’il attend quelqu’un : 等 (děng), attendre.',
        en: 'The reason for staying is that somebody is being waited for: 等 (děng), “to wait”.',
        zh: '妹妹还没写完，他要等妹妹，所以还不走。',
      },
    },
    {
      read: '教室里怎么没有人？',
      answer: '你忘了？今天是星期天啊！',
      meaning: {
        fr: 'Pourquoi n’y a-t-il personne dans la salle ? – Tu as oublié ? C’est dimanche !',
        en: 'Why is there nobody in the classroom? – Have you forgotten? It’s Sunday!',
      },
      why: {
        fr: 'Le dimanche, 星期天 (xīngqītiān), il n’y a pas cours, et la salle est vide.',
        en: 'On Sunday, 星期天 (xīngqītiān), there are no lessons, and the room is empty.',
        zh: '星期天不上课，所以教室里没有人。',
      },
    },
    {
      read: '明天是李老师的生日，我们送什么？',
      answer: '她爱喝茶，就买点儿红茶吧。',
      meaning: {
        fr: 'Demain, c’est l’anniversaire de la professeure Li, que lui offrons-nous ? – Elle aime le thé, achetons-lui du thé noir.',
        en: 'It’s Teacher Li’s birthday tomorrow. What shall we give her? – She loves tea. Let’s just buy some black tea.',
      },
      why: {
        fr: '« 送什么 » (sòng shénme) demande quoi offrir : du thé noir, 红茶 (hóngchá), puisqu’elle aime le thé.',
        en: '送什么 (sòng shénme) asks what to give: black tea, 红茶 (hóngchá), as she loves tea.',
        zh: '“她”是李老师，她爱喝茶，所以送红茶。',
      },
    },
    {
      read: '你知道这个字怎么读吗？',
      answer: '我也不认识，上网看看吧。',
      meaning: {
        fr: 'Sais-tu comment se lit ce caractère ? – Je ne le connais pas non plus, regardons sur Internet.',
        en: 'Do you know how to read this character? – I don’t know it either. Let’s look online.',
      },
      why: {
        fr: 'On « connaît » un caractère comme une personne : 认识 (rènshi). « 也 » (yě) dit que l’autre ne le connaît pas non plus.',
        en: 'One “knows” a character like a person: 认识 (rènshi). 也 (yě) says that the other doesn’t know it either.',
        zh: '两个人都不认识这个字，所以要上网看。',
      },
    },
    {
      read: '你弟弟什么时候开始上学的？',
      answer: '去年九月，他比我们都高兴！',
      meaning: {
        fr: 'Quand ton petit frère a-t-il commencé l’école ? – En septembre dernier ; il était plus content que nous tous !',
        en: 'When did your younger brother start school? – Last September. He was happier than any of us!',
      },
      why: {
        fr: '« 什么时候 » (shénme shíhou) demande quand : 去年九月 (qùnián jiǔ yuè), en septembre de l’an dernier.',
        en: '什么时候 (shénme shíhou) asks when: 去年九月 (qùnián jiǔ yuè), in September last year.',
        zh: '“什么时候”问时间，回答是去年九月。',
      },
    },
    {
      read: '你上大学想学什么？',
      answer: '还不知道，可能是汉语吧。',
      meaning: {
        fr: 'Que veux-tu étudier à l’université ? – Je ne sais pas encore, peut-être le chinois.',
        en: 'What do you want to study at university? – I don’t know yet. Chinese, perhaps.',
      },
      why: {
        fr: 'À la question sur ce qu’il veut étudier, 学什么 (xué shénme), seule une matière peut répondre : le chinois, 汉语 (Hànyǔ).',
        en: 'A question about what to study, 学什么 (xué shénme), needs a subject for an answer: Chinese, 汉语 (Hànyǔ).',
        zh: '问想学什么，回答说可能学汉语。',
      },
    },
    {
      read: '开学第一天，你怎么不高兴？',
      answer: '好朋友都不在我们班。',
      meaning: {
        fr: 'C’est le premier jour d’école, pourquoi n’es-tu pas content ? – Mes bons amis ne sont pas dans ma classe.',
        en: 'It’s the first day of term. Why aren’t you happy? – None of my good friends are in my class.',
      },
      why: {
        fr: '« 班 » (bān) est la classe où l’on est avec ses camarades ; ses amis sont dans une autre.',
        en: '班 (bān) is the class that one is in; the good friends have been put in another.',
        zh: '开学了，但是好朋友在别的班，所以不高兴。',
      },
    },
    {
      read: '晚上有时间吗？我想跟你一起看书。',
      answer: '有，等我吃完饭就过去。',
      meaning: {
        fr: 'Tu as le temps ce soir ? J’aimerais étudier avec toi. – Oui, je viens dès que j’ai fini de manger.',
        en: 'Are you free this evening? I’d like to study with you. – Yes, I’ll come over as soon as I’ve finished eating.',
      },
      why: {
        fr: '« 有 » (yǒu) répond à « 有时间吗 » : oui, du temps, il y en a. « 过去 » (guòqù), c’est aller chez l’autre.',
        en: '有 (yǒu) answers 有时间吗: yes, there is time. 过去 (guòqù) is to go over to the other.',
        zh: '“有”就是有时间，吃完饭就去找他。',
      },
    },
  ],
} satisfies Hsk2Paper;

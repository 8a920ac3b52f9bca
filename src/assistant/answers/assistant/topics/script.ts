/** Chinese on paper and on screens, and how Chinese people themselves learn and use it. */
import type { Topics } from '.';

/**
 * Gathers answers on writing, grammar, study habits, exams and everyday usage, each tied to the
 * page id that suits its subject, so page varies far more here than a single theme would suggest.
 * Some texts depend on things outside the strings: noTeacherNear and newsLevel quote section
 * titles in each language, and machineTranslation invites the reader to paste Chinese, so they
 * must change when those do. Quantities are converted, not transliterated: 两斤 is glossed as a
 * kilo, since one 斤 is half a kilo. The strings are single-quoted and use the curly ’ in words
 * such as wǎn’ān; a straight apostrophe would end the literal unless escaped.
 */
export const script: Topics = {
  howChineseType: {
    page: 'characters',
    fr: 'Sur un clavier ordinaire, en pinyin : on tape nihao, et le téléphone propose 你好. C’est aussi rapide que d’écrire en français. D’autres dessinent le caractère du doigt, surtout les plus âgés, ou parlent, et le téléphone écrit.',
    en: 'On an ordinary keyboard, in pinyin: people type nihao, and the phone suggests 你好. It’s as fast as typing English. Others, mostly older people, draw the character with a finger, or speak and let the phone write.',
    zh: '大多数人用普通键盘打拼音，再选汉字。年纪大的人常常手写，或者用语音输入。',
  },
  childrenLearn: {
    page: 'culture',
    fr: 'À six ou sept ans, en première année d’école : d’abord le pinyin, puis les caractères. En deux ans, un enfant en reconnaît environ 1 600 et en écrit 800 ; à douze ans, environ 3 000. Il parle déjà couramment quand il commence : ne vous comparez pas à lui.',
    en: 'At six or seven, in the first year of school: pinyin first, then characters. Within two years a child recognises about 1,600 and writes 800; at twelve it’s about 3,000. But a child speaks fluently before starting to read, so don’t compare yourself.',
    zh: '六七岁上小学的时候，先学拼音，再学汉字。两年大概认识1600个字，会写800个；小学毕业认识3000个左右。',
  },
  penAndPaper: {
    page: 'characters',
    fr: 'Un crayon ou un stylo gel à pointe moyenne suffit : rien de spécial. Prenez un cahier à carreaux d’un centimètre et demi, ou imprimez des grilles 田字格 (tiánzìgé), où quatre cases aident à placer les traits. Le pinceau, c’est pour la calligraphie.',
    en: 'A pencil or a medium gel pen is all you need: nothing special. Take squared paper with large squares, or print grids called 田字格 (tiánzìgé), whose four quarters help you place the strokes. A brush is for calligraphy.',
    zh: '铅笔或者中性笔就行。可以用田字格本，四个小格帮你把笔画写对位置。毛笔是写书法用的。',
  },
  noCapitals: {
    page: 'characters',
    fr: 'Non, les caractères n’ont pas de majuscules. En pinyin, on en met au début d’une phrase et aux noms propres : Běijīng. La ponctuation est propre au chinois : un point rond 。, une virgule 、 pour les listes, et 《》 autour des titres.',
    en: 'No, characters have no capitals. In pinyin they begin a sentence and proper names: Běijīng. Punctuation has signs of its own: a round full stop 。, the comma 、 for lists, and 《》 around titles.',
    zh: '汉字没有大小写。拼音里，句子开头和专名大写：Běijīng。标点也不一样：句号「。」、顿号「、」、书名号《》。',
  },
  languageChanged: {
    page: 'reference',
    fr: 'Votre vieux manuel sert encore : la grammaire, les tons et les mots de tous les jours n’ont pas bougé. Ce qui a changé, ce sont les choses : 手机 (téléphone portable), 上网 (aller sur Internet), 扫码 (scanner un code). Et l’on ne dit plus guère 同志 (camarade) : pour un serveur, 你好 ou 服务员.',
    en: 'Your old textbook still works: grammar, tones and everyday words haven’t moved. What has changed is things: 手机 (mobile phone), 上网 (go online), 扫码 (scan a code). And people hardly say 同志 (comrade) any more: to a waiter it’s 你好 or 服务员.',
    zh: '旧课本还可以用：语法、声调和日常的词没有变。新的是手机、上网、扫码这些词。现在很少叫「同志」了。',
  },
  machineTranslation: {
    page: 'assistant',
    fr: 'Parce qu’elle devine ce que vous n’avez pas écrit. Faites des phrases courtes, avec un sujet, sans expression imagée, puis retraduisez le résultat vers le français : s’il a bougé, changez la phrase. Vous pouvez aussi coller le chinois ici : je l’explique mot à mot, et je signale les fautes courantes.',
    en: 'Because it guesses what you didn’t write. Use short sentences with a subject and no figures of speech, then translate the result back into English: if it has shifted, change your sentence. You can also paste the Chinese here: I’ll explain it word by word, and point out common mistakes.',
    zh: '因为机器会猜你没写清楚的地方。句子写短一点，写清楚主语，再翻译回来看看意思对不对。也可以把中文发给我，我帮你看。',
  },
  letterToFriend: {
    page: 'assistant',
    fr: 'Commencez par le prénom et 你好 : 小美，你好！ Puis une question et une nouvelle : 最近怎么样？ 我最近很忙。 Finissez par 祝好 (zhù hǎo, « bien à toi ») et votre nom. Pour un professeur ou un client : 尊敬的王老师 (« cher professeur Wang »), 您好, et à la fin 此致敬礼 (cǐ zhì jìng lǐ). Envoyez-moi votre texte : je le relis.',
    en: 'Begin with the name and 你好: 小美，你好！ Then a question and some news: 最近怎么样？ 我最近很忙。 End with 祝好 (zhù hǎo, “all the best”) and your name. To a professor or a customer: 尊敬的王老师 (“dear Professor Wang”), 您好, and at the end 此致敬礼 (cǐ zhì jìng lǐ). Send me your text, and I’ll check it.',
    zh: '开头写名字和「你好」，比如「小美，你好！」，再问「最近怎么样？」，最后写「祝好」和自己的名字。给老师或者客户写「尊敬的王老师，您好」，结尾写「此致敬礼」。',
  },
  goodForBrain: {
    page: 'lessons',
    fr: 'Oui, comme toute langue nouvelle : elle fait travailler la mémoire, l’oreille et l’attention, à tout âge. Le chinois y ajoute la reconnaissance des formes et l’écoute de la hauteur des sons. Ce n’est pas un remède, mais un bel entraînement, surtout si vous y prenez plaisir.',
    en: 'Yes, like any new language: it exercises memory, ear and attention, at any age. Chinese adds recognising shapes and hearing pitch. It’s no medicine, but good training, above all if you enjoy it.',
    zh: '有好处，学新语言都能练记忆、听力和注意力。学中文还要认字形、听声调。不是药，但是很好的练习。',
  },
  grandchildWords: {
    page: 'lessons',
    fr: 'Six mots, et vous êtes de la partie : 宝贝 (bǎobèi, mon trésor), 来 (lái, viens), 吃饭了 (chīfàn le, à table), 真棒 (zhēn bàng, bravo), 再来一次 (zài lái yí cì, encore une fois), 晚安 (wǎn’ān, bonne nuit). Demandez à l’enfant de vous corriger : il adorera être le professeur.',
    en: 'Six words, and you’re part of it: 宝贝 (bǎobèi, sweetheart), 来 (lái, come), 吃饭了 (chīfàn le, dinner’s ready), 真棒 (zhēn bàng, well done), 再来一次 (zài lái yí cì, once more), 晚安 (wǎn’ān, good night). Ask the child to correct you: children love being the teacher.',
    zh: '先学六个：「宝贝」「来」「吃饭了」「真棒」「再来一次」「晚安」。让孩子教你，他会很高兴。',
  },
  noTeacherNear: {
    page: 'teachers',
    fr: 'Avec une connexion, la distance ne compte plus : réservez un cours en vidéo avec un vrai professeur, gratuit, sous « Professeurs », et parlez chaque jour avec le professeur IA. Suivez les leçons dans l’ordre. Cherchez aussi un Chinois près de chez vous, au restaurant par exemple : cinq minutes par semaine font des merveilles.',
    en: 'With a connection, distance doesn’t matter: book a free video lesson with a real teacher under “Teachers”, and talk with the AI teacher every day. Follow the lessons in order. Look for a Chinese speaker near you, too, in a restaurant for instance: five minutes a week work wonders.',
    zh: '有网就行：在「老师」里约免费的视频课，每天跟AI老师说话，按顺序学课程。也可以找附近的中国人聊几分钟。',
  },
  nativeTeacher: {
    page: 'teachers',
    fr: 'Les deux conviennent. Au début, quelqu’un qui parle votre langue explique mieux la grammaire et connaît vos difficultés ; ensuite, une personne de Chine vous donne l’oreille et les tournures naturelles. Ce qui compte le plus : qu’elle vous fasse parler, et vous corrige sans vous couper.',
    en: 'Both are fine. At first, somebody who speaks your language explains grammar better and knows your difficulties; later, a person from China gives you the ear and natural turns of phrase. What matters most is that they get you talking, and correct you without cutting you short.',
    zh: '都可以。刚开始的时候，会你的语言的老师讲语法更清楚；以后跟中国老师学更自然的说法。最重要的是让你多说。',
  },
  henAdjective: {
    page: 'grammar',
    fr: 'Parce qu’un adjectif chinois se passe de « être », mais n’aime pas rester seul : 他很高 veut dire simplement « il est grand ». 很 n’y signifie « très » que si l’on appuie dessus. Sans lui, 他高 sous-entend une comparaison : « lui est plus grand ». Jamais 他是高.',
    en: 'Because a Chinese adjective needs no “to be”, but doesn’t like to stand alone: 他很高 simply means “he’s tall”. 很 only says “very” if you stress it. Without it, 他高 implies a comparison: “he’s the taller one”. Never 他是高.',
    zh: '形容词前面不用「是」，要加「很」：他很高。这里的「很」没有「非常」的意思。只说「他高」，听起来像在比较。',
  },
  meiyouBushi: {
    page: 'grammar',
    fr: '没有 (méiyǒu) : n’avoir pas, ou ne pas l’avoir fait : 我没有钱 (je n’ai pas d’argent), 我没有去 (je n’y suis pas allé). 不是 (bú shì) : n’être pas : 我不是老师 (je ne suis pas professeur). En réponse, 没有 dit « non, je n’ai pas », 不是 « non, ce n’est pas ça ».',
    en: '没有 (méiyǒu): not to have, or not to have done: 我没有钱 (I have no money), 我没有去 (I didn’t go). 不是 (bú shì): not to be: 我不是老师 (I’m not a teacher). As an answer, 没有 says “no, I haven’t”, 不是 “no, that’s not it”.',
    zh: '「没有」是不拥有，或者没做：我没有钱，我没有去。「不是」否定「是」：我不是老师。',
  },
  shiDe: {
    page: 'grammar',
    fr: '是…的 met en avant un détail d’une action passée : quand, où, comment, avec qui. 我是昨天来的 (c’est hier que je suis venu), 我是坐火车来的 (je suis venu en train). On sait déjà que vous êtes venu ; la question est comment. 是 peut tomber, 的 reste.',
    en: '是…的 brings out one detail of something past: when, where, how or with whom. 我是昨天来的 (it was yesterday that I came), 我是坐火车来的 (I came by train). We know already that you came; the question is how. 是 can be left out, 的 stays.',
    zh: '事情已经发生了，要说明时间、地点或者方式，就用「是……的」：我是昨天来的，我是坐火车来的。「是」可以不说。',
  },
  slang: {
    page: 'culture',
    fr: '酷 (kù) est « cool », 厉害 (lìhai) « fort, impressionnant », 太棒了 (tài bàng le) « génial ». Entre jeunes, on écrit 666 et l’on dit 牛 (niú), « trop fort ». Tout cela va entre amis, pas à un professeur ni à un client.',
    en: '酷 (kù) is “cool”, 厉害 (lìhai) “impressive”, 太棒了 (tài bàng le) “awesome”. Young people write 666 and say 牛 (niú), “brilliant”. All of it is fine among friends, but not to a teacher or a customer.',
    zh: '「酷」「厉害」「太棒了」「牛」，网上还写 666。跟朋友说可以，对老师和客户不要说。',
  },
  complimentReply: {
    page: 'culture',
    fr: 'Souriez et restez modeste : 谢谢，我还在学习 (xièxie, wǒ hái zài xuéxí, « merci, j’apprends encore »). La réponse d’autrefois est 哪里哪里 (nǎli nǎli), mot à mot « où, où ? », c’est-à-dire « vous êtes trop aimable ». Vous l’entendrez aussi quand vous complimentez quelqu’un.',
    en: 'Smile and stay modest: 谢谢，我还在学习 (xièxie, wǒ hái zài xuéxí, “thank you, I’m still learning”). The traditional answer is 哪里哪里 (nǎli nǎli), word for word “where, where?”, that is, “you’re too kind”. You’ll hear it, too, when you pay somebody a compliment.',
    zh: '可以说「谢谢，我还在学习」。以前常说「哪里哪里」，是客气话。',
  },
  streetSeller: {
    page: 'lessons',
    fr: '不要，谢谢 (bú yào, xièxie), « non, merci », une seule fois, sans vous arrêter ni regarder la marchandise. Ce n’est pas impoli : c’est ce que disent les Chinois. Si l’on insiste, un geste de la main suffit.',
    en: '不要，谢谢 (bú yào, xièxie), “no, thank you”, once, without stopping or looking at the goods. It isn’t rude: it’s what Chinese people say. If they go on, a wave of the hand is enough.',
    zh: '说一次「不要，谢谢」，不用停下来。这不是不礼貌。',
  },
  marketWords: {
    page: 'lessons',
    fr: '多少钱一斤？ (duōshao qián yì jīn) : combien la livre ? 可以尝尝吗？ (kěyǐ chángchang ma) : je peux goûter ? 新鲜吗？ (xīnxiān ma) : c’est frais ? 我要两斤 (wǒ yào liǎng jīn) : un kilo. 便宜一点儿 (piányi yìdiǎnr) : moins cher. 就这些 (jiù zhèxiē) : c’est tout. 在哪儿扫码？ (zài nǎr sǎo mǎ) : où scanner pour payer ?',
    en: '多少钱一斤？ (duōshao qián yì jīn): how much is a pound? 可以尝尝吗？ (kěyǐ chángchang ma): may I taste it? 新鲜吗？ (xīnxiān ma): is it fresh? 我要两斤 (wǒ yào liǎng jīn): a kilo. 便宜一点儿 (piányi yìdiǎnr): a little cheaper. 就这些 (jiù zhèxiē): that’s all. 在哪儿扫码？ (zài nǎr sǎo mǎ): where do I scan to pay?',
    zh: '「多少钱一斤？」「可以尝尝吗？」「新鲜吗？」「我要两斤。」「便宜一点儿。」「就这些。」「在哪儿扫码？」',
  },
  newsLevel: {
    page: 'reference',
    fr: 'Vers le HSK 5 pour l’essentiel, le HSK 6 pour suivre sans effort : il faut plusieurs milliers de mots, et l’oreille. Dès le HSK 3, essayez la météo et les titres : toujours les mêmes mots reviennent. « Découvrir la Chine » a des articles en chinois simple pour s’y préparer.',
    en: 'About HSK 5 for the gist, HSK 6 to follow with ease: it takes several thousand words, and the ear. From HSK 3 on, try the weather and the headlines, where the same words keep coming back. “Discover China” has articles in simple Chinese to prepare you.',
    zh: '大概HSK 5级能听懂大意，6级比较轻松。三级可以先听天气预报、看标题。「发现中国」里有简单的中文文章。',
  },
  examEve: {
    page: 'exams',
    fr: 'Ce soir, plus rien de nouveau : relisez dix minutes vos mots, écoutez un dialogue connu, préparez passeport, convocation et crayons, et dormez. Demain, arrivez trente minutes avant. Lisez les réponses avant d’écouter, ne restez bloqué sur aucune question, et répondez à toutes : une erreur ne retire pas de points.',
    en: 'Tonight, nothing new: read through your words for ten minutes, hear a dialogue you know, lay out passport, admission ticket and pencils, and sleep. Tomorrow be there thirty minutes early. Read the options before you listen, don’t get stuck on any question, and answer them all: a wrong answer costs no points.',
    zh: '今天晚上不要学新的：看十分钟生词，准备好护照、准考证和铅笔，早点睡。明天提前三十分钟到。先看选项再听，不会的也要选，答错不扣分。',
  },
  examAtHome: {
    page: 'exams',
    fr: 'Parfois : certains centres proposent une session en ligne, chez vous, sous l’œil d’une caméra. La plupart des épreuves se passent au centre, sur papier ou sur ordinateur. Regardez sur chinesetest.cn ce qui est ouvert dans votre pays, et demandez à l’université si elle accepte l’examen passé à la maison.',
    en: 'Sometimes: some centres offer an online session at home, watched by camera. Most exams are held at the centre, on paper or on a computer. Look on chinesetest.cn at what is open in your country, and ask the university whether it accepts the home edition.',
    zh: '有的考点可以在家上网考，有摄像头监考。大多数要去考点。请在 chinesetest.cn 上看，也问问大学承认不承认居家考试。',
  },
};

/** Learning Chinese in one’s own situation: with little time, much past, or somebody to talk to. */
import type { Topics } from '.';

/**
 * Holds ready-made answers to learners' questions as plain data, with nothing computed here. Each
 * entry pairs one page key with the same advice in French, English and Chinese, so a changed fact
 * has to be edited in all three strings. They are adapted rather than translated word for word:
 * the Chinese is often shorter, and examples may differ. Some figures depend on each other: three
 * new words a day make 3 × 365 = 1095, hence "over a thousand" in a year, and "twelve" radicals
 * must match the list after it. Apostrophes inside the text are typographic, since a straight one
 * would end the single-quoted string.
 */
export const learners: Topics = {
  freezing: {
    page: 'aiTeacher',
    fr: 'Préparez ce que l’on va vous dire, pas seulement ce que vous direz. Au restaurant, ce sont toujours les mêmes questions : 几位？ (combien de personnes ?), 喝什么？ (que buvez-vous ?), 要辣吗？ (épicé ?). Jouez la scène à voix haute avec le professeur IA, et gardez une phrase qui gagne du temps : 请再说一遍 (qǐng zài shuō yí biàn).',
    en: 'Prepare what people will say to you, not only what you’ll say. In a restaurant it’s always the same questions: 几位？ (how many of you?), 喝什么？ (what will you drink?), 要辣吗？ (spicy?). Act out the scene aloud with the AI teacher, and keep one sentence that wins you time: 请再说一遍 (qǐng zài shuō yí biàn, please say it again).',
    zh: '也要准备别人会说什么。在饭馆总是这些话：「几位？」「喝什么？」「要辣吗？」先跟AI老师大声练，没听懂就说：「请再说一遍。」',
  },
  otherChinese: {
    page: 'lessons',
    fr: 'Oui, vous irez nettement plus vite : cantonais, hakka, hokkien et mandarin partagent la grammaire, la plupart des mots et les caractères. Les sons changent, souvent de façon régulière : « merci » est 多谢 (dōjeh) en cantonais, 谢谢 en mandarin. Apprenez d’abord le pinyin et les quatre tons, puis à lire les mots que vous dites déjà.',
    en: 'Yes, you’ll be clearly faster: Cantonese, Hakka, Hokkien and Mandarin share their grammar, most of their words and the characters. The sounds differ, often in a regular way: “thank you” is 多谢 (dōjeh) in Cantonese and 谢谢 in Mandarin. Learn pinyin and the four tones first, then to read the words you already say.',
    zh: '会快很多。粤语、客家话、闽南话和普通话语法差不多，词和汉字大多一样，读音不同，但有规律。先学拼音和四个声调，再学认会说的词。',
  },
  hskValid: {
    page: 'exams',
    fr: 'Le certificat lui-même n’expire pas, mais universités et bourses demandent en général un résultat de moins de deux ans. Pour un employeur, un ancien certificat garde sa valeur, surtout si vous parlez encore. Si le vôtre est plus vieux et qu’il vous faut une admission, repassez l’examen : les dates sont sur chinesetest.cn.',
    en: 'The certificate itself doesn’t expire, but universities and scholarships mostly ask for a result less than two years old. For an employer an older one still counts, above all if you still speak. If yours is older and you need it for admission, take the exam again: the dates are on chinesetest.cn.',
    zh: '证书一直有效，可是大学和奖学金一般要两年以内的成绩。找工作的话，以前的证书也有用。太旧了又要申请大学，就再考一次，时间看 chinesetest.cn。',
  },
  speakingExam: {
    page: 'exams',
    fr: 'L’oral est un examen à part, le HSKK, en trois degrés. Passez-le si une université, une bourse ou un employeur le demande ; certains centres l’exigent avec le HSK à partir du niveau 3. Sinon, passez directement au HSK suivant, et parlez un peu chaque semaine pour que l’oral suive.',
    en: 'Speaking is an exam of its own, the HSKK, with three degrees. Take it if a university, a scholarship or an employer asks for it; some centres require it together with HSK from level 3 on. Otherwise go straight on to the next HSK level, and talk a little every week so that your speech keeps up.',
    zh: '口语是单独的考试，叫 HSKK，有三个等级。大学、奖学金或者公司要求才需要考，有的考点从三级开始要一起报名。不需要的话，直接准备下一级HSK，每个星期多说话。',
  },
  examListening: {
    page: 'exams',
    fr: 'Lisez les réponses avant l’enregistrement : elles disent de quoi il s’agira. Écoutez le sens, pas chaque mot ; si vous hésitez, cochez et passez à la suite. Chaque jour, une seule piste : une fois sans texte, une fois avec, une fois en répétant. Notez les mots sus à l’œil mais pas à l’oreille : ce sont eux qui coûtent les points.',
    en: 'Read the options before the recording starts: they tell you what it will be about. Listen for the sense, not every word; if you’re unsure, mark one and move on. Every day take a single track: once without the text, once with it, once repeating. Note the words you know by eye but not by ear: those are what costs you points.',
    zh: '先看选项，猜猜要听什么。听意思，不用每个词都懂；不确定就选一个，马上听下一题。每天练一段：先不看文字，再看文字，最后跟着说。把看得懂、听不出的词记下来。',
  },
  comfortChild: {
    page: 'lessons',
    fr: 'Les mots qui rassurent d’abord : 别怕 (bié pà, n’aie pas peur), 妈妈在这儿 (māma zài zhèr, maman est là), 抱抱 (bàobao, un câlin). Puis ses besoins : 饿了吗？ (è le ma, tu as faim ?), 疼吗？ (téng ma, ça fait mal ?), 上厕所吗？ (shàng cèsuǒ ma, les toilettes ?). Le soir : 晚安，我们爱你 (wǎn’ān, wǒmen ài nǐ).',
    en: 'First the words that comfort: 别怕 (bié pà, don’t be afraid), 妈妈在这儿 (māma zài zhèr, mummy’s here), 抱抱 (bàobao, a cuddle). Then what a child needs: 饿了吗？ (è le ma, hungry?), 疼吗？ (téng ma, does it hurt?), 上厕所吗？ (shàng cèsuǒ ma, the toilet?). At night: 晚安，我们爱你 (wǎn’ān, wǒmen ài nǐ, we love you).',
    zh: '先学让孩子安心的话：「别怕」「妈妈在这儿」「抱抱」。再学「饿了吗？」「疼吗？」「上厕所吗？」，晚上说「晚安，我们爱你」。',
  },
  withoutSight: {
    page: 'aiTeacher',
    fr: 'Oui : le chinois parlé s’apprend à l’oreille, et le pinyin, écrit en lettres latines, se lit avec un lecteur d’écran ; le braille chinois note lui aussi les sons. Réglez une voix chinoise pour les caractères. Dans KorvaNest, commencez par le professeur IA, par écrit ou à la voix. Des exercices reposent sur des images : si quelque chose se lit mal, dites-le à l’équipe.',
    en: 'Yes: spoken Chinese is learnt by ear, and pinyin, in Latin letters, can be read with a screen reader; Chinese braille notes the sounds, too. Set up a Chinese voice for characters. In KorvaNest begin with the AI teacher, in writing or by voice. Some exercises rely on pictures: if something reads badly, tell the team.',
    zh: '可以。口语靠听，拼音可以用读屏软件，中文盲文也写读音。请给读屏软件装中文语音。在 KorvaNest 里先跟AI老师说话或者打字。有的练习要看图，读不出来的地方请告诉团队。',
  },
  dramas: {
    page: 'lessons',
    fr: 'Un peu : l’oreille s’habitue aux tons et attrape des mots, mais avec des sous-titres dans votre langue, on lit plus qu’on n’écoute. Prenez cinq minutes de l’épisode : sous-titres chinois, puis rien, et répétez trois phrases à voix haute. Regardez le reste pour le plaisir. Il faut à côté une leçon, et quelqu’un à qui parler.',
    en: 'A little: your ear gets used to the tones and picks up words, but with subtitles in your own language you read more than you listen. Take five minutes of an episode: with Chinese subtitles, then with none, and repeat three sentences aloud. Enjoy the rest. Beside that you need a lesson, and somebody to talk to.',
    zh: '有一点儿用，耳朵会习惯声调。可是看自己语言的字幕，多半是在读，不是在听。选五分钟：先看中文字幕，再不看字幕，大声跟着说三句。还要上课，也要跟人说话。',
  },
  whichLanguage: {
    page: 'lessons',
    fr: 'Celui qu’il a envie de parler : c’est ce qui le fera tenir. L’espagnol va plus vite, surtout pour un francophone : il faut aux diplomates américains environ 700 heures, contre 2 200 pour le chinois. Le chinois est plus rare sur un CV, et ouvre au commerce, aux études et aux bourses en Chine. Faites-lui essayer une première leçon avant de choisir.',
    en: 'The one they feel like speaking: that’s what keeps people going. Spanish is quicker: American diplomats need about 700 hours, against 2,200 for Chinese. Chinese is rarer on a CV, and opens doors in trade, study and scholarships in China. Try a first lesson together before choosing.',
    zh: '选自己喜欢的，才学得下去。西班牙语快一些：美国外交官大约要700个小时，中文要2200个小时。会中文的人比较少，对做生意、留学和申请奖学金有帮助。先试一节课再决定。',
  },
  mixingUp: {
    page: 'lessons',
    fr: 'Oui, c’est normal, et cela ne gêne pas l’apprentissage : le cerveau prend le premier mot qu’il trouve. Terminez votre phrase, puis redites-la entière en chinois. Pour séparer deux langues apprises ensemble, donnez à chacune son moment, son cahier ou son interlocuteur.',
    en: 'Yes, that’s normal, and does no harm: your brain takes the first word it finds. Finish your sentence, then say the whole of it again in Chinese. To keep apart two languages that you’re learning together, give each its own time of day, notebook or person to talk to.',
    zh: '很正常，没有坏处：脑子先用最快想到的词。先把话说完，再用中文说一遍。两种语言可以分开时间学，用不同的本子。',
  },
  thirdLanguage: {
    page: 'games',
    fr: 'Non, ce n’est pas trop : à six ans, un enfant apprend bien une troisième langue, si elle reste un plaisir. Dix minutes par jour de chansons, d’images et de jeux, à l’oral, sans caractères à recopier. Attendez, pour lire le chinois, qu’il lise avec assurance dans une première langue. S’il se fatigue ou refuse, faites une pause, sans regret.',
    en: 'No, it isn’t too much: at six a child can well take in a third language, as long as it stays fun. Ten minutes a day of songs, pictures and games, spoken only, with no characters to copy. Leave reading Chinese until reading goes smoothly in one language. If it tires your child, take a break without regret.',
    zh: '不算多。六岁的孩子学第三种语言没问题，只要觉得好玩。每天十分钟唱歌、看图、玩游戏，先说不写。等孩子用一种语言读书很顺了，再学汉字。',
  },
  wordsADay: {
    page: 'training',
    fr: 'Trois à cinq mots nouveaux par jour, c’est raisonnable à tout âge, et cela fait plus de mille en un an. L’essentiel est de revoir : ceux d’hier, d’il y a trois jours et de la semaine passée, à voix haute et dans une phrase. Les jours où la mémoire fatigue, revoyez seulement.',
    en: 'Three to five new words a day are sensible at any age, and make over a thousand in a year. What matters is going over them: yesterday’s, those from three days ago and last week’s, aloud and within a sentence. On days when your memory is tired, only review.',
    zh: '每天三到五个新词就很好，一年有一千多个。最重要的是复习：昨天的、三天前的、上个星期的，放在句子里大声说。记性不好的那天，只复习就行。',
  },
  fifteenMinutes: {
    page: 'lessons',
    fr: 'Cinq minutes pour revoir les mots d’hier, cinq pour écouter un court dialogue et le répéter à voix haute, cinq pour avancer d’une étape dans la leçon. Toujours dans cet ordre, et tous les jours : quinze minutes ainsi employées mènent au bout du HSK 1 en quelques mois. Si quelqu’un dort à côté, gardez la lecture pour ce moment.',
    en: 'Five minutes to go over yesterday’s words, five to hear a short dialogue and repeat it aloud, five for the next step of your lesson. Always in that order, and every day: fifteen minutes like these take you through HSK 1 in a few months. If somebody is asleep beside you, keep the reading for then.',
    zh: '五分钟复习昨天的词，五分钟听一段对话并大声跟读，五分钟学新课。每天这样做，几个月就能学完HSK 1级。',
  },
  withoutCards: {
    page: 'characters',
    fr: 'Oui, trois façons sans cartes. Inventez une petite histoire avec les morceaux : 休 (se reposer), un homme 亻 contre un arbre 木. Cherchez le caractère dans la vraie vie : menus, chansons, emballages. Écrivez le soir, de mémoire, une phrase avec les cinq du jour. Les jeux de mots de KorvaNest les ramènent aussi.',
    en: 'Yes, three ways without cards. Make up a little story from the parts: 休 (to rest) is a person 亻 against a tree 木. Look for the character in real life: menus, songs, packets. In the evening write one sentence with the day’s five, from memory. KorvaNest’s word games bring them back, too.',
    zh: '有别的办法：用部件编故事，「休」是人靠着树；在菜单、歌词和包装上找学过的字；晚上凭记忆用今天的五个字写一句话。也可以玩识字游戏。',
  },
  familyTalk: {
    page: 'aiTeacher',
    fr: 'Préparez six phrases et dites-les chaque jour à voix haute : 我家有四口人 (wǒ jiā yǒu sì kǒu rén, nous sommes quatre), 爸爸、妈妈、妹妹和我, 我爸爸是老师 (mon père est professeur), 我妹妹十岁 (ma sœur a dix ans), 她喜欢唱歌 (elle aime chanter), 我很爱我的家人. Entraînez-vous ensuite aux questions : 你家有几口人？ 你妈妈做什么工作？ Le professeur IA les pose.',
    en: 'Prepare six sentences and say them aloud every day: 我家有四口人 (wǒ jiā yǒu sì kǒu rén, there are four of us), 爸爸、妈妈、妹妹和我, 我爸爸是老师 (my father is a teacher), 我妹妹十岁 (my sister is ten), 她喜欢唱歌 (she likes singing), 我很爱我的家人. Then practise the questions: 你家有几口人？ 你妈妈做什么工作？ The AI teacher asks them.',
    zh: '准备六句话，每天大声说：「我家有四口人」「我爸爸是老师」「我妹妹十岁」「她喜欢唱歌」……再练问题：「你家有几口人？」「你妈妈做什么工作？」可以跟AI老师练。',
  },
  taiwan: {
    page: 'lessons',
    fr: 'Oui, sans difficulté : à Taïwan on parle aussi le mandarin. L’accent est plus doux, quelques mots changent (le taxi est 计程车 au lieu de 出租车), et l’on écrit en caractères traditionnels. On vous comprendra dès le premier jour ; pour lire les menus, il faudra un peu d’habitude.',
    en: 'Yes, without trouble: Mandarin is spoken in Taiwan, too. The accent is softer, a few words differ (a taxi is 计程车 instead of 出租车), and people write traditional characters. They’ll understand you from the first day; reading menus takes a little practice.',
    zh: '听得懂，台湾也说普通话，叫「国语」。口音和有的词不一样，比如出租车叫「计程车」，写的是繁体字。',
  },
  readTraditional: {
    page: 'characters',
    fr: 'En partie, et de mieux en mieux : beaucoup de caractères sont identiques, d’autres se devinent (門 pour 门, 馬 pour 马), et la phrase aide. Pour le reste, un téléphone convertit un texte en un instant. Quelques semaines de messages suffisent pour lire les plus courants ; les écrire est inutile.',
    en: 'Partly, and better as you go: many characters are the same, others can be guessed (門 for 门, 馬 for 马), and the sentence helps. For the rest, a phone converts a text in a moment. After a few weeks of messages you’ll read the common ones; there’s no need to write them.',
    zh: '能看懂一部分：很多字一样，有的猜得出来，比如「門」和「馬」。手机也可以转成简体。看几个星期就习惯了。',
  },
  surnames: {
    page: 'characters',
    fr: 'Les plus courants, en caractères traditionnels : 陳 se lit Chén (Chan, Tan), 林 Lín (Lam, Lim), 黃 Huáng (Wong, Ng), 張 Zhāng (Cheung), 李 Lǐ (Lee), 劉 Liú (Lau), 吳 Wú (Ng), 楊 Yáng (Yeung), 葉 Yè (Yip), 鄭 Zhèng. Entre parenthèses, les formes prises à l’étranger, d’après le dialecte de la famille : un indice sur sa région d’origine.',
    en: 'The commonest, in traditional characters: 陳 is read Chén (Chan, Tan), 林 Lín (Lam, Lim), 黃 Huáng (Wong, Ng), 張 Zhāng (Cheung), 李 Lǐ (Lee), 劉 Liú (Lau), 吳 Wú (Ng), 楊 Yáng (Yeung), 葉 Yè (Yip), 鄭 Zhèng. In brackets are the forms used abroad, after the family’s dialect: a hint at the region it came from.',
    zh: '常见的姓，繁体和读音：陳（陈）Chén，林 Lín，黃（黄）Huáng，張（张）Zhāng，李 Lǐ，劉（刘）Liú，吳（吴）Wú，楊（杨）Yáng，葉（叶）Yè，鄭（郑）Zhèng。在国外的写法常常来自粤语或者闽南话。',
  },
  usefulRadicals: {
    page: 'characters',
    fr: 'Douze qui reviennent partout : 氵 eau, 亻 personne, 口 bouche, 女 femme, 木 arbre, 讠 parole, 扌 main, 艹 plante, 日 soleil, 心 ou 忄 cœur, 饣 nourriture, 钅 métal. Apprenez-les dans des mots : 河 (fleuve), 说 (parler), 饭 (repas). Ils vous disent de quoi parle un caractère inconnu.',
    en: 'Twelve that come back everywhere: 氵 water, 亻 person, 口 mouth, 女 woman, 木 tree, 讠 speech, 扌 hand, 艹 plant, 日 sun, 心 or 忄 heart, 饣 food, 钅 metal. Learn them within words: 河 (river), 说 (to speak), 饭 (meal). They tell you what an unknown character is about.',
    zh: '先学十二个常见的：氵、亻、口、女、木、讠、扌、艹、日、心（忄）、饣、钅。看到不认识的字，就能猜到大概的意思。',
  },
  helloSong: {
    page: 'lessons',
    fr: 'Sur l’air de « Frère Jacques », chaque ligne deux fois : 你好老师 (nǐ hǎo lǎoshī, bonjour maîtresse), 你好吗 (nǐ hǎo ma, ça va ?), 我很好，谢谢你 (wǒ hěn hǎo, xièxie nǐ, très bien, merci), 再见了 (zàijiàn le, au revoir). Avec un geste par ligne, une classe la sait en dix minutes.',
    en: 'To the tune of “Frère Jacques”, each line twice: 你好老师 (nǐ hǎo lǎoshī, hello teacher), 你好吗 (nǐ hǎo ma, how are you?), 我很好，谢谢你 (wǒ hěn hǎo, xièxie nǐ, I’m fine, thank you), 再见了 (zàijiàn le, goodbye). With a gesture for each line, a class knows it in ten minutes.',
    zh: '用《两只老虎》的调子唱，每句两遍：「你好老师，你好吗？我很好，谢谢你。再见了。」每句加一个动作，孩子很快就会。',
  },
  startAlone: {
    page: 'lessons',
    fr: 'Commencez par cinq phrases qui feront leur effet : 你好, 我叫…, 认识你很高兴 (enchanté), 我在学中文 (j’apprends le chinois), 你吃了吗？ (tu as mangé ?). Écoutez-les dans l’application avec des écouteurs, répétez dix minutes par jour, et dites la première à votre ami dans deux semaines. Pas besoin de compte, c’est gratuit.',
    en: 'Begin with five sentences that will make an impression: 你好, 我叫…, 认识你很高兴 (nice to meet you), 我在学中文 (I’m learning Chinese), 你吃了吗？ (have you eaten?). Listen to them in the app with headphones, repeat for ten minutes a day, and say the first one in two weeks. You need no account, and it’s free.',
    zh: '先学五句话：「你好」「我叫……」「认识你很高兴」「我在学中文」「你吃了吗？」戴耳机每天跟着说十分钟，两个星期以后给朋友一个惊喜。',
  },
  offlineDictionary: {
    page: 'reference',
    fr: 'Cherchez « dictionnaire chinois hors ligne » dans la boutique de votre téléphone : plusieurs sont gratuits, et marchent sans réseau une fois téléchargés. Prenez-en un où l’on dessine le caractère du doigt. Les applications de traduction ont aussi un paquet chinois à télécharger. Faites-le avec le wifi, avant de partir.',
    en: 'Search for “offline Chinese dictionary” in your phone’s app store: several are free, and work without a network once downloaded. Take one that lets you draw a character with your finger. Translation apps have a Chinese package to download, too. Do it on wifi, before you leave.',
    zh: '在手机应用商店里搜索「离线中文词典」，有免费的，下载以后不用网。选一个可以手写查字的。翻译软件也有离线包，出发以前用 Wi-Fi 下载。',
  },
};

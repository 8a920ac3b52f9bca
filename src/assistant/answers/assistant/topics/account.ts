/** The app again: one’s account, one’s place in the course, and what others see. */
import type { Topics } from '.';

/**
 * Holds fixed answers as plain data: each key pairs a `page` id with the same reply in French,
 * English and Chinese, and nothing here runs or calls anything. The three texts are written
 * separately rather than word for word, so a changed fact must be edited in each of them. Facts
 * also recur across entries: that lessons with a teacher are free is said in `childAccount`,
 * `missedLesson` and `realOrNot`, and changing one leaves the others contradicting it. Screen
 * names such as “Teachers” are quoted inside the strings, so the compiler can't notice when a
 * screen's label changes.
 */
export const account: Topics = {
  lockedLesson: {
    page: 'lessons',
    fr: 'Une leçon s’ouvre quand l’examen de la précédente est réussi. Mais la première leçon de chaque niveau est toujours ouverte : touchez l’onglet du niveau suivant, en haut de « Leçons ». S’il vous manque une étoile quelque part, c’est l’examen de cette leçon-là qui reste à passer.',
    en: 'A lesson opens once you’ve passed the exam of the one before. But the first lesson of each level is always open: tap the tab of the next level at the top of “Lessons”. If a star is missing somewhere, it’s that lesson’s exam that is still to be passed.',
    zh: '通过上一课的考试，下一课才会打开。每一级的第一课都是开着的：在「课程」上面点下一级就行。哪一课没有星，就是那一课的考试还没通过。',
  },
  wrongLevel: {
    page: 'profile',
    fr: 'Oui, c’est vous qui décidez : ouvrez « Mon compte » et choisissez un autre niveau sous « Votre niveau ». Vous pouvez aussi repasser le test, en répondant « Je ne sais pas » plutôt qu’au hasard : il commence simple et monte avec vous. Rien de ce que vous avez fait n’est perdu.',
    en: 'Yes, you decide: open “My account” and choose another level under “Your level”. You can also take the test again, answering “I don’t know” rather than guessing: it begins with easy questions and goes up with you. Nothing you’ve done is lost.',
    zh: '可以，由你决定：打开「个人中心」，在「你的水平」里选别的等级。也可以再做一次测试，不会就选「不知道」。学过的都还在。',
  },
  childAccount: {
    page: 'profile',
    fr: 'Oui, un enfant peut avoir son propre compte, avec une adresse e-mail, la vôtre au besoin. Il n’y a rien à acheter : leçons, jeux et cours avec un professeur sont gratuits. Pour un cours en vidéo, il faut l’accord d’un parent. Offrez-lui donc une première leçon ensemble, et un joli cahier.',
    en: 'Yes, a child can have an account of their own, with an e-mail address, yours if need be. There’s nothing to buy: lessons, games and classes with a teacher are free. A video lesson needs a parent’s agreement. So make it a first lesson together, and a nice notebook.',
    zh: '可以，用一个邮箱就能注册，也可以用家长的。不用买什么：课程、游戏和老师的课都免费。跟老师上视频课要家长同意。',
  },
  missedLesson: {
    page: 'teachers',
    fr: 'Un cours manqué ne se rattrape pas tout seul, mais vous pouvez en réserver un autre tout de suite, sous « Professeurs » : c’est gratuit. Les cours ne sont pas enregistrés. Un mot d’excuse au début du prochain suffit : 对不起，上次我没来 (duìbuqǐ, shàng cì wǒ méi lái).',
    en: 'A missed lesson isn’t made up by itself, but you can book another at once, under “Teachers”: it’s free. Lessons aren’t recorded. A word of apology at the start of the next one is enough: 对不起，上次我没来 (duìbuqǐ, shàng cì wǒ méi lái).',
    zh: '错过的课不会自动补，可以在「老师」里马上再约一节，免费。课没有录像。下次上课说一句「对不起，上次我没来」就行。',
  },
  lessonZone: {
    page: 'teachers',
    fr: 'À votre heure : « Professeurs » montre chaque cours à l’heure de votre appareil, avec celle de Pékin à côté. Si vous voyagez ou si l’heure change, rouvrez la page : elle suit. Pour un cours le soir, regardez les créneaux des deux prochaines semaines.',
    en: 'Your own time: “Teachers” shows every lesson in the time of your device, with Beijing’s beside it. If you travel or the clocks change, open the page again: it follows. For an evening lesson, look at the free times of the next two weeks.',
    zh: '是你当地的时间：「老师」页面用你设备的时间，旁边也有北京时间。去别的地方以后再打开页面，时间会变。',
  },
  levelsTotal: {
    page: 'level',
    fr: 'Neuf, comme le HSK : du niveau 1, les premiers mots, aux niveaux 7 à 9, le chinois des études et du travail. Les leçons complètes vont du HSK 1 au HSK 3 ; au-delà, il y a l’entraînement, les listes de mots et la carte des niveaux. Une conversation simple devient possible au HSK 3.',
    en: 'Nine, as in HSK: from level 1, the first words, to levels 7 to 9, Chinese for study and work. Complete lessons go from HSK 1 to HSK 3; beyond that there are training, word lists and the level map. A simple conversation becomes possible at HSK 3.',
    zh: '跟HSK一样有九级。完整的课程是一到三级，以后有练习、词表和等级地图。到三级就能简单地聊天。',
  },
  lostPlace: {
    page: 'lessons',
    fr: 'Non, rien ne s’efface en touchant un bouton. Ouvrez « Leçons » : celles que vous avez réussies portent une étoile, et « Continuer » vous ramène à la vôtre. S’il n’y a plus d’étoiles, vous êtes sans doute déconnecté, ou sur un autre appareil : connectez-vous, et tout revient.',
    en: 'No, nothing is erased by pressing a button. Open “Lessons”: those you’ve passed have a star, and “Continue” takes you back to yours. If the stars are gone, you’re probably signed out or on another device: sign in, and everything comes back.',
    zh: '不会丢。打开「课程」，学完的课有星，点「继续」就回到你的那一课。如果没有星，可能是退出了登录，或者换了设备，登录以后就都回来了。',
  },
  stopUsing: {
    page: 'profile',
    fr: 'Il n’y a rien à résilier : KorvaNest n’a ni abonnement ni paiement. Arrêtez simplement, vos progrès vous attendront. Pour effacer aussi le compte et ses données, écrivez à l’équipe en donnant son adresse e-mail. Un cours réservé s’annule sous « Professeurs ».',
    en: 'There’s nothing to cancel: KorvaNest has no subscription and no payments. Just stop, and your progress will wait for you. To have the account and its data erased as well, write to the team, naming its e-mail address. A lesson you’ve booked is cancelled under “Teachers”.',
    zh: '不用取消：KorvaNest 没有订阅，也不收钱。不想学了就停，进度会保留。想删除账户和数据，请写信给团队；约好的课在「老师」里取消。',
  },
  stopReminders: {
    page: 'profile',
    fr: 'Dans les réglages de votre téléphone, sous « Notifications » : choisissez l’application, ou le navigateur, et coupez-les. Dans un navigateur, KorvaNest n’en envoie pas lui-même : regardez quel nom s’affiche sur la notification, c’est peut-être une alarme ou une autre application.',
    en: 'In your phone’s settings, under “Notifications”: choose the app, or the browser, and switch them off. In a browser KorvaNest itself sends none: look at the name on the notification, as it may be an alarm or another app.',
    zh: '在手机设置的「通知」里，找到应用或者浏览器，关掉就行。在浏览器里，KorvaNest 自己不发通知，看看通知上的名字，可能是别的应用或者闹钟。',
  },
  whoSees: {
    page: 'profile',
    fr: 'Non : il n’y a ni profil public ni classement. Vos résultats, vos fautes et votre nom ne se voient que sur votre appareil et dans votre compte ; ni les autres élèves ni vos amis n’y ont accès. Sur un appareil partagé, déconnectez-vous sous « Mon compte ».',
    en: 'No: there’s no public profile and no ranking. Your scores, your mistakes and your name are shown only on your device and in your account; other learners and friends can’t see them. On a shared device, sign out under “My account”.',
    zh: '看不到：没有公开的个人页，也没有排名。成绩、错题和名字只在你的设备和账户里。跟别人共用设备的话，用完请退出登录。',
  },
  fromEnglish: {
    page: 'profile',
    fr: 'En partie : passez l’application en anglais dans le menu des langues, en haut à droite, et l’entraînement, les listes de mots, les jeux et le professeur IA suivent. Les leçons, elles, ne sont expliquées qu’en français.',
    en: 'Partly: switch the app to English in the language menu at the top right, and training, word lists, games and the AI teacher follow. The lessons themselves are explained in French only.',
    zh: '一部分可以：在右上角的语言菜单里选英语，练习、词表、游戏和AI老师都会变。课程只有法语讲解。',
  },
  wordsByTheme: {
    page: 'assistant',
    fr: 'Oui, demandez-les-moi par thème : « mots pour les plats et aliments », « les couleurs », « la famille », « les animaux ». Pour un départ proche, commencez par 我要这个 (wǒ yào zhège, je prends celui-ci), 多少钱？ (combien ?), 不要辣 (bú yào là, pas épicé) et 买单 (mǎidān, l’addition).',
    en: 'Yes, ask me for them by theme: “words for food”, “colours”, “family”, “animals”. If you’re leaving soon, begin with 我要这个 (wǒ yào zhège, I’d like this one), 多少钱？ (how much?), 不要辣 (bú yào là, not spicy) and 买单 (mǎidān, the bill).',
    zh: '可以直接问我：「教我食物的词」「颜色」「家人」「动物」。快出发的话，先学「我要这个」「多少钱？」「不要辣」「买单」。',
  },
  teacherSilent: {
    page: 'teachers',
    fr: 'Réservez simplement votre prochain cours avec quelqu’un d’autre, sous « Professeurs » : rien ne vous lie au même. Les professeurs répondent surtout pendant le cours, et pas toujours entre deux. Si un cours prévu vous inquiète, écrivez à l’équipe, avec le nom du professeur et le jour.',
    en: 'Simply book your next lesson with somebody else, under “Teachers”: nothing ties you to the same one. Teachers answer mostly during the lesson, and not always in between. If you’re worried about a lesson that is booked, write to the team, with the teacher’s name and the day.',
    zh: '在「老师」里约别的老师就行，不用一直跟同一位。老师多半在上课的时候回答，平时不一定回。约好的课有问题，就写信给团队，说明老师的名字和日期。',
  },
  firstSteps: {
    page: 'level',
    fr: 'Trois pas, dans l’ordre : le test de niveau, huit minutes (passez-le si vous partez de zéro) ; puis « Apprendre », « Leçons », et la première leçon ouverte ; puis dix minutes par jour en touchant « Continuer » sur l’accueil. Laissez les autres boutons pour plus tard.',
    en: 'Three steps, in this order: the level test, eight minutes (skip it if you’re starting from zero); then “Learn”, “Lessons”, and the first lesson that is open; then ten minutes a day, by tapping “Continue” on the home page. Leave the other buttons for later.',
    zh: '三步：先做水平测试，八分钟（零基础可以跳过）；再打开「学中文」里的「课程」，学第一课；以后每天在首页点「继续」，学十分钟。别的按钮以后再看。',
  },
  savedWords: {
    page: 'training',
    fr: 'Il n’y a pas de liste à remplir soi-même : l’application la tient pour vous. Les mots que vous manquez reviennent sous « Entraînement », dans « Vocabulaire », au moment de les revoir, et vos fautes sont dans le carnet d’erreurs. Pour les autres, un petit carnet en papier fait merveille.',
    en: 'There’s no list to fill in yourself: the app keeps it for you. Words you get wrong come back under “Training”, in “Vocabulary”, when it’s time to review them, and your mistakes stand in the error book. For any others, a small paper notebook works wonders.',
    zh: '没有自己加词的列表，应用会帮你记：不会的词会在「练习」的「词汇」里再出现，做错的题在错题本里。别的词可以写在小本子上。',
  },
  dataUse: {
    page: 'home',
    fr: 'Peu : des textes et des images légères, et les mots sont lus en général par la voix de votre appareil. Ce qui consomme, c’est le cours en vidéo avec un professeur : gardez-le pour le wifi. Ouvrez votre leçon une fois connecté : la page ouverte continue ensuite presque sans réseau.',
    en: 'Not much: texts and light pictures, and words are mostly read by your device’s own voice. What uses data is a video lesson with a teacher: keep that for wifi. Open your lesson while you’re connected: once open, the page goes on with hardly any network.',
    zh: '不多：主要是文字和小图片，词一般用设备自己的声音读。费流量的是跟老师的视频课，最好用 Wi-Fi。课打开以后，几乎不用网也能继续。',
  },
  signInName: {
    page: 'profile',
    fr: 'Il n’y a pas de nom d’utilisateur à retenir : on se connecte avec son adresse e-mail. Essayez celle où vous avez reçu le code d’inscription : cherchez « KorvaNest » dans vos boîtes. Si vous ne la retrouvez pas, écrivez à l’équipe.',
    en: 'There’s no username to remember: you sign in with your e-mail address. Try the one that got the code when you signed up: search your mailboxes for “KorvaNest”. If you can’t find it, write to the team.',
    zh: '不用记用户名，用邮箱登录。试试注册时收到验证码的那个邮箱，可以在邮件里搜索 KorvaNest。找不到就写信给团队。',
  },
  heardWrong: {
    page: 'aiTeacher',
    fr: 'Peut-être ni l’un ni l’autre : la reconnaissance vocale se trompe souvent sur une syllabe seule, et shi peut être 是, 十 ou 事. Dites une phrase entière, 我是学生, près du micro et sans bruit autour. Si elle est écrite juste, votre accent va bien. Pour en avoir le cœur net, demandez à un vrai professeur.',
    en: 'Maybe neither: speech recognition often errs on a single syllable, and shi can be 是, 十 or 事. Say a whole sentence, 我是学生, close to the microphone and without noise around. If it’s written down correctly, your accent is fine. To be sure, ask a real teacher.',
    zh: '可能都不是：只说一个音，语音识别常常听错，shi 可以是「是、十、事」。靠近麦克风，在安静的地方说一整句：「我是学生。」写对了，发音就没问题。',
  },
  insideChina: {
    page: 'feedback',
    fr: 'Sans doute, mais personne ne peut le garantir : le réseau y est filtré, et des sites étrangers s’ouvrent lentement ou pas du tout. KorvaNest lui-même n’a besoin d’aucun service étranger comme Google. Connectez-vous avant le départ pour garder vos progrès, essayez à l’arrivée, et dites à l’équipe si une page ne s’ouvre pas.',
    en: 'Probably, but nobody can promise it: the network there is filtered, and sites from abroad may open slowly or not at all. KorvaNest itself needs no foreign service such as Google. Sign in before you leave so that your progress is safe, try it when you arrive, and tell the team if a page doesn’t open.',
    zh: '应该可以，但是不能保证，外国网站有时候打开很慢。KorvaNest 不用谷歌这样的服务。出发以前先登录，保存进度；到了以后打不开，请告诉团队。',
  },
  chatOrLessons: {
    page: 'lessons',
    fr: 'Les leçons vous apprennent le chinois dans l’ordre, avec des mots, des textes et un examen ; ici, je réponds à vos questions. En parler avec moi ne suffit pas : suivez une leçon, exercez-vous avec le professeur IA, et demandez-moi ce qui reste obscur.',
    en: 'Lessons teach you Chinese in order, with words, texts and an exam; here I answer your questions. Chatting with me isn’t enough: follow a lesson, practise with the AI teacher, and ask me about whatever stays unclear.',
    zh: '课程按顺序教中文，有词语、课文和考试；我在这里回答问题。只跟我聊不够：先上课，再跟AI老师练，不懂的问我。',
  },
  realOrNot: {
    page: 'teachers',
    fr: 'Les deux : de vrais professeurs donnent des cours particuliers en vidéo, gratuits, à réserver sous « Professeurs » ; et un programme, le professeur IA, parle avec vous à toute heure. Les leçons, les exercices et les jeux se font seul, à votre rythme.',
    en: 'Both: real teachers give free one-to-one lessons by video, which you book under “Teachers”; and a program, the AI teacher, talks with you at any hour. Lessons, exercises and games you do by yourself, at your own pace.',
    zh: '都有：真人老师上免费的一对一视频课，在「老师」里约；AI老师是程序，什么时候都可以聊。课程、练习和游戏自己做。',
  },
};

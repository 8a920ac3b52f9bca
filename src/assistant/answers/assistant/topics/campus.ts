/** A student’s life in China. */
import type { Topics } from '.';

/**
 * Answers, in French, English and Chinese, practical questions about studying in China, from
 * monthly costs and scholarships to arrival and late registration. It is plain data with no logic:
 * each key holds a `page` name and the same reply in three languages, and the type-only import
 * leaves no runtime dependency. Replies may open with yes or no, so they read as answers to a
 * question, and `\n` with `·` or numbers makes the lists. Figures are literals repeated between
 * entries: two months’ money appears in `studyBudget`, `stipend` and `arrival`, so change them
 * together. In `studyBudget`, canteen and phone take 1,000 to 1,700 of 2,500 yuan, leaving 800 to
 * 1,500.
 */
export const campus: Topics = {
  studyBudget: {
    page: 'universities',
    fr: 'Environ 2 500 yuans par mois suffisent pour vivre simplement si la chambre est payée : c’est ce que la bourse du gouvernement verse en licence.\n· Cantine : 900 à 1 500 yuans par mois.\n· Téléphone et transports : 100 à 200.\n· Le reste : vêtements, sorties, livres, petits soins.\nÀ Pékin, Shanghai et Shenzhen, comptez 3 000 à 3 500 ; à Lanzhou ou Kunming, 2 000 peuvent suffire (2025). Pour les deux premiers mois, prévoyez le double : caution, titre de séjour, couette, téléphone.',
    en: 'About 2,500 yuan a month is enough to live simply if the room is paid for: that’s what the government scholarship gives bachelor students.\n· Canteen: 900 to 1,500 yuan a month.\n· Phone and transport: 100 to 200.\n· The rest: clothes, going out, books, small medical costs.\nIn Beijing, Shanghai and Shenzhen allow 3,000 to 3,500; in Lanzhou or Kunming 2,000 can do (2025). For the first two months plan twice as much: deposit, residence permit, bedding, phone.',
    zh: '宿舍付好以后，一个月2500元左右可以简单生活，政府奖学金给本科生的也是这么多。\n· 食堂：一个月900到1500元。\n· 手机和交通：100到200元。\n· 别的：衣服、出去玩、书、看小病。\n北京、上海、深圳要3000到3500元，兰州、昆明2000元也可能够（2025年）。头两个月准备两倍：押金、居留许可、被子、手机。',
  },
  keepScholarship: {
    page: 'scholarships',
    fr: 'Non, pas pour un seul examen : on peut en général le repasser.\nMais la bourse est revue chaque printemps. Ce qui la met en danger : des notes trop basses sur l’année, trop d’absences, un comportement sanctionné. Elle peut alors être suspendue, et rarement supprimée d’un coup. Redoubler une année, en revanche, n’est presque jamais payé.\nRemplissez le formulaire que l’université envoie, gardez un certificat pour chaque maladie, et parlez au professeur et au service international dès qu’une matière va mal, avant l’examen.',
    en: 'No, not for a single exam: you can mostly take it again.\nBut the scholarship is reviewed every spring. What puts it at risk: marks that are too low over the year, too many absences, bad conduct. Then it can be suspended, and is seldom withdrawn at once. Repeating a year, though, is hardly ever paid for.\nFill in the form that the university sends, keep a certificate for each illness, and speak to the teacher and the international office as soon as a subject goes badly, before the exam.',
    zh: '一门考试没过，一般可以补考，不会没有奖学金。\n不过奖学金每年春天要评审：一年的成绩太低、缺课太多、受过处分，都可能暂停。留级那一年一般不给钱。\n按时填学校发的表，生病要留证明，哪门课不好，考试以前就找老师和国际处。',
  },
  foundationYear: {
    page: 'universities',
    fr: 'C’est une année de chinois avant les études, parfois avec des maths et des sciences, qui finit par un examen. Elle est obligatoire ou non selon vos cours :\n· En chinois, sans le HSK 4 : presque toujours.\n· En chinois, avec le HSK demandé : non, vous en êtes dispensé.\n· En anglais : non, mais quelques heures de chinois par semaine sont au programme.\nElle s’ajoute à la durée des études, cinq ans en tout pour une licence, et la bourse complète du gouvernement la paie aussi.',
    en: 'It’s a year of Chinese before your studies, sometimes with maths and science, and ends with an exam. Whether it’s compulsory depends on your courses:\n· In Chinese, without HSK 4: nearly always.\n· In Chinese, with the HSK level they ask for: no, you’re let off.\n· In English: no, though the course includes a few hours of Chinese a week.\nIt comes on top of your studies, five years in all for a bachelor’s degree, and the full government scholarship pays for it, too.',
    zh: '预科就是上大学以前学一年中文，有时候还有数学和科学，最后考试。要不要读，看你用什么语言上课：\n· 中文授课，没有HSK 4级：一般一定要读。\n· 中文授课，已经有要求的HSK成绩：不用读。\n· 英文授课：不用，不过每个星期有几节中文课。\n本科加上预科一共五年，政府全额奖学金也包括这一年。',
  },
  attendance: {
    page: 'universities',
    fr: 'Les présences comptent vraiment : on fait l’appel, et trop d’absences empêchent de passer l’examen, et peuvent coûter la bourse ou le titre de séjour. Les cours sont rarement enregistrés. Malade, demandez un certificat et prévenez le professeur le jour même.',
    en: 'Attendance really counts: there’s a roll-call, and too many absences keep you from the exam, and can cost you the scholarship or the residence permit. Classes are seldom recorded. If you’re ill, get a certificate and tell the teacher the same day.',
    zh: '出勤很重要：上课点名，缺课太多不能考试，也可能影响奖学金和居留许可。课很少录下来。病了要有医生证明，当天告诉老师。',
  },
  studentInsurance: {
    page: 'health',
    fr: 'L’assurance est obligatoire pour un étudiant étranger : environ 800 yuans par an (2025), prise par l’université à l’inscription ; une bourse complète la comprend. Elle paie surtout l’hospitalisation et les accidents, peu les petites consultations, et en général pas une maladie que vous aviez déjà.\nSi vous êtes malade : la clinique du campus pour un rhume, un grand hôpital public pour le reste. Appelez la ligne de l’assurance avant d’être hospitalisé, avancez l’argent, et gardez chaque reçu.\nUne assurance de votre pays, avec rapatriement, complète bien la première année.',
    en: 'Insurance is compulsory for students from abroad: about 800 yuan a year (2025), taken out through the university when you register; a full scholarship includes it. It pays mostly for hospital stays and accidents, little for small visits, and as a rule not for an illness you already had.\nIf you’re ill: the campus clinic for a cold, a large public hospital for the rest. Call the insurance line before you’re admitted, pay first, and keep every receipt.\nA policy from home that covers the flight back is a good addition in the first year.',
    zh: '留学生一定要买保险，一年大概800元（2025年），报到的时候通过学校买；全额奖学金已经包括。主要管住院和意外，小病管得少，原来有的病一般不管。\n感冒去校医院，别的病去大的公立医院。住院以前先打保险公司的电话，自己先付钱，单子留好。\n第一年最好在自己国家再买一份可以送你回国的保险。',
  },
  disabledStudents: {
    page: 'universities',
    fr: 'Oui, mais l’accueil varie beaucoup : écrivez au service international avant de postuler, dites ce dont vous avez besoin, et demandez une réponse écrite. Pour les étudiants sourds, l’Université de technologie de Tianjin a un institut à part, avec des cours en langue des signes chinoise. Les campus récents ont plus souvent des ascenseurs.',
    en: 'Yes, but it varies a lot: write to the international office before you apply, say what you need, and ask for an answer in writing. For deaf students, Tianjin University of Technology has a college of its own, taught in Chinese sign language. Newer campuses more often have lifts.',
    zh: '可以，不过每所大学条件不一样：申请以前写信给国际处，说清楚需要什么，要书面回答。天津理工大学有聋人工学院，用中国手语上课。新的校园电梯多一些。',
  },
  warmCities: {
    page: 'cities',
    fr: 'Kunming, la « ville du printemps », reste douce toute l’année. Canton, Shenzhen et Xiamen n’ont presque pas d’hiver, mais un été lourd. Évitez Harbin et le Nord-Est. Kunming est aussi moins chère que Pékin ou Shanghai.',
    en: 'Kunming, the “spring city”, is mild all year. Guangzhou, Shenzhen and Xiamen have hardly any winter, but a heavy summer. Avoid Harbin and the north-east. Kunming is cheaper than Beijing or Shanghai, too.',
    zh: '昆明一年四季都不冷不热。广州、深圳、厦门冬天不冷，夏天很热。哈尔滨和东北最冷。昆明也比北京、上海便宜。',
  },
  holidays: {
    page: 'universities',
    fr: 'En hiver, quatre à six semaines autour du Nouvel An chinois, en janvier et février ; en été, de la mi-juillet à la fin d’août. Les écoles ont à peu près les mêmes vacances. Attendez le calendrier de l’université pour acheter le billet : les examens finissent parfois tard.',
    en: 'In winter, four to six weeks around Chinese New Year, in January and February; in summer, from mid-July to the end of August. Schools have about the same. Wait for the university’s calendar before you buy the ticket, as exams sometimes end late.',
    zh: '寒假四到六个星期，在一月和二月，春节前后；暑假从七月中到八月底。中小学差不多。买票以前看学校的校历。',
  },
  homesick: {
    page: 'universities',
    fr: 'C’est fréquent les premiers mois, et cela passe le plus souvent. Sur place, elle peut parler au service des étudiants étrangers, au centre d’écoute de l’université (心理咨询) et à l’association des étudiants de son pays. Appelez-la à heure fixe, et encouragez une activité par semaine. Si elle parle de se faire du mal, appelez l’université tout de suite, et qu’elle ne reste pas seule ; urgences : 120.',
    en: 'It’s common in the first months, and mostly passes. There she can talk to the office for international students, the university’s counselling centre (心理咨询) and the association of students from her country. Call at a fixed time, and encourage one activity a week. If she speaks of harming herself, call the university at once, and see that she isn’t left alone; emergencies: 120.',
    zh: '头几个月常常这样，多半会慢慢好。可以找留学生办公室、学校的心理咨询中心和同国的学生会。固定时间打电话，鼓励她每个星期参加一个活动。如果她说要伤害自己，马上联系学校，不要让她一个人，紧急情况打120。',
  },
  stipend: {
    page: 'scholarships',
    fr: 'Elle est versée chaque mois par l’université, sur un compte chinois. Le premier versement peut attendre plusieurs semaines après l’inscription : partez avec de quoi vivre deux mois. Si un mois manque, demandez au service international ; c’est souvent un papier, une absence ou les vacances.',
    en: 'The university pays it every month into a Chinese account. The first payment can take some weeks after you register, so bring enough for two months. If a month is missing, ask the international office; it’s often a paper, an absence or the holidays.',
    zh: '大学每个月付到你的中国银行账户。第一次可能要等几个星期，所以带够两个月的钱。哪个月没收到，就问国际处，常常是因为手续、缺勤或者放假。',
  },
  whoHelps: {
    page: 'universities',
    fr: 'Le service des étudiants étrangers s’en occupe, et la résidence a quelqu’un à l’accueil, souvent jour et nuit. Demandez dès l’arrivée le numéro d’urgence de l’université et gardez-le sur le téléphone. Partout en Chine : ambulance 120, police 110.',
    en: 'The office for international students does, and the hall of residence has somebody at the desk, often day and night. On arrival, ask for the university’s emergency number and keep it in the phone. All over China: ambulance 120, police 110.',
    zh: '留学生办公室负责，宿舍楼门口常常一天24小时有人。到了以后先问学校的紧急电话，存在手机里。全国急救120，报警110。',
  },
  classHours: {
    page: 'universities',
    fr: 'En général 20 à 25 heures par semaine en licence, et 16 à 20 pour une année de langue, souvent le matin. Ajoutez au moins autant de travail personnel. En master, il y a moins de cours et plus de recherche.',
    en: 'As a rule 20 to 25 hours a week for a bachelor’s degree, and 16 to 20 in a language year, mostly in the morning. Add at least as much work of your own. Master’s students have fewer classes and more research.',
    zh: '本科一般每周20到25个小时，语言班16到20个小时，多半在上午。自己学习的时间也差不多。硕士课少，研究多。',
  },
  arrival: {
    page: 'universities',
    fr: 'Arrivez deux ou trois jours avant la date d’inscription écrite sur la lettre d’admission : les chambres n’ouvrent pas plus tôt. Demandez si l’université vient chercher les étudiants à l’aéroport. Puis, dans l’ordre :\n1. La chambre, et la police dans les 24 heures si vous logez ailleurs.\n2. L’inscription, avec les originaux, et les frais.\n3. Une carte SIM, puis un compte en banque.\n4. L’examen médical, et le titre de séjour dans les 30 jours.\nAyez de quoi vivre deux mois, et rejoignez le groupe WeChat des étudiants étrangers : tout s’y dit.',
    en: 'Arrive two or three days before the registration date on your admission letter, as rooms don’t open earlier. Ask whether the university picks students up at the airport. Then, in this order:\n1. Your room, and the police within 24 hours if you live elsewhere.\n2. Registration, with the original papers, and the fees.\n3. A SIM card, then a bank account.\n4. The medical check, and the residence permit within 30 days.\nHave enough money for two months, and join the WeChat group of the international students: everything is said there.',
    zh: '按录取通知书上的报到时间，提前两三天到，太早宿舍还没开。问问学校接不接机。然后：\n1. 办宿舍，住校外的24小时内去派出所。\n2. 带原件报到，交学费。\n3. 办电话卡，再开银行账户。\n4. 体检，30天内办居留许可。\n准备两个月的生活费，加留学生的微信群，什么消息都在那里。',
  },
  languageUniversity: {
    page: 'universities',
    fr: 'La plus connue est l’Université de langue et culture de Pékin (北京语言大学), faite pour les étrangers. Mais presque toutes les grandes universités enseignent la langue : choisissez une ville du Nord pour un mandarin plus standard, ou une ville moins chère comme Wuhan ou Kunming, où l’on parle plus vite avec les habitants.',
    en: 'The best known is Beijing Language and Culture University (北京语言大学), made for foreigners. But nearly every large university teaches the language: choose a northern city for more standard Mandarin, or a cheaper one such as Wuhan or Kunming, where you soon talk with people.',
    zh: '最有名的是北京语言大学。很多大学都有中文课：北方城市的普通话更标准，武汉、昆明更便宜。',
  },
  whatToStudy: {
    page: 'universities',
    fr: 'Partez de ce qu’il aime et de ce qui manque chez vous. Avec la Chine, les métiers qui servent bien au retour : génie civil, énergie solaire et électrique, logistique et ports, agronomie, informatique, commerce international, traduction. Regardez ensuite quelle université est forte dans la matière, et dans quelle langue.',
    en: 'Start from what you enjoy and what is needed at home. With China, these serve well afterwards: civil engineering, solar and electrical energy, logistics and ports, farming, computing, international trade, translation. Then see which university is strong in the subject, and in which language it teaches.',
    zh: '先看自己喜欢什么、家乡需要什么。跟中国有关、以后好找工作的专业：土木、太阳能和电气、物流、农业、计算机、国际贸易、翻译。再看哪所大学好，用什么语言上课。',
  },
  secondDegree: {
    page: 'scholarships',
    fr: 'Le plus souvent si la bourse vous fait monter d’un degré : après une licence, un master ; après un master, un doctorat. Pour une deuxième licence ou un deuxième master, c’est rare : il faut expliquer pourquoi la nouvelle matière est nécessaire, et l’appel peut l’exclure. Une année de langue reste possible.',
    en: 'Mostly if it takes you a step higher: a master’s after a bachelor’s, a doctorate after a master’s. For a second bachelor’s or master’s it’s rare: you have to explain why you need the new subject, and the call may rule it out. A language year remains possible.',
    zh: '多半要申请更高的学位：本科以后读硕士，硕士以后读博士。第二个本科或者硕士很难有奖学金，要说明为什么需要。也可以申请学语言。',
  },
  highSchool: {
    page: 'universities',
    fr: 'Oui : des lycées de Pékin, Shanghai et d’autres villes ont des classes internationales avec internat, et des organismes d’échange placent des lycéens pour un semestre ou un an, en famille ou à l’internat. Il faut un tuteur en Chine. Demandez à son lycée et à l’institut Confucius.',
    en: 'Yes: schools in Beijing, Shanghai and other cities have international classes with boarding, and exchange organisations place pupils for a term or a year, with a family or in a boarding house. A guardian in China is needed. Ask the school and the Confucius Institute.',
    zh: '可以：北京、上海等地的高中有国际班和宿舍，也有交流机构安排一个学期或者一年。要有在中国的监护人。问学校和孔子学院。',
  },
  hostFamily: {
    page: 'cities',
    fr: 'Passez par une école de langue ou un organisme d’échange, qui connaît les familles et s’occupe de la déclaration à la police. Demandez à parler à la famille en vidéo avant de payer. Sans organisme, méfiez-vous des annonces qui veulent tout d’avance.',
    en: 'Go through a language school or an exchange organisation, which knows the families and sees to the registration with the police. Ask to talk to the family by video before you pay. Without one, beware of adverts that want everything in advance.',
    zh: '通过语言学校或者交流机构找，他们认识家庭，也帮你登记。付钱以前先视频聊一聊。要你先付全部钱的广告要小心。',
  },
  campusInternet: {
    page: 'universities',
    fr: 'Oui, emportez votre ordinateur : vous en aurez besoin pour les cours. Le réseau du campus marche bien pour les sites chinois ; beaucoup de services étrangers, comme Google, ne s’y ouvrent pas. Installez avant de partir ce qu’il vous faut, et demandez à l’université comment accéder aux revues étrangères.',
    en: 'Yes, bring your laptop: you’ll need it for class. The campus network is fine for Chinese sites; many foreign services, such as Google, don’t open. Install what you need before you leave, and ask the university how to reach foreign journals.',
    zh: '带上电脑，上课要用。校园网上中国网站很快，很多外国网站打不开。需要的软件先装好，外国期刊怎么看问学校。',
  },
  africanStudents: {
    page: 'community',
    fr: 'Oui, beaucoup : les étudiants africains sont nombreux à Wuhan, Pékin, Canton, Shanghai et Hangzhou, avec des associations par pays qui accueillent les nouveaux, trouvent un coiffeur et organisent des repas. Demandez le contact au service international, ou à l’ambassade de votre pays à Pékin.',
    en: 'Yes, many: there are lots of African students in Wuhan, Beijing, Guangzhou, Shanghai and Hangzhou, with an association for each country that welcomes newcomers, knows a hairdresser and organises meals. Ask the international office for the contact, or your country’s embassy in Beijing.',
    zh: '有很多：武汉、北京、广州、上海、杭州都有很多非洲学生，各国有学生会帮助新同学。联系方式可以问国际处或者大使馆。',
  },
  lateArrival: {
    page: 'universities',
    fr: 'Écrivez à l’université avant la date d’inscription : avec une bonne raison, elle accorde souvent quelques jours. Sans prévenir, après deux semaines environ, on perd en général la place et la bourse. Pour une grossesse ou une maladie, demandez un report d’un an ; chaque université en décide.',
    en: 'Write to the university before the registration date: with a good reason it often allows a few days. If you don’t tell them, the place and the scholarship are usually lost after about two weeks. For a pregnancy or illness, ask to defer for a year; each university decides.',
    zh: '报到以前写信给学校，有理由常常可以晚几天。不说明，大概两个星期以后会取消名额和奖学金。怀孕或者生病可以申请推迟一年，由学校决定。',
  },
};

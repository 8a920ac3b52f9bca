/** The student’s year: rooms, canteens, marks, money. */
import type { Topics } from '.';

/**
 * A table of ready-made replies about studying at a Chinese university, held as plain data with no
 * logic of its own. Each key stands for one question and leads to a page name and the same reply
 * in French, English and Chinese. The entry holds no question text, yet many replies open with a
 * bare yes or no, so the wording only makes sense under the question its key stands for. Most
 * entries point to the universities page; illness goes to health, and loans and the duty to return
 * go to scholarships. The import is type-only, so it is erased on compiling and loads nothing at
 * run time.
 */
export const terms: Topics = {
  curfew: {
    page: 'universities',
    fr: 'Souvent oui : beaucoup de résidences ferment vers 23 heures. Qui rentre plus tard sonne et signe un registre ; trop souvent, on reçoit un avertissement. Celles des étudiants étrangers sont parfois plus souples. Demandez le règlement avant de choisir une chambre, et prévenez l’accueil si votre train arrive la nuit.',
    en: 'Often yes: many halls lock the door around 11 pm. If you’re later you ring and sign a book; too often, and you get a warning. Halls for international students are sometimes less strict. Ask for the rules before you choose a room, and tell the desk if your train comes in at night.',
    zh: '很多宿舍晚上十一点左右关门。回来晚了要登记，次数太多会被批评。留学生宿舍有时松一点。选房间以前问清楚规定，晚上到要先告诉宿舍。',
  },
  roommate: {
    page: 'universities',
    fr: 'Oui, le plus souvent à deux, parfois à quatre dans les vieux bâtiments. Les chambres seules sont rares et plus chères : demandez-la dès l’admission. Vous ronflez, fumez ou vous levez tôt ? Dites-le dans la demande, et emportez des bouchons d’oreilles. Si cela ne va pas, le service des étudiants étrangers peut vous changer de chambre.',
    en: 'Yes, mostly two to a room, sometimes four in older buildings. Single rooms are few and cost more, so ask for one as soon as you’re admitted. If you snore, smoke or get up early, say so when you apply, and bring earplugs. If it doesn’t work out, the office for international students can move you.',
    zh: '一般两个人一间，老楼有的四个人。单人间少，也贵，录取以后马上申请。打呼噜、早起，申请的时候说明，带上耳塞。合不来可以请留学生办公室换房间。',
  },
  canteen: {
    page: 'universities',
    fr: 'Oui, on y mange bien et pour peu : souvent de 8 à 20 yuans le repas, payé avec la carte d’étudiant ou le téléphone. Les grandes universités ont un restaurant halal (清真). Végétarien, choisissez des plats de tofu, d’œufs et de légumes, et dites 不要肉 (bú yào ròu), « sans viande » ; le bouillon, lui, est rarement végétarien.',
    en: 'Yes, you eat well and for little: often 8 to 20 yuan a meal, paid with the student card or phone. Large universities have a halal canteen (清真). As a vegetarian, choose dishes of tofu, eggs and vegetables, and say 不要肉 (bú yào ròu, “no meat”); the broth is seldom vegetarian.',
    zh: '食堂好吃又便宜，一顿多半8到20元，用学生卡或者手机付。大的学校有清真食堂。吃素可以选豆腐、鸡蛋和蔬菜，说“不要肉”，汤里常常有肉。',
  },
  marks: {
    page: 'universities',
    fr: 'Sur 100, et la moyenne est à 60 : en dessous, on repasse l’examen, en général au début du semestre suivant. 80 est bien, 90 et plus excellent. La note mêle souvent l’examen final, les devoirs et la présence. Pour garder une bourse, visez nettement plus que 60.',
    en: 'Out of 100, and 60 is a pass: below that you take the exam again, mostly at the beginning of the next term. 80 is good, 90 and more excellent. The mark often combines the final exam, coursework and attendance. To keep a scholarship, aim well above 60.',
    zh: '满分100分，60分及格；不及格可以补考，多半在下个学期开始的时候。80分是良好，90分以上是优秀。成绩常常包括考试、作业和出勤。有奖学金的要比60分高得多。',
  },
  payFees: {
    page: 'universities',
    fr: 'En général une fois par an, à l’inscription de septembre. Certaines universités acceptent deux versements, un par semestre : demandez-le par écrit avant de venir. Payez par carte ou par virement sur le compte de l’université, jamais à une personne, et gardez le reçu : on vous le redemande pour le titre de séjour.',
    en: 'As a rule once a year, when you register in September. Some universities accept two payments, one each term: ask in writing before you come. Pay by card or by transfer to the university’s own account, never to a person, and keep the receipt: you need it for the residence permit.',
    zh: '一般九月报到的时候付一年的。有的大学可以分两次，一个学期一次，来以前写信问。刷卡或者转账到大学的账户，不要付给个人，收据留好，办居留许可要用。',
  },
  chronicStudent: {
    page: 'health',
    fr: 'Ne comptez pas dessus : l’assurance habituelle des étudiants paie surtout l’hôpital et les accidents, et exclut en général une maladie qu’on avait déjà. Demandez le contrat à l’université, et cherchez chez vous une assurance qui couvre le diabète, l’asthme ou l’épilepsie. Indiquez la maladie sur le formulaire médical, et apportez ordonnance et réserve de médicaments.',
    en: 'Don’t count on it: the usual student insurance pays mostly for hospital and accidents, and as a rule leaves out an illness you already have. Ask the university for the policy, and look at home for one that covers diabetes, asthma or epilepsy. Put the illness on the medical form, and bring the prescription and a supply.',
    zh: '多半不行：一般的学生保险主要付住院和意外，以前就有的病常常不付。向学校要保险条款，在自己的国家找能保糖尿病、哮喘、癫痫的保险。体检表上写明，带上处方和药。',
  },
  changeMajor: {
    page: 'universities',
    fr: 'C’est possible, le plus souvent après la première année, si la nouvelle faculté vous accepte et que vos notes suivent. Parlez-en au service international avant la fin du semestre. Avec une bourse, demandez d’abord par écrit à qui la paie : pour celle du gouvernement, il faut son accord, et un changement sans lui peut la faire perdre.',
    en: 'It’s possible, mostly after the first year, if the new department takes you and your marks are good enough. Talk to the international office before term ends. With a scholarship, first ask whoever pays it, in writing: the government’s needs their agreement, and changing without it can cost you the money.',
    zh: '可以，多半在第一年以后，新的学院同意，成绩也要够。学期结束以前找国际处。有奖学金的先书面问发奖学金的机构，没有同意就换可能会取消。',
  },
  leaveStudies: {
    page: 'universities',
    fr: 'Prévenez d’abord le service international : un arrêt met fin au titre de séjour, et l’on a peu de temps pour partir ou demander un autre visa. Demandez une pause d’un semestre ou d’un an (休学, xiūxué) : elle garde la place. Faites-vous donner vos notes et une attestation, et demandez si une partie des frais est rendue.',
    en: 'Tell the international office first: if you stop, the residence permit ends, and there’s little time to leave or change your visa. Ask about a break of a term or a year (休学, xiūxué), which keeps your place. Get your transcript and a certificate, and ask whether part of the fees comes back.',
    zh: '先告诉国际处：退学以后居留许可就没有了，要很快离开或者换签证。可以先问休学一个学期或者一年，名额还在。拿好成绩单和证明，问学费能不能退一部分。',
  },
  studyLevel: {
    page: 'universities',
    fr: 'C’est un travail soutenu, surtout la première année : beaucoup d’heures, des devoirs chaque semaine, et des notions de maths souvent plus avancées qu’ailleurs. Les professeurs aident volontiers, mais il faut demander. Formez un groupe avec des étudiants chinois, gardez une heure de langue par jour, et ne laissez pas une matière s’effondrer avant d’en parler.',
    en: 'It’s steady work, above all in the first year: many hours, homework every week, and maths that is often ahead of other countries. Teachers gladly help, but you have to ask. Form a group with Chinese students, keep an hour a day for the language, and speak up before a subject gets out of hand.',
    zh: '要一直努力，第一年最累：课多，每周有作业，数学常常比别的国家学得深。老师愿意帮忙，但是要自己去问。跟中国同学一起学习，每天学一个小时中文，有问题早点儿说。',
  },
  militaryTraining: {
    page: 'universities',
    fr: 'Non. En septembre, les nouveaux étudiants chinois font une ou deux semaines d’exercices (军训, jūnxùn), mais les étrangers en sont dispensés ; certains y participent par curiosité. Pendant ce temps, vous faites l’inscription, l’examen médical, la banque et le titre de séjour.',
    en: 'No. In September new Chinese students drill for a week or two (军训, jūnxùn), but those from abroad are excused; some join in out of curiosity. Meanwhile you register and see to the medical check, the bank and the residence permit.',
    zh: '不用。九月中国新生军训一两个星期，留学生不用参加，有兴趣可以问一问。这时候你可以报到、体检、办银行卡和居留许可。',
  },
  visitCampus: {
    page: 'universities',
    fr: 'Oui, mais l’entrée est souvent contrôlée : les visiteurs s’inscrivent à la porte avec leur passeport, ou réservent en ligne dans les plus connues, comme Pékin et Tsinghua. Un étudiant peut faire entrer sa famille. Elle ne dort pas dans la résidence : beaucoup d’universités ont un hôtel sur le campus, à réserver tôt pour la rentrée.',
    en: 'Yes, but the gates are often controlled: visitors register there with their passport, or book online at the famous ones, such as Peking and Tsinghua. A student can bring in family. They can’t sleep in the hall, but many universities have a hotel on campus; book early for the start of term.',
    zh: '可以，不过校门常常要登记护照，北大、清华要网上预约。学生可以带家人进去。家人不能住宿舍，很多大学有招待所，开学的时候要早订。',
  },
  courseFees: {
    page: 'universities',
    fr: 'Pour un semestre de langue, comptez en gros 7 000 à 13 000 yuans (2025), selon la ville et l’université ; Pékin et Shanghai sont en haut. S’ajoutent les frais de dossier, l’assurance, les livres et la chambre. Les tarifs exacts sont sur le site de l’université ; une bourse de langue peut tout payer.',
    en: 'For a term of language, allow roughly 7,000 to 13,000 yuan (2025), depending on the city and university; Beijing and Shanghai are at the top. Add the application fee, insurance, books and a room. The exact fees are on the university’s site; a language scholarship can pay for everything.',
    zh: '一个学期的语言班大概7000到13000元（2025年），看城市和学校，北京、上海最贵。还有报名费、保险、书和宿舍。准确的价格看学校网站，语言生奖学金可以全付。',
  },
  studentLoan: {
    page: 'scholarships',
    fr: 'Pas en Chine : les banques n’y prêtent pas aux étudiants étrangers. Voyez chez vous s’il existe un prêt d’État ou une aide du ministère pour des études à l’étranger, et si elle accepte une université chinoise. Une bourse complète évite la dette ; à défaut, une bourse partielle et une ville peu chère.',
    en: 'Not in China: banks there don’t lend to students from abroad. See whether your own country has a state loan or grant for studying abroad, and whether it accepts a Chinese university. A full scholarship avoids debt; failing that, a partial one and a cheap city.',
    zh: '在中国不行，银行不借钱给留学生。看看自己的国家有没有留学贷款或者补助，承认不承认中国的大学。最好申请全额奖学金，不然就申请部分奖学金，选便宜的城市。',
  },
  contactOffice: {
    page: 'universities',
    fr: 'Écrivez au service des étudiants étrangers (国际教育学院 ou 留学生办公室), à l’adresse en .edu.cn de son site, en anglais simple, avec votre nom, numéro de dossier et une seule question. Sans réponse après une semaine, relancez, puis téléphonez de 9 à 11 h 30 ou de 14 à 17 h, heure de Pékin. Pendant les vacances d’été et d’hiver, il répond lentement.',
    en: 'Write to the office for international students (国际教育学院 or 留学生办公室), at the .edu.cn address on its site, in simple English, with your name, application number and a single question. If there’s no answer after a week, write again, then ring between 9 and 11.30 or 2 and 5, Beijing time. In the summer and winter holidays it answers slowly.',
    zh: '给国际教育学院或者留学生办公室写邮件，用学校网站上 .edu.cn 的地址，写姓名、申请号和一个问题。一个星期没回就再写，或者在北京时间9点到11点半、14点到17点打电话。放假的时候回得慢。',
  },
  studentSafe: {
    page: 'universities',
    fr: 'Oui, les campus sont parmi les lieux les plus sûrs : clôture, gardiens aux portes, caméras, accueil dans chaque résidence. Les filles logent à part. Convenez d’un appel à heure fixe sur WeChat, gardez le numéro du service international, et expliquez-lui les arnaques au téléphone, qui visent les étudiants : jamais de virement à un « policier ».',
    en: 'Yes, campuses are among the safest places: fences, guards at the gates, cameras, a desk in each hall. Women live separately. Agree on a fixed time for a WeChat call, keep the international office’s number, and warn her about phone scams that target students: never transfer money to a “police officer”.',
    zh: '校园是很安全的地方：有围墙、保安、摄像头，每栋宿舍有人值班，女生住在一起。约好时间用微信通话，存好国际处的电话。告诉孩子小心电话骗子，不要给“警察”转钱。',
  },
  whyChina: {
    page: 'universities',
    fr: 'Pour : des frais bas, beaucoup de bourses complètes, de très bonnes universités techniques, et une langue qui ouvre des portes. Contre : la barrière de la langue au quotidien, peu de travail à côté des études, et un emploi sur place difficile à trouver ensuite. Vérifiez que le diplôme est reconnu chez vous, et parlez à un ancien étudiant de votre pays.',
    en: 'For: low fees, many full scholarships, very good technical universities, and a language that opens doors. Against: the language barrier in daily life, little chance to work beside your studies, and few jobs there afterwards. Check that the degree is recognised at home, and talk to a former student from your country.',
    zh: '好处：学费低，全额奖学金多，理工科大学好，中文有用。不好的地方：生活里有语言问题，上学时很难打工，毕业以后留下工作不容易。先看学位在你的国家承认不承认，再问问去过的同学。',
  },
  chineseForLife: {
    page: 'universities',
    fr: 'On peut arriver sans un mot, mais un peu de chinois change tout : se présenter, compter, commander, demander son chemin, soit à peu près le HSK 1, deux ou trois mois à une demi-heure par jour. Les cours et les professeurs sont en anglais, pas la cantine, la banque ni le médecin. L’université donne en général un cours de langue en plus.',
    en: 'You can arrive without a word, but a little Chinese changes everything: introducing yourself, counting, ordering, asking the way, roughly HSK 1, two or three months at half an hour a day. Classes and teachers are in English; the canteen, the bank and the doctor aren’t. Universities mostly offer a language class besides.',
    zh: '一句不会也能来，不过会一点儿方便得多：介绍自己、数字、点菜、问路，大概是HSK 1级，每天半个小时，两三个月就行。上课用英语，食堂、银行、医院不用。大学一般还有中文课。',
  },
  mustReturn: {
    page: 'scholarships',
    fr: 'En général non : la bourse chinoise ne vous oblige pas à rentrer ni à travailler pour la Chine. Mais le titre de séjour finit avec les études, et votre propre pays peut exiger le retour si c’est lui qui vous a proposé ou qui paie une partie. Relisez ce que vous avez signé chez vous.',
    en: 'Mostly no: the Chinese scholarship doesn’t oblige you to go home or to work for China. But the residence permit ends with your studies, and your own country may want you back if it put you forward or pays a part. Read again what you signed at home.',
    zh: '一般没有：中国的奖学金不要求你回国，也不要求你为中国工作。不过毕业以后居留许可就到期；如果是本国推荐或者付了一部分，可能要求你回去，看看签过的文件。',
  },
  localClasses: {
    page: 'universities',
    fr: 'Oui : cours du soir et du samedi dans les universités et les écoles de langue privées, groupes de quartier, échanges linguistiques. Demandez un cours d’essai et combien vous êtes par classe. Un titre de séjour pour le travail ou la famille suffit. Entre deux cours, les leçons de cette application et un professeur en vidéo gardent le rythme.',
    en: 'Yes: evening and Saturday classes at universities and private language schools, neighbourhood groups, language exchanges. Ask for a trial lesson and how many are in a class. A residence permit for work or family is enough. Between classes, the lessons of this app and a teacher by video keep you going.',
    zh: '有：大学和语言学校有晚上、星期六的班，也有社区小组和语言交换。先试听，问一个班几个人。有工作或者家属居留许可就可以报名。平时可以用这个应用的课，或者跟老师视频。',
  },
  flightForTerm: {
    page: 'universities',
    fr: 'Quand vous avez le visa, ou un billet modifiable avant : l’admission seule ne suffit pas. Visez deux ou trois jours avant la date d’inscription. En août, les prix montent ; demandez un tarif étudiant avec deux valises. Un aller simple est en général accepté avec un visa X1 ; demandez-le à la compagnie.',
    en: 'Once you have the visa, or earlier with a ticket you can change: the admission alone isn’t enough. Aim for two or three days before registration. Prices rise in August; ask for a student fare with two suitcases. A one-way ticket is mostly fine with an X1 visa; check with the airline.',
    zh: '拿到签证再买，或者先买可以改的票。最好在报到前两三天到。八月票贵，可以问学生票，能带两个箱子。X1签证一般可以买单程票，问一下航空公司。',
  },
  visaTiming: {
    page: 'universities',
    fr: 'Dès que vous avez la lettre d’admission et le formulaire JW201 ou JW202, en général en juillet : comptez deux à quatre semaines, plus en août, quand tout le monde dépose. Il faut aussi le passeport, des photos, l’examen médical et parfois un rendez-vous. Entrez en Chine dans la période écrite sur le visa.',
    en: 'As soon as you have the admission letter and the form JW201 or JW202, mostly in July: allow two to four weeks, more in August, when everybody applies. You also need the passport, photos, the medical form and sometimes an appointment. Enter China within the time written on the visa.',
    zh: '收到录取通知书和JW201或JW202表就可以申请，多半在七月，要两到四个星期，八月人多。还要护照、照片、体检表，有时要预约。在签证上写的时间内入境。',
  },
};

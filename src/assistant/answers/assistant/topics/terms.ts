/** The student’s year: rooms, canteens, marks, money. */
import type { Topics } from '.';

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
};

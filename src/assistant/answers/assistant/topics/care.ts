/** Staying well, and being looked after. */
import type { Topics } from '.';

/**
 * Answers health questions for people travelling or living in China, from registering at a
 * hospital to emergencies, in French, English and Chinese. It is constant data in the same shape
 * as the campus answers, but every entry has `health` as its `page` and each reply is one
 * paragraph without line breaks. French and English quote Chinese words to show or say, some with
 * pinyin, which the Chinese text leaves out; keep the characters identical when editing. The
 * Chinese is often shorter, so it isn’t a line-by-line translation. Warning signs and the number
 * 120 are written out in each reply that needs them, so a change must be made in all three
 * languages.
 */
export const care: Topics = {
  hospitalSteps: {
    page: 'health',
    fr: 'Oui, dans un hôpital public on paie à chaque étape : d’abord l’inscription (挂号, guàhào), avec le passeport, quelques dizaines de yuans ; puis on voit le médecin ; puis on paie les examens et les médicaments avant de les recevoir. Aux urgences, les cas graves sont soignés d’abord. Payez par téléphone ou en espèces, et gardez chaque reçu pour l’assurance.',
    en: 'Yes, at a public hospital you pay at each step: first to register (挂号, guàhào), with your passport, a few dozen yuan; then you see the doctor; then you pay for tests and medicine before you get them. In the emergency department, the gravely ill are treated first. Pay by phone or in cash, and keep every receipt for your insurance.',
    zh: '公立医院每一步都要先付钱：先用护照挂号，几十元；再看医生；检查和药也是先付钱。急诊先救重病人。可以用手机或者现金付，单子留好，保险要用。',
  },
  doctorOrPharmacy: {
    page: 'health',
    fr: 'Pour un mal léger et récent, la pharmacie suffit. Allez à l’hôpital si la douleur dure plus d’un jour ou augmente, s’il y a de la fièvre, du sang, des vomissements, ou si la personne est enceinte, très jeune ou âgée. Un mal de ventre très fort, un ventre dur : les urgences tout de suite, ou le 120. À dire : 我肚子疼 (wǒ dùzi téng).',
    en: 'For something slight and recent, the pharmacy will do. Go to hospital if the pain lasts more than a day or gets worse, if there’s fever, blood or vomiting, or if the person is pregnant, very young or old. A very bad stomach ache or a hard belly: the emergency department at once, or 120. To say: 我肚子疼 (wǒ dùzi téng, “my stomach hurts”).',
    zh: '刚开始、不严重，可以先去药店。疼一天以上、越来越疼、发烧、出血、呕吐，或者是孕妇、小孩、老人，要去医院。肚子疼得很厉害马上去急诊，或者打120。',
  },
  pacemaker: {
    page: 'health',
    fr: 'En général oui : passez le portique d’un pas normal, sans vous arrêter ni vous appuyer dessus. Mieux : montrez votre carte de porteur et demandez une fouille à la main, sans détecteur tenu au-dessus de l’appareil. À montrer : 我有心脏起搏器 (wǒ yǒu xīnzàng qǐbóqì), « j’ai un pacemaker ». Votre cardiologue sait si votre modèle demande plus de prudence.',
    en: 'Generally yes: walk through the gate at a normal pace, without stopping or leaning on it. Better: show your device card and ask for a search by hand, with no detector held over the device. To show: 我有心脏起搏器 (wǒ yǒu xīnzàng qǐbóqì, “I have a pacemaker”). Your cardiologist knows whether your model needs more care.',
    zh: '一般没问题：正常走过安检门，不要停，不要靠。最好给工作人员看卡，请他们用手检查，不要把检测器放在起搏器上面。可以说：我有心脏起搏器。不放心先问医生。',
  },
  lowMood: {
    page: 'health',
    fr: 'Oui, surtout dans les grandes villes : les services internationaux des hôpitaux (国际医疗部) et des cabinets privés ont des psychologues anglophones. L’école internationale a souvent un conseiller, et un thérapeute de votre pays peut suivre en vidéo. Écoutez sans juger, gardez des repas et un sommeil réguliers. S’il parle de mourir ou de se blesser, ne le laissez pas seul et appelez le 120.',
    en: 'Yes, above all in large cities: hospitals’ international departments (国际医疗部) and private practices have English-speaking psychologists. An international school often has a counsellor, and a therapist at home can help by video. Listen without judging, and keep meals and sleep regular. If he speaks of dying or hurting himself, don’t leave him alone, and call 120.',
    zh: '有，大城市多一些：医院的国际医疗部和私人诊所有说英语的心理医生，国际学校常常有心理老师，也可以跟本国的医生视频。多听他说，按时吃饭睡觉。如果他说想死或者想伤害自己，不要让他一个人，打120。',
  },
  malaria: {
    page: 'health',
    fr: 'Pas en Chine : l’OMS la déclare sans paludisme depuis 2021, aucun traitement préventif n’est donc nécessaire. Mais si vous arrivez d’Afrique et avez de la fièvre dans les semaines qui suivent, allez à l’hôpital le jour même et dites-le, car les médecins n’y pensent pas toujours : 我从非洲来，可能是疟疾 (wǒ cóng Fēizhōu lái, kěnéng shì nüèji).',
    en: 'Not in China: the WHO has declared it free of malaria since 2021, so you need no tablets. But if you come from Africa and have a fever in the weeks after, go to hospital the same day and say so, as doctors don’t always think of it: 我从非洲来，可能是疟疾 (wǒ cóng Fēizhōu lái, kěnéng shì nüèji, “I’ve come from Africa, it may be malaria”).',
    zh: '中国没有，世界卫生组织2021年宣布中国没有疟疾，不用吃预防药。但是从非洲来的人，几个星期内发烧，当天就要去医院，告诉医生：我从非洲来，可能是疟疾。',
  },
  hivEntry: {
    page: 'health',
    fr: 'Pour un voyage, personne ne pose la question, et aucun test n’est demandé depuis 2010. Pour plus de six mois, l’examen médical comprend un test du VIH, et un résultat positif peut faire refuser le titre de séjour : renseignez-vous avant de vous engager, auprès de l’université ou de l’employeur, sans donner votre nom. Emportez votre traitement pour tout le séjour, avec l’ordonnance.',
    en: 'For a trip nobody asks, and there has been no test since 2010. For more than six months the medical check includes an HIV test, and a positive result can mean that the residence permit is refused: ask the university or employer before you commit, without giving your name. Bring your treatment for the whole stay, with the prescription.',
    zh: '短期旅行不问，从2010年起不用检测。住半年以上，体检包括艾滋病检测，结果阳性可能不给居留许可，所以先不说名字问清楚学校或者公司。药带够，带上处方。',
  },
  bloodGroup: {
    page: 'health',
    fr: 'Les groupes rhésus négatif sont très rares en Chine, environ une personne sur trois cents. Portez sur vous une carte avec votre groupe et vos allergies. En cas de maladie du sang, comme la drépanocytose, apportez votre dossier en anglais, repérez un grand hôpital avec un service d’hématologie (血液科), et demandez à votre médecin avant de partir ; douleurs fortes ou fièvre : 120.',
    en: 'Rhesus negative blood is very rare in China, about one person in three hundred. Carry a card with your blood group and allergies. With a blood disorder such as sickle cell disease, bring your records in English, find a large hospital with a haematology department (血液科), and ask your doctor before you leave; bad pain or fever: 120.',
    zh: '中国人里Rh阴性血很少，大概三百个人里有一个。身上带一张卡，写明血型和过敏。有镰刀型贫血等血液病，带上英文病历，先找好有血液科的大医院，出发以前问医生。很疼或者发烧打120。',
  },
  olderTraveller: {
    page: 'health',
    fr: 'Une assurance voyage prise chez elle, avant le départ, qui accepte son âge : beaucoup s’arrêtent à 75 ou 80 ans, alors demandez par écrit. Déclarez toutes ses maladies, sinon rien n’est payé. Elle doit couvrir l’hôpital, le rapatriement et un accompagnant. En Chine, les visiteurs n’ont pas droit à l’assurance publique.',
    en: 'Travel insurance taken out at home, before she leaves, that accepts her age: many stop at 75 or 80, so ask in writing. Declare every illness, or nothing will be paid. It should cover hospital, the flight home and somebody to go with her. Visitors can’t join China’s public insurance.',
    zh: '出发以前在本国买旅行保险，问清楚收不收她的年纪，很多只到75或者80岁。有什么病都要写，不然不赔。要包括住院和送回国。来玩的人不能参加中国的医保。',
  },
  whichDepartment: {
    page: 'health',
    fr: 'À l’inscription, on choisit un service : 内科 (nèikē) pour la fièvre, le ventre, le cœur ; 外科 (wàikē) pour une blessure ; 骨科 pour les os ; 皮肤科 pour la peau ; 耳鼻喉科 pour l’oreille, le nez, la gorge ; 眼科 pour les yeux ; 妇科 pour les femmes ; 儿科 pour les enfants. Dans le doute, demandez à l’accueil (导诊台), ou allez aux urgences (急诊).',
    en: 'When you register you choose a department: 内科 (nèikē) for fever, stomach, heart; 外科 (wàikē) for a wound; 骨科 for bones; 皮肤科 for skin; 耳鼻喉科 for ear, nose and throat; 眼科 for eyes; 妇科 for women; 儿科 for children. If you’re not sure, ask at the desk (导诊台), or go to the emergency department (急诊).',
    zh: '挂号的时候要选科：发烧、肚子疼去内科；受伤去外科；骨头去骨科；皮肤去皮肤科；耳朵、鼻子、嗓子去耳鼻喉科；眼睛去眼科；女性去妇科；孩子去儿科。不知道就问导诊台，急的去急诊。',
  },
  childIll: {
    page: 'health',
    fr: 'Allez à l’hôpital pour enfants (儿童医院) ou au service 儿科, aujourd’hui même pour une fièvre avec des boutons, et quel que soit le signe avant trois mois. Appelez le 120 s’il respire mal, convulse, est très mou ou difficile à réveiller, ou si les taches ne pâlissent pas sous un verre. À dire : 孩子发烧了 (háizi fāshāo le). L’hôtel peut appeler un taxi.',
    en: 'Go to a children’s hospital (儿童医院) or the department 儿科, today if there’s a fever with a rash, and with any fever under three months. Call 120 if the child has trouble breathing, has a fit, is very limp or hard to wake, or has spots that don’t fade under a glass. To say: 孩子发烧了 (háizi fāshāo le, “my child has a fever”). The hotel can call a taxi.',
    zh: '去儿童医院或者儿科。发烧又有疹子，今天就去；三个月以下的宝宝发烧，马上去。呼吸困难、抽搐、叫不醒，或者疹子用玻璃杯压不退色，打120。',
  },
  firstAidKit: {
    page: 'health',
    fr: 'À montrer à la pharmacie : 创可贴, des pansements ; 碘伏, un désinfectant ; 体温计, un thermomètre ; 晕车药, contre le mal des transports ; 过敏药, contre l’allergie ; 头虱药, contre les poux ; 烫伤膏, pour une petite brûlure. Dites l’âge, et si vous êtes enceinte. Une plaie profonde ou sale, une grande brûlure : l’hôpital le jour même.',
    en: 'To show at the pharmacy: 创可贴, plasters; 碘伏, disinfectant; 体温计, a thermometer; 晕车药, for travel sickness; 过敏药, for an allergy; 头虱药, for head lice; 烫伤膏, for a small burn. Say how old the person is, and whether you’re pregnant. With a deep or dirty wound or a large burn, go to hospital the same day.',
    zh: '在药店可以说：创可贴、碘伏、体温计、晕车药、过敏药、头虱药、烫伤膏。告诉他们年龄，怀孕也要说。伤口深、很脏或者烫伤面积大，当天去医院。',
  },
  travelIll: {
    page: 'health',
    fr: 'Souvent oui, avec l’accord du médecin : demandez-lui combien de temps attendre après un infarctus, un AVC ou une opération, et une lettre en anglais avec le diagnostic et les traitements. Dites tout à l’assurance. Prévoyez un voyage lent, en plaine, près de grandes villes, et des médicaments en double. Douleur dans la poitrine ou souffle court : 120.',
    en: 'Often yes, if the doctor agrees: ask how long to wait after a heart attack, stroke or operation, and for a letter in English with the diagnosis and treatment. Tell the insurance everything. Plan a slow trip, on low ground, near large cities, and carry double the medicine. Pain in the chest or short of breath: 120.',
    zh: '医生同意的话，常常可以：问医生心脏病、中风或者手术以后要等多久，请他写英文证明。病情都要告诉保险公司。行程慢一点，别去高原，离大城市近，药带两份。胸口疼或者呼吸困难打120。',
  },
  hospitalStay: {
    page: 'health',
    fr: 'L’hôpital soigne, mais la famille s’occupe du reste : repas, toilette, linge. Sans proche, on engage une aide, 护工 (hùgōng), à la journée. Il faut un acompte, puis payer au fur et à mesure. Avant une opération qui peut attendre, appelez votre assurance et demandez un deuxième avis ; elle dit s’il vaut mieux rentrer.',
    en: 'The hospital treats you, but the family sees to the rest: meals, washing, clothes. Without relatives there, people hire a carer, 护工 (hùgōng), by the day. You pay a deposit, then as you go. Before an operation that can wait, call your insurance and ask for a second opinion; they’ll say whether it’s better to fly home.',
    zh: '医院负责治疗，吃饭、洗澡、拿东西多半是家人帮忙；没有家人可以请护工，按天付钱。先付押金。可以等的手术，先打电话给保险公司，再问一个医生。',
  },
  treatmentTrip: {
    page: 'health',
    fr: 'Écrivez au service international (国际医疗部) d’un grand hôpital public de Pékin, Shanghai ou Canton, avec le dossier en anglais et les images : il répond s’il peut traiter, combien de temps et à quel prix. Sa lettre sert à demander le visa S2. Parlez-en à votre médecin, payez seulement l’hôpital, et méfiez-vous de qui promet une guérison.',
    en: 'Write to the international department (国际医疗部) of a large public hospital in Beijing, Shanghai or Guangzhou, with your records in English and the scans: it’ll say whether it can treat you, how long it takes and what it costs. Its letter is for the S2 visa. Talk it over with your own doctor, pay only the hospital, and beware of anybody who promises a cure.',
    zh: '给北京、上海、广州大医院的国际医疗部写信，附上英文病历和片子，问能不能治、要多久、多少钱。有了医院的信可以申请S2签证。先跟自己的医生商量，钱只付给医院，不要相信保证治好的人。',
  },
  heatstroke: {
    page: 'health',
    fr: 'De juin à septembre, il fait souvent 35 °C et très humide : buvez avant d’avoir soif, visitez tôt, reposez-vous de midi à 16 heures. Mal de tête, nausée, faiblesse : à l’ombre, à boire, de l’eau fraîche sur la peau. Si la personne devient confuse, ne transpire plus ou s’évanouit, appelez le 120 et refroidissez-la sans attendre.',
    en: 'From June to September it’s often 35 °C and very humid: drink before you’re thirsty, go out early, rest from noon to four. Headache, nausea, weakness: into the shade, drink, cool water on the skin. If somebody gets confused, stops sweating or faints, call 120 and cool them at once.',
    zh: '六月到九月常常35度，很潮湿：多喝水，早点儿出门，中午休息。头疼、恶心、没力气，就去阴凉的地方喝水、用凉水擦身体。如果人糊涂、不出汗或者晕倒，打120，马上降温。',
  },
  swallowed: {
    page: 'health',
    fr: 'Allez aux urgences tout de suite, même s’il va bien, avec l’emballage ou un objet pareil. Une pile bouton ou un aimant : chaque minute compte, appelez le 120. S’il étouffe, penchez-le en avant et donnez cinq tapes fermes entre les omoplates, pendant que quelqu’un appelle. Ne le faites pas vomir et ne lui donnez rien à manger.',
    en: 'Go to the emergency department at once, even if the child seems fine, with the packaging or a similar object. With a button battery or a magnet every minute counts: call 120. If the child is choking, lean them forward and give five firm blows between the shoulder blades while somebody calls. Don’t make them vomit, and give nothing to eat.',
    zh: '马上去急诊，孩子看起来没事也要去，带上包装或者一样的东西。纽扣电池或者磁铁很危险，打120。如果喘不过气，让孩子向前弯，在背上用力拍五下，请别人打电话。不要让孩子吐，也不要给吃的。',
  },
  checkUp: {
    page: 'health',
    fr: 'Oui : les grands hôpitaux ont un centre de bilan, 体检中心 (tǐjiǎn zhōngxīn), où l’on vient à jeun, avec le passeport, sans ordonnance ; le bilan simple coûte quelques centaines de yuans, avec prise de sang, et le résultat vient en quelques jours. Pour un symptôme précis, voyez plutôt un médecin, qui choisit les examens.',
    en: 'Yes: large hospitals have a check-up centre, 体检中心 (tǐjiǎn zhōngxīn), where you come without breakfast, with your passport and no referral; a simple check-up with a blood test costs a few hundred yuan, and results come within days. For a particular symptom rather see a doctor, who chooses the tests.',
    zh: '大医院有体检中心，带护照，早上不吃东西去，不用医生的单子。简单体检几百元，几天有结果。有不舒服就先看医生，让医生决定查什么。',
  },
  physio: {
    page: 'health',
    fr: 'Demandez le service de rééducation d’un hôpital, 康复科 (kāngfù kē), ou le service d’orthopédie, 骨科, qui vous y envoie. Dans les grandes villes, des cabinets privés ont des kinésithérapeutes anglophones. Une séance à l’hôpital coûte en général une à quelques centaines de yuans. Après une chute, ou si la jambe est faible ou insensible, voyez d’abord un médecin.',
    en: 'Ask for a hospital’s rehabilitation department, 康复科 (kāngfù kē), or for orthopaedics, 骨科, which refers you. In large cities, private practices have English-speaking physiotherapists. A session at a hospital mostly costs one to a few hundred yuan. After a fall, or with a weak or numb leg, see a doctor first.',
    zh: '去医院的康复科，或者先看骨科。大城市的私人诊所有说英语的康复师。医院一次一般一两百到几百元。摔倒以后，或者腿没力气、没感觉，先看医生。',
  },
  memoryTravel: {
    page: 'health',
    fr: 'C’est possible si le médecin est d’accord et que quelqu’un reste toujours à ses côtés. Un seul hôtel calme, de courtes sorties, les mêmes heures de repas. Mettez-lui un bracelet ou une carte en chinois avec son nom, l’hôtel et votre numéro, et prenez une photo d’elle chaque matin. Si elle se perd : 110 aussitôt.',
    en: 'It’s possible if the doctor agrees and somebody always stays with her. One quiet hotel, short outings, meals at the same times. Give her a bracelet or card in Chinese with her name, the hotel and your number, and take a photo of her each morning. If she gets lost: 110 at once.',
    zh: '医生同意、一直有人陪就可以。住一个安静的酒店，出门时间短一点，按时吃饭。给她带一张中文卡，写名字、酒店和你的电话，每天早上拍一张照片。走丢了马上打110。',
  },
};

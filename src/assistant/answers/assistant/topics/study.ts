/** Studying in China. */
import { cityFigures } from '@/discover/content/city-figures';
import scholarshipTexts from '@/discover/texts/scholarships.json' with { type: 'json' };
import { type Language, localeOfLanguage, pick } from '@/lib/locale';
import { cost } from '../cities';
import type { Topics } from '.';

/** The texts of each scholarship follow one another, as `entriesOf` in Discover China reads them. */
const { sch, ...named } = scholarshipTexts.discover;
/**
 * Length of one scholarship's block in the flat array sch, so that entry k of scholarship i sits
 * at i * 14 + k. The list below reads offsets 2 (what it pays) and 4 (when to apply): for i = 0
 * that's sch[2] and sch[4], for i = 1 sch[16] and sch[18], for i = 3 sch[44] and sch[46]. A text
 * added to or removed from one block in the JSON shifts all later blocks, and this number then has
 * to change together with every block. The answers about the first scholarship use sch[2] and
 * sch[6] directly, without this stride.
 */
const perScholarship = 14;
/**
 * The position in this array is the scholarship's number: list multiplies it by perScholarship to
 * find the texts, so the titles must stand in the same order as the blocks in sch. If two were
 * swapped here, each name would appear with the other's payment and dates, and nothing would fail.
 * A fifth scholarship needs its title here as well as a block of its own from sch[56] on. The
 * titles come from named, which holds whatever is left of the JSON object once sch has been taken
 * out.
 */
const names = [named['sch.title0'], named['sch.title1'], named['sch.title2'], named['sch.title3']];

/**
 * Fits a text written as a sentence of its own into one that continues after a colon: “Tuition and
 * a room” becomes “tuition and a room”. Only the first character changes, so later names and
 * abbreviations keep their capitals, but a text that opens with an abbreviation would lose its
 * first one, as “HSK” would give “hSK”. The text must not be empty: text[0] would be undefined and
 * the call would throw while the module loads, since the answers below are built then. Chinese
 * texts have no capitals, so the zh branches skip this step.
 */
const lower = (text: string) => text[0]!.toLowerCase() + text.slice(1);

/** What each scholarship pays, and when one applies. */
const list = (language: Language): string =>
  names
    .map((name, i) => [name, sch[i * perScholarship + 2]!, sch[i * perScholarship + 4]!])
    .map((texts) => texts.map((text) => pick(text, localeOfLanguage(language))))
    .map(([name, pays, when]) =>
      language === 'zh'
        ? `· ${name}：${pays}。${when}。`
        : `· ${name}${language === 'fr' ? ' ' : ''}: ${lower(pays!)}. ${when}.`,
    )
    .join('\n');

/**
 * Answers that contain ${…} are built once, when the module loads, so lower, list and the arrays
 * must be defined above this object. Note the two kinds of key: list and cost take a language such
 * as 'zh', while pick takes a locale, 'zh-CN'. In scholarshipCovers a full stop is added after
 * sch[2] but none after sch[6], which has to bring its own. Other figures are typed by hand and
 * recur: the age limits 25, 35 and 40 in scholarshipAge and scholarshipHow, 35 again in masterHow,
 * and 40,000 to 75,000 yuan in study and tuition. Change them together, in all three languages.
 */
export const study: Topics = {
  study: {
    page: 'universities',
    fr: 'Dans l’ordre, un an avant la rentrée de septembre :\n1. Choisissez la matière et la langue des cours : en anglais, on ne demande pas de chinois ; en chinois, le HSK 4 ou une année de langue d’abord. Le portail officiel campuschina.org a la liste.\n2. Préparez diplômes, relevés de notes, projet d’études et lettres de recommandation.\n3. Postulez à trois à cinq universités, de novembre au printemps, et pour une bourse avant fin mars.\n4. Avec la lettre d’admission et le formulaire JW, demandez le visa d’études.\nSans bourse, comptez en tout 40 000 à 75 000 yuans par an (2025).',
    en: 'In this order, a year before term begins in September:\n1. Choose the subject and the language of the courses: those in English ask for no Chinese; those in Chinese for HSK 4 or a year of language first. The official portal campuschina.org has the list.\n2. Get your degrees, transcripts, study plan and letters of recommendation ready.\n3. Apply to three to five universities, between November and spring, and for a scholarship before the end of March.\n4. With the admission letter and the JW form, apply for the student visa.\nWithout a scholarship, allow 40,000 to 75,000 yuan a year in all (2025).',
    zh: '九月开学，提前一年准备：\n1. 选专业和上课的语言：英文授课不要中文成绩，中文授课要HSK 4级，或者先学一年中文。官方网站 campuschina.org 上有名单。\n2. 准备毕业证、成绩单、学习计划和推荐信。\n3. 十一月到春天向三到五所大学申请，奖学金三月底以前申请。\n4. 拿到录取通知书和JW表，再办学生签证。\n没有奖学金的话，一年一共大概四万到七万五千元（2025年）。',
  },
  scholarships: {
    page: 'scholarships',
    fr: `${list('fr')}\nPour l’obtenir : choisissez un cursus et une université sur campuschina.org, préparez dès l’automne diplômes, relevés, projet d’études et lettres, puis déposez le dossier à l’ambassade de Chine ou à l’université, dès janvier pour la première. Postulez à plusieurs, et ne payez aucun intermédiaire.`,
    en: `${list('en')}\nTo get one: choose a course and a university on campuschina.org, prepare degrees, transcripts, study plan and letters in autumn, then apply through the Chinese embassy or the university, from January on for the first one. Apply for several, and pay no middleman.`,
    zh: `${list('zh')}\n申请方法：在 campuschina.org 上选专业和大学，秋天准备毕业证、成绩单、学习计划和推荐信，再交给中国大使馆或者大学，政府奖学金一月开始。多申请几个，不要给中介钱。`,
  },
  scholarshipCovers: {
    page: 'scholarships',
    fr: `La bourse du gouvernement chinois : ${lower(pick(sch[2]!, 'fr'))}. ${pick(sch[6]!, 'fr')} Les bourses des villes et des provinces paient les études ; les complètes ajoutent la chambre.`,
    en: `The Chinese government scholarship: ${lower(pick(sch[2]!, 'en'))}. ${pick(sch[6]!, 'en')} Scholarships of cities and provinces pay for tuition; full ones add a room.`,
    zh: `中国政府奖学金：${pick(sch[2]!, 'zh-CN')}。${pick(sch[6]!, 'zh-CN')}地方政府的奖学金付学费，全额的还付宿舍。`,
  },
  scholarshipWhen: {
    page: 'scholarships',
    fr: 'Bourse du gouvernement chinois : de janvier à fin mars, pour la rentrée de septembre. Villes et provinces : souvent d’avril à juin, certaines universités ferment dès avril. Les réponses arrivent en été. Les dates changent chaque année et selon le pays : demandez à l’ambassade de Chine, ou voyez campuschina.org.',
    en: 'Chinese government scholarship: from January to the end of March, for a start in September. Cities and provinces: often April to June, though some universities close in April. Answers come in summer. Dates change every year and with the country: ask the Chinese embassy, or see campuschina.org.',
    zh: '中国政府奖学金：一月到三月底申请，九月开学。省市的奖学金：多半四月到六月，有的大学四月就截止。夏天出结果。每年、每个国家不一样，请问中国大使馆，或者看 campuschina.org。',
  },
  scholarshipAge: {
    page: 'scholarships',
    fr: 'Pour la bourse du gouvernement chinois : moins de 25 ans pour une licence, moins de 35 pour un master, moins de 40 pour un doctorat. À 36 ans, par exemple, il reste le doctorat.\nSans bourse, chaque université fixe sa limite : en général vers 30 ans pour une licence, plus haut ensuite, et souvent 60 ans pour les cours de langue ; au-delà, demandez par écrit.\nPlus âgé, regardez aussi les bourses des provinces et des universités, parfois plus souples, et les formations que la Chine offre aux professionnels, souvent jusqu’à 45 ans ou plus.',
    en: 'For the Chinese government scholarship: under 25 for a bachelor’s degree, under 35 for a master’s, under 40 for a doctorate. At 36, for example, the doctorate is what’s left.\nWithout a scholarship each university sets its own limit: usually around 30 for a bachelor’s, higher after that, and often 60 for language courses; beyond that, ask in writing.\nIf you’re older, look at scholarships of provinces and universities, too, which are sometimes less strict, and at the training that China offers to professionals, often up to 45 or more.',
    zh: '中国政府奖学金：读本科不到25岁，读硕士不到35岁，读博士不到40岁。比如36岁就只能申请博士。\n自费的话，每所大学自己决定：本科一般30岁左右，硕士和博士放宽一点，学语言常常到60岁，再大就写信问。\n年纪大一点，也可以看省市和大学的奖学金，有的放得宽；中国给各国专业人员的培训常常到45岁以上。',
  },
  scholarshipHow: {
    page: 'scholarships',
    fr: 'Conditions de la bourse du gouvernement chinois : le diplôme du niveau précédent, de bonnes notes, être en bonne santé, et avoir moins de 25 ans pour une licence, 35 pour un master, 40 pour un doctorat. Il faut :\n· la copie du passeport et une photo ;\n· le dernier diplôme et tous les relevés de notes ;\n· le projet d’études, et deux lettres de recommandation pour un master ou un doctorat ;\n· l’examen médical (« Foreigner Physical Examination Form »), pour plus de six mois ;\n· un casier judiciaire récent ;\n· un résultat au HSK, à l’IELTS, ou une attestation de langue ;\n· pour une licence, en général le résultat au test CSCA ;\n· la lettre de préadmission, si vous en avez une.\nCe qui n’est ni en anglais ni en chinois doit être traduit. Demandez à l’ambassade de Chine qui reçoit les dossiers, remplissez le formulaire en ligne dès janvier, et finissez avant fin mars.',
    en: 'The Chinese government scholarship asks for the diploma of the level before, good marks, good health, and an age under 25 for a bachelor’s, 35 for a master’s, 40 for a doctorate. You need:\n· a copy of your passport, and a photo;\n· your last diploma and all transcripts;\n· the study plan, and two letters of recommendation for a master’s or doctorate;\n· the medical check (“Foreigner Physical Examination Form”), for more than six months;\n· a recent police certificate;\n· a result in HSK or IELTS, or a letter about your language of schooling;\n· for a bachelor’s degree, usually the result of the CSCA test;\n· the pre-admission letter, if you have one.\nWhatever isn’t in English or Chinese has to be translated. Ask the Chinese embassy who takes applications, fill in the form online from January on, and finish before the end of March.',
    zh: '申请中国政府奖学金要：\n· 护照复印件和照片；\n· 毕业证和全部成绩单；\n· 学习计划；读硕士、博士还要两封推荐信；\n· 六个月以上要「外国人体格检查表」；\n· 最近的无犯罪证明；\n· HSK、雅思成绩，或者学校的语言证明；\n· 读本科一般还要CSCA考试成绩；\n· 有预录取通知书也加上。\n不是中文或者英文的材料要翻译。先问中国大使馆材料交给谁，一月开始在网上填表，三月底以前交。',
  },
  hskForStudies: {
    page: 'universities',
    fr: 'Cela dépend de la langue des cours.\n· En chinois : le HSK 4 pour la plupart des licences, le HSK 5 pour beaucoup de masters et pour les lettres, le droit ou la médecine. Chaque université fixe son niveau et parfois sa note.\n· En anglais : aucun niveau de chinois.\nVous ne l’avez pas encore ? Postulez avec une année de langue d’abord : elle part de zéro et finit par le HSK 4. Le résultat doit dater de moins de deux ans.',
    en: 'That depends on the language of the courses.\n· In Chinese: HSK 4 for most bachelor’s degrees, HSK 5 for many master’s and for literature, law or medicine. Each university sets its own level, and sometimes the marks.\n· In English: no Chinese at all.\nYou don’t have it yet? Apply with a year of language first: it starts from zero and ends with HSK 4. The result has to be less than two years old.',
    zh: '看用什么语言上课。\n· 中文授课：大多数本科要HSK 4级，很多硕士和文学、法律、医学要5级，每所大学自己决定，有时候还看分数。\n· 英文授课：不要中文成绩。\n还没有HSK成绩，可以先申请一年语言，从零开始，最后考4级。成绩两年内有效。',
  },
  inEnglish: {
    page: 'universities',
    fr: 'Des cursus entiers se font en anglais, sans savoir le chinois : surtout médecine, ingénierie, informatique, commerce, relations internationales et santé publique.\nLes masters et doctorats en anglais sont nombreux ; les licences, plus rares : la plupart sont en chinois, après une année de langue. Le niveau d’anglais des professeurs varie : demandez à parler à un étudiant.\nOn demande l’IELTS (souvent 6,0), le TOEFL ou une scolarité en anglais. Cherchez « English-taught » sur campuschina.org ou sur le site de l’université. Un peu de chinois vous servira chaque jour hors des cours.',
    en: 'Whole degrees are taught in English, with no Chinese needed: above all medicine, engineering, computing, business, international relations and public health.\nThere are many master’s degrees and doctorates in English, and fewer bachelor’s: most of these are in Chinese, after a year of language. Teachers’ English varies, so ask to talk to a student.\nThey ask for IELTS (often 6.0), TOEFL or schooling in English. Look for “English-taught” on campuschina.org or on the university’s site. Some Chinese will help you every day outside class.',
    zh: '有很多专业从头到尾用英文上课，不用会中文：医学、工科、计算机、商科、国际关系、公共卫生最多。\n英文授课的硕士、博士很多，本科少一些，多半用中文，先学一年语言。老师的英语水平不一样，可以先问问在校学生。\n一般要雅思（常常6.0）、托福或者英文学校的证明。在 campuschina.org 或者大学的网站上找「English-taught」。会一点儿中文，生活方便得多。',
  },
  tuition: {
    page: 'universities',
    fr: 'Sans bourse, comptez en tout 40 000 à 75 000 yuans par an pour la plupart des études (2025), soit environ 5 000 à 9 000 euros :\n· Les études : 10 000 à 26 000 yuans par an pour une licence en chinois, 20 000 à 35 000 pour un master, 25 000 à 50 000 pour la médecine ou un cursus en anglais.\n· Une chambre sur le campus : 400 à 1 500 yuans par mois.\n· Manger, se déplacer, téléphoner : 1 500 à 2 500 yuans par mois.\n· La première année : visa, examen médical, assurance (800 yuans), vol.\nWuhan, Xi’an ou Chengdu coûtent bien moins que Pékin, Shanghai ou Shenzhen. Le site de chaque université a les chiffres exacts.',
    en: 'Without a scholarship, allow 40,000 to 75,000 yuan a year in all for most subjects (2025), or about 5,500 to 10,500 dollars:\n· Tuition: 10,000 to 26,000 yuan a year for a bachelor’s in Chinese, 20,000 to 35,000 for a master’s, 25,000 to 50,000 for medicine or a course in English.\n· A room on campus: 400 to 1,500 yuan a month.\n· Food, transport, phone: 1,500 to 2,500 yuan a month.\n· In the first year: visa, medical check, insurance (800 yuan), flight.\nWuhan, Xi’an and Chengdu cost much less than Beijing, Shanghai or Shenzhen. Each university’s site has the exact figures.',
    zh: '没有奖学金的话，大多数专业一年一共大概四万到七万五千元（2025年）：\n· 学费：中文授课的本科一年一万到两万六千元，硕士两万到三万五千元，医学或者英文授课两万五千到五万元。\n· 校内宿舍：一个月400到1500元。\n· 吃饭、交通、手机：一个月1500到2500元。\n· 第一年还有签证、体检、保险（800元）和机票。\n武汉、西安、成都比北京、上海、深圳便宜得多。准确的数字看大学的网站。',
  },
  cheapCity: {
    page: 'cities',
    fr: `Les villes de l’intérieur sont bien moins chères que la côte. À Wuhan, une personne vit avec environ ${cost('武汉', 'fr')} yuans par mois, contre ${cost('深圳', 'fr')} à Shenzhen ; Pékin et Shanghai sont encore plus chères. Wuhan a en plus ${cityFigures.武汉.univ} universités et écoles supérieures.`,
    en: `Inland cities are much cheaper than the coast. In Wuhan one person lives on about ${cost('武汉', 'en')} yuan a month, against ${cost('深圳', 'en')} in Shenzhen; Beijing and Shanghai cost more still. Wuhan also has ${cityFigures.武汉.univ} universities and colleges.`,
    zh: `内地城市比沿海便宜得多。在武汉，一个人一个月大概用${cost('武汉', 'zh')}元，在深圳大概${cost('深圳', 'zh')}元，北京和上海更贵。武汉还有${cityFigures.武汉.univ}所大学和学院。`,
  },
  dorm: {
    page: 'universities',
    fr: 'Presque toutes les universités ont des chambres pour les étudiants étrangers, et pour une première année c’est le plus simple. Réservez dès l’admission.\n· Prix : 400 à 1 500 yuans par mois (2025), selon la ville et selon qu’on est seul ou à deux ; une bourse complète la paie.\n· Femmes et hommes logent dans des bâtiments ou à des étages séparés, avec un gardien à l’entrée.\n· Cuisiner dans la chambre est presque toujours interdit ; il y a parfois une cuisine commune. La plupart des chambres sont climatisées, et bien chauffées dans le Nord.\nUn appartement donne plus de liberté, mais coûte plus, et un couple ou une famille en a presque toujours besoin : il faut une caution, l’accord de l’université, et se déclarer à la police dans les 24 heures.',
    en: 'Nearly every university has rooms for students from abroad, and for a first year that’s simplest. Book as soon as you’re admitted.\n· Price: 400 to 1,500 yuan a month (2025), depending on the city and on whether you share; a full scholarship pays for it.\n· Women and men live in separate buildings or on separate floors, with somebody at the entrance.\n· Cooking in the room is nearly always forbidden; some halls have a shared kitchen. Most rooms have air conditioning, and in the north they’re well heated.\nA flat gives more freedom but costs more, and a couple or family nearly always needs one: it takes a deposit and the university’s agreement, and you register with the police within 24 hours.',
    zh: '差不多每所大学都有留学生宿舍，第一年住校最方便，录取以后就要订。\n· 价钱：一个月400到1500元（2025年），看城市，也看一个人住还是两个人住；全额奖学金包括宿舍。\n· 男女住不同的楼或者不同的楼层，门口有人值班。\n· 房间里一般不能做饭，有的楼有公用厨房。北方有暖气。\n在外面租房更自由，也更贵，夫妻或者带孩子的一般都要租房：要押金，要学校同意，24小时内去派出所登记。',
  },
  medicine: {
    page: 'universities',
    fr: 'Pas automatiquement : c’est votre pays qui décide, et il faut presque toujours passer un examen au retour.\nAvant de payer quoi que ce soit, écrivez à l’ordre des médecins ou au ministère, avec le nom de l’université : est-elle acceptée, avec quel examen, et faut-il un stage ? L’Inde, par exemple, veut au moins 54 mois de cours en anglais, un an de stage et son propre examen. Gardez la réponse écrite.\nPrenez une université que le ministère chinois de l’Éducation autorise à enseigner la médecine en anglais ; il en publie la liste.',
    en: 'Not automatically: your own country decides, and there’s nearly always an exam to pass when you come home.\nBefore you pay anything, write to the medical council or the ministry, naming the university: is it accepted, with which exam, and is an internship needed? India, for example, wants at least 54 months of study in English, a year of internship and its own exam. Keep the written answer.\nChoose a university that China’s Ministry of Education allows to teach medicine in English; it publishes the list.',
    zh: '不一定，由你的国家决定，回国差不多都要再考试。\n交学费以前，写信问本国的医生管理机构或者教育部，写明大学的名字：承认不承认，要考什么，要不要实习？比如印度要求至少54个月的英文课程、一年实习，还有本国的考试。回信要留好。\n选中国教育部允许用英文教医学的大学，教育部有名单。',
  },
  universityRanks: {
    page: 'universities',
    fr: 'Au classement QS 2026, l’Université de Pékin est 14e, Tsinghua 17e et Fudan 30e. Mais regardez d’abord la matière : pour l’agronomie, on cite l’Université agricole de Chine (Pékin), celles de Nankin et du Huazhong (Wuhan) ; pour l’ingénierie, Tsinghua, Jiaotong à Shanghai et Huazhong. Comparez ensuite la ville, les frais et la langue des cours.',
    en: 'In the QS ranking for 2026, Peking University is 14th, Tsinghua 17th and Fudan 30th. But look at the subject first: for farming, people name China Agricultural University (Beijing) and those of Nanjing and Huazhong (Wuhan); for engineering, Tsinghua, Shanghai Jiao Tong and Huazhong. Then compare the city, the fees and the language of the courses.',
    zh: '在2026年的QS排名上，北大是第14名，清华第17名，复旦第30名。不过先看专业：农学有中国农业大学、南京农业大学和武汉的华中农业大学；工程有清华、上海交大和华中科技大学。再比较城市、学费和上课的语言。',
  },
  studentWork: {
    page: 'universities',
    fr: 'Oui, mais seulement avec l’accord de votre université et une mention sur le titre de séjour, que donne la police des étrangers. Sans cela, un étudiant n’a pas le droit de travailler, même quelques heures. Demandez au bureau des étudiants internationaux, et ne comptez pas sur ce revenu pour vivre.',
    en: 'Yes, but only with your university’s agreement and a note on the residence permit, which the immigration police gives. Without them a student may not work, not even a few hours. Ask the office for international students, and don’t count on this income to live on.',
    zh: '可以，但是要学校同意，还要在居留许可上加注。没有这些，学生不能打工，几个小时也不行。请问学校的留学生办公室，也不要靠打工的钱生活。',
  },
  afterDegree: {
    page: 'universities',
    fr: 'Oui, mais il n’y a pas de longue période accordée d’office pour chercher : le titre de séjour d’étudiant finit avec les études.\n· Cherchez six mois avant : l’employeur demande le permis de travail, et vous changez de titre sur place, sans quitter la Chine.\n· Avec un master, l’expérience n’est en général pas exigée ; avec une licence, on demande souvent deux ans.\n· Pour finir vos démarches, la police (出入境) peut accorder un court séjour, souvent 30 jours : demandez-le avant la fin du titre.\n· Certaines villes donnent deux à cinq ans aux diplômés qui créent une entreprise.\nQuestions : 12367, en anglais aussi.',
    en: 'Yes, but no long period for job-hunting is given as a matter of course: the student’s residence permit ends with the studies.\n· Look for a job six months ahead: the employer applies for the work permit, and you change your permit there, without leaving China.\n· With a master’s degree, experience is mostly not asked for; with a bachelor’s, often two years.\n· To finish things off, the exit-entry police (出入境) can grant a short stay, often 30 days: ask before your permit ends.\n· Some cities give two to five years to graduates who start a company.\nQuestions: 12367, in English too.',
    zh: '可以，不过没有专门找工作的长期居留，学生的居留许可毕业就到期。\n· 提前六个月找工作：公司申请工作许可，不用出国就能换居留许可。\n· 硕士毕业一般不要工作经验，本科毕业常常要两年。\n· 还没办完，可以在到期以前去出入境申请短期停留，常常是30天。\n· 有的城市给创业的毕业生两到五年。\n有问题打12367，也说英语。',
  },
  letter: {
    page: 'universities',
    fr: 'Une page suffit. Dites pourquoi cette université et cette matière, ce que vous avez déjà fait, et ce que vous voulez faire ensuite. Donnez un exemple précis plutôt que des compliments, nommez un cours ou un laboratoire, et faites relire. Une lettre différente pour chaque université.',
    en: 'One page is enough. Say why this university and this subject, what you have done so far, and what you want to do next. Give one precise example instead of compliments, name a course or a laboratory, and have somebody read it over. Write a different letter for each university.',
    zh: '一页就够了。写清楚：为什么是这所大学、这个专业，你做过什么，以后想做什么。写一个真的例子，不要只说好话；写出一门课或者一个实验室的名字，再请别人看一遍。每所大学写一封不一样的。',
  },
  professor: {
    page: 'universities',
    fr: 'Lisez d’abord un de ses articles. Puis un e-mail court, en anglais ou en chinois : qui vous êtes, ce que vous avez fait, ce que vous voulez étudier et pourquoi avec lui, avec votre CV et votre projet en pièces jointes. Demandez s’il prend des doctorants cette année. Sans réponse, relancez après deux semaines.',
    en: 'First read one of the professor’s papers. Then a short e-mail, in English or Chinese: who you are, what you’ve done, what you want to study and why with them, with your CV and research plan attached. Ask whether they take doctoral students this year. If no answer comes, write once more after two weeks.',
    zh: '先读老师的一篇文章。再写一封短信，用英语或者中文：你是谁，做过什么，想研究什么，为什么找他，加上简历和研究计划。问问今年收不收博士生。两个星期没有回信，可以再写一次。',
  },
  languageYear: {
    page: 'universities',
    fr: 'Oui. Beaucoup d’universités ont des cours de langue d’un semestre ou d’un an, sans niveau exigé, et des cours d’été de quelques semaines. Une année de chinois avant la licence est même la règle pour qui étudie en chinois. On s’inscrit sur le site de l’université, et une bourse peut la payer.',
    en: 'Yes. Many universities have language courses of a term or a year, with no level required, and summer courses of a few weeks. A year of Chinese before the bachelor’s degree is even the rule for those who study in Chinese. You apply on the university’s site, and a scholarship can pay for it.',
    zh: '可以。很多大学有一个学期或者一年的语言班，不要求水平，也有几个星期的暑期班。用中文读本科的人，一般都先学一年语言。在大学的网站上申请，也可以申请奖学金。',
  },
  studentVisa: {
    page: 'universities',
    fr: 'Le visa X1 est pour plus de 180 jours d’études, le X2 pour 180 jours au plus.\n1. L’université envoie la lettre d’admission et, pour le X1, le formulaire JW201 ou JW202, en général en juin ou juillet.\n2. Remplissez tout de suite la demande sur visaforchina.cn, avec passeport, photo et ces papiers. Certaines ambassades veulent aussi l’examen médical ou un relevé bancaire.\n3. Déposez le passeport au centre des visas : comptez une à deux semaines, jusqu’à quatre en août.\n4. Avec un X1, demandez le titre de séjour dans les 30 jours après l’arrivée.\nN’entrez pas comme touriste en pensant changer sur place.',
    en: 'The X1 visa is for more than 180 days of study, the X2 for up to 180.\n1. The university sends the admission letter and, for the X1, the form JW201 or JW202, usually in June or July.\n2. Fill in the application on visaforchina.cn at once, with your passport, a photo and these papers. Some embassies also want the medical form or a bank statement.\n3. Hand in your passport at the visa centre: allow one to two weeks, up to four in August.\n4. With an X1, apply for the residence permit within 30 days of arriving.\nDon’t enter as a tourist and hope to change there.',
    zh: 'X1签证是学习180天以上的，X2是180天以内的。\n1. 学校寄录取通知书，办X1还要JW201或者JW202表，多半六七月收到。\n2. 马上在 visaforchina.cn 填表，准备护照、照片和这些材料；有的大使馆还要体检表或者银行证明。\n3. 把护照交到签证中心，要一到两个星期，八月最多四个星期。\n4. 拿X1签证的，到了以后30天内办居留许可。\n不要用旅游签证入境再换。',
  },
  termDates: {
    page: 'universities',
    fr: 'Les cours commencent en septembre. On dépose le dossier à partir de novembre ou de janvier selon l’université, et la plupart ferment à la fin du printemps ou au début de l’été ; pour une bourse, fin mars. Un second semestre commence en février ou mars, surtout pour les cours de langue.',
    en: 'Classes begin in September. Applications open between November and January, depending on the university, and mostly close in late spring or early summer; for a scholarship, at the end of March. A second term begins in February or March, above all for language courses.',
    zh: '九月开学。报名从十一月到一月开始，每所大学不一样，大多数春末或者夏初截止；申请奖学金三月底截止。二月或者三月还有一个学期，多半是语言班。',
  },
  exchange: {
    page: 'universities',
    fr: 'Passez par le service international de votre université ou de votre école : il a la liste de ses partenaires en Chine, et vous payez vos frais habituels. Pour des cours en anglais, on ne demande pas de chinois ; pour des cours en chinois, souvent le HSK 4. Postulez un an avant. Sans accord, inscrivez-vous directement pour un semestre. Certains cursus communs donnent deux diplômes.',
    en: 'Go through the international office of your own university or college: it has a list of partners in China, and you pay your usual fees. Courses in English ask for no Chinese; those in Chinese often for HSK 4. Apply a year ahead. If there’s no agreement, enrol directly for a term. Some joint courses give two degrees.',
    zh: '先问自己大学的国际办公室，它有中国合作学校的名单，学费还是付给自己的学校。英文授课不要中文成绩，中文授课常常要HSK 4级。提前一年申请。没有合作学校，也可以直接报名读一个学期。有的合作项目给两个学位。',
  },
  degreeLength: {
    page: 'universities',
    fr: 'En général quatre ans pour une licence (cinq en architecture, cinq à six en médecine), deux à trois pour un master, trois à quatre pour un doctorat. Ajoutez une année de langue si vous étudiez en chinois.',
    en: 'As a rule four years for a bachelor’s degree (five in architecture, five to six in medicine), two to three for a master’s, three to four for a doctorate. Add a year of language if you study in Chinese.',
    zh: '本科一般四年（建筑五年，医学五到六年），硕士两到三年，博士三到四年。用中文上课的话，再加一年语言。',
  },
  campusLife: {
    page: 'universities',
    fr: 'Tout est sur place : chambres, cantines bon marché, terrains de sport, supérette. Les cours commencent souvent à huit heures, avec une longue pause à midi. Les étudiants étrangers ont leur propre bureau pour les papiers, et les clubs sont le meilleur endroit pour rencontrer des Chinois.',
    en: 'Everything is there: rooms, cheap canteens, sports grounds, a small shop. Classes often begin at eight, with a long break at noon. Students from abroad have an office of their own for paperwork, and clubs are the best place to meet Chinese students.',
    zh: '学校里什么都有：宿舍、便宜的食堂、运动场、小超市。常常八点上课，中午休息很长。留学生有自己的办公室办手续。参加学生社团，最容易认识中国同学。',
  },
  medicalCheck: {
    page: 'universities',
    fr: 'L’examen médical, oui, pour plus de six mois : le « Foreigner Physical Examination Form », avec prise de sang et radio des poumons. L’université l’envoie ; un médecin d’un hôpital, public de préférence, le remplit et tamponne la photo. Faites-le peu avant de partir, car il n’est valable que six mois. Parfois, l’examen est refait sur place.',
    en: 'A medical check, yes, for more than six months: the “Foreigner Physical Examination Form”, with a blood test and a chest X-ray. The university sends it; a doctor at a hospital, best a public one, fills it in and stamps the photo. Do it shortly before you leave, as it’s valid for only six months. Sometimes the check is repeated there.',
    zh: '学习六个月以上要体检：用学校给的「外国人体格检查表」，要验血和拍胸片，最好去公立医院，医生填好以后在照片上盖章。有效期只有六个月，出发前不久再做。有时候到了还要再查。',
  },
  entranceExam: {
    page: 'universities',
    fr: 'Cela dépend de l’université : beaucoup jugent sur dossier, avec parfois un entretien en ligne ; pour une licence, de plus en plus demandent le test CSCA (mathématiques et, selon les études, chinois, physique ou chimie) ou leur propre examen ; vérifiez-le aussi pour une bourse. La page d’admission le dit. Les étudiants étrangers ne passent pas le gaokao.',
    en: 'That depends on the university: many decide from your papers, sometimes with an interview online; for a bachelor’s degree, more and more ask for the CSCA test (maths and, depending on the course, Chinese, physics or chemistry) or an exam of their own; check this for a scholarship, too. The admission page tells. Students from abroad don’t take the gaokao.',
    zh: '每所大学不一样：很多只看材料，有时候有网上面试；读本科，越来越多的大学要CSCA考试成绩（数学，有的专业还有中文、物理或者化学），或者自己出题；申请奖学金也要查一查。招生页面上有。外国学生不用参加高考。',
  },
  worthIt: {
    page: 'universities',
    fr: 'Oui si vous voulez travailler avec la Chine, dans l’ingénierie, la logistique, le commerce ou la recherche : vous repartez avec un métier, la langue et un réseau. Vérifiez avant que le diplôme est reconnu chez vous, surtout en médecine et en droit.',
    en: 'Yes, if you want to work with China, in engineering, logistics, trade or research: you go home with a profession, the language and a network. Check first that the degree is recognised at home, above all in medicine and law.',
    zh: '想做跟中国有关的工作就很值得，比如工程、物流、贸易和研究：有专业，会中文，也认识人。先查一查你的国家承认不承认学位，学医和法律的人更要注意。',
  },
  proofOfFunds: {
    page: 'universities',
    fr: 'Il n’y a pas de montant unique : l’université, et parfois l’ambassade, veulent un relevé qui couvre les frais d’une année et de quoi vivre, soit environ 30 000 à 45 000 yuans en plus des études. Le chiffre exact est dans la liste des pièces de l’université.\nLe relevé peut être au nom d’un parent, d’un oncle ou d’un employeur qui se porte garant, avec une lettre signée. Avec une bourse complète, la lettre de bourse suffit en général.\nPas assez ? Dites-le à l’université avant de postuler. N’achetez jamais un faux relevé : le visa serait refusé.',
    en: 'There’s no single sum: the university, and sometimes the embassy, want a bank statement that covers a year’s fees and living costs, roughly 30,000 to 45,000 yuan on top of tuition. The exact figure stands in the university’s list of documents.\nThe statement can be in the name of a parent, uncle or employer who acts as your guarantor, with a signed letter. With a full scholarship, the award letter is mostly enough.\nNot enough? Tell the university before you apply. Never buy a false statement: the visa would be refused.',
    zh: '没有统一的数字：大学，有时候大使馆，要看银行证明，够付一年的学费和生活费，生活费大概三万到四万五千元。准确的数字在学校的材料清单上。\n可以用父母、叔叔或者公司的证明，写一封签字的担保信。有全额奖学金，奖学金证明一般就够了。\n钱不够，申请以前告诉学校。不要买假证明，签证会被拒绝。',
  },
  changeUniversity: {
    page: 'universities',
    fr: 'C’est possible, mais rarement en cours d’année : il faut l’accord des deux universités, puis un nouveau titre de séjour. Une bourse ne suit pas toujours : demandez d’abord à l’organisme qui la paie.',
    en: 'It’s possible, but seldom in the middle of a year: both universities have to agree, and you need a new residence permit. A scholarship doesn’t always move with you, so ask whoever pays it first.',
    zh: '可以，但是学年中间很难：两所大学都要同意，还要换居留许可。奖学金不一定能转，先问给奖学金的单位。',
  },
  welcome: {
    page: 'community',
    fr: 'Le plus souvent, oui : les gens sont curieux, serviables, et demandent volontiers une photo. Des regards insistants et des clichés existent, surtout loin des grandes villes, et un logement ou un emploi peut être refusé sans raison claire. Les associations d’étudiants de votre pays, présentes à Wuhan, Canton ou Pékin, aident beaucoup au début.',
    en: 'Mostly, yes: people are curious and helpful, and like to ask for a photo. Staring and clichés exist, above all far from the big cities, and a flat or job may be refused for no clear reason. The student associations of your country, in Wuhan, Guangzhou or Beijing, help a lot in the beginning.',
    zh: '多半是的：大家好奇，也愿意帮忙，常常想一起拍照。有时候有人一直看你，或者有偏见，小地方更多。武汉、广州、北京有各国的学生会，刚来的时候很有帮助。',
  },
  translateDiploma: {
    page: 'universities',
    fr: 'Envoyez l’original et sa traduction en anglais ou en chinois, faite par un traducteur assermenté ou certifiée par votre école. Si le relevé existe en plusieurs langues, joignez-les toutes. Pour une langue rare, demandez au ministère de l’Éducation ou à l’ambassade de Chine qui est agréé. Certaines universités veulent en plus une apostille : regardez leur liste.',
    en: 'Send the original with a translation into English or Chinese, made by a sworn translator or certified by your school. If the transcript exists in several languages, add them all. For a rarer language, ask your ministry of education or the Chinese embassy who is approved. Some universities want an apostille as well: look at their list.',
    zh: '交原件和英文或者中文翻译，由正式的翻译来做，或者学校盖章。成绩单有几种语言，就都交。语言比较少见，问本国教育部或者中国大使馆可以找谁翻译。有的大学还要附加证明书，看它们的清单。',
  },
  homeAndBack: {
    page: 'universities',
    fr: 'Avec un titre de séjour, oui : vous sortez de Chine et y revenez autant de fois que vous voulez tant qu’il est valable. Un visa X2, ou un X1 pas encore changé en titre de séjour, ne permet le plus souvent qu’une entrée : demandez d’abord à la police des étrangers ou à l’université.\nÀ l’intérieur de la Chine, vous voyagez librement avec votre passeport, sauf au Tibet, qui demande un permis. Prévenez l’université d’une longue absence, et, au retour de l’étranger, redéclarez votre adresse à la police dans les 24 heures si vous logez hors du campus.',
    en: 'With a residence permit, yes: you can leave China and return as often as you like while it’s valid. An X2 visa, or an X1 that hasn’t been turned into a residence permit yet, mostly allows one entry only: ask the immigration police or your university first.\nInside China you travel freely with your passport, except to Tibet, which needs a permit. Tell the university about a long absence, and after a trip abroad register your address with the police again within 24 hours if you live off campus.',
    zh: '有居留许可就可以，有效期内随便出国再回来。X2签证，或者还没换居留许可的X1签证，多半只能入境一次，先问出入境或者学校。\n在中国国内带着护照就可以旅行，去西藏要另外办许可。离开很久要告诉学校；从国外回来，住校外的24小时内再去派出所登记。',
  },
  admissionLetter: {
    page: 'universities',
    fr: 'L’université l’envoie une fois le dossier accepté, souvent en juin ou juillet, avec le formulaire JW201 ou JW202. Ensuite : demandez le visa d’étudiant avec ces papiers, réservez la chambre et le vol, et arrivez aux dates indiquées, début septembre. Sur place, le titre de séjour se demande dans les 30 jours.',
    en: 'The university sends it once it has accepted you, often in June or July, with the form JW201 or JW202. Next: apply for the student visa with these papers, book your room and flight, and arrive on the dates given, in early September. Once there, you apply for the residence permit within 30 days.',
    zh: '大学同意以后寄给你，多半在六月或者七月，还有JW201或者JW202表。然后用这些材料办学生签证，订宿舍和机票，九月初按时报到，30天内办居留许可。',
  },
  medicineStudies: {
    page: 'universities',
    fr: 'Oui, en anglais aussi : une quarantaine d’universités y sont autorisées par le ministère chinois de l’Éducation (cursus MBBS), par exemple à Wuhan (Huazhong), Hangzhou (Zhejiang), Shanghai (Fudan), Dalian ou Tianjin.\n· Durée : six ans, stage compris.\n· Prix : le plus souvent 25 000 à 50 000 yuans par an (2025), plus la vie sur place ; peu de bourses complètes.\n· Entrée : le bac avec de bonnes notes en biologie, chimie et physique, un niveau d’anglais, parfois un examen.\n· Le chinois devient nécessaire à l’hôpital : on demande en général le HSK 4 avant les stages.\nDemandez d’abord à l’ordre des médecins de votre pays s’il reconnaît l’université.',
    en: 'Yes, in English too: some forty universities are allowed to by China’s Ministry of Education (the MBBS), for example in Wuhan (Huazhong), Hangzhou (Zhejiang), Shanghai (Fudan), Dalian and Tianjin.\n· Length: six years, internship included.\n· Price: mostly 25,000 to 50,000 yuan a year (2025), plus living costs; full scholarships are few.\n· Entry: the school-leaving certificate with good marks in biology, chemistry and physics, a level of English, sometimes an exam.\n· At the hospital you need Chinese: HSK 4 is mostly asked for before the placements.\nFirst ask your own country’s medical council whether it recognises the university.',
    zh: '可以，也有英文课程（MBBS）：教育部允许四十多所大学开，比如华中科技大学（武汉）、浙江大学（杭州）、复旦大学（上海），大连和天津也有。\n· 时间：六年，包括实习。\n· 学费：一年多半两万五千到五万元（2025年），生活费另外算，全额奖学金很少。\n· 条件：高中毕业，生物、化学、物理成绩好，会英语，有的要考试。\n· 在医院要说中文，实习以前一般要HSK 4级。\n先问本国的医生管理机构承认不承认这所大学。',
  },
  masterHow: {
    page: 'universities',
    fr: 'Un master dure deux à trois ans, en anglais ou en chinois. Il faut une licence, vos notes, un projet d’études et deux lettres de recommandation ; pour un master en chinois, souvent le HSK 5. La bourse du gouvernement le paie en entier, avec 3 000 yuans par mois, avant 35 ans : dossier de janvier à fin mars. Cherchez votre matière sur campuschina.org, et postulez à deux ou trois universités.',
    en: 'A master’s takes two to three years, in English or in Chinese. You need a bachelor’s degree, your marks, a study plan and two letters of recommendation; for one in Chinese, often HSK 5. The government scholarship pays for all of it, with 3,000 yuan a month, if you’re under 35: apply from January to the end of March. Look for your subject on campuschina.org, and apply to two or three universities.',
    zh: '硕士读两到三年，有英文授课，也有中文授课。要本科学位、成绩单、学习计划和两封推荐信；中文授课常常要HSK 5级。中国政府奖学金全包，每月三千元，要不到35岁，一月到三月底申请。在 campuschina.org 上找专业，报两三所大学。',
  },
};

/** Studying in China. */
import { cityFigures } from '@/discover/content/city-figures';
import scholarshipTexts from '@/discover/texts/scholarships.json' with { type: 'json' };
import { type Language, localeOfLanguage, pick } from '@/lib/locale';
import { cost } from '../cities';
import type { Topics } from '.';

/** The texts of each scholarship follow one another, as `entriesOf` in Discover China reads them. */
const { sch, ...named } = scholarshipTexts.discover;
const perScholarship = 14;
const names = [named['sch.title0'], named['sch.title1'], named['sch.title2'], named['sch.title3']];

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

const steps = (language: Language): string =>
  sch
    .slice(10, 13)
    .map((text) => pick(text, localeOfLanguage(language)))
    .join('\n');

export const study: Topics = {
  study: {
    page: 'universities',
    fr: 'On s’inscrit auprès d’une ou de plusieurs universités, ou par le portail officiel campuschina.org, qui présente aussi les bourses du gouvernement chinois. Les dossiers se déposent en général plusieurs mois avant la rentrée de septembre. Les cours en chinois demandent le plus souvent un certificat HSK ; il existe aussi des cursus en anglais.',
    en: 'You apply to one university or to several, or through the official portal campuschina.org, which also lists the Chinese government scholarships. Applications usually close several months before term begins in September. Courses taught in Chinese mostly ask for an HSK certificate; there are degrees taught in English too.',
    zh: '可以向一所或者几所大学申请，也可以通过官方网站 campuschina.org，上面还有中国政府奖学金的介绍。一般九月开学，要提前几个月申请。用中文上课的专业多半要HSK证书，也有用英语上课的专业。',
  },
  scholarships: {
    page: 'scholarships',
    fr: list('fr'),
    en: list('en'),
    zh: list('zh'),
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
    fr: `Pour la bourse du gouvernement chinois : ${lower(pick(sch[7]!, 'fr'))} ; ${lower(pick(sch[8]!, 'fr'))}. Les notes comptent, mais aussi le projet d’études et les lettres de recommandation. Avec un dossier moyen, visez aussi les bourses des villes et des universités : elles sont plus nombreuses et moins disputées. On peut postuler sans parler chinois : certains cursus sont en anglais, d’autres commencent par une année de langue.`,
    en: `For the Chinese government scholarship: ${lower(pick(sch[7]!, 'en'))}; ${lower(pick(sch[8]!, 'en'))}. Marks count, but so do the study plan and the letters of recommendation. With average marks, also try the scholarships of cities and universities: there are more of them, and fewer people ask. You can apply without speaking Chinese: some courses are in English, others begin with a year of language.`,
    zh: `中国政府奖学金的条件：${pick(sch[7]!, 'zh-CN')}；${pick(sch[8]!, 'zh-CN')}。成绩重要，学习计划和推荐信也重要。成绩一般的话，也可以申请地方政府和大学的奖学金，机会更多。不会中文也能申请：有的专业用英语上课，有的先学一年中文。`,
  },
  scholarshipHow: {
    page: 'scholarships',
    fr: `Préparez dès l’automne : passeport, dernier diplôme, relevés de notes, projet d’études, lettres de recommandation, et un résultat au HSK si vous en avez un ; le tout traduit. Puis, pour la bourse du gouvernement :\n${steps('fr')}\nBeaucoup d’universités réservent aussi des places aux étudiants d’Afrique.`,
    en: `Get ready in autumn: passport, last diploma, transcripts, study plan, letters of recommendation, and an HSK result if you have one; all translated. Then, for the government scholarship:\n${steps('en')}\nMany universities also keep places for students from Africa.`,
    zh: `秋天开始准备：护照、毕业证、成绩单、学习计划、推荐信，有HSK成绩也加上，都要翻译好。然后申请政府奖学金：\n${steps('zh')}\n很多大学也有给非洲学生的名额。`,
  },
  hskForStudies: {
    page: 'universities',
    fr: 'Pour des cours en chinois, les universités demandent souvent le HSK 4 ou 5 ; chacune fixe son niveau. Pour un cursus en anglais, on n’exige en général pas de chinois. Sans niveau, on peut commencer par une année de langue.',
    en: 'For courses taught in Chinese, universities often ask for HSK 4 or 5; each sets its own level. Courses in English mostly ask for no Chinese. Without any level you can begin with a year of language.',
    zh: '用中文上课的专业，大学常常要HSK 4级或者5级，每所学校自己决定。用英语上课的专业一般不要中文成绩。不会中文，可以先学一年语言。',
  },
  inEnglish: {
    page: 'universities',
    fr: 'Oui, surtout la médecine, l’ingénierie, l’informatique, le commerce et les relations internationales. Les masters et doctorats en anglais sont nombreux, les licences plus rares : la plupart sont en chinois, après une année de langue. On demande l’IELTS, le TOEFL ou une scolarité en anglais. Cherchez « English-taught » sur campuschina.org ou sur le site de l’université.',
    en: 'Yes, above all medicine, engineering, computing, business and international relations. There are many master’s degrees and doctorates in English, and fewer bachelor’s: most of these are in Chinese, after a year of language. They ask for IELTS, TOEFL or schooling in English. Look for “English-taught” on campuschina.org or on the university’s site.',
    zh: '有，医学、工科、计算机、商科和国际关系最多。英文授课的硕士、博士很多，本科少一些，多半用中文，先学一年语言。要雅思、托福或者英文学校的证明。可以在 campuschina.org 或者大学的网站上找。',
  },
  tuition: {
    page: 'universities',
    fr: `Les études commencent vers 10 000 yuans par an, et montent avec la matière et l’université ; la médecine et les cursus en anglais coûtent plus. Pour vivre, il faut environ ${cost('武汉', 'fr')} yuans par mois à Wuhan, logement compris, et ${cost('深圳', 'fr')} à Shenzhen ; une chambre sur le campus revient moins cher. Les chiffres exacts sont sur le site de chaque université.`,
    en: `Tuition starts at about 10,000 yuan a year and rises with the subject and the university; medicine and courses in English cost more. To live you need about ${cost('武汉', 'en')} yuan a month in Wuhan, rent included, and ${cost('深圳', 'en')} in Shenzhen; a room on campus is cheaper. Each university’s site has the exact figures.`,
    zh: `学费一年从一万元左右开始，专业和学校不同，数字也不同，医学和英语授课的专业更贵。在武汉生活，一个月大概${cost('武汉', 'zh')}元，包括房租；在深圳大概${cost('深圳', 'zh')}元。住学校宿舍更便宜。准确的数字请看大学的网站。`,
  },
  cheapCity: {
    page: 'cities',
    fr: `Les villes de l’intérieur sont bien moins chères que la côte. À Wuhan, une personne vit avec environ ${cost('武汉', 'fr')} yuans par mois, contre ${cost('深圳', 'fr')} à Shenzhen ; Pékin et Shanghai sont encore plus chères. Wuhan a en plus ${cityFigures.武汉.univ} universités et écoles supérieures.`,
    en: `Inland cities are much cheaper than the coast. In Wuhan one person lives on about ${cost('武汉', 'en')} yuan a month, against ${cost('深圳', 'en')} in Shenzhen; Beijing and Shanghai cost more still. Wuhan also has ${cityFigures.武汉.univ} universities and colleges.`,
    zh: `内地城市比沿海便宜得多。在武汉，一个人一个月大概用${cost('武汉', 'zh')}元，在深圳大概${cost('深圳', 'zh')}元，北京和上海更贵。武汉还有${cityFigures.武汉.univ}所大学和学院。`,
  },
  dorm: {
    page: 'universities',
    fr: 'Pour une première année, le campus est le plus simple : moins cher, près des cours, et l’université règle les papiers. On y partage souvent la chambre, et il y a des règles de visite. Un appartement donne plus de liberté, mais il faut une caution, et déclarer son adresse à la police dans les 24 heures.',
    en: 'For a first year, the campus is simplest: cheaper, close to classes, and the university sees to the paperwork. You often share a room, and there are rules for visitors. A flat gives more freedom, but needs a deposit, and you register your address with the police within 24 hours.',
    zh: '第一年住学校最简单：便宜，离教室近，手续学校帮你办。不过常常两个人一间，客人来有规定。自己租房更自由，可是要交押金，还要在24小时内去派出所登记。',
  },
  medicine: {
    page: 'universities',
    fr: 'C’est votre pays qui décide, et il faut presque toujours passer un examen au retour. L’Inde, par exemple, veut au moins 54 mois de cours en anglais, un an de stage et son propre examen. Avant de payer, demandez par écrit à l’ordre des médecins ou au ministère, avec le nom de l’université. Les études durent cinq à six ans.',
    en: 'Your own country decides, and there’s nearly always an exam to pass when you come home. India, for example, wants at least 54 months of study in English, a year of internship and its own exam. Before you pay anything, ask the medical council or the ministry in writing, naming the university. The course takes five to six years.',
    zh: '由你的国家决定，回国差不多都要再考试。比如印度要求至少54个月的英文课程、一年实习，还有本国的考试。交学费以前，写信问本国的医生管理机构或者教育部，写明大学的名字。一般学五到六年。',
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
    fr: 'C’est possible. Pour travailler, il faut un employeur, qui demande le permis de travail ; faites-le avant la fin de votre titre de séjour d’étudiant. Les diplômés d’une bonne université chinoise peuvent, dans certaines villes, rester de deux à cinq ans pour créer une entreprise. Les règles changent : 12367, la ligne de l’immigration, répond aussi en anglais.',
    en: 'It’s possible. To work you need an employer, who applies for the work permit; have it done before your student permit runs out. Graduates of good Chinese universities can stay for two to five years in some cities to start a company. Rules change: 12367, the immigration line, answers in English too.',
    zh: '可以。要工作，先找到公司，公司替你申请工作许可，要在学生居留许可到期以前办。在有的城市，中国好大学的毕业生可以留下来创业，两到五年。规定会变，可以打移民管理局的电话 12367。',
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
    fr: 'Le visa X1 est pour plus de 180 jours d’études : dans les 30 jours après l’arrivée, il faut demander un titre de séjour. Le X2 est pour 180 jours au plus. Pour les deux, l’ambassade demande la lettre d’admission ; pour le X1 aussi le formulaire JW201 ou JW202 que l’université envoie. On ne peut pas entrer en touriste et changer sur place.',
    en: 'The X1 visa is for more than 180 days of study: within 30 days of arriving, you apply for a residence permit. The X2 is for up to 180 days. For both the embassy wants the admission letter; for the X1 also the form JW201 or JW202 that the university sends. You can’t enter as a tourist and change there.',
    zh: 'X1签证给学习180天以上的人，到了以后30天内要办居留许可。X2签证给180天以内的人。都要录取通知书，X1还要学校寄来的JW201或者JW202表。不能先来旅游，再在中国换学生签证。',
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
    fr: 'Oui, pour plus de six mois : le « Foreigner Physical Examination Form », avec prise de sang et radio des poumons. L’université l’envoie ; un médecin d’un hôpital, public de préférence, le remplit et tamponne la photo. Faites-le peu avant de partir, car il n’est valable que six mois. Parfois, l’examen est refait sur place.',
    en: 'Yes, for more than six months: the “Foreigner Physical Examination Form”, with a blood test and a chest X-ray. The university sends it; a doctor at a hospital, best a public one, fills it in and stamps the photo. Do it shortly before you leave, as it’s valid for only six months. Sometimes the check is repeated there.',
    zh: '学习六个月以上要体检：用学校给的「外国人体格检查表」，要验血和拍胸片，最好去公立医院，医生填好以后在照片上盖章。有效期只有六个月，出发前不久再做。有时候到了还要再查。',
  },
  rejected: {
    page: 'scholarships',
    fr: 'Ce n’est pas fini : d’autres bourses ferment plus tard, celles des villes et des universités surtout, souvent jusqu’en juin. Demandez pourquoi, améliorez le projet d’études et les lettres, et postulez à plusieurs à la fois. On peut aussi commencer par un semestre de langue à ses frais, et redemander une bourse sur place.',
    en: 'It isn’t over: other scholarships close later, above all those of cities and universities, often until June. Ask for the reason, improve your study plan and letters, and apply for several at once. You can also begin with a language term at your own cost, and ask for a scholarship again from there.',
    zh: '还有机会：省市和大学的奖学金截止更晚，常常到六月。问问原因，把学习计划和推荐信改好，同时申请几个。也可以先自费学一个学期语言，再在中国申请。',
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
    fr: 'Il n’y a pas de montant unique : l’université, et parfois l’ambassade, veulent un relevé qui couvre les frais d’une année et de quoi vivre, soit environ 30 000 à 45 000 yuans en plus des études. Le chiffre exact est dans la liste des pièces de l’université. Un parent peut se porter garant ; avec une bourse complète, la lettre de bourse suffit en général.',
    en: 'There’s no single sum: the university, and sometimes the embassy, want a bank statement that covers a year’s fees and living costs, roughly 30,000 to 45,000 yuan on top of tuition. The exact figure stands in the university’s list of documents. A parent can be the guarantor; with a full scholarship, the award letter is mostly enough.',
    zh: '没有统一的数字：大学，有时候大使馆，要看银行证明，够付一年的学费和生活费，生活费大概三万到四万五千元。准确的数字在学校的材料清单上。父母可以担保；有全额奖学金，奖学金证明一般就够了。',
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
    fr: 'Avec un titre de séjour, oui : on sort et on revient autant qu’on veut tant qu’il est valable. Un visa X2, ou un X1 pas encore changé en titre de séjour, ne vaut en général qu’une entrée : demandez d’abord à la police des étrangers ou à votre université.',
    en: 'With a residence permit, yes: you can leave and return as often as you like while it’s valid. An X2 visa, or an X1 that hasn’t been turned into a residence permit yet, mostly allows one entry only: ask the immigration police or your university first.',
    zh: '有居留许可就可以：有效期内可以多次出入。X2签证，还有没换成居留许可的X1签证，一般只能入境一次，先问出入境部门或者学校。',
  },
  admissionLetter: {
    page: 'universities',
    fr: 'L’université l’envoie une fois le dossier accepté, souvent en juin ou juillet, avec le formulaire JW201 ou JW202. Ensuite : demandez le visa d’étudiant avec ces papiers, réservez la chambre et le vol, et arrivez aux dates indiquées, début septembre. Sur place, le titre de séjour se demande dans les 30 jours.',
    en: 'The university sends it once it has accepted you, often in June or July, with the form JW201 or JW202. Next: apply for the student visa with these papers, book your room and flight, and arrive on the dates given, in early September. Once there, you apply for the residence permit within 30 days.',
    zh: '大学同意以后寄给你，多半在六月或者七月，还有JW201或者JW202表。然后用这些材料办学生签证，订宿舍和机票，九月初按时报到，30天内办居留许可。',
  },
};

/** Applying to a university: what it asks for, and what comes between its answer and the first day. */
import type { Topics } from '.';

/**
 * Each key holds one answer written out in French, English and Chinese, plus the `page` it belongs
 * with: `scholarships` for four entries, `universities` for the rest. The texts are plain literals
 * with nothing interpolated, so a shared fact has to be changed by hand wherever it appears: 3,500
 * yuan a month stands in both `cscWhat` and `doctorate`, in all three languages. The Chinese is
 * often shorter than the other two, as in `legalise`, which leaves out the advice about a receipt.
 * Apostrophes are typographic (’) because a straight one would end the single-quoted string. The
 * `import type` is erased on compilation, so it creates no runtime cycle with the index.
 */
export const admission: Topics = {
  cscTypes: {
    page: 'scholarships',
    fr: 'Le type A passe par votre pays : vous déposez le dossier à l’ambassade de Chine ou à l’organisme qu’elle nomme, de janvier à mars. Le type B passe par une université chinoise, qui propose elle-même ses candidats, surtout en master et en doctorat. Les deux paient la même chose. Le formulaire demande un « agency number » : l’ambassade ou l’université le donne.',
    en: 'Type A goes through your country: you apply to the Chinese embassy or the office it names, from January to March. Type B goes through a Chinese university, which puts forward its own candidates, mostly for master’s degrees and doctorates. Both pay the same. The form asks for an “agency number”: the embassy or the university gives it to you.',
    zh: 'A类通过你的国家申请：一月到三月把材料交给中国大使馆或者它指定的机构。B类通过中国的大学，由大学推荐，多半是硕士和博士。两种付的钱一样。表上的受理机构编号问大使馆或者大学。',
  },
  cscWhat: {
    page: 'scholarships',
    fr: 'C’est la bourse complète du gouvernement chinois ; CSC est l’organisme qui la gère. Elle paie les études, la chambre, l’assurance et 2 500 à 3 500 yuans par mois, en licence, master ou doctorat. On la demande de janvier à fin mars, par l’ambassade de Chine ou par une université, sur campuschina.org.',
    en: 'It’s the full scholarship of the Chinese government; CSC is the office that runs it. It pays tuition, room, insurance and 2,500 to 3,500 yuan a month, for a bachelor’s, a master’s or a doctorate. You apply from January to the end of March, through the Chinese embassy or a university, on campuschina.org.',
    zh: '就是中国政府奖学金，CSC是管理它的机构。付学费、宿舍、保险，每个月还有2500到3500元，本科、硕士、博士都可以申请。一月到三月底通过大使馆或者大学申请，网站是 campuschina.org。',
  },
  preAdmission: {
    page: 'universities',
    fr: 'C’est une lettre où l’université dit qu’elle vous prendra si vous avez la bourse. Elle n’est pas obligatoire, mais elle renforce le dossier et vous aide à obtenir l’université de votre choix. Demandez-la par e-mail au service international dès l’automne, avec passeport, diplôme, notes et projet ; en doctorat, passez par le professeur.',
    en: 'It’s a letter in which a university says that it’ll take you if you get the scholarship. It isn’t compulsory, but it strengthens your application and helps you get the university you want. Ask the international office by e-mail in autumn, with passport, degree, marks and study plan; for a doctorate, go through the professor.',
    zh: '就是大学写的预录取信，说你有奖学金的话就录取你。不是必须的，但是有帮助。秋天给国际处写邮件，附上护照、毕业证、成绩单和学习计划；博士先联系导师。',
  },
  notYetGraduated: {
    page: 'universities',
    fr: 'Oui, on postule avant d’avoir le diplôme. Envoyez une attestation de votre école : vous êtes en dernière année, et vous finirez en juin ou juillet, avec les notes obtenues jusque-là. Une attestation provisoire de réussite convient aussi. L’original du diplôme se montre à l’inscription ; s’il tarde, demandez par écrit un délai à l’université.',
    en: 'Yes, you can apply before you have it. Send a letter from your school saying that you’re in your final year and when you’ll finish, with your marks so far. A provisional certificate will do as well. You show the original when you register; if it takes longer, ask the university for more time, in writing.',
    zh: '可以先申请。交学校开的在读证明，写明什么时候毕业，加上现在的成绩单；临时毕业证明也可以。报到的时候要看毕业证原件，来不及就写信请学校宽限。',
  },
  legalise: {
    page: 'universities',
    fr: 'Demandez d’abord à l’université si elle le veut. La Chine accepte l’apostille depuis novembre 2023 : si votre pays la donne aussi, elle suffit. Sinon, le diplôme passe par le ministère de l’Éducation, puis celui des Affaires étrangères, et enfin par l’ambassade de Chine de votre pays. Comptez un mois ou deux, et ne donnez jamais l’original sans reçu.',
    en: 'First ask the university whether it wants this. China has accepted the apostille since November 2023: if your country issues it, that’s enough. Otherwise the degree goes to your ministry of education, then to foreign affairs, and last to the Chinese embassy in your country. Allow a month or two, and never hand over an original without a receipt.',
    zh: '先问大学要不要认证。中国从2023年11月起接受附加证明书（Apostille）：你的国家能办，就够了。不能办的话，先去教育部，再去外交部，最后去中国大使馆。要一两个月。',
  },
  needBachelor: {
    page: 'universities',
    fr: 'Non : pour un master, il faut une licence ou un diplôme de quatre ou cinq ans, comme un titre d’ingénieur. Avec un BTS, un DUT ou un HND, il manque une année ou deux : finissez d’abord une licence chez vous, par exemple une licence professionnelle en un an, puis postulez. C’est plus rapide que de recommencer en Chine.',
    en: 'No: a master’s asks for a bachelor’s degree. With a two-year diploma such as an HND or BTS, a year or two is missing: first complete the bachelor’s at home, for example with a top-up year, and then apply. That’s quicker than starting again in China.',
    zh: '不够：读硕士要有学士学位。两三年的大专文凭要先在自己的国家读完本科，再申请硕士，这样比在中国从头开始快。',
  },
  schoolSubjects: {
    page: 'universities',
    fr: 'Les universités regardent surtout les notes des matières qui comptent : maths et physique pour l’ingénierie et l’informatique, biologie et chimie pour la santé. Avec un bac littéraire, visez plutôt la langue, le commerce, la gestion ou les relations internationales ; ou faites l’année préparatoire, avec des maths. Chaque université dit sur son site ce qu’elle exige.',
    en: 'Universities look above all at the subjects that matter: maths and physics for engineering and computing, biology and chemistry for health. With arts subjects, rather aim at languages, trade, management or international relations, or do the foundation year, which has maths. Each university’s site says what it asks for.',
    zh: '大学主要看有关的科目：工科和计算机看数学、物理，医学看生物、化学。文科毕业可以选语言、贸易、管理、国际关系，或者先读预科，学数学。要求看大学的网站。',
  },
  topUniversities: {
    page: 'universities',
    fr: 'Oui, vraiment : Tsinghua et l’Université de Pékin ne prennent qu’une petite partie des candidats étrangers, avec des notes excellentes, de bonnes lettres, et un test ou un entretien. Tentez-en une, et ajoutez deux ou trois bonnes universités moins courues, par exemple à Wuhan, Xi’an, Chengdu ou Harbin.',
    en: 'Yes, really: Tsinghua and Peking University take only a small part of the applicants from abroad, with excellent marks, strong letters, and a test or interview. Try one of them, and add two or three good universities that fewer people want, for example in Wuhan, Xi’an, Chengdu or Harbin.',
    zh: '真的很难：清华、北大只录取少数外国学生，成绩要非常好，还有推荐信、考试或者面试。可以试一所，再申请两三所武汉、西安、成都、哈尔滨的好大学。',
  },
  project211: {
    page: 'universities',
    fr: 'C’étaient des programmes d’État pour les meilleures universités : une centaine dans le 211, 39 dans le 985. Depuis 2017, on parle de « double première classe », 双一流 (shuāng yīliú). En Chine, les employeurs y font attention. Pour vous comptent davantage la matière, la langue des cours, et que le diplôme soit reconnu chez vous.',
    en: 'They were state programmes for the best universities: about a hundred in 211, and 39 in 985. Since 2017 people speak of “double first-class”, 双一流 (shuāng yīliú). Employers in China care about it. For you, the subject, the language of the courses and recognition at home matter more.',
    zh: '211和985是国家重点建设的大学：211有一百多所，985有39所。2017年以后叫“双一流”。中国的公司很看重。对你来说，专业、上课的语言和学位在你的国家承不承认更重要。',
  },
  springIntake: {
    page: 'universities',
    fr: 'Oui, mais surtout pour les cours de langue : beaucoup d’universités ont une rentrée en février ou mars, et prennent les dossiers d’octobre à décembre environ. Les licences et les masters commencent presque tous en septembre. Vous pouvez donc faire un semestre de chinois au printemps, et postuler sur place pour l’automne.',
    en: 'Yes, but mostly for language courses: many universities have an intake in February or March and take applications from about October to December. Nearly all bachelor’s and master’s courses begin in September. So you could do a term of Chinese in spring, and apply from there for autumn.',
    zh: '有，不过多半是语言班：很多大学二三月也开学，十月到十二月报名。本科和硕士差不多都在九月开学。可以春天先学一个学期中文，在那里申请秋天的专业。',
  },
  ageLimit: {
    page: 'universities',
    fr: 'Sans bourse, presque pas : les cours de langue prennent des adultes de tout âge, et pour une licence ou un master chaque université fixe sa limite, souvent généreuse. Avec la bourse du gouvernement chinois, il faut avoir moins de 25 ans pour une licence, 35 pour un master, 40 pour un doctorat.',
    en: 'Without a scholarship, hardly: language courses take adults of any age, and for a bachelor’s or a master’s each university sets its own limit, often a generous one. With the Chinese government scholarship you have to be under 25 for a bachelor’s, 35 for a master’s, 40 for a doctorate.',
    zh: '没有奖学金的话，差不多没有年龄限制：语言班大人都可以报，本科和硕士由大学自己决定。申请中国政府奖学金，本科要25岁以下，硕士35岁以下，博士40岁以下。',
  },
  visaRefused: {
    page: 'universities',
    fr: 'Demandez la raison au centre des visas : le plus souvent, il manque un papier, ou les ressources ne sont pas claires. Corrigez, puis redéposez ; rien ne l’interdit. Prévenez tout de suite l’université, qui peut garder la place quelques semaines ou la reporter au semestre suivant, et vous envoyer une nouvelle lettre.',
    en: 'Ask the visa centre for the reason: mostly a paper is missing, or it isn’t clear who pays. Put it right and apply again; nothing forbids it. Tell the university at once: it can keep your place for some weeks or move it to the next term, and send you a new letter.',
    zh: '先问签证中心原因：多半是少了材料，或者钱的证明不清楚。改好以后可以再申请。马上告诉大学，它可以保留名额，或者推迟到下个学期。',
  },
  doctorate: {
    page: 'universities',
    fr: 'Oui, et dans les sciences la thèse peut souvent s’écrire en anglais. Il faut un master, et d’abord un professeur qui vous accepte : lisez ses articles et écrivez-lui dès l’automne, avec votre CV et un projet de recherche. Comptez trois à quatre ans. Les bourses du gouvernement paient tout, avec 3 500 yuans par mois.',
    en: 'Yes, and in the sciences the thesis can often be written in English. You need a master’s, and first a professor who accepts you: read their papers and write in autumn, with your CV and a research plan. Allow three to four years. Government scholarships pay for everything, with 3,500 yuan a month.',
    zh: '可以，理工科的论文常常可以用英文写。要有硕士学位，先找到导师：看他的文章，秋天写邮件，附上简历和研究计划。一般三到四年。政府奖学金付全部费用，每个月3500元。',
  },
  summerSchool: {
    page: 'universities',
    fr: 'Oui : beaucoup d’universités ont des cours d’été de deux à six semaines pour adultes, en juillet et août, surtout langue et culture, sans niveau exigé. On s’inscrit d’avril à juin sur leur site. Comptez les cours, la chambre, le vol et l’assurance, et demandez à l’université quel visa prendre.',
    en: 'Yes: many universities have summer courses of two to six weeks for adults, in July and August, mostly language and culture, with no level required. You apply from April to June on their site. Allow for tuition, room, flight and insurance, and ask the university which visa to get.',
    zh: '有：很多大学七八月有两到六个星期的暑期班，大人可以报名，多半学语言和文化，不要水平。四月到六月在学校网站报名。签证问学校。',
  },
  groupTrip: {
    page: 'universities',
    fr: 'Commencez neuf mois avant, avec une école partenaire ou l’institut Confucius, qui trouve les cours, les chambres et l’invitation. Il faut ensuite : l’accord écrit des parents, un passeport et souvent un visa par élève, une assurance de groupe, les allergies et traitements par écrit, et un adulte pour huit à dix élèves.',
    en: 'Begin nine months ahead, with a partner school or the Confucius Institute, which finds the classes, rooms and invitation. Then you need: the parents’ consent in writing, a passport and often a visa for each pupil, group insurance, a list of allergies and medicines, and an adult for every eight to ten pupils.',
    zh: '提前九个月开始，找合作学校或者孔子学院安排课程、住宿和邀请信。还要家长同意书、每个学生的护照和签证、团体保险、过敏和用药的名单，八到十个学生要有一个大人。',
  },
  studentPacking: {
    page: 'universities',
    fr: 'Dans le bagage à main : passeport, lettre d’admission, formulaire JW201 ou JW202, diplômes et examen médical en original, photos d’identité, et de l’argent pour deux mois. Dans la valise : vêtements selon la ville, médicaments avec l’ordonnance, adaptateur, ordinateur. Draps, couette et vaisselle s’achètent moins cher sur place.',
    en: 'In your hand luggage: passport, admission letter, form JW201 or JW202, degrees and medical form in the original, passport photos, and money for two months. In the suitcase: clothes for the city’s climate, medicines with the prescription, an adaptor, your laptop. Buy sheets, duvet and dishes there, where they’re cheaper.',
    zh: '手提行李：护照、录取通知书、JW201或JW202表、毕业证和体检表原件、照片、两个月的钱。箱子里：适合当地天气的衣服、带处方的药、转换插头、电脑。床单、被子到了再买。',
  },
  afterLanguageYear: {
    page: 'universities',
    fr: 'Non, en général pas tout de suite : après l’année de langue, on postule au printemps pour la licence ou le master, dans la même université ou une autre. Il faut souvent le HSK 4 ou 5, et une nouvelle demande de bourse. Prévenez le service international, qui prolonge le titre de séjour.',
    en: 'Not automatically: after the language year you apply in spring for the bachelor’s or master’s, at the same university or another. You mostly need HSK 4 or 5, and a new application for the scholarship. Tell the international office, which sees to the residence permit.',
    zh: '不会自动转：学完语言，春天再申请本科或者硕士，可以换学校。一般要HSK 4级或者5级，奖学金也要重新申请。告诉国际处，办居留许可。',
  },
  cscaExam: {
    page: 'universities',
    fr: 'C’est un test pour qui veut faire une licence en Chine : maths pour tous, et selon la filière chinois, physique ou chimie. De plus en plus d’universités le demandent depuis la rentrée 2026, surtout avec une bourse. On s’inscrit en ligne ; l’université ou campuschina.org donne l’adresse officielle, les dates et des exemples. Révisez les maths du lycée, en anglais ou en chinois.',
    en: 'It’s a test for those who want to take a bachelor’s degree in China: maths for everybody and, depending on the course, Chinese, physics or chemistry. More and more universities ask for it since the intake of 2026, above all with a scholarship. You register online; the university or campuschina.org gives the official address, dates and samples. Revise school maths, in English or Chinese.',
    zh: '这是来华读本科的学业水平测试：都考数学，看专业再考中文、物理或者化学。从2026年入学开始，越来越多大学要，申请奖学金更要。网上报名，官方网址和日期问大学或者看 campuschina.org。',
  },
  scholarshipPlaces: {
    page: 'scholarships',
    fr: 'Le nombre change chaque année et selon le pays : l’ambassade de Chine ou votre ministère l’annonce avec l’appel. En 2018, environ 63 000 étudiants avaient la bourse du gouvernement, soit un étranger sur huit. Vos chances montent si vous visez aussi une université moins connue, une province et une matière utile chez vous.',
    en: 'The number changes every year and with the country: the Chinese embassy or your ministry announces it with the call. In 2018 about 63,000 students had the government scholarship, one foreign student in eight. Your chances rise if you also aim at a lesser known university, a province and a subject that is useful at home.',
    zh: '每年、每个国家的名额不一样，中国大使馆或者本国教育部会公布。2018年大概有6.3万学生有政府奖学金，八个留学生里有一个。也申请名气小一点的大学和省市奖学金，机会更大。',
  },
  portalDown: {
    page: 'scholarships',
    fr: 'Essayez un autre navigateur, un ordinateur plutôt qu’un téléphone, et le matin tôt : le site est surchargé dans les derniers jours. Enregistrez chaque page, et des fichiers de petite taille en PDF. Faites une capture d’écran de l’erreur et envoyez-la avant la date limite à l’université ou à l’ambassade : elles disent s’il y a un autre moyen.',
    en: 'Try another browser, a computer rather than a phone, and early in the morning: the site is overloaded in the last days. Save each page, and keep your PDF files small. Take a screenshot of the error and send it to the university or the embassy before the deadline: they’ll tell you if there’s another way.',
    zh: '换一个浏览器，用电脑，早上试，最后几天网站很慢。每一页都保存，PDF文件要小。把错误截图，在截止以前发给大学或者大使馆，问有没有别的办法。',
  },
};

/** Living and working in China. */
import { cost } from '../cities';
import type { Topics } from '.';

export const living: Topics = {
  living: {
    page: 'cities',
    fr: '· Visa : il dépend du motif (études, travail, famille). Les règles changent : seule l’ambassade de Chine, ou visaforchina.cn, fait foi.\n· Logement : on loue souvent meublé, avec une caution. Hors de l’hôtel, on se déclare à la police dans les 24 heures qui suivent l’arrivée.\n· Coût de la vie : le loyer pèse le plus. Pékin, Shanghai et Shenzhen sont les villes les plus chères ; à l’intérieur du pays, on dépense bien moins. Comparez des annonces récentes avant de décider.',
    en: '· Visa: it depends on why you come (study, work, family). The rules change, so rely only on the Chinese embassy or visaforchina.cn.\n· Housing: flats are often let furnished, with a deposit. If you don’t stay in a hotel, you register with the police within 24 hours of arriving.\n· Cost of living: rent weighs most. Beijing, Shanghai and Shenzhen are the most expensive; inland cities cost much less. Compare recent adverts before you decide.',
    zh: '· 签证：要看你来做什么（学习、工作、探亲）。规定常常变，请以中国大使馆或 visaforchina.cn 为准。\n· 住房：出租的房子多半带家具，要交押金。不住酒店的话，到达后24小时内要去派出所登记。\n· 生活费：房租最多。北京、上海、深圳最贵，内地城市便宜不少。决定以前，先看看最近的租房信息。',
  },
  renting: {
    page: 'cities',
    fr: 'Demandez un contrat écrit, et vérifiez que le bailleur est bien le propriétaire. On paie le plus souvent une caution et plusieurs mois d’avance : 押一付三 (yā yī fù sān) veut dire un mois de caution et trois mois de loyer. Dans les 24 heures après l’emménagement, déclarez votre adresse au poste de police du quartier.\nUne phrase utile : 房租一个月多少钱？ (Quel est le loyer mensuel ?)',
    en: 'Ask for a written contract, and check that the landlord really owns the flat. You usually pay a deposit and several months in advance: 押一付三 (yā yī fù sān) means one month’s deposit and three months’ rent. Once you’ve moved in, register your address at the local police station within 24 hours.\nA useful sentence: 房租一个月多少钱？ (How much is the rent a month?)',
    zh: '一定要签书面合同，也要看看房东是不是真的业主。一般要交押金，再先付几个月的房租：「押一付三」就是一个月押金、三个月房租。住进去以后，24小时内到附近的派出所登记。',
  },
  work: {
    page: 'news',
    fr: 'En général, il faut une offre d’emploi, une licence et deux ans d’expérience, un casier judiciaire vierge, et avoir entre 18 et 60 ans. C’est l’employeur qui commence :\n1. Il demande le permis de travail, avec votre diplôme et votre casier, légalisés.\n2. Avec sa notification, vous demandez le visa de travail (type Z) à l’ambassade de Chine.\n3. Dans les 30 jours après l’arrivée, la police vous donne le titre de séjour.\nComptez un à trois mois en tout, dont une à deux semaines pour le visa. On ne travaille jamais avec un visa de tourisme. Parler chinois, même moyennement, ouvre bien plus de postes.',
    en: 'As a rule you need a job offer, a bachelor’s degree and two years’ experience, a clean criminal record, and to be between 18 and 60. The employer begins:\n1. They apply for the work permit, with your degree and police certificate, legalised.\n2. With its notice you apply for the work visa (type Z) at the Chinese embassy.\n3. Within 30 days of arriving, the police give you the residence permit.\nAllow one to three months in all, of which one to two weeks for the visa. You can never work on a tourist visa. Speaking Chinese, even at a middling level, opens many more jobs.',
    zh: '一般要有公司要你、本科毕业、两年经验、无犯罪记录，年龄18到60岁。由公司开始办：\n1. 公司用你的学位证和无犯罪证明（都要认证）申请工作许可。\n2. 你拿着许可通知，去中国大使馆办工作签证（Z字）。\n3. 到了以后30天以内，去公安局办居留许可。\n一共一到三个月，签证本身一两周。旅游签证不能工作。会说一点儿中文，机会多很多。',
  },
  teachLanguages: {
    page: 'news',
    fr: 'Il faut une licence, dans n’importe quelle matière : sans elle, pas de permis de travail. S’y ajoutent deux ans d’expérience ou un certificat d’enseignement (TEFL de 120 heures, par exemple), et un casier vierge.\n· Passeport : pour l’anglais, beaucoup de villes veulent celui d’un pays comme le Royaume-Uni, les États-Unis ou l’Afrique du Sud ; pour le français, d’un pays francophone. Avec un autre, c’est plus difficile.\n· Salaire : souvent 10 000 à 20 000 yuans par mois avant impôt (2025), parfois avec un logement.\n· Papiers : diplôme et casier légalisés, visite médicale ; l’école demande le permis. Faites-lui confirmer avant de signer que votre passeport convient.',
    en: 'You need a bachelor’s degree, in any subject: without one there’s no work permit. Add two years’ experience or a teaching certificate (a 120-hour TEFL, say), and a clean criminal record.\n· Passport: for English, many cities want one of a country such as Britain, the United States or South Africa. With another one it’s harder, even if you grew up with English.\n· Pay: often 10,000 to 20,000 yuan a month before tax (2025), sometimes with a flat.\n· Papers: degree and police certificate, legalised, and a medical; the school applies for the permit. Have it confirm before you sign that your passport will do.',
    zh: '要有本科学历，什么专业都行；没有本科，办不了工作许可。还要两年经验或者教学证书（比如120小时的TEFL），无犯罪记录。\n· 护照：教英语，很多城市要英国、美国、南非等国家的；教法语，要说法语的国家的。别的护照难一些。\n· 工资：税前一个月一万到两万块左右（2025年），有时候有住房。\n· 文件：学位证和无犯罪证明要认证，还要体检；由学校申请许可。签合同以前，请学校确认你的护照可以。',
  },
  registerAddress: {
    page: 'cities',
    fr: 'Oui. Quand on ne dort pas à l’hôtel, on se déclare au poste de police du quartier dans les 24 heures qui suivent l’arrivée, avec son passeport et la personne qui vous loge, ou son adresse. Dans beaucoup de villes, cela se fait aussi en ligne. À l’hôtel, la réception s’en charge.',
    en: 'Yes. If you don’t stay in a hotel, you register at the local police station within 24 hours of arriving, with your passport and your host, or the address. In many cities it can be done online, too. In a hotel, the desk does it for you.',
    zh: '要。不住酒店的话，到了以后24小时内去附近的派出所登记，带护照，最好跟主人一起去。很多城市也可以在网上办。住酒店，酒店会帮你登记。',
  },
  schools: {
    page: 'cities',
    fr: 'Deux voies. Les écoles internationales enseignent en anglais, parfois en français ; elles coûtent cher et ont des listes d’attente : écrivez-leur plusieurs mois avant. Les écoles publiques acceptent aussi des enfants étrangers dans beaucoup de quartiers ; les cours sont en chinois, et elles demandent le titre de séjour et la déclaration d’adresse. Demandez au bureau de l’éducation du quartier, et à votre employeur s’il paie une partie.',
    en: 'There are two ways. International schools teach in English; they are expensive and have waiting lists, so write to them months ahead. State schools take foreign children in many districts, too; lessons are in Chinese, and they ask for the residence permit and the registration of your address. Ask the district’s education office, and your employer whether it pays a part.',
    zh: '有两种。国际学校用英语上课，很贵，常常要等，所以要提前几个月联系。很多地方的公立学校也收外国孩子，用中文上课，要居留许可和住宿登记。请问所在区的教育局，也问问公司付不付一部分学费。',
  },
  bankAccount: {
    page: 'cities',
    fr: 'Avec un passeport, un numéro de téléphone chinois et en général un titre de séjour, on ouvre un compte dans une grande agence, par exemple à la Banque de Chine ; demandez-lui d’abord quels papiers elle veut. Des proches peuvent y virer de l’argent depuis l’étranger. En voyage, on s’en passe : liez votre carte à Alipay ou WeChat.',
    en: 'With a passport, a Chinese phone number and mostly a residence permit, you open an account at a large branch, for example of the Bank of China; ask first which papers it wants. Relatives can transfer money to it from abroad. On a trip you don’t need one: link your card to Alipay or WeChat.',
    zh: '带着护照、中国手机号，一般还要居留许可，去大的银行办，先问要什么材料。来旅行不用开户：把银行卡加到支付宝或者微信里，现金可以在有Visa或者Mastercard标志的机器上取。',
  },
  extendVisa: {
    page: 'cities',
    fr: 'Adressez-vous au service des entrées et sorties de la police (出入境) de votre ville, avec votre passeport et la déclaration d’adresse : au moins 7 jours avant la fin d’un visa, 30 jours avant celle d’un titre de séjour. Rester trop longtemps peut coûter une amende par jour, ou pire. Questions : 12367, la ligne de l’immigration.',
    en: 'Go to the exit-entry office of the police (出入境) in your city with your passport and the registration of your address: at least 7 days before a visa ends, 30 days before a residence permit does. Staying too long can cost a fine for each day, or worse. Questions: 12367, the immigration line.',
    zh: '带着护照和住宿登记，去当地公安局的出入境大厅：签证到期以前至少7天，居留许可到期以前至少30天。超过时间可能每天罚款，严重的还会被拘留。有问题打移民管理局的电话：12367。',
  },
  friends: {
    page: 'discover',
    fr: 'Les clubs de sport, les cours, les échanges linguistiques et les groupes WeChat de votre ville ou de votre université sont de bons débuts. Proposez un repas : on s’invite volontiers à table. Quelques phrases en chinois font sourire, même avec des fautes.',
    en: 'Sports clubs, classes, language exchanges and the WeChat groups of your city or university are good places to start. Suggest a meal: people gladly meet at table. A few sentences in Chinese make people smile, mistakes and all.',
    zh: '可以参加运动、上课、语言交换，也可以加你那个城市或者大学的微信群。请别人一起吃饭最容易。说几句中文，说错了也没关系。',
  },
  pets: {
    page: 'cities',
    fr: 'Un chien ou un chat par personne peut entrer, avec une puce, un carnet de vaccination contre la rage et un certificat sanitaire officiel. Selon le pays, une quarantaine de 30 jours est possible. Demandez à l’ambassade et à la compagnie aérienne plusieurs mois avant.',
    en: 'One dog or cat per person can enter, with a microchip, rabies vaccinations and an official health certificate. Depending on the country, a quarantine of 30 days is possible. Ask the embassy and the airline months ahead.',
    zh: '一个人可以带一只狗或者猫，要有芯片、狂犬疫苗记录和官方健康证明。有的国家来的动物要隔离30天。提前几个月问大使馆和航空公司。',
  },
  pollution: {
    page: 'health',
    fr: 'L’air s’est nettement amélioré depuis dix ans, mais il reste chargé certains jours d’hiver dans le Nord ; à Pékin, il est le meilleur de mai à octobre. Regardez l’indice du jour (AQI) ; au-dessus de 150, portez un masque et limitez l’effort dehors. Avec de l’asthme, emportez deux inhalateurs et demandez un plan à votre médecin ; si vous respirez mal : 120.',
    en: 'The air has got much better in the past ten years, but is still bad on some winter days in the north; in Beijing it’s best from May to October. Look at the day’s index (AQI); above 150, wear a mask and take it easy outside. With asthma, bring two inhalers and ask your doctor for a plan; if you have trouble breathing: 120.',
    zh: '十年来空气好了很多，不过北方冬天有时候还不太好，北京五月到十月最好。看当天的空气指数（AQI），超过150就戴口罩，少在外面运动。有哮喘的人带两个吸入器，出发以前问医生；呼吸困难打120。',
  },
  rentPrice: {
    page: 'cities',
    fr: `Je n’ai pas les loyers du jour, qui changent vite ; les annonces de Beike (ke.com) les donnent pour chaque quartier. Comme repère : à Wuhan, une personne vit avec environ ${cost('武汉', 'fr')} yuans par mois, logement compris, à Shenzhen avec ${cost('深圳', 'fr')}. Les villes de l’intérieur, comme Chengdu ou Wuhan, sont bien moins chères que Pékin et Shanghai.`,
    en: `I don’t have today’s rents, which change fast; the adverts on Beike (ke.com) give them for each district. As a guide: in Wuhan one person lives on about ${cost('武汉', 'en')} yuan a month, rent included, in Shenzhen on ${cost('深圳', 'en')}. Inland cities such as Chengdu or Wuhan are much cheaper than Beijing and Shanghai.`,
    zh: `我没有今天的房租，变化很快；可以看贝壳网（ke.com）上每个地方的信息。参考一下：在武汉，一个人一个月大概用${cost('武汉', 'zh')}元，包括房租；在深圳大概${cost('深圳', 'zh')}元。成都、武汉这样的内地城市比北京和上海便宜得多。`,
  },
  familyComes: {
    page: 'cities',
    fr: 'Oui : le conjoint et les enfants de moins de 18 ans de qui étudie ou travaille en Chine peuvent demander un visa S1 (plus de 180 jours) ou S2 (moins longtemps), avec l’acte de mariage ou de naissance traduit. Ce visa ne permet pas de travailler. Avec une chambre sur le campus, il faudra souvent louer un appartement.',
    en: 'Yes: husbands, wives and children under 18 of those who study or work in China can apply for an S1 visa (more than 180 days) or S2 (shorter), with the marriage or birth certificate translated. It doesn’t allow them to work. Campus rooms are mostly for one student, so you may have to rent a flat.',
    zh: '可以：在中国学习或者工作的人，丈夫、妻子和不到18岁的孩子可以申请S1签证（180天以上）或者S2签证（短期），要翻译好的结婚证或者出生证明。这种签证不能工作。学校宿舍多半不能一家人住，要自己租房。',
  },
  buyHome: {
    page: 'cities',
    fr: 'Oui, sous conditions : en général un logement pour y habiter soi-même, si l’on étudie ou travaille en Chine ; chaque ville ajoute ses conditions, et elles changent. Le terrain reste à l’État, avec un droit d’usage de 70 ans. Demandez au service du logement de la ville, et prenez un avocat.',
    en: 'Yes, with conditions: as a rule a home to live in yourself, if you study or work in China; each city adds its own conditions, and they change. The land stays with the state, with a right of use of 70 years. Ask the city’s housing office, and take a lawyer.',
    zh: '可以，有条件：一般要在中国学习或者工作，买来自己住；每个城市还有自己的条件，也会变。土地是国家的，使用期70年。请问当地的住房部门，最好找律师。',
  },
  grandparents: {
    page: 'culture',
    fr: 'La famille reste au centre. Les grands-parents gardent souvent les petits-enfants, et vivent avec eux ou tout près ; en ville, les jeunes couples ont de plus en plus leur propre logement. On s’occupe de ses parents âgés, et tout le monde rentre pour le Nouvel An.',
    en: 'The family is still at the centre. Grandparents often look after the grandchildren, and live with them or close by; in cities, young couples more and more have a home of their own. People care for their old parents, and everybody goes home for New Year.',
    zh: '家庭很重要。爷爷奶奶常常帮忙带孩子，一起住或者住得很近；城市里的年轻人越来越多自己住。大家照顾老人，过年都回家。',
  },
  nanny: {
    page: 'cities',
    fr: 'On l’appelle 阿姨 (āyí). Passez par une agence du quartier (家政公司), des voisins ou le groupe WeChat des parents ; demandez une copie de la carte d’identité, un certificat médical, et faites quelques jours d’essai. Fixez par écrit les heures, les congés et le prix.',
    en: 'She’s called 阿姨 (āyí). Ask a local agency (家政公司), neighbours or the parents’ WeChat group; ask for a copy of her identity card and a health certificate, and try it for a few days. Put hours, holidays and pay in writing.',
    zh: '大家叫「阿姨」。可以找附近的家政公司、邻居或者家长微信群。看身份证和健康证，先试几天，时间、休息和工资写清楚。',
  },
  westernFood: {
    page: 'cities',
    fr: 'Oui, dans les grandes villes : boulangeries, cafés et rayons importés sont nombreux, et tout se commande par téléphone. Le pain chinois est souvent sucré, et le fromage cher ; dans une petite ville, on en trouve peu.',
    en: 'Yes, in big cities: there are plenty of bakeries, cafés and shelves of imported food, and everything can be ordered by phone. Chinese bread is often sweet, and cheese is dear; in small towns there’s little of either.',
    zh: '大城市有：面包店、咖啡馆和进口食品很多，也可以用手机买。中国面包常常是甜的，奶酪比较贵，小地方不多。',
  },
};

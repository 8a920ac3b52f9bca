/** Living and working in China. */
import type { Topics } from '.';

/**
 * Holds ready-made answers about moving to, living in and working in China, each with one page key
 * and a French, English and Chinese text. Longer answers carry their own layout: \n starts a new
 * line, and the numbers or dots before each step are ordinary characters of the string. Several
 * facts recur and must stay in agreement: registering within 24 hours, the residence permit within
 * 30 days, and one month's deposit plus three months' rent, so four months' rent at the start. The
 * languages differ on purpose-specific details, such as passports for teaching French or the
 * countries named for pets, so compare all three before copying a change across.
 */
export const living: Topics = {
  living: {
    page: 'cities',
    fr: 'Dans l’ordre, six mois avant :\n1. Le visa, selon le motif (études, travail, famille) : les règles du moment sont sur visaforchina.cn.\n2. L’école des enfants, s’il y en a : les listes d’attente sont longues.\n3. Diplômes et acte de mariage traduits, avec apostille ; assurance, vaccins, réserve de médicaments.\n4. Sur place : un hôtel deux semaines, puis un appartement, souvent meublé, avec un mois de caution et trois d’avance.\n5. La police dans les 24 heures, une carte SIM, la banque, et le titre de séjour dans les 30 jours.\nLa vie est pratique et sûre : tout se fait par téléphone. Ce qui pèse : la langue, le loyer des grandes villes, les sites étrangers bloqués.',
    en: 'In this order, from six months before:\n1. The visa, depending on why you come (study, work, family): today’s rules are on visaforchina.cn.\n2. School for the children, if there are any: waiting lists are long.\n3. Degrees and marriage certificate translated, with an apostille; insurance, vaccinations, a supply of medicine.\n4. There: a hotel for two weeks, then a flat, often furnished, with a month’s deposit and three months’ rent ahead.\n5. The police within 24 hours, a SIM card, the bank, and the residence permit within 30 days.\nLife is practical and safe: everything is done by phone. What weighs: the language, rents in the large cities, blocked foreign sites.',
    zh: '提前六个月，按这个顺序准备：\n1. 签证：看你来做什么（学习、工作、探亲），最新的规定在 visaforchina.cn。\n2. 孩子的学校，常常要排队。\n3. 翻译毕业证和结婚证，办附加证明书；买保险，打疫苗，带够药。\n4. 到了先住两个星期酒店，再租房，多半带家具，一个月押金，先付三个月。\n5. 24小时内去派出所登记，办电话卡和银行卡，30天内办居留许可。\n生活方便、安全，什么都用手机。难的是语言、大城市的房租，还有很多外国网站打不开。',
  },
  renting: {
    page: 'cities',
    fr: 'Un étranger peut louer presque partout ; certains propriétaires refusent, alors prévoyez une ou deux semaines de recherche.\n1. Cherchez sur Beike (ke.com) ou Ziroom (自如), dans une agence du quartier, ou par collègues et groupes WeChat.\n2. Visitez toujours avant de payer, et demandez le titre de propriété (房产证) et la carte d’identité du bailleur.\n3. Signez un contrat écrit. 押一付三 (yā yī fù sān), un mois de caution et trois de loyer d’avance, est l’usage ; l’agence prend un demi-mois à un mois de loyer.\n4. Photographiez tout le premier jour, et déclarez votre adresse à la police dans les 24 heures.',
    en: 'Foreigners can rent nearly everywhere; some landlords refuse, so allow a week or two to look.\n1. Search on Beike (ke.com) or Ziroom (自如), at an agency in the neighbourhood, or through colleagues and WeChat groups.\n2. Always see the flat before you pay, and ask for the proof of ownership (房产证) and the landlord’s identity card.\n3. Sign a written contract. 押一付三 (yā yī fù sān), one month’s deposit and three months’ rent ahead, is usual; an agency takes half a month’s to a month’s rent.\n4. Photograph everything on the first day, and register your address with the police within 24 hours.',
    zh: '外国人差不多在哪儿都可以租房，有的房东不愿意，所以准备找一两个星期。\n1. 在贝壳（ke.com）、自如上找，或者找附近的中介，问同事和微信群。\n2. 先看房再付钱，看房产证和房东的身份证。\n3. 签书面合同。一般「押一付三」：一个月押金，先付三个月房租；中介费是半个月到一个月的房租。\n4. 第一天把房子都拍下来，24小时内去派出所登记。',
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
    fr: 'Oui, dans les 24 heures qui suivent l’arrivée. À l’hôtel, la réception s’en charge.\nChez un ami ou dans un appartement, allez au poste de police du quartier (派出所, pàichūsuǒ) avec votre passeport et, si possible, la personne qui vous loge, sa carte d’identité et le bail ou le titre de propriété. C’est gratuit et prend quelques minutes ; dans beaucoup de villes, cela se fait aussi en ligne.\nGardez le reçu : on le demande pour un titre de séjour. À refaire après un déménagement ou un nouveau visa.\nEn retard ? Allez-y aujourd’hui et dites que vous ne saviez pas : la première fois, c’est souvent un avertissement ; la loi permet jusqu’à 2 000 yuans d’amende.',
    en: 'Yes, within 24 hours of arriving. In a hotel, the desk does it for you.\nWith a friend or in a flat, go to the local police station (派出所, pàichūsuǒ) with your passport and, if possible, your host, their identity card, and the lease or proof of ownership. It’s free and takes a few minutes; in many cities it can be done online, too.\nKeep the slip: you’ll need it for a residence permit. Do it again after a move or with a new visa.\nLate? Go today and say that you didn’t know: the first time it’s often a warning; the law allows a fine of up to 2,000 yuan.',
    zh: '要，到了以后24小时内登记。住酒店，酒店会帮你办。\n住朋友家或者租的房子，就去附近的派出所，带护照，最好跟主人一起去，带上他的身份证、租房合同或者房产证。不收钱，几分钟就好；很多城市也可以在网上办。\n登记表要留好，办居留许可要用。搬家或者换了签证以后要再登记。\n晚了？今天就去，说自己不知道：第一次常常是警告，法律规定最多可以罚2000元。',
  },
  schools: {
    page: 'cities',
    fr: 'Deux voies :\n· L’école publique prend les enfants étrangers dans beaucoup de quartiers, presque gratuitement. Les cours sont en chinois : jusqu’à 8 ou 9 ans, un enfant s’y fait en quelques mois ; plus tard, c’est dur.\n· L’école internationale enseigne en anglais : 150 000 à 350 000 yuans par an dans les grandes villes (2025), plus le bus et la cantine. Les écoles bilingues chinoises coûtent moins. Faites inscrire ces frais dans le contrat de travail.\nIl faut en général le passeport, le titre de séjour, l’adresse enregistrée, le carnet de vaccination et les bulletins. Écrivez six mois avant : il y a des listes d’attente. Pour l’école publique, voyez le bureau de l’éducation du district.',
    en: 'There are two ways:\n· State schools take foreign children in many districts, almost for free. Lessons are in Chinese: up to 8 or 9, a child gets used to that within months; later it’s hard.\n· International schools teach in English: 150,000 to 350,000 yuan a year in large cities (2025), plus bus and lunch. Chinese bilingual schools cost less. Have these fees written into the job contract.\nThey mostly want the passport, residence permit, registered address, vaccination record and school reports. Write six months ahead, as there are waiting lists. For a state school, ask the district’s education office.',
    zh: '有两种办法：\n· 公立学校：很多区收外国孩子，差不多不要钱，用中文上课。八九岁以前，几个月就习惯了，大一点就难。\n· 国际学校：用英语上课，大城市一年十五万到三十五万元（2025年），校车和午饭另外算。中国的双语学校便宜一点。最好把学费写进工作合同。\n一般要护照、居留许可、登记的地址、疫苗本和成绩单。提前六个月联系，常常要排队。公立学校问区教育局。',
  },
  bankAccount: {
    page: 'cities',
    fr: 'Allez vous-même dans une grande agence (Bank of China, ICBC), par exemple celle du campus, avec :\n· votre passeport et votre titre de séjour, ou le visa et la lettre d’admission ou de travail ;\n· un numéro de téléphone chinois à votre nom ;\n· votre adresse enregistrée à la police, et parfois votre numéro fiscal.\nC’est gratuit, et la carte est donnée le jour même. Si une agence refuse, ou si votre nom est trop long, essayez-en une plus grande ou demandez au service international. Vos proches peuvent y virer de l’argent de l’étranger ; reliez-la ensuite à Alipay et WeChat. En voyage, un compte est inutile.',
    en: 'Go in person to a large branch (Bank of China, ICBC), such as the one on campus, with:\n· your passport and residence permit, or the visa and the letter of the university or employer;\n· a Chinese phone number in your own name;\n· the address you registered with the police, and sometimes your tax number.\nIt’s free, and you get the card the same day. If a branch refuses, or your name is too long, try a larger one or ask the international office. Relatives can transfer money to it from abroad; then link it to Alipay and WeChat. On a trip you don’t need an account.',
    zh: '自己去大一点的银行，比如中国银行、工商银行，或者学校里的银行，带：\n· 护照和居留许可，或者签证和录取通知书、公司的信；\n· 自己名字的中国手机号；\n· 在派出所登记的地址，有时候还要税号。\n开户不要钱，当天拿到卡。银行不给开，或者名字太长，就去更大的银行，或者请国际处帮忙。家人可以从国外汇钱来；再把卡绑到支付宝和微信。旅行不用开账户。',
  },
  extendVisa: {
    page: 'cities',
    fr: 'Le plus souvent oui, au service des entrées et sorties de la police (出入境) de votre ville : au moins 7 jours avant la fin d’un visa, 30 jours avant celle d’un titre de séjour.\nApportez le passeport, une photo, le reçu d’enregistrement de votre adresse, et ce qui explique votre séjour : billet de retour, lettre de l’université ou de l’employeur. Comptez environ 7 jours ouvrables ; un reçu remplace le passeport, et l’on ne sort pas de Chine pendant ce temps. Un visa de tourisme se prolonge en général de 30 jours au plus.\nQuestions : 12367, en anglais aussi.',
    en: 'Mostly yes, at the exit-entry office of the police (出入境) in your city: at least 7 days before a visa ends, 30 days before a residence permit does.\nTake your passport, a photo, the slip from registering your address, and whatever explains your stay: a ticket home, a letter from the university or employer. Allow about 7 working days; a receipt replaces the passport, and you can’t leave China meanwhile. A tourist visa is usually extended by 30 days at most.\nQuestions: 12367, in English too.',
    zh: '一般可以，去所在城市的公安局出入境办理：签证到期前至少7天，居留许可到期前30天。\n带护照、照片、住宿登记表，还有说明为什么要留下的材料：回程机票、学校或者公司的信。大概要7个工作日，这段时间用回执代替护照，不能出国。旅游签证一般最多延长30天。\n有问题打12367，也说英语。',
  },
  friends: {
    page: 'discover',
    fr: 'Les clubs de sport, les cours, les échanges linguistiques et les groupes WeChat de votre ville ou de votre université sont de bons débuts. Proposez un repas : on s’invite volontiers à table. Quelques phrases en chinois font sourire, même avec des fautes.',
    en: 'Sports clubs, classes, language exchanges and the WeChat groups of your city or university are good places to start. Suggest a meal: people gladly meet at table. A few sentences in Chinese make people smile, mistakes and all.',
    zh: '可以参加运动、上课、语言交换，也可以加你那个城市或者大学的微信群。请别人一起吃饭最容易。说几句中文，说错了也没关系。',
  },
  pets: {
    page: 'cities',
    fr: 'Oui, un chien ou un chat par voyageur. Il faut une puce, deux vaccins contre la rage, un test des anticorps de la rage dans un laboratoire agréé, et un certificat de santé officiel fait peu avant le départ.\nSi tout est en règle, l’animal sort en général avec vous le jour même ; sinon, c’est une quarantaine de 30 jours. D’une vingtaine de pays, dont le Royaume-Uni, la Suisse et la Suède, le test n’est pas demandé.\nCommencez quatre mois avant : demandez à votre vétérinaire, à la compagnie aérienne, et vérifiez les règles du moment sur customs.gov.cn.',
    en: 'Yes, one dog or cat per traveller. It needs a microchip, two rabies vaccinations, a rabies antibody test from an approved laboratory, and an official health certificate made shortly before you leave.\nIf everything is in order, the animal usually leaves with you the same day; if not, there’s a quarantine of 30 days. From some twenty countries, the United Kingdom, Ireland and Australia among them, the test isn’t asked for.\nBegin four months ahead: ask your vet and the airline, and check the rules of the day on customs.gov.cn.',
    zh: '可以，每人带一只狗或者一只猫。要有芯片，打过两次狂犬病疫苗，有认可的实验室做的抗体检测，还有出发前不久办的官方健康证明。\n材料都齐，一般当天就能带走；不齐要隔离30天。从英国、瑞士、澳大利亚等二十来个国家和地区来，不用检测抗体。\n提前四个月准备，问兽医和航空公司，最新的规定看 customs.gov.cn。',
  },
  pollution: {
    page: 'health',
    fr: 'L’air s’est nettement amélioré depuis dix ans, mais il reste chargé certains jours d’hiver dans le Nord ; à Pékin, il est le meilleur de mai à octobre. Regardez l’indice du jour (AQI) ; au-dessus de 150, portez un masque et limitez l’effort dehors. Avec de l’asthme, emportez deux inhalateurs et demandez un plan à votre médecin ; si vous respirez mal : 120.',
    en: 'The air has got much better in the past ten years, but is still bad on some winter days in the north; in Beijing it’s best from May to October. Look at the day’s index (AQI); above 150, wear a mask and take it easy outside. With asthma, bring two inhalers and ask your doctor for a plan; if you have trouble breathing: 120.',
    zh: '十年来空气好了很多，不过北方冬天有时候还不太好，北京五月到十月最好。看当天的空气指数（AQI），超过150就戴口罩，少在外面运动。有哮喘的人带两个吸入器，出发以前问医生；呼吸困难打120。',
  },
  rentPrice: {
    page: 'cities',
    fr: 'En gros, pour un studio ou un deux-pièces simple, par mois (2025) :\n· Wuhan, Chengdu, Chongqing, Xi’an, Kunming : 1 500 à 3 000 yuans.\n· Canton, Hangzhou, Nankin, Suzhou : 2 500 à 4 500.\n· Shenzhen : 3 500 à 6 000.\n· Pékin et Shanghai : 4 500 à 8 000, plus au centre.\nUne chambre en colocation coûte environ la moitié ; un logement pour une famille, le double. Comptez en plus un mois de caution, souvent trois mois d’avance, et les charges. Les annonces du jour sont sur Beike (ke.com), quartier par quartier.',
    en: 'Roughly, for a studio or a simple one-bedroom flat, a month (2025):\n· Wuhan, Chengdu, Chongqing, Xi’an, Kunming: 1,500 to 3,000 yuan.\n· Guangzhou, Hangzhou, Nanjing, Suzhou: 2,500 to 4,500.\n· Shenzhen: 3,500 to 6,000.\n· Beijing and Shanghai: 4,500 to 8,000, more in the centre.\nA room in a shared flat costs about half; a home for a family, twice as much. Add a month’s deposit, often three months’ rent ahead, and the bills. Today’s adverts are on Beike (ke.com), district by district.',
    zh: '一居室一个月大概（2025年）：\n· 武汉、成都、重庆、西安、昆明：1500到3000元。\n· 广州、杭州、南京、苏州：2500到4500元。\n· 深圳：3500到6000元。\n· 北京和上海：4500到8000元，市中心更贵。\n合租一间大概一半，一家人住要两倍。还要一个月押金，常常先付三个月，水电另外算。今天的房租看贝壳网（ke.com）。',
  },
  familyComes: {
    page: 'cities',
    fr: 'Oui : le conjoint, les parents et les enfants de moins de 18 ans de qui étudie ou travaille en Chine peuvent demander un visa S1, pour plus de 180 jours. Pour une visite plus courte, c’est le S2, ouvert aussi aux frères et sœurs.\nIl faut l’acte de mariage ou de naissance, traduit et avec apostille ou légalisation, une lettre d’invitation, et la copie du passeport et du titre de séjour de celui qui est en Chine. Il part donc souvent le premier. Avec un S1, demandez le titre de séjour dans les 30 jours.\nCe visa ne permet pas de travailler. Les chambres du campus sont en général pour une personne : prévoyez un appartement. Une bourse ne paie rien pour la famille.',
    en: 'Yes: the husband, wife, parents and children under 18 of somebody who studies or works in China can apply for an S1 visa, for more than 180 days. For a shorter visit it’s the S2, which is open to brothers and sisters, too.\nYou need the marriage or birth certificate, translated and with an apostille or legalised, a letter of invitation, and copies of the passport and residence permit of the one who is in China; so that person often goes first. With an S1, apply for the residence permit within 30 days.\nThis visa doesn’t allow work. Campus rooms are mostly for one, so plan for a flat. A scholarship pays nothing for the family.',
    zh: '可以：在中国学习或者工作的人，丈夫、妻子、父母和18岁以下的孩子可以申请S1签证（180天以上）。时间短一点办S2签证，兄弟姐妹也可以。\n要结婚证或者出生证，翻译好，办附加证明书或者认证；还要邀请信，和在中国那个人的护照、居留许可复印件，所以常常一个人先去。拿S1的，30天内办居留许可。\n这种签证不能工作。学校宿舍多半只住学生，要准备租房。奖学金不包括家人。',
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
  lifeThere: {
    page: 'cities',
    fr: 'Pratique et animée, surtout en ville : on se sent en sécurité à toute heure, les trains et le métro sont excellents, tout se paie et se livre par téléphone, et l’on mange bien pour peu. Plus difficile : la langue au quotidien, les sites étrangers bloqués, les papiers, la foule, et la famille au loin. Les premiers mois demandent de la patience ; avec quelques centaines de mots et un ou deux amis sur place, presque tout devient plus simple.',
    en: 'Convenient and lively, above all in towns: you feel safe at any hour, trains and the metro are excellent, everything is paid for and delivered by phone, and good food costs little. Harder: the language every day, blocked foreign sites, paperwork, crowds, and family far away. The first months take patience; with a few hundred words and a friend or two there, nearly everything gets easier.',
    zh: '方便又热闹：晚上出门也安全，高铁和地铁很好，付钱、送货都用手机，吃得好又便宜。难的是语言、打不开的外国网站、手续、人多，还有离家远。头几个月要有耐心；会几百个词、有一两个朋友以后，就容易多了。',
  },
};

/** Working in China, or with it. */
import type { Topics } from '.';

/**
 * Answers that lean on the same facts, so they change together: the bachelor's degree and two
 * years' experience stand in both `skilledWorker` and `jobOffers`, and the employer applying for
 * the permit in `touristWork`, `jobContract` and `jobOffers`. Figures must match in each language,
 * as with the 4,500 to 6,500 yuan in `internships`, though the wording is freer. In
 * `workingHours`, 9 to 21 hours is twelve a day, and six days make 72, against the forty of the
 * law; the average of 49 carries its year because it will shift. The `\n` in the longer texts are
 * real line breaks, so whatever shows them must keep these for the points to stay apart.
 */
export const jobs: Topics = {
  touristWork: {
    page: 'news',
    fr: 'Non, n’acceptez pas : avec un visa de tourisme, travailler est interdit, et c’est vous qui risquez l’amende, la détention et l’expulsion. Un vrai employeur demande d’abord le permis de travail ; avec sa notification, vous obtenez un visa Z avant de partir. S’il refuse, cherchez ailleurs.',
    en: 'No, don’t accept: working on a tourist visa is illegal, and it’s you who risks a fine, detention and deportation. A real employer first applies for the work permit; with its notice you get a Z visa before you travel. If they refuse, look elsewhere.',
    zh: '不可以：旅游签证不能工作，被罚款、拘留、送回国的是你。正规的公司先申请工作许可，你拿着通知办Z签证再来。对方不愿意，就换一家。',
  },
  jobContract: {
    page: 'news',
    fr: 'Avant de signer, demandez par écrit :\n· qui est l’employeur exactement, où vous travaillerez et pour combien de temps ;\n· le salaire, sa monnaie, le jour de paie, les heures, les heures en plus, les congés ;\n· qui paie le logement, les billets d’avion, l’assurance maladie et accidents ;\n· qui demande le permis de travail et le visa Z, avant le départ ;\n· comment le contrat se termine, des deux côtés.\nExigez un exemplaire signé dans une langue que vous lisez. Ne remettez jamais votre passeport à garder, et ne payez rien pour être embauché. Le service du travail de votre pays ou un syndicat peut le relire.',
    en: 'Before you sign, ask in writing:\n· who exactly the employer is, where you’ll work and for how long;\n· the pay, its currency, the payday, hours, overtime, holidays;\n· who pays for housing, flights, health and accident insurance;\n· who applies for the work permit and Z visa, before you leave;\n· how the contract ends, on both sides.\nInsist on a signed copy in a language you read. Never hand over your passport for safekeeping, and pay nothing to get the job. Your country’s labour office or a union can read it through.',
    zh: '签字以前，请对方写清楚：\n· 公司是哪家，在哪儿工作，做多久；\n· 工资多少、什么货币、哪天发，工作时间、加班费、假期；\n· 谁付住房、机票、医疗和意外保险；\n· 谁办工作许可和Z字签证，要在出发以前办好；\n· 双方怎么结束合同。\n要一份你看得懂、签过字的合同。护照不要交给别人保管，找工作也不要付钱。可以请本国的劳动部门或者工会看一看。',
  },
  workingHours: {
    page: 'news',
    fr: 'La loi prévoit huit heures par jour et quarante par semaine, avec des heures supplémentaires payées (une fois et demie en semaine, le double le week-end). Dans les faits, on travaille en moyenne près de 49 heures par semaine (2024), et beaucoup d’usines et de jeunes sociétés demandent six jours. Le « 996 », de 9 à 21 heures six jours sur sept, est illégal, mais n’a pas tout à fait disparu. La pause de midi dure une heure à une heure et demie. Faites écrire jours, heures et congés dans le contrat, en chinois, avant de signer.',
    en: 'The law says eight hours a day and forty a week, with overtime paid (time and a half on weekdays, double at weekends). In practice people work nearly 49 hours a week on average (2024), and many factories and young companies ask for six days. “996”, from 9 am to 9 pm six days a week, is illegal, but hasn’t quite disappeared. The lunch break lasts an hour to an hour and a half. Have days, hours and holidays written into the contract, in Chinese, before you sign.',
    zh: '法律规定一天八小时，一周四十小时，加班要付钱（平时1.5倍，周末2倍）。实际上平均一周将近49小时（2024年），很多工厂和新公司要上六天班。「996」（早九点到晚九点，一周六天）是违法的，但是还没有完全消失。中午休息一到一个半小时。签合同以前，把工作日、时间和假期用中文写清楚。',
  },
  skilledWorker: {
    page: 'companies',
    fr: 'C’est difficile sans diplôme : le permis de travail demande en général une licence et deux ans d’expérience, et les emplois manuels sont réservés aux Chinois sauf exception. Plus réaliste : les entreprises chinoises qui construisent ou fabriquent dans votre pays, et qui embauchent sur place. Ne payez jamais quelqu’un qui promet un emploi en Chine.',
    en: 'It’s hard without a degree: a work permit mostly takes a bachelor’s degree and two years’ experience, and manual jobs go to foreigners only by exception. More realistic: Chinese companies that build or manufacture in your country and hire there. Never pay anybody who promises you a job in China.',
    zh: '没有学位很难：工作许可一般要本科和两年经验，体力工作很少给外国人。更现实的是在你国家的中国公司，他们在当地招人。不要付钱给说能介绍工作的人。',
  },
  jobsWithChinese: {
    page: 'companies',
    fr: 'Dans votre pays d’abord : interprète ou assistant sur un chantier, dans l’import, la logistique, l’hôtellerie, la vente de téléphones ou de machines, ou comme guide. Avec HSK 3 ou 4, visez un poste d’assistant ; pour interpréter, il faut en général HSK 5 ou 6, et de la pratique. Demandez à l’institut Confucius et à la chambre de commerce chinoise, qui connaissent les sociétés qui recrutent.',
    en: 'In your own country first: interpreter or assistant on a building site, in importing, logistics, hotels, selling phones or machines, or as a guide. With HSK 3 or 4 aim for a job as an assistant; interpreting mostly takes HSK 5 or 6, and practice. Ask the Confucius Institute and the Chinese chamber of commerce, which know the companies that are hiring.',
    zh: '先在自己的国家找：工地、进口、物流、酒店、卖手机或者机器的公司要翻译和助理，也可以做导游。HSK 3级、4级可以试试做助理；做翻译一般要5级、6级，还要多练。问问孔子学院和中国商会。',
  },
  internships: {
    page: 'news',
    fr: 'C’est possible, souvent pour trois à six mois. Écrivez aux entreprises de votre pays installées en Chine, aux jeunes sociétés de Shanghai, Pékin ou Shenzhen, et demandez à la chambre de commerce sa liste. Il faut une convention avec votre école et le bon visa, que l’entreprise prépare : on ne fait pas de stage avec un visa de tourisme. Commencez quatre mois avant. Beaucoup de stages sont peu ou pas payés : comptez 4 500 à 6 500 yuans par mois pour vivre. Méfiez-vous des agences qui vendent des stages. Près de chez vous, les sociétés chinoises de télécoms, de ports et de construction prennent aussi des stagiaires.',
    en: 'It’s possible, often for three to six months. Write to companies from your own country in China and to young firms in Shanghai, Beijing or Shenzhen, and ask the chamber of commerce for its list. You need an agreement with your school and the right visa, which the company prepares: an internship on a tourist visa is illegal. Begin four months ahead. Many pay little or nothing: allow 4,500 to 6,500 yuan a month to live on. Be wary of agencies that sell internships. Near home, Chinese companies in telecoms, ports and construction take interns, too.',
    zh: '可以，常常是三到六个月。写信给你们国家在中国的公司、上海、北京、深圳的新公司，也可以问商会要名单。要有学校的实习协议和合适的签证，由公司准备；旅游签证不能实习。提前四个月开始。很多实习钱很少，或者没有钱，生活费一个月要4500到6500块。卖实习的中介要小心。你家附近做通信、港口、建筑的中国公司也要实习生。',
  },
  cv: {
    page: 'companies',
    fr: 'Une page, avec une photo sobre : coordonnées, poste visé, expériences de la plus récente à la plus ancienne, diplômes, langues avec le niveau HSK. En chinois, cela s’appelle 简历 (jiǎnlì). Joignez une version anglaise, et faites relire la chinoise.',
    en: 'One page, with a plain photo: contact details, the job you want, experience with the latest first, degrees, languages with your HSK level. In Chinese it’s called 简历 (jiǎnlì). Add an English version, and have the Chinese one read over.',
    zh: '简历写一页，放一张照片：联系方式、想做的工作、经历（从最近的开始）、学历、语言和HSK等级。也准备英文的。',
  },
  jobOffers: {
    page: 'news',
    fr: 'Vos chances sont bonnes avec une licence, deux ans d’expérience et un métier recherché : informatique, ingénierie, enseignement des langues, vente à l’étranger, design, cuisine d’hôtel. Avec le HSK 4, le choix s’élargit beaucoup ; sans chinois, visez Shanghai, Shenzhen ou Pékin, et des sociétés qui vendent à l’étranger.\nOù chercher : les sites des entreprises et des écoles, LinkedIn, la chambre de commerce de votre pays en Chine, les foires à l’emploi des universités. Une vraie offre nomme la société, le lieu et le salaire ; l’employeur demande lui-même le permis de travail, et ne vous fait rien payer.',
    en: 'Your chances are good with a bachelor’s degree, two years’ experience and a job in demand: computing, engineering, language teaching, sales abroad, design, hotel cooking. With HSK 4 there’s far more choice; without Chinese, aim for Shanghai, Shenzhen or Beijing, and companies that sell abroad.\nWhere to look: the sites of companies and schools, LinkedIn, your country’s chamber of commerce in China, university job fairs. A real offer names the company, place and pay; the employer applies for the work permit, and charges you nothing.',
    zh: '有本科、两年经验、做需要的人多的工作，机会就大：计算机、工程、教外语、海外销售、设计、酒店厨师。有HSK四级，选择多很多；不会中文，就去上海、深圳、北京，找做外国生意的公司。\n在哪儿找：公司和学校的网站、领英、你们国家在中国的商会、大学招聘会。真的工作会写明公司、地点和工资，由公司申请工作许可，不收你的钱。',
  },
};

/** Working in China: pay, time off, notice, and how colleagues treat each other. */

import { cost } from '../cities';
import type { Topics } from '.';

/**
 * Answers questions about jobs and office life in China, each topic giving a `page` name and
 * French, English and Chinese texts. Only `goodSalary` is partly computed: its template strings
 * call `cost` with the Chinese city name, whatever the reply language, plus a language code. Those
 * calls run once, while this object is built at module load, so `../cities` must be initialised by
 * then, and later changes there don't reach the text. The 18,000 yuan example beside them is typed
 * in, so its verdict needs rereading when costs change. Some rules appear twice: three days'
 * notice on probation stands in both `probation` and `resign`.
 */
export const office: Topics = {
  goodSalary: {
    page: 'cities',
    fr: `Comparez-le au coût de la vie : une personne seule dépense environ ${cost('深圳', 'fr')} yuans par mois à Shenzhen et ${cost('武汉', 'fr')} à Wuhan, loyer compris, et l’impôt et les cotisations prennent en gros 15 à 20 % du salaire. Avec 18 000 yuans bruts à Shenzhen, on vit bien seul et l’on épargne ; pour une famille, c’est juste. Demandez aussi le logement, l’assurance et la prime de fin d’année.`,
    en: `Compare it with the cost of living: one person spends about ${cost('深圳', 'en')} yuan a month in Shenzhen and ${cost('武汉', 'en')} in Wuhan, rent included, and tax and social insurance take roughly 15 to 20% of your pay. On 18,000 before tax in Shenzhen you live well alone and can save; for a family it’s tight. Ask about housing, insurance and the year-end bonus, too.`,
    zh: `跟生活费比一比：一个人一个月，深圳大概要${cost('深圳', 'zh')}元，武汉${cost('武汉', 'zh')}元，包括房租；税和社会保险大概要扣15%到20%。在深圳税前18000元，一个人过得不错，还能存钱；一家人就有点儿紧。再问问住房、保险和年终奖。`,
  },
  averageSalary: {
    page: 'news',
    fr: 'En ville, en 2024, environ 10 300 yuans par mois avant impôt dans les entreprises publiques et les grandes sociétés, et 5 800 dans les petites entreprises privées. L’écart est grand : l’informatique et la finance paient le plus, l’hôtellerie et la restauration le moins, et Pékin et Shanghai bien plus que l’intérieur du pays.',
    en: 'In towns, in 2024, about 10,300 yuan a month before tax in state firms and large companies, and 5,800 in small private ones. The gap is wide: computing and finance pay most, hotels and restaurants least, and Beijing and Shanghai far more than inland provinces.',
    zh: '2024年城镇平均工资，国有单位和大公司每月大概10300元，小的私营企业5800元，都是税前。计算机和金融最高，酒店和餐饮最低；北京、上海比内地高得多。',
  },
  paidLeave: {
    page: 'news',
    fr: 'Peu : 5 jours de congés payés par an après un an de travail, toutes entreprises comprises, 10 après dix ans, 15 après vingt ans. S’y ajoutent 13 jours fériés, dont le Nouvel An chinois et début octobre ; certains ponts se rattrapent un week-end. Beaucoup d’employeurs en donnent davantage aux étrangers : faites-le écrire dans le contrat.',
    en: 'Few: 5 days of paid leave a year once you’ve worked for one year, counting all employers, 10 after ten years, 15 after twenty. On top come 13 public holidays, among them Chinese New Year and early October; some long breaks are made up for at a weekend. Many employers give foreigners more: have it written into the contract.',
    zh: '不多：工作满一年，每年5天带薪年假；满十年10天，满二十年15天。另外有13天法定节假日，比如春节和国庆节，有时候周末要补班。很多公司给外国人多一点，要写在合同里。',
  },
  cookJob: {
    page: 'companies',
    fr: 'Oui, c’est possible : hôtels, boulangeries et restaurants étrangers de Shanghai, Pékin ou Shenzhen cherchent des boulangers, pâtissiers et cuisiniers de métier. Préparez votre diplôme professionnel, des attestations de travail pour toutes vos années et des photos de vos produits. L’employeur demande le permis de travail : qu’il vérifie avant votre départ que votre dossier sera accepté dans sa ville.',
    en: 'Yes, it’s possible: hotels, bakeries and foreign restaurants in Shanghai, Beijing or Shenzhen look for trained bakers, pastry cooks and chefs. Get ready your trade certificate, letters that prove all your years of work, and photos of what you make. The employer applies for the work permit: have them check before you travel that their city will accept your papers.',
    zh: '可以：上海、北京、深圳的酒店、面包店和外国餐厅需要有经验的面包师和厨师。准备好职业证书、每份工作的证明和作品照片。工作许可由公司申请，出发以前请公司问清楚你的材料行不行。',
  },
  tradeJobs: {
    page: 'companies',
    fr: 'Presque toujours, oui : dans la logistique et le commerce, on écrit en anglais aux clients, mais collègues, chauffeurs, ports et douane parlent chinois. Visez le HSK 4, et les mots du métier. Sans chinois, essayez les grands transporteurs internationaux de Shanghai ou de Shenzhen, ou une société chinoise qui a un bureau dans votre pays.',
    en: 'Nearly always, yes: in logistics and trade people write to customers in English, but colleagues, drivers, ports and customs speak Chinese. Aim for HSK 4, and the words of the trade. Without Chinese, try the large international carriers in Shanghai or Shenzhen, or a Chinese company with an office in your country.',
    zh: '差不多都要会：做物流和贸易，给客户写英语，但是同事、司机、港口和海关都说中文。最好有HSK四级，再学行业词。不会中文，可以试试上海、深圳的国际物流公司，或者在你们国家的中国公司。',
  },
  frenchJobs: {
    page: 'companies',
    fr: 'Surtout l’enseignement du français, la vente et le service client vers l’Afrique et l’Europe, la traduction, les jeux vidéo, l’hôtellerie et la boulangerie. Les sociétés chinoises de construction, de téléphonie et d’énergie cherchent des francophones pour leurs chantiers et bureaux en Afrique : avec un HSK 4, vous y êtes précieux.',
    en: 'Above all teaching French, sales and customer service for Africa and Europe, translation, video games, hotels and bakeries. Chinese companies in construction, telecoms and energy look for people who speak French for their sites and offices in Africa: with HSK 4 as well, you’re worth a lot to them.',
    zh: '主要是教法语，做非洲和欧洲的销售、客服，还有翻译、游戏、酒店和面包店。中国的建筑、通信和能源公司在非洲工作，也需要会法语的人，有HSK四级更好。',
  },
  interpreterPrice: {
    page: 'services',
    fr: 'En gros, 800 à 2 000 yuans par jour dans une grande ville (2025), plus le transport et le repas ; le français coûte plus que l’anglais, et le vocabulaire technique aussi. Convenez par écrit des heures, du prix de l’heure supplémentaire et de qui paie l’hôtel. Envoyez la liste des usines et des mots à l’avance. L’équipe peut chercher pour vous sous « Services en Chine ».',
    en: 'Roughly 800 to 2,000 yuan a day in a large city (2025), plus transport and lunch; French costs more than English, and so does technical vocabulary. Agree in writing on the hours, the price of overtime and who pays the hotel. Send the list of factories and words beforehand. The team can search for you under “Services in China”.',
    zh: '在大城市，一天大概800到2000元（2025年），交通和午饭另算；法语比英语贵，专业内容也贵一点。时间、加班费和住宿谁付，都要写下来。提前把工厂和词汇表发给翻译。也可以在“中国服务”里请我们帮忙找。',
  },
  interpreterRate: {
    page: 'services',
    fr: 'Prenez pour base ce que demandent deux ou trois interprètes de votre ville, et restez un peu en dessous pour vos premières missions, jamais de moitié. Facturez à la demi-journée ou à la journée, préparation comprise, avec un prix pour l’heure supplémentaire, le transport et l’annulation tardive. Envoyez un devis écrit, et demandez le programme et les mots techniques d’avance.',
    en: 'Start from what two or three interpreters in your town charge, and stay a little below for your first jobs, never at half. Charge by the half day or day, preparation included, with a price for overtime, transport and late cancelling. Send a written quote, and ask for the programme and the technical words in advance.',
    zh: '先问两三位当地翻译收多少，刚开始可以低一点，但是不要低一半。按半天或者一天收费，写清楚加班、交通和临时取消怎么算。先给报价单，再要日程和专业词汇。',
  },
  workAge: {
    page: 'news',
    fr: 'En général de 18 à 60 ans pour un permis de travail. Après 60 ans, c’est possible pour des profils très qualifiés ou rares, que l’employeur doit justifier ; chaque ville décide. Pour un an de cours ou de conseil, une université ou une association de retraités experts est souvent la meilleure porte.',
    en: 'In general from 18 to 60 for a work permit. After 60 it’s possible for highly qualified people or rare skills, which the employer has to justify; each city decides. For a year of teaching or advising, a university or an association of retired experts is often the best way in.',
    zh: '办工作许可，一般要18到60岁。过了60岁，高级人才或者特别需要的人也可以，由公司说明理由，各个城市规定不一样。',
  },
  probation: {
    page: 'news',
    fr: 'Cela dépend de la durée du contrat : un mois au plus pour moins d’un an, deux mois pour un à trois ans, six mois à partir de trois ans. Le salaire d’essai est d’au moins 80 % du salaire convenu. Pendant l’essai, vous pouvez partir en prévenant trois jours avant.',
    en: 'That depends on the length of the contract: a month at most for under a year, two months for one to three years, six months from three years on. Pay on probation is at least 80% of the agreed pay. During that time you can leave at three days’ notice.',
    zh: '看合同多长：不到一年，试用期最多一个月；一年到三年，最多两个月；三年以上，最多六个月。试用期工资不能低于合同工资的80%。试用期里想走，提前三天说。',
  },
  resign: {
    page: 'news',
    fr: 'Prévenez par écrit trente jours avant, trois jours pendant la période d’essai. Demandez l’attestation de fin de contrat, 离职证明 (lízhí zhèngmíng) : sans elle, pas de nouveau permis de travail. Avant le dernier jour, réglez votre titre de séjour avec le nouvel employeur ou la police des entrées et sorties. Partez en bons termes, avec un mot pour chacun : le monde est petit.',
    en: 'Give notice in writing thirty days ahead, three days during probation. Ask for the release letter, 离职证明 (lízhí zhèngmíng): without it there’s no new work permit. Before the last day, settle your residence permit with the new employer or the exit-entry police. Leave on good terms, with a word for everybody: it’s a small world.',
    zh: '提前三十天书面告诉公司，试用期提前三天。一定要拿离职证明，没有它办不了新的工作许可。最后一天以前，跟新公司或者出入境办好居留许可。',
  },
  yearEndBonus: {
    page: 'news',
    fr: 'C’est la prime de fin d’année, 年终奖 (niánzhōngjiǎng), versée avant le Nouvel An chinois : souvent un mois de salaire, parfois plusieurs, parfois rien. La loi ne l’impose pas. Demandez à l’embauche si elle est garantie, et ce qui se passe si vous partez avant la date, puis faites-le écrire dans le contrat.',
    en: 'It’s the year-end bonus, 年终奖 (niánzhōngjiǎng), paid before Chinese New Year: often a month’s pay, sometimes several, sometimes nothing. The law doesn’t require it. When you’re hired, ask whether it’s guaranteed and what happens if you leave before it’s paid, and have that written into the contract.',
    zh: '年终奖在春节以前发，常常是一个月的工资，有时候更多，也可能没有，法律没有规定。入职以前问清楚有没有、提前离职给不给，写在合同里。',
  },
  parentalLeave: {
    page: 'news',
    fr: 'Au moins 98 jours, payés, dans tout le pays ; la plupart des provinces en ajoutent et arrivent à environ cinq mois. Le père a le plus souvent 15 jours ou plus. On ne peut pas être licenciée pour une grossesse. L’argent vient de l’assurance sociale : vérifiez que votre employeur cotise pour vous.',
    en: 'At least 98 days, paid, in the whole country; most provinces add to that and reach about five months. Fathers mostly get 15 days or more. Nobody may be dismissed for being pregnant. The money comes from social insurance: check that your employer pays in for you.',
    zh: '全国至少98天，带薪；多数省份更长，大概五个月。爸爸一般有15天以上。公司不能因为怀孕辞退员工。钱由社会保险付，要看公司有没有给你交。',
  },
  callBoss: {
    page: 'lessons',
    fr: 'Par le nom de famille et la fonction : 王总 (Wáng zǒng) pour un directeur ou un patron, 李经理 (Lǐ jīnglǐ) pour un chef de service, 张老师 (Zhāng lǎoshī) dans les écoles et les médias. Entre collègues, le nom entier ou le prénom anglais. Dans les jeunes sociétés, on s’appelle souvent par le prénom : écoutez comment font les autres.',
    en: 'By surname and position: 王总 (Wáng zǒng) for a director or owner, 李经理 (Lǐ jīnglǐ) for a manager, 张老师 (Zhāng lǎoshī) in schools and the media. Colleagues use the whole name or an English first name. In young companies people are often on first-name terms: listen to what the others do.',
    zh: '用姓加职位：老板或者总经理叫“王总”，经理叫“李经理”，学校和媒体里叫“张老师”。同事之间叫全名或者英文名。先听听别人怎么叫。',
  },
  teamDinner: {
    page: 'culture',
    fr: 'Ce n’est pas obligatoire, mais venez au moins aux premiers : c’est là que l’on fait connaissance, et l’absence répétée se remarque. Restez une heure ou deux, goûtez à tout, trinquez au thé si vous ne buvez pas. Pour partir : 不好意思，我先走了 (bù hǎoyìsi, wǒ xiān zǒu le, « excusez-moi, je pars le premier »). C’est l’entreprise ou le chef qui paie.',
    en: 'You don’t have to, but go to the first few: that’s where people get to know each other, and staying away every time is noticed. Stay an hour or two, taste everything, toast with tea if you don’t drink. To leave: 不好意思，我先走了 (bù hǎoyìsi, wǒ xiān zǒu le, “sorry, I’m off”). The company or the boss pays.',
    zh: '不是一定要去，但是开始几次最好去，大家在饭桌上互相认识。坐一两个小时，不喝酒可以喝茶。要走就说“不好意思，我先走了”。一般由公司或者领导付钱。',
  },
  nightMessages: {
    page: 'culture',
    fr: 'C’est courant : dans beaucoup d’entreprises, tout passe par des groupes WeChat, même le soir. Répondez 收到 (shōudào, « bien reçu ») quand vous voyez le message, et traitez-le le lendemain s’il n’est pas urgent. Vous pouvez couper le son du groupe. Si cela ne s’arrête pas, demandez calmement, seul à seul, ce qui est vraiment pressé.',
    en: 'It’s common: in many companies everything goes through WeChat groups, in the evening, too. Answer 收到 (shōudào, “got it”) when you see the message, and deal with it the next day if it isn’t urgent. You can mute the group. If it never stops, ask calmly and in private what is really pressing.',
    zh: '很常见，很多公司晚上也在微信群里说工作。看到了回“收到”，不急的事第二天做，群可以设成免打扰。太多了，就单独问问领导哪些事真的着急。',
  },
  keepPassport: {
    page: 'news',
    fr: 'Non, ne le donnez pas : un employeur n’a pas le droit de garder votre passeport. Il peut en faire une copie, ou l’emporter un jour à la police avec vous pour le titre de séjour ; demandez alors un reçu, car la police le garde quelques jours. S’il refuse de le rendre, appelez la police, 110, et votre ambassade.',
    en: 'No, don’t hand it over: an employer has no right to keep your passport. They may copy it, or go with you to the police for the residence permit; ask for a receipt then, as the police keep it for some days. If they refuse to give it back, call the police, 110, and your embassy.',
    zh: '不要给：公司没有权利扣你的护照。可以复印，办居留许可的时候可以一起去出入境，要拿回执。不还的话，打110，再找大使馆。',
  },
  teacherPay: {
    page: 'news',
    fr: 'Souvent entre 10 000 et 20 000 yuans par mois avant impôt (2025) dans les écoles et centres de langue, davantage à Shanghai, Pékin et Shenzhen et dans les écoles internationales, moins à l’université, où l’on a peu d’heures et un logement. Comparez le nombre d’heures, le logement, le billet d’avion, l’assurance et les vacances payées.',
    en: 'Often between 10,000 and 20,000 yuan a month before tax (2025) in schools and language centres, more in Shanghai, Beijing and Shenzhen and in international schools, less at universities, where you teach few hours and get a flat. Compare the hours, housing, flight, insurance and paid holidays.',
    zh: '学校和培训机构一个月常常是税前一万到两万元（2025年），上海、北京、深圳和国际学校更高；大学少一点，但是课少，有住房。还要比较课时、住房、机票和假期。',
  },
  healthJobs: {
    page: 'companies',
    fr: 'C’est difficile : un diplôme étranger ne suffit pas pour soigner. Un médecin peut obtenir une autorisation d’exercer d’un an, demandée par l’hôpital ; une infirmière doit passer l’examen chinois, en chinois. Les cliniques internationales de Pékin, Shanghai et Canton sont la meilleure porte, pour l’accueil ou la coordination aussi.',
    en: 'It’s difficult: a foreign degree alone doesn’t let you treat patients. A doctor can get a licence for one year, which the hospital applies for; a nurse has to pass the Chinese exam, in Chinese. International clinics in Beijing, Shanghai and Guangzhou are the best way in, for patient services and coordination, too.',
    zh: '很难：只有外国文凭不能看病。医生可以由医院申请一年的行医许可，护士要通过中文的资格考试。北京、上海、广州的国际诊所机会多一点。',
  },
  jobAgency: {
    page: 'news',
    fr: 'Non : un vrai employeur paie l’agence et ne vous demande rien pour vous embaucher. À votre charge restent d’habitude la légalisation du diplôme, le casier judiciaire, l’examen médical et le visa, que beaucoup remboursent. Qui réclame des « frais de dossier » ou une caution veut souvent votre argent, pas votre travail.',
    en: 'No: a real employer pays the agency and asks you for nothing to be hired. What you usually pay yourself is having your degree legalised, the police certificate, the medical exam and the visa, and many refund that. Whoever wants a “processing fee” or a deposit is often after your money, not your work.',
    zh: '不用：正规的公司自己付中介费。你一般只付学历认证、无犯罪记录、体检和签证，很多公司还会报销。要“手续费”或者押金的，常常是骗子。',
  },
  sayNoBoss: {
    page: 'culture',
    fr: 'Pas de non tout court, et jamais devant les autres. Dites que c’est difficile, 这个有点儿难 (zhège yǒudiǎnr nán), donnez une raison, puis proposez autre chose : « Je peux le finir mercredi », ou « Si je fais ceci d’abord, cela attendra. Que préférez-vous ? » Le chef garde la face, et vous n’avez pas refusé.',
    en: 'No flat no, and never in front of others. Say that it’s a bit difficult, 这个有点儿难 (zhège yǒudiǎnr nán), give a reason, then suggest something else: “I can have it done by Wednesday”, or “If I do this first, the other will wait. Which do you prefer?” The boss keeps face, and you haven’t refused.',
    zh: '不要直接说“不”，也不要在别人面前说。可以说“这个有点儿难”，说明原因，再提别的办法：“我星期三能做完，可以吗？”',
  },
  angryBoss: {
    page: 'culture',
    fr: 'Cela arrive dans certaines entreprises, mais ce n’est ni bien vu ni à accepter. Restez calme et ne répondez pas devant les autres. Plus tard, seul à seul, demandez ce qui doit changer, et confirmez par message. Parlez-en à un collègue ancien ou aux ressources humaines. Des insultes répétées se notent avec la date ; le 12333 conseille sur le droit du travail.',
    en: 'It happens in some companies, but it’s neither well thought of nor yours to put up with. Stay calm and don’t answer back in front of others. Later, in private, ask what should change, and confirm it in a message. Talk to an older colleague or to human resources. Write down repeated insults with their dates; 12333 advises on labour law.',
    zh: '有些公司会这样，但是不对。当时冷静，不要在别人面前吵。以后单独问领导要改什么，再发消息确认。可以跟老同事或者人事说。老是骂人，就记下日期，打12333问问。',
  },
  officeClothes: {
    page: 'culture',
    fr: 'Dans l’informatique, les jeunes sociétés et beaucoup d’usines, jean et baskets propres conviennent. Dans une banque, une école ou devant des clients, mieux vaut chemise et pantalon de ville. Le premier jour, habillez-vous un peu mieux que nécessaire, puis faites comme vos collègues. Évitez les épaules nues et les shorts.',
    en: 'In computing, young companies and many factories, jeans and clean trainers are fine. In a bank, in a school or with clients, a shirt and smart trousers are better. On the first day dress a little better than needed, then do as your colleagues do. Avoid bare shoulders and shorts.',
    zh: '计算机公司、年轻的公司和很多工厂，可以穿牛仔裤和运动鞋。银行、学校或者见客户，最好穿衬衫。第一天穿正式一点，以后看同事怎么穿。',
  },
  retirement: {
    page: 'culture',
    fr: 'Jusqu’en 2024, 60 ans pour les hommes, 55 pour les employées et 50 pour les ouvrières. Depuis 2025, l’âge monte peu à peu, pour atteindre 63, 58 et 55 ans en 2040. Beaucoup de retraités gardent ensuite leurs petits-enfants, dansent sur les places ou suivent des cours à l’université du troisième âge.',
    en: 'Until 2024 it was 60 for men, 55 for women in offices and 50 for women in factories. Since 2025 the age has been rising step by step, to 63, 58 and 55 in 2040. Many then look after their grandchildren, dance in the squares or take classes at a university for the elderly.',
    zh: '2024年以前，男的60岁，女干部55岁，女工人50岁。2025年开始慢慢推迟，到2040年是63岁、58岁和55岁。退休以后，很多人带孙子、跳广场舞、上老年大学。',
  },
  womenWork: {
    page: 'culture',
    fr: 'Oui, la plupart : les Chinoises travaillent davantage que les femmes de beaucoup d’autres pays, souvent à plein temps, et les grands-parents gardent les enfants. Elles sont nombreuses à diriger une entreprise. À la maison, elles font pourtant encore la plus grande part du travail, et l’on demande parfois à une candidate si elle veut des enfants.',
    en: 'Yes, most do: more Chinese women work than in many other countries, mostly full-time, and grandparents look after the children. Many run companies. At home, though, they still do the larger part of the work, and women are sometimes asked at interviews whether they want children.',
    zh: '大部分都工作，而且多半是全职，孩子由爷爷奶奶帮忙带。很多女人自己开公司。不过家务还是女人做得多。',
  },
  modelJob: {
    page: 'news',
    fr: 'Méfiez-vous : mannequinat, figuration et danse sont souvent proposés avec un visa de tourisme ou d’affaires, ce qui est illégal et vous expose à l’expulsion. Une vraie agence demande un visa de travail à votre nom, donne un contrat que vous lisez chez vous, et ne garde ni passeport ni cachet. Cherchez son nom et l’avis d’anciens, et dites à un proche où vous logez.',
    en: 'Be careful: modelling, extra work and dancing are often offered on a tourist or business visa, which is illegal and can get you deported. A real agency applies for a work visa in your name, gives you a contract to read at home, and keeps neither your passport nor your fee. Look up its name and what others say, and tell somebody close where you’re staying.',
    zh: '要小心：模特、跳舞的工作常常让人用旅游签证来，这是违法的。正规公司会给你办工作签证，合同可以带回家看，不扣护照。',
  },
  footballClub: {
    page: 'companies',
    fr: 'Les clubs professionnels prennent peu d’étrangers, déjà connus, par des agents licenciés. Qui demande de l’argent pour un « essai » en Chine est presque toujours un escroc : appelez le club lui-même. Plus réaliste : une école de football qui cherche un entraîneur diplômé, ou des études dans une université de sport, avec une bourse.',
    en: 'Professional clubs take few foreigners, known ones, through licensed agents. Whoever asks for money for a “trial” in China is nearly always a fraud: call the club itself. More realistic: a football school that needs a coach with a licence, or studies at a sports university, with a scholarship.',
    zh: '职业俱乐部只要少数有名的外国球员，通过正式的经纪人。让你付钱“试训”的多半是骗子，直接给俱乐部打电话。可以考虑当足球教练，或者去体育大学读书。',
  },
  sickLeave: {
    page: 'news',
    fr: 'Oui : avec un certificat de l’hôpital, 病假条 (bìngjiàtiáo), vous restez payé, en partie ; la part dépend de la ville et de l’ancienneté, avec un minimum légal. Prévenez le matin même par message, et envoyez la photo du certificat. On ne peut pas vous licencier pendant l’arrêt prévu par la loi, trois mois au moins.',
    en: 'Yes: with a hospital certificate, 病假条 (bìngjiàtiáo), you go on being paid, in part; how much depends on the city and your years of work, with a legal minimum. Send a message the same morning, and a photo of the certificate. You can’t be dismissed during the time the law allows, at least three months.',
    zh: '有：要医院开的病假条，公司付一部分工资，多少看城市和工龄，不能低于法定最低标准。当天早上就请假，再发病假条照片。',
  },
  seating: {
    page: 'culture',
    fr: 'Attendez qu’on vous place. L’hôte est en face de la porte ; l’invité d’honneur à sa droite, le deuxième à sa gauche, et les plus jeunes près de l’entrée, d’où arrivent les plats. On commence quand l’hôte ou la personne la plus âgée prend ses baguettes. Tournez le plateau dans le sens des aiguilles d’une montre, sans le faire quand quelqu’un se sert.',
    en: 'Wait to be shown your seat. The host faces the door, with the guest of honour on their right and the second on their left; the youngest sit near the entrance, where the dishes come in. People begin when the host or the oldest person picks up their chopsticks. Turn the tray clockwise, but not while somebody is helping themselves.',
    zh: '等主人安排座位。主人对着门坐，最重要的客人坐右边，年轻人坐门口。主人或者长辈先动筷子。转盘顺时针转，别人夹菜的时候不要转。',
  },
  fitIn: {
    page: 'culture',
    fr: 'Mangez avec eux à midi : c’est là que tout se passe. Apportez de temps en temps des fruits ou une spécialité de chez vous, posez une question sur leur ville ou leur plat préféré, et apprenez cinq phrases de chinois. Beaucoup se taisent par peur de leur anglais, pas par froideur. Un collègue de votre âge sera la meilleure porte.',
    en: 'Have lunch with them: that’s where it all happens. Now and then bring fruit or something special from home, ask about their town or favourite dish, and learn five sentences of Chinese. Many keep quiet because they worry about their English, not out of coldness. A colleague of your own age is the best way in.',
    zh: '中午跟他们一起吃饭。有时候带点儿水果或者家乡的点心，问问他们的家乡和喜欢的菜，学几句中文。很多人不说话，是怕自己英语不好。',
  },
  addBoss: {
    page: 'culture',
    fr: 'Oui, c’est normal : on s’ajoute dès le premier jour, et une partie du travail passe par là. Attendez qu’il le propose, ou demandez 方便加个微信吗？ (fāngbiàn jiā ge Wēixìn ma). Écrivez votre nom et votre poste dans la demande. Vos « Moments » seront visibles : vous pouvez lui en masquer une partie.',
    en: 'Yes, that’s normal: people add each other on the first day, and part of the work goes through it. Wait for the offer, or ask 方便加个微信吗？ (fāngbiàn jiā ge Wēixìn ma). Put your name and position into the request. Your “Moments” will be visible; you can hide some of them.',
    zh: '可以，第一天就加很平常。可以问“方便加个微信吗？”写上名字和职位。朋友圈可以设置不给他看。',
  },
};

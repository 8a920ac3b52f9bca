/** Living there for longer: papers, flats, schools, everyday things. */
import type { Topics } from '.';

/**
 * Holds fixed answers as plain data: each key names one question, `page` names a section, and
 * `fr`, `en` and `zh` carry the reply in three languages. Nothing runs here, and the type-only
 * import vanishes when compiled. The three texts are parallel but not word for word:
 * `frenchSchool` mentions distance learning only in French, and British and American curricula
 * only in the other two. Shared facts must still agree, so a new limit means three edits, like the
 * 180 and 30 days in `spouseVisa`; 12367 stands in both `stayForGood` and `remoteWork`.
 * Apostrophes are curly because a straight one would end the single-quoted string.
 */
export const settling: Topics = {
  spouseVisa: {
    page: 'cities',
    fr: 'Le visa Q1, pour vivre plus de 180 jours avec son conjoint chinois. L’ambassade demande une lettre d’invitation de votre mari ou femme, la copie de sa carte d’identité, et l’acte de mariage traduit, avec apostille s’il a été fait hors de Chine. Dans les 30 jours après l’arrivée, demandez le titre de séjour. Il ne permet pas de travailler : il faut un permis en plus.',
    en: 'The Q1 visa, for living more than 180 days with a Chinese husband or wife. The embassy wants a letter of invitation from your spouse, a copy of their identity card, and the marriage certificate, translated and with an apostille if you married outside China. Within 30 days of arriving, apply for the residence permit. It doesn’t let you work: that takes a permit of its own.',
    zh: '办Q1签证，跟中国籍的丈夫或者妻子住180天以上。要对方的邀请信、身份证复印件和结婚证；在国外结婚的要翻译和附加证明书。到了以后30天内办居留许可。这个签证不能工作，工作要另外办许可。',
  },
  inviteFamily: {
    page: 'cities',
    fr: 'Envoyez-lui une lettre d’invitation signée (son nom, son numéro de passeport, les dates, où elle dormira, qui paie), la copie de votre passeport et de votre titre de séjour, et un acte qui prouve le lien. Elle dépose une demande de visa S2, ou de tourisme pour un court séjour. Déclarez-la à la police dans les 24 heures après son arrivée.',
    en: 'Send her a signed letter of invitation (her name, passport number, dates, where she’ll sleep, who pays), copies of your passport and residence permit, and a certificate that shows you’re related. She applies for an S2 visa, or a tourist visa for a short stay. Register her with the police within 24 hours of her arrival.',
    zh: '寄给她签字的邀请信（姓名、护照号、日期、住哪里、谁付钱）、你的护照和居留许可复印件、亲属证明。她申请S2签证，时间短也可以办旅游签证。到了以后24小时内去派出所登记。',
  },
  findFlat: {
    page: 'cities',
    fr: 'Cherchez vous-même sur Beike (ke.com) ou Ziroom (自如), dans les groupes WeChat du quartier, ou par des collègues. Visitez toujours, et demandez l’acte de propriété (房产证) et la carte d’identité du bailleur. Une agence prend en général un demi à un mois de loyer, mais vérifie les papiers : pour un premier logement, cela peut valoir la peine.',
    en: 'Search yourself on Beike (ke.com) or Ziroom (自如), in the neighbourhood’s WeChat groups, or through colleagues. Always go and see it, and ask for the proof of ownership (房产证) and the landlord’s identity card. An agency mostly takes half a month’s to a month’s rent but checks the papers: for a first flat that can be worth it.',
    zh: '可以自己在贝壳、自如、小区微信群里找，或者问同事。一定要看房，看房产证和房东的身份证。中介一般收半个月到一个月房租，但是会检查材料，第一次租可以考虑。',
  },
  passportFull: {
    page: 'cities',
    fr: 'Le passeport d’abord, car le titre de séjour est collé dedans. Demandez aujourd’hui au consulat combien de temps il faut. Si le titre expire avant, allez tout de suite à la police des entrées et sorties (出入境) avec le reçu du consulat : elle dit comment couvrir l’intervalle. Avec le nouveau passeport, faites-y transférer le titre dans les dix jours.',
    en: 'The passport first, as the residence permit is stuck into it. Ask your consulate today how long it takes. If the permit runs out before that, go to the exit-entry police (出入境) at once with the consulate’s receipt: they’ll tell you how to bridge the gap. With the new passport, have the permit transferred there within ten days.',
    zh: '先换护照，因为居留许可贴在护照里。今天就问领事馆要多久。如果许可先到期，马上带领事馆的收据去出入境，问中间怎么办。拿到新护照，十天内去转居留许可。',
  },
  frenchSchool: {
    page: 'cities',
    fr: 'Oui : il y a des lycées français à Pékin et à Shanghai, et une école française à Canton, de la maternelle au moins jusqu’au collège ; les frais sont élevés, et l’employeur en paie parfois une partie. Ailleurs, des familles suivent le CNED à distance, avec l’école chinoise ou internationale. Écrivez dès l’hiver pour septembre.',
    en: 'Yes: there are French schools in Beijing, Shanghai and Guangzhou. Fees are high, and the employer sometimes pays a part. British and American curricula are taught at international schools in nearly every large city. Write in winter for a start in September, and ask about the waiting list.',
    zh: '有：北京、上海、广州有法国学校，学费高，公司有时付一部分。英国和美国课程的国际学校大城市差不多都有。九月上学，冬天就要写信问名额。',
  },
  chineseLicence: {
    page: 'cities',
    fr: 'Avec un titre de séjour, oui : on échange le permis étranger sans repasser la conduite. Il faut sa traduction officielle, un examen de la vue, et réussir le test du code : cent questions, 90 bonnes réponses, aussi en anglais et dans d’autres langues. Allez au bureau de la police routière (车管所). Les scooters électriques ont leurs règles : plaque et casque.',
    en: 'With a residence permit, yes: you exchange your foreign licence without a driving test. You need an official translation, an eye test, and a pass in the theory test: a hundred questions, 90 right, in English and other languages, too. Go to the traffic police office (车管所). Electric scooters have rules of their own: a plate and a helmet.',
    zh: '有居留许可可以换：要驾照的正式翻译、体检，还要通过理论考试，100题对90题，有英文等语言，不用考开车。去车管所办。电动车要上牌、戴头盔。',
  },
  shipBelongings: {
    page: 'cities',
    fr: 'Par un déménageur international, en bateau : comptez un à deux mois. Il faut en général déjà le titre de séjour et le permis de travail pour la douane, et une liste détaillée. Emportez peu : les appartements sont souvent meublés, et tout s’achète sur place. Laissez livres en nombre, médicaments et électroménager en 110 V.',
    en: 'With an international mover, by sea: allow one to two months. Customs mostly want to see your residence and work permits first, and a detailed list. Take little: flats are often furnished, and you can buy everything there. Leave behind large numbers of books, medicines and 110-volt appliances.',
    zh: '找国际搬家公司走海运，要一到两个月。海关一般要先看居留许可和工作许可，还要清单。少带一点：房子常常有家具，什么都买得到。',
  },
  bestCityLive: {
    page: 'cities',
    fr: 'Avec des enfants : Shanghai ou Pékin, pour les écoles et les hôpitaux, chères ; Suzhou ou Hangzhou, plus vertes et calmes. Pour le climat : Kunming. Pour la vie douce et la table : Chengdu. Pour le travail dans la technique : Shenzhen. Allez-y une semaine avant de signer, et regardez surtout le trajet entre le logement, l’école et le bureau.',
    en: 'With children: Shanghai or Beijing for schools and hospitals, though expensive; Suzhou or Hangzhou, greener and quieter. For the climate: Kunming. For an easy life and good food: Chengdu. For work in technology: Shenzhen. Spend a week there before you sign, and look above all at the way between home, school and office.',
    zh: '有孩子：上海、北京学校和医院多，但是贵；苏州、杭州安静，绿地多。气候好：昆明。生活轻松、吃得好：成都。做技术工作：深圳。签合同以前去住一个星期，看看家、学校、公司远不远。',
  },
  stayForGood: {
    page: 'cities',
    fr: 'Il n’existe pas de visa de retraité. On reste par le travail, les études ou la famille ; un titre de séjour se renouvelle chaque année ou presque. La carte de résident permanent existe, mais elle est rare : par exemple après cinq ans de mariage et de vie en Chine avec un conjoint chinois, ou avec un salaire et des impôts élevés. Renseignements : 12367.',
    en: 'There’s no visa for retired people. You stay through work, studies or family, and renew the residence permit every year or so. Permanent residence exists, but few get it: for example after five years of marriage and living in China with a Chinese spouse, or with high pay and taxes. Questions: 12367.',
    zh: '没有退休签证。可以因为工作、学习或者家庭住下来，居留许可差不多每年续。永久居留很难拿，比如跟中国人结婚并在中国住满五年，或者工资和税很高。请问12367。',
  },
  remoteWork: {
    page: 'cities',
    fr: 'Pas avec un visa de tourisme ou d’études : la Chine n’a pas de visa pour travailleurs à distance, et travailler sans permis peut coûter une amende et l’expulsion. Pour quelques courriels en vacances, personne ne s’en soucie ; pour vivre sur place ainsi, demandez d’abord au 12367, la ligne de l’immigration, et à un conseiller fiscal.',
    en: 'Not on a tourist or student visa: China has no visa for remote workers, and working without a permit can mean a fine and expulsion. A few e-mails on holiday worry nobody; to live there like this, first ask 12367, the immigration line, and a tax adviser.',
    zh: '旅游和学生签证不可以：中国没有远程工作签证，没有许可就工作会被罚款，还可能要离开中国。想长期这样生活，先问12367和税务顾问。',
  },
  orderOnline: {
    page: 'cities',
    fr: 'Avec Meituan (美团) ou Taobao (淘宝), sur le téléphone : repas en une demi-heure, courses le jour même, le reste en deux ou trois jours. Il faut en général un numéro chinois, Alipay ou WeChat lié à une carte, et l’adresse en caractères. Copiez les pages dans un traducteur ; le livreur appelle : 放门口 (fàng ménkǒu), « posez-le devant la porte ».',
    en: 'With Meituan (美团) or Taobao (淘宝), on your phone: meals in half an hour, groceries the same day, the rest in two or three days. You mostly need a Chinese number, Alipay or WeChat linked to a card, and the address in characters. Put the pages through a translator; when the courier calls, say 放门口 (fàng ménkǒu, “leave it at the door”).',
    zh: '用美团、淘宝：外卖半个小时到，买菜当天到，别的两三天到。一般要中国手机号、支付宝或者微信，还有中文地址。快递员打电话，可以说“放门口”。',
  },
  hardToFind: {
    page: 'cities',
    fr: 'Emportez ce qui est rare ou cher là-bas : déodorant, tampons, crème pour peau noire ou très claire, produits pour cheveux crépus, chaussures de grande taille, et vos médicaments. Serviettes hygiéniques, shampooing, dentifrice, rasoirs et crème solaire s’achètent partout.',
    en: 'Bring what is rare or dear there: deodorant, tampons, make-up for dark or very fair skin, products for afro hair, large shoes, and your medicines. Sanitary pads, shampoo, toothpaste, razors and sun cream are sold everywhere.',
    zh: '这些东西少或者贵，最好自己带：止汗剂、卫生棉条、深色皮肤的化妆品、卷发用品、大码鞋和常用药。卫生巾、洗发水、牙膏、防晒霜到处都有。',
  },
  heatingHome: {
    page: 'cities',
    fr: 'Au nord du Yangtsé, le chauffage collectif marche de la mi-novembre à la mi-mars, et l’on a chaud. Au sud, à Shanghai, Chengdu ou Changsha, il n’y en a pas : il fait parfois 10 °C dans l’appartement. Prenez un climatiseur qui chauffe, un radiateur d’appoint et une couverture électrique, et fermez bien les fenêtres.',
    en: 'In the north, central heating runs from mid-November to mid-March, and homes are warm. In the south, in Shanghai, Chengdu or Changsha, there’s none: it can be 10 °C in the flat. Use the air conditioner to heat, a small heater and an electric blanket, and close the windows well.',
    zh: '北方十一月中到三月中有暖气，屋里暖和。南方，比如上海、成都、长沙，没有暖气，屋里有时只有十度。可以用空调、电暖气和电热毯。',
  },
  westTime: {
    page: 'cities',
    fr: 'Officiellement non : toute la Chine vit à l’heure de Pékin, trains et avions compris. Mais au Xinjiang, à l’ouest, le soleil se lève deux heures plus tard, et beaucoup de gens y comptent avec une « heure locale » en retard de deux heures. Pour un rendez-vous, demandez laquelle ; magasins et repas y sont plus tardifs.',
    en: 'Officially no: all of China keeps Beijing time, trains and planes included. But in Xinjiang, in the far west, the sun rises two hours later, and many people there reckon in a “local time” two hours behind. When you arrange to meet, ask which one; shops and meals are later there.',
    zh: '没有，全国都用北京时间，火车和飞机也一样。不过新疆太阳晚两个小时出来，很多人说“新疆时间”，比北京时间晚两个小时。约时间要问清楚。',
  },
  coffeeThere: {
    page: 'cities',
    fr: 'Oui, du bon : les villes sont pleines de cafés, Shanghai en a des milliers, et les chaînes chinoises servent un latte pour 10 à 20 yuans, commandé au téléphone. Goûtez le café du Yunnan. À la campagne, c’est plutôt thé ou café en poudre : emportez vos sachets. À dire : 一杯美式 (yì bēi měishì), « un café allongé ».',
    en: 'Yes, good coffee: cities are full of cafés, Shanghai has thousands, and Chinese chains serve a latte for 10 to 20 yuan, ordered by phone. Try the beans from Yunnan. In the country it’s tea or instant, so bring sachets. To say: 一杯美式 (yì bēi měishì, “an americano, please”).',
    zh: '有，城市里咖啡馆很多，上海有几千家，连锁店一杯拿铁10到20元。可以尝尝云南咖啡。农村少，可以自己带速溶的。',
  },
  swimThere: {
    page: 'cities',
    fr: 'Oui, les tatouages ne gênent en général ni à la piscine ni aux sources chaudes ; au Japon, c’est autre chose. Couvrez seulement ce qui pourrait choquer. À la piscine, le bonnet est presque toujours obligatoire, et certaines demandent un petit certificat de santé, fait sur place. Aux sources chaudes, le maillot est de règle.',
    en: 'Yes, tattoos are mostly no problem at pools or hot springs, unlike in Japan. Only cover what might offend. Pools nearly always insist on a swimming cap, and some want a small health certificate, done on the spot. At hot springs you wear a swimsuit.',
    zh: '一般没问题，跟日本不一样，只要不是让人不舒服的图案。游泳池差不多都要戴泳帽，有的要健康证，可以在那里办。泡温泉要穿泳衣。',
  },
  prayFriday: {
    page: 'cities',
    fr: 'À Canton : la mosquée Huaisheng (怀圣寺), l’une des plus anciennes de Chine, ou la mosquée Xianxian (先贤清真寺), près de Xiaobei, très fréquentée le vendredi par les Africains et les Arabes. À Pékin, Niujie ; à Shanghai, Xiaotaoyuan ; à Xi’an, la Grande Mosquée ; Yiwu en a une vaste. Ailleurs, cherchez 清真寺 sur la carte, et demandez l’heure.',
    en: 'In Guangzhou: Huaisheng Mosque (怀圣寺), one of the oldest in China, or Xianxian Mosque (先贤清真寺), near Xiaobei, where many Africans and Arabs go on Fridays. In Beijing, Niujie; in Shanghai, Xiaotaoyuan; in Xi’an, the Great Mosque; Yiwu has a large one. Elsewhere look for 清真寺 on the map, and ask for the time.',
    zh: '广州有怀圣寺和小北附近的先贤清真寺，星期五人很多。北京有牛街清真寺，上海有小桃园清真寺，西安有大清真寺，义乌也有很大的。别的地方在地图上找“清真寺”，时间先问一下。',
  },
  strictVegetarian: {
    page: 'cities',
    fr: 'Montrez ceci : 我吃素，不吃肉、鱼、鸡蛋、葱、蒜，也不要肉汤和猪油 : « je suis végétarien, sans viande, poisson, œuf, oignon ni ail, et sans bouillon de viande ni saindoux ». Rayez ce qui ne vous concerne pas. Le plus sûr : les restaurants bouddhistes, 素菜馆 (sùcàiguǎn), souvent près des temples, où l’on cuisine sans ail ni oignon.',
    en: 'Show this: 我吃素，不吃肉、鱼、鸡蛋、葱、蒜，也不要肉汤和猪油: “I’m vegetarian: no meat, fish, egg, onion or garlic, and no meat broth or lard.” Leave out what doesn’t apply. Safest are Buddhist restaurants, 素菜馆 (sùcàiguǎn), often near temples, which cook without garlic or onion.',
    zh: '可以给服务员看：我吃素，不吃肉、鱼、鸡蛋、葱、蒜，也不要肉汤和猪油。最放心的是素菜馆，常常在寺庙附近，不放葱蒜。',
  },
};

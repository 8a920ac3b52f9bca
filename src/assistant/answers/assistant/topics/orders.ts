/** Buying in China and selling there: first orders, trouble with them, machines for farms. */
import type { Topics } from '.';

/**
 * Holds fixed answers as plain data, with no logic or state: each key pairs a page name with the
 * same advice in French, English and Chinese. The texts are adapted rather than translated word
 * for word, so askSample names Lomé in French and Accra in English, and the Chinese is often
 * shorter. A changed fact has to be carried through all three by hand, such as waterPump's 10,000
 * litres a day from 60 metres, which Chinese writes as 1万升. Apostrophes inside the texts are
 * curly, because a straight one would end the single-quoted string. The type-only import leaves no
 * runtime dependency on the index module.
 */
export const orders: Topics = {
  quoteTerms: {
    page: 'services',
    fr: 'MOQ : la plus petite quantité acceptée. EXW : prix à la porte de l’usine. FOB : marchandise chargée sur le bateau en Chine ; la mer et la suite sont pour vous. CIF : bateau et assurance compris jusqu’à votre port. T/T : virement bancaire. Lead time : délai de fabrication. PCS : pièces ; CTN : cartons ; CBM : mètres cubes.',
    en: 'MOQ: the smallest quantity they accept. EXW: the price at the factory gate. FOB: with the goods on board in China; the sea and what follows are yours. CIF: with the ship and insurance to your port. T/T: bank transfer. Lead time: how long it takes to make. PCS: pieces; CTN: cartons; CBM: cubic metres.',
    zh: 'MOQ是最小起订量；EXW是工厂交货价；FOB是在中国装上船的价格，海运你付；CIF包括到你们港口的海运和保险；T/T是银行汇款；Lead time是生产时间；PCS是个，CTN是箱，CBM是立方米。',
  },
  sellerSilent: {
    page: 'services',
    fr: 'N’envoyez pas d’autre argent, et appelez : le numéro de l’usine, WeChat, un appel vidéo. Autour du Nouvel An chinois et début octobre, tout est fermé : c’est peut-être cela. Sans réponse après une semaine, ouvrez un litige sur la plateforme, demandez à votre banque de rappeler le virement, et écrivez au service économique de votre ambassade en Chine, avec le contrat et les messages.',
    en: 'Send no more money, and call: the factory’s number, WeChat, video. Around Chinese New Year and in early October everything is closed, which may be all it is. If a week goes by, open a dispute on the platform, ask your bank to recall the transfer, and write to the commercial office of your embassy in China, with the contract and the messages.',
    zh: '先不要再付钱，打工厂电话、微信或者视频。春节前后和十月初工厂放假，可能只是这个原因。过了一个星期还没有回答，就在平台上投诉，请银行追回汇款，再带上合同和聊天记录，找你们国家的使馆商务处。',
  },
  factoryOrTrader: {
    page: 'services',
    fr: 'L’usine fabrique ; la société commerciale achète aux usines et revend, un peu plus cher, mais souvent avec un meilleur anglais, de petites quantités et plusieurs produits dans une commande. Pour savoir : demandez la licence, où 生产 ou 制造 veut dire « fabrication » et 贸易 « commerce », puis un appel vidéo dans l’atelier. Qui propose à la fois des chaussures, des lampes et des jouets revend.',
    en: 'A factory makes the goods; a trading company buys them from factories and sells them on, a little dearer, but often with better English, small quantities and several products in one order. To find out, ask for the licence, where 生产 or 制造 means making and 贸易 trading, then for a video call in the workshop. Whoever offers shoes, lamps and toys at once is a trader.',
    zh: '工厂自己生产；贸易公司从工厂买来再卖，贵一点，但是英语常常比较好，可以少买，也可以一次买几种东西。想知道是哪一种，就看营业执照上写的是“生产、制造”还是“贸易”，再请对方在车间里视频。',
  },
  firstBudget: {
    page: 'services',
    fr: 'Il n’y a pas de minimum fixe : chaque vendeur a le sien. Quelques centaines de dollars suffisent souvent pour un essai : deux ou trois échantillons, puis un ou deux cartons par avion ou en groupage. Calculez le prix complet jusque chez vous, avec transport, douane et camion, et gardez un cinquième de la somme en réserve. Ne commandez plus grand qu’une fois l’essai vendu.',
    en: 'There’s no fixed minimum: each seller has their own. A few hundred dollars are often enough for a trial: two or three samples, then a box or two by air or in a shared container. Work out the full price to your door, with transport, customs and the lorry, and keep a fifth of the money in reserve. Order more only once the trial has sold.',
    zh: '没有固定的最低金额，每个卖家不一样。几百美元常常就能试一次：先买两三个样品，再空运或者拼箱买一两箱。要算上运费、关税和送货，留五分之一的钱备用。卖完了再多订。',
  },
  whoClears: {
    page: 'services',
    fr: 'Vous, comme importateur : le transporteur amène la marchandise au port, et un transitaire agréé fait la déclaration en votre nom, contre des frais. Demandez-lui un devis avant le départ du bateau. Avec FOB et CIF, droits et taxes sont pour vous ; avec DDP seulement, le vendeur s’en charge. Pour un petit colis, le transporteur dédouane et vous envoie la note.',
    en: 'You do, as the importer: the carrier brings the goods to the port, and a licensed clearing agent makes the declaration in your name, for a fee. Ask for a quote before the ship leaves. With FOB and CIF, duty and tax are yours; only with DDP does the seller see to them. A small parcel is cleared by the courier, who sends you the bill.',
    zh: '你是进口商，所以由你负责：运输公司把货运到港口，报关行替你报关，收手续费。开船以前就问好价格。FOB和CIF，关税由你付；只有DDP由卖家付。小包裹由快递公司报关，再把账单给你。',
  },
  contractChinese: {
    page: 'services',
    fr: 'Oui, c’est courant, et en Chine c’est le texte chinois qui fait foi. Mais ne signez rien que vous ne pouvez pas lire : demandez une version dans les deux langues, ou faites-le traduire, et comparez avec ce qu’on vous a promis : somme, durée, horaires ou délais, pénalités, résiliation. Demander quelques jours n’a rien d’impoli ; qui les refuse donne une raison de se méfier.',
    en: 'Yes, that’s common, and in China the Chinese text is the one that counts. But sign nothing you can’t read: ask for a version in both languages, or have it translated, and compare it with what you were promised: money, duration, hours or deadlines, penalties, notice. Asking for a few days isn’t rude, and whoever refuses them gives you a reason to be careful.',
    zh: '很常见，在中国以中文合同为准。但是看不懂就不要签：请对方给双语合同，或者先请人翻译，看看钱、时间、罚款和解约跟说好的是不是一样。要几天时间看合同，不算没礼貌。',
  },
  askSample: {
    page: 'services',
    fr: 'Par exemple : « Hello, we run a shop in Lomé and are interested in your model A12. Could you send us one free sample? We will pay the postage, and order 200 pieces if it suits us. » En chinois : 您好，我们想订200个A12。可以先寄一个免费样品吗？运费我们付。 Proposer de payer le port aide beaucoup. Écrivez aussi l’adresse complète et un numéro de téléphone.',
    en: 'For instance: “Hello, we run a shop in Accra and are interested in your model A12. Could you send us one free sample? We’ll pay the postage, and order 200 pieces if it suits us.” In Chinese: 您好，我们想订200个A12。可以先寄一个免费样品吗？运费我们付。 Offering to pay the postage helps a lot. Add your full address and a phone number.',
    zh: '可以这样写：“您好，我们想订200个A12。可以先寄一个免费样品吗？运费我们付。”再写上完整的地址和电话。愿意付运费，对方更容易答应。',
  },
  waterPump: {
    page: 'technology',
    fr: 'Une pompe solaire immergée, 太阳能深井泵. Donnez au fabricant quatre chiffres : la profondeur de l’eau, la hauteur du réservoir, les litres par jour et le diamètre du forage. En gros, 10 000 litres par jour à 60 mètres demandent 1 à 1,5 kW de panneaux. Demandez le débit à cette hauteur, pas le débit maximal, et une protection contre la marche à sec.',
    en: 'A solar borehole pump, 太阳能深井泵. Give the maker four figures: the depth of the water, the height of the tank, litres a day and the width of the borehole. Roughly, 10,000 litres a day from 60 metres take 1 to 1.5 kW of panels. Ask how much it delivers at that height, not at most, and for protection against running dry.',
    zh: '买太阳能深井泵。告诉厂家四个数字：水有多深、水箱多高、一天要多少水、井口多宽。从60米深的井一天抽1万升水，大概要1到1.5千瓦的太阳能板。问清楚在这个高度的出水量，还要有缺水保护。',
  },
  riceMill: {
    page: 'agriculture',
    fr: 'Une petite décortiqueuse à moteur diesel ou essence, 柴油碾米机 : elle se passe du réseau, décortique et blanchit en un passage, et traite en gros 100 à 300 kg à l’heure. Choisissez un moteur que l’on sait réparer près de chez vous, et commandez tout de suite des rouleaux, des grilles et des courroies de rechange. Demandez une vidéo avec votre variété de riz.',
    en: 'A small rice mill with a diesel or petrol engine, 柴油碾米机: it needs no grid, husks and whitens in one pass, and does roughly 100 to 300 kg an hour. Choose an engine that people near you can repair, and order spare rollers, screens and belts with it. Ask for a video of it working with your kind of rice.',
    zh: '买小型柴油碾米机：不用电，一次就能脱壳、碾白，一小时大概100到300公斤。选当地能修的发动机，同时买好备用的辊子、筛子和皮带。',
  },
  fishPonds: {
    page: 'agriculture',
    fr: 'Surtout en nourrissant moins et en ajoutant de l’air : les restes d’aliment gâtent l’eau. Donnez ce qui est mangé en un quart d’heure, faites tourner un aérateur (增氧机) de la nuit au lever du soleil, quand l’oxygène manque, et changez un dixième à un cinquième de l’eau si elle sent ou fonce. Des poissons qui viennent respirer en surface manquent d’air : agissez tout de suite.',
    en: 'Above all by feeding less and adding air: leftover feed spoils the water. Give what is eaten in a quarter of an hour, run an aerator (增氧机) from night to sunrise, when oxygen is lowest, and change a tenth to a fifth of the water if it smells or darkens. Fish gasping at the surface are short of air: act at once.',
    zh: '主要是少喂、多加氧：剩下的饲料会弄脏水。每次喂十五分钟能吃完的量，夜里到早上开增氧机，水有味儿或者变黑，就换十分之一到五分之一。鱼到水面上呼吸，就是缺氧，要马上处理。',
  },
  mushrooms: {
    page: 'agriculture',
    fr: 'Oui, et c’est un bon début avec peu de terre : des pleurotes poussent en sacs sur de la paille ou de la sciure, à l’ombre et à l’humidité, et se récoltent en quatre à six semaines. La méthode chinoise 菌草 (jūncǎo) utilise des herbes à la place du bois ; plus de 35 000 Rwandais l’ont apprise. Commencez par vingt sacs et du blanc de champignon acheté près de chez vous.',
    en: 'Yes, and it’s a good start with little land: oyster mushrooms grow in bags of straw or sawdust, in damp shade, and are picked after four to six weeks. The Chinese method 菌草 (jūncǎo) uses grass instead of wood; over 35,000 Rwandans have learned it. Begin with twenty bags and spawn bought near you.',
    zh: '可以，地少也能种：平菇种在装稻草或者木屑的袋子里，放在阴凉潮湿的地方，四到六个星期就能收。中国的菌草技术用草代替木头，有三万五千多卢旺达人学过。先种二十袋试试。',
  },
  machineVoltage: {
    page: 'technology',
    fr: 'En Chine, le courant est de 220 volts et 50 hertz, 380 volts en triphasé : presque comme en Europe et dans la plus grande partie de l’Afrique. En Amérique du Nord, il faut un autre moteur ou un transformateur. Écrivez à l’usine la tension, la fréquence, monophasé ou triphasé, et la forme de la prise. Si le courant est instable, demandez aussi un régulateur.',
    en: 'China has 220 volts and 50 hertz, 380 volts in three phases: nearly as in Europe and most of Africa. For North America you need another motor or a transformer. Tell the factory the voltage, the frequency, one phase or three, and the shape of the plug. If your supply is unsteady, ask for a voltage stabiliser, too.',
    zh: '中国是220伏、50赫兹，三相380伏，跟欧洲和非洲大部分国家差不多；北美不一样，要换电机或者加变压器。告诉工厂电压、频率、单相还是三相、插头的样子。电压不稳，再买一个稳压器。',
  },
  exportPapers: {
    page: 'competitions',
    fr: 'Le plus souvent : l’enregistrement du producteur auprès de la douane chinoise, un certificat sanitaire ou phytosanitaire de votre pays, le certificat d’origine, la facture, la liste de colisage et le connaissement, parfois une analyse de laboratoire. L’étiquette doit être en chinois. La liste change selon le produit : demandez d’abord à votre ministère de l’Agriculture s’il existe un accord avec la Chine.',
    en: 'Mostly these: the producer’s registration with Chinese customs, a health or plant health certificate from your country, the certificate of origin, the invoice, the packing list and the bill of lading, sometimes a laboratory report. The label must be in Chinese. Each product has its own list: ask your ministry of agriculture first whether there’s an agreement with China.',
    zh: '一般要：在中国海关注册、本国的卫生证书或者植物检疫证书、原产地证、发票、装箱单、提单，有时候还要检测报告。标签要用中文。每种产品不一样，先问本国农业部跟中国有没有协议。',
  },
  sellOnline: {
    page: 'competitions',
    fr: 'Commencez petit : les grandes plateformes, comme Tmall Global, demandent une société, une marque et une caution. Montrez vos créations sur 小红书 (Xiǎohóngshū), où l’on partage photos et idées, avec de courts textes en chinois ; vendez sur un site qui accepte Alipay, et envoyez par la poste avec suivi. Ou trouvez en Chine une petite boutique qui vend pour vous.',
    en: 'Begin small: the large platforms, such as Tmall Global, ask for a company, a trademark and a deposit. Show your work on 小红书 (Xiǎohóngshū), where people share photos and ideas, with short texts in Chinese; sell through a site that takes Alipay, and send by tracked post. Or find a small shop in China that sells for you.',
    zh: '先从小的开始：天猫国际这样的大平台要公司、商标和保证金。可以在小红书上发照片和中文介绍，用能收支付宝的网站卖，寄可以查询的邮件。也可以在中国找一家小店代卖。',
  },
  openRestaurant: {
    page: 'competitions',
    fr: 'Dans l’ordre : une société et sa licence commerciale (营业执照), un local où la restauration est permise, la licence alimentaire (食品经营许可证), la sécurité incendie et un certificat de santé pour chaque employé. Vous-même avez besoin d’un permis de travail et d’un titre de séjour. Allez au guichet du district (政务服务中心) avant de signer le bail ; reprendre un restaurant existant fait gagner du temps.',
    en: 'In this order: a company with its business licence (营业执照), premises where catering is allowed, the food licence (食品经营许可证), fire safety, and a health certificate for everybody who works there. You yourself need a work permit and a residence permit. Go to the district’s service hall (政务服务中心) before you sign a lease; taking over an existing restaurant saves time.',
    zh: '先注册公司，办营业执照；找可以做餐饮的地方；再办食品经营许可证和消防手续，员工要有健康证。你自己要有工作许可和居留许可。签租房合同以前，先去区政务服务中心问清楚。',
  },
  phoneParts: {
    page: 'services',
    fr: 'À Huaqiangbei (华强北), le quartier de l’électronique de Shenzhen : des milliers de stands vendent écrans et batteries à la pièce. De loin, passez par Alibaba ou un agent d’achat, et commencez par cinq ou dix pièces de chaque modèle. Faites préciser la qualité : d’origine, reconditionné, OLED ou LCD, et l’échange des écrans défectueux. Testez chacun avant de le coller.',
    en: 'In Huaqiangbei (华强北), Shenzhen’s electronics district: thousands of stalls sell screens and batteries by the piece. From afar, go through Alibaba or a buying agent, and begin with five or ten of each model. Have the quality put down: original, refurbished, OLED or LCD, and that faulty screens are exchanged. Test each one before you glue it in.',
    zh: '去深圳华强北，那里有几千个柜台，屏幕和电池可以一个一个买。在国外就用阿里巴巴或者请代理，每种先买五到十个。写清楚是原装、翻新、OLED还是LCD，坏的要能换。装以前先试。',
  },
  lowerInvoice: {
    page: 'services',
    fr: 'Refusez : déclarer un prix plus bas est une fraude, et c’est l’importateur, donc vous, qui risque l’amende et la saisie. En cas de perte, l’assurance ne rembourse que la somme écrite. Demandez une facture au prix réellement payé, et gardez la preuve du virement : la douane la réclame souvent.',
    en: 'Say no: declaring a lower price is fraud, and it’s the importer, that is you, who risks the fine and losing the goods. If they’re lost, the insurance pays only the sum on paper. Ask for an invoice with the price you really paid, and keep proof of the transfer, as customs often want to see it.',
    zh: '不要答应：少报价格是违法的，被罚款、扣货的是进口商，也就是你。货丢了，保险也只赔发票上的钱。发票要写真实价格，汇款证明也要留着。',
  },
  cargoInsurance: {
    page: 'services',
    fr: 'Oui, elle coûte peu, souvent moins de 1 % de la valeur, et la compagnie maritime ne rembourse presque rien. Prenez « tous risques » (ICC A), pour la marchandise plus le transport, de l’usine jusqu’à votre entrepôt. Avec CIF, le vendeur assure, mais au minimum : demandez à voir la police. Photographiez le conteneur et son scellé à l’ouverture.',
    en: 'Yes: it costs little, often under 1% of the value, and the shipping line pays back next to nothing. Take “all risks” (ICC A), for the goods plus transport, from the factory to your store. With CIF the seller insures, but only the minimum: ask to see the policy. Photograph the container and its seal when you open it.',
    zh: '要买，保费常常不到货值的1%，船公司自己赔得很少。买“一切险”，包括货和运费，从工厂到你的仓库。CIF由卖家买保险，但是只保最低的，要看保单。开箱的时候拍照。',
  },
  severalSuppliers: {
    page: 'services',
    fr: 'Oui : faites tout livrer à l’entrepôt d’un transitaire ou d’un agent en Chine, qui compte les cartons, les photographie et les charge ensemble. Donnez à chaque fournisseur la même adresse, la même date et une marque à peindre sur les cartons. Demandez combien de jours de stockage sont gratuits. Il faut une facture et une liste de colisage pour chaque vendeur.',
    en: 'Yes: have everything delivered to the warehouse of a forwarder or agent in China, who counts the boxes, photographs them and loads them together. Give each supplier the same address, the same date and a mark to put on the boxes. Ask how many days of storage are free. You need an invoice and a packing list from each seller.',
    zh: '可以：让大家把货送到中国货代或者代理的仓库，由他们点数、拍照、一起装箱。给每个供应商一样的地址、日期和箱子上的标记。问清楚免费存几天。每家都要给发票和装箱单。',
  },
  offPlatform: {
    page: 'services',
    fr: 'Pour parler, oui : WeChat est l’outil de travail de tout le monde en Chine. Mais passez la commande et le paiement par la plateforme : la protection d’Alibaba ne couvre que ce qui est payé là. Confirmez par écrit le prix, la quantité et la date, et gardez les messages. Un vendeur qui promet un rabais si vous payez ailleurs vous fait prendre le risque.',
    en: 'To talk, yes: WeChat is everybody’s working tool in China. But order and pay on the platform: Alibaba’s protection covers only what is paid there. Confirm price, quantity and date in writing, and keep the messages. A seller who offers a discount for paying elsewhere leaves you with the risk.',
    zh: '聊天可以用微信，在中国大家工作都用它。但是下单和付款要在平台上，阿里巴巴只保护在平台上付的钱。价格、数量和日期要写下来，聊天记录要留着。',
  },
};

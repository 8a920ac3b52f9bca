/** Buying, selling and starting a business in China. */
import type { Topics } from '.';

/**
 * A table of ready-made replies for people who buy from China, sell to it or set up a company
 * there, again pure data without logic. Each key leads to a page name and one reply in French,
 * English and Chinese. The replies cover one trade from several sides, from finding a maker
 * through samples, payment, inspection and transport to customs, so they lean on the same advice
 * and must agree with each other. Most point to the services page, the rest to competitions,
 * agriculture, technology or projects. Longer replies carry their own layout: \n breaks the line,
 * digits number steps that have an order, and · marks points that have none.
 */
export const trade: Topics = {
  business: {
    page: 'services',
    fr: 'La confiance et les relations, 关系 (guānxi), viennent avant le contrat : prenez le temps d’un repas. Donnez votre carte de visite à deux mains et lisez celle que l’on vous tend. Un « oui » veut parfois dire « j’ai entendu » ; confirmez par écrit. Commencez par 您好, et appelez les gens par leur titre : 李经理 (directeur Li).',
    en: 'Trust and connections, 关系 (guānxi), come before the contract, so make time for a meal. Hand over your business card with both hands, and read the one you’re given. “Yes” sometimes means “I’ve heard you”, so confirm in writing. Begin with 您好, and call people by their title: 李经理 (manager Li).',
    zh: '先有关系和信任，再谈合同，一起吃顿饭很重要。名片用两只手给，拿到以后先看一看。谈好的事情最好再写下来确认。称呼用姓加职务，比如「李经理」。',
  },
  import: {
    page: 'services',
    fr: 'Dans cet ordre :\n1. Choisissez un seul produit, et demandez à la douane de votre pays les droits, les normes et les papiers.\n2. Comparez trois fournisseurs, sur Alibaba, à la foire de Canton ou sur place : tissus à Keqiao et à Canton, chaussures à Wenzhou, téléphones à Shenzhen, petits articles à Yiwu.\n3. Vérifiez la licence de l’usine, et commandez des échantillons, puis une petite série d’essai.\n4. Payez environ 30 % à la commande, et le reste après contrôle, sur le compte de la société.\n5. Un transitaire s’occupe du transport, un déclarant agréé de la douane.\nComptez deux à quatre mois en tout. L’équipe peut chercher avec vous : décrivez votre projet sous « Services en Chine ».',
    en: 'In this order:\n1. Choose a single product, and ask your country’s customs about duties, standards and papers.\n2. Compare three suppliers, on Alibaba, at the Canton Fair or on the spot: fabric in Keqiao and Guangzhou, shoes in Wenzhou, phones in Shenzhen, small goods in Yiwu.\n3. Check the factory’s licence, and order samples, then a small trial lot.\n4. Pay about 30% with the order and the rest after inspection, into the company’s account.\n5. A freight forwarder sees to transport, a licensed agent to customs.\nAllow two to four months in all. The team can search with you: describe your project under “Services in China”.',
    zh: '按这个顺序：\n1. 先选一种产品，问自己国家的海关：关税、标准、要什么文件。\n2. 比较三家供应商，可以上阿里巴巴、去广交会，或者去当地看：布料在柯桥和广州，鞋在温州，手机在深圳，小商品在义乌。\n3. 查工厂的营业执照，先买样品，再试一小批。\n4. 下单付三成左右，验货以后付其余的，都付到公司账户。\n5. 货运代理管运输，报关行管清关。\n一共要两到四个月。团队也可以帮你找：在「中国服务」里写下你的计划。',
  },
  findSupplier: {
    page: 'services',
    fr: 'Trois bonnes portes :\n· Alibaba et Made-in-China, depuis chez vous ;\n· la foire de Canton, en avril et en octobre, ou le marché de Yiwu, pour voir et comparer ;\n· un agent sur place, pour 3 à 10 % de commission.\nÉcrivez le même message à cinq fabricants : produit, mesures, quantité, ville de livraison. Gardez ceux qui répondent précisément, puis cherchez leur licence (营业执照) sur gsxt.gov.cn, et demandez un appel vidéo dans l’atelier et un échantillon. Payez sur le compte de la société, jamais à une personne. L’équipe KorvaNest peut chercher avec vous, sous « Services en Chine ».',
    en: 'Three good ways:\n· Alibaba and Made-in-China, from home;\n· the Canton Fair, in April and October, or the market in Yiwu, to see and compare;\n· an agent on the spot, for a commission of 3 to 10%.\nSend the same message to five makers: product, measurements, quantity, town of delivery. Keep those who answer precisely, then look up their licence (营业执照) on gsxt.gov.cn, and ask for a video call in the workshop and a sample. Pay into the company’s account, never a person’s. The KorvaNest team can search with you, under “Services in China”.',
    zh: '三个好办法：\n· 在家上阿里巴巴、中国制造网；\n· 去广交会（四月和十月）或者义乌市场，自己看、自己比；\n· 请当地的代理，佣金3%到10%。\n给五家工厂发一样的信：产品、尺寸、数量、送到哪儿。留下回答清楚的，上 gsxt.gov.cn 查营业执照，再要求视频看车间、寄样品。钱付到公司账户，不要付给个人。也可以在「中国服务」里请 KorvaNest 团队帮你找。',
  },
  payments: {
    page: 'services',
    fr: 'D’habitude, 30 % à la commande et 70 % après contrôle, juste avant l’envoi. Ne payez pas tout d’avance une première commande : il ne vous resterait aucun moyen de pression. Pour un échantillon, c’est normal.\nComment payer :\n· sur Alibaba, avec « Trade Assurance », qui vous protège jusqu’à la livraison : le plus sûr la première fois ;\n· par virement (T/T) au compte de la société, au nom inscrit sur sa licence ;\n· pour une grosse somme, par lettre de crédit, avec votre banque.\nRefusez Western Union et les comptes personnels : cet argent ne revient pas. Si le compte change par e-mail, appelez d’abord le fournisseur.',
    en: 'Usual is 30% with the order and 70% after inspection, just before shipping. Don’t pay everything in advance on a first order: you’d have nothing left to bargain with. For a sample it’s normal.\nHow to pay:\n· on Alibaba, with “Trade Assurance”, which protects you until delivery: the safest the first time;\n· by bank transfer (T/T) into the company’s account, in the name on its licence;\n· for a large sum, by letter of credit, through your bank.\nRefuse Western Union and personal accounts: that money doesn’t come back. If the account changes by e-mail, call the supplier first.',
    zh: '一般下单付30%，验货以后、发货以前付70%。第一次别先付全款，不然出了问题就没办法了。买样品先付钱是正常的。\n怎么付：\n· 在阿里巴巴上用「信保订单」，第一次最安全；\n· 银行汇款（T/T）到公司账户，名字要跟营业执照一样；\n· 钱很多的话，请银行开信用证。\n不要用西联汇款，也不要付到个人账户，钱要不回来。邮件里说换了账户，先打电话问清楚。',
  },
  sampleMoq: {
    page: 'services',
    fr: 'Le MOQ (« minimum order quantity », 起订量) est la plus petite quantité que l’usine accepte : « MOQ 500 pcs » veut dire qu’il faut en commander au moins 500. C’est souvent négociable :\n· prenez un modèle en stock, avec seulement votre logo ;\n· acceptez un prix un peu plus haut par pièce ;\n· mélangez les couleurs ou les tailles ;\n· présentez une première petite commande comme un essai.\nSinon, essayez un grossiste de Yiwu ou 1688, qui vendent par carton. Demandez toujours un échantillon d’abord.',
    en: 'The MOQ (“minimum order quantity”, 起订量) is the smallest number that the factory accepts: “MOQ 500 pcs” means that you have to order at least 500. You can often negotiate it:\n· take a model in stock, with only your logo added;\n· accept a slightly higher price per piece;\n· mix colours or sizes;\n· present a first small order as a trial.\nOtherwise try a wholesaler in Yiwu or 1688, who sell by the carton. Always ask for a sample first.',
    zh: 'MOQ 就是起订量，工厂最少做多少：「MOQ 500 pcs」是至少要订500个。这个常常可以商量：\n· 选现成的款式，只加你的标志；\n· 每个多付一点儿钱；\n· 颜色、尺寸混着订；\n· 说第一次先试一小批。\n不行的话，找义乌的批发商或者1688，可以按箱买。一定先要样品。',
  },
  shipping: {
    page: 'services',
    fr: 'Par mer, de port à port, en gros :\n· Afrique de l’Ouest (Dakar, Abidjan, Lagos), Douala et Europe : 30 à 50 jours ;\n· Afrique de l’Est (Mombasa) : 20 à 35 ;\n· Amérique du Nord : 15 à 25 pour la côte ouest, 30 à 40 pour la côte est.\nAjoutez une à deux semaines avant le départ, et autant à l’arrivée pour le port et la douane. Par avion : une semaine environ ; par train vers l’Europe : deux à trois. Demandez la date et le prix à trois transitaires. Avec le numéro du conteneur, vous le suivez sur le site de la compagnie.',
    en: 'By sea, from port to port, roughly:\n· West Africa (Dakar, Tema, Lagos), Douala and Europe: 30 to 50 days;\n· East Africa (Mombasa): 20 to 35;\n· North America: 15 to 25 to the west coast, 30 to 40 to the east.\nAdd one to two weeks before it leaves, and as much on arrival for the port and customs. By air: about a week; by train to Europe: two to three. Ask three freight forwarders for the date and price. With the container’s number you can follow it on the shipping line’s site.',
    zh: '海运从港口到港口大概：\n· 西非（达喀尔、阿比让、拉各斯）、杜阿拉和欧洲：30到50天；\n· 东非（蒙巴萨）：20到35天；\n· 北美：西海岸15到25天，东海岸30到40天。\n出发以前要一到两周，到港以后清关也要一到两周。空运一周左右，火车到欧洲两到三周。问三家货代日期和价格。有了集装箱号码，可以在船公司网站上查到哪儿了。',
  },
  duties: {
    page: 'services',
    fr: 'Les droits se calculent sur le prix, le transport et l’assurance, puis la TVA sur le tout. Exemple : 1 000 de marchandise et 200 de transport font 1 200 ; à 10 %, 120 de droits ; à 18 %, 238 de TVA : 358 à payer.\nLe taux dépend du pays et du code du produit (code SH), que le fournisseur vous donne. Cherchez-le dans le tarif douanier de votre pays, souvent en ligne, ou demandez à la douane avant de commander. S’y ajoutent de petites taxes et les frais du déclarant. N’acceptez pas de facture trop basse : l’amende est pour vous.',
    en: 'Duty is worked out on the price, transport and insurance, then VAT on the whole. For example: 1,000 of goods and 200 of transport make 1,200; at 10%, 120 of duty; at 18%, 238 of VAT: 358 to pay.\nThe rate depends on the country and on the product’s code (HS code), which the supplier gives you. Look it up in your country’s customs tariff, often online, or ask customs before you order. Small charges and the clearing agent’s fee come on top. Don’t accept an invoice that is too low: the fine is yours.',
    zh: '关税按货价加运费和保险算，再加上增值税。比如货1000、运费200，一共1200；关税10%是120，增值税18%是238，一共付358。\n税率要看国家和商品编码（HS编码），供应商会告诉你。下单以前，上自己国家海关的网站查，或者直接问海关。另外还有小费用和报关费。发票不要写低价，罚的是你。',
  },
  cantonFair: {
    page: 'competitions',
    fr: 'C’est la plus grande foire de produits chinois, à Canton (Guangzhou). Tout acheteur étranger peut y aller, même avec une petite boutique. Deux fois par an, en trois phases :\n· 15–19 avril et 15–19 octobre : électronique, machines, véhicules, outils ;\n· 23–27 avril et 23–27 octobre : maison, meubles, cadeaux, matériaux ;\n· 1–5 mai et 31 octobre–4 novembre : vêtements, chaussures, tissus, jouets, santé, aliments.\nInscrivez-vous d’abord sur www.cantonfair.org.cn, avec votre passeport : l’entrée est gratuite, et vous y demandez l’invitation pour le visa. Vérifiez-y les dates de l’année, et réservez l’hôtel tôt.',
    en: 'It’s the largest fair of Chinese products, in Guangzhou (Canton). Any buyer from abroad can go, even with a small shop. Twice a year, in three phases:\n· 15–19 April and 15–19 October: electronics, machines, vehicles, tools;\n· 23–27 April and 23–27 October: home, furniture, gifts, building materials;\n· 1–5 May and 31 October–4 November: clothes, shoes, fabric, toys, health, food.\nRegister first on www.cantonfair.org.cn, with your passport: entry is free, and you ask there for the invitation for your visa. Check this year’s dates there, and book a hotel early.',
    zh: '广交会在广州，是中国最大的商品交易会，外国买家都可以去，小店也行。一年两次，每次三期：\n· 4月15–19日、10月15–19日：电子、机器、车、工具；\n· 4月23–27日、10月23–27日：家居、家具、礼品、建材；\n· 5月1–5日、10月31日–11月4日：服装、鞋、布料、玩具、健康、食品。\n先用护照在 www.cantonfair.org.cn 登记，进场免费，也可以在那里申请办签证用的邀请函。今年的日期请看网站，酒店早点儿订。',
  },
  negotiate: {
    page: 'services',
    fr: 'Demandez d’abord trois ou quatre devis pour exactement le même produit : vous connaîtrez le prix du marché. Ensuite :\n· demandez un prix pour 100, 500 et 1 000 pièces, plutôt qu’un rabais ;\n· proposez un échange : commande plus grande, paiement plus rapide, modèle standard ;\n· restez aimable, sans hausser le ton ni contredire quelqu’un devant ses collègues : chacun doit pouvoir dire oui sans perdre la face.\nÀ dire : 价格能再优惠一点吗？ (jiàgé néng zài yōuhuì yìdiǎn ma, « pourriez-vous faire un effort sur le prix ? »). Si le prix descend trop, c’est la qualité qui paie.',
    en: 'First get three or four quotes for exactly the same product: then you know the market price. After that:\n· ask for a price for 100, 500 and 1,000 pieces, rather than for a discount;\n· suggest an exchange: a larger order, faster payment, a standard model;\n· stay friendly, don’t raise your voice or contradict anybody in front of colleagues: everybody needs a way to say yes without losing face.\nTo say: 价格能再优惠一点吗？ (jiàgé néng zài yōuhuì yìdiǎn ma, “could you do a little better on the price?”). If the price drops too far, quality pays for it.',
    zh: '先问三四家一样的产品，就知道市场价了。然后：\n· 别直接要折扣，问100个、500个、1000个各多少钱；\n· 换条件：多订一点儿、付款快一点儿、用标准款；\n· 态度好，声音不要大，别在同事面前说人家不对，给对方留面子。\n可以说：「价格能再优惠一点吗？」价格太低，质量就会差。',
  },
  firstMeeting: {
    page: 'services',
    fr: '· Tenue : sobre, veste ou tailleur.\n· Arrivée : dix minutes d’avance. Saluez d’abord la personne la plus haut placée, 您好 (nín hǎo), d’une poignée de main légère.\n· Cartes de visite : à deux mains, si possible avec un côté en chinois ; lisez celle qu’on vous tend.\n· Cadeau : pas obligatoire, mais apprécié. Une petite spécialité de votre région, à la fin, à deux mains ; ni horloge, ni parapluie, ni rien de cher.\n· Réunion : faites d’abord connaissance. Un « oui » veut parfois dire « j’ai entendu » : résumez par écrit le lendemain.\n· Repas : acceptez l’invitation, c’est là que naît la confiance.',
    en: '· Clothes: sober, a jacket or suit.\n· Arrival: ten minutes early. Greet the most senior person first, 您好 (nín hǎo), with a light handshake.\n· Business cards: with both hands, if possible with one side in Chinese; read the one you’re given.\n· Present: not a must, but welcome. A small speciality of your region, at the end, with both hands; no clock, no umbrella, nothing expensive.\n· Meeting: get to know each other first. “Yes” sometimes means “I’ve heard you”, so sum up in writing the next day.\n· Dinner: accept the invitation; that’s where trust is made.',
    zh: '· 衣服：正式、简单，颜色别太亮。\n· 早到十分钟，先跟职位最高的人说「您好」，轻轻握手。\n· 名片：两只手给，最好有一面是中文；拿到的先看一看。\n· 礼物：不是必须的，但是对方会高兴。最后两只手送一点儿家乡特产，别送钟、伞和太贵的东西。\n· 开会：先互相认识。「好的」有时候只是「听到了」，第二天写信确认。\n· 请你吃饭就去，信任是在饭桌上来的。',
  },
  quality: {
    page: 'services',
    fr: 'En trois temps :\n· Avant : mettez dans le contrat des photos, les mesures, les matières et les défauts refusés, et gardez un échantillon signé.\n· Pendant : demandez chaque semaine des photos et une vidéo de la production.\n· Avant l’envoi, quand presque tout est emballé : une société d’inspection passe une journée à l’usine, ouvre des cartons au hasard et vous envoie un rapport avec photos, pour 200 à 350 dollars environ (2025).\nNe payez le solde qu’après un bon rapport : c’est votre moyen de pression. Vous n’avez pas besoin de voyager. « Services en Chine » propose aussi le contrôle.',
    en: 'In three steps:\n· Before: put photos, measurements, materials and the faults you refuse into the contract, and keep a signed sample.\n· During: ask every week for photos and a video of the production.\n· Before shipping, when nearly everything is packed: an inspection company spends a day at the factory, opens cartons at random and sends you a report with photos, for about 200 to 350 dollars (2025).\nPay the balance only after a good report: that’s what you bargain with. You needn’t travel. “Services in China” offers inspection, too.',
    zh: '分三步：\n· 生产以前：把照片、尺寸、材料、不能有的问题写进合同，留一个签过字的样品。\n· 生产的时候：每周要照片和视频。\n· 发货以前，货差不多包好了，请验货公司去工厂一天，随便打开几箱，给你写报告、拍照片，大概200到350美元（2025年）。\n报告没问题再付尾款。你自己不用去。「中国服务」里也有验货。',
  },
  openCompany: {
    page: 'competitions',
    fr: 'Un étranger peut créer sa société seul, sans associé chinois (on l’appelle WFOE), dans la plupart des activités. Les étapes :\n1. un nom en chinois, une activité permise et une adresse de bureau ;\n2. la licence (营业执照), puis les sceaux, le compte en banque et les impôts ;\n3. pour vous, le permis de travail et le titre de séjour.\nComptez un à trois mois. Il n’y a le plus souvent pas de capital minimum, et celui que vous promettez se verse en cinq ans au plus. Un cabinet local fait les démarches pour quelques milliers de yuans, puis tient la comptabilité chaque mois. Demandez aussi aux incubateurs et aux parcs d’activités de la ville.',
    en: 'A foreigner can set up a company alone, without a Chinese partner (it’s called a WFOE), in most kinds of business. The steps:\n1. a name in Chinese, a permitted activity and an office address;\n2. the licence (营业执照), then the seals, the bank account and taxes;\n3. for yourself, the work permit and the residence permit.\nAllow one to three months. There’s mostly no minimum capital, and what you promise is paid in within five years. A local agency does the paperwork for a few thousand yuan, then keeps the books every month. Ask the city’s incubators and business parks, too.',
    zh: '外国人可以一个人开公司，不用中国合伙人（叫外商独资企业，WFOE），大部分行业都行。步骤：\n1. 中文名字、允许做的业务、办公地址；\n2. 营业执照，然后刻章、开银行账户、办税务；\n3. 你自己的工作许可和居留许可。\n要一到三个月。一般没有最低注册资本，写多少，五年以内交完。当地的代办公司收几千块，以后每个月帮你记账。也可以问孵化器和产业园。',
  },
  sellToChina: {
    page: 'services',
    fr: 'C’est possible, même pour un petit producteur, avec de la patience :\n1. Vérifiez que le produit peut entrer. Pour un aliment, il faut un accord sanitaire avec votre pays et l’enregistrement du producteur : le ministère de l’Agriculture le sait, et customs.gov.cn. Un savon ou une crème a ses propres règles.\n2. Cherchez l’acheteur par une coopérative, l’agence d’export de votre pays, le bureau commercial de l’ambassade de Chine, ou à la foire des importations de Shanghai (5–10 novembre, www.ciie.org).\n3. Envoyez un échantillon, puis un petit lot, payé en partie d’avance.\nDepuis mai 2026, les produits de 53 pays d’Afrique entrent sans droits de douane, avec preuve d’origine.',
    en: 'It’s possible, even for a small producer, with patience:\n1. Check that the product may enter. Food needs a health agreement with your country and the producer’s registration: your ministry of agriculture knows, and so does customs.gov.cn. Soap and creams have rules of their own.\n2. Look for the buyer through a cooperative, your country’s export agency, the commercial office of the Chinese embassy, or at the import expo in Shanghai (5–10 November, www.ciie.org).\n3. Send a sample, then a small lot, paid partly in advance.\nSince May 2026, goods from 53 African countries enter without duty, given proof of origin.',
    zh: '小生产者也可以，不过要有耐心：\n1. 先看产品能不能进口。食品要两国有检疫协议，生产者还要注册，可以问自己国家的农业部，或者看 customs.gov.cn。肥皂、护肤品有别的规定。\n2. 找买家：合作社、自己国家的出口机构、中国大使馆的经商处，或者上海的进博会（11月5–10日，www.ciie.org）。\n3. 先寄样品，再卖一小批，先收一部分钱。\n2026年5月起，53个非洲国家的产品有原产地证明就免关税。',
  },
  machines: {
    page: 'agriculture',
    fr: 'Au départ de l’usine, en gros (2025) : une petite décortiqueuse à riz ou à arachides, 150 à 600 dollars ; un moulin à farine, 100 à 500 ; une petite presse à huile, 300 à 1 500. Transport et douane peuvent doubler la somme, sauf si vous groupez.\nCherchez sur Alibaba ou Made-in-China, et demandez à trois fabricants le prix FOB du même modèle. Dites-leur la quantité par heure, votre courant (220 ou 380 volts, ou moteur diesel) et votre port. Exigez une vidéo de la machine avec votre produit, une notice et des pièces d’usure en double. L’équipe peut demander des devis, sous « Services en Chine ».',
    en: 'From the factory gate, roughly (2025): a small rice mill or groundnut sheller, 150 to 600 dollars; a flour mill, 100 to 500; a small oil press, 300 to 1,500. Transport and customs can double that, unless you order together with others.\nLook on Alibaba or Made-in-China, and ask three makers for the FOB price of the same model. Tell them the output an hour, your supply (220 or 380 volts, or a diesel engine) and your port. Insist on a video of the machine with your product, a manual and a second set of the parts that wear out. The team can ask for quotes, under “Services in China”.',
    zh: '出厂价大概（2025年）：小型碾米机、花生脱壳机150到600美元，磨粉机100到500美元，小榨油机300到1500美元。运费和关税可能让价钱加倍，跟别人一起订便宜一些。\n上阿里巴巴或者中国制造网，问三家同一个型号的 FOB 价。告诉他们每小时要做多少、用什么电（220伏、380伏）还是柴油机、到哪个港口。要看机器加工你的产品的视频，要说明书，容易坏的零件多买一套。也可以在「中国服务」里请团队问价。',
  },
  solar: {
    page: 'technology',
    fr: 'Pour une maison, achetez un ensemble : panneaux, batterie au lithium, régulateur et onduleur. Pour des lampes, une télévision et un petit réfrigérateur, il faut environ 1 kW de panneaux et 2 à 3 kWh de batterie. À l’usine, un panneau vaut 0,10 à 0,15 dollar le watt environ (2025), mais il est lourd et fragile : au-dessous d’une palette, un importateur de votre pays revient souvent moins cher.\nPour revendre : comparez trois fabricants (beaucoup sont dans le Jiangsu), demandez les certificats IEC 61215 et 61730 et une garantie écrite, et renseignez-vous à la douane, car le solaire est parfois exempté. Les batteries voyagent comme marchandise dangereuse : dites-le au transitaire.',
    en: 'For a house, buy a set: panels, lithium battery, controller and inverter. Lamps, a television and a small fridge take about 1 kW of panels and 2 to 3 kWh of battery. From the factory a panel costs about 0.10 to 0.15 dollars a watt (2025), but it’s heavy and fragile: for less than a pallet, an importer in your country is often cheaper.\nTo sell them: compare three makers (many are in Jiangsu), ask for the IEC 61215 and 61730 certificates and a written guarantee, and ask customs, as solar goods are sometimes exempt. Batteries travel as dangerous goods, so tell the forwarder.',
    zh: '家里用，买一整套：太阳能板、锂电池、控制器、逆变器。几盏灯、电视和小冰箱，大概要1千瓦的板和2到3度电的电池。出厂价一瓦0.10到0.15美元左右（2025年），但是板又重又容易坏，不到一托盘，在本国的进口商那里买常常更便宜。\n要卖的话：比较三家工厂（江苏很多），要 IEC 61215 和 61730 证书，保修要写下来；再问海关，太阳能产品有时候免税。电池算危险品，要告诉货代。',
  },
  smallBusiness: {
    page: 'projects',
    fr: '« Petites industries » décrit des projets qu’on peut lancer avec peu de machines : lampes solaires, briques, huile, emballages, réparation de téléphones… avec ce qu’il faut, les risques et un ordre de grandeur du budget.',
    en: '“Small industries” describes projects that can start with few machines: solar lamps, building blocks, oil, packaging, phone repair… with what they need, the risks and a rough budget.',
    zh: '「小型产业」介绍用很少的机器就能开始的项目：太阳能灯、砖、油、包装、修手机……有需要的东西、风险和大概的钱数。',
  },
  trademark: {
    page: 'services',
    fr: 'En Chine, une marque appartient à qui la dépose le premier : déposez la vôtre avant de parler aux usines, même si vous ne vendez pas là-bas. Deux voies :\n· un mandataire chinois, auprès de l’office des marques (cnipa.gov.cn) ;\n· le système de Madrid, par l’office de votre pays.\nComptez environ un an, et quelques centaines d’euros par catégorie de produits. Déposez aussi le nom en caractères chinois. Faites signer à l’usine, en chinois, un accord qui lui interdit de montrer, de copier et de vendre votre modèle.',
    en: 'In China a trademark belongs to whoever registers it first: register yours before you talk to factories, even if you don’t sell there. Two ways:\n· a Chinese agent, with the trademark office (cnipa.gov.cn);\n· the Madrid system, through your own country’s office.\nAllow about a year, and a few hundred pounds or dollars for each class of goods. Register the name in Chinese characters, too. Have the factory sign, in Chinese, that it won’t show, copy or sell your design.',
    zh: '在中国，商标谁先注册就是谁的：跟工厂谈以前先注册，就算你不在中国卖。两个办法：\n· 找中国的代理，向商标局申请（cnipa.gov.cn）；\n· 通过自己国家的商标局走马德里体系。\n大概要一年，每个类别几百美元。中文名字也要注册。还要请工厂签中文协议：不能给别人看、不能仿、不能自己卖。',
  },
  interpreter: {
    page: 'services',
    fr: 'Comptez en gros 800 à 2 000 yuans par jour dans une grande ville (2025), plus le transport et le déjeuner ; le français et le vocabulaire technique coûtent plus cher que l’anglais courant.\nPour en trouver : demandez à l’équipe sous « Services en Chine », « Traduction et accompagnement », avec la ville, les dates et le sujet. Les étudiants en langues d’une université locale sont moins chers. Prenez votre propre interprète, pas celui de l’usine. Fixez par écrit les heures, le prix des heures en plus et qui paie l’hôtel, et envoyez à l’avance la liste des usines et des mots techniques.',
    en: 'Allow roughly 800 to 2,000 yuan a day in a large city (2025), plus transport and lunch; French and technical vocabulary cost more than everyday English.\nTo find one: ask the team under “Services in China”, “Interpreting and guidance”, with the city, the dates and the subject. Language students at a local university cost less. Take an interpreter of your own, not the factory’s. Agree in writing on the hours, the price of overtime and who pays the hotel, and send the list of factories and technical words beforehand.',
    zh: '大城市一天大概800到2000块（2025年），另外付交通费和午饭；法语和专业内容更贵。\n怎么找：在「中国服务」里选「翻译与陪同」，写下城市、日期和内容；当地大学学外语的学生便宜一些。要自己请翻译，别用工厂的。工作时间、加班费、谁付酒店，都要写下来；工厂名单和专业词表先发给翻译。',
  },
  visitFactory: {
    page: 'services',
    fr: 'Oui, et c’est le meilleur contrôle. Prévenez l’usine une à deux semaines avant, demandez-lui une lettre d’invitation s’il vous faut un visa d’affaires (M), et venez avec un interprète à vous. Regardez les machines, le stock et une commande en cours. « Services en Chine » peut organiser le voyage.',
    en: 'Yes, and it’s the best check there is. Tell the factory one or two weeks ahead, ask for a letter of invitation if you need a business visa (M), and bring an interpreter of your own. Look at the machines, the stock and an order in progress. “Services in China” can arrange the trip.',
    zh: '可以，这是最好的办法。提前一两个星期告诉工厂，要办商务签证（M）就请他们写邀请信，带自己的翻译。看机器、库存和正在做的订单。「中国服务」可以帮你安排。',
  },
  whatToSell: {
    page: 'projects',
    fr: 'Partez de ce qui manque près de chez vous, se répare facilement et tient peu de place. Souvent, cela marche : accessoires de téléphone, lampes et petits kits solaires, perruques et mèches, ustensiles de cuisine, petites machines agricoles, emballages. Évitez pour commencer ce qui demande une autorisation (aliments, médicaments, cosmétiques), les copies de marques, et les vêtements à beaucoup de tailles.\nLe calcul : prix de vente au moins trois fois le prix d’usine, pour couvrir transport, douane et invendus. Prenez peu, vendez, puis recommandez. « Petites industries » montre aussi ce qu’on peut fabriquer sur place.',
    en: 'Start from what is missing near you, is easy to repair and takes up little room. What often works: phone accessories, lamps and small solar kits, wigs and hair, kitchenware, small farm machines, packaging. To begin with, leave out whatever takes a permit (food, medicines, cosmetics), copies of brands, and clothes in many sizes.\nThe sum: sell at three times the factory price at least, to cover transport, customs and what doesn’t sell. Order little, sell it, then order again. “Small industries” also shows what can be made on the spot.',
    zh: '先看看你那里缺什么、什么容易修、什么不占地方。常常好卖的有：手机配件、灯和小太阳能套装、假发、厨房用品、小农机、包装。刚开始别做要批准的东西（食品、药、化妆品）、假名牌和尺码太多的衣服。\n算一算：卖价至少是出厂价的三倍，才够付运费、关税和卖不掉的货。先少买，卖完再订。「小型工业」里还有可以在当地做的东西。',
  },
  findPartner: {
    page: 'services',
    fr: 'L’équipe KorvaNest peut chercher avec vous : décrivez votre projet, le produit et la ville sous « Services en Chine ». Les foires de Canton et de Shanghai, la chambre de commerce et le bureau commercial de l’ambassade sont d’autres bonnes portes. Vérifiez toujours la licence de l’entreprise avant de signer.',
    en: 'The KorvaNest team can search with you: describe your project, the product and the city under “Services in China”. The fairs in Guangzhou and Shanghai, the chamber of commerce and the embassy’s commercial office are other good doors. Always check the company’s licence before you sign.',
    zh: 'KorvaNest 团队可以帮你找：在「中国服务」里写下计划、产品和城市。广交会、进博会、商会和大使馆的经商处也是好办法。签字以前，一定要查公司的营业执照。',
  },
  contract: {
    page: 'services',
    fr: 'Oui, toujours par écrit, en chinois et dans votre langue, car un tribunal chinois lira le chinois. Notez le produit avec photos et mesures, la quantité, le prix, les dates, le paiement, le contrôle et ce qui arrive en cas de retard. Le cachet rouge de l’entreprise compte plus qu’une signature.',
    en: 'Yes, always in writing, in Chinese and in your language, as a Chinese court will read the Chinese. Put down the product with photos and measurements, the quantity, price, dates, payment, inspection and what happens if it’s late. The company’s red stamp counts more than a signature.',
    zh: '一定要写下来，用中文和你的语言，因为中国法院看中文。写清楚产品（照片、尺寸）、数量、价格、时间、付款、验货和晚了怎么办。公司的红章比签名更重要。',
  },
  alibaba1688: {
    page: 'services',
    fr: 'Alibaba est fait pour l’étranger : en anglais, avec paiement protégé et expédition. 1688 est le marché de gros chinois : moins cher, mais en chinois, avec paiement et livraison en Chine ; il faut un agent pour acheter et regrouper. AliExpress vend à l’unité.',
    en: 'Alibaba is made for buyers abroad: in English, with protected payment and shipping. 1688 is the Chinese wholesale market: cheaper, but in Chinese, with payment and delivery within China; you need an agent to buy and to pack things together. AliExpress sells single pieces.',
    zh: '阿里巴巴国际站给国外买家用，有英语、付款保障和运输。1688是国内批发，更便宜，但是只有中文，在中国付款和收货，外国人要找代理。速卖通可以买一件。',
  },
  cars: {
    page: 'technology',
    fr: 'Avant de choisir, demandez à la douane et au service des mines de votre pays : âge maximal, normes, droits, volant à gauche ou à droite. Pour une électrique, vérifiez la prise de charge (GB/T en Chine, CCS2 ou autre chez vous), la langue du logiciel et les pièces de rechange. Le transport se fait par navire roulier ou en conteneur.',
    en: 'Before you choose, ask your country’s customs and vehicle office about the maximum age, standards, duties, and which side the wheel must be on. With an electric car, check the charging plug (GB/T in China, CCS2 or another at home), the language of its software, and spare parts. It travels on a car carrier or in a container.',
    zh: '先问你们国家的海关和车管部门：车龄、标准、关税、方向盘在哪边。电动车要看充电接口（中国是GB/T）、软件语言和配件。运输用滚装船或者集装箱。',
  },
};

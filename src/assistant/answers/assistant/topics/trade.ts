/** Buying, selling and starting a business in China. */
import noticeTexts from '@/discover/texts/notices.json' with { type: 'json' };
import { told } from '../told';
import type { Topics } from '.';

const { notices } = noticeTexts.discover;

export const trade: Topics = {
  business: {
    page: 'services',
    fr: 'La confiance et les relations, 关系 (guānxi), viennent avant le contrat : prenez le temps d’un repas. Donnez votre carte de visite à deux mains et lisez celle que l’on vous tend. Un « oui » veut parfois dire « j’ai entendu » ; confirmez par écrit. Commencez par 您好, et appelez les gens par leur titre : 李经理 (directeur Li).',
    en: 'Trust and connections, 关系 (guānxi), come before the contract, so make time for a meal. Hand over your business card with both hands, and read the one you’re given. “Yes” sometimes means “I’ve heard you”, so confirm in writing. Begin with 您好, and call people by their title: 李经理 (manager Li).',
    zh: '先有关系和信任，再谈合同，一起吃顿饭很重要。名片用两只手给，拿到以后先看一看。谈好的事情最好再写下来确认。称呼用姓加职务，比如「李经理」。',
  },
  import: {
    page: 'services',
    fr: 'Comparez plusieurs fournisseurs et demandez d’abord des échantillons. Avant de payer, renseignez-vous auprès de la douane de votre pays sur les droits, les normes et les papiers. L’équipe KorvaNest peut vous aider : décrivez votre projet sous « Services en Chine » ; elle le lit, puis vous répond dans « Messages ».',
    en: 'Compare several suppliers, and ask for samples first. Before you pay, ask the customs office of your country about duties, standards and papers. The KorvaNest team can help: describe your project under “Services in China”; the team reads it and answers under “Messages”.',
    zh: '多比较几家供应商，先要样品。付钱以前，问问你们国家的海关：要交多少税，有什么标准，要准备哪些文件。KorvaNest 团队也可以帮忙：在「中国服务」里写下你的计划，我们看过以后，会在「消息」里回复你。',
  },
  findSupplier: {
    page: 'services',
    fr: 'Cherchez sur Alibaba ou Made-in-China, ou rencontrez les fabricants à la Foire de Canton. Avant de payer : demandez la licence commerciale (营业执照) et vérifiez son nom sur gsxt.gov.cn, faites un appel vidéo dans l’atelier, commandez un échantillon, et versez l’argent sur le compte de la société, jamais sur celui d’une personne. L’équipe KorvaNest peut chercher avec vous : décrivez votre projet sous « Services en Chine ».',
    en: 'Look on Alibaba or Made-in-China, or meet makers at the Canton Fair. Before you pay: ask for the business licence (营业执照) and check its name on gsxt.gov.cn, make a video call in the workshop, order a sample, and pay into the company’s account, never a person’s. The KorvaNest team can search with you: describe your project under “Services in China”.',
    zh: '可以在阿里巴巴或者中国制造网上找，也可以去广交会。付钱以前：要营业执照，在 gsxt.gov.cn 上查公司名，视频看工厂，先买样品；钱付给公司账户，不要付给个人。KorvaNest 团队也可以帮忙找，请在「中国服务」里写下你的计划。',
  },
  payments: {
    page: 'services',
    fr: 'Pour une première commande, ne payez jamais 100 % d’avance, même si on vous le demande : vous prendriez tout le risque. Faites un virement sur le compte de la société, pas d’une personne. L’usage est 30 % à la commande et 70 % après le contrôle, avant l’expédition ou contre les documents de transport. Sur Alibaba, « Trade Assurance » garde l’argent jusqu’à la livraison. Pour un échantillon, payer d’avance est normal.',
    en: 'For a first order, never pay 100% in advance, even if you’re asked to: you would take all the risk. Transfer the money to the company’s account, not a person’s. Usual is 30% with the order and 70% after inspection, before shipping or against the shipping documents. On Alibaba, “Trade Assurance” holds the money until delivery. For a sample, paying in advance is normal.',
    zh: '第一次下单不要先付全部的钱，风险都在你这边。钱要转到公司账户，不要转给个人。一般先付30%，验货以后、发货以前再付70%。在阿里巴巴上可以用「信保」。买样品先付钱是正常的。',
  },
  sampleMoq: {
    page: 'services',
    fr: 'Le MOQ (« minimum order quantity », 起订量) est la plus petite quantité que l’usine accepte de fabriquer. Il se négocie souvent : proposez un prix un peu plus élevé, un modèle en stock, ou une première petite commande suivie d’une grande. Demandez toujours un échantillon avant.',
    en: 'The MOQ (“minimum order quantity”, 起订量) is the smallest number that the factory agrees to make. You can often negotiate it: offer a slightly higher price, take a model in stock, or a small first order with a big one to follow. Always ask for a sample first.',
    zh: '起订量（MOQ）是工厂最少要你买多少。常常可以商量：价格高一点儿，买现货，或者第一次少买，以后多买。一定先要样品。',
  },
  shipping: {
    page: 'services',
    fr: 'Par mer, comptez en gros 30 à 45 jours de port à port vers l’Europe ou l’Afrique de l’Ouest, Dakar compris, plus une à deux semaines pour le chargement et la douane. Par avion, environ une semaine ; par train vers l’Europe, deux à trois. Un transitaire donne la date et le prix du moment : demandez-en trois.',
    en: 'By sea, allow roughly 30 to 45 days from port to port to Europe or West Africa, plus one to two weeks for loading and customs. By air, about a week; by train to Europe, two to three. A freight forwarder tells today’s date and price: ask three of them.',
    zh: '海运到欧洲或者西非，港口到港口大概30到45天，装货和海关还要一两个星期。空运大概一个星期，火车到欧洲两到三个星期。请三家货代报时间和价格。',
  },
  duties: {
    page: 'services',
    fr: 'À l’arrivée, vous payez les droits de votre pays et la TVA, sur le prix plus le transport ; le taux dépend du code du produit (code SH). Demandez-le à la douane de votre pays avant de commander. Dans l’autre sens, la Chine ne prend plus de droits sur les produits de 53 pays d’Afrique depuis mai 2026, si leur origine est prouvée.',
    en: 'On arrival you pay your country’s duty and VAT, on the price plus transport; the rate depends on the product’s code (HS code). Ask your country’s customs before you order. In the other direction, China takes no duty on goods from 53 African countries since May 2026, given proof of origin.',
    zh: '货到以后，要付你们国家的关税和增值税，按商品编码（HS）算。下单以前先问你们国家的海关。反过来，2026年5月以后，53个非洲国家的商品有原产地证明，进中国就不收关税。',
  },
  cantonFair: {
    page: 'competitions',
    ...told(
      {
        fr: 'La Foire de Canton, à Guangzhou, est le plus grand salon des produits chinois ; l’entrée est gratuite pour les acheteurs étrangers inscrits.',
        en: 'The Canton Fair in Guangzhou is the largest fair of Chinese products; buyers from abroad enter free once registered.',
        'zh-CN': '广交会在广州，是中国最大的综合贸易展会，海外采购商注册以后免费进场。',
      },
      notices.cantonFair,
      notices.importExpo,
    ),
  },
  negotiate: {
    page: 'services',
    fr: 'Prenez d’abord le temps de faire connaissance, puis demandez un prix par quantité plutôt qu’un rabais. Comparez calmement avec une autre offre, sans citer de nom ni hausser le ton, et proposez un échange : commande plus grande, paiement plus rapide, modèle standard. Ne contredisez personne devant ses collègues, et laissez à chacun le moyen de dire oui sans perdre la face.',
    en: 'Take time to get to know each other first, then ask for prices by quantity rather than for a discount. Compare calmly with another offer, without names or a raised voice, and suggest an exchange: a larger order, faster payment, a standard model. Contradict nobody in front of colleagues, and leave everybody a way to say yes without losing face.',
    zh: '先认识，再谈价格。不要直接要求打折，可以问不同数量的价格。平静地比较，再提出交换：多买一些，早点儿付款，用标准的款。不要当着同事的面说别人错，给对方留面子。',
  },
  firstMeeting: {
    page: 'services',
    fr: 'Tenue sobre : veste ou tailleur, couleurs calmes. Apportez des cartes de visite, si possible avec une face en chinois, et un petit cadeau de votre région, mais ni horloge ni parapluie. Arrivez dix minutes en avance, saluez d’abord la personne la plus âgée ou la plus haut placée, et donnez tout à deux mains.',
    en: 'Dress soberly: a jacket or suit, quiet colours. Bring business cards, if possible with one side in Chinese, and a small gift from your region, but no clock or umbrella. Arrive ten minutes early, greet the most senior person first, and hand everything over with both hands.',
    zh: '穿得正式一点儿，颜色不要太亮。带名片，最好一面是中文，再带一件家乡的小礼物，不要送钟和伞。早到十分钟，先问候职位最高的人，东西用两只手给。',
  },
  quality: {
    page: 'services',
    fr: 'Écrivez les exigences dans le contrat, avec photos et tolérances, gardez un échantillon signé, et faites contrôler la marchandise avant de payer le solde : des sociétés d’inspection passent une journée à l’usine. « Services en Chine » propose aussi contrôle et expédition.',
    en: 'Write your demands into the contract, with photos and tolerances, keep a signed sample, and have the goods inspected before you pay the rest: inspection companies spend a day at the factory. “Services in China” offers inspection and shipping, too.',
    zh: '把要求写进合同，加上照片和误差，留一个签过字的样品；付尾款以前请人去工厂验货。「中国服务」里也有验货和发货。',
  },
  openCompany: {
    page: 'competitions',
    fr: 'Un étranger peut créer une société à lui seul (WFOE), s’associer avec un partenaire chinois, ou ouvrir un bureau de représentation, qui n’a pas le droit de vendre. Il faut un nom, une adresse, un responsable et une licence commerciale (营业执照) ; le capital promis se verse dans les cinq ans. Commencez par un incubateur ou un parc d’activités de la ville : il connaît les démarches. Pour y vivre et y travailler, il vous faudra aussi un permis de travail et un titre de séjour.',
    en: 'A foreigner can set up a company alone (WFOE), join with a Chinese partner, or open a representative office, which may not sell. You need a name, an address, somebody in charge and a business licence (营业执照); the capital you promise is paid in within five years. Begin with an incubator or business park in the city: it knows the steps. To live and work there, you’ll also need a work permit and a residence permit.',
    zh: '外国人可以自己开公司，可以跟中国人一起开，也可以开代表处（不能卖东西）。要有名字、地址、负责人和营业执照，注册的钱五年内交齐。先问当地的孵化器或者园区。你要在中国生活和工作，还要办工作许可和居留许可。',
  },
  sellToChina: {
    page: 'competitions',
    fr: 'C’est possible, mais demande de la patience, surtout pour un aliment. Vérifiez d’abord sur customs.gov.cn si votre produit peut entrer : il faut un accord sanitaire avec votre pays et l’enregistrement du producteur. Un petit producteur passe par un importateur, ou se groupe avec d’autres ; on les rencontre à l’exposition des importations de Shanghai, du 5 au 10 novembre. Depuis mai 2026, 53 pays d’Afrique ne paient plus de droits, avec une preuve d’origine.',
    en: 'It’s possible, but takes patience, above all with food. First check on customs.gov.cn whether your product may enter: it needs a health agreement with your country and the producer’s registration. A small producer goes through an importer or joins with others; you meet them at the import expo in Shanghai, every year from 5 to 10 November. Since May 2026, 53 African countries pay no duty, given proof of origin.',
    zh: '可以，但是要有耐心，特别是食品。先在customs.gov.cn查你的产品能不能进口：要有两国的卫生协议和生产商注册。小生产商可以找进口商，或者几家一起卖；每年11月5日到10日上海有进口博览会。2026年5月起，53个非洲国家的产品有原产地证就不收关税。',
  },
  machines: {
    page: 'agriculture',
    fr: 'Le prix dépend du débit, du moteur et de la quantité ; je n’ai pas de tarif à jour. Demandez à trois fabricants un prix « FOB » pour le même modèle, avec la capacité par heure, la tension du moteur et les pièces de rechange, puis ajoutez transport et douane. « Techniques agricoles » présente des machines et des méthodes ; sous « Services en Chine », l’équipe peut demander des devis.',
    en: 'The price depends on output, motor and quantity, and I have no current list. Ask three makers for an “FOB” price for the same model, with the output an hour, the motor’s voltage and spare parts, then add transport and duty. “Farming techniques” shows machines and methods; under “Services in China” the team can ask for quotes.',
    zh: '价格要看产量、电机和数量，我没有最新的价格。请三家工厂报同一种型号的FOB价，问清楚每小时产量、电压和配件，再加运费和关税。「农业技术」介绍机器和方法；在「中国服务」里，团队可以帮你询价。',
  },
  solar: {
    page: 'technology',
    fr: 'La Chine fabrique la plupart des panneaux solaires du monde. Pour une maison ou un village sans réseau, on achète un ensemble : panneaux, batterie, régulateur, onduleur. Comparez la garantie, la norme demandée dans votre pays et le service sur place, pas seulement le prix.',
    en: 'China makes most of the world’s solar panels. For a house or village without a grid you buy a set: panels, battery, controller, inverter. Compare the guarantee, the standard your country asks for and local service, not the price alone.',
    zh: '世界上大部分太阳能板是中国做的。没有电网的地方买一套：太阳能板、电池、控制器和逆变器。除了价格，还要比较保修、你们国家的标准和当地的服务。',
  },
  smallBusiness: {
    page: 'projects',
    fr: '« Petites industries » décrit des projets qu’on peut lancer avec peu de machines : lampes solaires, briques, huile, emballages, réparation de téléphones… avec ce qu’il faut, les risques et un ordre de grandeur du budget.',
    en: '“Small industries” describes projects that can start with few machines: solar lamps, building blocks, oil, packaging, phone repair… with what they need, the risks and a rough budget.',
    zh: '「小型产业」介绍用很少的机器就能开始的项目：太阳能灯、砖、油、包装、修手机……有需要的东西、风险和大概的钱数。',
  },
  trademark: {
    page: 'services',
    fr: 'En Chine, la marque appartient au premier qui la dépose : déposez la vôtre avant de parler aux usines, auprès de l’office chinois (cnipa.gov.cn) ou par le système de Madrid. Faites aussi signer un accord de confidentialité en chinois.',
    en: 'In China a trademark belongs to whoever registers it first: register yours before you talk to factories, with the Chinese office (cnipa.gov.cn) or through the Madrid system. Have a confidentiality agreement in Chinese signed, too.',
    zh: '在中国，谁先注册，商标就是谁的。找工厂以前先注册，可以通过国家知识产权局（cnipa.gov.cn）或者马德里体系。再签一份中文的保密协议。',
  },
  interpreter: {
    page: 'services',
    fr: 'Demandez-le sous « Services en Chine », « Traduction et accompagnement » : dites la ville, les dates et le sujet, et l’équipe vous répond dans « Messages ». Beaucoup de vendeurs écrivent l’anglais, mais à l’usine on parle surtout chinois : préparez une liste de mots techniques.',
    en: 'Ask under “Services in China”, “Interpreting and guidance”: give the city, the dates and the subject, and the team answers under “Messages”. Many sales people write English, but in the factory it’s mostly Chinese: prepare a list of technical words.',
    zh: '在「中国服务」里选「翻译与陪同」，写下城市、日期和内容，团队会在「消息」里回复你。去工厂以前，准备一张专业词表。',
  },
  visitFactory: {
    page: 'services',
    fr: 'Oui, et c’est le meilleur contrôle. Prévenez l’usine une à deux semaines avant, demandez-lui une lettre d’invitation s’il vous faut un visa d’affaires (M), et venez avec un interprète à vous. Regardez les machines, le stock et une commande en cours. « Services en Chine » peut organiser le voyage.',
    en: 'Yes, and it’s the best check there is. Tell the factory one or two weeks ahead, ask for a letter of invitation if you need a business visa (M), and bring an interpreter of your own. Look at the machines, the stock and an order in progress. “Services in China” can arrange the trip.',
    zh: '可以，这是最好的办法。提前一两个星期告诉工厂，要办商务签证（M）就请他们写邀请信，带自己的翻译。看机器、库存和正在做的订单。「中国服务」可以帮你安排。',
  },
  whatToSell: {
    page: 'projects',
    fr: 'Partez de ce qui manque près de chez vous et se répare facilement : lampes solaires, accessoires de téléphone, petites machines agricoles, emballages. Commandez peu, vendez, puis recommandez. « Petites industries » montre aussi ce qu’on peut fabriquer sur place avec des pièces chinoises.',
    en: 'Start from what is missing near you and easy to repair: solar lamps, phone accessories, small farm machines, packaging. Order little, sell it, then order again. “Small industries” also shows what can be made on the spot from Chinese parts.',
    zh: '先看你附近缺什么、什么容易修：太阳能灯、手机配件、小农机、包装。少买一点儿，卖完再买。「小型产业」也介绍怎么用中国零件在当地生产。',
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
  damagedGoods: {
    page: 'services',
    fr: 'Cela dépend du contrat : avec FOB, le transport est à votre risque dès que la marchandise est à bord ; prenez donc une assurance. Un défaut de fabrication est à la charge de l’usine, si le contrat le dit. Photographiez tout à l’ouverture, prévenez par écrit dans les jours qui suivent, et gardez l’emballage.',
    en: 'That depends on the contract: with FOB, transport is at your risk once the goods are on board, so take out insurance. A fault in making is the factory’s to pay, if the contract says so. Photograph everything as you open it, complain in writing within days, and keep the packaging.',
    zh: '要看合同：FOB 的话，货上船以后风险是你的，所以要买保险。生产的问题由工厂负责，合同里要写明。开箱的时候拍照，几天内书面通知，留好包装。',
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

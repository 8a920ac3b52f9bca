/** On the way: planes, trains, nights, money and telephones. */
import type { Topics } from '.';

/**
 * The texts suit their reader rather than being translated word for word: `guideForDay` offers a
 * French-speaking guide only in French, and `lostOnTrain` gives a phrase with its pinyin only in
 * French and English. Limits must still agree: in `childTicket` a child of 8 pays about 150 yuan
 * for a 300 yuan seat, and one of 5 nothing without a seat. In `taxRefund`, the least spend of 200
 * yuan at about 9% gives back some 18. Roaming and eSIM advice runs through `phoneThere`,
 * `vpnThere` and `smsCodes`, so revise them together. Apostrophes are typographic because a
 * straight one would end the single-quoted string. Only `covidRules` points to `health`; the rest
 * use `cities`.
 */
export const journeys: Topics = {
  nightArrival: {
    page: 'cities',
    fr: 'Oui, le taxi officiel est sûr, même à deux heures du matin : suivez les panneaux jusqu’à la file, refusez qui vous aborde dans le hall, exigez le compteur et montrez l’adresse en caractères. DiDi marche aussi. Le métro s’arrête vers 23 heures et reprend vers 6 heures. Le plus simple : demandez à l’hôtel de venir vous chercher, avec un siège enfant si besoin.',
    en: 'Yes, the official taxis are safe, even at two in the morning: follow the signs to the queue, refuse anybody who approaches you in the hall, insist on the meter and show the address in characters. DiDi works, too. The metro stops around 11 pm and starts again around 6. Simplest: ask the hotel to pick you up, with a child seat if you need one.',
    zh: '安全，凌晨两点也有正规出租车：按牌子去排队，不要跟在大厅里拉客的人走，要打表，给司机看中文地址。也可以叫滴滴。地铁晚上十一点左右停，早上六点左右开。最方便的是请酒店接机。',
  },
  onTheTrain: {
    page: 'cities',
    fr: 'Deuxième classe : confortable, cinq sièges par rangée. Première : plus de place, environ la moitié plus chère. Classe affaires : un fauteuil qui s’allonge, deux à trois fois le prix. Partout : prise, eau chaude, toilettes, et des repas vendus à bord ; on peut aussi apporter les siens. Pour cinq heures, la deuxième suffit.',
    en: 'Second class: comfortable, five seats a row. First: more room, for about half as much again. Business: a seat that lies flat, for two to three times the price. Everywhere: sockets, hot water, toilets, and meals sold on board; you can bring your own. For five hours, second class is fine.',
    zh: '二等座舒服，一排五个座位；一等座宽一些，贵一半左右；商务座可以躺，贵两三倍。都有插座、热水、厕所和盒饭，也可以自己带吃的。五个小时坐二等座就够了。',
  },
  berths: {
    page: 'cities',
    fr: 'En bas : pratique si l’on a mal aux genoux ou un enfant, mais les autres s’y assoient dans la journée. Au milieu : calme, et le meilleur choix pour dormir. En haut : le moins cher, mais on ne peut pas s’y asseoir droit et il faut grimper. En « couchette molle », quatre lits et une porte ; en « dure », six, ouverts sur le couloir.',
    en: 'Bottom: handy with bad knees or a child, but others sit on it by day. Middle: quiet, and the best choice for sleeping. Top: cheapest, but you can’t sit upright and have to climb. “Soft sleeper” has four beds and a door; “hard sleeper” six, open to the corridor.',
    zh: '下铺方便，适合老人孩子，不过白天别人会坐；中铺安静，最好睡；上铺最便宜，但是要爬，坐不直。软卧四个床，有门；硬卧六个床，没有门。',
  },
  soldOut: {
    page: 'cities',
    fr: 'Inscrivez-vous sur la liste d’attente de 12306 (候补, hòubǔ) : beaucoup de places reviennent, et l’on est remboursé sinon. Essayez aussi tôt le matin ou tard le soir, une autre gare de la ville, ou un trajet avec un changement. Les places s’ouvrent environ deux semaines avant ; pour les fêtes, soyez prêt à la minute.',
    en: 'Join the waiting list on 12306 (候补, hòubǔ): many seats come back, and otherwise you get your money back. Also try early morning or late evening, another station in the city, or a journey with a change. Seats go on sale about two weeks ahead; for holidays, be ready to the minute.',
    zh: '在12306上候补，常常有人退票，没买到会退钱。也可以试早上、晚上、别的车站或者中转。票大概提前两个星期开卖，过节要准时抢。',
  },
  childTicket: {
    page: 'cities',
    fr: 'Dans le train : gratuit avant 6 ans sans place à lui, demi-tarif de 6 à 13 ans, avec son passeport. En avion, environ un dixième du prix avant 2 ans. Beaucoup de sites sont gratuits pour les petits, souvent au-dessous de 1,20 ou 1,30 m, et moins chers dès 60 ans, parfois gratuits dès 65 ou 70 : montrez le passeport et demandez.',
    en: 'On trains: free under 6 without a seat of their own, half price from 6 to 13, with their passport. On planes, about a tenth of the fare under 2. Many sights are free for small children, often below 1.2 or 1.3 m, and cheaper from 60, sometimes free from 65 or 70: show the passport and ask.',
    zh: '火车：6岁以下不占座位免费，6到13岁半价，要带护照。飞机：2岁以下大概付一成。景点：小孩常常按身高免费，60岁以上常常便宜，65或者70岁以上有的免费，带护照问一问。',
  },
  lostOnTrain: {
    page: 'cities',
    fr: 'Souvent oui, on le retrouve. Appelez le 12306, ou allez au bureau des objets trouvés (失物招领) de n’importe quelle grande gare, avec le numéro du train, la voiture et la place, qui sont sur le billet dans l’application. Décrivez l’objet ; on peut vous l’envoyer ou le garder à votre gare. À dire : 我的衣服忘在火车上了 (wǒ de yīfu wàng zài huǒchē shàng le).',
    en: 'There’s a good chance. Call 12306, or go to the lost property office (失物招领) of any large station, with the train number, carriage and seat, which are on the ticket in the app. Describe the thing; they can send it or keep it at your station. To say: 我的衣服忘在火车上了 (wǒ de yīfu wàng zài huǒchē shàng le, “I left my jacket on the train”).',
    zh: '常常能找到。打12306，或者去大车站的失物招领处，告诉他们车次、车厢和座位号（在订单里）。说明是什么东西，可以寄给你或者放在车站等你去拿。',
  },
  lostSuitcase: {
    page: 'cities',
    fr: 'Allez au comptoir des bagages avant de sortir de l’aéroport, avec l’étiquette collée sur la carte d’embarquement : on vous donne un numéro de dossier. Laissez l’adresse de l’hôtel en caractères et un téléphone ; la valise arrive en général en un à trois jours. Gardez les reçus de ce que vous achetez entre-temps : la compagnie ou l’assurance en rembourse une partie.',
    en: 'Go to the baggage desk before you leave the airport, with the tag stuck to your boarding pass: they give you a file number. Leave the hotel’s address in characters and a phone number; the suitcase mostly comes within one to three days. Keep receipts for what you buy meanwhile: the airline or insurance pays back a part.',
    zh: '离开机场以前去行李服务台，带上登机牌上的行李条，拿到登记号。留下酒店的中文地址和电话，一般一到三天送到。这几天买东西的单子留好，航空公司或者保险会付一部分。',
  },
  phoneThere: {
    page: 'cities',
    fr: 'Oui, presque tous les téléphones récents marchent. S’il est bloqué par l’opérateur, il refuse une SIM ou une eSIM chinoise : faites-le débloquer avant de partir, ou prenez l’itinérance de votre opérateur. Sinon, le wifi de l’hôtel dépanne. Installez et mettez à jour vos applications avant le départ, car le magasin de Google ne s’ouvre pas en Chine.',
    en: 'Yes, nearly all recent phones work. If it’s locked to an operator it refuses a Chinese SIM or eSIM: have it unlocked before you leave, or use your operator’s roaming. Otherwise the hotel’s wifi helps out. Install and update your apps before you leave, as Google’s store doesn’t open in China.',
    zh: '新一点的手机差不多都能用。有运营商锁的手机不能用中国的SIM卡或者eSIM，出发以前解锁，或者用自己国家的漫游。应用先装好、更新好，谷歌商店在中国打不开。',
  },
  mapsThere: {
    page: 'cities',
    fr: 'Google Maps ne sert pas à grand-chose : il est inexact en Chine et ne s’ouvre qu’en itinérance. Prenez Amap (高德地图), qui a une version anglaise, ou Plans sur iPhone, sans VPN. Téléchargez aussi une carte hors ligne, et gardez l’adresse de l’hôtel en caractères.',
    en: 'Google Maps is of little use: it isn’t exact in China and opens only with roaming. Use Amap (高德地图), which has an English version, or Apple Maps on an iPhone; neither needs a VPN. Download an offline map, too, and keep the hotel’s address in characters.',
    zh: '谷歌地图在中国不准，也常常打不开。用高德地图，有英文版，或者苹果手机的地图，都不用VPN。再下载一个离线地图。',
  },
  vpnThere: {
    page: 'cities',
    fr: 'Le plus simple est de s’en passer : avec l’itinérance de votre opérateur ou une eSIM de voyage, WhatsApp, Google et Instagram s’ouvrent. Seuls les VPN autorisés par l’État sont légaux en Chine, et beaucoup d’autres y marchent mal. Prévenez vos proches, et installez WeChat pour rester joignable sur le wifi aussi.',
    en: 'Simplest is to do without: with your operator’s roaming or a travel eSIM, WhatsApp, Google and Instagram open. Only VPNs that the state has approved are legal in China, and many others work badly. Tell your family, and install WeChat so that they can reach you on wifi, too.',
    zh: '最好不用：开自己国家的漫游或者旅行eSIM，WhatsApp、谷歌都能打开。在中国只有国家批准的VPN合法，别的也常常不好用。家里人可以装微信联系你。',
  },
  smsCodes: {
    page: 'cities',
    fr: 'Gardez votre SIM de chez vous dans le téléphone, avec l’itinérance permise pour les SMS : recevoir un code est en général gratuit. Ajoutez une eSIM pour les données. Mieux : avant de partir, demandez à la banque de valider par son application plutôt que par SMS, et dites-lui que vous serez en Chine.',
    en: 'Keep your home SIM in the phone, with roaming allowed for texts: receiving a code is usually free. Add an eSIM for data. Better still, before you leave ask the bank to confirm through its app rather than by text, and tell it that you’ll be in China.',
    zh: '把自己国家的SIM卡留在手机里，开短信漫游，收验证码一般免费，上网用eSIM。最好出发以前请银行改成用应用确认，并且告诉银行你去中国。',
  },
  wechatFriend: {
    page: 'cities',
    fr: 'Demandez à quelqu’un qui a WeChat depuis plus de six mois de scanner le code affiché : la réception de l’hôtel, un collègue, le service des étudiants étrangers, un ami chinois chez vous. Faites-le avant le départ si possible. N’achetez pas ce service à un inconnu en ligne. En attendant, Alipay paie tout et ne demande aucun ami.',
    en: 'Ask somebody who has had WeChat for over six months to scan the code shown: the hotel desk, a colleague, the office for international students, a Chinese friend at home. Do it before you leave if you can. Don’t buy this from a stranger online. Meanwhile Alipay pays for everything and asks for no friend.',
    zh: '请用微信半年以上的人扫一下码：酒店前台、同事、留学生办公室、家乡的中国朋友。最好出发以前办好。不要在网上花钱找陌生人。等的时候可以用支付宝。',
  },
  cashStill: {
    page: 'cities',
    fr: 'Oui, les espèces ont cours partout, et les commerces doivent les accepter ; mais la monnaie manque souvent. Au marché, payez avec Alipay, lié à votre carte, ou avec de petits billets. Ayez 200 à 300 yuans sur vous pour le jour où le téléphone est vide. Les cartes étrangères seules passent rarement hors des hôtels.',
    en: 'Yes, cash is still legal tender and shops have to take it, though they often lack change. At a market, pay with Alipay, linked to your card, or with small notes. Carry 200 to 300 yuan for the day your phone is empty. Foreign cards on their own seldom work outside hotels.',
    zh: '能用，商店必须收现金，不过常常没有零钱。在市场可以用支付宝（连银行卡）或者小额现金。身上带两三百元，手机没电的时候用。外国银行卡在酒店以外很少能直接刷。',
  },
  changeMoney: {
    page: 'cities',
    fr: 'À la banque ou à l’hôtel, avec le passeport ; à l’aéroport, le taux est moins bon. Apportez des euros ou des dollars en billets propres : le franc CFA, le naira ou le cedi ne se changent presque nulle part en Chine. Retirer des yuans au distributeur revient souvent moins cher. Jamais dans la rue. Gardez le reçu pour changer le reste au retour.',
    en: 'At a bank or hotel, with your passport; the airport’s rate is worse. Bring euros or dollars in clean notes: CFA francs, naira or cedis can hardly be changed anywhere in China. Taking yuan out of a cash machine is often cheaper. Never in the street. Keep the receipt to change back what’s left.',
    zh: '带护照去银行或者酒店换，机场汇率差一点。带干净的美元或者欧元，非洲法郎、奈拉、塞地在中国差不多换不了。用取款机取人民币常常更便宜。不要在街上换。',
  },
  taxRefund: {
    page: 'cities',
    fr: 'Oui : les touristes récupèrent une partie de la TVA, environ 9 % du prix, sur ce qu’ils emportent. Achetez pour 200 yuans au moins dans un magasin qui affiche « 退税 » (règle de 2025), demandez le formulaire avec votre passeport, puis montrez les articles à la douane de l’aéroport avant d’enregistrer la valise.',
    en: 'Yes: tourists get back part of the VAT, about 9% of the price, on what they take home. Spend at least 200 yuan in a shop with the sign 退税 (rule of 2025), ask for the form with your passport, then show the things to customs at the airport before you check in your suitcase.',
    zh: '可以：游客带走的东西能退一部分税，大概9%。在有“退税”牌子的商店买200元以上（2025年的规定），拿护照要退税单，在机场托运以前给海关看。',
  },
  oneParent: {
    page: 'cities',
    fr: 'Emportez-la, oui : une lettre signée de l’autre parent, en anglais, avec la copie de son passeport, et l’acte de naissance de l’enfant, surtout si les noms diffèrent. La Chine la demande rarement à l’arrivée, mais le centre des visas, la compagnie ou la police de votre propre pays peuvent la vouloir. Avec la garde exclusive, prenez le jugement.',
    en: 'Yes, bring one: a letter signed by the other parent, in English, with a copy of their passport, and the child’s birth certificate, above all if your surnames differ. China seldom asks for it on arrival, but the visa centre, the airline or your own country’s border police may. If you have sole custody, take the court order.',
    zh: '最好带：另一位家长签字的英文同意书、护照复印件，还有孩子的出生证明，姓不一样更要带。入境的时候很少问，但是签证中心、航空公司或者本国边检可能要。一个人有监护权的，带上法院文件。',
  },
  guideForDay: {
    page: 'cities',
    fr: 'Par l’hôtel, une agence connue ou un site de réservation : un guide francophone ou anglophone pour la journée, seul ou avec voiture. Demandez ce qui est compris (entrées, repas, essence), et refusez les arrêts dans des boutiques. Une voiture avec chauffeur est souvent le plus commode pour la Muraille ou avec des parents âgés.',
    en: 'Through the hotel, a known agency or a booking site: an English-speaking guide for the day, with or without a car. Ask what’s included (tickets, meals, petrol), and say no to stops at shops. A car with a driver is often the easiest way to the Wall or with older relatives.',
    zh: '可以通过酒店、有名的旅行社或者预订网站找一天的英语导游，带车或者不带车。问清楚门票、吃饭、油费包不包括，说明不去购物店。去长城或者带老人，包车最方便。',
  },
  airbnbThere: {
    page: 'cities',
    fr: 'Non, Airbnb n’a plus de logements en Chine continentale depuis 2022. Pour un appartement ou une maison d’hôtes, cherchez 民宿 (mínsù) sur un grand site de réservation, et demandez avant de payer si l’on accepte un passeport étranger. Le logeur doit vous déclarer à la police ; sinon, allez-y vous-même dans les 24 heures.',
    en: 'No, Airbnb has had no homes in mainland China since 2022. For a flat or guest house, look for 民宿 (mínsù) on a large booking site, and ask before you pay whether they take a foreign passport. The host has to register you with the police; otherwise go yourself within 24 hours.',
    zh: '没有了，Airbnb从2022年起没有中国内地的房源。可以在大的预订网站找民宿，付钱以前问能不能住外国人。房东要给你登记，没有登记就24小时内自己去派出所。',
  },
  covidRules: {
    page: 'health',
    fr: 'Non, plus rien : ni test, ni quarantaine, ni vaccin contre le Covid pour entrer en Chine (état de 2026). Avec de la fièvre à l’arrivée, la santé publique peut vous examiner à l’aéroport. Beaucoup de gens portent un masque dans le métro ou quand ils sont enrhumés ; vous êtes libre de le faire.',
    en: 'No, nothing any more: no test, quarantine or Covid vaccination to enter China (as of 2026). If you arrive with a fever, health officers may examine you at the airport. Many people wear a mask in the metro or when they have a cold; it’s up to you.',
    zh: '都不用了：入境不要新冠检测、隔离或者疫苗（2026年）。发烧的人在机场可能要检查。很多人坐地铁或者感冒的时候戴口罩，你可以自己决定。',
  },
};

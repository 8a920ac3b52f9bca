/** Travelling in China. */
import cityTexts from '@/discover/texts/cities.json' with { type: 'json' };
import healthTexts from '@/discover/texts/health.json' with { type: 'json' };
import { told } from '../told';
import type { Topics } from '.';

/**
 * Page text shared with the discover section, so an edit to the JSON also changes an answer here.
 * Only `info2Text` is read, by `visaFree`, which passes it to `told` ahead of its own sentences.
 * Those begin with "The same went for some forty countries", so they lean on what `info2Text` has
 * just said: if that text is reworded or moved, reread the two together in each language.
 */
const cities = cityTexts.discover.citiesPage;
/**
 * Health page text reused in three answers: `englishText` and `emergency` in `seeDoctor`,
 * `pharmacyText` in `medicines`, `insuranceText` in `insurance`. In each of them an inline text
 * goes to `told` first and the shared one follows, so the inline sentences should read as a
 * lead-in. The inline objects passed to `told` use the key `zh-CN`, whereas entries written out
 * directly use `zh`; mixing up the two keys puts Chinese text where it isn't looked for.
 */
const { health } = healthTexts.discover;

/**
 * Each entry pairs a `page` with an answer in French, English and Chinese, written out or spread
 * in from `told`. The versions are adapted to their readers, not translated word for word: in
 * `time`, French compares with Paris (UTC+8 against UTC+1, seven hours in winter) and English with
 * London (UTC+8 against UTC+0, eight hours), so check figures per language. `{{time}}` is plain
 * text here and must survive in all three versions. Some facts recur, such as Beijing to Shanghai
 * in four and a half hours in `trains` and `trainTimes`, and have to be changed together.
 */
export const travel: Topics = {
  itinerary: {
    page: 'cities',
    fr: 'Peu de villes, et deux ou trois nuits dans chacune :\n· Une semaine : Pékin et Xi’an, ou Shanghai, Suzhou et Hangzhou, plus tranquille.\n· Dix jours : Pékin, 4 jours ; Xi’an, 2 jours ; Shanghai, 3 jours.\n· Deux semaines : ajoutez Chengdu et ses pandas, ou Guilin et Yangshuo, au milieu des pics, 3 jours.\n· Trois semaines : ajoutez le Yunnan, ou les montagnes de Zhangjiajie.\nPour quelques jours seulement, restez à Pékin ou à Shanghai. Prenez le train rapide entre les villes, arrivez dans l’une et repartez de l’autre. Meilleurs mois : avril, mai, septembre et octobre, sauf sa première semaine.',
    en: 'Few cities, and two or three nights in each:\n· One week: Beijing and Xi’an, or Shanghai, Suzhou and Hangzhou, which is gentler.\n· Ten days: Beijing, 4 days; Xi’an, 2 days; Shanghai, 3 days.\n· Two weeks: add Chengdu and its pandas, or Guilin and Yangshuo, among the peaks, 3 days.\n· Three weeks: add Yunnan, or the mountains of Zhangjiajie.\nFor a few days only, stay in Beijing or Shanghai. Take fast trains between cities, fly into one and out of another. Best months: April, May, September and October, except its first week.',
    zh: '少去几个城市，每个住两三晚：\n· 一个星期：北京和西安，或者上海、苏州、杭州，比较轻松。\n· 十天：北京四天，西安两天，上海三天。\n· 两个星期：再去成都看熊猫，或者去桂林、阳朔看山水，三天。\n· 三个星期：再去云南或者张家界。\n只有几天，就留在北京或者上海。城市之间坐高铁，从一个城市进，从另一个城市走。四月、五月、九月、十月最好，国庆那个星期别来。',
  },
  visa: {
    page: 'cities',
    fr: 'Les règles de visa changent souvent, et dépendent de votre nationalité et de la durée du séjour. Je ne veux pas vous donner une information périmée : vérifiez auprès de l’ambassade de Chine dans votre pays ou sur visaforchina.cn, le site des centres officiels de demande. Votre passeport doit en général être valable encore six mois.',
    en: 'Visa rules change often, and depend on your nationality and how long you stay. I’d rather not tell you something out of date: check with the Chinese embassy in your country or on visaforchina.cn, the site of the official application centres. As a rule, your passport should be valid for another six months.',
    zh: '签证的规定常常变，也要看你的国籍和停留时间。我不想告诉你过时的消息，请问中国驻你国家的大使馆，或者看官方签证中心的网站 visaforchina.cn。护照一般还要有六个月以上的有效期。',
  },
  food: {
    page: 'cities',
    fr: 'Au quotidien : du riz dans le sud, des nouilles et des petits pains dans le nord, avec plusieurs plats à partager, beaucoup de légumes, du porc, du tofu et du poisson.\nÀ goûter :\n· Pékin : le canard laqué ;\n· Canton : les dim sum, le matin ;\n· Sichuan : le mapo tofu et la fondue, très piquants ;\n· Shanghai : les xiaolongbao, raviolis au bouillon ;\n· partout : les nouilles de Lanzhou, les raviolis, et, si vous êtes difficile, les œufs à la tomate (西红柿炒鸡蛋).\nPour commander, montrez : 我要这个 (wǒ yào zhège, « je voudrais ceci »). Pas piquant : 不要辣 (bú yào là). Végétarien : 我吃素 (wǒ chī sù).',
    en: 'Day to day: rice in the south, noodles and steamed buns in the north, with several dishes to share, plenty of vegetables, pork, tofu and fish.\nTo try:\n· Beijing: roast duck;\n· Guangzhou: dim sum, in the morning;\n· Sichuan: mapo tofu and hotpot, very spicy;\n· Shanghai: xiaolongbao, dumplings with broth inside;\n· everywhere: Lanzhou noodles, dumplings, and for picky eaters tomatoes and eggs (西红柿炒鸡蛋).\nTo order, point: 我要这个 (wǒ yào zhège, “I’d like this one”). Not spicy: 不要辣 (bú yào là). Vegetarian: 我吃素 (wǒ chī sù).',
    zh: '平时南方人吃米饭，北方人吃面条和馒头，几个菜大家一起吃，蔬菜、猪肉、豆腐、鱼比较多。\n可以尝尝：\n· 北京：烤鸭；\n· 广州：早茶；\n· 四川：麻婆豆腐和火锅，很辣；\n· 上海：小笼包；\n· 到处都有：兰州拉面、饺子，还有谁都爱吃的西红柿炒鸡蛋。\n点菜可以指着说「我要这个」。不吃辣说「不要辣」，吃素说「我吃素」。',
  },
  money: {
    page: 'cities',
    fr: 'La monnaie est le yuan, ou renminbi (人民币) ; à l’oral, on dit 块 (kuài). Presque tout se paie par téléphone, avec Alipay (支付宝) ou WeChat (微信) : installez l’une des deux applications avant le départ et reliez-y votre carte bancaire. Gardez un peu d’espèces, que les commerces doivent accepter. On ne laisse pas de pourboire.',
    en: 'The currency is the yuan, or renminbi (人民币); in speech people say 块 (kuài). Nearly everything is paid by phone, with Alipay (支付宝) or WeChat (微信): install one of them before you leave and link your bank card. Keep a little cash, which shops have to accept. There’s no tipping.',
    zh: '中国用人民币，口语里说「块」。差不多到处都用手机付钱：支付宝或者微信。来以前先装好，绑定你的银行卡。也带一点儿现金，商店应该收。在中国不用给小费。',
  },
  trains: {
    page: 'cities',
    fr: 'Le train à grande vitesse relie presque toutes les grandes villes ; Pékin–Shanghai prend environ quatre heures et demie. On achète son billet sur le site officiel 12306.cn ou en gare, avec son passeport, qui sert ensuite de billet. Réservez tôt pour les fêtes. En ville, le métro est simple, et annoncé aussi en anglais.\nUne phrase utile : 去火车站 (qù huǒchēzhàn, « à la gare »).',
    en: 'High-speed trains link nearly all big cities; Beijing to Shanghai takes about four and a half hours. You buy tickets on the official site 12306.cn or at the station, with your passport, which then serves as your ticket. Book early for holidays. In town the metro is easy, with announcements in English too.\nA useful sentence: 去火车站 (qù huǒchēzhàn, “to the railway station”).',
    zh: '高铁连着差不多所有的大城市，北京到上海大概四个半小时。可以在官网 12306.cn 或者车站买票，要用护照，进站也刷护照。节日的票要早点儿买。城里坐地铁最方便。',
  },
  internet: {
    page: 'cities',
    fr: 'Beaucoup de services étrangers, comme Google ou WhatsApp, ne s’ouvrent pas depuis un réseau de Chine continentale. Avec l’itinérance de votre opérateur, ils fonctionnent en général. Avant de partir, téléchargez une carte hors ligne et un traducteur. Une carte SIM locale s’achète avec le passeport, à l’aéroport ou en boutique.',
    en: 'Many foreign services, such as Google or WhatsApp, don’t open from networks in mainland China. With roaming from your own operator they usually work. Before you leave, download an offline map and a translator. A local SIM card is sold on your passport, at the airport or in a shop.',
    zh: '在中国大陆的网络上，很多外国网站打不开。用你自己国家的电话卡漫游，一般可以用。来以前先下载离线地图和翻译软件。中国的电话卡要用护照买，机场和营业厅都有。',
  },
  season: {
    page: 'cities',
    fr: 'Avril, mai, septembre et octobre sont les mois les plus doux dans la plupart des régions. L’été est chaud et humide, l’hiver froid et sec dans le Nord. Évitez la première semaine d’octobre et le Nouvel An chinois : toute la Chine voyage, trains et hôtels sont pleins.',
    en: 'April, May, September and October are the mildest months in most regions. Summer is hot and humid, and winter is cold and dry in the north. Avoid the first week of October and Chinese New Year: the whole country travels, and trains and hotels are full.',
    zh: '大部分地方四月、五月、九月和十月最舒服。夏天又热又湿，北方冬天又冷又干。十月第一个星期和春节人最多，火车和酒店都很满，最好不要去。',
  },
  time: {
    page: 'cities',
    fr: 'À Pékin, il est {{time}}. Toute la Chine vit à la même heure, UTC+8 : sept heures de plus que Paris en hiver, six en été.',
    en: 'In Beijing it’s {{time}}. The whole of China keeps the same time, UTC+8: eight hours ahead of London in winter, seven in summer.',
    zh: '现在是北京时间{{time}}。全国都用这个时间，比巴黎冬天早七个小时，夏天早六个小时。',
  },
  safety: {
    page: 'cities',
    fr: 'Les agressions de voyageurs sont rares. Méfiez-vous plutôt de la circulation, même sur les trottoirs, et des inconnus qui vous invitent à une cérémonie du thé : l’addition est salée. Pour la situation du moment, lisez les conseils aux voyageurs de votre ministère des Affaires étrangères.',
    en: 'Attacks on travellers are rare. Watch the traffic instead, even on pavements, and be wary of strangers who invite you to a tea ceremony: the bill will be steep. For the situation now, read the travel advice of your foreign ministry.',
    zh: '游客很少遇到危险。过马路要小心，也要小心陌生人请你去喝茶，账单可能很贵。最新的情况，请看你国家外交部的旅行提醒。',
  },
  vaccines: {
    page: 'health',
    fr: 'Aucun n’est obligatoire, sauf la fièvre jaune si vous arrivez d’un pays où elle existe, comme presque toute l’Afrique de l’Ouest et centrale : emportez le carnet jaune. Selon la région et la saison, le médecin conseille souvent l’hépatite A, la typhoïde ou la rage. Voyez-le, ou un centre de voyage, au moins un mois avant.',
    en: 'None is compulsory, except yellow fever if you come from a country that has it, such as most of West and Central Africa: bring the yellow card. Depending on the region and the season, doctors often advise hepatitis A, typhoid or rabies. See yours, or a travel clinic, at least a month before you leave.',
    zh: '一般没有必须打的疫苗；从有黄热病的国家来，比如西非和中非的大多数国家，要带黄热病疫苗证书。看地区和季节，医生常常建议打甲肝、伤寒或者狂犬病疫苗。至少提前一个月问医生。',
  },
  english: {
    page: 'lessons',
    fr: 'Dans les grands hôtels et chez les jeunes des grandes villes, on parle un peu anglais ; ailleurs, rarement. Ayez une application de traduction hors ligne, et l’adresse de l’hôtel en caractères pour le taxi. Quelques phrases ouvrent toutes les portes : commencez par 你好 et 谢谢.',
    en: 'In big hotels, and among young people in large cities, some English is spoken; elsewhere hardly any. Have an offline translator, and your hotel’s address in characters for the taxi. A few sentences open every door: start with 你好 and 谢谢.',
    zh: '大酒店和大城市的年轻人会说一点儿英语，别的地方很少。最好带一个能离线用的翻译软件，也把酒店的中文地址存在手机里。',
  },
  driving: {
    page: 'cities',
    fr: 'Le permis étranger et le permis international ne suffisent pas en Chine continentale : il faut un permis chinois, provisoire pour un court séjour. La police routière locale dit quels papiers apporter. Entre les villes, le train est plus simple ; en ville, le métro et le taxi.',
    en: 'Foreign and international licences aren’t enough in mainland China: you need a Chinese one, which can be temporary for a short stay. The local traffic police tell you which papers to bring. Between cities the train is easier; in town, the metro and taxis.',
    zh: '在中国大陆，外国驾照和国际驾照不能直接用，要办中国驾照，短期可以办临时的。需要什么材料，问当地的交警。去别的城市坐火车更方便。',
  },
  emergency: {
    page: 'health',
    fr: 'Police : 110. Ambulance : 120. Pompiers : 119. Les grands hôpitaux publics ont souvent un service international ; prenez votre passeport et une assurance voyage. Passeport perdu ou volé : déclarez-le à la police, puis appelez votre ambassade.\nDeux phrases utiles : 请帮帮我 (qǐng bāngbang wǒ, « aidez-moi »), 我要去医院 (wǒ yào qù yīyuàn, « je dois aller à l’hôpital »).',
    en: 'Police: 110. Ambulance: 120. Fire: 119. Big public hospitals often have an international department; take your passport, and travel insurance. If your passport is lost or stolen, report it to the police, then call your embassy.\nTwo useful sentences: 请帮帮我 (qǐng bāngbang wǒ, “please help me”), 我要去医院 (wǒ yào qù yīyuàn, “I need to go to hospital”).',
    zh: '报警打110，急救打120，火警打119。大的公立医院常有国际部，要带护照，最好有旅行保险。护照丢了，先报警，再联系你的大使馆。',
  },
  water: {
    page: 'cities',
    fr: 'On ne boit pas l’eau du robinet telle quelle : faites-la bouillir, ou prenez de l’eau en bouteille ; pour se brosser les dents, elle convient en général. Chaque chambre d’hôtel a une bouilloire, et les gares et les trains ont de l’eau chaude gratuite. Beaucoup de Chinois boivent d’ailleurs de l’eau chaude toute la journée : 热水 (rèshuǐ).',
    en: 'Tap water isn’t drunk as it comes: boil it, or take bottled water; for brushing your teeth it’s mostly fine. Hotel rooms have a kettle, and stations and trains have free hot water. Many people in China drink hot water all day long anyway: 热水 (rèshuǐ).',
    zh: '自来水不能直接喝，要烧开，或者买瓶装水。酒店房间里有热水壶，火车站和火车上有免费的热水。',
  },
  plugs: {
    page: 'cities',
    fr: 'Le courant est de 220 V, 50 Hz, comme en Europe : pas de transformateur pour un appareil marqué 220 ou 100–240 V. Les prises acceptent le plus souvent deux fiches plates (type A) ou trois fiches obliques (type I) ; certaines prennent aussi les fiches rondes européennes sans terre. Un adaptateur universel évite les surprises.',
    en: 'The supply is 220 V, 50 Hz, so anything marked 220 or 100–240 V works without a converter. Sockets mostly take two flat pins (type A) or three slanted ones (type I). British plugs need an adaptor; a universal one avoids surprises.',
    zh: '中国的电压是220伏，50赫兹。插座多半是两个扁孔或者三个斜孔。带一个万能转换插头最方便。',
  },
  visaFree: {
    page: 'cities',
    ...told(cities.info2Text, {
      fr: 'Il en allait de même pour une quarantaine de pays, dont la Suisse et la Belgique. Pour un autre passeport, et pour étudier ou travailler, visaforchina.cn, le site des centres officiels, dit s’il faut un visa, et lequel.',
      en: 'The same went for some forty countries, Switzerland and Belgium among them. For another passport, and to study or work, visaforchina.cn, the site of the official centres, says whether you need a visa, and which one.',
      'zh-CN':
        '瑞士、比利时等四十多个国家也一样。别的国家的护照，还有学习和工作，要不要签证、要哪一种，请看官方签证中心的网站 visaforchina.cn。',
    }),
  },
  visaHow: {
    page: 'cities',
    fr: 'Remplissez la demande en ligne, sur visaforchina.cn ou sur le site qu’indique l’ambassade, avec une photo et vos réservations ou une invitation. Quand le site vous le dit, portez votre passeport, valable encore six mois, au centre des visas ou à l’ambassade. Comptez une bonne semaine, et faites-le un mois avant le départ. Les frais et les pièces dépendent du pays : le site les donne.',
    en: 'Apply online, on visaforchina.cn or the site that the embassy names, with a photo and your bookings or an invitation. When the site tells you to, take your passport, valid for another six months, to the visa centre or the embassy. Allow a good week, and do it a month before you leave. Fees and papers depend on the country: the site lists them.',
    zh: '在 visaforchina.cn 或者大使馆说的网站上申请，要照片和订单或者邀请信。网站通知以后，带着护照（还有六个月以上有效期）去签证中心或者大使馆。大概要一个多星期，最好提前一个月办。费用和材料每个国家不一样，网站上有。',
  },
  buyTicket: {
    page: 'cities',
    fr: 'Sur le site ou l’application officielle 12306, qui existe en anglais : créez un compte avec votre passeport, attendez qu’il soit vérifié, puis payez par carte, Alipay ou WeChat. Ou au guichet de la gare. Le passeport sert de billet : montrez-le au portique réservé. Les places s’ouvrent environ deux semaines avant.',
    en: 'On the official site or app 12306, which has an English version: open an account with your passport, wait until it’s verified, then pay by card, Alipay or WeChat. Or at the ticket office in the station. Your passport is your ticket: show it at the staffed gate. Seats go on sale about two weeks ahead.',
    zh: '在官方网站或者应用 12306 上买，有英文版：用护照注册，等审核以后，用银行卡、支付宝或者微信付款。也可以在火车站窗口买。进站刷护照。大概提前两个星期开始卖票。',
  },
  taxi: {
    page: 'cities',
    fr: 'Le plus simple est DiDi (滴滴), dans Alipay ou WeChat : l’application existe en anglais, et le prix est connu d’avance. Dans un taxi de la rue, demandez le compteur et montrez l’adresse en caractères : 请去这里 (qǐng qù zhèlǐ, « allez ici, s’il vous plaît »).',
    en: 'DiDi (滴滴) is simplest, inside Alipay or WeChat: it has an English version and tells the price beforehand. In a taxi from the street, ask for the meter and show the address in characters: 请去这里 (qǐng qù zhèlǐ, “please go here”).',
    zh: '用滴滴最方便，支付宝和微信里都有，先知道价格。坐路上的出租车要打表，给司机看中文地址，说「请去这里」。',
  },
  flight: {
    page: 'cities',
    fr: 'De Paris, un vol direct vers Pékin ou Shanghai dure environ onze à douze heures ; d’Afrique de l’Ouest, on passe le plus souvent par Addis-Abeba, Istanbul, Dubaï ou Paris. Les prix changent chaque jour : comparez, et évitez le Nouvel An chinois et la première semaine d’octobre.',
    en: 'From London, a direct flight to Beijing or Shanghai takes about ten to twelve hours; from West Africa people mostly change in Addis Ababa, Istanbul or Dubai. Prices change every day: compare them, and avoid Chinese New Year and the first week of October.',
    zh: '从巴黎直飞北京或者上海大概十一二个小时，从西非一般在亚的斯亚贝巴、伊斯坦布尔或者迪拜转机。票价每天都变，春节和十月第一个星期最贵。',
  },
  packing: {
    page: 'cities',
    fr: 'Passeport et copies, carte bancaire liée à Alipay ou WeChat, un peu d’espèces, adaptateur, batterie externe marquée « 3C » pour les vols intérieurs, médicaments avec l’ordonnance, mouchoirs pour les toilettes publiques et bonnes chaussures. Téléchargez avant de partir une carte et un traducteur hors ligne.',
    en: 'Passport and copies, a bank card linked to Alipay or WeChat, a little cash, an adaptor, a power bank marked “3C” for domestic flights, medicines with the prescription, tissues for public toilets, and good shoes. Download an offline map and translator before you leave.',
    zh: '护照和复印件、加到支付宝或者微信里的银行卡、一点儿现金、转换插头、有3C标志的充电宝、药和处方、纸巾、舒服的鞋。出发以前下载离线地图和翻译软件。',
  },
  cityWeather: {
    page: 'cities',
    fr: 'Pékin : −4 °C en moyenne en janvier, 27 °C en juillet ; mai, juin, septembre et octobre sont les plus agréables. Shanghai : 4 °C en janvier, 28 °C en été, humide, et décembre demande un bon manteau ; venez au printemps ou en automne. Canton et Shenzhen : hiver doux, été chaud et pluvieux.',
    en: 'Beijing: −4 °C on average in January, 27 °C in July; May, June, September and October are the most pleasant. Shanghai: 4 °C in January, 28 °C in summer, humid, and December calls for a proper coat; come in spring or autumn. Guangzhou and Shenzhen: mild winters, hot wet summers.',
    zh: '北京：一月平均零下4度，七月27度，五月、六月、九月和十月最舒服。上海：一月4度，夏天28度，很湿，十二月要穿大衣，春天和秋天最好。广州和深圳：冬天不冷，夏天又热又多雨。',
  },
  vegetarian: {
    page: 'cities',
    fr: 'Oui : tofu, légumes, champignons et nouilles sont partout, et près des temples bouddhistes il y a des restaurants végétariens. Attention au bouillon et au porc haché dans les légumes. Dites : 我吃素 (wǒ chī sù, « je suis végétarien »), 不要肉 (bú yào ròu, « sans viande »).',
    en: 'Yes: tofu, vegetables, mushrooms and noodles are everywhere, and near Buddhist temples there are vegetarian restaurants. Watch out for broth, and for minced pork among the vegetables. Say: 我吃素 (wǒ chī sù, “I’m vegetarian”), 不要肉 (bú yào ròu, “no meat”).',
    zh: '没问题：豆腐、蔬菜、蘑菇和面条到处都有，寺庙附近有素菜馆。点菜的时候说「我吃素，不要肉」，也问一问汤里有没有肉。',
  },
  halal: {
    page: 'cities',
    fr: 'Cherchez l’enseigne 清真 (qīngzhēn), halal en chinois : les restaurants de nouilles de Lanzhou l’ont le plus souvent, et il y en a dans toutes les grandes villes, et sur beaucoup de campus. Vous pouvez dire 我不吃猪肉 (wǒ bù chī zhūròu, « je ne mange pas de porc »). Les grandes villes ont toutes des mosquées.',
    en: 'Look for the sign 清真 (qīngzhēn), halal in Chinese: restaurants with Lanzhou noodles mostly have it, and you find them in every big city and on many campuses. You can say 我不吃猪肉 (wǒ bù chī zhūròu, “I don’t eat pork”). All big cities have mosques.',
    zh: '找「清真」两个字。兰州拉面馆多半是清真的，大城市和很多大学都有。也可以说「我不吃猪肉」。大城市都有清真寺。',
  },
  allergy: {
    page: 'health',
    fr: 'Dites, ou mieux montrez : 我对花生过敏 (wǒ duì huāshēng guòmǐn, « je suis allergique aux cacahuètes »). Remplacez 花生 par 牛奶 (lait), 鸡蛋 (œufs), 海鲜 (fruits de mer) ou 小麦 (blé). L’huile d’arachide est courante : demandez aussi 用花生油吗？ (yòng huāshēngyóu ma). Dans le doute, n’y touchez pas. Gardez votre traitement sur vous ; du mal à respirer : 120.',
    en: 'Say, or better show: 我对花生过敏 (wǒ duì huāshēng guòmǐn, “I’m allergic to peanuts”). Instead of 花生 put 牛奶 (milk), 鸡蛋 (eggs), 海鲜 (seafood) or 小麦 (wheat). Peanut oil is common, so ask 用花生油吗？ (yòng huāshēngyóu ma), too. When in doubt, leave it. Keep your medicine on you; trouble breathing: 120.',
    zh: '可以说，也可以给服务员看：「我对花生过敏。」花生可以换成牛奶、鸡蛋、海鲜或者小麦。再问一句：「用花生油吗？」不清楚就不要吃。药要带在身上，呼吸困难马上打120。',
  },
  spicy: {
    page: 'cities',
    fr: 'Non, pas partout : le Sichuan, le Hunan et Chongqing aiment le piment, Canton et Shanghai presque pas. Dites 不要辣 (bú yào là, « sans piment ») ou 微辣 (wēi là, « peu piquant »).',
    en: 'Not everywhere: Sichuan, Hunan and Chongqing love chilli, Guangzhou and Shanghai hardly use it. Say 不要辣 (bú yào là, “not spicy”) or 微辣 (wēi là, “a little spicy”).',
    zh: '不是每个地方都辣：四川、湖南、重庆很辣，广州和上海不太辣。可以说「不要辣」或者「微辣」。',
  },
  breakfast: {
    page: 'culture',
    fr: 'Matin : des petits pains farcis (包子), des beignets (油条) avec du lait de soja (豆浆), une bouillie de riz (粥), un œuf ou des nouilles. Souvent chaud et salé, acheté au coin de la rue.\nMidi : un bol de nouilles ou du riz avec deux plats, vite, entre 11 h 30 et 13 h.\nSoir, vers 18 h : le repas de famille, avec du riz, un légume sauté, un plat de viande ou de poisson, du tofu et une soupe, au milieu de la table. Un fruit pour finir.\nSi le riz du matin ne vous tente pas : boulangeries, œufs et yaourts se trouvent partout en ville.',
    en: 'Morning: filled buns (包子), fried dough sticks (油条) with soya milk (豆浆), rice porridge (粥), an egg or noodles. Mostly hot and savoury, bought round the corner.\nNoon: a bowl of noodles, or rice with two dishes, quickly, between 11.30 and 1.\nEvening, around 6: the family meal, with rice, a fried green vegetable, a dish of meat or fish, tofu and a soup, in the middle of the table. Fruit to finish.\nIf rice in the morning doesn’t tempt you: bakeries, eggs and yoghurt are everywhere in town.',
    zh: '早饭：包子、油条、豆浆、粥、鸡蛋或者面条，多半是热的，在路边买。\n午饭：十一点半到一点，一碗面，或者米饭加两个菜，吃得很快。\n晚饭：六点左右，全家一起吃，有米饭、青菜、肉或者鱼、豆腐和汤，菜放在中间，最后吃水果。\n早上不想吃粥，城里到处有面包店、鸡蛋和酸奶。',
  },
  seeDoctor: {
    page: 'health',
    ...told(
      {
        fr: 'Allez dans un grand hôpital public, avec votre passeport ; en cas d’urgence, appelez le 120.',
        en: 'Go to a large public hospital with your passport; in an emergency call 120.',
        'zh-CN': '瑞士、比利时等四十多个国家也一样。带着护照去大的公立医院，很急就打120。',
      },
      health.englishText,
      health.emergency,
      {
        fr: 'À montrer : 我发烧了 (« j’ai de la fièvre »), 我不舒服 (« je ne me sens pas bien »).',
        en: 'To show: 我发烧了 (“I have a fever”), 我不舒服 (“I don’t feel well”).',
        'zh-CN': '可以说：「我不舒服」「我发烧了」。',
      },
    ),
  },
  medicines: {
    page: 'health',
    ...told(
      {
        fr: 'Oui, pour votre usage : gardez-les dans leur boîte, avec l’ordonnance, en anglais si possible, et dans le bagage à main. Les antidouleurs forts, les somnifères et les traitements du TDAH sont contrôlés : demandez à l’ambassade avant de partir.',
        en: 'Yes, for your own use: keep them in their boxes, with the prescription, in your hand luggage. Strong painkillers, sleeping pills and ADHD medicines are controlled: ask the embassy before you leave.',
        'zh-CN':
          '自己用的药可以带：放在原来的盒子里，带上处方，最好有英文的。很强的止痛药、安眠药和多动症的药有规定，出发以前先问大使馆。',
      },
      health.pharmacyText,
    ),
  },
  insurance: {
    page: 'health',
    ...told(
      {
        fr: 'Une assurance voyage est vivement conseillée.',
        en: 'Travel insurance is strongly advised.',
        'zh-CN': '最好买旅行保险。',
      },
      health.insuranceText,
    ),
  },
  lostPassport: {
    page: 'health',
    fr: 'Dans cet ordre :\n1. Déclarez la perte au poste de police le plus proche (110 si on vous l’a volé), puis au service des entrées et sorties (出入境), qui donne l’attestation de perte.\n2. Avec elle, allez au consulat de votre pays, qui donne un document de voyage. Canton, Shanghai, Wuhan, Chengdu et d’autres villes ont des consulats.\n3. Retournez ensuite au service des entrées et sorties demander un nouveau visa : sans lui, vous ne pouvez pas quitter la Chine.\nÀ dire : 我的护照丢了 (wǒ de hùzhào diū le).',
    en: 'In this order:\n1. Report it at the nearest police station (110 if it was stolen), then at the exit-entry office (出入境), which gives you the certificate of loss.\n2. Take it to your country’s consulate, which gives you a travel document. Guangzhou, Shanghai, Wuhan, Chengdu and other cities have consulates.\n3. Then go back to the exit-entry office for a new visa: without it you can’t leave China.\nTo say: 我的护照丢了 (wǒ de hùzhào diū le).',
    zh: '按这个顺序：\n1. 去最近的派出所报失（被偷了就打110），再去出入境大厅办护照报失证明。\n2. 带着证明去你国家的领事馆办旅行证件。\n3. 再回出入境大厅办签证，没有签证不能出境。',
  },
  aloneWoman: {
    page: 'cities',
    fr: 'Oui, la Chine passe pour un pays sûr, aussi pour une femme seule, même le soir en ville. Gardez les réflexes habituels : taxi par application, adresse de l’hôtel en caractères, copie du passeport, et refusez les invitations d’inconnus à un thé ou dans un bar. En cas de besoin : police, 110.',
    en: 'Yes, China is thought of as safe, also for a woman on her own, even in town at night. Keep to the usual habits: taxis through the app, the hotel’s address in characters, a copy of your passport, and decline when strangers invite you to tea or a bar. If you need help: police, 110.',
    zh: '一般很安全，一个女人旅行也可以，晚上在城里走路一般也没问题。注意：用应用打车，带上酒店的中文地址和护照复印件，不要跟陌生人去喝茶、去酒吧。需要帮助打110。',
  },
  scams: {
    page: 'cities',
    fr: 'Les plus courantes : des inconnus très aimables qui vous mènent dans une maison de thé ou un bar hors de prix, de faux taxis à l’aéroport, et de faux billets rendus en monnaie. Prenez la file officielle des taxis, et payez par téléphone.',
    en: 'The usual ones: very friendly strangers who take you to an overpriced tea house or bar, fake taxis at the airport, and false notes as change. Take the official taxi line, and pay by phone.',
    zh: '常见的有：陌生人带你去很贵的茶馆或者酒吧，机场的假出租车，找假钱。坐车去正规的出租车站，付钱用手机。',
  },
  toilets: {
    page: 'cities',
    fr: 'Elles sont gratuites et faciles à trouver, souvent à la turque, et rarement pourvues de papier : gardez des mouchoirs. Si les genoux font mal, cherchez une cuvette dans les hôtels, les centres commerciaux, les aéroports, ou la cabine pour handicapés des gares. 男 pour les hommes, 女 pour les femmes. Pour demander : 洗手间在哪儿？ (xǐshǒujiān zài nǎr).',
    en: 'They are free and easy to find, often for squatting, and rarely have paper: carry tissues. With bad knees, look for a seat in hotels, shopping centres and airports, or in the disabled cubicle at stations. 男 is for men, 女 for women. To ask: 洗手间在哪儿？ (xǐshǒujiān zài nǎr, “where are the toilets?”).',
    zh: '公共厕所很多，不要钱，常常没有纸，要自己带。可以问：「洗手间在哪儿？」',
  },
  hotels: {
    page: 'cities',
    fr: 'Les grands hôtels acceptent tous les étrangers ; pour une petite adresse, demandez avant de réserver si elle enregistre les passeports étrangers. À l’arrivée, on montre son passeport et on laisse souvent une caution. Réservez tôt pour le Nouvel An chinois et début octobre.',
    en: 'Large hotels take all foreigners; with a small one, ask before you book whether it registers foreign passports. On arrival you show your passport and often leave a deposit. Book early for Chinese New Year and early October.',
    zh: '大酒店都接待外国人；小的地方订以前先问能不能登记外国护照。入住要护照，常常要押金。春节和十月初要早订。',
  },
  bargain: {
    page: 'cities',
    fr: 'Sur les marchés et dans les boutiques de souvenirs, on marchande, avec le sourire : proposez la moitié, et partez doucement si cela ne va pas. Dans les magasins et les restaurants, les prix sont fixes. À dire : 便宜一点儿吧 (piányi yìdiǎnr ba, « un peu moins cher ? »).',
    en: 'At markets and souvenir stalls you bargain, with a smile: offer half, and walk away slowly if it doesn’t work. In shops and restaurants prices are fixed. To say: 便宜一点儿吧 (piányi yìdiǎnr ba, “a little cheaper?”).',
    zh: '在市场和卖纪念品的地方可以讲价，先说一半，笑着说。商店和饭馆不讲价。可以说：「便宜一点儿吧。」',
  },
  phoneApps: {
    page: 'cities',
    fr: 'Avant de partir : Alipay (支付宝) et WeChat (微信) pour payer, écrire et prendre un taxi, 12306 pour les trains, Amap (高德地图) ou Plans d’Apple pour s’orienter, et un traducteur avec le chinois hors ligne. Google Maps est peu précis et ne s’ouvre pas partout.',
    en: 'Before you leave: Alipay (支付宝) and WeChat (微信) for paying, writing and taxis, 12306 for trains, Amap (高德地图) or Apple Maps for finding your way, and a translator with offline Chinese. Google Maps isn’t exact and doesn’t open everywhere.',
    zh: '出发以前装好：支付宝和微信（付钱、聊天、打车）、12306（火车）、高德地图，还有能离线用的翻译软件。',
  },
  parcels: {
    page: 'cities',
    fr: 'China Post (中国邮政) envoie des colis dans le monde entier : apportez-les ouverts, avec votre passeport et l’adresse. Par avion, comptez une à deux semaines ; par bateau, un à deux mois, bien moins cher. En Chine, les coursiers (快递) livrent en un à trois jours.',
    en: 'China Post (中国邮政) sends parcels all over the world: bring them open, with your passport and the address. By air allow one to two weeks; by sea one to two months, for much less. Within China, couriers (快递) deliver in one to three days.',
    zh: '中国邮政可以寄到国外，带上护照和地址，先不要封口。航空一到两个星期，海运一到两个月，便宜得多。国内快递一到三天。',
  },
  customsRules: {
    page: 'cities',
    fr: 'Évitez la viande, les fruits, les plantes et les graines : ils sont refusés à la frontière. Au-delà de 5 000 dollars en espèces, il faut une déclaration. Les médicaments pour vous passent avec l’ordonnance. En cas de doute, customs.gov.cn a les règles.',
    en: 'Leave out meat, fruit, plants and seeds: they are refused at the border. More than 5,000 dollars in cash have to be declared. Medicines for yourself are fine with the prescription. When in doubt, customs.gov.cn has the rules.',
    zh: '不要带肉、水果、植物和种子。现金超过5000美元要申报。自己用的药带上处方就行。规定请看 customs.gov.cn。',
  },
  tibet: {
    page: 'cities',
    fr: 'Pour le Tibet, un étranger a besoin d’un permis en plus du visa, et voyage avec une agence qui le demande, environ un mois avant. Comptez quelques jours pour s’habituer à l’altitude. Les règles changent : l’agence ou l’ambassade les connaît.',
    en: 'For Tibet, foreigners need a permit besides the visa, and travel with an agency that applies for it, about a month ahead. Allow some days to get used to the altitude. Rules change: the agency or the embassy knows them.',
    zh: '外国人去西藏，除了签证还要入藏函，由旅行社申请，大概提前一个月。先休息几天，适应高原。规定会变，请问旅行社或者大使馆。',
  },
  hongKong: {
    page: 'cities',
    fr: 'Hong Kong et Macao ont leurs propres règles d’entrée, leur monnaie et une frontière : y aller, c’est quitter la Chine continentale. Pour revenir, il faut un visa à plusieurs entrées ou une dispense. De Shenzhen, le train met 14 minutes ; de Canton, moins d’une heure.',
    en: 'Hong Kong and Macau have entry rules and money of their own, and a border: going there means leaving mainland China. To come back you need a visa for several entries, or a waiver. From Shenzhen the train takes 14 minutes, from Guangzhou less than an hour.',
    zh: '香港和澳门有自己的入境规定和钱，去那里算离开内地。要回来，签证要能多次入境。从深圳坐火车14分钟，从广州不到一个小时。',
  },
  museums: {
    page: 'cities',
    fr: 'Neuf musées sur dix sont gratuits (2024), mais les grands se réservent en ligne quelques jours avant, avec votre passeport, et ferment un jour par semaine, souvent le lundi.\nLes plus beaux :\n· Pékin : la Cité interdite et le Musée national ;\n· Shanghai : le musée de Shanghai, bronzes et porcelaines ;\n· Xi’an : l’armée de terre cuite et le musée du Shaanxi ;\n· Wuhan : celui du Hubei et ses cloches de bronze ;\n· Suzhou : le musée dessiné par I. M. Pei.\nOn loue souvent un audioguide en anglais, parfois en français. Avec des enfants, préférez un musée des sciences ou d’histoire naturelle, où l’on touche et l’on essaie. Allez-y tôt, en semaine.',
    en: 'Nine museums in ten are free (2024), but the big ones are booked online a few days ahead, with your passport, and close one day a week, often Monday.\nThe finest:\n· Beijing: the Forbidden City and the National Museum;\n· Shanghai: the Shanghai Museum, for bronzes and porcelain;\n· Xi’an: the Terracotta Army and the Shaanxi museum;\n· Wuhan: the Hubei museum and its bronze bells;\n· Suzhou: the museum designed by I. M. Pei.\nMost hire out an audio guide in English. With children, choose a science or natural history museum, where they can touch and try things. Go early, on a weekday.',
    zh: '十个博物馆有九个免费（2024年），但是大的要提前几天用护照在网上预约，每周关一天，多半是星期一。\n最值得看的：\n· 北京：故宫、国家博物馆；\n· 上海：上海博物馆，青铜器和瓷器；\n· 西安：兵马俑、陕西历史博物馆；\n· 武汉：湖北省博物馆的编钟；\n· 苏州：贝聿铭设计的苏州博物馆。\n多半可以租英文讲解器。带孩子去科技馆或者自然博物馆，可以动手玩。平时早点儿去，人少。',
  },
  tipping: {
    page: 'cities',
    fr: 'Non, on ne laisse pas de pourboire en Chine, ni au restaurant, ni en taxi : on vous courrait après pour vous le rendre. Seuls les guides et les chauffeurs d’un voyage organisé en attendent parfois un.',
    en: 'No, there’s no tipping in China, neither in restaurants nor in taxis: somebody might run after you to give it back. Only guides and drivers of organised tours sometimes expect one.',
    zh: '不用。在中国，饭馆和出租车都不给小费。只有旅行团的导游和司机有时候会收。',
  },
  streetFood: {
    page: 'cities',
    fr: 'En général sans problème, si vous choisissez un étal où il y a du monde, et un plat cuit devant vous et servi brûlant. Évitez les crudités et les glaçons les premiers jours, et buvez de l’eau en bouteille.',
    en: 'Mostly fine, if you choose a stall with a queue and something cooked in front of you and served hot. Leave out raw vegetables and ice for the first days, and drink bottled water.',
    zh: '一般没问题：去人多的摊子，吃刚做好的、热的东西。头几天少吃生的和冰的，喝瓶装水。',
  },
  travelBudget: {
    page: 'cities',
    fr: 'Je ne donne pas de prix au yuan près, car ils vieillissent. L’ordre de grandeur : un bol de nouilles coûte quelques euros, le métro souvent moins d’un euro, et un hôtel correct bien moins qu’à Paris, sauf à Pékin et Shanghai. Le vol pèse le plus, puis les trains rapides et l’hôtel : voyez les prix du jour sur 12306 et un site d’hôtels.',
    en: 'I quote no exact prices, as they go out of date. Roughly: a bowl of noodles costs a few pounds, the metro well under one, and a decent hotel much less than in London, except in Beijing and Shanghai. The flight weighs most, then fast trains and hotels: see today’s prices on 12306 and a hotel site.',
    zh: '价格常常变，我不说准确的数字。一碗面不贵，地铁很便宜，酒店除了北京和上海也不太贵。花得最多的是机票，然后是高铁和酒店，可以在 12306 和订酒店的网站上看今天的价格。',
  },
  fromAirport: {
    page: 'cities',
    fr: 'Le métro ou un train dessert presque tous les grands aéroports, et coûte peu ; la nuit, prenez la file officielle des taxis ou DiDi. À Shanghai, le Maglev relie Pudong à la ligne 2 en quelques minutes. Ayez l’adresse de l’hôtel en caractères.',
    en: 'The metro or a train goes to nearly all big airports and costs little; at night take the official taxi line or DiDi. In Shanghai the Maglev links Pudong with the metro in a few minutes. Have your hotel’s address in characters.',
    zh: '大机场差不多都有地铁或者火车，很便宜；晚上坐正规的出租车或者滴滴。上海浦东机场有磁浮列车。带上酒店的中文地址。',
  },
  lostPhone: {
    page: 'health',
    fr: 'Appelez le 110 ou allez au poste de police : l’attestation sert à l’assurance. Bloquez tout de suite la carte SIM, la carte bancaire, Alipay et WeChat depuis un autre appareil. Dans un taxi ou un métro, demandez aux objets trouvés : 失物招领 (shīwù zhāolǐng).',
    en: 'Call 110 or go to a police station: the insurance wants their certificate. At once block the SIM card, bank card, Alipay and WeChat from another device. After a taxi or the metro, ask at the lost property office: 失物招领 (shīwù zhāolǐng).',
    zh: '打110或者去派出所，留好证明给保险公司。马上用别的设备停用电话卡、银行卡、支付宝和微信。在出租车或者地铁上丢的，问「失物招领」。',
  },
  pregnant: {
    page: 'health',
    fr: 'Parlez-en à votre médecin avant de réserver. Les compagnies aériennes demandent un certificat à partir de la 28e semaine environ, et refusent souvent après la 36e. Prenez une assurance qui couvre la grossesse, et notez l’adresse d’un hôpital avec service international, 国际医疗部.',
    en: 'Talk to your doctor before you book. Airlines ask for a certificate from about the 28th week, and often refuse after the 36th. Take insurance that covers pregnancy, and note the address of a hospital with an international department, 国际医疗部.',
    zh: '订票以前先问医生。航空公司一般从28周开始要医生证明，36周以后常常不能坐飞机。买包括怀孕的保险，记下有国际医疗部的医院地址。',
  },
  transit: {
    page: 'cities',
    fr: 'Oui, dans beaucoup de cas : en route vers un troisième pays, les citoyens de 55 États peuvent rester jusqu’à 240 heures sans visa (règle de novembre 2025). Il faut un passeport valable et le billet suivant ; un retour vers le pays d’où vous arrivez ne compte pas. La liste des pays et des aéroports est sur en.nia.gov.cn ; demandez aussi à la compagnie.',
    en: 'Yes, in many cases: on the way to a third country, citizens of 55 states can stay up to 240 hours without a visa (rule of November 2025). You need a valid passport and the onward ticket; going back to the country you came from doesn’t count. The list of countries and airports is on en.nia.gov.cn; ask the airline, too.',
    zh: '很多时候可以：去第三个国家，55个国家的人可以免签停留240小时（2025年11月的规定）。要有有效的护照和下一张机票，回到出发的国家不算。国家和机场的名单在 en.nia.gov.cn 上，也可以问航空公司。',
  },
  trainTimes: {
    page: 'cities',
    fr: 'En train à grande vitesse, environ : Pékin–Shanghai quatre heures et demie, Pékin–Xi’an cinq heures, Xi’an–Chengdu trois à quatre, Shanghai–Xi’an six à sept, Pékin–Canton huit, Canton–Shenzhen moins d’une heure. L’horaire exact est sur 12306.',
    en: 'By high-speed train, roughly: Beijing to Shanghai four and a half hours, Beijing to Xi’an five, Xi’an to Chengdu three to four, Shanghai to Xi’an six to seven, Beijing to Guangzhou eight, Guangzhou to Shenzhen less than one. The exact timetable is on 12306.',
    zh: '坐高铁大概：北京到上海四个半小时，北京到西安五个小时，西安到成都三四个小时，上海到西安六七个小时，北京到广州八个小时，广州到深圳不到一个小时。准确的时间看 12306。',
  },
  ordering: {
    page: 'lessons',
    fr: 'Souvent, on scanne le code sur la table et on choisit sur des photos. Sinon, montrez le plat : 我要这个 (wǒ yào zhège, « je prends ceci »). Pour l’addition : 买单 (mǎidān). On commande plusieurs plats et l’on partage.',
    en: 'Mostly you scan the code on the table and choose from pictures. Otherwise point: 我要这个 (wǒ yào zhège, “I’d like this one”). For the bill: 买单 (mǎidān). People order several dishes and share.',
    zh: '多半扫桌子上的码，看图点菜。也可以指着说「我要这个」。吃完说「买单」。大家点几个菜一起吃。',
  },
  alcohol: {
    page: 'cities',
    fr: 'L’alcool se vend partout à partir de 18 ans, et en boire dehors est permis ; au volant, c’est zéro. À table, le 白酒 (báijiǔ) est fort : on peut trinquer avec du thé. Fumer est interdit dans les transports, et dans les lieux publics fermés de Pékin, de Shanghai et d’autres villes.',
    en: 'Alcohol is sold everywhere from the age of 18, and drinking outside is allowed; at the wheel the limit is practically zero. At table, 白酒 (báijiǔ) is strong: you may toast with tea. Smoking is forbidden on public transport, and indoors in public in Beijing, Shanghai and other cities.',
    zh: '十八岁以上可以买酒，在外面喝也可以，开车不能喝。白酒很厉害，干杯也可以用茶。公共交通上不能抽烟，北京、上海等城市的室内公共场所也不能。',
  },
  askTheWay: {
    page: 'lessons',
    fr: 'Montrez l’adresse en caractères et dites : 请问，…怎么走？ (qǐngwèn, … zěnme zǒu, « pardon, comment va-t-on à … ? »). Par exemple 地铁站 (dìtiě zhàn), la station de métro. On vous répondra 左 (zuǒ, gauche), 右 (yòu, droite) ou 一直走 (yìzhí zǒu, tout droit).',
    en: 'Show the address in characters and say: 请问，…怎么走？ (qǐngwèn, … zěnme zǒu, “excuse me, how do I get to …?”). For example 地铁站 (dìtiě zhàn), the metro station. You’ll hear 左 (zuǒ, left), 右 (yòu, right) or 一直走 (yìzhí zǒu, straight on).',
    zh: '给别人看中文地址，说「请问，……怎么走？」比如地铁站。回答常常有「左」「右」「一直走」。',
  },
};

/** Where to go. */
import type { Topics } from '.';

/**
 * Holds ready-written travel answers as plain data, with no logic: an entry pairs one page id with
 * the same advice in French, English and Chinese. The longer answers are single strings in which
 * \n starts a new line and "· " marks an item, so both must survive an edit. The three texts are
 * adapted rather than matched word for word, and the Chinese is usually shorter. Facts repeat
 * across languages and entries: the cable car's 100 to 140 yuan (2025) stands in all three wall
 * texts, and Mutianyu appears under both wall and beijing, so a change has to be carried through
 * by hand.
 */
export const places: Topics = {
  wall: {
    page: 'cities',
    fr: 'Quelle partie, depuis Pékin :\n· Mutianyu : bien restaurée, moins de monde, un téléphérique pour monter et une luge pour descendre ; le meilleur choix pour une famille. Car touristique depuis Dongzhimen ou Qianmen, ou voiture pour la journée, 1 h 30 de route.\n· Badaling : la plus connue, la plus pleine, la plus rapide : une demi-heure de train depuis Pékin Nord ou Qinghe.\n· Jinshanling : pour marcher, à 2 h 30.\nEntrée : environ 40 yuans, téléphérique en plus, 100 à 140 (2025). Réservez avec votre passeport, partez tôt, en semaine, et pas début octobre. Prenez de bonnes chaussures et de l’eau. Un guide n’est pas nécessaire ; n’écoutez pas ceux des arrêts de bus.',
    en: 'Which part, from Beijing:\n· Mutianyu: well restored, fewer people, a cable car up and a toboggan down; the best choice for a family. Tourist coach from Dongzhimen or Qianmen, or a car for the day, an hour and a half by road.\n· Badaling: the best known, the fullest, the quickest: half an hour by train from Beijing North or Qinghe.\n· Jinshanling: for walkers, two and a half hours away.\nEntry: about 40 yuan, with the cable car 100 to 140 more (2025). Book with your passport, start early, on a weekday, and not in early October. Take good shoes and water. You don’t need a guide; ignore those at bus stops.',
    zh: '从北京去，看你要哪一段：\n· 慕田峪：修得很好，人少一些，坐缆车上去，坐滑道下来，带孩子最合适。从东直门或者前门坐旅游大巴，或者包车，一个半小时。\n· 八达岭：最有名，人最多，也最快：从北京北站或者清河站坐高铁半个小时。\n· 金山岭：适合走路的人，两个半小时。\n门票大概40块，缆车另外100到140块（2025年）。用护照预约，平时早点儿去，别在十月初去。穿舒服的鞋，带水。不用请导游，别跟公交站的假导游走。',
  },
  beijing: {
    page: 'cities',
    fr: 'Quatre jours suffisent pour l’essentiel :\n· Jour 1 : la place Tian’anmen et la Cité interdite, fermée le lundi (réservez les deux une semaine avant, avec votre passeport), puis la vue depuis le parc Jingshan.\n· Jour 2 : la Grande Muraille à Mutianyu ; le soir, un canard laqué.\n· Jour 3 : le temple du Ciel tôt le matin, quand les gens y font leur gymnastique, puis les hutong, les vieilles ruelles, autour de la tour du Tambour.\n· Jour 4 : le palais d’Été et son lac, le quartier d’art 798.\nEn trois jours, laissez le dernier. Logez dans le centre, à Dongcheng, près du métro. Meilleurs mois : mai, juin, septembre et octobre, sauf la première semaine.',
    en: 'Four days are enough for the essentials:\n· Day 1: Tian’anmen Square and the Forbidden City, closed on Mondays (book both a week ahead, with your passport), then the view from Jingshan Park.\n· Day 2: the Great Wall at Mutianyu; in the evening, roast duck.\n· Day 3: the Temple of Heaven early in the morning, when people exercise there, then the hutongs, the old lanes, around the Drum Tower.\n· Day 4: the Summer Palace and its lake, the 798 art district.\nWith three days, leave out the last. Stay in the centre, in Dongcheng, near the metro. Best months: May, June, September and October, except its first week.',
    zh: '四天可以看最重要的：\n· 第一天：天安门广场和故宫（星期一不开；两个都要提前一个星期用护照预约），再上景山看风景。\n· 第二天：慕田峪长城，晚上吃烤鸭。\n· 第三天：早上去天坛看大家锻炼，再去鼓楼旁边逛胡同。\n· 第四天：颐和园、798艺术区。\n三天的话，不去最后一天的地方。住在东城，离地铁近。五月、六月、九月、十月最好，国庆那个星期别去。',
  },
  shanghai: {
    page: 'cities',
    fr: 'Trois jours suffisent :\n· Jour 1 : le jardin Yu et la vieille ville, le musée de Shanghai (à réserver), puis le Bund le soir, face aux tours éclairées de Pudong ; le ferry qui traverse coûte 2 yuans.\n· Jour 2 : l’ancienne concession française, ses platanes et ses cafés ; des xiaolongbao, raviolis au bouillon ; la vue du haut de la tour Shanghai (632 m).\n· Jour 3 : Suzhou et ses jardins, à une demi-heure de train, ou Zhujiajiao, village sur l’eau, en métro.\nUn quatrième pour Hangzhou, ou Disneyland avec des enfants. Logez près de la place du Peuple ou à Jing’an. Meilleures saisons : le printemps et l’automne.',
    en: 'Three days are enough:\n· Day 1: Yu Garden and the old town, the Shanghai Museum (book ahead), then the Bund in the evening, facing the lit towers of Pudong; the ferry across costs 2 yuan.\n· Day 2: the former French Concession, its plane trees and cafés; xiaolongbao, dumplings with broth inside; the view from the top of Shanghai Tower (632 m).\n· Day 3: Suzhou and its gardens, half an hour by train, or Zhujiajiao, a town on the water, by metro.\nA fourth for Hangzhou, or Disneyland with children. Stay near People’s Square or in Jing’an. Best seasons: spring and autumn.',
    zh: '三天就够了：\n· 第一天：豫园和老城、上海博物馆（要预约），晚上去外滩看浦东的灯，坐轮渡过江只要两块钱。\n· 第二天：老法租界的梧桐树和咖啡馆，吃小笼包，上632米的上海中心大厦看风景。\n· 第三天：坐半个小时火车去苏州看园林，或者坐地铁去水乡朱家角。\n有第四天，可以去杭州，带孩子就去迪士尼。住在人民广场或者静安。春天和秋天最好。',
  },
  xian: {
    page: 'cities',
    fr: 'Deux jours pour l’essentiel, quatre pour en profiter :\n· Jour 1 : les remparts à vélo, puis le quartier musulman le soir, pour ses nouilles et ses brochettes.\n· Jour 2 : l’armée de terre cuite, dès l’ouverture ; elle garde le tombeau du premier empereur, et tient plus du chantier que du musée. En métro jusqu’à Huaqingchi, puis en bus, 1 h 30 en tout.\n· Jour 3 : le mont Hua, en train puis en téléphérique, ou, avec des petits, un parc et un cours de nouilles.\n· Jour 4 : la Grande Pagode de l’oie sauvage et ses fontaines ; le soir, un spectacle en costumes Tang.\nRéservez les guerriers avec votre passeport. Logez à l’intérieur des remparts.',
    en: 'Two days for the essentials, four to enjoy it:\n· Day 1: the city wall by bike, then the Muslim Quarter in the evening, for its noodles and skewers.\n· Day 2: the Terracotta Army, when it opens; it guards the tomb of the first emperor, and is more of a dig than a museum. By metro to Huaqingchi, then by bus, an hour and a half in all.\n· Day 3: Mount Hua, by train and then cable car, or, with little ones, a park and a noodle class.\n· Day 4: the Giant Wild Goose Pagoda and its fountains; in the evening, a show in Tang costumes.\nBook the warriors with your passport. Stay inside the city wall.',
    zh: '两天看最重要的，四天更好：\n· 第一天：骑车逛城墙，晚上去回民街吃面和羊肉串。\n· 第二天：兵马俑，开门就去，它们守着秦始皇的墓。坐地铁到华清池，再坐公交，一共一个半小时。\n· 第三天：坐火车去华山，再坐缆车；带小孩就去公园，学做面条。\n· 第四天：大雁塔和喷泉，晚上看唐朝表演。\n兵马俑要用护照预约。住在城墙里面最方便。',
  },
  cities: {
    page: 'cities',
    fr: '· Guilin : montagnes de karst et descente de la rivière Li jusqu’à Yangshuo.\n· Hangzhou : le lac de l’Ouest et le thé longjing.\n· Suzhou : jardins classiques et canaux.\n· Canton : dim sum au petit déjeuner et vieilles maisons de thé.\n· Hong Kong : le port, les sommets et leurs sentiers ; ses règles d’entrée sont les siennes.\n· Harbin : sculptures de glace en janvier.\n· Lijiang, au Yunnan : vieille ville au pied des montagnes.',
    en: '· Guilin: karst mountains, and a boat down the Li River to Yangshuo.\n· Hangzhou: West Lake and longjing tea.\n· Suzhou: classical gardens and canals.\n· Guangzhou: dim sum for breakfast and old tea houses.\n· Hong Kong: the harbour, the peaks and their trails; it has entry rules of its own.\n· Harbin: ice sculptures in January.\n· Lijiang in Yunnan: an old town below the mountains.',
    zh: '· 桂林：山水，坐船去阳朔。\n· 杭州：西湖和龙井茶。\n· 苏州：园林和小河。\n· 广州：早茶和老茶楼。\n· 香港：海港和山上的小路，入境规定跟内地不一样。\n· 哈尔滨：一月有冰雕。\n· 云南丽江：雪山下的古城。',
  },
  pandas: {
    page: 'cities',
    fr: 'Au centre de recherche de Chengdu, arrivez à l’ouverture : les pandas mangent le matin et dorment l’après-midi. La ville est aussi celle des maisons de thé et de la fondue épicée, 火锅 (huǒguō). Le Bouddha géant de Leshan, haut de 71 mètres, se visite dans la journée.',
    en: 'At the Chengdu research base, arrive when it opens: pandas eat in the morning and sleep in the afternoon. The city is also known for its tea houses and spicy hotpot, 火锅 (huǒguō). The giant Buddha of Leshan, 71 metres high, makes a day trip.',
    zh: '去成都的大熊猫基地要早：大熊猫上午吃，下午睡。成都还有茶馆和火锅。乐山大佛高71米，一天可以来回。',
  },
};

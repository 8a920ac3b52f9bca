/** Where to go. */
import type { Topics } from '.';

export const places: Topics = {
  wall: {
    page: 'cities',
    fr: 'Près de Pékin, trois parties :\n· Mutianyu, le meilleur choix pour une première fois : bien restaurée, moins de monde, télécabine et luge. En car depuis Dongzhimen ou Qianmen, ou en taxi à la journée, une heure et demie.\n· Badaling, la plus facile d’accès et la plus fréquentée : train rapide depuis Pékin-Nord ou Qinghe, une demi-heure, ou bus 877 depuis Deshengmen.\n· Jinshanling, pour marcher loin de la foule, à plus de deux heures.\nL’entrée coûte 40 à 65 yuans (2025), plus la télécabine ; réservez avec votre passeport et partez tôt. Pas besoin de guide. En hiver, c’est glacial, mais calme et beau ; couvrez-vous. L’essentiel date des Ming (1368–1644) ; non, on ne la voit pas de la Lune à l’œil nu.',
    en: 'Near Beijing there are three parts:\n· Mutianyu, the best choice for a first time: well restored, fewer people, a cable car and a toboggan. By coach from Dongzhimen or Qianmen, or a taxi for the day, an hour and a half.\n· Badaling, easiest to reach and most crowded: the fast train from Beijing North or Qinghe, half an hour, or bus 877 from Deshengmen.\n· Jinshanling, for walking far from the crowds, over two hours away.\nThe ticket costs 40 to 65 yuan (2025), plus the cable car; book with your passport and start early. You need no guide. In winter it’s icy, but quiet and beautiful; wrap up well. Most of it dates from the Ming dynasty (1368–1644); no, you can’t see it from the Moon with the naked eye.',
    zh: '北京附近有三段：\n· 慕田峪：修得好，人少一点，有缆车和滑道，第一次去最合适。从东直门或者前门坐旅游车，也可以包车，一个半小时。\n· 八达岭：最方便，人最多。从北京北站或者清河坐高铁半个小时，也可以在德胜门坐877路。\n· 金山岭：适合走路，人很少，要两个多小时。\n门票40到65元（2025年），缆车另外算，用护照预约，早点儿出发，不用导游。现在看到的多半是明朝修的。在月亮上看不到长城。',
  },
  beijing: {
    page: 'cities',
    fr: 'Comptez quatre jours :\n· Jour 1 : la Cité interdite (réservée en ligne environ une semaine avant, fermée en général le lundi), puis la vue depuis le parc Jingshan.\n· Jour 2 : la Grande Muraille à Mutianyu.\n· Jour 3 : le temple du Ciel tôt le matin, quand on y fait de l’exercice, puis les hutongs, les vieilles ruelles, et un canard laqué.\n· Jour 4 : le palais d’Été, ou le quartier d’art 798.\nAvec deux jours seulement, gardez les deux premiers. Le soir : les bars de Gulou ou un spectacle d’acrobates. Tout se fait en métro, le passeport sur soi.',
    en: 'Allow four days:\n· Day 1: the Forbidden City (booked online about a week ahead, usually closed on Mondays), then the view from Jingshan Park.\n· Day 2: the Great Wall at Mutianyu.\n· Day 3: the Temple of Heaven early in the morning, when people exercise there, then the hutongs, the old lanes, and roast duck.\n· Day 4: the Summer Palace, or the 798 art district.\nWith only two days, keep the first two. In the evening: the bars of Gulou or an acrobat show. You get everywhere by metro, with your passport on you.',
    zh: '玩四天：\n· 第一天：故宫（提前一个星期左右网上预约，一般星期一不开），再去景山公园看风景。\n· 第二天：慕田峪长城。\n· 第三天：早上去天坛看大家锻炼，再逛胡同，吃烤鸭。\n· 第四天：颐和园，或者798艺术区。\n只有两天，就去前两天的地方。晚上去鼓楼的酒吧，或者看杂技。坐地铁都能到，带着护照。',
  },
  shanghai: {
    page: 'cities',
    fr: 'Comptez trois jours :\n· Jour 1 : le jardin Yu tôt, puis le Bund le soir, face aux tours de Pudong.\n· Jour 2 : les platanes de l’ancienne concession française, le temple de Jing’an, des xiaolongbao, ces petits pains vapeur au bouillon.\n· Jour 3 : Suzhou et ses jardins, à une demi-heure de train, ou le village sur l’eau de Zhujiajiao.\nGratuits : le Bund, les parcs, le musée de Shanghai (à réserver), les ruelles de la concession. S’il pleut : les musées, ou un spectacle d’acrobates.',
    en: 'Allow three days:\n· Day 1: Yu Garden early, then the Bund in the evening, facing the towers of Pudong.\n· Day 2: the plane trees of the former French Concession, Jing’an Temple, xiaolongbao, steamed buns with broth inside.\n· Day 3: Suzhou and its gardens, half an hour away by train, or Zhujiajiao, a town on the water.\nFree: the Bund, the parks, the Shanghai Museum (book ahead), the lanes of the Concession. When it rains: the museums, or an acrobat show.',
    zh: '玩三天：\n· 第一天：早上去豫园，晚上去外滩看浦东的高楼。\n· 第二天：在梧桐树下走走老法租界，去静安寺，吃小笼包。\n· 第三天：坐半个小时火车去苏州看园林，或者去朱家角。\n不要钱的：外滩、公园、上海博物馆（要预约）。下雨就去博物馆，或者看杂技。',
  },
  xian: {
    page: 'cities',
    fr: 'Deux jours suffisent, trois avec le mont Hua :\n· Jour 1 : l’armée de terre cuite, gardienne du tombeau du premier empereur, mort en 210 av. J.-C. En métro (ligne 9, Huaqingchi) puis en taxi, une heure et demie ; en DiDi, une heure. Partez tôt, réservez avec votre passeport, et ignorez les faux guides et bus près de la gare.\n· Jour 2 : les remparts à vélo, la pagode de l’Oie sauvage, puis le quartier musulman le soir, pour ses nouilles et ses brochettes.\nUne seule journée ? L’armée le matin, le quartier musulman le soir.',
    en: 'Two days are enough, three with Mount Hua:\n· Day 1: the Terracotta Army, which guards the tomb of the first emperor, who died in 210 BC. By metro (line 9, Huaqingchi) and then taxi, an hour and a half; by DiDi, an hour. Go early, book with your passport, and ignore the fake guides and buses near the station.\n· Day 2: the city wall by bike, the Wild Goose Pagoda, then the Muslim Quarter in the evening, for noodles and skewers.\nOnly one day? The army in the morning, the Muslim Quarter in the evening.',
    zh: '两天就够，加华山三天：\n· 第一天：兵马俑，守着公元前210年去世的秦始皇。坐地铁9号线到华清池再打车，一个半小时；坐滴滴一个小时。早点儿去，用护照预约，车站附近的假导游、假班车不要理。\n· 第二天：在城墙上骑自行车，看大雁塔，晚上去回民街吃面和烤串。\n只有一天，就早上看兵马俑，晚上去回民街。',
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

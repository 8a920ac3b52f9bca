/** Places to visit, and how many days they take. */
import type { Topics } from '.';

/**
 * Supplies ready-written travel replies as one constant object, each entry pairing a `page` value
 * with the same advice in French, English and Chinese. The lengths and seasons are prose, not
 * computed, so related entries have to be kept consistent by hand. Longji, for example, is in both
 * `guilinTrip` (best in April, May, September and October) and `countryside` (terraces flooded in
 * May and June), which leaves May as the month that suits both. Some figures are relative:
 * `yangtzeCruise` gives three to four days downstream and one more upstream, so four to five. The
 * early October warning recurs in `quietPandas`, `themeParks`, `goldenWeek` and `honeymoon`.
 */
export const sights: Topics = {
  guilinTrip: {
    page: 'cities',
    fr: 'Quatre jours sans courir : un à Guilin, puis le bateau sur la rivière Li jusqu’à Yangshuo, environ quatre heures, et deux nuits là-bas, au milieu des pics. Un cinquième pour les rizières en terrasses de Longji, où il faut bien marcher. Les plus beaux mois : avril, mai, septembre et octobre.',
    en: 'Four days without rushing: one in Guilin, then the boat down the Li River to Yangshuo, about four hours, and two nights there, among the peaks. A fifth for the rice terraces of Longji, which take some walking. The best months: April, May, September and October.',
    zh: '慢慢玩四天：桂林一天，坐船游漓江到阳朔，大概四个小时，在阳朔住两晚。想看龙脊梯田再加一天，要走不少路。四月、五月、九月、十月最好。',
  },
  yunnanTrip: {
    page: 'cities',
    fr: 'Comptez huit à dix jours : Kunming et la Forêt de pierre, Dali et son lac, Lijiang et sa vieille ville, puis Shangri-La, à 3 200 mètres. Des trains relient les quatre. Le climat est doux toute l’année ; mars à mai et septembre à novembre sont les meilleurs mois, juillet et août sont pluvieux.',
    en: 'Allow eight to ten days: Kunming and the Stone Forest, Dali and its lake, Lijiang and its old town, then Shangri-La, at 3,200 metres. Trains link all four. It’s mild all year; March to May and September to November are the best months, while July and August are rainy.',
    zh: '八到十天：昆明和石林、大理和洱海、丽江古城，再去香格里拉（海拔3200米）。都有火车。一年四季都不冷不热，三到五月和九到十一月最好，七八月雨多。',
  },
  beaches: {
    page: 'cities',
    fr: 'Pour la mer, allez à Hainan (Sanya), chaude de novembre à avril ; Qingdao, Dalian et Beidaihe sont agréables en juillet et août, Xiamen de mai à octobre. Près de Shanghai, l’eau est brune : préférez les îles de Zhoushan, à quelques heures. Si vous venez d’un pays de belles plages, gardez plutôt vos jours pour les montagnes et les villes.',
    en: 'For the sea, go to Hainan (Sanya), warm from November to April; Qingdao, Dalian and Beidaihe are pleasant in July and August, Xiamen from May to October. Near Shanghai the water is brown: go to the islands of Zhoushan instead, a few hours away. If you come from a country of fine beaches, keep your days for mountains and cities.',
    zh: '海边可以去海南三亚，十一月到四月都暖和；青岛、大连、北戴河七八月好，厦门五月到十月好。上海附近的海水不清，可以去舟山的岛。如果你的国家海滩很美，不如多看山和城市。',
  },
  qingdaoTrip: {
    page: 'cities',
    fr: 'Deux jours suffisent : la vieille ville allemande, la jetée, les plages, et le mont Laoshan au bord de la mer. S’il pleut : le musée de la Bière, dans la brasserie, l’aquarium, la cathédrale, le musée de la Marine, puis des palourdes dans un petit restaurant. La meilleure saison va de juin à septembre.',
    en: 'Two days are enough: the old German town, the pier, the beaches, and Mount Laoshan by the sea. When it rains: the beer museum in the brewery, the aquarium, the cathedral, the naval museum, then clams in a small restaurant. The best season is June to September.',
    zh: '两天就够：老城、栈桥、海滩和海边的崂山。下雨可以去啤酒博物馆、海底世界、天主教堂、海军博物馆，再吃蛤蜊。六月到九月最好。',
  },
  rainyDay: {
    page: 'cities',
    fr: 'Un musée, presque toujours gratuit, mais à réserver ; une maison de thé ; un marché couvert ; un cours de cuisine ou de calligraphie ; un massage ; un karaoké ; ou un bain, 洗浴中心 (xǐyù zhōngxīn), où les familles passent des heures. Les centres commerciaux ont des cinémas, des jeux et de bons restaurants.',
    en: 'A museum, nearly always free, though you have to book; a tea house; a covered market; a cooking or calligraphy class; a massage; karaoke; or a bathhouse, 洗浴中心 (xǐyù zhōngxīn), where families spend hours. Shopping centres have cinemas, games and good restaurants.',
    zh: '博物馆（多半免费，要预约）、茶馆、市场、做菜或者书法课、按摩、唱歌，还有洗浴中心。商场里有电影院、游戏和好吃的饭馆。',
  },
  xianFourDays: {
    page: 'cities',
    fr: 'Jour 1 : le tour des remparts à vélo et le quartier musulman le soir. Jour 2 : l’armée de terre cuite, plus un chantier qu’un musée. Jour 3 : le mont Hua, en train puis en téléphérique. Jour 4 : un cours de nouilles, la Grande Pagode de l’oie sauvage et ses fontaines, un spectacle en costumes Tang.',
    en: 'Day 1: cycle round the city wall, and the Muslim Quarter in the evening. Day 2: the Terracotta Army, more of a dig than a museum. Day 3: Mount Hua, by train and cable car. Day 4: a noodle class, the Giant Wild Goose Pagoda and its fountains, and a show in Tang costumes.',
    zh: '第一天骑车逛城墙，晚上去回民街。第二天看兵马俑。第三天坐火车去华山，有缆车。第四天学做面条，去大雁塔看喷泉，晚上看唐朝表演。',
  },
  chengduTrip: {
    page: 'cities',
    fr: 'Trois jours : les pandas tôt le matin, le parc du Peuple et ses maisons de thé, la rue Jinli le soir, un opéra du Sichuan avec ses changements de masque, une fondue. Puis une excursion : le Bouddha géant de Leshan, le mont Qingcheng ou le barrage antique de Dujiangyan, tous à une heure environ en train.',
    en: 'Three days: the pandas early in the morning, People’s Park and its tea houses, Jinli street in the evening, Sichuan opera with its changing masks, a hotpot. Then a day trip: the giant Buddha of Leshan, Mount Qingcheng or the ancient dam of Dujiangyan, all about an hour away by train.',
    zh: '三天：早上看大熊猫，去人民公园喝茶，晚上逛锦里，看川剧变脸，吃火锅。再去一天乐山大佛、青城山或者都江堰，坐火车都是一个小时左右。',
  },
  quietPandas: {
    page: 'cities',
    fr: 'À Dujiangyan, à une heure de Chengdu, ou à Wolong (la base de Shenshuping), dans la montagne, à deux heures de route : beaucoup moins de monde. À la grande base de Chengdu, venez à l’ouverture, un jour de semaine, hors des vacances de juillet et d’août et de début octobre. Réservez avec le passeport.',
    en: 'In Dujiangyan, an hour from Chengdu, or Wolong (the Shenshuping base), in the mountains, two hours by road: far fewer people. At the large Chengdu base, come when it opens, on a weekday, outside the holidays in July, August and early October. Book with your passport.',
    zh: '去都江堰的熊猫基地（离成都一个小时）或者卧龙神树坪基地（两个小时），人少得多。成都的大基地要早上开门就到，别在暑假和国庆去。用护照预约。',
  },
  zhangjiajieTrip: {
    page: 'cities',
    fr: 'Trois jours : deux dans le parc de Wulingyuan, avec ses colonnes de grès, et un pour le mont Tianmen et sa passerelle de verre. Dormez à l’entrée du parc, à Wulingyuan, pas en ville. Les ascenseurs et téléphériques évitent beaucoup de marches, mais il en reste. Le grand pont de verre est dans un canyon voisin : une demi-journée de plus. Évitez les week-ends et l’été.',
    en: 'Three days: two in the Wulingyuan park with its sandstone pillars, and one for Tianmen Mountain and its glass walkway. Stay at the park’s entrance, in Wulingyuan, not in the city. Lifts and cable cars save many steps, but some remain. The great glass bridge is in a canyon nearby: half a day more. Avoid weekends and summer.',
    zh: '三天：武陵源两天，天门山和玻璃栈道一天。住在武陵源门口，别住市区。有电梯和缆车，还是要走一些台阶。大峡谷的玻璃桥要再加半天。别在周末和夏天去。',
  },
  yangtzeCruise: {
    page: 'cities',
    fr: 'Entre Chongqing et Yichang, trois à quatre jours en descendant, un de plus en remontant, à travers les Trois Gorges et l’écluse du grand barrage. Le voyage est reposant et convient aux personnes âgées. Les meilleurs mois sont avril, mai, septembre et octobre. Réservez une cabine avec balcon, et demandez si les excursions sont comprises.',
    en: 'Between Chongqing and Yichang, three to four days downstream and one more upstream, through the Three Gorges and the locks of the great dam. It’s restful and suits older people. The best months are April, May, September and October. Book a cabin with a balcony, and ask whether the trips ashore are included.',
    zh: '重庆到宜昌，往下三到四天，往上多一天，经过三峡和大坝的船闸。很轻松，老人也合适。四月、五月、九月、十月最好。订有阳台的房间，问清楚上岸的门票包不包括。',
  },
  hangzhouTrip: {
    page: 'cities',
    fr: 'Depuis Shanghai, Suzhou est à une demi-heure de train, Hangzhou à une heure. Suzhou pour ses jardins et ses canaux, un jour ; Hangzhou pour le lac de l’Ouest et les collines de thé, un ou deux. Pour un village sur l’eau : Zhujiajiao, en métro, ou Wuzhen, plus beau le soir. Évitez le week-end.',
    en: 'From Shanghai, Suzhou is half an hour away by train, Hangzhou an hour. Suzhou for its gardens and canals, one day; Hangzhou for West Lake and the tea hills, one or two. For a town on the water: Zhujiajiao, by metro, or Wuzhen, lovelier in the evening. Avoid weekends.',
    zh: '从上海坐火车，苏州半个小时，杭州一个小时。苏州看园林，一天；杭州看西湖和茶园，一两天。水乡可以去朱家角（坐地铁）或者乌镇。别在周末去。',
  },
  xinjiangTrip: {
    page: 'cities',
    fr: 'Oui, les voyageurs peuvent y aller sans permis spécial dans les grandes villes ; près des frontières, il en faut un. Attendez-vous à beaucoup de contrôles, passeport en main, et à peu d’hôtels pour étrangers dans les petites villes. Lisez d’abord les conseils de votre ministère des Affaires étrangères. Pour la Route de la soie, Dunhuang, dans le Gansu, est plus simple.',
    en: 'Yes, travellers can go without a special permit to the large cities; near the borders you need one. Expect many checks, passport in hand, and few hotels for foreigners in small towns. Read your foreign ministry’s advice first. For the Silk Road, Dunhuang, in Gansu, is simpler.',
    zh: '大城市不用特别的许可，靠近边境要办。路上检查多，带好护照，小城市能住外国人的酒店少。先看本国外交部的旅行建议。想看丝绸之路，甘肃的敦煌更方便。',
  },
  themeParks: {
    page: 'cities',
    fr: 'Oui : Disneyland à Shanghai et Universal Studios à Pékin, chacun à faire en une journée ; Canton et Zhuhai ont d’autres grands parcs, avec aquarium. Réservez en ligne avec le passeport, allez-y en semaine, et évitez juillet, août et début octobre. Certains manèges demandent une taille minimale.',
    en: 'Yes: Disneyland in Shanghai and Universal Studios in Beijing, a day each; Guangzhou and Zhuhai have other parks, with aquariums. Book online with your passport, go on a weekday, and avoid July, August and early October. Some rides have a minimum height.',
    zh: '有：上海迪士尼、北京环球影城，各一天；广州和珠海也有大乐园和海洋馆。用护照网上买票，平时去，别在暑假和国庆去。有的项目有身高要求。',
  },
  goldenWeek: {
    page: 'cities',
    fr: 'Oui, la première semaine d’octobre est la pire de l’année pour visiter : toute la Chine est en congé, les trains sont pleins, les hôtels deux fois plus chers, les sites bondés. Venez plutôt après le 8 octobre. Si vous n’avez pas le choix, restez dans une grande ville, moins visitée, et réservez trains et entrées dès l’ouverture.',
    en: 'Yes, the first week of October is the worst of the year for sightseeing: all of China is on holiday, trains are full, hotels cost double, and the sights are packed. Come after 8 October instead. If you have no choice, stay in one large city that fewer people visit, and book trains and tickets as soon as sales open.',
    zh: '是的，十月第一个星期最不适合旅游：全国放假，火车满，酒店贵，景点人多。最好八号以后来。一定要那时候来的话，住在一个游客少的大城市，早点儿订票。',
  },
  winterSport: {
    page: 'cities',
    fr: 'Oui : près de Pékin, à Chongli, où l’on a skié aux Jeux de 2022, à une heure de train ; et au nord-est, à Yabuli près de Harbin ou à Changbaishan. La saison va de décembre à mars. Tout se loue sur place ; réservez un cours en anglais à l’avance.',
    en: 'Yes: near Beijing in Chongli, where the 2022 Games were held, an hour away by train; and in the north-east, in Yabuli near Harbin or Changbaishan. The season is December to March. You can hire everything there; book a lesson in English ahead.',
    zh: '可以：北京附近的崇礼，2022年冬奥会在那里，坐火车一个小时；东北有哈尔滨附近的亚布力和长白山。十二月到三月。装备都可以租。',
  },
  hiking: {
    page: 'cities',
    fr: 'Pour des sentiers bien aménagés, avec des marches de pierre : le mont Huang et ses pins, le mont Hua, très raide, ou Emei. Pour marcher plus librement : les gorges du Saut du tigre au Yunnan, ou la Grande Muraille à Jinshanling. Partez tôt, avec de l’eau et une carte hors ligne, et renoncez s’il y a de l’orage.',
    en: 'For well-made paths with stone steps: Mount Huang and its pines, Mount Hua, which is very steep, or Emei. For freer walking: Tiger Leaping Gorge in Yunnan, or the Great Wall at Jinshanling. Start early, with water and an offline map, and turn back if there’s a storm.',
    zh: '台阶好走的山：黄山、华山（很陡）、峨眉山。想自由一点：云南虎跳峡，或者金山岭长城。早点儿出发，带水和离线地图，有雷雨就别上山。',
  },
  southCities: {
    page: 'cities',
    fr: 'Canton pour le thé du matin, la maison de la famille Chen et l’île de Shamian, deux jours ; Xiamen pour la mer et l’île de Gulangyu, sans voitures, deux jours ; Shenzhen est surtout moderne, un jour. En hiver, il y fait doux : c’est la meilleure saison, quand le nord gèle.',
    en: 'Guangzhou for morning tea, the Chen Clan Hall and Shamian Island, two days; Xiamen for the sea and the car-free island of Gulangyu, two days; Shenzhen is mostly modern, one day. Winters are mild there: it’s the best season, when the north freezes.',
    zh: '广州喝早茶、看陈家祠和沙面，两天；厦门看海和鼓浪屿，两天；深圳比较现代，一天。冬天不冷，是最好的季节。',
  },
  chongqingTrip: {
    page: 'cities',
    fr: 'Deux ou trois jours : la vieille rue de Ciqikou, le métro qui traverse un immeuble à Liziba, le téléphérique au-dessus du Yangtsé, les lumières de Hongyadong le soir, et une fondue, très pimentée. Les grottes sculptées de Dazu font une belle excursion. La ville est en pente : mettez de bonnes chaussures, et évitez juillet et août, étouffants.',
    en: 'Two or three days: the old street of Ciqikou, the metro that runs through a building at Liziba, the cable car over the Yangtze, the lights of Hongyadong in the evening, and a hotpot, very spicy. The carved grottoes of Dazu make a fine day trip. The city is steep, so wear good shoes, and avoid July and August, which are stifling.',
    zh: '两三天：磁器口、穿过大楼的李子坝轻轨、长江索道、晚上的洪崖洞，再吃火锅。可以去大足石刻一天。路不平，穿好走的鞋，七八月太热。',
  },
  nanjingTrip: {
    page: 'cities',
    fr: 'Nankin mérite deux jours : le mausolée de Sun Yat-sen, les remparts des Ming, le quartier du temple de Confucius le soir, et le mémorial du massacre de 1937. Elle est à un peu plus d’une heure de Shanghai en train rapide. Avril et novembre sont les plus beaux mois.',
    en: 'Nanjing deserves two days: the mausoleum of Sun Yat-sen, the Ming city wall, the Confucius Temple quarter in the evening, and the memorial to the massacre of 1937. It’s a little over an hour from Shanghai by fast train. April and November are the loveliest months.',
    zh: '南京玩两天：中山陵、明城墙、晚上的夫子庙，还有大屠杀纪念馆。从上海坐高铁一个多小时。四月和十一月最好。',
  },
  countryside: {
    page: 'cities',
    fr: 'Les rizières en terrasses de Longji (près de Guilin) ou de Yuanyang (Yunnan), les villages du Guizhou, et les vieilles maisons blanches de Hongcun, au pied du mont Huang. Les terrasses sont pleines d’eau en mai et juin à Longji, de décembre à mars à Yuanyang. Dormez sur place, dans une maison d’hôtes, pour le lever du soleil.',
    en: 'The rice terraces of Longji (near Guilin) or Yuanyang (Yunnan), the villages of Guizhou, and the old white houses of Hongcun, below Mount Huang. The terraces are filled with water in May and June at Longji, from December to March in Yuanyang. Stay there overnight, in a guest house, for the sunrise.',
    zh: '桂林附近的龙脊梯田、云南的元阳梯田、贵州的村子，还有黄山脚下的宏村。龙脊五六月有水，元阳十二月到三月有水。在那里住一晚，看日出。',
  },
  honeymoon: {
    page: 'cities',
    fr: 'Hangzhou et son lac, Yangshuo et ses pics au bord de l’eau, Lijiang et Dali au Yunnan, ou la plage à Sanya en hiver. Deux ou trois étapes suffisent, avec une belle maison d’hôtes à chacune. Évitez début octobre et le Nouvel An chinois, et dites à l’hôtel 我们在度蜜月 (wǒmen zài dù mìyuè), « c’est notre voyage de noces ».',
    en: 'Hangzhou and its lake, Yangshuo and its peaks by the river, Lijiang and Dali in Yunnan, or the beach in Sanya in winter. Two or three places are enough, with a lovely guest house in each. Avoid early October and Chinese New Year, and tell the hotel 我们在度蜜月 (wǒmen zài dù mìyuè, “we’re on our honeymoon”).',
    zh: '杭州西湖、阳朔山水、云南丽江和大理，冬天可以去三亚海边。两三个地方就够，每个地方住好一点的民宿。别在国庆和春节去。',
  },
  datongTrip: {
    page: 'cities',
    fr: 'Deux jours : les grottes bouddhiques de Yungang, puis le monastère suspendu de Hengshan, avec une voiture et chauffeur pour la journée. Depuis Pékin, le train rapide met environ deux heures, bien mieux que la route. Plus au sud, Pingyao, ville ancienne entourée de murs, mérite une nuit.',
    en: 'Two days: the Buddhist caves of Yungang, then the Hanging Temple at Hengshan, with a car and driver for the day. From Beijing the fast train takes about two hours, far better than the road. Further south, Pingyao, an old walled town, deserves a night.',
    zh: '两天：云冈石窟，再包车去悬空寺。从北京坐高铁两个小时左右。再往南可以去平遥古城住一晚。',
  },
};

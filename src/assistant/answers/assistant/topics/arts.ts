/** Opera, music, brush and paper, stories, and what to cook or pour: for those who want to try it themselves. */
import type { Topics } from '.';

/**
 * `page` follows the subject of the answer, not this file: most entries use `culture`, but
 * `holdBrush` uses `characters`, `chineseChess` uses `games` and `teaCoffee` uses `health`. The
 * three texts are adapted to their readers, so an edit can't be carried across word for word:
 * `dubbedFilms` sends French readers to the “Langue” menu and English readers to “Audio”, and the
 * Chinese texts drop the pinyin given in the other two. Figures inside the prose must still agree
 * with what they describe: the poem in `shortPoem` has four lines of five characters, which gives
 * the twenty stated in each language.
 */
export const arts: Topics = {
  operaMasks: {
    page: 'culture',
    fr: 'À l’opéra de Pékin, la couleur du visage dit le caractère. Rouge : loyal et courageux. Noir : droit et franc. Blanc : rusé, à craindre. Bleu : fier et farouche. Vert : fougueux. Jaune : féroce ou calculateur. Or et argent : dieux et esprits. Ce sont des visages peints, 脸谱 (liǎnpǔ), pas des masques.',
    en: 'In Peking opera the colour of a face tells the character. Red: loyal and brave. Black: upright and blunt. White: cunning, not to be trusted. Blue: proud and fierce. Green: hot-headed. Yellow: ferocious or scheming. Gold and silver: gods and spirits. They’re painted faces, 脸谱 (liǎnpǔ), not masks.',
    zh: '京剧脸谱的颜色代表性格：红色忠诚勇敢，黑色正直，白色奸诈，蓝色刚强，绿色暴躁，黄色凶猛或者有心计，金色和银色是神仙鬼怪。',
  },
  erhu: {
    page: 'culture',
    fr: 'C’est sans doute l’erhu, 二胡 (èrhú) : un violon à deux cordes, posé sur le genou, dont l’archet passe entre les cordes. Sa voix ressemble à un chant ou à une plainte. Écoutez 二泉映月 (Èr quán yìng yuè, « La lune se reflète dans la source »), son air le plus célèbre.',
    en: 'That’s most likely the erhu, 二胡 (èrhú): a fiddle with two strings that stands on the knee, its bow running between them. It sounds like a voice singing or weeping. Listen to 二泉映月 (Èr quán yìng yuè, “The moon reflected in the spring”), its most famous tune.',
    zh: '应该是二胡：只有两根弦，放在腿上拉，声音像人在唱歌，有点儿伤心。最有名的曲子是《二泉映月》。',
  },
  holdBrush: {
    page: 'characters',
    fr: 'Droit, à la verticale : entre le pouce et l’index, le majeur devant, l’annulaire et l’auriculaire derrière, la paume creuse comme autour d’un œuf. Le poignet reste souple, le coude levé pour les grands caractères. Versez peu d’encre, essuyez la pointe au bord, puis tracez lentement 一, dix fois. Après, rincez à l’eau froide et suspendez le pinceau la pointe en bas.',
    en: 'Upright: between thumb and index finger, the middle finger in front, ring and little finger behind, your palm hollow as if round an egg. Keep the wrist loose, and lift your elbow for large characters. Pour a little ink, wipe the tip on the edge, then draw 一 slowly, ten times. Afterwards rinse in cold water and hang the brush up, tip down.',
    zh: '毛笔要拿直：拇指和食指捏住，中指在前，无名指和小指在后，手心空着，像拿着一个鸡蛋。先慢慢写十个“一”。写完用冷水洗干净，笔尖向下挂起来。',
  },
  calligraphyIdeas: {
    page: 'culture',
    fr: 'Trois idées : 1. Des dessins devenus signes : montrez 日 (soleil), 山 (montagne) et 木 (arbre). 2. Les quatre trésors du lettré : pinceau, encre, papier et pierre à encre. 3. L’ordre compte : de haut en bas et de gauche à droite, et chaque trait se fait en une fois. Pour finir, chacun écrit 山 au pinceau, ou avec de l’eau sur une ardoise.',
    en: 'Three ideas: 1. Pictures that became signs: show 日 (sun), 山 (mountain) and 木 (tree). 2. The four treasures of the study: brush, ink, paper and inkstone. 3. Order matters: from top to bottom and left to right, each stroke in one go. To finish, everybody writes 山 with a brush, or with water on a slate.',
    zh: '三个简单的内容：一，汉字从图画来，比如日、山、木；二，文房四宝：笔、墨、纸、砚；三，笔顺：从上到下，从左到右。最后大家一起写“山”。',
  },
  paperCut: {
    page: 'culture',
    fr: 'Le caractère du printemps, 春, ou un papillon : les deux sont symétriques. Pliez une feuille rouge en deux, dessinez la moitié du motif contre le pli, découpez sans couper le pli, ouvrez. Pour les plus rapides, pliez en quatre et faites une fleur. Prenez du papier fin et des ciseaux à bouts ronds ; collez ensuite sur la fenêtre. Comptez vingt minutes.',
    en: 'The character for spring, 春, or a butterfly: both are symmetrical. Fold a red sheet in half, draw half of the pattern against the fold, cut without cutting through the fold, and open. The quick ones can fold it in four and make a flower. Take thin paper and round-ended scissors, and stick the result on the window. Allow twenty minutes.',
    zh: '可以剪“春”字或者蝴蝶，两边一样。把红纸对折，靠着折线画一半，剪下来打开就好了。注意不要把折线剪断。大概二十分钟。',
  },
  bands: {
    page: 'culture',
    fr: 'Rock et indé : 新裤子 (New Pants), 万能青年旅店 (Omnipotent Youth Society), 五条人 (Wutiaoren), drôles et mélancoliques, et Carsick Cars, de Pékin. Hip-hop : Higher Brothers, de Chengdu. Rock des débuts : 崔健 (Cuī Jiàn). Tapez leur nom en chinois sur votre service de musique, et lisez les paroles en écoutant.',
    en: 'Rock and indie: 新裤子 (New Pants), 万能青年旅店 (Omnipotent Youth Society), 五条人 (Wutiaoren), funny and wistful, and Carsick Cars from Beijing. Hip-hop: Higher Brothers from Chengdu. Where Chinese rock began: 崔健 (Cuī Jiàn). Search for the names in Chinese on your music service, and read the lyrics as you listen.',
    zh: '摇滚和独立音乐可以听新裤子、万能青年旅店、五条人；说唱有成都的Higher Brothers；老摇滚听崔健。一边听一边看歌词。',
  },
  monkeyKing: {
    page: 'culture',
    fr: 'Sun Wukong, 孙悟空, le héros du « Voyage en Occident » (西游记), roman du XVIe siècle. Né d’une pierre, il sait 72 métamorphoses, vole sur un nuage et se bat avec un bâton qui change de taille. Après avoir semé le désordre au ciel, il est enfermé sous une montagne, puis protège le moine Xuanzang, parti chercher des livres sacrés en Inde.',
    en: 'Sun Wukong, 孙悟空, the hero of “Journey to the West” (西游记), a novel of the 16th century. Born from a stone, he can take 72 shapes, rides on a cloud and fights with a staff that grows and shrinks. After he has caused havoc in heaven he’s shut up under a mountain, then protects the monk Xuanzang, who travels to India for holy books.',
    zh: '孙悟空是十六世纪小说《西游记》里的英雄。他从石头里生出来，会七十二变，有一根金箍棒。他大闹天宫，被压在山下，后来保护唐僧去西天取经。',
  },
  dragonStory: {
    page: 'culture',
    fr: 'Celle de Qu Yuan, 屈原, poète et ministre du royaume de Chu, il y a 2 300 ans. Ses conseils déplurent au roi, qui le chassa. Quand l’ennemi prit la capitale, il se jeta dans la rivière Miluo. Les gens partirent en barque pour le sauver, battant le tambour et jetant du riz pour que les poissons l’épargnent : de là viennent les courses et les zongzi.',
    en: 'That of Qu Yuan, 屈原, a poet and minister of the kingdom of Chu 2,300 years ago. The king disliked his advice and sent him away. When the enemy took the capital, he threw himself into the Miluo River. People rowed out to save him, beating drums and throwing rice so that the fish would spare him: hence the races and the zongzi.',
    zh: '屈原是两千三百年前楚国的诗人和大臣。国王不听他的话，把他赶走了。楚国的首都被打下来以后，他跳进了汨罗江。人们划船去救他，打鼓，往水里扔米，让鱼不要吃他。后来就有了赛龙舟和粽子。',
  },
  taichiQigong: {
    page: 'culture',
    fr: 'Non, mais ils sont parents. Le qi gong, 气功, réunit des exercices simples de souffle et de posture, que l’on répète sur place ; le tai-chi, 太极拳, est un art martial lent, une longue suite de mouvements à retenir. Pour des débutants ou des seniors, commencez par le qi gong, par exemple les « huit pièces de brocart », 八段锦 (bāduànjǐn), aussi assis.',
    en: 'No, but they’re related. Qigong, 气功, is a set of simple exercises for breath and posture, repeated on the spot; tai chi, 太极拳, is a slow martial art, a long chain of movements to remember. Beginners and older people had better start with qigong, such as the “eight pieces of brocade”, 八段锦 (bāduànjǐn), which can be done sitting, too.',
    zh: '不一样，但是有关系。气功是简单的呼吸和动作，在原地重复；太极拳是慢的武术，动作多，要记住。初学者和老人可以先练八段锦，坐着也能练。',
  },
  dubbedFilms: {
    page: 'culture',
    fr: 'Prenez un film doublé en français : « Shaolin Soccer » (少林足球), drôle et rapide, pour des ados ; « Tigre et Dragon » (卧虎藏龙), pour les combats et les paysages ; « Voyage vers la Lune » (飞奔去月球), un dessin animé sur la déesse Chang’e. Le doublage se choisit dans le menu « Langue ». Puis revoyez une scène en chinois : on la connaît déjà, et les sous-titres gênent moins.',
    en: 'Take one that is dubbed: “Shaolin Soccer” (少林足球), funny and fast, for teenagers; “Crouching Tiger, Hidden Dragon” (卧虎藏龙), for fights and landscapes; “Over the Moon” (飞奔去月球), a cartoon about the goddess Chang’e. You choose the dubbing under “Audio”. Then watch one scene again in Chinese: you know it already, and subtitles bother you less.',
    zh: '可以看有英语或者法语配音的电影：《少林足球》很好笑，适合青少年；《卧虎藏龙》打得漂亮；《飞奔去月球》是关于嫦娥的动画片。看完再用中文看一段。',
  },
  cafeTea: {
    page: 'culture',
    fr: 'L’oolong : il plaît à presque tout le monde, supporte une eau un peu trop chaude et donne plusieurs infusions avec les mêmes feuilles. Ajoutez un thé vert au jasmin, facile à aimer, puis un pu’er, plus sombre, pour ceux qui boivent du café. Achetez 100 g de chacun, faites goûter vos habitués une semaine, et commandez ensuite.',
    en: 'Oolong: nearly everybody likes it, it forgives water that is a little too hot, and the same leaves give several cups. Add a green tea with jasmine, which is easy to like, then a pu’er, darker, for coffee drinkers. Buy 100 g of each, let your regulars taste for a week, and order after that.',
    zh: '先卖乌龙茶：差不多人人都喜欢，水热一点也没关系，还能泡好几次。再加茉莉绿茶，最后加普洱，爱喝咖啡的人会喜欢。每种先买100克，请老顾客尝尝。',
  },
  freezeDumplings: {
    page: 'culture',
    fr: 'Oui, mais congelez-les : au réfrigérateur, la pâte s’humidifie et colle. Posez-les sans qu’ils se touchent sur un plateau fariné, deux heures au congélateur, puis mettez-les en sac. Faites-les cuire sans les décongeler, deux minutes de plus qu’un ravioli frais. Comptez douze à quinze pièces par personne.',
    en: 'Yes, but freeze them: in the fridge the dough gets damp and sticks. Lay them on a floured tray without touching, two hours in the freezer, then put them in bags. Boil them straight from frozen, two minutes longer than fresh ones. Allow twelve to fifteen for each person.',
    zh: '可以，但是要冷冻，放在冷藏室皮会湿、会粘。盘子上撒点儿面粉，饺子分开放，冻两个小时再装袋。不用解冻，直接煮，比新鲜的多煮两分钟。一个人大概吃十二到十五个。',
  },
  meatlessDumplings: {
    page: 'culture',
    fr: 'Pour quatre : trois œufs brouillés bien secs, une grosse poignée de ciboule ou de ciboulette chinoise (韭菜), 100 g de vermicelles de soja (粉丝) cuits et hachés, de l’huile de sésame, du sel. Sans œuf : tofu ferme, champignons, carotte et chou, revenus puis refroidis. La farce doit être sèche, sinon la pâte se déchire. Pliez, et faites bouillir trois à quatre minutes.',
    en: 'For four: three eggs, scrambled until dry, a large handful of spring onion or Chinese chives (韭菜), 100 g of cooked and chopped glass noodles (粉丝), sesame oil, salt. Without eggs: firm tofu, mushrooms, carrot and cabbage, fried and left to cool. The filling has to be dry, or the dough tears. Fold, and boil for three to four minutes.',
    zh: '四个人：三个鸡蛋炒干，加韭菜、100克煮好切碎的粉丝、香油和盐。不吃鸡蛋，就用豆腐、蘑菇、胡萝卜和白菜，炒好放凉。馅儿要干一点。煮三四分钟。',
  },
  cuisines: {
    page: 'culture',
    fr: 'On en compte huit grandes. Les plus connues : le Sichuan (川菜), piment et poivre qui engourdit ; Canton (粤菜), frais, doux, vapeur et dim sum ; le Shandong (鲁菜), bouillons et fruits de mer ; le Jiangsu (苏菜), fin et un peu sucré ; le Hunan (湘菜), très piquant. En gros : blé et raviolis au nord, riz au sud.',
    en: 'People count eight great ones. The best known: Sichuan (川菜), chilli and pepper that numbs; Canton (粤菜), fresh and mild, steamed dishes and dim sum; Shandong (鲁菜), broths and seafood; Jiangsu (苏菜), delicate and slightly sweet; Hunan (湘菜), very hot. Roughly: wheat and dumplings in the north, rice in the south.',
    zh: '中国有八大菜系。最有名的是：川菜麻辣；粤菜清淡新鲜，有点心；鲁菜有汤和海鲜；苏菜精细，有点儿甜；湘菜很辣。北方多吃面，南方多吃米饭。',
  },
  shortPoem: {
    page: 'culture',
    fr: '« Pensée d’une nuit calme » (静夜思) de Li Bai, que tous les enfants chinois savent par cœur : 床前明月光，疑是地上霜。举头望明月，低头思故乡。 « Devant mon lit, la lune brille ; on dirait du givre au sol. Je lève la tête et regarde la lune ; je la baisse et pense à mon pays. » Vingt caractères, écrits au VIIIe siècle.',
    en: '“Quiet Night Thought” (静夜思) by Li Bai, which every Chinese child knows by heart: 床前明月光，疑是地上霜。举头望明月，低头思故乡。 “Moonlight before my bed, like frost on the ground. I raise my head and look at the moon; I lower it and think of home.” Twenty characters, from the 8th century.',
    zh: '李白的《静夜思》：床前明月光，疑是地上霜。举头望明月，低头思故乡。只有二十个字，中国孩子都会背。',
  },
  chineseChess: {
    page: 'games',
    fr: 'Les échecs chinois, 象棋 (xiàngqí), se jouent à deux sur les croisements des lignes ; une rivière sépare les camps. On gagne en prenant le général, qui ne sort pas de son palais. Le char va tout droit, le cheval comme aux échecs, mais peut être bloqué ; le canon prend en sautant par-dessus une pièce ; les soldats avancent d’un pas. Dans les parcs, regardez, puis faites un signe : on vous laissera jouer.',
    en: 'Chinese chess, 象棋 (xiàngqí), is for two and played where the lines cross; a river parts the two sides. You win by taking the general, who never leaves his palace. The chariot goes straight, the horse as in chess, though it can be blocked; the cannon captures by jumping over a piece; soldiers advance one step. In parks, watch first, then make a sign, and people will let you play.',
    zh: '象棋两个人玩，棋子放在线的交叉点上，中间有一条河。吃掉对方的将（帅）就赢了。车走直线，马走“日”字，炮隔一个子吃，兵一次走一步。公园里常常有人下棋，可以先看，再一起玩。',
  },
  luckDoor: {
    page: 'culture',
    fr: 'C’est 福 (fú), « bonheur ». On le colle à l’envers, car « à l’envers », 倒 (dào), se prononce comme « arriver », 到 : le bonheur est arrivé. Les bandes rouges de chaque côté de la porte sont des vœux en deux vers, 春联 (chūnlián), renouvelés à chaque Nouvel An.',
    en: 'It’s 福 (fú), “good fortune”. People hang it upside down because “upside down”, 倒 (dào), sounds like “to arrive”, 到: fortune has arrived. The red strips on both sides of the door are wishes in two lines of verse, 春联 (chūnlián), renewed every New Year.',
    zh: '这是“福”字。倒着贴，因为“倒”和“到”读音一样，意思是福到了。门两边的红纸是春联，每年春节换新的。',
  },
  lionDance: {
    page: 'culture',
    fr: 'Regardez les jambes : le lion, 舞狮 (wǔ shī), est porté par deux personnes, cachées dans le costume ; le dragon, 舞龙 (wǔ lóng), est long, tenu sur des bâtons par une dizaine de danseurs que l’on voit. Le lion salue les boutiques et attrape une laitue, qui porte chance ; le dragon appelle la pluie et la prospérité.',
    en: 'Look at the legs: the lion, 舞狮 (wǔ shī), is two people hidden in a costume; the dragon, 舞龙 (wǔ lóng), is long and held up on poles by ten or so dancers whom you can see. The lion greets the shops and catches a lettuce, which brings luck; the dragon calls for rain and prosperity.',
    zh: '舞狮是两个人藏在狮子里面，到店门口采青，带来好运。舞龙很长，十来个人用棍子举着，祈求下雨和好日子。',
  },
  yinYang: {
    page: 'culture',
    fr: 'Deux forces qui se complètent : le yin, 阴, l’ombre, le frais, le calme ; le yang, 阳, la lumière, la chaleur, le mouvement. Aucune n’est bonne ou mauvaise : l’une devient l’autre, comme la nuit et le jour. Dans le signe ☯, le point de chaque moitié dit que chacune contient un peu de l’autre.',
    en: 'Two forces that complete each other: yin, 阴, is shade, coolness and rest; yang, 阳, light, warmth and movement. Neither is good or bad: one turns into the other, like night and day. In the sign ☯, the dot in each half says that each holds a little of the other.',
    zh: '阴和阳是两种互相补充的力量：阴是暗、冷、静，阳是亮、热、动。没有好坏，像白天和黑夜一样变来变去。图里的小点表示阴中有阳，阳中有阴。',
  },
  firstEmperor: {
    page: 'culture',
    fr: 'Qin Shi Huang, 秦始皇 : en 221 av. J.-C., il réunit les royaumes en un seul pays, avec la même écriture, la même monnaie et les mêmes mesures. Il fit relier les murs du Nord, début de la Grande Muraille, et régna durement. Il mourut en 210 av. J.-C. ; l’armée de terre cuite garde son tombeau, près de Xi’an.',
    en: 'Qin Shi Huang, 秦始皇: in 221 BC he joined the kingdoms into one country, with the same writing, money and measures. He had the northern walls linked up, the beginning of the Great Wall, and ruled harshly. He died in 210 BC; the Terracotta Army guards his tomb near Xi’an.',
    zh: '秦始皇在公元前221年统一了中国，统一了文字、钱和度量衡，把北方的城墙连起来。他公元前210年去世，兵马俑在西安附近守着他的墓。',
  },
  porcelain: {
    page: 'culture',
    fr: 'De Jingdezhen, 景德镇, au Jiangxi, capitale de la porcelaine depuis mille ans : on y visite des fours et des ateliers, et l’on peut tourner son propre bol. Le bleu et blanc, 青花, vient du cobalt peint sous la glaçure. Une pièce vraiment ancienne ne peut quitter la Chine sans autorisation : achetez du neuf, et gardez le reçu.',
    en: 'From Jingdezhen, 景德镇, in Jiangxi, the capital of porcelain for a thousand years: you can visit kilns and workshops, and throw a bowl of your own. The blue and white kind, 青花, is painted with cobalt under the glaze. A truly old piece can’t leave China without permission, so buy new and keep the receipt.',
    zh: '江西的景德镇做瓷器有一千多年了，可以参观窑和工作室，自己做一个碗。青花瓷是用钴在釉下面画的。老的瓷器没有许可不能带出中国。',
  },
  friedRice: {
    page: 'culture',
    fr: 'Pour deux : du riz cuit la veille et froid, c’est le secret. Brouillez deux œufs dans l’huile chaude, réservez. Faites revenir ciboule, petits pois et dés de carotte, ajoutez le riz, écrasez les grumeaux, trois minutes à feu vif. Remettez les œufs, une cuillère de sauce soja, du sel. Une simple poêle suffit. Ne laissez pas le riz cuit la nuit hors du réfrigérateur.',
    en: 'For two: rice cooked the day before and cold, that’s the secret. Scramble two eggs in hot oil and set them aside. Fry spring onion, peas and diced carrot, add the rice, break up the lumps, three minutes over high heat. Put the eggs back, with a spoon of soy sauce and salt. An ordinary pan will do. Don’t leave cooked rice out of the fridge overnight.',
    zh: '两个人：要用前一天的冷米饭。两个鸡蛋炒好拿出来。炒葱、豌豆和胡萝卜，放米饭，大火炒三分钟，再放鸡蛋、酱油和盐。剩米饭晚上要放冰箱。',
  },
  hotpot: {
    page: 'culture',
    fr: 'Chacun cuit lui-même dans le bouillon au milieu de la table, 火锅 (huǒguō). Demandez une marmite en deux moitiés, 鸳鸯锅 (yuānyāng guō), douce et piquante. Viande en tranches fines : dix à vingt secondes ; boulettes et champignons : cinq minutes ; légumes à la fin. Gardez des baguettes à part pour la viande crue. Sauce facile : sésame, ail et un peu de sauce soja.',
    en: 'Everybody cooks for themselves in the broth in the middle of the table, 火锅 (huǒguō). Ask for a pot in two halves, 鸳鸯锅 (yuānyāng guō), mild and hot. Thin slices of meat take ten to twenty seconds, meatballs and mushrooms five minutes, greens come last. Keep one pair of chopsticks for raw meat. An easy sauce: sesame, garlic and a little soy.',
    zh: '大家在桌子中间的锅里自己煮。怕辣就点鸳鸯锅。薄肉片煮十到二十秒，丸子和蘑菇五分钟，最后放蔬菜。夹生肉的筷子要分开。简单的蘸料：芝麻酱、蒜和一点儿酱油。',
  },
  teaCoffee: {
    page: 'health',
    fr: 'Oui, le thé contient de la caféine, mais moins que le café : environ un tiers à la moitié par tasse. L’oolong et le thé vert en ont à peu près autant ; une infusion courte en libère moins. Sans caféine : le chrysanthème, 菊花茶 (júhuā chá), ou le sarrasin grillé, 苦荞茶. Si votre médecin vous limite, demandez-lui combien de tasses.',
    en: 'Yes, tea has caffeine, but less than coffee: roughly a third to a half per cup. Oolong and green tea have about the same, and a short infusion sets less free. Without caffeine: chrysanthemum, 菊花茶 (júhuā chá), or roasted buckwheat, 苦荞茶. If your doctor wants you to cut down, ask how many cups are fine.',
    zh: '茶有咖啡因，但是一杯只有咖啡的三分之一到一半。绿茶和乌龙茶差不多，泡的时间短一点就少一点。菊花茶和苦荞茶没有咖啡因。',
  },
};

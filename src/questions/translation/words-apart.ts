/**
 * What can't stand for one another in a translation: one set a line, its members parted by “;”, each in Chinese, French and
 * English. “/” parts words that say the same, “_” stands for a blank, “*” for any ending. “=” opens opposites: 不 before one
 * of them makes it the other. “+” opens a set that counts only where the question and the model answer agree.
 */
export const wordsApart = `
+ 我/咱 je/j’/me/m’/moi/mon/ma/mes/nous/notre/nos i/me/my/mine/myself/we/us/our/ours/ourselves/let’s ; 你/您 tu/t’/te/toi/ton/ta/tes/vous/votre/vos you/your/yours/yourself ; 他/她/它 il/elle/lui/eux/ils/elles/leur/leurs/son/sa/ses he/him/his/himself/she/her/hers/herself/they/them/their/theirs

爸/父 papa/père dad/father/daddy ; (?:^|[^大])妈/母 maman/mère mum/mother/mom/mummy ; 哥/弟/兄 frère brother ; 姐/妹 sœur sister ; 儿子 fils son ; 女儿 fille/filles daughter/daughters ; 爷爷/外公/姥爷/祖父 grand-père/papi/pépé/papy grandpa/grandfather/grandad/granddad ; 奶奶/外婆/姥姥/祖母 grand-mère/mamie/mémé grandma/grandmother/granny ; 丈夫/先生/老公 mari husband ; 妻子/太太/老婆 femme wife ; 叔叔/舅舅/伯伯 oncle/tonton uncle ; 阿姨/姑姑 tante/tata aunt/auntie
哥/兄 grand_frère/frère_aîné older_brother/elder_brother/big_brother ; 弟 petit_frère/frère_cadet younger_brother/little_brother
姐 grande_sœur/sœur_aînée older_sister/elder_sister/big_sister ; 妹 petite_sœur/sœur_cadette younger_sister/little_sister
男 garçon/homme/monsieur boy/man/boys/men ; 女 fille/femme/dame/filles/femmes girl/woman/lady/girls/women
老师/教师 professeur*/prof/profs/enseignant*/maître/maîtresse teacher ; 学生/同学 élève/étudiant*/camarade student/pupil/classmate ; 医生/大夫 médecin/docteur doctor ; 护士 infirmier/infirmière nurse ; 司机 chauffeur/conducteur driver ; 警察 policier/policière/police police/policeman/policewoman ; 经理/老板 directeur/directrice/patron*/chef/gérant* manager/boss ; 记者 journaliste reporter/journalist ; 演员 acteur/actrice/comédien* actor/actress ; 厨师 cuisinier/cuisinière/chef cook/chef ; 邻居 voisin/voisine neighbour/neighbor ; 客人/顾客/客户 client*/invité* guest/customer/client ; 朋友 ami/amie/copain/copine friend/boyfriend/girlfriend

昨天/昨晚 hier yesterday/last_night ; 今天/今晚/今早 aujourd’hui/ce_soir/ce_matin/cet_après-midi today/tonight/this_morning/this_evening/this_afternoon ; 明天/明早/明晚 demain tomorrow
去年 l’année_dernière/l’an_dernier/l’an_passé/l’année_passée last_year ; 今年 cette_année this_year ; 明年 l’année_prochaine/l’an_prochain next_year
上个月/上月 mois_dernier/mois_passé last_month ; 这个月/本月 ce_mois this_month ; 下个月/下月 mois_prochain next_month
上周/上个星期/上星期/上个周/上礼拜 semaine_dernière/semaine_passée last_week ; 这周/本周/这个星期/这星期/这个周 cette_semaine/ce_week-end this_week/this_weekend ; 下周/下个星期/下星期/下个周/下礼拜 semaine_prochaine next_week/next_weekend
早上/早晨/上午/清晨/今早/明早 matin/matinée morning ; 中午 midi noon/midday/lunchtime ; 下午 après-midi afternoon ; 晚上/夜里/今晚/明晚/昨晚/半夜/傍晚/周六晚 soir/soirée/nuit evening/night/tonight
早饭/早餐 petit_déjeuner breakfast ; 午饭/午餐/中饭 déjeuner lunch ; 晚饭/晚餐 dîner dinner/supper
春天/春季 printemps spring ; 夏天/夏季 été summer ; 秋天/秋季 automne autumn/fall ; 冬天/冬季 hiver winter
星期一/周一/礼拜一 lundi monday ; 星期二/周二/礼拜二 mardi tuesday ; 星期三/周三/礼拜三 mercredi wednesday ; 星期四/周四/礼拜四 jeudi thursday ; 星期五/周五/礼拜五 vendredi friday ; 星期六/周六/礼拜六 samedi saturday ; 星期天/星期日/周日/礼拜天 dimanche sunday
一月/1月 janvier january ; 二月/2月 février february ; 三月/3月 mars march ; 四月/4月 avril april ; 五月/5月 mai may ; 六月/6月 juin june ; 七月/7月 juillet july ; 八月/8月 août august ; 九月/9月 septembre september ; 十月/10月 octobre october ; 十一月/11月 novembre november ; 十二月/12月 décembre december
+ 分钟 minute minute ; 小时/钟头/点 heure hour ; 天 jour day ; 星期/周/礼拜 semaine week ; 月 mois month ; 年/岁 an/ans/année year
= 以前/之前/前 avant before ; 以后/之后/后 après after

中国/中文/汉语/汉字/华 chin* chin* ; 法国/法语/法文 franc*/français* france/french ; 英国/英语/英文 anglais*/angleterre/royaume-uni/britannique english/england/uk/britain/british ; 美国 état*-unis/américain* america/american/usa/states ; 日本/日语 japon* japan* ; 德国/德语 allema* german* ; 韩国/韩语 corée*/coréen* korea* ; 俄 russ* russia* ; 西班牙 espagn* spain/spanish ; 意大利 itali* ital*
北京 pékin beijing ; 上海 shanghai shanghai ; 巴黎 paris paris ; 广州 canton guangzhou ; 香港 hong hong ; 伦敦 londres london ; 西安 xi’an xi’an

左 gauche left ; 右 droite right
东边/东部/东面 est east ; 西边/西部/西面/西方 ouest/occident west ; 南方/南边/南部/南面 sud south* ; 北方/北边/北部/北面 nord north*
前面/前边 devant front ; 后面/后边 derrière/arrière/fond behind/back ; 旁边 côté beside/next ; 里面/里边 dans/intérieur in/inside ; 外面/外边 dehors/extérieur/sortir/sorti* outside/out
楼上/上面/上边 haut/dessus up/upstairs/above/top ; 楼下/下面/下边/底下 bas/dessous/sous down/downstairs/below/under/bottom
上车 mont* get_on/get_in/got_on/getting_on ; 下车 descend* get_off/got_off/getting_off/get_out
买 achet*/achat* buy/buying/bought ; 卖 vend* sell/selling/sold/sale/sales
借 emprunt*/prêt* borrow*/lend*/lent ; 还给/还书/还钱 rend* return*/give_back
赢 gagn* win/winning/won/wins ; 输 perd* lose/losing/lost/loses
哭 pleur* cry/crying/cried ; 笑 ri/rit/rire/riait/rient/souri* laugh*/smil*
(?:^|[^离公不没])开(?=[门灯窗空电着了]) ouvr*/allum* open/opened/opening/turn_on/switch_on ; 关(?=[门灯窗空电着了掉上机]) ferm*/éteind*/éteint* close/closed/closing/shut/turn_off/switch_off/turn_off_the/switched_off
起床 lev*/lèv* get_up/got_up ; 睡觉 dorm*/couch*/dort sleep/slept/sleeping/bed
结婚 mari* marr*/wedding ; 离婚 divorc* divorc*
增加/上升/增长/提高/涨/上调 augment*/hauss*/grimp* increas*/ris*/rose/grow*/grew ; 减少/下降/降低/降价/下调/下跌 baiss*/diminu*/réduit* decreas*/fall*/fell/drop*/reduc*
开始 commenc*/début* start*/begin*/began/begun ; 结束 termin*/fini*/fin finish*/end/ended/ending/over
饿/饥饿 faim hungry/hunger ; 渴 soif thirsty/thirst
成功 réussi*/succès succe* ; 失败 échec*/échou* fail*
住院 hospitalis*/rester_à_l’hôpital go_into_hospital/stay_in_hospital ; 出院 sorti*_de_l’hôpital left_hospital/leave_hospital
暑假 vacances_d’été summer_holiday*/summer_vacation ; 寒假 vacances_d’hiver winter_holiday*/winter_vacation
质量 qualité quality ; 数量 quantité quantity
单人 simple single ; 双人 double double
同意/支持/赞成 accord/soutien*/soutenir/approuv* agree*/support* ; 反对 oppos*/contre oppos*/against/disagree*
哪儿/哪里 où where ; 什么时候 quand when ; 为什么 pourquoi why ; 谁 qui who

= 大/大型 grand/grande/grands/grandes/gros*/vaste* big/large/bigger/larger/loud ; 小/小型 petit* small/little/smaller/tiny
= 多 beaucoup/nombreu*/plein many/lots/lot/much ; 少 peu few/fewer/less
比 plus_*_qu*/meilleur*_qu*/mieux_qu* more_*_than ; 不如/没有.{1,6}[高大快好多长贵重难冷热] moins_*_qu*/aussi_*_qu* less_*_than/as_*_as
越来越多/更多/多了 de_plus_que/davantage/de_plus_en_plus more_and_more/far_more/more_people ; 越来越少/更少/少了/少多了 de_moins_que/de_moins_en_moins fewer/less_and_less
= 高 haut*/élevé* high*/tall* ; 低/矮 bas/basse low/lower
= 长 long* long/longer ; 短 court* short/shorter
= 快 vite/rapide*/rapidement fast/faster/quick/quickly/quicker ; 慢 lent* slow/slowly/slower
= 早 tôt/avance early/earlier ; 晚 tard/retard late/later
= 新(?!闻|年|鲜|疆|娘|郎|加坡|西兰) nouveau/nouvel/nouvelle/nouvelles/nouveaux/neuf/neuve new ; 旧/老(?=[房车街手电朋照书衣]) vieux/vieil/vieille/vieilles/ancien* old
= 好 bon/bonne/bons/bonnes/bien/belle/beau good/nice/well/great/better ; 坏/差/糟 mauvais*/mal/nul/nulle bad/badly/poor/worse/terrible
= 热/炎热/热(?=[茶水咖牛]) chaud* hot ; 冷/凉/寒冷/凉快/冰(?=[茶水咖啤]) froid*/frais/fraîche cold/cool*
= 贵/昂贵 cher/chère/chers/chères/coûteu* expensive/costly/dear ; 便宜/低廉/实惠 bon_marché/abordable*/avantageu* cheap/cheaper/affordable
= 远 loin/lointain* far/further/farther/farthest ; 近 près/proche* near/close/closer/nearest/nearby
= 胖 gros/grosse fat ; 瘦 mince*/maigre* thin/slim
= 重 lourd*/grave heavy/heavier ; 轻 léger*/légèr* light/lighter
= 容易/简单 facile*/facilement/simple* easy/easily/simple/easier ; 难/困难/复杂 difficile*/dur/dure/compliqué*/complexe* hard/difficult/complicated/harder
= 干净 propre* clean ; 脏 sale/sales/sali* dirty
= 安静 calme*/tranquille*/silencieu* quiet/quietly/calm ; 吵/热闹 bruyant*/bruit noisy/noise/loud
= 高兴/快乐/开心 content*/heureu*/joyeu* happy/glad/happily ; 难过/伤心 triste* sad
= 先进 avancé*/moderne* advanced/modern ; 落后 arriéré*/dépassé* backward/outdated
= 有意思/有趣 intéressant* interesting/fun ; 没意思/无聊 ennuyeu* boring
= 正确 bon/bonne/juste/correct* right/correct ; 错误 mauvais*/erreur*/faux wrong/mistake*
= 厚 épais* thick* ; 薄 fin/fine/fins/fines/mince* thin*
= 亮/明亮 clair*/lumineu* bright* ; 暗/黑暗 sombre* dark*
= 软/柔软 mou/molle soft* ; 硬 dur/dure hard
= 忘/忘记 oubli* forget/forgot/forgotten ; 记得/想起 souvien*/souven*/rappel* remember*
= 大方 généreu* generous* ; 小气 avare*/radin* stingy/mean
= 免费 gratuit* free ; 收费/要钱/花钱 payant* paid
= 真的/真(?=[珍实]) vrai*/véritable* real/true/genuine ; 假/假的 faux/fausse*/artificiel* fake/false
= 年轻 jeune* young/younger ; 老年/老人/年老 vieux/vieil/vieille/vieilles/âgé* old/elderly
= 安全 sûr/sûre/sécurité safe/safety ; 危险 dangereu*/danger dangerous/danger
= 强 fort/forte/forts/fortes strong/stronger ; 弱/差 faible* weak/weaker

狗 chien/chienne/chiot dog/puppy/puppies ; 猫 chat/chatte/chaton cat/kitten ; 鸟 oiseau/oiseaux bird ; 鱼 poisson fish ; 马(?![上路虎]) cheval/chevaux horse ; 牛(?![奶仔排]) vache/bœuf cow/ox ; 猪 cochon/porc pig ; 羊 mouton/chèvre sheep/goat ; 鸡(?!蛋) poulet/poule/coq chicken/hen ; 鸭 canard duck ; 兔 lapin rabbit ; 猴 singe monkey ; 虎 tigre tiger ; 熊猫 panda panda
出租车/打车/的士 taxi taxi/cab ; 火车/高铁/动车 train/tgv train ; 飞机 avion plane/aeroplane/airplane ; 地铁 métro underground/subway/metro ; 公交车/公共汽车/公车/巴士 bus/autobus/car bus ; 自行车/单车 vélo/bicyclette bike/bicycle ; 船 bateau/navire boat/ship ; 走路/步行 pied walk*/foot
机票/飞机票 billet*_d’avion plane_ticket/air_ticket/flight ; 火车票/车票 billet*_de_train train_ticket
茶 thé tea ; 咖啡 café coffee ; 牛奶 lait milk ; 啤酒 bière beer ; 果汁 jus juice ; 红酒/葡萄酒 vin wine ; 汤 soupe soup ; 苹果 pomme apple ; 香蕉 banane banana ; 西瓜 pastèque watermelon ; 葡萄 raisin grape ; 橙子/橘子 orange orange ; 梨 poire pear ; 桃 pêche peach ; 饺子 ravioli dumpling ; 包子 brioche* bun ; 面条/面 nouille* noodle ; 米饭 riz rice ; 面包 pain bread ; 鸡蛋 œuf egg ; 蛋糕 gâteau/gâteaux cake ; 肉 viande meat ; 豆腐 tofu tofu ; 水果 fruit fruit ; 鱼 poisson fish ; 蔬菜 légume vegetable
医院 hôpital/hôpitaux hospital ; 学校 école/collège/lycée school ; 超市/商店 supermarché/magasin/boutique supermarket/shop/store ; 书店 librairie bookshop/bookstore ; 电影院 cinéma cinema ; 机场 aéroport airport ; 车站/火车站 gare/arrêt/station station/stop ; 酒店/宾馆/旅馆 hôtel/auberge hotel/inn ; 饭馆/饭店/餐厅/餐馆 restaurant restaurant ; 公园 parc/jardin park/garden ; 银行 banque bank ; 图书馆 bibliothèque library ; 邮局 poste post_office ; 药店/药房 pharmacie pharmacy/chemist* ; 公司 entreprise/société/compagnie/boîte company/firm
厨房 cuisine kitchen ; 客厅 salon living_room ; 卧室 chambre bedroom ; 教室 classe/salle classroom ; 洗手间/厕所/卫生间 toilette* toilet/bathroom ; 浴室 salle_de_bain* bathroom/shower
桌 table/bureau table/desk ; 椅 chaise chair ; 床 lit bed ; 沙发 canapé/sofa sofa/couch ; 灯(?!笼) lumière/lampe light/lamp ; 门(?![口诊票]) porte(?!_(?:une?|des|le|la|les|son|sa|ses)_) door/gate ; 窗 fenêtre window ; 电视 télé*/télévision tv/television/telly ; 电脑 ordinateur*/ordi computer/laptop ; 手机/电话 téléphone*/portable/appel* phone/mobile/call ; 冰箱 frigo/réfrigérateur fridge/refrigerator ; 空调 clim* air_con*
裤 pantalon/short trousers/pants/jeans/shorts ; 裙 robe/jupe dress/skirt ; 衬衫 chemise shirt ; 鞋 chaussure* shoe/trainer/sneaker ; 帽 chapeau/bonnet/casquette hat/cap ; 大衣/外套 manteau/veste coat/jacket
钥匙 clé/clef key ; 伞 parapluie umbrella ; 护照 passeport passport ; 签证 visa visa ; 钱包 portefeuille/porte-monnaie wallet/purse ; 行李 bagage*/valise luggage/baggage/suitcase ; 礼物 cadeau/cadeaux present/gift
书(?![店包房架]) livre book ; 报纸 journal/journaux newspaper ; 词典/字典 dictionnaire dictionary ; 信(?![息任心号用]) lettre letter ; 照片 photo photo/picture
红(?![茶绿]) rouge* red ; 绿 vert* green ; 蓝 bleu* blue ; 黄 jaune* yellow ; 白(?![天菜]) blanc/blanche/blancs/blanches white ; 黑(?!板) noir* black
雨(?![伞衣]) plui*/pleut/pleuv*/plu rain* ; 雪 neig* snow* ; 雾 brouillard* fog*/mist* ; 风(?![景格险]) vent wind*
唱歌/歌 chant*/chanson* sing*/song*/sang ; 跳舞/舞 dans* danc* ; 游泳 nag*/natation swim*/swam ; 跑步/跑 cour* run/running/ran ; 画(?!家) dessin*/pein*/tableau* paint*/draw*/picture*
足球 football/foot football/soccer ; 篮球 basket* basketball ; 网球 tennis tennis ; 乒乓球 ping-pong/tennis_de_table ping-pong/table_tennis
数学 math* math* ; 历史 histoire history ; 音乐 musique music ; 地理 géographie geography
眼睛 œil/yeux eye ; 耳朵 oreille ear ; 手(?![机表术续工]) main hand ; 脚 pied foot/feet ; 头(?![发疼痛]) tête head ; 牙 dent tooth/teeth ; 腿 jambe leg ; 肚子 ventre stomach/belly/tummy
`;

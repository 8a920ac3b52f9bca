/**
 * What can't stand for one another in a translation: one set a line, its members parted by “;”, each in Chinese, French and
 * English. “/” parts words that say the same, “_” stands for a blank, “*” for any ending. “=” opens opposites: 不 before one
 * of them makes it the other. “+” opens a set that counts only where the question and the model answer agree. What stands
 * alone can’t be added to a sentence that doesn’t say it.
 */
export const wordsApart = `
+ 我/咱 je/j’/on/me/m’/moi/mon/ma/mes/nous/notre/nos i/me/my/mine/myself/we/us/our/ours/ourselves/let’s ; 你/您 tu/t’/te/toi/ton/ta/tes/vous/votre/vos you/your/yours/yourself ; 他/她/它 il/elle/lui/eux/ils/elles/leur/leurs/son/sa/ses he/him/his/himself/she/her/hers/herself/they/them/their/theirs

哥/兄 grand_frère/frère_aîné older_brother/elder_brother/big_brother ; 弟 petit_frère/frère_cadet younger_brother/little_brother
姐 grande_sœur/sœur_aînée older_sister/elder_sister/big_sister ; 妹 petite_sœur/sœur_cadette younger_sister/little_sister
男 garçon/homme/monsieur boy/man/boys/men ; 女 fille/femme/dame/filles/femmes girl/woman/lady/girls/women

前天 avanthier ereyesterday ; 昨天/昨晚 hier yesterday/last_night ; 今天/今晚/今早 aujourd’hui/ce_soir/ce_matin/cet_après-midi today/tonight/this_morning/this_evening/this_afternoon ; 明天/明早/明晚 demain tomorrow ; 后天 surlendemain overmorrow
去年 l’année_dernière/l’an_dernier/l’an_passé/l’année_passée last_year ; 今年 cette_année this_year ; 明年 l’année_prochaine/l’an_prochain next_year
上个月/上月 mois_dernier/mois_passé last_month ; 这个月/本月 ce_mois this_month ; 下个月/下月 mois_prochain next_month
上周/上个星期/上星期/上个周/上礼拜 semaine_dernière/semaine_passée last_week ; 这周/本周/这个星期/这星期/这个周 cette_semaine/ce_week-end this_week/this_weekend ; 下周/下个星期/下星期/下个周/下礼拜 semaine_prochaine next_week/next_weekend
早上/早晨/上午/清晨/今早/明早 matin/matinée morning ; 中午 midi noon/midday/lunchtime ; 下午 après-midi afternoon ; 晚上/夜里/今晚/明晚/昨晚/半夜/傍晚/周六晚 soir/soirée/nuit evening/night/tonight
+ 分钟 minute minute ; 小时/钟头/点 heure hour ; 天 jour day ; 星期/周/礼拜 semaine week ; 月 mois month ; 年/岁 an/ans/année year
以前|之前|[饭课]前|年前|天前|月前 avant|il_y_a_[a-z0-9_]+_(?:an|jour|mois|semaine|heure|minute) before/ago ; 以后|之后|[饭课]后|年后|天后|月后|后来|还有.{1,3}[天年周月] après|dans_[a-z0-9]+_(?:an|jour|mois|semaine|heure|minute) after/later|in_[a-z0-9]+_(?:year|day|month|week|hour|minute)s?

中国 chine china ; 法国 france france ; 英国 angleterre/royaume-uni england/britain ; 美国 états-unis/amérique america ; 日本 japon japan ; 韩国 corée korea ; 德国 allemagne germany
汉语/中文 chinois*/mandarin chinese/mandarin ; 英语/英文 anglais* english ; 法语/法文 français* french ; 日语/日文 japonais* japanese

+ 初中 collège middle_school/junior_high ; 高中 lycée high_school/senior_high ; 大学 université/fac university

左 gauche left ; 右 droite right
+ 在[^，。！？]{1,4}上(?!班|课|学|午|海|网) sur on ; 在[^，。！？]{1,4}下(?!班|课|午|雨|雪|个) sous under*/beneath/below
东边/东部/东面 est east ; 西边/西部/西面/西方 ouest/occident west ; 南方/南边/南部/南面 sud south* ; 北方/北边/北部/北面 nord north*
前面/前边 devant front ; 后面/后边 derrière/arrière/fond behind/back ; 旁边 côté beside/next
里面/里边 dans/intérieur in(?!_front)/inside ; 外面/外边 dehors/extérieur/sortir/sorti* outside/out
楼上/上面/上边/上去/上来 haut/dessus/mont* up/upstairs/above/top ; 楼下/下面/下边/底下/下去/下来 bas/dessous/sous/descend* down/downstairs/below/under/bottom
哪儿/哪里/什么地方 où where ; 什么时候/几点 quand/quelle_heure when/what_time ; 为什么 pourquoi why ; 谁/哪位/什么人 qui_est/à_qui/avec_qui who ; 什么(?!时候|地方) qu’est-ce/quoi what(?!_time)
+ (?:^|[^原后本将出回起上下进过])来(?!自) vien*/ven*/viendr* come/comes/came/coming ; (?:^|[^过出])去(?!年) (?:va|vais|vas|vont|ira|irai|allons|allez|aller)(?!_[a-z]*(?:er|ir|re)(?![a-z])) go/goes/went/gone/going(?!_to)

+ 第一|(?:^|[^十])一年级 premier*/première first ; 第二|(?:^|[^十])二年级 deuxième/second/seconde second ; 第三|(?:^|[^十])三年级 troisième third
+ 多少/几 combien how_many/how_much ; 什么(?!时候|地方|人)/哪(?=[^里儿]) quel* what/which ; 哪儿/哪里/什么地方 où where
前[一二两三四五六七八九十几] premier* first ; 最后 dernier* last
有时/有时候 parfois/quelquefois/temps_en_temps sometimes ; 每天/天天 jours/chaque_jour every_day/daily
常常/经常/总是/每天 souvent/toujours often/always/usually ; 很少|从不|从来不|从来没 rarement/jamais rarely/seldom/hardly

喜欢/爱/满意/兴趣 aime/aimes/aimes/aiment/aimons/aimez/ador*/préfèr*/détest* (?:i|you|we|they|really)_like/likes/liked/love*/enjoy*/hate*/favo*/fond
差不多/几乎/快要/就要 presque/bientôt nearly/almost/soon
哪儿/哪里/什么地方 où_est/où_sont/où_es where_is/where_are/where’s
抵达/到达 arriv* arriv* ; 出发/离开 part/partir/partira/partent leave/leaves/leaving/depart*
坏/关/停 cassé*/en_panne/fermé* broken/closed

上班 commenc*_le_travail/commenc*_à_travailler start_work/begin_work ; 下班 fini*_le_travail/termin*_le_travail/(?:sor|rentr)*_du_travail finish*_work/off_work/leav*_work/home_from_work
= 大/大型 grand(?!_fr)/grande(?!_s[oœ])/grands/grandes/gros*/vaste* big/large/bigger/larger/loud ; 小/小型 petit(?!_fr)/petite(?!_s[oœ])/petites/petits small/little/smaller/tiny
= 多 beaucoup/nombreu*/plein many/lots/lot/much ; 少 peu few/fewer/less
比 plus_*_qu*/meilleur*_qu*/mieux_qu* more_*_than ; 不如/没有.{1,6}[高大快好多长贵重难冷热] moins_*_qu*/aussi_*_qu* less_*_than/as_*_as
+ 最 le_plus/la_plus/les_plus/mieux/meilleur*/préfér*/ador* *est/most/favo* ; 很/非常/真/太 très/vraiment/trop very/really/too/so
越来越多/更多/多了 de_plus_que/davantage/de_plus_en_plus more_and_more/far_more/more_people ; 越来越少/更少/少了/少多了 de_moins_que/de_moins_en_moins fewer/less_and_less
= 高 haut*/élevé* high*/tall* ; 低/矮 bas/basse low/lower
= 长 long* long/longer ; 短 court* short/shorter
= 快 vite/rapide*/rapidement fast/faster/quick/quickly/quicker ; 慢 lent* slow/slowly/slower
= 早 tôt/avance early/earlier ; 晚 tard/retard late/later
= 新(?!闻|年|鲜|疆|娘|郎|加坡|西兰) nouveau/nouvel/nouvelle/nouvelles/nouveaux/neuf/neuve new ; 旧/老(?=[房车街手电朋照书衣]) vieux/vieil/vieille/vieilles/ancien* old
= 好 bon/bonne/bons/bonnes/bien/belle/beau good/nice/well/great/better ; 坏/差/糟 mauvais*/mal/nul/nulle bad/badly/poor/worse/terrible
= 热/炎热/热(?=[茶水咖牛]) chaud* hot ; 冷/凉/寒冷/凉快/冰(?=[茶水咖啤]) froid*/frais/fraîche cold/cool*
= 贵/昂贵/价[钱格]?[太很]?高 cher/chère/chers/chères/coûteu* expensive/costly/dear ; 便宜/低廉/实惠 bon_marché/abordable*/avantageu* cheap/cheaper/affordable
= 远 loin/lointain* far/further/farther/farthest ; 近 près/proche* near/close/closer/nearest/nearby
= 胖 gros/grosse fat ; 瘦 mince*/maigre* thin/slim
= 重 lourd*/grave heavy/heavier ; 轻 léger*/légèr* light/lighter
= 容易/简单 facile*/facilement/simple* easy/easily/simple/easier ; 难/困难/复杂 difficile*/dur/dure/compliqué*/complexe* hard/difficult/complicated/harder
= 干净 propre* clean ; 脏 sale/sales/sali* dirty
= 安静 calme*/tranquille*/silencieu* quiet/quietly/calm ; 吵/热闹 bruyant*/bruit noisy/noise/loud
= 高兴/快乐/开心 content*/heureu*/joyeu* happy/glad/happily ; 难过/伤心 triste* sad
每/都/所有 tous/toutes/chaque all/every/each ; 有的/有些/一些 certains/certaines some
= 深 profond*/profonde deep* ; 浅 peu_profond* shallow*
= 宽 large wide ; 窄 étroit* narrow*
= 先进 avancé*/moderne* advanced/modern ; 落后 arriéré* backward/outdated
= 有意思/有趣 intéressant* interesting/fun ; 没意思/无聊 ennuyeu* boring
= 正确 correct* right/correct ; 错误 mauvais*/erreur*/faux wrong/mistake*
= 厚 épais* thick* ; 薄 fin/fine/fins/fines/mince* thin*
= 亮/明亮 clair*/lumineu* bright* ; 暗/黑暗 sombre* dark*
= 软/柔软 mou/molle soft* ; 硬 dur/dure hard
= 大方 généreu* generous* ; 小气 avare*/radin* stingy/mean
= 免费 gratuit* free ; 收费/要钱/花钱 payant* paid
= 真的/真(?=[珍实]) vrai*/véritable* real/true/genuine ; 假/假的 faux/fausse*/artificiel* fake/false
= 年轻 jeune* young/younger ; 老年/老人/年老 vieux/vieil/vieille/vieilles/âgé* old/elderly
= 安全 sécurité safe/safety ; 危险 dangereu*/danger dangerous/danger
= 强 fort/forte/forts/fortes strong/stronger ; 弱/差 faible* weak/weaker
`;

/**
 * What people ask about, whatever their words: each notion with those that mean it in French, English and Chinese, without
 * accents. `_` is a blank, `*` any ending; usual endings needn't be written.
 */
export const notions = `
when: when_(is|are|was|do|does|did|should|can|could|will|would|to|s) quand_(est|sont|faut|peut|puis|dois|doit|ouvr*|commence*|a_lieu|tombe*|partir|aller|postuler|s|se|deposer|demander) (c_est|est|a_lieu|tombe|commence|ouvre)_quand deadlines? dates? date_limite what_time what_day quelle_heure quel_jour jusqu_a_quand which_month quel_mois 什么时候 几点 几月 几号 截止
duration: how_long how_much_time how_many_(hours|days|weeks|months|years) combien_de_(temps|heures|jours|semaines|mois|annees) combien_d_(heures|annees) duree dure durent quickly fast vite rapidement en_un_an in_a_year 多久 多长时间 几天 几年
price: how_much(?!_time) costs? price* pricing expensive cheap* afford* budget combien_(ca_)?cout* combien_(faut|vaut|je_dois|on_paie|dois) c_est_combien couts? coute* prix chere? chers fees? frais tarif* montant amounts? 多少钱 费用 价格 贵 便宜 物价
free: free gratuit* for_free pay_for_the_app app_payante? payante? 免费 收费
many: how_many combien_(de|d) nombre_de number_of 多少 几个
why: why pourquoi reason raison 为什么
difference: differen* versus vs distingu* 区别 不同 不一样
best: best meilleur* recommend* conseill* top which_one lequel laquelle 最好 推荐
required: need required* require* necessary mandatory must have_to obligatoire* besoin faut exige* necessaire* oblige* devoir condition* criter* eligib* qualif* 需要 必须 条件 要求
apply: apply applying applies (my|an|your|the)_application_(form|process|file) applications postul* candidat* inscri* enrol* register registration regist(er|ering) s_inscrire deposer_un_dossier sign_up_for 申请 报名
papers: documents? paperwork papers papiers dossier certificates? certificats? attestation* transcript* releves? photocop* 材料 文件 证明
begin: begin* start* commenc* debut* from_scratch first_step premiere?_(etape|lecon) d_abord 开始 入门
hard: hardest easiest hard harder difficult* difficile* dur dure complique* complicated tough easy easier easily facile* struggl* galere du_mal trouble impossible 难 容易
learn: fix corriger rattraper learn* apprend* appris apprentissage progress* improv* amelior* master(?=_(the|chinese|mandarin)) maitris* study(ing)?_(chinese|mandarin|alone|every) etudi(er|e)_(le_)?(chinois|mandarin) revis(er|ion|ions|ing|e) 学习 学(?!校|生|费|院) 提高
fluent: fluen* bilingu* couramment courant hold_a_conversation tenir_une_conversation se_debrouiller conversational 流利
practise: practic* practis* pratiqu* exerc* entrain* train(?=_my) drill* partenaire_linguistique language_partner 练习 练
speak: speak* spoken speaking talk* parl(er|e|ent|ez) oral* conversation* expression_orale converser 口语 说话 说中文
listen: (quand|when)_(on|people|they|he|someone|quelqu_un)_(me_)?(parle|speak|talk)* parlent_vite speak_fast native listen* ecout* comprehension_orale understand_(spoken|native|people|fast)* comprendre_(les_chinois|a_l_oral|quand)* parlent_trop_vite too_fast 听力 听
read: read(ing|s)? lire lecture lis 阅读
write: writ(e|es|ing|ten) handwrit* ecri(re|s|t|ture|vez) calligraph* 写字 书写 写汉字
characters: characters? hanzi ideogram* caracteres? sinogramm* symbols? signs_in signes_chinois kanji 汉字 笔画
strokes: strokes? traits? ordre_des_traits 笔顺
radical: radical* components? clefs? cles? 部首 偏旁
traditional: caracteres?_traditionnel* (ou|et|or|and)_tradition* traditional_char* simplified simplifie* traditional_(or|and|chinese) 繁体 简体
alphabet: alphabet* lettres letters 字母
tones: tones? tons (le|un|du|au|quel|de|premier|deuxieme|troisieme|quatrieme|1er|2e|3e|4e|bon|mauvais)_ton intonation* 声调 四声 几声
neutral: neutral neutre 轻声
pinyin: pinyin romani[sz]* 拼音
sounds: (zh|ch|sh|q|x|j|z|c|r|u)_(and|et|or|ou|vs)_(zh|ch|sh|q|x|j|z|c|r|u) (le|letter|the|sound|son)_(r|x|q|zh|sh|j|c) pronounc* pronunciation* prononc* accent sons sounds_like 发音 怎么读
keyboard: keyboards? clavier* typ(e|ing)_(in_)?(chinese|characters|pinyin|on) taper input_method 打字 键盘 输入法
words: words? vocabular* mots? vocabulaire lexique 单词 生词 词汇
remember: remember* memor* retenir retiens forget* forgot* oubli* flash_?cards? repetition_espacee stick 记住 忘 背
grammar: gramma(r|ire)s? grammatical* syntax* syntaxe 语法
order: word_order ordre_des_mots sentence_structure structure_de_(la_)?phrase phrase_order construire_une_phrase 语序 顺序
measure: measure_words? classif* specificatif* 量词
gender: genders? masculin* feminin* articles? he_and_she 性别
yesno: (word_for|mot_pour|say|dire)_(yes|oui) yes_and_no oui_et_non
idiom: idiom* chengyu proverb* slang argot expressions_idiomatiques 成语 俗语
numbers: numbers?(?!_(do|of|to|for|should|is|shall|can)) count(?!r) counting chiffres? nombres?(?!_de) compter 数字
lucky: lucky luck* porte_bonheur porte_malheur porte_chance chance superstit* unlucky 吉利 幸运 迷信
week: chinese_dates? dates?_(in|en)_chin* (ecrire|write|dire|read|lire)_(the_|la_|une_)?dates? days_of_the_week jours_de_la_semaine weekdays months_of_the_year mois_de_l_annee dire_la_date say_the_date 星期几
clock: tell_(the_)?time dire_l_heure telling_the_time 几点怎么说
dialects: taiwan* dialect* cantonese cantonais mandarin_(or|ou|et|and) shangha(inese|ien) 方言 粤语 普通话
japanese: japanese japonais coreen korean japan 日语 日本
speakers: native_speakers locuteurs how_many_people_speak combien_de_(personnes|gens)_parlent
translate: translat* tradui* traduct* 翻译
interpreter: interpret(er|ers|e|es|ation) 口译
dictionary: dictionar* dictionnaire* 词典 字典
books: books? livres? manuels?(?!_de_bord) textbook* bouquin* 书 教材
films: films? movies? series? tv drama* songs? chansons? podcasts? youtube netflix musi(c|que)s? cinema videos? 电影 电视剧 歌 音乐
minutes: week_?ends? pas_le_temps no_time minutes?_(a|per|par) hours?_(a|per)_(day|week) heures?_par_(jour|semaine) (a|per|par|each|every)_day chaque_jour tous_les_jours par_jour daily every_day peu_de_temps little_time busy 每天
alone: alone on_my_own by_myself by_yourself seule?s? autodidacte* self_(taught|study) sans_(prof|professeur) without_(a_)?teacher 自学 一个人
usefulness: useful* utile worth* vaut_(il|le|la) vaut_(le_coup|la_peine) interet_d benefits_of avantages? point_of 有用 好处
child: child(ren)? kids? sons?(?=_(is|a|de|who|to|and|age|\\d)) mon_fils ma_fille daughter* enfants? ado(s|lescent)? teenager* (ans|years_old)_fils my_(\\d+|little)_year petite?_fille 孩子 儿童
senior: pension(er|ers|ner) retire[de]* retraite* (too|trop)_(old|vieux|vieille) (60|62|63|64|65|66|67|68|69|70|71|72|73|74|75|76|78|80)_(ans|years) my_age mon_age 退休 老年
hsk: hsk hskk tests?_de_chinois 汉语水平考试
exam: exam(s|en|ens|ination)? pass(er)?_le_hsk certifi(cation|cat) take_the_test tests? 考试 考
level: too_(easy|hard) trop_(facile|dur|difficile|simple) levels? niveaux? (a1|a2|b1|b2|c1|c2) debutante? intermediate beginner 水平 级别 等级
equivalent: equivalen* correspond* (a1|a2|b1|b2|c1|c2) cecrl? cefr 相当于
valid: valable* vali(d|dity|de|dite|dites|ble|bles) expir* 有效
passmark: pass_mark (score|note|points|marks)(_minimum|_to_pass|_needed)? reussir_le 及格 分数
speakingexam: hskk oral_(exam|du_hsk) epreuve_orale
teacher: professors? teachers?(?!_s_day) tutors? prof(s|esseure?s?)? enseignante? maestro 老师
aiteacher: ai_(teacher|tutor) prof(esseure?)?_ia teacher_ai professeur_virtuel robot chatbot artificial intelligence_artificielle AI老师
studies: studies bac baccalaureat terminale high_school to_study(?!_(chinese|mandarin|every|alone)) pour_etudier(?!_le) (while|when|if|where)_(i|we|he|she)_study* my_studies(?=_) universit* college student* etudiante? degree* diplom* licence bachelor* master(?!_(the|chinese|mandarin)) masters doctorat* phd doctora* campus facs? stud(y|ies|ying)_(in|at|abroad|there|medicine|engineering|law|over) etudi(er|ant|e)_(en|a|la|la_bas|dans|pendant) etudes going_to_study faire_(mes|des|ses)_etudes admission* admis 大学 留学 读书 学位
studyabroad: stud(y|ying)_in_(china|beijing|shanghai|wuhan) etudier_en_chine study_abroad 来中国学习 去中国学习
scholarship: scholarship* bourse* boursier* csc funded funding financement 奖学金
tuition: tuition frais_(de_scolarite|universitaires|d_inscription) scolarite school_fees university_fees 学费
dorm: dorm(s|itory|itories)? residence_universitaire cite_u chambre_universitaire student_(housing|room|accommodation) logement_etudiant campus_housing halls 宿舍
major: majors? which_(subject|field)s? filiere* matieres? specialit* specialis* courses?_can domaines? engineering engineer ingenieur* ingenierie informatique computer_science (le|en|de|faire)_droit economi(cs|e) biolog* architect* nurs(e|ing) infirmi(er|ere)s? 专业
medicine: medicine medecine mbbs become_a_doctor devenir_medecin 医学
english: english anglais ielts toefl 英语
french: french francais en_francais francophone* 法语
ranking: ranking* rank* classement* prestigi* famous_universit* top_universit* reputation 排名 有名
semester: semest* rentree terms? academic_year annee_universitaire intake* session 开学 学期
summer: an(nee)?_de_(langue|chinois|mandarin) language_year year_of_(language|chinese) foundation_year preparatory annee_preparatoire summer_(course|school|camp|program*) short_(course|program*|stay) court_sejour stages?_linguistiques? sejours?_linguistiques? cours_d_ete ete immersion language_(course|school)s?_in cours_de_(langue|chinois)_(en|a)_ ecole_de_langue 短期 夏令营
exchange: exchange_(program*|student|year|semester) echanges?_(universitaire|etudiant) double_diplome* dual_degree* erasmus partner_universit* 交换 双学位
recognise: recogni[sz]e?d recogni[sz]e(?=_(my|the|a|chinese|his|her)) reconnus? reconnues? equivalence_de_diplome accept(ed|e)?_(the_)?(french_)?(bac|baccalaureate) 承认 认可
letter: motivation_letter lettres?_de_(motivation|recommandation) recommendation* study_plan projet_d_etudes personal_statement 推荐信 学习计划
supervisor: supervisor* directeur_de_(these|recherche) encadrant 导师
africa: africa* afri(que|cain|caine|cains|caines) senegal* ivoir* cote_d_ivoire abidjan dakar camerou* cameroon* douala mali(en|enne|ens)? bamako benin* cotonou togo* lome congo* kinshasa gabon* guine* burkin* niger* nigeria* kenya* ghana* accra ethiopi* maroc* morocc* algeri* tunisi* rwand* madagas* malagasy tchad* 非洲
graduate: after_(graduat*|my_degree|my_studies|my_diploma|university) apres_(mes_etudes|le_diplome|mon_diplome|l_universite|mon_master|ma_licence) graduat(e|es|ing|ion) 毕业
age: [2-9]\\d_(ans|years_old|yo) (i_m|im|aged?)_[2-9]\\d ages? age_limit limite_d_age (trop|too)_(old|young|jeune|vieux) how_old quel_age older_than plus_de_\\d+_ans over_\\d\\d 年龄
parttime: part_time temps_partiel petits?_boulots? student_jobs? job_etudiant side_job stages? internship* interns? work_while travailler_(pendant|a_cote|en_meme) while_studying 兼职 打工 实习
visa: visas?(?!_card) 签证
visafree: visa_free without_(a_)?visa sans_visa exempt* 免签
extend: exten(d|ding|sion) renew* prolong* renouvel* overstay 延长 延期
passport: passports? passeports? 护照
permit: permits? (titre|permis|carte)_de_sejour residence_permit green_card permis_de_travail work_permit 居留 许可
police: police 警察 派出所
embassy: embass(y|ies) ambassades? consul* 大使馆
live: liv(e|es|ing)(?!_(room|stream|lesson)) vivre vie(?!_etudiante) mov(e|ing)_to s_installer installer_en expat* relocat* demenager settle 生活 定居
rent: rent(s|al|ing)? apartment* flats? appart* housing accommodation* log(er|ement|ements) loyers? lou(er|e) landlord colocation roommate* 租房 房租 住房
hotel: hotels? auberges? hostels? airbnb 酒店 宾馆
work: work(?!_(book|s$)) working jobs? emplo(i|is|i|yment|yer|yeur)* travail* trouver_un_poste hired hiring recruit* recrut* career carriere 工作 找工作 上班
salary: salar* salair* wages? earn* gagn(e|er|ent) smic 工资 收入
teachenglish: teach(ing)?_(english|french) enseigner_(l_anglais|le_francais)? prof_d_anglais donner_des_cours 教英语
money: money argent yuan* renminbi rmb currenc* monnaies? devises? exchange_(money|rate) taux_de_change changer_(de_l_argent|des_euros) 人民币 换钱 钱(?!包)
pay: pay(e|ez|ons) pay(s|ing|ment|ments)? paie(r|s|nt)? pa(y|i)er alipay wechat_pay cash especes liquide card(s)?_work (bank|credit|debit)_cards? carte_(bancaire|bleue|de_credit|visa) visa_card mastercard paiements? 付款 支付 现金 支付宝 付钱
bank: bank_account compte_(bancaire|en_banque) open_an_account(?=_in) ouvrir_un_compte_(en|bancaire|a) banques? atms? distributeurs? withdraw retirer_de_l_argent 银行
tip: tip(?!s) tipping pourboires? 小费
bargain: bargain* haggl* marchand(er|age) negocier_(les|le)_prix 讲价 砍价
internet: internet wi_?fi vpns? google* whatsapp facebook instagram gmail tiktok blocked bloque* censor* youtube reseaux_sociaux social_media 上网 网络
sim: sim esim phone_(card|number|plan) roaming itinerance forfait data_plan carte_(sim|prepayee) (use|utiliser)_my_phone 电话卡 手机号
apps: which_apps quelles_app* useful_apps apps_(to|should|do) (applis|applications)_(utiles|a_installer|faut) must_have_apps
map: maps? plans?_(hors|de_la_ville) gps itineraires_a_pied navigat* 地图
train: tickets? billets?(?!_d_avion) billets?_de_train trains? tgv railway* high_speed 12306 gares? 火车 高铁 车票
taxi: taxis? didi uber 出租车 打车
metro: metro subway underground bus buses 地铁 公交
transport: transport* get(ting)?_around se_deplacer deplace* from_(beijing|shanghai|xi_an|guangzhou|wuhan)_to aller_de_(pekin|shanghai|wuhan|canton) (get|go|travel)_from_[a-z]+_to 交通
flight: landing land(ed)?_(in|at) atterri* flights? planes? avions? vols?(?!e) fly(ing)? billet_d_avion airports? aeroports? airlines? 飞机 机票 机场
luggage: (my|a|mon|ma|son)_(bag|sac|wallet|purse|portefeuille) luggage baggage bagages? valises? suitcase* pack(ing)?(?!age) emporter (what|que|quoi)_(to_)?(bring|pack|prendre|mettre|emmener) 行李
driving: driv(e|es|ing|er) driving_licen[cs]e licen[cs]e_(valid|in) conduire permis_de_conduire permis_international rent_a_car louer_une_voiture scooter* 开车 驾照 租车
season: (quel|quelle)_temps il_fait_quel_temps how_(hot|cold) coat manteau umbrella parapluie snow* rainy seasons? weather climat* meteo saisons? temperature* (quel|quelle)_(periode|epoque) best_time when_(to|should_i|is_it_best_to)_(go|visit|travel) quand_(partir|aller|visiter) winter summer hiver rain* pluie* fait_il_(froid|chaud) cold chaud froid snow neige 天气 季节 气候
clothes: clothes clothing wear* habill* vetement* tenue* hanfu qipao dress 衣服 穿
travel: itinerair* travel* trips? voyag* visit(?!a) visiter visite holiday* vacances touris* tours? itinerar* sejour backpack* 旅行 旅游 玩
cities: cit(y|ies) villes? places? sites? see_in voir_en endroits? regions? 城市 地方
food: foods? eat(s|ing|en)? dish(es)? cuisine* mang(er|e|ent) plats? nourriture restaurants? repas meals? specialit(y|ies|es)_culinaires? gastronom* cook(ing)? recette* recipe* 吃 菜 美食
breakfast: breakfast* petit_dejeuner* 早饭 早餐
vegetarian: vegetarian* vegetarien* vegan* (eat|eating)_meat mange_pas_de_viande 素食 吃素
halal: halal muslim* musulman* mosque* mosquee* porc pork kosher casher islam* 清真
allergy: allerg* gluten coeliac celia* intoleran* peanut* cacahuete* arachide* lactose 过敏
spicy: chill?i(es)? piments? spic(y|e|es) piment* epice* hot_pot 辣
alcohol: alcohol* alcool* beers? bieres? baijiu wine vin 酒
table: assiette* (my|your|the|empty)_(plate|bowl) chopsticks? baguettes? table_manners a_table toast trinquer bonnes_manieres_a_table 筷子 餐桌 干杯
tea: tea teas thes the_(vert|noir|chinois|au) (du|le|un|au|de)_the(?=$|_(en|chinois|vert|a|est)) 茶
water: (tap|drink|drinking|hot)_?(the_)?water water_(safe|drink*) eau_(du_robinet|potable|chaude) boire_l_eau l_eau 自来水 热水
toilet: toilet* bathroom restroom wc 厕所
health: fever* fievre* headache* stomach* mal_(a|au|aux)_(la|l|ventre|tete|dent|dents|gorge|dos) health* sante ill sick malade* tomber_malade medical* 健康 疫苗 保险 生病
doctor: doctors? hospital* hopital* hopitaux medecins?(?!e) clinic* clinique* dentist* consult(er|ation) see_a_doctor emergency_room urgences 医院 医生 看病
pharmacy: insulin* diabet* (mon|un|my|a)_traitement treatment pharmac* medicines?(?=_(from|with|in_my|to)) medication* medicament* pills? drugstore ordonnance* prescription* 药店 药
emergency: emergenc* ambulance* secours urgence numero_d_urgence fire_brigade pompiers accident* 急救 报警
lost: lost_(my|his|her|our|the|a) stolen stole perdu_(mon|ma|mes|son|sa|notre|nos|le|la) on_m_a_vole 丢 被偷
pollution: pollut* air_quality qualite_de_l_air smog masks? masques? 空气 污染
safety: safe* danger* secur* surete securite crime* robbery agression* femme_seule woman_(alone|travelling|traveling) solo(?!_play) 安全 危险
scam: scam* arnaqu* fraud* escro* rip_off cheat* trust confiance fake 骗
plug: plugs? adapt[eo]r* adaptateur* voltage prises?(?=_(elec|chin|de|en|sont|$)) electri(c|city|que|cite) socket* chargeur* 插头 插座
timezone: time_(zone|difference) decalage* what_time_is_it quelle_heure_est_il fuseau jet_?lag 时差 现在几点
friends: friends? amis? rencontrer make_friends meet_(people|chinese) sociali[sz]e faire_des_rencontres dating petite?_amie?s? boyfriend girlfriend 朋友
pets: (mon|un|le|mes|notre)_chats? (my|a|our)_cat pets? dogs? cats? chiens? animal_de_compagnie animaux_de_compagnie 宠物
school: en_classe (in|with)_my_(class|pupils|students) (mes|des)_eleves schools?(?!_fees) ecoles?(?!_de_langue) scolariser lycee* kindergarten creche gaokao pupils eleves 学校
family: famil(y|ies|le|les) parents?(?!_agree) husband wife femme(?!_seule) mari epou(x|se) spouse* conjoint* 家庭 家人
shopping: markets? marches marche_(aux|de_nuit|local|chinois) (au|sur_un|dans_un)_marche shops? shopping magasin* boutique* taobao acheter_(des_)?(vetements|souvenirs) souvenirs? 购物 买东西
parcel: parcels? colis post_office la_poste send_(home|to_france) envoyer_un 包裹 快递
customsrules: bring(ing)?_[a-z_]{0,24}into_china apporter_[a-z_]{0,24}en_chine (bring|take)_into apporter_en_chine douanes?(?!_pour) customs(?!_(of|and_trad)) interdit* forbidden allowed_to_bring 海关
supplier: suppli(er|ers|es) fournisseur* factor(y|ies) usines? manufactur* fabric(ant|ants|ation|ants?) wholesal* grossiste* producer* 供应商 工厂 厂家
import: (buy|acheter|commander|order)_\\d+ import(s|er|ers|ing|ation|ations|e)? (buy|buying|order|ordering|get)_(goods|products|things|stuff|machines?|clothes|phones|from_china)* acheter_(en_gros|en_chine|de_chine|des_(produits|marchandises|machines))* commander_(en|des|de)* sourc(e|ing) marchandises? goods 进口 采购
export: sell(ing)?_[a-z_]{0,40}(in_china|to_china|to_chinese|to_the_chinese|chinese_customers|chinese_people) vend(re|s|ons)?_[a-z_]{0,40}(en_chine|aux_chinois|a_la_chine) export(s|er|ing|ation|ateur)? chinese_market marche_chinois 出口 卖到
verify: exist(s|e)?_(vraiment|really) really_exist* (is_)?real_(company|factory) verif* reliable fiable* serieu(x|se) genuine legit* trustworth* check_(a|if|that|out)_* s_assurer controler 可靠 核实
sample: (small|petites?)_quantit* samples? echantillon* moq minimum_order (quantite|commande)_minim* 样品 起订量
quality: quality inspect* qualite(?!_de_l_air) defect* controle_qualite 质量 验货
shipping: ship(s|ped|ping|ment|ments)? freight containers? conteneurs? fret livraison deliver* transport_maritime by_sea par_bateau expedi* transitaire 运输 运费 物流 海运
duty: dut(y|ies) tariffs? taxes? import_tax droits?_de_douane dedouan* tva vat(?!_) 关税 税
payterms: payment_terms (pay|paying|payer|regler|paiement)_(a_|an_|the_|my_|le_|un_|mon_|la_|l_|au_)?(supplier|factory|fournisseur|usine|acompte) letter_of_credit lettre_de_credit deposit_(to|for) acompte advance_payment escrow transfer_money virement 付款方式 定金
fair: trade_(fair|show)* canton_fair foires? salons?_(professionnel|commerc)* exhibition* expo expos import_expo ciie 广交会 进博会 展会
online: alibaba aliexpress 1688 temu shein made_in_china e_?commerce sell(ing)?_online vente_en_ligne 阿里巴巴 电商
company: business_(in|license) compan(y|ies)(?!_of) societe(?!_chin) entreprises? firms? start_?ups? open_(a|my)_(business|shop|restaurant|office) ouvrir_(une|un|ma|mon)_(societe|entreprise|restaurant|boutique|commerce|bureau) creer_(une|ma|sa) wfoe set_up_a 公司 创业 营业执照
business: business affaires negoci* negotiat* meetings? reunion* deals? guanxi business_cards? cartes?_de_visite client* 生意 商务 谈判 关系
farming: agronom* farm* agricol* agricultur* irrigat* tractor* tracteur* drones? crops? cultures?_(agri|de_riz) rice_growing riz seeds? semences? greenhouse* serres? elevage machines_agricoles 农业 农机 灌溉
solar: solar* solaire* panneau* panels? batter(y|ies|ie) renewable* 太阳能 光伏 电动车
smallindustry: small_(industr*|factory|business_idea) petites?_(industrie|usine)s? workshops? atelier* business_idea* idee_de_business what_business 小项目
trademark: (my|our|a|the)_brand trademark* marques?(?=_(deposee|en_chine|chin)) patents? brevets? intellectual counterfeit* contrefa* copied copier 商标 专利
greeting: congratul* wish*(?!_list) souhaiter greet* say_(hello|hi) saluer salutation* dire_bonjour bonjour_en hello_in 打招呼 问好
polite: polite* politesse poli(e|s|ment)? impoli* rude etiquette manners savoir_vivre good_manners offens* offend* faux_pas taboo* tabou* mal_vu bow(ing)? bise hug handshake serrer_la_main shake_hands 礼貌 礼仪
face: face_in (la|une)_face what_is_face notion_de_face (lose|losing|save|saving)_face (perdre|sauver)_la_face concept_of_face mianzi the_face 面子
gift: gifts? presents? cadeaux? offrir offre(?=_t_on) 礼物 送礼
red: red_envelope* enveloppes?_rouge* hongbao 红包
colours: red(?!_envelope) couleur colou?rs? couleurs? rouge white blanc 颜色 红色
names: (chinese|first|family|last|given)_names? surnames? pr?enoms? noms?_(chinois|de_famille)* my_name mon_(nom|prenom) (choose|pick|get|choisir)_a_name 中文名 姓名 起名字
wedding: weddings? marr(y|ied|iage|iages) mariages? marier bride* 结婚 婚礼
festival: fetent festival* fetes? holidays?(?=_in|_are|_do|$) celebrat* celebr* jours?_feries? public_holidays? 节日 假期
spring: new_year_?s? bonne_annee (chinese|lunar)_new_year nouvel_an(_(chinois|lunaire))? spring_festival fete_du_printemps cny 春节 过年
lantern: lantern* lanterne* 元宵
autumn: mid_?autumn moon_?cakes? moon_festival mi_automne gateaux?_de_lune fete_de_la_lune 中秋 月饼
dragonboat: dragon_boat* bateaux?_dragons? zongzi 端午 粽子 龙舟
qingming: qingming tomb_sweeping fete_des_morts toussaint 清明
zodiac: zodia* chinese_sign* signes?_(chinois|astro*) year_of_the annee_du horoscop* what_animal 生肖 属相 属什么
religion: religi* buddh* bouddh* tao* christian* chretien* temple_de believe* croi(re|ent) 宗教 佛教
thinkers: confuci* lao_?(zi|tzu|tseu) philosoph* 孔子 老子
medicinetrad: traditional_chinese_medicine medecine_(traditionnelle|chinoise) acupunctur* acupuncteur* herbal 中医 针灸
martial: kung_?fu martial* arts_martiaux tai_?chi qi_?gong shaolin 武术 太极 功夫
opera: operas? peking_opera 京剧
art: calligraph* paint(ing|ings) peinture* paper_?cut* papier_decoupe porcelain* porcelaine* silk(?!_road) soie craft* artisanat 书法 剪纸 艺术
games: mahjong mah_jong go_game weiqi 麻将 围棋
history: story_(behind|of) legend* origine? origin histor* histoire dynast* emper(or|ors|eur|eurs) ancient antique mao 历史 朝代 皇帝
invention: invent* 发明
silkroad: silk_road route_de_la_soie 丝绸之路
heritage: heritage patrimoine unesco monument* 遗产
facts: 多少人 population inhabitants habitants how_(big|large) superficie capital(e)? provinces? biggest_city plus_grande_ville combien_de_chinois how_many_chinese size_of 人口 首都 面积 省
age_asking: ask_(my|your|about)_age demandent?_(mon|l|votre)_age personal_questions questions_personnelles
stare: star(e|es|ing) regard(ent|er)_(les|fix|comme)* photos?_(of|with)_(me|foreigners)
wall: great_wall grande_muraille muraille 长城
beijing: beijing pekin peking forbidden_city cite_interdite hutong* 北京 故宫
shanghai: shanghai 上海
xian: xi_?an terracott* terre_cuite 西安 兵马俑
guangzhou: guangzhou canton(?!_fair|ese|ais) 广州
shenzhen: shenzhen 深圳
wuhan: wuhan 武汉
jingzhou: jingzhou 荆州
chengdu: chengdu pandas? sichuan 成都 熊猫 四川
othercities: guilin hangzhou suzhou harbin lijiang yunnan chongqing zhangjiajie 桂林 杭州 苏州 哈尔滨 云南
hongkong: hong_?kong macau macao 香港 澳门
tibet: tibet lhassa lhasa xinjiang 西藏 新疆
hainan: hainan sanya beach* plages? 海南
museum: museum* musees? 博物馆
app: korva(nest)? (the|this|your|cette|l|votre|an?)_(app|appli|application|site|website|platform|plateforme) appli(?!_(utile|chinoise)) 应用 软件 平台
contents: what_(can|could)_(i|you|one)_(actually_|really_)?do_(with|on|in|here) what_does_(korvanest|this_app|the_app)_(do|offer) (que|qu_est_ce_que|qu_est_ce_qu)_(peut_on|je_peux|on_peut)_faire_(ici|avec|sur|dans) (que|a_quoi)_(sert|propose)_(l|cette|korvanest|ce) what_is_korvanest c_est_quoi_korvanest comment_(ca|fonctionne)_(marche|l_appli|le_site|korvanest) how_does_(it|this|the_app|korvanest)_work features fonctionnalites
interface: (app|appli|application|site|interface|menus?)_(is_|est_)?(in|en)_(english|french|francais|anglais|chinois|chinese) (everything|all|tout)_(is|est)_(in|en)_(chinese|french|english|chinois|anglais|francais) (language|langue)_(setting|menu|of_the_(app|site)|de_l_(appli*|interface)|du_site)* interface 语言设置
placement: placement* (level|entry)_test tests?_(de_)?niveau (know|find|find_out|check|assess|evaluate|connaitre|savoir|evaluer|tester|mesurer|quel_est)_*(my_|what_|mon_|quel_)*(level|niveau) (which|what|quel)_(level|niveau)_(am_i|i_am|do_i|j_ai|je_suis|suis_je|ai_je|est_le_mien) 水平测试
mistakes: (keep_)?get(ting)?_wrong wrong_words je_rate toujours_faux mistakes? errors? erreurs? fautes? (got|had)_wrong error_book carnet wrong_answers 错题 错误
lesson: lessons? lecons? cours(?!_de_(langue|change)) unites? class(es)? 课程 课
exercises: exercises? exercices? quiz* drill* 练习题
playgames: games? jeux? jouer play(?!_(sound|audio|the)) 游戏
mock: mock* examens?_blancs? past_papers? annales practice_(exam|test)s? sujets? 模拟考试
book: book_(a|an|my|the|with)* booking* reserv* rendez_vous appointment* schedule_a live_(lesson|class|teacher)s? (real|human)_teachers? vrais?_prof* private_lesson* cours_particulier* 预约 约课
cancel: cancel* annul* resched* report(er)_(un|mon|le|ma)* change_the_time deplacer_(mon|un)* 取消
account: accounts?(?!_in) comptes?(?!_(banc|en_banque|sur)) sign_?up signup creer_un_compte profile profil 账号 账户 注册
delete: delet* supprim* effac* remove_my close_my unsubscribe desabonn* desinscri* 删除 注销
signout: (leave|quitter|exit)_(korvanest|the_(app|site)|l_appli*|le_site) sign(ing)?_out log(ging)?_out logout deconnect* se_deconnecter 退出 登出
signin: sign_in log_?in login (me_)?connect(er|e)(?!_a_internet) connexion_(a|impossible) can_t_(log|sign)* 登录
password: identifiants? username login_name password* mot_de_passe mots_de_passe 密码
email: e_?mails? mail(?!ing_list) adresse 邮箱
progress: (words|mots)_(that_|que_)?(i|je|j_ai)_*(know|connais|learn*|appris|sais) (my_|mes_|ma_)(progress|progres|progression|statistics|stats|results|resultats) lose_my (perd|perdre|perdu)_(mes|ma|tout)* (progress|progression|progres)_(saved|lost|gone|disappear*|perdu|disparu|sauveg*|enregistr*) see_my_progress suivre_ma 进度
device: telephones? phone (another|new|other|second|autre|nouveau|different)_(phone|device|computer|telephone|appareil|ordinateur|portable) (phone|telephone)_(and|et) computer tablet* tablette* ordinateur ipad iphone android sync* transf(er|erer) 换手机 电脑
install: install* download* telecharg* app_store play_store google_play 下载 安装
offline: offline hors_(ligne|connexion) without_(an_)?(internet|wifi|connection) sans_(internet|connexion|reseau|wifi) in_the_plane 离线 没有网
sound: (no|hear|any|the|le|de|pas_de|entend*|aucun)_*(sound|son|audio)(?!_(like|chin)) audio can_t_hear n_entends 没有声音 听不到
mic: (n|ne_m|m|me)_entend(s)?_pas (can_t|cannot|doesn_t|does_not|not)_hear(ing)?_me micro(phone)?s? mic dictat* dictee 麦克风
reminder: remind* rappel* notif* 提醒 通知
bug: slow lente? lags? laggy bugs? (does_n_t|doesn_t|does_not|isn_t|not|stopped)_(work|working|load|loading|open) (ne_)?(marche|fonctionne|s_ouvre|charge)_(pas|plus) crash* plante* bloque(?=_sur) frozen problem* probleme* broken blank error_message 问题 坏了
contact: chez_vous(?!_on) (talk|speak|parler|write)_(to|with|a|avec)_(a_|an_|un_|une_)?(human|person|personne|humain|someone_from) contact* support help_?desk service_client reach_(you|the_team|someone) joindre write_to_you vous_ecrire equipe customer_service feedback suggestion* real_person (a_|une_|vrai_)human complain* plaint* reclam* 客服 联系
privacy: (my|mes|our|nos)_(infos?|informations?) (mes|vos|nos|les)_donnees privacy private_data (my|mes|personal)_(data|donnees|information) donnees_personnelles rgpd gdpr confidential* cookies track(ing|ed)? 隐私 数据
certificate: (get|give|deliver*|receive|obtenir|avoir|donne*|recevoir)_(a_|me_a_|un_|me_un_|une_)?(certificat*|diplom*|attestation)
beteacher: become_a_teacher devenir_(prof|professeur|enseignant)* teach_(on|with|here|for) enseigner_(sur|avec|chez) donner_des_cours_(sur|ici) 当老师
listcompany: (list|register|add|advertise|inscrire|referencer|presenter)_(my|our|a|mon|ma|notre)_(company|shop|factory|entreprise|societe|usine|boutique) 商家入驻
service: services? (help|aide|accompagn*)_(with|me_with|for|pour|dans|a)_*(my_|mon_|a_|un_)?(project|projet|trip) (your|the|votre|l)_team request* demande_d_aide accompagnement 服务
messages: messages?(?!_in_chinese|_chinois) answers?_from reponse_de inbox 消息
community: communit* forum* communaute other_learners autres_(eleves|apprenants) 社区
search: search* recherch* find_a_word chercher_un_mot look_up 搜索 查
contest: contest* competition* concours chinese_bridge hackathon* 比赛 汉语桥
news: news actualit* article* 新闻
insurance: carte_vitale securite_sociale nhs insurance* insured assurance* mutuelle 保险
vaccines: vaccin* jabs? shots 疫苗
confused: (bit|little|completely|totally|am|m|im|so)_lost perdue?_(dans|sur|ici|avec) (so|too|trop|tant)_(many|de)_(pages|menus|choix|choses) don_t_understand_(this|the)_(app|site) comprends?_rien
change: passe(r)?_(au|a_un|a_l) change(s|r)? changing changer switch* modif* swap adjust* set_it_to put_it_in repasser remettre revenir_en_arriere go_back 改 换
tongue: languages? langues? 语言
introduce: introduc* (me|se|te|vous)_presenter presenter_en_chinois presentation 自我介绍
homophone: (so_)?many_(different_)?(things|meanings) (plusieurs|tant_de|autant_de)_(sens|significations|choses) (same|meme)_(sound|son|pronunciation|prononciation) se_prononcent_pareil
activity: activit* atelier_pour animation 活动
machine: machines? machinery equipment 机器
invited: invit* (having|have|diner|dine|dinner|repas)_(at|with|chez|avec) dinner 邀请 做客
x1: x1 x2
grades: grades? notes? marks gpa moyenne average_student dossier_moyen 成绩
chance: (a|my|any|des|une|mes|de|quelles|good)_chances?
christmas: christmas noel 圣诞
dragon: dragons? 龙(?!舟)
code: codes? verification 验证码
results: (get|have|know|find_out|connaitre|recevoir|receive|avoir)_*(the_|les_|my_)?(results?|resultats?|answer|reponse)(?!_in) results?_of find_out_if 结果
pregnant: pregnan* enceinte* 怀孕
sellable: (which|what|quels?)_(chinese_)?(products?|produits?|articles?|goods)
musicnow: (which|what|quel*|chinese)_musi(c|que)
gaokao: gaokao bac_chinois systeme_scolaire school_system 高考
days: \\d+_(days|jours|weeks|semaines) (two|three|deux|trois|une|a|one)_(weeks?|semaines?) [一二三四五六七八九十]天
late: too_late trop_tard in_time a_temps 太晚
partner: partners? partenaires?(?!_ling) distributors? distributeur* 合作伙伴
phrases: words_[a-z_]{0,20}first (premiers?|first)_(mots?|words?) (useful|basic|essential|key)_(phrases?|sentences?|words?|expressions?) (phrases?|mots?|expressions?)_(les_plus_)?(utiles?|essentiel*|de_base|indispensables?|courant*) (phrases?|sentences?)(?!_order) 常用
refuse: (say|dire)_no refus(er|e)_polim* (say|dire)_non decline politely_refuse 拒绝
bill: addition the_bill ask_for_the_check 买单
ordering: order(ing)?_(food|a_meal|in_a|at|something) commander_(au|un|a|dans|quelque) read_(a|the)_menu menu(?!_(of|de)) 点菜
verbs: verbs? verbes? 动词
retake: retake again(?=_|$) repasser raté rate_(mon|le|l) failed echoue recommencer 重考
medicalcheck: medical_(check|exam|certificate)* health_check physical_exam* visite_medicale examen_medical certificat_medical 体检
refused: rejected refused refuse(?=_(a|par|de)) pas_(ete_)?(pris|retenue?|accepte)* turned_down not_accepted 被拒
entrance: entrance_exam* examen_d_entree concours_d_entree interviews? entretien 入学考试 面试
property: (buy|acheter|own)_(a_|an_|une_|un_|my_)?(house|flat|apartment|property|maison|appartement|logement) real_estate immobilier 买房
transit: transit* layover* escale* stopover correspondance_(a|de) 转机 过境
smoke: smok* fum(er|e|eur*) cigarette* 抽烟
shoes: shoes? chaussures? slippers 鞋
birthday: birthdays? anniversaires?(?!_de_(mariage)) 生日
grandparents: grandparents? grands_parents generations? one_child enfant_unique old_people personnes_agees 爷爷 老人
otherlang: spanish espagnol german allemand arabic arabe portug* italian* russian russe wolof swahili
stopmails: (stop|arreter|unsubscribe|desabonn*)_*(getting_|receiving_|de_recevoir_|recevoir_)*(your_|vos_|les_|the_)?(e_?mails?|mails?|newsletters?|notifications?)
missed: (didn_t|did_not|never|pas)_(come|show_up|venue?)  miss(ed)?_(my|a|the|your) (rate|manque)_(mon|un|le)_cours absent* en_retard 迟到
print: pdf print* imprim* 打印
contract: contracts? contrats? 合同
regional: regional* (selon|in|by|d_une|des)_(les_|different_|une_)?regions?
phonenumber: (phone|telephone)_numbers? numeros?_de_telephone 电话号码
welcome: welcom* accueilli* accueillant* racis* discriminat* hostile
damaged: damaged casse(e|s|es)? abime* defectueu* arrive_broken broken(?=_(goods|items|products))
dumplings: dumplings? raviolis? xiaolongbao buns 饺子 小笼包
clearing: (clear|vider|efface|delete)*_(my_|the_|le_|mon_|l_)?(browser|cache|historique|history|navigateur) private_(window|browsing) navigation_privee
proof: (money|argent|funds|fonds)_(on|in|sur)_(my|the|son|mon|le)*(account|compte) bank_statement releve_bancaire proof_of_funds justificatif*
comeback: (go|going|rentrer|retourner|return|returning|come|coming|revenir)_(back|home|chez_moi|au_pays|dans_mon_pays|en_chine) re_?enter leave_china quitter_la_chine 回国
directions: (ask|demander|find|trouver)_(for_)?(my|the|mon|son|le|directions)_*(way|chemin|route)* directions 问路
cars: cars? voitures?(?!_de_location) vehicles? vehicules? motos? motorbikes? motorcycles? 汽车
mybookings: mes_cours_reserves? my_(booked_)?(bookings?|lessons?_with|reservations?) cours_reserves? booked_lessons?
villages: villages?(?=_(on|of|in|sur|de)|_$|$) level_map carte_des_niveaux 村
restart: start_over start_again begin_again reset recommencer_(a|depuis|du|tout) repartir_de 重新
readdirection: (left|right)_to_(right|left) de_(droite|gauche)_a_(droite|gauche) sens_de_lecture top_to_bottom de_haut_en_bas 从左到右
admissionletter: lettre_d_admission admission_letter (got|received|have)_(my_|an_)?(admission|offer|place) (recu|j_ai)_(mon_|une_)?(admission|offre) 录取通知书
arrival: (when|after|once)_i_(arrive|get_there|land) on_arrival a_l_arrivee (en|quand_j)_arriv* 到了以后
uninstall: uninstall* desinstall* 卸载
makers: who_(made|built|created|owns|is_behind) qui_(a_)?(fait|cree|developpe)* (fait|cree)_cette 谁做的
nanny: nann(y|ies) nounou* babysit* baby_sitter ayi housekeeper femme_de_menage 保姆
bread: bread cheese coffee fromage pain(?!s_) cafe(?!_de) western_food nourriture_occidentale 面包
pinyinshown: pinyin_(above|over|on_top|au_dessus|sur) (show|hide|afficher|masquer|cacher|turn_off|enlever)_(the_|le_)?pinyin
`;

/** These say something about a question, not what it is about. */
export const aspects = new Set(
  'when duration price many why difference best required apply papers begin hard learn practise travel cities live level lesson work words speak family money exam app service search arrival comeback cars restart damaged regional beijing shanghai xian guangzhou shenzhen wuhan jingzhou chengdu othercities africa late phrases verbs retake contract days change alone homophone activity chance machine english french child'.split(
    ' ',
  ),
);

/** Words that ask, join and tell who is asking. */
export const small = new Set(
  `a an the is are am was were be been being do does did done doing i you he she it we they my your his her our their me him us them this that
these those there here to in of for from on at with by as and or if but not no yes can could will would should may might have has had
having get gets got getting go goes going gone take takes taking want wants wanted need needs like know knows tell explain explained say said
says see seen find finding found use used uses using make makes making give gives given what which who whom whose where how much more most some
any all every very really quite good great nice well other another else one ones thing things something anything somebody someone anyone anybody
everybody everyone people person about into out up down off over than then so too also just only still now already yet please thanks thank hello hi hey dear
china chinese mandarin way ways ever let lets s t m re ve ll d right actually exactly basically maybe possible normally usually
always never often generally kind kinds sort able back before after during while because since until when long time times first last next new bit lot
lots few little day days week weeks month months year years old hope thinking think plan planning planned soon today tomorrow currently wondering wonder curious
question questions advice tips idea ideas help helps helping answer sure myself yourself guys sir madam im dont cant whats hows ive id isnt doesnt
same different big small put set work works working look looking show away keep call called name mean means allowed ask asking asked try trying
trip travel foreigner foreigners foreign tourist tourists man woman girl boy guy mum mom dad mother father husband wife brother sister
le la les l un une des du de au aux et ou mais ni ne n pas plus est sont suis es etre etait sera serait ete a as ai ont avez avons avoir aura aurais c ce
cet cette ces ca cela ceci je j tu il elle on nous vous ils elles m te se mon ma mes ton ta tes son sa ses notre nos votre vos leur
leurs lui moi toi soi y en dans sur sous chez par pour avec sans que qu quoi qui quel quelle quels quelles quand comment combien pourquoi
faire fait faites fais font faut faudrait falloir peut peux puis pouvez peuvent pouvoir pourrais pourriez dois doit devrais devez veux veut voudrais aimerais aime aimer souhaite souhaiterais
vouloir va vais vas aller allez vont dire dites dit disent savoir sais sait savez connaitre connais tres bien bon bonne bons bonnes mieux si tout tous
toute toutes autre autres chose choses quelque quelques quelqu aussi encore deja alors donc chine chinois chinoise chinoises bonjour
bonsoir salut coucou merci svp stp plait existe exister voir vois trouver trouve trouves trouvez utiliser utilise aide aider aidez expliquer explique expliques expliquez moi partir pars
obtenir avoir prendre prend prends mettre met mets donner donne donnez demander savoir vraiment peu beaucoup trop assez moins toujours jamais souvent parfois
ici la bas depuis pendant avant apres lors entre vers jusque jusqu comme quand meme ans an annee annees mois jour jours semaine semaines fois temps
premier premiere prochain prochaine dernier derniere nouveau nouvelle petit petite grand grande gens personne personnes monde etranger etrangers etrangere etrangeres touriste
madame monsieur question questions possible normal quelle envie compte comptes pense penser projet projets cherche chercher habite habiter arrive arriver passer passe parait
homme femme fille garcon mere pere maman papa frere soeur copain copine ok oui non euh ah oh hein eh d s t o
marche marcher fonctionne fonctionner sert servir appelle s appeler conseil conseils idee part parts quelconque juste simplement actuellement bientot ensuite
two three four five six seven eight nine ten half deux trois quatre cinq six sept huit neuf dix demi
january february march april june july august september october november december janvier fevrier mars avril juin juillet aout septembre octobre novembre decembre
monday tuesday wednesday thursday friday saturday sunday lundi mardi mercredi jeudi vendredi samedi dimanche morning evening afternoon night noon matin soir nuit midi lendemain yesterday hier demain aujourd hui
why when where pourquoi lequel laquelle lesquels better worse enough between without within whether though although instead else both each per around near far
don doesn didn isn aren wasn won wouldn couldn shouldn haven hasn wont isnt arent havent im youre theyre
stay staying rester reste restent leave left come comes coming came venir viens vient viennent bring send sent tap click clique cliquer touche toucher open close press button bouton page pages finish finished finir fini end ends
real really entirely properly manage managed simply exact exactement environ pres cote surtout plutot presque completely fully totally totalement completement
avance remercie remerciements cordialement excellent super parfait chers cher dear please kindly regards appreciate
choisir choose chosen decide decided decider preparer prepare prepared continue continuer happen happens happened devenir become became
situation case cas example exemple instance reste dernierement recently recemment nous auriez avez auraient aurait serais seriez donnerait ferait irait
great huge gros grosse grosses long longue short court courte high low haut bas main principal important importante interesting interessant
group groupe couple someone tel telle telles autres certains certaines plusieurs several various
twice once encore trois seulement meme memes propre own vrai vraie
culture astuce understand comprendre traditionnel traditionnelle signifie signifier wrong made making above below play drink boire rue street study studying available disponible ordre trace tracer oral gardez garder hand everywhere card cards card easiest hardest biggest plus moyen moyenne arret barely basically dossier reponse lettre mail mails amener emmener oublie enough mins hours heures sortir check teach served live add envoyer miss number numero buy zero asks asked told meant feel feels feeling sens sent sentir believe worry worried inquiet inquiete peur afraid scared nervous
months first second third 2e 3e qu jusqu lorsqu puisqu parce because since afin
tot tard early late soon moment moments instant maintenant`.split(/\s+/),
);

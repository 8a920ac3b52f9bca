/**
 * Words that ask for the same, in French, English and Chinese: a question in one language is also compared with those in the
 * others, and one about a fever with those about being ill. One group a line, without accents; all forms of a word count.
 */
export const synonyms = `
price cost expensive cheap pricey afford budget fee charge prix cout couter cher tarif frais montant payant 多少钱 费用 价格 贵 便宜
free gratis gratuit 免费 收费
deadline date late limite delai tard retard 截止
duration long time duree temps longtemps 多久 多长时间
difference different versus compare distinguer distinction 区别 不同 不一样
best better recommend advise suggest meilleur mieux conseiller recommander 最好 推荐
required mandatory compulsory must necessary obligatoire exiger necessaire obliger falloir 需要 必须 要求
apply application applicant enrol register postuler candidature inscrire inscription dossier 申请 报名
document paper paperwork certificate form papier attestation certificat formulaire piece 材料 文件 证明
begin start beginner beginning commencer debuter debut debutant demarrer 开始 入门 初学者
hard difficult tricky complicated tough difficile dur complique 难
easy simple easily facile facilement 容易 简单
learn study master apprendre etudier apprentissage progresser ameliorer 学习 学
practise practice train exercise drill pratiquer entrainer exercice entrainement 练习 练
speak talk conversation chat oral speaking parler discuter converser 口语 说话
listen hear listening ear ecouter entendre ecoute oreille 听力 听
read reading lire lecture lecteur 阅读 看书
write writing handwriting ecrire ecriture rediger 写字 写
character hanzi ideogram sign symbol caractere ideogramme sinogramme signe 汉字 字
stroke line trait 笔顺 笔画
tone pitch intonation ton 声调
pronounce pronunciation accent sound prononcer prononciation son 发音 读音
keyboard type typing clavier taper saisir 键盘 打字
word vocabulary vocab mot vocabulaire 单词 生词 词
remember memorise memory forget retain retenir memoriser memoire oublier souvenir 记住 忘 背
grammar syntax rule grammaire syntaxe regle 语法
two deux pair 二 两
number figure digit count nombre chiffre compter 数字 数
month week day mois semaine jour 星期 月
clock hour quarter heure quart 几点 点钟
song sing singer music karaoke chanson chanter chanteur musique comptine 歌 唱歌 音乐
movie film series cartoon cinema serie dessin_anime 电影 电视剧
book novel read_club livre roman bouquin 书 小说
game play jeu jouer 游戏 玩
child kid son daughter boy girl toddler enfant fils fille garcon gamin petit 孩子 儿子 女儿 儿童
baby newborn infant bebe nourrisson 宝宝 婴儿
pupil class classroom school_class teacher_school eleve classe institutrice instituteur maitresse 学生 课堂 班
old elderly senior retired pensioner age grandmother grandfather granny nan vieux age retraite pensionne mamie papi grand-mere grand-pere 老人 退休 年纪 年龄
wife husband spouse partner family femme mari epouse epoux conjoint famille 妻子 丈夫 家人 家属
mother father parent mum dad mere pere maman papa 妈妈 爸爸 父母
teacher tutor professor prof professeur enseignant enseignante 老师 教授
exam test hsk examen epreuve controle 考试 测试
pass fail score point mark reussir rater echouer note resultat moyenne grade 及格 分数 成绩
level niveau beginner_level 水平 等级 级
university college campus uni faculty universite fac ecole_superieure 大学 学院
degree diploma bachelor master graduate diplome licence bac 学位 毕业 本科 硕士
phd doctorate supervisor thesis these doctorat directeur encadrer 博士 导师
scholarship grant funding bourse boursier financement csc 奖学金
tuition school_fee scolarite 学费
dorm dormitory hall residence room internat chambre logement 宿舍 房间
medicine doctor_studies mbbs medecine 医学
recognise recognition equivalent valid reconnaitre reconnu equivalence valable 承认 认可
recommendation referee reference recommander_lettre 推荐信
motivation statement plan projet_etude 动机信 学习计划
translate translation translator traduire traduction traducteur 翻译
interpreter interprete 口译
agency agent middleman broker agence intermediaire 中介 代理
scam fraud trick cheat fake suspicious arnaque escroc escroquerie tromper faux 骗子 骗 骗局
visa permit permis titre_sejour 签证 居留 许可
passport passeport 护照
extend renew expire overstay prolonger renouveler expirer 延期 到期
police register_police commissariat 警察 派出所
embassy consulate ambassade consulat 大使馆 领事馆
live move relocate settle vivre habiter installer demenager muter 生活 住
rent flat apartment landlord lease studio louer appartement loyer proprietaire bail 租房 房租 房东
deposit caution acompte 押金 定金
repair broken leak fix reparer casser fuite panne reparation 修 坏
hotel hostel inn auberge 酒店 宾馆
work job employment employer hire career travail emploi boulot employeur embaucher recruter poste 工作 公司招人
salary wage earn pay_month salaire gagner paie 工资 收入
intern internship stage stagiaire 实习
contract sign contrat signer 合同 签
money cash currency yuan argent espece monnaie liquide 钱 现金 人民币
pay payment card alipay wechat wallet payer paiement carte regler 付钱 付款 支付 支付宝 微信
transfer wire remit virement virer envoyer_argent 汇款 转账
bank account_bank banque bancaire 银行
tip tipping pourboire 小费
bargain haggle negotiate discount marchander negocier rabais reduction 讲价 砍价 谈价格
internet wifi google whatsapp facebook vpn online reseau connexion 网络 上网
sim esim roaming signal itinerance forfait 电话卡
phone mobile smartphone telephone portable 手机 电话
train railway station gare tgv 火车 高铁
ticket book_ticket billet 票 车票
taxi cab didi uber 出租车 打车
metro subway underground bus 地铁 公交车
plane flight airport fly airline avion vol aeroport compagnie_aerienne 飞机 机场
layover stopover transit escale correspondance 转机 过境
luggage suitcase pack bag bagage valise sac emporter 行李
drive driving licence car conduire voiture rouler 开车 驾照
bike bicycle cycle velo 自行车
weather temperature climate forecast meteo temps_fait climat 天气 气候
cold winter snow coat froid hiver neige manteau 冷 冬天 大衣
hot summer warm chaud ete chaleur 热 夏天
season spring autumn saison printemps automne 季节
clothes wear dress size shoe vetement habit habiller porter chaussure robe pointure 衣服 穿 鞋
travel trip holiday visit tour tourist itinerary voyage voyager visiter vacances sejour touriste itineraire 旅行 旅游
food eat meal dish cuisine manger repas plat nourriture bouffe 吃 菜 饭
cook recipe cuisiner recette 做饭
restaurant waiter menu order serveur commander 饭馆 点菜
vegetarian vegan meat vegetarien viande 素食 吃素
halal muslim mosque pork musulman mosquee porc 清真 穆斯林
allergy allergic peanut nut allergie allergique cacahuete arachide 过敏 花生
spicy chilli hot_food epice piment piquant 辣
alcohol drink beer wine toast baijiu alcool boire biere vin trinquer 酒 喝酒 干杯
chopstick fork table_manner baguette fourchette couvert 筷子 叉子
tea the_drink oolong infusion 茶
water tap robinet eau 水 自来水
toilet bathroom loo restroom wc toilette 厕所 洗手间
ill sick fever unwell pain hurt cough headache malade fievre mal douleur tousser toux souffrant 生病 病 发烧 疼 咳嗽
doctor hospital clinic gp nurse medecin hopital clinique docteur infirmier infirmiere 医生 医院 看病
tooth dentist toothache dent dentiste 牙
pharmacy chemist medication pill tablet drug prescription pharmacie medicament comprime ordonnance traitement 药 药店 药房
diabetic insulin diabetes diabetique insuline diabete 糖尿病 胰岛素
pregnant pregnancy birth maternity enceinte grossesse accoucher accouchement naissance maternite 怀孕 生孩子 产检
vaccine vaccination jab shot vaccin vacciner 疫苗 打针
emergency ambulance urgent urgence secours 急救 急诊 紧急
insurance insured cover_insurance assurance assurer mutuelle 保险
glasses contact_lens optician lunettes lentille opticien 眼镜
wheelchair disabled handicap disability deaf blind fauteuil_roulant handicape sourd aveugle malvoyant 轮椅 残疾
lose lost stolen theft perdre perdu voler vole 丢 偷
pollution smog air asthma lung asthme poumon 污染 空气
safe dangerous danger safety risk sur_securite danger dangereux securite risque 安全 危险
plug adapter socket voltage prise adaptateur 插头 插座
lonely alone friend isolated seul solitude ami amie copain copine 朋友 孤单 一个人
pet cat dog animal chat chien 猫 狗 宠物
school kindergarten primary nursery ecole maternelle creche lycee college_ecole 学校 幼儿园 上学
nanny babysitter childcare nounou garde 阿姨
shop market store supermarket boutique magasin marche 商店 市场 超市
parcel package post colis paquet poste 包裹 快递
customs duty tariff tax douane droit_douane taxe 海关 关税
supplier factory manufacturer maker seller vendor fournisseur usine fabricant vendeur grossiste 供应商 工厂 厂家 卖家
import buy purchase source wholesale importer acheter achat gros 进口 买 进货
export sell sale customer exporter vendre vente client 出口 卖
sample echantillon 样品
moq minimum quantity quantite 起订量
quality inspect inspection defective qualite inspecter defaut defectueux 质量 验货
container shipping freight ship sea port delivery conteneur bateau fret mer livraison expedition 集装箱 海运 运输
fair exhibition trade_show canton_fair foire salon exposition 广交会 展会
company business firm enterprise societe entreprise commerce affaires 公司 生意
farm agriculture farmer crop agricultural ferme agricole agriculteur agronomie culture_champ elevage paysan 农业 农民
machine machinery equipment tractor engin materiel tracteur 机器 设备
irrigation drip watering arrosage irriguer 灌溉 滴灌
solar panel battery solaire panneau batterie 太阳能
wig hair braid hairdresser perruque cheveu tresse coiffeur coiffeuse coiffure 假发 理发
fabric cloth textile tissu pagne tailleur 布 纺织
greet hello greeting saluer bonjour salutation 打招呼 问好
polite rude manners offend impolite poli impoli politesse vexer 礼貌
refuse decline no_thanks refuser decliner 拒绝
gift present bring_gift cadeau offrir 礼物 送
name surname nom prenom 名字 姓
wedding marry bride mariage marier marie epouser 婚礼 结婚
envelope hongbao enveloppe 红包
festival celebrate holiday_public fete feter celebrer ferie 节日 过节
zodiac horoscope zodiaque astrologique 生肖 属相 属
birthday anniversaire 生日
die dead death funeral condolence mourir mort deces deceder deuil condoleances enterrement 去世 死
religion church mass temple pray buddhist eglise messe prier bouddhiste 宗教 教堂 寺庙
story legend tale history legende histoire conte 故事 历史
paint painting calligraphy art peindre peinture calligraphie 画 书法
kungfu kung tai martial shaolin taichi 功夫 太极 武术
app application_phone site website korvanest appli plateforme logiciel 应用 软件 网站
account profile compte_app profil 账户 账号
password login sign_in mot_de_passe identifiant connecter 密码 登录
delete erase remove supprimer effacer enlever 删除 注销
lesson lecon cours unit 课 课程
mistake error wrong erreur faute tromper_exercice rate 错题 错误 错
cancel postpone reschedule annuler reporter deplacer_cours 取消 改时间
book reserve appointment booking reserver rendez-vous reservation 预约 约
language langue 语言
progress progression avancement 进度
email mail e-mail courriel 邮箱 邮件
microphone micro mic 麦克风
bug crash stuck freeze bloquer planter 出错
certificate_app attestation_niveau 证书
contact support human reach joindre humain contacter 联系 客服
page find_page menu_page rubrique 页面
slow slower fast quickly lent lentement ralentir vite rapide 慢 快
`;

/** Where one studies what. */
import type { Topics } from '.';

/**
 * Holds ready-made answers about choosing a field or place of study, as plain data with no logic.
 * Each entry pairs a page key, 'scholarships' for sportStudies and 'universities' for the others,
 * with the same advice in French, English and Chinese. The texts are parallel rather than literal
 * translations, so a changed figure must be edited in all three: the nursing cost is "40 000 à 60
 * 000", "40,000 to 60,000" and "四万到六万". Scholarship age limits and application months also recur
 * across healthMasters, nursingStudies and educationStudies, with under 25 for a bachelor's and
 * under 35 for a master's. Longer answers separate paragraphs with \n. The type-only import is
 * erased at compile time, so it adds no runtime dependency on the index module.
 */
export const subjects: Topics = {
  farmStudies: {
    page: 'universities',
    fr: 'Les plus connues pour l’agronomie et les études vétérinaires : l’Université agricole de Chine (Pékin), celles de Nankin et de Huazhong (Wuhan), et Northwest A&F à Yangling, près de Xi’an. Riz, élevage, eau, sols : des masters et des doctorats existent en anglais. Pour un doctorat, écrivez d’abord à un professeur. Les bourses du gouvernement chinois couvrent ces matières.',
    en: 'The best known for agriculture and veterinary science: China Agricultural University (Beijing), those of Nanjing and Huazhong (Wuhan), and Northwest A&F in Yangling, near Xi’an. Rice, livestock, water, soils: there are master’s degrees and doctorates in English. For a doctorate, write to a professor first. Chinese government scholarships cover these subjects.',
    zh: '农业和兽医最有名的是中国农业大学（北京）、南京农业大学、华中农业大学（武汉）和西安附近的西北农林科技大学。水稻、畜牧、水利、土壤都有英语授课的硕士和博士。读博士先联系导师。可以申请政府奖学金。',
  },
  buildStudies: {
    page: 'universities',
    fr: 'Pour le génie civil : Tongji (Shanghai), Tsinghua (Pékin), l’université du Sud-Est (Nankin), l’Institut de technologie de Harbin, et les universités de Chongqing et du Hunan (Changsha). Tsinghua est la plus difficile d’accès ; Chongqing, Changsha et Harbin coûtent bien moins cher à vivre.\nPour l’architecture : Tongji, qui a des masters en anglais, Tsinghua et Tianjin.\nLes masters en anglais sont assez nombreux ; les licences sont le plus souvent en chinois, après une année de langue. campuschina.org a la liste.',
    en: 'For civil engineering: Tongji (Shanghai), Tsinghua (Beijing), Southeast University (Nanjing), Harbin Institute of Technology, and the universities of Chongqing and Hunan (Changsha). Tsinghua is the hardest to get into; Chongqing, Changsha and Harbin are far cheaper to live in.\nFor architecture: Tongji, which has master’s courses in English, Tsinghua and Tianjin.\nThere are quite a few master’s degrees in English; bachelor’s are mostly in Chinese, after a year of language. campuschina.org has the list.',
    zh: '土木工程：同济大学（上海）、清华大学（北京）、东南大学（南京）、哈尔滨工业大学、重庆大学、湖南大学（长沙）。清华最难进，重庆、长沙、哈尔滨的生活便宜得多。\n建筑：同济大学有英文硕士，还有清华大学和天津大学。\n英文授课的硕士不少，本科多半用中文，先学一年语言。名单在 campuschina.org。',
  },
  computerStudies: {
    page: 'universities',
    fr: 'Pour l’informatique et l’intelligence artificielle : Tsinghua et Pékin, Zhejiang (Hangzhou), Shanghai Jiao Tong, Nankin, et à Hefei l’Université des sciences et technologies (USTC), excellente et dans une ville peu chère. Shenzhen est chère, mais les entreprises sont à la porte. Entre Tsinghua et Zhejiang : Tsinghua a le plus grand nom, Zhejiang est presque aussi forte, un peu plus accessible, et voisine d’Alibaba. Moins disputées : Wuhan, Xi’an, Chengdu, Harbin.',
    en: 'For computing and artificial intelligence: Tsinghua and Peking, Zhejiang (Hangzhou), Shanghai Jiao Tong, Nanjing, and in Hefei the University of Science and Technology (USTC), excellent and in a cheap city. Shenzhen is expensive, but has the companies next door. Between Tsinghua and Zhejiang: Tsinghua has the bigger name; Zhejiang is nearly as strong, a little easier to enter, and next door to Alibaba. Easier to get into: Wuhan, Xi’an, Chengdu, Harbin.',
    zh: '计算机和人工智能：清华、北大、浙江大学、上海交大、南京大学，还有合肥的中国科学技术大学，学校非常好，生活便宜。深圳生活贵，但是公司就在旁边。竞争小一点的：武汉、西安、成都、哈尔滨。',
  },
  designStudies: {
    page: 'universities',
    fr: 'Pour la mode et le textile : Donghua à Shanghai et l’Institut de la mode de Pékin ; pour le design et les beaux-arts, l’Académie des arts de Chine (Hangzhou), Tongji et Tsinghua ; pour le cinéma et l’animation, l’Académie du film de Pékin. On demande un portfolio. Pour un échange, commencez par le service international de votre école, qui connaît ses partenaires.',
    en: 'For fashion and textiles: Donghua in Shanghai and the Beijing Institute of Fashion Technology; for design and fine art, the China Academy of Art (Hangzhou), Tongji and Tsinghua; for film and animation, the Beijing Film Academy. They ask for a portfolio. For an exchange, begin with the international office of your own school, which knows its partners.',
    zh: '服装和纺织：上海的东华大学、北京服装学院；设计和美术：中国美术学院（杭州）、同济、清华；电影和动画：北京电影学院。要作品集。想交换，先问自己学校的国际处。',
  },
  musicStudies: {
    page: 'universities',
    fr: 'Postulez sur le site du conservatoire, en général en hiver : une vidéo d’abord, puis une audition, avec des morceaux imposés. Les plus connus sont ceux de Shanghai et de Pékin (le Conservatoire central) ; pour la danse, l’Académie de danse de Pékin. Les cours sont en chinois : comptez souvent une année de langue avant. Écrivez tôt au service des étudiants étrangers pour connaître le programme de l’audition.',
    en: 'Apply on the conservatory’s own site, usually in winter: first a video, then an audition with set pieces. The best known are those of Shanghai and Beijing (the Central Conservatory); for dance, the Beijing Dance Academy. Classes are in Chinese, so allow for a year of language first. Write early to the office for international students for the audition programme.',
    zh: '在音乐学院的网站报名，一般在冬天：先交录像，再考试，有规定曲目。最有名的是上海音乐学院和北京的中央音乐学院，舞蹈是北京舞蹈学院。上课用中文，常常要先学一年语言。早点儿问留学生办公室考什么。',
  },
  businessStudies: {
    page: 'universities',
    fr: 'Pour le commerce et la gestion : l’Université d’économie et de commerce international (UIBE, Pékin), Fudan, Shanghai Jiao Tong, Xiamen et Zhejiang. C’est une des matières où l’on trouve le plus de cursus en anglais, aussi en licence, et des MBA. Pour la logistique et les ports : les universités maritimes de Shanghai et de Dalian.',
    en: 'For business and trade: the University of International Business and Economics (UIBE, Beijing), Fudan, Shanghai Jiao Tong, Xiamen and Zhejiang. It’s one of the subjects with the most courses in English, for bachelor’s degrees, too, and MBAs. For logistics and ports: the maritime universities of Shanghai and Dalian.',
    zh: '商科和贸易：对外经济贸易大学（北京）、复旦、上海交大、厦门大学、浙江大学。英语授课的专业很多，本科和MBA都有。物流和港口：上海海事大学、大连海事大学。',
  },
  pharmacyStudies: {
    page: 'universities',
    fr: 'C’est possible, en anglais aussi : l’Université pharmaceutique de Chine (Nankin) est la plus connue. Mais pour exercer chez vous, il faut l’accord de l’ordre des pharmaciens, et souvent un examen au retour. Demandez-lui par écrit, avec le nom de l’université, avant de payer. Il en va de même pour les soins infirmiers et la dentisterie.',
    en: 'You can, in English too: China Pharmaceutical University (Nanjing) is the best known. But to practise at home you need the pharmacy council’s agreement, and often an exam when you return. Ask it in writing, naming the university, before you pay. The same goes for nursing and dentistry.',
    zh: '可以，也有英语授课的专业，最有名的是中国药科大学（南京）。回国当药师要先问本国的药师管理机构，常常还要考试。付钱以前先写信问清楚。护理和口腔也一样。',
  },
  vocational: {
    page: 'universities',
    fr: 'Oui : les instituts professionnels (职业技术学院) forment en trois ans aux métiers du froid, de l’électricité, de la mécanique ou du rail, le plus souvent en chinois, après une année de langue ; certains accueillent des étrangers avec bourse. Plus près de vous, des « ateliers Luban », ouverts par la Chine dans plus de dix pays d’Afrique, enseignent ces métiers. Sans le bac, c’est souvent la voie la plus simple : ces ateliers, ou une formation courte.',
    en: 'Yes: vocational colleges (职业技术学院) have three-year courses in refrigeration, electrics, mechanics or railways, mostly in Chinese after a year of language; some take foreigners with a scholarship. Nearer home, the “Luban workshops” that China has opened in more than ten African countries teach these trades. Without a school-leaving certificate, that’s often the simplest way: such a workshop, or a short course.',
    zh: '有：职业技术学院三年制，学制冷、电气、机械、铁路，多半用中文，先学一年语言，有的有奖学金。中国还在十多个非洲国家开了鲁班工坊，也教这些技术。',
  },
  sportStudies: {
    page: 'scholarships',
    fr: 'Il n’y a guère de bourses pour sportifs comme aux États-Unis. Demandez une bourse ordinaire, du gouvernement, d’une province ou de l’université, et mettez vos résultats et une lettre de l’entraîneur dans le dossier : cela compte. Les universités du sport de Pékin et de Shanghai ont des cursus d’entraîneur et d’arts martiaux.',
    en: 'There are hardly any athletic scholarships like those in America. Apply for an ordinary one, from the government, a province or the university, and add your results and a letter from your coach: that counts. The sport universities of Beijing and Shanghai train coaches and teach martial arts.',
    zh: '很少有专门给运动员的奖学金。可以申请一般的政府、省市或者大学奖学金，把比赛成绩和教练的推荐信放进去，会有帮助。北京体育大学和上海体育大学有教练和武术专业。',
  },
  lawStudies: {
    page: 'universities',
    fr: 'Pour le droit : Renmin et l’Université de sciences politiques et de droit, à Pékin ; des masters de droit chinois existent en anglais, utiles pour les affaires, mais ils ne remplacent pas le diplôme de votre pays pour plaider. Journalisme : l’Université de communication de Chine, à Pékin. Relations internationales : Pékin, Tsinghua, Fudan. Enseignement et psychologie : les universités « normales » (师范), d’abord celle de Pékin.',
    en: 'For law: Renmin and the University of Political Science and Law, in Beijing; there are master’s degrees in Chinese law in English, useful in business, but they don’t replace your own country’s degree if you want to practise. Journalism: the Communication University of China, in Beijing. International relations: Peking, Tsinghua, Fudan. Teaching and psychology: the “normal” universities (师范), above all Beijing’s.',
    zh: '法律：中国人民大学、中国政法大学（北京），有英语授课的中国法硕士，做生意有用，但是不能代替本国的法律学位。新闻：中国传媒大学。国际关系：北大、清华、复旦。教育和心理学：师范大学，最有名的是北京师范大学。',
  },
  energyStudies: {
    page: 'universities',
    fr: 'Énergie solaire et électrique : Xi’an Jiaotong, Huazhong (HUST, à Wuhan), l’Université d’électricité de Chine du Nord (Pékin). Mécanique et automobile : Xi’an Jiaotong, Harbin, Tongji. Pétrole, mines, géologie : les universités du pétrole (Pékin, Qingdao), des mines (Xuzhou) et des géosciences (Wuhan). Environnement : Tsinghua, Tongji. Physique et chimie : Pékin, Nankin, USTC (Hefei). Les masters en anglais sont sur campuschina.org.',
    en: 'Solar and electrical energy: Xi’an Jiaotong, Huazhong (HUST, in Wuhan), North China Electric Power University (Beijing). Mechanical and automotive engineering: Xi’an Jiaotong, Harbin, Tongji. Oil, mining, geology: the universities of petroleum (Beijing, Qingdao), mining (Xuzhou) and geosciences (Wuhan). Environment: Tsinghua, Tongji. Physics and chemistry: Peking, Nanjing, USTC (Hefei). For master’s courses in English, see campuschina.org.',
    zh: '太阳能和电气：西安交大、华中科技大学（武汉）、华北电力大学（北京）。机械和汽车：西安交大、哈尔滨工业大学、同济。石油、矿业和地质：中国石油大学（北京、青岛）、中国矿业大学（徐州）、中国地质大学（武汉）。环境：清华、同济。物理和化学：北大、南京大学、中国科学技术大学（合肥）。英语授课的硕士看 campuschina.org。',
  },
  seaUniversities: {
    page: 'universities',
    fr: 'Xiamen, au bord de l’eau, souvent dite la plus belle de Chine ; l’Université de l’océan à Qingdao, la première pour la biologie marine et la pêche ; les deux grandes universités de Dalian ; Hainan à Haikou, où il fait chaud toute l’année. À Xiamen et Haikou, l’hiver est doux ; Qingdao et Dalian sont froides de décembre à mars.',
    en: 'Xiamen, by the water, often called the loveliest in China; Ocean University in Qingdao, the first choice for marine biology and fisheries; the two large ones in Dalian; Hainan in Haikou, warm all year. Winters are mild in Xiamen and Haikou; Qingdao and Dalian are cold from December to March.',
    zh: '厦门大学在海边，很多人说最美；青岛有中国海洋大学，海洋生物和水产最有名；大连有两所大的大学；海口有海南大学。厦门和海口冬天不冷，青岛和大连十二月到三月很冷。',
  },
  branchCampus: {
    page: 'universities',
    fr: 'Ce sont des universités communes à un établissement chinois et un étranger : Nottingham à Ningbo, Liverpool à Suzhou, New York à Shanghai, Duke à Kunshan. Tout est en anglais, dès la licence, et le diplôme est souvent celui de l’université étrangère. Elles coûtent bien plus : souvent 100 000 yuans par an et davantage. Elles ont leurs propres bourses.',
    en: 'They’re run by a Chinese and a foreign university together: Nottingham in Ningbo, Liverpool in Suzhou, New York in Shanghai, Duke in Kunshan. Everything is in English from the bachelor’s on, and the degree is often the foreign university’s. They cost far more: often 100,000 yuan a year and up. They have scholarships of their own.',
    zh: '这是中外合办的大学：宁波诺丁汉、苏州的西交利物浦、上海纽约大学、昆山杜克。本科就全英文，多半拿外国大学的学位。学费贵得多，常常一年十万元以上，有自己的奖学金。',
  },
  hongKongStudy: {
    page: 'universities',
    fr: 'C’est un autre système, comme à Macao : cours en anglais, universités très bien classées, et autre visa, demandé par l’université. Les études y coûtent bien plus cher qu’en Chine continentale, le logement aussi ; il y a des bourses, surtout en doctorat. Pour apprendre le mandarin, préférez le continent : à Hong Kong, on parle cantonais.',
    en: 'It’s a system of its own, as in Macau: courses in English, highly ranked universities, and a different visa, which the university applies for. Fees and rents are far higher than in mainland China; there are scholarships, above all for doctorates. To learn Mandarin, choose the mainland instead: Hong Kong speaks Cantonese.',
    zh: '跟澳门一样，那是另外一个系统：英语授课，排名高，签证由大学申请。学费和房租比内地贵得多，博士奖学金比较多。想学普通话去内地更好，香港人说粤语。',
  },
  studyCity: {
    page: 'universities',
    fr: 'Pékin et Shanghai ont les universités les plus connues, et les prix qui vont avec. Wuhan, Xi’an, Nankin, Chengdu et Chongqing sont de grandes villes étudiantes, moins chères, avec de très bonnes universités. Chongqing et Chengdu ont une cuisine épicée et un accent marqué ; Harbin, un mandarin très net et un froid mordant. Regardez d’abord la matière, puis la ville.',
    en: 'Beijing and Shanghai have the best known universities, and prices to match. Wuhan, Xi’an, Nanjing, Chengdu and Chongqing are large student cities, cheaper, with very good universities. Chongqing and Chengdu have spicy food and a strong accent; Harbin has very clear Mandarin and bitter cold. Look at the subject first, then at the city.',
    zh: '北京、上海名校多，生活也贵。武汉、西安、南京、成都、重庆学生多，便宜一些，大学也很好。成都和重庆菜辣、有口音；哈尔滨普通话标准，冬天非常冷。先看专业，再看城市。',
  },
  pilotStudies: {
    page: 'universities',
    fr: 'Pour devenir pilote de ligne, c’est rarement possible : les écoles de pilotage forment surtout pour les compagnies chinoises. Ouverts aux étrangers, en anglais : l’ingénierie aéronautique à Beihang (Pékin), à Nankin et à l’Université de l’aviation civile (Tianjin). Pour piloter, formez-vous là où votre licence sera valable.',
    en: 'To become an airline pilot, seldom: flying schools mostly train for Chinese airlines. Open to foreigners, in English: aeronautical engineering at Beihang (Beijing), in Nanjing, and at the Civil Aviation University (Tianjin). To fly, train where your licence will be valid.',
    zh: '当民航飞行员很难，飞行学校多半为中国的航空公司培养。外国人可以用英语学航空工程：北航（北京）、南京航空航天大学、中国民航大学（天津）。想开飞机，最好在执照有效的国家学。',
  },
  translationStudies: {
    page: 'universities',
    fr: 'Pour les langues et l’interprétation : l’Université des langues étrangères de Pékin (北外), celle de Shanghai (上外), et l’Université de langue et culture de Pékin. Un master de traduction demande en général le HSK 5 ou 6 et une très bonne langue maternelle. Pour enseigner le chinois chez vous, cherchez le master « international Chinese education », souvent avec bourse.',
    en: 'For languages and interpreting: Beijing Foreign Studies University (北外), Shanghai International Studies University (上外), and Beijing Language and Culture University. A master’s in translation usually takes HSK 5 or 6 and a very good mother tongue. To teach Chinese at home, look for the master’s in “international Chinese education”, often with a scholarship.',
    zh: '语言和口译：北京外国语大学、上海外国语大学、北京语言大学。翻译硕士一般要HSK 5级或者6级，母语也要好。想回国教中文，可以读国际中文教育硕士，常常有奖学金。',
  },
  healthMasters: {
    page: 'universities',
    fr: 'Oui : le master de santé publique existe en anglais, par exemple à l’université de Pékin ou à celle du Zhejiang, en deux à trois ans. campuschina.org dit lesquels ouvrent cette année.\nIl faut un diplôme de niveau licence : demandez si votre diplôme d’infirmier ou de sage-femme compte. Votre expérience à l’hôpital est un atout ; racontez-la dans le projet d’études.\nPour le payer : la bourse du gouvernement chinois (moins de 35 ans, dossier de janvier à fin mars), ou les masters et stages que la Chine offre aux professionnels de santé ; voyez le bureau économique de l’ambassade de Chine.',
    en: 'Yes: there are master’s degrees in public health in English, for example at Peking University and Zhejiang University, lasting two to three years. campuschina.org says which ones open this year.\nYou need a bachelor’s degree: ask whether your diploma in nursing or midwifery counts. Your years in hospital are an asset, so tell of them in the study plan.\nTo pay for it: the Chinese government scholarship (under 35, from January to the end of March), or the master’s courses and training that China offers to health workers; ask the economic office of the Chinese embassy.',
    zh: '可以：公共卫生硕士有英文课程，比如北京大学和浙江大学，读两到三年。今年哪些大学招生，看 campuschina.org。\n要有本科学位；护理文凭算不算，先问学校。在医院工作过是优点，写在学习计划里。\n学费：可以申请中国政府奖学金（不到35岁，一月到三月底），或者中国给各国医护人员的硕士班和培训，问中国大使馆的经济商务处。',
  },
  nursingStudies: {
    page: 'universities',
    fr: 'C’est possible : une licence de soins infirmiers dure quatre ans, le plus souvent en chinois, après une année de langue ; quelques universités de médecine l’enseignent en anglais. On demande le bac avec de la biologie et de la chimie.\nQui paie ? La bourse du gouvernement chinois peut couvrir une licence (moins de 25 ans, dossier de janvier à fin mars) ; les provinces et les universités en ont d’autres. Sinon, comptez 40 000 à 60 000 yuans par an en tout (2025).\nAvant tout, demandez à l’ordre des infirmiers de votre pays s’il reconnaîtra le diplôme.',
    en: 'It’s possible: a bachelor’s degree in nursing takes four years, mostly in Chinese after a year of language; a few medical universities teach it in English. They ask for the school-leaving certificate with biology and chemistry.\nWho pays? The Chinese government scholarship can cover a bachelor’s degree (under 25, apply from January to the end of March); provinces and universities have others. Otherwise allow 40,000 to 60,000 yuan a year in all (2025).\nFirst of all, ask your own country’s nursing council whether it will recognise the degree.',
    zh: '可以：护理本科四年，多半用中文，先学一年语言；有几所医科大学用英文教。要高中毕业，学过生物和化学。\n学费：可以申请中国政府奖学金（不到25岁，一月到三月底），省里和大学也有奖学金。自费一年一共四万到六万元（2025年）。\n先问本国的护士管理机构承认不承认这个学位。',
  },
  tourismStudies: {
    page: 'universities',
    fr: 'Les plus connues : l’université Sun Yat-sen (Canton et Zhuhai), l’Université des langues étrangères n° 2 de Pékin (BISU), et celle du Zhejiang à Hangzhou ; à Macao, l’université du tourisme enseigne en anglais. Sur le continent, la plupart des licences sont en chinois, après une année de langue ; des masters existent en anglais.\nLe chinois est justement l’atout du métier : visez le HSK 5 et un stage dans un grand hôtel. Les bourses du gouvernement et des provinces couvrent ces études.',
    en: 'The best known: Sun Yat-sen University (Guangzhou and Zhuhai), Beijing International Studies University (BISU), and Zhejiang University in Hangzhou; in Macau, the University of Tourism teaches in English. On the mainland most bachelor’s degrees are in Chinese, after a year of language; there are master’s courses in English.\nChinese is just what the profession needs: aim for HSK 5 and a placement in a large hotel. Government and provincial scholarships cover these studies.',
    zh: '有名的有中山大学（广州、珠海）、北京第二外国语学院、浙江大学；澳门旅游大学用英文上课。内地的本科多半用中文，先学一年语言，硕士有英文的。\n做这一行中文很有用，争取HSK 5级，再去大酒店实习。政府和省里的奖学金都可以申请。',
  },
  educationStudies: {
    page: 'universities',
    fr: 'Oui. Les universités « normales » (师范) en sont spécialistes : celles de Pékin, de Shanghai (East China Normal), de Wuhan (Central China) et du Zhejiang à Jinhua. Plusieurs ont des masters d’éducation en anglais, de deux à trois ans, ouverts à tout titulaire d’une licence ; deux ans de classe sont un atout.\nPour enseigner le chinois, choisissez le master « international Chinese education », souvent avec une bourse.\nBourse du gouvernement chinois : moins de 35 ans, dossier de janvier à fin mars. La Chine invite aussi des enseignants en poste pour des stages courts, par votre ministère.',
    en: 'Yes. “Normal” universities (师范) specialise in it: those of Beijing, Shanghai (East China Normal), Wuhan (Central China) and Zhejiang, in Jinhua. Several have master’s degrees in education in English, lasting two to three years and open to anybody with a bachelor’s; two years in the classroom are an asset.\nTo teach Chinese, choose the master’s in “international Chinese education”, often with a scholarship.\nChinese government scholarship: under 35, from January to the end of March. China also invites working teachers for short courses, through your ministry.',
    zh: '可以，师范大学最好：北京师范大学、华东师范大学（上海）、华中师范大学（武汉）、浙江师范大学（金华）。有的有英文的教育硕士，两到三年，有本科学位就能申请，教过两年书更好。\n想教中文，选「国际中文教育」硕士，常常有奖学金。\n中国政府奖学金：不到35岁，一月到三月底申请。在职老师也可以通过本国教育部参加短期培训。',
  },
  engineering: {
    page: 'universities',
    fr: 'Pour l’ingénierie : Tsinghua (Pékin), Shanghai Jiao Tong, Zhejiang (Hangzhou), Huazhong (Wuhan), Xi’an Jiaotong et l’Institut de technologie de Harbin ; Beihang (Pékin) pour l’aéronautique. Plus accessibles : Chongqing, Dalian ou Changsha. En anglais, il y a surtout des masters et quelques licences ; sinon, une année de langue d’abord. On regarde vos notes de mathématiques et de physique. campuschina.org a la liste des cursus.',
    en: 'For engineering: Tsinghua (Beijing), Shanghai Jiao Tong, Zhejiang (Hangzhou), Huazhong (Wuhan), Xi’an Jiaotong and Harbin Institute of Technology; Beihang (Beijing) for aircraft. Easier to get into: Chongqing, Dalian or Changsha. In English there are mostly master’s degrees and some bachelor’s; otherwise a year of language comes first. They look at your marks in maths and physics. campuschina.org lists the courses.',
    zh: '工科好的有清华、上海交大、浙大、华中科大、西安交大、哈工大；航空看北航。重庆、大连、长沙的大学容易一点。英文授课多半是硕士，本科少；不然先学一年语言。会看数学和物理成绩。专业在 campuschina.org 上查。',
  },
};

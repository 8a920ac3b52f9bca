/*
 * Holds the farming articles, each stored under its exact title, and passes them through written
 * before the full collection spreads them in. An entry gives only paragraphs, a tip, related cards
 * and a light, sometimes an emoji; the tag, source and bg that Article also requires are not typed
 * here, so written has to supply them. The related cards are built while the module loads.
 * toArticle takes icon and tag from headings at that moment, so a title without a heading throws
 * then, not when a reader opens the article.
 */
import { toArticle, toAssessment, toCity } from './cards';
import { written } from './written';

/**
 * A title is key, address and card text at once. Renaming 滴灌技术 means changing the toArticle calls
 * of 土壤墒情监测与智能灌溉 and 节水抗旱玉米品种选育 too. A source note belongs to the paragraph below it, and "the
 * same page" points to an earlier note in the same article, so paragraphs cannot be moved without
 * their notes. Converted figures must follow their source: 18 million hectares are 180,000 square
 * kilometres, written 十八万, and 18 of 55 million is the third of France in the text. Cards for
 * community.html and companies.html are written out because no helper builds them.
 */
export const agriculture = written('agriculture', {
  滴灌技术: {
    light: 'dawn',
    paras: [
      '早上六点，地里没有人，可是每棵菜都在喝水。一条细细的黑管子从它们旁边经过，水一滴一滴地出来，正好落在根上。这就是滴灌。',
      '以前，人们让水在地里流。太阳一晒，很多水还没到根就不见了。现在，水要去哪儿，你说了算。菜、水果、玉米都可以这样喝水，特别是在很少下雨的地方。',
      // 49 studies, compared with furrows: discovery.researcher.life/article/determining-water-use-efficiency-of-wheat-and-cotton-a-metaregression-analysis (undated)
      '滴灌能省多少水？有人比较了四十九个研究。种小麦，水少用了23%，收成反而多了37%。种棉花就不一样了：水少用了37%，收成也少了五分之一。所以先想好，你要种什么。',
      '滴灌也有麻烦的时候。管子上的口非常小，水里有一点儿土，它们就会堵。你需要干净的水、一个水泵和一个过滤器，还要常常去看看，哪棵菜今天没喝到水。',
    ],
    key: ['💡 想试试？', '从一小块菜地开始。旁边再留一块地，还用老办法浇水。一个季节以后，比一比。'],
    rel: [toArticle('水肥一体化技术'), toAssessment('tech-004')],
  },
  水肥一体化技术: {
    light: 'noon',
    paras: [
      '植物会渴，也会饿。以前，农民先给地浇水，再背着肥料走进去，一把一把地放。现在，两件事一次就做完了：肥料先放进水里，再跟着水，从细管子一直走到根。你只要站在水泵旁边，打开开关，然后就可以去吃早饭了。',
      // Trials in China: econpapers.repec.org/article/eeeagiwat/v_3a244_3ay_3a2021_3ai_3ac_3as0378377420320813.htm (2021)
      '中国做过很多试验。平均来看，收成多了12%；同样多的水，能多种出26%的东西。变化最大的是土豆：多了40%。',
      // 84 studies: discovery.researcher.life/article/optimizing-water-fertilizer-integration-with-drip-irrigation-management-to-improve-crop-yield-water-and-nitrogen-use-efficiency-a-meta-analysis-study (2024)
      '肥料也能省。有人看了八十四个研究，发现氮肥可以少用10%到25%。对农民来说，这是钱；对附近的河来说，这是更干净的水。',
      '不过，不是什么肥料都行。它要在水里完全化开，不然管子会堵。也别一次放太多：人吃得太饱不舒服，植物也一样。这个办法最适合下雨不多的地方。',
    ],
    key: ['💡 在家就能试：', '把一勺肥料放进一杯水里，等十分钟。杯子底下还有东西？那就别放进管子里。'],
    rel: [toArticle('土壤墒情监测与智能灌溉'), toAssessment('tech-004')],
  },
  植保无人机: {
    light: 'frost',
    paras: [
      // 1,000 mu a day, one person 10 to 15: en.people.cn/n3/2025/0301/c90000-20283197.html (1 March 2025). 1,000 mu are 67 hectares.
      '一个农民背着药箱在地里走一天，能照顾十到十五亩地。旁边飞来一架无人机。它一天能做大约一千亩，差不多有九十个足球场那么大。',
      '它飞得很低，风从上往下吹，把药送到叶子上。开它的人站在路边，不用走进刚打过药的地里。他先在手机上画好地图，无人机就自己去，到了头再自己转回来。',
      // 251,000: the same page
      '2024年，中国有二十五万架这样的无人机，它们飞过的地比前一年多了四分之一。去农村旅行的时候，你也许会先听到声音，再看到它从房子后面飞起来。',
      '它也有害怕的东西：风太大，不能飞；飞一会儿，就要换电池。还有，不是谁都能开。你要先学习，还要得到飞行的许可。',
    ],
    key: ['💡 飞以前：', '问清楚当地的规定，看看天气，再多准备几块电池。'],
    rel: [toArticle('生物防治技术'), toArticle('联合收割机与农机社会化服务')],
  },
  土壤墒情监测与智能灌溉: {
    light: 'blossom',
    paras: [
      '地渴不渴？从上面是看不出来的。上面干了，下面可能还湿着呢。所以人们把一个小小的传感器放进土里，让它来说。',
      // startup-weekly.com/Soil-water-sensors-detectors-to-the-rescue-of-Mozambique-farmers/ (2022)
      '在莫桑比克，有一种传感器用颜色说话。农民看一眼，就知道今天要不要浇水。以前他们天天浇，后来一个星期只浇两次，抽水花的钱少了一半还多。',
      // Near Harare, 2016 to 2018: hindawi.com/journals/aag/2022/8820764/ (2022)
      '在津巴布韦的首都附近，有人用传感器种小麦。水最多少用了四分之一，收成却没有变。',
      '更方便的是，传感器把数字发到手机上，水自己开，也自己关。半夜两点，地里渴了，水就来了，你还在做梦。',
      '不过，一个传感器只知道它旁边那一点儿地。地很大，或者一边高一边低，一个就不够了。数字来了，也要有人看。所以早上喝咖啡的时候，先看地里的数字，再看新闻。',
    ],
    key: ['💡 没有传感器？', '往下挖一点儿看看。下面的土还很湿，就不用急着浇水。'],
    rel: [toArticle('滴灌技术'), toAssessment('tech-004')],
  },
  地膜覆盖栽培技术: {
    light: 'frost',
    paras: [
      '冷的时候，人盖被子。地也可以。春天，农民在地上盖一层薄薄的塑料膜，再开一些小口，让小苗从里面长出来。',
      // world-agriculture.net/article/the-benefits-and-challenge-of-plastic-film-mulching-in-china (2014); potatoes 32.5 %: staging.scite.ai/reports/effects-of-ridge-and-furrow-VanEr8j (undated)
      '膜下面又暖和又湿，草也长不出来。下一次雨，水能在土里留很久。在又冷又干的地方，这很重要。粮食能多收20%到35%，土豆也能多收三分之一左右。',
      // 18 million hectares: the same page (2014); France in Europe has 55 million.
      '2014年，中国有十八万平方公里的地盖着这样的“被子”，差不多是法国的三分之一。春天坐火车经过，你会看到地里白白的一片，在太阳下面像湖一样。',
      // world-agriculture.net/article/plastic-film-mulch-in-chinese-agriculture-importance-and-problems (undated)
      '可是，秋天以后，“被子”去哪儿了？太薄的膜会碎，留在土里，一年比一年多。棉花地里旧膜太多，收成会少4%到19%。所以，盖“被子”只是一半的工作，另一半是把它拿回来。',
    ],
    key: ['💡 记住：', '买厚一点儿的膜。它贵一些，但是不容易碎，秋天一拉就起来了。'],
    rel: [toArticle('节水抗旱玉米品种选育'), toArticle('秸秆还田与保护性耕作')],
  },
  智能温室大棚: {
    light: 'evening',
    emoji: '🍅',
    paras: [
      // January −3.5 °C: chinatours.com/flipped_images/beijing-weather/ (undated). No heating at 40° north: m.kingpengintl.com/news/greenhouse-development-in-china--1234237.html (2016)
      '北京的一月，外面零下三四度。走进一个大棚，你会马上想脱外套。面前是一排一排的西红柿，红红的。这里没有空调，也没有火。',
      '秘密在墙上。北边是一面厚厚的墙，南边是一大片透明的膜。白天，太阳把墙晒热；晚上，墙再把热慢慢还给西红柿。',
      // lnspring.cn/articles/wgssny.html (2022)
      '2022年，全世界80%以上的大棚在中国。它们只用了全国3%的农地，却种出了四分之一的菜。',
      '现在的大棚越来越聪明：太热了，窗户自己打开；土干了，水自己来。农民在手机上看一眼，就知道每一排西红柿过得好不好。',
      '不过，建一个大棚不便宜。你住在很热的地方？那你更需要的，可能只是一张能挡太阳的网。',
    ],
    key: ['💡 去看看：', '冬天在中国北方，有些大棚欢迎客人自己去摘草莓。'],
    rel: [toArticle('水肥一体化技术'), toCity('北京')],
  },
  秸秆还田与保护性耕作: {
    light: 'dawn',
    paras: [
      '收完玉米，地里还剩下很多干了的秸秆。以前，有人用火把它们烧掉，天都变成了灰色。现在，机器把它们切碎，留在地上。',
      '它们慢慢变成土的食物，还帮土留住水。第二年春天，也不用把整块地翻一遍。机器只开一条小沟，把种子放进去。人少走了路，机器少用了油，土里的小虫子也能安静地过日子。',
      // pmc.ncbi.nlm.nih.gov/articles/PMC7185903 (2020)
      '结果怎么样？留下秸秆的地，收成平均多了5%，玉米多了8%。数字不大，可是秸秆不要钱，它本来就在地里。',
      // 140 papers: ablesci.com/scholar/paper?id=EGWVyDPZE (undated); cold places: bohrium.dp.tech/paper/arxiv/814748638600232961 (2022)
      '这个办法不能着急。在中国东北，有人看了一百四十个研究，发现十年以后效果最好。还有，特别冷的地方要小心：不翻地，收成可能会少一点儿。先用一块地试试，每年秋天拿起一把土看看：颜色是不是更黑了？',
    ],
    key: ['💡 一句话：', '别急着点火，也别急着翻地。土和人一样，也需要休息。'],
    rel: [toArticle('地膜覆盖栽培技术'), toArticle('联合收割机与农机社会化服务')],
  },
  生物防治技术: {
    light: 'noon',
    paras: [
      '有时候，最好的朋友比一粒米还小。',
      '很多非洲家庭天天吃木薯。有一年，地里来了一种白色的小虫子，木薯一片一片地死了。打药？地太大，药也太贵。',
      // 1981, 21 countries by 1988: discovery.researcher.life/article/new-technologies-for-rearing-epidinocarsis-lopezi-hym-encyrtidae-a-biological-control-agent-against-the-cassava-mealybug (undated)
      // 149 dollars: paperexplained.cn/articles/paper/detail/565fa90f9b28866187c9643c7574edd8b08fab7e (undated)
      '1981年，人们在尼日利亚放飞了一种很小的蜂。它不吃木薯，只找那种虫子。七年以后，二十一个国家都有了它。有人算过：每花一块钱，至少能得到一百四十九块。',
      '中国的玉米地里，也有这样的小蜂在工作。它们天一亮就上班，不要工资，也不用放假。',
      '不过，用虫子帮忙，要有耐心。先得试验，看看它会不会伤害别的虫子。还有，今天请来了朋友，明天就别再打药，不然它们也会死。也别天天问：“虫子少了没有？”小蜂需要时间。',
    ],
    key: ['💡 下次看到虫子：', '先别打它。查一查，它是来吃菜的，还是来帮忙的？'],
    rel: [
      toArticle('植保无人机'),
      { href: 'community.html', icon: '👋', tag: '社区交流', t: '中外社区分享' },
    ],
  },
  节水抗旱玉米品种选育: {
    light: 'evening',
    paras: [
      '两块地，一样的太阳，一样很久没下雨。左边的玉米黄了，右边的还绿着。为什么？右边的种子不一样。',
      '怎么得到这样的种子？办法其实很老。每年在很干的地里，找出长得最好的几棵，让它们“结婚”。在它们的孩子里，再选最好的。就这样，一年又一年。做这个工作的人，夏天最希望的不是下雨，是天晴：没有干的日子，就不知道谁最不怕干。',
      // csaguide.cgiar.org/csa/drought-tolerant-maize-for-africa-dtma (2013)
      // 600 kg: annualreport2019.cimmyt.org/come-rain-or-shine/ (2019)
      '从2007年到2013年，人们为十三个非洲国家选出了一百六十种玉米。它们比别的好种子还能多收10%到34%。在津巴布韦很干的地方，一公顷最多能多收六百公斤。对一个家庭来说，这可能是几个月的饭。',
      '不过，没有一种玉米不用喝水。一点儿雨也不下的话，谁也帮不了它。还有，这样的种子，很多每年都要重新买。',
    ],
    key: ['💡 买种子以前，问三个问题：', '它要多少水？多长时间能收？明年还能用自己留的种子吗？'],
    rel: [toArticle('滴灌技术'), toArticle('农业科技出海：种业、农机与节水灌溉合作')],
  },
  联合收割机与农机社会化服务: {
    light: 'dawn',
    paras: [
      // Mid-May to June, crews follow the harvest north: m.orobotics.cn/a/202506/11/WS6849772fa310a04af22c5b06.html (11 June 2025)
      '五月过了一半，南边的小麦先黄了。一队收割机上了路。它们跟着小麦往北走，今天在这个村，明天在那个村，一直走到六月。开车的人住在路上，吃在路上，脸晒得很黑。',
      // reportify.ai/news/1133174942792290304 (2025)
      '2025年夏天，有八十多万台收割机在中国的麦地里工作。大家都很急：小麦熟了，最怕下雨。天气不好的时候，机器晚上也不停，地里的灯像海上的船一样。',
      '这么大的机器，很多农民自己没有，也不用买。打个电话，机器就来了，地有多大，就付多少钱。半天以后，一年的小麦已经在袋子里了。',
      // news.cgtn.com/news/2022-06-23/China-s-large-scale-wheat-summer-harvest-comes-to-end-1b6vDMIX2Ao/index.html (23 June 2022)
      '2022年，中国98%的小麦是机器收的。别的国家也能这样做吗？要看地够不够大，机器坏了，有没有人会修。',
    ],
    key: ['💡 好主意：', '一台收割机很贵。几个村子一起用，每家只出一点儿钱。'],
    rel: [
      toArticle('秸秆还田与保护性耕作'),
      { href: 'companies.html', icon: '🏭', tag: '企业', t: '企业与产品' },
    ],
  },
});

/*
 * Supplies the articles about travelling to and around Chinese cities, keyed by title and
 * completed by written. Each one closes with a tip and two cards, at least one of them leading to
 * another article, so a reader can go on from city to city. toCity differs from toArticle: it
 * accepts any string and looks nothing up, so a misspelt city still yields a card, and its link
 * carries the wrong name. The health card is written by hand, with an address relative to the
 * Discover folder like those the helpers make.
 */
import { toArticle, toCity } from './cards';
import { written } from './written';

/**
 * Titles with a full-width comma or colon need quotes, while 一个周末看荆州 is a valid bare key. The
 * punctuation is part of the key: a half-width comma would make another title, and links to the
 * old one would miss it. Visa, customs and payment rules hold for the dates named in the
 * sentences, so a new rule means changing the sentence and its source note together. Rounded
 * figures come from the notes: 17.99 million people become 一千八百万. The immigration authority's
 * contact details stand in two tips here and in one about visas among the competitions, so a
 * change concerns all three.
 */
export const cities = written('cities', {
  '第一次去中国：签证、手机和钱': {
    light: 'noon',
    paras: [
      '飞机快到了。这时候，你的包里应该有三样东西：护照、手机和一张银行卡。',
      // France: visasnews.com/la-chine-prolonge-jusquau-31-decembre-2026-sa-politique-dexemption-de-visa-pour-la-france-et-dautres-pays (3 Nov 2025)
      // United Kingdom: the-independent.com/bulletin/news/china-visa-free-uk-simon-calder-b2921129.html (16 Feb 2026); arrival card: chinadailyhk.com/article/622856 (Nov 2025)
      '先说签证。2026年年底以前，法国人和英国人去中国旅游，三十天以内不用签证。以后的规定可能不一样，所以买机票以前，要先问中国大使馆。入境卡可以出发前在网上填好。',
      // chinaservicesinfo.com/s/202502/25/WS67bd6c5a498eec7e1f730389/using-foreign-bank-cards-for-mobile-payments-in-china.html (25 Feb 2025)
      '再说钱。在中国，买一个包子也可以用手机付钱。出发以前，下载支付宝或者微信，加上你的银行卡。2025年的规定是：一次不超过200元，不收手续费。现金也带一点儿，手机总有没电的时候。',
      // german.beijing.gov.cn/quickguideservices/purchasingsimcards/ (undated)
      '想要中国的手机号？带着护照，去中国移动、中国联通或者中国电信的店里办。',
      // ccpct.org/page64?article_id=1636 (2024)
      '最后一件事：住酒店，酒店会帮你登记。住在朋友家，二十四小时以内要自己去派出所登记。',
    ],
    key: [
      '💡 出发以前：',
      '问问你的银行，这张卡在中国能不能用。签证和入境的问题，可以打中国国家移民管理局的电话：12367。',
    ],
    rel: [toArticle('一个周末看荆州'), { href: 'health.html', icon: '🏥', tag: '健康', t: '在中国看病' }],
  },
  '海南，一个不一样的岛': {
    light: 'evening',
    paras: [
      '一月，北京人穿着厚厚的大衣等地铁，海南岛上的人穿着短裤在海边喝椰子水。很多人认识的海南就是这样：太阳、海和椰子树。',
      // en.people.cn/n3/2025/1218/c90000-20404007.html (18 Dec 2025)
      '从2025年12月18日开始，这个岛又多了一个不一样的地方：全岛有了自己的海关规定。外国的东西来海南，74%的种类不用交关税。以前，只有21%。',
      '这对谁好呢？想一想岛上的一家果汁厂。它要买一台外国机器，现在可能不用交关税，就能省下一大笔钱。海南想用这个办法，请更多的公司来岛上工作。',
      '对游客来说，变化没有那么大。海还是那么蓝，鱼还是那么新鲜。不过，如果你在岛上买了很多外国东西，想带到别的省去，就要先问清楚规定。',
      '这里叫“自由贸易港”。名字很长，意思很简单：东西、钱和人，来去都更方便。',
    ],
    key: [
      '💡 去以前：',
      '海南的签证规定可能和别的地方不一样。先看看中国国家移民管理局的网站：www.nia.gov.cn。',
    ],
    rel: [toArticle('从上海开始的一张新地图'), toArticle('第一次去中国：签证、手机和钱')],
  },
  一个周末看荆州: {
    light: 'evening',
    paras: [
      // Under two hours: chinahighlights.com/news/around-china/wuhan-yichang-high-speed-railway.htm (2012)
      '荆州是湖北南边的一座老城，就在长江旁边。从武汉坐火车，不到两个小时就到了。周末去，时间正好。',
      // jzgcly.com/tourismWeb/jqjs_gcq-en.html (undated)
      '星期六上午，先去看城墙。它围着老城，有十一公里长，一共六个门。你可以在上面慢慢走，一边是水，一边是老房子和树。',
      // thechina.travel/explore/food/China's-Top-Freshwater-Delicacy-A-Landlocked-City-Outshines-the-Ocean-in-Freshness (undated)
      '中午饿了，就吃一碗鱼汤面。荆州附近到处是湖，所以鱼又多又新鲜。',
      // waa.ox.ac.uk/XDB/tours/china22.asp (undated)
      '下午去博物馆。那里有两千三百年前的丝绸衣服。有一位女士，离开世界的时候身上穿了三十五件。你很难相信，它们已经那么老了。',
      // 1548 to 1551: goodconstellations.com/XingZuoChaXun/vev29q2byx.html (undated)
      '太阳快下山了，去江边走走吧。那里有一座塔，快五百岁了。有人聊天，有人喝茶，船从塔前面慢慢经过。',
      // chinaidiom.com/Idiomchain/lpln713u25.html (undated)
      '《三国演义》这本小说一共有一百二十回，七十二回都写到了荆州。那天晚上，你也许会想打开它。',
    ],
    key: ['💡 去以前：', '春天和秋天最舒服。坐火车、进博物馆都要带护照，最好先在网上订票。'],
    rel: [toArticle('八个传统节日'), toCity('荆州')],
  },
  '深圳，一座很年轻的城市': {
    light: 'blossom',
    paras: [
      // 30,000: tourway.net/location/36012/shenzhen (undated); 17.99 million: gudianfeng.com/new/677791874280338432 (end of 2024)
      '1980年，这里只是一个小镇，大约有三万人。今天，深圳有一千八百万人。那一年出生的孩子，现在还没到退休的年龄呢。',
      // baike.weixin.qq.com/v6810.htm (census of 2020)
      '城市年轻，人也年轻：2020年，深圳人平均只有三十二岁半。晚上十点，很多办公室还亮着灯，楼下的小饭馆里还坐着一桌一桌的人。',
      // scmp.com/economy/economic-indicators/article/3219449/shenzhen-cross-hairs-us-tech-containment-huaweis-home-still-tops-beijing-and-shanghai-first-quarter (2023)
      '你可能早就认识深圳了。华为的手机、大疆的无人机、比亚迪的汽车，还有微信，都是这里的公司做的。',
      // prdculture.org.cn/prdculture/greater/202312/df9d8cc75de04283ad0c9d65aa42abab.shtml (Dec 2023)
      '不过，深圳人不只会工作。城市旁边有271公里长的海岸。城里还有一个画家村，叫大芬。走在小路上，左边有人在画花，右边有人在画海。喜欢的话，可以买一张带回家。',
      '这里没有老东西吗？有。海边的大鹏所城是1394年建的。深圳还有一个名字，叫“鹏城”，就是从它那里来的。',
    ],
    key: ['💡 什么时候去？', '冬天最好，不冷，也很少下雨。夏天又热又湿，记得带伞。'],
    rel: [toArticle('早上广州，中午深圳，晚上香港'), toCity('深圳')],
  },
  '早上广州，中午深圳，晚上香港': {
    light: 'dawn',
    paras: [
      '早上八点，广州。饭馆里已经坐满了人。爷爷看报纸，奶奶倒茶，桌子上是热热的虾饺。这就是“早茶”。别吃太饱，今天还要去两座城市。',
      // 42 to 50 minutes: hongkongfp.com/2015/12/30/futian-station-opens-on-guangzhou-shenzhen-hong-kong-express-rail-link/ (30 Dec 2015)
      // The pigeon: eyeshenzhen.com/content/2023-05/29/content_30246628.htm (29 May 2023)
      '从广州南站坐高铁，不到一个小时就到了深圳的福田站。中午吃什么？试试光明区的烤鸽子吧，这道菜1983年就有了。吃完以后，找一座高楼，上去看看这个城市有多大。',
      // nowshenzhen.com/news/super-fast-train-to-hong-kong-opening-soon/ (2018)
      '下午再上车。你刚坐好，十四分钟以后，香港就到了。天慢慢黑了，海边的灯一个一个地亮起来。',
      // khabarasia.com/opinion/20240307-urban-agglomerations-drive-chinas-high-quality-development (7 March 2024)
      '这三座城市都在“粤港澳大湾区”。它是中国最重要的三个城市群之一。城市群就是很多离得很近的城市：你可以住在这一座，去那一座上班。',
      // en.people.cn/n3/2025/1226/c90000-20407202.html (26 Dec 2025)
      '让城市变近的是高铁。2025年年底，中国的高铁超过了五万公里，比别的国家加在一起还要长。',
    ],
    key: ['💡 小心：', '去香港要检查护照。还想回深圳？出发以前，先看看你的签证能不能再用一次。'],
    rel: [toArticle('第一次去中国：签证、手机和钱'), toCity('广州')],
  },
});

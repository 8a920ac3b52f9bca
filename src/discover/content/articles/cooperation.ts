/*
 * Collects the articles on trade and ties between China and other countries, from freight trains
 * to coffee. They are linked mostly in pairs: the meeting with Africa and the Kenyan coffee name
 * each other, as do the fifteen countries and the parcel, while the trains pair with the Silk Road
 * article of the culture collection. Cards to a scholarship or a contest come from helpers that
 * take any string, so their titles must be copied exactly, including the full-width brackets in
 * 中国政府奖学金（全额）.
 */
import { toArticle, toCompetition, toScholarship } from './cards';
import { written } from './written';

/**
 * Several sentences are sums on the figure before them and have to change with it. Twenty thousand
 * trains a year over 365 days make about 55, so the text says 五十多列 a day; sixty thousand places in
 * rooms of sixty fill one thousand rooms. In the coffee article the end date applies to Kenya and
 * nineteen others, twenty of the fifty-three countries, and not to the rest. The number in 一年两万列火车
 * and 十五个国家，一个大市场 is part of the key, so a new count there also means new links. The emoji is
 * optional, and the article on the meeting goes without one.
 */
export const cooperation = written('cooperation', {
  一年两万列火车: {
    light: 'evening',
    emoji: '🚂',
    paras: [
      '一列很长的火车离开了中国。车上没有乘客，只有电视、衣服和汽车零件。它经过草地、雪山和很多国家，最后到了欧洲。',
      // sinobtd.com/news/8988.html (2025)
      '2025年，这样的火车开了两万多列，也就是说，每天五十多列。船比它便宜，飞机比它快。火车呢？正好在中间。',
      // Papers and trade: bastillepost.com/global/article/5565687-report-highlights-deeper-trade-ties-in-chinas-belt-and-road-push (2026)
      '火车只是一个大计划的一部分。这个计划叫“一带一路”，是中国在2013年提出来的：一起修路，一起做生意。现在，有一百五十多个国家和中国签了文件。2025年，中国和这些国家的贸易，超过了中国对外贸易的一半。',
      // 700 projects: sinobtd.com/news/8988.html (2025)
      '除了大路和大桥，还有七百多个帮助当地人的项目，比如给一个村子打一口井。',
      '当然，修路要花很多钱，借来的钱要还。一条路该不该修，每个国家都要自己算清楚。',
    ],
    key: ['💡 找一找：', '下次收到一个大箱子，看看它是从哪儿来的。它可能也坐过这列火车。'],
    rel: [toArticle('丝绸之路，五千公里'), toArticle('新能源汽车产业链国际合作进入新阶段')],
  },
  '中国和非洲一起开会，说了什么？': {
    light: 'dawn',
    paras: [
      // gnews.cz/en/?p=12426 (Sept 2024)
      '2024年9月，北京来了很多客人。五十三个非洲国家的人和中国人坐在一起，开了三天会。这个会叫“中非合作论坛”，从2000年就开始了。',
      // newspaperamigo.com/politics/20240905-… (5 Sept 2024)
      '会上，中国答应在三年里拿出3600亿元。这个数字太大了，我们看两个小一点儿的：至少一百万个新的工作，还有六万个学习的机会。',
      '六万是多少？一个大学的教室能坐六十个人，六万人要坐满一千个教室。',
      // standard.gm/china-africa-year-of-people-to-people-exchanges-launched-at-au-headquarters/ (Jan 2026), chinaafricanews.com/china-africa-peoples-movement-begins (2026)
      '不是所有的事都跟钱有关。2026年是“中非人文交流年”，计划了大约六百个活动：看电影，读书，也让两边的年轻人见见面。',
      // sputniknews.cn/amp/20250113/1063604537.html (13 Jan 2025)
      '答应的事，都会做到吗？下一次大会在刚果（布）。到那时候，大家可以拿着单子，一条一条地看。',
    ],
    key: ['💡 你也想去中国学习？', '先问你们国家的中国大使馆，今年有什么机会。'],
    rel: [toArticle('肯尼亚的咖啡来中国'), toScholarship('中国政府奖学金（全额）')],
  },
  '十五个国家，一个大市场': {
    light: 'noon',
    emoji: '👕',
    paras: [
      '一件衬衫，布是中国的，扣子是越南的，在柬埔寨做好，最后在日本卖。它过了好几次国界，每一次都可能要交税。还没有人穿，它已经贵了。',
      // app.croneri.co.uk/whats-new/new-agreement-create-world-s-largest-trading-bloc (2020), xinhonglog.com/English/NewsDetail?NewsID=22 (2022)
      '从2022年1月1日开始，这件衬衫的路好走了一些。亚洲和太平洋的一些国家，一起用一个新的协定，先是十个，后来是十五个。它的中文名字有十几个字，所以大家都叫它RCEP。',
      '协定说：二十年里，大约90%的关税要慢慢取消。“慢慢”这两个字很重要。有的东西马上就便宜了，有的还要等很多年。',
      '它也说到投资：外国公司来开工厂、开商店，规定要写清楚，不能今天这样，明天那样。',
      '这个市场有多大？全世界每十个人，就有三个住在这里。他们早上喝不一样的茶，说不一样的话，可是穿的可能是同一件衬衫。',
    ],
    key: ['💡 做生意的人：', '想少交税，就要证明东西是在这些国家做的。要哪些文件，先问你们国家的海关。'],
    rel: [toArticle('你的包裹为什么这么快？'), toArticle('广交会和进博会，去哪一个？')],
  },
  '你的包裹为什么这么快？': {
    light: 'blossom',
    emoji: '📦',
    paras: [
      '你在网上买了一个中国的台灯，两天就到了。中国那么远，怎么可能？其实，你付钱的时候，它已经在你的国家了。',
      // global.chinadaily.com.cn/a/202503/29/WS67e6d04ea3101d4e4dc2b88c.html (29 March 2025)
      '很多中国公司在外国有很大的仓库，叫“海外仓”。台灯先坐船来，在里面睡觉，等着你按“购买”。这样的仓库有两千五百多个。做这种生意的中国公司，超过十二万家。',
      // microntec.org/africa-online-shopping-festival-to-upgrade-china-africa-collaboration/ (2022)
      '东西也往中国走。2022年春天，中国网上有一个特别的节日：二十多个非洲国家的两百多种东西，一起卖给中国人。也许有人在那几天第一次喝到了卢旺达的咖啡。',
      // usa.chinadaily.com.cn/business/2015-04/20/content_20478357_2.htm (20 April 2015)
      '有的公司想得更远：为什么不去那里开工厂？从2013年起，海信就在南非做电视和冰箱。',
      '所以，“中国的”和“外国的”越来越难分清楚了。一台冰箱，名字是中国的，做它的人是南非的，里面的牛奶是邻居家的。',
    ],
    key: ['💡 买以前：', '看看东西从哪儿出发。如果写着你的国家，很快就能到，要换也方便。'],
    rel: [toArticle('十五个国家，一个大市场'), toCompetition('中非跨境电商创业扶持计划')],
  },
  肯尼亚的咖啡来中国: {
    light: 'evening',
    emoji: '☕',
    paras: [
      '肯尼亚的山上，咖啡果红了。人们用手把它们一个一个地摘下来。它们要去哪儿？也许是巴黎，也许是上海。',
      // newtimes.co.rw/article/33350/news/business/china-to-implement-zero-tariffs-on-imports-from-53-african-countries (2026); until 2028: chinaafricasps.org/en/xxdt/zcdt/802416354775109.shtml (2026)
      '去上海的路，现在便宜了。从2026年5月1日开始，五十三个非洲国家的东西进中国，不用交关税。肯尼亚是其中一个。不过，对肯尼亚和另外十九个国家，这个规定先到2028年4月30日。',
      '不用交关税，不等于什么都能进来。水果和咖啡要检查，还要证明，它们真的是从那个国家来的。',
      // africacommoditiesreport.com/2025/02/02/wamkele-mene-sees-afcfta-making-africa-globally-competitive-in-30-years/ (2 Feb 2025), businessghana.com/site/news/Business/229788/AfCFTA-commences-single-Africa-trading (2021)
      '非洲国家自己也在打开门。从2021年1月1日起，他们有了“非洲大陆自由贸易区”，一共十三亿人。以后，可以一个国家种咖啡，一个国家做包装，然后一起卖到中国。',
      '在中国，喝茶的人还是很多。可是每天早上，地铁站旁边的咖啡店门口，也有人在排队。',
    ],
    key: ['💡 下次去咖啡店：', '用中文问一句：“请问，这是哪儿的咖啡？”'],
    rel: [toArticle('中国和非洲一起开会，说了什么？'), toArticle('广交会和进博会，去哪一个？')],
  },
});

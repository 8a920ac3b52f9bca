/*
 * Builds the five news articles while the module loads, by handing their texts to written together
 * with the name of their table in titles. Here stand only the light, the paragraphs, the tip and
 * the links to read next; tag, date and the usual picture are looked up under the title. The title
 * is therefore the join between text and heading, and has to be the same, character for character,
 * in both places. The links name their targets by title as well, so articles of other screens can
 * be pointed to without importing their texts.
 */
import { toArticle, toCity, toCompetition, toScholarship } from './cards';
import { written } from './written';

/**
 * The argument 'news' fixes which titles the compiler asks for: one left out or one too many fails
 * the type check, so a new title goes into both tables together. An emoji beside the text wins
 * over the icon of the lists: 中非合作新一批项目落地 shows 🍄 here, though its heading has 🤝. Its five
 * paragraphs come to about 285 characters, and 285 / 100 rounds to 3, so its source line reads
 * "KorvaNest · 2026-09-10 · 3分钟". Rewriting the paragraphs changes the minutes by itself, but the
 * date moves only in titles.
 */
export const news = written('news', {
  '「十五五」规划纲要正式发布': {
    light: 'dawn',
    paras: [
      // anews.com.tr/asia/2026/03/12/chinas-parliament-approves-outline-of-latest-5-year-plan (12 March 2026)
      '“十五五”不是一个数字，是“第十五个五年”。2026年3月12日，中国通过了这份新的计划。它说的是2026年到2030年要做的事。',
      // Since 1953: prnewswire.com/news-releases/beijing-review-wisdom-without-borders-a-successful-venture-should-start-with-a-good-plan-and-clear-goals-set-302707887.html (2026)
      // 109 projects: ecns.cn/news/politics/2026-03-05/detail-ihfaizcc2501037.shtml (5 March 2026)
      '这样的计划，从1953年就有了。那时候，大家想的是有没有电，有没有路。现在，计划里有109个大工程，还有6G和机器人。',
      '为什么外国人也要看？因为它会告诉你，中国以后几年想学什么、做什么、买什么。找工作的人看它，做生意的人也看它。',
      // arynews.tv/china-to-implement-zero-tariffs-on-imports-from-53-african-countries (14 Feb 2026)
      '买什么呢？看看同一年的另一条新闻：从2026年5月1日开始，五十三个非洲国家的东西进中国，不用交关税。它们都和中国有外交关系。以后，在中国的超市里，你可能会看到更多肯尼亚的花、茶和牛油果。',
    ],
    key: ['💡 怎么读很长的计划？', '别从第一页开始。先找数字，再找跟你有关的那一行。'],
    rel: [toArticle('新的五年，中国想做什么？'), toArticle('肯尼亚的咖啡来中国')],
  },
  中非合作新一批项目落地: {
    light: 'noon',
    emoji: '🍄',
    paras: [
      '飞机到了，我们说“落地”。一个计划真的开始了，我们也说“落地”。',
      // newscong.life/?p=5794 (5 Nov 2025)
      '2025年11月5日，刚果（布）在上海和中国签了一个新的安排，是非洲国家里的第一个。它叫“早期收获”：别的可以慢慢谈，先让一部分东西少交税。就像一棵苹果树，先熟的苹果，先摘下来吃。',
      // allafrica.com/stories/202601160059.html (16 Jan 2026), logupdateafrica.com/trade/kenya-china-conclude-early-harvest-trade-deal-on-duty-free-exports-1358319 (2026)
      '2026年1月，肯尼亚也有了好消息：它卖给中国的东西，98.2%可以不交税。那时候，完整的协定还在谈。',
      // craneyt.com/ja/community/industry-news/china-africa-agricultural-cooperation-is-getting-closer (undated)
      '不是每个项目都是大楼和大桥。有一种草，叫“菌草”。把它切碎，上面就能长出蘑菇。在卢旺达，有三万五千多人学会了这个办法。不需要很大的地，家旁边的一间小屋子就够了。',
      '所以，看到“项目落地”四个字，可以再问一句：落在谁的家门口？',
    ],
    key: ['💡 今天的新词：', '落地。飞机落地，计划落地，孩子出生也可以说“落地”。'],
    rel: [toArticle('中国和非洲一起开会，说了什么？'), toArticle('农业科技出海：种业、农机与节水灌溉合作')],
  },
  '外国人来华工作许可与居留新政：一网通办流程上线': {
    light: 'frost',
    paras: [
      // english.beijing.gov.cn/latest/news/202412/t20241220_3970064.html (20 Dec 2024)
      '以前，在中国工作的外国人，钱包里都有一张工作许可卡。2024年12月1日以后，它搬家了：新的许可在社会保障卡里，手机上也能看到。',
      // Within 30 days: ccpct.org/page64?article_id=1636 (2024); in person: news.43b.com.cn/a/940377.html (2025)
      '怎么办？记住四步。第一步，公司在网上替你申请。第二步，你拿到通知，去中国大使馆办Z签证。第三步，来中国。第四步，三十天以内去办居留许可。前三步，很多事在网上就能做。第四步，你一定要自己去。',
      // fao.szpu.edu.cn/info/1241/1853.htm (2024); one year: szpsq.gov.cn/english/Life/Visa/content/post_12100243.html (2025)
      '手里还有旧的卡？别着急，可以一直用到下一次延期或者改变工作的时候。第一次拿到的许可，一般只有一年，所以先把日期写在手机里。',
      // The same page as for the one year
      '合同要有中文的。看不懂的话，签字以前，请一个你相信的人看看。',
      '还有一件事很重要：来旅游的人不能工作，一天也不行。',
    ],
    key: ['💡 有问题，问谁？', '中国国家移民管理局：网站www.nia.gov.cn，电话12367。'],
    rel: [
      toArticle('想在中国创业？先看签证'),
      { href: 'health.html', icon: '🏥', tag: '健康', t: '在中国看病' },
    ],
  },
  '国际青年科创大赛面向全球报名，获奖项目可直通孵化计划': {
    light: 'blossom',
    paras: [
      // prnewswire.com/news-releases/china-international-college-students-innovation-competition-2025-finals-conclude-in-zhengzhou-302588714.html (Oct 2025)
      '2025年10月，郑州。一个大学生站在台上，手有点儿凉。她只有几分钟，要让大家相信她的主意。这一年，有两千四百多万人参加了“中国国际大学生创新大赛”，来自161个国家和地区。',
      // scribd.com/document/719304561/Invitation-Notice-for-the-China-International-College-Students-Innovation-Competition-2024 (2024)
      '你也想来？两个到十五个人，可以组成一队，最大的不能超过三十五岁。你们要先找到一所愿意邀请你们的中国大学。报名从春天开始，决赛一般在十月。',
      '得了奖以后，有的项目可以去“孵化器”，在那里变成真的公司。哪些奖可以，要看当年的通知。',
      // guruwaraya.lk/2025/03/chinese-scholarships-2025.html (March 2025)
      '不想比赛，只想读书？中国商务部有一种奖学金，给发展中国家的干部、经理和研究人员。要求是四十五岁以下，有本科学位，工作过三年。可以用英语读硕士或者博士。每年春天申请，先问中国大使馆的经商处。',
    ],
    key: ['💡 现在就能做：', '用三句话说你的主意，说给一个十岁的孩子听。孩子听懂了，别人也会听懂。'],
    rel: [toCompetition('中非青年创新创业大赛'), toScholarship('中国政府奖学金（全额）')],
  },
  第140届广交会海外采购商开始报名: {
    light: 'evening',
    paras: [
      '广交会每年两次，从4月15日和10月15日开始。第140届是2026年秋天的那一次。外国客人都是先在网上报名，再买机票。到了广州才报名，可能要在门口排很长的队。',
      // tass.com/press-releases/971165 (undated), en.people.cn/n3/2024/1011/c90000-20228200.html (11 Oct 2024)
      '每一次都有三期。秋天是这样的：10月15日到19日，看机器、电器和汽车。10月23日到27日，看家里用的东西。10月31日到11月4日，看衣服、玩具和跟健康有关的东西。去错了时间，你想买杯子，看到的可能全是拖拉机。',
      // globaltimes.cn/page/202409/1320457.shtml (Sept 2024), en.people.cn/n3/2024/0930/c90000-20225399.html (30 Sept 2024)
      '九月底，还有一个展会值得去：杭州的全球数字贸易博览会。2024年，那里有一个“非洲数字贸易日”。想在网上卖咖啡、卖衣服的人，可以在那里找到一起做生意的朋友。',
      // icbim.org/tour.html (undated)
      '走了一天，脚很累吧？晚上去珠江边坐一会儿。对面的广州塔有六百米高，中间细细的，广州人叫它“小蛮腰”。',
    ],
    key: ['💡 在哪儿报名？', '只用广交会自己的网站：www.cantonfair.org.cn。带好护照和很多名片。'],
    rel: [toArticle('广交会和进博会，去哪一个？'), toCity('广州')],
  },
});

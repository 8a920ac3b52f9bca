/*
 * Gives the articles for people who come to China to trade or to found a company, in the same form
 * as the other collections: text by title, completed by written. The two about companies and visas
 * point to each other, so a reader can start with either. Other cards lead out to news, travel
 * advice and a contest through toArticle and toCompetition.
 */
import { toArticle, toCompetition } from './cards';
import { written } from './written';

/**
 * The question marks in the titles are full-width and belong to the keys. 广交会和进博会，去哪一个？ is also
 * named by two cooperation articles, so a new wording has to reach those as well. Comparisons
 * depend on the figure beside them: 1.55 million square metres, at roughly 7,000 for a football
 * pitch, give about 220 pitches, hence "more than two hundred". If the area is updated, the
 * comparison needs working out again.
 */
export const competitions = written('competitions', {
  '广交会和进博会，去哪一个？': {
    light: 'evening',
    paras: [
      '两个大展会，名字都是三个字，做的事却正好相反。',
      // Since 1957: en.people.cn/n3/2024/0506/c90000-20164821.html (6 May 2024); the 138th: macaonews.org/news/greater-bay-area/138th-canton-fair-attendance/ (Nov 2025)
      '想买中国的东西，就去广州的广交会。它1957年就有了，每年春天和秋天各一次。2025年秋天，来了三十一万多外国客人。展馆有155万平方米，比两百个足球场还大。所以，第一件要准备的东西是一双舒服的鞋。',
      // en.people.cn/n3/2025/1029/c90000-20383409.html (29 Oct 2025); since 2018: m.jiusongjiankang.com/health/news/4349675.html (2025)
      '想把自己的东西卖到中国，就去上海的进博会。它年轻得多，2018年才开始。时间很好记：每年11月5日到10日。2025年，有四千多家公司参加。你可以在一个上午吃到法国的奶酪、喝到埃塞俄比亚的咖啡。',
      '见到人，先给名片。记得用两只手，字对着客人。然后坐下，喝口水，别马上说价钱。',
    ],
    key: [
      '💡 去以前：',
      '先在网上报名：广交会是www.cantonfair.org.cn，进博会是www.ciie.org。酒店也要早一点儿订。',
    ],
    rel: [toArticle('第140届广交会海外采购商开始报名'), toArticle('第一次去中国：签证、手机和钱')],
  },
  '在中国开公司，谁能帮你？': {
    light: 'dawn',
    paras: [
      '你有一个好主意，还有一张去中国的机票。然后呢？',
      // en.people.cn/n3/2017/0919/c90000-9270973.html (19 Sept 2017)
      '先找一家“孵化器”。那里有桌子，有会议室，还有懂法律和税的人。2016年，中国已经有三千多家。很多城市会帮新公司找办公室，有的还给一点儿钱。给多少，每个地方不一样，要自己去问。',
      // arc-group.com/china-set-up-company-2024 (2024)
      '再想一想，你要什么样的公司。可以自己开，可以和中国人一起开，也可以只开一个代表处。不过要小心：代表处不能卖东西。',
      // Within five years: integra-group.cn/?p=7737 (July 2024); goglobal.com/blog/entity-setup-china/ (undated)
      '然后，你需要一个名字、一个地址和一个负责人，才能拿到营业执照。你说要放进公司多少钱，就要在五年以内放进去。所以别说大话。',
      // techgeekwire.com/chinas-thriving-startup-ecosystem-industries-investment-and-incentives (2025)
      '交税的时候，也有好消息：小公司和高科技公司可以少交一些，做研究花的钱也能帮你省税。',
    ],
    key: ['💡 第一步：', '去孵化器坐一个下午，跟在那里工作的人聊聊。哪里最难，他们最清楚。'],
    rel: [toArticle('想在中国创业？先看签证'), toCompetition('中非青年创新创业大赛')],
  },
  '想在中国创业？先看签证': {
    light: 'blossom',
    paras: [
      '很多外国人开公司，先想名字，再想网站，最后才想签证。顺序最好反过来。',
      // globalpayrollassociation.com/blogs/latest-news/china-pilots-entrepreneur-visa-in-shanghai (2018)
      '2018年，上海开始试一个新办法：想创业的外国人，可以先拿一年的居留许可。一年不够，可以再加一年。公司开好了，再换成工作许可。不过，要有孵化器或者科技园给你写一份证明。',
      // issuhub.com/view/index?id=16216&pageIndex=33 (15 Aug 2019)
      '2019年8月以后，别的城市也可以了。在中国的好大学毕业的外国人，能留下来两到五年。在外国的有名大学毕业的人，毕业以后两年以内也能申请。',
      // visaverge.com/visa/how-young-stem-professionals-benefit-from-chinas-new-k-visa-program (2025)
      '2025年10月1日起，又有了K签证，给学科学和技术的年轻人。一般要有本科以上的学位，但是不用先找到公司。',
      '听起来很容易？每个城市要的材料都不太一样。去办公室以前，把每张纸都复印两份。',
    ],
    key: ['💡 最后问谁？', '中国国家移民管理局：网站www.nia.gov.cn，电话12367。'],
    rel: [toArticle('在中国开公司，谁能帮你？'), toArticle('外国人来华工作许可与居留新政：一网通办流程上线')],
  },
});

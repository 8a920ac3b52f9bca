/*
 * Holds the pages of five universities and turns them into articles by joining each text with its
 * heading in the schools table. The key is the plain Chinese name of the university, and that name
 * does double duty: written finds the heading by it, and the city cards put it into their links.
 * Each text ends with a tip about applying or a word to remember, then one link to an article and
 * one to the city of the school.
 */
import { toArticle, toCity } from './cards';
import { written } from './written';

/**
 * Renaming a key takes more than the table of titles: cities.ts passes the same five names to its
 * university cards as ordinary strings, so the compiler won't notice a card that still has the old
 * one. No entry sets an emoji, so each shows the icon of its heading, such as 🌸 for 武汉大学. The four
 * paragraphs there have about 190 characters, which gives 2分钟. The deadline in late spring or
 * early summer stands under 北京大学 and 武汉大学 and again in universities.ts; change them together.
 */
export const schools = written('schools', {
  北京大学: {
    light: 'frost',
    paras: [
      // chinese-tools.com/study/china/beijing/pku (undated)
      '1898年，北京开了一所新学校。那时候，中国还没有别的国立大学。现在它叫北京大学，大家都叫它“北大”。',
      // asiaeducationreview.com/others/news/china-s-universities-make-record-gains-in-global-rankings-nwid-4265.html (June 2025)
      '在2026年的QS世界大学排名上，北大是第14名。很多中国孩子还不会写“北大”这两个字，就已经听爷爷奶奶说过很多次了。',
      '外国学生可以来学中文，也可以来读学位。用中文上课的专业，常常要HSK 4级或者5级，最后由学校决定。大多数中国大学到春末或者夏初就不收材料了，所以冬天就要开始准备。',
      // chinadaily.com.cn/a/202412/16/WS675f8015a310f1265a1d301d_1.html (Dec 2024)
      '周末做什么？北京的地铁有五百多站。你可以每个星期选一站，下车，走一走，吃一碗没吃过的面。五百多个星期以后，你就是老北京了。',
    ],
    key: ['💡 申请以前：', '专业、学费和日期每年都可能变。先看北京大学自己的网站，那里有给留学生看的页面。'],
    rel: [toArticle('中国最有名的大学在哪儿？'), toCity('北京')],
  },
  中山大学: {
    light: 'noon',
    paras: [
      // chinaeducenter.com/en/university/sys.php (undated)
      '1924年，孙中山在广州办了一所大学。后来，这所大学用了他的名字。',
      // Climate: chinalabexpo.com/chinalabcien/index.htm (undated)
      '广州一年四季都是绿的。一月，北京的学生穿着厚大衣跑进教室，这里的学生可能还在外面喝茶、聊天。不过夏天又热又湿，第一个月，你会很想念家里的冬天。',
      // commonapp.cn/Universities/186.html (undated)
      '学校大约有三千个留学生，来自一百多个国家。中午在食堂里，你能听到很多种语言。旁边桌子上的人说话，你一句也听不懂？别担心，那可能是广东话，很多北方来的中国学生也听不懂。',
      '早上没有课的时候，跟朋友去喝早茶吧。点心一小盘一小盘地来，作业可以晚一点儿再写。',
    ],
    key: ['💡 先问问：', '你的专业用什么语言上课？中山大学的网站上有给留学生看的页面。'],
    rel: [toArticle('去中国留学，学什么？'), toCity('广州')],
  },
  深圳大学: {
    light: 'dawn',
    paras: [
      // chinese.com, "深圳 教育与大学" (undated); the city since 1979: m.zhangyue.com/readbook/12180353/3?p2=109896 (undated)
      '深圳1979年才成为一座城市。四年以后，它就有了自己的大学。所以深圳大学不老，跟很多学生的爸爸妈妈差不多大。',
      // scmp.com/economy/economic-indicators/article/3219449 (2023)
      '这座城市喜欢新东西。华为、腾讯、比亚迪和大疆的家都在这里。你上午在教室里学的东西，下午可能就从窗户外面飞过去了。',
      // prdculture.org.cn/prdculture/greater/202312/df9d8cc75de04283ad0c9d65aa42abab.shtml (Dec 2023)
      '累了怎么办？深圳有271公里长的海岸。冬天不冷，也很少下雨，是去海边走走的好时候。',
      // nowshenzhen.com/news/super-fast-train-to-hong-kong-opening-soon/ (2018)
      '从福田站坐火车，十四分钟就到香港。周末去看看很方便。不过，出发以前要先问清楚：你的签证还能不能让你再回来？',
    ],
    key: ['💡 申请以前：', '看看深圳大学的网站：哪些专业收留学生，要什么中文成绩，什么时候交材料。'],
    rel: [toArticle('深圳，一座很年轻的城市'), toCity('深圳')],
  },
  武汉大学: {
    light: 'blossom',
    paras: [
      // totravelinchina.com/cities/hubei-province/wuhan-city/wuhan-university-whu.html (undated), for the French partners too
      '三月中，武汉大学的学生上课要早一点儿出门。为什么？路上都是来看樱花的人。有人拍照，有人画画，还有人忘了自己是来上课的。',
      // govt.chinadaily.com.cn/s/201906/17/WS5d06fe3a498e12256565dc17/wuhan-university.html (2019)
      '这所大学1893年就有了，比北京大学还早五年。',
      '它和三十多所法国大学有合作。你在法国读书吗？去问问自己的学校，也许你们早就是朋友了。',
      // foyerglobalhealth.com/?p=24663 (about 2024); heychinaculture.com/gastronomy/5260.html (undated)
      '在武汉生活，比在北京和上海便宜。早上在路边买一碗热干面，一边走一边吃，这叫“过早”。刚来的学生都学不会：面要吃完，路要看好，还不能迟到。',
    ],
    key: [
      '💡 什么时候申请？',
      '大多数中国大学到春末或者夏初就不收材料了。学费和日期，看武汉大学自己的网站。',
    ],
    rel: [toArticle('一个专业，两个国家'), toCity('武汉')],
  },
  华中科技大学: {
    light: 'evening',
    paras: [
      '这个名字有点儿长，不过，分开看就不难了。“华中”是中国的中部，“科技”是科学和技术。好了，你已经知道它在哪儿，教什么了。',
      // youhuohao.com/kepu/975071.html (2024); fx361.com/page/2019/0902/5493701.shtml (2019)
      '它在武汉。这座城市有八十多所大学和学院，还有一个地方叫“光谷”，意思是“光的山谷”。在这个山谷里，没有羊，也没有河，有很多做新技术的公司。',
      '想来这里读书，先看学校网站上给留学生的页面，找三个答案：有哪些专业？用中文还是英语上课？什么时候交材料？',
      // icdle.org/travel.html (undated)
      '下了课，去东湖吧。这个湖就在城市里面，有33平方公里。骑着自行车走了一个下午，往旁边一看，湖还在。',
    ],
    key: ['💡 记一个字：', '“谷”是山谷。“光谷”是光的山谷，“硅谷”呢？在美国，你一定听说过。'],
    rel: [toArticle('从申请到开学，一步一步来'), toCity('武汉')],
  },
});

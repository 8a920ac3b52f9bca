/*
 * Gives the study-abroad articles their finished form: the texts, lights and links here are
 * matched by title with the universities table, and written adds tag, date, picture and reading
 * time. Together they follow a student from choosing a school and a subject, through the
 * application, to joint degrees and graduate study. The links lead on along that path and out of
 * it, to scholarships, to the first trip to China and to a competition among the news. The notes
 * above the paragraphs say where figures come from and how old they are.
 */
import { toArticle, toScholarship } from './cards';
import { written } from './written';

/**
 * Several facts here are told elsewhere too, and nothing ties the copies together. The ranking of
 * 北大 as number 14 and HSK 4 or 5 also stand in schools.ts, and the thirty days for the residence
 * permit in news.ts, so an update has to visit both places. Ages look alike but differ in meaning:
 * thirty-five is the limit for a master's scholarship here and for a contest team in the news.
 * 一个专业，两个国家 shows 🧳 in place of its listed 🌐. The light is free to repeat: blossom serves the
 * first and the last article.
 */
export const universities = written('universities', {
  '中国最有名的大学在哪儿？': {
    light: 'blossom',
    paras: [
      // chinese-tools.com/study/china/beijing/pku (undated); the garden: History of Tsinghua University (2023)
      '在北京的西北边，有两个很有名的邻居：北京大学和清华大学。很多中国高中生晚上做梦都想去那儿。北大1898年就有了。清华的校园从前是一个花园，夏天，湖里开满了花。',
      // asiaeducationreview.com/others/news/china-s-universities-make-record-gains-in-global-rankings-nwid-4265.html (June 2025)
      '在2026年的QS世界大学排名上，北大是第14名，清华是第17名，上海的复旦大学是第30名。',
      // youhuohao.com/kepu/975071.html (2024); cost of living: foyerglobalhealth.com/?p=24663 (2024)
      '可是，第一名不一定最适合你。北京有九十多所大学，广州和武汉也各有八十多所。在武汉生活，也比在北京便宜。春天，武汉大学的樱花开了，学生去上课，要从花下面走过。',
      // chinaeducenter.com/en/university/sys.php (undated)
      '喜欢暖和的地方？广州的中山大学是孙中山1924年建的，那里一年四季都是绿的。',
      '所以，别只问“哪所大学最好”。你在那里要住好几年，要吃饭，要交朋友，还要过冬天。',
    ],
    key: ['💡 选学校的时候：', '先看专业，再看城市，最后看排名。每所大学的网站上，都有给留学生看的页面。'],
    rel: [toArticle('去中国留学，学什么？'), toScholarship('中国政府奖学金（全额）')],
  },
  '去中国留学，学什么？': {
    light: 'noon',
    paras: [
      // newsgd.com/culture/2017-03/04/content_166341755.htm (4 March 2017)
      '2016年，中国有四十四万留学生，来自205个国家和地区。如果他们都坐在一起，谁在学什么？',
      '十个人里，大约有四个在学中文。有的学一个学期，有的学四年。以后，他们当翻译，当老师，或者终于能跟中国朋友的父母聊天了。',
      '在读学位的学生里，学医的很多，然后是工程、经济和管理。',
      // Chinese for a first degree, a year of language before it: gjy.nuist.edu.cn/english/2019/1105/c3756a146829/page.htm (5 Nov 2019)
      '上课说什么语言？本科一般用中文，所以很多人先学一年语言，再开始学专业。研究生有一些专业用英语上课。不过，去食堂还是要说中文的。',
      '想学医的人要特别小心：在中国毕业以后，能不能回国当医生，每个国家的规定都不一样。先问清楚，再交学费。',
      '还有一个办法：先去学一个月中文。你会知道，自己喜不喜欢那里的早饭、天气和人。',
    ],
    key: ['💡 不知道选什么？', '写下三件你最喜欢做的事。再看看，哪个专业的学生每天都在做它们。'],
    rel: [toArticle('从申请到开学，一步一步来'), toArticle('一个专业，两个国家')],
  },
  '从申请到开学，一步一步来': {
    light: 'dawn',
    paras: [
      '九月，校园里到处都是大箱子。这些箱子的主人，前一年秋天就开始准备了。',
      '秋天：选学校，准备材料。你需要护照、毕业证、成绩单和中文成绩。用中文上课的专业，常常要HSK 4级或者5级，学校自己决定。',
      // Scholarship: jizqo.online/2025/06/2025-chinese-government-scholarship.html (June 2025); fees: school.cuecc.com/hunan/hnsyu/fee.html (2016)
      '冬天和春天：申请。中国政府奖学金一般从一月到三月底接受申请。大多数学校到春末或者夏初就不收材料了。学费呢？一年从一万元左右开始，学校的网站上有最新的数字。',
      // tibet.chinadaily.com.cn/2021-08/24/c_223591_2.htm (24 Aug 2021)
      '夏天：等两张纸。一张是录取通知书，一张是JW201表或者JW202表。拿着它们去办学生签证。要学习180天以上，就办X1签证。',
      '九月：到了！先别急着去吃火锅。三十天以内，要去办居留许可，学校的老师会告诉你去哪儿。',
    ],
    // iso.shupl.edu.cn/english/2020/0323/c3259a75750/page.htm (23 March 2020)
    key: [
      '💡 别这样做：',
      '不用签证进来旅游，再想在中国换成学生签证，是不行的。有问题，先问你们国家的中国大使馆。',
    ],
    rel: [toScholarship('中国政府奖学金（全额）'), toArticle('第一次去中国：签证、手机和钱')],
  },
  '一个专业，两个国家': {
    light: 'frost',
    emoji: '🧳',
    paras: [
      '前两年在武汉，早饭吃热干面；后两年在法国，早饭吃面包。毕业的时候，你手里可能有两张毕业证。有些大学真的可以这样读。',
      // ucedures.com/?pages_30/ (end of 2020)
      '它叫“中外合作办学”：一所中国大学和一所外国大学一起上课。2020年年底，这样的学校和项目有两千三百多个。',
      // totravelinchina.com/cities/hubei-province/wuhan-city/wuhan-university-whu.html (undated)
      // studyoverseaschina.com/universities/school/61/1/755/1/about-the-university.html (undated)
      '武汉大学和三十多所法国大学有合作。上海的同济大学更早：1907年，它开始的时候是一所德国人办的医学校。',
      '不过，合作有很多种。有的给两个学位，有的只给一个。有的要去两个国家，有的一直在中国上课，只是老师坐飞机来。',
      // en.moe.gov.cn/Specials/Review/GlobalPresence/201806/t20180606_338553.html (end of 2016)
      '回国以后，这个学位有用吗？2016年年底，中国已经和四十七个国家和地区说好，互相承认学位。你的国家在不在里面，要查一查。',
    ],
    key: ['💡 报名以前，问三个问题：', '我会得到几张毕业证？学费一共多少？每一年在哪儿上课？'],
    rel: [toArticle('中国最有名的大学在哪儿？'), toArticle('在中国读研究生')],
  },
  在中国读研究生: {
    light: 'blossom',
    paras: [
      '晚上十一点，实验室的灯还亮着。一个留学生在等结果，她的中国同学拿来了两碗方便面。很多研究生最好的朋友，就是这样认识的。',
      '在中国，硕士一般读两到三年，博士三到四年。第一年上课比较多，后来就要自己做研究。',
      // jizqo.online/2025/06/2025-chinese-government-scholarship.html (June 2025); age: usacsa.org/scholarship-to-china/ (2019)
      '钱从哪儿来？拿到中国政府奖学金的人，不用交学费，有地方住，有保险。2025年，硕士生每个月还有3000元，博士生3500元。年龄也有要求：读硕士一般要在三十五岁以下，读博士在四十岁以下。',
      '最重要的是找到一位老师。先读他的文章，再给他写一封短信：你是谁，你做过什么，你想研究什么。别怕写错一个字，怕的是不知道他在研究什么。',
      // english.siom.cas.cn/admissions/scholarships/buats/202104/t20210425_267576.html (25 April 2021)
      '有些大学可以自己推荐学生拿奖学金。所以，信里也可以问一句。',
    ],
    key: ['💡 写信的时候：', '短一点儿，真一点儿。同一封信，别发给二十位老师。'],
    rel: [toScholarship('地方政府奖学金'), toArticle('国际青年科创大赛面向全球报名，获奖项目可直通孵化计划')],
  },
});

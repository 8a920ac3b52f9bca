/*
 * Provides the articles on festivals, heritage, history and crafts, which written turns into
 * entries for the article screen. Their cards form a web: the history on one sheet and the Silk
 * Road both lead to the five heritage sites, and the paper-cut article and the festivals lead to
 * each other. Since toArticle fetches each card's icon and tag from headings, a change there
 * reaches the cards here without an edit.
 */
import { toArticle, toCity } from './cards';
import { written } from './written';

/**
 * Some titles promise a number that the text must keep. The festivals run from 春节 to 重阳节 and make
 * eight, a count repeated in the last paragraph. The heritage trip has four stops but five sites,
 * because Beijing counts twice, with the palace and the wall. Two source notes stand above key
 * instead of a paragraph, as they back the tip. The two Spring Festival dates in the first tip lie
 * 354 days apart, twelve lunar months, which shows why the day moves; they need replacing once
 * they have passed. Of the thirty-three Silk Road places twenty-two are in China, leaving eleven
 * for the other two countries.
 */
export const culture = written('culture', {
  八个传统节日: {
    light: 'evening',
    paras: [
      '中国的节日，常常可以用嘴来记。每个节日都有自己的味道。',
      '冬天快结束的时候，春节来了。大家都回家，桌子上全是菜，孩子们等着红包。十几天以后是元宵节，街上挂满了灯，碗里是甜甜的汤圆。',
      '四月初是清明节。人们去看看去世的家人，送上花，然后在外面走走，看看春天。',
      '夏天有端午节，大家看龙舟比赛，吃粽子，想起两千多年前的诗人屈原。后来是七夕，从前女孩子在这一天希望自己的手更巧，现在它像中国的情人节。再后来是中元节，有人在河上放一盏小灯，送给去世的家人。',
      '秋天，中秋节的月亮最圆。一家人一边吃月饼，一边看月亮。最后是重阳节：去爬山，看菊花，也别忘了给爷爷奶奶打个电话。',
      '数一数，一共八个。你最想在中国过哪一个？',
    ],
    // topmarks.co.uk/ChineseNewYear/WhenIsChineseNewYear.aspx
    key: [
      '💡 为什么日子每年不一样？',
      '除了清明节，这些节日都看月亮，不看太阳。2027年的春节是2月6日，2028年是1月26日。',
    ],
    rel: [toArticle('一把剪刀，一张红纸'), toArticle('一个周末看荆州')],
  },
  '一次旅行，五个世界遗产': {
    light: 'noon',
    paras: [
      // silkroadtrips.com/xian/attraction/terracotta-warriors-and-horses-museum.html (undated)
      '1974年，西安附近的几个农民在挖井。他们没有找到水，却找到了一个用土做的人。后来大家才知道，下面有一支军队：兵马俑。每个人的脸都不一样。',
      // About 60: china-coop.dpsgo.com/actualidad/tumbas-imperiales-de-xixia-fueron-inscritas-en-la-lista-del-patrimonio-mundial-de-la-unesco (July 2025)
      '中国有大约六十个世界遗产，一次看不完。我们选五个，坐火车从东往西走。',
      // novinite.com/articles/204330/The+Forbidden+City+in+Beijing+Opens+Doors+for+Visitors+on+May+1st (2020); the wall: fx361.cc/page/2012/0429/24185030.shtml (2012)
      '第一站，北京。故宫有六百岁了，里面有980座老房子。长城更大，一共两万多公里。别担心，你只要爬一小段，腿就会告诉你，从前的人多辛苦。',
      '第二站，洛阳的龙门石窟。河边的山上全是佛像，最小的比你的手还小。第三站，西安，去看那支安静的军队。',
      '最后一站在沙漠里：敦煌的莫高窟。外面只有黄色的沙子，走进山洞，到处都是一千多年前的画儿，蓝色的、绿色的，好像昨天才画完。',
    ],
    // modernnailsputnam.com/qa/are-you-allowed-in-the-forbidden-city.html (undated)
    key: ['💡 去以前：', '这些地方人很多，先在网上订票，带好护照。故宫一般星期一不开门。'],
    rel: [toArticle('一张纸上的中国历史'), toCity('北京')],
  },
  一张纸上的中国历史: {
    light: 'dawn',
    paras: [
      // All years: elgaronline.com/view/9781785363085/12_overview.xhtml (after gov.cn)
      '拿一张纸，画一条长长的线。最左边是四千年前，最右边是今天。现在，我们往线上写字。',
      '最左边写：夏、商、周。商朝的人有问题，就写在骨头上问天。今天的汉字，就是从那些字慢慢变来的。',
      '公元前221年，写一个“秦”。秦朝只有十几年，可是它把很多小国变成了一个大国，让大家写一样的字。然后是汉朝，四百多年。“汉语”和“汉字”的“汉”，就是这个字。',
      '中间写：唐、宋。唐朝的人喜欢写诗，宋朝的人喜欢喝茶、画山水。再往右，是元、明、清。故宫就是明朝建的。',
      '1911年的革命以后，中国没有皇帝了。1949年10月1日，中华人民共和国成立。',
      '看看你的线，今天只是最右边的一个小点儿。',
    ],
    key: ['💡 一起玩儿：', '在线的下面，写上你们国家的历史。李白写诗的时候，你们那儿的人在做什么？'],
    rel: [toArticle('丝绸之路，五千公里'), toArticle('一次旅行，五个世界遗产')],
  },
  '丝绸之路，五千公里': {
    light: 'evening',
    emoji: '🐫',
    paras: [
      // en.unesco.org/silkroad/content/changan-tian-shan-silk-road-corridor-has-been-inscribed-unesco-world-heritage-list (2014)
      '两千一百多年前，一个叫张骞的人离开长安，往西走。皇帝让他去找朋友。很多年以后，他才回到家。他带回来的不是金子，是消息：西边有很好的马，有葡萄酒，还有从来没听说过的国家。',
      '后来，骆驼走上了这条路。它们从长安，也就是今天的西安，一直走到中亚，大约五千公里。往西走的有丝绸，往东走的有葡萄、音乐和新的想法。',
      '很少有人从头走到尾。一个人走一段，把东西卖给下一个人，然后回家。每卖一次，丝绸就贵一点儿。所以到了罗马，它贵得让人吃惊。',
      // silk-road.com/the-routes-network-of-changan-tian-shan-corridor/ (undated)
      '这条路用了一千多年，后来船越来越多，骆驼越来越少。2014年，中国、哈萨克斯坦和吉尔吉斯斯坦一起，让它成了世界遗产。路上一共有三十三个地方，二十二个在中国。',
    ],
    key: ['💡 听一听：', '琵琶也是从这条路上来的。今天晚上，找一首琵琶的音乐听听吧。'],
    rel: [toArticle('一年两万列火车'), toArticle('一次旅行，五个世界遗产')],
  },
  '一把剪刀，一张红纸': {
    light: 'blossom',
    emoji: '✂️',
    paras: [
      '奶奶拿起一张红纸，折一下，再折一下。剪刀走了几步，她把纸打开：一条大鱼，在对你笑。她没有先画，鱼早就在她心里了。',
      '这是剪纸。过年的时候，人们把它放在窗户上，太阳一照，房间里也有了红色的鱼。为什么是鱼？“鱼”和“余”的声音一样。“年年有余”的意思是：希望每年都有剩下的钱和饭。',
      // Paper-cuts 2009: chinadragontours.com/category/china-guide/china-intangible-cultural-heritage/china-intangible-cultural-heritage-by-unesco (undated)
      // 44 entries: thatsmags.com/gba/post/38424/spring-festival-inscribed-as-unesco-intangible-cultural-heritage (Dec 2024)
      '2009年，剪纸进了联合国教科文组织的一张名单。到2024年年底，中国在这张名单上有四十四个项目，比哪个国家都多。有的要用耳朵，比如京剧；有的要用嘴，比如茶；有的全家一起做，比如过春节。',
      '这些东西不在博物馆里，在人的手上。没有人学，它们就没有了。所以奶奶最高兴的，是听到你说：“我也想试试。”',
    ],
    key: ['💡 试一试：', '把一张红纸折两次，在边上剪几个小口。打开看看，像不像一朵花？'],
    rel: [
      toArticle('八个传统节日'),
      { href: 'community.html', icon: '👋', tag: '社区交流', t: '中外社区分享' },
    ],
  },
});

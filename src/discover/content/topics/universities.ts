/*
 * Builds the content of one topic as a plain constant: a lead, figures, reading rows, fact cards
 * and links to neighbouring topics. The rows and most of the links come from calls that run once,
 * while the module loads, so there is no state and no order of calls to keep.
 */
import type { Topic } from '../../topic';
import { toCommunity, toTopic } from './neighbours';
import { toRead } from './rows';

/**
 * A figure is a pair of value and caption, both texts, so '2300+' can keep its plus sign. The
 * captions carry the year, which has to change together with the value.
 */
export const universities: Topic = {
  lead: '在中国学习，可以是一个月，也可以是几年。先想三件事：学什么，用什么语言，住在哪座城市。然后准备材料，等一封信。',
  figures: [
    // newsgd.com/culture/2017-03/04/content_166341755.htm
    ['205', '留学生来自这么多国家和地区（2016年）'],
    // ucedures.com/?pages_30/
    ['2300+', '和外国大学一起办的学校和专业（2020年）'],
    // en.moe.gov.cn/Specials/Review/GlobalPresence/201806/t20180606_338553.html
    ['47', '和中国互相承认学位的国家和地区（2016年）'],
  ],
  rows: [
    toRead('中国最有名的大学在哪儿？', '第一名不一定最适合你。'),
    toRead('去中国留学，学什么？', '十个留学生里，大约四个在学中文。'),
    toRead('从申请到开学，一步一步来', '九月开学，前一年秋天就要准备。'),
    toRead('一个专业，两个国家', '前两年早饭吃热干面，后两年吃面包。'),
    toRead('在中国读研究生', '晚上十一点，实验室的灯还亮着。'),
  ],
  facts: [
    {
      emoji: '📅',
      title: '申请时间',
      text: '很多学校九月开学，春末或者夏初就不收材料了。奖学金更早，一月就可以开始申请。',
    },
    {
      emoji: '🗣️',
      title: '语言要求',
      text: '用中文上课，常常要HSK 4级或者5级。有些专业用英语上课。每所学校自己决定。',
    },
    {
      emoji: '💰',
      title: '费用参考',
      // school.cuecc.com/hunan/hnsyu/fee.html (2016)
      text: '学费一年从一万元左右开始，学校不同，专业不同，数字也不同。请看学校自己的网站。',
    },
    {
      emoji: '❓',
      title: { key: 'discover.discoverShared.infoFAQ' },
      // iso.shupl.edu.cn/english/2020/0323/c3259a75750/page.htm
      text: '不用签证进中国，再换学生签证，行吗？——不行。出发以前就要办好。先问中国大使馆。',
    },
  ],
  related: [
    toTopic('scholarships', { tag: '留学资助', line: '学费和宿舍，谁来付？' }),
    toTopic('culture', { tag: '文化底蕴', line: '八个节日，五千公里' }),
    toTopic('cities', { tag: '区域发展', line: '六座城市，哪一座适合你？' }),
    toCommunity,
  ],
};

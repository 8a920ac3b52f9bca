/*
 * Describes the topic of contests and starting a company as data for one page. Its rows mix two
 * kinds: toNotice for things only announced, toRead for articles. Both helpers run when the module
 * loads, so the rows are finished objects by the time the topic is used.
 */
import type { Topic } from '../../topic';
import { toNews, toTopic } from './neighbours';
import { toNotice, toRead } from './rows';

/**
 * A notice has no article to draw on, so its emoji, tag and date are given by hand. For articles
 * those come from the heading, and only reads is added. The related cards replace just the line,
 * and for technology the emoji too; their tags and titles stay the shared ones.
 */
export const competitions: Topic = {
  lead: '你有一个好主意，或者你会用中文讲故事？中国每年有很多比赛，外国的年轻人也能参加。想开公司的人，还能找到办公室和懂法律的人。',
  figures: [
    ['50+', '国家级赛事项目'],
    ['80+', '国际行业展会'],
    // en.people.cn/n3/2017/0919/c90000-9270973.html: over three thousand in 2016
    ['200+', '创业孵化园区'],
  ],
  rows: [
    toNotice('competition', '国际大学生创新大赛：春天开始报名', {
      emoji: '💡',
      tag: '申报通知',
      line: '一队两个到十五个人，带一个自己的主意。',
      date: '2026-06-25',
      reads: 4680,
    }),
    toNotice('competition', '中非青年创新创业营：60个名额', {
      emoji: '🌍',
      tag: '合作公告',
      line: '在中国住几天，认识一起做事的朋友。',
      date: '2026-06-05',
      reads: 3210,
    }),
    toRead('广交会和进博会，去哪一个？', '一个卖中国的东西，一个把东西卖到中国。', { reads: 3890 }),
    toRead('在中国开公司，谁能帮你？', '桌子、会议室，还有懂法律的人。', { reads: 2980 }),
    toRead('想在中国创业？先看签证', '公司的名字可以明天再想。', { reads: 2540 }),
  ],
  facts: [
    {
      emoji: '📝',
      title: '报名方式',
      text: '比中文，问孔子学院。比主意，找一所中国大学，或者直接问主办方。',
    },
    {
      emoji: '🎯',
      title: '参赛门槛',
      // scribd.com/document/719304561 (2024)
      text: '很多比赛只要学生或者年轻人，常常不超过35岁。主意要是你们自己的。',
    },
    {
      emoji: '💰',
      title: '创业扶持',
      // en.people.cn/n3/2017/0919/c90000-9270973.html (2017), techgeekwire.com (2025)
      text: '有的城市帮新公司找办公室，小公司也可以少交税。每个地方不一样，要自己去问。',
    },
    {
      emoji: '❓',
      title: { key: 'discover.discoverShared.infoFAQ' },
      text: '中文不好，能参加吗？——比中文当然要会说。别的比赛，先看通知里写的是什么语言。',
    },
  ],
  related: [
    toTopic('universities', { line: '选学校，选专业，再到九月开学' }),
    toTopic('scholarships', { line: '学费和宿舍，谁来付？' }),
    toTopic('technology', { emoji: '🔬', line: '六种技术，能不能带回家？' }),
    toNews,
  ],
};

/*
 * Makes the articles of the technology screen from their lights and links, with headings looked up
 * by title in written.
 */
import { toArticle, toAssessment } from './cards';
import { written } from './written';

/**
 * Assessments are linked by an id such as tech-005, articles by their title. The address of the AI
 * teacher is relative and climbs one folder, so it depends on where the page showing it lies.
 */
export const technology = written('technology', {
  '新质生产力：从概念到产业化的中国路径': {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toArticle('智能制造与高端装备：从工厂自动化到工业互联'), toArticle('新的五年，中国想做什么？')],
  },
  新能源汽车产业链国际合作进入新阶段: {
    light: 'noon',
    key: ['', ''],
    paras: [],
    rel: [toAssessment('tech-005'), toArticle('肯尼亚的咖啡来中国')],
  },
  '人工智能与大模型：场景落地与开放平台': {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [
      { href: '../learn/ai-teacher.html', icon: '💬', tag: '学中文', t: '和 AI 老师聊天' },
      toArticle('新质生产力：从概念到产业化的中国路径'),
    ],
  },
  '农业科技出海：种业、农机与节水灌溉合作': {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toAssessment('tech-001'), toArticle('中非合作新一批项目落地')],
  },
  '智能制造与高端装备：从工厂自动化到工业互联': {
    light: 'frost',
    key: ['', ''],
    paras: [],
    rel: [toArticle('深圳，一座很年轻的城市'), toArticle('新质生产力：从概念到产业化的中国路径')],
  },
});

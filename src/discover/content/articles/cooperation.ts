import { toArticle, toCompetition, toScholarship } from './cards';
import { written } from './written';

export const cooperation = written('cooperation', {
  一年两万列火车: {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('丝绸之路，五千公里'), toArticle('新能源汽车产业链国际合作进入新阶段')],
  },
  '中国和非洲一起开会，说了什么？': {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toArticle('肯尼亚的咖啡来中国'), toScholarship('中国政府奖学金（全额）')],
  },
  '十五个国家，一个大市场': {
    light: 'noon',
    key: ['', ''],
    paras: [],
    rel: [toArticle('你的包裹为什么这么快？'), toArticle('广交会和进博会，去哪一个？')],
  },
  '你的包裹为什么这么快？': {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [toArticle('十五个国家，一个大市场'), toCompetition('中非跨境电商创业扶持计划')],
  },
  肯尼亚的咖啡来中国: {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('中国和非洲一起开会，说了什么？'), toArticle('广交会和进博会，去哪一个？')],
  },
});

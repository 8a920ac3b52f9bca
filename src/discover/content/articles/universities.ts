import { toArticle, toScholarship } from './cards';
import { written } from './written';

export const universities = written('universities', {
  '中国最有名的大学在哪儿？': {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [toArticle('去中国留学，学什么？'), toScholarship('中国政府奖学金（全额）')],
  },
  '去中国留学，学什么？': {
    light: 'noon',
    key: ['', ''],
    paras: [],
    rel: [toArticle('从申请到开学，一步一步来'), toArticle('一个专业，两个国家')],
  },
  '从申请到开学，一步一步来': {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toScholarship('中国政府奖学金（全额）'), toArticle('第一次去中国：签证、手机和钱')],
  },
  '一个专业，两个国家': {
    light: 'frost',
    key: ['', ''],
    paras: [],
    rel: [toArticle('中国最有名的大学在哪儿？'), toArticle('在中国读研究生')],
  },
  在中国读研究生: {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [toScholarship('地方政府奖学金'), toArticle('国际青年科创大赛面向全球报名，获奖项目可直通孵化计划')],
  },
});

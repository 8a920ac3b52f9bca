import { toArticle, toCity, toCompetition, toScholarship } from './cards';
import { written } from './written';

export const news = written('news', {
  '「十五五」规划纲要正式发布': {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toArticle('新的五年，中国想做什么？'), toArticle('肯尼亚的咖啡来中国')],
  },
  中非合作新一批项目落地: {
    light: 'noon',
    key: ['', ''],
    paras: [],
    rel: [toArticle('中国和非洲一起开会，说了什么？'), toArticle('农业科技出海：种业、农机与节水灌溉合作')],
  },
  '外国人来华工作许可与居留新政：一网通办流程上线': {
    light: 'frost',
    key: ['', ''],
    paras: [],
    rel: [
      toArticle('想在中国创业？先看签证'),
      { href: 'health.html', icon: '🏥', tag: '健康', t: '在中国看病' },
    ],
  },
  '国际青年科创大赛面向全球报名，获奖项目可直通孵化计划': {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [toCompetition('中非青年创新创业大赛'), toScholarship('中国政府奖学金（全额）')],
  },
  第140届广交会海外采购商开始报名: {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('广交会和进博会，去哪一个？'), toCity('广州')],
  },
});

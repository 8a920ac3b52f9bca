import { toArticle, toCompetition } from './cards';
import { written } from './written';

export const competitions = written('competitions', {
  '广交会和进博会，去哪一个？': {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('第140届广交会海外采购商开始报名'), toArticle('第一次去中国：签证、手机和钱')],
  },
  '在中国开公司，谁能帮你？': {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toArticle('想在中国创业？先看签证'), toCompetition('中非青年创新创业大赛')],
  },
  '想在中国创业？先看签证': {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [toArticle('在中国开公司，谁能帮你？'), toArticle('外国人来华工作许可与居留新政：一网通办流程上线')],
  },
});

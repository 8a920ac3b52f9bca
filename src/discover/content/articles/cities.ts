import { toArticle, toCity } from './cards';
import { written } from './written';

export const cities = written('cities', {
  '第一次去中国：签证、手机和钱': {
    light: 'noon',
    key: ['', ''],
    paras: [],
    rel: [toArticle('一个周末看荆州'), { href: 'health.html', icon: '🏥', tag: '健康', t: '在中国看病' }],
  },
  '海南，一个不一样的岛': {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('从上海开始的一张新地图'), toArticle('第一次去中国：签证、手机和钱')],
  },
  一个周末看荆州: {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('八个传统节日'), toCity('荆州')],
  },
  '深圳，一座很年轻的城市': {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [toArticle('早上广州，中午深圳，晚上香港'), toCity('深圳')],
  },
  '早上广州，中午深圳，晚上香港': {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toArticle('第一次去中国：签证、手机和钱'), toCity('广州')],
  },
});

import { toArticle, toCity } from './cards';
import { written } from './written';

export const culture = written('culture', {
  八个传统节日: {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('一把剪刀，一张红纸'), toArticle('一个周末看荆州')],
  },
  '一次旅行，五个世界遗产': {
    light: 'noon',
    key: ['', ''],
    paras: [],
    rel: [toArticle('一张纸上的中国历史'), toCity('北京')],
  },
  一张纸上的中国历史: {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toArticle('丝绸之路，五千公里'), toArticle('一次旅行，五个世界遗产')],
  },
  '丝绸之路，五千公里': {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('一年两万列火车'), toArticle('一次旅行，五个世界遗产')],
  },
  '一把剪刀，一张红纸': {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [
      toArticle('八个传统节日'),
      { href: 'community.html', icon: '💬', tag: '社区交流', t: '中外社区分享' },
    ],
  },
});

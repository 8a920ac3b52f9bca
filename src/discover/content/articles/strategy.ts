/*
 * Joins the strategy titles with their light and further reading, and gets tag, icon and date from
 * the strategy table through written.
 */
import { toArticle, toCity } from './cards';
import { written } from './written';

/**
 * The first two entries link to each other; that makes no loop, because toArticle is given a title
 * and not the finished article.
 */
export const strategy = written('strategy', {
  '新的五年，中国想做什么？': {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toArticle('2035年的中国会是什么样？'), toArticle('新质生产力：从概念到产业化的中国路径')],
  },
  '2035年的中国会是什么样？': {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [toArticle('新的五年，中国想做什么？'), toArticle('从月亮背面带回来的土')],
  },
  从月亮背面带回来的土: {
    light: 'frost',
    key: ['', ''],
    paras: [],
    rel: [toArticle('在中国读研究生'), toArticle('新质生产力：从概念到产业化的中国路径')],
  },
  '外国公司来中国，门开得多大？': {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('在中国开公司，谁能帮你？'), toArticle('从上海开始的一张新地图')],
  },
  从上海开始的一张新地图: {
    light: 'noon',
    key: ['', ''],
    paras: [],
    rel: [toArticle('海南，一个不一样的岛'), toCity('上海')],
  },
});

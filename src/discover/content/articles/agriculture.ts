import { toArticle, toAssessment, toCity } from './cards';
import { written } from './written';

export const agriculture = written('agriculture', {
  滴灌技术: {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toArticle('水肥一体化技术'), toAssessment('tech-004')],
  },
  水肥一体化技术: {
    light: 'noon',
    key: ['', ''],
    paras: [],
    rel: [toArticle('土壤墒情监测与智能灌溉'), toAssessment('tech-004')],
  },
  植保无人机: {
    light: 'frost',
    key: ['', ''],
    paras: [],
    rel: [toArticle('生物防治技术'), toArticle('联合收割机与农机社会化服务')],
  },
  土壤墒情监测与智能灌溉: {
    light: 'blossom',
    key: ['', ''],
    paras: [],
    rel: [toArticle('滴灌技术'), toAssessment('tech-004')],
  },
  地膜覆盖栽培技术: {
    light: 'frost',
    key: ['', ''],
    paras: [],
    rel: [toArticle('节水抗旱玉米品种选育'), toArticle('秸秆还田与保护性耕作')],
  },
  智能温室大棚: {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('水肥一体化技术'), toCity('北京')],
  },
  秸秆还田与保护性耕作: {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [toArticle('地膜覆盖栽培技术'), toArticle('联合收割机与农机社会化服务')],
  },
  生物防治技术: {
    light: 'noon',
    key: ['', ''],
    paras: [],
    rel: [
      toArticle('植保无人机'),
      { href: 'community.html', icon: '💬', tag: '社区交流', t: '中外社区分享' },
    ],
  },
  节水抗旱玉米品种选育: {
    light: 'evening',
    key: ['', ''],
    paras: [],
    rel: [toArticle('滴灌技术'), toArticle('农业科技出海：种业、农机与节水灌溉合作')],
  },
  联合收割机与农机社会化服务: {
    light: 'dawn',
    key: ['', ''],
    paras: [],
    rel: [
      toArticle('秸秆还田与保护性耕作'),
      { href: 'companies.html', icon: '🏭', tag: '企业', t: '企业与产品' },
    ],
  },
});

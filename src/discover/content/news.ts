import type { PictureName } from '../pictures';
import { articleHref, toCity, toScholarship } from './articles/cards';

/** What the texts of an item tell leads to an entry that says more. */
export type NewsItem = {
  categories: string;
  badge: 'coop' | 'study' | 'industry' | 'policy';
  picture: PictureName;
  href: string;
  date: string;
};

const scholarship = toScholarship('中国政府奖学金（全额）').href;
const cantonFair = articleHref('第140届广交会海外采购商开始报名');

export const news: NewsItem[] = [
  {
    // arynews.tv/china-to-implement-zero-tariffs-on-imports-from-53-african-countries (Feb 2026)
    categories: 'coop',
    badge: 'coop',
    picture: 'ship',
    href: articleHref('「十五五」规划纲要正式发布'),
    date: '2026-10-16',
  },
  {
    // wanbiaoku.com/new/7b2aee7474d6422e829b6b1c14caab54 (2024)
    categories: 'study',
    badge: 'study',
    picture: 'library',
    href: scholarship,
    date: '2026-10-12',
  },
  {
    // newscong.life/?p=5794 (Nov 2025), allafrica.com/stories/202601160059.html (Jan 2026)
    categories: 'coop',
    badge: 'coop',
    picture: 'railway',
    href: articleHref('中非合作新一批项目落地'),
    date: '2026-09-10',
  },
  {
    // gbc1.net/index.php/2026/01/20/looking-beyond-the-rosy-figure-of-348b-trade-between-china-and-africa-in-2025
    categories: 'policy',
    badge: 'industry',
    picture: 'containers',
    href: articleHref('新能源汽车产业链国际合作进入新阶段'),
    date: '2026-10-15',
  },
  {
    // fao.szpu.edu.cn/info/1241/1853.htm (2024), news.43b.com.cn/a/940377.html (2025)
    categories: 'policy',
    badge: 'policy',
    picture: 'shenzhen',
    href: articleHref('外国人来华工作许可与居留新政：一网通办流程上线'),
    date: '2026-09-20',
  },
  {
    // guruwaraya.lk/2025/03/chinese-scholarships-2025.html
    categories: 'study',
    badge: 'study',
    picture: 'students',
    href: articleHref('国际青年科创大赛面向全球报名，获奖项目可直通孵化计划'),
    date: '2026-10-11',
  },
  {
    // globaltimes.cn/page/202409/1320457.shtml, en.people.cn/n3/2024/0930/c90000-20225399.html
    categories: 'coop',
    badge: 'coop',
    picture: 'crane',
    href: cantonFair,
    date: '2026-09-29',
  },
  {
    // No source names a month: universities differ.
    categories: 'study',
    badge: 'study',
    picture: 'readers',
    href: articleHref('从申请到开学，一步一步来'),
    date: '2026-10-11',
  },
];

/** Where the four dates lead. Fairs of Jingzhou: smshuichan.com (2023); dates of the Canton Fair: tass.com/press-releases/971165. */
export const upcoming = [
  toCity('荆州').href,
  cantonFair,
  scholarship,
  articleHref('中国和非洲一起开会，说了什么？'),
];

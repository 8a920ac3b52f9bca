import chinese from 'chinese:discover.cityDetail';
import { detailOf } from '../kept';
import type { PictureName } from '../pictures';
import { entry } from '../title';
import { counted, type Text } from '../tt';
import { toCity, toCompetition, toScholarship } from './articles/cards';
import { cityFigures } from './city-figures';

/** What a card of a city is about. */
export type Category = 'tour' | 'industry' | 'biz' | 'edu';

export type CityCard = {
  icon: string;
  t: Text;
  href: string;
  cat?: Category;
  sub?: Text;
  photo?: PictureName;
  /** Another city, by its name. */
  city?: string;
  /** Says what a click does, unless it shows more of the same. */
  more?: Text;
};

export type City = {
  region?: Text;
  tagline: Text;
  emoji: string;
  en?: string;
  /** Two short lines on the picture. */
  side?: string;
  heroImg?: PictureName;
  /** How the picture stands behind the words: what goes on below it, its shade, and what to look at on a phone. */
  look?: { '--ground': string; '--shade': string; '--look-at': string };
  pop?: number;
  gdp?: number;
  univ?: number;
  /** About how many yuan one person needs a month; where nobody has counted them, how dear the city is beside the others. */
  cost?: number | Text;
  paras: Text[];
  feat: Text[];
  rel: CityCard[];
};

const named = counted('discover.cityDetail', chinese);

/** What a city says in every language, by the beginning of its keys. */
function said(prefix: string): Pick<City, 'region' | 'tagline' | 'paras' | 'feat'> {
  const text = (field: string) => named(`${prefix}_${field}`);
  return {
    region: text('tagRegion'),
    tagline: text('tagline'),
    paras: [text('para1'), text('para2')],
    feat: [text('study'), text('job'), text('intl')],
  };
}

const university = (name: string, english: string, photo: PictureName): CityCard => ({
  icon: '🎓',
  t: `${name} ${english}`,
  href: entry('university-detail', name),
  photo,
});

const city = (name: string, english: string, photo: PictureName): CityCard => ({
  ...toCity(name),
  city: name,
  t: `${name} ${english}`,
  photo,
});

const beijing = city('北京', 'Beijing', 'beijing');
const shanghai = city('上海', 'Shanghai', 'shanghai');
const guangzhou = city('广州', 'Guangzhou', 'guangzhou');
const shenzhen = city('深圳', 'Shenzhen', 'shenzhen');
const wuhan = city('武汉', 'Wuhan', 'wuhan');
const jingzhou = city('荆州', 'Jingzhou', 'jingzhou');

const event = (title: string, icon: string): CityCard => ({ icon, t: title, href: detailOf('event', title) });

/** A sight leads to the paragraph that tells of it. */
const sightOfJingzhou = (t: string, sub: string, photo: PictureName, paragraph: number): CityCard => ({
  icon: '📍',
  t,
  sub,
  photo,
  cat: 'tour',
  href: `${detailOf('city', '荆州')}#about-${paragraph}`,
});

export const cities: Record<string, City> = {
  北京: {
    ...said('bj'),
    emoji: '🏯',
    en: 'Beijing',
    side: '北方之都\n长城脚下',
    heroImg: 'beijing',
    look: { '--ground': '#0c4650', '--shade': '12 44 66', '--look-at': '58%' },
    ...cityFigures.北京,
    cost: named('costHigh'),
    rel: [
      university('北京大学', 'Peking University', 'library'),
      toScholarship('中国政府奖学金（全额）'),
      shanghai,
      wuhan,
    ],
  },
  上海: {
    ...said('sh'),
    emoji: '🌃',
    en: 'Shanghai',
    side: '长江入海\n东方明珠',
    heroImg: 'shanghai',
    look: { '--ground': '#1b1a55', '--shade': '20 18 66', '--look-at': '50%' },
    ...cityFigures.上海,
    cost: named('costHighest'),
    rel: [toScholarship('地方政府奖学金'), beijing, shenzhen, event('非洲留学生中国大学开放日', '🎓')],
  },
  广州: {
    ...said('gz'),
    emoji: '🌺',
    en: 'Guangzhou',
    side: '南国羊城\n珠江之畔',
    heroImg: 'guangzhou',
    look: { '--ground': '#0a4f4a', '--shade': '6 58 60', '--look-at': '55%' },
    ...cityFigures.广州,
    cost: named('costMiddle'),
    rel: [
      university('中山大学', 'Sun Yat-sen University', 'library'),
      event('跨境电商展销会（秋季）招展', '🛍️'),
      shenzhen,
      beijing,
    ],
  },
  深圳: {
    ...said('sz'),
    emoji: '🌆',
    en: 'Shenzhen',
    side: '海边新城\n年轻之都',
    heroImg: 'shenzhen',
    look: { '--ground': '#0a4f4a', '--shade': '10 66 66', '--look-at': '42%' },
    ...cityFigures.深圳,
    rel: [
      toCompetition('中非青年创新创业大赛 2026'),
      guangzhou,
      shanghai,
      university('深圳大学', 'Shenzhen University', 'library'),
    ],
  },
  武汉: {
    region: '湖北省会',
    // english.wuhan.gov.cn (2021): where the Han joins the Yangtze
    tagline: '长江和汉江在这里见面',
    emoji: '🌸',
    en: 'Wuhan',
    side: '江汉相会\n百湖之城',
    heroImg: 'wuhan',
    look: { '--ground': '#0a4f4a', '--shade': '46 32 84', '--look-at': '64%' },
    ...cityFigures.武汉,
    paras: [
      // 223, and the poets: en.chinaculture.org/chineseway/2014-01/02/content_503707_2.htm (2014)
      '早上，武汉人在路边吃热干面，这叫“过早”。吃完以后，去看看黄鹤楼。第一座黄鹤楼是223年建的。李白来过这里，还写了诗。你也可以写一句，写给家里人就行。',
      // East Lake: icdle.org/travel.html; blossom: totravelinchina.com (both undated)
      '三月中，武汉大学的樱花开了。夏天很长，也很热，大家都去东湖边吹风。春天和秋天更舒服。武汉在北京到广州的高铁线上，去哪儿都方便。',
    ],
    feat: [
      '八十多所大学和学院，生活也不贵。',
      '汽车、钢铁，还有做新技术的“光谷”。',
      // fx361.com/page/2019/0902/5493701.shtml (2019)
      '2019年，法国在中国的投资有三分之一在这里。',
    ],
    rel: [
      university('武汉大学', 'Wuhan University', 'campus'),
      university('华中科技大学', 'HUST', 'library'),
      jingzhou,
      beijing,
    ],
  },
  荆州: {
    region: '湖北南部',
    tagline: '城墙、江水和老故事',
    emoji: '🏯',
    en: 'Jingzhou',
    side: '楚国故都\n长江之滨',
    heroImg: 'jingzhou',
    look: { '--ground': '#083f40', '--shade': '62 22 26', '--look-at': '63%' },
    ...cityFigures.荆州,
    cost: named('costLow'),
    paras: [
      // 689 to 278 BC: online.flipbuilder.com/mpdm/dyxf (undated); the wall: jzgcly.com/tourismWeb/jqjs_gcq-en.html (undated)
      '两千多年以前，荆州是楚国的首都。今天，老城外面还有十一公里长的城墙，一共六个门。你可以在上面慢慢走，看城里的树和房子。',
      // Silk: waa.ox.ac.uk/XDB/tours/china22.asp; pagoda: goodconstellations.com; train: chinahighlights.com (2012)
      '下午去荆州博物馆，看两千三百年前的丝绸。太阳快下山了，就去江边的万寿宝塔走走，再吃一碗鱼汤面。从武汉坐火车来，不到两个小时。春天和秋天最舒服。',
    ],
    feat: ['七所大学和学院，生活不贵。', '农业、食品和新技术。', '一出门，就能练习中文。'],
    rel: [
      sightOfJingzhou('荆州古城墙', '十一公里长，六座城门', 'cityWall', 1),
      sightOfJingzhou('万寿宝塔', '江边的塔，1551年建成', 'pagoda', 2),
      sightOfJingzhou('荆州博物馆', '两千三百年前的丝绸', 'silk', 2),
      {
        icon: '🌾',
        t: '稻田里的技术',
        sub: '在你的国家能用吗？',
        photo: 'harvest',
        cat: 'industry',
        href: 'tech-adaptation.html',
      },
      {
        icon: '🤝',
        t: '长江上的生意',
        sub: '找合作伙伴',
        photo: 'river',
        cat: 'biz',
        href: 'cooperation.html',
      },
      {
        icon: '🎓',
        t: '去中国读大学',
        sub: '荆州有七所大学和学院',
        photo: 'library',
        cat: 'edu',
        href: 'universities.html',
      },
    ],
  },
};

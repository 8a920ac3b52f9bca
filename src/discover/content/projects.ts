import chinese from 'chinese:discover.projects';
import type { TextBelow } from '@/lib/text-key';
import { counted, type Keyed } from '../tt';

export type SmallIndustryProject = {
  /** The tabs that show it. */
  cat: readonly ('micro' | TextBelow<'discover.projects.cat'>)[];
  emoji: string;
  name: Keyed;
  en: string;
  invest: Keyed;
  investNote: Keyed;
  lv: Keyed;
  lvClass: 'lv1' | 'lv2';
  metrics: [label: Keyed, value: Keyed][];
  /** What to buy in China. */
  parts: Keyed;
  market: Keyed;
  caseTitle: Keyed;
  caseText: Keyed;
  src: Keyed;
};

/** All texts stand in one list: first those that several projects share, in this order, then ten of each project. */
const shared = [
  ...(['from20000', 'from30000', 'from25000', 'from10000', 'large'] as const),
  ...(['small', 'plant'] as const),
  ...(['start', 'place', 'learning', 'margin', 'gain', 'income'] as const),
  ...(['days', 'aWeekOrTwo', 'weeks', 'tenDaysToThreeMonths', 'months', 'monthsWithMaker'] as const),
];
type Shared = (typeof shared)[number];

const named = counted('discover.projects', chinese);
const text = (place: number) => named(`v${place}`);
const common = (name: Shared) => text(shared.indexOf(name));

type Own = Pick<SmallIndustryProject, 'cat' | 'emoji' | 'en'> & {
  invest: Shared;
  learning: Shared;
  /** What the last figure tells; the margin unless given. */
  last?: Shared;
};

/** The amounts to begin with are orders of magnitude, without a source. */
const table: Own[] = [
  {
    // innovatorsunder35.com/the-list/evans-wadongo (2013); voa.pangea-cms.com, "Light to Africans Off the Grid" (2010)
    cat: ['micro', 'energy'],
    emoji: '💡',
    en: 'LED & solar lamp assembly',
    invest: 'from20000',
    learning: 'aWeekOrTwo',
  },
  {
    // theelectricityhub.com/?p=94928 (2024); setpile.com/news/hard-times-for-pay-as-you-go-model (2024);
    // verasol.org/publications/shs-kits-quality-standards/
    cat: ['micro', 'energy'],
    emoji: '🔋',
    en: 'Off-grid solar kits retail & rental',
    invest: 'from30000',
    learning: 'days',
  },
  {
    // reportify.ai/news/1156281374135685120 (2025); docslib.org/doc/1922811 (Ghana)
    cat: ['micro', 'daily'],
    emoji: '🎧',
    en: '3C accessories',
    invest: 'from20000',
    learning: 'days',
  },
  {
    // ntu.edu.sg/cas, "East African Community to raise common external tariff for finished goods" (2022)
    cat: ['micro', 'daily'],
    emoji: '🔌',
    en: 'Daily goods SKD assembly',
    invest: 'from20000',
    learning: 'days',
  },
  {
    // appropedia.org/Small_Scale_Vegetable_Oil_Extraction_6 (1995); dierosoil.tripod.com/agroenterprise/flour.htm
    cat: ['micro', 'agri'],
    emoji: '🥜',
    en: 'Agro-processing',
    invest: 'from25000',
    learning: 'weeks',
  },
  {
    // plan-international.org/ghana/case-studies/mobile-phone-repair-skills-help-young-people-earn-income/ (2021);
    // nosce-phonerepair.blogspot.com/2011/06/how-we-make-money-from-mobile-phone.html
    cat: ['micro', 'agri'],
    emoji: '🔧',
    en: 'Equipment repair & refurbishment',
    invest: 'from10000',
    learning: 'tenDaysToThreeMonths',
  },
  {
    // engineeringforchange.org/solutions/product/makiga-stabilized-soil-block-press (2024);
    // news.scienceafrica.co.ke, "Kenya: interlocking blocks technology"; kenyahomesguide.com/1233/interlocking-blocks-kenya/
    cat: ['micro', 'build'],
    emoji: '🧱',
    en: 'Basic building materials',
    invest: 'from30000',
    learning: 'aWeekOrTwo',
  },
  {
    // businessdailyafrica.com, "Student rides on plastics ban" (2018); standardmedia.co.ke/article/2001291149 (2018)
    cat: ['micro', 'build'],
    emoji: '🛍️',
    en: 'Packaging materials',
    invest: 'from20000',
    learning: 'days',
  },
  {
    // businessdailyafrica.com: "Motorcycle prices set to increase" (2014), "Car & General begins assembly" (2013),
    // "C&G plans manufacture of motorcycles in Kenya" (2022)
    cat: ['ckd'],
    emoji: '🏍️',
    en: 'Motorcycle CKD assembly',
    invest: 'large',
    learning: 'months',
    last: 'gain',
  },
  {
    // howwemadeitinafrica.com, "Potential for Kenya to ramp up manufacturing" (2019);
    // usa.chinadaily.com.cn/business/2015-04/20/content_20478357_2.htm
    cat: ['ckd'],
    emoji: '📺',
    en: 'TV & consumer electronics CKD',
    invest: 'large',
    learning: 'months',
    last: 'gain',
  },
  {
    // pv-magazine.com/2020/09/28/solar-module-factory-begins-production-in-burkina-faso/; taiyangnews.info (2020)
    cat: ['ckd', 'energy'],
    emoji: '☀️',
    en: 'Solar panel & street light assembly',
    invest: 'large',
    learning: 'monthsWithMaker',
    last: 'income',
  },
];

export const projects = table.map(
  ({ cat, emoji, en, invest, learning, last = 'margin' }, row): SmallIndustryProject => {
    let place = shared.length + row * 10;
    const next = () => text(place++);
    const isSmall = cat.includes('micro');
    return {
      cat,
      emoji,
      name: next(),
      en,
      invest: common(invest),
      investNote: next(),
      lv: common(isSmall ? 'small' : 'plant'),
      lvClass: isSmall ? 'lv1' : 'lv2',
      metrics: [
        [common('start'), next()],
        [common('place'), next()],
        [common('learning'), common(learning)],
        [common(last), next()],
      ],
      parts: next(),
      market: next(),
      caseTitle: next(),
      caseText: next(),
      src: next(),
    };
  },
);

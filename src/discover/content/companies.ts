import type { TextKey } from '@/lib/text-key';

type Text = keyof typeof import('../texts/companies.json')['discover']['companies'] & string;
export const say = (name: Text): TextKey => `discover.companies.${name}` as TextKey;

export type Company<Id extends string = string> = {
  /** Names it in addresses, and its texts. */
  id: Id;
  emoji: string;
  /** Which chip of the hub shows it. */
  industry: 'agri' | 'machinery' | 'food';
  /** The tabs of the list that show it. */
  categories: string;
  name: TextKey;
  tag: TextKey;
  href: string;
};

/** Two that exist. What they make is weighed against a region. */
export const featured: Company<'feat1' | 'feat2'>[] = [
  {
    // gulfnews.com, "Yuan Longping, scientist symbolising Chinese food security" (2021), globaltimes.cn/page/201912/1173002.shtml
    id: 'feat1',
    emoji: '🌾',
    industry: 'agri',
    categories: 'seed agri',
    name: say('feat1Title'),
    tag: say('feat1Tag'),
    href: 'tech-adaptation.html',
  },
  {
    // qiwenreping.com/english/2018-07/20/c_137337945.htm, chinatoday.com.cn/english/economy/2014-05/05/content_617194.htm
    id: 'feat2',
    emoji: '🚜',
    industry: 'machinery',
    categories: 'machinery agri',
    name: say('feat2Title'),
    tag: say('feat2Tag'),
    href: 'tech-adaptation.html',
  },
];

type Firm = Company<'firm1' | 'firm2' | 'firm3'> & {
  /** What to do before paying a company like this one. */
  advice?: TextKey[];
};

/** Examples of what others could tell of themselves. */
export const firms: Firm[] = [
  {
    id: 'firm1',
    emoji: '🌾',
    industry: 'agri',
    categories: 'agri seed',
    name: say('firm1Name'),
    tag: say('firm1Tag'),
    href: '#firm1',
    advice: [say('firm1Try'), say('firm1Ask')],
  },
  {
    id: 'firm2',
    emoji: '🍜',
    industry: 'food',
    categories: 'food agri',
    name: say('firm2Name'),
    tag: say('firm2Tag'),
    href: '#firm2',
    advice: [say('firm2Try'), say('firm2Ask')],
  },
  {
    id: 'firm3',
    emoji: '🚜',
    industry: 'machinery',
    categories: 'machinery',
    name: say('firm3Name'),
    tag: say('firm3Tag'),
    href: 'tech-adaptation.html',
  },
];

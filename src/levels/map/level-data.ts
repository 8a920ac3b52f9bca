/** What the level map consists of: villages on the way, and eight types of questions in each. */

export type TypeKey =
  'single' | 'multi' | 'dictation' | 'sort' | 'findErr' | 'illSent' | 'translate' | 'read';

export type Explanation = { word: string; trans: string; def: string; tip: string };

type Item<Type extends TypeKey, Own> = { type: Type; cat: string; ex: Explanation } & Own;
type SingleItem = Item<'single', { q: string; opts: string[]; ans: number; speak: string }>;
type MultiItem = Item<'multi', { q: string; opts: string[]; ans: number[] }>;
export type DictationItem = Item<'dictation', { speak: string; answer: string; alt: string[]; hint: string }>;
type SortItem = Item<'sort', { q: string; blocks: string[]; answer: string[]; speak: string }>;
type FindErrItem = Item<'findErr', { q: string; tokens: { t: string; ok: boolean }[]; ans: number }>;
type IllSentItem = Item<'illSent', { q: string; sentence: string; valid: boolean }>;
type TranslateItem = Item<'translate', { dir: 'cn2en' | 'en2cn'; q: string; opts: string[]; ans: number }>;
type ReadItem = Item<'read', { passage: string; q: string; opts: string[]; ans: number }>;
export type LevelMapItemRecord =
  SingleItem | MultiItem | DictationItem | SortItem | FindErrItem | IllSentItem | TranslateItem | ReadItem;

export type VillageRecord = {
  v: number;
  name: string;
  sub: string;
  goal: string;
  /** One emoji: the chief of the village. */
  chief: string;
  tag: string;
  /** Exams that ask about as much. */
  refs: string;
  color: string;
  total: number;
};
export type LevelTypeRecord = { key: string; name: string; icon: string };
export type Bank = Record<string, Record<string, LevelMapItemRecord[]>>;

export type LevelData = {
  LEVELS: VillageRecord[];
  TYPES: LevelTypeRecord[];
  TYPE_COLOR: Record<string, string>;
  BANK: Bank;
  /** Questions to answer before a village is cleared, and the share of right answers among them. */
  PASS_REQ: number;
  ACC_REQ: number;
  /** Questions of the test over all villages. */
  TEST_COUNT: number;
};

/** So many questions have to be answered before a village is cleared, with this share of them right. */
export const clearing = { answers: 60, accuracy: 0.8 };

/** The village from which on learners read the question itself. */
export const firstReaders = 2;

export const typeKeys: readonly TypeKey[] = [
  'single',
  'multi',
  'dictation',
  'sort',
  'findErr',
  'illSent',
  'translate',
  'read',
];

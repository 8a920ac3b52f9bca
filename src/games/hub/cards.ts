/** What the cards of the hub tell beside their texts. */
import type { Key } from '@/lib/keys';
import { prefsKey } from '../shared/prefs-key';

export const skills = ['listen', 'oral', 'read', 'write'] as const;
export type Skill = (typeof skills)[number];
export type Filter = 'all' | Skill;

export type HubCardRecord = {
  section: 1 | 2;
  skills: readonly Skill[];
  /** In minutes. */
  lasts?: string;
  isNew?: boolean;
  /** Beside the title where that isn't Chinese. */
  chinese?: string;
  /** Where the game keeps a level of its own; until then it begins at the learner's. */
  keeps?: Key;
  /** Of a running game. */
  picture?: string;
};

const pictureOf = (name: string) => `/assets/images/games/game-${name}.webp`;

const cards: Record<string, HubCardRecord> = {
  'word-rain': {
    section: 1,
    skills: ['listen', 'oral', 'read', 'write'],
    lasts: '3–4',
    chinese: '词语雨',
    picture: pictureOf('word-rain'),
  },
  'cartes-paires': {
    section: 1,
    skills: ['read', 'listen'],
    lasts: '1–2',
    chinese: '词卡',
    picture: pictureOf('cartes-paires'),
  },
  'roue-eclair': {
    section: 1,
    skills: ['read', 'write'],
    lasts: '1–2',
    chinese: '闪电转盘',
    keeps: prefsKey('roue'),
    picture: pictureOf('roue-eclair'),
  },
  'touche-image': {
    section: 2,
    skills: ['listen', 'read'],
    lasts: '1',
    isNew: true,
    chinese: '点图片',
    keeps: prefsKey('touche'),
    picture: pictureOf('touche-image'),
  },
  market: { section: 2, skills: ['oral', 'listen'] },
};

export const cardOf = (id: string): HubCardRecord => cards[id] ?? { section: 2, skills: [] };

export const isShown = ({ skills }: HubCardRecord, filter: Filter) =>
  filter === 'all' || skills.includes(filter);

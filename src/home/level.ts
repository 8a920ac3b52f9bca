import { currentLocale } from '@/i18n/t';
import type { Locale } from '@/lib/locale';
import { readText, safeStore } from '@/lib/storage';
import { type LevelKey, STD_NUM } from './level-standard';

export type LevelEntry = {
  /** The training level that other screens read: "1" to "7", where "7" stands for the band 7–9. */
  id: string;
  label: string;
  key: LevelKey;
};

/** The levels that the home screen offers. */
export const LEVELS: LevelEntry[] = [{ id: '1', label: 'HSK 1', key: 'l1' }];

export const levelOf = (id: string) => LEVELS.find((level) => level.id === id);

export const storedLevel = (store = safeStore()) => levelOf(readText(store, 'trainLevel')) ?? LEVELS[0]!;

export const shortLabel = ({ id }: LevelEntry) => (id === '7' ? 'HSK7–9' : `HSK${id}`);

export const guideTexts = {
  fr: {
    yourLevel: 'Votre niveau',
    changeLevel: 'Changer de niveau',
    what: 'Ce que dit le standard officiel',
    can: 'Tâches que vous pouvez accomplir',
    native: 'Sujets abordés à ce niveau',
    words: 'mots',
    chars: 'caractères',
    gram: 'points de grammaire',
    level: 'Niveau',
    more: 'Détails ⌄',
    less: 'Réduire ⌃',
    source:
      'Source : 国际中文教育中文水平等级标准 · GF 0025—2021 (教育部 / 国家语委) — chiffres cumulés à la fin du niveau.',
  },
  en: {
    yourLevel: 'Your level',
    changeLevel: 'Change level',
    what: 'What the official standard says',
    can: 'Tasks you can handle at this level',
    native: 'Topics covered at this level',
    words: 'words',
    chars: 'characters',
    gram: 'grammar points',
    level: 'Level',
    more: 'Details ⌄',
    less: 'Hide ⌃',
    source:
      'Source: 国际中文教育中文水平等级标准 · GF 0025—2021 (教育部 / 国家语委) — figures are cumulative at the end of the level.',
  },
  'zh-CN': {
    yourLevel: '你的水平',
    changeLevel: '更改水平',
    what: '官方标准描述',
    can: '你能完成的交际任务',
    native: '本级话题范围',
    words: '个词',
    chars: '个汉字',
    gram: '个语法点',
    level: '级别',
    more: '详情 ⌄',
    less: '收起 ⌃',
    source:
      '出处：国际中文教育中文水平等级标准 · GF 0025—2021（教育部 / 国家语委）— 数字为该级结束时的累计值。',
  },
};

export function uiLocale(code = currentLocale()): Locale {
  if (/^en/i.test(code)) return 'en';
  return /^zh/i.test(code) ? 'zh-CN' : 'fr';
}

/** "300 mots · 246 caractères" */
export function barCounts({ key }: LevelEntry, locale: Locale): string {
  const { words, chars } = guideTexts[locale];
  return `${STD_NUM[key].words} ${words} · ${STD_NUM[key].chars} ${chars}`;
}

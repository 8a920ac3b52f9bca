/** What a new visitor chooses, and the way through the steps. */
export const steps = ['lang', 'level', 'tour', 'ready'] as const;
export type Step = (typeof steps)[number];

export const languages = {
  fr: {
    locale: 'fr',
    badge: 'FR',
    label: 'Français',
    note: 'Interface et consignes en français',
  },
  en: {
    locale: 'en',
    badge: 'EN',
    label: 'English',
    note: 'Interface and instructions in English',
  },
  zh: { locale: 'zh-CN', badge: '中', label: '中文', note: '界面与练习说明使用中文' },
} as const;
export type Language = keyof typeof languages;

/** The training level that each answer starts with. */
export const levels = { zero: '1', hsk1: '1', hsk2: '2', hsk3: '3', unknown: '1' } as const;
export type Level = keyof typeof levels;

/** Pictures and texts of the tour; `portrait` pictures are shown whole. Where there are words to read, each language has its own. */
export const slides: { name: SlideName; picture: string; portrait?: boolean; hasWords?: boolean }[] = [
  { name: 'path', picture: 'images/onboarding/training_1280.webp' },
  { name: 'games', picture: 'images/onboarding/hub_1280.webp', hasWords: true },
  { name: 'exams', picture: 'images/onboarding/exams_1280.webp', hasWords: true },
  { name: 'teachers', picture: 'images/onboarding/assistant_1280.webp' },
  { name: 'languages', picture: 'images/onboarding/index_en_1280.webp' },
];
export const pictureIn = (lang: Language, { picture, hasWords }: (typeof slides)[number]): string =>
  hasWords && lang !== 'en' ? picture.replace('_1280', `_${lang}_1280`) : picture;
export type SlideName = 'path' | 'games' | 'exams' | 'teachers' | 'languages';

export type Visit = { lang: Language; level: Level; slide: number; step: Step; accountOpen: boolean };
export const beginning: Visit = { lang: 'en', level: 'zero', slide: 0, step: 'lang', accountOpen: false };

export type Move =
  'toLevel' | 'backLang' | 'toTour' | 'prevSlide' | 'nextSlide' | 'backTour' | 'start' | 'skip' | 'finish';

/** Where a button leads. Skipping and finishing end the visit, and change nothing here. */
export function move(visit: Visit, by: Move): Visit {
  const to = (step: Step): Visit => ({ ...visit, step, accountOpen: false });
  switch (by) {
    case 'toLevel':
      return to('level');
    case 'backLang':
      return to('lang');
    case 'toTour':
    case 'backTour':
      return to('tour');
    case 'prevSlide':
      return visit.slide > 0 ? { ...visit, slide: visit.slide - 1 } : to('level');
    case 'nextSlide':
      return visit.slide < slides.length - 1 ? { ...visit, slide: visit.slide + 1 } : to('ready');
    case 'start':
      return { ...visit, accountOpen: true };
    default:
      return visit;
  }
}

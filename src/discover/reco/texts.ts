/*
 * Holds the wording around the cards in each language, and the topic names used in the reasons.
 * The block carries these texts itself, and fill puts values into the braces, so a translation
 * must keep the names lv, t and n.
 */
import type { Locale } from '@/lib/locale';
import type { Topic } from './pool';

type Texts = {
  heading: string;
  level: string;
  /**
   * Here t is a label from topicLabels, so it is French even in an English sentence: You browsed «
   * villes ».
   */
  topic: string;
  popular: string;
  /**
   * The last resort when no other reason is left, and the only one that may stand on several
   * cards.
   */
  editorial: string;
  /**
   * Here n is the sum of the views that have a topic, not of all pages opened.
   */
  withHistory: string;
  withoutHistory: string;
};

/** The block speaks the language of the menu beside it, before any dictionary is there. */
export const texts: Record<Locale, Texts> = {
  fr: {
    heading: 'Recommandé pour toi',
    level: 'Ton niveau HSK {lv}',
    topic: 'Tu as consulté « {t} »',
    popular: 'Populaire cette semaine',
    editorial: "Sélection de l'équipe",
    withHistory: 'Choisi selon ton niveau HSK {lv} et tes {n} dernières visites.',
    withoutHistory: 'Choisi pour couvrir apprendre, métier, ville et culture.',
  },
  en: {
    heading: 'Recommended for you',
    level: 'Your HSK {lv} level',
    topic: 'You browsed « {t} »',
    popular: 'Popular this week',
    editorial: 'Team pick',
    withHistory: 'Picked from your HSK {lv} level and your last {n} visits.',
    withoutHistory: 'Picked to cover learning, business, city and culture.',
  },
  'zh-CN': {
    heading: '为你推荐',
    level: '你的 HSK {lv} 级',
    topic: '你看过「{t}」',
    popular: '本周热门',
    editorial: '团队精选',
    withHistory: '根据你的 HSK {lv} 级和最近 {n} 次浏览挑选。',
    withoutHistory: '覆盖学习、企业、城市与文化。',
  },
};

/** French in every language, like the tags of the cards. */
export const topicLabels: Record<Topic, string> = {
  learn: 'apprendre',
  business: 'entreprises',
  cities: 'villes',
  culture: 'culture',
  tech: 'technologie',
  agriculture: 'agriculture',
  study: 'études',
  news: 'actualités',
  event: 'événements',
  community: 'communauté',
  health: 'santé',
};

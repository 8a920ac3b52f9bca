import type { Locale } from '@/lib/locale';
import type { Category, CityCard } from '../content/cities';

/** The cards of a category, or of `all`, whose words hold what is searched for. */
export function cardsFor(
  cards: readonly CityCard[],
  category: Category | 'all',
  query: string,
  wordsOf: (card: CityCard) => string,
): CityCard[] {
  const wanted = query.trim().toLowerCase();
  return cards.filter(
    (card) => (category === 'all' || card.cat === category) && wordsOf(card).toLowerCase().includes(wanted),
  );
}

const short = (locale: Locale, more?: Intl.NumberFormatOptions) =>
  new Intl.NumberFormat(locale, { notation: 'compact', maximumSignificantDigits: 2, ...more });

/** `22 M` in French, `2200万` in Chinese. */
export const people = (count: number, locale: Locale): string => short(locale).format(count);

/** `¥5.2T` in English, `¥5.2万亿` in Chinese. In French one counts in « milliards » even where there are thousands of them. */
export function yuan(sum: number, locale: Locale): string {
  if (locale === 'fr') return `${(sum / 1e9).toLocaleString('fr', { maximumSignificantDigits: 2 })} Md ¥`;
  return short(locale, { style: 'currency', currency: 'CNY', currencyDisplay: 'narrowSymbol' }).format(sum);
}

import { games } from '../texts/catalogue.json';

/** A game as the hub lists it. */
export type LanguageGameRecord = {
  id: string;
  /** From the hub; empty while the game is still to come. */
  href: string;
  status: 'ready' | 'soon';
  /** Reached from another game's card. */
  hidden?: boolean;
  icon?: string;
  titleKey?: string;
  titleZhKey?: string;
  descKey?: string;
  ctaKey?: string;
  /** Shown where the dictionaries have nothing under the keys. */
  title?: string;
  titleZh?: string;
  desc?: string;
  cta?: string;
};

declare global {
  interface Window {
    KORVA_LANGUAGE_GAMES?: LanguageGameRecord[];
  }
}

const game = (
  id: string,
  name: Exclude<keyof typeof games, 'soon'>,
  icon: string,
  href: string,
  more: Partial<LanguageGameRecord> = {},
): LanguageGameRecord => {
  const { title, titleZh, desc, ...others } = games[name];
  const key = `games.${name}`;
  return {
    id,
    href,
    status: href ? 'ready' : 'soon',
    icon,
    titleKey: `${key}.title`,
    titleZhKey: `${key}.titleZh`,
    descKey: `${key}.desc`,
    title: title.fr,
    titleZh: titleZh.fr,
    desc: desc.fr,
    ...('cta' in others && { ctaKey: `${key}.cta`, cta: others.cta.fr }),
    ...more,
  };
};

/** A new game gets a line here, and a card in `cards.ts`. */
export const catalogue: LanguageGameRecord[] = [
  game('word-rain', 'wordRain', '🌧️', 'pluie-de-mots.html'),
  game('cartes-paires', 'cartes', '🃏', 'cartes-paires.html'),
  game('roue-eclair', 'roue', '🎡', 'roue-eclair.html'),
  game('touche-image', 'touche', '🖼️', 'touche-image.html'),
  game('hanzi-pluie', 'hanzi', '字', 'hanzi-pluie.html', { hidden: true }),
  game('market', 'market', '🛒', ''),
];

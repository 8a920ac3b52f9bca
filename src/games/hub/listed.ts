import type { Key } from '@/lib/device/keys';
import type { Locale } from '@/lib/locale';
import type { TextKey } from '@/lib/text-key';
import type { Skill } from './rules';

/** What the card of a game tells beside its texts. */
export type HubCardRecord = {
  section: 1 | 2;
  skills: readonly Skill[];
  /** In minutes. */
  lasts: string;
  isNew?: boolean;
  /** Where the game keeps a level of its own; until then it begins at the learner's. Nothing where it asks for the level. */
  keeps: Key | undefined;
  /** It can be played with the words that its address names. Word rain has a path of its own. */
  takesWords?: boolean;
  /** Of the running game; `npm run screens` takes it. */
  picture?: string;
};

/** What stands in the branch of a game. Without `text` and `rules` the hub shows a plain card. */
type HubTexts = {
  title: string;
  titleZh: string;
  desc: string;
  cta?: string;
  text?: string;
  rules?: Record<string, string>;
};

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
  /** Both are missing for games that others have added. */
  card?: Partial<HubCardRecord>;
  texts?: Record<Locale, HubTexts>;
};

/** The branches of games that have such a text. */
type Named<Text extends string> = TextKey extends infer Key
  ? Key extends `games.${infer Name}.${Text}`
    ? `games.${Name}`
    : never
  : never;
type Plain = Named<'title'> & Named<'titleZh'> & Named<'desc'>;

type Game = {
  id: string;
  href: string;
  icon: string;
  texts: Record<Locale, HubTexts>;
} & (
  | { branch: Plain & Named<'cta'> & Named<'text'> & Named<`rules.${number}`>; card: HubCardRecord }
  | { branch: Plain; hidden: true }
  | { branch: Plain; href: ''; card: Pick<HubCardRecord, 'section' | 'skills'> }
);

/** The entry of a game, from what its folder tells of it. */
export function listed({ branch, ...game }: Game): LanguageGameRecord {
  const { title, titleZh, desc, cta } = game.texts.fr;
  return {
    ...game,
    status: game.href ? 'ready' : 'soon',
    titleKey: `${branch}.title`,
    titleZhKey: `${branch}.titleZh`,
    descKey: `${branch}.desc`,
    title,
    titleZh,
    desc,
    ...(cta && { ctaKey: `${branch}.cta`, cta }),
  };
}

/** What Discover China knows of its six cities. */
import { cityFigures } from '@/discover/content/city-figures';
import cityTexts from '@/discover/texts/cities.json' with { type: 'json' };
import hubTexts from '@/discover/texts/hub.json' with { type: 'json' };
import { type Language, localeOfLanguage } from '@/lib/locale';
import { fill } from '@/lib/text';
import type { Topics } from './topics';

const { cities } = cityTexts.discover;
const { hub } = hubTexts.discover;
/**
 * The Chinese name is also the key to `cityFigures`, which is why `as const` keeps it as a literal
 * type. The second item holds the name by locale.
 */
const names = {
  beijing: ['北京', cities.bj],
  shanghai: ['上海', cities.sh],
  guangzhou: ['广州', hub.gz],
  shenzhen: ['深圳', hub.sz],
  wuhan: ['武汉', cities.wh],
  jingzhou: ['荆州', cities.jz],
} as const;

/**
 * One million is 100万, so Chinese puts two zeros after the same number: 25 becomes 2500万. This
 * works only while `people` is a whole number.
 */
const figures = {
  fr: '{{name}} compte environ {{people}} millions d’habitants, et {{univ}} universités et écoles supérieures.',
  en: '{{name}} has about {{people}} million people, and {{univ}} universities and colleges.',
  zh: '{{name}}大约有{{people}}00万人，{{univ}}所大学和学院。',
};

export const cityTopics: Topics = Object.fromEntries(
  Object.entries(names).map(([notion, [city, name]]) => {
    const { pop, univ } = cityFigures[city];
    // Say 24,870,000 people: 24.87 is rounded to 25.
    const people = Math.round(pop / 1e6);
    const text = (reader: Language) =>
      fill(figures[reader], { name: reader === 'zh' ? city : name[localeOfLanguage(reader)], people, univ });
    // The id is built from the key, as in `beijingFigures`; renaming a key above renames the
    // topic.
    return [
      `${notion}Figures`,
      {
        page: 'cities',
        fr: text('fr'),
        en: text('en'),
        zh: text('zh'),
      },
    ];
  }),
);

/** About how many yuan one person needs a month. */
export const cost = (city: '武汉' | '深圳', reader: Language): string =>
  cityFigures[city].cost.toLocaleString(localeOfLanguage(reader));

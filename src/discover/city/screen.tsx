/*
 * Draws the page of one city, named in the address, into `#city`, and draws it again when the
 * language changes. A name without an entry gets the `unknown` city, which has the same shape, so
 * the view needs no special case.
 */
import { render } from 'preact';
import { byId } from '@/lib/page/by-id';
import type { TextBelow } from '@/lib/text-key';
import { type City, cities } from '../content/cities';
import { favouriteButton } from '../favourite-button';
import { titleFrom } from '../title';
import { type Text, tt } from '../tt';
import { write } from '../write';
import { CityView } from './view';

/**
 * Gives key and Chinese text unresolved, so that `unknown`, built once at load, is still said in
 * the language of each drawing.
 */
const text = (name: TextBelow<'discover.cityDetail.js'>, chinese: string): Text => ({
  key: `discover.cityDetail.js.${name}`,
  chinese,
});

/** A city that has no page yet. */
const unknown: City = {
  tagline: text('jsEmpty', '内容整理中，敬请期待'),
  emoji: '📌',
  paras: [text('jsEmptyMsg', '该城市的详细内容正在整理中，敬请期待。你可以先返回城市列表浏览其他城市。')],
  feat: [],
  rel: [
    {
      icon: '🏙️',
      t: text('jsBackList', '返回城市列表'),
      sub: text('jsBrowseOther', '📍 浏览其他城市'),
      more: text('jsGoSee', '去看看 →'),
      href: 'cities.html',
    },
  ],
};

/** Shows the city that the address names, anew in every language. */
export function cityScreen(): void {
  const name = titleFrom(location.search, '北京');
  // The name comes from the address: `hasOwn` keeps one like `constructor` from finding an
  // inherited property.
  const city = Object.hasOwn(cities, name) ? cities[name]! : unknown;
  function draw(): void {
    write(
      document.querySelector('title')!,
      name + tt('discover.cityDetail.js.titleSuffix', ' — KorvaNest 发现中国'),
    );
    render(<CityView name={name} city={city} />, byId('city'));
  }
  draw();
  document.addEventListener('korva:locale-changed', draw);
  // Stands outside `draw`, so a change of language doesn't set it up twice.
  favouriteButton({ kind: 'city', title: name, icon: city.emoji }, 'discover.cityDetail');
}

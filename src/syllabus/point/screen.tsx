/** The sheet of one point of grammar. */
import { byId } from '@/lib/page/by-id';
import { counted, say } from '../language';
import { showSheet } from '../sheet/screen';
import { fill, Stats } from '../sheet/view';
import { pointMap } from './map';
import { allPoints, collect, type Found, findPoint, labelOf } from './rules';
import { Content, SameCategory, SameLevel, Tags } from './view';

/**
 * Hands `showSheet` the two halves of its work: `find` reads the address against the syllabus,
 * `draw` fills the page with what was found. `draw` runs again whenever the language changes, so
 * it has to set everything anew.
 */
export function showPoint(): void {
  function draw(found: Found): void {
    const { point, sameCat, sameLv, total } = found;
    const label = labelOf(point);
    byId('chGlyph').className = 'pt';
    // `showSheet` has just put the whole name here, and `draw` comes after it to cut it: a label
    // of eight characters keeps its first six and an ellipsis, one of six stays whole.
    byId('chGlyph').textContent = label.length > 6 ? `${label.slice(0, 6)}…` : label;
    byId('chPinyin').textContent = point.item;
    // In this sheet the line holds the structure of the point. The page starts with it hidden.
    byId('chPinyin').hidden = !point.item;
    byId('chTitle').textContent = `${label} · ${say('syllabus.point.pageTitle')}`;
    fill('chTags', <Tags {...found} />);
    fill(
      'chStats',
      <Stats
        of={[
          [sameCat.length, counted(sameCat.length, 'syllabus.point.statSameOne', 'syllabus.point.statSame')],
          [sameLv.length, say('syllabus.point.statLv')],
          [total, say('syllabus.point.statAll')],
        ]}
      />,
    );
    fill('chContent', <Content {...found} />);
    // With no other point of the category this renders `false`, which leaves the element empty,
    // and `fill` then hides the panel.
    fill('chSame', sameCat.length > 0 && <SameCategory {...found} />);
    fill('chGroups', <SameLevel {...found} />);
    // `fill` has no part in the map, so its panel has to be opened by hand.
    byId('chMapPanel').hidden = false;
    window.korvMap?.(byId('chMap'), pointMap(found));
  }

  showSheet<Found>({
    tag: '[hsk-point]',
    find(syllabus) {
      const points = allPoints(syllabus);
      const point = findPoint(points, new URLSearchParams(location.search));
      // An undefined point passes straight through, and `showSheet` then says `missing`.
      return point && collect(points, point);
    },
    place: 'chContent',
    missing: 'syllabus.point.notFound',
    nameOf: ({ point }) => labelOf(point),
    draw,
  });
}

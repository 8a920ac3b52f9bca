/*
 * Turns a found point into the pieces of its sheet: tags, official text, relatives of its
 * category, and the rest of its level with links to the points before and after. `showPoint`
 * passes the same `Found` to each piece and puts the result into the page through `fill`. The two
 * lists go through `Feed`, which hands their items to the script of growing lists, and both tell
 * points of the same name apart by their clause.
 */
import { counted, number, say } from '../language';
import { levelLabel } from '../levels';
import { pointHref } from '../links';
import { Feed, Tag } from '../sheet/view';
import { clauseOf, type Found, labelOf, type Point } from './rules';

/**
 * The level has a tag in every case; category and name get one only where they aren't empty.
 */
export const Tags = ({ point: { lv, cat, name } }: Found) => (
  <>
    <Tag kind="lv">{levelLabel(lv)}</Tag>
    {cat && <Tag>{cat}</Tag>}
    {name && <Tag kind="write">{name}</Tag>}
  </>
);

/**
 * A text of nothing but blanks counts as none. Then a note says so, and the structure stands in
 * for the text if the point has one.
 */
export const Content = ({ point: { content, item } }: Found) =>
  content.trim() ? (
    <>
      <p class="ch-official hanzi" lang="zh-CN">
        {content}
      </p>
      <p class="ch-note">{say('syllabus.point.contentNote')}</p>
    </>
  ) : (
    <>
      <p class="ch-note">{say('syllabus.point.noContent')}</p>
      {item && (
        <p class="ch-official hanzi" lang="zh-CN">
          {item}
        </p>
      )}
    </>
  );

/** Many points share their name, and only their text tells them apart. */
const Says = ({ of }: { of: Point }) =>
  clauseOf(of) && labelOf(of) !== clauseOf(of) ? <small lang="zh-CN">{clauseOf(of)}</small> : null;
/**
 * The spoken name of a link in both lists. It replaces the link's own content for screen readers,
 * so it has to carry the label as well.
 */
const openLabel = (point: Point) => `${labelOf(point)} · ${say('syllabus.point.openPoint')}`;

/**
 * The note counts all of `sameCat` at once, while the cards come in batches as one scrolls. `unit`
 * is the noun that `Feed` puts into its closing line. A link needs both level and index, since
 * `pointHref` takes the two together.
 */
export const SameCategory = ({ point, sameCat }: Found) => (
  <>
    <p class="ch-note">
      {counted(sameCat.length, 'syllabus.point.sameCountOne', 'syllabus.point.sameCount', {
        lv: levelLabel(point.lv),
      })}
    </p>
    <Feed
      class="ch-grid"
      items={sameCat}
      unit={counted(sameCat.length, 'syllabus.point.ptsOne', 'syllabus.point.pts')}
      item={(one) => (
        <a class="ch-card" href={pointHref(one.lv, one.i)} aria-label={openLabel(one)}>
          <strong lang="zh-CN">{labelOf(one)}</strong>
          <small>
            {one.cat && <span lang="zh-CN">{one.cat} · </span>}
            {levelLabel(one.lv)}
          </small>
          {one.item && <span lang="zh-CN">{one.item}</span>}
          <Says of={one} />
        </a>
      )}
    />
  </>
);

/**
 * An empty `sameLv` leaves out the heading and the list but not the links below. The `nav` is
 * drawn in any case, so `fill` finds something in the element and keeps the panel open. At either
 * end of the row, where `before` or `after` is undefined, just that link is missing.
 */
export const SameLevel = ({ sameLv, before, after }: Found) => (
  <>
    {sameLv.length > 0 && (
      <section>
        <h3 class="ch-ctxh indigo">
          {say('syllabus.point.groupLv')} <small>{number(sameLv.length)}</small>
        </h3>
        <Feed
          class="ch-chips"
          items={sameLv}
          batch={18}
          unit={say('syllabus.point.pts')}
          item={(one) => (
            <a class="ch-chip" href={pointHref(one.lv, one.i)} aria-label={openLabel(one)} lang="zh-CN">
              {labelOf(one)}
              {one.item && <small>{one.item}</small>}
              <Says of={one} />
            </a>
          )}
        />
      </section>
    )}
    <nav class="ch-nav">
      <span>{say('syllabus.point.prevNext')}</span>
      {before && (
        <a href={pointHref(before.lv, before.i)}>
          {say('syllabus.point.prev')} <span lang="zh-CN">{labelOf(before)}</span>
        </a>
      )}
      {after && (
        <a href={pointHref(after.lv, after.i)}>
          <span lang="zh-CN">{labelOf(after)}</span> {say('syllabus.point.next')}
        </a>
      )}
    </nav>
  </>
);

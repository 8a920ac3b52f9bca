/*
 * Fills the hub's recommendation row from what this device has stored. Each call of draw reads the
 * language, the level and the pages seen afresh, then lets pick choose the cards and reasonsFor
 * explain them. Cards and reasons are matched by position, so neither list may be reordered alone.
 * Nothing is kept between calls.
 */
import { render } from 'preact';
import { currentLocale } from '@/i18n/t';
import { replaceable } from '@/lib/device/room';
import * as sharedKeys from '@/lib/device/shared-keys';
import { isRecord, readList, readRecord, readText, safeStore } from '@/lib/device/storage';
import type { Locale } from '@/lib/locale';
import { fill } from '@/lib/text';
import { addStyle } from '@/ui/add-style';
import { folder } from '../pictures';
import { levelFrom, pick, reasonsFor, type Seen, topicsOf } from './rules';
import { texts } from './texts';

/** The language of the menu beside the block, else that of the page. */
function localeHere(): Locale {
  // Without the menu the text is empty, no pattern fits, and currentLocale decides.
  const menu = document.querySelector('.kn-rail-nav')?.textContent ?? '';
  if (/Apprendre|Découvrir/.test(menu)) return 'fr';
  if (/学中文|发现中国/.test(menu)) return 'zh-CN';
  if (/Learn|Discover/.test(menu)) return 'en';
  return currentLocale();
}

const level = () => levelFrom(readText(safeStore(), sharedKeys.level));

/** The topics of the pages that were looked at on this device. */
function seenHere(): Seen {
  const store = safeStore();
  const counted = Object.entries(readRecord(store, replaceable.pages));
  // One recent event counts as one view. An event that is no record gives false as its path, which
  // isView drops.
  const recent = readList(store, replaceable.usage).map((event) => [isRecord(event) && event['p'], 1]);
  const isView = (view: unknown[]): view is [string, number] =>
    typeof view[0] === 'string' && Number(view[1]) > 0;
  // A path in both lists adds up: 3 counted and 1 recent make 4 for its topic.
  return topicsOf([...counted, ...recent].filter(isView));
}

/**
 * The k- classes must follow .rec4-tag: they are equally specific, so the later colour wins. Tags
 * of biz, city and tour have no class here and keep the colour of .rec4-tag.
 */
const style = `
.rec4-why { justify-self: start; margin-top: var(--s2); color: #0b6b62; font-size: var(--small); font-weight: 650; }
#recSub { color: var(--soft-ink); font-size: var(--small); }
.rec4-tag { color: #4338ca; font-weight: 650; }
.k-learn { color: #0b6b62; } .k-tech { color: #0369a1; } .k-study { color: #6d28d9; } .k-agri { color: #3f6212; }
.k-news { color: #9f1239; } .k-event { color: #9a3412; } .k-community { color: #86198f; } .k-health { color: #b91c1c; }
`;

/** Fills the row of recommendations, if the page has one. */
function draw(): void {
  const row = document.getElementById('rec4Row');
  if (!row) return;
  addStyle('reco-style', style);
  const locale = localeHere();
  const say = texts[locale];
  const lv = level();
  const seen = seenHere();
  // The date moves the scores a little, so the cards can change overnight with the same history.
  const cards = pick(lv, seen, new Date());
  const reasons = reasonsFor(cards, lv, seen, say);
  // Counts only views that topicsOf could give a topic. With none, the line below the heading
  // speaks of no history.
  const visits = [...seen.values()].reduce((all, count) => all + count, 0);

  const write = (id: string, text: string) => {
    const element = document.getElementById(id);
    if (element) element.textContent = text;
  };
  write('recTitle', say.heading);
  write('recSub', visits ? fill(say.withHistory, { lv, n: visits }) : say.withoutHistory);
  render(
    cards.map(({ id, cat, tag, img, href, [locale]: [name, meta, desc] }, i) => (
      <a key={id} class="recommend-card card picture-card" data-reco={id} href={href} lang={locale}>
        <div class="rec4-img" style={{ backgroundImage: `url("${folder}${img}.jpg")` }} />
        <div class="rec4-body">
          <div class="rec4-name">{name}</div>
          <div class="rec4-meta">
            <span class={`rec4-tag k-${cat}`} lang="fr">
              {tag}
            </span>{' '}
            {meta}
          </div>
          <div class="rec4-desc">{desc}</div>
          <div class="rec4-why">◆ {reasons[i]}</div>
        </div>
      </a>
    )),
    row,
  );
}

/** Recommends four places to go on to, on the hub of Discover China. */
export const recommendations = { render: draw, level };

/*
 * Fills the page of one opportunity from the entry that the address names. What does not depend on
 * the language is set once; `renderDetail` writes the texts and is put on `window` so that it can
 * run again after a change of language. A title without an entry still gets a page, made from the
 * kind's `empty` texts, a grey stage and, if there is one, a notice.
 */
import { byId } from '@/lib/page/by-id';
import { noticeOf } from '../content/notices';
import { emojiAddress } from '../emoji';
import { favouriteButton } from '../favourite-button';
import type {} from '../start';
import { titleFrom } from '../title';
import { say, type Text, tt } from '../tt';
import { write } from '../write';
import { applyButton, hasEnded, isOver } from './apply';
import type { Opportunity } from './entries';
import type { OpportunityKind } from './kinds';

const grey = 'linear-gradient(150deg, #e3e9ec, #f6f8f9)';

function line(text: Text): HTMLElement {
  const item = document.createElement('li');
  const dot = document.createElement('b');
  dot.textContent = '·';
  item.append(dot, write(document.createElement('span'), text));
  return item;
}

/** Shows the entry that the address names, and publishes what draws it in another language. */
export function opportunityScreen(kind: OpportunityKind, entries: readonly Opportunity[]): void {
  // `entries` must hold at least one entry, since the first one's title is read here whatever the
  // address says.
  const title = titleFrom(location.search, entries[0]!.title);
  const item = entries.find((one) => one.title === title);
  const entry = { kind: kind.name, title, icon: item?.emoji ?? '📌' };
  const notice = item ? undefined : noticeOf(kind.name, title);
  // The page has to carry a place for every field asked for, as nothing here handles a missing
  // one.
  const place = (field: string) => document.querySelector<HTMLElement>(`[data-field="${field}"]`)!;
  // Called once, outside `renderDetail`, because it also puts the entry on the button's dataset;
  // only the function it returns is repeated.
  const drawButton = applyButton(kind, item, entry);
  byId<HTMLImageElement>('entryEmoji').src = emojiAddress(entry.icon);
  byId('entryStage').style.setProperty('--stage', item?.bg ?? grey);
  document.body.classList.toggle('is-unwritten', !item);
  if (notice) Object.assign(byId('entryNotice'), { href: notice.href, hidden: false });

  function renderDetail(): void {
    write(place('title'), item?.name ?? title);
    write(document.querySelector('title')!, `${say(item?.name ?? title)}${suffix()}`);
    // An unwritten competition shows its `empty` text for `type` and `desc`, and a dash for
    // `deadline` and the other fields.
    for (const field of [...kind.tags, ...kind.facts, 'desc'])
      write(place(field), item?.fields[field] ?? kind.empty.fields[field] ?? '—');
    // The next round is told only once this one is over; otherwise its place is emptied and
    // hidden.
    const next = item && isOver(item) ? item.next : undefined;
    write(place('next'), next ?? '').hidden = !next;
    if (notice) write(place('notice'), notice.text);
    place(kind.tags[0]).classList.toggle('is-over', !!item && hasEnded(item));
    place('reqs').replaceChildren(...(item?.reqs ?? []).map(line));
    place('steps').replaceChildren(...(item?.steps ?? []).map(line));
    drawButton();
  }
  renderDetail();
  window.renderDetail = renderDetail;
  favouriteButton(entry, kind.texts);
}

/**
 * A function rather than a fixed string, so each drawing asks for the current language.
 */
const suffix = () => tt('discover.cityDetail.js.titleSuffix', ' — KorvaNest 发现中国');

/*
 * Draws the rows and tabs that the list screen renders into its containers. Slice chooses the
 * layout by kind, and each row in it links to its own sheet. Nothing here keeps state: the
 * language comes from the root element through say and number, and a choice goes back through
 * onChoose, so a change shows once the caller renders again.
 */
import { number, say } from '../language';
import { levelLabel } from '../levels';
import { charHref, pointHref, wordHref } from '../links';
import { gloss } from './gloss';
import { boxesOf, type Kind, posKind, type Row } from './rules';

function Word({ of: { w, p, pos, n }, lv }: Row<'vocab'>) {
  return (
    <a class="vrow" href={wordHref({ w, lv, n })} aria-label={`${w} · ${say('syllabus.common.openWord')}`}>
      <span class="vnum">{n}</span>
      <span class="vword" lang="zh-CN">
        {w}
      </span>
      <span class="vpinyin">{p}</span>
      {pos && (
        <span class="vpos" data-k={posKind(pos)} lang="zh-CN">
          {pos}
        </span>
      )}
      <span class="vrow-go">›</span>
    </a>
  );
}

/**
 * Serves both character lists; k decides which of them the address of the sheet names.
 */
function Character({ of: { c, n }, k }: Row<'read' | 'write'> & { k: 'read' | 'write' }) {
  return (
    <a class="ctile" href={charHref(c, k)} aria-label={`${c} · ${say('syllabus.common.openChar')}`}>
      <span class="cchar" lang="zh-CN">
        {c}
      </span>
      <span class="cnum">{n}</span>
      <span class="ctile-go">›</span>
    </a>
  );
}

const Gloss = ({ of: name }: { of: string }) => {
  const meaning = gloss(name);
  return meaning ? <span class="fr">{meaning}</span> : null;
};

/**
 * Here i is the place of the point within its level, as rowsOf counted it, not its place in the
 * box or slice. The address depends on it.
 */
function Point({ of: { name, item, content }, lv, i }: Row<'grammar'>) {
  return (
    <a
      class="gitem"
      href={pointHref(lv, i, name)}
      aria-label={`${name || item} · ${say('syllabus.list.pointOpen')}`}
      lang="zh-CN"
    >
      <span class="gitem-head">
        {name && (
          <span class="gname">
            {name}
            <Gloss of={name} />
          </span>
        )}
        {item && <span class="gitemName">{item}</span>}
        <span class="gitem-go">›</span>
      </span>
      {content.trim() && <span class="gcontent">{content}</span>}
    </a>
  );
}

/**
 * Boxes are made from one slice at a time, so a category that runs on into the next slice gets its
 * title again there. Within a box row.i can serve as key, since a box holds a single level.
 */
function Points({ rows, ofAll }: { rows: Row<'grammar'>[]; ofAll: boolean }) {
  return boxesOf(rows).map(({ cat, lv, rows }, i) => (
    <section key={i} class="gcat">
      {cat && (
        <h2 class="gcat-title">
          <span lang="zh-CN">{cat}</span>
          <Gloss of={cat} />
          {ofAll && <span class="glv">{levelLabel(lv)}</span>}
        </h2>
      )}
      {rows.map((row) => (
        <Point key={row.i} {...row} />
      ))}
    </section>
  ));
}

/** The browser lays out only the parts that can be seen. */
const inParts = <T,>(rows: T[]): T[][] =>
  Array.from({ length: Math.ceil(rows.length / 10) }, (_, i) => rows.slice(i * 10, i * 10 + 10));

/**
 * With ofAll, when no level is chosen, the titles of grammar boxes also name their level.
 */
type SliceProps = { kind: Kind; rows: Row[]; ofAll: boolean };

/** Rows that are added together. Those that show already stay as they are. */
export function Slice({ kind, rows, ofAll }: SliceProps) {
  if (kind === 'vocab')
    return (
      <div class="vlist">
        {inParts(rows as Row<'vocab'>[]).map((part, i) => (
          <div key={i} class="vpart">
            {part.map((row, i) => (
              <Word key={i} {...row} />
            ))}
          </div>
        ))}
      </div>
    );
  if (kind === 'grammar')
    return (
      <div class="glist">
        <Points rows={rows as Row<'grammar'>[]} ofAll={ofAll} />
      </div>
    );
  // Only read and write are left here, so kind can be handed on as k.
  return (
    <div class="cgrid">
      {(rows as Row<'read' | 'write'>[]).map((row, i) => (
        <Character key={i} {...row} k={kind} />
      ))}
    </div>
  );
}

/**
 * The key goes to onChoose, and name is a class for styling. Without a count the tab shows no
 * number.
 */
export type Tab = { key: string; label: string; count?: number; name: string };
type TabsProps = { tabs: Tab[]; chosen: string; mark: 'level' | 'sub'; onChoose(key: string): void };

/** The tabs of one row. The arrow keys go round in it and choose at once. */
export function Tabs({ tabs, chosen, mark, onChoose }: TabsProps) {
  function move(event: KeyboardEvent): void {
    const step = { ArrowRight: 1, ArrowLeft: -1 }[event.key];
    if (!step) return;
    event.preventDefault();
    // Takes all children of the container for tabs, so nothing else may be rendered beside them.
    const buttons = [...(event.currentTarget as HTMLElement).parentElement!.children] as HTMLElement[];
    // With three tabs, left from the first gives -1 % 3 = -1, which at() reads as the last; right
    // from the last gives 3 % 3 = 0.
    const next = buttons.at((buttons.indexOf(event.currentTarget as HTMLElement) + step) % buttons.length)!;
    next.focus();
    next.click();
  }
  // Only the chosen tab can be reached with the Tab key; the arrows lead to the others.
  return tabs.map(({ key, label, count, name }) => (
    <button
      key={key}
      type="button"
      role="tab"
      class={`tab ${name}${key === chosen ? ' on' : ''}`}
      aria-selected={key === chosen}
      tabIndex={key === chosen ? 0 : -1}
      {...{ [`data-${mark}`]: key }}
      onClick={() => onChoose(key)}
      onKeyDown={move}
    >
      {label}
      {count !== undefined && <span class="c">{number(count)}</span>}
    </button>
  ));
}

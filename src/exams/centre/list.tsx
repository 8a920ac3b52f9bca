/*
 * Draws the level cards, the lists of papers and the notices for exams that have none to show.
 * `examGroups` turns a level and the given sources into groups, and these components lay the
 * groups out as cards. Links pass through `edition`, which hands `isOpen` the address from its
 * question mark on, so 'exams.html?level=3' is judged by '?level=3'. What isn't open is still
 * rendered, but hidden.
 */
import { AppState } from '@/ui/app-state';
import { examAddress } from '../records';
import { isOpen } from '../sitting/paper';
import { type Card, examGroups, type Group, type Sources } from './groups';
import { say, type Text } from './texts';

const levels = ['1', '2', '3', '4', '5', '6'] as const;

/** A link to something that this edition doesn't open stays out of sight. */
const edition = (href: string) =>
  isOpen(href.slice(href.indexOf('?'))) ? { href } : { href, hidden: true, 'data-public-hidden': '1' };

export function LevelChooser({ sources }: { sources: Sources }) {
  return (
    <>
      <h2>{say('chooseLevel')}</h2>
      <div class="grid">
        {levels.map((level) => {
          // Adds up the cards of all groups of the level: groups of 3 and 2 cards give 5, and no
          // groups give 0.
          const papers = examGroups(level, sources).reduce((sum, { cards }) => sum + cards.length, 0);
          return (
            <a key={level} class="card stack level-card" {...edition(`exams.html?level=${level}`)}>
              <h3>HSK {level}</h3>
              <p>{say(`lv${level}Desc`)}</p>
              <p class="soft">{say(`lv${level}Q`)}</p>
              <p class="soft">{say('papers', { n: papers })}</p>
            </a>
          );
        })}
      </div>
    </>
  );
}

/** Whether a group has a paper that this edition opens; without one, it shows neither title nor count. */
const isSeen = ({ cards }: Group) => cards.some(({ key }) => isOpen(`?paper=${key}`));

/**
 * The notice appears when no group has an open paper, which includes a level without groups.
 * Titles serve as keys, so they must differ within a level.
 */
export function PaperList({ level, sources }: { level: string; sources: Sources }) {
  const groups = examGroups(level, sources);
  return (
    <>
      {groups.map((group) => (
        <PaperGroup key={group.title} group={group} />
      ))}
      {!groups.some(isSeen) && (
        <AppState icon="📝" title={say('lvComingSoon', { l: level })} text={say('lvComingSoonBody')} />
      )}
    </>
  );
}

/**
 * Also used alone by `renderManifestPapers`, which appends groups to a list that is already drawn.
 */
export function PaperGroup({ group }: { group: Group }) {
  return (
    <>
      {isSeen(group) && <GroupHead title={group.title} tag={group.tag} mock={group.mock} />}
      <div class="exam-list grid" hidden={!isSeen(group)}>
        {group.cards.map((card) => (
          <PaperCard key={card.key} card={card} />
        ))}
      </div>
    </>
  );
}

function GroupHead({ title, tag, mock }: Pick<Group, 'title' | 'tag' | 'mock'>) {
  return (
    <div class="rel-head exam-group-head row">
      <h2>{title}</h2>
      {tag && <span class={mock ? 'badge badge-amber' : 'badge'}>{tag}</span>}
    </div>
  );
}

/**
 * Each card is hidden or shown for itself, so a visible group can still hold hidden cards.
 */
function PaperCard({ card }: { card: Card }) {
  return (
    <a class="exam-card card" {...edition(examAddress(card.key))}>
      <span class={card.mock ? 'exam-level badge badge-amber' : 'exam-level badge'}>{card.tag}</span>
      <h3>{card.title}</h3>
      <p class="soft small">{card.detail}</p>
      {card.withoutAudio && <p class="note note-amber">{say('audioPending')}</p>}
      <p class="exam-last none small soft">{say('clickStart')}</p>
      <span class="exam-go">{say('btnGo')}</span>
    </a>
  );
}

const kinds: Record<string, Text> = { hskk: 'nonHskHskk', bct: 'nonHskBct', yct: 'nonHskYct' };

/** The other exams open later. */
export function OtherExam({ kind }: { kind: string }) {
  // The kind comes from the address. `Object.hasOwn` keeps a word such as 'constructor' from
  // matching an inherited property; an unknown kind is shown under its own name with the general
  // notice.
  const known = Object.hasOwn(kinds, kind) ? say(kinds[kind]!) : undefined;
  return (
    <>
      <GroupHead title={known ?? kind} />
      {kind === 'hskk' ? (
        <AppState icon="🎙️" title={say('hskkComing')} text={say('hskkMeanwhile')} />
      ) : (
        <AppState icon="📝" text={known ? say('nonHskComing', { n: known }) : say('comingSoon')} />
      )}
    </>
  );
}

/** The types of the table to tick, and the exercises that are ready made. */
import reading from 'icon:lucide/book-open';
import hanzi from 'icon:lucide/brush';
import stories from 'icon:lucide/headphones';
import picture from 'icon:lucide/image';
import translation from 'icon:lucide/languages';
import vocabulary from 'icon:lucide/library';
import list from 'icon:lucide/list';
import questions from 'icon:lucide/list-checks';
import dialogues from 'icon:lucide/message-circle';
import writing from 'icon:lucide/notebook-pen';
import memory from 'icon:lucide/puzzle';
import idioms from 'icon:lucide/scroll-text';
import quick from 'icon:lucide/timer';
import pinyin from 'icon:lucide/type';
import flash from 'icon:lucide/zap';
import choice from 'texts:practice.choice';
import types from 'texts:practice.types';
import { phrases } from '@/i18n/phrases';
import { type Drawing, Icon } from '@/ui/icon';
import type { PageName } from '../pages';
import { pageText } from '../run/page-texts';
import type all from '../texts/types.json';
import type { PageGroup, QuestionTypeRecord, questionTypes } from './table';

/**
 * Only the type of the JSON is imported: its keys limit what `say` and `nameOf` accept, while the
 * texts themselves come through the `texts:` imports.
 */
type Texts = (typeof all)['practice'];

const say = phrases<Record<keyof Texts['choice'], string>>(choice);
const nameOf = phrases<Record<keyof Texts['types'], string>>(types);

/** What is ready made, in the order in which most learners need it. */
const readyMade: [PageName, Drawing][] = [
  ['vocab-center', vocabulary],
  ['quick-practice', quick],
  ['flash-practice', flash],
  ['memory-practice', memory],
  ['dialogue-practice', dialogues],
  ['story-practice', stories],
  ['reading-practice', reading],
  ['writing-hanzi', hanzi],
  ['writing-pinyin', pinyin],
  ['translate-fr2cn', translation],
  ['writing-sentence', picture],
  ['writing-practice', writing],
  ['idiom-practice', idioms],
];

/** Screens about one matter each. */
const further: [page: string, name: 'listening-home' | 'skills' | 'sentences', icon: Drawing][] = [
  ['listening-home', 'listening-home', stories],
  ['hsk1-skill-questions', 'skills', questions],
  ['sentence-list', 'sentences', list],
];

/**
 * The order of the fieldsets. A row whose `pageGroup` is missing here isn't drawn, and the
 * compiler doesn't notice, so a new group has to be added here as well as to the type.
 */
const groups: PageGroup[] = ['listening', 'reading', 'writing', 'speaking', 'extra'];

/**
 * The one code by which a row is ticked, keyed and named. The `!` relies on each row having an
 * official or an extra code: the extra type has `officialCode: null` and so gives `grammar_pick`.
 */
const codeOf = ({ officialCode, extraCode }: QuestionTypeRecord) => (officialCode ?? extraCode)!;

/**
 * `chosen` holds codes as `codeOf` gives them, not engine codes. The list belongs to the caller: a
 * tick only calls `toggle`, and the box changes when the new list comes in.
 */
type Props = { table: typeof questionTypes; chosen: string[]; toggle(code: string): void };

/**
 * Draws the links to ready-made exercises, then the types to tick by group, then the link that
 * starts a training. It keeps no state: boxes and link are both worked out from `chosen` at each
 * drawing, so they can't disagree.
 */
export function Choice({ table, chosen, toggle }: Props) {
  // Both lists are needed: the only row of the group `extra` stands in `EXTRA`, and without it
  // that fieldset would have a legend and no boxes.
  const rows = [...table.TYPES, ...table.EXTRA];
  // The run is told engine codes, not the ticked ones: `listen_text_tf` and `vocab_pick` become
  // `listen_passage_pick,common_multi_select,vocab_pick`. With nothing ticked this is an empty
  // string, so the link carries no `types` and is labelled `goMixed`.
  const types = table.expandToEngineCodes(chosen).join();
  return (
    <>
      <h2>{say('others')}</h2>
      <ul class="ready-made">
        {readyMade.map(([page, icon]) => (
          <li key={page}>
            <a href={`${page}.html`}>
              <span class="icon-tile">
                <Icon of={icon} />
              </span>
              <span>
                <b>{pageText(page, 'title')}</b>
                <small>{pageText(page, 'text')}</small>
              </span>
            </a>
          </li>
        ))}
        {further.map(([page, name, icon]) => (
          <li key={page}>
            <a href={`${page}.html`}>
              <span class="icon-tile">
                <Icon of={icon} />
              </span>
              <b>{say(name)}</b>
            </a>
          </li>
        ))}
      </ul>
      <h2>{say('title')}</h2>
      {groups.map((group) => (
        <fieldset key={group} class="type-group">
          <legend>{say(group as 'extra')}</legend>
          {rows
            .filter(({ pageGroup }) => pageGroup === group)
            .map(codeOf)
            .map((code) => (
              <label key={code} class="type-choice">
                <input
                  type="checkbox"
                  value={code}
                  checked={chosen.includes(code)}
                  onChange={() => toggle(code)}
                />
                {nameOf(code)}
              </label>
            ))}
        </fieldset>
      ))}
      <a class="btn btn-wide btn-secondary" href={`training-run.html${types && `?types=${types}`}`}>
        {types ? say('go') : say('goMixed')}
      </a>
    </>
  );
}

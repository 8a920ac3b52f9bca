/*
 * Draws the apply button and the note below it, and works out whether an entry is past.
 * `applyButton` binds one entry to the elements and returns `draw`, which the screen calls on
 * every rendering. A click runs `ask`, whose dialog records the application through
 * `noteApplication` and then draws again, so the button locks itself.
 */
import type {} from '@/frame/dialogs';
import { dayKey } from '@/lib/day';
import { byId } from '@/lib/page/by-id';
import { escapeMarkup, fill } from '@/lib/text';
import { type Entry, hasApplied, noteApplication } from '../kept';
import { tellNotKept } from '../not-kept';
import { say, tt } from '../tt';
import { write } from '../write';
import { showApplied } from './applied';
import type { Opportunity } from './entries';
import type { OpportunityKind } from './kinds';

/** Only events have a status. */
export const hasEnded = ({ fields: { status } }: Opportunity) =>
  typeof status === 'object' && status.chinese === '已结束';

/** Whether its closing day has passed. */
export const isOver = (item: Opportunity, today = dayKey()) => {
  const { deadline } = item.fields;
  const isDay = typeof deadline === 'string' && /^\d{4}-\d\d-\d\d$/.test(deadline);
  // Text comparison orders days only because year, month and day have fixed widths, so `today`
  // needs the same form. A closing day of today is still open, and a deadline in free words never
  // passes.
  return hasEnded(item) || (isDay && deadline < today);
};

/** What draws the button below an opportunity, and the line that tells where one really applies. */
export function applyButton(kind: OpportunityKind, item: Opportunity | undefined, entry: Entry): () => void {
  const button = byId<HTMLButtonElement>(kind.buttonId);
  const note = byId('applyNote');
  if (item) Object.assign(button.dataset, entry);

  function ask(): void {
    const word = (name: 'applyTitle' | 'applyAsk' | 'applyNote' | 'applyDone', fallback: string) =>
      fill(tt(`${kind.texts}.${name}`, fallback), { title: say(item!.name) });
    const body = [word('applyAsk', kind.apply.ask), word('applyNote', kind.apply.note)];
    window.openModal?.(
      word('applyTitle', kind.apply.title),
      body.map((text) => `<p>${escapeMarkup(text)}</p>`).join(''),
      () => {
        // When the device keeps nothing, the button stays as it was, so the reader can try again.
        if (!noteApplication(entry)) return void tellNotKept();
        draw();
        window.showToast?.(word('applyDone', kind.apply.done));
      },
    );
  }

  function draw(): void {
    if (!item) {
      write(button, kind.empty.back);
      button.onclick = () => location.assign(kind.list);
      return;
    }
    if (item.button) write(button, item.button);
    // An application already recorded wins over an ended round: the button then shows the applied
    // label.
    if (!showApplied(button)) {
      button.onclick = ask;
      if (hasEnded(item)) write(button, '📭 本届已结束，敬请期待下届').disabled = true;
    }
    // An entry without `where` needs an `org` field, which `entriesOf` fills only for kinds that
    // list it among their facts.
    const where = say(item.where ?? item.fields['org']!);
    const line = isOver(item)
      ? tt('discover.opportunity.over', '这一届的报名已经结束。下一届请问：{{where}}。')
      : tt('discover.opportunity.noted', '已经记在这台设备上。正式申请请找：{{where}}。');
    note.textContent = fill(line, { where });
    note.hidden = !isOver(item) && !hasApplied(entry);
  }
  return draw;
}

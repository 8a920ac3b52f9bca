/*
 * Renders calendar entries as linked cards that already hold a full reading. The `data-`
 * attributes and the `day-number`, `day-unit` and `day-status` classes are what `startCountdown`
 * looks up to write a fresh reading over it, so both sides must change together.
 */
import type { TextKey } from '@/lib/text-key';
import type { Day } from '../content/calendar';
import { detailOf } from '../kept';

/**
 * The cast lets a key be put together from data, so the compiler won't notice a name that has no
 * text.
 */
const text = (name: string) => `discover.eventsPage.${name}` as TextKey;

/** Leaves of a calendar: how many days there are left, and for what. */
export const Days = ({ of }: { of: Day[] }) => (
  <div class="days">
    {of.map(
      ({ kind, title, opens = title, line, again, deadline, begins, until, number, unit, status, style }) => (
        <a
          key={title}
          class="card day"
          href={detailOf(kind, opens)}
          data-deadline={deadline}
          data-kind={begins && 'open'}
          data-until={until}
        >
          <span class="day-leaf">
            <b class="day-number">{number}</b>
            <span class="day-unit" data-i18n={text(`${unit}Unit`)} />
          </span>
          <div>
            <span class={`day-status badge is-${style}`} data-i18n={text(`status${status}`)} />
            <h3 lang="zh-CN">{title}</h3>
            <p lang="zh-CN">{line}</p>
            <p data-i18n={text(`again.${again}`)} />
          </div>
        </a>
      ),
    )}
  </div>
);

/**
 * The way back through a lesson: Back closes what lies over a view, then returns to the view before, and leaves the lesson
 * only from its overview.
 */

/** What an entry of the history stands for: the views on the way there, from the overview, '', to the one that is shown. */
type Entry = { views: string[]; over?: boolean };

type Lesson = {
  /** The address of a view. */
  addressOf(view: string): string;
  /** Shows a view that the learner has come back to from another one. */
  open(view: string, before: string | undefined): void;
  isOpen(): boolean;
  close(): void;
  /** Whether the learner agrees to lose what a view has begun. */
  mayLeave(): boolean;
};

export function wayBack({ addressOf, open, isOpen, close, mayLeave }: Lesson) {
  const entryOf = (state: unknown) => (state as { lesson?: Entry } | null)?.lesson;
  const depthOf = ({ views, over }: Entry) => views.length + Number(!!over);
  function write(how: 'pushState' | 'replaceState', entry: Entry): void {
    try {
      history[how]({ lesson: entry }, '', addressOf(entry.views.at(-1)!));
    } catch {}
  }
  let here = entryOf(history.state);

  addEventListener('popstate', ({ state }) => {
    const next = entryOf(state);
    // A link within the page isn't a way back.
    if (!here || !next) return;
    const was = here;
    const isOther = next.views.at(-1) !== was.views.at(-1);
    if (isOther && !mayLeave()) {
      history.go(depthOf(was) - depthOf(next));
      return;
    }
    here = next;
    if (isOpen()) close();
    // What was closed by its own button has left its entry behind.
    else if (was.over && !next.over && !isOther) history.back();
    if (isOther) open(next.views.at(-1)!, next.views.at(-2));
  });

  return {
    /** A view is shown. One that the learner has come through is returned to. */
    enter(view: string): void {
      if (!here) {
        here = { views: [''] };
        write('replaceState', here);
      }
      const { views, over } = here;
      const place = views.indexOf(view);
      if (place === views.length - 1) return;
      if (place >= 0) {
        const steps = place + 1 - depthOf(here);
        here = { views: views.slice(0, place + 1) };
        history.go(steps);
      } else {
        here = { views: [...views, view] };
        write(over ? 'replaceState' : 'pushState', here);
      }
    },
    /** Something is opened over the view. */
    cover(): void {
      if (!here || here.over) return;
      here = { ...here, over: true };
      write('pushState', here);
    },
    isOverview: () => !here || here.views.length === 1,
  };
}

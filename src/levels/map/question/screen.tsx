/** What a round in a village and the full test share: loading the questions, one at a time on screen, the keyboard. */
import { type ComponentChildren, render } from 'preact';
import { currentLocale, reloadWithLocale } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { lacksMandarin } from '@/lib/speech/mandarin';
import { type Bank, type Entry, loadBank } from '../bank';
import { firstReaders, type LevelMapItemRecord } from '../level-data';
import { say, sayTask } from '../texts';
import { Notice } from './notice';

export type Shown = { entry: Entry; item: LevelMapItemRecord; task: string; why?: string; since: number };

/** Calls `begin` once the questions are there. `draw` is asked for the screen again whenever the language changes. */
export function questionScreen(begin: (bank: Bank) => void, view: () => ComponentChildren) {
  const root = byId('levelRun');
  let bank: Bank | undefined;
  let notice: ComponentChildren;

  const draw = () => render(bank ? view() : notice, root);

  async function load(): Promise<void> {
    notice = <Notice title={say('loading')} />;
    draw();
    try {
      bank = await loadBank(currentLocale());
      begin(bank);
    } catch (error) {
      console.warn('[level-map]', error);
      notice = (
        <Notice
          title={say('failed')}
          text={say('failedText')}
          next={{ onClick: () => void load(), children: say('retry') }}
          other={{ href: 'level-map.html', children: say('toMap') }}
        />
      );
      draw();
    }
  }

  return {
    draw,
    start(): void {
      void load();
      reloadWithLocale();
    },
    /** A question for this reader, new each time it comes. */
    show(entry: Entry): Shown {
      const synthesis: SpeechSynthesis | undefined = window.speechSynthesis;
      synthesis?.cancel();
      // Before the first look at it, or the last answer would count as this one's.
      bank!.engine.reset();
      const hears = !!synthesis && !lacksMandarin(synthesis.getVoices());
      const { item, task, why } = bank!.forReader(entry, hears);
      const { type } = item;
      // Chinese readers understand the question itself.
      const usual =
        currentLocale() === 'zh-CN' ? '' : sayTask(type === 'dictation' && !hears ? 'readAloud' : type);
      // Whoever begins can't read yet which kind is asked for.
      const kind = usual && type === 'multi' && entry.v < firstReaders && item.ex.trans;
      const own = kind ? sayTask('multiOf', { kind }) : task;
      return { entry, item, task: usual && (own ?? usual), why, since: Date.now() };
    },
    /** Brings a new screen up from its top, with the keyboard at its beginning. */
    arrive(selector: string): void {
      scrollTo({ top: 0, behavior: 'instant' });
      root.querySelector<HTMLElement>(selector)?.focus({ preventScroll: true });
    },
  };
}

/** Digits choose what stands in their place, and Enter in a line of text confirms it. */
export function followKeys(confirm: () => void): void {
  byId('levelRun').addEventListener('keydown', (event) => {
    const isLine = event.target instanceof HTMLInputElement;
    if (isLine && event.key === 'Enter' && !event.isComposing) confirm();
    if (isLine || event.ctrlKey || event.metaKey || event.altKey || !/^[1-9]$/.test(event.key)) return;
    const answers = document.querySelectorAll<HTMLElement>(
      '#question :is(.le-opt, .le-token, #leSortBlocks .le-sort-word)',
    );
    answers[Number(event.key) - 1]?.click();
  });
}

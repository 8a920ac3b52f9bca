/** What the sheets of characters, words and points have in common. */
import { type ComponentChildren, render, type VNode } from 'preact';
import type {} from '@/speech/player/korva-audio';
import { Sound } from '@/ui/sound';
import type {} from '../feed/feed';
import { number, say } from '../language';

/** Empties an element of the page and fills it anew; its panel shows as long as there is something in it. */
export function fill(id: string, view: ComponentChildren): void {
  const host = document.getElementById(id)!;
  render(null, host);
  render(view, host);
  const panel = host.closest<HTMLElement>('.ch-panel');
  if (panel) panel.hidden = !host.childNodes.length;
}

export const Stats = ({ of }: { of: [value: string | number, name: string][] }) =>
  of.map(([value, name]) => (
    <p key={name} class="stat">
      <b>{typeof value === 'number' ? number(value) : value}</b>
      <span class="l">{name}</span>
    </p>
  ));

type FeedProps<T> = { class: string; items: T[]; batch?: number; unit: string; item(item: T): VNode };

/** A list that grows while the learner scrolls. */
export function Feed<T>({ class: name, items, batch, unit, item }: FeedProps<T>) {
  const start = (host: HTMLElement | null) => {
    if (!host) return;
    window.korvFeed?.({
      host,
      items,
      batch,
      render(one) {
        const box = document.createElement('div');
        render(item(one), box);
        return box.firstElementChild!;
      },
      more: (n) => say('syllabus.common.feedMore', { n: number(n) }),
      end: (n) => say('syllabus.common.feedEnd', { n: number(n), unit }),
    });
  };
  return (
    <div>
      <div class={name} ref={start} />
    </div>
  );
}

/** A word with some of its characters pointed out. */
export const Marked = ({ of, class: name, signs }: { of: string; class: string; signs: string }) => (
  <span class="hanzi" lang="zh-CN">
    {[...of].map((sign, i) =>
      signs.includes(sign) ? (
        <b key={i} class={name}>
          {sign}
        </b>
      ) : (
        sign
      ),
    )}
  </span>
);

/** Says a Chinese text, by its recording if there is one; pressed again, it stops. */
export function Listen({ text, audio }: { text: string; audio?: string }) {
  const play = ({ currentTarget }: MouseEvent) => {
    const { dataset } = currentTarget as HTMLElement;
    if (dataset['on'] === '1') return window.KorvaAudio?.stop();
    window.KorvaAudio?.play({ src: audio, text }, { onEnd: () => (dataset['on'] = '0') });
    dataset['on'] = '1';
  };
  return <Sound aria-label={say('syllabus.common.listen', { text })} onClick={play} />;
}

type TagProps = { kind?: 'lv' | 'read' | 'write' | 'solo'; children: ComponentChildren };
export const Tag = ({ kind, children }: TagProps) => (
  <span class={kind ? `ch-tag ${kind}` : 'ch-tag'}>{children}</span>
);

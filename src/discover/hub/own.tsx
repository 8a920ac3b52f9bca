import right from 'icon:lucide/chevron-right';
import { render } from 'preact';
import { whenBack } from '@/lib/when-back';
import { Icon } from '@/ui/icon';
import { Emoji } from '../emoji';
import { applications, favourites } from '../kept';
import { tt } from '../tt';

/** Lists what the reader has kept or applied for, the latest first, in a section that stays hidden without any. */
export function startOwn(): void {
  const section = document.getElementById('own');
  const list = section?.querySelector<HTMLElement>('.art-list');
  if (!section || !list) return;

  function draw(): void {
    const applied = applications();
    const noted = new Set(applied.map(({ href }) => href));
    const kept = [...favourites().filter(({ href }) => !noted.has(href)), ...applied].reverse();
    section!.hidden = !kept.length;
    render(
      kept.map(({ kind, title, href, icon }) => (
        <a key={href} class="art-item" href={`../discover/${href}`}>
          <Emoji of={icon} />
          <span>
            <strong lang="zh-CN">{title}</strong>
            {tt(`discover.hub.kind.${kind}`, '')}
            {noted.has(href) && ` · ${tt('discover.hub.applied', '已记下申请')}`}
          </span>
          <Icon of={right} size={20} />
        </a>
      )),
      list!,
    );
  }
  draw();
  document.addEventListener('korva:locale-changed', draw);
  whenBack(draw);
}

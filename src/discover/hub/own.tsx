/*
 * Joins favourites and applications from the device into one list and renders it into the section
 * with the id own. On a page without that section or its list it does nothing. The store is read
 * again on each draw, so the list follows changes of language and what was kept on other pages.
 */
import right from 'icon:lucide/chevron-right';
import { render } from 'preact';
import { pageText } from '@/i18n/page-texts';
import { whenBack } from '@/lib/page/when-back';
import { Icon } from '@/ui/icon';
import { Emoji } from '../emoji';
import { applications, favourites } from '../kept';
import { tt } from '../tt';

/** Entries are kept by their Chinese titles. Readers know these by names of their own language. */
const names = [
  'discover.sch.title0',
  'discover.sch.title1',
  'discover.sch.title2',
  'discover.sch.title3',
  'discover.cpd.title0',
  'discover.cpd.title1',
  'discover.cpd.title2',
  'discover.cpd.title3',
  'discover.evd.title0',
  'discover.evd.title1',
  'discover.evd.title2',
  'discover.evd.title3',
] as const;
/**
 * Compares with the Chinese text whatever language the page has, as the stored title is Chinese.
 * Other titles give undefined and are shown as stored.
 */
const nameOf = (title: string) => names.find((name) => pageText(name, 'zh-CN') === title);

/** Lists what the reader has kept or applied for, the latest first, in a section that stays hidden without any. */
export function startOwn(): void {
  const section = document.getElementById('own');
  const list = section?.querySelector<HTMLElement>('.art-list');
  if (!section || !list) return;

  function draw(): void {
    const applied = applications();
    const noted = new Set(applied.map(({ href }) => href));
    // An entry both kept and applied for stays only as an application, so each href, the key
    // below, stands once. Favourites A, B and applications B, C make A, B, C, shown as C, B, A.
    const kept = [...favourites().filter(({ href }) => !noted.has(href)), ...applied].reverse();
    section!.hidden = !kept.length;
    render(
      kept.map(({ kind, title, href, icon }) => {
        const name = nameOf(title);
        return (
          <a key={href} class="art-item" href={`../discover/${href}`}>
            <Emoji of={icon} />
            <span>
              {name ? <strong>{tt(name, title)}</strong> : <strong lang="zh-CN">{title}</strong>}
              {tt(`discover.hub.kind.${kind}`, '')}
              {noted.has(href) && ` · ${tt('discover.hub.applied', '已记下申请')}`}
            </span>
            <Icon of={right} size={20} />
          </a>
        );
      }),
      list!,
    );
  }
  draw();
  document.addEventListener('korva:locale-changed', draw);
  whenBack(draw);
}

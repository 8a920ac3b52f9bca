/** The learning path: the units of one level at a time, each open to everybody. */
import { render } from 'preact';
import { t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { whenProgressArrives } from '@/lib/progress/arrived';
import { openUnit } from '@/lib/progress/path';
import type { TextKey } from '@/lib/text-key';
import { levelOnPath } from './rules';
import { UNITS } from './units';
import { UnitList } from './view';

/**
 * Wires the tabs and paints the level named in the address, then paints again on a change of
 * locale and whenever `whenBack` or `whenProgressArrives` calls back.
 */
export function startPath(): void {
  const tabs = [...document.querySelectorAll<HTMLElement>('.level-tab')];
  // The `active` class is the only record of the level on show, so later repaints read it from
  // here.
  const shown = () => tabs.find((tab) => tab.classList.contains('active'))?.dataset['lv'] ?? '1';

  function activate(key: string): void {
    for (const tab of tabs) {
      const isActive = tab.dataset['lv'] === key;
      tab.classList.toggle('active', isActive);
      tab.setAttribute('aria-pressed', String(isActive));
    }
    paint(key);
  }

  function paint(key = shown()): void {
    const path = levelOnPath(key);
    const { done, total, percent } = path;
    const label = key === '7' ? '7-9' : key;
    byId('levelName').textContent = `HSK${label}`;
    byId('navLevel').textContent = `HSK ${label}`;
    byId('levelDesc').textContent = t(`learn.learningpath.jsLvDesc${key}` as TextKey, '');
    byId('progressFill').style.width = `${percent}%`;
    byId('progressText').textContent = t(
      'learn.learningpath.jsProgress',
      '已完成 {done}/{total} 单元 · {pct}%',
      { done, total, pct: percent },
    );
    // A unit with `finishedBy` is opened without a page. For the others the page is what stands
    // before `.html`: `textbook.html#unit-1` gives `textbook`.
    render(
      <UnitList
        level={key}
        path={path}
        open={({ href, finishedBy }, unit) =>
          openUnit({ level: key, unit, ...(!finishedBy && { page: href.replace(/\.html.*$/, '') }) })
        }
      />,
      byId('unitList'),
    );
  }

  for (const tab of tabs) tab.addEventListener('click', () => activate(tab.dataset['lv']!));
  // Screens that know the learner's level lead straight to it.
  const wanted = location.hash.slice(1);
  // `#3` opens level 3. `Object.hasOwn` turns down inherited names such as `toString`, which a
  // plain lookup would find.
  activate(Object.hasOwn(UNITS, wanted) ? wanted : '1');
  // Wrapped, because `paint` itself as listener would take the event for its key.
  document.addEventListener('korva:locale-changed', () => paint());
  whenBack(() => paint());
  whenProgressArrives(() => paint());
}

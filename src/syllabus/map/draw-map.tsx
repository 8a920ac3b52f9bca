import { render } from 'preact';
import { Drawing } from './drawing';
import { List } from './list';
import type { MindMapOptions } from './options';
import { Picture } from './picture';
import { listBelow, planOf } from './plan';
import { treeOf } from './tree';

/** Draws a map into an element as wide as it is now: as a list where that is narrow. An empty map leaves it empty. */
export function drawMap(host: Element | null, options: MindMapOptions): void {
  if (!host) return;
  render(null, host);
  host.replaceChildren();
  const branches = treeOf(options.branches);
  if (!branches.length) return;

  const width = host.clientWidth;
  const plan = planOf(branches, width, !!options.sense);
  render(
    <>
      {options.picture && <Picture {...options.picture} />}
      {width > 0 && width < listBelow ? (
        <List {...options} branches={branches} />
      ) : (
        <Drawing
          options={options}
          plan={plan}
          keepsSize={width > 0 && width < 760 && width < plan.width}
          name={host.id || 'map'}
        />
      )}
    </>,
    host,
  );
}

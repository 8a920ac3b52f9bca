/** The same tree for narrow places, where a drawing would be too small to read. */
import type { MindMapOptions } from './options';
import type { Branch, Leaf } from './tree';

/**
 * A text with at least one Latin letter is written plainly, any other is marked as Chinese: "HSK
 * 1" stays plain and "好" gets the `lang`. Without a link the chip is a `span`, and the undefined
 * `href` sets no attribute.
 */
function Chip({ leaf: { text, sub, href }, color, soft }: { leaf: Leaf; color: string; soft: string }) {
  const Tag = href ? 'a' : 'span';
  return (
    <Tag class="ch-tlchip" href={href} style={{ borderColor: color, background: soft }}>
      {/[a-z]/i.test(text) ? text : <span lang="zh-CN">{text}</span>}
      {sub && (
        <small class="ch-tlchipsub">
          <span class="visually-hidden"> · </span>
          {sub}
        </small>
      )}
    </Tag>
  );
}

/**
 * Indexes are enough as keys, since `drawMap` clears the host and renders anew each time.
 */
const Block = ({ branch: { label, hint, color, soft, subs } }: { branch: Branch }) => (
  <div class="ch-tlbranch" style={{ borderLeftColor: color }}>
    <p class="ch-tlbd">
      <strong class="ch-tlblbl" style={{ color }}>
        {label}
      </strong>
      {hint && (
        <span class="ch-tlcnt" style={{ background: color }}>
          {hint}
        </span>
      )}
    </p>
    {subs.map((sub, i) => (
      <div key={i}>
        {sub.label && (
          <p class="ch-tlsub" style={{ color }}>
            {sub.label}
          </p>
        )}
        <p class="ch-tlchips">
          {sub.leaves.map((leaf, k) => (
            <Chip key={k} leaf={leaf} color={color} soft={soft} />
          ))}
          {sub.more > 0 && <span class="ch-tlmore">+ {sub.more}</span>}
        </p>
      </div>
    ))}
  </div>
);

/**
 * The dot between `sub` and `rootLabel` appears only if both are there. The meaning is written in
 * full here, while the drawing cuts it.
 */
export function List({ root, sub, rootLabel, sense, branches }: Omit<MindMapOptions, 'branches'> & Tree) {
  return (
    <div class="ch-tl">
      <div class="ch-tlroot">
        <strong class="ch-tlrootch" lang="zh-CN">
          {root}
        </strong>
        <span class="ch-tlrmeta">{[sub, rootLabel].filter(Boolean).join(' · ')}</span>
        {sense && <span class="ch-tlsense">{sense}</span>}
      </div>
      {branches.map((branch, i) => (
        <Block key={i} branch={branch} />
      ))}
    </div>
  );
}
/**
 * These stand in for the raw branches of the options and must come from `treeOf`, because Block
 * relies on `subs` and `soft` being filled in.
 */
type Tree = { branches: Branch[] };

import type { VillageRecord } from '../level-data';

type Props = { village: Pick<VillageRecord, 'v' | 'color'>; share: number };

/** The chief of a village, in a ring of what is done there. */
export const Chief = ({ village: { v, color }, share }: Props) => (
  <span class="ring map-chief" style={{ '--score': `${Math.min(100, 100 * share)}%`, '--c': color }}>
    <svg width="64" height="64" viewBox="0 0 32 32" aria-hidden="true">
      <use href={`#chief-${v}`} />
    </svg>
  </span>
);

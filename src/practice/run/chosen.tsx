import type { Parts } from '@/questions/explained';

/** What the wrongly chosen word means. */
export const Chosen = ({ label, of: { zh, pinyin, meaning } }: { label: string; of: Parts }) => (
  <p class="small">
    {label} <b lang="zh-CN">{zh}</b> ({pinyin}), {meaning}
  </p>
);

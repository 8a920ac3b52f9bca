import { toCome } from '../../build/to-come';

/** Whether nobody serves that address of ours yet. */
export const isToCome = (address: string) => toCome.includes(address.replace(/^\//, ''));

/** A quiet mark for what leads to a screen that isn't open yet; links get theirs by themselves. */
export const Soon = ({ href }: { href: string }) =>
  isToCome(href) ? <span class="badge badge-quiet" data-i18n="toCome.mark" /> : null;

import * as sharedKeys from '@/lib/device/shared-keys';
import { safeStore, writeText } from '@/lib/device/storage';
import { whenBack } from '@/lib/page/when-back';

/** Shows the unread messages in the header, and tells the bell of the home page. */
export function unreadBadge() {
  let shown: number | undefined;
  let timer: ReturnType<typeof setTimeout>;

  /** A moment later: the frame paints its own count first. */
  function paint(): void {
    if (shown === undefined) return;
    clearTimeout(timer);
    timer = setTimeout(() => window.KorvanestUI?.setUnreadMessages?.(shown), 200);
  }
  for (const event of ['korva:header-ready', 'korva:locale-changed']) document.addEventListener(event, paint);
  whenBack(paint);

  return (count: number): void => {
    shown = count;
    writeText(safeStore(), sharedKeys.inboxUnread, String(count));
    paint();
  };
}

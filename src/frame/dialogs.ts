/*
 * Provides a modal dialog, a confirmation built on it, and a short toast message. All dialogs of a
 * page share one overlay, taken from the page or built on first use, so opening one refills it and
 * must undo what the previous one left: handlers, labels and hidden buttons. The element that had
 * the focus is remembered across dialogs and gets it back on closing.
 */
import { t } from '@/i18n/t';
import { isRecord } from '@/lib/device/storage';
import { keepFocusInside } from '@/lib/page/focus';
import { tellText } from '@/lib/page/tell';
import type { TextKey } from '@/lib/text-key';

/**
 * Everything may be left out: labels then come from the common texts, and both buttons show.
 */
export type ModalOptions = {
  confirmText?: string;
  cancelText?: string;
  showConfirm?: boolean;
  showCancel?: boolean;
};

declare global {
  interface Window {
    /** The body is markup: callers escape whatever they put into it. */
    openModal?(
      title: string,
      markup: string,
      onConfirm?: () => void,
      onCancel?: () => void,
      options?: ModalOptions,
    ): void;
    confirmDialog?(title: string, markup: string, onConfirm?: () => void): void;
    showToast?(message: string, milliseconds?: number): void;
    initBackToTop?(): void;
  }
}

/** What `components/modal-template` holds, for pages that could not load it. */
const box = `<div class="modal-box" role="dialog" aria-modal="true" aria-labelledby="modalTitle">
  <div class="modal-header">
    <h3 class="modal-title" id="modalTitle"></h3>
    <button type="button" class="modal-close-btn btn btn-icon btn-quiet" aria-label="关闭" data-i18n-aria-label="common.close">×</button>
  </div>
  <div class="modal-body"></div>
  <div class="modal-footer">
    <button type="button" class="modal-btn modal-cancel btn btn-secondary">取消</button>
    <button type="button" class="modal-btn modal-confirm btn">确定</button>
  </div>
</div>`;

/**
 * Returns the overlay already in the page if there is one. Otherwise it goes into the placeholder,
 * or at the end of the body where there is no placeholder.
 */
function overlayOf(page: Document): HTMLElement {
  const found = page.getElementById('modalOverlay');
  if (found) return found;
  const overlay = page.createElement('div');
  overlay.id = 'modalOverlay';
  overlay.className = 'modal-overlay';
  overlay.innerHTML = box;
  (page.getElementById('modal-placeholder') ?? page.body).append(overlay);
  // Only a newly built overlay is translated here; without KorvaI18n the built-in Chinese labels
  // remain.
  window.KorvaI18n?.apply(overlay);
  return overlay;
}

/** A fresh copy of a button, free of what earlier dialogs attached to it. */
function renew(overlay: HTMLElement, selector: string, onClick: () => void): HTMLElement {
  // Cloning copies attributes and content but not listeners added by script, so a confirm handler
  // from an earlier dialog can't run again.
  const old = overlay.querySelector<HTMLElement>(selector)!;
  const button = old.cloneNode(true) as HTMLElement;
  old.replaceWith(button);
  button.addEventListener('click', onClick);
  return button;
}

/** The caller's text stays whatever the language; ours follows it. */
function label(button: HTMLElement, own: string | undefined, key: TextKey, fallback: string): void {
  button.textContent = own || t(key, fallback);
  // The clone carries the attribute over from the last dialog. Left in place, it would let a later
  // translation overwrite the caller's text.
  if (own) button.removeAttribute('data-i18n');
  else button.setAttribute('data-i18n', key);
}

export function dialogs(page = document) {
  // Shared by all dialogs of this page, not kept for each one.
  let opener: HTMLElement | null = null;

  const openModal: Window['openModal'] = (title, markup, onConfirm, onCancel, given) => {
    // Anything other than a record, including undefined, counts as no options.
    const options: ModalOptions = isRecord(given) ? given : {};
    const overlay = overlayOf(page);
    const dialog = overlay.querySelector<HTMLElement>('.modal-box')!;
    // The title is set as plain text, so markup in it shows literally, unlike in the body.
    overlay.querySelector('.modal-title')!.textContent = title;
    const body = overlay.querySelector('.modal-body')!;
    body.id = 'modalBody';
    body.innerHTML = markup;

    const at = page.activeElement as HTMLElement | null;
    // When one dialog opens another, the focus is already inside the overlay. Keeping the earlier
    // element then means that closing leads back to the page and not to a button that has been
    // replaced.
    if (!overlay.contains(at)) opener = at;
    overlay.classList.add('active');

    // The callback comes last, after the overlay is closed and the focus is back, so it can open
    // another dialog that remembers the same element.
    const close = (then?: () => void) => {
      overlay.classList.remove('active');
      opener?.focus();
      then?.();
    };
    // The cross, like a click beside the box, closes without calling onCancel; only the cancel
    // button calls it.
    const cross = renew(overlay, '.modal-close-btn', () => close());
    const cancel = renew(overlay, '.modal-cancel', () => close(onCancel));
    const confirm = renew(overlay, '.modal-confirm', () => close(onConfirm));
    label(confirm, options.confirmText, 'common.confirm', '确定');
    label(cancel, options.cancelText, 'common.cancel', '取消');
    // Set both ways each time, as the clone may still be hidden from the previous dialog. Only an
    // explicit false hides a button.
    confirm.hidden = options.showConfirm === false;
    cancel.hidden = options.showCancel === false;
    // Assigned as a property, so it replaces the last dialog's handler instead of adding to it.
    // Clicks inside the box bubble up with another target and are ignored.
    overlay.onclick = (event) => {
      if (event.target === overlay) close();
    };

    dialog.setAttribute('aria-describedby', 'modalBody');
    // Lets scripts focus the box itself without making it a stop for the Tab key.
    dialog.tabIndex = -1;
    overlay.onkeydown = (event) => keepFocusInside(dialog, event);
    // The first visible button gets the focus: confirm, else cancel, else the cross, which is not
    // hidden here.
    [confirm, cancel, cross].find((button) => !button.hidden)!.focus();
  };

  const confirmDialog: Window['confirmDialog'] = (title, markup, onConfirm) =>
    openModal(title, markup, onConfirm, () => {});

  /** A message that replaces another one leaves with it. */
  const showToast: Window['showToast'] = (message, milliseconds = 2200) => {
    let toast = page.getElementById('global-toast');
    if (!toast) {
      toast = page.createElement('div');
      toast.id = 'global-toast';
      toast.setAttribute('role', 'status');
      page.body.append(toast);
    }
    toast.classList.add('toast-show');
    tellText(toast, message);
    // Earlier timers keep running: with the default time, a second message shown 1500 ms after the
    // first disappears after 700 ms.
    setTimeout(() => toast.classList.remove('toast-show'), milliseconds);
  };

  return { openModal, confirmDialog, showToast };
}

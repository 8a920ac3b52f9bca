/*
 * Adds a block with WhatsApp and WeChat contacts to the side rail. The contacts are the
 * deployment's settings, overlaid with given values; `build` then inserts the markup once, and
 * `paint` fills in the texts. Because `paint` finds its places in the document each time, it can
 * be repeated when the texts change. A click on WeChat copies the ID and reports through a small
 * toast that `build` puts on the body.
 */
import headset from 'icon:lucide/headphones';
import phone from 'icon:lucide/message-circle';
import bubbles from 'icon:lucide/messages-square';
import { copy } from '@/lib/page/copy';
import { settings } from '@/lib/settings';
import { escapeMarkup } from '@/lib/text';
import { addStyle } from '@/ui/add-style';
import style from './rail-contact.css' with { type: 'text' };
import { type RailTexts, railTexts, write } from './rail-labels';

export type Contact = { whatsapp: string; whatsappLabel: string; wechat: string; wechatLabel: string };

declare global {
  interface Window {
    /** Replaces the support contacts of the deployment, each field for itself. */
    KORVA_CONTACT?: Partial<Contact>;
  }
}

export function contactOf(
  given: Partial<Contact> = {},
  { contactWhatsapp, contactWechat } = settings,
): Contact {
  // The number is cut down to digits for the `wa.me` address, while its label keeps the spelling:
  // `+00 12 34` becomes `001234`.
  const contact: Contact = {
    whatsapp: contactWhatsapp.replace(/\D/g, ''),
    whatsappLabel: contactWhatsapp,
    wechat: contactWechat,
    wechatLabel: contactWechat,
  };
  // An empty value counts as not given, so it can't remove a contact of the deployment.
  for (const name of Object.keys(contact) as (keyof Contact)[]) contact[name] = given[name] || contact[name];
  return contact;
}

const icon = ({ body }: typeof headset) => `<svg viewBox="0 0 24 24" aria-hidden="true">${body}</svg>`;

/** Where each text of the block stands. */
const places: [string, keyof RailTexts['contact']][] = [
  ['.knr-head', 'title'],
  ['.knr-support span', 'support'],
  ['.knr-wa b', 'whatsapp'],
  ['.knr-wc b', 'wechat'],
  ['.knr-report', 'report'],
  ['.knr-note', 'delay'],
];

/** The support contacts at the foot of the rail. Contacts that nobody has set don't show. */
export function contactBlock(contact: Contact) {
  function paint(): void {
    // Read on every call, so that a repeated `paint` brings the texts as they are by then.
    const { contact: text } = railTexts();
    const block = document.querySelector('.knr-wrap');
    for (const [place, name] of places) write(block?.querySelector(place), text[name]);
    block?.querySelector('.knr-wa')?.setAttribute('aria-label', text.whatsapp);
    block?.querySelector('.knr-wc')?.setAttribute('aria-label', text.wechat);
    write(document.getElementById('knrToast'), text.copied);
  }

  async function copyWechat(): Promise<void> {
    const toast = document.getElementById('knrToast');
    const copied = await copy(contact.wechat);
    // Without a toast the ID has still been copied; there is just no place to say so.
    if (!toast) return;
    // If copying fails, the toast shows the ID itself, so that the learner can note it down.
    toast.textContent = copied ? railTexts().contact.copied : contact.wechat;
    toast.classList.add('on');
    setTimeout(() => toast.classList.remove('on'), 1600);
  }

  function build(): void {
    const rail = document.querySelector('.kn-rail');
    // Does nothing without a rail, with a block already in it, or when neither contact is set.
    if (!rail || rail.querySelector('.knr-wrap') || !(contact.whatsapp || contact.wechat)) return;
    addStyle('knr-style', style);
    // The `<b>` stays empty until `paint` writes the name of the channel into it. The label can
    // come from the page's own settings, so it is escaped.
    const entry = (id: string, drawing: typeof headset, label: string) =>
      `<span class="knr-ico">${icon(drawing)}</span><span class="knr-txt" id="${id}"><b></b> <span>${escapeMarkup(label)}</span></span>`;
    const block = document.createElement('div');
    block.className = 'knr-wrap';
    // A contact that isn't set yields an empty string here, which vanishes in the join.
    block.innerHTML = [
      '<div class="knr-sep"></div>',
      `<div class="knr-head-row"><span class="knr-head"></span><span class="knr-support">${icon(headset)}<span></span></span></div>`,
      contact.whatsapp &&
        `<a class="knr-ch knr-wa" href="https://wa.me/${encodeURIComponent(contact.whatsapp)}" target="_blank" rel="noopener noreferrer" aria-labelledby="knrWhatsapp" data-track="rail-whatsapp">${entry('knrWhatsapp', phone, contact.whatsappLabel || contact.whatsapp)}</a>`,
      contact.wechat &&
        `<button class="knr-ch knr-wc" type="button" aria-labelledby="knrWechat" data-track="rail-wechat">${entry('knrWechat', bubbles, contact.wechatLabel || contact.wechat)}</button>`,
      '<p class="knr-report"></p><p class="knr-note"></p>',
    ].join('');
    block.querySelector('.knr-wc')?.addEventListener('click', copyWechat);
    // `insertBefore` accepts only a direct child of the rail, hence `:scope >`. Without a foot it
    // gets null and appends the block at the end.
    rail.insertBefore(block, rail.querySelector(':scope > .kn-rail-foot'));
    if (!document.getElementById('knrToast')) {
      const toast = document.createElement('div');
      toast.id = 'knrToast';
      toast.className = 'knr-toast';
      toast.setAttribute('role', 'status');
      document.body.append(toast);
    }
    // Comes last, because `paint` searches the document and would not find a block or toast that
    // isn't inserted yet.
    paint();
  }

  return { build, paint };
}

import headset from 'icon:lucide/headphones';
import phone from 'icon:lucide/message-circle';
import bubbles from 'icon:lucide/messages-square';
import { settings } from '@/lib/settings';
import { escapeMarkup } from '@/lib/text';
import { addStyle } from './add-style';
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
  const contact: Contact = {
    whatsapp: contactWhatsapp.replace(/\D/g, ''),
    whatsappLabel: contactWhatsapp,
    wechat: contactWechat,
    wechatLabel: contactWechat,
  };
  for (const name of Object.keys(contact) as (keyof Contact)[]) contact[name] = given[name] || contact[name];
  return contact;
}

const icon = ({ body }: typeof headset) => `<svg viewBox="0 0 24 24" aria-hidden="true">${body}</svg>`;

const style = `.knr-wrap{display:grid;gap:8px;margin-top:auto;padding-top:12px;justify-items:center}
.knr-sep{width:100%;height:1px;background:#dfe9e7}
.knr-wrap svg{width:16px;height:16px}
.knr-head-row,.knr-txt,.knr-report,.knr-note{display:none}
.knr-ch{display:flex;align-items:center;gap:10px;padding:7px;border:0;border-radius:10px;background:none;color:#0f2a3a;text-align:start;text-decoration:none}
.knr-ch:hover{background:#f4f9f8}
.knr-ico{display:grid;flex:none;place-items:center;width:30px;height:30px;border-radius:9px;background:#e9fbf7;color:#0f766e}
.knr-wc .knr-ico{background:#eeefff;color:#4f46e5}
@media (min-width:1180px){
.knr-wrap{justify-items:stretch}
.knr-head-row{display:flex;flex-wrap:wrap;align-items:center;justify-content:space-between;gap:4px;padding-inline:7px;font-size:13px;font-weight:700}
.knr-support{display:inline-flex;align-items:center;gap:4px;padding:2px 8px;border-radius:999px;background:#e9fbf7;color:#0f766e;font-size:11px}
.knr-support svg{width:12px;height:12px}
.knr-txt{display:grid;min-width:0;font-size:13px;line-height:1.35}
.knr-txt span{overflow:hidden;color:#55697a;text-overflow:ellipsis;white-space:nowrap}
.knr-report,.knr-note{display:block;padding-inline:7px;color:#55697a;font-size:12px;line-height:1.4}}
.knr-toast{position:fixed;left:260px;bottom:26px;z-index:110;padding:10px 16px;border-radius:12px;background:#0f2a3a;color:#fff;font-size:14px;opacity:0;visibility:hidden;transform:translateY(8px);transition:opacity .2s,transform .2s,visibility .2s;pointer-events:none}
.knr-toast.on{opacity:1;visibility:visible;transform:none}`;

async function copy(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {}
  const field = document.createElement('textarea');
  field.value = text;
  field.style.cssText = 'position:fixed;opacity:0';
  document.body.append(field);
  field.select();
  try {
    return document.execCommand('copy');
  } catch {
    return false;
  } finally {
    field.remove();
  }
}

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
    if (!toast) return;
    toast.textContent = copied ? railTexts().contact.copied : contact.wechat;
    toast.classList.add('on');
    setTimeout(() => toast.classList.remove('on'), 1600);
  }

  function build(): void {
    const rail = document.querySelector('.kn-rail');
    if (!rail || rail.querySelector('.knr-wrap') || !(contact.whatsapp || contact.wechat)) return;
    addStyle('knr-style', style);
    const entry = (id: string, drawing: typeof headset, label: string) =>
      `<span class="knr-ico">${icon(drawing)}</span><span class="knr-txt" id="${id}"><b></b> <span>${escapeMarkup(label)}</span></span>`;
    const block = document.createElement('div');
    block.className = 'knr-wrap';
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
    rail.insertBefore(block, rail.querySelector(':scope > .kn-rail-foot'));
    if (!document.getElementById('knrToast')) {
      const toast = document.createElement('div');
      toast.id = 'knrToast';
      toast.className = 'knr-toast';
      toast.setAttribute('role', 'status');
      document.body.append(toast);
    }
    paint();
  }

  return { build, paint };
}

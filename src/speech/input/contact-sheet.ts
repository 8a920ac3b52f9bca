/*
 * Builds the contact dialog, appends it to the body and returns it for the caller to show. The
 * phone number and the page for messages come from the endpoints first, then from the settings.
 * The language is chosen while building, so a later change doesn't reach a sheet already made.
 */
import { endpoint } from '@/cloud/endpoints';
import { settings } from '@/lib/settings';
import { inChinese } from './messages';

export const supportPhone = () => (endpoint('supportPhone') || settings.contactPhone).trim();

/** How to reach the team. It is made once, when it is first opened. */
export function contactSheet(siteBase: string, onClose: () => void): HTMLElement {
  const say = (chinese: string, french: string) => (inChinese() ? chinese : french);
  const sheet = document.createElement('div');
  sheet.id = 'korvaContactSheet';
  // Lets a script focus the sheet without making it a stop for the Tab key. With the focus inside,
  // Escape reaches the handler below.
  sheet.tabIndex = -1;
  sheet.setAttribute('role', 'dialog');

  const add = (tag: string, text: string, name = '') => {
    const element = sheet.appendChild(document.createElement(tag));
    element.className = name;
    element.textContent = text;
    return element;
  };
  const link = (address: string, text: string, name: string) =>
    add('a', text, `btn btn-small ${name}`).setAttribute('href', address);

  const title = say('联系 KorvaNest', 'Contacter KorvaNest');
  sheet.setAttribute('aria-label', title);
  add('h3', title);
  add('p', say('有问题？留言告诉我们，我们会回复。', 'Une question ? Écrivez-nous, nous répondons.'));
  const phone = supportPhone();
  // Without a number there is no link to call, and writing remains.
  if (phone) link(`tel:${phone}`, `📞 ${say('拨打', 'Appeler')} ${phone}`, 'btn-secondary');
  const page = (endpoint('supportUrl') || settings.supportUrl).trim() || `${siteBase}user_feedback.html`;
  link(page, `✉️ ${say('给团队留言', "Écrire à l'équipe")}`, '');
  const close = add('button', say('关闭', 'Fermer'), 'btn btn-quiet btn-small') as HTMLButtonElement;
  close.type = 'button';
  // Hidden before onClose runs, so the caller can move the focus back to its field with the sheet
  // gone.
  close.onclick = () => {
    sheet.hidden = true;
    onClose();
  };
  sheet.onkeydown = ({ key }) => {
    if (key === 'Escape') close.click();
  };
  return document.body.appendChild(sheet);
}

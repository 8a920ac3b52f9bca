/*
 * Draws the customer workbench and holds its state: the lists, the chosen filters and the opened
 * customer live in one closure, and the components of the view only receive them. Loading fills
 * the lists, then the panels, the sheet and the badge are rendered again from that state. Choosing
 * a filter or switching language redraws everything, while opening or closing a customer touches
 * only the sheet. Without the cloud layer the loading text says so and nothing is drawn.
 */
import { type ComponentChild, render } from 'preact';
import { backCloses } from '@/lib/page/back-closes';
import { byId } from '@/lib/page/by-id';
import { keepFocusInside } from '@/lib/page/focus';
import type {} from './cloud-crm';
import type { CrmLists, Customer } from './records';
import { everything, type Filters } from './rules';
import { Chats, Checks, Customers, Details, Overview, say, Training } from './view';

/** Whoever waits so long sees the sample; what the cloud answers later takes its place. */
const patience = 10_000;

/** Shows the customers of the team, or a made-up few to whoever isn't of the team. */
export function startWorkbench(): void {
  let lists: CrmLists | undefined;
  let filters: Filters = { status: everything, region: everything };
  let opened: Customer | undefined;
  const mask = byId('custModalMask');

  function drawBadge(): void {
    const cloud = window.CloudBaseCRM?.getLastSource() === 'cloud';
    const badge = byId('crmSourceBadge');
    badge.removeAttribute('data-i18n');
    badge.textContent = cloud ? `☁️ ${say('badgeCloud')}` : `🖥️ ${say('badgeLocal')}`;
    badge.classList.toggle('is-cloud', cloud);
  }

  function draw(): void {
    if (!lists) return;
    const { customers, chats, checks } = lists;
    byId('crmLoading').hidden = true;
    const choose = (chosen: Filters) => {
      filters = chosen;
      draw();
    };
    const parts: Record<string, ComponentChild> = {
      crmOverview: <Overview of={lists} />,
      custList: <Customers of={customers} filters={filters} choose={choose} open={open} />,
      chatList: <Chats of={chats} />,
      checkList: <Checks of={checks} />,
      trainingList: <Training of={lists} />,
    };
    for (const [id, part] of Object.entries(parts)) render(part, byId(id));
    drawSheet();
    drawBadge();
  }

  function drawSheet(): void {
    mask.hidden = !opened;
    // A customer can only be opened from a card that draw has rendered, so the lists are set by
    // then.
    const chats = lists!.chats.filter(({ customerId }) => customerId === opened?.id);
    render(opened ? <Details of={opened} chats={chats} close={close} /> : null, byId('custModalBody'));
  }

  function close(): void {
    opened = undefined;
    drawSheet();
  }
  const opens = backCloses(() => !mask.hidden, close);

  function open(customer: Customer): void {
    opened = customer;
    drawSheet();
    opens();
    // The button exists only once drawSheet has rendered the details, and it can't take focus
    // while the mask is hidden, so this comes last.
    byId('custModalClose').focus();
  }

  async function load(): Promise<void> {
    const crm = window.CloudBaseCRM;
    const loading = byId('crmLoading');
    loading.removeAttribute('data-i18n');
    if (!crm) {
      loading.textContent = say('loadingNoLayer');
      return;
    }
    // Runs beside the requests, so a slow answer still replaces the sample with its own draw. An
    // answer or a failure within ten seconds cancels the sample.
    const late = setTimeout(() => {
      const sample = window.MockCRMData;
      if (!sample) return;
      lists = {
        customers: sample.getCustomers(),
        chats: sample.getChatLogs(),
        sop: sample.getSopTemplate(),
        checks: sample.getAiCheckResults(),
        scenarios: sample.getTrainingScenarios(),
      };
      draw();
    }, patience);
    try {
      // One failed request rejects the whole set, so the lists are never filled in part.
      const [customers, chats, sop, checks, scenarios] = await Promise.all([
        crm.getCustomers(),
        crm.getChatLogs(),
        crm.getSopTemplate(),
        crm.getAiCheckResults(),
        crm.getTrainingScenarios(),
      ]);
      lists = { customers, chats, sop, checks, scenarios };
      draw();
    } catch (error) {
      // Seen only while the loading element still shows; draw hides it once the sample stands.
      loading.textContent = say('loadingFailed', { message: (error as Error).message });
    } finally {
      clearTimeout(late);
    }
  }

  const tabs = [...document.querySelectorAll<HTMLElement>('#crmTabs [data-tab]')];
  for (const tab of tabs)
    tab.addEventListener('click', () => {
      for (const one of tabs) one.setAttribute('aria-pressed', String(one === tab));
      for (const panel of document.querySelectorAll<HTMLElement>('[data-panel]'))
        panel.hidden = panel.dataset['panel'] !== tab.dataset['tab'];
    });
  // Clicks inside the sheet bubble up with another target, so only the bare mask closes it.
  mask.addEventListener('click', ({ target }) => target === mask && close());
  mask.addEventListener('keydown', (event) => keepFocusInside(mask, event));
  document.addEventListener('keydown', ({ key }) => key === 'Escape' && opened && close());
  document.addEventListener('korva:locale-changed', draw);
  void load();
}

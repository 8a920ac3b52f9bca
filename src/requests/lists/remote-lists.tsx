import { render } from 'preact';
import { followLocale, t } from '@/i18n/t';
import { deliveryIn } from '../delivery';
import { readRequest, updateRequest } from '../records/records';
import type { Requirement } from '../services/requirement-service';
import { requestsSent } from '../services/to-send';
import { ConversationRows } from './conversations';
import { RequirementList } from './requirements';

/** Puts the account's requests before what the panel holds. */
export async function renderRequirements(): Promise<void> {
  const service = window.KorvaRequirementService;
  const panel = document.getElementById('reqListPanel');
  if (!service || !panel) return;
  const answer = await service.getMine();
  if (!answer.ok || !answer.data?.length) return;
  let requirements = answer.data;
  const place = document.createElement('section');
  place.id = 'remoteRequirementList';
  place.className = 'stack';
  panel.prepend(place);

  async function close(requirement: Requirement): Promise<void> {
    if (!confirm(t('requirement.confirmClose'))) return;
    const result = await service!.close(requirement.id);
    if (result.ok) {
      updateRequest(requirement.number, { accountStatus: 'closed' });
      requirements = requirements.filter((other) => other !== requirement);
      draw();
      window.showToast?.(t('requirement.closedNow'));
      return;
    }
    const reason = t(
      result.reason === 'NOT_LOGGED_IN' ? 'requirement.signedOut' : 'requirement.noConnection',
    );
    window.showToast?.(t('requirement.notClosed', { reason }), 3600);
  }

  function draw(): void {
    place.setAttribute('aria-label', t('requirement.mine'));
    render(<RequirementList requirements={requirements} close={close} />, place);
  }
  followLocale(draw);
}

/**
 * Sends what still waits, then puts the conversations of the account in place of the device's own, also after the inbox has
 * drawn itself anew. Until the team has written for the first time, the device's own stays before the others. The page lists
 * the texts `service.category`, `service.delivery` and `requirement.status`, and has the styles of `/css/talk.css`.
 */
export async function renderConversations(): Promise<void> {
  const list = document.getElementById('projectConversationList');
  if (!list) return;
  const sent = document.createElement('div');
  sent.hidden = true;
  list.before(sent);
  await deliveryIn(sent).deliver();

  const answer = await window.KorvaMessagingService?.getConversations();
  if (!answer?.ok || !answer.data?.length) return;
  const here = readRequest()?.id;
  const own = answer.data.find(({ id }) => id === here);
  if (own && updateRequest(own.id, { accountStatus: own.status }))
    document.dispatchEvent(new Event(requestsSent));
  if (here && !answer.data.some(({ last_message_at }) => last_message_at)) {
    const others = document.createElement('div');
    others.className = 'stack';
    list.after(others);
    const rest = answer.data.filter((one) => one !== own);
    followLocale(() => render(<ConversationRows conversations={rest} />, others));
    return;
  }
  const draw = () => {
    const rows = document.createElement('div');
    render(<ConversationRows conversations={answer.data} />, rows);
    list.replaceChildren(...rows.childNodes);
  };
  followLocale(draw);
  new MutationObserver(() => {
    if ([...list.children].some((row) => !row.classList.contains('conversation'))) draw();
  }).observe(list, { childList: true });
}

/*
 * Acts on the two parameters an address may carry. `project` adds a note with a link back to the
 * project's chat. `requirement` is looked up among the account's requests, and is then either
 * shown to be read or, while still a draft, turned into an intake and passed to `begin`. Each way
 * that fails ends in a note and leaves the present intake in place.
 */
import { render } from 'preact';
import { followLocale, t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { RequirementToRead } from '../lists/requirements';
import { categories, categoryIcons } from '../records/categories';
import { plainMessages } from '../records/messages';
import type { Requirement } from '../services/requirement-service';
import { hasRequest, type Intake, intakeOf } from './intake';

/** A draft of the account, to go on with. */
function intakeFrom(requirement: Requirement): Intake {
  const { id, category, requirement_type, description, metadata } = requirement;
  // An unlisted `category` is kept as it is. `requirement_type` counts only when `category` is
  // empty and the list knows it.
  const type = categories.find((code) => code === (category || requirement_type)) ?? category ?? '';
  const messages = plainMessages(metadata?.['messages']);
  return intakeOf({
    version: 3,
    type,
    icon: categoryIcons[type as keyof typeof categoryIcons] ?? '✦',
    remoteDraftId: String(id),
    messages: messages.length
      ? messages
      : [{ id: `message-${id}`, role: 'user', text: description, files: [] }],
  });
}

type Owner = {
  intake: Intake;
  /** Goes on with another request. */
  begin(other: Intake): void;
  saveRemoteDraft(): Promise<{ ok: boolean }>;
};

/** Keeps the word of the links that lead here: to one of the account's requests, or from a project that needs something. */
export async function takeUp({ intake, begin, saveRemoteDraft }: Owner): Promise<void> {
  const parameters = new URLSearchParams(location.search);
  const note = byId('intakeNote');
  // Takes a function, not a finished text, so that each redraw looks up the words in the current
  // language.
  const tell = (text: () => string, link?: string) => {
    note.hidden = false;
    followLocale(() =>
      render(
        <>
          {text()} {link && <a href={link}>{t('service.openProject')}</a>}
        </>,
        note,
      ),
    );
  };

  const number = parameters.get('project');
  if (number)
    tell(
      () => t('service.projectNote', { number }),
      `/messages/chat.html?project=${encodeURIComponent(number)}`,
    );

  const id = parameters.get('requirement');
  // The draft already open here is left alone, so its own link can't replace what was written
  // since.
  if (!id || id === intake.remoteId) return;
  const answer = await window.KorvaRequirementService?.getMine();
  // The address holds text, so an id of 12 has to become '12' to match.
  const requirement = answer?.ok ? answer.data.find((one) => String(one.id) === id) : undefined;
  if (!requirement) return tell(() => t('service.requestUnavailable'));
  if (requirement.status !== 'draft') {
    byId('intakeTalk').hidden = true;
    const place = byId('requestToRead');
    place.hidden = false;
    return followLocale(() => render(<RequirementToRead of={requirement} />, place));
  }
  // What was written here goes to the account first.
  if (hasRequest(intake) && !(await saveRemoteDraft()).ok) return tell(() => t('service.draftNotSafe'));
  begin(intakeFrom(requirement));
}

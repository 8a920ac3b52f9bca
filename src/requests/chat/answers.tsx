/*
 * Loads the written answers and the account's own requests together, keeps the outcome in one
 * `answers` value, and redraws the page from it. `load` replaces that value and calls `draw`, and
 * `draw` hands it to `View` along with `load` itself as the retry. A change of locale only calls
 * `draw`, so it shows the same data in other words without asking the services again.
 */
import { render } from 'preact';
import { isSignedIn } from '@/cloud/own-records';
import { signInAddress } from '@/frame/private-area';
import { followLocale, t } from '@/i18n/t';
import { nameWindow } from '@/i18n/window-title';
import { AppState, Loading } from '@/ui/app-state';
import { statusLabel, titleOf } from '../lists/requirements';
import type { ProjectMessage } from '../records/messages';
import { readRequest, writeUnread } from '../records/records';
import type { Requirement } from '../services/requirement-service';
import { Messages } from './view';

/**
 * `messages` is filled only in the state `shown`. `request` may be absent even then, because the
 * answers and the request come from separate calls.
 */
type Answers = {
  state: 'loading' | 'shown' | 'failed';
  request?: Requirement;
  messages: ProjectMessage[];
};

/** What the team has written about a request of this account, to be read. */
export function openAnswers(root: HTMLElement, number: string, showUnread: (count: number) => void): void {
  const part = document.createElement('div');
  root.replaceChildren(part);
  // Read once on opening. It decides both whether the stored unread count may be cleared and
  // whether the link to the device's own conversation appears.
  const isLatest = readRequest()?.id === number;
  let answers: Answers = { state: 'loading', messages: [] };

  function draw(): void {
    const title = answers.request ? titleOf(answers.request) : t('messages.answers');
    nameWindow(`${title} · ${t('messages.projectChatPageTitle')}`);
    render(
      <View number={number} title={title} answers={answers} isLatest={isLatest} again={() => void load()} />,
      part,
    );
  }

  async function load(): Promise<void> {
    // A retry drops the earlier result first, so the loading state replaces the failure and its
    // button while the calls run.
    answers = { state: 'loading', messages: [] };
    draw();
    // Both calls run side by side. A service that isn't on `window` gives undefined here, which
    // then counts as a failed answer instead of throwing.
    const [written, requests] = await Promise.all([
      window.KorvaMessagingService?.getMessages(number),
      window.KorvaRequirementService?.getMine(),
    ]);
    // Failing to get the requests isn't fatal: the answers still show, with the general title and
    // without status or description.
    const request = requests?.ok ? requests.data.find((one) => one.number === number) : undefined;
    answers = written?.ok
      ? { state: 'shown', request, messages: written.data }
      : { state: 'failed', messages: [] };
    // Only answers that really arrived count as read, and only for the request this device keeps.
    // Opening an older request leaves the count of the latest one alone.
    if (written?.ok && isLatest) {
      writeUnread(number, 0);
      showUnread(0);
    }
    draw();
  }

  followLocale(draw);
  void load();
}

type ViewProps = { number: string; title: string; answers: Answers; isLatest: boolean; again(): void };

function View({ number, title, answers: { state, request, messages }, isLatest, again }: ViewProps) {
  const project = encodeURIComponent(number);
  // The request's description is put in front as a message of the user, so the conversation starts
  // with what was asked. It is built for display and isn't added to `answers.messages`.
  const asked: ProjectMessage[] = request
    ? [{ id: 'asked', role: 'user', text: request.description, files: [], createdAt: request.created_at }]
    : [];
  return (
    <div class="stack">
      <header>
        <h1>{title}</h1>
        <p class="soft">
          {[t('messages.projectId', { id: number }), request && statusLabel(request.status)]
            .filter(Boolean)
            .join(' · ')}
        </p>
      </header>
      {state === 'loading' && <Loading>{t('messages.loading')}</Loading>}
      {state === 'failed' && (
        <AppState failed text={t(isSignedIn() ? 'messages.unavailable' : 'messages.signedOut')}>
          {isSignedIn() ? (
            <button type="button" class="btn" onClick={again}>
              {t('messages.again')}
            </button>
          ) : (
            <a class="btn" href={signInAddress(location)}>
              {t('service.delivery.signIn')}
            </a>
          )}
        </AppState>
      )}
      {state === 'shown' && (
        <>
          <section class="card written-log" aria-label={t('messages.answers')}>
            <Messages messages={[...asked, ...messages]} since="" />
            {!messages.length && <p class="soft">{t('messages.noAnswer')}</p>}
          </section>
          <p class="note">
            {t('messages.howToAnswer', { id: number })}{' '}
            <a href={`/pages/publish.html?project=${project}`}>{t('messages.writeRequest')}</a>
          </p>
        </>
      )}
      {isLatest && (
        <a class="btn btn-secondary" href={`/messages/chat.html?project=${project}`}>
          {t('messages.ownNotes')}
        </a>
      )}
    </div>
  );
}

/*
 * Shows a teacher's lessons and keeps them fresh. The replies of the server end up in `lessons`,
 * `failure` and `trouble`, and `draw` renders the whole screen from these three. `load` runs at
 * the start, through `whenBack`, every 30 seconds while the page is visible, and after each
 * action, and it ends in a new drawing. The language layer has to be on `window` before this runs.
 */
import { render } from 'preact';
import { storedLocale } from '@/i18n/preference';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { AppState, Loading } from '@/ui/app-state';
import { askClassRoom, type Failure } from '../ask';
import type { Lesson } from '../class-room';
import { parameter } from '../parameter';
import type {} from './i18n';
import { type Props, type Say, TeacherLessons } from './view';

/** New lessons come in, and doors open. */
const often = 30_000;

/** What the teacher whom the address names has to teach. */
export function showTeacherLessons(): void {
  const texts = window.KorvaTeacherI18n!;
  const say: Say = (key, values) => String(texts.t(key, values));
  const token = parameter('tok');
  let lessons: Lesson[] | undefined;
  let failure: Failure | undefined;
  let trouble: Props['trouble'];

  // Two reasons have a text of their own; the others share `failed`.
  const why = (reason: Failure) => say(reason === 'unknown' || reason === 'offline' ? reason : 'failed');

  function draw(): void {
    texts.apply();
    document.title = say('docTitle');
    render(
      (texts.t('steps') as readonly string[]).map((step) => <li key={step}>{step}</li>),
      byId('steps'),
    );
    // Lessons once loaded win over a later failure, so a failed refresh leaves the list standing.
    // A failure before that offers another try, except for `unknown`, where there is no button.
    render(
      lessons ? (
        <TeacherLessons
          say={say}
          locale={texts.current()}
          token={token}
          now={Date.now()}
          lessons={lessons}
          trouble={trouble}
          act={act}
        />
      ) : failure ? (
        <AppState failed text={why(failure)}>
          {failure !== 'unknown' && (
            <button type="button" class="btn" onClick={load}>
              {say('retry')}
            </button>
          )}
        </AppState>
      ) : (
        <Loading>{say('loading')}</Loading>
      ),
      byId('lessons'),
    );
  }

  async function load(): Promise<void> {
    const reply = await askClassRoom({ action: 'lessons', offer_token: token });
    // What is known stays while the network is away.
    if (reply.ok) lessons = reply.lessons;
    else failure = reply.reason;
    // This also runs after a failure, because `now` has moved on and a door may have opened since.
    draw();
  }

  async function act(action: 'confirm' | 'cancel', { id }: Lesson): Promise<void> {
    const reply = await askClassRoom({ action, booking_id: id, offer_token: token });
    // Set before `load`, whose drawing then shows it. A later action that succeeds clears it,
    // whichever lesson it was about.
    trouble = reply.ok ? undefined : { lesson: id, text: why(reply.reason) };
    await load();
  }

  // A teacher who comes for the first time reads the language of their browser.
  if (!storedLocale()) texts.set(navigator.language);
  texts.mount('languages');
  // The listener comes after the first choice of language, so that choice causes no drawing of its
  // own.
  document.addEventListener('korva:locale-changed', draw);
  draw();
  void load();
  whenBack(load);
  setInterval(() => document.visibilityState === 'visible' && void load(), often);
}

/** Speaking instead of typing. What is heard follows what stands in the field already. */
import { type Recogniser, recogniserOf } from '@/lib/speech/recogniser';
import { locale, text } from './texts';

/**
 * Setting the field's value from a script fires no input event, so changed has to tell the screen
 * to resize the field and update its button.
 */
type Parts = { button: HTMLElement; input: HTMLTextAreaElement; note: HTMLElement | null; changed(): void };

const languages = { fr: 'fr-FR', en: 'en-US', zh: 'zh-CN' };
const errorTime = 6000;

/** Gives what stops a running dictation at once. */
export function setupMic({ button, input, note, changed }: Parts): () => void {
  const Engine = recogniserOf();
  button.hidden = !Engine;
  if (!Engine) return () => {};

  let running: Recogniser | undefined;
  let hiding = 0;

  // Clearing the timer first keeps the delay of an older error from wiping a newer message. A
  // delay of 0 leaves the message until the next one.
  function setDictMsg(message: string, isError = false, delay = 0) {
    if (!note) return;
    clearTimeout(hiding);
    note.hidden = !message;
    note.textContent = message;
    note.classList.toggle('is-err', !!message && isError);
    if (delay) hiding = window.setTimeout(() => setDictMsg(''), delay);
  }

  function show(live: boolean) {
    button.classList.toggle('is-live', live);
    button.dataset['live'] = live ? '1' : '0';
    button.ariaPressed = String(live);
    button.ariaLabel = button.title = text(live ? 'dictStop' : 'dict');
  }

  function idle() {
    running = undefined;
    show(false);
    // An end may follow an error directly; the error text stays readable until its own timer hides
    // it.
    if (!note?.classList.contains('is-err')) setDictMsg('');
  }

  function finish() {
    const recogniser = running;
    if (!recogniser) return;
    // The handlers are silenced before abort, so that a late result can't write into the field
    // after the screen has sent and emptied it.
    recogniser.onend = () => {};
    recogniser.onresult = () => {};
    try {
      recogniser.abort();
    } catch {}
    idle();
    changed();
  }

  function begin(recogniser: Recogniser) {
    const before = input.value.trimEnd();
    const base = before && `${before} `;
    // Set before start, so a second click while the engine is still starting stops it and doesn't
    // begin another.
    running = recogniser;
    recogniser.lang = languages[locale()];
    recogniser.continuous = true;
    recogniser.interimResults = true;
    recogniser.onstart = () => {
      show(true);
      setDictMsg(text('dictLive'));
    };
    recogniser.onresult = ({ results }) => {
      // The results hold the whole dictation so far, including guesses that still change, so the
      // text is rebuilt each time. With 'Salut' in the field, 'je' and then 'je suis' give 'Salut
      // je suis', not a doubled 'je'.
      input.value = base + Array.from(results, (result) => result[0]?.transcript ?? '').join('');
      changed();
    };
    recogniser.onerror = ({ error }) => {
      if (error === 'no-speech' || error === 'aborted') setDictMsg('');
      else setDictMsg(text(/not-allowed/.test(error) ? 'dictDenied' : 'dictFail'), true, errorTime);
    };
    recogniser.onend = () => {
      idle();
      changed();
    };
    try {
      recogniser.start();
    } catch {
      finish();
      setDictMsg(text('dictFail'), true, errorTime);
    }
  }

  button.addEventListener('click', () => {
    if (!running) return begin(new Engine());
    try {
      // Unlike abort, stop lets the engine deliver what it has heard, and onend then tidies up.
      running.stop();
    } catch {
      finish();
    }
  });
  return finish;
}

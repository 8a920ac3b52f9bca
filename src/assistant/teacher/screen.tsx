/*
 * Runs the visible chat. `startChat` restores the session and level, publishes the functions on
 * `window` and listens to the form and the prompts. A typed message goes from `sendMessage` to the
 * service, and `showAnswer` brings the reply back through `window.addMessage`, which adds the
 * bubble, notes a level and has the text spoken. The exercises and voice messages use the same
 * names on `window`, so their bubbles appear only once `startChat` has run.
 */
import { Fragment } from 'preact';
import { dialogs } from '@/frame/dialogs';
import type { LearnerKey } from '@/lib/device/keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { unlockSpeech } from '@/lib/speech/first-sound';
import { mandarinVoice } from '@/lib/speech/mandarin';
import { utter } from '@/lib/speech/utter';
import { Sound } from '@/ui/sound';
import type {} from '../service/ai-service';
import { explainMissingVoice } from '../voice/voices';
import { showAnswer } from './answer';
import { sessionKey } from './conversation';
import type {} from './page-names';
import { addRow, TeachersFace } from './row';
import { chineseLines, failureText, isForeign, languageOf, levelIn, plain } from './rules';

/** The voice call speaks for itself. */
const isCalling = () => !!document.querySelector('#korvCall.on');

function speakText(text: string): void {
  if (!window.speechSynthesis) return;
  // The browser queues utterances, so without this a new text would wait until the old one had
  // been read out.
  speechSynthesis.cancel();
  const voice = mandarinVoice(speechSynthesis.getVoices()) ?? null;
  void utter(speechSynthesis, chineseLines(text), { voice, rate: 1, pitch: 1.1 });
}

/** What is to be translated stands in quotation marks, and is no remark. */
const Foreign = ({ line }: { line: string }) => {
  const { lang } = document.documentElement;
  return /^[«“]/.test(line) ? <b lang={lang}>{line}</b> : <span lang={lang}>{line}</span>;
};

function addMessage(text: string, isLearners = false) {
  const shown = plain(text);
  const bubble = (
    <p class={isLearners ? 'bubble bubble-mine' : 'bubble'} lang={languageOf(shown)}>
      {shown.split('\n').map((line, i) => (
        <Fragment key={i}>
          {i > 0 && '\n'}
          {isForeign(line) ? <Foreign line={line} /> : line}
        </Fragment>
      ))}
    </p>
  );
  // The learner's own words end here: they get no sound button, set no level and are not read out.
  if (isLearners) return addRow('user', { face: '😊', children: bubble });
  const again = () => {
    speakText(chineseLines(shown).replaceAll('\n', ''));
    explainMissingVoice();
  };
  addRow('ai', {
    face: <TeachersFace size={32} />,
    children: (
      <>
        {bubble}
        <Sound aria-label="再听一次" onClick={again} />
      </>
    ),
  });
  noteLevel(text);
  // Asked twice, because a call may begin within the half second before speaking.
  if (!isCalling()) setTimeout(() => isCalling() || speakText(text), 500);
}

const store = safeStore();
const levelKey = 'teacherLevel' as LearnerKey<'later'>;

function noteLevel(text: string): void {
  // The first level named wins, so "HSK 2, soon HSK 3" stores HSK2. A text without one leaves the
  // stored level as it is.
  const level = levelIn(text);
  if (!level) return;
  writeText(store, levelKey, level);
  paintLevel(level);
}

function paintLevel(level: string): void {
  // Made at the first level and reused afterwards, so the bar holds one badge whose text changes.
  let pill = document.getElementById('korvLvl');
  if (!pill) {
    pill = document.createElement('span');
    pill.id = 'korvLvl';
    pill.className = 'badge';
    pill.lang = 'zh-CN';
    document.querySelector('.chat-bar')?.append(pill);
  }
  pill.textContent = `估计水平 ${level}`;
}

const showTyping = () =>
  addRow('ai', {
    id: 'typingRow',
    face: <TeachersFace size={32} />,
    children: (
      <p class="bubble typing">
        <i />
        <i />
        <i />
      </p>
    ),
  });

const hideTyping = () => document.getElementById('typingRow')?.remove();

/** The conversation as the page shows it, and what the learner types. */
export function startChat(): void {
  const input = byId<HTMLInputElement>('inputBox');

  async function sendMessage(): Promise<void> {
    const text = input.value.trim();
    if (!text) return;
    addMessage(text, true);
    input.value = '';
    // Taken and cleared before the wait, so the picture goes with this message alone and not with
    // one typed while the answer is pending.
    const caption = window.korvPicCap;
    window.korvPicCap = '';
    const ask = async () => {
      const reply = await window.KorvaAIService!.sendTeacherMessage(text, window.sessionId, {
        mode: window.korvMode || 'chat',
        ...(caption && { image_caption: caption, image_stage: 'answer' }),
      });
      // Throwing makes `showAnswer` say its `lost` text; returned as it is, such a reply would get
      // the text of `failureText` when online.
      if (reply.ok && !reply.text) throw new Error('an answer without words');
      return reply;
    };
    await showAnswer(ask(), '出错了... 请检查网络后重试 😅');
  }

  function sendQuick(text: string): Promise<void> {
    // A quick prompt leaves the translation challenge and drops the picture, so its text is sent
    // as plain chat.
    window.korvMode = 'chat';
    window.korvPicCap = '';
    input.value = text;
    return sendMessage();
  }

  // An id made here is stored at once, so the next visit goes on with it. `conversation` reads
  // `window.sessionId` first, which puts typed and spoken messages in the same session.
  const sessionId = readText(store, sessionKey) || `teacher-${Date.now()}`;
  writeText(store, sessionKey, sessionId);
  const level = readText(store, levelKey);
  if (level) paintLevel(level);

  Object.assign(window, {
    addMessage,
    speakText,
    showTyping,
    hideTyping,
    korvErr: failureText,
    sendMessage,
    sendQuick,
    noteLevel,
    paintLevel,
    sessionId,
    showToast: dialogs().showToast,
  } satisfies Partial<Window>);

  unlockSpeech();
  // Some browsers would go on speaking on the next page.
  addEventListener('pagehide', () => window.speechSynthesis?.cancel());

  input.form!.addEventListener('submit', (event) => {
    // Otherwise the browser would submit the form itself and load the page anew.
    event.preventDefault();
    void sendMessage();
  });
  document.querySelector('.quick-questions')!.addEventListener('click', ({ target }) => {
    // The click may land on the icon inside a button, hence `closest`; between the buttons it
    // finds none, and nothing happens.
    const { say, exercise } = (target as Element).closest('button')?.dataset ?? {};
    // An exercise is looked up by name at the click, so it may be put on `window` after this
    // listener is added.
    if (say) void sendQuick(say);
    else if (exercise) void window[exercise as 'korvTrans' | 'korvPic']?.();
  });
}

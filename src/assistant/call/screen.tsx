import { render } from 'preact';
import { byId } from '@/lib/page/by-id';
import type { AiRouterReplyRecord } from '../router';
import type { Ask } from '../teacher/conversation';
import { notice } from '../teacher/notices';
import { failureText } from '../teacher/rules';
import { canRecognise, hearSentence, knSrLang, type Sentence } from '../voice/recogniser';
import { askForMicrophone } from '../voice/recording';
import { korvTranscribe } from '../voice/transcript';
import { explainMissingVoice } from '../voice/voices';
import { longest } from './hearing';
import { type Ears, listen } from './listening';
import { hush, preloadVoices, type Speech, speak } from './speech';
import { type CallState, CallView } from './view';

/** One call, from the button to hanging up. Whatever comes later finds that it is no longer the current one. */
type Call = {
  /** What the learner said last is being answered. */
  isBusy?: boolean;
  speech?: Speech | undefined;
  ears?: Ears | undefined;
  /** What the browser hears in place of the cloud. */
  sentence?: Sentence | undefined;
  /** It heard the last sentence, so nobody has to say the next one twice. */
  prefersBrowser?: boolean;
  /** The next turn of listening. */
  next?: number;
  /** Turns in a row without a word, and transcriptions in a row that failed. */
  silent: number;
  failures: number;
};

/** A talk without hands: the teacher speaks, the learner answers, until one of them has had enough. */
export function voiceCall(ask: Ask): void {
  const button = byId<HTMLButtonElement>('korvCallBtn');
  let host: HTMLElement | undefined;
  let call: Call | undefined;
  let state: CallState = { isOn: false, status: '正在连接…', face: '🎤', log: [] };

  function show(change: Partial<CallState>): void {
    state = { ...state, ...change };
    host ??= document.body.appendChild(document.createElement('div'));
    render(<CallView {...state} onMicrophone={onMicrophone} onEnd={endCall} />, host);
    const log = byId('korvCallLog');
    log.scrollTop = log.scrollHeight;
  }

  /** Stands in the call and in the conversation below it. */
  function write(who: '老师' | '你', text: string): void {
    show({ log: [...state.log, { who, text }] });
    window.addMessage?.(text, who === '你');
  }

  const idle = (status: string) => show({ status, face: '🎤' });

  async function startCall(): Promise<void> {
    if (call) return;
    const own: Call = { silent: 0, failures: 0 };
    call = own;
    show({ isOn: true, status: '接通中…', face: '🎤', log: [] });
    byId('korvCallMic').focus();
    preloadVoices();
    if (!navigator.mediaDevices?.getUserMedia) return idle(notice('callImpossible'));
    try {
      await askForMicrophone();
    } catch {
      if (own === call) idle(notice('callRefused'));
      return;
    }
    // Somebody in a hurry may be talking already.
    if (own !== call || own.ears) return;
    explainMissingVoice();
    await say(own, '喂，我是岚溪老师。听到我说话吗？今天想聊点什么？');
    listenIn(own, 400);
  }

  function endCall(): void {
    const own = call;
    call = undefined;
    clearTimeout(own?.next);
    own?.ears?.drop();
    own?.sentence?.stop();
    hush();
    show({ isOn: false, status: '通话结束', face: '🎤' });
    button.focus();
  }

  function onMicrophone(): void {
    if (call?.speech) call.speech.interrupt();
    else if (call?.ears) call.ears.stop();
    else if (call) startCListen(call);
  }

  async function say(own: Call, line: string, status = '老师在说…'): Promise<void> {
    write('老师', line);
    show({ status, face: '🔊' });
    own.speech = speak(line);
    await own.speech.over;
    own.speech = undefined;
  }

  function listenIn(own: Call, milliseconds: number): void {
    if (own !== call) return;
    clearTimeout(own.next);
    own.next = window.setTimeout(() => {
      if (own.prefersBrowser) void srFallback(own, '请说话…', '🎤');
      else startCListen(own);
    }, milliseconds);
  }

  function startCListen(own: Call) {
    if (own !== call || own.isBusy || own.speech || own.ears) return;
    clearTimeout(own.next);
    // The rest of a long line would be taken for the learner's voice.
    hush();
    if (!navigator.mediaDevices?.getUserMedia) return idle(notice('callImpossible'));
    own.ears = listen({
      begun: () => idle('请说话…'),
      refused() {
        own.ears = undefined;
        idle(notice('callRefused'));
      },
      level: (level) => byId('korvCallMic').style.setProperty('--level', String(Math.min(1, level * 5))),
      silent: () => show({ status: '还在吗？对着麦克风说一句试试…' }),
      ended(sound) {
        own.ears = undefined;
        if (sound) void understand(own, sound);
        else if (++own.silent >= 3) idle(notice('callMute'));
        else {
          show({ status: '没听到声音，再说一句…' });
          listenIn(own, 900);
        }
      },
    });
  }

  async function understand(own: Call, sound: Blob): Promise<void> {
    show({ status: '识别中…', face: '⏳' });
    let reply: AiRouterReplyRecord | undefined;
    try {
      reply = await korvTranscribe(sound);
    } catch {}
    if (own !== call) return;
    if (reply && !reply.ok && reply.error?.includes('LIMIT')) return stubFallback('今天的语音识别额度用完了');
    // A failure that has a reason says nothing about what the learner said.
    if (!reply || (!reply.ok && reply.reason)) {
      if (++own.failures >= 3) return srFallback(own);
      show({ status: '网络有点抖，再来一次…' });
      return listenIn(own, 800);
    }
    const text = reply.ok && reply.text?.trim();
    if (text) {
      own.silent = own.failures = 0;
      return turn(own, text);
    }
    if (++own.silent >= 3) return stubFallback('没听清');
    show({ status: '没听清，再说一次…' });
    listenIn(own, 500);
  }

  /** Lets the browser listen where the cloud can't. */
  async function srFallback(
    own: Call,
    status = '改用浏览器识别…',
    face: CallState['face'] = '⏳',
  ): Promise<void> {
    if (!canRecognise()) return stubFallback('云端识别暂时不可用');
    show({ status, face });
    const sentence = hearSentence(
      knSrLang(),
      longest,
      (text) => own.sentence === sentence && show({ status: `你说：${text}` }),
    );
    if (!sentence) return stubFallback('识别不可用');
    own.sentence = sentence;
    const text = await sentence.text;
    if (own !== call || own.sentence !== sentence) return;
    own.sentence = undefined;
    own.prefersBrowser = !!text;
    if (text) return turn(own, text);
    show({ status: '没听清，再说一次…' });
    listenIn(own, 600);
  }

  function stubFallback(reason: string): void {
    idle(`${reason}。先点「结束通话」打字吧，下一轮再试语音。`);
    show({ log: [...state.log, { who: '提示', text: '（语音暂时不可用，建议改用打字）' }] });
  }

  /** What the learner said, and the teacher's answer. */
  async function turn(own: Call, text: string): Promise<void> {
    if (own !== call || own.isBusy) return;
    own.isBusy = true;
    own.ears?.drop();
    own.sentence?.stop();
    own.ears = own.sentence = undefined;
    write('你', text);
    show({ status: '老师在想…', face: '⏳' });
    let reply: AiRouterReplyRecord | undefined;
    try {
      reply = await ask(text, 'call');
    } catch {}
    if (own !== call) return;
    if (!reply || (!reply.ok && !navigator.onLine)) {
      own.isBusy = false;
      show({ status: '网络出错，请稍等…' });
      return listenIn(own, 1500);
    }
    const limit = reply.ok ? '' : `${reply.reason} ${reply.error_code}`;
    if (/RATE_LIMITED\w*DAY/.test(limit)) {
      // Waiting doesn't help before tomorrow.
      await say(own, failureText({ reason: limit }));
      own.isBusy = false;
      if (own === call) idle('今天的免费次数用完啦，明天再聊！');
    } else if (limit.includes('RATE_LIMITED')) {
      await say(own, '我们聊得有点快啦，让我喘口气，十五秒后继续？', '说太快被限流，等 15 秒…');
      own.isBusy = false;
      listenIn(own, 15_000);
    } else {
      await say(own, (reply.ok && reply.text) || '抱歉，我刚才没听清，你再说一遍好吗？');
      own.isBusy = false;
      listenIn(own, 400);
    }
  }

  button.addEventListener('click', () => void startCall());
  addEventListener('pagehide', () => call && endCall());
}

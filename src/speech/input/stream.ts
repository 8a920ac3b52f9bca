import { isRecord } from '@/lib/storage';
import type { VoiceBar } from './bar';
import type { SpeechCloud } from './cloud';
import type { Field } from './field';
import { capStart } from './live-text';
import { dlog } from './log';
import { msg } from './messages';
import { startPcm } from './pcm';
import { hear, nothingHeard, type StreamReply } from './transcript';

export type Stream = NonNullable<ReturnType<typeof startStream>>;

/** 8 seconds of sound. */
const MAX_WAITING = 40;
const FINAL_WAIT = 1800;

function parsed(message: string): unknown {
  try {
    return JSON.parse(message);
  } catch {
    return undefined;
  }
}

/**
 * Writes what the learner says into the field while it is being said. Everything here belongs to one recording, so that
 * the late answers to one never touch the next. Gives nothing where the browser can't do it; `onNoTicket` hears when the
 * cloud can't.
 */
export function startStream(
  microphone: MediaStream,
  field: Field,
  { ask }: SpeechCloud,
  bar: VoiceBar,
  onNoTicket: () => void,
) {
  const waiting: ArrayBuffer[] = [];
  let socket: WebSocket | undefined;
  let transcript = nothingHeard;
  let ended = false;
  let committed = false;
  let stopPcm: () => void;
  // The first words are spoken before the socket is open.
  try {
    stopPcm = startPcm(microphone, pushChunk);
  } catch (error) {
    dlog(`pcm fail ${(error as Error).message}`);
    return;
  }
  const live = capStart(field);

  function pushChunk(chunk: ArrayBuffer): void {
    if (socket?.readyState === WebSocket.OPEN) socket.send(chunk);
    else if (waiting.push(chunk) > MAX_WAITING) waiting.shift();
  }

  async function wsTicket(): Promise<string> {
    const ticket = await ask<{ url?: string; error?: string }>({ action: 'ws_ticket' });
    if (!ticket?.url) throw new Error(ticket?.error || 'no ticket');
    return ticket.url;
  }

  function connect(url: string): void {
    socket = new WebSocket(url);
    socket.binaryType = 'arraybuffer';
    socket.onopen = () => {
      dlog(`ws open pre=${waiting.length}`);
      for (const chunk of waiting.splice(0)) socket!.send(chunk);
      if (ended) sendEnd();
    };
    socket.onmessage = ({ data }) => {
      const reply = parsed(data);
      if (isRecord(reply)) answer(reply);
    };
    socket.onclose = () => dlog('ws close');
    socket.onerror = () => dlog('ws error');
  }

  function answer(reply: StreamReply): void {
    if (reply.code) {
      dlog(`ws code ${reply.code} ${(reply.message ?? '').slice(0, 60)}`);
      if (reply.code >= 4002) bar.setLabel(msg('noChannel'));
      if (reply.code >= 4003) socket?.close();
      return;
    }
    transcript = hear(transcript, reply);
    if (reply.result) live.capShow(transcript.committed + transcript.interim);
    if (!transcript.final) return;
    dlog('ws final');
    if (ended) commitStream();
  }

  function sendEnd(): void {
    if (socket?.readyState === WebSocket.OPEN) socket.send('{"type":"end"}');
  }

  function commitStream(): void {
    if (committed) return;
    committed = true;
    socket?.close();
    const text = transcript.committed.trimEnd();
    live.capEnd(text);
    if (text) bar.setLabel(msg('done'));
    else bar.toast(msg('empty'));
  }

  wsTicket()
    .then((url) => {
      if (!ended) connect(url);
    })
    .catch((error: Error) => {
      dlog(`ticket fail ${error.message}`);
      if (ended) return;
      stopPcm();
      onNoTicket();
    });

  return {
    /** Ends the sound. The text follows as soon as the server has said its last word, or has had the time to. */
    streamStop(): void {
      ended = true;
      stopPcm();
      sendEnd();
      bar.setLabel(msg('working'));
      if (transcript.final) commitStream();
      else setTimeout(commitStream, FINAL_WAIT);
    },
    endLiveText: () => live.capEnd(),
  };
}

import { isRecord } from '@/lib/device/storage';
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
 * the late answers to one never touch the next. Gives nothing where the browser can't do it; `onUnavailable` hears when
 * the cloud can't, as long as nothing has been written.
 */
export function startStream(
  microphone: MediaStream,
  field: Field,
  { ask }: SpeechCloud,
  bar: VoiceBar,
  onUnavailable: () => void,
) {
  const waiting: ArrayBuffer[] = [];
  let socket: WebSocket | undefined;
  let transcript = nothingHeard;
  let ended = false;
  let written = false;
  let stopPcm: () => void;
  // The first words are spoken before the socket is open.
  try {
    stopPcm = startPcm(microphone, pushChunk);
  } catch (error) {
    dlog(`pcm fail ${(error as Error).message}`);
    return;
  }
  const live = capStart(field);
  const heard = () => transcript.committed + transcript.interim;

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
      const queued = waiting.splice(0);
      dlog(`ws open pre=${queued.length}`);
      for (const chunk of queued) socket!.send(chunk);
      dlog(`ws sent ${queued.length}`);
    };
    socket.onmessage = ({ data }) => {
      const reply = parsed(data);
      if (isRecord(reply)) answer(reply);
    };
    socket.onclose = () => {
      dlog('ws close');
      if (!heard()) giveUp();
    };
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
    if (reply.result) live.capShow(heard());
    if (!transcript.final) return;
    dlog('ws final');
    if (ended) commitStream();
  }

  function giveUp(): void {
    if (ended) return;
    ended = true;
    stopPcm();
    onUnavailable();
  }

  function commitStream(): void {
    if (written) return;
    written = true;
    socket?.close();
    // A last sentence that the server had no time to confirm stays as the learner has seen it.
    live.capEnd(heard().trimEnd());
    if (transcript.committed.trim()) bar.setLabel(msg('done'));
    else bar.toast(msg('empty'));
  }

  wsTicket()
    .then((url) => {
      if (!ended) connect(url);
    })
    .catch((error: Error) => {
      dlog(`ticket fail ${error.message}`);
      giveUp();
    });

  return {
    /**
     * Ends the sound. The text follows as soon as the server has said its last word, or has had the time to. Gives false
     * when the server has not been reached yet and no text will follow.
     */
    streamStop(): boolean {
      ended = true;
      stopPcm();
      if (!socket || socket.readyState === WebSocket.CONNECTING) {
        socket?.close();
        return false;
      }
      if (socket.readyState === WebSocket.OPEN) socket.send('{"type":"end"}');
      bar.setLabel(msg('working'));
      if (transcript.final) commitStream();
      else setTimeout(commitStream, FINAL_WAIT);
      return true;
    },
    endLiveText: () => live.capEnd(),
  };
}

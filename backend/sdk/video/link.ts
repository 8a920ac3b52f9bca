import type { StreamType } from '@/live/room/trtc';

/** What one side sends at the moment. A picture that stops would stand still on the other side, so both tell. */
export type Sent = { sound: boolean; picture: StreamType | null };
export type Tracks = { sound?: MediaStreamTrack; picture?: MediaStreamTrack };
type Signal = { description?: RTCSessionDescriptionInit; candidate?: RTCIceCandidateInit };

const longestBreak = 2_000;
const longestStart = 15_000;

type Options = {
  /** One side begins, the other answers. */
  begins: boolean;
  signal(signal: Signal): void;
  /** What the other side sends now. */
  receives(sent: Sent, tracks: Tracks): void;
  /** `hasWorked`: whether the two have ever reached each other this way. */
  broken(hasWorked: boolean): void;
};

export type Link = ReturnType<typeof openLink>;

/** The connection between the two people in a room. It lasts until it breaks; then a new one takes its place. */
export function openLink({ begins, signal, receives, broken: onBroken }: Options) {
  const connection = new RTCPeerConnection();
  const notes = connection.createDataChannel('sent', { negotiated: true, id: 0 });
  const received: Tracks = {};
  let told: Sent | undefined;
  let sending: { sent: Sent; tracks: Tracks } | undefined;
  let hasWorked = false;
  const broken = () => {
    if (connection.signalingState !== 'closed') onBroken(hasWorked);
  };
  let patience = window.setTimeout(broken, longestStart);

  connection.onicecandidate = ({ candidate }) => candidate && signal({ candidate: candidate.toJSON() });
  /** What the other side tells can be here before its tracks. */
  const receive = () => {
    if (told && received.sound && received.picture) receives(told, received);
  };
  connection.ontrack = ({ track }) => {
    received[track.kind === 'audio' ? 'sound' : 'picture'] = track;
    receive();
  };
  connection.onconnectionstatechange = () => {
    const state = connection.connectionState;
    if (state === 'connecting') return;
    clearTimeout(patience);
    hasWorked ||= state === 'connected';
    if (state === 'failed') broken();
    else if (state === 'disconnected') patience = window.setTimeout(broken, longestBreak);
  };
  notes.onopen = () => tell();
  // The first sign of a page that has gone.
  notes.onclose = broken;
  notes.onmessage = ({ data }) => {
    told = JSON.parse(data);
    receive();
  };

  const tell = () => {
    if (sending && notes.readyState === 'open') notes.send(JSON.stringify(sending.sent));
  };

  /** Both always have a place for sound and one for a picture, empty or not, so that nothing is ever negotiated again. */
  async function fill(): Promise<void> {
    const [sound, picture] = connection.getTransceivers();
    await sound?.sender.replaceTrack(sending?.tracks.sound ?? null);
    await picture?.sender.replaceTrack(sending?.tracks.picture ?? null);
  }

  async function describe(): Promise<void> {
    await connection.setLocalDescription();
    signal({ description: connection.localDescription!.toJSON() });
  }

  async function hear({ description, candidate }: Signal): Promise<void> {
    if (candidate) return connection.addIceCandidate(candidate);
    await connection.setRemoteDescription(description!);
    if (begins) return;
    for (const place of connection.getTransceivers()) place.direction = 'sendrecv';
    await fill();
    await describe();
  }

  if (begins) {
    connection.addTransceiver('audio');
    connection.addTransceiver('video');
    describe().catch(broken);
  }

  return {
    hear: (signal: unknown) => void hear(signal as Signal).catch(broken),
    async send(tracks: Tracks, sent: Sent): Promise<void> {
      sending = { tracks, sent };
      await fill().catch(broken);
      tell();
    },
    stats: () => connection.getStats(),
    close(): void {
      clearTimeout(patience);
      connection.onconnectionstatechange = null;
      connection.close();
    },
  };
}

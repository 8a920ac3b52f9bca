import { type Recogniser, recogniserOf } from '@/lib/speech/recogniser';

declare global {
  interface SpeechSynthesis {
    /** The page's speech is being followed already. */
    __korvaHooked?: boolean;
  }
}

type Listener = { begun(): void; ended(): void };

/**
 * Tells when a page begins to play, speak or record something, and when one of these ends. Gives whether anything is still
 * to be heard or to be said.
 */
export function followSounds(own: () => HTMLMediaElement | undefined, { begun, ended }: Listener) {
  const playing = new Set<HTMLMediaElement>();

  function follow(event: Event): void {
    const player = event.target;
    if (!(player instanceof HTMLMediaElement) || player === own()) return;
    if (event.type === 'play') {
      playing.add(player);
      begun();
    } else if (playing.delete(player)) ended();
  }
  for (const type of ['play', 'pause', 'ended', 'error']) document.addEventListener(type, follow, true);

  // Players outside the document tell only those who listen to them.
  const { play } = HTMLMediaElement.prototype;
  const followed = new WeakSet<HTMLMediaElement>();
  HTMLMediaElement.prototype.play = function (this: HTMLMediaElement) {
    if (!this.isConnected && !followed.has(this)) {
      followed.add(this);
      for (const type of ['play', 'pause', 'ended', 'error']) this.addEventListener(type, follow);
    }
    return play.call(this);
  };

  followSpeech({ begun, ended });
  const hearsLearner = followMicrophone({ begun, ended });

  return (): boolean => {
    for (const player of playing) if (player.paused || player.ended) playing.delete(player);
    return playing.size > 0 || !!window.speechSynthesis?.speaking || hearsLearner();
  };
}

/** What a learner says must not be mixed with music. */
function followMicrophone({ begun, ended }: Listener): () => boolean {
  const recording = new Set<MediaStreamTrack>();
  const recognising = new Set<object>();

  const devices: MediaDevices | undefined = navigator.mediaDevices;
  const open = devices?.getUserMedia;
  if (open)
    devices.getUserMedia = async (wanted) => {
      const stream = await open.call(devices, wanted);
      const tracks = stream.getAudioTracks();
      for (const track of tracks) recording.add(track);
      if (tracks.length) begun();
      // Nobody tells when a microphone is closed; this way it is found out.
      ended();
      return stream;
    };

  const recogniser = recogniserOf()?.prototype;
  const start = recogniser?.start;
  if (start)
    recogniser.start = function (this: Recogniser & EventTarget) {
      recognising.add(this);
      const end = () => {
        recognising.delete(this);
        ended();
      };
      this.addEventListener('end', end, { once: true });
      begun();
      start.call(this);
    };

  return () => {
    for (const track of recording) if (track.readyState === 'ended') recording.delete(track);
    return recording.size > 0 || recognising.size > 0;
  };
}

function followSpeech({ begun, ended }: Listener): void {
  const synthesis: SpeechSynthesis | undefined = window.speechSynthesis;
  if (!synthesis || synthesis.__korvaHooked) return;
  const { speak, cancel } = synthesis;
  synthesis.speak = (utterance) => {
    if (!utterance.text) return speak.call(synthesis, utterance);
    begun();
    for (const type of ['end', 'error'] as const) utterance.addEventListener(type, ended);
    speak.call(synthesis, utterance);
  };
  synthesis.cancel = () => {
    ended();
    cancel.call(synthesis);
  };
  synthesis.__korvaHooked = true;
}

import type { Device } from '@/live/room/trtc';

/** Shows a picture in an element of the page. Its sound goes its own way. */
export function showPicture(track: MediaStreamTrack, view: string, of: Device | 'other'): HTMLVideoElement {
  const video = document.createElement('video');
  Object.assign(video, { muted: true, autoplay: true, playsInline: true });
  video.dataset['of'] = of;
  video.srcObject = new MediaStream([track]);
  document.getElementById(view)?.append(video);
  return video;
}

/** Plays a sound. Browsers may want a touch first: `waits` hears so, and again when it plays. */
export function playSound(track: MediaStreamTrack, waits: (waits: boolean) => void): HTMLAudioElement {
  const audio = document.createElement('audio');
  audio.srcObject = new MediaStream([track]);
  document.body.append(audio);
  audio.play().catch(() => {
    if (!audio.isConnected) return;
    waits(true);
    const play = () => audio.play().then(() => waits(false));
    document.addEventListener('click', () => void play().catch(() => {}), { once: true });
  });
  return audio;
}

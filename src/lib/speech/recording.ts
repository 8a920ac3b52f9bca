/** Sound from the microphone. */

/** Gives a microphone back, so that its light goes out. */
export function release(microphone: MediaStream): void {
  for (const track of microphone.getTracks()) track.stop();
}

/** Records until it is stopped, then hands over the sound. The microphone stays open. */
export function recordSound(
  microphone: MediaStream,
  onEnd: (sound: Blob) => void,
  mimeType?: string,
): MediaRecorder {
  const recorder = new MediaRecorder(microphone, mimeType ? { mimeType } : {});
  const pieces: Blob[] = [];
  recorder.ondataavailable = ({ data }) => {
    if (data.size) pieces.push(data);
  };
  recorder.onstop = () => onEnd(new Blob(pieces, { type: recorder.mimeType || 'audio/webm' }));
  recorder.start();
  return recorder;
}

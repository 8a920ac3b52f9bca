/*
 * Joins the bar, the cloud, the transcription and the recorder into one voice input for the page.
 * Focus moves the bar from field to field, a press on it starts or stops the recorder, and the
 * recorder hands its segments to the transcription, which writes into the field. The frozen object
 * returned at the end is what callers get to work with.
 */
import { voiceBar } from './bar';
import { speechCloud } from './cloud';
import { supportPhone } from './contact-sheet';
import { eligible } from './field';
import { recorder } from './recording';
import { asrUrl, transcription } from './transcription';

export type KorvaVoiceInput = ReturnType<typeof voiceInput>;

declare global {
  interface Window {
    KorvaVoiceInput?: KorvaVoiceInput;
    __korvaVoiceInputLoaded?: boolean;
  }
}

/** Lets the learner dictate into any text field of the page. `siteBase` is the address of the site's root. */
export function voiceInput(siteBase: string) {
  const cloud = speechCloud(siteBase);
  // The bar and the recorder need each other. These functions look up `microphone` only when
  // called, so the bar can be made first; passing its methods directly would throw here.
  const bar = voiceBar({
    siteBase,
    toggleRecord: () => microphone.toggleRecord(),
    isRecording: () => microphone.isRecording(),
  });
  const { add, asrCall } = transcription(cloud, bar);
  const microphone = recorder({ bar, cloud, transcribe: add });

  /** The bar stands by the field that has the focus, and leaves with it. */
  function follow(focused: Element | null): void {
    if (eligible(focused)) bar.showBar(focused);
    else if (!bar.holds(focused)) bar.hideBar();
  }

  setTimeout(cloud.asrWarm, 300);
  document.addEventListener('focusin', cloud.asrWarm, true);
  document.addEventListener('focusin', (event) => follow(event.target as Element), true);
  document.addEventListener(
    'focusout',
    () =>
      setTimeout(() => {
        // The delay lets the focus arrive at its new element before it is read. During a recording
        // the bar stays, even when its field has lost the focus.
        if (!microphone.isRecording()) follow(document.activeElement);
      }, 120),
    true,
  );
  document.addEventListener('keydown', (event) => {
    if (event.key !== 'Escape' || !microphone.isRecording()) return;
    // Escape is kept from the page only while it ends a recording; at other times it works as
    // usual.
    event.preventDefault();
    microphone.stopRecord();
  });

  return Object.freeze({
    version: '20261122h11',
    asrUrl,
    asrCall,
    hasPhone: () => supportPhone() !== '',
    contact: bar.contact,
    isRecording: microphone.isRecording,
    mount(element: Element): void {
      if (eligible(element)) bar.showBar(element);
    },
  });
}

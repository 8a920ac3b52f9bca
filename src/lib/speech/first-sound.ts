/** What browsers want before a page may be heard. */

/** Where a page may begin to sound: for a finger that is the end of a press, not its beginning. */
export const soundPresses = ['touchend', 'click', 'keydown'] as const;

/** iPhones speak by themselves only after a press has made them speak once. */
export function unlockSpeech(): void {
  const speakOnce = () => window.speechSynthesis?.speak(new SpeechSynthesisUtterance(''));
  addEventListener('click', speakOnce, { once: true, capture: true });
}

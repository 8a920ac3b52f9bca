/** Speaks a passage slowly, in place of whatever is being spoken. Without a voice nothing happens. */
export function readAloud(text: string): void {
  try {
    const speech = new SpeechSynthesisUtterance(text);
    speech.lang = 'zh-CN';
    speech.rate = 0.85;
    speechSynthesis.cancel();
    speechSynthesis.speak(speech);
  } catch {}
}

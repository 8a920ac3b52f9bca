/** A voice that hasn't begun after so many milliseconds never will. */
const patience = 4000;

/** Some browsers forget an utterance that nobody holds, and never end it. */
const held = new Set<SpeechSynthesisUtterance>();

type Manner = Partial<Pick<SpeechSynthesisUtterance, 'voice' | 'rate' | 'pitch'>>;

/** Says a text in Chinese. Tells at its end whether any of it was heard; what was cancelled ends late. */
export function utter(synthesis: SpeechSynthesis, text: string, manner: Manner): Promise<boolean> {
  return new Promise<boolean>((resolve) => {
    const utterance = new SpeechSynthesisUtterance(text);
    const end = (heard: boolean) => {
      clearTimeout(waiting);
      held.delete(utterance);
      resolve(heard);
    };
    const waiting = setTimeout(end, patience, false);
    let hasBegun = false;
    utterance.onstart = () => {
      hasBegun = true;
      clearTimeout(waiting);
    };
    utterance.onend = () => end(true);
    utterance.onerror = () => end(hasBegun);
    held.add(Object.assign(utterance, { lang: manner.voice?.lang || 'zh-CN', ...manner }));
    synthesis.speak(utterance);
  }).catch(() => false);
}

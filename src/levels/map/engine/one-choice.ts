import { useState } from 'preact/hooks';

type Keep<Answer> = { hold(answer: Answer): void; click(): void };

/** What is chosen, and how to choose: each choice takes the place of the one before. */
export function useOneChoice<Answer>({ hold, click }: Keep<Answer>) {
  const [chosen, setChosen] = useState<Answer>();
  function choose(answer: Answer): void {
    setChosen(answer);
    hold(answer);
    click();
  }
  return { chosen, choose };
}

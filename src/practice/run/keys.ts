import { digitsChoose } from '@/lib/page/digits-choose';

const steps: Record<string, number> = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 };

/**
 * Digits choose what stands in their place, and Enter goes on from what is only shown. Arrows lead from option to option: a
 * browser would choose each on the way, and here a choice is the answer.
 */
export function followKeys(root: HTMLElement): void {
  digitsChoose(root, '.run-body .option');
  root.addEventListener('keydown', (event) => {
    const { key, target } = event;
    if (key === 'Enter' && target instanceof HTMLHeadingElement)
      root.querySelector<HTMLElement>('#next')?.click();

    const radios = [...root.querySelectorAll<HTMLElement>('.run-body .option > [type=radio]')];
    const at = radios.indexOf(target as HTMLElement);
    const step = steps[key];
    if (at < 0 || !(step || key === 'Enter')) return;
    event.preventDefault();
    if (step) radios.at((at + step) % radios.length)!.focus();
    else radios[at]!.click();
  });
}

/** Short signs on the stage that something was answered or missed. */
import type { RainItemRecord } from '../contract';

export const prefersStill = () => matchMedia('(prefers-reduced-motion: reduce)').matches;

/** Adds an element for so many milliseconds. */
export function passing(stage: HTMLElement, name: string, lasts: number, text = ''): HTMLElement {
  const element = document.createElement('span');
  element.className = name;
  element.textContent = text;
  element.setAttribute('aria-hidden', 'true');
  stage.append(element);
  setTimeout(() => element.remove(), lasts);
  return element;
}

const at = (element: HTMLElement, x: number, y: number) =>
  Object.assign(element.style, { left: `${Math.round(x)}px`, top: `${Math.round(y)}px` });

export function float(stage: HTMLElement, { x, w }: RainItemRecord, y: number, isHit: boolean): void {
  at(passing(stage, `pl-float ${isHit ? 'plus' : 'minus'}`, 950, isHit ? '+1' : '−1'), x + w / 2 - 16, y);
}

const halves = {
  a: 'polygon(0 0, 100% 0, 100% 30%, 0 70%)',
  b: 'polygon(0 70%, 100% 30%, 100% 100%, 0 100%)',
};
const colours = ['#fde047', '#5eead4', '#ffffff', '#fbbf24', '#a5f3fc', '#fcd34d'];
const sparks = 7;

/** An answered item falls apart. */
export function cut(stage: HTMLElement, { el, x, y, w, h }: RainItemRecord): void {
  if (prefersStill()) return;
  for (const [name, clipPath] of Object.entries(halves)) {
    const half = el.cloneNode(true) as HTMLButtonElement;
    half.classList.add('pl-half', name);
    half.style.clipPath = clipPath;
    half.disabled = true;
    half.setAttribute('aria-hidden', 'true');
    // The element's own transform is its place; the half moves from there.
    half.style.transform = '';
    at(half, x, y);
    stage.append(half);
    setTimeout(() => half.remove(), 600);
  }
  const blade = passing(stage, 'pl-blade', 320);
  at(blade, x - 10, y + h / 2);
  blade.style.width = `${Math.round(w + 20)}px`;
  for (let k = 0; k < sparks; k++) {
    const spark = passing(stage, 'pl-spark', 600);
    const angle = (2 * Math.PI * k) / sparks + Math.random() * 0.45 - 0.22;
    const far = 26 + Math.random() * 34;
    at(spark, x + w / 2, y + h / 2);
    spark.style.background = colours[k % colours.length]!;
    spark.style.setProperty('--dx', `${Math.round(Math.cos(angle) * far)}px`);
    spark.style.setProperty('--dy', `${Math.round(Math.sin(angle) * far)}px`);
  }
}

/** Gives an element a class for so many milliseconds, from the start even if it has it. */
export function flash(element: HTMLElement | null, name: string, lasts = 260): void {
  if (!element) return;
  if (element.classList.contains(name)) {
    element.classList.remove(name);
    void element.offsetWidth;
  }
  element.classList.add(name);
  setTimeout(() => element.classList.remove(name), lasts);
}

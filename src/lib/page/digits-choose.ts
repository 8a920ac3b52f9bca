/** Digits choose what stands in their place, except where somebody types. */
export const digitsChoose = (area: HTMLElement, options: string): void =>
  area.addEventListener('keydown', ({ key, target, ctrlKey, metaKey, altKey }) => {
    const isTyping = (target as Element).matches('input:not([type="radio"]), textarea');
    if (isTyping || ctrlKey || metaKey || altKey || !/^[1-9]$/.test(key)) return;
    area.querySelectorAll<HTMLElement>(options)[Number(key) - 1]?.click();
  });

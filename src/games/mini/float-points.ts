/** Lets the points of a right answer rise from the element that earned them. */
export function floatPoints(text: string, over: Element, stage: Element): void {
  const from = stage.getBoundingClientRect();
  const { left, top, width } = over.getBoundingClientRect();
  const label = document.createElement('span');
  label.className = 'game-float';
  label.textContent = text;
  label.style.left = `${Math.max(8, left - from.left + width / 2 - 28)}px`;
  label.style.top = `${Math.max(8, top - from.top)}px`;
  stage.append(label);
  setTimeout(() => label.remove(), 820);
}

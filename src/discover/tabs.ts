/** Lets the tabs of a bar be pressed, and says the category of the one that is. */
export function startTabs(bar: HTMLElement, show: (category: string) => void): void {
  const tabs = bar.querySelectorAll('button');
  for (const tab of tabs)
    tab.addEventListener('click', () => {
      for (const one of tabs) {
        one.classList.toggle('active', one === tab);
        one.setAttribute('aria-pressed', String(one === tab));
      }
      show(tab.dataset['cat']!);
    });
}

/** Whether a tab shows what belongs to these categories. */
export const belongsTo = (category: string, categories = ''): boolean =>
  category === 'all' || categories.split(/\s+/).includes(category);

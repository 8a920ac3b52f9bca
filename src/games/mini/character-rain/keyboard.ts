/** Below this height the stage has room for the character and the field alone. */
const low = 240;

/** The keyboard of a phone covers the lower part of the window; the stage stands above it, as high as there is room. */
export function standAboveKeyboard(stage: HTMLElement, view = window.visualViewport): void {
  if (!view) return;
  const fit = () => {
    const isCovered = innerHeight - view.height - Math.max(0, view.offsetTop) > 80;
    const besideBar = Math.round(view.height - 88);
    const isLow = isCovered && besideBar < low;
    const height = isCovered ? `${isLow ? Math.round(view.height) : besideBar}px` : '';
    if (height === stage.style.height) return;
    stage.style.height = height;
    stage.classList.toggle('hz-low', isLow);
    if (isCovered) scrollTo({ top: isLow ? stage.offsetTop : 0, behavior: 'instant' });
  };
  view.addEventListener('resize', fit);
  view.addEventListener('scroll', fit);
}

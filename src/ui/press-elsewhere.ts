/**
 * Tells of each press outside these elements. iPhones report clicks only where something can be clicked, so a tap on the bare
 * page is known by its pointer alone.
 */
export function onPressElsewhere(parts: HTMLElement[], run: () => void): void {
  for (const press of ['pointerdown', 'click'])
    document.addEventListener(press, ({ target }) => {
      if (!parts.some((part) => part.contains(target as Node))) run();
    });
}

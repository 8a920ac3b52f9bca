/** Adds a classic script to the page and resolves when it has run. `async = false` keeps the order of insertion. */
export function loadScript(
  src: string,
  { page = document, attributes = {} as Record<string, string>, async = true } = {},
): Promise<void> {
  return new Promise((resolve, reject) => {
    const script = page.createElement('script');
    for (const [name, value] of Object.entries(attributes)) script.setAttribute(name, value);
    script.async = async;
    script.onload = () => resolve();
    script.onerror = () => reject(new Error(`Cannot load ${src}`));
    script.src = src;
    (page.head ?? page.documentElement).append(script);
  });
}

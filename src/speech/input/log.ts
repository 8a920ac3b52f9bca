declare global {
  interface Window {
    /** The latest events of voice input, to be read in the console. */
    __svLog?: string[];
  }
}

export function dlog(text: string): void {
  const log = (window.__svLog ??= []);
  log.push(`${Math.round(performance.now())} ${text}`);
  if (log.length > 60) log.shift();
}

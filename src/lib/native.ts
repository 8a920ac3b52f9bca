/** What the native app offers to the pages that it shows. A browser has none of it. */
export type NativeBridge = { isNative?(): boolean };

declare global {
  interface Window {
    KorvaNative?: NativeBridge;
  }
}

export function inNativeApp(): boolean {
  return window.KorvaNative?.isNative?.() === true;
}

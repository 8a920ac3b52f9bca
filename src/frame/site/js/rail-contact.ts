declare global {
  interface Window {
    /** The side rail's script has run. */
    KorvaRailContact?: boolean;
  }
}

export {};

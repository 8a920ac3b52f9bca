// Runs only inside the native app; this release has none yet.
export {};

// Filled in with the voice bar.
export {};

// Mounts the music button where there is music; this release has none.
export {};

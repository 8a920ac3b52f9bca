// No background music in this release: the list stays empty, and the player finds nothing to play.
export {};

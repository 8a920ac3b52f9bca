import type { Flash, Part } from '../contract';

export const flash: Part<Flash> = () => ({
  renderFlashIntro() {},
  stopFlash() {},
  gameLinks: () => null,
  renderGames() {},
});

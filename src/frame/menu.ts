import compass from 'icon:lucide/compass';
import game from 'icon:lucide/gamepad-2';
import house from 'icon:lucide/house';
import message from 'icon:lucide/message-square';
import person from 'icon:lucide/user-round';

/** The entries of the side rail and of the bottom bar. */
export type Section = 'home' | 'teachers' | 'games' | 'messages' | 'ask' | 'profile';

type Entry = {
  href: string;
  /** Line drawing of the rail. */
  icon: typeof house;
  /** Icon of the bottom bar; the native tab bar shows it too. */
  emoji: string;
};

/** Where older bars may lead. The pages of games have no bar of their own, so newer ones needn't be named. */
export const gamePages = /language-games|pluie-de-mots|cartes-paires|roue-eclair|touche-image|hanzi-pluie/;

export const entries: Record<Section, Entry> = {
  home: { href: '/index.html', icon: house, emoji: '🏠' },
  teachers: { href: '/learn/teachers.html', icon: person, emoji: '👨‍🏫' },
  games: { href: '/learn/language-games.html', icon: game, emoji: '🎮' },
  messages: { href: '/pages/messages.html', icon: message, emoji: '💬' },
  ask: { href: '/pages/assistant.html', icon: compass, emoji: '🤖' },
  profile: { href: '/pages/profile.html', icon: person, emoji: '👤' },
};

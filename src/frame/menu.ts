/** The entries of the side rail and of the bottom bar. */
export type Section = 'home' | 'teachers' | 'games' | 'messages' | 'ask' | 'profile';

type Entry = {
  href: string;
  /** Line drawing in a 24-unit square. */
  drawing: string;
  /** Icon of the bottom bar; the native tab bar shows it too. */
  emoji: string;
};

const person = '<circle cx="12" cy="8" r="5"/><path d="M20 21a8 8 0 0 0-16 0"/>';

export const entries: Record<Section, Entry> = {
  home: {
    href: '/index.html',
    drawing:
      '<path d="M15 21v-8a1 1 0 0 0-1-1h-4a1 1 0 0 0-1 1v8"/><path d="M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z"/>',
    emoji: '🏠',
  },
  teachers: { href: '/learn/teachers.html', drawing: person, emoji: '👨‍🏫' },
  games: {
    href: '/learn/language-games.html',
    drawing:
      '<path d="M6 11h4M8 9v4m7-1h.01M18 10h.01m-.69-5H6.68a4 4 0 0 0-3.978 3.59l-.017.152C2.604 9.416 2 14.456 2 16a3 3 0 0 0 3 3c1 0 1.5-.5 2-1l1.414-1.414A2 2 0 0 1 9.828 16h4.344a2 2 0 0 1 1.414.586L17 18c.5.5 1 1 2 1a3 3 0 0 0 3-3c0-1.545-.604-6.584-.685-7.258q-.01-.075-.017-.151A4 4 0 0 0 17.32 5"/>',
    emoji: '🎮',
  },
  messages: {
    href: '/pages/messages.html',
    drawing:
      '<path d="M22 17a2 2 0 0 1-2 2H6.828a2 2 0 0 0-1.414.586l-2.202 2.202A.71.71 0 0 1 2 21.286V5a2 2 0 0 1 2-2h16a2 2 0 0 1 2 2z"/>',
    emoji: '💬',
  },
  ask: {
    href: '/pages/assistant.html',
    drawing:
      '<circle cx="12" cy="12" r="10"/><path d="m16.24 7.76l-1.804 5.411a2 2 0 0 1-1.265 1.265L7.76 16.24l1.804-5.411a2 2 0 0 1 1.265-1.265z"/>',
    emoji: '🤖',
  },
  profile: { href: '/pages/profile.html', drawing: person, emoji: '👤' },
};

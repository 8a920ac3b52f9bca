/** A text, or one whose languages stand side by side. */
type Text = string | Record<'fr' | 'en' | 'zh-CN', string>;
type Below<T, K extends string | number> = T extends Text ? `${K}` : `${K}.${Keys<T>}`;
type Keys<T> = T extends readonly (infer Entry)[]
  ? Below<Entry, number>
  : { [K in keyof T & string]: Below<T[K], K> }[keyof T & string];

/** Every dotted key of the texts. A file of texts has one line here; of dictionaries, the French one. */
export type TextKey =
  | Keys<typeof import('@/accounts/texts/fr.json')>
  | Keys<typeof import('@/assistant/texts/public.json')>
  | Keys<typeof import('@/assistant/texts/teacher.json')>
  | Keys<typeof import('@/exams/texts/fr.json')>
  | Keys<typeof import('@/exams/texts/sample.json')>
  | Keys<typeof import('@/frame/texts/fr.json')>
  | Keys<typeof import('@/games/texts/cards.json')>
  | Keys<typeof import('@/games/texts/catalogue.json')>
  | Keys<typeof import('@/games/texts/hub.json')>
  | Keys<typeof import('@/games/texts/mini.json')>
  | Keys<typeof import('@/games/texts/path.json')>
  | Keys<typeof import('@/games/texts/pictures.json')>
  | Keys<typeof import('@/games/texts/word-rain.json')>
  | Keys<typeof import('@/home/texts/fr.json')>
  | Keys<typeof import('@/i18n/texts/fr.json')>
  | Keys<typeof import('@/learner/texts/fr.json')>
  | Keys<typeof import('@/lessons/texts/fr.json')>
  | Keys<typeof import('@/levels/texts/map.json')>
  | Keys<typeof import('@/levels/texts/centre.json')>
  | Keys<typeof import('@/levels/texts/path.json')>
  | Keys<typeof import('@/levels/texts/placement.json')>
  | Keys<typeof import('@/live/texts/booking.json')>
  | Keys<typeof import('@/live/texts/legal.json')>
  | Keys<typeof import('@/live/texts/note.json')>
  | Keys<typeof import('@/live/texts/room.json')>
  | Keys<typeof import('@/practice/texts/drills.json')>
  | Keys<typeof import('@/practice/texts/grammar.json')>
  | Keys<typeof import('@/practice/texts/listening-hub.json')>
  | Keys<typeof import('@/practice/texts/listening.json')>
  | Keys<typeof import('@/practice/texts/pages.json')>
  | Keys<typeof import('@/practice/texts/sentence-list.json')>
  | Keys<typeof import('@/questions/texts/fr.json')>
  | Keys<typeof import('@/requests/texts/intake.json')>
  | Keys<typeof import('@/requests/texts/lists.json')>
  | Keys<typeof import('@/requests/texts/merchant.json')>
  | Keys<typeof import('@/requests/texts/messages.json')>
  | Keys<typeof import('@/requests/texts/project.json')>
  | Keys<typeof import('@/requests/texts/service.json')>
  | Keys<typeof import('@/shell/texts/waiting.json')>
  | Keys<typeof import('@/speech/texts/fr.json')>
  | Keys<typeof import('@/syllabus/texts/character.json')>
  | Keys<typeof import('@/syllabus/texts/fr.json')>
  | Keys<typeof import('@/syllabus/texts/frame.json')>
  | Keys<typeof import('@/syllabus/texts/lists.json')>
  | Keys<typeof import('@/syllabus/texts/point.json')>
  | Keys<typeof import('@/syllabus/texts/word.json')>;

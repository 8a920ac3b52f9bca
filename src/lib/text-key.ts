/** Every dotted key of the dictionaries. A domain with texts has one line here. */
type Keys<T> = { [K in keyof T & string]: T[K] extends string ? K : `${K}.${Keys<T[K]>}` }[keyof T & string];

export type TextKey =
  | Keys<typeof import('@/accounts/texts/fr.json')>
  | Keys<typeof import('@/exams/texts/fr.json')>
  | Keys<typeof import('@/frame/texts/fr.json')>
  | Keys<typeof import('@/home/texts/fr.json')>
  | Keys<typeof import('@/i18n/texts/fr.json')>
  | Keys<typeof import('@/learner/texts/fr.json')>
  | Keys<typeof import('@/lessons/texts/fr.json')>
  | Keys<typeof import('@/questions/texts/fr.json')>
  | Keys<typeof import('@/speech/texts/fr.json')>
  | Keys<typeof import('@/syllabus/texts/fr.json')>;

import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, readList, type Store, safeStore, writeJson } from '@/lib/device/storage';
import type { Language } from '@/lib/locale';

/** The links of the lessons that the learner has booked or opened on this device, the newest first. */
const linksKey = 'korv_lessons' as LearnerKey<'laterFirst'>;

/** The number of a lesson and the key that shows it. */
export type SavedLessonLinkRecord = { b: number | string; k: string };

export const savedLinks = (store: Store | undefined = safeStore()): SavedLessonLinkRecord[] =>
  readList(store, linksKey).filter(
    (link): link is SavedLessonLinkRecord => isRecord(link) && !!link['b'] && typeof link['k'] === 'string',
  );

export const saveLink = (link: SavedLessonLinkRecord, store: Store | undefined = safeStore()) =>
  writeJson(store, linksKey, [link, ...savedLinks(store).filter(({ b }) => String(b) !== String(link.b))]);

/** The learner's own page of a lesson. */
export const lessonAddress = ({ b, k }: SavedLessonLinkRecord, lang: Language): string =>
  `/learn/my-lesson.html?b=${b}&k=${encodeURIComponent(k)}&lang=${lang}`;

import { readLocale } from '@/syllabus/language';

// These screens choose by a rule of their own, before anything shows.
document.documentElement.lang = readLocale();

/* The learning path opens at the learner's level. */
import { lessonNow } from '@/lib/lesson-now';

for (const path of document.querySelectorAll<HTMLAnchorElement>('a[href*="/learning-path.html"]'))
  path.hash = lessonNow().level.charAt(0);

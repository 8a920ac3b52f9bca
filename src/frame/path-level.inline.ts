/* The learning path opens at the learner's level. */

import { whenReady } from '@/lib/page/ready';
import { lessonNow } from '@/lib/progress/lesson-now';

whenReady(() => {
  const level = lessonNow().level.charAt(0);
  for (const path of document.querySelectorAll<HTMLAnchorElement>('a[href*="/learning-path.html"]'))
    path.hash = level;
});

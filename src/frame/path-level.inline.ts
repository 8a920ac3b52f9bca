/* The learning path opens at the learner's level. */
import { lessonNow } from '@/lib/lesson-now';
import { whenReady } from '@/lib/ready';

whenReady(() => {
  const level = lessonNow().level.charAt(0);
  for (const path of document.querySelectorAll<HTMLAnchorElement>('a[href*="/learning-path.html"]'))
    path.hash = level;
});

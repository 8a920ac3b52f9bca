/*
 * Wires up the preparation page: a short notice for cards marked `data-later`, the language menu,
 * and the badge with the band of the current lesson.
 */
import { languageMenu } from '@/i18n/language-menu';
import { showPageIn } from '@/i18n/page-texts';
import { t } from '@/i18n/t';
import { lessonNow } from '@/lib/progress/lesson-now';
import { bandOf } from '@/syllabus/levels';

declare global {
  interface Window {
    toastComingSoon?(): void;
  }
}

window.toastComingSoon = () => {
  const bubble = document.createElement('div');
  bubble.className = 'prep-toast';
  bubble.setAttribute('role', 'status');
  bubble.textContent = t('learn.examprep.jsComingSoon');
  document.body.append(bubble);
  setTimeout(() => bubble.remove(), 2200);
};
// The function is looked up at each click, so a later replacement on `window` takes effect.
for (const card of document.querySelectorAll('[data-later]'))
  card.addEventListener('click', () => window.toastComingSoon!());

languageMenu({ id: 'examprepLang', chosen: showPageIn });

const level = lessonNow().level.charAt(0);
document.querySelector('.prep-bar > .badge')!.textContent = `HSK ${bandOf(level)}`;

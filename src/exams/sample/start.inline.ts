import { languageMenu } from '@/i18n/language-menu';
import { showPageIn } from '@/i18n/page-texts';
import { whenBack } from '@/lib/page/when-back';
import { fallbacks } from './fallbacks';
import { keepToOpenLevels } from './gate';
import { sampleExam } from './screen';
import { locale, textOf, translatePage } from './texts';

window.__H3FB = fallbacks;
window.__h3Loc = locale;
window.ETT = textOf;
window.__h3ApplyNav = translatePage;

const { exam, draw } = sampleExam();
exam.init();
translatePage();
window.HSK3Exam = exam;
keepToOpenLevels(exam);

// Whatever is on screen speaks the new language at once; answers, clock and voices go on.
document.addEventListener('korva:locale-changed', draw);
whenBack(draw);
languageMenu({
  id: 'h3Lang',
  chosen(locale) {
    showPageIn(locale);
    draw();
  },
});

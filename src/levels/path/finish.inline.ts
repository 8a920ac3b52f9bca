/** A page to read leads on to a practice, which finishes the unit of the path that led here. */
import { followLocale, t } from '@/i18n/t';
import { openUnit, unitHere } from '@/lib/progress/path';

const unit = unitHere();
if (unit) {
  const { level, page } = unit;
  const types = page === 'grammar-list' ? '&types=grammar_pick,order_input,read_find_error_pick' : '';
  const dock = document.createElement('div');
  const link = document.createElement('a');
  dock.className = 'dock';
  link.className = 'btn';
  link.href = `training-run.html?level=${level}${types}`;
  link.addEventListener('click', () => openUnit({ level, unit: unit.unit, page: 'training-run' }));
  dock.append(link);
  // Some pages draw what is inside.
  document.querySelector('main')!.after(dock);
  followLocale(() => {
    link.textContent = t('learn.learningpath.finish');
  });
}

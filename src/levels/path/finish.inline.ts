/** On a page to read, learners say themselves that they have finished the unit of the path that led here. */
import { followLocale, t } from '@/i18n/t';
import { finishUnit, unitHere } from '@/lib/path-progress';

const unit = unitHere();
if (unit) {
  const dock = document.createElement('div');
  const button = document.createElement('button');
  dock.className = 'dock';
  button.className = 'btn';
  button.type = 'button';
  button.addEventListener('click', () => {
    finishUnit();
    location.href = `learning-path.html#${unit.level}`;
  });
  dock.append(button);
  // Some pages draw what is inside.
  document.querySelector('main')!.after(dock);
  followLocale(() => {
    button.textContent = t('learn.learningpath.finish');
  });
}

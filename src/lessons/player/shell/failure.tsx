import { render } from 'preact';
import { byId } from '@/lib/by-id';

/** Says why there is no lesson, and leads to those that there are. */
export function fail(message: string): void {
  byId('viewHome').hidden = false;
  byId('lmTitle').textContent = 'Leçon introuvable';
  render(null, byId('lmNext'));
  render(<p class="lm-hint">{message}</p>, byId('lmPath'));
  const more = byId('lmLessonContent');
  more.closest<HTMLElement>('.lm-other')!.hidden = false;
  render(
    <a class="btn" href="lecons.html">
      Voir toutes les leçons
    </a>,
    more,
  );
}

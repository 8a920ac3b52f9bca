import { render } from 'preact';
import { byId } from '@/lib/page/by-id';

/** Says why there is no lesson, and leads to those that there are. What a lost network has kept away can be tried again. */
export function fail(message: string, again = false): void {
  byId('viewHome').hidden = false;
  byId('lmTitle').textContent = 'Leçon introuvable';
  render(null, byId('lmNext'));
  render(<p class="lm-hint">{message}</p>, byId('lmPath'));
  const more = byId('lmLessonContent');
  more.closest<HTMLElement>('.lm-other')!.hidden = false;
  render(
    <div class="row">
      {again && (
        <button type="button" class="btn" onClick={() => location.reload()}>
          Réessayer
        </button>
      )}
      <a class={again ? 'btn btn-secondary' : 'btn'} href="lecons.html">
        Voir toutes les leçons
      </a>
    </div>,
    more,
  );
}

import gear from 'icon:lucide/settings';
import { hasMusic } from '@/frame/music';
import { Icon } from '@/ui/icon';
import type { PageName } from '../pages';
import style from './shell.css' with { type: 'text' };

/** The shell finds its style by this name, and adds none. */
export const ShellStyle = () => <style id="practice-shell-css" dangerouslySetInnerHTML={{ __html: style }} />;

/** The bar of a practice page as part of its markup. The shell puts its own frame in this place. */
export const FirstView = ({ name }: { name: PageName }) => (
  <div id="firstView" style="--brand:#0d9488">
    <header class={hasMusic(`${name}.html`) ? 'ps-bar ps-music' : 'ps-bar'}>
      <a href="training.html" data-i18n="practice.frame.back" />
      <div>
        <h1 data-i18n={`practice.pages.${name}.title`} />
        <p data-i18n={`practice.pages.${name}.text`} />
      </div>
      <button type="button" disabled>
        <Icon of={gear} size={20} />
        <span data-i18n="practice.frame.settings" />
      </button>
    </header>
    <main>
      <p class="card" role="status" data-i18n="practice.frame.loading" />
    </main>
  </div>
);

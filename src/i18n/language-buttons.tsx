/** Screens that do without the localisation runtime stand in one language and change it by three buttons of their own. */
import { type Locale, localeOf } from '@/lib/locale';
import { whenBack } from '@/lib/page/when-back';
import { showPageIn } from './page-texts';

export const LanguageButtons = () => (
  <div id="langSw" role="group" aria-label="Langue / Language / 语言">
    <button type="button" data-lang="fr" lang="fr">
      FR
    </button>
    <button type="button" data-lang="en" lang="en">
      EN
    </button>
    <button type="button" data-lang="zh" lang="zh-CN">
      中文
    </button>
  </div>
);

type Choice = {
  /** The language that the reader wants. */
  read(): Locale;
  /** Keeps another one. */
  keep(locale: Locale): void;
  /** Draws what has no marks of its own. */
  draw(): void;
};

/** Shows the page in the reader's language, and in any other that is chosen. What it gives back chooses one. */
export function startLanguageButtons({ read, keep, draw }: Choice): (locale: Locale) => void {
  const buttons = [...document.querySelectorAll<HTMLElement>('#langSw button')];
  const localeAt = (button: HTMLElement) => localeOf(button.dataset['lang'])!;

  function show(locale: Locale): void {
    showPageIn(locale);
    for (const button of buttons) {
      const isOn = localeAt(button) === locale;
      button.classList.toggle('on', isOn);
      button.setAttribute('aria-pressed', String(isOn));
    }
    draw();
  }
  function choose(locale: Locale): void {
    keep(locale);
    show(locale);
  }

  for (const button of buttons) button.addEventListener('click', () => choose(localeAt(button)));
  // A page that the browser brings back may be in the language of before.
  whenBack(() => {
    if (read() !== document.documentElement.lang) show(read());
  });
  show(read());
  return choose;
}

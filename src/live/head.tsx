/** The head of the screens around a lesson, which carry their own texts: `data-t` names them. */
import { type Language, localeOfLanguage } from '@/lib/locale';

const names: Record<Language, string> = { fr: 'FR', en: 'EN', zh: '中文' };

export const LessonHead = ({ brand }: { brand: string }) => (
  <header class="title-bar lesson-head">
    <div>
      <a href="/index.html" data-t="brand">
        {brand}
      </a>
    </div>
    <div class="lang" role="group" aria-label="Langue / Language / 语言">
      {(['fr', 'en', 'zh'] as const).map((code) => (
        <button key={code} type="button" data-lang={code} lang={localeOfLanguage(code)}>
          {names[code]}
        </button>
      ))}
    </div>
  </header>
);

/** Calls back with the language of the button that is pressed. */
export function bindLanguages(choose: (language: Language) => void): void {
  for (const button of document.querySelectorAll<HTMLElement>('.lang [data-lang]'))
    button.addEventListener('click', () => choose(button.dataset['lang'] as Language));
}

/** Writes the fixed texts, and marks the button of the language. The title of the page is its brand line. */
export function paintTexts(language: Language, text: (key: string) => string): void {
  document.documentElement.lang = localeOfLanguage(language);
  document.title = text('brand');
  for (const element of document.querySelectorAll<HTMLElement>('[data-t]'))
    element.textContent = text(element.dataset['t']!);
  for (const button of document.querySelectorAll<HTMLElement>('.lang [data-lang]')) {
    const isOn = button.dataset['lang'] === language;
    button.classList.toggle('on', isOn);
    button.setAttribute('aria-pressed', String(isOn));
  }
}

/** A text of a table: in the language, else in French, else its key. */
export const textIn =
  (tables: Record<Language, Record<string, string>>, language: Language) =>
  (key: string): string =>
    tables[language][key] ?? tables.fr[key] ?? key;

/*
 * Turns one `Visit` into the markup of the whole wizard, with no state and no event handlers of
 * its own. All four steps are in the page at once, and attributes mark the one that is active.
 * Buttons carry their meaning in `data-act`, `data-locale`, `data-level` or `data-dot`, which the
 * overlay's click listener reads before it draws again with a new visit. Texts come from a table
 * by locale, so picking a language changes the wording at the next drawing.
 */
import tables from 'texts:onboard.firstVisit';
import type { ComponentChildren } from 'preact';
import type { Locale } from '@/lib/locale';
import { languages, levels, type Move, pictureIn, type Step, slides, steps, type Visit } from './steps';

/**
 * The French file sets the shape. The tables are cast to it further down, so a key absent from
 * another language is not reported by the compiler there.
 */
type Texts = typeof import('../texts/fr.json')['onboard']['firstVisit'];
/**
 * Keeps only the keys whose value is a plain string. Groups such as `levels` and `slides` fall
 * out, so passing one to `line` fails to compile.
 */
type Line = { [K in keyof Texts]: Texts[K] extends string ? K : never }[keyof Texts];

const looks = {
  main: 'btn korv-fv__btn korv-fv__btn--main',
  ghost: 'btn btn-quiet korv-fv__btn korv-fv__btn--ghost',
  line: 'btn btn-secondary korv-fv__btn korv-fv__btn--line',
};
/**
 * `Object.keys` is typed as plain strings, and the cast brings the key type back. The order is
 * that of the object literal, so the languages appear as French, English, Chinese.
 */
const keysOf = <T extends string>(record: Record<T, unknown>) => Object.keys(record) as T[];

/** The whole wizard as it stands. Each control names in its `data-…` what it does; the overlay listens. */
export function FirstVisit({ visit }: { visit: Visit }) {
  // The key and the locale can differ: 'zh' leads to 'zh-CN', and the tables and the colon below
  // are looked up by locale.
  const { locale } = languages[visit.lang];
  const texts = (tables as Record<Locale, Texts>)[locale];
  // French sets a no-break space before the colon, which keeps it from wrapping onto a line of its
  // own. Chinese uses the full-width sign with no space after it.
  const colon = { fr: '\u00a0: ', en: ': ', 'zh-CN': '：' }[locale];
  // Relies on `visit.slide` being a valid index. `move` stops at both ends of the list, and the
  // dots are made from the same list.
  const slide = slides[visit.slide]!;
  // Props to spread on an element without content of its own: the text arrives as `children`, and
  // its key stays readable in `data-k`.
  const line = (key: Line) => ({ 'data-k': key, children: texts[key] });
  // `act` is typed as a `Move`, so a misspelt one fails here. The overlay's listener casts the
  // attribute back without checking it.
  const button = (act: Move, text: Line, look: keyof typeof looks) => (
    <button type="button" class={looks[look]} data-act={act} {...line(text)} />
  );
  // An inactive step must have no `data-active` at all. Preact writes false on data attributes as
  // the text "false", which a `[data-active]` selector would still match, hence `|| undefined`;
  // the overlay finds the title to focus by that selector. The title takes focus from script but
  // is no Tab stop. Only the first title gets the id, since ids must be unique, and the dialog
  // takes its name from there in every step.
  const section = (step: Step, eyebrow: Line, title: Line, content: ComponentChildren) => (
    <section
      class="korv-fv__step"
      data-step={step}
      data-active={visit.step === step || undefined}
      data-account-open={(step === 'ready' && visit.accountOpen) || undefined}
    >
      <p class="korv-fv__eyebrow" {...line(eyebrow)} />
      <h2
        class="korv-fv__title"
        id={step === 'lang' ? 'korvFvTitle' : undefined}
        tabIndex={-1}
        {...line(title)}
      />
      {content}
    </section>
  );
  // One line of the recap, such as the language label after its caption, joined by the colon of
  // the current language.
  const chip = (label: Line, value: string) => (
    <span class="korv-fv__chip">
      {texts[label]}
      {colon}
      <b>{value}</b>
    </span>
  );

  // The bar fills up to and including the current step, so in the tour, at index 2, three of four
  // marks are on. All slide texts are in the tour with one marked by `data-on`, while a single
  // image changes its source, so the address depends on both slide and language. On the last slide
  // the same `nextSlide` button reads as the start, because that move then leads to `ready`. The
  // account links are anchors, not buttons, so the overlay's listener does nothing with them and
  // the browser follows them.
  return (
    <div class="korv-fv__card">
      <div class="korv-fv__top">
        <div class="korv-fv__brand">
          <span class="korv-fv__mark" lang="zh-CN" aria-hidden="true">
            学
          </span>
          KorvaNest
        </div>
        <button type="button" class="btn btn-quiet btn-small korv-fv__skip" data-act="skip">
          {texts.skip}
        </button>
      </div>
      <div class="korv-fv__bar" aria-hidden="true">
        {steps.map((step, i) => (
          <span key={step} class={i <= steps.indexOf(visit.step) ? 'on' : ''} />
        ))}
      </div>

      {section(
        'lang',
        'eyebrowWelcome',
        'langTitle',
        <>
          <p class="korv-fv__sub" {...line('langSub')} />
          <div class="korv-fv__opts korv-fv__opts--3">
            {keysOf(languages).map((id) => (
              <button
                key={id}
                type="button"
                class={`option korv-fv__opt${id === visit.lang ? ' is-on' : ''}`}
                aria-pressed={id === visit.lang}
                data-locale={id}
                lang={languages[id].locale}
              >
                <span class="flag" aria-hidden="true">
                  {languages[id].badge}
                </span>
                <span>
                  <b>{languages[id].label}</b>
                  <small>{languages[id].note}</small>
                </span>
              </button>
            ))}
          </div>
          <div class="korv-fv__nav">
            <span />
            {button('toLevel', 'continueLabel', 'main')}
          </div>
        </>,
      )}

      {section(
        'level',
        'levelEyebrow',
        'levelTitle',
        <>
          <p class="korv-fv__sub" {...line('levelSub')} />
          <div class="korv-fv__opts korv-fv__opts--2">
            {keysOf(levels).map((id) => (
              <button
                key={id}
                type="button"
                class={`option korv-fv__opt${id === visit.level ? ' is-on' : ''}`}
                aria-pressed={id === visit.level}
                data-level={id}
              >
                <span>
                  <b>{texts.levels[id].title}</b>
                  <small>{texts.levels[id].note}</small>
                </span>
              </button>
            ))}
          </div>
          <div class="korv-fv__nav">
            {button('backLang', 'prev', 'ghost')}
            {button('toTour', 'continueLabel', 'main')}
          </div>
        </>,
      )}

      {section(
        'tour',
        'tourEyebrow',
        'tourTitle',
        <>
          <div class="korv-fv__tour" aria-live="polite">
            {slides.map(({ name }, i) => (
              <div key={name} class="korv-fv__slide" data-slide={i} data-on={i === visit.slide || undefined}>
                <h3>{texts.slides[name].title}</h3>
                <p>{texts.slides[name].text}</p>
              </div>
            ))}
            <div class="korv-fv__shot" data-fit={slide.portrait ? 'contain' : 'cover'}>
              <img
                src={pictureIn(visit.lang, slide)}
                alt={texts.slides[slide.name].title}
                width="1280"
                height="800"
              />
            </div>
          </div>
          <div class="korv-fv__nav">
            {button('prevSlide', 'prev', 'ghost')}
            <div class="korv-fv__dots">
              {slides.map(({ name }, i) => (
                <button
                  key={name}
                  type="button"
                  class={i === visit.slide ? 'on' : ''}
                  aria-label={String(i + 1)}
                  aria-current={i === visit.slide ? 'step' : undefined}
                  data-dot={i}
                />
              ))}
            </div>
            <button type="button" class={looks.main} data-act="nextSlide">
              {visit.slide === slides.length - 1 ? texts.start : texts.next}
            </button>
          </div>
        </>,
      )}

      {section(
        'ready',
        'readyEyebrow',
        'readyTitle',
        <>
          <p class="korv-fv__sub" {...line('readySub')} />
          <div class="korv-fv__recap">
            {chip('recapLang', languages[visit.lang].label)}
            {chip('recapLevel', texts.levels[visit.level].value)}
            {chip('recapAccountYes', texts.recapAccountNo)}
          </div>
          <div class="korv-fv__nav korv-fv__nav--start">
            {button('backTour', 'prev', 'ghost')}
            {button('start', 'start', 'main')}
          </div>
          <div class="korv-fv__account" data-open={visit.accountOpen || undefined}>
            <h3 {...line('accountTitle')} />
            <p {...line('accountSub')} />
            <div class="korv-fv__account-actions">
              <a class={looks.main} href="register.html" {...line('createAccount')} />
              <a class={looks.line} href="login.html" {...line('haveAccount')} />
              {button('finish', 'later', 'ghost')}
            </div>
            <p class="korv-fv__note" {...line('accountNote')} />
          </div>
        </>,
      )}
    </div>
  );
}

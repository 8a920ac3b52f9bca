/*
 * Lays out the entrance to listening practice: two groups of links and a settings drawer, closed
 * at first. The texts are keys in `data-i18n` attributes, so headings and labels stay empty until
 * a script fills them in. The links are kept as data and drawn by one component, while the drawer
 * offers length, level and reading aloud as plain controls with data attributes or ids for a
 * script to use. Nothing on the page reads or stores a setting by itself.
 */
import arrow from 'icon:lucide/arrow-left';
import settings from 'icon:lucide/settings-2';
import x from 'icon:lucide/x';
import { Page } from '@/frame/page';
import { LanguageMenu } from '@/i18n/language-menu-view';
import type { TextKey } from '@/lib/text-key';
import { lengths } from '@/practice/shell/state';
import { bandOf } from '@/syllabus/levels';
import { Icon } from '@/ui/icon';

/**
 * Name, text and sign are drawn inside the link; whatever else a way holds is spread onto the `a`
 * element. A further field added here would therefore turn up as an attribute in the page.
 */
type Way = { name: TextKey; text: TextKey; sign: string; href: string; 'data-listen'?: string };

/**
 * These three open the same page and differ by `mode` alone. `data-listen` repeats the mode of the
 * address, so that a script can read it without taking the address apart; change both together, as
 * 'zh2en' stands in each.
 */
const sentences: Way[] = [
  {
    name: 'learn.listeninghom.meaning',
    text: 'learn.listeninghom.meaningText',
    sign: '🎧',
    href: 'listening-practice.html?mode=zh2en',
    'data-listen': 'zh2en',
  },
  {
    name: 'learn.listeninghom.sentence',
    text: 'learn.listeninghom.sentenceText',
    sign: '📝',
    href: 'listening-practice.html?mode=zh2zh',
    'data-listen': 'zh2zh',
  },
  {
    name: 'learn.listeninghom.dictation',
    text: 'learn.listeninghom.dictationText',
    sign: '✍️',
    href: 'listening-practice.html?mode=dictation',
    'data-listen': 'dictation',
  },
];

/**
 * Pages of their own, so `data-listen` is absent and no such attribute is written. The last
 * address carries `t=lp` along to the skill questions.
 */
const more: Way[] = [
  {
    name: 'learn.listeninghom.dialogues',
    text: 'learn.listeninghom.dialoguesText',
    sign: '💬',
    href: 'dialogue-practice.html',
  },
  {
    name: 'learn.listeninghom.stories',
    text: 'learn.listeninghom.storiesText',
    sign: '📖',
    href: 'story-practice.html',
  },
  {
    name: 'learn.listeninghom.rolling',
    text: 'learn.listeninghom.rollingText',
    sign: '📜',
    href: 'grammar-rolling-practice.html',
  },
  {
    name: 'learn.listeninghom.list',
    text: 'learn.listeninghom.listText',
    sign: '📋',
    href: 'sentence-list.html',
  },
  {
    name: 'learn.listeninghom.skills',
    text: 'learn.listeninghom.skillsText',
    sign: '❓',
    href: 'hsk1-skill-questions.html?t=lp',
  },
];

/**
 * The name doubles as the key of its link, so it must not occur twice within one group. Signs are
 * hidden from screen readers, which would otherwise read the emoji out before the name.
 */
const Ways = ({ title, ways }: { title: TextKey; ways: Way[] }) => (
  <section class="stack">
    <h2 data-i18n={title} />
    <div class="options">
      {ways.map(({ name, text, sign, ...link }) => (
        <a key={name} class="option st-way" {...link}>
          <span aria-hidden="true">{sign}</span>
          <span>
            <strong data-i18n={name} />
            <small data-i18n={text} />
          </span>
        </a>
      ))}
    </div>
  </section>
);

/**
 * One more than the shell's drawer offers: '7' stands for the band 7–9. The button shows what
 * `bandOf` makes of it, while `data-lvl` keeps the plain digit, so a script compares digits and
 * not labels.
 */
const levels = ['1', '2', '3', '4', '5', '6', '7'];

/**
 * Starts `inert`, so that neither the Tab key nor a screen reader enters the drawer while it is
 * closed; opening it has to lift that. The lengths come from the shell's state module, so both
 * drawers offer 10, 30 and 50 minutes. No button is marked as chosen and the box is unchecked
 * here, since the markup knows nothing of the reader's settings.
 */
const Settings = () => (
  <>
    <div id="korvaMask" class="lh-mask" />
    <div
      id="korvaDrawer"
      class="lh-drawer"
      role="dialog"
      aria-modal="true"
      data-i18n-aria-label="learn.listeninghom.settings"
      inert
    >
      <div class="sheet-head">
        <h2 data-i18n="learn.listeninghom.settings" />
        <button
          id="korvaDrClose"
          type="button"
          class="btn btn-quiet btn-icon"
          data-i18n-aria-label="learn.listeninghom.close"
        >
          <Icon of={x} />
        </button>
      </div>
      <fieldset class="lp-choice">
        <legend data-i18n="learn.listeninghom.length" />
        <div class="row">
          {lengths.map((min) => (
            <button key={min} type="button" class="sn-dur tab" data-min={min}>
              {min} <span data-i18n="learn.listeninghom.minutes" />
            </button>
          ))}
        </div>
      </fieldset>
      <fieldset class="lp-choice">
        <legend data-i18n="learn.listeninghom.level" />
        <div class="row">
          {levels.map((level) => (
            <button key={level} type="button" class="sn-lvl tab" data-lvl={level}>
              HSK {bandOf(level)}
            </button>
          ))}
        </div>
      </fieldset>
      <label class="check">
        <input id="snReadOn" type="checkbox" />
        <span data-i18n="learn.listeninghom.readAloud" />
      </label>
    </div>
  </>
);

/**
 * The gear's `aria-expanded="false"` agrees with the closed drawer, so the two must change
 * together when it opens. The drawer stands after `main` and not inside it, which lets a script
 * make the content inert without shutting off the drawer as well.
 */
export default () => (
  <Page
    title="learn.listeninghom.metaTitle"
    lang="fr"
    frame={false}
    css={['/css/learning.css', '/css/study.css']}
    scripts={['/js/listening-home.js', '/js/i18n.js']}
  >
    <header class="title-bar">
      <div>
        <a class="btn btn-quiet btn-icon" href="training.html" data-i18n-aria-label="learn.listeninghom.back">
          <Icon of={arrow} />
        </a>
        <h1 data-i18n="learn.listeninghom.metaTitle" />
      </div>
      <LanguageMenu id="listeninghomLang" />
      <button
        id="korvaGearBtn"
        type="button"
        class="btn btn-quiet btn-icon"
        aria-haspopup="dialog"
        aria-expanded="false"
        data-i18n-aria-label="learn.listeninghom.settings"
      >
        <Icon of={settings} />
      </button>
    </header>
    <main class="st-main">
      <p class="soft" data-i18n="learn.listeninghom.intro" />
      <Ways title="learn.listeninghom.sentences" ways={sentences} />
      <Ways title="learn.listeninghom.more" ways={more} />
    </main>
    <Settings />
  </Page>
);

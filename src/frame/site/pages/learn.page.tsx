/*
 * Renders the hub from which a learner reaches the learning screens, as groups of cards. The table
 * of areas decides everything: its order is the order on the page, and each entry's name yields
 * both the link and the text keys of its card. Headings and cards are written without words, which
 * come in through their data-i18n keys. A new card therefore needs an entry here, an address in
 * screens and a title and text under the same name.
 */
import book from 'icon:lucide/book-open';
import textbook from 'icon:lucide/book-text';
import bot from 'icon:lucide/bot';
import dumbbell from 'icon:lucide/dumbbell';
import game from 'icon:lucide/gamepad-2';
import gauge from 'icon:lucide/gauge';
import cap from 'icon:lucide/graduation-cap';
import library from 'icon:lucide/library-big';
import notebook from 'icon:lucide/notebook-pen';
import route from 'icon:lucide/route';
import people from 'icon:lucide/users-round';
import { Page } from '@/frame/page';
import { type Screen, screens } from '@/frame/screens';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';

/**
 * The name is used twice, as the key into screens for the address and inside
 * `screens.${name}.title` and `.text`. Without a colour the tile keeps the plain icon-tile class;
 * 'amber' adds icon-tile-amber.
 */
type Area = { name: Screen; icon: typeof bot; colour?: 'indigo' | 'amber' };

/** In the order in which a learner meets them. */
const areas: { group: TextKey; areas: Area[] }[] = [
  {
    group: 'learnHub.start',
    areas: [
      { name: 'lessons', icon: book },
      { name: 'textbook', icon: textbook },
      { name: 'path', icon: route },
      { name: 'reference', icon: library, colour: 'indigo' },
    ],
  },
  {
    group: 'learnHub.practise',
    areas: [
      { name: 'training', icon: dumbbell },
      { name: 'games', icon: game },
      { name: 'errorBook', icon: notebook, colour: 'amber' },
    ],
  },
  {
    group: 'learnHub.speak',
    areas: [
      { name: 'aiTeacher', icon: bot },
      { name: 'teachers', icon: people },
    ],
  },
  {
    group: 'learnHub.test',
    areas: [
      { name: 'level', icon: gauge },
      { name: 'exams', icon: cap },
    ],
  },
];

/**
 * A group of more than three areas gets the class learn-group-whole: learnHub.start with its four
 * does, learnHub.practise with three does not. The count also goes to the stylesheet as --cards,
 * so both follow the table by themselves.
 */
export default () => (
  <Page
    title="learnHub.docTitle"
    lang="fr"
    rail
    css={['/css/frame-pages.css']}
    scripts={[
      { inline: 'src/frame/path-level.inline.ts' },
      '/js/i18n.js',
      '/js/locale-tour.js',
      'common',
      { src: '/js/rail-contact.js', defer: true },
    ]}
  >
    <main class="wrap">
      <header class="page-head">
        <h1 data-i18n="screens.learn.title" />
        <p data-i18n="screens.learn.text" />
      </header>
      <div class="learn-groups">
        {areas.map(({ group, areas }) => (
          <section
            key={group}
            class={areas.length > 3 ? 'learn-group learn-group-whole' : 'learn-group'}
            style={{ '--cards': areas.length }}
          >
            <h2 data-i18n={group} />
            <ul class="grid">
              {areas.map(({ name, icon, colour }) => (
                <li key={name}>
                  <a class="card learn-area" href={screens[name]}>
                    <span class={colour ? `icon-tile icon-tile-${colour}` : 'icon-tile'}>
                      <Icon of={icon} />
                    </span>
                    <span>
                      <strong data-i18n={`screens.${name}.title`} />
                      <span class="soft" data-i18n={`screens.${name}.text`} />
                    </span>
                  </a>
                </li>
              ))}
            </ul>
          </section>
        ))}
      </div>
    </main>
  </Page>
);

import book from 'icon:lucide/book-open';
import bot from 'icon:lucide/bot';
import dumbbell from 'icon:lucide/dumbbell';
import game from 'icon:lucide/gamepad-2';
import cap from 'icon:lucide/graduation-cap';
import library from 'icon:lucide/library-big';
import notebook from 'icon:lucide/notebook-pen';
import route from 'icon:lucide/route';
import people from 'icon:lucide/users-round';
import { Page } from '@/frame/page';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';

type Area = { name: string; href: `/${string}`; icon: typeof bot; colour?: 'indigo' | 'amber' };

/** In the order in which a learner meets them. */
const areas: { group: TextKey; areas: Area[] }[] = [
  {
    group: 'learnHub.start',
    areas: [
      { name: 'path', href: '/learn/learning-path.html', icon: route },
      { name: 'lessons', href: '/learn/lecons.html', icon: book },
      { name: 'reference', href: '/learn/officiel-vocabulaire.html', icon: library, colour: 'indigo' },
    ],
  },
  {
    group: 'learnHub.practise',
    areas: [
      { name: 'training', href: '/learn/training.html', icon: dumbbell },
      { name: 'games', href: '/learn/language-games.html', icon: game },
      { name: 'errorBook', href: '/learn/error-book.html', icon: notebook, colour: 'amber' },
    ],
  },
  {
    group: 'learnHub.speak',
    areas: [
      { name: 'aiTeacher', href: '/learn/ai-teacher.html', icon: bot },
      { name: 'teachers', href: '/learn/teachers.html', icon: people },
    ],
  },
  { group: 'learnHub.test', areas: [{ name: 'exams', href: '/learn/exam-prep.html', icon: cap }] },
];

export default () => (
  <Page
    title="screens.learn.title"
    lang="fr"
    rail
    css={['/css/learn-hub.css']}
    scripts={['/js/i18n.js', '/js/locale-tour.js', 'common']}
  >
    <main class="wrap">
      <header class="page-head">
        <h1 data-i18n="screens.learn.title" />
        <p data-i18n="screens.learn.text" />
      </header>
      {areas.map(({ group, areas }) => (
        <section key={group} class="learn-group">
          <h2 data-i18n={group} />
          <ul class="grid">
            {areas.map(({ name, href, icon, colour }) => (
              <li key={name}>
                <a class="card learn-area" href={href}>
                  <span class={colour ? `icon-tile icon-tile-${colour}` : 'icon-tile'}>
                    <Icon of={icon} />
                  </span>
                  <span>
                    <strong data-i18n={`screens.${name}.title` as TextKey} />
                    <span class="soft" data-i18n={`screens.${name}.text` as TextKey} />
                  </span>
                </a>
              </li>
            ))}
          </ul>
        </section>
      ))}
    </main>
  </Page>
);

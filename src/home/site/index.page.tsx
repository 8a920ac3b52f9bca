import books from 'icon:fluent-emoji-flat/books';
import puzzle from 'icon:fluent-emoji-flat/puzzle-piece';
import pen from 'icon:fluent-emoji-flat/writing-hand';
import { Page, Script } from '@/frame/page';
import { BottomNav } from '@/frame/rail';
import { LevelGuide } from '@/home/guide-view';
import { Picture } from '@/home/picture';
import { ProgressCards } from '@/home/progress-view';
import { type QuickName, quickTexts } from '@/home/quick-links';
import { TopBar } from '@/home/top-bar';
import { settings } from '@/lib/settings';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';

const levels: [string, string, TextKey][] = [
  ['HSK 3', '/learn/hsk3-unit.html', 'learn.levelcenter.hsk3Chip'],
  ['HSK 4', '/learn/hsk4-unit.html', 'learn.levelcenter.hsk4Chip'],
  ['HSK 5', '/learn/hsk5-unit.html', 'learn.levelcenter.hsk5Chip'],
  ['HSK 6', '/learn/hsk6-unit.html', 'learn.levelcenter.hsk6Chip'],
  ['HSK 7–9', '/learn/hsk7-unit.html', 'learn.levelcenter.hsk7Chip'],
];

const skills: TextKey[] = [
  'learn.home.tagVocabGrammar',
  'learn.home.tagListening',
  'learn.home.tagReading',
  'learn.home.tagWriting',
  'learn.home.tagSpeaking',
];

const reference = [
  { href: '/learn/officiel-vocabulaire.html', icon: books, name: 'vocab', sub: 'vocabSub' },
  { href: '/learn/officiel-caracteres.html', icon: pen, name: 'hanzi', sub: 'hanziSub' },
  { href: '/learn/officiel-grammaire.html', icon: puzzle, name: 'grammar', sub: 'grammarSub' },
] as const;

const Quick = ({ name }: { name: QuickName }) => <span data-quick={name}>{quickTexts.en[name]}</span>;

export default () => (
  <Page
    title="nav.home"
    lang="en"
    class="kn-learn"
    rail="home"
    frame={false}
    css={['/css/home.css', '/css/first-visit.css']}
    head={<Script of={{ inline: 'src/home/head.ts' }} />}
    scripts={[
      '/js/i18n.js',
      '/js/study-stats.js',
      '/js/locale-tour.js',
      { inline: 'src/home/start.ts' },
      '/js/usage-track.js',
      { src: '/js/rail-contact.js', defer: true },
      { src: '/js/services/kn-track.js', defer: true },
      { src: '/js/first-visit.js', defer: true },
    ]}
  >
    <TopBar />
    <main class="home">
      <a class="hero" href="/learn/learning-path.html">
        {/* biome-ignore lint/a11y/useAltText: the build writes it in from the texts */}
        <img
          src={`${settings.hostingOrigin}/images/learn/hero-girl.jpg`}
          width="1440"
          height="720"
          fetchpriority="high"
          data-i18n-alt="learn.home.heroAlt"
        />
        <h1 data-i18n="learn.home.heroTagline" />
      </a>

      <LevelGuide />
      <ProgressCards />

      <a class="card training" href="/learn/training.html">
        <Picture name="books-3d" width={480} height={360} />
        <div>
          <h2 data-i18n="learn.home.trainingName" />
          <p class="soft" data-i18n="learn.home.trainingDesc" />
          <ul class="tags">
            {skills.map((skill) => (
              <li key={skill} class="badge" data-i18n={skill} />
            ))}
          </ul>
        </div>
      </a>

      <nav class="level-chips" aria-label="HSK 3–9">
        {levels.map(([badge, href, text]) => (
          <a key={href} href={href}>
            <strong class="badge badge-indigo">{badge}</strong>
            <span data-i18n={text} />
            <span class="arrow" aria-hidden="true">
              →
            </span>
          </a>
        ))}
      </nav>

      <section id="domainBlock" class="card reference">
        <h2>
          <Quick name="domTitle" />
        </h2>
        <p class="soft small">
          <Quick name="domNote" />
        </p>
        <div id="quickGrid">
          {reference.map(({ href, icon, name, sub }) => (
            <a key={href} href={href}>
              <Icon of={icon} size={32} />
              <strong>
                <Quick name={name} />
              </strong>
              <span class="soft small">
                <Quick name={sub} />
              </span>
            </a>
          ))}
        </div>
      </section>

      <a class="card exam" href="/learn/exam-prep.html">
        <Picture name="graduation" width={480} height={360} />
        <div>
          <h2 data-i18n="learn.home.examName" />
          <p class="soft" data-i18n="learn.home.examDesc" />
          <span class="badge badge-amber" data-i18n="learn.home.examTag" />
        </div>
      </a>

      <div class="helpers">
        <a class="card" href="/learn/ai-teacher.html">
          <Picture name="ai-robot" width={480} height={360} />
          <h2 data-i18n="learn.home.aiHelperName" />
          <p class="soft small" data-i18n="learn.home.aiHelperDesc" />
        </a>
        <a class="card" href="/learn/teachers.html">
          <Picture name="teacher" width={480} height={360} />
          <h2 data-i18n="learn.home.teacherName" />
          <p class="soft small" data-i18n="learn.home.teacherDesc" />
        </a>
      </div>
    </main>
    <BottomNav current="home" />
    <span class="ballon-foot" aria-hidden="true">
      ⚽
    </span>
  </Page>
);

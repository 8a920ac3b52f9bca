/*
 * Lays out the home page: a hero picture, the learner's level and progress, then cards and links
 * that lead to training, levels, reference lists, exams and helpers. The repeated parts come from
 * small tables, which the page component turns into markup. Nearly all wording is left out:
 * elements stand empty and carry a text key in a data-i18n attribute, so a change of words belongs
 * in the texts. What moves or changes is the work of the scripts the page names, which find their
 * elements by id.
 */
import books from 'icon:fluent-emoji-flat/books';
import puzzle from 'icon:fluent-emoji-flat/puzzle-piece';
import pen from 'icon:fluent-emoji-flat/writing-hand';
import { Page, Script, sharedSheets } from '@/frame/page';
import { BottomNav } from '@/frame/rail';
import { LevelGuide } from '@/home/guide-view';
import { PictureCard, pictureAddress } from '@/home/picture';
import { ProgressCards } from '@/home/progress-view';
import { TopBar } from '@/home/top-bar';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';

/**
 * Each row holds the badge, the address and the key of the text beside it. The address also serves
 * as the list key, so two rows must not share one. The last row covers a whole band: its badge
 * says 7–9 while its address and text key name 7 alone.
 */
const levels: [string, string, TextKey][] = [
  ['HSK 3', '/learn/hsk3-unit.html', 'learn.levelcenter.hsk3Chip'],
  ['HSK 4', '/learn/hsk4-unit.html', 'learn.levelcenter.hsk4Chip'],
  ['HSK 5', '/learn/hsk5-unit.html', 'learn.levelcenter.hsk5Chip'],
  ['HSK 6', '/learn/hsk6-unit.html', 'learn.levelcenter.hsk6Chip'],
  ['HSK 7–9', '/learn/hsk7-unit.html', 'learn.levelcenter.hsk7Chip'],
];

/**
 * Shown as tags inside the training card, in this order. Each text key doubles as the list key, so
 * none may appear twice.
 */
const skills: TextKey[] = [
  'learn.home.tagVocabGrammar',
  'learn.home.tagListening',
  'learn.home.tagReading',
  'learn.home.tagWriting',
  'learn.home.tagSpeaking',
];

/**
 * The names are completed by Quick, so they are written without their common beginning. The const
 * assertion keeps them as literal types; as plain strings they would not fit ReferenceName and the
 * page would no longer compile.
 */
const reference = [
  { href: '/learn/officiel-vocabulaire.html', icon: books, name: 'vocab', sub: 'vocabSub' },
  { href: '/learn/officiel-caracteres.html', icon: pen, name: 'hanzi', sub: 'hanziSub' },
  { href: '/learn/officiel-grammaire.html', icon: puzzle, name: 'grammar', sub: 'grammarSub' },
] as const;

/**
 * The allowed names are read from the French texts, so a name that is missing there fails at
 * compile time. The import stands in a type position and adds nothing to the running page.
 */
type ReferenceName = keyof typeof import('@/home/texts/fr.json')['learn']['home']['reference'];
/**
 * An empty span that carries its whole text key: vocab becomes learn.home.reference.vocab. The
 * bare name stays readable in data-quick.
 */
const Quick = ({ name }: { name: ReferenceName }) => (
  <span data-quick={name} data-i18n={`learn.home.reference.${name}`} />
);

/**
 * The hero tells the browser that it is 480px wide in windows up to 559px and 1100px wide above
 * that. A phone with two pixels to the CSS pixel thus needs 960, which the smaller file meets
 * exactly, while a wide window at density one needs 1100 and takes the 1440 file. The widths in
 * srcset must agree with those the pictures are painted at. TopBar must stay on the page together
 * with /js/home.js, which looks for the bell badge and the language menu in it.
 */
export default () => (
  <Page
    title="nav.home"
    lang="en"
    class="kn-learn"
    rail="home"
    frame={false}
    css={['/css/home.css', '/css/first-visit.css']}
    head={
      <>
        <Script of={{ inline: 'src/home/head.inline.ts' }} />
        {/* The page carries its look in itself. Browsers fetch what is for paper last, and nothing waits for it. */}
        {[...sharedSheets, '/css/first-visit.css'].map((href) => (
          <link key={href} rel="stylesheet" media="print" href={href} />
        ))}
      </>
    }
    scripts={[
      { inline: 'src/home/title.inline.ts' },
      '/js/i18n.js',
      '/js/study-stats.js',
      '/js/locale-tour.js',
      '/js/home.js',
      '/js/usage-track.js',
      { src: '/js/rail-contact.js', defer: true },
      { src: '/js/services/kn-track.js', defer: true },
      { src: '/js/first-visit.js', defer: true },
      { src: '/js/config/cloudbase.js', defer: true },
      { src: '/js/services/progress-service.js', defer: true },
    ]}
  >
    <TopBar />
    <main class="home">
      <a class="hero" href="/learn/learning-path.html">
        {/* biome-ignore lint/a11y/useAltText: the build writes it in from the texts */}
        <img
          src={pictureAddress('hero-girl')}
          srcset={`${pictureAddress('hero-girl-960')} 960w, ${pictureAddress('hero-girl')} 1440w`}
          sizes="(max-width: 559px) 480px, 1100px"
          width="1440"
          height="720"
          loading="lazy"
          decoding="async"
          data-i18n-alt="learn.home.heroAlt"
        />
        <h1 data-i18n="learn.home.heroTagline" />
      </a>

      <LevelGuide />
      <ProgressCards />

      <PictureCard
        class="broad"
        href="/learn/training.html"
        picture="books-3d"
        name="learn.home.trainingName"
        text="learn.home.trainingDesc"
      >
        <ul class="tags">
          {skills.map((skill) => (
            <li key={skill} class="badge" data-i18n={skill} />
          ))}
        </ul>
      </PictureCard>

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

      <PictureCard
        class="broad exam"
        href="/learn/exam-prep.html"
        picture="graduation"
        name="learn.home.examName"
        text="learn.home.examDesc"
      >
        <span class="badge badge-amber" data-i18n="learn.home.examTag" />
      </PictureCard>

      <div class="helpers">
        <PictureCard
          href="/learn/ai-teacher.html"
          picture="ai-robot"
          name="learn.home.aiHelperName"
          text="learn.home.aiHelperDesc"
        />
        <PictureCard
          href="/learn/teachers.html"
          picture="teacher"
          name="learn.home.teacherName"
          text="learn.home.teacherDesc"
        />
      </div>
    </main>
    <BottomNav current="home" />
    <span class="ballon-foot" aria-hidden="true">
      <span>⚽</span>
    </span>
    <Script of={{ inline: 'src/home/early.inline.ts' }} />
  </Page>
);

/*
 * Draws the parts of the catalogue from the index, the chosen level and the learner's progress,
 * and keeps no state. `Lessons` shows one level, or all of them as sections, and hands each to
 * `Cards`, which makes a `Card` of every lesson that the rules give it. Buttons have no handlers
 * here: they carry `data-level` or `data-msg`, which a click listener on the document reads.
 */
import type { LessonEntry, LessonIndex, LessonLevel } from '../lesson';
import type { LessonSummary } from '../progress';
import { cardsOf, comingCard, levelInfo, stateOf, states, tabNote } from './rules';

type Summaries = Record<string, LessonSummary>;
/**
 * `level` is the key of a level in the index or `all`; the components below treat a key that they
 * don't find as `all`.
 */
type Shown = { index: LessonIndex; level: string };
/** What the learner has done, and the lesson to do now. */
type Progress = { done: Summaries; now?: LessonEntry };

/**
 * The tab for all levels is put before those of the index, so there is a tab even when the index
 * lists no level.
 */
export const Tabs = ({ index, level }: Shown) => (
  <>
    {[
      { key: 'all', label: 'Tous', note: `${index.levels.length} niveaux` },
      ...index.levels.map((one) => ({ key: one.level, label: one.label, note: tabNote(one) })),
    ].map(({ key, label, note }) => (
      <button
        key={key}
        type="button"
        class={key === level ? 'tab active on' : 'tab'}
        role="tab"
        aria-selected={key === level}
        data-level={key}
      >
        {label} <small>{note}</small>
      </button>
    ))}
  </>
);

export function Info({ index, level }: Shown) {
  const one = index.levels.find((entry) => entry.level === level);
  if (!one)
    return (
      <>
        <strong>Tous les niveaux HSK</strong> · touche un niveau pour ne voir que ses leçons
      </>
    );
  return (
    <>
      <strong>{one.label}</strong>
      {one.tagline_fr && ` · ${one.tagline_fr}`} · {levelInfo(one)}
    </>
  );
}

type CardProps = Progress & { entry: LessonEntry };

/**
 * The state of the lesson decides what the card is. One that opens is a link and shows its share
 * of progress; one that doesn't is a button whose `data-msg` tells why. That button has
 * `aria-disabled` and not `disabled`, because a disabled button would give no click and its reason
 * could not be shown.
 */
function Card({ entry, done, now }: CardProps) {
  const state = stateOf(entry, done);
  const { label, sign, opens, why } = states[state];
  // A lesson without a summary counts as 0 % and no stars, so its button says “Commencer” if it is
  // the one to do now.
  const { pct = 0, stars = 0 } = done[entry.id] ?? {};
  const title = entry.title_fr || `Leçon ${entry.lesson}`;
  const body = (
    <>
      <span class="lm-thumb">
        {entry.cover ? <img src={entry.cover} alt="" loading="lazy" /> : entry.lesson}
      </span>
      <span class="lm-about">
        <small>
          {sign} {label}
          {stars > 0 && ` ${'★'.repeat(stars)}`}
        </small>
        <strong>{title}</strong>
        {entry.title_zh ? (
          <span class="hanzi" lang="zh-CN">
            {entry.title_zh}
          </span>
        ) : (
          state === 'coming' && <span>Thème à définir</span>
        )}
        {entry.theme_fr && entry.theme_fr !== entry.title_fr && <span class="soft">{entry.theme_fr}</span>}
        <small>
          🈶 {entry.words ?? '?'} mots{entry.note_fr && ` · ${entry.note_fr}`}
        </small>
        {entry.status === 'demo' && <span class="badge">Exemple temporaire · contenu fictif</span>}
        {state === 'locked' && <small>Réussis l’examen de la leçon précédente pour la débloquer.</small>}
      </span>
      {opens && (
        <span class="lm-share">
          <span class="progress" aria-hidden="true">
            <span style={`width: ${pct}%`} />
          </span>
          <small>{pct} %</small>
        </span>
      )}
      {entry === now && <span class="btn">{pct ? 'Continuer' : 'Commencer'} →</span>}
    </>
  );
  // `now` is compared by identity, so it must be the very object that stands in the index, not a
  // copy. The class `is-now` is also what the catalogue looks for when it scrolls to the current
  // lesson.
  const name = `card lm-lesson is-${state}${entry === now ? ' is-now' : ''}`;
  return opens ? (
    <a class={name} href={`lecon.html?id=${encodeURIComponent(entry.id)}`}>
      {body}
    </a>
  ) : (
    <button type="button" class={name} aria-disabled="true" data-msg={why}>
      {body}
    </button>
  );
}

function ComingCard({ level }: { level: LessonLevel }) {
  // The texts depend on the level, while the message for a touch is the same for all levels.
  const { heading, line } = comingCard(level);
  return (
    <button
      type="button"
      class="card lm-lesson is-coming"
      aria-disabled="true"
      data-msg="Leçons à venir : leur contenu est en préparation."
    >
      <span class="lm-thumb">⏳</span>
      <span class="lm-about">
        <small>⏳ À venir</small>
        <strong>{heading}</strong>
        <span class="soft">{line}</span>
      </span>
    </button>
  );
}

/**
 * `alone` says whether the level has the page to itself; `cardsOf` uses it to choose the lessons,
 * and `more` adds one card for those to come. The remaining props go on to each card unchanged.
 */
function Cards({ level, alone, ...progress }: Progress & { level: LessonLevel; alone: boolean }) {
  const { lessons, more } = cardsOf(level, alone);
  return (
    <>
      {lessons.map((entry) => (
        <Card key={entry.id} entry={entry} {...progress} />
      ))}
      {more && <ComingCard level={level} />}
    </>
  );
}

export function Lessons({ index, level, ...progress }: Shown & Progress) {
  const one = index.levels.find((entry) => entry.level === level);
  // A chosen level without lessons gets a notice and a link to its exercises. The link takes the
  // first character of the level: “2” leads to hsk2-unit.html, and a level written “7-9” would
  // lead to hsk7-unit.html.
  if (one && !one.lessons?.length)
    return (
      <div class="app-state">
        <span aria-hidden="true">🌤️</span>
        <strong>{one.label} : leçons à venir</strong>
        <p>Les leçons de ce niveau apparaîtront ici dès qu’elles seront ajoutées à l’index.</p>
        <a class="btn" href={`hsk${one.level.charAt(0)}-unit.html`}>
          S’exercer en {one.label} →
        </a>
      </div>
    );
  // From here on the level has lessons. Below, no single level was found, so each one gets a
  // section with a button that chooses it.
  if (one) return <Cards level={one} {...progress} alone />;
  return (
    <>
      {index.levels.map((entry) => (
        <section key={entry.level} class="lm-level">
          <header>
            <h2>
              <span class="badge">{entry.label}</span> {entry.tagline_fr}{' '}
              {entry.tagline_zh && <em lang="zh-CN">{entry.tagline_zh}</em>}
            </h2>
            <p class="small soft">{levelInfo(entry)}</p>
            <button type="button" class="btn btn-secondary" data-level={entry.level}>
              Voir {entry.label} →
            </button>
          </header>
          <div class="lm-lessons">
            <Cards level={entry} {...progress} alone={false} />
          </div>
        </section>
      ))}
    </>
  );
}

/** The exam's card, and its result. */
import star from 'icon:lucide/star';
import type { ComponentChildren } from 'preact';
import { Icon } from '@/ui/icon';
import { Progress } from '@/ui/progress';
import type { PlacedEntry } from '../../lesson';
import type { ExamProgress } from '../../progress';
import type { QuizRun } from '../contract';
import { percent } from '../quiz/rules';
import { sections, tallyOf } from './rules';

/**
 * A name that `sections` doesn't list is shown as its own title, without an icon, so a new section
 * still appears by name in the card and the tallies.
 */
const Section = ({ name }: { name: string }) => {
  const { icon, title } = sections[name] ?? { title: name };
  return (
    <span>
      {icon && <span aria-hidden="true">{icon} </span>}
      {title}
    </span>
  );
};

type CardProps = {
  number: number;
  asked: string[];
  canListen: boolean;
  /**
   * A share such as 0.8, in the same unit as the score that Result compares it with; `percent`
   * makes the figure on the page.
   */
  pass: number;
  minutes: number;
  /**
   * Without it, or with a best score of 0, the card shows no earlier result. The `!!` matters
   * there, because Preact would print a bare 0. A passed exam shows at least one star, even if
   * none was kept.
   */
  kept?: ExamProgress;
};

/**
 * The card keeps no state and handles no events. Whether the timer is wanted lives only in the
 * checkbox, to be found by its id, and the start button is known only by its `data-act`, so
 * renaming either cuts it off from the code that looks for it.
 */
export const Card = ({ number, asked, canListen, pass, minutes, kept }: CardProps) => (
  <section class="card stack lm-exam">
    <span class="lm-sign" aria-hidden="true">
      🏆
    </span>
    <h2>Examen de la leçon {number}</h2>
    <ul class="lm-kinds">
      {asked.map((name) => (
        <li key={name}>
          <Section name={name} />
        </li>
      ))}
    </ul>
    {!canListen && (
      <p class="small soft">🎧 Écoute : masquée (pas d’audio ni de voix chinoise sur cet appareil).</p>
    )}
    <p>Seuil de réussite : {percent(pass)} %. Les mots ratés vont dans ta répétition espacée.</p>
    <label class="check">
      <input id="lmTimerOn" type="checkbox" />
      Minuteur de {minutes} min
    </label>
    {!!kept?.best && (
      <p class="small soft">
        Meilleur résultat : {percent(kept.best)} %
        {kept.passed && ` · ${'★'.repeat(Math.max(1, kept.stars ?? 1))} validé`}
      </p>
    )}
    <button type="button" class="btn btn-wide" data-act="exam-start">
      Commencer l’examen
    </button>
  </section>
);

/**
 * The numbers 0 to 12; each goes to one piece as the CSS variable `--i`, by which a stylesheet can
 * tell the pieces apart.
 */
const confetti = Array.from({ length: 13 }, (_, i) => i);

/** What the exam has opened. */
function Next({ lesson, isLast }: { lesson?: PlacedEntry; isLast: boolean }) {
  // The order of these checks counts: the end of all lessons comes first, and only then does a
  // missing lesson mean that something opened which can't be named or linked.
  if (isLast) return <p>🎓 C’était la dernière leçon disponible.</p>;
  if (!lesson) return <p>🔓 Leçon suivante débloquée</p>;
  // A lesson that requires another is called by its number; one that requires none is presented as
  // the start of its level, by the level's label.
  const text = lesson.requires ? `🔓 Leçon ${lesson.lesson} débloquée` : `🎓 Commencer le ${lesson.label}`;
  return lesson.status === 'coming' ? (
    <p>{text} — son contenu arrive bientôt</p>
  ) : (
    <a class="btn" href={`lecon.html?id=${encodeURIComponent(lesson.id)}`}>
      {text}
    </a>
  );
}

type ResultProps = {
  run: QuizRun;
  score: number;
  /**
   * Given apart from the score and not worked out here: 2 lights the first two of the three
   * places.
   */
  stars: number;
  pass: number;
  timedOut: boolean;
  next?: PlacedEntry;
  /** Nothing comes after this lesson yet. */
  isLast: boolean;
  /** The words to see again. */
  children: ComponentChildren;
};

export function Result({ run, score, stars, pass, timedOut, next, isLast, children }: ResultProps) {
  // Reaching the mark exactly is enough: 0.8 passes at 0.8. This alone chooses between `Next` and
  // the advice to revise, while the stars come from outside, so a failed exam can still show some.
  const passed = score >= pass;
  return (
    <section class={`lm-end lm-result ${passed ? 'win' : 'try'}`}>
      <header class="finish">
        {passed && (
          <span class="lm-confetti" aria-hidden="true">
            {confetti.map((i) => (
              <i key={i} style={{ '--i': i }} />
            ))}
          </span>
        )}
        <span class="lm-stars" role="img" aria-label={`${stars} étoile(s) sur 3`}>
          {[1, 2, 3].map((place) => (
            <Icon key={place} of={star} size={48} class={place <= stars ? 'on' : undefined} />
          ))}
        </span>
        <h2 tabIndex={-1}>{passed ? '🏅 Leçon validée !' : '💪 Encore un effort'}</h2>
        <p class="lm-score">{percent(score)} %</p>
        <p>
          {run.ok} bonnes réponses sur {run.items.length} · seuil {percent(pass)} %
          {timedOut && ' · temps écoulé'}
        </p>
      </header>
      <ul class="lm-tallies">
        {tallyOf(run.results).map(({ section, right, asked }) => (
          <li key={section}>
            <Section name={section} />
            <Progress done={right} of={asked} />
            <span>
              {right}/{asked}
            </span>
          </li>
        ))}
      </ul>
      {passed ? (
        <Next lesson={next} isLast={isLast} />
      ) : (
        <p>Révise les mots ci-dessous puis réessaie : il faut {percent(pass)} %.</p>
      )}
      {children}
      <div class="lm-actions">
        <button type="button" class={passed ? 'btn btn-secondary' : 'btn'} data-act="exam-again">
          Repasser l’examen
        </button>
        <button type="button" class="btn btn-secondary" data-act="home">
          Parcours
        </button>
      </div>
      <a class="back-link" href="lecons.html">
        Toutes les leçons →
      </a>
    </section>
  );
}

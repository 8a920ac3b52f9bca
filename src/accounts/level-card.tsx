/** The learner's level and what they have learned, with and without an account; `showLevel` brings it to life. */
import type { ComponentChildren } from 'preact';
import type { TextKey } from '@/lib/text-key';
import { bandOf } from '@/syllabus/levels';

/**
 * Kept as strings because they become `data-level` attributes, which `singleChoice` compares with
 * the chosen value by strict equality.
 */
const levels = ['1', '2', '3', '4', '5', '6', '7'];

/**
 * `showLevel` finds the figures by these ids, so a change here needs the same change there.
 */
const figures: [id: string, name: TextKey][] = [
  ['learnedWords', 'auth.profile.words'],
  ['learnedLessons', 'auth.profile.lessons'],
  ['learnedDays', 'auth.profile.days'],
];

/**
 * Headings and names stay empty here and carry just their `data-i18n` key. The card must be in the
 * document before `showLevel` runs, because that collects the level buttons once and attaches
 * their listeners.
 */
export const LevelCard = ({ children }: { children?: ComponentChildren }) => (
  <section class="card stack" aria-labelledby="profileLevel">
    <div>
      <h2 id="profileLevel" data-i18n="auth.profile.level" />
      <p class="soft" data-i18n="auth.profile.levelLead" />
    </div>
    <div class="profile-levels">
      {levels.map((level) => (
        <button key={level} class="option" type="button" data-level={level} aria-pressed="false">
          HSK {bandOf(level)}
        </button>
      ))}
    </div>
    <dl class="figures">
      {figures.map(([id, name]) => (
        <div key={id}>
          <dt data-i18n={name} />
          <dd id={id}>0</dd>
        </div>
      ))}
    </dl>
    {children}
  </section>
);

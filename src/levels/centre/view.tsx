/*
 * Renders the three parts of the level centre: the level with the way on from it, the history of
 * changes, and the interests to choose from. The parts hold no state; `howOf` words a change in
 * the same way for the first two.
 */
import { dateInWords } from '@/i18n/date';
import { t } from '@/i18n/t';
import { bandOf } from '@/syllabus/levels';
import type { Change } from './rules';

const labelOf = (level: number) => `HSK ${bandOf(level)}`;

/**
 * Parts that don't apply become `false` and are filtered out, so no stray dot remains. An
 * unreadable date is skipped, while an accuracy of 0 is kept because only `undefined` counts as
 * missing.
 */
const howOf = ({ how, at, acc }: Change) =>
  [
    t(`learn.levelcenter.how.${how}`),
    Number.isFinite(at) && dateInWords(new Date(at)),
    acc !== undefined && `${acc}\u00a0%`,
  ]
    .filter(Boolean)
    .join(' · ');

/** The level, how it was found, and the way on from there. */
export const Level = ({ level, found }: { level?: number; found?: Change }) => (
  <>
    <div>
      <h2 class="small soft">{t('learn.levelcenter.current')}</h2>
      <p class="lc-level">{level ? labelOf(level) : t('learn.levelcenter.unknown')}</p>
      <p class="soft">
        {!level ? t('learn.levelcenter.unknownText') : found ? howOf(found) : t('learn.levelcenter.chosen')}
      </p>
    </div>
    {level ? (
      <a class="btn" href={`training-run.html?level=${level}`}>
        {t('learn.levelcenter.train')}
      </a>
    ) : (
      <a class="btn" href="level-test.html">
        {t('learn.levelcenter.start')}
      </a>
    )}
  </>
);

export const History = ({ changes }: { changes: Change[] }) => (
  <>
    {changes.map((change) => (
      <li key={change.at}>
        <b>{labelOf(change.level)}</b> <span class="soft">{howOf(change)}</span>
      </li>
    ))}
  </>
);

type InterestProps = {
  options: { key: string; icon: string; label: string }[];
  chosen: string[];
  flip(key: string): void;
};

/**
 * `flip` gets only the key; the new choice comes back through `chosen`. The cast lets keys that
 * come from the options pass as a known text key.
 */
export const Interests = ({ options, chosen, flip }: InterestProps) => (
  <>
    {options.map(({ key, icon, label }) => (
      <button
        key={key}
        type="button"
        class="tab"
        aria-pressed={chosen.includes(key)}
        onClick={() => flip(key)}
      >
        <span aria-hidden="true">{icon}</span>{' '}
        {t(`learn.levelcenter.interest.${key}` as 'learn.levelcenter.interest.food', label)}
      </button>
    ))}
  </>
);

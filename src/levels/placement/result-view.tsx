/** The decided level, what is strong and what is weak, and the ways on. */
import { Dock } from '@/ui/dock';
import { Told } from './parts';
import { type Decision, type Mode, type Skill, skillOf } from './rules';
import { T, type TestText } from './texts';

/**
 * The address already has a query, so more can be added with `&`, as the link for the weakest
 * skill does with its types.
 */
export const trainingFor = (level: number) => `training-run.html?level=${level}&v=20261026a`;

/**
 * The order here is the order of the bars in the result, whatever order the skills came up in
 * during the test.
 */
const skills: Record<Skill, TestText> = {
  listening: 'skListening',
  reading: 'skReading',
  writing: 'skWriting',
  vocab: 'skVocab',
};

/**
 * Turns `skillOf` round. In the link the list becomes text joined by commas: `vocab` gives
 * `vocab_pick,common_multi_select`.
 */
const typesOf = (skill: Skill) => Object.keys(skillOf).filter((type) => skillOf[type] === skill);

/**
 * Limits are tested from the top and belong to the better face: 85 gets the cup, 84 the next one.
 * The check of one level doesn't use this and goes by `passed`.
 */
const faceOf = (acc: number) => (acc >= 85 ? '🏆' : acc >= 65 ? '🎉' : acc >= 40 ? '💪' : '🌱');
const colourOf = (percent: number) => (percent >= 75 ? '#10b981' : percent >= 50 ? '#f59e0b' : '#f43f5e');

/**
 * A skill that never came up has no tally and shows a dash over an empty bar, unlike one with no
 * right answers, which shows 0%. Two right of three give 67% and the middle colour. `decide`
 * counts a question as soon as it makes a tally, so `n` is at least 1.
 */
function SkillBar({ name, tally }: { name: string; tally?: { n: number; ok: number } }) {
  const percent = tally && Math.round((tally.ok / tally.n) * 100);
  return (
    <li>
      <span>{name}</span>
      <b>{percent === undefined ? '—' : `${percent}%`}</b>
      <span class="progress" aria-hidden="true">
        <span style={{ width: `${percent ?? 0}%`, background: colourOf(percent ?? 0) }} />
      </span>
    </li>
  );
}

type Props = {
  decision: Decision;
  mode: Mode;
  seconds: number;
  retake(): void;
  /** The learner takes the level that the main button names. */
  learn(event: Event): void;
};

/**
 * Has two faces. The check of one level tells whether it is passed, and leaves out the skills and
 * further advice. The other tests show the level, a bar for each skill, a link to train the
 * weakest one, and a link to check the level that `unsure` names. The main button offers `level`
 * in both; after a failed check that is still the target.
 */
export function Result({ decision, mode, seconds, retake, learn }: Props) {
  const { level, right, total, acc, bySkill, weakest, passed, unsure } = decision;
  const score = <p class="soft">{T('resSub', { right, total, sec: seconds })}</p>;
  return (
    <div class="run">
      <section class="run-body">
        <header class="finish">
          <span class="lt-face" aria-hidden="true">
            {mode.target ? (passed ? '🎯' : '💪') : faceOf(acc)}
          </span>
          {mode.target ? (
            <>
              <h1 tabIndex={-1}>{T('targetTitle', { lv: level })}</h1>
              {score}
              <p class={passed ? 'note' : 'note note-amber'}>
                {passed ? T('targetPass', { lv: level }) : T('targetFail', { acc })}
              </p>
            </>
          ) : (
            <>
              <h1 class="lt-level" tabIndex={-1}>
                <span class="small">{T('resLevel')}</span> HSK{level}
              </h1>
              <p>{T(`band${level}` as TestText)}</p>
              {score}
            </>
          )}
        </header>
        {!mode.target && (
          <>
            <section>
              <h2 class="lt-heading">{T('skillAll')}</h2>
              <ul class="lt-skills">
                {(Object.keys(skills) as Skill[]).map((skill) => (
                  <SkillBar key={skill} name={T(skills[skill])} tally={bySkill[skill]} />
                ))}
              </ul>
            </section>
            {weakest && (
              <p class="note">
                <Told text="suggest" lv={level} skill={T(skills[weakest])} />{' '}
                <a href={`${trainingFor(level)}&types=${typesOf(weakest)}`}>{T('weakestGo')}</a>
              </p>
            )}
            {unsure && (
              <p class="note note-amber">
                {T('unsure', { lv: unsure })}{' '}
                <a href={`level-test.html?target=${unsure}`}>{T('unsureGo', { lv: unsure })}</a>
              </p>
            )}
            <p class="small soft">🎤 {T('skSpeakNote')}</p>
          </>
        )}
        <a class="lt-back" href="level-center.html">
          {T('backCenter')}
        </a>
      </section>
      <Dock
        id="goLearn"
        href={trainingFor(level)}
        onClick={learn}
        children={T('startLearn', { lv: level })}
        other={{ id: 'retake', onClick: retake, children: T('retake') }}
      />
    </div>
  );
}

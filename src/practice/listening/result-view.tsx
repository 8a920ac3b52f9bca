/*
 * Shows how a run went: score, answers, accuracy, and what to do next. It keeps no state and reads
 * all figures from the run. A unit of the learning path changes the second action of the dock,
 * which then leads back to that unit's level instead of to the start screen.
 */
import { t } from '@/i18n/t';
import { isEnough, type PathUnit } from '@/lib/progress/path';
import { Dock } from '@/ui/dock';
import { Figure } from '@/ui/figure';
import { Seal } from '@/ui/seal';
import { Tally } from '@/ui/tally';
import { accuracyOf, type Run } from './rules';

type Props = {
  hidden: boolean;
  /**
   * Before the first run this is an empty one; its accuracy is 0%, as accuracyOf does not divide
   * by a count of zero.
   */
  run: Run;
  /** The unit of the learning path that led here. */
  path?: PathUnit;
  startPractice(): void;
  backToStart(): void;
};

export function ResultScreen({ hidden, run, path, startPractice, backToStart }: Props) {
  const { score, count, correct } = run;
  // These are the numbers that finishUnit receives at the end of the run. A pass earns the seal; a
  // miss brings the note only when a path led here.
  const isPassed = isEnough({ right: correct, total: count });
  return (
    <section id="resultScreen" class="run lp-run" hidden={hidden}>
      <div class="run-body">
        <header class="finish">
          {isPassed && <Seal>听</Seal>}
          <h2 tabIndex={-1}>{t('learn.listeningPractice.done')}</h2>
          <Tally right={correct} label="" />
          {path && !isPassed && <p class="note">{t('learn.learningpath.enough')}</p>}
        </header>
        <dl class="figures lp-result">
          <Figure id="finalScore" name={t('learn.listeningPractice.score')} value={score} />
          <Figure id="finalCount" name={t('learn.listeningPractice.count')} value={count} />
          <Figure id="finalCorrect" name={t('learn.listeningPractice.right')} value={correct} />
          <Figure id="finalAccuracy" name={t('learn.listeningPractice.accuracy')} value={accuracyOf(run)} />
        </dl>
      </div>
      <Dock
        onClick={startPractice}
        other={
          path
            ? { href: `learning-path.html#${path.level}`, children: t('learn.learningpath.back') }
            : { onClick: backToStart, children: t('learn.listeningPractice.change') }
        }
      >
        {t('learn.listeningPractice.again')}
      </Dock>
    </section>
  );
}

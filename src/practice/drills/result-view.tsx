/*
 * Shows how a finished series went, with figures worked out from the state on each draw. Its two
 * ways on are handed to the caller: another series with the same settings, or back to the choice
 * of types.
 */
import { t } from '@/i18n/t';
import { Dock } from '@/ui/dock';
import { Figure } from '@/ui/figure';
import { Seal } from '@/ui/seal';
import { Tally } from '@/ui/tally';
import { doneCount, percent, type UnitDrillState } from './rules';

/** From here on a series counts as passed. */
const enough = 80;

type Props = { hidden: boolean; state: UnitDrillState; again(): void; toTypes(): void };

export function ResultScreen({ hidden, state, again, toTypes }: Props) {
  const { score, correct } = state;
  const done = doneCount(state);
  // Measured against the answered items, not the planned size. It is rounded before the comparison
  // with `enough`, so 39 right of 49, which is 79.6%, becomes 80 and passes.
  const accuracy = percent(correct, done);
  return (
    <section id="resultScreen" class="run ud-run" hidden={hidden}>
      <div class="run-body">
        <header class="finish">
          {accuracy >= enough && <Seal>好</Seal>}
          <h2 tabIndex={-1}>{t(accuracy >= enough ? 'learn.unit.passed' : 'learn.unit.done')}</h2>
          <Tally right={correct} label="" />
        </header>
        <dl class="figures ud-result">
          <Figure id="finalScore" name={t('learn.unit.score')} value={score} />
          <Figure id="finalCount" name={t('learn.unit.count')} value={done} />
          <Figure id="finalCorrect" name={t('learn.unit.right')} value={correct} />
          <Figure id="finalAccuracy" name={t('learn.unit.accuracy')} value={`${accuracy}%`} />
        </dl>
      </div>
      <Dock onClick={again} other={{ onClick: toTypes, children: t('learn.unit.backToTypes') }}>
        {t('learn.unit.again')}
      </Dock>
    </section>
  );
}

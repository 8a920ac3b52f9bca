import { t } from '@/i18n/t';
import { Dock } from '@/ui/dock';
import { Seal } from '@/ui/seal';
import { Tally } from '@/ui/tally';
import { doneCount, percent, type UnitDrillState } from './rules';

/** From here on a series counts as passed. */
const enough = 80;

type Props = { hidden: boolean; state: UnitDrillState; again(): void; toTypes(): void };

export function ResultScreen({ hidden, state, again, toTypes }: Props) {
  const { score, correct } = state;
  const done = doneCount(state);
  const accuracy = percent(correct, done);
  const figures = [
    ['finalScore', t('learn.unit.score'), score],
    ['finalCount', t('learn.unit.count'), done],
    ['finalCorrect', t('learn.unit.right'), correct],
    ['finalAccuracy', t('learn.unit.accuracy'), `${accuracy}%`],
  ] as const;
  return (
    <section id="resultScreen" class="run ud-run" hidden={hidden}>
      <div class="run-body">
        <header class="finish">
          {accuracy >= enough && <Seal>好</Seal>}
          <h2 tabIndex={-1}>{t(accuracy >= enough ? 'learn.unit.passed' : 'learn.unit.done')}</h2>
          <Tally right={correct} label="" />
        </header>
        <dl class="figures ud-result">
          {figures.map(([id, name, value]) => (
            <div key={id}>
              <dt>{name}</dt>
              <dd id={id}>{value}</dd>
            </div>
          ))}
        </dl>
      </div>
      <Dock onClick={again} other={{ onClick: toTypes, children: t('learn.unit.backToTypes') }}>
        {t('learn.unit.again')}
      </Dock>
    </section>
  );
}

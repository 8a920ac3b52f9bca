import { t } from '@/i18n/t';
import { Dock } from '@/ui/dock';
import { Seal } from '@/ui/seal';
import { Tally } from '@/ui/tally';
import { accuracyOf, type Run } from './rules';

/** From here on a series counts as passed. */
const enough = 0.8;

type Props = { hidden: boolean; run: Run; startPractice(): void; backToStart(): void };

export function ResultScreen({ hidden, run, startPractice, backToStart }: Props) {
  const { score, count, correct } = run;
  const figures = [
    ['finalScore', t('learn.listeningPractice.score'), score],
    ['finalCount', t('learn.listeningPractice.count'), count],
    ['finalCorrect', t('learn.listeningPractice.right'), correct],
    ['finalAccuracy', t('learn.listeningPractice.accuracy'), accuracyOf(run)],
  ] as const;
  return (
    <section id="resultScreen" class="run lp-run" hidden={hidden}>
      <div class="run-body">
        <header class="finish">
          {count > 0 && correct / count >= enough && <Seal>听</Seal>}
          <h2 tabIndex={-1}>{t('learn.listeningPractice.done')}</h2>
          <Tally right={correct} label="" />
        </header>
        <dl class="figures lp-result">
          {figures.map(([id, name, value]) => (
            <div key={id}>
              <dt>{name}</dt>
              <dd id={id}>{value}</dd>
            </div>
          ))}
        </dl>
      </div>
      <Dock
        onClick={startPractice}
        other={{ onClick: backToStart, children: t('learn.listeningPractice.change') }}
      >
        {t('learn.listeningPractice.again')}
      </Dock>
    </section>
  );
}

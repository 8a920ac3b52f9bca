/*
 * Draws the top of the listening page in one of two forms. Without a run it is a link back to the
 * listening home page beside the title; with one, a play bar shows the progress, a way out and a
 * button for the speed. It keeps no state: run and speed come in as props, and clicks go out
 * through the two callbacks.
 */
import arrow from 'icon:lucide/arrow-left';
import { t } from '@/i18n/t';
import { Icon } from '@/ui/icon';
import { PlayBar } from '@/ui/play-bar';
import { lengthOf, placeOf, type Run } from './rules';

type Props = { run?: Run; speed: number; toggleSpeed(): void; backToStart(): void };

/** Beside the language menu: where one is, and the way back. */
export function Bar({ run, speed, toggleSpeed, backToStart }: Props) {
  if (!run)
    return (
      <>
        <a
          class="btn btn-quiet btn-icon"
          href="listening-home.html"
          aria-label={t('learn.listeningPractice.back')}
        >
          <Icon of={arrow} />
        </a>
        <h1>{t('learn.listeningPractice.title')}</h1>
      </>
    );
  // Before the third answer, done is 2 while the label already says 3; after it both are 3.
  return (
    <>
      <h1 class="visually-hidden">{t('learn.listeningPractice.title')}</h1>
      <PlayBar
        exit={{ onClick: backToStart, 'aria-label': t('learn.listeningPractice.leave') }}
        progress={{
          done: run.count,
          of: lengthOf(run),
          label: t('learn.listeningPractice.progress', { n: placeOf(run), total: lengthOf(run) }),
        }}
      >
        <button
          type="button"
          class="btn btn-quiet btn-small st-speed"
          aria-label={`${t('learn.listeningPractice.speed')} ${speed.toFixed(1)}`}
          onClick={toggleSpeed}
        >
          {speed.toFixed(1)}×
        </button>
      </PlayBar>
    </>
  );
}

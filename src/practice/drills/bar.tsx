/*
 * Shows the top of a drill in one of two forms. Without a state there is only a link home and the
 * title; with one, a bar tells how much of the pool is done and how many answers were right, and
 * its exit calls `leave` instead of following a link.
 */
import arrow from 'icon:lucide/arrow-left';
import { t } from '@/i18n/t';
import { Icon } from '@/ui/icon';
import { PlayBar } from '@/ui/play-bar';
import { Tally } from '@/ui/tally';
import { doneCount, type UnitDrillState } from './rules';

/** Beside the language menu: where one is, and the way back. */
export function Bar({ title, state, leave }: { title: string; state?: UnitDrillState; leave(): void }) {
  if (!state)
    return (
      <>
        <a class="btn btn-quiet btn-icon" href="/index.html" aria-label={t('learn.unit.home')}>
          <Icon of={arrow} />
        </a>
        <h1>{title}</h1>
      </>
    );
  return (
    <PlayBar
      exit={{ onClick: leave, 'aria-label': t('learn.unit.leave') }}
      progress={{
        done: doneCount(state),
        of: state.pool.length,
        label: t('learn.unit.progressText', { cur: state.idx, total: state.pool.length }),
      }}
    >
      <Tally right={state.correct} label={`${t('learn.unit.right')}: ${state.correct}`} />
    </PlayBar>
  );
}

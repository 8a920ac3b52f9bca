/*
 * Draws the screens of a round: the question, the pause after it and the cleared village. Nothing
 * is kept here; what is shown follows from the round, the village's progress and the answer held
 * by the engine, and the buttons call back to the owner of that state. The round covers just the
 * questions of this sitting, while the progress covers all those answered in the village.
 */
import { Dock } from '@/ui/dock';
import { PlayBar } from '@/ui/play-bar';
import { Seal } from '@/ui/seal';
import { Tally } from '@/ui/tally';
import type { LevelEngine, LevelJudgeRecord } from '../engine/engine';
import { clearing, type VillageRecord } from '../level-data';
import { isEnough, type Score, scoreOf, type VillageProgress } from '../progress';
import { Chief } from '../question/chief';
import type { Shown } from '../question/screen';
import { Asked, Explained } from '../question/view';
import { say, sayOnMap } from '../texts';
import { type Round, rightIn } from './rules';

type QuestionProps = {
  engine: LevelEngine;
  shown: Shown;
  round: Round;
  progress: VillageProgress;
  /**
   * Missing while the question is open; once there, the explanation takes the place of the buttons
   * for checking.
   */
  judged?: LevelJudgeRecord;
  changed(): void;
  check(): void;
  next(): void;
};

/**
 * The bar shows the village's progress, capped at what clearing needs, and the tally the right
 * answers of this round. The button after a verdict changes its words at the last question: with
 * ten entries and at = 9, 10 < 10 is false.
 */
export function QuestionScreen({
  engine,
  shown,
  round,
  progress,
  judged,
  changed,
  check,
  next,
}: QuestionProps) {
  const { item } = shown;
  const right = rightIn(round);
  // The engine holds the answer outside the component, so this is fresh only because `changed`
  // draws again after each tap or input. Checking and giving up are enabled in turn, never
  // together.
  const isAnswered = engine.hasAnswer(item);
  return (
    <div class="run">
      <PlayBar
        exit={{ href: 'level-map.html', 'aria-label': say('toMap') }}
        progress={{
          done: Math.min(scoreOf(progress).done, clearing.answers),
          of: clearing.answers,
          label: say('progress'),
        }}
      >
        <Tally right={right} label={say('tally', { n: right })} />
      </PlayBar>
      <Asked engine={engine} item={item} task={shown.task} judged={judged} changed={changed} />
      {judged ? (
        <Explained
          engine={engine}
          item={item}
          why={shown.why}
          right={judged.right}
          next={next}
          onward={round.at + 1 < round.entries.length ? say('next') : say('onward')}
        />
      ) : (
        <Dock
          id="check"
          disabled={!isAnswered}
          onClick={check}
          children={say('check')}
          other={{ id: 'giveUp', onClick: check, disabled: isAnswered, children: say('dontKnow') }}
        />
      )}
    </div>
  );
}

/**
 * Tells what is still needed. Cleared comes first, because a village stays cleared even if later
 * wrong answers lower its accuracy.
 */
function outlook(score: Score, progress: VillageProgress, village: string): string {
  if (progress.cleared) return say('allDone', { village });
  // Too few answers must return here: more right ones alone would never satisfy isEnough, and the
  // loop below would not end.
  if (score.done < clearing.answers) return say('toClear', { n: clearing.answers - score.done, village });
  // Counts how many wrong answers have to be put right. `done` stays the same, since a new verdict
  // replaces the old one for that question. If 80% is needed, 45 right of 60 gives n = 3, as 48 is
  // the first to reach it.
  let n = 0;
  while (!isEnough({ ...score, right: score.right + n })) n++;
  return say('toMend', { n, village });
}

/**
 * `goOn` begins another round in the same village.
 */
type PauseProps = { village: VillageRecord; round: Round; progress: VillageProgress; goOn(): void };

/**
 * The ring shows how much has been answered, not how much was right; Chief caps it at 100%. The
 * heading can take the focus from code, which is how the keyboard gets to the top of the new
 * screen.
 */
export const Pause = ({ village, round, progress, goOn }: PauseProps) => (
  <div class="run">
    <section class="run-body">
      <header class="finish">
        <Chief village={village} share={scoreOf(progress).done / clearing.answers} />
        <h1 tabIndex={-1}>{say('pause')}</h1>
        <Tally right={rightIn(round)} label="" />
        <p>{say('ofRound', { right: rightIn(round), total: round.entries.length })}</p>
        <p class="soft">{outlook(scoreOf(progress), progress, village.name)}</p>
      </header>
    </section>
    <Dock
      id="goOn"
      onClick={goOn}
      children={say('onward')}
      other={{ href: 'level-map.html', children: say('toMap') }}
    />
  </div>
);

/**
 * `onward` is missing after the last village, which brings the summit text instead. A next village
 * that isn't written is still pictured, but the one way on is then back to the map.
 */
type ClearedProps = { village: VillageRecord; onward?: VillageRecord; isWritten: boolean };

/** The village is done; the next one is in sight. */
export const Cleared = ({ village, onward, isWritten }: ClearedProps) => (
  <div class="run">
    <section class="run-body">
      <header class="finish">
        <Seal>过</Seal>
        <h1 tabIndex={-1}>{say('cleared', { village: village.name })}</h1>
        {!onward && <p>{say('summit')}</p>}
      </header>
      {onward && (
        <div class="map-onward">
          <div>
            <Chief village={village} share={1} />
            <Chief village={onward} share={0} />
          </div>
          <b lang="zh-CN">{onward.name}</b>
          <p class="soft">{sayOnMap(`v${onward.v}` as 'v0')}</p>
        </div>
      )}
    </section>
    {onward && isWritten ? (
      <Dock
        href={`level-map.html?village=${onward.v}`}
        children={say('nextVillage', { village: onward.name })}
        other={{ href: 'level-map.html', children: say('toMap') }}
      />
    ) : (
      <Dock href="level-map.html" children={say('toMap')} />
    )}
  </div>
);

/*
 * Draws the screens of the test from what they are given and keeps no state of its own. The test
 * and the figures from stagesOf come in as props, and clicks go back through callbacks such as
 * begin, confirm and goOn, which decide what is shown next. The way to the map is a plain link, so
 * leaving calls none of them.
 */
import { Dock } from '@/ui/dock';
import { PlayBar } from '@/ui/play-bar';
import { Progress } from '@/ui/progress';
import type { LevelEngine } from '../engine/engine';
import type { VillageRecord } from '../level-data';
import { Chief } from '../question/chief';
import type { Shown } from '../question/screen';
import { Asked } from '../question/view';
import { say, sayInTest, sayOnMap } from '../texts';
import { type FullTest, resultOf, type Stage, stagesOf } from './rules';

/**
 * Made anew on each call, so that the text is looked up while a screen is drawn and not when the
 * module loads.
 */
const toMap = () => ({ href: 'level-map.html', children: say('toMap') });

type IntroProps = { test?: FullTest; total: number; begin(): void; restart(): void };

/**
 * Both a missing test and one without answers lead to the plain start. With 5 answers kept, the
 * button offers question 6 and restart stands beside it.
 */
export const Intro = ({ test, total, begin, restart }: IntroProps) => (
  <div class="run">
    <PlayBar exit={{ href: 'level-map.html', 'aria-label': say('toMap') }} />
    <section class="run-body">
      <header class="finish">
        <h1 tabIndex={-1}>{sayInTest('title')}</h1>
        <p>{sayInTest('intro', { total })}</p>
        <p class="soft">{sayInTest('leave')}</p>
      </header>
    </section>
    {test?.answers.length ? (
      <Dock
        id="begin"
        onClick={begin}
        children={sayInTest('resume', { n: test.answers.length + 1 })}
        other={{ id: 'restart', onClick: restart, children: sayInTest('restart') }}
      />
    ) : (
      <Dock id="begin" onClick={begin} children={sayInTest('start')} />
    )}
  </div>
);

type QuestionProps = {
  engine: LevelEngine;
  shown: Shown;
  test: FullTest;
  /**
   * Has to draw the screen again: whether there is an answer is worked out only while drawing, and
   * the buttons depend on it.
   */
  changed(): void;
  confirm(): void;
};

/**
 * Both buttons call confirm, and isAnswered enables one just when it disables the other. Giving up
 * therefore takes the same path as an answer, and it can't throw away one already put in.
 */
export function TestQuestion({ engine, shown, test, changed, confirm }: QuestionProps) {
  const isAnswered = engine.hasAnswer(shown.item);
  return (
    <div class="run">
      <PlayBar
        exit={{ href: 'level-map.html', 'aria-label': say('toMap') }}
        progress={{ done: test.answers.length, of: test.items.length, label: sayInTest('progress') }}
      >
        <span>
          {test.answers.length + 1} / {test.items.length}
        </span>
      </PlayBar>
      <Asked engine={engine} item={shown.item} task={shown.task} changed={changed} />
      <Dock
        id="check"
        disabled={!isAnswered}
        onClick={confirm}
        children={sayInTest('answer')}
        other={{ id: 'giveUp', onClick: confirm, disabled: isAnswered, children: say('dontKnow') }}
      />
    </div>
  );
}

type StagesProps = { villages: VillageRecord[]; stages: Stage[] };

/**
 * Villages without an answer are left out. The others are looked up by number, so villages must
 * hold village v at place v. The bar measures right answers against all questions of the village:
 * 13 of 16, not 13 of those answered.
 */
const Stages = ({ villages, stages }: StagesProps) => (
  <section>
    <h2 class="small">{sayInTest('villages')}</h2>
    <ul class="map-stages">
      {stages
        .filter(({ answered }) => answered > 0)
        .map(({ v, right, total }) => (
          <li key={v} style={{ '--c': villages[v]!.color }}>
            <svg width="36" height="36" viewBox="0 0 32 32" aria-hidden="true">
              <use href={`#chief-${v}`} />
            </svg>
            <b lang="zh-CN">{villages[v]!.name}</b>
            <Progress done={right} of={total} />
            <span>
              {right} / {total}
            </span>
          </li>
        ))}
    </ul>
  </section>
);

type RestProps = StagesProps & { stage: Stage; isFound: boolean; goOn(): void; finish(): void };

/** Between two villages. From the first one that went badly, the result is known. */
export const Rest = ({ villages, stages, stage, isFound, goOn, finish }: RestProps) => {
  // Both ways on are kept as props, because isFound decides which is the main button. Once a
  // village has gone badly the result comes first, but going on stays possible.
  const onward = { id: 'goOn', onClick: goOn, children: say('onward') };
  const result = { id: 'finish', onClick: finish, children: sayInTest('result') };
  return (
    <div class="run">
      <section class="run-body">
        <header class="finish">
          <h1 tabIndex={-1}>{say('pause')}</h1>
          <p>{sayInTest('stage', { ...stage, village: villages[stage.v]!.name })}</p>
          <p class="soft">{sayInTest(isFound ? 'enough' : 'leave')}</p>
        </header>
        <Stages villages={villages} stages={stages} />
      </section>
      {isFound ? <Dock {...result} other={onward} /> : <Dock {...onward} other={toMap()} />}
    </div>
  );
};

type ResultProps = { villages: VillageRecord[]; test: FullTest; isWritten(v: number): boolean };

/**
 * The result is worked out from the test again rather than handed in, so it agrees with what
 * finish saves from the same test. If isWritten says no for that village, the map is the only way
 * on.
 */
export function Result({ villages, test, isWritten }: ResultProps) {
  const village = villages[resultOf(test)]!;
  const { v, name } = village;
  return (
    <div class="run">
      <section class="run-body">
        <header class="finish">
          <Chief village={village} share={0} />
          <h1 tabIndex={-1}>{sayInTest('found', { village: name })}</h1>
          <p>{sayOnMap(`v${v}` as 'v0')}</p>
        </header>
        <Stages villages={villages} stages={stagesOf(test)} />
      </section>
      {isWritten(v) ? (
        <Dock
          href={`level-map.html?village=${v}`}
          children={sayInTest('goThere', { village: name })}
          other={toMap()}
        />
      ) : (
        <Dock {...toMap()} />
      )}
    </div>
  );
}

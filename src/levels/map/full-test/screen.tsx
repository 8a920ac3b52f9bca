/*
 * Runs the test in the browser, from the kept or newly drawn questions to the saved result. The
 * variables of startTest hold all state: turn sets the screen and draws it, ask picks the next
 * question, confirm judges it. Each answer yields a new test, which is written at once, so a
 * reload can go on from there. restart and finish remove it again.
 */
import type {} from '@/learner/level-profile';
import type { LearnerKey } from '@/lib/device/keys';
import { readJson, remove, safeStore, writeJson } from '@/lib/device/storage';
import type { Bank, Entry } from '../bank';
import { followKeys, questionScreen, type Shown } from '../question/screen';
import {
  answered,
  type FullTest,
  foundIn,
  justFinished,
  nameOf,
  newTest,
  restored,
  resultOf,
  stagesOf,
} from './rules';
import { Intro, Rest, Result, TestQuestion } from './view';

const key = 'korv_level_map_test' as LearnerKey<'moreAnswers'>;
/** Villages 0 to 9; the last one only teaches. */
const tested = 10;

export function startTest(): void {
  const store = safeStore();
  let bank: Bank;
  let test: FullTest;
  let shown: Shown;
  let entries: Map<string, Entry>;
  let screen: 'intro' | 'question' | 'rest' | 'result' = 'intro';

  const villages = () => Array.from({ length: tested }, (_, v) => bank.entriesOf(v));

  const { draw, start, show, arrive } = questionScreen(
    (loaded) => {
      bank = loaded;
      entries = new Map(villages().flatMap((own) => own.map((entry) => [nameOf(entry), entry])));
      // entries must be filled first, since restored gives up a kept test if one of its names
      // isn't in it.
      test = restored(readJson(store, key), (name) => entries.has(name)) ?? newTest(villages());
      turn('intro');
    },
    () => {
      const { engine, data } = bank;
      const shared = { villages: data.LEVELS, stages: stagesOf(test) };
      if (screen === 'intro')
        return <Intro test={test} total={test.items.length} begin={ask} restart={restart} />;
      if (screen === 'question') return <TestQuestion {...{ engine, shown, test, confirm }} changed={draw} />;
      if (screen === 'rest')
        return (
          <Rest
            {...shared}
            stage={justFinished(test)!}
            isFound={foundIn(test) !== undefined}
            goOn={ask}
            finish={finish}
          />
        );
      return <Result villages={data.LEVELS} test={test} isWritten={(v) => !!data.BANK[v]} />;
    },
  );

  function turn(to: typeof screen): void {
    screen = to;
    draw();
    arrive(to === 'question' ? '.le-dict-input, #question' : 'h1');
  }

  function ask(): void {
    // The number of answers is also the place of the next question: after 3 answers it is
    // items[3].
    shown = show(entries.get(test.items[test.answers.length]!)!);
    turn('question');
  }

  function restart(): void {
    test = newTest(villages());
    remove(store, key);
    ask();
  }

  function confirm(): void {
    if (screen !== 'question') return;
    test = answered(test, bank.engine.judge(shown.item).right);
    writeJson(store, key, test);
    // The last answer also finishes a village, so the end of the test is checked before the rest;
    // otherwise goOn would ask for a question past the end.
    if (test.answers.length === test.items.length) finish();
    else if (justFinished(test)) turn('rest');
    else ask();
  }

  function finish(): void {
    remove(store, key);
    // Counts the answers given, since Rest can finish early: 13 right of 16 give 81.
    const total = test.answers.length;
    const right = test.answers.filter(Boolean).length;
    void window.KorvaLevelProfile?.saveLevel(resultOf(test), {
      source: 'level-map-test',
      acc: Math.round((100 * right) / total),
      right,
      total,
    });
    turn('result');
  }

  followKeys(() => screen === 'question' && bank.engine.hasAnswer(shown.item) && confirm());
  start();
}

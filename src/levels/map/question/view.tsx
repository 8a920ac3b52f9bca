/** One question of the bank on screen: the engine shows it and holds the answer, this page judges and explains. */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { hasChinese } from '@/lib/text';
import { Mixed } from '@/ui/mixed';
import { Sound } from '@/ui/sound';
import { Verdict } from '@/ui/verdict';
import type { LevelEngine, LevelJudgeRecord } from '../engine/engine';
import type { LevelMapItemRecord } from '../level-data';
import { say } from '../texts';
import { settle } from './settle';

type AskedProps = {
  engine: LevelEngine;
  item: LevelMapItemRecord;
  /** What to do, in the reader's language. */
  task: string;
  judged?: LevelJudgeRecord;
  /** The learner has touched the answer. Stays the same function. */
  changed(): void;
};

export function Asked({ engine, item, task, judged, changed }: AskedProps) {
  const host = useRef<HTMLDivElement>(null);
  useLayoutEffect(() => {
    delete host.current!.dataset['right'];
    engine.render(host.current!, item);
  }, [engine, item]);
  // Whatever is tapped or typed inside reaches the engine first.
  useLayoutEffect(() => {
    for (const event of ['click', 'input']) host.current!.addEventListener(event, changed);
  }, [changed]);
  useLayoutEffect(() => {
    if (judged) settle(host.current!, item, judged);
  }, [item, judged]);
  return (
    <section class="run-body">
      <h1 class="map-task">{task || <span class="visually-hidden">{say('question')}</span>}</h1>
      <div
        ref={host}
        id="question"
        class="le-question"
        role="group"
        aria-label={task || say('question')}
        tabIndex={-1}
        data-type={item.type}
      />
    </section>
  );
}

/** The whole text that was asked about, where the explanation names only a word of it. */
const wholeOf = (item: LevelMapItemRecord) =>
  item.type === 'dictation' || item.type === 'sort'
    ? item.speak
    : item.type === 'illSent' && item.valid
      ? item.sentence
      : '';

type ExplainedProps = {
  engine: LevelEngine;
  item: LevelMapItemRecord;
  /** The explanation in the reader’s language, where there is one. */
  why?: string;
  right: boolean;
  next(): void;
  onward: string;
};

export function Explained({ engine, item, why, right, next, onward }: ExplainedProps) {
  const isAnswered = engine.hasAnswer(item);
  const { word, trans, def, tip } = item.ex;
  const whole = wholeOf(item);
  const heard = whole || word;
  return (
    <Verdict
      title={say(right ? 'right' : isAnswered ? 'wrong' : 'answer')}
      wrong={isAnswered && !right}
      next={{ id: 'next', onClick: next, children: onward }}
    >
      <div class="map-why" style={{ '--c': window.LEVEL_DATA?.TYPE_COLOR[item.type] }}>
        <p class="map-why-word">
          <Sound aria-label={say('listen', { text: heard })} onClick={() => engine.speak(heard)} />
          <span>
            <b class="hanzi" lang="zh-CN">
              {heard}
            </b>
            <span class="soft">{trans}</span>
          </span>
        </p>
        <p lang="zh-CN">{def}</p>
        {why && (
          <p class="soft">
            <Mixed text={why} />
          </p>
        )}
        <p class="pinyin" lang={hasChinese(tip) ? 'zh-CN' : 'zh-Latn'}>
          {hasChinese(tip) ? tip : tip.replace(/。$/, '')}
        </p>
      </div>
    </Verdict>
  );
}

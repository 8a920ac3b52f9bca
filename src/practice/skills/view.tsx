import { useState } from 'preact/hooks';
import { hush, speak } from '@/lib/speech/chinese-voice';
import { Dock } from '@/ui/dock';
import { Seal } from '@/ui/seal';
import { Sound } from '@/ui/sound';
import { Tally } from '@/ui/tally';
import type { SkillItem, SkillMaterial, Tab } from './item';
import { Passage, type Reading } from './read-along';
import { isRight, percentOf, resultOf, type SkillSet, titles } from './rules';

/** From here on a set counts as passed. */
const enough = 80;

function Heard({ audioUrl, say = '' }: { audioUrl: string; say?: string }) {
  const [isOn, setOn] = useState(false);
  // biome-ignore lint/a11y/useMediaCaption: the text is what one has to hear
  if (audioUrl) return <audio controls preload="none" src={audioUrl} />;
  const toggle = () => {
    if (isOn) return hush();
    setOn(true);
    speak(say, { onEnd: () => setOn(false) });
  };
  return (
    <div class="sk-heard">
      <Sound big on={isOn} aria-label="播放" onClick={toggle} />
    </div>
  );
}

function Material({ of, item, reading }: { of: SkillMaterial; item: SkillItem; reading?: Reading }) {
  if (of.kind === 'passage') return <Passage reading={reading} id={item.sourceRef} />;
  if (of.kind === 'audio') return <Heard {...of} />;
  return <p class="sk-text hanzi">{of.text}</p>;
}

/** Only the first passage of a question is read along. */
const shownOf = ({ materials = [] }: SkillItem) =>
  materials.filter(
    ({ kind }, place) => kind !== 'passage' || materials.findIndex((one) => one.kind === kind) === place,
  );

type Props = {
  tab: Tab;
  set: SkillSet;
  reading?: Reading;
  pick(key: string): void;
  next(): void;
  restart(): void;
};

export function QuestionCard({ tab, set, reading, pick, next, restart }: Props) {
  const { items, index, picked } = set;
  const item = items[index]!;
  const key = picked[index];
  const isAnswered = key !== undefined;
  const share = percentOf(index + (isAnswered ? 1 : 0), items.length);
  const look = (option: string) =>
    !isAnswered ? '' : ` disabled${option === item.correct ? ' correct' : option === key ? ' wrong' : ''}`;
  return (
    <>
      <div class="run-body">
        <div class="sk-progress">
          <div class="progress" aria-hidden="true">
            <span style={{ width: `${share}%` }} />
          </div>
          <span class="small">
            第 {index + 1} / {items.length} 题
          </span>
        </div>
        <p class="soft small">{titles[tab]} · HSK1</p>
        <h2 class="sk-stem" tabIndex={-1}>
          {item.stem}
        </h2>
        {shownOf(item).map((material, place) => (
          <Material key={`${index} ${place}`} of={material} item={item} reading={reading} />
        ))}
        <div class="options">
          {item.options.map((option) => (
            <button
              key={option.key}
              type="button"
              class={`opt option${look(option.key)}`}
              data-key={option.key}
              aria-disabled={isAnswered}
              onClick={() => pick(option.key)}
            >
              <b>{option.key}</b>
              <span class="hanzi">{option.content}</span>
            </button>
          ))}
        </div>
        <div class={isAnswered ? 'sk-analysis card show' : 'sk-analysis card'} role="status">
          {isAnswered && `解析：${item.analysis?.text ?? ''}　正确答案：${item.correct}`}
        </div>
      </div>
      <Dock
        id="nextBtn"
        disabled={!isAnswered}
        onClick={next}
        other={{ onClick: restart, children: '重新开始' }}
      >
        {index + 1 === items.length ? '提交并查看成绩' : '下一题 →'}
      </Dock>
    </>
  );
}

export function ResultCard({
  tab,
  set,
  now,
  restart,
}: Pick<Props, 'tab' | 'set' | 'restart'> & { now: number }) {
  const { right, count, accuracy, minutes, seconds } = resultOf(set, now);
  return (
    <>
      <div class="run-body">
        <header class="finish">
          {accuracy >= enough && <Seal>好</Seal>}
          <h2 tabIndex={-1}>
            {right} / {count}
          </h2>
          <Tally right={right} label="" />
          <p class="soft">
            {titles[tab]} · 正确率 {accuracy}% · 用时 {minutes}分{seconds}秒
          </p>
        </header>
        <ol class="sk-review">
          {set.items.map(({ stem, correct }, place) => {
            const ok = isRight(set, place);
            return (
              <li key={place} class={ok ? 'rev-item ok' : 'rev-item no'}>
                <b>{ok ? '✓' : '✗'}</b>
                <span>
                  第{place + 1}题　{stem}
                  {!ok && `　正确答案 ${correct}`}
                </span>
              </li>
            );
          })}
        </ol>
      </div>
      <Dock onClick={restart}>再练一组</Dock>
    </>
  );
}

/** Where a tab has nothing to ask on this device. Whoever can't read Chinese yet gets the reason, too. */
const reasons = {
  noVoice: {
    zh: '这台设备没有中文语音',
    fr: 'Ces questions s’écoutent, et cet appareil n’a pas de voix chinoise.',
    en: 'These questions are for listening, and this device has no Chinese voice.',
  },
  tooEarly: {
    zh: '再过一阵子',
    fr: 'Il vous manque encore des mots pour ces questions : apprenez-en d’abord quelques-uns.',
    en: 'You’ll need a few more words for these questions. Learn some first.',
  },
};

export const Nothing = ({ why }: { why: keyof typeof reasons }) => (
  <div class="run-body">
    <div class="app-state">
      <div class="app-state-copy" role="status">
        <h2>{reasons[why].zh}</h2>
        <p lang="fr">{reasons[why].fr}</p>
        <p lang="en">{reasons[why].en}</p>
      </div>
    </div>
  </div>
);

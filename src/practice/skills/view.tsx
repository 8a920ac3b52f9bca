/*
 * Draws what a tab of skill questions puts on the stage: the current question, the result of a
 * finished set, or the reason why there is nothing to ask. The cards keep no answers themselves:
 * they work out their look from the `SkillSet` they are given and report taps through `pick`,
 * `next` and `restart`, after which the caller draws again. Of the components defined here only
 * `Heard` has state, for whether its button is speaking.
 */
import { useState } from 'preact/hooks';
import { storedLocale } from '@/i18n/preference';
import { readerLocale } from '@/lib/locale';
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
  // Called before the early return for recordings, as hooks must run in the same order on every
  // render.
  const [isOn, setOn] = useState(false);
  // biome-ignore lint/a11y/useMediaCaption: the text is what one has to hear
  if (audioUrl) return <audio controls preload="none" src={audioUrl} />;
  const toggle = () => {
    if (isOn) return hush();
    // Lit before the speaking starts, so that `onEnd` has the last word even if it comes at once.
    setOn(true);
    speak(say, { onEnd: () => setOn(false) });
  };
  return (
    <div class="sk-heard">
      <Sound big on={isOn} aria-label="播放" onClick={toggle} />
    </div>
  );
}

/**
 * The whole `item` is passed along because a passage material holds no text of its own: only the
 * question's `sourceRef` tells which one to show.
 */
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
  // `index` has to name a question, so a finished or empty set must not come here; `draw` sorts
  // those out first.
  const item = items[index]!;
  const key = picked[index];
  const isAnswered = key !== undefined;
  // An answered question counts at once: question 4 of 10 starts at 30% and goes to 40% when a key
  // is picked.
  const share = percentOf(index + (isAnswered ? 1 : 0), items.length);
  // After the pick the right option is marked whatever was chosen. If `B` was picked and `A` is
  // right, `A` gets `correct`, `B` gets `wrong` and the others are just `disabled`. These classes
  // don't stop a further tap; `withPick` ignores it.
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
  // The seal depends on the rounded percentage: 7 right of 10 gives 70 and no seal, 8 of 10 gives
  // 80 and the seal.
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
            // `place` counts `items` and `picked` alike, so the list has to keep the order of the
            // set for each mark to stand by its own question.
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

/** Why a tab has nothing to ask, and what helps. Whoever can’t read Chinese yet is told in their own language. */
const reasons = {
  noVoice: {
    title: '这台设备没有中文语音',
    href: 'training.html',
    fr: ['Ces questions s’écoutent, et cet appareil n’a pas de voix chinoise.', 'Autres exercices'],
    en: ['These questions are for listening, and this device has no Chinese voice.', 'Other exercises'],
    'zh-CN': ['这些题要听中文，请换一种练习。', '其他练习'],
  },
  tooEarly: {
    title: '再过一阵子',
    href: 'vocab-center.html?level=1&words=new',
    fr: [
      'Il vous manque encore des mots pour ces questions : apprenez-en d’abord quelques-uns.',
      'Apprendre de nouveaux mots',
    ],
    en: ['You’ll need a few more words for these questions. Learn some first.', 'Learn new words'],
    'zh-CN': ['这些题里的词你还没学过，先学一些吧。', '学新词'],
  },
} as const;

export function Nothing({ why }: { why: keyof typeof reasons }) {
  const locale = readerLocale(storedLocale());
  // `own` is the entry for the reader's language, so each reason needs one for every locale that
  // `readerLocale` can return. The title stays Chinese for everyone.
  const { title, href, [locale]: own } = reasons[why];
  // The order within each entry matters: first the explanation, then the label of the link that
  // leads on.
  const [text, onward] = own;
  return (
    <>
      <div class="run-body">
        <div class="app-state">
          <div class="app-state-copy" role="status">
            <h2>{title}</h2>
            <p lang={locale}>{text}</p>
          </div>
        </div>
      </div>
      <Dock href={href}>
        <span lang={locale}>{onward}</span>
      </Dock>
    </>
  );
}

/** One question of a run, before and after its answer. */
import volume from 'icon:lucide/volume-2';
import x from 'icon:lucide/x';
import type { ComponentChildren } from 'preact';
import { Icon } from '@/ui/icon';
import { Progress } from '@/ui/progress';
import { Verdict } from '@/ui/verdict';
import type { Player, QuestionType, QuizQuestion, QuizRun } from '../contract';
import { inOrder, pool } from './rules';

/**
 * Typed by kind of question, so a new kind doesn't compile until it has a label.
 */
const labels: Record<QuestionType, string> = {
  sens: 'Quel est le sens ?',
  pinyin: 'Quel est le bon pinyin ?',
  char: 'Quel caractère correspond ?',
  cloze: 'Complète la phrase',
  gram: 'Grammaire : complète la phrase',
  comp: 'Compréhension du texte',
  tcloze: 'Complète la phrase du texte',
  order: 'Remets les répliques dans l’ordre',
  lyric: 'Complète les paroles',
  listen: 'Écoute : quelle phrase entends-tu ?',
};

type Props = { player: Player; run: QuizRun; question: QuizQuestion };

/**
 * Draws everything from the run and the question and keeps no state of its own, so the run must be
 * changed first and drawn afterwards. The body is keyed by the index, which makes Preact build it
 * anew for each question instead of reusing the old buttons. The place for feedback stays in the
 * page even while empty.
 */
export function Question({ player, run, question }: Props) {
  // Only some runs have sections; without one the header shows just the position, counted from 1.
  const section = run.sectionOf?.(question);
  return (
    <section class="lm-run">
      <header class="lm-run-head">
        <Exit player={player} />
        <p>
          {section && `${section} · `}
          {run.i + 1} / {run.items.length}
        </p>
        <p>
          {run.timer && (
            <>
              <span id="lmTimer" role="timer" />
              {' · '}
            </>
          )}
          {run.ok} ✓
        </p>
        <Progress done={run.i} of={run.items.length} />
      </header>
      <div key={run.i} class="lm-run-body">
        <h2 class="small soft" tabIndex={-1}>
          {labels[question.type]}
        </h2>
        {question.type === 'order' ? (
          <Order question={question} answered={run.answered} />
        ) : (
          <>
            <Asked player={player} question={question} />
            <Options question={question} run={run} />
          </>
        )}
      </div>
      <div id="lmFb">{run.answered && <Feedback player={player} run={run} question={question} />}</div>
    </section>
  );
}

/** Back to where the run was started. */
const Exit = ({ player: { session, step } }: { player: Player }) => (
  <button
    type="button"
    class="btn btn-quiet btn-icon"
    aria-label="Arrêter"
    data-step={session ? undefined : step}
    data-sess={session?.id}
    data-tab={session && 'train'}
  >
    <Icon of={x} />
  </button>
);

/**
 * Shows what is asked without giving the answer away. A listening question offers only the sound,
 * and its sentence is first written out in the feedback.
 */
function Asked({ player, question: { type, w, prompt, say, extra } }: Omit<Props, 'run'>) {
  if (type === 'listen')
    return (
      <button
        type="button"
        class="sound sound-big"
        data-say={say}
        data-file={extra.audio || undefined}
        aria-label="Écouter la phrase"
      >
        <Icon of={volume} />
        <span class="small">Écouter</span>
      </button>
    );
  // These two kinds ask about a single word, shown large and with its sound. No pinyin is put over
  // it, since that would answer a question about pinyin; other Chinese prompts get it where
  // rubyText returns something, and else stand as plain text.
  const alone = type === 'sens' || type === 'pinyin';
  return (
    <div class="phrase">
      {type === 'char' ? (
        <p class="lm-meant">{prompt}</p>
      ) : (
        <p class={alone ? 'hanzi hanzi-big' : 'hanzi'} lang="zh-CN">
          {(!alone && player.rubyText(prompt, extra.py ?? '', true)) || prompt}
        </p>
      )}
      {alone && w && player.audBtn(w.hanzi, w.audio, 'Écouter')}
      {type === 'char' && extra.py && <p class="pinyin">{extra.py}</p>}
      {extra.fr && <p class="meaning">{extra.fr}</p>}
      {type === 'tcloze' && <p class="small soft">Texte, paragraphe {extra.par}</p>}
    </div>
  );
}

/**
 * Buttons carry their index from 0 for the click and a number from 1 for the keyboard, which key()
 * turns back by subtracting 1. They are switched off once there is an answer.
 */
function Options({ question: { type, field, opts }, run }: Omit<Props, 'player'>) {
  // Answers to these kinds can be whole sentences, so they don't get the layout for short options,
  // and neither do French meanings.
  const whole = type === 'comp' || type === 'listen';
  // Decides both the font class and the language mark, which tells browsers and screen readers to
  // treat the text as Chinese.
  const chinese = field === 'hanzi';
  // The right option is marked even if another was chosen. With option 2 right and option 0
  // chosen, 0 gets ko, 2 gets ok and the others get no class; a right choice leaves no ko at all.
  const verdict = (ok: boolean, i: number) => run.answered && (ok ? 'ok' : i === run.chosen && 'ko');
  return (
    <>
      <div class={whole || field === 'fr' ? 'options' : 'options options-short'}>
        {opts.map(({ t, ok }, i) => (
          <button
            key={i}
            type="button"
            class={['option', verdict(ok, i)].filter(Boolean).join(' ')}
            data-opt={i}
            data-k={i + 1}
            disabled={run.answered}
          >
            <span class={chinese ? 'hanzi' : undefined} lang={chinese ? 'zh-CN' : undefined}>
              {t}
            </span>
          </button>
        ))}
      </div>
      <p class="lm-keys small soft">
        Clavier : 1–{Math.min(4, opts.length)} pour répondre, Entrée pour continuer
      </p>
    </>
  );
}

/**
 * The turns are stored once, in their right order, in seq; shuffled and picked only hold indexes
 * into it. Picking therefore never moves a turn, and each index can also serve as the key of its
 * element.
 */
function Order({ question, answered }: { question: QuizQuestion; answered: boolean }) {
  const { seq = [], shuffled = [], picked = [], prompt } = question;
  // Picked turns and empty rows together always fill the list, so its number of rows stays the
  // same: with three turns and one picked, two rows are empty. What is left also decides which
  // buttons still work, and Vérifier waits until nothing is.
  const left = pool(question);
  // Shortcut numbers follow what is left, so they move up after each pick, in step with key(). For
  // a used turn indexOf gives -1, the sum is 0, and the attribute is left out.
  return (
    <>
      <p>Touche les répliques dans le bon ordre.</p>
      {prompt && (
        <p class="hanzi soft" lang="zh-CN">
          {prompt}
        </p>
      )}
      <ol id="lmOrdered" class={answered ? (inOrder(question) ? 'ok' : 'ko') : undefined} lang="zh-CN">
        {picked.map((turn) => (
          <li key={turn} class="hanzi">
            <b>{seq[turn]!.speaker}</b> {seq[turn]!.zh}
          </li>
        ))}
        {left.map((turn) => (
          <li key={turn} class="hanzi" aria-hidden="true" />
        ))}
      </ol>
      <div class="options" lang="zh-CN">
        {shuffled.map((turn) => (
          <button
            key={turn}
            type="button"
            class={left.includes(turn) ? 'option' : 'option used'}
            data-ord={turn}
            data-k={left.indexOf(turn) + 1 || undefined}
            disabled={answered || !left.includes(turn)}
          >
            <span class="hanzi">
              {seq[turn]!.speaker}：{seq[turn]!.zh}
            </span>
          </button>
        ))}
      </div>
      <div class="dock">
        <button type="button" class="btn btn-secondary" data-act="ord-reset" disabled={answered}>
          Effacer
        </button>
        <button type="button" class="btn" data-act="ord-check" disabled={answered || left.length > 0}>
          Vérifier
        </button>
      </div>
    </>
  );
}

/**
 * May only be drawn after the answer was recorded, because it reads the verdict from the run's
 * results and not from the options.
 */
function Feedback({ player, run, question }: Props) {
  const { type, w, opts, extra, seq = [] } = question;
  // The last result belongs to this question, since count adds it just before the redraw. With no
  // results yet this would throw.
  const right = run.results.at(-1)![1];
  // In a run of ten, index 8 still has a question after it, while index 9 leads to the result.
  const next = run.i + 1 < run.items.length ? 'Suivant →' : 'Voir le résultat';
  // Gives each kind of feedback the same frame and the button that calls next. It is also the
  // button that answer() looks for and focuses.
  const tell = (title: string, children: ComponentChildren) => (
    <Verdict title={title} wrong={!right} next={{ 'data-act': 'quiz-next', children: next }}>
      {children}
    </Verdict>
  );
  // Order questions have no options, so they are dealt with apart. After a mistake the turns are
  // listed from seq, which is already in the right order.
  if (type === 'order')
    return right
      ? tell('Bravo ! Le dialogue est dans le bon ordre.', null)
      : tell(
          'Pas tout à fait. Bon ordre :',
          <ol class="lm-turns" lang="zh-CN">
            {seq.map(({ speaker, zh }, i) => (
              <li key={i} class="hanzi">
                {speaker}：{zh}
              </li>
            ))}
          </ol>,
        );
  // Each part appears only if the question has the data for it. The word line skips an empty
  // pinyin or translation together with its separator, and the full sentence falls back on hl when
  // rubyText returns null or undefined. For a listening question the translation comes only here,
  // after the answer.
  return tell(
    right ? 'Bravo !' : 'Pas tout à fait.',
    <>
      {w?.n && (
        <p>
          <b class="hanzi" lang="zh-CN">
            {w.hanzi}
          </b>
          {[w.pinyin, player.mapTr(w)].filter(Boolean).map((part) => ` · ${part}`)}
        </p>
      )}
      {type === 'comp' && (
        <>
          <p>
            Réponse :{' '}
            <b class="hanzi" lang="zh-CN">
              {opts.find(({ ok }) => ok)?.t}
            </b>
          </p>
          {extra.explain && <p class="small">{extra.explain}</p>}
        </>
      )}
      {extra.full && (
        <div class="phrase">
          <p class="hanzi" lang="zh-CN">
            {player.rubyText(extra.full, extra.fullPy ?? '') ?? player.hl(extra.full)}
          </p>
          {player.audBtn(extra.full, extra.audio, 'Écouter la phrase')}
          {type === 'listen' && extra.fr && <p class="meaning">{extra.fr}</p>}
        </div>
      )}
      {extra.g && <p class="small soft">{extra.g.name_fr}</p>}
    </>,
  );
}

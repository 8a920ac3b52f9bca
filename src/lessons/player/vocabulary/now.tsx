/** The one thing to do now, large, at the head of the step. */
import type { ComponentChildren } from 'preact';
import type { LessonSession } from '../../lesson';
import type { Player } from '../contract';
import { STEPS } from '../rules';
import { isSeen, type Now } from './rules';

/**
 * Besides its children, the button takes data attributes with string values, so a caller says
 * where it leads without being able to change its type or class.
 */
type GoProps = { children: ComponentChildren } & { [data: `data-${string}`]: string };
const Go = (props: GoProps) => <button type="button" class="btn btn-wide lm-go" {...props} />;

/**
 * A word counts here if it was seen in its own session or in this one, the same test by which
 * nowOf picks the next word, so figure and card agree. With 3 of 10 words seen, the bar is 30%
 * wide.
 */
function Seen({ player, session }: { player: Player; session: LessonSession }) {
  const { words, title } = session;
  const seen = words.filter((word) => isSeen(word, player.lp(), session)).length;
  return (
    <div class="lm-now-head small soft">
      <span>{title}</span>
      <span>
        {seen} / {words.length}
      </span>
      <p class="progress" aria-hidden="true">
        <span style={{ width: `${(100 * seen) / words.length}%` }} />
      </p>
    </div>
  );
}

/**
 * Each kind of Now has its own card, and checking kind first is what gives access to the word or
 * session it carries. After the two early returns only "done" is left.
 */
export function NowCard({ player, now }: { player: Player; now: Now }) {
  if (now.kind === 'word') {
    const { word, session } = now;
    return (
      <>
        <Seen player={player} session={session} />
        <div class="lm-new">
          <p class="pinyin">{word.pinyin}</p>
          <p class="hanzi" lang="zh-CN">
            {word.hanzi}
          </p>
          <p>{player.mapTr(word)}</p>
          {player.audBtn(word.hanzi, word.audio, `Écouter ${word.hanzi}`)}
        </div>
        <Go data-word={word.hanzi}>Découvrir ce mot →</Go>
      </>
    );
  }
  // This covers both a session never trained and one whose best score stayed below PASS; the card
  // is the same for both.
  if (now.kind === 'train') {
    const { session } = now;
    return (
      <>
        <Seen player={player} session={session} />
        <div>
          <h2>Tu as vu tous ces mots</h2>
          <p class="soft">Retrouve maintenant leur sens, leur pinyin et leur place dans la phrase.</p>
        </div>
        <Go data-sess={session.id} data-tab="train">
          M’entraîner →
        </Go>
      </>
    );
  }
  // The second entry of STEPS is taken as what follows the words. The assertion only quiets the
  // type checker, so the list must keep at least two entries or reading k and t would throw.
  const next = STEPS[1]!;
  return (
    <>
      <div>
        <h2>Tu connais les mots de la leçon</h2>
        <p class="soft">Retrouve-les maintenant dans une histoire.</p>
      </div>
      <Go data-step={next.k}>{next.t} →</Go>
    </>
  );
}

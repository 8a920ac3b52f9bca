/** What a session shows of its words and its grammar. */

import { Mixed } from '@/ui/mixed';
import type { LessonGrammar, LessonSession } from '../../lesson';
import type { Player } from '../contract';
import { ST_FR } from './reviews';
import { isSeen, officialNumber } from './rules';
import { Sentence } from './sentence';

type Props = { player: Player; session: LessonSession };

/**
 * A session without a type is called "séance", and its Chinese title is left out when there is
 * none.
 */
export const SessionTitle = ({ player, session }: Props) => (
  <>
    {player.lessonContextHtml()}
    <p class="row">
      <span class="badge">
        {session.id}
        {session.minutes && ` · ${session.minutes} min`}
      </span>
      <span class="badge badge-quiet">{session.type || 'séance'}</span>
    </p>
    <h1>{session.title}</h1>
    {session.title_zh && (
      <p class="hanzi" lang="zh-CN">
        {session.title_zh}
      </p>
    )}
    {player.lessonDemoBanner()}
  </>
);

/**
 * Two separate things are shown for each word: the class "seen" comes from the lesson's progress,
 * the badge from the learner's reviews. A word can therefore be seen here and still be new there.
 */
export const WordCards = ({ player, session }: Props) => (
  <ul>
    {session.words.map((word) => {
      // The raw status names the badge's class and also looks up its French label, so a status
      // missing from ST_FR would leave the badge without text.
      const status = player.srsStatus(word);
      return (
        <li key={word.id} class="word">
          <button
            type="button"
            class={isSeen(word, player.lp(), session) ? 'lm-card seen' : 'lm-card'}
            data-word={word.hanzi}
          >
            <b class="hanzi" lang="zh-CN">
              {word.hanzi}
            </b>
            <span>
              <span class="pinyin">
                {word.pinyin} <span class={`badge st-${status}`}>{ST_FR[status]}</span>
              </span>
              {player.mapTr(word) || '—'}
            </span>
          </button>
          {player.audBtn(word.hanzi, word.audio, `Écouter ${word.hanzi}`)}
        </li>
      );
    })}
  </ul>
);

/**
 * A point is new only in a session that lists its id in gIntro; anywhere else the same point is
 * marked as revision. The platform's name is added only if it differs from the id. The id is shown
 * in its readable form, so "hsk1-grammar-g012" becomes "HSK 1, n° 12", while one of another shape
 * stays as it is.
 */
const Point = ({ player, session, point }: Props & { point: LessonGrammar }) => {
  const { id, platform, name_fr, name_zh, pattern, explanation, explanation_en, explSrc, examples } = point;
  return (
    <article class="lm-grammar">
      <p class="small soft">
        {session.gIntro.includes(id) ? 'Nouveau' : 'Révision'} · {officialNumber(id)}
        {platform && platform !== id && ` · ${platform}`}
      </p>
      <h2>{name_fr}</h2>
      {name_zh && (
        <p class="hanzi" lang="zh-CN">
          {name_zh}
        </p>
      )}
      {pattern && (
        <p class="lm-pattern">
          <Mixed text={pattern} />
        </p>
      )}
      <p>
        <Mixed text={player.trText({ fr: explanation, en: explanation_en }) || 'Explication à venir.'} />
      </p>
      {explSrc.includes('TODO') && <p class="small soft">{explSrc}</p>}
      {examples.map((example, i) => (
        <Sentence
          key={i}
          zh={example.zh}
          py={example.py}
          meaning={player.trText(example)}
          source={example.src}
          sound={player.audBtn(example.zh, example.audio, 'Écouter l’exemple')}
        />
      ))}
      {!examples.length && <p class="soft">Aucun exemple pour ce point de grammaire.</p>}
    </article>
  );
};

/**
 * The player decides which points belong to the session, and Point then tells new ones from
 * revision. An empty list gives a sentence in place of the cards, so the tab is never blank.
 */
export function GrammarPoints({ player, session }: Props) {
  const points = player.sessionGrammar(session);
  return points.length ? (
    points.map((point) => <Point key={point.id} player={player} session={session} point={point} />)
  ) : (
    <p class="soft">Pas de nouveau point de grammaire dans cette séance : on consolide les mots.</p>
  );
}

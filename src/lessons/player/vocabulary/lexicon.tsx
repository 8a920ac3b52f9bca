/** The step as a whole: what to do now, then the lesson's words, characters and grammar, then its sessions. */

import type { ComponentChildren } from 'preact';
import { classNames } from '@/syllabus/word-classes';
import type { LessonSession, LessonWord } from '../../lesson';
import type { Player } from '../contract';
import { officialNumber, searchKey, sessionCard } from './rules';

type Props = { player: Player };

/**
 * An empty pos renders nothing, so callers can place this beside the pinyin without a check of
 * their own. The names are asked for in French, whatever the language of the interface.
 */
export const WordClass = ({ pos }: { pos: string }) =>
  pos ? <span class="badge badge-quiet">{classNames(pos, 'fr')}</span> : null;

/**
 * The row is one button and its sound another, side by side in the item, since a button may not
 * contain a button. No handler is attached here: data-word says which word was touched, and data-q
 * holds the text to search, in lower case with its tone marks kept, so "nǐ" matches where "ni"
 * does not.
 */
const Row = ({ player, word, place }: Props & { word: LessonWord; place: number }) => {
  const { hanzi, pinyin, pos, fr, en, audio } = word;
  return (
    <li class="word">
      <button type="button" class="lm-lexrow" data-word={hanzi} data-q={searchKey(hanzi, pinyin, fr, en)}>
        <span class="lm-place">{place}</span>
        <b class="hanzi" lang="zh-CN">
          {hanzi}
        </b>
        <span>
          <span class="pinyin">
            {pinyin} <WordClass pos={pos} />
          </span>
          {player.mapTr(word) || '—'}
        </span>
      </button>
      {player.audBtn(hanzi, audio, `Écouter ${hanzi}`)}
    </li>
  );
};

/**
 * The number shown is the position in the lesson's own word list, counted from 1, while the key is
 * the word's id.
 */
const LexRows = ({ player }: Props) => (
  <>
    {player.lesson.words.map((word, i) => (
      <Row key={word.id} player={player} word={word} place={i + 1} />
    ))}
  </>
);

/**
 * One component serves both groups of cards: the mode decides which figure sessionCard works out
 * and which tab the card points to. A first session with 3 of its 10 words seen shows "30 %" and a
 * bar 30% wide in the mode "mots".
 */
function SessionCard({ player, session, mode }: Props & { session: LessonSession; mode: 'mots' | 'vocab' }) {
  // The count of grammar points appears only in the text of a synth session; for the others
  // sessionCard ignores it.
  const { value, words, info, done } = sessionCard(
    session,
    mode,
    player.sp(session.id),
    player.sessionGrammar(session).length,
  );
  // The mode "vocab" becomes the tab name "train", the same one the button of NowCard uses. A tick
  // takes the place of the figure once done, and a null value shows an arrow over an empty bar.
  // The list is marked as Chinese only where it really holds the characters; a synth session and
  // the training mode carry a French sentence there.
  return (
    <button
      type="button"
      class={['lm-sess', session.synth && 'synth', done && 'done'].filter(Boolean).join(' ')}
      data-sess={session.id}
      data-tab={mode === 'mots' ? 'mots' : 'train'}
    >
      <span class="badge badge-quiet">{session.id}</span>
      <strong>
        {session.title}{' '}
        {session.title_zh && (
          <span class="hanzi" lang="zh-CN">
            {session.title_zh}
          </span>
        )}
      </strong>
      <span class="lm-share">{done ? '✓' : value === null ? '→' : `${value} %`}</span>
      <span class="small soft" lang={mode === 'mots' && !session.synth ? 'zh-CN' : undefined}>
        {words}
      </span>
      <span class="small soft">{info}</span>
      <span class="progress" aria-hidden="true">
        <span style={{ width: `${value ?? 0}%` }} />
      </span>
    </button>
  );
}

/**
 * Each card leads to the grammar tab of one session, and is numbered by its place in the lesson's
 * list, not by its official number, which stands below the name.
 */
function GrammarCards({ player }: Props) {
  const { grammar, sessions } = player.lesson;
  // A point without an intro goes to the lesson's first session. One whose intro names a session
  // that can't be found goes to S1, as does any point when the lesson has no sessions at all.
  const sessionFor = (intro: string | null) =>
    intro ? (player.sessById(intro)?.id ?? 'S1') : (sessions[0]?.id ?? 'S1');
  return (
    <>
      <h2 class="small soft">Les {grammar.length} points de grammaire</h2>
      {grammar.map(({ id, name_fr, intro }, i) => (
        <button key={id} type="button" class="lm-point" data-sess={sessionFor(intro)} data-tab="gram">
          <span class="lm-place">{i + 1}</span>
          <strong>{name_fr}</strong>
          <small class="soft">
            {officialNumber(id)}
            {intro && ` · introduit en ${intro}`}
          </small>
        </button>
      ))}
    </>
  );
}

/**
 * Each name is used twice, in data-ltab and in the panel id that aria-controls points to, so it
 * must agree with the sections written out in Lexicon: "gram" needs "lex-panel-gram". The order
 * matters too, as the first tab starts selected and its panel is the one without hidden.
 */
const tabs = [
  ['lex', 'Mots'],
  ['hanzi', 'Caractères'],
  ['gram', 'Grammaire'],
] as const;

/** A field that searches the list with the id, and what it says when nothing is found. */
const Searched = ({ id, list, label, none, children }: SearchedProps) => (
  <>
    <input id={id} class="input" type="search" placeholder={label} aria-label={label} autocomplete="off" />
    <ul id={list}>{children}</ul>
    <p class="soft" role="status" data-none={none} />
  </>
);
/**
 * The text in none is only stored in data-none on an empty status paragraph; the markup itself
 * doesn't show it.
 */
type SearchedProps = { id: string; list: string; label: string; none: string; children: ComponentChildren };

/**
 * Every session appears twice, once in each group, synth sessions included. The keys are the mode
 * outside and the session id inside, so the repeated ids don't collide.
 */
export const Sessions = ({ player }: Props) =>
  (['mots', 'vocab'] as const).map((mode) => (
    <div key={mode}>
      <h2 class="small soft">{mode === 'mots' ? 'Les mots par séance' : 'L’entraînement par séance'}</h2>
      {player.lesson.sessions.map((session) => (
        <SessionCard key={session.id} player={player} session={session} mode={mode} />
      ))}
    </div>
  ));

/**
 * The card lmNow and the section lmSessions are rendered empty and can be found by their ids. The
 * first tab is selected by its index: 0 is falsy, which gives it the class "on" and a true
 * aria-selected.
 */
export function Lexicon({ player }: Props) {
  return (
    <div class="lm-lex">
      <div id="lmNow" class="card lm-now" />
      <div class="tabs" role="tablist" aria-label="Lexique de la leçon">
        {tabs.map(([name, label], i) => (
          <button
            key={name}
            type="button"
            class={i ? 'tab' : 'tab on'}
            role="tab"
            data-ltab={name}
            aria-selected={!i}
            aria-controls={`lex-panel-${name}`}
          >
            {label}
          </button>
        ))}
      </div>
      <section id="lex-panel-lex" role="tabpanel" aria-label="Mots">
        <Searched id="lexSearch" list="lexList" label="Chercher un mot" none="Aucun mot ne correspond.">
          <LexRows player={player} />
        </Searched>
      </section>
      <section id="lex-panel-hanzi" role="tabpanel" aria-label="Caractères" hidden>
        <Searched
          id="charSearch"
          list="charList"
          label="Chercher un caractère"
          none="Aucun caractère ne correspond."
        >
          {player.charRows()}
        </Searched>
      </section>
      <section id="lex-panel-gram" role="tabpanel" aria-label="Grammaire" hidden>
        <GrammarCards player={player} />
      </section>
      <section id="lmSessions" class="lm-sessions" />
    </div>
  );
}

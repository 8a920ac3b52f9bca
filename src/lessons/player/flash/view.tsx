/** The flash round: its start, a word, its end. And the links to the games. */
import { AppState } from '@/ui/app-state';
import { Seal } from '@/ui/seal';
import type { LessonWord } from '../../lesson';
import { type Game, usualTime } from './rules';

/**
 * The round is one object that the flash part changes in place and then draws again; the views
 * here only read it.
 */
export type Round = {
  words: LessonWord[];
  /** The place of the word on screen. */
  i: number;
  ok: number;
  /** The time for each word, in ms. */
  time: number;
  streak: number;
  score: number;
  opts: LessonWord[];
  /**
   * Once true, the options are disabled and the verdict shows; it also makes flashAnswer ignore a
   * second answer during the pause.
   */
  answered: boolean;
  /** The option that was chosen; -1 when the time was up. */
  chosen?: number;
  /**
   * When the word came up, as given by Date.now(); the points depend on the time elapsed since
   * then.
   */
  since: number;
};

/**
 * Each time also serves as the key of its button and as the value it sends, so no two may be
 * equal. The one that equals `usualTime` gets the main button's look.
 */
const speeds: [name: string, time: number][] = [
  ['Lent', 4000],
  ['Normal', usualTime],
  ['Rapide', 1500],
];

export const Intro = ({ best }: { best?: number }) => (
  <section class="stack">
    <p>Un mot apparaît : choisis son sens avant la fin du temps. Plus tu vas vite, plus tu marques.</p>
    {!!best && <p class="small soft">Meilleur score : {best}</p>}
    <div class="lm-actions">
      {speeds.map(([name, time]) => (
        <button
          key={time}
          type="button"
          class={time === usualTime ? 'btn' : 'btn btn-secondary'}
          data-flash={time}
        >
          {name} · {(time / 1000).toLocaleString('fr')} s
        </button>
      ))}
    </div>
  </section>
);

type WordProps = { round: Round; meaning(word: LessonWord): string };

/**
 * The bar's span is keyed by the word's place, so each word gets a new element; otherwise the
 * width written from outside would carry over to the next word.
 */
export function Word({ round, meaning }: WordProps) {
  const { words, i, opts, answered, chosen, score } = round;
  const word = words[i]!;
  // Compared as objects, not by text: the options hold the very word that is asked. After a
  // timeout `chosen` is -1, which finds no option, so this is false.
  const right = answered && opts[chosen!] === word;
  // The right option is marked whatever was chosen. With the right one at place 0 and a choice of
  // 2, place 0 gets `ok`, 2 gets `ko` and 1 stays plain; after a timeout only `ok` appears.
  const verdict = (option: LessonWord, place: number) =>
    answered && (option === word ? 'ok' : place === chosen && 'ko');
  return (
    <section class="lm-run lm-flash">
      <header class="lm-run-head">
        <p>
          {i + 1} / {words.length}
        </p>
        <p>Score {score}</p>
        <div class="progress" aria-hidden="true">
          <span key={i} id="lmFTime" />
        </div>
      </header>
      <p class="hanzi hanzi-big" lang="zh-CN">
        {word.hanzi}
      </p>
      <div class="options">
        {opts.map((option, place) => (
          <button
            key={place}
            type="button"
            class={['option', verdict(option, place)].filter(Boolean).join(' ')}
            data-fopt={place}
            disabled={answered}
          >
            {meaning(option)}
          </button>
        ))}
      </div>
      <p id="lmFFb" role="status">
        {answered &&
          `${right ? '✓' : chosen === -1 ? 'Temps écoulé' : '✗'} ${word.pinyin} · ${meaning(word)}`}
      </p>
    </section>
  );
}

/**
 * The replay button carries the time of the finished round, so the next one runs at the same
 * speed.
 */
export const End = ({ round, record }: { round: Round; record: boolean }) => (
  <section class="lm-end">
    <header class="finish">
      {record && <Seal>快</Seal>}
      <h2 tabIndex={-1}>{round.score}</h2>
      <p>
        {round.ok} / {round.words.length} mots lus à temps
      </p>
    </header>
    <div class="lm-actions">
      <button type="button" class="btn" data-flash={round.time}>
        Rejouer
      </button>
    </div>
  </section>
);

export const GamesToCome = ({ level }: { level: string }) => (
  <AppState
    icon="🎮"
    title={`Jeux à venir pour HSK ${level}`}
    text="Pour l’instant, les jeux (Pluie de mots, Cartes mémoire, Roue éclair, 极速闪练) ne sont ouverts que pour HSK 1. Ils arriveront pour ce niveau."
  />
);

/**
 * The query goes into the address as it is, so it must come encoded, as `games` makes it. Pages
 * serve as keys and must differ from each other.
 */
export const GameLinks = ({ games }: { games: Game[] }) => (
  <ul class="lm-games">
    {games.map(({ sign, name, zh, text, page, query }) => (
      <li key={page}>
        <a class="card" href={`${page}.html?${query}`}>
          <span class="lm-game-sign" aria-hidden="true">
            {sign}
          </span>
          <span>
            <b>{name}</b>
            <span class="lm-game-zh">{zh}</span>
            <small>{text}</small>
          </span>
        </a>
      </li>
    ))}
  </ul>
);

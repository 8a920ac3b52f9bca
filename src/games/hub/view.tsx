/*
 * Lays out the whole hub from the state it is handed: the heading, the filter buttons and two
 * sections of cards. It keeps nothing itself: a button passes its filter to choose, and the choice
 * comes back through the props when the hub is drawn again. Games that the filter leaves out stay
 * in the page and are only marked hidden.
 */
import { currentLocale } from '@/i18n/t';
import { bandOf } from '@/syllabus/levels';
import { nextStep, type PathProgress, passedSteps, pathSteps } from '../path/progress';
import type { GameLevel } from '../shared/level';
import { GameCard } from './game-card';
import type { LanguageGameRecord } from './listed';
import { PlainCard } from './plain-card';
import { type Filter, isShown, sectionOf, skills } from './rules';
import { say } from './texts';

export type HubState = {
  games: readonly LanguageGameRecord[];
  filter: Filter;
  level?: GameLevel;
  /** What the learner has met; none where all of the level is played. */
  words: readonly string[];
  path: PathProgress;
};

type Props = HubState & { choose(filter: Filter): void };

export function HubView({ games, filter, level, words, path, choose }: Props) {
  const inChinese = currentLocale() === 'zh-CN';
  const levelTag = level ? `HSK ${bandOf(level)}` : say('range');
  // These are dropped altogether, whatever the filter, and count neither for a section nor for the
  // empty message.
  const listed = games.filter((game) => !game.hidden);
  const inSection = (section: number) => listed.filter((game) => sectionOf(game) === section);
  // Looks across both sections, and also holds when there are no games at all.
  const isEmpty = !listed.some((game) => isShown(game, filter));
  return (
    <>
      <header class="hb-hero">
        <div>
          <h1>
            {say('title')} {!inChinese && <small lang="zh-CN">语言游戏</small>}
          </h1>
          <p>{say('intro')}</p>
          <p class="row">
            <span class="badge">{say('levelCur', { lv: levelTag })}</span>
            <span class="badge badge-amber" id="hbPath">
              {say('path', { a: passedSteps(path).length })}
            </span>
          </p>
        </div>
        <span class="tile hb-sign" aria-hidden="true">
          <b class="hanzi" lang="zh-CN">
            学
          </b>
        </span>
      </header>

      <div class="tabs" role="group" aria-label={say('filt')}>
        {(['all', ...skills] as const).map((key) => (
          <button
            key={key}
            type="button"
            class="tab"
            data-filter={key}
            aria-pressed={key === filter}
            onClick={() => choose(key)}
          >
            {say(key)}
          </button>
        ))}
      </div>

      {([1, 2] as const).map((section) => {
        const cards = inSection(section);
        // A section without a visible card hides its heading and its grid, also when no game
        // belongs to it.
        const hidden = !cards.some((game) => isShown(game, filter));
        return (
          <section key={section} aria-labelledby={`hbSection${section}`}>
            <h2 id={`hbSection${section}`} data-sec={section} hidden={hidden}>
              {say(`s${section}`)} <small>{say(`s${section}s`)}</small>
            </h2>
            <div class="hb-grid" data-sec={section} hidden={hidden}>
              {cards.map((game) => {
                const common = { game, hidden: !isShown(game, filter) };
                // The full card reads the texts without asking whether they exist, so this
                // condition must keep out entries that have none. Games still to come and those
                // without rules get the plain card.
                return game.status === 'ready' && game.href && game.texts?.fr.rules ? (
                  <GameCard
                    key={game.id}
                    {...common}
                    level={level}
                    words={words}
                    levelTag={levelTag}
                    progress={game.id === 'word-rain' ? progressOf(path) : undefined}
                  />
                ) : (
                  <PlainCard key={game.id} {...common} />
                );
              })}
            </div>
          </section>
        );
      })}
      {isEmpty && <p class="hb-empty app-state">{say('none')}</p>}
    </>
  );
}

/** Where the path of word rain goes on; nothing for those who haven't begun it. */
function progressOf(path: PathProgress): string {
  // The result is text in every case, never undefined, because the card takes undefined to mean a
  // game without a path. An empty text still brings the two ways to play.
  const passed = passedSteps(path).length;
  const next = nextStep(path);
  // Asked first, since a finished path has no next step to name. After that, three passed steps
  // end the line in "3/" and the number of all steps.
  if (!next) return say('done');
  return passed ? `${say('next', { s: next })} · ${passed}/${pathSteps.length}` : '';
}

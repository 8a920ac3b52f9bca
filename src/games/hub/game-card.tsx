/*
 * Draws one game as a card that acts as a link as a whole. Mouse and keyboard both end in the same
 * function, which works out the address only when the card is opened. Where progress is given, the
 * foot holds two real links instead of one button, and the handlers leave those to the browser.
 */
import { currentLocale } from '@/i18n/t';
import { readText, safeStore } from '@/lib/device/storage';
import type { GameLevel } from '../shared/level';
import type { LanguageGameRecord } from './listed';
import { say, skillName } from './texts';

type Props = {
  game: LanguageGameRecord;
  /**
   * Missing while the learner has none; the address then names no level.
   */
  level?: GameLevel;
  /** What the learner has met, for games that can be played with it. */
  words: readonly string[];
  levelTag: string;
  /** Only word rain has a path, and two ways to play. */
  progress?: string;
  hidden: boolean;
};

/** A game begins at the learner’s level until it keeps one of its own, and with the learner’s words. */
function addressOf({ href, card }: LanguageGameRecord, { level, words }: Pick<Props, 'level' | 'words'>) {
  const query = new URLSearchParams();
  // A level that the game has stored itself wins over the learner's. The store is read at the tap,
  // so one kept since the card was drawn counts too.
  if (level && card?.keeps && !readText(safeStore(), card.keeps)) query.set('level', level);
  if (words.length && card?.takesWords) query.set('words', words.join());
  // Empty parts drop out, so an address without a query gets no question mark; with level 2 it
  // ends in "?level=2".
  return [href, String(query)].filter(Boolean).join('?');
}

/** A game with its picture, its rules and what it trains. A tap anywhere opens it. */
export function GameCard({ game, level, words, levelTag, progress, hidden }: Props) {
  const { picture, skills = [], lasts, isNew } = game.card ?? {};
  // There must be texts: the view picks this card only for games that have them.
  const { title, titleZh, text, rules = {} } = game.texts![currentLocale()];
  const open = () => location.assign(addressOf(game, { level, words }));
  const onClick = (event: Event) => {
    // A click on an inner link also arrives here; without this check the card would open its own
    // address as well.
    if (!(event.target as Element).closest('a')) open();
  };
  const onKeyDown = (event: KeyboardEvent) => {
    // Keys pressed on an inner link bubble up too, so only those on the card itself count.
    if (event.target !== event.currentTarget || !['Enter', ' '].includes(event.key)) return;
    // Otherwise the space bar would scroll the page.
    event.preventDefault();
    open();
  };
  return (
    <div
      class="card hb-card"
      data-game={game.id}
      data-skills={skills.join(' ')}
      role="link"
      tabIndex={0}
      aria-label={title}
      hidden={hidden}
      onClick={onClick}
      onKeyDown={onKeyDown}
    >
      {picture && <img src={picture} alt={title} loading="lazy" width={800} height={500} />}
      <div class="hb-body">
        <h3>
          {title} {currentLocale() !== 'zh-CN' && <small lang="zh-CN">{titleZh}</small>}
        </h3>
        <p>{text}</p>
        <ul>
          {Object.values(rules).map((rule) => (
            <li key={rule}>{rule}</li>
          ))}
        </ul>
        <p class="hb-tags">
          {skills.map((skill) => (
            <span key={skill} class={`hb-tag sk-${skill}`}>
              {skillName(skill)}
            </span>
          ))}
          <span class="hb-tag">
            ⏱ {lasts} {say('min')}
          </span>
          <span class="hb-tag">{levelTag}</span>
        </p>
        {progress === undefined ? (
          <p class="hb-foot">
            <span class="hb-prog">{isNew && say('isNew')}</span>
            <span class="hb-btn btn btn-small">{say('play')}</span>
          </p>
        ) : (
          <div class="hb-foot">
            <p>{say('vars')}</p>
            <a id="hbWords" class="hb-btn btn btn-small" href={game.href}>
              ▶ {say('vw')}
            </a>
            <a id="hbChars" class="hb-btn ghost btn btn-small btn-secondary" href="hanzi-pluie.html">
              字 {say('vc')}
            </a>
            <span id="hbProg" class="hb-prog">
              {progress}
            </span>
          </div>
        )}
      </div>
    </div>
  );
}

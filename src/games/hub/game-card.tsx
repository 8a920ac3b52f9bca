import { currentLocale } from '@/i18n/t';
import { readText, safeStore } from '@/lib/storage';
import type { GameLevel } from '../shared/level';
import type { HubCardRecord } from './cards';
import type { LanguageGameRecord } from './catalogue';
import { type cardTexts, say, skillName } from './texts';

type Props = {
  game: LanguageGameRecord;
  card: HubCardRecord;
  texts: NonNullable<ReturnType<typeof cardTexts>>;
  level?: GameLevel;
  levelTag: string;
  /** Only word rain has a path, and two ways to play. */
  progress?: string;
  hidden: boolean;
};

/** A game with its picture, its rules and what it trains. A tap anywhere opens it. */
export function GameCard({ game, card, texts, level, levelTag, progress, hidden }: Props) {
  const open = () => {
    const isFirst = level && card.keeps && !readText(safeStore(), card.keeps);
    location.assign(isFirst ? `${game.href}?level=${level}` : game.href);
  };
  const onClick = (event: Event) => {
    if (!(event.target as Element).closest('a')) open();
  };
  const onKeyDown = (event: KeyboardEvent) => {
    if (event.target !== event.currentTarget || !['Enter', ' '].includes(event.key)) return;
    event.preventDefault();
    open();
  };
  return (
    <div
      class="card hb-card"
      data-game={game.id}
      data-skills={card.skills.join(' ')}
      role="link"
      tabIndex={0}
      aria-label={texts.title}
      hidden={hidden}
      onClick={onClick}
      onKeyDown={onKeyDown}
    >
      {card.picture && <img src={card.picture} alt={texts.title} loading="lazy" width={800} height={500} />}
      <div class="hb-body">
        <h3>
          {texts.title}{' '}
          {currentLocale() !== 'zh-CN' && card.chinese && <small lang="zh-CN">{card.chinese}</small>}
        </h3>
        <p>{texts.text}</p>
        <ul>
          {Object.values(texts.rules).map((rule) => (
            <li key={rule}>{rule}</li>
          ))}
        </ul>
        <p class="hb-tags">
          {card.skills.map((skill) => (
            <span key={skill} class={`hb-tag sk-${skill}`}>
              {skillName(skill)}
            </span>
          ))}
          <span class="hb-tag">
            ⏱ {card.lasts} {say('min')}
          </span>
          <span class="hb-tag">{levelTag}</span>
        </p>
        {progress === undefined ? (
          <p class="hb-foot">
            <span class="hb-prog">{card.isNew && say('isNew')}</span>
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

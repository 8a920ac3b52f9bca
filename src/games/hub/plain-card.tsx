/*
 * Draws a game from little more than its titles: the same content goes into a link if the game can
 * be opened, and otherwise into a box that can't be followed and bears a badge. Texts are looked
 * up by their keys, with those of the entry to fall back on.
 */
import { t } from '@/i18n/t';
import type { TextKey } from '@/lib/text-key';
import type { LanguageGameRecord } from './listed';

type Props = { game: LanguageGameRecord; hidden: boolean };

/** A game that is still to come, or of which the hub knows no more than the catalogue tells. */
export function PlainCard({ game, hidden }: Props) {
  // Both are needed, so a game without an address never becomes a link.
  const isOpen = game.status === 'ready' && !!game.href;
  const text = (key: string | undefined, fallback = '') => (key ? t(key as TextKey, fallback) : fallback);
  // Without a card the skills are undefined, and the attribute is left out.
  const common = { 'data-game': game.id, 'data-skills': game.card?.skills?.join(' '), hidden };
  const content = (
    <>
      <span class="lg-icon" aria-hidden="true">
        {game.icon || '🎮'}
      </span>
      <div>
        <h3>
          {text(game.titleKey, game.title || game.id)}{' '}
          {game.titleZhKey && (
            <small class="zh" lang="zh-CN">
              {text(game.titleZhKey, game.titleZh)}
            </small>
          )}
        </h3>
        <p>{text(game.descKey, game.desc)}</p>
        {isOpen ? (
          <span class="lg-cta btn btn-small">{text(game.ctaKey, game.cta || 'Jouer')}</span>
        ) : (
          <span class="lg-badge badge badge-quiet">{t('games.soon', 'Bientôt')}</span>
        )}
      </div>
    </>
  );
  return isOpen ? (
    <a class="lg-card card" href={game.href} {...common}>
      {content}
    </a>
  ) : (
    <div class="lg-card soon card" aria-disabled="true" {...common}>
      {content}
    </div>
  );
}

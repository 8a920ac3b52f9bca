/*
 * Turns the account's requests into cards, either as a list or as one request to be read. The
 * helpers for label, title and day are shared by both forms, and the conversation rows use some of
 * them too. No state is kept here: closing goes out through `close`, and the list changes when the
 * caller renders it with other requests.
 */
import { dateInWords } from '@/i18n/date';
import { pageText } from '@/i18n/page-texts';
import { t } from '@/i18n/t';
import { locales } from '@/lib/locale';
import type { TextKey } from '@/lib/text-key';
import type { Requirement } from '../services/requirement-service';

/**
 * An empty status reads as a draft: '' looks up `requirement.status.draft`.
 */
export const statusLabel = (status: string): string =>
  t(`requirement.status.${status || 'draft'}` as TextKey, status);

/** Nothing more happens to it. */
export const isOver = (status: string): boolean => ['closed', 'cancelled'].includes(status);

/** Its title. One that only names the kind of service, in the language of that day, follows the reader's. */
export function titleOf({ title, category }: Pick<Requirement, 'title' | 'category'>): string {
  // The label the title may have been made from: the one of its category, or the general one where
  // it has none.
  const key = (category ? `service.category.${category}` : 'service.serviceProject') as TextKey;
  // Compares with the label in each locale, since the title may have been saved in another
  // language than the reader's. Only an exact match counts, so a title with a single word added
  // stays as written.
  const isLabel = locales.some((locale) => pageText(key, locale) === title);
  return isLabel ? t(key) : title || t('requirement.untitled');
}

/**
 * Empty or unreadable text parses to NaN and gives '', so no invalid date reaches `dateInWords`.
 */
export const dayOf = (time: string): string => (Date.parse(time) ? dateInWords(new Date(time)) : '');

/** The requests of an account. */
export const RequirementList = ({
  requirements,
  close,
}: {
  requirements: Requirement[];
  /**
   * Gets the very object from `requirements`, so the caller can take it out of its list by
   * identity.
   */
  close(requirement: Requirement): void;
}) => (
  <>
    {requirements.map((requirement) => {
      const { id, status, description, destination_country, updated_at, created_at } = requirement;
      // Treats an empty status as a draft, as `statusLabel` does, so that badge and button agree.
      // The link below carries the id as `requirement`, the parameter that `takeUp` reads.
      const isDraft = (status || 'draft') === 'draft';
      return (
        <article key={id} class="card requirement" data-requirement-id={id}>
          <header class="row">
            <span aria-hidden="true">✦</span>
            <h3>{titleOf(requirement)}</h3>
            <span class={isDraft ? 'badge badge-quiet' : 'badge'}>{statusLabel(status)}</span>
          </header>
          <p class="requirement-text">{description || t('requirement.noDescription')}</p>
          <p class="soft small">
            <span>🕐 {dayOf(updated_at || created_at)}</span> ·{' '}
            <span>{destination_country || t('requirement.noDestination')}</span>
          </p>
          <footer class="row">
            <a
              class="btn btn-secondary btn-small"
              href={`/pages/publish.html?requirement=${encodeURIComponent(id)}`}
            >
              {t(isDraft ? 'requirement.continue' : 'requirement.details')}
            </a>
            {!isOver(status) && (
              <button type="button" class="btn btn-quiet btn-small" onClick={() => close(requirement)}>
                {t('requirement.close')}
              </button>
            )}
          </footer>
        </article>
      );
    })}
  </>
);

/** One request that was handed in, to be read. */
export const RequirementToRead = ({ of: requirement }: { of: Requirement }) => {
  // `number` also names the conversation in the link, so without one the link is left out. Empty
  // parts of the line under the title are dropped with their dots: no day between 'A1' and 'Peru'
  // gives 'A1 · Peru'.
  const { number, status, description, destination_country, created_at } = requirement;
  return (
    <article class="card stack">
      <header class="stack">
        <h2>{titleOf(requirement)}</h2>
        <p class="row">
          <span class="badge">{statusLabel(status)}</span>
          <span class="soft small">
            {[number, dayOf(created_at), destination_country].filter(Boolean).join(' · ')}
          </span>
        </p>
      </header>
      <p class="requirement-whole">{description || t('requirement.noDescription')}</p>
      <footer class="row">
        {number && (
          <a class="btn" href={`/messages/chat.html?conversation=${encodeURIComponent(number)}`}>
            {t('requirement.toConversation')}
          </a>
        )}
        <a class="btn btn-secondary" href="/pages/publish.html">
          {t('requirement.writeNew')}
        </a>
      </footer>
    </article>
  );
};

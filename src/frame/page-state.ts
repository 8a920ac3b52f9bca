/*
 * Builds one self-contained block from a state and optional texts, and returns it without touching
 * the page. Every option may be left out; the result is then the empty state with a standard
 * heading.
 */
import { t } from '@/i18n/t';

export type PageState = 'empty' | 'loading' | 'success' | 'error';

export type PageStateOptions = {
  state?: PageState;
  icon?: string;
  title?: string;
  description?: string;
  actionText?: string;
  actionHref?: string;
};

const icons: Record<PageState, string> = { empty: '📭', loading: '⏳', success: '✓', error: '⚠️' };

/** The block that stands for an empty, loading, finished or failed part of a page. The caller inserts it. */
export function createPageState(options: PageStateOptions = {}): HTMLElement {
  const { state = 'empty', icon, title, description, actionText, actionHref } = options;
  // Sets `textContent`, so texts from the caller are never read as markup.
  const add = (parent: Element, tag: string, name: string, text = '') => {
    const element = document.createElement(tag);
    element.className = name;
    element.textContent = text;
    parent.append(element);
    return element;
  };
  const block = document.createElement('section');
  block.className = `app-state app-state--${state}`;
  // Screen readers announce an `alert` at once, a `status` when they next pause.
  block.setAttribute('role', state === 'error' ? 'alert' : 'status');
  add(block, 'span', 'app-state-icon', icon || icons[state] || icons.empty).setAttribute(
    'aria-hidden',
    'true',
  );
  const copy = add(block, 'div', 'app-state-copy');
  // An empty title counts as missing, so the block has a heading in every state.
  add(copy, 'h2', '', title || t('notice.nothingHere', '暂时没有内容'));
  if (description) add(copy, 'p', '', description);
  // The link needs both its text and its address.
  if (actionText && actionHref)
    add(block, 'a', 'btn btn-secondary btn-small app-state-action', actionText).setAttribute(
      'href',
      actionHref,
    );
  return block;
}

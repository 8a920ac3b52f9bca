/** Asks for the article that the address names, while the page is still on its way. */
import { titleFrom } from '../title';
import { fileOf } from './file';

const title = titleFrom(location.search, '');
if (title) {
  const link = document.createElement('link');
  Object.assign(link, { rel: 'preload', as: 'fetch', crossOrigin: 'anonymous' });
  link.href = `../data/${fileOf(title)}`;
  document.head.append(link);
}

import type {} from '../src/syllabus/feed/feed';
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';

test('a long list in the middle of a page grows while it is in reach, or already above the window', async ({
  page,
}) => {
  await openOwnPage(page, '<div id="list"></div><div style="height: 9000px"></div>', ['/js/hsk-feed.js']);
  const fill = (count: number) =>
    page.evaluate((count) => {
      const host = document.querySelector('#list')!;
      host.nextElementSibling?.matches('.ch-feedline') && host.nextElementSibling.remove();
      host.replaceChildren();
      window.korvFeed!({
        host,
        items: Array.from({ length: count }, (_, i) => i),
        render: (item, i) =>
          Object.assign(document.createElement('p'), { textContent: `${item} ${i}`, style: 'height: 90px' }),
        more: (n) => `${n} to come`,
        end: (n) => `${n} in all`,
      });
    }, count);
  const status = page.locator('.ch-feedline');
  const rows = page.locator('#list p');

  await fill(400);
  await expect(rows).toHaveCount(24);
  await expect(status).toHaveText('376 to come');

  await page.evaluate(() => scrollTo({ top: 9000, behavior: 'instant' }));
  await expect(status).not.toHaveText('376 to come');
  await page.evaluate(async () => {
    while (!document.querySelector('.ch-feedline.done')) {
      scrollTo({ top: document.body.scrollHeight, behavior: 'instant' });
      await new Promise(requestAnimationFrame);
    }
  });
  await expect(status).toHaveText('400 in all');
  await expect(rows.last()).toHaveText('399 399');

  await fill(0);
  await expect(status).toHaveText('0 in all');
});

/*
 * Reads articles, cities and news as a visitor does, from a list to a page and on from there. The
 * tests switch languages and reload on the way, to see that labels follow the language while
 * Chinese titles and kept entries stay. Others open addresses with an unknown, empty or
 * undecodable title, which must still offer a way on.
 */
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

const heading = { level: 1 } as const;

test('a farming article is found, kept in every language, and leads back to its list', async ({ page }) => {
  await returning(page, 'fr');
  await page.goto('/discover/agriculture.html');
  await page.getByRole('link', { name: /Serres solaires/ }).click();
  // The title and text of the article stay Chinese in a French page; the buttons around them are
  // translated.
  await expect(page.getByRole('heading', heading)).toHaveText('智能温室大棚');
  await expect(page.getByRole('article')).toContainText('走进一个大棚');
  await page.getByRole('button', { name: '☆ Garder' }).click();
  await expect(page.locator('#global-toast')).toHaveText('Gardé dans « Découvrir la Chine »');
  // Kept things share one object, and the key joins the kind and the Chinese title, so it doesn't
  // depend on the language.
  expect(
    await page.evaluate(() => JSON.parse(localStorage.getItem('korv_discover_fav')!)['article|智能温室大棚']),
  ).toMatchObject({ icon: '🍅' });

  await page.reload();
  await expect(page.getByRole('button', { name: '⭐ Gardé' })).toBeVisible();
  await page.evaluate(() => window.KorvaI18n!.setLocale('en'));
  await expect(page.getByRole('button', { name: '⭐ Kept' })).toBeVisible();
  await expect(page.getByRole('heading', { name: 'Read on' })).toBeVisible();
  await page.getByRole('link', { name: '← 返回农业技术库' }).click();
  await expect(page.getByRole('heading', heading)).toHaveText('Farming techniques from China');
});

test('an article that is unknown, broken in the address or out of reach shows the way on', async ({
  page,
}) => {
  await returning(page, 'en');
  // Shown as text, the heading equals this string. Parsed as markup, it would be an image and the
  // heading would have no text.
  const markup = '<img src=x onerror=alert(1)>';
  await page.goto(`/discover/article-detail.html?title=${encodeURIComponent(markup)}`);
  await expect(page.getByRole('heading', heading)).toHaveText(markup);
  await expect(page.locator('#article').getByRole('link', { name: /All the news/ })).toBeVisible();

  // %E5 is the beginning of a longer UTF-8 character, so decoding it throws. The page must fall
  // back to an article of its own, and give its title even while the texts can't be fetched.
  await page.route('**/data/discover/*', (route) => route.abort());
  await page.goto('/discover/article-detail.html?title=%E5');
  await expect(page.getByRole('heading', heading)).toHaveText('「十五五」规划纲要正式发布');
  await expect(page.getByRole('alert')).toContainText('didn’t arrive');
  // Takes the same pattern as the route above. Without this the second attempt would be aborted
  // too.
  await page.unroute('**/data/discover/*');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.getByRole('article')).toContainText('第十五个五年');
});

test('a city shows what is searched for in a category, and what a sight is about', async ({ page }) => {
  await returning(page, 'en');
  await page.goto('/discover/cities.html');
  await page.getByRole('link', { name: /Jingzhou Eleven/ }).click();
  await expect(page.getByRole('heading', heading)).toHaveText('荆州 Jingzhou');
  const cards = page.locator('.places a');
  await page.getByRole('button', { name: 'Sights' }).click();
  await expect(cards).toHaveCount(3);
  await page.getByRole('searchbox', { name: 'Search in this city' }).fill('古城');
  // Of the three sights one is left. A single pattern and the click below both need exactly one
  // match, so a second card would fail here.
  await expect(cards).toHaveText(/荆州古城墙/);
  await page.getByRole('button', { name: '☆ Keep' }).click();
  await cards.click();
  // The browser marks as target the element named after the # in the address, so the link must
  // lead to the paragraph about the wall.
  await expect(page.locator('p:target')).toContainText('十一公里长的城墙');

  await page.reload();
  await expect(page.getByRole('button', { name: '⭐ Kept' })).toBeVisible();
  await page.getByRole('button', { name: 'Study' }).click();
  // The chosen category has to survive the change of language: its heading is translated and its
  // one card stays.
  await page.evaluate(() => window.KorvaI18n!.setLocale('fr'));
  await expect(page.getByRole('heading', { name: 'Études' })).toBeVisible();
  await expect(cards).toHaveCount(1);
});

test('a city without a page leads to the others, and so does an address that names none', async ({
  page,
}) => {
  await returning(page, 'fr');
  await page.goto('/discover/city-detail.html?title=%3Cb%3ELyon');
  await expect(page.getByRole('heading', heading)).toHaveText('<b>Lyon');
  await expect(page.getByRole('link', { name: /Choisir une autre ville/ })).toHaveAttribute(
    'href',
    'cities.html',
  );
  // An empty title counts as none and opens Beijing, whereas the unknown one above keeps its own
  // heading.
  await page.goto('/discover/city-detail.html?title=');
  await expect(page.getByRole('heading', heading)).toHaveText('北京 Beijing');
  await expect(page.getByRole('link', { name: /上海 Shanghai/ })).toContainText('北京 → 上海');
  // Beijing has nothing in this category, so the page points to the tab with everything, which the
  // next step uses.
  await page.getByRole('button', { name: 'Études' }).click();
  await expect(page.getByText('tout se trouve sous « Tout »')).toBeVisible();
  await page.getByRole('button', { name: '🏞️ Tout' }).click();
  await page.getByRole('link', { name: /Peking University/ }).click();
  await expect(page.getByRole('article')).toContainText('1898年');
});

test('the news can be narrowed to a category, and each opens what it is about', async ({ page }) => {
  await returning(page, 'en');
  await page.goto('/discover/news.html');
  const news = page.locator('#newsTimeline > a:visible');
  // With a count of 0 the note must be visible, with 2, 3 or 8 it must be hidden. The tab with all
  // eight comes last, so that the link opened afterwards is in view.
  for (const [tab, count] of [
    ['📜 Rules', 2],
    ['🎓 Study', 3],
    ['🏟️ Trade fairs', 0],
    ['🔥 Hot News', 8],
  ] as const) {
    await page.getByRole('button', { name: tab }).click();
    await expect(news).toHaveCount(count);
    await expect(page.getByText('No news here')).toBeVisible({ visible: !count });
  }
  // 亿 is a hundred million, so 3480亿 in the article is the 348 billion of the headline.
  await page.getByRole('link', { name: /348 billion/ }).click();
  await expect(page.getByRole('article')).toContainText('3480亿美元');
});

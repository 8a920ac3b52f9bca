/*
 * Checks the home page as a visitor meets it: its first words, its daily plan, its language and
 * its level. Scripts placed in the page before loading record texts and layout shifts that a later
 * look would miss. The study tests feed answers through KorvaStats and follow them into the plan,
 * the statistics and the button for going on, with the clock set by hand where the day matters.
 */
import type {} from '../src/home/study-stats';
import { stopClock } from './kit/clock';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

/**
 * The four texts belong to the four elements sampled below: heading, level guide, start button and
 * grammar link.
 */
const languages = [
  {
    locale: 'fr',
    title: 'KorvaNest — Apprendre le chinois',
    texts: ['Apprenez le chinois, voyez le monde en grand 💜', 'Votre niveau', 'Commencer →', 'Grammaire'],
  },
  {
    locale: 'en',
    title: 'KorvaNest — Learn Chinese',
    texts: ['Learn Chinese, see a bigger world 💜', 'Your level', 'Start →', 'Grammar'],
  },
  {
    locale: 'zh-CN',
    title: '首页',
    texts: ['学中文，看见更大的世界 💜', '你的水平', '开始学习 →', '语法'],
  },
];

for (const { locale, title, texts } of languages)
  test(`speaks ${locale} from the first paint on, and nothing moves`, async ({ page }) => {
    await page.addInitScript(() => {
      // Each text that was ever visible stays in the set, so a heading that showed another
      // language for a single frame leaves an extra entry behind.
      const seen = new Set<string>();
      const look = () => {
        for (const element of document.querySelectorAll(
          'h1, #hskGuideTitle, #contBtn, [data-quick="grammar"]',
        ))
          if (element.checkVisibility({ visibilityProperty: true })) seen.add(element.textContent!);
        requestAnimationFrame(look);
      };
      look();
      let moved = 0;
      // Buffered entries include shifts from before the observer started. The values add up, so
      // many small movements count as much as one big one.
      new PerformanceObserver((list) => {
        for (const shift of list.getEntries()) moved += (shift as PerformanceEntry & { value: number }).value;
      }).observe({ type: 'layout-shift', buffered: true });
      Object.assign(window, { seen: () => [...seen], moved: () => moved });
    });
    await returning(page, locale);
    await page.goto('/?nav=public');
    await page.waitForFunction(() => window.KorvaI18n?.getLocale());
    // Late scripts get half a second to change a word or move something before the records are
    // read.
    await page.waitForTimeout(500);
    const { seen, moved } = await page.evaluate(() => {
      const { seen, moved } = window as unknown as { seen(): string[]; moved(): number };
      return { seen: seen(), moved: moved() };
    });
    // Both lists are sorted because elements may become visible in any order. Equality means that
    // nothing was missing and nothing else was ever shown.
    expect(seen.sort()).toEqual(texts.sort());
    expect(moved).toBeLessThan(0.01);
    await expect(page).toHaveTitle(title);
  });

test('can be read and used while no dictionary arrives', async ({ page }) => {
  // Without dictionaries the page can only use words it brings itself, and the guide has to open
  // with those as well.
  await page.route('**/locales/*.json*', (route) => route.abort());
  await returning(page, 'en');
  await page.goto('/?nav=public');
  await expect(page.getByRole('heading', { name: 'Learn Chinese' })).toBeVisible();
  await expect(page.getByRole('link', { name: 'Intensive training' })).toBeVisible();
  await page.getByRole('button', { name: 'Details' }).click();
  await expect(page.getByText('What the official standard says')).toBeVisible();
});

test.describe('in a French browser', () => {
  test.use({ locale: 'fr-FR' });

  test('greets a new visitor in French while no dictionary arrives', async ({ page }) => {
    await page.route('**/locales/*.json*', (route) => route.abort());
    // No earlier choice is set up here, so the language has to come from the browser's own
    // setting.
    await page.goto('/?onboard=0');
    await expect(page.getByRole('heading', { name: 'Apprenez le chinois' })).toBeVisible();
    await expect(page.getByRole('button', { name: 'Détails' })).toBeVisible();
    await expect(page.getByRole('link', { name: 'Commencer' })).toBeVisible();
  });
});

test('counts what was answered today, and starts at nothing after midnight', async ({ page }) => {
  // Months count from zero, so this is 22 November, twenty minutes before midnight.
  await stopClock(page, new Date(2026, 10, 22, 23, 40));
  await returning(page, 'fr');
  await page.goto('/?nav=public');
  await expect(page.locator('#planQ')).toHaveText('0 / 20');
  await expect(page.locator('#contBtn')).toHaveAttribute('href', '/learn/training.html');

  // Of 25 answers the first five are wrong, which leaves 20 right, or 80 percent. The words repeat
  // after eleven, and the time is 25 × 24 seconds, ten minutes in all. The plan stops at its goal,
  // 20 / 20, while the statistics below keep the full 25.
  await page.evaluate(() => {
    for (let i = 0; i < 25; i++)
      window.KorvaStats!.add({ level: '1', correct: i > 4, ms: 24_000, vocab: [`hsk-vocab-${i % 11}`] });
  });
  await expect(page.locator('#planCard')).toContainText('20 / 20');
  await expect(page.locator('#planDone')).toHaveText('3/3');
  await expect(page.locator('#statsRate')).toHaveText('80 % juste');

  // After a reload the numbers can only come from storage, and the button now offers to continue
  // instead of to start.
  await page.reload();
  await expect(page.locator('#stQuestions')).toHaveText('25');
  await expect(page.getByRole('link', { name: 'Continuer →' })).toHaveAttribute(
    'href',
    '/learn/textbook.html',
  );
  await expect(page.locator('#contPct')).toHaveText('4%');

  // The phone is put away and taken out again the next day.
  await page.clock.setFixedTime(new Date(2026, 10, 23, 0, 1));
  // The page isn't loaded again, so becoming visible is its cue to notice the new date. What
  // belongs to the day goes back to zero, while progress in the course stays at 4 percent.
  await page.evaluate(() => document.dispatchEvent(new Event('visibilitychange')));
  await expect(page.locator('#planQ')).toHaveText('0 / 20');
  await expect(page.locator('#planDone')).toHaveText('0/3');
  await expect(page.locator('#contPct')).toHaveText('4%');
});

test('follows the language menu, with the level guide left open', async ({ page }) => {
  await returning(page, 'fr', { trainLevel: '3', korva_unread_messages: '12' });
  await page.goto('/?nav=public');
  await expect(page.locator('#bellBadge')).toHaveText('12');
  await page.getByRole('button', { name: 'Détails' }).click();
  await expect(page.locator('#hskDetail')).toContainText(
    '1 000 mots · 655 caractères · 244 points de grammaire',
  );

  await page.getByRole('button', { name: 'Français' }).click();
  await page.getByRole('menuitemradio', { name: 'English' }).click();
  await expect(page.locator('#learnLangLabel')).toHaveText('English');
  await expect(page).toHaveTitle('KorvaNest — Learn Chinese');
  // The open guide has to survive the change of language: the button reads "Hide" and still
  // reports itself as expanded.
  await expect(page.getByRole('button', { name: 'Hide' })).toHaveAttribute('aria-expanded', 'true');
  await expect(page.getByText('Tasks you can handle at this level')).toBeVisible();
  await expect(page.getByRole('link', { name: 'Official reference' })).toHaveCount(0);
  await expect(page.locator('#domainBlock')).toContainText('Official reference');
  // Choosing a language must not touch the level.
  expect(await page.evaluate(() => [localStorage['trainLevel'], localStorage['korv_ui_locale_v1']])).toEqual([
    '3',
    'en',
  ]);
});

test('shows the level that was chosen, and leads beyond the course to drills, test and map', async ({
  page,
}) => {
  await returning(page, 'en', { trainLevel: '2' });
  await page.goto('/?nav=public');
  await expect(page.locator('#hskBarBadge')).toHaveText('HSK 2');
  await expect(page.locator('#contUnit')).toHaveText('HSK2 · Unit 1 我回来了');
  // An answer to a question of another level is counted, but the level the learner chose stays HSK
  // 2, as the next button shows.
  await page.evaluate(() => window.KorvaStats!.add({ level: '3', correct: true, vocab: ['hsk-vocab-爱'] }));
  await expect(page.locator('#stQuestions')).toHaveText('1');

  await page.getByRole('button', { name: 'HSK2' }).click();
  const menu = page.getByRole('listbox', { name: 'HSK' });
  // The menu opens with the focus on the current level, so the keyboard starts from there; Escape
  // closes it without a choice.
  await expect(menu.getByRole('option', { name: 'HSK 2', selected: true })).toBeFocused();
  await page.keyboard.press('Escape');
  await expect(menu).toBeHidden();
  await page.getByRole('button', { name: 'Change level' }).click();
  await menu.getByRole('option', { name: 'HSK 5' }).click();
  await expect(menu).toBeHidden();
  // For HSK 5 the card names no unit but leads to drills, test and map, and the pages behind the
  // links have to open at that level too.
  await expect(page.locator('#contUnit')).toHaveText('HSK5 · Drills, test and map');
  await page.getByRole('link', { name: 'Start →' }).click();
  await expect(page.locator('#training a').first()).toHaveAttribute('href', 'hsk5-unit.html');
  await page.getByRole('link', { name: /^Level map/ }).click();
  await expect(page.locator('#villageGo')).toHaveAttribute('href', 'level-map.html?village=8');
  // A fresh load of the home page still has to pass the new level on.
  await page.goto('/');
  await page.locator('.hero').click();
  await expect(page.locator('#levelName')).toHaveText('HSK5');
});

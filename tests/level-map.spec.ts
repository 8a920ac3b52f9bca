/*
 * Plays the level map by touch on a phone-sized page: each type of question, the answer that
 * clears a village, and the full test with a break in it. No right answer is written down here;
 * they come from the village data that the map itself is built on. asked works out which item is
 * on screen, and answerByTouch and answerWrongByKeys act on what it returns. Dictation is
 * recognised by the last phrase in window.__spoken, so the fake voices have to be in place before
 * a page opens. answeredBut seeds progress, so that a test can start close to the point it is
 * about.
 */
import type { Page } from '@playwright/test';
import { checkedVillages } from '../src/levels/map/at-build/village';
import { type LevelMapItemRecord, typeKeys } from '../src/levels/map/level-data';
import { createAccount } from './kit/account';
import { fakeVoices } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 }, hasTouch: true });

const [first] = checkedVillages().villages;
const { bank, french } = first!;
/**
 * An id is the type and the place within that type, so sort:3 stands for bank.sort[3]. Stored
 * progress uses the same ids, which is why answeredBut can write them straight into it.
 */
const items = typeKeys.flatMap((type) => bank[type].map((item, place) => ({ id: `${type}:${place}`, item })));

/** A learner who has answered all questions of the first village but some. */
const answeredBut = (open: (id: string) => boolean, more = {}) => {
  const done = items.filter(({ id }) => !open(id)).map(({ id }) => [id, 1]);
  return {
    korv_level_progress: JSON.stringify({ villages: { 0: { items: Object.fromEntries(done), ...more } } }),
  };
};

/** The question on screen, found by what it shows. */
async function asked(page: Page): Promise<{ item: LevelMapItemRecord; right: string[] }> {
  const question = page.locator('#question');
  // Read at once, since the next question may be on its way.
  const [type, text] = await question.evaluate((element: HTMLElement) => [
    element.dataset['type'],
    element.textContent,
  ]);
  // Options carry the number of their key, which a phone hides.
  const plain = (shown: string) => shown.replace(/[\s\d]/g, '');
  // A dictation shows no sentence to go by. The count of spoken phrases has to grow first, or the
  // last phrase could still be that of an earlier question.
  if (type === 'dictation') {
    const spoken = () => page.evaluate(() => window.__spoken.length);
    const before = await spoken();
    await page.getByRole('button', { name: '朗读' }).tap();
    await expect.poll(spoken).toBeGreaterThan(before);
  }
  const heard = await page.evaluate(() => window.__spoken.at(-1)?.text);
  const shows = (part: string) => plain(text!).includes(plain(part));
  // The cast only picks one type for the compiler; the checks on item.type tell the real one.
  // Without a match the index is -1, the item is undefined, and the test fails at the `in` check
  // below.
  const place = bank[type as 'sort'].findIndex((item: LevelMapItemRecord) => {
    if (item.type === 'dictation') return item.speak === heard;
    if (item.type === 'sort') return shows(item.blocks.join(''));
    if (item.type === 'illSent') return shows(item.sentence);
    if (item.type === 'findErr') return shows(item.tokens.map(({ t }) => t).join(''));
    if (item.type === 'read') return shows(item.passage);
    // The remaining types are known by their question, in French where there is a translation. The
    // page must therefore be in French for asked to work, as it is wherever these tests answer a
    // question.
    return shows(french[item.type][bank[item.type].indexOf(item as never)]!.q ?? item.q);
  });
  const item: LevelMapItemRecord = bank[type as 'sort'][place]!;
  const opts = 'opts' in item ? (french[item.type][place]!.opts ?? item.opts) : [];
  // ans is one index or a list of them, and flat turns both into a list. Callers get the texts of
  // the right options instead of their places, so the order on screen doesn't matter to them.
  return { item, right: 'opts' in item ? [item.ans].flat().map((ans) => opts[ans]!) : [] };
}

async function answerByTouch(page: Page): Promise<void> {
  const { item, right } = await asked(page);
  // For findErr the tokens keep their order, so ans is also the place to tap. For illSent the
  // first option says that the sentence is valid and the second that it isn't.
  const option = page.locator('.le-opt, .le-token');
  if (item.type === 'dictation') await page.locator('#leDictInput').fill(item.alt[0]!);
  else if (item.type === 'sort')
    for (const piece of item.answer)
      await page.locator('#leSortBlocks').getByText(piece, { exact: true }).tap();
  else if (item.type === 'findErr') await option.nth(item.ans).tap();
  else if (item.type === 'illSent') await option.nth(item.valid ? 0 : 1).tap();
  else for (const text of right) await option.getByText(text, { exact: true }).tap();
  await page.locator('#check').tap();
}

async function answerWrongByKeys(page: Page): Promise<void> {
  const { item, right } = await asked(page);
  const { keyboard } = page;
  // Each branch needs an answer that is sure to be wrong. One block alone leaves a sentence to
  // sort incomplete, and the first token is a wrong choice as long as the mistake isn't in it.
  if (item.type === 'dictation') await page.locator('#leDictInput').pressSequentially('bu zhidao');
  else if (item.type === 'sort') await keyboard.press('1');
  else if (item.type === 'findErr') await keyboard.press('1');
  else if (item.type === 'illSent') await keyboard.press(item.valid ? '2' : '1');
  else {
    // The last child is the text without the number of its key. Keys count from 1, so if the first
    // option is right and the second isn't, the index is 1 and the key is 2.
    const texts = await page.locator('.le-opt > :last-child').allInnerTexts();
    await keyboard.press(String(1 + texts.findIndex((text) => !right.includes(text))));
  }
  if (item.type === 'dictation') await keyboard.press('Enter');
  else {
    await page.locator('#check').focus();
    await keyboard.press('Enter');
  }
}

test('each type of question can be answered wrong by keyboard and right by touch', async ({ page }) => {
  await fakeVoices(page);
  // Leaves the places 6 and 7 of each type open: one question to get wrong and one to get right.
  const open = (id: string) => /:[67]$/.test(id);
  await returning(page, 'fr', answeredBut(open, { cleared: 1 }));
  await page.goto('/learn/level-map.html?village=0');
  const [wrong, right] = [new Set<string>(), new Set<string>()];
  while (right.size < typeKeys.length) {
    await expect(page.locator('#check')).toBeDisabled();
    const type = (await page.locator('#question').getAttribute('data-type'))!;
    // A type is answered wrongly by keyboard when it first turns up and rightly by touch after
    // that. The loop ends once each type has been answered rightly.
    const fails = !wrong.has(type);
    (fails ? wrong : right).add(type);
    await (fails ? answerWrongByKeys : answerByTouch)(page);
    await expect(page.getByRole('heading', { name: fails ? 'Pas tout à fait' : 'Juste' })).toBeVisible();
    await page.keyboard.press('Enter');
    const pause = page.getByRole('heading', { name: 'Une pause sur le chemin' });
    // isVisible doesn't wait, so the page must first have settled on either a pause or the next
    // question.
    await expect(pause.or(page.locator('#check'))).toBeVisible();
    if (await pause.isVisible()) await page.getByRole('button', { name: 'Continuer' }).tap();
  }
});

test('the answer that clears a village moves the learner on, here and on another device', async ({
  page,
  browser,
}) => {
  await fakeVoices(page);
  const account = await createAccount(page);
  await returning(
    page,
    'fr',
    answeredBut((id) => id.startsWith('illSent') && id > 'illSent:2'),
  );
  await page.goto('/learn/level-map.html');
  await expect(page.getByText('59 / 60 · 100 % justes')).toBeVisible();
  await page.getByRole('link', { name: 'Continuer' }).tap();
  await answerByTouch(page);
  await page.getByRole('button', { name: 'Question suivante' }).tap();
  await expect(page.getByRole('heading', { name: '起点村 est réussi' })).toBeVisible();

  await page.goto('/learn/level-map.html');
  await expect(page.getByRole('button', { name: '木桥村 HSK1 Vous êtes ici' })).toBeVisible();

  // A new context shares no storage with the first, so what it knows of the cleared village has to
  // come through the account.
  const other = await (await browser.newContext({ baseURL: process.env.KORVA_TEST_URL })).newPage();
  await returning(other, 'en');
  // localStorage belongs to a site, so one of its pages must be open before the login can be
  // copied in. The map is opened only after that.
  await other.goto('/dev/mail');
  const login = await page.evaluate(
    () => Object.entries(localStorage).find(([key]) => key.startsWith('credentials_'))!,
  );
  await other.evaluate(([key, value]) => localStorage.setItem(key!, value!), login);
  await other.goto('/learn/level-map.html');
  await expect(other.getByRole('button', { name: '起点村 入门 Village cleared' })).toBeVisible();
  await expect(other.getByRole('heading', { name: '木桥村' })).toBeVisible();
  expect(account.id).toMatch(/^\d+$/);
  await other.context().close();
});

test('the full test goes on where it was left, and its result is the place on the map', async ({ page }) => {
  await fakeVoices(page);
  await returning(page, 'fr');
  await page.goto('/learn/level-map.html?test=1');
  await page.getByRole('button', { name: 'Commencer' }).tap();
  for (let n = 1; n < 4; n++) {
    // The ^ keeps 1 from matching a label such as 11 / 16.
    await expect(page.getByText(new RegExp(`^${n} / `))).toBeVisible();
    await answerByTouch(page);
  }
  await page.getByRole('link', { name: 'Retour à la carte' }).tap();
  await page.getByRole('link', { name: 'Test complet' }).tap();
  await page.getByRole('button', { name: 'Reprendre à la question 4' }).tap();
  const result = page.getByRole('heading', { name: 'Votre village : 起点村' });
  const stop = page.getByRole('button', { name: 'Voir le résultat' });
  const unknown = page.getByRole('button', { name: 'Je ne sais pas' });
  // Nothing more is answered rightly from here on, so the 3 in the result are the three answers
  // given before the break.
  while (await unknown.isVisible()) await unknown.tap();
  if (await stop.isVisible()) await stop.tap();
  await expect(result).toBeVisible();
  await expect(page.getByText('3 / 16')).toBeVisible();
});

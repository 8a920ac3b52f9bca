/*
 * Follows a request from the conversation on the publish page over the summary to the account's
 * messages. `say` writes one message and waits for the reply, `sayAndSave` also waits until the
 * server has answered, and `handIn` confirms and sends. The tests then break the usual course with
 * a lost network, a change of account, a second page or device, or full storage. They check that
 * requests are neither lost nor doubled, nor shown to another account.
 */
import type { Page } from '@playwright/test';
import { createAccount, signInDemo } from './kit/account';
import { expect, test } from './kit/test';
import { returning, signIn } from './kit/visitor';

const publish = '/pages/publish.html';
/**
 * The bubbles of both sides, the greeting included. A new conversation has one, and each message
 * with its reply adds two.
 */
const said = (page: Page) => page.locator('#chatLog .bubble');
const cards = (page: Page) => page.locator('#remoteRequirementList > *');
const success = (page: Page) => page.locator('#requestSuccess');

async function say(page: Page, text: string, answer: string | RegExp) {
  await page.locator('#chatInput').fill(text);
  await page.locator('#chatInput').press('Enter');
  // Without this wait, a following step could run before the page has taken the message in. `/./`
  // accepts any text.
  await expect(said(page).last()).toContainText(answer);
}

/** Goes from the conversation over the summary to the end. */
async function handIn(page: Page) {
  // Starts from the conversation, so a test that has opened the summary must go back first.
  await page.getByRole('button', { name: 'See the summary' }).click();
  await page.getByLabel('I have read my request').check();
  await page.getByLabel('I understand').check();
  await page.getByRole('button', { name: 'Confirm and send' }).click();
}

/** The same, until the account has it. */
async function sayAndSave(page: Page, text: string) {
  // The wait begins before the message is sent, since a quick response would otherwise be missed.
  // The request is known by the text in its body, so other traffic doesn't count.
  const saved = page.waitForResponse((answer) => !!answer.request().postData()?.includes(text));
  await say(page, text, /./);
  await saved;
}

test('a request written in parts is sent once, although the network goes at the end', async ({ page }) => {
  await returning(page, 'en');
  await createAccount(page);
  await page.goto(publish);
  await page.getByRole('button', { name: 'Buying products' }).click();
  await say(page, 'I want to import green tea', 'how much do you need');
  await sayAndSave(page, '200 kg a year');

  await page.reload();
  await expect(page.getByRole('button', { name: 'Buying products' })).toHaveAttribute('aria-pressed', 'true');
  // The greeting and two messages with a reply each: 1 + 2 × 2 = 5.
  await expect(said(page)).toHaveCount(5);
  await say(page, 'Organic, to Lyon, four thousand euros', 'how much do you need');
  await page.getByRole('button', { name: 'See the summary' }).click();
  await expect(page.locator('#briefTitle')).toHaveText('📦 Buying products · summary');
  // The three messages stand one per line, with those from before and after the reload joined. A
  // regular expression is matched against the text as it is, line breaks included.
  await expect(page.locator('#briefDescription')).toHaveText(/green tea\n200 kg a year\nOrganic/);
  // A list of one pattern also fixes the count: the country is the only thing still missing.
  await expect(page.locator('#briefMissing li')).toHaveText([/country/]);
  await page.getByRole('button', { name: 'Back to the conversation' }).click();

  await page.context().setOffline(true);
  await handIn(page);
  await expect(success(page)).toContainText('hasn’t been sent yet');
  // The number is given while offline and must be the same once the network is back. A new one
  // would mean a second request.
  const number = (await success(page).textContent())!.match(/KN-\d{8}/)![0];
  await page.context().setOffline(false);
  await expect(success(page)).toContainText(`The KorvaNest team has request ${number}`);

  await page.goto(publish);
  await expect(said(page)).toHaveCount(1);
  // One card shows that sending again after the failure made no duplicate.
  await expect(cards(page)).toHaveCount(1);
  await expect(cards(page)).toContainText(['Waiting to be read']);
  await page.getByRole('link', { name: 'See details' }).click();
  await expect(page.locator('#requestToRead')).toContainText(number);
  await expect(page.locator('#intakeTalk')).toBeHidden();
});

test('a guest’s request goes to the account that signs in, and to no other', async ({ page, browser }) => {
  // A page from `browser.newPage` has its own context, so the guest's browser knows nothing of
  // this account before it signs in.
  const elsewhere = await browser.newPage({ baseURL: process.env.KORVA_TEST_URL });
  const { email, password } = await createAccount(elsewhere);
  await elsewhere.close();
  await returning(page, 'en');
  await page.goto(publish);
  await say(page, 'I want to study in Chengdu', 'how many people');
  await handIn(page);
  await success(page).getByRole('link', { name: 'Sign in' }).click();
  await signIn(page, email, password);
  await expect(page).toHaveURL(/messages/);
  await expect(page.locator('main')).toContainText('Your request has been sent');

  await page.goto(publish);
  await expect(cards(page)).toContainText(['I want to study in Chengdu']);
  // Leaves an unfinished draft under the first account, to be looked for under the second.
  await sayAndSave(page, 'A secret factory');

  // The account changes in the same browser, so whatever the first one left in its storage is
  // still within reach.
  await createAccount(page);
  await page.goto(publish);
  // Only the greeting: the draft of the first account isn't taken over.
  await expect(said(page)).toHaveCount(1);
  await sayAndSave(page, 'A trip to Xi’an');
  await page.reload();
  await expect(cards(page)).toHaveCount(1);
  await expect(cards(page)).toContainText('A trip to Xi’an');
  await expect(page.locator('main')).not.toContainText(/I want to study|secret/);
});

test('messages show every request of the account, on each of its devices', async ({ page, browser }) => {
  await returning(page, 'en');
  const { email, password } = await createAccount(page);
  const numbers: string[] = [];
  for (const text of ['I want to study in Chengdu', 'A factory for umbrellas']) {
    await page.goto(publish);
    await say(page, text, /./);
    await handIn(page);
    await expect(success(page)).toContainText('has been sent');
    // The newest goes to the front, because the messages list the latest request first.
    numbers.unshift((await success(page).innerText()).match(/KN-\d+/)![0]);
  }
  const rows = (page: Page) => page.locator('.conversation');
  const [latest, first] = numbers.map((number) => new RegExp(number));

  const phone = await browser.newPage({ baseURL: process.env.KORVA_TEST_URL });
  await returning(phone, 'en');
  await phone.goto('/login.html?returnTo=pages/messages.html');
  await signIn(phone, email, password);
  await expect(rows(phone)).toHaveText([latest!, first!]);
  await phone.goto(publish);
  // Playwright dismisses dialogs nobody listens for, which would cancel the closing. So the
  // listener comes before the click.
  phone.on('dialog', (dialog) => dialog.accept());
  await cards(phone).filter({ hasText: 'umbrellas' }).getByRole('button', { name: 'Close' }).click();
  await expect(cards(phone)).toHaveCount(1);

  // Replaces the stored session by one with just these three fields. The list below must still be
  // the account's.
  await page.evaluate(
    (session) => localStorage.setItem('korv_auth_session_v1', session),
    JSON.stringify({ userId: '1', email, source: 'cloudbase' }),
  );
  await page.goto('/pages/messages.html');
  // A closed request leaves the cards on the publish page but stays in the messages. Closed on the
  // phone, it shows as closed here too.
  await expect(rows(page)).toHaveText([latest!, first!]);
  await expect(rows(page).first()).toContainText('Closed');
  await phone.close();
});

test('a late save on another page never takes a request back', async ({ page, context }) => {
  await returning(page, 'en');
  await createAccount(page);
  await page.goto(publish);
  await sayAndSave(page, 'A trip to Yiwu');
  // A page of the same context shares storage and sign-in with the first one, like a second tab.
  const other = await context.newPage();
  await returning(other, 'en');
  await other.goto(publish);
  // The greeting, the message and its reply: the draft must be loaded here before the first page
  // sends it, or the save below wouldn't be a late one.
  await expect(said(other)).toHaveCount(3);
  await handIn(page);
  await expect(success(page)).toContainText('Your request has been sent');

  await sayAndSave(other, 'Two people');
  await page.goto(publish);
  // The late message becomes a draft of its own. The request already sent keeps its state beside
  // it.
  await expect(cards(page)).toHaveCount(2);
  await expect(cards(page).filter({ hasText: 'Waiting to be read' })).toHaveCount(1);
  await expect(cards(page).filter({ hasText: 'Draft' })).toContainText('Two people');

  // On another device the account's draft can be gone on with; what was begun there stays as well.
  await page.evaluate(() => localStorage.removeItem('korv_request_draft_v3'));
  await page.reload();
  await say(page, 'Something else', /./);
  await cards(page).filter({ hasText: 'Two people' }).getByRole('link', { name: 'Go on writing' }).click();
  // Taken up from the account, the conversation has the greeting and the learner's own messages,
  // without the replies.
  await expect(said(page)).toHaveText([/Hello/, 'A trip to Yiwu', 'Two people']);
  await page.goto(publish);
  // Going on with one draft mustn't overwrite the other. With the request already sent, that makes
  // three cards, and closing one leaves two.
  await expect(cards(page).filter({ hasText: 'Draft' })).toHaveCount(2);
  await expect(cards(page).filter({ hasText: 'Something else' })).toHaveCount(1);

  page.on('dialog', (dialog) => dialog.accept());
  await cards(page).filter({ hasText: 'Something else' }).getByRole('button', { name: 'Close' }).click();
  await expect(cards(page)).toHaveCount(2);
});

test('when the device can’t store anything, the learner is told and loses nothing', async ({ page }) => {
  await returning(page, 'en');
  await page.goto(publish);
  await page.evaluate(() => {
    // This holds only until the next navigation, which brings a fresh `Storage`. So the test stays
    // on the page to the end.
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError');
    };
  });
  await say(page, 'I need a factory', 'how many people');
  await handIn(page);
  await expect(page.locator('#global-toast')).toContainText('hasn’t been sent');
  // The learner can try again from the same summary, with the text still there.
  await expect(page.getByRole('button', { name: 'Confirm and send' })).toBeEnabled();
  await expect(page.locator('#briefDescription')).toHaveText('I need a factory');
  await expect(success(page)).toBeHidden();
});

test('files, links and voice notes go along by name, and a voice note takes no typed text with it', async ({
  page,
}) => {
  await page.setViewportSize({ width: 360, height: 740 });
  await returning(page, 'en');
  await page.goto(publish);
  await page
    .locator('#filePicker')
    .setInputFiles({ name: 'plan.pdf', mimeType: '', buffer: Buffer.from('x') });
  await page.getByRole('button', { name: 'Add a file or a link' }).click();
  const link = page.getByLabel('Link address');
  await link.fill('example.com');
  await link.press('Enter');
  await expect(page.locator('#global-toast')).toContainText('complete address');
  await link.fill('https://example.com/tea?me=1');
  await link.press('Enter');
  await expect(page.locator('.talk-pending')).toHaveText([/plan\.pdf/, /🔗\s*example\.com\/tea/]);

  // 120 letters without a place to break must not make the page wider than its 360 pixels.
  await page.locator('#chatInput').fill(`https://example.com/${'tea'.repeat(40)}`);
  expect(await page.evaluate(() => document.documentElement.scrollWidth)).toBe(360);
  await page.locator('#chatInput').fill('See these');
  await page.getByRole('button', { name: 'Record a voice note' }).click();
  await expect(page.locator('#voiceNote')).toContainText('Recording');
  // The same button ends the recording, and the note goes out at once, without the send button.
  await page.getByRole('button', { name: 'Record a voice note' }).click();
  await expect(said(page).nth(1)).toContainText('Voice note');
  await expect(page.locator('#chatInput')).toHaveValue('See these');
  // The file and the link keep waiting for the typed message and don't leave with the voice note.
  await expect(page.locator('.talk-pending')).toHaveCount(2);

  await page.getByRole('button', { name: 'Send message' }).click();
  // Index 3, after the greeting, the voice note and its reply.
  await expect(said(page).nth(3)).toHaveText(/See these📄\s*plan\.pdf🔗\s*example\.com\/tea/);
  page.on('dialog', (dialog) => dialog.accept());
  await page.getByRole('button', { name: 'Message actions' }).last().click();
  await page.getByRole('button', { name: 'Delete message' }).click();
  await expect(page.locator('#chatLog')).not.toContainText('plan.pdf');
  await page.reload();
  // Only the message itself was deleted. The greeting, the voice note and both replies remain.
  await expect(said(page)).toHaveCount(4);
  await expect(page.locator('#chatLog audio')).toHaveCount(0);
});

test('the team’s conversations take the place of the local inbox, also in another language', async ({
  page,
}) => {
  await returning(page, 'fr', {
    korv_auth_session_v1: JSON.stringify({ userId: '1', email: 'demo@example.com', source: 'cloudbase' }),
    korv_request_latest: JSON.stringify({ id: 'KN-00000001', type: 'factory' }),
  });
  await signInDemo(page);
  await page.goto('/pages/messages.html');
  const rows = page.locator('#projectConversationList > *');
  // The list has exactly one row, so the request KN-00000001 kept on this device no longer appears
  // beside the team's conversation.
  await expect(rows).toHaveText([/Achat de produits.*Conversation n° KN-10240001/]);
  // The rows have to follow the new language without a reload, including the names of request
  // types.
  await page.evaluate(() => window.KorvaI18n!.setLocale('en'));
  await expect(rows).toHaveText([/Buying products.*Conversation no\. KN-10240001/]);
});

/*
 * Follows a request from the form to the messages and the project page, and a company profile from
 * its form to what others can read. Tests begin with a visitor's language and stored entries, then
 * sign in or create an account, and walk from page to page to see that the same state appears
 * everywhere. Reloads, a lost connection and a full storage check that nothing written is lost. A
 * change of account checks that nothing is left for the next person.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/requests/merchants/merchant-service';
import { createAccount, signInDemo } from './kit/account';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

const signedIn = {
  korv_auth_session_v1: JSON.stringify({ userId: '1', email: 'lea@example.com', source: 'cloudbase' }),
};
/**
 * Matches each conversation in the list. Checks and clicks on it expect exactly one, so a request
 * listed twice would fail them.
 */
const row = (page: Page) => page.locator('#projectConversationList .conversation');
const log = (page: Page) => page.locator('#projectChatLog');

/**
 * Sends a request with one file and one message through the whole form. The file has no type, as
 * some devices give none.
 */
async function sendRequest(page: Page, text: string): Promise<void> {
  await page.goto('/pages/publish.html');
  await page.getByRole('button', { name: 'Buying products' }).click();
  await page
    .locator('#filePicker')
    .setInputFiles({ name: 'tea.pdf', mimeType: '', buffer: Buffer.from('x') });
  await page.locator('#chatInput').fill(text);
  await page.getByRole('button', { name: 'Send message' }).click();
  await page.getByRole('button', { name: 'See the summary' }).click();
  await page.getByLabel('I have read my request').check();
  await page.getByLabel('I understand').check();
  await page.getByRole('button', { name: 'Confirm and send' }).click();
  // Waits for the confirmation, so a caller can leave the page without cutting the sending short.
  await expect(page.locator('#requestSuccess')).toContainText('Your request has been sent');
}

test('a sent request is followed from the inbox to its project, after a reload and in another language', async ({
  page,
}) => {
  await returning(page, 'en', signedIn);
  await createAccount(page);
  await sendRequest(page, 'Green tea for my shop');
  await page.getByRole('link', { name: 'Open Messages' }).click();
  await expect(row(page)).toContainText('Under review');
  await expect(page.locator('#inboxUnreadCount')).toHaveText('1');
  await expect(page.locator('#globalMsgBadge')).toHaveText('1');
  // The start page has a badge of its own, which must agree with the one under Messages.
  await page.goto('/index.html');
  await expect(page.locator('#bellBadge')).toHaveText('1');

  await page.goto('/pages/messages.html');
  await row(page).click();
  await expect(page.locator('#projectChatHelp')).toContainText('The team doesn’t get it');
  await page
    .locator('#projectFilePicker')
    .setInputFiles({ name: 'leaf.png', mimeType: 'image/png', buffer: Buffer.from('x') });
  // The tags are there to be shown as typed; the checks below look for them in the text.
  await page.locator('#projectChatInput').fill('The tea <b>from</b> Zhejiang');
  await page.locator('#projectChatInput').press('Enter');
  await expect(log(page).getByRole('img', { name: 'Picture added' })).toHaveCount(1);
  await expect(page.locator('#projectChatInput')).toHaveValue('');

  await page.reload();
  // The title must follow the new language, so it can't have been stored as words when the request
  // was sent.
  await page.evaluate(() => window.KorvaI18n!.setLocale('fr'));
  await expect(page.locator('#projectChatTitle')).toHaveText('Achat de produits · conversation');
  await expect(page).toHaveTitle(/Achat de produits/);
  // The array stands for the learner's messages in order, so there must be exactly two, each with
  // its own file after its text.
  await expect(log(page).locator('.is-user')).toContainText([
    /Green tea for my shop.*tea\.pdf/,
    /<b>from<\/b>.*leaf\.png/,
  ]);
  await expect(log(page).locator('.written:not(.is-user) .written-by')).toHaveText(['Assistant']);
  await page.getByRole('link', { name: 'Voir le projet' }).click();
  // The first file came with the request and the second with the chat; the project lists both, in
  // that order.
  await expect(page.locator('#projectFileList')).toHaveText(/tea\.pdf.*leaf\.png/);
  await expect(page.locator('#projectTimeline .is-current')).toHaveText('Examen par l’équipe');
  await expect(page.locator('#projectMessagePreview')).toContainText('<b>from</b>');

  await page.getByRole('link', { name: 'Ouvrir Messages' }).click();
  // Opening the conversation is what marked it as read, and that holds on other pages as well.
  await expect(page.locator('#inboxUnreadCount')).toHaveText('0');
  await expect(page.locator('#globalMsgBadge')).toBeHidden();
  await page.goto('/index.html');
  await expect(page.locator('#bellBadge')).toBeHidden();

  await page.goto('/pages/publish.html');
  // Playwright dismisses a dialog that nobody listens for, which would cancel the deletion, so the
  // listener comes before the click.
  page.once('dialog', (dialog) => dialog.accept());
  await page.locator('#remoteRequirementList button').click();
  await expect(page.locator('#remoteRequirementList .requirement')).toHaveCount(0);
  await page.goto('/pages/messages.html');
  // A withdrawn request leaves the form's list, but its conversation stays and is shown as closed.
  await expect(row(page)).toContainText('Fermée');
  await expect(page.locator('#projectNoticeList')).toBeEmpty();

  // Whoever uses the device next sees nothing of it.
  await createAccount(page);
  for (const address of ['/pages/messages.html', '/messages/chat.html']) {
    await page.goto(address);
    await expect(page.locator('main')).toContainText('Pas encore de conversation');
  }
  await page.goto('/publish/requirement-detail.html');
  await expect(page.locator('#projectDescription')).toContainText('Ceci est un exemple');
});

test('the team’s answer is read under Messages, and counts as read from then on', async ({ page }) => {
  // The stored conversation is empty, so the team's answer that appears later must come from the
  // server.
  await returning(page, 'en', {
    ...signedIn,
    korv_request_latest: JSON.stringify({ id: 'KN-10240001', type: 'procurement', conversation: [] }),
  });
  await signInDemo(page);
  await page.goto('/pages/messages.html');
  await expect(page.locator('#globalMsgBadge')).toHaveText('1');
  // The answer is counted before it is loaded; opening the row fetches it and clears the badge.
  await expect(row(page)).toContainText('Open to read the messages');
  await row(page).click();
  await expect(page.locator('.written').last()).toContainText('Bonjour Camille');
  await expect(page.locator('#globalMsgBadge')).toBeHidden();

  // The failure is made before the reload, so the conversation can't be fetched at all. The page
  // must say so and recover by its own button, without another reload.
  await page.route('**/cloud/**', (route) => route.abort());
  await page.reload();
  await expect(page.getByRole('alert')).toContainText('couldn’t be loaded');
  await page.unroute('**/cloud/**');
  await page.getByRole('button', { name: 'Try again' }).click();
  await expect(page.locator('.written').last()).toContainText('Bonjour Camille');
});

test('a note that the device can’t keep stays in its field', async ({ page }) => {
  await returning(page, 'en', {
    ...signedIn,
    korv_request_latest: JSON.stringify({ id: 'KN-04000123', type: '采购', conversation: [] }),
  });
  await page.goto('/messages/chat.html');
  await expect(log(page)).toContainText('The team is looking at your request');
  // Replaced on the prototype, since localStorage and sessionStorage both take setItem from there.
  // It has to happen after the page has loaded, because a new document would bring the real one
  // back.
  await page.evaluate(() => {
    Storage.prototype.setItem = () => {
      throw new DOMException('full', 'QuotaExceededError');
    };
  });
  await page.locator('#projectChatInput').fill('Please remember this');
  await page.getByRole('button', { name: 'Add to the conversation' }).click();
  await expect(page.locator('#projectChatHelp')).toContainText('couldn’t store it');
  // The note must be in one place only: still in the field, and not in the conversation as if it
  // had been kept.
  await expect(page.locator('#projectChatInput')).toHaveValue('Please remember this');
  await expect(log(page)).not.toContainText('Please remember this');
});

/** What this page’s login can read of companies and products. */
const listed = (page: Page) =>
  page.evaluate(async () => {
    const { merchants, products } = await window.KorvaMerchantService!.listPublic();
    return [merchants.map((row) => row['company_name']), products.map(({ name }) => name)];
  });

test('a company that is handed in twice is there once, and nobody else sees it before it is approved', async ({
  page,
}) => {
  await returning(page, 'en');
  await createAccount(page);
  await page.goto('/pages/merchant-join.html');
  const send = page.getByRole('button', { name: 'Send to the team' });
  // Sent while empty, the form moves the focus to the first field that needs an answer.
  await send.click();
  await expect(page.getByLabel('Company name')).toBeFocused();
  await page.getByLabel('Company name').fill('Tea <House>');
  await page.getByLabel('Region').fill('Zhejiang');
  await page.getByLabel('Field').fill('Food');
  await page.getByLabel('Contact person').fill('Li Na');
  await page.getByLabel('Email').fill('lina@example.com');
  await page.getByRole('button', { name: 'Add a product' }).click();
  await page.getByLabel('Product name').fill('Green tea');
  // Without a network the sending fails, and the entries must survive both that and the reload
  // below.
  await page.context().setOffline(true);
  await send.click();
  await expect(page.getByRole('alert')).toContainText('hasn’t been sent');

  await page.context().setOffline(false);
  await page.reload();
  // Nothing is filled in again before this: the form has to come back from the reload with the
  // company and its product.
  await send.click();
  await expect(page.getByRole('status')).toContainText('The team has your profile');
  await page.reload();
  await expect(page.getByRole('status')).toContainText('is with the team');
  // The label must still find a single field, so the profile that was sent came back with one
  // product. Its new name replaces the old one.
  await page.getByLabel('Product name').fill('Black tea');
  await send.click();
  await expect(page.getByRole('status')).toContainText('The team has your profile');
  // One company and one product after two sendings: the second updated the first, and Green tea is
  // gone. The owner can read the profile before it is approved.
  expect(await listed(page)).toEqual([['Tea <House>'], ['Black tea']]);

  // A new account on the same device finds an empty form and, asking the same service, neither the
  // company nor its product.
  await createAccount(page);
  await page.reload();
  await expect(page.getByLabel('Company name')).toHaveValue('');
  expect(await listed(page)).toEqual([[], []]);
});

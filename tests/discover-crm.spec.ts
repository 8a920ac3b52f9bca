/*
 * Follows one customer page through four states: guest, ordinary account, staff, and staff without
 * a cloud connection. The first test is a single sequence in which each step builds on the sign-in
 * and language left by the one before. The second needs no account, because it puts a bare page
 * together from the elements and scripts of the console and plays one training on it.
 */
import { createAccount, signInStaff } from './kit/account';
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

const address = '/discover/crm-dashboard.html';

test('the staff sees its customers, and everybody else a made-up few', async ({ page }) => {
  await returning(page, 'en');
  const badge = page.locator('#crmSourceBadge');
  const received: string[] = [];
  // Has to be listening before the first visit. Reading a body can fail once the page has moved
  // on; the empty string keeps that from ending the test.
  page.on('response', async (response) => {
    if (response.url().includes('crm_customer')) received.push(await response.text().catch(() => ''));
  });

  await page.goto(address);
  await expect(badge).toHaveText('🖥️ Sample data');
  await createAccount(page);
  await page.goto(address);
  await expect(badge).toHaveText('🖥️ Sample data');
  await expect(page.locator('#statSop')).toHaveText('67%');
  // Covers both visits so far and has to stand before the staff signs in, since the staff's
  // customers do have such addresses.
  expect(received.join()).not.toContain('example.com');

  await signInStaff(page);
  await page.goto(address);
  await expect(badge).toHaveText('☁️ The team’s data');
  await page.getByRole('button', { name: '👥 Leads' }).click();
  await page.getByRole('button', { name: '东非', exact: true }).click();
  await expect(page.locator('.crm-lead')).toHaveCount(2);
  await page.locator('.crm-lead').first().press('Enter');
  await expect(page.getByRole('dialog')).toContainText('wanjiru@example.com');
  // The dialog is open at this moment, so its words have to change in place.
  await page.evaluate(() => window.KorvaI18n?.setLocale('fr'));
  await expect(page.getByRole('dialog')).toContainText('Téléphone');
  await expect(badge).toHaveText('☁️ Données de l’équipe');
  await page.keyboard.press('Escape');
  await expect(page.getByRole('dialog')).toHaveCount(0);

  await page.route('**/cloud/**', (route) => route.abort());
  await page.goto(address);
  await expect(badge).toHaveText('🖥️ Exemples');
});

test('a training in the console ticks what the trainee covers', async ({ page }) => {
  const ids = [
    'customerList',
    'trainingScenarioList',
    'trainingScenarioTitle',
    'trainingChatMessages',
    'liveSopRate',
  ];
  await openOwnPage(
    page,
    `${ids.map((id) => `<div id="${id}"></div>`).join('')}
     <div id="trainingScenarioSelect"></div><div id="trainingChatArea" hidden></div>
     <input id="trainingInput"><select id="filterStatus"><option value=""><option>跟进中</select>`,
    ['/js/data/mock-crm-data.js', '/js/crm-console.js'],
  );
  await page.locator('#filterStatus').selectOption('跟进中');
  await expect(page.locator('.customer-card')).toHaveCount(2);
  await page.getByRole('button', { name: '开始练习' }).first().click();
  await expect(page.locator('#trainingChatMessages')).toContainText('你好，我是农业技术客户');
  // One message asks about two things, budget and worries, and brings the rate to 33%. The tags
  // must come back as typed characters in the bubble.
  await page.locator('#trainingInput').fill('<b>您的预算是多少？您最担心什么？</b>');
  await page.locator('#trainingInput').press('Enter');
  await expect(page.locator('#liveSopRate')).toHaveText('33%');
  await expect(page.locator('.bubble')).toHaveCount(3);
  await expect(page.locator('.bubble.user')).toHaveText('<b>您的预算是多少？您最担心什么？</b>');
  await page.getByRole('button', { name: '推演适配性' }).first().click();
  // The first card hands on the technology, where the reader came from and the customer.
  await expect(page).toHaveURL(/tech-adaptation\.html\?tech=tech-001&from=crm&customer=cust-001/);
});

/*
 * Checks what this device remembers about a person: the answers to the first questions, and a
 * request to become a partner. Both tests first try to go on without an answer, then give it, and
 * reload to see that it was stored. The second writes its own session and account list instead of
 * signing in.
 */
import { openOwnPage } from './kit/own-page';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test('a visitor is asked once who they are', async ({ page }) => {
  await openOwnPage(page, '', ['/js/personalization.js']);
  const next = page.locator('#onboarding-next');
  // Nothing is chosen yet, so the step stays and asks for a country.
  await next.click();
  await expect(page.locator('#personalization-toast')).toHaveText('请选择你的国家');
  await page.getByRole('button', { name: '法国' }).click();
  await next.click();
  await page.getByRole('button', { name: '旅行者' }).click();
  await next.click();
  // The second press on 文化 takes it back, which leaves 教育 as the one interest shown after the
  // reload. Names match in part, hence the first hit.
  for (const industry of ['文化', '教育', '文化'])
    await page.getByRole('button', { name: industry }).first().click();
  await expect(next).toHaveText('完成');
  await next.click();
  await expect(page.locator('#personalization-toast')).toHaveText('欢迎，旅行者！我们为你准备了个性化推荐');

  await page.reload();
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await page.getByRole('button', { name: '✈️ 旅行者 · 个性化推荐' }).click();
  await expect(page.locator('#personalization-toast')).toHaveText('国家: 法国 | 身份: 旅行者 | 兴趣: 教育');
});

test('an account of this device asks to become a partner, and others stay as they are', async ({ page }) => {
  await returning(page, 'en');
  // Storage belongs to an origin, so some page of the site must be open before the session can be
  // written. The roles page then finds it on loading.
  await page.goto('/dev/mail');
  await page.evaluate(() => {
    const session = { userId: 'KU-1', email: 'a@example.com', source: 'cloudbase' };
    localStorage.setItem('korv_auth_session_v1', JSON.stringify(session));
    localStorage.setItem('korv_auth_users_v1', JSON.stringify([{ id: 'KU-1', email: 'a@example.com' }]));
  });
  await page.goto('/profile/roles.html');
  const accounts = () => page.evaluate(() => JSON.parse(localStorage.getItem('korv_auth_users_v1')!));
  await page.getByRole('button', { name: 'Become a partner' }).click();
  await page.getByRole('button', { name: 'Send the request' }).click();
  await expect(page.locator('#global-toast')).toHaveText(
    'First say which service you offer and under which name.',
  );
  await page.getByLabel('Your service').selectOption('teaching');
  await page.getByLabel('Company or professional name').fill(' Li Na ');
  // Another tab registers an account meanwhile.
  await page.evaluate(() => {
    // The form is already open here. Sending must read the list afresh, or KU-2 would be lost with
    // the older copy.
    const users = JSON.parse(localStorage.getItem('korv_auth_users_v1')!);
    localStorage.setItem('korv_auth_users_v1', JSON.stringify([...users, { id: 'KU-2' }]));
  });
  await page.getByRole('button', { name: 'Send the request' }).click();
  await expect(page.getByRole('button', { name: 'Request under review' })).toBeDisabled();
  // The list must have exactly these two entries in this order, and the spaces around the name are
  // gone.
  expect(await accounts()).toMatchObject([
    { roles: ['member'], roleApplications: { partner: { organisation: 'Li Na', status: 'pending' } } },
    { id: 'KU-2' },
  ]);
  await page.reload();
  await expect(page.locator('[data-role-state="partner"]')).toHaveText('Under review');
});

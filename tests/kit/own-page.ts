import type { Page } from '@playwright/test';

/** Opens a small page of the test's own on the running site, with our scripts and look. */
export async function openOwnPage(page: Page, body: string, scripts: string[]): Promise<void> {
  await page.route('**/own-page.html', (route) =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<!doctype html><html lang="zh-CN"><link rel="stylesheet" href="/css/design-tokens.css">
        <link rel="stylesheet" href="/css/design-frame-v1.css"><body>${body}
        ${scripts.map((src) => `<script src="${src}"></script>`).join('')}`,
    }),
  );
  await page.goto('/own-page.html');
}

/*
 * Tests the page of the assistant: suggestions, questions brought from the search, attachments,
 * slow answers and dictation. `open` sets the language and waits until the page has its texts; a
 * message then goes from the input to the `ai-router` function, and its answer is read from the
 * thread. Tests that care about what is sent, or when the answer comes, put a route in between,
 * while the others leave the request alone.
 */
import type { Page } from '@playwright/test';
import type { AssistantTurn } from '../src/assistant/router';
import { stopClock } from './kit/clock';
import { fakeRecogniser } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

const answers = (page: Page) => page.locator('.ai-msg--ai:not(.ai-typing) .ai-msg-txt');

async function open(page: Page, locale = 'en') {
  await returning(page, locale);
  await page.goto('/pages/assistant.html');
  // The suggestions are empty until the texts are in place, and a click before that would have
  // nothing to write into the input.
  await expect(page.locator('.ai-chip').first()).not.toBeEmpty();
}

/** What was sent to the cloud function, message by message. */
async function requests(page: Page): Promise<AssistantTurn[]> {
  // Returned while still empty, it fills as messages go out. The requests are passed on unchanged,
  // so the answers remain those of the cloud.
  const sent: AssistantTurn[] = [];
  await page.route('**/cloud/function/ai-router', (route) => {
    sent.push(route.request().postDataJSON());
    return route.continue();
  });
  return sent;
}

test('every suggestion is answered in the language of the page', async ({ page }) => {
  await open(page, 'fr');
  for (const [i, answer] of ['您好', 'Xi’an', 'visaforchina.cn', 'Envoyez-moi votre message'].entries()) {
    // The welcome goes with the first message, so each begins anew.
    if (i) await page.reload();
    await page.locator('.ai-chip').nth(i).click();
    await expect(page.locator('#aiInput')).toBeFocused();
    await page.keyboard.press('Enter');
    // Without `last`, this holds only while there is a single answer, which the reload before each
    // further suggestion sees to.
    await expect(answers(page)).toContainText(answer);
  }
  await page.locator('#aiInput').fill('我有二个猫');
  await page.keyboard.press('Enter');
  await expect(answers(page).last()).toContainText('我有两只猫');

  await page.evaluate(() => window.KorvaI18n!.setLocale('en'));
  await expect(page.locator('#aiInput')).toHaveAttribute('placeholder', 'Your message…');
  // Changing the language leaves the old answer as it was given; the next one comes in the new
  // language.
  await expect(answers(page).first()).toContainText('Envoyez-moi');
  await page.locator('#aiInput').fill('tea');
  await page.keyboard.press('Enter');
  await expect(answers(page).last()).toContainText('six families');
});

test('a question that the search has no page for is answered by Korva AI, with the page that has more', async ({
  page,
}) => {
  await returning(page, 'fr');
  await page.goto('/pages/search.html');
  await page.locator('#searchText').fill('Puis-je emmener mon chat ?');
  await page.locator('#searchList a:visible', { hasText: 'Korva AI' }).click();
  // The question comes along from the search but is not sent yet; that is left to the visitor.
  await expect(page.locator('#aiInput')).toHaveValue('Puis-je emmener mon chat ?');
  await page.locator('#aiSend').click();
  await expect(answers(page)).toContainText('vaccins contre la rage');
  await answers(page).getByRole('link', { name: 'Villes et voyages' }).click();
  await expect(page).toHaveURL('/discover/cities.html');
});

test('six files of a kind each leave the device in their small form', async ({ page }) => {
  const sent = await requests(page);
  const alerts: string[] = [];
  // With a listener in place the dialog has to be answered here, or the page would stand still
  // behind it.
  page.on('dialog', (dialog) => {
    alerts.push(dialog.message());
    void dialog.accept();
  });
  await open(page);
  await page.evaluate(async () => {
    // Nothing is drawn on this canvas, so the picture is fully transparent. The colour checked at
    // the end depends on that.
    const canvas = Object.assign(document.createElement('canvas'), { width: 4000, height: 3000 });
    const picture = () => new Promise<Blob | null>((done) => canvas.toBlob(done, 'image/png'));
    const png = (await picture())!;
    // A film of half a second.
    Object.assign(canvas, { width: 320, height: 240 });
    const surface = canvas.getContext('2d')!;
    const recorder = new MediaRecorder(canvas.captureStream(25), { mimeType: 'video/webm' });
    const film = new Promise<Blob>((done) => {
      recorder.ondataavailable = ({ data }) => done(data);
    });
    recorder.start();
    // A canvas stream gets a new frame when something is drawn, so a stripe is painted every 40
    // milliseconds, 15 times.
    for (let i = 0; i < 15; i++) {
      surface.fillRect(i * 10, 0, 10, 240);
      await new Promise((done) => setTimeout(done, 40));
    }
    recorder.stop();
    const file = (name: string, type: string, content: BlobPart) => new File([content], name, { type });
    const files = new DataTransfer();
    // Eight files for six places: the last two are left out together with a single alert. An empty
    // file and one with capitals in its ending count like the others.
    for (const one of [
      file('clear.png', 'image/png', png),
      file('film.webm', 'video/webm', await film),
      file('song.mp3', 'audio/mpeg', 'la la'),
      file('letter.TXT', 'text/plain', `${'我们去图书馆。'.repeat(400)}`),
      file('plan.pdf', 'application/pdf', '%PDF'),
      file('empty.txt', 'text/plain', ''),
      file('seventh.txt', 'text/plain', 'x'),
      file('eighth.txt', 'text/plain', 'x'),
    ])
      files.items.add(one);
    const drop = new DragEvent('drop', { dataTransfer: files, bubbles: true, cancelable: true });
    document.getElementById('aiThread')!.dispatchEvent(drop);
  });
  await expect(page.locator('.ai-chipfile')).toHaveCount(6);
  expect(alerts).toEqual(['Maximum 6 attachments per message.']);
  await page.locator('#aiSend').click();
  await expect(answers(page)).toContainText('图书馆 (túshūguǎn): library', { timeout: 20_000 });
  await expect(answers(page)).toContainText('can’t see pictures');
  await expect(page.locator('.ai-chipfile')).toHaveCount(0);
  await expect(page.getByRole('link', { name: /plan\.pdf · 4 o/ })).toHaveAttribute('download', 'plan.pdf');

  const { message, attachments = [] } = sent[0]!;
  expect(message).toMatch(/^\[Pièces jointes : clear\.png, film\.webm, /);
  expect(attachments.map(({ kind, name }) => `${kind} ${name}`)).toEqual([
    'image clear.png',
    'image film.webm (image extraite)',
    'doc song.mp3',
    'text letter.TXT',
    'doc plan.pdf',
    'doc empty.txt',
  ]);
  // The letter has 400 times 7 characters, 2800 in all, of which the first 1200 are sent.
  expect((attachments[3] as { text: string }).text).toHaveLength(1200);
  const seen = await page.evaluate(
    async (url) => {
      const image = new Image();
      image.src = url;
      await image.decode();
      const canvas = Object.assign(document.createElement('canvas'), { width: 1, height: 1 });
      const surface = canvas.getContext('2d')!;
      surface.drawImage(image, 0, 0);
      return [image.width, image.height, surface.getImageData(0, 0, 1, 1).data[0]];
    },
    (attachments[0] as { dataUrl: string }).dataUrl,
  );
  // The picture shrinks from 4000 by 3000 to 1024 by 768 in the same proportions. The 255 shows
  // that the transparent ground became light; without a ground of its own it would read 0.
  expect(seen).toEqual([1024, 768, 255]);
});

test('a late or missing answer leaves the screen calm, and the next message goes', async ({ page }) => {
  await stopClock(page);
  await open(page);
  let answer = (_: object) => {};
  let asked = 0;
  await page.route('**/cloud/function/ai-router', async (route) => {
    // Each request waits for the test to call `answer`. The count rises in the same step, so once
    // it has risen, `answer` belongs to the new request.
    const data = await new Promise<object>((done) => {
      answer = done;
      asked++;
    });
    await route.fulfill({ json: { data, error: null } });
  });
  const input = page.locator('#aiInput');
  const ask = async (text: string) => {
    const before = asked;
    await input.fill(text);
    await page.clock.runFor(1000);
    await input.press('Enter');
    await expect(page.locator('#aiTyping')).toBeVisible();
    await expect.poll(() => asked).toBe(before + 1);
    // After 20 seconds without an answer the page still waits and shows no error.
    await page.clock.runFor(20_000);
    await expect(page.locator('#aiTyping')).toBeVisible();
  };
  await ask('one');
  await input.fill('written meanwhile');
  // While an answer is awaited, Enter neither sends the next message nor empties the input.
  await input.press('Enter');
  await expect(input).toHaveValue('written meanwhile');
  answer({ ok: true, text: '<b>first</b>' });
  await expect(answers(page)).toHaveText(['<b>first</b>']);

  await ask('two');
  // With the 20 seconds spent in `ask` this makes 61, after which the page gives up. The request
  // itself is left unanswered.
  await page.clock.runFor(41_000);
  await expect(answers(page).last()).toContainText('unreachable right now');
  await ask('three');
  answer({ ok: false, reason: 'RATE_LIMITED' });
  await expect(answers(page).last()).toHaveText('Too many messages at once. Wait a few seconds.');
  await expect(page.locator('#aiTyping')).toHaveCount(0);
});

test('a message can be dictated, and is whole when it is sent', async ({ page }) => {
  await fakeRecogniser(page);
  await open(page);
  const [input, mic] = [page.locator('#aiInput'), page.locator('#aiMic')];
  const hear = (text: string, final = true) =>
    page.evaluate(([text, final]) => window.__recogniser!.say(text, final), [text, final] as const);
  await input.fill('Tell me');
  await mic.click();
  await expect(page.locator('#aiDict')).toHaveText('Mic on: speak and the text fills in by itself.');
  // The first hearing is provisional, and the final one replaces it. Were it added instead, the
  // input would read `Tell me about about tea`.
  await hear('about', false);
  await hear('about tea');
  await expect(input).toHaveValue('Tell me about tea');
  await input.press('Enter');
  // Sending also ends the dictation, so nothing heard later can land in the emptied input.
  await expect(mic).toHaveAttribute('aria-pressed', 'false');
  await expect(input).toHaveValue('');
  await expect(answers(page)).toContainText('six families');
  await mic.click();
  await page.evaluate(() => window.__recogniser!.fail('not-allowed'));
  await expect(page.locator('#aiDict')).toHaveClass('is-err');
});

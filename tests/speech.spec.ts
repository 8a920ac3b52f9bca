/*
 * Covers speech in both directions: texts and recordings that the page plays, and dictation into
 * text fields. `open` prepares a page with the speech service and the player, and `addWidget` puts
 * a listening button on it; `write` prepares a field with the microphone bar. Fakes replace the
 * browser's speech before the page loads, and `spoken` reads back what was uttered. For dictation
 * the routes decide whether live recognition, a recording or the gateway does the work. The last
 * tests check the audio blocks and the feedback form.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/speech/input/voice-input';
import type {} from '../src/speech/player/korva-audio';
import type {} from '../src/speech/voice/service';
import { fakeOrigin, fakeRecogniser, fakeVoices, refuseMicrophone, spoken, tone } from './kit/fakes';
import { expect, test } from './kit/test';

/** A page with the speech service and the media player. */
async function open(page: Page) {
  await page.goto('/pages/learn.html');
  await page.addScriptTag({ url: '/js/services/voice-service.js' });
  await page.addScriptTag({ url: '/learn/audio-player.js' });
  // Messages, and the language of a text that comes without one, follow the locale, so tests must
  // not go on before it is known.
  await page.waitForFunction(() => window.KorvaI18n?.getLocale());
}

test('a long text is spoken whole and in order, and a second one takes its place', async ({ page }) => {
  await fakeVoices(page, undefined, { perSecond: 2000 });
  await open(page);
  const sentence = '学习中文要每天听、说、读、写，这样进步最快。';
  // 20 times 22 characters make 440, long enough for the service to cut the text into several
  // utterances.
  const text = sentence.repeat(20);
  const ends = await page.evaluate(async (text) => {
    const service = window.KorvaVoiceService!;
    let ends = 0;
    // The promise's own resolve function serves as `onEnd`, so this line waits until the text has
    // been read to its end.
    await new Promise((onEnd) => service.speak(text, { lang: 'zh-CN', onEnd }));
    const before = window.__spoken.length;
    service.speak(text, { lang: 'zh-CN', onEnd: () => ends++ });
    // Waits until the second reading has really begun. Otherwise the next text would replace
    // something still in the queue, and the interruption would not be tested.
    while (window.__spoken.length === before) await new Promise((done) => setTimeout(done));
    await new Promise((onEnd) => service.speak('再见', { lang: 'zh-CN', onEnd }));
    // Leaves time for a second end report or a forgotten piece of the old text to show up.
    await new Promise((done) => setTimeout(done, 100));
    return ends;
  }, text);
  // An interrupted text still reports its end, and does so once; a caller waiting for it would
  // otherwise hang or go on twice.
  expect(ends).toBe(1);
  const said = (await spoken(page)).map((utterance) => utterance.text);
  // Finds the smallest number of utterances that together give the whole text. Nothing may be
  // lost, doubled or out of order, else the result is -1 and the next check fails.
  const chunks = said.findIndex((_, i) => said.slice(0, i).join('') === text);
  expect(chunks).toBeGreaterThan(2);
  // After the first reading come only the first piece of the second one and the text that took its
  // place.
  expect(said.slice(chunks)).toEqual([said[0], '再见']);
});

test('the voice follows the language, from a list that may come late', async ({ page }) => {
  const voices = [
    { name: 'Sinji', lang: 'zh-HK', localService: true, default: true },
    { name: 'Tingting', lang: 'zh-CN', localService: true },
    { name: 'Microsoft Yunxi Online', lang: 'zh-CN' },
    { name: 'Microsoft Xiaoxiao Online', lang: 'zh-CN' },
    { name: 'Thomas', lang: 'fr-FR', localService: true },
  ];
  await fakeVoices(page, voices, { late: 1500 });
  await open(page);
  await page.waitForFunction(() => speechSynthesis.getVoices().length);
  await page.evaluate(() => {
    // The Chinese text names its language. The second text names none, so it must take the locale
    // that was stored just before, without a reload.
    window.KorvaVoiceService!.speak('苹果', { lang: 'zh-CN' });
    localStorage.setItem('korv_ui_locale_v1', 'fr');
    window.KorvaVoiceService!.speak('Bonjour');
  });
  await expect(async () => {
    const [last] = (await spoken(page)).slice(-1);
    expect(last).toMatchObject({ text: 'Bonjour', lang: 'fr-FR', voice: 'Thomas' });
  }).toPass();
  // Three voices speak zh-CN. The choice is neither the first in the list nor the local one, so it
  // can't come from the order alone.
  expect(await page.evaluate(() => window.KorvaVoiceService!.selectBestVoiceForLang('zh-CN')?.name)).toBe(
    'Microsoft Xiaoxiao Online',
  );
});

test('only the recogniser in use reports what it hears', async ({ page }) => {
  await fakeRecogniser(page);
  await open(page);
  const log = await page.evaluate(async () => {
    const service = window.KorvaVoiceService!;
    const log: unknown[] = [];
    // Results and the end go into the same log, so that their order is checked too.
    service.setOnResult((heard) => log.push(heard));
    service.setOnEnd((heard) => log.push(heard));
    service.startRecognition();
    // `__recogniser` holds the newest one. The first is kept here so that it can still speak after
    // the second start has replaced it.
    const first = window.__recogniser!;
    service.startRecognition({ lang: 'fr' });
    // A late word from the old recogniser, which must not appear in the log.
    first.say('旧');
    window.__recogniser!.say('bon', false);
    window.__recogniser!.say('bonjour');
    // No stop is called: the end follows the final result by itself and gets these 50 ms to
    // arrive.
    await new Promise((done) => setTimeout(done, 50));
    return log;
  });
  expect(log).toEqual([
    { final: '', interim: 'bon', isFinal: false },
    { final: 'bonjour', interim: '', isFinal: true },
    { final: 'bonjour' },
  ]);
});

const media = 'https://media.test';

async function addWidget(page: Page, material: object, options: object = {}) {
  await page.evaluate(
    ([material, options]) => {
      // New widgets go to the top of the page, so the first one is the newest.
      document.querySelector('main')!.prepend(window.KorvaAudio!.createWidget(material!, options));
    },
    [material, options],
  );
  // The locator is looked up on each use. Once another widget is added, one returned earlier
  // points to the newer widget, so a test with two has to pick them by first and last.
  return page.locator('.ka-audio-widget').first();
}

test('a listening widget counts its plays and refuses the one too many', async ({ page }) => {
  await fakeVoices(page);
  await open(page);
  const widget = await addWidget(page, { alt: '你好' }, { maxPlays: 2 });
  await expect(widget).toContainText('0/2');
  const button = widget.locator('.ka-play-btn');
  // A click waits until the button is enabled, so the plays don't overlap. The third click leaves
  // the count at 2/2, and only two utterances follow.
  for (const count of ['1/2', '2/2', '2/2']) {
    await button.click();
    await expect(widget.locator('.ka-count')).toHaveText(count);
  }
  await expect(widget.locator('.ka-status')).toHaveText('No plays left');
  expect(await spoken(page)).toHaveLength(2);
});

test('a missing recording is spoken once, and another sound frees the button of the first', async ({
  page,
}) => {
  // Slow speech keeps the button disabled long enough to be seen.
  await fakeVoices(page, undefined, { perSecond: 2 });
  await fakeOrigin(page, media, { '/long.wav': tone(20) });
  await open(page);
  // The host has no such file, so the player falls back to speaking the text in `alt`.
  const lost = (await addWidget(page, { refId: `${media}/lost.wav`, alt: '苹果' })).locator('button');
  await lost.click();
  await expect(lost).toBeDisabled();
  await expect(lost).toBeEnabled();
  expect((await spoken(page)).map((utterance) => utterance.text)).toEqual(['苹果']);

  await addWidget(page, { refId: `${media}/long.wav`, alt: '香蕉' });
  // The long recording was added last and stands on top; the lost one is below it.
  const [long, other] = [page.locator('.ka-play-btn').first(), page.locator('.ka-play-btn').last()];
  await long.click();
  await expect(long).toBeDisabled();
  // Starting another sound ends the first, and its button must not wait for an end that never
  // comes.
  await other.click();
  await expect(long).toBeEnabled();
  // Stopped while it was still loading, a recording must not be spoken after all.
  await long.click();
  await page.evaluate(() => window.KorvaAudio!.stop());
  await expect(long).toBeEnabled();
  // A load broken off by `stop` can look like a missing file, and missing files are spoken. The
  // pause gives such a mistake time to be heard.
  await page.waitForTimeout(200);
  expect((await spoken(page)).map((utterance) => utterance.text)).not.toContain('香蕉');
});

test('a device that cannot speak Chinese says so, even if it lists its voices late', async ({ page }) => {
  const english = [{ name: 'Korva English', lang: 'en-US', localService: true }];
  // Until the list arrives it is empty, which doesn't yet prove that there is no Chinese voice.
  // The message must come in the end all the same.
  await fakeVoices(page, english, { perSecond: 1, late: 1500 });
  await open(page);
  await (await addWidget(page, { alt: '你好' })).locator('button').click();
  await expect(page.locator('#global-toast')).toContainText('no voice for this language');
});

test('a browser that cannot speak at all says so, too', async ({ page }) => {
  // The name stays on `window` with no value behind it, so a mere check that the property exists
  // would not notice that speech is lacking.
  await page.addInitScript(() => Object.defineProperty(window, 'speechSynthesis', { value: undefined }));
  await page.goto('/learn/textbook.html#dialogues');
  await page.locator('.sentence').first().click();
  await expect(page.locator('#global-toast')).toContainText('no voice for this language');
});

test('a browser that neither speaks nor says why frees the button again', async ({ page }) => {
  await fakeVoices(page);
  await open(page);
  await page.evaluate(() => {
    // No start, end or error is ever reported, so only a time limit of the page's own can free the
    // button.
    window.speechSynthesis.speak = () => {};
  });
  const widget = await addWidget(page, { alt: '你好' }, { maxPlays: 1 });
  await widget.locator('button').click();
  await expect(widget.locator('button')).toBeDisabled();
  await expect(widget.locator('button')).toBeEnabled();
  // Nothing was heard, so the learner must not lose the only play.
  await expect(widget.locator('.ka-count')).toHaveText('0/1');
  await expect(page.locator('#global-toast')).toHaveClass(/toast-show/);
});

const micButton = '#korvaVoiceBar .kv-mic';

/** A page with a text field that has the focus. */
async function write(page: Page, text = '') {
  await page.goto('/pages/search.html');
  await page.waitForFunction(() => window.KorvaVoiceInput);
  const field = page.locator('main input').first();
  await field.fill(text);
  // The click gives the field the focus, which brings up the bar. It lands to the right of a short
  // text and so leaves the caret at the end, where dictation goes in.
  await field.click();
  await expect(page.locator(micButton)).toBeVisible();
  return field;
}

/** The cloud has no live recognition; the recorded way hears these texts, the first one the slowest. */
async function onlyRecorded(page: Page, texts: string[]) {
  let asked = 0;
  let busy = 0;
  await page.route('**/cloud/function/ai-router', async (route) => {
    // The gateway's form of an answer: the data next to an error that is null.
    const answer = (data: object) => route.fulfill({ json: { data, error: null } });
    // Without a ticket no live connection can be opened, and the page has to send recorded
    // segments instead.
    if (route.request().postDataJSON().action === 'ws_ticket') return answer({ error: 'none today' });
    // A second segment sent before the first is answered would make this 2 and fail the test.
    expect(++busy, 'segments under way at once').toBe(1);
    // Segments beyond the given texts are answered as silence, with an empty text.
    const text = texts[asked++] ?? '';
    // `asked` has already been raised, so the answers take 300, 150 and 100 ms. Sent together, the
    // last would be back first and the words would be out of order.
    await new Promise((done) => setTimeout(done, 300 / asked));
    busy--;
    await answer({ ok: true, text });
  });
}

test('what the learner says shows at the caret while speaking, and typing meanwhile stays', async ({
  page,
}) => {
  const field = await write(page, '他说：');
  await page.locator(micButton).click();
  // A space is put between the existing text and the dictated one. The match is open at the end,
  // because the sentence is still growing.
  await expect(field).toHaveValue(/^他说： 你好。我/);
  await page.keyboard.type('ok');
  // Typed letters stay behind the dictated text, while the unconfirmed part before them goes on
  // being replaced.
  await expect(field).toHaveValue(/^他说： 你好。我想.*ok$/);
  await page.locator(micButton).click();
  // The server confirms the last sentence only a second after the end.
  await expect(field).toHaveValue('他说： 你好。我想学中文。ok');
  await expect(page.locator('.kv-label')).toHaveText('✓ Transcrit');
});

test('without live recognition the recording is transcribed in order', async ({ page }) => {
  await onlyRecorded(page, ['一', '二', '三']);
  const field = await write(page, '数：');
  // Moves the caret to the start, so the three segments must go in before the text that is there,
  // one after the other.
  await field.press('Home');
  await page.locator(micButton).click();
  await expect(field).toHaveValue('一二三数：');
  await page.keyboard.press('Escape');
  await expect(page.locator(micButton)).toHaveAttribute('aria-pressed', 'false');
});

test('a sentence that is never confirmed stays', async ({ page }) => {
  // The page talks to this handler alone. One sentence is sent as confirmed (2) and one as still
  // open (1); then the socket falls silent, even after the recording stops.
  await page.routeWebSocket(/asr/, (socket) => {
    const hear = (slice_type: number, voice_text_str: string) =>
      socket.send(JSON.stringify({ result: { slice_type, voice_text_str, end_time: 900 } }));
    hear(2, '你好。');
    hear(1, '再见');
  });
  const field = await write(page);
  await page.locator(micButton).click();
  await expect(field).toHaveValue('你好。再见');
  await page.locator(micButton).click();
  // The page has to finish by itself and keep the open sentence, not wait for a confirmation or
  // delete it.
  await expect(page.locator('.kv-label')).toHaveText('✓ Transcrit');
  await expect(field).toHaveValue('你好。再见');
});

test('what is said before the cloud answers is not lost, nor written into the next field', async ({
  page,
}) => {
  await page.route('**/cloud/function/ai-router', async (route) => {
    // Returning without an answer leaves the request hanging, so the page neither gets a ticket
    // nor learns that there is none.
    if (route.request().postDataJSON().action === 'ws_ticket') return;
    await new Promise((done) => setTimeout(done, 500));
    await route.fulfill({ json: { data: { ok: true, text: 'Léa' }, error: null } });
  });
  const field = await write(page, 'Bonjour');
  await page.locator(micButton).click();
  // Waits until the label shows at least 1.0 s, so there is something recorded before the stop.
  await expect(page.locator('.kv-label')).toHaveText(/ [1-9]\.\ds/);
  await page.locator(micButton).click();
  // The focus moves on while the transcript is still half a second away; the words belong to the
  // field in which the recording began.
  await page.locator('#globalSearchInput').click();
  await expect(field).toHaveValue('Bonjour Léa');
});

test('the route of the gateway stands in for the cloud function', async ({ page }) => {
  // Only this one way is cut off, so the text has to arrive by the other.
  await page.route('**/cloud/function/ai-router', (route) => route.abort());
  const field = await write(page);
  await page.locator(micButton).click();
  await expect(field).toHaveValue(/你好。我想学中文。/);
});

test('a refused microphone explains itself', async ({ page }) => {
  await refuseMicrophone(page);
  await write(page);
  await page.locator(micButton).click();
  await expect(page.locator('.kv-label')).toHaveText('Autorisez le micro');
  // The button must not look as if it were recording, so that the learner can try again.
  await expect(page.locator(micButton)).toHaveAttribute('aria-pressed', 'false');
});

test('the bar comes with a text field and leaves with it', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 640 });
  const field = await write(page);
  const [bar, own] = [await page.locator('#korvaVoiceBar').boundingBox(), await field.boundingBox()];
  // Either the bar begins below the field or it ends above it; on a low screen it must not cover
  // what is being written.
  expect(bar!.y >= own!.y + own!.height || bar!.y + bar!.height <= own!.y, 'the field is free').toBe(true);

  await page.getByRole('button', { name: 'Appeler' }).click();
  const sheet = page.getByRole('dialog', { name: 'Contacter KorvaNest' });
  await expect(sheet.getByRole('link')).toHaveAttribute('href', /\/user_feedback\.html$/);
  await sheet.getByRole('button').click();
  await expect(sheet).toBeHidden();
  // Closing the sheet gives the focus back to the field. Without that the bar would vanish, as it
  // does two lines on when the focus is lost.
  await expect(field).toBeFocused();
  await page.locator('h1').first().click();
  await expect(page.locator('#korvaVoiceBar')).toBeHidden();
});

test('the capture worklet hands over blocks of 20 ms with their loudness', async ({ page }) => {
  await page.goto('/pages/learn.html');
  const blocks = await page.evaluate(async () => {
    // 4800 samples at 48000 a second are 100 ms, rendered as fast as the machine can, without a
    // microphone.
    const graph = new OfflineAudioContext(2, 4800, 48000);
    await graph.audioWorklet.addModule('/vocal/src/capture-worklet.js');
    const capture = new AudioWorkletNode(graph, 'parole-capture');
    const blocks: [number, number][] = [];
    // Set before rendering starts, so that no block goes by unheard.
    capture.port.onmessage = ({ data }) => blocks.push([data.pcm.length, data.rms]);
    const tone = new ConstantSourceNode(graph, { offset: 0.5 });
    // The path must reach the destination, for a node that leads nowhere may not be rendered.
    tone.connect(capture).connect(graph.destination);
    tone.start();
    await graph.startRendering();
    // Messages come from the audio thread and may arrive after rendering has been reported as
    // finished.
    await new Promise((done) => setTimeout(done, 50));
    return blocks;
  });
  // 20 ms are 960 samples, and 4800 / 960 gives 5 blocks. Audio arrives in portions of 128, and
  // 960 is 7.5 of them, so the worklet must carry a remainder into the next block. The loudness of
  // a constant 0.5 is 0.5.
  expect(blocks).toEqual(Array(5).fill([960, 0.5]));
});

test('a message to the team arrives, or stays in the form', async ({ page }) => {
  await page.goto('/user_feedback.html');
  await page.getByLabel('Your message').fill('Où est la leçon 3 ?');
  await page.getByLabel('Your email').fill('lea@example.com');
  await page.route('**/cloud/table', (route) => route.abort());
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByRole('alert')).toBeVisible();
  await page.unroute('**/cloud/table');
  // Nothing is filled in again, so this succeeds only if the failed attempt has left the message
  // in the form.
  await page.getByRole('button', { name: 'Send' }).click();
  await expect(page.getByRole('heading', { name: 'your message has arrived' })).toBeVisible();
});

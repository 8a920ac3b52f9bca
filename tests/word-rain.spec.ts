/*
 * Plays the word rain with mouse, keyboard, touch and a faked voice, and checks score, missions
 * and messages. A test opens the game with the clock stopped, starts the round, lets it rain until
 * something waits for an answer, then reads from the game's own state what is asked and replies.
 * Because the clock moves only when a test runs it, words don't fall while the test is thinking.
 * One test lets the clock go on, since it records real sound.
 */
import type { Locator, Page } from '@playwright/test';
import type {} from '../src/games/rain/contract.ts';
import { runUntil, stopClock } from './kit/clock.ts';
import { fakeRecogniser, fakeVoices, refuseMicrophone, spoken } from './kit/fakes.ts';
import { expect, test } from './kit/test.ts';
import { returning } from './kit/visitor.ts';

/**
 * Leaves the page at the start button with the round not yet begun, so a test can still change
 * something before it starts. The clock is stopped before the page loads, which puts the game's
 * timers under control from their first tick.
 */
async function open(page: Page, query: string, locale = 'fr'): Promise<void> {
  await returning(page, locale, { korva_prep_v1: '{"pluie-de-mots":{"mode":"libre"}}' });
  await stopClock(page);
  await page.goto(`/learn/pluie-de-mots.html?${query}`);
  await page.locator('#gamePrep .btn-wide').click();
  await expect(page.locator('#ovStart')).toBeVisible();
}

const golden = (page: Page) => page.locator('#stage > .pl-item.gold:not(.pl-half)');

/** Lets it rain until something waits for an answer. */
const rain = (page: Page) =>
  runUntil(page, () => golden(page).or(page.locator('#replayBtn:visible')).first().isVisible());

const score = (page: Page) => page.locator('#score');
/**
 * Exact, because the text of one choice can be part of another.
 */
const choice = (page: Page, text: string) => page.locator('.pl-choice').getByText(text, { exact: true });

/** What the oldest golden item asks for. */
const asked = (page: Page) =>
  page.evaluate(() => {
    // The first golden item in the list is taken. There has to be one, or the read fails, so the
    // rain must have run before this is asked.
    const { text, word, sent } = window.KorvaPluie!.state.items.find(({ gold }) => gold)!;
    // An item without a sentence gives empty texts, so the result has the same fields in every
    // mission.
    const { fr = '', en = '' } = sent?.translations ?? {};
    return { text, hanzi: word?.hanzi ?? '', pinyin: sent?.pinyin ?? '', fr, en };
  });

/** Draws a character along the middle of its strokes. */
async function draw(page: Page, character: string): Promise<void> {
  // The stroke file is named after the code point in hexadecimal: 十 is U+5341 and gives
  // u5341.json.
  const file = `/data/hanzi/g/u${character.codePointAt(0)!.toString(16)}.json`;
  const { medians } = await page.evaluate(async (file) => (await fetch(file)).json(), file);
  const pad = page.locator('.pl-pad svg');
  // The pad comes in the game's time, so the clock has to run until it is there; only then can it
  // be measured.
  await runUntil(page, () => pad.isVisible());
  const { x, y, height } = (await pad.boundingBox())!;
  // The 1024 units of the drawing fill the height of the pad less a margin of 8 px on both sides.
  // A pad of 272 px gives a scale of 0.25.
  const scale = (height - 16) / 1024;
  // In the stroke data the second number grows upwards from -124, on the screen it grows
  // downwards, so it is taken from the bottom edge. On a pad of 272 px the point 512, 388 lands
  // 136 px from the left and 136 px from the top, in the middle.
  const place = ([right, up]: [number, number]) =>
    [x + 8 + right * scale, y + height - 8 - (up + 124) * scale] as const;
  // One press and release for each stroke. Moving to the first point before pressing keeps the way
  // between two strokes from being drawn.
  for (const [first, ...rest] of medians as [number, number][][]) {
    await page.mouse.move(...place(first!));
    await page.mouse.down();
    for (const point of rest) await page.mouse.move(...place(point));
    await page.mouse.up();
  }
}

/** What the game has asked the learner to find by ear. */
async function heard(page: Page): Promise<Locator> {
  // A record with nothing in it has no last entry, so the first words are awaited before the text
  // is read.
  await expect.poll(async () => (await spoken(page)).length).toBeGreaterThan(0);
  const { text } = (await spoken(page)).at(-1)!;
  // The anchors keep a longer word that contains the one asked for from being clicked in its
  // place.
  return page.locator('.pl-item.tap:not(.pl-half)').filter({ hasText: new RegExp(`^${text}$`) });
}

/**
 * One way to answer for each mission, by mouse or by filling in. The names are the ones the
 * address takes in modes, so adding an entry here also adds a test.
 */
const answers: Record<string, (page: Page) => Promise<void>> = {
  say: (page) => page.locator('#saidBtn').click(),
  async translate(page) {
    const { hanzi } = await asked(page);
    // A wrong choice comes first. It must bring no point, and the item must still take the right
    // one afterwards.
    const wrong = page.locator('.pl-choice').filter({ hasNotText: new RegExp(`^${hanzi}$`) });
    await wrong.first().click();
    await expect(score(page)).toHaveText('0');
    await choice(page, hanzi).click();
  },
  async write(page) {
    await draw(page, (await asked(page)).text);
    // The clock stands still while the strokes are drawn, so what the game does after the last one
    // needs this half second.
    await page.clock.runFor(500);
  },
  async copy(page) {
    const field = page.locator('.pl-copy input');
    // A wrong transcription is tried before the right one, and the score has to stay at 0.
    await field.fill('ni hao ma');
    await field.press('Enter');
    await expect(score(page)).toHaveText('0');
    await field.fill((await asked(page)).pinyin);
    await field.press('Enter');
  },
  async readTranslate(page) {
    // Two steps for one point: first the sentence is said, then its meaning is chosen. It is the
    // French one, as the page was opened in French.
    await page.locator('#saidBtn').click();
    await choice(page, (await asked(page)).fr).click();
  },
  readAll: (page) => golden(page).first().click(),
  listen: async (page) => (await heard(page)).first().click(),
};

for (const [mission, answer] of Object.entries(answers))
  test(`mission ${mission} takes a real answer`, async ({ page }) => {
    await fakeVoices(page);
    await open(page, `asr=manual&modes=${mission}`);
    await page.locator('#ovStart').click();
    await rain(page);
    await answer(page);
    // Some answers contain a wrong try as well, so exactly 1 also says that it wasn't counted.
    await expect(score(page)).toHaveText('1');
  });

test('hears what is said, and goes on by hand where nothing can hear', async ({ page }) => {
  await fakeRecogniser(page);
  await open(page, 'asr=webspeech&modes=say,example');
  // The function runs in the browser and can't see the test's variables, so text and flag are
  // handed over together as one value.
  const hear = (text: string, final = true) =>
    page.evaluate(([text, final]) => window.__recogniser!.say(text, final), [text, final] as const);
  await page.locator('#ovStart').click();
  await rain(page);
  // As long as something listens, the button for answering by hand gives no point; at the end of
  // the test it does.
  await page.locator('#saidBtn').click();
  await expect(score(page)).toHaveText('0');
  for (const points of ['1', '2', '3']) {
    await rain(page);
    const { text, hanzi } = await asked(page);
    // A result that isn't final yet is enough, and a sound before the word does no harm: for 爱 the
    // game hears 嗯爱.
    await hear(`嗯${hanzi || text}`, false);
    await expect(score(page)).toHaveText(points);
  }
  await expect(page.locator('#hudMission')).toContainText('Fais une phrase');
  await rain(page);
  const { text } = await asked(page);
  // The bare word comes first and the sentence with it second. Together they take the score from 3
  // to 4, one point and not two.
  await hear(text);
  await hear(`我们说${text}。`);
  await expect(score(page)).toHaveText('4');

  await page.evaluate(() => window.__recogniser!.fail('network'));
  await expect(page.locator('.pl-controls')).toContainText('ne répond pas');
  // What needs a voice gives way to what doesn't.
  await page.clock.runFor(27_000);
  await rain(page);
  // Recognition has failed, so the same button that was ignored at the start now brings the fifth
  // point.
  await page.locator('#saidBtn').click();
  await expect(score(page)).toHaveText('5');
});

test('sends short recordings where the web recognises speech, until it stops answering', async ({ page }) => {
  // Holds for the first recording alone: the route clears it as soon as that one is handled, and
  // later requests get a 503.
  let isThere = true;
  await page.route('**/asr', async (route) => {
    const { audioWavBase64 } = route.request().postDataJSON();
    // A WAV file begins with the four letters RIFF, so this tells that real sound was sent and not
    // an empty or raw body.
    expect(Buffer.from(audioWavBase64, 'base64').subarray(0, 4).toString()).toBe('RIFF');
    // The reply is what the game is asking for at this moment, so the first recording counts as
    // said correctly.
    if (isThere) await route.fulfill({ json: { text: (await asked(page)).text } });
    else await route.fulfill({ status: 503 });
    isThere = false;
  });
  await open(page, 'modes=readTranslate&level=2');
  // The microphone hears in its own time.
  await page.clock.resume();
  await page.locator('#ovStart').click();
  // The question about the meaning is the second step, so it shows that the first recording was
  // understood.
  await expect(page.locator('.pl-label')).toHaveText('Qu’est-ce que ça veut dire ?');
  await expect(page.locator('#micStatus')).toContainText('ne répond pas');

  // Nobody waits for it a second time.
  const asksAgain = await page.evaluate(() => {
    let starts = 0;
    const { tencent } = window.KorvaPluie!.engines;
    // The start of the engine is replaced by a counter. Pausing and going on would start it again
    // if the game still relied on it.
    Object.assign(tencent!, { start: () => starts++ });
    window.KorvaPluie!.pause(true);
    window.KorvaPluie!.pause(false);
    return starts;
  });
  expect(asksAgain).toBe(0);
});

test('opens no microphone for who hasn’t chosen to speak', async ({ page }) => {
  await open(page, 'modes=write,listen');
  // Replaced once the page has loaded and before the round starts, so a request for the microphone
  // during play would throw. The missions here are writing and listening, which need no speech.
  await page.evaluate(() => {
    navigator.mediaDevices.getUserMedia = () => {
      throw new Error('the microphone was opened');
    };
  });
  await page.locator('#ovStart').click();
  await rain(page);
  await expect(page.locator('#micStatus')).toContainText('tu n’as pas choisi l’oral');
});

test('plays a round with the keyboard alone, with the words and at the level of the lesson', async ({
  page,
}) => {
  await fakeVoices(page);
  await refuseMicrophone(page);
  // Put into the address as text, the list is joined with commas. The game must then hold these
  // five words, in this order.
  const words = ['安静', '把', '办', '搬', '帮助'];
  await open(page, `level=3&modes=translate,listen,copy,readTranslate,say&words=${words}&from=hsk3-01`, 'en');
  await expect(page).toHaveTitle('Word rain HSK 3 · KorvaNest');
  expect(await page.evaluate(() => window.KorvaPluie!.data.words.map(({ hanzi }) => hanzi))).toEqual(words);

  /** Goes on from button to button until this one has the focus. */
  async function press(button: Locator): Promise<void> {
    const target = button.first();
    // Twelve steps at most, so a button that can't be reached ends in a failed check and not in an
    // endless loop.
    for (let i = 0; i < 12 && !(await target.evaluate((one) => one === document.activeElement)); i++)
      await page.keyboard.press('Tab');
    await expect(target).toBeFocused();
    await page.keyboard.press('Enter');
  }
  const byKeys: typeof answers = {
    say: (page) => page.keyboard.press('Space'),
    translate: async (page) => press(choice(page, (await asked(page)).hanzi)),
    // Nothing is clicked or focused here: the text goes to whatever has the focus, so the game
    // must have put it in the field. The characters themselves are accepted as well as the pinyin.
    async copy(page) {
      await page.keyboard.insertText((await asked(page)).text);
      await page.keyboard.press('Enter');
    },
    async readTranslate(page) {
      await page.keyboard.press('Space');
      await press(choice(page, (await asked(page)).en));
    },
    listen: async (page) => press(await heard(page)),
  };
  await page.locator('#ovStart').press('Enter');
  for (let hits = 1; hits <= 15; hits++) {
    await rain(page);
    // The mission is read each time instead of being counted out, so the test doesn't depend on
    // when the game changes it.
    const mission = await page.evaluate(() => window.KorvaPluie!.state.mission!);
    await byKeys[mission]!(page);
    await expect(score(page)).toHaveText(String(hits));
  }
  await page.keyboard.press('p');
  await expect(page.locator('#ovTitle')).toHaveText('Game paused');
  await page.keyboard.press('Enter');
  // Enter has taken the pause off, and a minute without answers is enough to bring the round to
  // its end.
  await page.clock.runFor(60_000);
  await expect(page.locator('#ovTitle')).toHaveText('Great run!');
});

test.describe('on a phone', () => {
  // Tap needs a context with touch, so the tests in this group get one of their own.
  test.use({ viewport: { width: 360, height: 640 }, hasTouch: true, isMobile: true });

  test('plays by touch without voices, waits while it is left, and keeps the result', async ({ page }) => {
    await open(page, 'asr=manual&modes=say,translate,listen', 'zh-CN');
    await page.locator('#ovStart').tap();
    const byTouch: Record<string, () => Promise<void>> = {
      say: () => golden(page).tap(),
      translate: async () => choice(page, (await asked(page)).hanzi).tap(),
      // Without a voice the pinyin tells what to look for.
      async listen() {
        await expect(page.locator('#heard')).toContainText('没有中文语音');
        // A handle keeps hold of the element in the page, where a plain evaluate could only return
        // data. The game names the item itself, as there is no spoken text to look for.
        const target = await page.evaluateHandle(() => window.KorvaPluie!.listenTarget()!.el);
        await target.tap();
      },
    };
    for (let hits = 1; hits <= 9; hits++) {
      await rain(page);
      await byTouch[await page.evaluate(() => window.KorvaPluie!.state.mission!)]!();
      await expect(score(page)).toHaveText(String(hits));
    }

    await page.evaluate(() => {
      // The browser sets this property by itself, so the test lays its own value over it and sends
      // the event that the game waits for.
      Object.defineProperty(document, 'hidden', { value: true });
      document.dispatchEvent(new Event('visibilitychange'));
    });
    await expect(page.locator('#ovTitle')).toHaveText('游戏已暂停');
    // Longer than the minute that ended the keyboard round. If time went on during the pause, the
    // round would be over by now.
    await page.clock.runFor(90_000);
    // The same button that started the round takes it up again, and the nine hits must still be
    // there at the end.
    await page.locator('#ovStart').tap();
    await page.locator('#stopBtn').tap();
    await expect(page.locator('#ovTitle')).toHaveText('太棒了！');
    await expect(page.locator('#endHits')).toHaveText('9/9');
    const [day] = await page.evaluate(() =>
      Object.values(JSON.parse(localStorage.getItem('korva_game_days_v1')!)),
    );
    // The address names no level, and the result is kept under level 1. Nine hits in a single play
    // are also the best score so far.
    expect(day).toMatchObject({ game: 'pluie-de-mots', level: '1', plays: 1, hits: 9, misses: 0, best: 9 });

    // The phone is turned on its side for a new round. In a window 360 px high the whole button
    // has to be visible, not just its edge.
    await page.setViewportSize({ width: 740, height: 360 });
    await page.locator('#ovStart').tap();
    await rain(page);
    await expect(page.locator('#saidBtn')).toBeInViewport({ ratio: 1 });
  });

  test('gives time to choose a sentence in the smallest window', async ({ page }) => {
    await page.setViewportSize({ width: 320, height: 568 });
    await open(page, 'asr=manual&modes=readTranslate&level=3');
    await page.locator('#ovStart').tap();
    await rain(page);
    await page.locator('#saidBtn').tap();
    await expect(page.locator('.pl-choice')).toHaveCount(3);
    // The choices have to stay for these five seconds of game time; if they went earlier, the tap
    // would find nothing.
    await page.clock.runFor(5000);
    await choice(page, (await asked(page)).fr).tap();
    await expect(score(page)).toHaveText('1');
  });
});

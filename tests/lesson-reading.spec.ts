/*
 * Tries out the text and song steps of a lesson: reading aloud, saying phrases to a recogniser,
 * learning by heart and following lyrics. Each test first installs the voices, recogniser,
 * microphone or clock it needs and then opens the step, because the page has to find them when it
 * loads. The lesson keeps its own data except for the texts, which are replaced by short known
 * ones, so that scores and marks can be worked out. Opening the step again, or reloading, shows
 * what the lesson remembers.
 */
import type { Page } from '@playwright/test';
import { runUntil, stopClock } from './kit/clock';
import { fakeOrigin, fakeRecogniser, fakeVoices, refuseMicrophone, spoken, tone } from './kit/fakes';
import { expect, test } from './kit/test';

/**
 * One line of a text. The pinyin has one syllable for each Chinese character, separated by spaces,
 * and none for punctuation: 你好吗？ goes with three syllables.
 */
const line = (zh: string, py: string, fr: string, speaker?: string) => ({ zh, py, fr, speaker });
/**
 * The first story line holds two sentences, so practising by phrase and by whole line differ: 她叫小月
 * is a phrase of it, and the block needs both sentences.
 */
const content = {
  story: {
    title: '新学生',
    title_fr: 'Une nouvelle élève',
    paragraphs: [
      line('她叫小月。小月是学生。', 'tā jiào xiǎo yuè xiǎo yuè shì xué shēng', 'Elle s’appelle Xiaoyue.'),
      line('他叫大明。他是学生。', 'tā jiào dà míng tā shì xué shēng', 'Il s’appelle Daming.'),
    ],
  },
  dialogue: [
    {
      title: '你好！',
      turns: [
        line('你好！', 'nǐ hǎo', 'Bonjour !', '大明'),
        line('你好吗？', 'nǐ hǎo ma', 'Ça va ?', '小月'),
      ],
    },
  ],
  song: {
    title: '你好',
    lyrics: [line('你好，你好！', 'nǐ hǎo nǐ hǎo', 'Bonjour !'), line('再见！', 'zài jiàn', 'Au revoir !')],
  },
};

/** Opens a step of the first lesson, with texts of our own. */
const open = async (page: Page, step: string, more: object = {}) => {
  // Runs at each load, so the French labels that the tests look for are there after a reload too.
  await page.addInitScript(() => localStorage.setItem('korv_ui_locale_v1', 'fr'));
  // Fetches the real lesson and exchanges its `content` alone. `more` replaces whole members: a
  // `song` passed in takes the place of the one above, with nothing merged.
  await page.route('**/data/lecon/lecon-1.json', async (route) => {
    const lesson = await (await route.fetch()).json();
    await route.fulfill({ json: { ...lesson, content: { ...content, ...more } } });
  });
  await page.goto(`/learn/lecon.html?id=lecon-1&step=${step}`);
  await expect(page.locator('#viewStep')).toBeVisible();
};
/**
 * A name given as text matches as a part and regardless of case. The click fails if two buttons
 * fit, so the names have to be telling enough.
 */
const press = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).click();
const bar = (page: Page) => page.locator('#lmGuideBar');
const target = (page: Page) => bar(page).locator('.lm-target');

/** Listens, recalls, and says something to the recogniser. */
async function say(page: Page, text: string) {
  await press(page, 'Réécouter');
  const recall = page.getByRole('button', { name: 'Se rappeler' });
  // `count` does not wait: the recall step is taken if its button is in the dock at this moment
  // and skipped otherwise. While the learner recalls, no Chinese character may be visible in the
  // target.
  if (await recall.and(page.locator('.dock *')).count()) {
    await recall.click();
    await expect(target(page)).not.toContainText(/\p{Script=Han}/u);
    await press(page, 'Prêt à parler');
  }
  await bar(page).locator('[data-guide=mic]').click();
  // The stop button shows that listening has begun. Words said to the fake before that would reach
  // nobody.
  await expect(page.getByRole('button', { name: 'Arrêter' })).toBeVisible();
  await page.evaluate((text) => window.__recogniser!.say(text), text);
}

test('a text is read aloud from its first line to its last, and stops on a second press', async ({
  page,
}) => {
  // The speaking speed goes together with the stopped clock: the reading advances only as the test
  // moves the time.
  await fakeVoices(page, undefined, { perSecond: 2 });
  await stopClock(page);
  await open(page, 'texte');
  const lines = page.locator('.lm-line');
  const texts = await lines.locator('.hanzi').evaluateAll((all) =>
    all.map((one) => {
      // Takes the pinyin out of the page itself, since `textContent` would mix it with the
      // characters. What is left can be compared with what the voice was given.
      for (const pinyin of one.querySelectorAll('rt')) pinyin.remove();
      return one.textContent;
    }),
  );
  const read = page.getByRole('button', { name: 'Écouter le dialogue, ligne par ligne' });
  await read.click();
  // Seeing the second line marked shows that the mark moves along; the button's `data-on` then
  // tells when the reading is over. The comparison wants each line once and in order.
  await runUntil(page, () => lines.nth(1).and(page.locator('.lm-reading')).isVisible());
  await runUntil(page, async () => (await read.getAttribute('data-on')) === '0');
  expect((await spoken(page)).map(({ text }) => text)).toEqual(texts);

  await read.click();
  await read.click();
  // Counted after the second press, so what the first press may have started is included. Five
  // seconds later nothing may have been added.
  const before = (await spoken(page)).length;
  await page.clock.runFor(5000);
  expect(await spoken(page)).toHaveLength(before);

  await press(page, 'Traduction');
  await expect(lines.first().locator('.lm-fr')).toBeVisible();
  await press(page, 'J’ai lu le texte ✓');
  await expect(page.locator('#lmLyrics')).toBeVisible();
  // A fresh load of the same step has to remember both that the text was read and that the
  // translation was switched on.
  await open(page, 'texte');
  await expect(page.getByRole('button', { name: '✓ Texte lu' })).toBeVisible();
  await expect(lines.first().locator('.lm-fr')).toBeVisible();
});

test('a phrase is said, marked, said again and passed, and no trouble takes its score back', async ({
  page,
}) => {
  await fakeVoices(page);
  await fakeRecogniser(page);
  await open(page, 'texte');
  await press(page, 'À voix haute');
  // 她 is the one character marked right here, which leaves the score under the 70 % that the next
  // phrase asks for.
  await say(page, '她好');
  await expect(target(page).locator('.lm-ok')).toHaveText('她');
  await expect(target(page).locator('.lm-miss')).toHaveText(['叫', '小']);
  await page.getByRole('button', { name: 'Suiv. →' }).press('Enter');
  await expect(page.getByText('Atteins 70 % avant de continuer.')).toBeVisible();

  // 他 and 她 sound alike, so the phrase counts as fully right although the character differs.
  await say(page, '他叫小月');
  await expect(bar(page)).toContainText('100%');
  await press(page, 'Répéter');
  // The recogniser fails during a further try. The learner sees the trouble, but the 100 % stay
  // and the way to phrase 2 remains open.
  await page.evaluate(() => window.__recogniser!.fail('network'));
  await expect(bar(page)).toContainText('Micro indisponible');
  await expect(bar(page)).toContainText('100%');
  await press(page, 'Suiv. →');
  await expect(bar(page)).toContainText('2 / ');

  await page.reload();
  await press(page, 'À voix haute');
  await expect(bar(page)).toContainText('100%');
});

test('a whole line waits for its pauses, and a late answer counts for nothing else', async ({ page }) => {
  await fakeVoices(page);
  await fakeRecogniser(page);
  // Gives 40 phrases a passing 80 %, more than the text has, so that whole lines are open from the
  // start. The script runs at each load and therefore writes only while no progress is stored, or
  // it would wipe out later results.
  await page.addInitScript(() => {
    const scores = Object.fromEntries(Array.from({ length: 40 }, (_, i) => [`phrase:${i}`, { pct: 80 }]));
    const progress = { 'lecon-1': { _guide: { texte: { at: 1, scores } } } };
    if (!localStorage.getItem('korva_lecon_progress_v1'))
      localStorage.setItem('korva_lecon_progress_v1', JSON.stringify(progress));
  });
  await open(page, 'texte');
  await press(page, 'À voix haute');
  await press(page, 'Blocs →');
  // Says the first sentence alone. The recogniser must go on listening, and the second sentence
  // then completes the line to 100 %.
  await say(page, '她叫小月');
  await expect(page.getByRole('button', { name: 'Arrêter' })).toBeVisible();
  await page.evaluate(() => window.__recogniser!.say('小月是学生'));
  await expect(bar(page)).toContainText('100%');

  await press(page, 'Suiv. →');
  await say(page, '我');
  await press(page, 'Phrases');
  await page.evaluate(() => window.__recogniser!.say('他叫大明他是学生'));
  await expect(bar(page)).toContainText('80%');
  await press(page, 'À voix haute');
  await page.getByText('Progression par ligne').click();
  await expect(page.locator('.lm-journal li').first()).toContainText('validée');
  await expect(page.locator('.lm-journal .j-new')).toHaveCount((await page.locator('.lm-line').count()) - 1);
});

// In the first case there is no recogniser and the microphone is refused. In the second a
// recogniser exists but reports nothing, neither a result nor an error, so the page has to give up
// waiting by itself.
for (const [without, isDeaf, trouble] of [
  ['recogniser, microphone or voice', false, 'Accès au micro refusé.'],
  ['an answer from the recogniser', true, 'Micro indisponible'],
] as const)
  test(`without ${without} the learner judges alone and goes on`, async ({ page }) => {
    await refuseMicrophone(page);
    await page.addInitScript((isDeaf) => {
      class Deaf {
        start() {}
        stop() {}
      }
      // A browser may offer the recogniser under either name, so both are overwritten.
      Object.assign(window, {
        SpeechRecognition: undefined,
        webkitSpeechRecognition: isDeaf ? Deaf : undefined,
      });
    }, isDeaf);
    await stopClock(page);
    await open(page, 'texte');
    await press(page, 'À voix haute');
    await press(page, 'Réécouter');
    await press(page, 'Se rappeler');
    await press(page, 'Prêt à parler');
    await press(page, 'Lire');
    // Moves the stopped clock until the message shows, without assuming how long the page waits.
    // After it, the learner's own judgement is enough to reach phrase 2.
    await runUntil(page, () => page.getByText(trouble).isVisible());
    await press(page, 'Correct');
    await press(page, 'Suiv. →');
    await expect(bar(page)).toContainText('2 / ');
  });

test('a recording can be heard again and waits for the learner’s own judgement', async ({ page }) => {
  await fakeVoices(page);
  await page.addInitScript(() => {
    Object.assign(window, { SpeechRecognition: undefined, webkitSpeechRecognition: undefined });
  });
  await open(page, 'texte');
  await press(page, 'À voix haute');
  await press(page, 'Réécouter');
  await press(page, 'Se rappeler');
  await press(page, 'Prêt à parler');
  await press(page, 'Lire');
  // Real time, since the clock runs in this test: the recording needs some length to be played
  // back.
  await page.waitForTimeout(300);
  await press(page, 'Arrêter');
  await expect(bar(page)).toContainText('Essai enregistré — évalue-le toi-même');
  await press(page, 'Mon essai');
  // A position above 0 shows that the recording really plays, not merely that a player exists.
  await expect
    .poll(() => page.evaluate(() => document.querySelector('audio')!.currentTime))
    .toBeGreaterThan(0);
  await press(page, 'Facile');
  await expect(bar(page)).toContainText('90%');
});

test('a line is learned by heart by keyboard, with hints that show more and more', async ({ page }) => {
  await fakeVoices(page);
  await open(page, 'texte');
  await page.getByRole('button', { name: 'De mémoire' }).press('Enter');
  await page.getByRole('button', { name: 'Réécouter' }).press('Enter');
  const hint = bar(page).locator('[data-guide=reveal]');
  // Strips the dots and full stops, so that only revealed characters remain; an empty string means
  // that the line is still hidden.
  const shown = async () => (await target(page).textContent())!.replace(/[·。]/g, '');
  expect(await shown()).toBe('');
  // The hints build up: the first character with its pinyin, then the translation, then the whole
  // line of nine characters.
  await hint.press('Enter');
  expect(await shown()).toBe('她');
  await expect(bar(page).locator('.pinyin')).toBeVisible();
  await hint.press('Enter');
  await expect(bar(page)).toContainText('Elle s’appelle');
  await hint.press('Enter');
  expect(await shown()).toBe('她叫小月小月是学生');
  await page.getByRole('button', { name: 'Correct' }).press('Enter');
  // Enter is pressed without choosing a button, so the focus must already be where it leads on to
  // the next line.
  await page.keyboard.press('Enter');
  await expect(bar(page)).toContainText('2 / ');
});

test('a song without a recording is read in time, and its step stays done', async ({ page }) => {
  await fakeVoices(page);
  await stopClock(page);
  await open(page, 'chanson');
  await press(page, '▶ Lecture guidée');
  const line = page.locator('.lm-lyric');
  await expect(line.nth(0)).toHaveClass(/\bon\b/);
  // After 5.2 seconds the first line has to be over. Five seconds for each line are then plenty to
  // reach the end, and the voice must have been asked once per line.
  await page.clock.runFor(5200);
  await expect(line.nth(1)).toHaveClass(/\bon\b/);
  await expect(line.nth(0)).toHaveClass(/past/);
  await page.clock.runFor(5000 * (await line.count()));
  await expect(page.getByRole('button', { name: '↻ Rejouer' })).toBeVisible();
  expect(await spoken(page)).toHaveLength(await line.count());
  await press(page, 'J’ai écouté la chanson ✓');
  await open(page, 'chanson');
  await expect(page.getByRole('button', { name: '✓ Chanson écoutée' })).toBeVisible();
});

test('lyrics follow the recording, and a line is practised from its own part of it', async ({ page }) => {
  await fakeRecogniser(page);
  // Lines start at 0, 1 and 2 seconds of a recording of 4 seconds, so the position alone tells
  // which line is playing.
  const lyrics = [0, 1, 2].map((t) => ({ t, zh: '你好吗', py: 'nǐ hǎo ma', fr: 'Ça va ?' }));
  await fakeOrigin(page, 'https://media.test', { '/song.wav': tone(4) });
  await open(page, 'chanson', { song: { url: 'https://media.test/song.wav', lyrics } });
  const song = page.locator('#lmSongAudio');
  const at = () => song.evaluate((audio: HTMLAudioElement) => audio.currentTime);
  const paused = () => song.evaluate((audio: HTMLAudioElement) => audio.paused);
  await page.locator('.lm-lyric').nth(2).click();
  await expect(page.locator('.lm-lyric').nth(2)).toHaveClass(/\bon\b/);
  expect(await at()).toBeGreaterThanOrEqual(2);

  await press(page, 'À voix haute');
  // Opening the practice has to pause the song, or it would play on beneath the single line.
  expect(await paused()).toBe(true);
  await press(page, 'Réécouter');
  await expect.poll(at).toBeGreaterThan(0.5);
  await expect.poll(paused).toBe(true);
  // The first line ends at 1 second, where the second begins. The limit leaves some room for a
  // late stop, but not enough to play the second line through.
  expect(await at()).toBeLessThan(1.6);
});

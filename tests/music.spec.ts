/*
 * Follows the background music through one visit: off, chosen, silenced by speech, microphone and
 * recogniser, kept over a page load and turned off again. The music's player isn't looked for in
 * the document; a wrapped Audio class notes each player as it is made, and loudness reads its
 * volume. The page's clock is stopped, so becomes moves it on until the volume is the expected
 * one.
 */
import type { Page } from '@playwright/test';
import type {} from '../src/games/music/bgm';
import type {} from '../src/lib/speech/recogniser';
import { runUntil, stopClock } from './kit/clock';
import { fakeRecogniser, fakeVoices } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

declare global {
  interface Window {
    __players: HTMLAudioElement[];
  }
}

/** Opens a practice page and counts what is fetched of the music. */
async function practise(page: Page) {
  // Filled by the listener after the return as well, so a later check sees requests made since.
  // The listener is set before goto to catch those of the page load.
  const fetched: string[] = [];
  page.on('request', (request) => {
    if (request.url().includes('/audio/bgm/')) fetched.push(request.url());
  });
  await page.goto('/learn/training-run.html');
  await page.locator('#bgmBtn').waitFor();
  return fetched;
}

/** How loud the music is; nothing while it doesn't play. */
const loudness = (page: Page) =>
  page.evaluate(() => {
    const player = window.__players.find(({ src }) => src.includes('/bgm/'));
    // Rounded to whole per cent, so that a volume of 0.45 compares as 45. Undefined means paused
    // or not there at all; 0 means playing, but silent.
    return player && !player.paused ? Math.round(player.volume * 100) : undefined;
  });

test('music is off until wanted, silent under every other sound, and stays chosen', async ({ page }) => {
  await stopClock(page);
  await returning(page, 'en');
  await fakeVoices(page, undefined, { perSecond: 2 });
  await fakeRecogniser(page);
  // An init script runs before the page's own scripts and again on each navigation, so the list
  // starts empty with every page.
  await page.addInitScript(() => {
    window.__players = [];
    const Player = window.Audio;
    // Behaves like the browser's Audio but remembers each instance.
    window.Audio = class extends Player {
      constructor(src?: string) {
        super(src);
        window.__players.push(this);
      }
    };
  });
  const becomes = (volume?: number) => runUntil(page, async () => (await loudness(page)) === volume);
  const fetched = await practise(page);
  const button = page.getByRole('button', { name: 'Music settings' });
  await expect(button).toHaveAttribute('aria-pressed', 'false');
  // A click somewhere on the page could let music start; as none was chosen, nothing of it may
  // even be fetched.
  await page.locator('#app').click({ position: { x: 2, y: 2 } });
  expect(fetched).toEqual([]);

  await button.click();
  await page.getByRole('menuitemradio', { name: 'piano meadow theme' }).click();
  await becomes(45);
  expect(fetched.length).toBeGreaterThan(0);

  await page.evaluate(() => speechSynthesis.speak(new SpeechSynthesisUtterance('你好吗？')));
  // Waits for 0, not for undefined: the player goes on under the voice and comes back to 45
  // afterwards.
  await becomes(0);
  await becomes(45);
  // A microphone must not hear it either.
  await page.evaluate(async () => {
    const stream = await navigator.mediaDevices.getUserMedia({ audio: true });
    // Stopping the track is what gives the microphone back; the timer runs on the page's stopped
    // clock, like the fading.
    setTimeout(() => stream.getTracks()[0]!.stop(), 2000);
  });
  await becomes(0);
  await becomes(45);

  await page.evaluate(() => new window.webkitSpeechRecognition!().start());
  await becomes(0);
  // A recognised sentence ends the listening, and the music may return.
  await page.evaluate(() => window.__recogniser!.say('你好'));
  await becomes(45);

  await practise(page);
  await expect(button).toHaveAttribute('aria-pressed', 'true');
  // After the new page load the choice is still shown on the button, yet nothing plays until the
  // first key press.
  expect(await loudness(page)).toBeUndefined();
  await page.keyboard.press('Shift');
  await becomes(45);

  await button.click();
  await page.getByRole('button', { name: 'Turn the music off' }).click();
  await becomes(undefined);
  await page.goto('/learn/training.html');
  // Waits for the music's script to be there; without this, the missing button could simply mean
  // that it hadn't run yet.
  await page.waitForFunction(() => window.KorvaBgm);
  await expect(button).toHaveCount(0);
});

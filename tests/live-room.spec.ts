import type { Browser, Page } from '@playwright/test';
import type { Booked, Lesson, Offer } from '../src/live/class-room';
import { expect, test } from './kit/test';

declare global {
  interface Window {
    /** Everything that the page got from microphone and camera. */
    __tracks: MediaStreamTrack[];
  }
}

// Few rooms are open at a time, so all this happens in one lesson.
test.describe.configure({ mode: 'serial' });
test.setTimeout(120_000);

let booked: { number: number; learner: string; teacher: string };

/** Asks the cloud function of the lessons with the login of a page. */
const ask = <T>(page: Page, data: object) =>
  page.evaluate(async (data) => {
    const app = await window.KorvaCloud!.init();
    return (await app.callFunction({ name: 'class-room', data })).result as T;
  }, data);

async function newPage(browser: Browser): Promise<Page> {
  return (await browser.newContext()).newPage();
}

async function enter(browser: Browser, address: string): Promise<Page> {
  const page = await newPage(browser);
  await page.goto(address);
  await page.locator('#enter').click();
  await expect(page.locator('#room')).toBeVisible();
  return page;
}

/** What arrives from the other one within a second and a half: pictures, their shape, and how loud it is. */
const received = (page: Page) =>
  page.evaluate(async () => {
    const picture = document.querySelector<HTMLVideoElement>('#remote [data-of="other"]');
    const frames = () => picture?.getVideoPlaybackQuality().totalVideoFrames ?? 0;
    const before = frames();
    const context = new AudioContext();
    const analyser = context.createAnalyser();
    const sound = document.querySelector('audio')!.srcObject as MediaStream;
    context.createMediaStreamSource(sound).connect(analyser);
    const wave = new Float32Array(analyser.fftSize);
    let loudness = 0;
    for (let i = 0; i < 60; i++) {
      await new Promise((done) => setTimeout(done, 25));
      analyser.getFloatTimeDomainData(wave);
      loudness = Math.max(loudness, ...wave);
    }
    await context.close();
    return {
      moves: frames() > before + 2,
      isWide: !!picture && picture.videoWidth / picture.videoHeight > 1.5,
      isHeard: loudness > 0.05,
    };
  });

test.beforeAll(async ({ browser }) => {
  const page = await newPage(browser);
  await page.goto('/learn/live.html');
  const [offer] = (await ask<{ offers: Offer[] }>(page, { action: 'offers' })).offers;
  const book = { action: 'book', offer_id: offer!.id, slot_at: offer!.times[0] };
  const { booking_id: number } = await ask<Booked>(page, book);
  const [lesson] = (await ask<{ lessons: Lesson[] }>(page, { action: 'lessons' })).lessons;
  const mails: { text: string }[] = await (await page.request.get('/dev/mail.json')).json();
  const token = mails.find(({ text }) => text.startsWith(`#${number} `))!.text.match(/tok=(\w+)/)![1];
  booked = {
    number,
    learner: `/learn/live.html?b=${number}&code=${lesson!.join_code}&lang=en`,
    teacher: `/learn/live.html?b=${number}&tok=${token}&lang=en`,
  };
});

test('teacher and learner see and hear each other, and off is off', async ({ browser }) => {
  const learner = await enter(browser, booked.learner);
  await expect(learner.locator('#status')).toHaveText('Waiting for your teacher…');
  const teacher = await enter(browser, booked.teacher);
  for (const page of [learner, teacher]) {
    await expect(page.locator('#status')).toHaveText('In the room');
    await expect.poll(() => received(page)).toEqual({ moves: true, isWide: false, isHeard: true });
  }

  await learner.locator('#mic').click();
  await expect(learner.locator('#mic')).toHaveText('Mic off');
  await expect.poll(() => received(teacher)).toEqual({ moves: true, isWide: false, isHeard: false });
  await learner.locator('#cam').click();
  await expect(teacher.locator('#remote video')).toHaveCount(0);
  await expect(teacher.locator('#status')).toHaveText('In the room');

  // A shared screen takes the place of the picture, also of one that is off, and gives it back.
  await learner.locator('#share').click();
  await expect.poll(() => received(teacher)).toEqual({ moves: true, isWide: true, isHeard: false });
  await learner.locator('#share').click();
  await expect(teacher.locator('#remote video')).toHaveCount(0);
  await learner.locator('#cam').click();
  await learner.locator('#mic').click();
  await expect.poll(() => received(teacher)).toEqual({ moves: true, isWide: false, isHeard: true });

  await teacher.locator('#quit').click();
  await expect(learner.locator('#status')).toHaveText('Waiting for your teacher…');
  await expect(learner.locator('#remote video')).toHaveCount(0);
  await expect(teacher.locator('#booking')).toHaveValue(String(booked.number));
});

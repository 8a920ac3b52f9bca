/*
 * Holds a lesson between real browser pages and measures what arrives on the other side.
 * `beforeAll` books one lesson and keeps the addresses of learner and teacher in `booked`, and the
 * page that booked it in `home`, whose login is needed again at the end. `newPage` wraps the
 * browser's devices and connections before the site loads, so that the tests can count open tracks
 * and cut connections; `enter` goes through the door, and `received` looks and listens. The tests
 * share the lesson and depend on their order: the last one withdraws the guardian's agreement,
 * after which the learner can't enter any more.
 */
import type { Browser, Page, WebSocketRoute } from '@playwright/test';
import type { Booked, Lesson, Offer, RoomCredentials } from '../src/live/class-room';
import { expect, test } from './kit/test';

declare global {
  interface Window {
    /** Everything that the page got from microphone and camera. */
    __tracks: MediaStreamTrack[];
    /** The connections of the page to the other one. */
    __connections: RTCPeerConnection[];
  }
}

// Few rooms are open at a time, so all this happens in one lesson.
test.describe.configure({ mode: 'serial' });
// One patient check may take 30 seconds and a test makes several of them, so Playwright's usual
// limit of 30 seconds per test would be too short.
test.setTimeout(120_000);

let booked: { number: number; learner: string; teacher: string };
/** Where the lesson was booked. */
let home: Page;

/** Asks the cloud function of the lessons with the login of a page. */
const ask = <T>(page: Page, data: object) =>
  page.evaluate(async (data) => {
    // The type `T` is only a promise of the caller; nothing checks the result against it.
    const app = await window.KorvaCloud!.init();
    return (await app.callFunction({ name: 'class-room', data })).result as T;
  }, data);

/** A page of somebody else. Devices that `broken` names by their errors don't work. */
async function newPage(browser: Browser, broken: { audio?: string; video?: string } = {}): Promise<Page> {
  const page = await (await browser.newContext()).newPage();
  // Has to be registered before the first `goto`, since it takes effect with the next load. It
  // runs again on each load, so both lists then start empty.
  await page.addInitScript((broken) => {
    window.__tracks = [];
    const devices = navigator.mediaDevices;
    // The browser's own function is kept before it is replaced, and bound, because it fails when
    // called without its `mediaDevices`.
    const ask = devices.getUserMedia.bind(devices);
    devices.getUserMedia = async (wanted) => {
      // Fails only if the broken device is asked for: with a broken camera, a request for sound
      // alone still succeeds. If both are broken, the error of the microphone is the one thrown.
      for (const kind of ['audio', 'video'] as const)
        if (wanted?.[kind] && broken[kind]) throw new DOMException('Failed', broken[kind]);
      const stream = await ask(wanted);
      window.__tracks.push(...stream.getTracks());
      return stream;
    };
    window.__connections = [];
    window.RTCPeerConnection = class extends RTCPeerConnection {
      constructor() {
        super();
        // Kept in the order of their creation, so the last entry is the newest connection.
        window.__connections.push(this);
      }
    };
  }, broken);
  return page;
}

/**
 * A track stays `live` until it is stopped, even when it is muted or switched off. An empty list
 * therefore means that the devices were really released. Shared screens aren't counted, as they
 * don't come from `getUserMedia`.
 */
const devicesInUse = (page: Page) =>
  page.evaluate(() =>
    window.__tracks.filter(({ readyState }) => readyState === 'live').map(({ kind }) => kind),
  );

async function enter(browser: Browser, address: string): Promise<Page> {
  const page = await newPage(browser);
  await page.goto(address);
  await page.locator('#enter').click();
  // Waits for the room only, not for the other person, who may not be there yet.
  await expect(page.locator('#room')).toBeVisible();
  return page;
}

/** A busy machine takes its time to find the way from one page to the other. */
const patiently = { timeout: 30_000 };

/** What arrives from the other one within a second and a half: pictures, their shape, and how loud it is. */
const received = (page: Page) =>
  page.evaluate(async () => {
    const picture = document.querySelector<HTMLVideoElement>('#remote [data-of="other"]');
    // Without a picture the count stays 0, so `moves` comes out false instead of failing.
    const frames = () => picture?.getVideoPlaybackQuality().totalVideoFrames ?? 0;
    const before = frames();
    const context = new AudioContext();
    const analyser = context.createAnalyser();
    const sound = document.querySelector('audio')?.srcObject as MediaStream | undefined;
    // With no sound to connect, the analyser delivers silence and the loudness stays 0.
    if (sound) context.createMediaStreamSource(sound).connect(analyser);
    const wave = new Float32Array(analyser.fftSize);
    let loudness = 0;
    // 60 rounds of 25 ms make the second and a half. The analyser holds 2048 samples by default,
    // about 43 ms at 48 kHz, so no sound slips through between two rounds.
    for (let i = 0; i < 60; i++) {
      await new Promise((done) => setTimeout(done, 25));
      analyser.getFloatTimeDomainData(wave);
      loudness = Math.max(loudness, ...wave);
    }
    // This function is polled, and a browser allows only so many open audio contexts.
    await context.close();
    // Three new frames or more count as moving. The limit of 1.5 separates a 4:3 camera (1.33)
    // from a 16:9 screen (1.78); a picture without a size yet is not wide.
    return {
      moves: frames() > before + 2,
      isWide: !!picture && picture.videoWidth / picture.videoHeight > 1.5,
      isHeard: loudness > 0.05,
    };
  });

test.beforeAll(async ({ browser }) => {
  const page = await newPage(browser);
  home = page;
  await page.goto('/learn/live.html');
  const [offer] = (await ask<{ offers: Offer[] }>(page, { action: 'offers' })).offers;
  const book = { action: 'book', offer_id: offer!.id, slot_at: offer!.times[0] };
  const { booking_id: number } = await ask<Booked>(page, book);
  const [lesson] = (await ask<{ lessons: Lesson[] }>(page, { action: 'lessons' })).lessons;
  const mails: { text: string }[] = await (await page.request.get('/dev/mail.json')).json();
  // The teacher's token is found only in the mail. As in the booking tests, the space after the
  // number keeps `#1` from matching `#12`.
  const token = mails.find(({ text }) => text.startsWith(`#${number} `))!.text.match(/tok=(\w+)/)![1];
  booked = {
    number,
    learner: `/learn/live.html?b=${number}&code=${lesson!.join_code}&lang=en`,
    teacher: `/learn/live.html?b=${number}&tok=${token}&lang=en`,
  };
});

test('teacher and learner see and hear each other, and off is off', async ({ browser }) => {
  // The learner enters first, so that the waiting message can be seen before the teacher comes.
  const learner = await enter(browser, booked.learner);
  await expect(learner.locator('#status')).toHaveText('Waiting for your teacher…');
  const teacher = await enter(browser, booked.teacher);
  for (const page of [learner, teacher]) {
    await expect(page.locator('#status')).toHaveText('In the room');
    // All three values must be right in the same measurement, which is repeated until they are.
    await expect.poll(() => received(page), patiently).toEqual({ moves: true, isWide: false, isHeard: true });
  }

  await learner.locator('#mic').click();
  await expect(learner.locator('#mic')).toHaveText('Mic off');
  // Muting takes away the sound only; the picture has to keep moving.
  await expect.poll(() => received(teacher)).toEqual({ moves: true, isWide: false, isHeard: false });
  await learner.locator('#cam').click();
  await expect(teacher.locator('#remote video')).toHaveCount(0);
  await expect(teacher.locator('#status')).toHaveText('In the room');

  // A shared screen takes the place of the picture, also of one that is off, and gives it back.
  await learner.locator('#share').click();
  // Microphone and camera are both still off here, so the wide picture can only be the screen, and
  // it must come without sound.
  await expect.poll(() => received(teacher)).toEqual({ moves: true, isWide: true, isHeard: false });
  await learner.locator('#share').click();
  await expect(teacher.locator('#remote video')).toHaveCount(0);
  await learner.locator('#cam').click();
  await learner.locator('#mic').click();
  await expect.poll(() => received(teacher)).toEqual({ moves: true, isWide: false, isHeard: true });

  await teacher.locator('#quit').click();
  await expect(learner.locator('#status')).toHaveText('Waiting for your teacher…');
  await expect(learner.locator('#remote video')).toHaveCount(0);
  // The number stays in the form, ready for entering again.
  await expect(teacher.locator('#booking')).toHaveValue(String(booked.number));
});

test('a lost connection comes back, and whoever enters again takes their own place', async ({ browser }) => {
  const teacher = await enter(browser, booked.teacher);
  const learner = await newPage(browser);
  const lines: WebSocketRoute[] = [];
  // Set up before the page loads, or its first line would go unseen. Traffic passes on to the real
  // server, and each new line adds an entry, so the list also counts the reconnections.
  await learner.routeWebSocket(/\/live\/room/, (line) => {
    lines.push(line);
    line.connectToServer();
  });
  await learner.goto(booked.learner);
  await learner.locator('#enter').click();
  const bothMeet = async (page = learner) => {
    for (const one of [page, teacher]) {
      await expect(one.locator('#status')).toHaveText('In the room');
      await expect.poll(() => received(one), patiently).toMatchObject({ moves: true, isHeard: true });
    }
  };
  await bothMeet();

  // The line to the server.
  await lines[0]!.close();
  // Two lines mean that the page came back by itself, exactly once.
  await expect.poll(() => lines.length).toBe(2);
  await bothMeet();

  // Sound and picture, of which only the other side notices.
  const connections = () => learner.evaluate(() => window.__connections.length);
  // Counted here and not assumed, since the connections made so far are not what this step is
  // about. Exactly one more has to follow.
  const before = await connections();
  await learner.evaluate(() => window.__connections.at(-1)!.close());
  await expect.poll(connections).toBe(before + 1);
  await bothMeet();

  // The same address in a fresh browser. The older page must go back to the door and release its
  // devices, while the teacher stays and meets the new one.
  const again = await enter(browser, booked.learner);
  await expect(learner.locator('#err')).toHaveText('You are in this lesson on another screen now.');
  await expect(learner.locator('#entry')).toBeVisible();
  expect(await devicesInUse(learner)).toEqual([]);
  await bothMeet(again);
});

test('without microphone or camera there is a way on, and none stays open at the door', async ({
  browser,
}) => {
  // Each case holds the broken devices, the reason shown, the button that leads on, and the
  // devices that are open after joining that way.
  const cases = [
    [{ video: 'NotFoundError' }, 'No camera found.', 'Join without camera', ['audio']],
    [{ audio: 'NotReadableError' }, 'The microphone doesn’t answer', 'Join without microphone', ['video']],
    [
      { audio: 'NotAllowedError', video: 'NotAllowedError' },
      'blocks the camera',
      'Join to watch and listen',
      [],
    ],
  ] as const;
  for (const [broken, reason, way, inUse] of cases) {
    const page = await newPage(browser, broken);
    await page.goto(booked.learner);
    await page.locator('#test').click();
    await expect(page.locator('#err')).toHaveText('Mic or camera unavailable: check browser permissions.');
    await expect(page.locator('#waysOn')).toContainText(reason);
    // Even where one of the two devices works, it must not stay open after a failed test.
    expect(await devicesInUse(page)).toEqual([]);

    await page.locator('#enter').click();
    await expect(page.locator('#err')).toBeVisible();
    await expect(page.locator('#entry')).toBeVisible();
    expect(await devicesInUse(page)).toEqual([]);

    // Tested once more, so that the way on is offered for the click that follows.
    await page.locator('#test').click();
    await page.getByRole('button', { name: way }).click();
    await expect(page.locator('#room')).toBeVisible();
    expect(await devicesInUse(page)).toEqual(inUse);
  }
});

test('strangers get nothing, and a guardian who withdraws shuts the room', async ({ browser }) => {
  const stranger = await newPage(browser);
  await stranger.goto(`/learn/live.html?b=${booked.number}&code=000000&lang=en`);
  await stranger.locator('#enter').click();
  await expect(stranger.locator('#err')).toContainText('Wrong number or code');

  const code = booked.learner.match(/code=(\d+)/)![1];
  // Valid credentials of the learner, fetched without entering, as material for the forged entries
  // below.
  const own = await ask<RoomCredentials>(home, { action: 'join', booking_id: booked.number, code, name: '' });
  // Speaks to the room's socket directly, past the page. The first message or the closing settles
  // the answer; whatever comes later is ignored.
  const knock = (entry: object) =>
    stranger.evaluate(
      (entry) =>
        new Promise<string>((answer) => {
          const socket = new WebSocket(`ws://${location.host}/live/room`);
          socket.onopen = () => socket.send(JSON.stringify({ type: 'enter', ...entry }));
          socket.onmessage = ({ data }) => answer(data);
          socket.onclose = () => answer('closed');
        }),
      entry,
    );
  const { userId, userSig, roomId } = own;
  // In turn: nothing at all, a made-up signature, the learner's signature under the teacher's
  // name, and valid credentials for another room. A signature must hold for its own user and room
  // only, and the refusal must come as a message, as a mere closing would not contain `"out"`.
  for (const entry of [
    {},
    { userId, roomId, userSig: 'x.y' },
    { userId: `teacher-${roomId}`, roomId, userSig },
    { userId, userSig, roomId: roomId + 1 },
  ])
    expect(await knock(entry)).toContain('"out"');

  const learner = await enter(browser, booked.learner);
  // Written straight to the database while the learner is inside, so the room has to notice the
  // withdrawal during the lesson. That may take a while, hence the 40 seconds below.
  await home.evaluate(async (booking_id) => {
    const database = (await window.KorvaCloud!.init()).rdb()!;
    const withdrawal = { booking_id, consent_version: 'v1', text_sha: '0'.repeat(64), granted: false };
    await database.from('guardian_consent').insert([withdrawal]);
  }, booked.number);
  await expect(learner.locator('#err')).toHaveText('The room is closed.', { timeout: 40_000 });
  expect(await devicesInUse(learner)).toEqual([]);
  // Entering again must fail as well, now with the guardian's reason instead of the general one.
  await learner.locator('#enter').click();
  await expect(learner.locator('#err')).toContainText('The guardian’s agreement was withdrawn');
});

/*
 * Drives the page of the AI teacher at the width of a phone, by writing, dictating, sending voice
 * messages and calling. `open` stands between the page and the cloud: it records each turn of the
 * teacher and lets the test's own answer, or the cloud, reply. The list it returns goes on growing
 * during the test, which is why it is often polled. Voices, microphone and recogniser are replaced
 * before `open`, so the page finds the fakes when it loads. A test about time or interruption
 * holds an answer back or moves the clock by hand.
 */
import type { Page } from '@playwright/test';
import { judged } from '../src/assistant/answers/translation/sentences';
import type { AiRouterReplyRecord, TeacherTurn } from '../src/assistant/router';
import { scenes } from '../src/assistant/teacher/scenes';
import { french as typeset } from '../src/lib/french';
import { stopClock } from './kit/clock';
import { fakeMicrophone, fakeRecogniser, fakeVoices, spoken, talk } from './kit/fakes';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

/** No answer at all stands for a lost connection. */
type Answer = (turn: TeacherTurn) => Promise<AiRouterReplyRecord> | AiRouterReplyRecord | undefined;

/** Opens the teacher's page; gives what it asks the cloud. Without answers of the test's own, the app's rules answer. */
async function open(page: Page, answer?: Answer) {
  const asked: TeacherTurn[] = [];
  await returning(page, 'fr');
  await page.route('**/function/ai-router', async (route) => {
    const turn = route.request().postDataJSON();
    // Other requests to the same function, such as turning speech into text, pass through
    // uncounted. So the length of `asked` is the number of messages to the teacher.
    if (turn.scene !== 'teacher') return route.continue();
    asked.push(turn);
    if (!answer) return route.continue();
    const data = await answer(turn);
    return data ? route.fulfill({ json: { data, error: null } }) : route.abort();
  });
  await page.goto('/learn/ai-teacher.html?nav=public');
  return asked;
}

/** What the teacher has said, without the dots that show while it writes. */
const said = (page: Page) => page.locator('.message-row.ai:not(#typingRow) .bubble');
const prompt = (page: Page, name: string) => page.locator('.quick-questions').getByRole('button', { name });

/** Gathers what an element says from now on, however briefly it shows. */
async function everyText(page: Page, selector: string): Promise<string[]> {
  // Looking at the element now and then would miss a text that is soon replaced, so an observer
  // reports every change. Call it before the first change that matters, and once per page, as the
  // exposed name can be taken only once.
  const texts: string[] = [];
  await page.exposeFunction('tellText', (text: string) => texts.push(text));
  await page.locator(selector).evaluate((element) => {
    const tell = () => (window as unknown as { tellText(text: string): void }).tellText(element.textContent!);
    // A text can change by a new node or inside the old one; both are watched, at any depth.
    new MutationObserver(tell).observe(element, { subtree: true, childList: true, characterData: true });
  });
  return texts;
}

/**
 * Filling the box also gives it the focus, so Enter goes there and sends the message.
 */
async function write(page: Page, text: string) {
  await page.locator('#inputBox').fill(text);
  await page.keyboard.press('Enter');
}

test('every prompt is answered, and a picture is what the next message is about', async ({ page }) => {
  await fakeVoices(page);
  const asked = await open(page);
  // The order counts: the first prompt is expected in the mode `translate`, the seven after it in
  // `chat`.
  const names = ['翻译挑战', '看图说话', '你好', '测水平', '讲笑话', '练对话', '给个句子', '想休息'];
  for (const [i, name] of names.entries()) {
    await prompt(page, name).click();
    // The welcome is the first bubble, so the first prompt, with `i` 0, makes two. Waiting for the
    // count also keeps the next click from overtaking the answer.
    await expect(said(page)).toHaveCount(i + 2);
    await expect(said(page).last()).not.toContainText(/抱歉|出错/);
  }
  expect(asked.map(({ mode }) => mode)).toEqual(['translate', ...Array(7).fill('chat')]);

  await prompt(page, '看图说话').click();
  const picture = page.locator('.msg-pic').last();
  // An image has a natural width of 0 until its file is loaded, so 640 shows that the picture is
  // really there.
  await expect(picture).toHaveJSProperty('naturalWidth', 640);
  const file = (await picture.getAttribute('src'))!.split('/').at(-1);
  // The caption is looked up by file name in the table of scenes, so picture and caption have to
  // belong together.
  const caption = scenes.find(([name]) => name === file)![1];
  await expect.poll(() => asked.at(-1)).toMatchObject({ image_caption: caption, image_stage: 'ask' });
  await write(page, '图里有<b>人</b>。');
  await expect(page.locator('.bubble-mine').last()).toHaveText('图里有<b>人</b>。');
  await expect.poll(() => asked.at(-1)).toMatchObject({ image_caption: caption, image_stage: 'answer' });
  await write(page, '谢谢！');
  // The turn has to have arrived before its missing `image_stage` means anything; otherwise the
  // turn before it would be looked at.
  await expect.poll(() => asked.at(-1)!.message).toBe('谢谢！');
  expect(asked.at(-1)).not.toHaveProperty('image_stage');
});

test('a translation is judged right, nearly right or wrong', async ({ page }) => {
  await open(page);
  await prompt(page, '翻译挑战').click();
  // With 我喝茶。 as the right answer, the second change gives 我喝茶啊。, which is nearly right, and the
  // third 我喝茶，我明年去北京坐飞机。, which is wrong. The last pattern takes several phrasings, but none that
  // begins with praise.
  for (const [change, verdict] of [
    [(chinese: string) => chinese, /^对！/],
    [(chinese: string) => chinese.replace(/(?=.$)/, '啊'), /^对！也可以说：/],
    [
      (chinese: string) => chinese.replace(/.$/, '，我明年去北京坐飞机。'),
      /应该说：|^(?!对！).*(?:可以说|这样说)：/,
    ],
  ] as const) {
    await expect(said(page).last()).toContainText('«');
    // `\s` also matches the no-break spaces that French typography puts inside the quotation
    // marks.
    const [, french] = (await said(page).last().textContent())!.match(/«\s(.+)\s»/)!;
    // The page shows the sentence typeset, so each French sentence of the list is typeset as well
    // before they are compared.
    const sentence = judged()
      .flat()
      .find(({ fr }) => typeset(fr) === french)!;
    await write(page, change(sentence.zh));
    await expect(page.locator('#typingRow')).toHaveCount(0);
    await expect(said(page).last()).toHaveText(verdict);
  }
});

test('the level that the teacher names stays, and so does the conversation', async ({ page }) => {
  await fakeVoices(page);
  // One answer serves three checks: its Markdown marks vanish while the line break stays, the
  // level is read from it though written small, and it is spoken.
  const asked = await open(page, () => ({ ok: true, text: '### 很好！\n**你现在是 hsk 3。**' }));
  // Blank text sends nothing. The count of two turns at the end holds only if this one was left
  // out.
  await write(page, '  ');
  await write(page, '你好');
  await expect(said(page).last()).toHaveText('很好！\n你现在是 hsk 3。');
  await expect(page.locator('#korvLvl')).toHaveText('估计水平 HSK3');
  await expect.poll(async () => (await spoken(page)).at(-1)?.text).toContain('你现在是 hsk 3');
  await page.reload();
  await expect(page.locator('#korvLvl')).toHaveText('估计水平 HSK3');
  await write(page, '再见');
  // The route belongs to the page and outlives the reload, so both turns are in the same list and
  // their sessions can be compared.
  await expect.poll(() => asked.length).toBe(2);
  expect(asked[1]!.session_id).toBe(asked[0]!.session_id);
});

test('limits, a slow answer and a lost network are told kindly', async ({ page, context }) => {
  let release = () => {};
  const answers: Record<string, Answer> = {
    快: () => ({ ok: false, reason: 'RATE_LIMITED_MINUTE' }),
    天: () => ({ ok: false, reason: 'RATE_LIMITED_DAY' }),
    网: () => ({ ok: false, reason: 'RATE_LIMITED_IP_DAY' }),
    慢: async () => {
      // The answer waits until the test calls `release`, which is set the moment the request is
      // handled.
      await new Promise<void>((done) => {
        release = done;
      });
      return { ok: true, text: '我想好了。' };
    },
  };
  const asked = await open(page, (turn) => answers[turn.message]?.(turn));
  for (const [message, text] of [
    ['快', '说得有点快'],
    ['天', '每天 30 次'],
    ['网', '这个网络今天'],
  ] as const) {
    await write(page, message);
    await expect(said(page).last()).toContainText(text);
  }
  await write(page, '慢');
  await expect(page.locator('#typingRow')).toBeVisible();
  // Once the turn is recorded its answer has begun too, so `release` is no longer the empty
  // function it started as.
  await expect.poll(() => asked.at(-1)!.message).toBe('慢');
  release();
  await expect(said(page).last()).toHaveText('我想好了。');
  await expect(page.locator('#typingRow')).toHaveCount(0);

  await context.setOffline(true);
  await write(page, '你在吗');
  await expect(said(page).last()).toContainText('请检查网络');
});

test('the last bubble stays clear of the bars at every width', async ({ page }) => {
  await open(page, () => ({ ok: true, text: '我们再说一次。'.repeat(12) }));
  for (const width of [360, 768, 1280]) {
    await page.setViewportSize({ width, height: 700 });
    await write(page, '你好');
    await expect(page.locator('#typingRow')).toHaveCount(0);
    // The page may still be scrolling or settling, so all four boxes are measured again until the
    // three conditions hold together.
    await expect(async () => {
      const [bubble, prompts, input, menu] = await Promise.all(
        [said(page).last(), '.quick-questions', '.input-bar', '.kn-bnav'].map((part) =>
          (typeof part === 'string' ? page.locator(part) : part).boundingBox(),
        ),
      );
      expect(bubble!.y + bubble!.height).toBeLessThan(prompts!.y);
      expect(prompts!.y + prompts!.height).toBeCloseTo(input!.y, 0);
      // Where the menu has no box, the input bar has to end at the lower edge of the window, which
      // is 700 high. Half a pixel of difference is allowed.
      expect(input!.y + input!.height).toBeCloseTo(menu?.y ?? 700, 0);
    }).toPass();
  }
});

test('speech becomes text to check, or a message with its sound', async ({ page }) => {
  await fakeMicrophone(page);
  await fakeRecogniser(page);
  const asked = await open(page, () => ({ ok: true, text: '好。' }));
  const dictation = page.locator('#korvDictBtn');
  await dictation.click();
  await expect(dictation).toHaveText('⏹️');
  await page.evaluate(() => window.__recogniser!.say('我喝茶', false));
  await expect(page.locator('#inputBox')).toHaveValue('我喝茶');
  expect(await page.evaluate(() => window.__recogniser!.lang)).toBe('zh-CN');
  await dictation.click();
  await expect(dictation).toHaveText('🎤');
  // Dictation has only filled the box; nothing leaves before the learner has checked it.
  expect(asked).toEqual([]);

  // The browser hears nothing, so the cloud does.
  const message = page.locator('#korvVoiceMsgBtn');
  await message.click();
  // Talking begins once the button shows that it records, so that the start of the speech is not
  // lost.
  await expect(message).toHaveClass(/rec/);
  await talk(page);
  await message.click();
  await expect(page.locator('.message-row audio')).toBeVisible();
  await expect(page.locator('.bubble-mine')).toHaveText('你好。我想学中文。');
  await expect(said(page).last()).toHaveText('好。');
});

test('a call goes on by itself, lets itself be interrupted, and ends when the learner hangs up', async ({
  page,
}) => {
  await fakeVoices(page, undefined, { perSecond: 15 });
  await fakeMicrophone(page);
  let hold: Promise<void> | undefined;
  const asked = await open(page, async ({ message, history }) => {
    // `hold` is empty for the first three turns, so they are answered at once. It is read anew at
    // each turn, and the promise set later stops the fourth.
    await hold;
    // The last line is long enough to be interrupted, however slow the machine is.
    const more = history!.length === 4 ? '我们走吧。'.repeat(25) : '';
    // Each turn adds two lines to the history, so the answers begin with 0, 2 and 4. The third has
    // 125 more characters, which leaves time to cut it off.
    return { ok: true, text: `${history!.length} (hǎo de) 我们去喝茶吧。${message}${more}` };
  });
  const status = page.locator('#korvCallStatus');
  const microphone = page.locator('#korvCallMic');
  await page.locator('#korvCallBtn').click();
  await expect(status).toHaveText('老师在说…');
  for (const turn of [0, 1, 2]) {
    await expect(status).toHaveText('请说话…');
    await talk(page);
    await expect(page.locator('#korvCallLog')).toContainText(`老师：${turn * 2} (hǎo de)`);
  }
  await expect(microphone).toHaveText('🔊');
  await microphone.click();
  await expect(status).toHaveText('请说话…');
  const last = (await spoken(page)).at(-1)!;
  // The voice was cut off in the middle. The log shows the pinyin, but it is left out of what is
  // spoken, so only empty brackets remain.
  expect(last.ended).toBe(false);
  expect(last.text).toMatch(/^4 \( \) 我们/);

  let release = () => {};
  hold = new Promise((done) => {
    release = done;
  });
  await talk(page);
  await expect(status).toHaveText('老师在想…');
  await page.locator('#korvCallEnd').click();
  await expect(page.locator('#korvCall')).toBeHidden();
  // Counted after hanging up and before the answer is let go, so anything that arrives late would
  // change the numbers.
  const [bubbles, lines] = [await said(page).count(), (await spoken(page)).length];
  release();
  await expect.poll(() => asked.length).toBe(4);
  // That nothing happens cannot be awaited, so the late answer gets a second of real time to show
  // or speak.
  await page.waitForTimeout(1000);
  expect([await said(page).count(), (await spoken(page)).length]).toEqual([bubbles, lines]);
});

test('a call finds other ways without a Chinese voice and without the cloud’s ears', async ({ page }) => {
  await fakeVoices(page, [{ name: 'Thomas', lang: 'fr-FR' }]);
  await fakeMicrophone(page);
  await fakeRecogniser(page);
  await open(page, ({ message }) =>
    message === '再见' ? { ok: false, reason: 'RATE_LIMITED_DAY' } : { ok: true, text: '好啊！' },
  );
  // The route added last is asked first. It refuses to turn speech into text and hands every other
  // request on to the one from `open`.
  await page.route('**/function/ai-router', (route) =>
    route.request().postDataJSON().action === 'asr'
      ? route.fulfill({ json: { data: { ok: false, text: '', reason: 'ASR_UNAVAILABLE' }, error: null } })
      : route.fallback(),
  );
  const status = page.locator('#korvCallStatus');
  await page.locator('#korvCallBtn').click();
  await expect(page.locator('#global-toast')).toContainText('pas de voix');
  // The troubles show only briefly, so the texts are gathered from before the first word is
  // spoken.
  const shown = await everyText(page, '#korvCallStatus');
  const troubles = () => shown.filter((text) => /网络|浏览器/.test(text));
  for (const turn of [1, 2, 3]) {
    await expect(status).toHaveText('请说话…');
    await talk(page);
    await expect.poll(() => troubles().length).toBe(turn);
  }
  // Two failures lead to another try with the cloud, and the third to the recogniser of the
  // browser, which hears the rest of the call.
  expect(troubles()).toEqual(['网络有点抖，再来一次…', '网络有点抖，再来一次…', '改用浏览器识别…']);
  await page.evaluate(() => window.__recogniser!.say('我想喝茶'));
  await expect(page.locator('#korvCallLog')).toContainText('你：我想喝茶老师：好啊！');
  await expect(status).toHaveText('请说话…');
  await page.evaluate(() => window.__recogniser!.say('再见'));
  await expect(page.locator('#korvCallLog')).toContainText('每天 30 次');
  await expect(status).toContainText('明天再聊');
});

test('a refused microphone and a silent one are explained', async ({ page }) => {
  await fakeVoices(page);
  await fakeMicrophone(page);
  await stopClock(page);
  await open(page);
  await page.evaluate(() => {
    const { mediaDevices } = navigator;
    const agree = mediaDevices.getUserMedia;
    // Refuses once and puts the working function back first, so the press on the microphone below
    // gets its sound.
    mediaDevices.getUserMedia = async () => {
      mediaDevices.getUserMedia = agree;
      throw new DOMException('refused', 'NotAllowedError');
    };
  });
  const status = page.locator('#korvCallStatus');
  await page.locator('#korvCallBtn').click();
  await expect(status).toContainText('Le micro est bloqué');
  await page.locator('#korvCallMic').click();
  // Three silent rounds: the first two ask for another sentence, the third explains. In each, the
  // question comes within 6.5 seconds, the verdict within 2.7 more, and 0.9 later the next round
  // can listen.
  for (const next of ['没听到声音，再说一句…', '没听到声音，再说一句…', /vérifiez que le micro/]) {
    await expect(status).toHaveText('请说话…');
    await page.clock.runFor(6500);
    await expect(status).toContainText('还在吗？');
    await page.clock.runFor(2700);
    await expect(status).toHaveText(next);
    await page.clock.runFor(900);
  }
});

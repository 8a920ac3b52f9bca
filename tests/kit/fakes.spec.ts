/*
 * Checks the fake speech synthesiser itself, by logging how each utterance finishes and comparing
 * that with the list of those begun.
 */
import { fakeVoices, spoken } from './fakes';
import { expect, test } from './test';

test('the fake voice speaks in order and reports a cancelled speech late', async ({ page }) => {
  await fakeVoices(page);
  await page.goto('/manifest.webmanifest');
  const said = await page.evaluate(async () => {
    const log: string[] = [];
    const speak = (text: string) => {
      const utterance = new SpeechSynthesisUtterance(text);
      utterance.onend = () => log.push(`${text} end`);
      utterance.onerror = () => log.push(`${text} error`);
      speechSynthesis.speak(utterance);
    };
    speak('一');
    speak('二');
    await new Promise((done) => setTimeout(done, 60));
    // Cancelled before its timer could start it, so it reports an error but is missing from
    // `spoken`. At 200 characters a second, 四 needs 5 ms and ends after that report.
    speak('三');
    speechSynthesis.cancel();
    speak('四');
    await new Promise((done) => setTimeout(done, 60));
    return log;
  });
  expect(said).toEqual(['一 end', '二 end', '三 error', '四 end']);
  expect((await spoken(page)).map((u) => u.text)).toEqual(['一', '二', '四']);
});

/*
 * Takes two learners through a whole lesson, from its first word to the passed exam, and then
 * checks which step, lesson or level the app sends them to next. The first clicks through lesson 1
 * with fake voices and a fake recogniser; the second does lesson 18 by keyboard with the
 * microphone refused and the seventeen lessons before it seeded as passed. Each press needs the
 * screen that the press before it opened, so the steps can't change places. answerAll works
 * through the exercises and exams, and what the app has stored is read back through
 * window.KorvaVocab or localStorage.
 */
import type {} from '../src/learner/vocab/vocab';
import { fakeRecogniser, fakeVoices, refuseMicrophone, spoken } from './kit/fakes';
import { answerAll } from './kit/lesson-answers';
import { expect, test } from './kit/test';
import { returning } from './kit/visitor';

test.use({ viewport: { width: 360, height: 740 } });

test('a new learner hears a word on the third tap, does the first lesson, and home knows where they go on', async ({
  page,
}) => {
  test.setTimeout(180_000);
  await fakeVoices(page);
  await fakeRecogniser(page);
  await returning(page, 'fr');
  // A string name matches any part of a label, whatever its case, so several buttons can fit;
  // first() takes the earliest in the page instead of failing on the ambiguity.
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  await page.goto('/?nav=public');
  await page.getByRole('link', { name: 'Commencer →' }).click();
  await page.getByRole('link', { name: 'Leçon 1 · 你好' }).click();
  await press('Découvrir ce mot');
  await expect.poll(async () => (await spoken(page)).map(({ text }) => text)).toEqual(['你好']);
  await press('Je connais');

  // Every word of both sessions, then their training.
  for (const session of [10, 8]) {
    // The first session starts at 1 because 你好 was already marked as known above: nine words are
    // left of its ten, then come the eight of the second session.
    for (let word = session === 10 ? 1 : 0; word < session; word++) {
      await press('Découvrir ce mot');
      await press('Je connais');
    }
    await press('M’entraîner');
    await press('Commencer');
    await answerAll(page);
    await press('Retour');
  }
  await press('Texte →');

  // One line is read aloud: heard, recalled, said.
  await press('À voix haute');
  await press('Réécouter');
  await press('Se rappeler');
  await press('Prêt à parler');
  // The microphone has to be pressed before the phrase is handed over, since the next line takes
  // window.__recogniser to exist by then.
  await page.locator('[data-guide=mic]').click();
  await page.evaluate(() => window.__recogniser!.say('你好'));
  await expect(page.locator('#lmGuideBar')).toContainText('100%');
  await press('À voix haute');
  await press('J’ai lu le texte');
  await press('J’ai écouté la chanson');
  await press('Commencer les exercices');
  await answerAll(page);
  await press('Passer l’examen');

  await press('Commencer l’examen');
  await answerAll(page, [1]);
  const result = page.locator('#lmExam');
  await expect(result).toContainText('🏅 Leçon validée !');
  // textContent fails when its locator fits more than one element, so this also demands that the
  // passed exam shows exactly one missed word. That word must then be waiting in the review queue.
  const missed = await result.locator('.lm-chip .hanzi').textContent();
  expect(await page.evaluate(() => window.KorvaVocab!.getDueQueue())).toContain(`hsk-vocab-${missed}`);
  // Its grammar also asks for a word of the next lesson, which is still new.
  expect(await page.evaluate(() => window.KorvaVocab!.getStatus('hsk-vocab-我们'))).toBe('new');
  await result.getByRole('button', { name: 'Parcours', exact: true }).click();
  await expect(page.locator('#lmRing')).toContainText('100 %');

  await page.goto('/?nav=public');
  await expect(page.locator('#contUnit')).toHaveText('HSK1 · Leçon 2 你是哪国人？');
  await expect(page.locator('#lessonsDone')).toHaveText('Leçons validées : 1');
  await expect(page.getByRole('link', { name: /^Mots à revoir : \d/ })).toBeVisible();
  await page.getByRole('link', { name: 'Continuer →' }).click();
  await expect(page).toHaveURL(/lecon\.html\?id=lecon-2&step=lex/);
  // Opens the text of lesson 2 without doing its words. The vocabulary must still be the step that
  // training leads back to.
  await page.locator('.lm-foot').getByRole('button', { name: /Texte/ }).click();
  // Who only looks ahead goes on with the step that the lesson names.
  await page.goto('/learn/training.html');
  await page.getByRole('link', { name: /Leçon 2 .*Reprenez/ }).click();
  await expect(page.getByRole('heading', { level: 1 })).toContainText('Vocabulaire');
});

test('the last lesson of HSK 1, done by keyboard alone without a voice or a microphone, leads on to HSK 2', async ({
  page,
}) => {
  test.setTimeout(180_000);
  await refuseMicrophone(page);
  const passed = { _summary: { pct: 100, passed: true, stars: 2 } };
  // The index runs from 0 to 16, which gives lecon-1 to lecon-17, so lecon-18 is the first lesson
  // not yet passed.
  const before = Array.from({ length: 17 }, (_, i) => [`lecon-${i + 1}`, passed]);
  await returning(page, 'en', { korva_lecon_progress_v1: JSON.stringify(Object.fromEntries(before)) });
  /** Goes from stop to stop until one says this, and presses it. */
  const press = async (name: RegExp) => {
    // Gives the label of the focused link or button, and an empty string while the focus is
    // anywhere else, so that a text field or the bare page is never pressed.
    const here = () =>
      page.evaluate(() => {
        const { activeElement: at } = document;
        return at?.matches('a, button') ? at.getAttribute('aria-label') || at.textContent! : '';
      });
    // The focused element is tested before the first Tab, so a control that already has the focus
    // is pressed at once. After 90 stops without a match the test fails with the name it was
    // looking for, instead of circling until the time runs out.
    for (let stop = 0; !name.test(await here()); stop++) {
      expect(stop, `${name} can be reached`).toBeLessThan(90);
      await page.keyboard.press('Tab');
    }
    await page.keyboard.press('Enter');
  };
  await page.goto('/learn/lecons.html');
  await expect(page.locator('.lm-lesson.is-now')).toBeInViewport();
  await press(/^18.*Commencer →$/);
  await expect(page.locator('#lmNext')).toContainText('Étape suivante');
  await press(/^Continuer/);
  for (let session = 0; session < 2; session++) {
    // The number of words isn't fixed here: the loop goes on for as long as the panel offers
    // another word to discover.
    while (await page.locator('#lmNow').getByRole('button', { name: 'Découvrir' }).count()) {
      await press(/^Découvrir ce mot/);
      await press(/^Je connais/);
    }
    await press(/^M’entraîner/);
    await press(/^Commencer/);
    await answerAll(page);
    await press(/^Retour/);
  }
  await press(/^Texte →/);
  await press(/À voix haute/);
  await press(/Réécouter/);
  await press(/Se rappeler/);
  await press(/Prêt à parler/);
  // Without a microphone, these two buttons take the place of the spoken line that the recogniser
  // scored in the first test.
  await press(/Lire/);
  await press(/Correct/);
  await press(/À voix haute/);
  await press(/^J’ai lu le texte/);
  await press(/^J’ai écouté la chanson/);
  await press(/^Commencer les exercices/);
  await answerAll(page);
  await press(/^Passer l’examen/);
  await press(/^Commencer l’examen/);
  await answerAll(page);
  const kept = await page.evaluate(() => JSON.parse(localStorage['korva_lecon_progress_v1']!)['lecon-18']);
  expect(kept._summary).toEqual({ pct: 100, passed: true, stars: 3 });
  await press(/^🎓 Commencer le HSK 2/);
  await expect(page.getByRole('heading', { level: 1 })).toHaveText('Je suis de retour !');

  // Every way back into the lessons knows it, whatever else the learner looks into.
  await page.goto('/learn/lecon.html?id=hsk3-1&step=lex');
  await expect(page.getByRole('heading', { level: 1 })).toContainText('Vocabulaire');
  await page.goto('/learn/lecons.html');
  await expect(page.getByRole('tab', { selected: true })).toContainText('HSK 2');
  await expect(page.locator('.lm-lesson.is-now')).toContainText('Je suis de retour !');
  await page.goto('/learn/training.html');
  await expect(page.getByRole('link', { name: 'HSK 2 · Lesson 1 · 我回来了！' })).toBeVisible();
  await page.goto('/?nav=public');
  // toHaveText compares the whole text, so the title stands here without the ！ that the link in
  // training carries.
  await expect(page.locator('#contUnit')).toHaveText('HSK2 · Lesson 1 我回来了');
  await expect(page.locator('#statsCard')).toContainText('HSK 2');
  await expect(page.locator('#planQ')).toHaveText('20 / 20');
});

/*
 * Plays a lesson by keyboard. `rightKeys` works out the answer inside the page, from the lesson's
 * content and the question on screen, and `answerAll` presses those keys, or a wrong one where
 * asked, and checks each verdict until the lesson view is gone. Questions with a sound button also
 * need the fake voices, because the spoken sentence is awaited.
 */
import { expect, type Page } from '@playwright/test';
import type {} from '../../src/lessons/player/player';
import { spoken } from './fakes';

export const run = (page: Page) => page.locator('.lm-run');
export const verdict = (page: Page) => page.locator('#lmFb h2');

/** The keys that answer the lesson question on screen rightly: the number of an option, or those of turns one after the other. */
export const rightKeys = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const lesson = window.KorvaLecon!.lesson!;
    const { story, dialogue, song } = lesson.content;
    // Undefined in a lesson without a dialogue; it is read only when there are turns to put in
    // order.
    const turns = [dialogue ?? []].flat()[0] as { turns: { zh: string }[] };
    const lyrics = [song ?? []].flat()[0]?.lyrics ?? [];
    const chinese = (text: string) => text.replace(/[^\p{Script=Han}＿]/gu, '');
    const known = [
      ...lesson.words.flatMap(({ examples }) => examples),
      ...lesson.grammar.flatMap(({ examples }) => examples),
      ...(story?.paragraphs ?? []),
      ...lyrics,
    ].map(({ zh }) => chinese(zh));

    // For each button, the place of its line in the dialogue.
    const left = [...document.querySelectorAll('.lm-run [data-ord]')].map((button) =>
      turns.turns.findIndex(({ zh }) => button.textContent!.endsWith(`：${zh}`)),
    );
    if (left.length)
      return left
        .toSorted((a, b) => a - b)
        .map((turn) => {
          // Keys count only the buttons still left. With `left` as [2, 0, 1], turn 0 is button 2,
          // turn 1 is then button 2 of [2, 1], and turn 2 is button 1: keys 2, 2, 1.
          const place = left.indexOf(turn);
          left.splice(place, 1);
          return String(place + 1);
        });

    const prompt = document.querySelector('.lm-run .phrase > p')?.cloneNode(true) as Element | undefined;
    // The readings above the characters would spoil the comparison. They are removed from a copy,
    // so the page stays as it is.
    for (const pinyin of prompt?.querySelectorAll('rt') ?? []) pinyin.remove();
    const asked = prompt?.textContent ?? '';
    const say = document.querySelector<HTMLElement>('.lm-run .sound-big')?.dataset['say'];
    const question = story?.questions?.find(({ q_zh }) => q_zh === asked);
    // A sentence to hear or a story question has its answer in the data. A gap is filled with the
    // option and looked up in the known sentences: 我＿＿茶 with 喝 gives 我喝茶. What remains pairs a
    // word with its meaning or pinyin.
    const isRight = (option: string) =>
      say || question
        ? option === (say ?? question!.options[question!.answer])
        : asked.includes('＿＿')
          ? known.some((text) => text.includes(chinese(asked.replaceAll('＿＿', option))))
          : lesson.words.some(
              ({ hanzi, fr, en, pinyin }) =>
                (hanzi === asked && [fr, en, pinyin].includes(option)) ||
                ([fr, en].includes(asked) && hanzi === option),
            );
    const options = [...document.querySelectorAll('.lm-run [data-opt]')].map((option) => option.textContent!);
    return [String(options.findIndex(isRight) + 1)];
  });

/**
 * Answers by keyboard until the end; the questions with these numbers wrongly. Grammar leaves the mistake to the question after
 * it, because it may ask for a word that the lesson doesn't teach. Gives the labels of all questions.
 */
export async function answerAll(page: Page, wrong: number[] = []): Promise<string[]> {
  const labels: string[] = [];
  let mistakesDue = 0;
  while (await run(page).count()) {
    labels.push((await run(page).locator('h2').first().textContent())!);
    const sound = page.getByRole('button', { name: 'Écouter la phrase' });
    if (await sound.count()) {
      const sentence = await sound.getAttribute('data-say');
      // Answering waits until the voice has begun this sentence.
      await expect.poll(async () => (await spoken(page)).at(-1)?.text).toBe(sentence);
    }
    const keys = await rightKeys(page);
    // Questions count from 1. With `wrong` as [2] and grammar as question 2, the mistake stays due
    // and falls on question 3.
    if (wrong.includes(labels.length)) mistakesDue++;
    const mistaken = mistakesDue > 0 && !labels.at(-1)!.startsWith('Grammaire');
    if (mistaken) {
      mistakesDue--;
      keys[0] = keys[0] === '1' ? '2' : '1';
    }
    for (const key of keys) await page.keyboard.press(key);
    // Turns in order need Enter before they are judged; a single option is judged at once.
    if (keys.length > 1) await page.keyboard.press('Enter');
    await expect(verdict(page)).toHaveText(mistaken ? /^Pas tout à fait/ : /^Bravo/);
    await page.keyboard.press('Enter');
  }
  return labels;
}

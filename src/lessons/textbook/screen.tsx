/*
 * Runs the textbook inside `root`: it draws the kept units at once, loads newer ones, and follows
 * the hash of the address from unit to unit. All state lives in the closure of `showTextbook`, and
 * `draw` renders it anew after each change.
 */
import { render } from 'preact';
import type {} from '@/cloud/content-service';
import { followLocale } from '@/i18n/t';
import { replaceable } from '@/lib/device/room';
import { readList, safeStore, writeJson } from '@/lib/device/storage';
import { lessonNow } from '@/lib/progress/lesson-now';
import type {} from '@/speech/voice/service';
import { unitAt, unitsOf } from './rules';
import { Textbook } from './view';

/** The units as they were read last, for the times without a network. */
const keptKey = replaceable.textbook;

export function showTextbook(root: Element): void {
  const store = safeStore();
  let units = unitsOf(readList(store, keptKey));
  let loading = true;
  // The place of a lesson counts from 1, that of a unit from 0.
  let at = unitAt(location.hash) ?? lessonNow(store).place - 1;

  const speak = (sentence: string) =>
    window.KorvaVoiceService?.speak(sentence, { lang: 'zh-CN', rate: 0.85 });

  function draw(): void {
    render(<Textbook units={units} at={at} loading={loading} onSpeak={speak} onRetry={load} />, root);
  }

  async function load(): Promise<void> {
    loading = true;
    draw();
    const answer = await window.KorvaContentService?.getLessons();
    loading = false;
    if (answer?.ok) {
      // What is kept has been through `unitsOf`, and goes through it again when read.
      units = unitsOf(answer.data);
      writeJson(store, keptKey, units);
    }
    draw();
    showTab('nearest');
  }

  const showTab = (block: ScrollLogicalPosition) =>
    root.querySelector('[aria-current="page"]')?.scrollIntoView({ block, inline: 'center' });

  addEventListener('hashchange', () => {
    at = unitAt(location.hash) ?? at;
    draw();
    showTab('center');
    // The focus must not scroll, or it would undo `showTab`.
    root.querySelector<HTMLElement>('#unitTitle')?.focus({ preventScroll: true });
  });
  followLocale(draw);
  void load();
}

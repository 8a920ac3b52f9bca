/*
 * Checks how live dictation shares a field with a learner who types or corrects text at the same
 * time. A fake field is built from a marked string, `capStart` takes it over, and a step is either
 * a new recognised text or some typing put straight into the value. What counts is the value left
 * at the end.
 */
import { expect, test } from 'vitest';
import type { Field } from './field';
import { capStart } from './live-text';

/** A field as far as dictation touches it; `|` marks the caret, `[` and `]` a selection. */
function field(text: string) {
  const value = text.replace(/[[\]|]/g, '');
  // Positions count in the text without its marks: `我[喜欢]茶` gives 1 here, and its `]` at 4 gives 3
  // below, since the `[` before it is gone.
  const from = text.search(/[[|]/);
  return Object.assign(new EventTarget(), {
    value,
    selectionStart: from,
    selectionEnd: text.includes(']') ? text.indexOf(']') - 1 : from,
    setSelectionRange(start: number, end: number) {
      [this.selectionStart, this.selectionEnd] = [start, end];
    },
  });
}

/** Recognised texts in their order; `at:text` is typed meanwhile, at the caret or where the number says. */
test.each([
  ['keeps a blank after a word', 'abc|', ['你', '你好'], 'abc 你好'],
  ['replaces the selection', '我[喜欢]茶', ['爱'], '我爱茶'],
  [
    'keeps what is typed after it, and the caret there',
    '|',
    ['你', ':o', '你好', ':k', '你好吗'],
    '你好吗ok',
  ],
  ['keeps what is typed before it', '一|', ['二', '0:零', '二三'], '零一 二三'],
  ['keeps what is typed before anything is heard', '|', [':嗯', '你好'], '嗯 你好'],
  ['leaves a corrected text alone and goes on after it', '|', ['你号', '1:们', '你号吗'], '你们号吗'],
])('live text %s', (_, start, steps, result) => {
  const target = field(start);
  const live = capStart(target as unknown as Field);
  for (const step of steps) {
    const typed = step.match(/^(\d*):(.+)/);
    if (!typed) {
      live.capShow(step);
      continue;
    }
    // The number is still a text here, so the `0` of `0:零` counts as given and types at the very
    // start.
    const at = typed[1] ? Number(typed[1]) : target.selectionEnd;
    target.value = target.value.slice(0, at) + typed[2] + target.value.slice(at);
    target.selectionStart = target.selectionEnd = at + typed[2]!.length;
  }
  live.capEnd();
  // Once ended, the live text must ignore whatever comes late.
  live.capShow('太晚');
  expect(target.value).toBe(result);
});

test('two dictations into one field leave each other their text', () => {
  const target = field('|');
  const first = capStart(target as unknown as Field);
  first.capShow('你');
  const second = capStart(target as unknown as Field);
  second.capShow('你');
  // The field holds `你 你` by now. The first dictation finds its own `你` in front and keeps the
  // rest behind it; the second then takes `你好。 ` as the text before its own.
  first.capEnd('你好。');
  second.capEnd('你们好。');
  expect(target.value).toBe('你好。 你们好。');
});

/*
 * Checks what `unify` makes of labels, pictures and matching texts: what goes to the controls and
 * what stays in the materials.
 */
import { expect, test } from 'vitest';
import { fakeQuestion } from './fake-question';
import { unify } from './unified';

// Letters go only when every label has one and no two are the same, so the two labels with A keep
// theirs. ABC stays whole because a letter needs a space after it, or a mark and a space.
test.each([
  [['A. 喝 (hē)', 'B. 写 (xiě)'], '喝 (hē)'],
  [['A ABC', 'B ACB'], 'ABC'],
  // A word may carry the letter that it has in a larger list.
  [['A 竟然', 'B 乘坐', 'C 抱歉', 'E 坚持'], '竟然'],
  [['A cat', 'A dog'], 'A cat'],
  [['ABC', 'BAC'], 'ABC'],
  [['A', 'B'], 'A'],
])('of the options %j, the first reads "%s"', (labels, first) => {
  // Keys go by place: "E 坚持" is fourth and gets the key D.
  const options = labels.map((label, place): [string, string] => ['ABCD'[place]!, label]);
  const { options: shown } = unify(fakeQuestion({ type: 'ordering', options }), '', '', 'en');
  expect(shown[0]).toMatchObject({ key: 'A', content: first });
});

test('what one chooses stands in the controls, and only there', () => {
  const pictures = fakeQuestion({ type: 'select_one', options: [['A', 'A']], schema: { value: 'A' } });
  // The letter in its label ties the picture to option A.
  pictures.content.items = [
    { kind: 'image', src: 'cup.jpg', label: 'A: 杯子', seen: { en: 'A cup' } },
    { kind: 'audio', src: '', label: '杯子' },
  ];
  const unified = unify(pictures, 'hsk', '', 'en');
  expect(unified.options).toEqual([{ key: 'A', content: 'A', image: 'cup.jpg', seen: 'A cup' }]);
  // The Chinese for it may be what the question asks for.
  expect(unify(pictures, 'hsk', '', 'zh-CN').options[0]!.seen).toBeUndefined();
  // The picture now belongs to its option, so only the recording is left.
  expect(unified.materials.map((item) => item.kind)).toEqual(['audio']);

  const pairs = unify(
    fakeQuestion({
      type: 'match',
      texts: ['读一读', 'L1: a', 'R1: x  y\nR2: z'],
      options: [['L1', 'L1: a']],
    }),
    'hsk',
    '',
    'en',
  );
  // The two texts that begin with L1 or R1 have left the materials.
  expect(pairs.materials).toEqual([{ kind: 'text', text: '读一读' }]);
  // `toEqual` passes over the undefined `image` and `seen`.
  expect(pairs.options).toEqual([{ key: 'L1', content: 'a' }]);
  // One text held both partners, a line for each; the double space in the first is kept.
  expect(pairs.partners).toEqual([
    { key: 'R1', content: 'x  y' },
    { key: 'R2', content: 'z' },
  ]);
});

/** What can be told of a way to mend a sentence: what it changes, between which words, and how usual they are together. */
import type { Familiar, Known } from './familiar';
import type { Gained } from './likelier';
import type { Way } from './ways';

/** The word itself where it is common, or one letter for its kind. */
const coarse = (one: Known | undefined): string =>
  !one
    ? '$'
    : one.name === one.text || one.name === ',' || one.name === '#'
      ? one.name
      : (/[tlhpmqvanrd]/.exec(one.kind)?.[0] ?? 'x');

/** These begin a phrase that tells where, with whom or how. */
const before = /^(?:在|跟|和|从|给|对|为|用|坐|比|向|离|把|被|到|除了|关于)$/;
const counted = /^(?:点|点钟|月|号|年|天|小时|星期|分钟|分|以前|以后|前|后|时候)$/;

/** What a phrase is, however long: a time, where something happens, or what is done. */
function sortOf(phrase: Known[]): string {
  const [first, last] = [phrase[0]!, phrase.at(-1)!];
  if (before.test(first.text)) return first.text;
  if (phrase.length === 1 && first.name === first.text) return first.name;
  if (/t/.test(last.kind) || counted.test(last.text)) return 'T';
  if (phrase.some(({ kind }) => /v/.test(kind))) return 'V';
  return coarse(last)
    .replace(/^[^a-z]+$/, 'w')
    .toUpperCase();
}

/** 0, 1, 2 to 3, 4 to 7 and so on, up to 5. */
const few = (times: number) => Math.min(5, Math.floor(Math.log2(times + 1)));

/**
 * Each sign begins with what is done, as `+了`, or with its group, and tells one thing: `W`, `K` and `C` what the words, their
 * kinds and the colloquial text gain, `S`, `U` and `T` how often the words met as they stand and as they would, `J` how many of
 * all joints are new, `L` how long the sentence is, `a_b` what stands on both sides, `<` and `>` what comes before and after, and
 * of a move what moves, what it passes (`/`, or `:` for the sorts of both phrases), how many words these are (`#`) and what
 * stands beside them.
 */
export function* signsOf(
  way: Way,
  sentence: Known[],
  [word, kind, colloquial]: Gained,
  isQuestion: boolean,
  familiar: Familiar,
): Generator<string> {
  const { kind: name, from, to, words, over = 0 } = way;
  const row = (i: number) => (i === sentence.length ? familiar.end : sentence[i]);
  const at = (i: number) => coarse(sentence[i]);
  const [l, l2, r, r2] = [at(from - 1), at(from - 2), at(to), at(to + 1)];
  const w = Math.max(-4, Math.min(12, Math.round(word / 1.5)));
  const k = Math.max(-6, Math.min(12, Math.round(kind / 1.5)));
  const group = over ? 'm' : (/^[+-]|>/.exec(name)?.[0] ?? 'h');
  yield `${name} W${w >> 1}`;
  yield `${name} K${k >> 1}`;
  yield `${group} W${w} K${k >> 1}`;
  yield `${group} K${k}`;
  const c = Math.max(-6, Math.min(12, Math.round(colloquial / 1.5)));
  yield `${name} C${c}`;
  yield `${group} C${c}`;
  yield `${group} C${c}W${w >> 1}`;
  yield `${group} C${c}K${k >> 1}`;

  // How often what stands there now has been met, and what would stand there.
  const now = [
    familiar.met(row(from - 1), row(from)),
    to > from ? familiar.met(row(to - 1), row(to)) : 99,
    over ? familiar.met(row(from + over - 1), row(from + over)) : 99,
  ];
  const [first, last] = [words[0] ?? row(to), words.at(-1) ?? row(from - 1)];
  const then = [familiar.met(row(from - 1), first), familiar.met(last, row(to))];
  if (over) then.push(familiar.met(words[words.length - over - 1], words[words.length - over]));
  const [a, b] = [few(Math.min(...now)), few(Math.min(...then))];
  yield `${group} S${a}`;
  yield `${group} T${b}`;
  yield `${group} S${a}T${b}`;
  yield `${name} S${a}T${b}`;
  const around =
    to > from
      ? [
          familiar.met(row(from - 1), row(from), row(from + 1) ?? familiar.end),
          familiar.met(row(to - 2), row(to - 1), row(to)),
        ]
      : [
          familiar.met(row(from - 2), row(from - 1), row(from)),
          from < sentence.length ? familiar.met(row(from - 1), row(from), row(from + 1)) : 0,
        ];
  yield `${group} U${few(Math.max(...around))}${few(Math.min(...around))}`;
  yield `${name} U${few(Math.max(...around))}`;
  const length = Math.min(5, sentence.length >> 1);
  yield `${group} L${length}`;
  // A sentence whose every joint is usual is hardly wrong.
  let [odd, strange] = [0, 0];
  for (let i = 0; i <= sentence.length; i++) {
    if (!familiar.met(row(i - 1), row(i))) odd++;
    if (i && !familiar.met(row(i - 2), row(i - 1), row(i))) strange++;
  }
  yield `${group} J${Math.min(odd, 4)}`;
  yield `${group} J${Math.min(odd, 4)}/${Math.min(strange, 6)}`;
  yield `${group} J${Math.min(odd, 3)}S${a}T${b}`;

  if (over) {
    const passed = sentence.slice(from, from + over);
    const moved = sentence.slice(from + over, to);
    const [p, q] = [coarse(passed[0]), coarse(passed.at(-1))];
    const [m, n] = [coarse(moved[0]), coarse(moved.at(-1))];
    const [P, M] = [sortOf(passed), sortOf(moved)];
    const kindAt = (i: number) => /[tlhpmqvanrd]/.exec(sentence[i]?.kind ?? '')?.[0];
    const L = from === 0 ? '^' : (kindAt(from - 1) ?? l);
    const R = r === ',' ? '$' : (kindAt(to) ?? r);
    const size = `#${Math.min(over, 4)}${Math.min(moved.length, 4)}`;
    const middle = from + over;
    const joints = [
      familiar.met(row(middle - 1), row(middle), row(middle + 1) ?? familiar.end),
      familiar.met(row(middle - 2), row(middle - 1), row(middle)),
    ];
    yield `m ${size}`;
    yield `m ${M}:${P}${size}`;
    yield `${name} v${sentence.find(({ kind }) => /v/.test(kind))?.text}/${M}`;
    yield `m ${M}:${P}`;
    yield `m ${M}:${P}${R}`;
    yield `m ${L}${M}:${P}`;
    yield `${name} ${L}${M}:${P}${R}`;
    yield `${name} ${l}|${p}`;
    yield `m V${joints.map(few).join('')}`;
    yield name;
    yield `${name} ${m}`;
    yield `${name} ${m}-${n} ${r === '$' ? '$' : ''}`;
    yield `${name} ${m}-${n}/${p}-${q}`;
    yield `${name} ${m}/${p}`;
    yield `${name} ${m}/${q}`;
    yield `${name} /${p}-${q}`;
    yield `${name} ${m}/${q}|${r}`;
    yield `${name} ${l}|${p}/${m}`;
    yield `${name} ${l}|${m}`;
    yield `${name} ${q}|${r}`;
    yield `${name} ${n}|${p}`;
    yield `${name} ${n}|${r}`;
    yield `${name} ${q}|${m}`;
    yield `${name} =${passed[0]!.text}/${m}`;
    yield `${name} =${passed.at(-1)!.text}/${m}`;
    if (moved.length < 5) yield `${name} ${moved.map(coarse).join('')}`;
    if (passed.length < 5) yield `${name} /${passed.map(coarse).join('')}`;
    if (moved.length + passed.length < 6)
      yield `${name} ${moved.map(coarse).join('')}/${passed.map(coarse).join('')}`;
    return;
  }
  yield name;
  if (group === 'h') yield `${name} =${sentence[from]!.text}`;
  yield `${name} ${l}_`;
  yield `${name} _${r}`;
  yield `${name} ${l}_${r}`;
  yield `${name} ${l2}${l}_`;
  yield `${name} _${r}${r2}`;
  yield `${name} ${l}_${r}${r2}`;
  yield `${name} ${l2}${l}_${r}`;
  yield `${name} =${sentence[from - 1]?.text}_`;
  yield `${name} _=${sentence[to]?.text ?? '$'}`;
  // Which verb comes before, and which thing after: 戴眼镜, 一条新裤子.
  const verb = sentence.findLast((one, i) => i < from && /v/.test(one.kind));
  const thing = sentence.find((one, i) => i >= to && /n/.test(one.kind));
  yield `${name} v${verb?.text}`;
  yield `${name} n${thing?.text}`;
  if (isQuestion) yield `${name} ?`;
  for (let i = 0; i < sentence.length; i++) {
    if (i >= from - 1 && i <= to) continue;
    const one = sentence[i]!;
    if (one.name === one.text || one.name === ',') yield `${name} ${i < from ? '<' : '>'}${one.name}`;
    // 什么 in 有什么 asks for nothing.
    if (one.name === one.text && i !== from && at(i - 1) !== 'x')
      yield `${name} ${i < from ? '<' : '>'}${at(i - 1)}${one.name}`;
  }
}

/*
 * Pins the scoring, the records and the search to known values. Whole assessments are compared
 * with a table written in short letters, then come the range over all pairs and the fallback for
 * unknown ids. The rest checks what other code relies on in the records, and which technologies a
 * search finds in Chinese and in the reader's language. A change to a number in the rules is
 * likely to show here first.
 */
import { expect, test } from 'vitest';
import { found } from './catalogue';
import { techData } from './data';
import { calculateAssessment, dimensions } from './rules';

/**
 * The first three letters spell conditions, the last three risks; no letter serves both.
 */
const words = { o: 'ok', w: 'warn', f: 'fail', h: 'high', m: 'medium', l: 'low' };
const spell = (letters: string) => [...letters].map((letter) => words[letter as keyof typeof words]);

// After the ids come the six scores in the order of dimensions, the total, the verdict, the
// conditions for infrastructure, cost, talent and effect, and the risks in the order of riskKeys.
// In the first row the weighted scores add up to 61.5 and the weights to 1.1, which gives 55.9 and
// so 56.
test.each([
  ['tech-001', 'west', 'medium', [50, 40, 60, 45, 75, 85], 56, 'yellow', 'wwww', 'mmmmll'],
  ['tech-002', 'east', 'medium', [40, 30, 55, 35, 65, 80], 45, 'yellow', 'wfww', 'mhmhll'],
  ['tech-003', 'east', 'medium', [15, 40, 40, 20, 60, 75], 33, 'red', 'fwfw', 'hmmhml'],
  ['tech-005', 'east', 'medium', [20, 15, 45, 25, 70, 70], 33, 'red', 'fffw', 'hhmhll'],
  ['tech-004', 'north', 'medium', [75, 50, 70, 60, 70, 85], 68, 'yellow', 'owoo', 'lmlmll'],
  ['tech-001', 'west', 'low', [40, 30, 60, 45, 75, 85], 52, 'yellow', 'wfww', 'mhmmll'],
  ['tech-001', 'south', 'high', [70, 65, 75, 60, 70, 85], 70, 'green', 'oooo', 'lllmll'],
] as const)(
  '%s in %s, where conditions are %s',
  (id, region, infra, scores, score, level, conditions, risks) => {
    const result = calculateAssessment(techData.getTechById(id)!, techData.getRegionById(region)!, infra);
    expect(dimensions.map((dimension) => result.dimensions[dimension])).toEqual(scores);
    expect(result).toMatchObject({ score, level });
    // Relies on the order in which calculateAssessment writes the conditions.
    expect(Object.values(result.conditions)).toEqual(spell(conditions));
    expect(result.risks.map((risk) => risk.level)).toEqual(spell(risks));
  },
);

test('no technology is sure to do well anywhere, and an unknown one is still weighed', () => {
  const scores = techData
    .getTechs()
    .flatMap((tech) => techData.getRegions().map((region) => calculateAssessment(tech, region).score));
  // With medium infrastructure no pair reaches the 70 that a green verdict needs.
  expect([Math.min(...scores), Math.max(...scores)]).toEqual([33, 68]);
  // Takes the “elsewhere” numbers, no offset for the type and the weights of “other”: 43.25,
  // rounded to 43.
  expect(calculateAssessment({ type: '其他' as never }, { id: 'moon' as never }).score).toBe(43);
});

test('technologies are as screens and searches expect them', () => {
  // Reverses the caller's copy; the next call must still give the stored order.
  techData.getTechs().reverse();
  expect(
    techData
      .getTechs()
      .map(({ id }) => id)
      .join(),
  ).toMatch(/^tech-001,.*,tech-006$/);
  expect([techData.getTechById('TECH-001'), techData.getTechById(), techData.getRegionById('')]).toEqual([
    null,
    null,
    null,
  ]);
  for (const { name, description, keywords, color } of techData.getTechs()) {
    // The name stands on both sides so that a failure tells which record it was. Below 60
    // characters the card cuts nothing off.
    expect([name, description.length]).toEqual([name, expect.toSatisfy((n: number) => n >= 35 && n < 60)]);
    expect([keywords.length, color]).toEqual([5, expect.stringMatching(/^#[\dA-F]{6}$/)]);
  }
});

// “4G” finds nothing, as it stands only in the conditions, which are not searched. The wide blanks
// around “光伏” are trimmed, and an empty search leaves the whole category.
test.each([
  ['全部', '新能源', [2, 5]],
  ['新能源', '新能源', [2]],
  ['制造/交通', '新能源', [5]],
  ['全部', 'ai', [6]],
  ['全部', '4G', []],
  ['全部', '水稻 杂交', [1]],
  ['全部', '　光伏 ', [2]],
  ['全部', '智能', [2, 3, 4, 5]],
  ['农业', '', [1, 4]],
])('under %s, “%s” finds what it names', (category, search, places) => {
  const ids = found(techData.getTechs(), category, search).map(({ id }) => id);
  expect(ids).toEqual(places.map((place) => `tech-00${place}`));
});

test('a name of the reader’s language is found by the beginnings of its words', () => {
  const find = (search: string) =>
    found(techData.getTechs(), '全部', search, () => 'Paiement sans l’électricité').length;
  // The Chinese record of tech-006 gives the single hit for “ai”. “SANS L” shows that a match may
  // run on past a blank, “élec” that a word also begins after an apostrophe.
  expect(['ai', 'paie', 'SANS L', 'élec'].map(find)).toEqual([1, 6, 6, 6]);
});

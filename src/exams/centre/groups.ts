/** What the exam list shows for a level: groups of papers from the list of papers and from the registry. */

import { localised } from '@/i18n/t';
import type { ExamPaperRecord, PaperManifestRecord } from '@/questions/record';
import { say, type Text } from './texts';

export type Card = {
  /** Key of the paper. */
  key: string;
  tag: string;
  title: string;
  detail: string;
  mock?: boolean;
  /**
   * Set for papers from the manifest only; on other cards it is left out.
   */
  withoutAudio?: boolean;
};
export type Group = { title: string; tag?: string; mock?: boolean; cards: Card[] };

/**
 * Either source may be absent and then counts as empty.
 */
export type Sources = { manifest?: PaperManifestRecord[]; papers?: Record<string, ExamPaperRecord> };

/** Real papers of HSK 4, whether or not this page has them: the exam screen fetches them. */
const realHsk4 = ['41001', '41002', '41003', '41004', '41005'];

/**
 * HSK 4 has groups of its own: real papers, those of the manifest, then mock papers. Any other
 * level gets its manifest papers first, then those of the registry.
 */
export function examGroups(level: string, { manifest, papers = {} }: Sources): Group[] {
  const has = (key: string) => Object.hasOwn(papers, key);
  const listed = manifestGroups(level, manifest);
  if (Number(level) === 4) {
    // Tries 01 to 19, with two digits as in the keys, and keeps those in the registry. Number 20
    // would need a greater length here.
    const mocks = Array.from({ length: 19 }, (_, i) => String(i + 1).padStart(2, '0')).filter((n) =>
      has(`hsk4_mock_${n}`),
    );
    return [
      {
        title: say('hskLevelReal', { l: 4 }),
        tag: say('setsTag', { n: realHsk4.length }),
        cards: realHsk4.map((code, i) => ({
          key: `hsk4_${code}`,
          tag: say('realTag', { n: i + 1 }),
          title: say('realPaperName', { n: `H${code}` }),
          detail: hsk4Detail(100, 105),
        })),
      },
      ...listed,
      ...(mocks.length ? [mockGroup(mocks, papers)] : []),
    ];
  }

  // Levels 1 and 2 may also have a full paper: 1 looks for `hsk1` and `hsk1_full`, 3 only for
  // `hsk3`.
  const keys = [
    `hsk${level}`,
    ...[1, 2].filter((n) => n === Number(level)).map((n) => `hsk${n}_full`),
  ].filter(has);
  // Keeps an empty group marked as coming soon from following papers that are already there. With
  // neither source, that empty group is the answer.
  if (listed.length && !keys.length) return listed;
  return [
    ...listed,
    {
      title: say('hskLevelPaper', { l: level, p: listed.length ? say('mockWord') : '' }),
      tag: keys.length ? say('setsTag', { n: keys.length }) : say('soonTag'),
      cards: keys.map((key) => builtIn(key, papers[key]!)),
    },
  ];
}

/** The papers that the manifest has for a level, in one group; none without papers. */
export function manifestGroups(level: string, manifest: PaperManifestRecord[] = []): Group[] {
  // Positions are taken before disabled papers drop out, so if the second of three is disabled,
  // the others are still numbered 1 and 3.
  const entries = [...manifest.filter((paper) => String(paper.level) === level).entries()].filter(
    ([, paper]) => !paper.disabled,
  );
  // examGroups relies on the empty list to tell that the manifest has nothing for the level.
  if (!entries.length) return [];
  const cards = entries.map(([i, paper]) => ({
    key: paper.id,
    // A paper keeps its number when others are added.
    tag: say('realTag', { n: i + 1 }),
    title: translatePaperName(localised(paper.title) || localised(paper.name) || paper.id),
    detail: [
      say('qDur', { q: paper.total_questions, m: paper.total_duration_min || 0 }),
      ...paper.sections.map(({ icon, name, count }) =>
        sectionText(icon, `${sectionName(name)}\u00a0${count}`),
      ),
    ].join(' · '),
    withoutAudio: !paper.hasAudio,
  }));
  return [{ title: `HSK ${level} · ${say('morePapers')}`, tag: say('setsTag', { n: cards.length }), cards }];
}

/**
 * `numbers` must be in the registry already, since each paper is looked up to count its questions.
 */
function mockGroup(numbers: string[], papers: Record<string, ExamPaperRecord>): Group {
  return {
    title: say('hskLevelMock', { l: 4 }),
    tag: say('mockSets', { n: numbers.length }),
    mock: true,
    cards: numbers.map((n) => ({
      key: `hsk4_mock_${n}`,
      tag: say('mockTag'),
      title: say('mockPaperName', { n }),
      detail: hsk4Detail(questionsOf(papers[`hsk4_mock_${n}`]!), 95),
      mock: true,
    })),
  };
}

function hsk4Detail(questions: number, minutes: number): string {
  const sections = say('sections', { a: say('secListening'), b: say('secReading'), c: say('secWriting') });
  return `${say('qDur', { q: questions, m: minutes })} · ${sections}`;
}

/**
 * Adds up the parts of all sections; a part without `question_ids` counts as 0.
 */
const questionsOf = ({ sections }: ExamPaperRecord) =>
  sections
    .flatMap(({ parts }) => parts)
    .reduce((sum, { question_ids }) => sum + (question_ids?.length ?? 0), 0);

/**
 * Shows no minutes, unlike the cards from the manifest, and sections without their counts.
 */
function builtIn(key: string, paper: ExamPaperRecord): Card {
  return {
    key,
    tag: say('readyTag'),
    title: translatePaperName(localised(paper.title) || localised(paper.name) || key),
    detail: [
      `${questionsOf(paper)} ${say('qSuffix')}`,
      ...paper.sections.map(({ icon, name }) => sectionText(icon, sectionName(localised(name)))),
    ].join(' · '),
  };
}

/** A section stays on one line. */
const sectionText = (icon: string | undefined, text: string) => (icon ? `${icon}\u00a0${text}` : text);

/** Section names that papers give in Chinese only. */
function sectionName(name: string): string {
  // Names other than these three are shown as they are.
  if (name === '听力') return say('secListening');
  if (name === '阅读') return say('secReading');
  return name === '书写' ? say('secWriting') : name;
}

/**
 * The brackets belong to the word, in their Chinese and their plain form, so 测试 inside a longer
 * remark is left alone.
 */
const words: [word: string, key: Text][] = [
  ['（测试）', 'labelTesting'],
  ['(测试)', 'labelTesting'],
  ['模拟卷', 'paperMockLabel'],
  ['一级', 'lvOne'],
  ['二级', 'lvTwo'],
  ['三级', 'lvThree'],
  ['四级', 'lvFour'],
  ['五级', 'lvFive'],
  ['六级', 'lvSix'],
  ['7-9 级', 'lvSevenNine'],
  ['初级', 'lvBeginner'],
  ['中级', 'lvIntermediate'],
  ['高级', 'lvAdvanced'],
  ['商务入门', 'bizEntry'],
  ['商务进阶', 'bizAdvanced'],
  ['快乐入门', 'happyEntry'],
  ['日常交际', 'dailyComm'],
  ['一卷三试', 'labelOneShot'],
];

/** Puts the usual words of a Chinese paper name into the reader's language. */
export function translatePaperName(name: string): string {
  // Each word is replaced in the result of the one before, everywhere it occurs. In English, 一级 ·
  // 模拟卷 01 first becomes 一级 · mock exam 01, then level 1 · mock exam 01. What is not in the list
  // stays Chinese.
  return words.reduce((text, [word, key]) => text.replaceAll(word, say(key)), name);
}

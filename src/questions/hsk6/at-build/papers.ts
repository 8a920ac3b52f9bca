/** The papers of HSK 6 in their order, and what sets each of them apart. */
import { type Cloze, cloze, errors, insertion, reading } from './forms';

/** Numbers are written like `15-24 26`. */
export type Paper = {
  code: string;
  /** How titles name the paper, and whether they name the section. */
  name: string;
  withSection: boolean;
  errors: (sentences: string[]) => string;
  cloze: Cloze;
  insertion: (story: string, clauses: string[], first: number) => { text: string; labels: string[] };
  reading: (text: string, ask: string, answers: string[]) => string;
  /** How many gaps questions 61 to 70 have. */
  gaps: string;
  /** Gaps with a blank more: `65.3` is the third one of question 65. */
  wide?: string;
  /** Words of an option with a blank less between them: `64A2` are the second and the third one. */
  close?: string;
  /** Questions on texts that end with “什么？”, that name a paragraph, the text, or ask for its main point. */
  what?: string;
  paragraph?: string;
  text?: string;
  main?: string;
  /** Numbers stand between blanks. */
  spaced?: boolean;
  /** Options that are letters only, `87AB` or all of a question, and questions without any text. */
  letters?: string;
  withoutText?: string;
  /** How often A, B, C and D are right. */
  right?: Record<string, number[]>;
  /** The text with what no other paper has. */
  own?: number;
  /** Without a header nobody finds it. */
  hidden?: boolean;
};

const close = '64A1 64A2 64C1 64C2 64D1 64D2';

const oldest = {
  withSection: true,
  errors: errors.sentences,
  cloze: cloze.wide,
  reading: reading.belowText,
  gaps: '3334444454',
  close,
};
const old = {
  withSection: true,
  errors: errors.listed,
  cloze: cloze.narrow,
  reading: reading.listed,
  gaps: '3334444445',
};
const middle = {
  withSection: true,
  errors: errors.alone,
  cloze: cloze.wideOnLongLines,
  reading: reading.starred,
  gaps: '3334444445',
  spaced: true,
};
const late = {
  name: '',
  withSection: false,
  errors: errors.listedAfterColon,
  cloze: cloze.wideAndListed,
  reading: reading.listed,
  gaps: '3334444445',
  spaced: true,
};

const rows: (Omit<Paper, 'name' | 'insertion'> & Partial<Paper>)[] = [
  {
    ...oldest,
    code: '61000',
    wide: '63.1 65.1 67.1 69.1 69.2 69.3 70.1',
    close: '66A1 66A2 66B1 66B2 66C1 66C2 66D1 66D2',
    hidden: true,
  },
  { ...oldest, code: '61001', wide: '69.2 70.1 70.2 70.3', close: '' },
  { ...oldest, code: '61002', wide: '69.2' },
  { ...oldest, code: '61003', wide: '66.2 69.1 69.2 69.3 69.4 69.5' },
  { ...oldest, code: '61004', wide: '69.1 69.2' },
  { ...oldest, code: '61005', wide: '65.3 68.1', gaps: '3334444445' },
  { ...oldest, code: '61006', gaps: '3334444445' },
  { ...oldest, code: '61007', gaps: '3334444445', close: '64A2 64C1 64C2 64D1 64D2' },
  { ...old, code: '61008' },
  { ...old, code: '61110' },
  { ...old, code: '61111', gaps: '3334444544' },
  { ...old, code: '61218', gaps: '3334444454' },
  { ...old, code: '61219', reading: reading.belowText, own: 6 },
  { ...old, code: '61220', reading: reading.belowText, own: 7 },
  { ...old, code: '61221', reading: reading.belowText, own: 8 },
  { ...old, code: '61222', cloze: cloze.unmarked, reading: reading.starred },
  { ...middle, code: '61223', cloze: cloze.unmarkedOnLines },
  { ...middle, code: '61224', cloze: cloze.unmarkedOnLines },
  {
    ...middle,
    code: '61225',
    cloze: cloze.wideOnShortLines,
    wide: '64.2',
    close: '64A1',
    spaced: false,
    right: {
      '1-15': [2, 2, 7, 4],
      '28-30': [1, 0, 1, 1],
      '31-50': [3, 7, 6, 4],
      '51-60': [1, 4, 1, 4],
      '61-65 67-70': [3, 1, 3, 2],
      '82 83 85-100': [8, 5, 1, 4],
    },
  },
  {
    ...middle,
    code: '61327',
    cloze: cloze.wideOnShortLines,
    wide: '64.2',
    close: `${close} 65A1 65A2`,
    paragraph: '89 90 97',
    text: '86 95',
    main: '88 92 96',
    right: {
      '1-15': [2, 4, 4, 5],
      '16-19 32-50': [3, 4, 7, 9],
      '51-60': [1, 3, 5, 1],
      '61-70': [4, 2, 1, 3],
      '85-100': [8, 3, 2, 3],
    },
  },
  {
    ...middle,
    code: '61328',
    name: '_61328',
    wide: '65.3 66.1 66.2',
    what: '85 86 90 93 94 98 99',
    paragraph: '87',
    main: '88 96',
  },
  {
    ...middle,
    code: '61329',
    name: '_61329',
    wide: '63.1 65.2 66.1 69.1 70.1 70.5',
    what: '85-87 89-91 93 95 97 98',
    paragraph: '94 99',
    main: '92 100',
  },
  { ...middle, code: '61330', name: '_61330', wide: '65.2' },
  { ...middle, code: '61331', name: '_61331', wide: '65.2 68.1 68.1' },
  {
    ...late,
    code: '61332',
    gaps: '3334544444',
    what: '81 83 86 87 90 91 94 98',
    paragraph: '81 87 93',
  },
  {
    ...late,
    code: '61438',
    gaps: '3344544445',
    what: '81-83 85-87 89-91 93-95 97',
    paragraph: '81 86 90 95 97',
    text: '82 83 85 87 91 94 98',
  },
  {
    ...late,
    code: '61551',
    cloze: cloze.narrowAndListed,
    insertion: insertion.inText,
    gaps: '3334444434',
    spaced: false,
    paragraph: '83 95 98',
    letters: '15-24 26-36 38-40 55-60 82 83 85 86 87AB 88 91AB 93-98 99A 100',
  },
  {
    ...late,
    code: '61552',
    cloze: cloze.narrowAndListed,
    insertion: insertion.inText,
    gaps: '3234443445',
    spaced: false,
    paragraph: '82 89 93',
    letters: '15-22 23C 24 25 27 42-50 51-60 61 81 84A 85 86 88A 90AB 96-98 99A 100',
    withoutText: '61 85 86 98',
  },
  { ...late, code: '61553B', paragraph: '87' },
  { ...late, code: '61553C' },
  { ...late, code: '61553D' },
  {
    ...late,
    code: '61009',
    name: 'H61009',
    errors: errors.listedBelow,
    cloze: cloze.underscored,
    reading: reading.belowText,
  },
];

export const papers: Paper[] = rows.map((row) => ({
  name: `H${row.code}`,
  insertion: insertion.listed,
  ...row,
}));

/** Questions that stand in a later paper, too: from which paper, which ones, where. */
export const shared: [from: string, numbers: string, to: string, at: string][] = [
  ['61001', '2 10 12 14 41-44 53 59 66 69', '61002', '2 10 15 14 39-42 53 59 66 69'],
  ['61001', '2 10 13', '61553C', '6 2 5'],
  ['61001', '7', '61553B', '1'],
  ['61001', '9', '61553D', '3'],
  ['61219', '10 16-20 40-43', '61553D', '10 16-20 44-47'],
  ['61220', '52', '61553D', '51'],
  ['61221', '12', '61553D', '2'],
  ['61221', '13 16-20', '61553B', '13 16-20'],
  ['61328', '65 68', '61329', '65 68'],
  ['61328', '12', '61553C', '10'],
  ['61329', '2', '61553B', '4'],
  ['61329', '48-50', '61553C', '48-50'],
];

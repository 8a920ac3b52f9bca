/** Which parts the papers of a level have, and how papers and their questions are named. */
import type { LocalisedText } from '@/lib/locale';
import type { Explanation } from '../paper-format';
import type { ExamPaperRecord, ExamSectionRecord, SectionKey } from '../record';

/**
 * The key of a section is also the source of the letter in question ids, since the plans below
 * take `section[0]`: l, r or w. A further section needs a first letter of its own, or its ids
 * could meet those of another.
 */
export const sections: Record<SectionKey, { name: Required<LocalisedText>; icon: string }> = {
  listening: { name: { 'zh-CN': '听力', en: 'Listening', fr: 'Écoute' }, icon: '🎧' },
  reading: { name: { 'zh-CN': '阅读', en: 'Reading', fr: 'Lecture' }, icon: '📖' },
  writing: { name: { 'zh-CN': '书写', en: 'Writing', fr: 'Écriture' }, icon: '✍️' },
};

/**
 * One entry of a plan. The order of entries matters, because sectionsOf numbers the parts of a
 * section as it meets them. `count` feeds the totals of listed papers and the length of the lists
 * that stand in for ids where a paper has no record yet.
 */
export type PartPlan = {
  section: SectionKey;
  template: string;
  /** Questions in a full paper. */
  count: number;
  task: Required<LocalisedText>;
};

/**
 * The last three texts are plain strings in the order Chinese, English, French, so the compiler
 * doesn't notice when two of them are swapped.
 */
const part = (
  section: SectionKey,
  template: string,
  count: number,
  zh: string,
  en: string,
  fr: string,
): PartPlan => ({ section, template, count, task: { 'zh-CN': zh, en, fr } });

const shortDialogues = (count: number) =>
  part(
    'listening',
    'audio_dialogue_choice',
    count,
    '短对话选答案',
    'Short dialogue: choose the answer',
    'Dialogue court : choisir la réponse',
  );

const longDialogues = (count: number) =>
  part(
    'listening',
    'audio_passage_choice',
    count,
    '长对话选答案',
    'Long dialogue: choose the answer',
    'Dialogue long : choisir la réponse',
  );

/**
 * Eight parts of 5 make 40 questions, 20 in each section. The short paper, the full one and the
 * listed papers of level 1 share this array, so a change here reaches all three, and the total of
 * 40 given by hand for `hsk1_full` has to follow.
 */
const hsk1 = [
  part(
    'listening',
    'audio_true_false_with_image',
    5,
    '听短语判断对错',
    'Phrase: true or false',
    'Expression : vrai ou faux',
  ),
  part('listening', 'audio_image_choice', 5, '听句子选图片', 'Sentence and picture', 'Phrase et image'),
  part(
    'listening',
    'audio_dialogue_image_choice',
    5,
    '听对话选图片',
    'Dialogue and picture',
    'Dialogue et image',
  ),
  part(
    'listening',
    'audio_choice',
    5,
    '听句子选答案',
    'Sentence: choose the answer',
    'Phrase : choisir la réponse',
  ),
  part(
    'reading',
    'image_text_true_false',
    5,
    '图片词语判断对错',
    'Word and picture: true or false',
    'Mot et image : vrai ou faux',
  ),
  part('reading', 'text_image_choice', 5, '句子选图片', 'Sentence and picture', 'Phrase et image'),
  part('reading', 'matching_q_a', 5, '问答配对', 'Question and reply', 'Question et réponse'),
  part('reading', 'cloze_choice', 5, '选词填空', 'Missing word', 'Texte à trous'),
];

/**
 * Six parts of 2 and one of 1 make 13 questions. Only the built-in `hsk2` uses these parts; the
 * full paper and the listed ones take `hsk2` below.
 */
const hsk2Short = [
  part('listening', 'audio_true_false_with_image', 2, '听句子判断对错', 'T/F', 'V/F'),
  part('listening', 'audio_dialogue_image_choice', 2, '听对话选图片', 'Dialogue→image', 'Dialogue→image'),
  part('listening', 'audio_choice', 2, '短对话选答案', 'Short dialog QCM', 'Dialogue court QCM'),
  part('reading', 'text_image_choice', 2, '句子选图片', 'Sentence→image', 'Phrase→image'),
  part('reading', 'cloze_choice', 2, '选词填空', 'Cloze', 'Texte à trou'),
  part('reading', 'sentence_meaning_match', 2, '句子意思判断', 'Meaning match', 'Sens phrase'),
  part(
    'reading',
    'sentence_pair_match',
    1,
    '句子配对（3对）',
    'Pair matching (3 pairs)',
    'Appariement (3 paires)',
  ),
];

/**
 * 35 listening and 25 reading questions make the 60 that the header of `hsk2_full` states by hand.
 * Listed papers of level 2 add up the counts themselves.
 */
const hsk2 = [
  part('listening', 'audio_true_false_with_image', 10, '听句子判断对错', 'T/F', 'V/F'),
  part('listening', 'audio_dialogue_image_choice', 10, '听对话选图片', 'Dialogue→image', 'Dialogue→image'),
  shortDialogues(10),
  longDialogues(5),
  part('reading', 'text_image_choice', 5, '句子选图片', 'Sentence→image', 'Phrase→image'),
  part('reading', 'cloze_choice', 5, '选词填空', 'Cloze', 'Texte à trous'),
  part('reading', 'sentence_paraphrase_true_false', 5, '句子意思判断', 'Meaning match', 'Sens phrase'),
  part('reading', 'matching_sentences', 10, '句子配对', 'Pair matching', 'Appariement'),
];

const hsk3 = [
  part(
    'listening',
    'audio_dialogue_image_choice',
    10,
    '听对话选图片',
    'Dialogue and picture',
    'Dialogue et image',
  ),
  part('listening', 'audio_true_false', 10, '听短文判断对错', 'True or false', 'Vrai ou faux'),
  shortDialogues(10),
  longDialogues(10),
  part(
    'reading',
    'matching_sentences',
    10,
    '句子配对',
    'Sentences that belong together',
    'Phrases à associer',
  ),
  part('reading', 'cloze_choice', 10, '选词填空', 'Missing word', 'Texte à trous'),
  part(
    'reading',
    'reading_comprehension',
    10,
    '短文选答案',
    'Text: choose the answer',
    'Texte : choisir la réponse',
  ),
];

/**
 * 45 listening, 45 reading and 10 writing questions, 100 in all. The two listening parts come
 * first, so reading starts at question 46 of the paper and writing at 91.
 */
const hsk5 = [
  shortDialogues(20),
  part(
    'listening',
    'audio_passage_choice',
    25,
    '长对话和短文',
    'Long dialogues and talks',
    'Dialogues longs et exposés',
  ),
  part('reading', 'reading_cloze_choice', 15, '短文填空', 'Texts with gaps', 'Textes à trous'),
  part(
    'reading',
    'reading_semantic_choice',
    10,
    '选出与短文内容一致的一项',
    'The statement that agrees',
    'L’affirmation qui correspond',
  ),
  part('reading', 'reading_comprehension', 20, '短文选答案', 'Texts and questions', 'Textes et questions'),
  part('writing', 'ordering', 8, '完成句子', 'Put the sentence in order', 'Remettre la phrase en ordre'),
  part('writing', 'short_essay', 2, '写短文', 'Write a short text', 'Écrire un court texte'),
];

/**
 * All that is fixed about a paper before its questions are known. The header lacks the sections,
 * which sectionsOf makes from `parts` and `minutes`; whoever needs a whole paper record puts the
 * two together.
 */
export type PaperPlan = {
  level: number;
  parts: PartPlan[];
  header: Omit<ExamPaperRecord, 'sections'>;
  /** Minutes of each section, where the paper sets them. */
  minutes?: Partial<Record<SectionKey, number>>;
  /** The id of a question, from its place in the part and in the whole paper, both from 1. */
  questionId(section: SectionKey, part: number, inPart: number, inPaper: number): string;
};

/**
 * Pads to three digits, 7 to 007, and leaves longer numbers as they are.
 */
const three = (n: number) => String(n).padStart(3, '0');

const short = (level: number, minutes: number, character: string): PaperPlan['header'] => ({
  paper_id: `hsk${level}_mock_001`,
  name: {
    'zh-CN': `HSK ${character}级 · 模拟卷 01（精简测试版）`,
    en: `HSK ${level} · Mock Paper 01 (slim)`,
    fr: `HSK ${level} · Sujet 01 (version légère)`,
  },
  exam_family: 'HSK',
  exam_version: 'hsk2.0_current',
  variant: String(level),
  level,
  pinyin_annotated: true,
  total_duration_min: minutes,
  pass_pct: 60,
});

/**
 * `total` isn't worked out from the parts, so it must be kept equal to the sum of their counts.
 * Unlike the short header, this one has `id` instead of `paper_id`, and the level as a string.
 */
const full = (level: number, minutes: number, name: LocalisedText, total: number): PaperPlan['header'] => ({
  id: `hsk${level}_full`,
  exam_family: 'hsk',
  level: String(level),
  variant: 'full',
  name,
  total_duration_min: minutes,
  pass_pct: 60,
  total_questions: total,
});

/**
 * planOf looks here by the whole id before it takes an id apart. That order matters for
 * `hsk1_full`, which also fits the pattern of listed papers and would otherwise be read as level 1
 * with the code `full`.
 */
const builtIn: Record<string, PaperPlan> = {
  hsk1: {
    level: 1,
    parts: hsk1,
    header: short(1, 40, '一'),
    // The full paper has the numbers from 001 on, and loads later into the same registry.
    questionId: (section, p, inPart) => `hsk1_${section[0]}_p${p}_${three(100 + inPart)}`,
  },
  hsk2: {
    level: 2,
    parts: hsk2Short,
    header: short(2, 55, '二'),
    questionId: (section, p, inPart) => `hsk2_${section[0]}_p${p}_${three(inPart)}`,
  },
  hsk1_full: {
    level: 1,
    parts: hsk1,
    header: full(
      1,
      40,
      { 'zh-CN': 'HSK1 完整模拟试卷', en: 'HSK1 Full Mock Paper', fr: 'Examen blanc complet HSK1' },
      40,
    ),
    // Numbers run through the whole paper instead of starting again in each part: after 20
    // listening questions, the first one of reading part 1 is `hsk1_r_p1_021`.
    questionId: (section, p, _, inPaper) => `hsk1_${section[0]}_p${p}_${three(inPaper)}`,
  },
  hsk2_full: {
    level: 2,
    parts: hsk2,
    header: {
      ...full(
        2,
        55,
        { 'zh-CN': 'HSK2 完整模拟卷', en: 'HSK2 Full Mock Paper', fr: 'Examen blanc complet HSK2' },
        60,
      ),
      paperKey: 'hsk2_full',
    },
    questionId: (section, p, _, inPaper) => `hsk2_${section[0]}_p${p}_${three(inPaper)}`,
  },
};

/** Each section of the short paper can be practised by itself. */
export const practiceNames: Partial<Record<SectionKey, ExamPaperRecord['name']>> = {
  listening: {
    'zh-CN': 'HSK 1 · 听力练习',
    en: 'HSK 1 · Listening practice',
    fr: 'HSK 1 · Entraînement à l’écoute',
  },
  reading: {
    'zh-CN': 'HSK 1 · 阅读练习',
    en: 'HSK 1 · Reading practice',
    fr: 'HSK 1 · Entraînement à la lecture',
  },
};

/**
 * Indexed by the level itself, so the first entry just fills place 0: `characters[3]` is 三.
 */
const characters = ['', '一', '二', '三', '四', '五', '六'];
/**
 * Each level that has a list in `codes` needs an entry here, because the manifest asks planOf for
 * every listed code and planOf throws without one. The minutes are also added up for the header:
 * 30 + 45 + 40 gives 115 for level 5.
 */
const levels: Record<number, { parts: PartPlan[]; minutes: Partial<Record<SectionKey, number>> }> = {
  1: { parts: hsk1, minutes: { listening: 20, reading: 20 } },
  2: { parts: hsk2, minutes: { listening: 30, reading: 25 } },
  3: { parts: hsk3, minutes: { listening: 35, reading: 30 } },
  5: { parts: hsk5, minutes: { listening: 30, reading: 45, writing: 40 } },
};

/** Learners know a paper of the list, like `hsk1_10901`, by its place and what it is about, not by its code. */
export const paperNumber = (level: number, code: string) => codes[level]!.split(' ').indexOf(code) + 1;

/**
 * The number is the place of the code in its list, from 1, so 10902 becomes “HSK 1 · Mock Paper
 * 2”. A code put in the middle of a list renames all papers after it. `codes` is declared further
 * down, so this can't be called while the module is still loading.
 */
export function paperName(level: number, code: string, theme?: Explanation): Required<LocalisedText> {
  const n = paperNumber(level, code);
  // Without a theme, as for papers not written yet, the name ends after its number, with no loose
  // dot.
  const named = (name: string, about?: string) => (about ? `${name} · ${about}` : name);
  return {
    'zh-CN': named(`HSK ${characters[level]}级 · 模拟卷 ${n}`, theme?.zh),
    en: named(`HSK ${level} · Mock Paper ${n}`, theme?.en),
    fr: named(`HSK ${level} · Sujet ${n}`, theme?.fr),
  };
}

/** The sections of a paper. `idsOf` gives the questions of a part, which has that number in its section. */
export function sectionsOf(
  { parts, minutes }: PaperPlan,
  idsOf: (part: PartPlan, number: number) => string[],
): ExamSectionRecord[] {
  const built: ExamSectionRecord[] = [];
  for (const part of parts) {
    const { section: key, template } = part;
    // Parts are gathered by section key, so sections come in the order in which the plan first
    // names them. The array keeps the same object that is filled below, which is why it can be
    // pushed before it has parts.
    let section = built.find((one) => one.key === key);
    if (!section) {
      // Built-in plans set no minutes, and then the key is left out altogether instead of being
      // undefined.
      section = { key, ...sections[key], ...(minutes?.[key] && { minutes: minutes[key] }), parts: [] };
      built.push(section);
    }
    // Counts within the section, not the plan: the fifth part of `hsk1` is part 1 of reading.
    // `idsOf` gets the same number, and is called once for each part in the order of the plan.
    const number = section.parts.length + 1;
    section.parts.push({ part: number, template, question_ids: idsOf(part, number) });
  }
  return built;
}

export function planOf(id: string, theme?: Explanation): PaperPlan {
  // Stays undefined without a theme, and spreading that adds no `title` to the header.
  const title = theme && { title: { 'zh-CN': theme.zh, en: theme.en, fr: theme.fr } };
  const own = builtIn[id];
  // Copies the plan and its header, so that the title of one call doesn't stay in the shared
  // table. The name of a built-in paper keeps its own wording; the theme goes into the title
  // alone.
  if (own) return { ...own, header: { ...own.header, ...title } };
  // `hsk5_51001` gives 5 and 51001; letters as in `21555B` fit too. An id that doesn't match
  // leaves both undefined, the level becomes NaN, no entry is found for it, and the next check
  // throws.
  const [, digit, code] = id.match(/^hsk(\d)_(\w+)$/) ?? [];
  const level = Number(digit);
  const of = levels[level];
  if (!of || !code) throw new Error(`No plan for the paper "${id}"; see src/questions/at-build/plans.ts`);
  return {
    level,
    ...of,
    header: {
      id,
      exam_family: 'hsk',
      level: String(level),
      variant: `real_${code}`,
      name: paperName(level, code, theme),
      ...title,
      total_duration_min: Object.values(of.minutes).reduce((sum, n) => sum + n, 0),
      pass_pct: 60,
      total_questions: of.parts.reduce((sum, p) => sum + p.count, 0),
    },
    // The whole id of the paper stands in front, so papers of one level don't share question ids,
    // and the part isn't needed. Question 46 of `hsk5_51001`, the first of reading, is
    // `hsk5_51001_r_46`, without padding.
    questionId: (section, _part, _inPart, inPaper) => `${id}_${section[0]}_${inPaper}`,
  };
}

/** Papers that the exam centre knows by name. Those not written yet are listed as disabled. */
export const codes: Record<number, string> = {
  1: '10901 10902 11003 11004 11005 11006 11007 11008 11009 11112 11113 11220 11221 11222 11223 11329 11330 11331 11332 11440',
  2: '20901 20902 21003 21004 21005 21006 21007 21008 21009 21112 21113 21220 21221 21222 21223 21329 21330 21331 21332 21333 21440 21555B 21555C 21555D',
  3: '31001 31002 31003 31004 31005 31006 31007 31008 31009 31110 31111 31218 31219 31220 31221 31327 31328 31329 31330 31332 31333',
  5: '51001 51002 51003 51004 51005 51007 51008 51009 51110 51111 51218 51219 51220 51221 51327 51328 51329 51330 51332',
};

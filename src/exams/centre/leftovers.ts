/** Chinese interface texts of the exam screens, and wordings of level ranges, as each language reads them. */
import type { Language } from '@/lib/locale';

/** Whole texts: Chinese, French, English. */
const phrases: [zh: string, fr: string, en: string][] = [
  ['可考', 'Disponible', 'Available'],
  ['HSK1 完整模拟试卷', 'HSK 1 · examen blanc complet', 'HSK 1 · full mock exam'],
  ['← 考试准备', '← Préparation aux examens', '← Exam preparation'],
  ['/ HSK 模拟考试', '/ Examen blanc HSK', '/ HSK mock exam'],
  ['切换到旧版HSK →', 'Passer à l’ancien HSK →', 'Switch to the old HSK →'],
  ['📊 考试记录', '📊 Historique', '📊 Exam history'],
  ['入门', 'Débutant', 'Beginner'],
  ['开始考试 →', 'Commencer l’examen →', 'Start the exam →'],
  ['开始考试', 'Commencer l’examen', 'Start the exam'],
  ['HSK 一级', 'HSK 1', 'HSK 1'],
  ['旧版HSK', 'Ancien HSK', 'Old HSK'],
  ['← 返回等级', '← Retour aux niveaux', '← Back to levels'],
  ['选择试卷', 'Choisir un sujet', 'Choose a paper'],
  ['HSK 一级 官方样题', 'HSK 1 · sujet officiel', 'HSK 1 · official sample'],
  ['官方样题', 'Sujet officiel', 'Official sample'],
  ['开始 →', 'Commencer →', 'Start →'],
  ['HSK 3.0 一级官方样题', 'HSK 3.0 · sujet officiel niveau 1', 'HSK 3.0 · official level 1 sample'],
  ['HSK 一级 · 考试说明', 'HSK 1 · consignes de l’examen', 'HSK 1 · exam instructions'],
  ['← 返回试卷列表', '← Retour aux sujets', '← Back to papers'],
  ['总题数', 'Questions', 'Questions'],
  ['时长（分钟）', 'Durée (min)', 'Duration (min)'],
  ['总分', 'Total des points', 'Total score'],
  ['合格分', 'Note de passage', 'Pass mark'],
  ['听力', 'Écoute', 'Listening'],
  ['阅读', 'Lecture', 'Reading'],
  ['书写', 'Écriture', 'Writing'],
  [
    '请听录音，选择正确答案。',
    'Écoute l’enregistrement, puis choisis la bonne réponse.',
    'Listen to the recording, then choose the right answer.',
  ],
  ['HSK 3.0 官方模拟考试', 'Examen blanc officiel HSK 3.0', 'HSK 3.0 Official Mock Exam'],
  [
    '基于汉考国际2025年新考试结构 · HSK 1-9级',
    'D’après la nouvelle structure HSK 2025 · HSK 1',
    'Based on the 2025 HSK structure · HSK 1',
  ],
  ['选择考试等级', 'Choisir le niveau', 'Choose exam level'],
  ['考试信息', 'Informations sur l’examen', 'Exam information'],
  ['正在加载试卷...', 'Chargement du sujet…', 'Loading paper…'],
  ['加载试卷数据中...', 'Chargement des données…', 'Loading exam data…'],
];

/**
 * Looked up by the whole trimmed text. The French and English maps also hold range wordings that
 * are already in those languages. The Chinese map holds only ranges, so a plain label such as 听力
 * finds nothing there and stays as it is.
 */
const exact: Record<Language, Map<string, string>> = {
  fr: new Map([
    ...phrases.map(([zh, fr]) => [zh, fr] as const),
    ['Nouvelle structure 2025 · Niveaux 1-9', 'Nouvelle structure 2025 · HSK 1'],
    ['Examen traditionnel · Niveaux 1-6', 'Examen traditionnel · HSK 1'],
  ]),
  en: new Map([
    ...phrases.map(([zh, , en]) => [zh, en] as const),
    ['2025 new structure · Levels 1-9', '2025 new structure · HSK 1'],
    ['Traditional exam · Levels 1-6', 'Traditional exam · HSK 1'],
  ]),
  zh: new Map([
    ['2025新结构 · 1-9级', '2025新结构 · HSK 1级'],
    ['传统考试 · 1-6级', '传统考试 · HSK 1级'],
  ]),
};

/**
 * The replacement is either a string with `$1` for the first group, or a function that gets the
 * whole match first and then the groups.
 */
type Pattern = [pattern: RegExp, text: string | ((...found: string[]) => string)];

/**
 * The rules run in this order, each on what the one before it left. Those with `^` and `$` must
 * match the whole text, while the others also change a piece of a longer one. In the part rule,
 * the space before 一 makes the index equal the number: 三 stands at 3, so '听力 - 第三部分' gives 'Écoute
 * – partie 3'.
 */
function patternsFor(language: 'fr' | 'en'): Pattern[] {
  const either = (fr: string, en: string) => (language === 'fr' ? fr : en);
  // The names that the rules capture must stay keys of `phrases`, or the word "undefined" would
  // land in the translated text.
  const section = (zh = '') => exact[language].get(zh);
  return [
    [/^(\d+) 套$/, either('$1 sujets', '$1 papers')],
    [/^HSK(\d)真题 (H\d+)$/, either('HSK $1 · sujet réel $2', 'HSK $1 · real paper $2')],
    [
      /🎧 听力 (\d+)题 · 📖 阅读 (\d+)题/,
      either('🎧 Écoute $1 q. · 📖 Lecture $2 q.', '🎧 Listening $1 q. · 📖 Reading $2 q.'),
    ],
    [/（精简\(Demo\)版）/, either(' (version courte)', ' (short version)')],
    [
      /^入门 · (\d+)题 · (\d+)分钟$/,
      either('Débutant · $1 questions · $2 min', 'Beginner · $1 questions · $2 min'),
    ],
    [/^📝 (\d+)题$/, '📝 $1 questions'],
    [/^⏱ (\d+)分钟$/, '⏱ $1 min'],
    [/^· (\d+)题 · (\d+)分钟$/, '· $1 questions · $2 min'],
    [
      /^(听力|阅读) - 第([一二三四五])部分$/,
      (_, name, part) => `${section(name)} – ${either('partie', 'part')} ${' 一二三四五'.indexOf(part!)}`,
    ],
    language === 'fr'
      ? [/sujets officiels niveaux 1-9/, 'sujet officiel HSK 1']
      : [/official samples for levels 1-9/, 'official HSK 1 sample'],
    [language === 'fr' ? /Niveaux 1-[96]/g : /Levels 1-[96]/g, 'HSK 1'],
    [/^(\d+)\s*题$/, '$1 questions'],
    [/^(\d+)\s*分钟$/, '$1 min'],
    [
      /^(听力|阅读|书写)\s*·\s*(\d+)\s*题\s*·\s*(\d+)\s*分钟$/,
      (_, name, questions, minutes) => `${section(name)} · ${questions} questions · ${minutes} min`,
    ],
  ];
}

/**
 * The order of the Chinese rules matters. 'HSK 1-9级官方样题' is settled by the first one; if the
 * second ran before it, the text would come out with 'HSK' twice.
 */
const patterns: Record<Language, Pattern[]> = {
  fr: patternsFor('fr'),
  en: patternsFor('en'),
  zh: [
    [/HSK 1-9级/g, 'HSK 1级'],
    [/1-9级官方样题/g, 'HSK 1级官方样题'],
  ],
};

/** The text in that language; nothing when it is no interface text of ours. */
export function translate(text: string, language: Language): string | undefined {
  // Trimmed only for the lookup and the test for blank text; the patterns below get the text with
  // its spaces.
  const core = text.trim();
  if (!core) return undefined;
  const known = exact[language].get(core);
  // Replacing inside the original text keeps the white space around it, as in '  开始考试\n'. The
  // function makes the phrase go in literally, since a `$` in a plain replacement string has a
  // special meaning.
  if (known !== undefined) return text.replace(core, () => known);
  // Starts from the untrimmed text, so a leading space keeps an anchored rule from matching: '40题'
  // becomes '40 questions', but ' 40题' stays.
  const changed = patterns[language].reduce(
    // Both kinds of replacement are fine here; the type of `replace` takes only one at a time.
    (current, [pattern, to]) => current.replace(pattern, to as string),
    text,
  );
  // An unchanged text is reported as `undefined`, which tells the localiser to forget the node
  // instead of remembering a source for it.
  return changed === text ? undefined : changed;
}

/** Labels that are read out or shown on hover. */
export const attributes: Record<Language, Map<string, string>> = {
  fr: new Map([
    ['主导航', 'Navigation principale'],
    ['回到顶部', 'Haut de page'],
  ]),
  en: new Map([
    ['主导航', 'Main navigation'],
    ['回到顶部', 'Back to top'],
  ]),
  zh: new Map(),
};

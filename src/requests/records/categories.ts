/** The kinds of service that can be asked for. Older requests can also be about health or studies. */
export const categories = [
  'procurement',
  'factory',
  'inspection',
  'business',
  'translation',
  'other',
] as const;

/** What each is shown with. */
export const categoryIcons: Record<(typeof categories)[number], string> = {
  procurement: '📦',
  factory: '🏭',
  inspection: '🔍',
  business: '🤝',
  translation: '🗣️',
  other: '✨',
};

export type Category = (typeof categories)[number] | 'health' | 'study';

/** Earlier versions stored Chinese labels. Which of them a screen knows differs, and so each has its own table. */
const intake: Record<string, Category> = {
  产品采购: 'procurement',
  寻找工厂: 'factory',
  物流与验货: 'inspection',
  来华商务: 'business',
  翻译与陪同: 'translation',
  其他项目: 'other',
};

const workspace: Record<string, Category> = {
  ...intake,
  采购中国商品: 'procurement',
  寻找中国工厂: 'factory',
  验货与物流: 'inspection',
  来华商务安排: 'business',
  其他合作项目: 'other',
  ...Object.fromEntries(categories.map((code) => [code, code])),
};

const project: Record<string, Category> = {
  ...workspace,
  采购: 'procurement',
  找工厂: 'factory',
  验货物流: 'inspection',
  商务考察: 'business',
  翻译陪同: 'translation',
  其他: 'other',
  合作或其他项目: 'other',
  ...Object.fromEntries(
    ['医疗', '中国医疗', '来中国治病', '就医', '就医体检', '医疗陪同'].map((label) => [label, 'health']),
  ),
  health: 'health',
  study: 'study',
};

const known = { intake, workspace, project };

/** The code of a stored kind of service, as far as that screen knows it. */
export const categoryOf = (stored: string, screen: keyof typeof known): Category | undefined =>
  Object.hasOwn(known[screen], stored) ? known[screen][stored] : undefined;

/** Sentences with a gap for three points of HSK 1. */
export type FillInQuestion = {
  /** "__" marks the gap. */
  text: string;
  /**
   * The four must differ within a question, since the screen uses them as keys and tells them
   * apart by their text.
   */
  options: [string, string, string, string];
  /**
   * Has to be spelled exactly like one of the options, or no button would be marked as right. The
   * grammar table also puts it in place of the gap to make the analysis.
   */
  answer: string;
};
export type FillInPoint = {
  /**
   * A number, a full stop, a space and then the name of the syllabus point. The code that builds
   * the tables strips the number or compares what follows the space, so another form would lose
   * the link.
   */
  name: string;
  explanation: string;
  explanation_fr: string;
  explanation_en: string;
  /**
   * Their texts must differ within a point, because the screen uses them as keys.
   */
  questions: FillInQuestion[];
};

/**
 * The keys are the ids that the page takes from its address. 'g001' must stay, as pointFor falls
 * back on it.
 */
export const grammarBank: Record<string, FillInPoint> = {
  g001: {
    name: '1. 前缀“小—”',
    explanation: '“小”放在姓的前面，用来叫比自己年轻的朋友或同事，听起来很亲切：小王、小李、小张。',
    explanation_fr:
      '小 se place devant le nom de famille d’une personne plus jeune que l’on connaît bien : 小王, 小李, 小张.',
    explanation_en: '小 stands before the surname of a younger person one knows well: 小王, 小李, 小张.',
    questions: [
      { text: '__王，你在哪儿？', options: ['们', '小', '第', '吗'], answer: '小' },
      { text: '小__，这是你的书吗？', options: ['第', '们', '李', '岁'], answer: '李' },
      { text: '他叫王明，我们都叫他__。', options: ['王小', '第王', '王们', '小王'], answer: '小王' },
    ],
  },
  g002: {
    name: '2. 前缀“第—”',
    explanation: '“第”放在数字的前面，表示顺序：第一、第二课、第三个。',
    explanation_fr: '第 se place devant un nombre pour donner un rang : 第一, 第二课, 第三个.',
    explanation_en: '第 stands before a number and gives a place in an order: 第一, 第二课, 第三个.',
    questions: [
      { text: '今天是我__一天上班。', options: ['第', '小', '们', '个'], answer: '第' },
      { text: '请大家看第__课。', options: ['两', '们', '二', '小'], answer: '二' },
      { text: '我今天__个到学校。', options: ['一第', '第一', '小一', '一们'], answer: '第一' },
    ],
  },
  g003: {
    name: '3. 后缀“—们”',
    explanation: '“们”放在指人的词后面，表示不止一个人：我们、老师们、孩子们。前面有数字的时候不用“们”。',
    explanation_fr:
      '们 se place après un mot qui désigne une personne et indique qu’il y en a plusieurs : 我们, 老师们, 孩子们. Après un nombre, on ne met pas 们.',
    explanation_en:
      '们 stands after a word for a person and says that there are several: 我们, 老师们, 孩子们. After a number there is no 们.',
    questions: [
      { text: '孩子__都在家。', options: ['小', '第', '个', '们'], answer: '们' },
      { text: '__都是大学生。', options: ['他', '他们', '我', '她'], answer: '他们' },
      { text: '我有三个__。', options: ['他们', '我们', '朋友', '你们'], answer: '朋友' },
    ],
  },
};

/**
 * Own keys alone count, so 'toString' is not taken for a point.
 */
export const isInBank = (id: string): boolean => Object.hasOwn(grammarBank, id);
/**
 * Null, '' and unknown ids all lead to the first point, so callers need no check of their own.
 */
export const pointFor = (id: string | null): FillInPoint => grammarBank[id && isInBank(id) ? id : 'g001']!;

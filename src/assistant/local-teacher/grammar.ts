/** Finds a handful of mistakes in a sentence, a more idiomatic way to say it, and its parts. */

export type GrammarPatternRecord = { found: RegExp; fix: string; correct: string };
/**
 * `u` is offered when `k` stands anywhere in the sentence.
 */
export type UpgradeHintRecord = { k: string; u: string };
export type GrammarCheckRecord = {
  original: string;
  errors: { found: string; fix: string; correct: string }[];
  /**
   * No pattern matched, which doesn't prove that the sentence is right.
   */
  clean: boolean;
  upgrade: string | null;
  parts: { subject: string; verb: string; object: string };
};

/**
 * Each pattern is tried by itself, so one sentence can collect several errors. `\1` asks for the
 * same word again: 吃饭吃饭 is found, 吃饭睡觉 isn't. The pronoun rule needs the same one three times with
 * no 。！？ or line break between.
 */
const GRAMMAR_PATTERNS: GrammarPatternRecord[] = [
  {
    found: /(吃饭|喝茶|唱歌|看书|上班|睡觉|起床|走路|回家|学习|工作|做饭|洗澡)\1/,
    fix: '动词重复了——中文不会把同一个动作动词说两遍。',
    correct: '只用一个动词即可，例如「我在吃饭」。',
  },
  {
    found: /谢谢[你您]?[，、]?感谢[你您]?|感谢[你您]?[，、]?谢谢[你您]?/,
    fix: '「谢谢」和「感谢你」混用了。',
    correct: '说「谢谢你」或「感谢你」即可，二选一。',
  },
  {
    found: /你好你好|再见再见/,
    fix: '问候语重复会让句子显得不自然。',
    correct: '说一遍就好：「你好」/「再见」。',
  },
  {
    found: /我很.+吗/,
    fix: '「我 + 很 + 形容词 + 吗」自相矛盾——「很」是陈述语气，不能再用疑问词「吗」。',
    correct: '疑问用「我 + 形容词 + 吗？」，比如「我很累吗？」→「我累吗？」',
  },
  {
    found: /([我你他她它])[^。！？\n]*\1[^。！？\n]*\1/,
    fix: '一句话里同一个主语出现太多次，读起来不自然。',
    correct: '中文里能省略的主语就省略——「我昨天买了书，又买了笔」→「昨天买了书，又买了笔」。',
  },
  { found: /的的|了了/, fix: '「的」或「了」重叠了。', correct: '只保留一个：「的」/「了」。' },
];

/**
 * The first rule that fits gives the only hint, so the order counts: 谢谢你，再见 gets the one for 谢谢你.
 */
const UPGRADE_RULES: UpgradeHintRecord[] = [
  { k: '谢谢你', u: '谢谢你的话，口语里常说「谢啦！」' },
  { k: '你好', u: '熟人之间常说「嗨」，或者直接用「最近怎么样？」开头。' },
  { k: '再见', u: '更亲切的说法是「下次见！」或「改天聊！」' },
  { k: '我爱你', u: '更常见的是「我很喜欢你」「你对我很重要」。' },
  { k: '对不起', u: '很熟的人之间用「不好意思」语气更轻。' },
  { k: '不知道', u: '口语常用「不清楚」或「还真不知道」。' },
];

const subjects = '我 你 他 她 它 我们 你们 他们 她们 老师 朋友 爸爸 妈妈 哥哥 姐姐'.split(' ');
const verbs =
  '是 有 吃 喝 看 听 说 去 来 做 学 买 喜欢 想 要 走 坐 住 爱 读 写 玩 会 能 在 工作 睡觉 起床'.split(' ');

/** The first word of each list that stands in the sentence, in the order of the list. */
function analyzeParts(text: string): GrammarCheckRecord['parts'] {
  const subject = subjects.find((word) => text.includes(word));
  // Cuts after the last place of the subject, so 我说我喝茶 leaves 喝茶, then the verb 喝 and the object
  // 茶. Without a subject the whole sentence is searched.
  const rest = subject ? text.slice(text.lastIndexOf(subject) + subject.length) : text;
  const verb = verbs.find((word) => rest.includes(word));
  // Everything after the verb counts as the object, a closing 。 included. It is undefined without
  // a verb and empty when nothing follows; `||` below covers both.
  const object = verb && rest.slice(rest.indexOf(verb) + verb.length).trim();
  return {
    subject: subject ?? '（未识别，通常是主语省略）',
    verb: verb ?? '（未识别）',
    object: object || '（无宾语 / 未识别）',
  };
}

/**
 * Gives null for missing or blank text, so callers must expect that as well as a record.
 */
export function checkGrammar(text?: string): GrammarCheckRecord | null {
  if (!text?.trim()) return null;
  const errors = GRAMMAR_PATTERNS.flatMap(({ found, fix, correct }) => {
    // Without the `g` flag, `match` gives the first occurrence, so each pattern adds at most one
    // error.
    const occurrence = text.match(found);
    return occurrence ? [{ found: occurrence[0], fix, correct }] : [];
  });
  return {
    original: text,
    errors,
    clean: !errors.length,
    upgrade: UPGRADE_RULES.find(({ k }) => text.includes(k))?.u ?? null,
    parts: analyzeParts(text),
  };
}

/**
 * How an exam paper is written.
 *
 * One file in `papers/` is one paper: `papers/hsk1-10901.ts` is the paper `hsk1_10901`. Write only what a writer decides;
 * the build adds ids, titles, pinyin, option letters and the data for grading, and refuses a paper with a fault, naming
 * the question and what to do. `npx vitest run src/questions` lists all faults at once.
 *
 * A whole HSK 1 paper has the eight parts below with five questions each. The examples are complete questions; those
 * after the first leave out their `meaning`:
 *
 *     import type { Hsk1Paper } from '../paper-format';
 *
 *     export default {
 *       // What colours the paper, in a few words: learners choose by it. No other paper of the level has the same.
 *       theme: { fr: 'À la mer', en: 'By the sea', zh: '在海边' },
 *       // Listening 1. One hears a word or a short phrase and sees a picture. Does it fit?
 *       audio_true_false_with_image: [
 *         { say: '打电话', picture: 'sleep', fits: false,
 *           meaning: { fr: 'téléphoner', en: 'to make a phone call' },
 *           why: { fr: '« 打电话 » (dǎ diànhuà) veut dire « téléphoner » ; l’image montre quelqu’un qui dort : 睡觉 (shuìjiào).',
 *                  en: '打电话 (dǎ diànhuà) means “to make a phone call”; the picture shows someone asleep: 睡觉 (shuìjiào).',
 *                  zh: '“打电话”是用电话和别人说话，图片上的人在睡觉。' } },
 *       ],
 *       // Listening 2. One hears a sentence and chooses one of three pictures, which are this question's own.
 *       audio_image_choice: [
 *         { say: '我想买一个杯子。', picture: 'cup', others: ['chair', 'computer'], why: { … } },
 *       ],
 *       // Listening 3. One hears two speakers. The five pictures of the part are the choice in each of its questions,
 *       // so no dialogue may fit a second one of them.
 *       audio_dialogue_image_choice: [
 *         { say: ['你怎么去北京？', '我坐飞机去。'], picture: 'plane', why: { … } },
 *       ],
 *       // Listening 4. One hears a sentence, then a question about it, and chooses one of three written answers.
 *       audio_choice: [
 *         { say: ['我妹妹今年六岁，明年上小学。', '她几岁上小学？'], answer: '七岁', wrong: ['六岁', '八岁'], why: { … } },
 *       ],
 *       // Reading 1. One sees a picture and a word. Does it fit?
 *       image_text_true_false: [
 *         { read: '苹果', picture: 'apple', fits: true, why: { … } },
 *       ],
 *       // Reading 2. One reads a sentence and chooses among the five pictures of the part.
 *       text_image_choice: [
 *         { read: '他在家里睡觉呢。', picture: 'sleep', why: { … } },
 *       ],
 *       // Reading 3. One reads a question and chooses the reply among the five of the part.
 *       matching_q_a: [
 *         { read: '你爸爸在哪儿工作？', answer: '他在医院工作。', why: { … } },
 *       ],
 *       // Reading 4. One fills the blank, written ____, with one of the five words of the part.
 *       cloze_choice: [
 *         { read: '你会____汉字吗？', answer: '写', why: { … } },
 *       ],
 *     } satisfies Hsk1Paper;
 *
 * A whole HSK 2 paper is written alike, with the parts of `Hsk2Paper`; see `papers/hsk2-full.ts`. Where a part has ten
 * questions, the first five share their pictures or answers, and the last five theirs.
 *
 * What makes a good question (the build sees to what a program can see):
 * - Exactly one answer can be defended. Where five questions share their answers, try each answer in each question.
 * - What is heard, read or chosen uses words and grammar of the level only; names that may be used stand in
 *   `src/syllabus/everyday.txt`. Explanations may use any words.
 * - Nothing gives the answer away: not the picture alone, not the longest option, not a word that it alone shares with the
 *   question. A false picture is near enough to make one listen: 吃苹果 with somebody eating noodles, not with a plane.
 * - Of five questions about something heard, at most two may end with the answer, and at most two may say “A does this, B
 *   does that”. Ask for a single fact, a reason, a place to infer, a sum, who, when.
 * - About half of the true/false questions are true, at other places than in other papers.
 * - Speakers have one voice: never ask which of them said something, or whether it was a man or a woman.
 * - `meaning` translates all that is heard or read; for gaps and replies, with the right answer. It is shown above `why`.
 * - `why` teaches in the reader's own language: what the decisive words mean, with their pinyin, and where another answer
 *   tempts, why it is wrong. One to three sentences that address nobody, neither « tu » nor « vous ». The build sets the
 *   letters of the options, so name an answer by its words.
 * - A paper asks widely: people, food, times, places, weather, work; no sentence that another paper has, none copied from
 *   an existing exam.
 * - Pictures come from `pictures.ts`, where you may add one.
 */
import type { PictureName } from './pictures';

export type Explanation = { fr: string; en: string; zh: string };
/** What the Chinese of a question says; for gaps and replies, with the right answer. Shown once the question is answered. */
export type Meaning = { fr: string; en: string };
/** Chinese, shown with its pinyin to everybody, or one text per language. */
export type Words = string | Explanation;

type Heard = { say: string | string[]; meaning: Meaning };
type Read = { read: string; meaning: Meaning };
type Fits = { picture: PictureName; fits: boolean; why: Explanation };
/** Without `others`, the pictures of all five questions are the choice. */
type Picture = { picture: PictureName; others?: PictureName[]; why: Explanation };
/** Without `wrong`, the answers of all five questions are the choice. */
type Answer = { answer: Words; wrong?: Words[]; why: Explanation };

/** What a question of each kind is written with. */
export type Entries = {
  audio_true_false_with_image: Heard & Fits;
  audio_image_choice: Heard & Picture;
  audio_dialogue_image_choice: Heard & Picture;
  audio_choice: Heard & Answer;
  audio_dialogue_choice: Heard & Answer;
  audio_passage_choice: Heard & Answer;
  image_text_true_false: { read: string } & Fits;
  text_image_choice: Read & Picture;
  matching_q_a: Read & Answer;
  cloze_choice: Read & Answer;
  /** Is the claim true, going by what one reads? */
  sentence_paraphrase_true_false: Read & { claim: string; fits: boolean; why: Explanation };
  /** Which of two statements does the sentence mean? */
  sentence_meaning_match: Read & {
    means: Explanation;
    not: Explanation;
    first: 'means' | 'not';
    why: Explanation;
  };
  matching_sentences: Read & Answer;
  /** Is the claim that one reads true, going by what one hears? */
  audio_true_false: Heard & { claim: string; fits: boolean; why: Explanation };
  /** A passage, and a question about it. */
  reading_comprehension: Read & { ask: string } & Answer;
  /** Three pairs of sentences, to be put together again. */
  sentence_pair_match: { pairs: [string, string][]; meaning: Meaning; why: Explanation };
};

export type Template = keyof Entries;
export type PaperParts = { [T in Template]?: Entries[T][] };
type Themed = { theme?: Explanation };
export type PaperSource = Themed & PaperParts;

type Paper<T extends Template> = Themed & { [K in T]: Entries[K][] };

export type Hsk1Paper = Paper<
  | 'audio_true_false_with_image'
  | 'audio_image_choice'
  | 'audio_dialogue_image_choice'
  | 'audio_choice'
  | 'image_text_true_false'
  | 'text_image_choice'
  | 'matching_q_a'
  | 'cloze_choice'
>;

export type Hsk2Paper = Paper<
  | 'audio_true_false_with_image'
  | 'audio_dialogue_image_choice'
  | 'audio_dialogue_choice'
  | 'audio_passage_choice'
  | 'text_image_choice'
  | 'cloze_choice'
  | 'sentence_paraphrase_true_false'
  | 'matching_sentences'
>;

export type Hsk3Paper = Paper<
  | 'audio_dialogue_image_choice'
  | 'audio_true_false'
  | 'audio_dialogue_choice'
  | 'audio_passage_choice'
  | 'matching_sentences'
  | 'cloze_choice'
  | 'reading_comprehension'
>;

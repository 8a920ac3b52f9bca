/** The sample questions of the practice centres, taken from the words and sentences of HSK 1. */
import { diceFor, shuffled } from '@/lib/chance';
import { type Parts, partsOf } from '@/questions/explained';
import { wordsOf } from '@/ui/ruby-words';
import type { Item } from '../item';
import type { MockQuestion, PracticeCentre, TranslatableText } from '../mock/contract';
import { itemsOf } from './files';
import type { Line } from './lines';
import { readTalks } from './talks';

/**
 * Questions point to these by `primary_center`, so an `id` changed here must be changed in
 * `mockQuestions` too.
 */
const centers: PracticeCentre[] = [
  { id: 'vocabulary', color: '#0d9488', icon: '📚', name_zh: '词汇语法', name_en: 'Words and grammar' },
  { id: 'listening', color: '#4f46e5', icon: '🎧', name_zh: '听力', name_en: 'Listening' },
  { id: 'reading', color: '#b45309', icon: '📖', name_zh: '阅读', name_en: 'Reading' },
  { id: 'writing', color: '#0f766e', icon: '✍️', name_zh: '写作', name_en: 'Writing' },
  { id: 'speaking', color: '#b3261e', icon: '🎤', name_zh: '口语', name_en: 'Speaking' },
  { id: 'mixed', color: '#55697a', icon: '🎯', name_zh: '混合练习', name_en: 'Mixed practice' },
];

/** The pinyin of each piece of a sentence. */
function pinyinOfPieces(pieces: string[], { zh, pinyin }: Parts): Map<string, string> {
  // The capital at the beginning of the pinyin would tell which piece comes first. If the sentence
  // can't be divided into words, each piece gets an empty reading.
  const words = wordsOf(zh, pinyin.charAt(0).toLowerCase() + pinyin.slice(1)) ?? [];
  // Both count characters of the sentence: `end` up to the end of the current piece, `read` up to
  // the end of the last word taken. They and `words` are used up from piece to piece, so the
  // pieces must come in the order of the sentence, without gaps.
  let [end, read] = [0, 0];
  // The text of a piece is its key, so of two equal pieces the reading of the later one stays.
  return new Map(
    pieces.map((piece) => {
      end += piece.length;
      const said: string[] = [];
      // With the pieces 我们 and 去, `end` is 2, then 3: the first takes words until `read` is 2, the
      // second takes the next one. A word that crosses the border of a piece goes whole to the
      // piece in which it begins.
      while (words.length && read < end) {
        const word = words.shift()!;
        read += word.text.length;
        // Words without pinyin still move `read` forward, or all later readings would slip.
        if (word.pinyin) said.push(word.pinyin);
      }
      return [piece, said.join(' ')];
    }),
  );
}

/** The sign at the end would tell which word is the last. */
const withoutEnd = (piece: string) => piece.replace(/[。？！]$/, '');

/** So many of each kind are enough to try a centre. */
const each = 4;

/**
 * Works on the English items and looks up the French twin of each by its id for the translations.
 * Listening and matching questions come from the talks instead and are added at the end.
 */
export function mockQuestions(): { centers: PracticeCentre[]; questions: MockQuestion[] } {
  const items = itemsOf('1');
  const english = [...items('en')];
  // Each English item that is used must have a French one with the same id, because the lookups
  // below don't check for it.
  const french = new Map(Array.from(items('fr'), (item) => [item.id, item]));
  // Filters before it draws, so unfit items don't use up places. If fewer than four fit, there are
  // fewer questions.
  const some = (type: string, fits = (_: Item) => true) =>
    shuffled(
      english.filter((item) => item.type === type && fits(item)),
      diceFor('sample questions', type),
    ).slice(0, each);

  // All three are plain strings, so the compiler won't notice if they are swapped: Chinese,
  // English, French.
  const inAll = (zh: string, en: string, fr: string): TranslatableText => ({
    zh,
    translations: { zh, en, fr },
  });
  // Looks at the first material only, and gives an empty text if that one has none.
  const shownText = ({ materials }: Item) => {
    const [material] = materials;
    return material && 'text' in material ? material.text : '';
  };
  // Takes the English item. The explanation in Chinese is the Chinese part of its analysis alone;
  // the other two are the whole analysis in their language.
  const base = (item: Item, primary_center: string) => {
    const twin = french.get(item.id)!;
    return {
      question_id: `mock-${item.id}`,
      type: item.type,
      primary_center,
      qa_status: 'published',
      skills: [item.type],
      explanation: inAll(partsOf(item.analysis.text).zh, item.analysis.text, twin.analysis.text),
    };
  };
  // The keys are kept as letters, so `correct`, which names keys, can be the answer as it is.
  const lettered = ({ options = [] }: Item) =>
    options.map(({ key, content }) => ({ letter: key, zh: content }));
  // The prompt asks which word means the shown text, which makes sense only if that text isn't
  // Chinese.
  const isAboutMeaning = (item: Item) => !/\p{Script=Han}/u.test(shownText(item));

  const questions: MockQuestion[] = [
    ...some('vocab_pick', isAboutMeaning).map((item) => ({
      ...base(item, 'vocabulary'),
      prompt: inAll(
        `哪个词是“${shownText(item)}”？`,
        `Which word means “${shownText(item)}”?`,
        `Quel mot signifie « ${shownText(french.get(item.id)!)} » ?`,
      ),
      answer_mode: 'choice',
      options: lettered(item),
      answer: item.correct as string,
    })),
    ...some('common_multi_select').map((item) => ({
      ...base(item, 'vocabulary'),
      prompt: inAll(`哪些词属于“${shownText(item)}”？`, item.stem, french.get(item.id)!.stem),
      answer_mode: 'multi_select',
      options: lettered(item),
      answer: item.correct as string[],
    })),
    // A name at the beginning would keep its capital letter, and tell its place.
    ...some('order_input', ({ analysis }) => /^[你我他她]/.test(analysis.text)).map((item) => {
      // The right answer lists the pieces in order, as `pinyinOfPieces` needs them. The readings
      // are kept under the pieces with their final sign, so options are looked up by their full
      // `content`, and only what is shown and the answer lose the sign.
      const pieces = item.correct as string[];
      const pinyin = pinyinOfPieces(pieces, partsOf(item.analysis.text));
      const [en, fr] = [shownText(item), shownText(french.get(item.id)!)];
      return {
        ...base(item, 'reading'),
        prompt: inAll(`排成句子：“${en}”`, `Put in order: “${en}”`, `Remettez dans l’ordre : « ${fr} »`),
        answer_mode: 'ordering',
        options: item.options!.map(({ key, content }) => ({
          id: key,
          zh: withoutEnd(content),
          pinyin: pinyin.get(content),
        })),
        answer: pieces.map(withoutEnd),
      };
    }),
    // Signs and apostrophes count here, so there are none but the last.
    ...some('write_pinyin_input', ({ correct }) => /^[\p{L}\p{M} ]+[.?!]$/u.test(String(correct))).map(
      (item) => ({
        ...base(item, 'writing'),
        prompt: inAll('写拼音', 'Write this in pinyin', 'Écrivez ceci en pinyin'),
        passage: shownText(item),
        answer_mode: 'input',
        grading_mode: 'pinyin',
        answer: (item.correct as string).slice(0, -1),
        answer_variants: [item.correct as string],
      }),
    ),
    ...some('shadow_sentence').map((item) => ({
      ...base(item, 'speaking'),
      prompt: inAll('大声朗读', 'Read this out loud', 'Lisez ceci à voix haute'),
      read_text: partsOf(item.analysis.text),
      answer_mode: 'speech',
      answer: item.correct as string,
    })),
  ];

  const talks = readTalks().filter(({ level }) => level === 1);
  // Takes the talks at places 4 to 7, while `matching` takes 0 to 3, so no talk serves both.
  const listening = talks.slice(each, 2 * each).map(({ pairs }, i): MockQuestion => {
    // The place of the question moves on with each talk: with four pairs, the talks ask their
    // first, second, third and fourth question.
    const { asked, reply } = pairs[i % pairs.length]!;
    // The wrong options are the replies to the other questions of the same talk. There are four
    // letters, so a talk may have no more than four pairs.
    const options = shuffled(pairs, diceFor('places of heard replies', i)).map(
      ({ reply: { source: zh, en, fr } }, n) => ({
        letter: 'ABCD'[n]!,
        zh,
        translations: { en, fr },
      }),
    );
    // The answer is found by its text after the shuffle, so the replies of a talk must differ from
    // each other.
    return {
      question_id: `mock-heard-${i + 1}`,
      type: 'listen_dialog_pick',
      primary_center: 'listening',
      qa_status: 'published',
      skills: ['listen_dialog_pick'],
      prompt: inAll(
        '听录音，选择回答',
        'Listen, then choose the reply',
        'Écoutez, puis choisissez la réponse',
      ),
      audio_required: true,
      audio_text: asked.source,
      answer_mode: 'choice',
      options,
      answer: options.find(({ zh }) => zh === reply.source)!.letter,
      explanation: inAll(
        `${asked.source} ${reply.source}`,
        `${asked.source} ${reply.source} ${asked.en} ${reply.en}`,
        `${asked.source} ${reply.source} ${asked.fr} ${reply.fr}`,
      ),
    };
  });
  const matching = talks.slice(0, each).map(({ pairs }, i): MockQuestion => {
    // Their texts are their names too, because an answer is shown by its names.
    const named = ({ source }: Line) => ({ id: source, zh: source });
    // The answer is keyed by the text of each question, so a talk mustn't ask the same thing
    // twice.
    return {
      question_id: `mock-talk-${i + 1}`,
      type: 'read_matching',
      primary_center: 'reading',
      qa_status: 'published',
      skills: ['read_matching'],
      prompt: inAll(
        '给每个问题找到回答',
        'Match each question with its reply',
        'À chaque question sa réponse',
      ),
      answer_mode: 'matching',
      left_items: pairs.map(({ asked }) => named(asked)),
      right_items: shuffled(
        pairs.map(({ reply }) => named(reply)),
        diceFor('places of replies', i),
      ),
      answer: Object.fromEntries(pairs.map(({ asked, reply }) => [asked.source, reply.source])),
      explanation: inAll(
        pairs.map(({ asked, reply }) => `${asked.source} ${reply.source}`).join(' '),
        pairs.map(({ asked, reply }) => `${asked.en} ${reply.en}`).join(' '),
        pairs.map(({ asked, reply }) => `${asked.fr} ${reply.fr}`).join(' '),
      ),
    };
  });
  return { centers, questions: [...questions, ...listening, ...matching] };
}

/** The sample questions of the practice centres, taken from the words and sentences of HSK 1. */
import { shuffled } from '@/lib/chance';
import { diceOf } from '@/syllabus/items/item';
import type { Item } from '../item';
import type { MockQuestion, PracticeCentre, TranslatableText } from '../mock/contract';
import { partsOf } from '../run/reason';
import { itemsOf } from './files';
import { readTalks } from './talks';
import { poolOf } from './words';

const centers: PracticeCentre[] = [
  { id: 'vocabulary', color: '#0d9488', icon: '📚', name_zh: '词汇语法', name_en: 'Words and grammar' },
  { id: 'listening', color: '#4f46e5', icon: '🎧', name_zh: '听力', name_en: 'Listening' },
  { id: 'reading', color: '#b45309', icon: '📖', name_zh: '阅读', name_en: 'Reading' },
  { id: 'writing', color: '#0f766e', icon: '✍️', name_zh: '写作', name_en: 'Writing' },
  { id: 'speaking', color: '#b3261e', icon: '🎤', name_zh: '口语', name_en: 'Speaking' },
  { id: 'mixed', color: '#55697a', icon: '🎯', name_zh: '混合练习', name_en: 'Mixed practice' },
];

/** So many of each kind are enough to try a centre. */
const each = 4;

export function mockQuestions(): { centers: PracticeCentre[]; questions: MockQuestion[] } {
  const pool = poolOf('1');
  const english = itemsOf('1', pool, 'en');
  const french = new Map(itemsOf('1', pool, 'fr').map((item) => [item.id, item]));
  const some = (type: string, fits = (_: Item) => true) =>
    shuffled(
      english.filter((item) => item.type === type && fits(item)),
      diceOf(type),
    ).slice(0, each);

  const inAll = (zh: string, en: string, fr: string): TranslatableText => ({
    zh,
    translations: { zh, en, fr },
  });
  const shownText = ({ materials }: Item) => {
    const [material] = materials;
    return material && 'text' in material ? material.text : '';
  };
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
  const lettered = ({ options = [] }: Item) =>
    options.map(({ key, content }) => ({ letter: key, zh: content }));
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
    ...some('listen_dictation_input').map((item) => ({
      ...base(item, 'listening'),
      prompt: inAll('听录音，写句子', 'Listen and write the sentence', 'Écoutez et écrivez la phrase'),
      audio_required: true,
      audio_text: item.correct as string,
      answer_mode: 'input',
      grading_mode: 'text',
      answer: item.correct as string,
    })),
    ...some('order_input').map((item) => ({
      ...base(item, 'reading'),
      prompt: inAll(shownText(item), shownText(item), shownText(french.get(item.id)!)),
      answer_mode: 'ordering',
      options: item.options!.map(({ key, content }) => ({ id: key, zh: content })),
      answer: item.correct as string[],
    })),
    ...some('write_pinyin_input').map((item) => ({
      ...base(item, 'writing'),
      prompt: inAll('写拼音', 'Write this in pinyin', 'Écrivez ceci en pinyin'),
      passage: shownText(item),
      answer_mode: 'input',
      grading_mode: 'pinyin',
      answer: (item.correct as string).replace(/[^\p{L}\p{M} ’]/gu, ''),
      answer_variants: [item.correct as string],
    })),
    ...some('shadow_sentence').map((item) => ({
      ...base(item, 'speaking'),
      prompt: inAll('大声朗读', 'Read this out loud', 'Lisez ceci à voix haute'),
      read_text: partsOf(item.analysis.text),
      answer_mode: 'speech',
      answer: item.correct as string,
    })),
  ];

  const matching = readTalks()
    .filter(({ level }) => level === 1)
    .slice(0, each)
    .map(({ pairs }, i): MockQuestion => {
      const right = pairs.map(({ reply }, n) => ({ id: `r${n + 1}`, zh: reply.source }));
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
        left_items: pairs.map(({ asked }, n) => ({ id: `l${n + 1}`, zh: asked.source })),
        right_items: shuffled(right, diceOf(`talk${i}`)),
        answer: Object.fromEntries(pairs.map((_, n) => [`l${n + 1}`, `r${n + 1}`])),
        explanation: pairs.map(({ asked, reply }) => `${asked.source} ${reply.source}`).join(' '),
      };
    });
  return { centers, questions: [...questions, ...matching] };
}

/** The bank of the placement test, made from the base of words: as many questions of each type for every level. */
import { diceFor, shuffled } from '@/lib/chance';
import { type Level, levels } from '@/syllabus/base/official';
import { stored } from '@/syllabus/base/stored';
import { poolOf, questionsAbout } from '@/syllabus/items';
import type { EngineCode, LiteQuestionRecord, Question } from '@/syllabus/items/item';
import { withoutTones } from '@/syllabus/syllables';
import type { PlacementBank, PlacementItemRecord } from '../item';

const types: EngineCode[] = [
  'vocab_pick',
  'listen_dictation_input',
  'read_cloze_pick',
  'order_input',
  'common_multi_select',
  'write_pinyin_input',
  'translate_cn_to_foreign_input',
  'translate_foreign_to_cn_input',
];
const eachType = 6;

/** What to do, where the test takes more than practice does: who has no Chinese keyboard answers in pinyin. */
const stems: Partial<Record<EngineCode, { zh: string; fr: string; en: string }>> = {
  listen_dictation_input: {
    zh: '听录音，用汉字或拼音写下这句话：',
    fr: 'Écoutez, puis écrivez la phrase, en caractères ou en pinyin :',
    en: 'Listen, then write the sentence, in characters or in pinyin:',
  },
  order_input: {
    zh: '把下面的词排成一句话：',
    fr: 'Remettez les mots dans l’ordre pour dire ceci :',
    en: 'Put the words in order to say this:',
  },
  write_pinyin_input: {
    zh: '请写出这句话的拼音（不用写声调）：',
    fr: 'Écrivez cette phrase en pinyin (les tons ne comptent pas) :',
    en: 'Write this sentence in pinyin (tones don’t count):',
  },
  translate_cn_to_foreign_input: {
    zh: '请把这句话翻译成英文或法文：',
    fr: 'Traduisez cette phrase en français :',
    en: 'Translate this sentence into English:',
  },
  translate_foreign_to_cn_input: {
    zh: '请把这句话翻译成中文（汉字或拼音）：',
    fr: 'Traduisez cette phrase en chinois, en caractères ou en pinyin :',
    en: 'Translate this sentence into Chinese, in characters or in pinyin:',
  },
};

/** Numbers can be written in two ways, names too, and some characters are read in two. */
const doubtful = /[\dA-Za-z儿谁那哪血熟薄露似二三四五六七八九十百千万两几半点岁号]/;

/** 你说得对 and 你说的对 sound the same, and both are right. */
const soundsAlike = /[得地做作]/;

/** In a test of ten minutes nobody types a long sentence or sorts many pieces. */
const most = { signs: 12, pieces: 6 };

/** ü is typed as v, or as u where nobody can mistake it. */
const typed = (pinyin: string): string[] => {
  const plain = withoutTones(pinyin);
  return plain.includes('ü') ? [plain, plain.replace(/ü/g, 'v')] : [plain];
};

/** What differs between the readers of a question. */
const told = ['stem', 'materials', 'options', 'correct', 'grading', 'analysis'] as const;

function itemsOf(level: Level): PlacementItemRecord[] {
  const pool = poolOf(level);
  const examples = new Map(pool.examples.map((example) => [example.id, example]));

  function isFair({ type, rm, options, sourceRef, correct }: LiteQuestionRecord): boolean {
    if (rm !== 'type_text') return rm !== 'order' || options!.length <= most.pieces;
    const { zh } = examples.get(sourceRef)!;
    if (doubtful.test(zh) || zh.match(/\p{Script=Han}/gu)!.length > most.signs) return false;
    if (type === 'write_pinyin_input') return !/[üǖǘǚǜ]/i.test(String(correct));
    return type !== 'listen_dictation_input' || !soundsAlike.test(zh);
  }

  /** The question with what its readers get in their language, or nothing where one of them can't be asked. */
  function itemOf(question: Question): PlacementItemRecord | undefined {
    const asked = question('all');
    if (!asked || !isFair(asked)) return;
    const [fr, en] = [question('fr'), question('en')];
    if (!fr || !en) return;
    const { rm: responseMode, ...all } = asked;
    const stem = stems[all.type];
    // Whoever translates into the other language has understood as much, so each has its model.
    const isForeign = all.type === 'translate_cn_to_foreign_input';
    const isModel = (name: string) => isForeign && (name === 'correct' || name === 'grading');
    const differing = (own: LiteQuestionRecord, ownStem = own.stem) =>
      Object.fromEntries(
        told
          .map((name) => [name, name === 'stem' ? ownStem : own[name]] as const)
          .filter(([name, value]) => isModel(name) || JSON.stringify(value) !== JSON.stringify(all[name])),
      );
    return {
      ...all,
      responseMode,
      stem: stem?.zh ?? all.stem,
      ...(asked.type === 'listen_dictation_input' && {
        accepts: typed(examples.get(asked.sourceRef)!.pinyin),
      }),
      by: { fr: differing(fr, stem?.fr), en: differing(en, stem?.en) },
    };
  }

  function* questions(type: EngineCode) {
    for (const question of shuffled(
      questionsAbout(pool, type),
      diceFor('placement test', `${level} ${type}`),
    )) {
      const item = itemOf(question);
      if (item) yield item;
    }
  }

  /** Whoever has answered one question about a word knows the others. */
  const known = new Set<string>();
  return types.flatMap((type) => {
    const taken: PlacementItemRecord[] = [];
    for (const item of questions(type)) {
      if (item.words!.some((word) => known.has(word))) continue;
      for (const word of item.words!) known.add(word);
      taken.push(item);
      if (taken.length === eachType) break;
    }
    return taken;
  });
}

export function placementBank(): PlacementBank {
  const ofLevel = (level: Level) => stored(import.meta.url, `placement-${level}`, () => itemsOf(level));
  return { items: levels.flatMap(ofLevel) };
}

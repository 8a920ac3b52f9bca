/** Turns what a writer wrote into the records that the pages read, and tells what is wrong with it. */
import { french } from '@/lib/french';
import type { LocalisedText } from '@/lib/locale';
import { pinyinOf } from '@/syllabus/at-build/pinyin';
import { annotate } from '../annotated';
import { letter } from '../in-words';
import type { Explanation, PaperSource, Words } from '../paper-format';
import { type PictureName, pictures } from '../pictures';
import type {
  ExamQuestionRecord,
  ExamSectionRecord,
  ImageItem,
  MaterialItem,
  PaperFileRecord,
  QuestionBehavior,
  QuestionOption,
} from '../record';
import { type Entry, faultsOf, inChinese } from './entry';
import { habitsOf, repeated } from './giveaways';
import { mixed } from './mixed';
import { type PartPlan, planOf, sections } from './plans';
import { testedWords } from './tested-words';

/** With French signs kept on the line of their words. */
const localised = ({ fr = '', en, zh }: Explanation): Required<LocalisedText> => ({
  'zh-CN': zh,
  en,
  fr: french(fr),
});
const same = (text: string): Required<LocalisedText> => ({ 'zh-CN': text, en: text, fr: text });

const exam: QuestionBehavior = {
  show_answer_immediately: false,
  show_explanation_immediately: false,
  retry_allowed: false,
  submit_mode: 'end_of_section',
  time_limit: 15,
};
const listening: QuestionBehavior = {
  audio_play_limit: 2,
  auto_play_audio: false,
  allow_replay: true,
  ...exam,
};

function trueFalse(labels: [LocalisedText, LocalisedText], right: boolean) {
  return {
    interaction: {
      type: 'true_false',
      options: [
        { key: 'T', value: true, label: labels[0] },
        { key: 'F', value: false, label: labels[1] },
      ] as QuestionOption[],
    },
    scoring: { mode: 'true_false', correct_answer_schema: { value: right } },
  };
}
const yes = { 'zh-CN': '对', en: 'True', fr: 'Vrai' };
const no = { 'zh-CN': '错', en: 'False', fr: 'Faux' };

function choice(labels: LocalisedText[], right: number) {
  return {
    interaction: {
      type: 'select_one',
      options: labels.map((label, i) => ({ key: letter(i), value: letter(i), label })),
    },
    scoring: { mode: 'single_choice', correct_answer_schema: { value: letter(right) } },
  };
}

/** `asked` holds what the papers before this one ask, and the ids of those questions. */
export function buildPaper(id: string, source: PaperSource, file: string, asked: Map<string, string>) {
  const plan = planOf(id, source.theme);
  const problems: string[] = [];
  const questions: Record<string, ExamQuestionRecord> = {};
  const built: ExamSectionRecord[] = [];
  let inPaper = 0;

  const chinese = (text: string) => annotate(text, pinyinOf(text, plan.level));
  const label = (words: Words, key: string): LocalisedText =>
    typeof words === 'string'
      ? same(`${key}. ${chinese(words)}`)
      : localised({
          fr: `${key}. ${words.fr}`,
          en: `${key}. ${words.en}`,
          zh: `${key}. ${chinese(words.zh)}`,
        });
  const image = (name: PictureName, key = ''): ImageItem => ({
    kind: 'image',
    src: `../images/learn/hsk1/${name}.jpg`,
    label: (key && `${key}: `) + pictures[name]?.[0],
  });

  function part(of: PartPlan, number: number): string[] {
    const entries = (source[of.template] ?? []) as Entry[];
    const here = (problem: string) => problems.push(`${file}: ${of.template}: ${problem}`);

    if (id !== 'hsk1' && entries.length !== of.count)
      here(`has ${entries.length} questions instead of ${of.count}`);
    habitsOf(entries).forEach(here);

    // What the questions of the part share, five by five.
    const banksOf = <T>(pick: (e: Entry) => T | undefined, own: (e: Entry) => unknown): T[][] =>
      Array.from({ length: Math.ceil(entries.length / 5) }, (_, n) => {
        const five = entries.slice(n * 5, n * 5 + 5);
        const bank = five.filter((e) => !own(e)).flatMap((e) => pick(e) ?? []);
        if (new Set(bank.map((b) => JSON.stringify(b))).size < bank.length)
          here('two questions have the same answer; they share their answers, so each must differ');
        return mixed(bank, `${id} ${of.template}`);
      });
    const sharedPictures = banksOf(
      (e) => (e.fits === undefined ? e.picture : undefined),
      (e) => e.others,
    );
    const sharedAnswers = banksOf(
      (e) => e.answer,
      (e) => e.wrong,
    );
    const order = mixed([...entries.keys()], `${id} ${of.template}`);

    return entries.map((entry, i) => {
      const five = Math.floor(i / 5);
      inPaper++;
      const questionId = plan.questionId(of.section, number, i + 1, inPaper);
      const report = (problem: string) =>
        problems.push(`${file}: ${of.template}, question ${i + 1}: ${problem}`);
      faultsOf(entry, of.template, plan.level).forEach(report);
      const spoken = [entry.say ?? []].flat();
      // All papers together ask a sentence in one question, and a mere word in one with each picture.
      const sentence = `${spoken.join('')}${entry.read ?? ''}`;
      const whole = /[。？！]/.test(sentence) ? sentence : `${sentence} ${entry.picture}`;
      const before = asked.get(whole) ?? questionId;
      if (before !== questionId) report(`“${sentence}” is asked in ${before} too; write another`);
      asked.set(whole, questionId);
      // The right answer takes each place in turn, in mixed order.
      const ownChoice = <T>(right: T, wrong: T[]) =>
        mixed(wrong, questionId).toSpliced((order[i]! + number) % (wrong.length + 1), 0, right);
      const material: MaterialItem[] = [];
      if (entry.read !== undefined) material.push({ kind: 'text', text: chinese(entry.read) });
      if (entry.claim !== undefined) material.push({ kind: 'text', text: `★ ${chinese(entry.claim)}` });
      const audio: MaterialItem[] = spoken.length
        ? [
            {
              kind: 'audio',
              src: '',
              label: spoken.join('\n'),
              pinyin: spoken.map((line) => pinyinOf(line, plan.level)).join('\n'),
            },
          ]
        : [];

      let layers: ReturnType<typeof trueFalse> | ReturnType<typeof choice> | ReturnType<typeof pairs>;
      if (entry.fits !== undefined) {
        if (entry.picture) material.unshift(image(entry.picture));
        layers = trueFalse([yes, no], entry.fits);
      } else if (entry.picture) {
        const names = entry.others ? ownChoice(entry.picture, entry.others) : sharedPictures[five]!;
        if (new Set(names).size < Math.max(names.length, 3)) report('needs three different pictures');
        material.push(...names.map((name, n) => image(name, letter(n))));
        layers = choice(
          names.map((_, n) => same(letter(n))),
          names.indexOf(entry.picture),
        );
      } else if (entry.answer !== undefined) {
        const all = entry.wrong ? ownChoice(entry.answer, entry.wrong) : sharedAnswers[five]!;
        if (new Set(all.map((w) => JSON.stringify(w))).size < Math.max(all.length, 3))
          report('needs three different answers');
        const told = repeated(entry.read ?? spoken.at(-1) ?? '', inChinese(entry.answer), all.map(inChinese));
        if (told.length)
          report(
            `of all answers, the right one has most in common with the question, “${told.join('')}”; say it otherwise, or let a wrong one have it too`,
          );
        layers = choice(
          all.map((words, n) => label(words, letter(n))),
          all.indexOf(entry.answer),
        );
      } else if (entry.means && entry.not) {
        const [first, second] = entry.first === 'means' ? [entry.means, entry.not] : [entry.not, entry.means];
        layers = trueFalse([localised(first), localised(second)], entry.first === 'means');
      } else {
        layers = pairs(entry.pairs ?? [], questionId, material);
      }

      const items = [...material, ...audio];
      const last = items.findLast((item) => item.kind !== 'image');
      if (last && entry.meaning) last.meaning = { fr: french(entry.meaning.fr), en: entry.meaning.en };

      const count = entry.pairs ? undefined : i + 1;
      const title = (code: keyof LocalisedText, gap: string, order: string) =>
        `HSK${plan.level}${gap}${sections[of.section].name[code]}${gap}P${number}·${of.task[code]}${count ? ` · ${order}` : ''}`;
      questions[questionId] = {
        id: questionId,
        title: {
          'zh-CN': title('zh-CN', '', `第${count}题`),
          en: title('en', ' ', `Q${count}`),
          fr: title('fr', ' ', `Q${count}`),
        },
        template: { name: of.template, pinyin_annotated: true },
        content: {
          type:
            spoken.length && !material.length
              ? 'audio'
              : material.some((m) => m.kind === 'image')
                ? 'multiple_materials'
                : 'text',
          items,
        },
        interaction: layers.interaction,
        scoring: {
          ...layers.scoring,
          explanation: localised(entry.why),
          words: testedWords(entry, plan.level),
        },
        behavior: of.section === 'listening' ? listening : { ...exam, time_limit: entry.pairs ? 20 : 15 },
      };
      return questionId;
    });
  }

  function pairs(list: [string, string][], questionId: string, material: MaterialItem[]) {
    const rights = mixed(
      list.map(([, right]) => right),
      questionId,
    );
    const lines = (side: string, texts: string[]) =>
      texts.map((text, n) => `${side}${n + 1}: ${chinese(text)}`);
    const lefts = lines(
      'L',
      list.map(([left]) => left),
    );
    material.push(
      { kind: 'text', text: lefts.join('\n') },
      { kind: 'text', text: lines('R', rights).join('\n') },
    );
    return {
      interaction: {
        type: 'match',
        options: lefts.map((text, n) => ({ key: `L${n + 1}`, value: `L${n + 1}`, label: same(text) })),
      },
      scoring: {
        mode: 'ordered_match',
        correct_answer_schema: {
          values: Object.fromEntries(
            list.map(([, right], n) => [`L${n + 1}`, `R${rights.indexOf(right) + 1}`]),
          ),
        },
      },
    };
  }

  for (const of of plan.parts) {
    let section = built.find((s) => s.key === of.section);
    if (!section) {
      const minutes = plan.minutes?.[of.section];
      section = { key: of.section, ...sections[of.section], ...(minutes && { minutes }), parts: [] };
      built.push(section);
    }
    const number = section.parts.length + 1;
    section.parts.push({ part: number, template: of.template, question_ids: part(of, number) });
  }
  const record: PaperFileRecord = { paper: { ...plan.header, sections: built }, questions };
  return { record, problems };
}

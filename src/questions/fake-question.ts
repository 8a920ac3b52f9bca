/*
 * Fills out a whole question record from the few members that matter to a test. `type` names both
 * the template and the interaction, each text becomes an item, and without `options` the
 * interaction's options are undefined, not an empty list.
 */
import type { AnswerSchema, ExamQuestionRecord } from './record';

type Layers = {
  id?: string;
  type: string;
  options?: [key: string, label: string, value?: boolean][];
  texts?: string[];
  mode?: string;
  schema?: AnswerSchema;
};

/** A question of a paper for tests, with what matters to them. */
export const fakeQuestion = ({
  id = 'hsk1_r_1',
  type,
  options,
  texts = [],
  mode = '',
  schema,
}: Layers): ExamQuestionRecord => ({
  id,
  title: { en: id },
  template: { name: type },
  content: { type: 'text', items: texts.map((text) => ({ kind: 'text', text })) },
  interaction: { type, options: options?.map(([key, label, value]) => ({ key, label, value })) },
  scoring: { mode, correct_answer_schema: schema, explanation: { en: 'Because.' } },
  behavior: {},
});

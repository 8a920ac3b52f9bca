import type { Locale } from '@/lib/locale';
import type { TeacherOptions } from '../router';

export type LearnerTurn = TeacherOptions & { message: string; language: Locale };

/** The teacher's answer, and what to remember of the talk until the next turn. */
export function answerLearner({ message }: LearnerTurn, memory: object): { text: string; memory: object } {
  const text = /你好|您好/.test(message)
    ? '你好！很高兴和你聊天。你今天忙吗？'
    : '这个我还不太懂。你今天做了什么？';
  return { text, memory };
}

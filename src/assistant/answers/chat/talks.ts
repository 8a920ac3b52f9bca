/**
 * All that the teacher can say in a talk, from the files in `talks/`. For each message she looks for the one there that is most
 * like it, and gives the reply that was written for that:
 *
 *     # 你家有小动物吗？ | As-tu des animaux ? | Do you have any pets? | 我有一只猫。     what she asks, and an easy answer
 *     < 有，我有一只猫。 | Oui, j'ai un chat. | yes, a cat                             what learners say to it,
 *     < 家里有猫。 | un vieux matou | my old tomcat                                   each line in other words
 *     > 有猫的家最舒服。 | Avec un chat, c'est plus doux. | A home with a cat is cosy.  her reply
 *     ? 它叫什么名字？                                                                and what she asks next
 *
 * With `##` a question comes only after such a reply, since it makes no sense out of the blue. Under `# told` stands what learners
 * tell unasked, and under `# asked` what they ask her. `{}` in a reply is the name that stands in braces in the message.
 */
import { readdirSync, readFileSync } from 'node:fs';
import type { Language } from '@/lib/locale';
import { once } from '@/lib/once';
import { hasChinese } from '@/lib/text';
import type { Line } from '../talk';

export type Question = {
  ask: Line;
  /** What one could answer. */
  hint: string;
  /** Whether it can be asked out of the blue. */
  opens: boolean;
  /** The file that it stands in: questions of one file lie near. */
  part: string;
};

export type Message = Record<Language, string>;

export type Exchange = {
  /** The question that the messages answer, or whether they tell something or ask for it. */
  to: Question | 'told' | 'asked';
  messages: Message[];
  reply: Line;
  /** Whether the name in braces is one. */
  isChineseName?: boolean;
  next?: string;
};

const folder = 'src/assistant/answers/chat/talks';

const partsOf = (line: string): Line => {
  const [zh = '', fr = '', en = ''] = line.split(' | ');
  return [zh, fr, en];
};

export const talks = once(() => {
  const questions = new Map<string, Question>();
  const exchanges: Exchange[] = [];
  for (const file of readdirSync(folder).sort()) {
    let to: Exchange['to'] = 'told';
    let messages: Message[] = [];
    let isChineseName: boolean | undefined;
    for (const line of readFileSync(`${folder}/${file}`, 'utf8').split('\n')) {
      const [, mark, text = ''] = line.match(/^(##?|[<>?]) (.+)$/) ?? [];
      if (text === 'told' || text === 'asked') to = text;
      else if (mark?.startsWith('#')) {
        const [ask, hint = ''] = [partsOf(text), text.split(' | ')[3]];
        // Several files may know answers to the same question.
        to = questions.get(ask[0]) ?? { ask, hint, opens: mark === '#', part: file };
        questions.set(ask[0], to);
      } else if (mark === '<') {
        const named = text.match(/\{(.)/u)?.[1];
        if (named) isChineseName = isChineseName !== false && hasChinese(named);
        const [zh, fr, en] = partsOf(text.replace(/[{}]/g, ''));
        messages.push({ zh, fr, en });
      } else if (mark === '>') {
        exchanges.push({ to, messages, reply: partsOf(text), isChineseName });
        messages = [];
        isChineseName = undefined;
      } else if (mark === '?') exchanges.at(-1)!.next = text;
    }
  }
  return { questions, exchanges };
});

export const questionNamed = (zh = ''): Question | undefined => talks().questions.get(zh);

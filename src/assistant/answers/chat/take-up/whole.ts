/** An answer made whole by the question: 两年 to 你学了多久了？ is 我学了两年了. */
import { markedWords } from '../../mistakes/kinds';

const turned: Record<string, string> = { 我: '你', 你: '我', 您: '我', 咱: '我' };
/** What the learner says of 我 she says of 你, and the other way round. */
export const fromYourSide = (text: string): string => text.replace(/[我你您咱]/g, (sign) => turned[sign]!);

const yes =
  /^(?:是的?|对|嗯|有|会|能|可以|要|想|好的?|当然|喜欢|去过|吃过|看过|很?喜欢|常常)(?:啊|呀|了|，)*$/;
const no =
  /^(?:不|没有?|不是|还没有?|不会|不能|不要|不想|没去过|不喜欢|不太喜欢|从来没有?|不常|没)(?:啊|呀|，)*$/;

/** What was asked for, and how the answer stands in its place. */
const gaps: [RegExp, string][] = [
  [/做什么工作/, '是$'],
  [/叫什么名字?/, '叫$'],
  [/哪国人/, '$'],
  [/什么时候|几点|哪天|哪年/, '$'],
  [/(?:什么地方|哪儿|哪里)/, '$'],
  [/谁/, '$'],
  [/多长时间|多久|多大/, '$'],
  [/几\p{Script=Han}|多少/u, '$'],
  [/哪[\p{Script=Han}]/u, '$'],
  [/什么样的/, '$'],
  [/什么\p{Script=Han}{0,2}$/u, '$'],
];

function denied(statement: string): string {
  if (/有/.test(statement)) return statement.replace('有', '没有');
  const words = markedWords(statement);
  const at = words.findIndex(({ kind, text }) => /[va]/.test(kind) && !/^(?:在|跟|和|给|对|比)$/.test(text));
  const isPast = /[过了]/.test(statement);
  return at < 0
    ? ''
    : words
        .map(({ text }, i) => (i === at ? `${isPast ? '没' : '不'}${text}` : text))
        .join('')
        .replace(/了/, '');
}

/** The learner's statement, where the answer alone is none. */
export function whole(answer: string, question = ''): string {
  const said = answer.replace(/[。！!.\s]+$/, '');
  const asked = fromYourSide(question.replace(/^对了，/, '').replace(/[？?]$/, ''));
  if (!asked || !said || /[，。！？]/.test(said)) return answer;
  if (/吗$/.test(asked)) {
    const statement = asked.replace(/吗$/, '');
    return yes.test(said) ? statement : no.test(said) ? denied(statement) || answer : answer;
  }
  // 我的房间很大 and 他八岁 are whole by themselves.
  if (/^[我你他她它]|很|太|岁了?$/.test(said) && !/^\d*[一二三四五六七八九十]*岁了?$/.test(said))
    return answer;
  if (/叫什么/.test(asked) && !/^\p{Lu}|^\p{Script=Han}{1,3}$/u.test(said)) return answer;
  if (markedWords(said).some(({ kind, text }) => /v/.test(kind) && !/[nhlt]/.test(kind) && text !== '和'))
    return answer;
  for (const [gap, put] of gaps)
    if (gap.test(asked)) return asked.replace(gap, put.replace('$', said)).replace(/^(.*[，。！])/, '');
  return answer;
}

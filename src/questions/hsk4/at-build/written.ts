/**
 * How the text of an HSK 4 paper is written: `src/questions/written/hsk4-1.txt`, a question a line, its fields parted by
 * " | ", the right answer first. The build sets numbers, letters, the order of the answers and the blanks. Ten blocks
 * follow each other, each below a line with `# ` and whatever helps to find it:
 *
 *     # 1-10: heard, and a statement that is right or wrong
 *     小李最近改坐地铁了，没想到还快了十分钟。 | 小李现在坐地铁上班。 | 对
 *     # 11-25: short dialogues
 *     男：…… 女：…… | 会议为什么还没开始？ | 时间改了 | 地点换了 | 人没到齐 | 经理病了
 *     # 26-35: dialogues of four turns, written alike
 *     # 36-45: five talks, with two questions on each
 *     各位乘客，……
 *     ? 说话人在哪儿？ | 飞机上 | 火车站 | 地铁里 | 公司里
 *     ? …… | …… | …… | …… | ……
 *     # 46-50: sentences whose gaps share their words; + names two more that fit none
 *     这个箱子太（重）了，我一个人拿不动。
 *     + 坚持 | 温度
 *     # 51-55: dialogues with gaps
 *     A：…… B：……（适应）……
 *     + …… | ……
 *     # 56-65: sentences in three parts, in their order
 *     我本来打算去爬山 / 可是一早就下起了大雨 / 只好留在家里看书
 *     # 66-85: passages, with one question each, the last three with two
 *     小林以前……
 *     ? 小林现在： | …… | …… | …… | ……
 *     # 86-95: sentences, cut where a learner has to put them together
 *     这本书 / 对我 / 帮助 / 很大
 *     # 96-100: a word, a sentence with it, and a name in `src/questions/pictures.ts`
 *     困 | 他太困了，坐着就睡着了。 | tired
 *
 * Words of the level only; passages of 40 to 90 characters, questions of 6 to 15, answers of nearly the same length.
 */

/** A question, its answers with the right one first. `text` is what it is about. */
export type Written = { text: string; fields: string[] };
export type Block = { questions: Written[] /** Words that fit no gap. */; more: string[] };

const fieldsOf = (line: string) => line.split('|').map((field) => field.trim());

export function readWritten(source: string): Block[] {
  const blocks: Block[] = [];
  for (const line of source.split('\n').map((line) => line.trim())) {
    if (!line) continue;
    const sign = line.slice(0, 2);
    const rest = line.slice(2);
    if (sign === '# ') {
      blocks.push({ questions: [], more: [] });
      continue;
    }
    const block = blocks.at(-1);
    if (!block) throw new Error(`“${line}” stands before the first line that begins with #`);
    if (sign === '+ ') block.more = fieldsOf(rest);
    else if (sign === '? ') {
      // The line above was no question itself, but what this one is about.
      const about = block.questions.at(-1);
      const text = about?.text ?? '';
      if (about && !about.fields.length) block.questions.pop();
      block.questions.push({ text, fields: fieldsOf(rest) });
    } else {
      const [text = '', ...fields] = fieldsOf(line);
      block.questions.push({ text, fields });
    }
  }
  return blocks;
}

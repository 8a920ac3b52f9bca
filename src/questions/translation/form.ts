/** Whether an answer that has all the meaning is Chinese. */
import { type Change, changesFor } from './change';
import { doubtsAbout, jointsOf } from './joints';
import { harmless, likelyFaults, neverRight, otherwise, type Reason, reasonFor, sureFaults } from './reasons';

/** So much may look wrong in an answer that shows a sure fault, and in one that shows none. */
const most = { faulty: 0.35, other: 1.2 };

/** Why an answer isn’t Chinese beside all ways to say it, of which some have its meaning. */
export function faultIn(answer: string, right: string[], ways: string[]): Reason | undefined {
  const joints = jointsOf(ways);
  const words = new Set(ways.flatMap((way) => way.split(/[^\p{L}]+/u)));
  const hasWords = ({ name }: Change) =>
    /~/.test(name) || name.split(/[+>-]| .*/).every((word) => words.has(word));
  const judge = (text: string): Reason | undefined => {
    const doubts = doubtsAbout(text, joints);
    if (doubts < most.faulty) return undefined;
    const changes = changesFor(text, right, joints);
    const [best] = changes;
    if (best && harmless.test(best.name)) return judge(best.text);
    const fault = changes
      .filter(({ doubts }) => doubts === best!.doubts)
      .map(({ name }) => reasonFor(name, sureFaults))
      .find(Boolean);
    if (fault || doubts <= most.other) return fault;
    if (best && !best.doubts && hasWords(best)) return reasonFor(best.name, likelyFaults) ?? otherwise;
    const moved = changes
      .filter(({ name }) => name.includes('~'))
      .map(({ name }) => reasonFor(name, sureFaults));
    return moved.find(Boolean) ?? otherwise;
  };
  // 你冷不冷 asks what 你冷吗 does.
  const asked = answer.replace(/(\p{Script=Han}{1,2})[不没]\1([^，]*?)(?=[？?]?$)/u, '$1$2吗');
  return reasonFor(answer, neverRight) ?? (judge(answer) && judge(asked));
}

/*
 * Plays a scene with the learner, one question at a time, as a subject of the talk. Opening it
 * chooses a scene and asks its first question; after that each message is held against the current
 * step, and the place reached travels in the state that every reply hands back. An answer that
 * fits brings the next step, and one that doesn't gets help once before the scene goes on. After
 * the last step the state is 'again', which takes only a yes or a no. A message that can't be
 * dealt with returns undefined.
 */
import { plain } from '@/lib/text';
import { correct, mendedLine } from '../mistakes';
import { dontKnow, foreignDontKnow, no, yes } from '../reading/short';
import { fresh, type Line, type Reply, subject, type Talk } from '../talk';
import { type Scene, scenes } from './scenes';

const price: Line = ['三十块。', 'Trente yuans.', 'Thirty yuan.'];

/** `clear` counts the lines that were understood at once and held no mistake. */
type State = { id: string; step: number; tries: number; clear: number } | 'again';

const atTable =
  /\border(?:ing)? (?:food|a meal|in a restaurant)\b|\b(?:commander|commande|jouer|play|practi[cs]e).{0,12}\brestaurant\b/;

function begin(talk: Talk): Reply<State> {
  const { level } = talk.memory;
  // No scene's `about` holds 多少钱, so it becomes 买东西, which the fruit and the clothes scene both
  // match.
  const asked =
    talk.heard.zh.replace('多少钱', '买东西') || (atTable.test(plain(talk.heard.text)) ? '点菜' : '');
  const wanted = scenes.filter(({ about }) => about.test(asked));
  const near = scenes.filter((scene) => scene.level <= level && scene.level >= level - 1);
  const scene = fresh(wanted.length ? wanted : near.length ? near : scenes.slice(-2), talk);
  const { ask, hint } = scene.steps[0]!;
  return {
    lines: [['好！', 'D’accord !', 'All right!'], scene.setting, ask],
    hint,
    state: { id: scene.id, step: 0, tries: 0, clear: 0 },
    seen: [scene.id],
  };
}

function go(scene: Scene, step: number, clear: number, lines: Line[]): Reply<State> {
  const next = scene.steps[step];
  if (next)
    return { lines: [...lines, next.ask], hint: next.hint, state: { id: scene.id, step, tries: 0, clear } };
  const all = scene.steps.length;
  const end: Line =
    clear === all
      ? [
          '对话完了，你说的我都听懂了！再来一个吗？',
          'C’est fini, et j’ai tout compris ! On en fait un autre ?',
          'That’s the end, and I understood every line! Another one?',
        ]
      : ['对话完了。再来一个吗？', 'C’est fini. On en fait un autre ?', 'That’s the end. Another one?'];
  return { lines: [...lines, end], hint: '好，再来一个！', state: 'again' };
}

export const dialogues = subject<State>({
  asked:
    /(?:练|做|来|玩).{0,3}对话|练习?(?:一下|怎么)?(?:点餐|点菜|买东西|购物|砍价|问路|打车|看病|打电话|面试|租房|买衣服|住酒店)|^(?:请问，?)?(?:这个.{0,4})?多少钱[？?]*$/,
  askedAbroad: new RegExp(`\\b(?:dialogues?|role.?play|jeu de roles?)\\b|${atTable.source}`),
  open: begin,
  // Thanks and goodbyes are for the other one in the scene.
  expects: (state, said) => state !== 'again' && /谢|再见|多少钱|^你好/.test(said),
  hear(talk, state) {
    const { text, zh } = talk.heard;
    if (state === 'again') {
      if (yes.test(zh)) return begin(talk);
      return no.test(zh)
        ? {
            lines: [['好，下次再来。', 'D’accord, une autre fois.', 'All right, another time.']],
            goOn: true,
          }
        : undefined;
    }
    const scene = scenes.find(({ id }) => id === state.id);
    const step = scene?.steps[state.step];
    if (!scene || !step) return undefined;

    const help: Line = [`你可以说：「${step.hint}」`, '', ''];
    if (dontKnow.test(zh) || foreignDontKnow.test(text))
      return {
        lines: [[step.ask[0], step.ask[1], step.ask[2]], help],
        hint: step.hint,
        state: { ...state, tries: 1 },
      };
    if (!zh) return undefined;

    const mended = correct(zh);
    const lines: Line[] = mended ? [mendedLine(mended)] : [];
    const why = mended && { why: mended.why };
    // The patterns see what was really said, mistakes included, not the mended text.
    const heard = step.hear.find(([pattern]) => pattern.test(zh));
    // Whoever leaves where nobody does is leaving the teacher.
    if (!heard && /再见|拜拜/.test(zh)) return undefined;
    // Somebody may want another scene than the one that came.
    if (!heard && /^我[想要]/.test(zh) && scenes.some((one) => one !== scene && one.about.test(zh)))
      return begin(talk);
    // Asking the price costs no try: the state goes back unchanged, and the same question is asked
    // again.
    if (!heard && /多少钱/.test(zh)) return { lines: [price, step.ask], hint: step.hint, state };
    // Only the first miss stops here. With `tries` at 1 the next one falls through to the end, and
    // the scene moves on without a reply to it.
    if (!heard && !state.tries) {
      const again: Line = ['我没明白。', 'Je n’ai pas compris.', 'I didn’t understand.'];
      return {
        lines: [...lines, again, step.ask, help],
        hint: step.hint,
        state: { ...state, tries: 1 },
        ...why,
      };
    }
    // An answer given after help doesn't count: with one such among four steps `clear` ends at 3,
    // and `go` leaves out the praise.
    const clear = state.clear + (heard && !mended && !state.tries ? 1 : 0);
    return { ...go(scene, state.step + 1, clear, [...lines, ...(heard?.[1] ? [heard[1]] : [])]), ...why };
  },
});

/*
 * Leads a talk about a picture: it asks about the whole, then puts the scene’s further questions
 * one by one, and ends with a model description. The state holds only the scene’s id and the step,
 * and each answer is judged against the scene found again by that id. Answers in Chinese are also
 * corrected, and the correction comes before the reply to what was said.
 */
import { correct, mendedLine } from '../mistakes';
import { dontKnow, foreignDontKnow, skip } from '../reading/short';
import { type Line, type Reply, subject, type Talk } from '../talk';
import { type Scene, scenes } from './scenes';

/** `step` 0 is the picture as a whole, then come its further questions. */
type State = { id: string; step: number };

const sceneFor = (caption: string | undefined) =>
  scenes.find((scene) => caption && scene.caption.test(caption));

const begin = ({ id, ask, hint }: Scene): Reply<State> => ({
  lines: [ask],
  hint,
  state: { id, step: 0 },
  seen: [id],
});

/** On to the next question, or to what one can say about the whole. */
function go(scene: Scene, step: number, lines: Line[]): Reply<State> {
  // Step 1 is the first further question, hence the shift by one. Past the last there is none, and
  // the talk closes without a state.
  const question = scene.more[step - 1];
  if (question)
    return { lines: [...lines, question.ask], hint: question.model[0], state: { id: scene.id, step } };
  const whole: Line = [`这样说也可以：${scene.model[0]}`, scene.model[1], scene.model[2]];
  return { lines: [...lines, whole], goOn: true };
}

function hear({ heard: { text, zh } }: Talk, { id, step }: State): Reply<State> | undefined {
  const scene = scenes.find((one) => one.id === id);
  if (!scene) return undefined;
  const model = step ? scene.more[step - 1]!.model : ([scene.hint, '', ''] as Line);
  const show: Line = [`可以说：${model[0]}`, model[1], model[2]];
  if (dontKnow.test(zh) || skip.test(zh) || foreignDontKnow.test(text)) return go(scene, step + 1, [show]);
  if (!zh) return undefined;

  const mended = correct(zh);
  const lines: Line[] = mended ? [mendedLine(mended)] : [];
  const why = mended && { why: mended.why };
  if (step) {
    const { ask, answer } = scene.more[step - 1]!;
    // Only what the picture shows can be right or wrong.
    const told: Line = /你/.test(ask[0])
      ? ['哦，我知道了。', 'Ah, je vois.', 'Oh, I see.']
      : answer.test(zh)
        ? ['对。', 'Oui.', 'Right.']
        : show;
    // Moves on even after a wrong answer, so no question is asked twice.
    return { ...go(scene, step + 1, [...lines, told]), ...why };
  }
  const found = scene.seen.filter(([, words]) => words.test(zh)).map(([name]) => name);
  const told: Line = found.length
    ? [
        `你说到了：${found.join('、')}。`,
        `Tu as parlé de : ${found.join('、')}.`,
        `You mentioned: ${found.join('、')}.`,
      ]
    : show;
  return { ...go(scene, 1, [...lines, told]), ...why };
}

export const pictures = subject<State>({
  // An unknown caption opens the first scene here, whereas `hearAbout` gives no answer to one.
  open: (talk) => begin(sceneFor(talk.caption) ?? scenes[0]!),
  hear,
});

/** The answer to a picture that nothing is remembered about. */
export function hearAbout(caption: string | undefined, talk: Talk): Reply | undefined {
  const scene = sceneFor(caption);
  return scene && hear(talk, { id: scene.id, step: 0 });
}

/** The character drawn stroke by stroke, and traced by the learner. */
import type HanziWriter from 'hanzi-writer';
import type { CharacterJson } from 'hanzi-writer';
import { byId } from '@/lib/page/by-id';
import { say } from '../language';
import type {} from '../site/js/hanzi-writer';
import { strokesOf } from '../strokes';

/** Draws anew; what the sheet has drawn before is over. */
export async function drawStrokes(glyph: string): Promise<void> {
  // Loads the strokes, lets the library draw them into the box, then sets up the two buttons and
  // plays the character once. Each button first ends a running exercise, so neither works against
  // the other.
  const box = byId('chWriter');
  const [note, animate, trace] = [byId('chWNote'), byId('chAnim'), byId('chQuiz')];
  if (!window.HanziWriter) return;
  box.replaceChildren();
  note.textContent = say('syllabus.character.lLoading');
  // Until the new drawing is ready, the buttons would still act on the one just removed.
  animate.onclick = trace.onclick = null;

  let strokes: CharacterJson;
  let writer: HanziWriter;
  try {
    strokes = await strokesOf(glyph);
    // A box without a width, as when it is hidden, gets 190; the padding is then 15.2, rounded to
    // 15.
    const side = box.clientWidth || 190;
    // Another language may have been chosen meanwhile, and drawn its own.
    box.replaceChildren();
    writer = window.HanziWriter.create(box, glyph, {
      width: side,
      height: side,
      padding: Math.round(side * 0.08),
      showOutline: true,
      showCharacter: false,
      strokeColor: '#0f766e',
      outlineColor: '#dbe7ee',
      radicalColor: '#4f46e5',
      strokeAnimationSpeed: 1.15,
      delayBetweenStrokes: 380,
      highlightColor: '#f59e0b',
      strokeHighlightSpeed: 0.6,
      // The strokes are already here, so the library needn't load them itself.
      charDataLoader: () => strokes,
    });
  } catch {
    // Reached when the strokes don't come and also when the library can't draw them. The buttons
    // stay without an action.
    note.textContent = say('syllabus.character.lNone');
    return;
  }

  const count = strokes.strokes.length;
  const strokesText = say(count < 2 ? 'syllabus.character.lStrokesOne' : 'syllabus.character.lStrokes', {
    n: count,
  });
  note.textContent = `${strokesText} · ${say('syllabus.character.lOrder')}`;

  // The element that the library has put into the box. Once a later call empties the box it is no
  // longer connected, which tells `hint` that its time is over.
  const drawing = box.firstElementChild!;
  /** The stroke to write now. It shows itself until it is written: so its place in the order is learned, too. */
  let turn = 0;
  // The id of the running timer. 0 belongs to none, so clearing it before the first exercise does
  // nothing.
  let hints = 0;
  const hint = () => {
    if (drawing.isConnected) void writer.highlightStroke(turn);
    else clearInterval(hints);
  };
  // Clears the old timer first, so that only one runs. An interval fires for the first time after
  // three seconds; the timeout shows the stroke right away, once the current callback has
  // returned.
  const hintFrom = (stroke: number) => {
    turn = stroke;
    clearInterval(hints);
    hints = window.setInterval(hint, 3000);
    setTimeout(hint);
  };
  const endQuiz = () => {
    clearInterval(hints);
    writer.cancelQuiz();
    box.classList.remove('tracing');
  };
  animate.onclick = () => {
    endQuiz();
    void writer.animateCharacter();
  };
  // Pressed during an exercise, it starts again from the first stroke.
  trace.onclick = () => {
    endQuiz();
    box.classList.add('tracing');
    note.textContent = say('syllabus.character.lQuizTip');
    void writer.quiz({
      showHintAfterMisses: 1,
      onCorrectStroke({ strokeNum, strokesRemaining }) {
        // Strokes count from 0: of three, the first leaves 2 and leads to stroke 1, while the last
        // leaves 0 and has no next one to show.
        if (strokesRemaining) hintFrom(strokeNum + 1);
      },
      onComplete() {
        note.textContent = `${strokesText} · ${say('syllabus.character.lQuizTip')}`;
        // Put off until the library has left its own callback, as `endQuiz` cancels the very
        // exercise that is reporting.
        setTimeout(endQuiz);
      },
    });
    hintFrom(0);
  };
  void writer.animateCharacter();
}

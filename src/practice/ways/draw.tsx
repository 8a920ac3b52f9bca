/** Characters written by hand, stroke by stroke. */
import { Component, createRef } from 'preact';
import { loadScript } from '@/lib/page/load-script';
import type {} from '@/syllabus/site/js/hanzi-writer';
import { strokesOf } from '@/syllabus/strokes';
import type { AnswerWay, WayProps } from './way';

/** After so many misses a stroke shows itself, and the character isn't known yet. */
const missesToHint = 3;
/**
 * The side in pixels for a square whose `clientWidth` is 0.
 */
const side = 240;
/** The answer where the strokes don't arrive. It counts neither way. */
const nothing = 'nothing';

/** One square after the other; what is written stays. */
class Squares extends Component<WayProps, { at: number }> {
  override state = { at: 0 };
  /**
   * Set once any stroke was missed `missesToHint` times, and not taken back: one hint in one
   * character makes the whole answer `helped`.
   */
  #helped = false;

  override componentDidMount() {
    // If the script or the strokes of the first character can't be loaded, the item still gets an
    // answer, so the learner isn't stuck before an empty square.
    this.#ask(0).catch(() => this.props.set(nothing));
  }

  /** Whoever doesn't know is shown how it is written. */
  override componentDidUpdate(before: WayProps) {
    // Runs only at the change to judged, and only without an answer; whoever wrote to the end has
    // one.
    if (this.props.judged && !before.judged && this.props.answer === null) this.#show().catch(() => {});
  }

  #root = createRef<HTMLDivElement>();
  /**
   * The squares are the root's only children, in the order of the characters, so one place finds
   * both.
   */
  #box = (place: number) => this.#root.current!.children[place] as HTMLElement;

  async #writer(place: number) {
    // Spreading splits by code points, so a character made of two UTF-16 units stays whole. Every
    // count of places here is done the same way.
    const character = [...String(this.props.item.correct)][place]!;
    if (!window.HanziWriter) await loadScript('../js/hanzi-writer.js');
    const strokes = await strokesOf(character);
    const box = this.#box(place);
    // Clears what an earlier writer drew, as when `#show` begins with the character that `#ask`
    // left unfinished.
    box.replaceChildren();
    return window.HanziWriter!.create(box, character, {
      width: box.clientWidth || side,
      height: box.clientWidth || side,
      padding: 12,
      showOutline: false,
      showCharacter: false,
      strokeColor: '#0f766e',
      drawingColor: '#0f2a3a',
      drawingWidth: 14,
      // The strokes are already there, so the writer needn't fetch any itself.
      charDataLoader: () => strokes,
    });
  }

  /**
   * Lets one character be written and goes on to the next when it is complete. With two characters
   * it runs for 0, 1 and 2; at 2 there is no square left, and the answer is set.
   */
  async #ask(place: number): Promise<void> {
    const { item } = this.props;
    if (place >= [...String(item.correct)].length) {
      this.props.set(this.#helped ? 'helped' : 'known');
      return;
    }
    this.setState({ at: place });
    const writer = await this.#writer(place);
    await writer.quiz({
      showHintAfterMisses: missesToHint,
      onMistake: ({ mistakesOnStroke }) => {
        this.#helped ||= mistakesOnStroke >= missesToHint;
      },
      onComplete: () => void this.#ask(place + 1),
    });
  }

  async #show(): Promise<void> {
    // Starts at the square that was being written, since those before it are done, and waits for
    // each animation before the next.
    for (let place = this.state.at; place < [...String(this.props.item.correct)].length; place++)
      await (await this.#writer(place)).animateCharacter();
  }

  override render({ item }: WayProps, { at }: { at: number }) {
    return (
      <div ref={this.#root} class="pr-squares">
        {[...String(item.correct)].map((character, place) => (
          <div key={`${character}${place}`} class={place === at ? 'copybook is-now' : 'copybook'} />
        ))}
      </div>
    );
  }
}

export const draw: AnswerWay = {
  isInstant: true,
  takesWork: true,
  isComplete: (answer) => !!answer,
  // `known` is right, `helped` is wrong, and `nothing` gives null. A missing answer is wrong, too.
  judge: (answer) => (answer === nothing ? null : answer === 'known'),
  View: (props) => <Squares {...props} />,
};

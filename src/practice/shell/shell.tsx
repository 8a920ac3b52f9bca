/*
 * Builds the frame of a practice centre in the browser and leaves the drawing of its content to
 * callbacks from the config. Constructing the object does the whole start: defaults are filled in,
 * the state is read from the store, then style, markup, handlers and data follow. Loaded data goes
 * into the state and leads to `renderPassage`, while questions and results are drawn when the
 * centre calls for them. The callbacks share one state object and one draw function, which fills
 * `#app`. Length and level chosen in the drawer reach both state and store; reading aloud and the
 * audio gate change the state alone.
 */
import { render } from 'preact';
import { safeStore } from '@/lib/device/storage';
import { addStyle } from '@/ui/add-style';
import { Frame, type TrainingTypeLink } from './frame';
import style from './shell.css' with { type: 'text' };
import { chooseLength, chooseLevel, type ShellState, startState } from './state';
import { say } from './texts';

/** Takes the place of what the content host shows. A text stays a text. */
type Draw = (content: Node | string) => void;

/**
 * The constructor accepts any part of this. The plain values have defaults there; the callbacks
 * have none and are passed over when absent.
 */
export type PracticeShellConfig = {
  /** The colour of the bar, the main buttons and whatever is chosen. */
  brand: string;
  /**
   * Falls back to the frame's own translated title.
   */
  title: string;
  subtitle: string;
  /**
   * Where the back button leads. A relative address counts from the page that carries the shell.
   */
  backUrl: string;
  centerName: string;
  homeUrl: string;
  /**
   * Left out, it becomes an empty list, and the drawer then has no section for other exercises.
   */
  trainingTypes: TrainingTypeLink[];
  /**
   * Gets a function to call with the data, at once or later. Called at once, it draws the passage
   * while the constructor is still running, before the centre holds the new shell in a variable. A
   * second call replaces the data and draws again.
   */
  loadData?(loaded: (data: unknown) => void): void;
  /**
   * Runs after data has been stored, so `state.data` is already filled when it reads it.
   */
  renderPassage?(state: ShellState, draw: Draw): void;
  /**
   * `total` and `place` arrive just as the centre gave them to `showQuestion`; the shell neither
   * counts nor checks them.
   */
  renderQuestion?(state: ShellState, question: unknown, total: number, place: number, draw: Draw): void;
  /**
   * The numbers come from the call to `showResult`, not from `state.score`.
   */
  renderResult?(state: ShellState, right: number, total: number, draw: Draw): void;
  /** For the centre's own use. */
  onSubmit?: unknown;
};

/**
 * The id must be in the page already. The cast checks nothing: a wrong id gives null, which fails
 * only where a property is first used.
 */
const byId = <T extends HTMLElement>(id: string) => document.getElementById(id) as T;

/** The frame of the practice centres. The centre draws into it and drives the practice itself. */
export class PracticeShell {
  /**
   * Only the reference is fixed. The frame is drawn from it once, so a later change to a title
   * does not show.
   */
  readonly config: PracticeShellConfig;
  /**
   * One object for the shell's whole life. Callbacks may keep it and will see later choices in it.
   */
  readonly state: ShellState;
  readonly #store = safeStore();

  /**
   * Returns with the frame in the page and its handlers bound, so the document body has to exist
   * by then.
   */
  constructor(config: Partial<PracticeShellConfig> = {}) {
    // Keys set to undefined are dropped, since the spread below would let them wipe out a default.
    // `{ title: undefined, subtitle: '' }` keeps the standard title but takes the empty subtitle
    // as given.
    const given = Object.entries(config).filter(([, value]) => value !== undefined);
    this.config = {
      brand: '#0d9488',
      title: say('title'),
      subtitle: '',
      backUrl: 'training.html',
      centerName: '',
      homeUrl: '',
      trainingTypes: [],
      ...Object.fromEntries(given),
    };
    // Has to come before `init`, which marks the chips from it and may write loaded data into it.
    this.state = startState(this.#store);
    this.init();
  }

  /**
   * The order counts: handlers look up elements that the markup step has just added, and data
   * comes last because it may draw into `#app` straight away.
   */
  init(): void {
    this.injectCSS();
    this.injectHTML();
    this.bindEvents();
    this.loadData();
  }

  injectCSS(): void {
    // The first view's markup has a style element with this same id, so the two names must change
    // together.
    addStyle('practice-shell-css', style);
  }

  injectHTML(): void {
    // A loose box takes the rendering, and its children are then moved out, so the parts stand
    // directly in the body without a wrapper around them.
    const box = document.createElement('div');
    render(<Frame {...this.config} />, box);
    // Set on the body so that the frame and whatever the centre draws inherit the same colour.
    document.body.style.setProperty('--brand', this.config.brand);
    // Clears the ready-made bar before the real one arrives, or the page would show two. Without a
    // first view nothing happens.
    document.getElementById('firstView')?.remove();
    // The spread takes a fixed copy of the live child list before the nodes start to leave the
    // box. They go in front of what the body already holds.
    document.body.prepend(...box.childNodes);
  }

  /**
   * Handlers are assigned as properties, so calling this again replaces them and does not double
   * them.
   */
  bindEvents(): void {
    const { state } = this;
    const drawer = byId('drawer');
    // Opens and closes with one function, so that the drawer, its mask, the inert main area and
    // the focus cannot drift apart.
    const open = (isOpen: boolean) => {
      for (const part of [drawer, byId('drawerMask')]) part.classList.toggle('open', isOpen);
      // Keys stay in the drawer, too.
      byId('app').inert = isOpen;
      // Focus goes to the close button on opening and back to the settings button on closing, so
      // keyboard users keep their place. `preventScroll` holds the page still meanwhile.
      byId(isOpen ? 'drClose' : 'settingsBtn').focus({ preventScroll: true });
    };
    // Takes over the current history entry, so the browser's own back button does not lead into
    // the practice again.
    byId('backHome').onclick = () => location.replace(this.config.backUrl);
    // Goes one way: nothing in this class sets the flag back or shows the gate again.
    byId('audioGateBtn').onclick = () => {
      state.audioUnlocked = true;
      byId('audioGate').hidden = true;
    };
    byId('settingsBtn').onclick = () => open(true);
    byId('drClose').onclick = byId('drawerMask').onclick = () => open(false);
    // Bound to the drawer, so Escape counts only while the focus is inside it; `open` puts it
    // there.
    drawer.onkeydown = ({ key }) => {
      if (key === 'Escape') open(false);
    };
    // Lasts as long as the page. It is not stored, and the next start begins with true, in step
    // with the box that the markup draws checked.
    byId<HTMLInputElement>('setAutoRead').onchange = ({ target }) => {
      state.autoRead = (target as HTMLInputElement).checked;
    };
    // One handler on the row serves all its chips. A press between two chips finds no value and
    // ends early; a press on the chip with `data-min="30"` passes '30' on and then renews the
    // marks. The chips hold plain text only, since an element inside one would become the target
    // and carry no value.
    const choose = (row: string, name: string, then: (value: string) => void) => {
      byId(row).onclick = ({ target }) => {
        const value = (target as HTMLElement).dataset[name];
        if (value === undefined) return;
        then(value);
        this.#markChips();
      };
    };
    // Dataset values are text, while the state keeps minutes as a number: '30' becomes 30.
    choose('durRow', 'min', (minutes) => chooseLength(state, Number(minutes), this.#store));
    choose('lvlRow', 'lv', (level) => chooseLevel(state, level, this.#store));
    // The markup comes without a chosen chip, so this first call shows the choice read from the
    // store.
    this.#markChips();
  }

  /**
   * Works from the state alone, never from the press, so it gives the same result after a choice
   * and at the start. A stored value without a chip, such as 20 minutes, leaves its row unmarked.
   */
  #markChips(): void {
    const mark = (row: string, isChosen: (data: DOMStringMap) => boolean) => {
      for (const chip of byId(row).querySelectorAll<HTMLElement>('button')) {
        chip.classList.toggle('sel', isChosen(chip.dataset));
        chip.setAttribute('aria-pressed', String(isChosen(chip.dataset)));
      }
    };
    // Converted before comparing, because '10' and 10 are not equal under `===`. The level below
    // is text on both sides.
    mark('durRow', ({ min }) => Number(min) === this.state.trainMinutes);
    mark('lvlRow', ({ lv }) => lv === this.state.trainLevel);
  }

  /**
   * Without a loader the loading notice stays until something else draws.
   */
  loadData(): void {
    this.config.loadData?.((data) => {
      this.state.data = data;
      this.render();
    });
  }

  /**
   * An arrow function in a field, so it keeps its `this` when handed to a callback. A node that is
   * already the only child is left alone; a string never equals a node, so text is put in anew on
   * every call.
   */
  readonly #draw: Draw = (content) => {
    const host = byId('app');
    // What stands there already keeps its focus.
    if (host.childNodes.length !== 1 || host.firstChild !== content) host.replaceChildren(content);
  };

  /**
   * Called for each load, and open to the centre for drawing the passage again from the same
   * state.
   */
  render(): void {
    this.config.renderPassage?.(this.state, this.#draw);
  }

  /**
   * Leaves `currentIndex` in the state untouched; moving on is up to the centre.
   */
  showQuestion(question: unknown, total: number, place: number): void {
    this.config.renderQuestion?.(this.state, question, total, place, this.#draw);
  }

  /**
   * Takes the place of the last question in `#app`, provided the callback draws.
   */
  showResult(right: number, total: number): void {
    this.config.renderResult?.(this.state, right, total, this.#draw);
  }
}

/**
 * Optional, because the class is on the window only once the script that sets it has run.
 */
declare global {
  interface Window {
    PracticeShell?: typeof PracticeShell;
  }
}

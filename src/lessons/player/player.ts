/** Puts the lesson player together and opens the lesson that the address names. */
import { options, type VNode } from 'preact';
import { french } from '@/lib/french';
import type { LessonRecord } from '../lesson';
import { normalize } from '../normalise';
import { audio } from './audio';
import { characters } from './characters';
import { listen } from './clicks';
import type { Actions, Part, Player } from './contract';
import { exam } from './exam';
import { flash } from './flash';
import { questions } from './questions';
import { quiz } from './quiz';
import { reading } from './reading';
import { DEFAULT_ID } from './rules';
import { shell } from './shell';
import { fail } from './shell/failure';
import { type Loaded, loadLesson } from './shell/load';
import { song } from './song';
import { vocabulary } from './vocabulary';

declare global {
  interface Window {
    KorvaLecon?: {
      normalize(file: unknown, id: string): LessonRecord;
      /** Nothing until the lesson has loaded. */
      readonly lesson: LessonRecord | undefined;
      /**
       * Gives 0 as long as there is no player.
       */
      stepPct(step: string): number;
    };
  }
}

function playerOf(loaded: Loaded): Player {
  // Every part receives this same object while it is still being filled. A part may keep it, but
  // can call another's operations only once that one has been merged; of two operations with the
  // same name, the later part's wins.
  const player = {} as Player;
  const parts: Part<object>[] = [
    shell(loaded),
    audio,
    reading,
    song,
    vocabulary,
    characters,
    questions,
    quiz,
    exam,
    flash,
  ];
  const actions: Actions[] = [];
  for (const part of parts) {
    // The actions are taken out first, because on the player each part's `actions` would overwrite
    // the one before.
    const { actions: own, ...operations } = part(player);
    Object.assign(player, operations);
    if (own) actions.push(own);
  }
  listen(player, actions);
  return player;
}

/** All texts of this page are French. A question mark or a percent sign never begins a line. */
function keepSigns(node: VNode): void {
  // In Preact a text node has a plain string as its props, while elements and components have an
  // object, so those pass untouched.
  const text: unknown = node.props;
  if (typeof text === 'string') Object.assign(node, { props: french(text) });
}

export async function startLesson(): Promise<void> {
  // Set before anything is drawn, since the hook only sees nodes created after it.
  options.vnode = keepSigns;
  let player: Player | undefined;
  window.KorvaLecon = {
    normalize,
    get lesson() {
      return player?.lesson;
    },
    stepPct: (step) => player?.stepPct(step) ?? 0,
  };
  const address = new URLSearchParams(location.search);
  const id = address.get('id') || DEFAULT_ID;
  // The id names a data file, so only letters, digits and hyphens get through, at most 61
  // characters and no hyphen in front.
  if (!/^[a-z\d][a-z\d-]{0,60}$/i.test(id)) return fail('Identifiant de leçon invalide.');
  try {
    player = playerOf(await loadLesson(id));
    player.saveProg();
    const [session, step] = [address.get('s'), address.get('step')];
    // A session in the address wins over a step.
    if (session) player.openSession(session);
    else if (step) player.openStep(step);
    else player.renderHome();
  } catch (error) {
    // Errors from assembling the player or drawing the first view land here too, under the same
    // message on the page, so the console tells the real cause.
    console.warn('[lecon]', (error as Error).message);
    fail(`Impossible de charger data/lecon/${id}.json`, true);
  }
}

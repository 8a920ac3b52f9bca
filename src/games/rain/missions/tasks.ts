/** Which mission it is, when the next one comes, and what answers it. */
import { comparable } from '@/lib/speech/match';
import type { MissionDefRecord, RainItemRecord } from '../contract';
import { typeAvailable } from '../data/makers';
import { flash } from '../fall/effects';
import { itemsInMission, secondsInMission, timeToRead } from '../fall/rules';
import type { Game, Tasks } from '../game';
import { meaningLanguage, missionText, say } from '../texts';
import { targetOf } from './listen/target';

export const iconOf = ({ icon }: MissionDefRecord) => icon ?? '✨';

export function tasksOf(game: Game): Tasks {
  const { state, prefs, data, missions } = game;

  const current = () => (state.mission ? missions[state.mission] : undefined);
  // Golden items of a mission with `all` are left out, so they never hold up the next mission.
  const gold = () => state.items.find((item) => item.gold && !item.m?.all);
  const target = () => state.items.find((item) => item.listenTarget);

  // Falls back to every available type when the learner wants none of them: with only pinyin
  // chosen, a mission for sentences still gets sentences. isPlayable is stricter and asks for a
  // type that is both wanted and available.
  const typesOf: Tasks['typesOf'] = ({ types }) => {
    const available = types.filter((type) => typeAvailable(data, type));
    const wanted = available.filter((type) => prefs.types.includes(type));
    return wanted.length ? wanted : available;
  };

  const isPlayable = (mission: MissionDefRecord | undefined): mission is MissionDefRecord =>
    !!mission &&
    (!mission.needsVoice || game.ear.isOn()) &&
    (mission.manual !== 'pad' || !!window.HanziWriter) &&
    mission.types.some((type) => prefs.types.includes(type) && typeAvailable(data, type));

  // Runs after state.mission has changed, so the items are marked for the new mission.
  function leaveListening(): void {
    game.audio.stop();
    for (const item of state.items) {
      item.listenTarget = false;
      game.field.mark(item);
    }
    if (!game.ear.isOn()) game.screen.tell('');
  }

  function rotate(first = false): void {
    const playable = prefs.modes.filter((id) => isPlayable(missions[id]));
    // Something must always be playable, so say stands in when no chosen mission is.
    const candidates = playable.length ? playable : ['say'];
    // Goes round: from the last of three, (2 + 1) % 3 is 0. A mission that is no longer a
    // candidate has index -1, which also leads to 0.
    const next = first ? 0 : (candidates.indexOf(state.mission ?? '') + 1) % candidates.length;
    const before = state.mission;
    // Read before state.mission changes, because current() looks it up there.
    const wasListening = current()?.listen;
    state.mission = candidates[next]!;
    state.missionSince = state.elapsed;
    state.goldsDone = 0;
    const mission = current()!;
    if (wasListening && !mission.listen) leaveListening();
    if (mission.listen) state.items.forEach(game.field.mark);
    game.screen.hud();
    // With a single candidate the mission follows itself: its time and count begin again, but
    // nothing is announced.
    if (!first && state.mission === before) return;
    const { id } = mission;
    const task = missionText(id, 'manual') || missionText(id, 'task');
    game.screen.toast(`${iconOf(mission)} ${say('toastMission', { m: missionText(id, 'name') })} — ${task}`);
    if (!first) game.screen.play('mission');
    flash(document.getElementById('hudMission'), 'flash', 520);
  }

  function rotateIfDue(): void {
    // A mission never changes while an item still waits for its answer.
    if (gold() || target()) return;
    if (state.goldsDone >= itemsInMission || state.elapsed - state.missionSince > secondsInMission) rotate();
  }

  /** Fillers that can be heard and pressed. */
  const isSought = (item: RainItemRecord) => !item.gold && !!current()?.types.includes(item.type);

  function pickTarget(): void {
    const chosen = targetOf({
      fillers: state.items.filter(isSought),
      height: game.field.height,
      since: state.elapsed - state.missionSince,
      hasVoice: !!game.audio.getZhVoice(),
      hasRecording: ({ text, audioUrl }) => !!audioUrl || data.audioByText.has(text),
    });
    // Nothing is chosen yet, and no state has changed, so this can simply be called again later.
    if (!chosen) return;
    // This flag is the only record of the choice; target() finds the item by it.
    chosen.listenTarget = true;
    chosen.slow = (current()!.slow ?? 1) * timeToRead(chosen);
    game.audio.speak(chosen);
    game.screen.buttons();
  }

  /** 他 and 她 can't be told apart by ear. */
  const soundsLike = (one: RainItemRecord, other: RainItemRecord) =>
    [...comparable(one.text)].length === [...comparable(other.text)].length &&
    game.ear.matches(one.text, other.text);

  // Step 2 means that the spoken part is over and only the meaning is still to be chosen.
  const canBeSaid = () => {
    const item = gold();
    return item?.m?.manual === 'said' && item.step !== 2 ? item : undefined;
  };

  /** The spoken part is done. */
  function spoken(item: RainItemRecord) {
    // Without a translation in the learner's language there is nothing to choose from, so speaking
    // alone settles the item.
    const hasMeaning = item.sent?.translations?.[meaningLanguage()];
    if (!item.m?.then || !hasMeaning) return game.run.settle(item, true);
    // Set before the panel is shown, because readTranslate has no content for it until step 2.
    item.step = 2;
    game.panel.show(item);
    game.screen.buttons();
  }

  function said() {
    const item = canBeSaid();
    if (!item || !game.run.isActive()) return;
    // While a recogniser listens, it decides; the button then only reminds the learner to speak.
    if (game.ear.isOn() && !game.ear.isManual()) return game.screen.toast(say('saidSpeakToast'));
    // Made before spoken() runs, which may settle the item.
    const reading = say('saidSelfToast', { p: game.audio.pinyinHint(item) || item.text });
    game.screen.toast(reading);
    spoken(item);
    // A step means that the item is still in play with its choices open, so the reading is shown
    // again, this time at the item.
    if (item.step) game.screen.toast(reading, item);
  }

  function tap(item: RainItemRecord) {
    if (!game.run.isActive()) return;
    if (current()?.listen && isSought(item)) {
      const sought = target();
      if (!sought) return;
      // Settles the item that was sought, even if another that sounds the same was pressed: a tap
      // on 她 answers 他.
      if (item === sought || soundsLike(item, sought)) return game.run.settle(sought, true);
      flash(item.el, 'shake');
      return game.screen.play('bad');
    }
    if (item.m?.all) game.run.settle(item, true);
    else if (item === canBeSaid()) said();
  }

  function heard(text: string, final: boolean): boolean {
    game.screen.tell(say('mic.heard', { t: text }));
    const answers = (item: RainItemRecord) => {
      // A mission may judge by itself; otherwise one match among the item's `say` texts is enough.
      const check = item.m?.check ?? (({ say }) => say.some((one) => game.ear.matches(text, one)));
      return check(item, text, final);
    };
    // The item whose lower edge is furthest down is tried first: one ending at 300 comes before
    // one ending at 120. The search stops at the first match, so one utterance answers one item at
    // most. filter makes a new array, so sorting leaves state.items in order.
    const answered = state.items
      .filter((item) => item.m?.voice && item.step !== 2)
      .sort((a, b) => b.y + b.h - a.y - a.h)
      .find(answers);
    if (answered) spoken(answered);
    return !!answered;
  }

  return { current, gold, target, typesOf, rotate, rotateIfDue, pickTarget, tap, said, canBeSaid, heard };
}

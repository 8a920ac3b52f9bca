import type { LearnerKey } from '@/lib/device/keys';
import { isRecord, readRecord, type Store, writeJson } from '@/lib/device/storage';
import { setLevel } from '@/lib/progress/own-level';
import { isLevel, trainLevel } from '../shared/level';
import type { GamePrepConfigRecord, GamePrepSelectionRecord, Skill } from './contract';

/** What the learner chooses. While the window is open, `skills` also has ticks for what the game doesn't practise. */
export type Selection = GamePrepSelectionRecord;

export const skills: readonly Skill[] = ['listen', 'write', 'oral'];
const prepKey = 'korva_prep_v1' as LearnerKey<'laterLast'>;

/** What the address asks for counts when a page opens, and not again. */
export type Asked = { level?: string | null; mode?: string };

export function levelAsked(address = location.search): string | null {
  const query = new URLSearchParams(address);
  return [query.get('level'), query.get('hsk')].find(isLevel) ?? null;
}

export function begin(config: GamePrepConfigRecord, store: Store | undefined, asked: Asked = {}): Selection {
  const kept = readRecord(store, prepKey)[config.game];
  const choice = isRecord(kept) ? kept : {};
  const ticks = isRecord(choice['skills']) ? choice['skills'] : {};
  const ticked = (skill: Skill) =>
    !config.skills?.includes(skill) || typeof ticks[skill] !== 'boolean' || ticks[skill];
  const modes = (config.modes ?? []).map(([mode]) => mode);
  return withVisibleMode(config, {
    level: [asked.level, choice['level'], trainLevel(store)].find(isLevel) ?? '1',
    skills: { listen: ticked('listen'), write: ticked('write'), oral: ticked('oral') },
    mic: 'untested',
    sound: 'untested',
    write: 'untested',
    mode:
      modes.find((mode) => mode === asked.mode) ??
      modes.find((mode) => mode === choice['mode']) ??
      modes[0] ??
      null,
    game: config.game,
  });
}

export const visibleModes = ({ modes = [], modeVisible }: GamePrepConfigRecord, selection: Selection) =>
  modes.filter(([mode]) => modeVisible?.(mode, selection) ?? true);

/** The selection after a change of the learner's, or after a check of the equipment. */
export function changed(
  config: GamePrepConfigRecord,
  selection: Selection,
  changes: Partial<Selection>,
): Selection {
  const now = { ...selection, ...changes };
  // Speaking can be ticked again once the microphone works.
  if (changes.mic === 'fail') now.skills = { ...now.skills, oral: false };
  return withVisibleMode(config, now);
}

/** A mode that the level doesn't have gives way to the first that it has. */
function withVisibleMode(config: GamePrepConfigRecord, selection: Selection): Selection {
  const visible = visibleModes(config, selection).map(([mode]) => mode);
  return !visible.length || visible.includes(selection.mode!)
    ? selection
    : { ...selection, mode: visible[0]! };
}

export const isBlocked = (skill: Skill, { mic }: Selection) => skill === 'oral' && mic === 'fail';

export const isTicked = (config: GamePrepConfigRecord, selection: Selection, skill: Skill) =>
  selection.skills[skill] && !!config.skills?.includes(skill) && !isBlocked(skill, selection);

export const canStart = (config: GamePrepConfigRecord, selection: Selection) =>
  !config.skills?.length || skills.some((skill) => isTicked(config, selection, skill));

/** As the game gets it. */
export const chosen = (config: GamePrepConfigRecord, selection: Selection): GamePrepSelectionRecord => ({
  ...selection,
  skills: {
    listen: isTicked(config, selection, 'listen'),
    write: isTicked(config, selection, 'write'),
    oral: isTicked(config, selection, 'oral'),
  },
});

/** Keeps a choice for next time. The level of a lesson's link, left as it was, is not the learner's own. */
export function keepChoice(store: Store | undefined, choice: GamePrepSelectionRecord, asked: Asked): void {
  const all = readRecord(store, prepKey);
  const before = isRecord(all[choice.game]) ? (all[choice.game] as Record<string, unknown>) : {};
  const own = choice.level !== asked.level;
  const at = Date.now();
  writeJson(store, prepKey, {
    ...all,
    [choice.game]: {
      skills: choice.skills,
      mode: choice.mode,
      level: own ? choice.level : before['level'],
      at,
    },
    _hw: { mic: choice.mic, sound: choice.sound, at },
  });
  if (own) setLevel(store, choice.level.charAt(0));
}

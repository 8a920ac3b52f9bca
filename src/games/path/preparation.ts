/** What a learner chooses before word rain, and what comes of it. */
import { bandOf } from '@/syllabus/levels';
import type { GamePrepConfigRecord } from '../prep/contract';
import type { KorvaPluie } from '../rain/contract';
import { usualMissions } from '../rain/prefs';
import { tryAllAgain } from '../rain/speech/unreachable';
import type { Path } from './path';
import { practising } from './steps';

/**
 * Builds the config for the window before word rain. Nothing is changed until `onStart` runs; it
 * then sets up rain first and the path after it.
 */
export function preparation(rain: KorvaPluie, path: Path, address = location.search): GamePrepConfigRecord {
  const query = new URLSearchParams(address);
  /** An address may ask for missions of its own. */
  const all = usualMissions(rain.missions);
  // Read once, before `onStart` overwrites `rain.prefs.modes`. A second start thus filters the
  // full list again, not one already narrowed by the first.
  const asked = query.has('modes') ? rain.prefs.modes : all;
  return {
    game: 'pluie-de-mots',
    title: { fr: 'Pluie de mots', en: 'Word rain', zh: '词语雨' },
    skills: ['listen', 'write', 'oral'],
    tests: ['sound', 'mic', 'write'],
    modes: [
      [
        'parcours',
        ({ level }) => {
          const l = bandOf(level);
          return { fr: `Parcours HSK ${l} (étapes)`, en: `HSK ${l} path (stages)`, zh: `HSK ${l} 闯关` };
        },
      ],
      ['libre', { fr: 'Partie libre', en: 'Free play', zh: '自由模式' }],
    ],
    // The path covers HSK 1 alone; other levels are left with free play.
    modeVisible: (mode, { level }) => mode !== 'parcours' || level === '1',
    // The words of a lesson fall in free play alone.
    ...(query.get('words') && { modeAtFirst: 'libre' }),
    onStart({ level, skills, mic, mode }) {
      rain.selectLevel(level);
      // Rain gets the missions the address asks for, while the path below is handed the usual
      // ones, filtered by the same skills.
      rain.prefs.modes = practising(skills, asked, rain.missions);
      if (mic === 'noasr') rain.prefs.mic = 'manual';
      if (mic === 'ok') {
        rain.prefs.mic = 'auto';
        tryAllAgain();
      }
      path.practise(practising(skills, all, rain.missions));
      // A null mode at level 1 also leads to the path.
      path.setMode(level === '1' && mode !== 'libre' ? 'parcours' : 'libre');
      if (path.state().mode === 'parcours') path.showMap();
    },
  };
}

/** Word rain: words, characters and sentences of a level fall, and the learner answers the golden one in time. */
import { byId } from '@/lib/page/by-id';
import { getSyllabus, packages } from '../packages/files';
import { type GameLevel, gameLevels, levelOf } from '../shared/level';
import { lessonWords } from '../shared/word';
import type { KorvaPluie, MissionDefRecord, RainStateRecord } from './contract';
import { countsOf, levelData, readingsOf } from './data/level-data';
import { makersOf } from './data/makers';
import { reviewWeights } from './data/weights';
import { fieldOf } from './fall/field';
import { runOf } from './fall/run';
import type { Game } from './game';
import { missions } from './missions';
import { listeningAudio } from './missions/listen/audio';
import { panelOf } from './missions/panel';
import { tasksOf } from './missions/tasks';
import { keepPrefs, readPrefs } from './prefs';
import { listenToPage } from './screen/controls';
import { drawTexts, followLanguage } from './screen/language';
import { screenOf } from './screen/screen';
import { earOf, engines } from './speech/ear';
import { meaningLanguage } from './texts';

/**
 * A function rather than a constant, so that each call brings new arrays for items and errList and
 * no two games share them.
 */
const idle = (): RainStateRecord => ({
  running: false,
  paused: false,
  played: false,
  items: [],
  score: 0,
  hits: 0,
  misses: 0,
  elapsed: 0,
  last: 0,
  spawnAcc: 0,
  mission: null,
  missionSince: 0,
  goldsDone: 0,
  goldCool: 0,
  engine: 'manual',
  why: '',
  micPerm: 'unknown',
  vmax: 1,
  uid: 0,
  act: null,
  errList: [],
});

/** The page brings the markup; `../site/learn/pluie-de-mots.page.tsx` has all of it. */
export function wordRain(): KorvaPluie {
  const prefs = readPrefs(location.search, missions);
  const srs = reviewWeights();
  const packageOf = packages();
  const syllabus = getSyllabus();
  // The lists this game made last. play compares them with data to see whether others have put in
  // theirs, and restoreLists copies them back.
  let own = levelData({}, null, prefs.level);
  // This one object goes to the makers, the game and the page, so later levels are copied into it
  // and it is never replaced.
  const data: Game['data'] = {
    ...own,
    levels: {},
    pinyinOf: new Map(),
    src: {},
    rawSyl: {},
  };
  const registry: Record<string, MissionDefRecord> = {};
  // Stores a copy under the id it is registered with, whatever id the mission brings; registering
  // the same id again replaces the earlier one.
  const registerMission: KorvaPluie['registerMission'] = (id, mission) => {
    registry[id] = { ...mission, id };
  };
  for (const [id, mission] of Object.entries(missions)) registerMission(id, mission);

  // The cast covers a game that isn't complete yet: selectLevel and the parts are added to this
  // same object further down.
  const game = {
    data,
    prefs,
    srs,
    state: idle(),
    missions: registry,
    engines: engines(),
    makers: makersOf(data, srs.weight, meaningLanguage),
  } as Game;

  /** The level that was chosen last is the one that comes. */
  let wanted = prefs.level;
  // Loads a level and puts its lists in place, unless another was chosen during the wait. If level
  // 2 is chosen and then level 3, and the package of 2 arrives last, wanted is 3 by then and the
  // lists of 2 are dropped.
  async function play(level: GameLevel): Promise<void> {
    wanted = level;
    const [lists, pack] = await Promise.all([syllabus, packageOf(level)]);
    if (wanted !== level) return;
    // What others have set in the meantime stays until they give it back.
    const isOwn = data.words === own.words;
    // isOwn compares the arrays by identity, so it has to be known before own is replaced. own is
    // renewed even while lists of others are in use; restoreLists then brings those of the new
    // level.
    own = levelData(lists, pack, level, (words) => lessonWords(words, level));
    if (isOwn) Object.assign(data, own);
    data.pinyinOf = readingsOf(lists, pack);
    drawTexts(game);
  }

  // Fills in what doesn't depend on the level, then plays the wanted one. A failed load and a
  // level without words both end in the rejection that shows the error overlay.
  async function load(): Promise<void> {
    const rawSyl = await syllabus;
    Object.assign(data, { rawSyl, src: rawSyl.source ?? {} });
    for (const level of gameLevels) data.levels[level] = countsOf(rawSyl, level);
    await play(wanted);
    if (!data.words.length) throw new Error('no words');
  }

  // The choice is kept before anything loads. If loading fails, the lists from before stay in use
  // and nothing is shown.
  game.selectLevel = (level) => {
    prefs.level = levelOf(level);
    keepPrefs(prefs);
    play(prefs.level).catch(() => {});
  };
  syllabus.catch(() => {});

  const stage = byId('stage');
  // The object literal is evaluated in full before Object.assign copies it, so no part is on the
  // game while another is being made. They can keep the game, but not take parts out of it yet.
  Object.assign(game, {
    panel: panelOf(game, stage),
    field: fieldOf(game, stage),
    run: runOf(game),
    tasks: tasksOf(game),
    screen: screenOf(game),
    audio: listeningAudio(game),
    ear: earOf(game),
  } satisfies Partial<Game>);
  listenToPage(game);
  followLanguage(game);
  load().catch((error) => {
    console.warn('[pluie]', error);
    game.screen.overlay('error');
  });

  // Taken out only here, since the parts don't exist on the game any earlier.
  const { run, tasks, ear, audio, selectLevel } = game;
  return {
    version: '20261125m',
    missions: registry,
    engines: game.engines,
    makers: game.makers,
    srs,
    data,
    state: game.state,
    prefs,
    audio,
    registerMission,
    registerEngine: (id, engine) => void (game.engines[id] = engine),
    // Gives undefined without an active run or without text, and otherwise whether an item was
    // answered.
    simulateSpeech: (text, final = true) => (run.isActive() && text ? tasks.heard(text, final) : undefined),
    matches: ear.matches,
    listenTarget: () => tasks.target() ?? null,
    selectLevel,
    // Makes lists for any level on the side: neither data nor own changes.
    listsOf: async (level) => levelData(await syllabus, await packageOf(level), level),
    restoreLists() {
      Object.assign(data, own);
      game.screen.settings();
    },
    start: run.start,
    end: run.end,
    pause: run.pause,
  };
}

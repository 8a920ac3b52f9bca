/*
 * Lets the learner choose mode, level and speed before a run. The screen holds no choice itself:
 * each button reports through a callback, and the settings come back as props with the new one
 * marked. While the bank is loading, the start button depends on whether the chosen level has
 * arrived. A device on which nothing can be heard gets a notice and a link to reading practice
 * instead of the choices.
 */
import { t } from '@/i18n/t';
import { AppState } from '@/ui/app-state';
import { Dock } from '@/ui/dock';
import type { SentenceBank } from './bank';
import { Chip } from './chip';
import type { Mode } from './questions';
import { levelLabel, speeds } from './rules';

export type Settings = { mode: Mode; level: string; speed: number };

type Props = {
  hidden: boolean;
  bank: SentenceBank;
  /** Further sentences are on their way. */
  isLoading: boolean;
  /** Sentences can be heard on this device. */
  hears: boolean;
  /**
   * The speed has to be one of the speeds in rules.ts: the chips compare it exactly, and nextSpeed
   * looks it up in that list.
   */
  settings: Settings;
  selectMode(mode: Mode): void;
  selectLevel(level: string): void;
  selectSpeed(speed: number): void;
  startPractice(): void;
};

/**
 * The keys serve as the list of modes too. The buttons follow their order, the mode in an address
 * is checked against them, and the practice screen names its question by them.
 */
export const modeNames = {
  zh2en: 'learn.listeningPractice.modeZh2en',
  zh2zh: 'learn.listeningPractice.modeZh2zh',
  dictation: 'learn.listeningPractice.modeDictation',
  mixed: 'learn.listeningPractice.modeMixed',
} as const;

/**
 * In the order of the chips. Apart from "all", which stands for every level in the bank, these
 * must be the keys by which the bank files its sentences; a level it lacks yields no questions.
 */
const levels = ['hsk1', 'hsk2', 'hsk3', 'hsk4', 'hsk5', 'hsk6', 'hsk79', 'all'];

/**
 * hsk4 becomes "HSK 4", and hsk79 goes by way of "HSK7-9" to "HSK 7–9".
 */
const nameOf = (level: string) => levelLabel(level).replace('HSK', 'HSK ').replace('-', '–');

/** What there is to hear, in all and by level. */
function Info({ bank }: { bank: SentenceBank }) {
  // The total counts sentences taken from grammar as well, while a badge stands only for a level
  // with a file. With 3 sentences in a file for hsk1 and 2 from grammar at hsk4, the total is 5
  // beside a single badge of 3.
  return (
    <>
      <p>
        {t('learn.listeningPractice.loadedPre')}
        <b>{bank.totalSentences}</b>
        {t('learn.listeningPractice.loadedSuffix')}
      </p>
      <p class="lp-badges">
        {Object.entries(bank.official).map(([level, count]) => (
          <span key={level} class="official-badge badge badge-quiet">
            {levelLabel(level)} {t('learn.listeningPractice.officialLabel')} {count}{' '}
            {t('learn.listeningPractice.officialUnit')}
          </span>
        ))}
      </p>
    </>
  );
}

/**
 * Takes the place of all three choices, since none of them helps where nothing can be heard.
 */
const NoVoice = () => (
  <AppState title={t('learn.listeningPractice.noVoice')} text={t('learn.listeningPractice.noVoiceText')} />
);

export function StartScreen(props: Props) {
  const { hidden, bank, isLoading, hears, settings, selectMode, selectLevel, selectSpeed, startPractice } =
    props;
  // The start button waits only while loading, and only until the chosen level is there: hsk1 can
  // begin while others are still on their way. "all" is not a key in the bank, so it waits for the
  // end. After loading the button is open even for a level without sentences; startPractice then
  // tells the learner that there is nothing to ask.
  return (
    <section id="startScreen" class="run lp-run" hidden={hidden}>
      <div class="run-body">
        {hears ? (
          <>
            <fieldset class="lp-choice">
              <legend>{t('learn.listeningPractice.mode')}</legend>
              <div class="options">
                {(Object.keys(modeNames) as Mode[]).map((mode) => (
                  <button
                    key={mode}
                    type="button"
                    class={mode === settings.mode ? 'mode-btn option active' : 'mode-btn option'}
                    data-mode={mode}
                    aria-pressed={mode === settings.mode}
                    onClick={() => selectMode(mode)}
                  >
                    {t(modeNames[mode])}
                  </button>
                ))}
              </div>
            </fieldset>
            <fieldset class="lp-choice">
              <legend>{t('learn.listeningPractice.level')}</legend>
              <div class="row">
                {levels.map((level) => (
                  <Chip
                    key={level}
                    kind="level-btn"
                    data-level={level}
                    on={level === settings.level}
                    onClick={() => selectLevel(level)}
                  >
                    {level === 'all' ? t('learn.listeningPractice.all') : nameOf(level)}
                  </Chip>
                ))}
              </div>
            </fieldset>
            <fieldset class="lp-choice">
              <legend>{t('learn.listeningPractice.speed')}</legend>
              <div class="row">
                {speeds.map((speed) => (
                  <Chip
                    key={speed}
                    kind="speed-btn"
                    data-speed={speed.toFixed(1)}
                    on={speed === settings.speed}
                    onClick={() => selectSpeed(speed)}
                  >
                    {speed.toFixed(1)}×
                  </Chip>
                ))}
              </div>
            </fieldset>
          </>
        ) : (
          <NoVoice />
        )}
        <div id="dbInfo" class="soft small" role="status" hidden={!hears}>
          {isLoading ? t('learn.listeningPractice.loading') : <Info bank={bank} />}
        </div>
      </div>
      {hears ? (
        <Dock id="startBtn" disabled={isLoading && !bank.byLevel[settings.level]} onClick={startPractice}>
          {t('learn.listeningPractice.start')}
        </Dock>
      ) : (
        <Dock href="reading-practice.html">{t('learn.listeningPractice.readInstead')}</Dock>
      )}
    </section>
  );
}

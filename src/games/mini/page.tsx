/*
 * Builds the static markup that a short game's script later fills. `GamePage` takes ids,
 * stylesheet and script from the settings, and text keys from the game's branch or the frame's.
 * Much of it is left empty or hidden: the board's body, the rows of choices, the window over the
 * board. Scripts find these places by id, as `paintWindow` does with `overlay` and `ovTitle`, so
 * an id changed here must change there too. Visible texts are mostly keys in `data-i18n`.
 */
import cross from 'icon:lucide/x';
import type { ComponentChildren } from 'preact';
import { Page, type PageScript, Script } from '@/frame/page';
import { LanguageButtons } from '@/i18n/language-buttons';
import { settings as site } from '@/lib/settings';
import type { TextKey } from '@/lib/text-key';
import { Icon } from '@/ui/icon';
import { Seal } from '@/ui/seal';
import type { LanguageGameRecord } from '../hub/listed';
import type { GameSettings, GameTexts } from './game';
import { clockText } from './rules';

/**
 * Props not named here end up in `data`, which `GamePage` spreads over `Page`; that is how the
 * `data-` attributes get through.
 */
type Props = {
  of: GameSettings;
  /** The branch of the game's texts, and the texts themselves. */
  branch: string;
  /**
   * Must be the texts of `branch`: `key` looks a name up here but writes the branch into the
   * result.
   */
  texts: GameTexts;
  /** What the hub shows of it. */
  card: LanguageGameRecord;
  /** Run after the game. */
  scripts?: PageScript[];
  /** Settings of the game's own. */
  children?: ComponentChildren;
  /** What the game wants to know from the build. */
  [data: `data-${string}`]: string;
};

/** The page of a short game: the board comes first, its settings and what it is about stand below. */
export function GamePage({ of: settings, branch, texts, card, scripts = [], children, ...data }: Props) {
  const { id, prefix, modes, usual, figures } = settings;
  // A name found at the top of the French texts belongs to the game, any other to the frame: with
  // branch `pictures`, `title` becomes `games.pictures.title` if the game has one, else
  // `games.mini.title`. French decides for all languages.
  const key = (name: string) => `games.${name in texts.fr ? branch : 'mini'}.${name}` as TextKey;
  /** Some titles name the level, which only the script knows. */
  const isTitleFixed = !String(texts.fr['docTitle']).includes('{{');
  // One figure of the play bar. From `hudTime` come the ids `hudTimeK` for the name and `hudTimeV`
  // for the value. The value given is what shows before a script writes there: a usual length of
  // 30 seconds gives `00:30`.
  const pill = (pillId: string, name: string, value: string, role?: 'timer') => (
    <div id={pillId}>
      <dt id={`${pillId}K`} data-i18n={key(name)} />
      <dd>
        <span id={`${pillId}V`} role={role}>
          {value}
        </span>
      </dd>
    </div>
  );
  // A heading with an empty group under it. `label` serves twice, as the id of the heading and as
  // the name of its text.
  const choice = (label: string, group: string, aria: string) => (
    <div class="game-choice">
      <h3 id={label} data-i18n={key(label)} />
      <div id={group} class="game-row" role="group" data-i18n-aria-label={key(aria)} />
    </div>
  );
  // A document title with a `{{` placeholder can't be filled here, so the plain `title` stands in.
  // A game without `docTitle` counts as fixed, because `String(undefined)` has no braces, and
  // `key` then leads to the frame's. `settings.id` must match the names of the game's stylesheet
  // and script. The game's script follows the shared ones, and `scripts` come last.
  return (
    <Page
      title={key(isTitleFixed ? 'docTitle' : 'title')}
      lang="fr"
      class="run accent-amber game"
      frame={false}
      css={['/css/learning.css', `/css/${id}.css`]}
      head={
        <>
          <Script of={{ inline: 'src/games/mini/reader.inline.ts' }} />
          <link rel="preload" as="fetch" href="/data/hsk/syllabus.json" crossorigin="anonymous" />
        </>
      }
      scripts={[
        site.sdkUrl as PageScript,
        '/js/config/cloudbase.js',
        '/js/study-stats.js',
        '/js/game-save.js',
        `/js/${id}.js`,
        ...scripts,
      ]}
      {...data}
    >
      <header class="topbar title-bar">
        <div>
          <a
            class="back btn btn-quiet btn-icon"
            href="/learn/language-games.html"
            data-i18n-aria-label={key('back')}
          >
            <Icon of={cross} />
          </a>
          <div class="game-name">
            <p id="crumb" />
            <h1 id="docTitle" data-i18n={key('title')} />
          </div>
        </div>
        <LanguageButtons />
        <span id="badge" class="badge" data-i18n={key('badge')} hidden />
      </header>
      <main class="run-body">
        <section id="stage" class={`game-stage ${prefix}-stage`}>
          <div class="play-bar">
            <dl class="figures">
              {pill('hudScore', 'score', '0')}
              {pill('hudTime', 'time', clockText(usual * 1000), 'timer')}
              {pill('hudCombo', 'combo', '×0')}
              {pill('hudRec', 'record', '—')}
            </dl>
            <button
              type="button"
              id="soundBtn"
              class="btn btn-quiet btn-icon"
              aria-pressed="true"
              data-i18n-aria-label={key('soundBtn')}
            >
              🔊
            </button>
          </div>
          <div id="bar" class="progress" aria-hidden="true">
            <span id="barFill" />
          </div>
          <p id="status" class="game-status" role="status" />
          <div id={`${prefix}Body`} class="game-body" />
          <p id="audioStatus" class="game-audio" role="status" />
          <section id="overlay" class="game-end" tabIndex={-1} aria-labelledby="ovTitle" hidden>
            <div class="verdict">
              <span id="ovSeal" hidden>
                <Seal>好</Seal>
              </span>
              <div>
                <h2 id="ovTitle" />
                <p id="ovText" class="soft" />
              </div>
              <button type="button" id="ovPrimary" class="btn btn-wide" />
            </div>
          </section>
        </section>

        <section class="game-settings" aria-labelledby="settingsTitle">
          <h2 id="settingsTitle" data-i18n={key('settings')} />
          {choice('lblLevel', 'levels', 'levelAria')}
          {modes && choice('lblMode', 'modes', 'modeAria')}
          {choice('lblTime', 'times', 'timeAria')}
          {choice('lblSound', 'sounds', 'soundAria')}
          {children}
        </section>

        <section class="game-hero">
          <p id="heroKicker" class="small soft" />
          <h2>
            <span id="heroTitle" data-i18n={key('heroTitle')} />{' '}
            <span id="heroZh" lang="zh-CN">
              {card.titleZh}
            </span>
            <span id="proto" data-i18n={key('proto')} hidden />
          </h2>
          <p id="heroText" data-i18n={key('heroText')} />
          <dl class="figures">
            {Object.keys(figures).map((figure) => (
              <div key={figure}>
                <dt id={`${figure}L`} data-i18n={key(figure)} />
                <dd id={figure}>–</dd>
              </div>
            ))}
          </dl>
          <p id="srcLine" class="small soft" />
        </section>
      </main>
    </Page>
  );
}

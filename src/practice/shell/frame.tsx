/*
 * Draws the markup around a practice centre: the bar, the main area with its loading notice, the
 * audio gate and the settings drawer. No handler is attached here; the ids and the `data-min` and
 * `data-lv` values are what other code takes hold of once the frame stands in the page, so
 * renaming one breaks that link. Length and level chips come from the lists in the shell's state
 * module and are drawn with none chosen, so marking them is a later step. Parts with nothing to
 * show are left out altogether, which keeps empty headings and dead links away.
 */
import gear from 'icon:lucide/settings';
import { hasMusic } from '@/frame/music';
import { Icon } from '@/ui/icon';
import { lengths, levels } from './state';
import { say } from './texts';

/** Another exercise of the centre. */
export type TrainingTypeLink = {
  /**
   * Serves as the link's target and as the key of its list entry, so two exercises in one list
   * need different addresses.
   */
  url: string;
  /** A short sign before the name. */
  icon: string;
  /**
   * Shown as it is given, not looked up as a text key, so it has to be in the reader's language
   * already.
   */
  name: string;
  /**
   * Small print under the name, likewise shown as given.
   */
  desc: string;
  /** The one that the centre shows by default. */
  current?: boolean;
};

/**
 * No field is optional: a centre that lacks something passes an empty string or an empty list, and
 * the markup tests for that.
 */
type Props = {
  title: string;
  /**
   * Empty leaves out the paragraph under the title.
   */
  subtitle: string;
  /**
   * Handed as `center` to the heading above the exercises and to the link at the foot of the
   * drawer; it has no place of its own.
   */
  centerName: string;
  /**
   * Empty leaves out the link to the whole centre.
   */
  homeUrl: string;
  /**
   * Drawn in the given order. An empty list drops the section together with its heading.
   */
  trainingTypes: TrainingTypeLink[];
};

/** What stands around every practice centre. The shell finds its parts by their ids. */
export const Frame = ({ title, subtitle, centerName, homeUrl, trainingTypes }: Props) => (
  <>
    <header class={hasMusic() ? 'ps-bar ps-music' : 'ps-bar'}>
      <button type="button" id="backHome">
        {say('back')}
      </button>
      <div>
        <h1>{title}</h1>
        {subtitle && <p>{subtitle}</p>}
      </div>
      <button type="button" id="settingsBtn" aria-haspopup="dialog" aria-controls="drawer">
        <Icon of={gear} size={20} />
        <span>{say('settings')}</span>
      </button>
    </header>
    <main id="app">
      <p class="card" role="status">
        {say('loading')}
      </p>
    </main>
    <div id="audioGate" class="sheet-back" hidden>
      <div class="ps-gate card">
        <p>
          <b>{say('gate')}</b>
        </p>
        <button type="button" id="audioGateBtn" class="btn btn-wide">
          {say('gateGo')}
        </button>
        <p class="small soft">{say('gateNote')}</p>
      </div>
    </div>
    <div id="drawerMask" />
    <div id="drawer" role="dialog" aria-modal="true" aria-labelledby="drTitle">
      <header>
        <h2 id="drTitle">{say('drawer')}</h2>
        <button type="button" id="drClose" class="btn btn-quiet btn-icon" aria-label={say('close')}>
          ×
        </button>
      </header>
      <section>
        <h3>{say('reading')}</h3>
        <label class="check">
          <input type="checkbox" id="setAutoRead" checked />
          <span>{say('autoRead')}</span>
        </label>
      </section>
      <section>
        <h3>{say('length')}</h3>
        <div id="durRow" class="ps-chips">
          {lengths.map((n) => (
            <button key={n} type="button" class="dur-chip" data-min={String(n)}>
              {say('minutes', { n })}
            </button>
          ))}
        </div>
      </section>
      {trainingTypes.length > 0 && (
        <section>
          <h3>{say('types', { center: centerName })}</h3>
          <ul class="ps-types">
            {trainingTypes.map(({ url, icon, name, desc, current }) => (
              <li key={url}>
                <a href={url} aria-current={current ? 'page' : undefined}>
                  <span aria-hidden="true">{icon}</span>
                  <span>
                    <b>{name}</b> {current && <span class="badge">{say('current')}</span>}
                    <small>{desc}</small>
                  </span>
                </a>
              </li>
            ))}
          </ul>
        </section>
      )}
      <section>
        <h3>{say('level')}</h3>
        <div id="lvlRow" class="ps-chips">
          {levels.map((level) => (
            <button key={level} type="button" class="lvl-chip" data-lv={level}>
              {`HSK${level}`}
            </button>
          ))}
        </div>
      </section>
      {homeUrl && (
        <a class="ps-whole" href={homeUrl}>
          {say('whole', { center: centerName })}
        </a>
      )}
    </div>
  </>
);

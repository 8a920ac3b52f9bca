/*
 * Draws the preparation card from a config and a selection, and keeps no state of its own. Chips
 * and checks only report partial changes through `change`; the owner works out the next selection
 * and draws again. What is ticked, blocked or ready to start is therefore computed anew from the
 * rules at each draw.
 */
import type { ComponentChildren } from 'preact';
import { bandOf } from '@/syllabus/levels';
import { gameLevels } from '../shared/level';
import type { GamePrepConfigRecord } from './contract';
import { MicrophoneCheck } from './microphone-check';
import { canStart, isBlocked, isTicked, type Selection, skills, visibleModes } from './rules';
import { SoundCheck } from './sound-check';
import { type Key, ownText, say } from './texts';
import { WritingChecks } from './writing-checks';

type Props = {
  config: GamePrepConfigRecord;
  selection: Selection;
  change(changes: Partial<Selection>): void;
  start(): void;
};

/** The window's card: what to play, what to practise, and whether the device can do it. */
export function PrepView({ config, selection, change, start }: Props) {
  const { tests = [] } = config;
  // The modes depend on the selection, so another level can change this row. The rules have by
  // then moved the chosen mode to a visible one, if there is any; with none visible the whole row
  // is left out.
  const modes = visibleModes(config, selection);
  const title = ownText(config.title);
  // A game without skills can always start. One that lists only `oral` can't once the microphone
  // has failed: the button is then disabled and the message asks for a skill.
  const ready = canStart(config, selection);
  // The heading's id is also the one that `gamePrep` hands to `coverOf`, so the two must change
  // together.
  return (
    <section class="gp-card">
      <header>
        <h2 id="gpTitle">{title ? `${say('title')} · ${title}` : say('title')}</h2>
        <p>{say('sub')}</p>
      </header>

      <Row title="level">
        {gameLevels.map((level) => (
          <Chip key={level} on={selection.level === level} choose={() => change({ level })}>
            HSK {bandOf(level)}
          </Chip>
        ))}
      </Row>

      <Row title="skills">
        {skills.map((skill) => {
          const isUsed = !!config.skills?.includes(skill);
          const ticked = isTicked(config, selection, skill);
          return (
            <Chip
              key={skill}
              on={ticked}
              disabled={!isUsed || isBlocked(skill, selection)}
              choose={() => change({ skills: { ...selection.skills, [skill]: !selection.skills[skill] } })}
            >
              {say(skill)}
              {!isUsed && <small> · {say('notInGame')}</small>}
            </Chip>
          );
        })}
        <p class="gp-message is-bad" role="status">
          {!ready && say('needOne')}
        </p>
      </Row>

      {modes.length > 0 && (
        <Row title="mode">
          {modes.map(([mode, label]) => (
            <Chip key={mode} on={selection.mode === mode} choose={() => change({ mode })}>
              {ownText(typeof label === 'function' ? label(selection) : label)}
            </Chip>
          ))}
        </Row>
      )}

      {tests.length > 0 && (
        <section class="gp-checks">
          <h3>{say('tests')}</h3>
          {tests.includes('sound') && (
            <SoundCheck state={selection.sound} change={(sound) => change({ sound })} />
          )}
          {tests.includes('mic') && (
            <MicrophoneCheck
              state={selection.mic}
              bilingual={!!config.bilingualMic}
              change={(mic) => change({ mic })}
            />
          )}
          <WritingChecks
            tests={tests}
            passed={selection.write === 'ok'}
            pass={() => change({ write: 'ok' })}
          />
        </section>
      )}

      <footer>
        <button type="button" class="btn btn-wide" disabled={!ready} onClick={start}>
          {say('start')}
        </button>
      </footer>
    </section>
  );
}

/**
 * `title` is both the key of the phrase and part of the heading's id, which names the group for
 * screen readers. Two rows with the same title would share an id.
 */
function Row({ title, children }: { title: Key; children: ComponentChildren }) {
  return (
    <div class="gp-row" role="group" aria-labelledby={`gp-${title}`} data-row={title}>
      <h3 id={`gp-${title}`}>{say(title)}</h3>
      {children}
    </div>
  );
}

type ChipProps = { on: boolean; disabled?: boolean; choose(): void; children: ComponentChildren };

/**
 * Serves single choices and ticks alike: `choose` decides whether a press selects or toggles.
 */
const Chip = ({ on, disabled, choose, children }: ChipProps) => (
  <button type="button" class="tab" aria-pressed={on} disabled={disabled} onClick={choose}>
    {children}
  </button>
);

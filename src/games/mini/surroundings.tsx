/** Everything around the board that depends on the learner's choices: names, figures, settings, the source. */
import { render } from 'preact';
import { byId } from '@/lib/page/by-id';
import { bandOf } from '@/syllabus/levels';
import { gameLevels } from '../shared/level';
import { type Choice, Choices } from './choices';
import type { Framed, GameSettings } from './game';
import type { Prefs } from './rules';
import { write } from './write';

export type Choose = (choice: Partial<Prefs>) => void;

/**
 * Fixed elements are written by id and the rows of choices are rendered with Preact. It can run
 * again after a choice, as it replaces what it wrote before.
 */
export function paintSurroundings(
  settings: GameSettings,
  { t, data, prefs, locale, number }: Framed,
  choose: Choose,
): void {
  const { counts, levelCounts, src } = data;
  const lv = bandOf(data.level);
  document.title = t('docTitle', { lv });
  write('crumb', t('crumb', { lv }));
  write('heroKicker', t('kicker', { lv }));
  byId('heroZh').hidden = locale() === 'zh-CN';
  // A dash stands for figures that aren't known yet or failed to load; a count that the loaded
  // data lacks shows as 0.
  for (const [id, count] of Object.entries(settings.figures))
    write(id, data.ready && !data.error ? number(counts[count!] ?? 0) : '–');
  if (data.ready && !data.error)
    write(
      'srcLine',
      t('src', {
        title: src.title ?? 'HSK',
        pub: src.publisher ?? '',
        date: src.published ?? '',
        lv,
        ...counts,
        extra: t(counts['tr'] ? 'srcPilot' : 'srcNoPilot', { lv }),
      }),
    );

  const soundButton = byId('soundBtn');
  soundButton.textContent = prefs.sound ? '🔊' : '🔇';
  soundButton.setAttribute('aria-pressed', String(prefs.sound));
  // Assigned rather than added as a listener, so painting again replaces the old handler, which
  // would still hold the former `prefs.sound`.
  soundButton.onclick = () => choose({ sound: !prefs.sound });

  // `Name` ties the values of a row to the type of its preference, so a row for `seconds` can't
  // offer a boolean. A row whose container isn't on the page is skipped.
  const row = <Name extends keyof Prefs>(id: string, name: Name, of: Choice<Prefs[Name]>[]) => {
    const element = document.getElementById(id);
    const pick = (value: Prefs[Name]) => choose({ [name]: value });
    if (element) render(<Choices name={name} of={of} chosen={prefs[name]} choose={pick} />, element);
  };
  row(
    'levels',
    'level',
    gameLevels.map((level) => ({
      value: level,
      text: `HSK ${bandOf(level)}`,
      count: levelCounts[level],
    })),
  );
  // Several keys of `settings.modes` may lead to the same mode; the set offers it once. Without
  // modes the list is empty.
  row(
    'modes',
    'mode',
    [...new Set(Object.values(settings.modes ?? {}))].map((mode) => ({
      value: mode,
      text: t(`modes.${mode}`),
    })),
  );
  row(
    'times',
    'seconds',
    settings.lengths.map((seconds) => ({ value: seconds, text: t('seconds', { n: seconds }) })),
  );
  row('sounds', 'sound', [
    { value: true, text: `🔊 ${t('soundOn')}` },
    { value: false, text: `🔇 ${t('soundOff')}` },
  ]);
}

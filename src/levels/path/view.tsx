/*
 * Draws the units of one level as links, from the states that `levelOnPath` worked out. The state
 * picks the icon, the class of the row and the status text. A click calls `open` and still follows
 * the link, as nothing here prevents the default.
 */
import { currentLocale, t } from '@/i18n/t';
import type { TextKey } from '@/lib/text-key';
import type { PathLevel, UnitState } from './rules';
import type { Unit } from './units';

const icons: Record<UnitState, string> = { completed: '✅', current: '▶', todo: '○' };
/**
 * With `undefined`, Preact leaves the class attribute out.
 */
const steps: Record<UnitState, string | undefined> = {
  completed: 'is-done',
  current: 'is-now',
  todo: undefined,
};

const statusOf = (state: UnitState) =>
  state === 'completed'
    ? t('learn.learningpath.jsDone', '已完成')
    : state === 'current'
      ? t('learn.learningpath.jsInProgress', '进行中')
      : t('learn.learningpath.jsTodo', 'A decouvrir');

/** What a unit is about, for whoever doesn't read its Chinese yet. */
const aboutUnit = (level: string, place: number) =>
  currentLocale() === 'zh-CN' ? '' : t(`learn.learningpath.about.l${level}u${place + 1}` as TextKey, '');

/**
 * `place` counts from 0, but the keys of the texts about units count from 1: the first unit of
 * level 2 reads `about.l2u1`.
 */
type Props = { level: string; path: PathLevel; open(unit: Unit, place: number): void };

/**
 * Rows are keyed by name, so names must differ within a level.
 */
export const UnitList = ({ level, path, open }: Props) => (
  <>
    {path.units.map((unit, place) => {
      const { name, desc, href, exercise, state } = unit;
      return (
        <li key={name} class={steps[state]}>
          <a class={`unit-item ${state}`} href={href} onClick={() => open(unit, place)}>
            <span class="ring" aria-hidden="true">
              {icons[state]}
            </span>
            <span>
              <strong lang="zh-CN">{name}</strong>
              <span class="hanzi lp-desc" lang="zh-CN">
                {desc}
              </span>
              <span class="lp-about">{aboutUnit(level, place)}</span>
              <small>{t(exercise)}</small>
            </span>
            <span class="small soft">{statusOf(state)}</span>
          </a>
        </li>
      );
    })}
  </>
);

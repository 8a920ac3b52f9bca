import { t } from '@/i18n/t';
import type { PathLevel, UnitState } from './rules';
import type { Unit } from './units';

const icons: Record<UnitState, string> = { completed: '✅', current: '▶', todo: '○' };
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

type Props = { path: PathLevel; open(unit: Unit, place: number): void };

export const UnitList = ({ path, open }: Props) => (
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
              <small>{t(exercise)}</small>
            </span>
            <span class="small soft">{statusOf(state)}</span>
          </a>
        </li>
      );
    })}
  </>
);

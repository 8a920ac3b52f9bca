/** How each type of question is shown, answered and judged. */
import type { LevelMapItemRecord, TypeKey } from '../level-data';
import { one, several } from './choice';
import { dictation } from './dictation';
import { findErr } from './find-err';
import { illSent } from './ill-sent';
import type { Held, ItemOf, Kind } from './kind';
import { sort } from './sort';

type AnyKind = Kind<LevelMapItemRecord, Held>;

const kinds: { [Type in TypeKey]: Kind<ItemOf<Type>, never> } = {
  single: one,
  multi: several,
  dictation,
  sort,
  findErr,
  illSent,
  translate: one,
  read: one,
};

/** Shows the answers to choose from, if there are any, and accepts none. */
const unknown: Kind<ItemOf<'single'>, number> = { ...one, isRight: () => false, wrong: '未知题型' };

export const kindOf = ({ type }: { type: string }): AnyKind =>
  (Object.hasOwn(kinds, type) ? kinds[type as TypeKey] : unknown) as unknown as AnyKind;

import { screenLocale } from '../language';
import { classNames } from '../word-classes';

/** The name of one class; labels that join several stay as the official list has them. */
export const className = (pos: string) => (pos.length > 1 ? pos : classNames(pos, screenLocale()));

export const classesOf = (pos: string) =>
  pos
    .split('、')
    .map((label) => label.replace(/[（）()]/g, '').trim())
    .filter(Boolean);

/** The window over the board: before a round in some games, after it in all. */
import { byId } from '@/lib/page/by-id';
import type { Framed } from './game';
import { write } from './write';

type Content = {
  title: string;
  text: string;
  /** Nothing can be played without one. */
  button?: string;
  /** A new record has a seal. */
  seal?: boolean;
};

export function paintWindow(content: Content | null): void {
  byId('overlay').hidden = !content;
  if (!content) return;
  const { title, text, button = '', seal = false } = content;
  write('ovTitle', title);
  write('ovText', text);
  write('ovPrimary', button);
  byId('ovPrimary').hidden = !button;
  byId('ovSeal').hidden = !seal;
}

export const beforeRound = ({ t }: Framed, canPlay: boolean): Content => ({
  title: t('ready'),
  text: t(canPlay ? 'readyText' : 'few'),
  button: canPlay ? t('start') : undefined,
});

/** `title` is the game's own for a round that didn't end with the time. */
export function afterRound(
  { t, state: { end }, number }: Framed,
  record: number,
  title = t('timeUp'),
): Content {
  const { isRecord, score, maxCombo, bonus } = end!;
  const parts = [
    t('scoreLine', { s: number(score), c: maxCombo }),
    bonus ? t('bonus', { n: number(bonus) }) : '',
    t('recordKeep', { n: number(record) }),
  ];
  return {
    title: isRecord ? t('recordTitle') : title,
    text: parts.filter(Boolean).join(' · '),
    button: t('replay'),
    seal: isRecord,
  };
}

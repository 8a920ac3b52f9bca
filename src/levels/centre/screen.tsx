/** The home of the level system: the level, how it was found, and what can be done about it. */

import { render } from 'preact';
import { followLocale } from '@/i18n/t';
import { historyHere } from '@/learner/level-profile';
import type { LearnerKey } from '@/lib/device/keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { whenBack } from '@/lib/page/when-back';
import { ownLevel, setLevel } from '@/lib/progress/own-level';
import { lastFound } from '@/lib/progress/placement';
import { type Change, changesOf, isNews, levelNow } from './rules';
import { History, Interests, Level } from './view';

const shownChanges = 6;

/** When the account's level changed last, as far as this device knows. */
const seenKey = 'korva_level_seen' as LearnerKey<'higher'>;

export function startCentre(): void {
  const store = safeStore();
  const service = window.KorvaLevelProfile;
  let changes: Change[] = [];
  let interests = service?.getInterests() ?? [];

  function draw(): void {
    const { level, found } = levelNow({ stored: ownLevel(store), changes, test: lastFound(store) });
    render(<Level level={level} found={found} />, byId('level'));
    byId<HTMLAnchorElement>('toPath').hash = level ? String(level) : '';
    byId('historyPart').hidden = !changes.length;
    render(<History changes={changes.slice(0, shownChanges)} />, byId('history'));
    byId('interestsPart').hidden = !service;
    if (service)
      render(
        <Interests options={service.getInterestOptions()} chosen={interests} flip={flip} />,
        byId('interests'),
      );
  }

  function flip(key: string): void {
    interests = interests.includes(key) ? interests.filter((one) => one !== key) : [...interests, key];
    draw();
    void service?.saveInterests(interests);
  }

  async function load(): Promise<void> {
    const answer = await service?.getHistory(shownChanges);
    if (!answer) return;
    changes = changesOf(answer.data);
    if (answer.source === 'cloud') takeOver(changes[0]);
    draw();
  }

  /** A higher level that the learner has reached on another device counts here, too. Whoever lowers it then, keeps it low. */
  function takeOver(latest?: Change): void {
    if (!latest) return;
    const seen = Number(readText(store, seenKey));
    const own = changesOf(historyHere(store));
    const counts = isNews(latest, { seen, own, test: lastFound(store) });
    writeText(store, seenKey, String(Math.max(seen, latest.at)));
    if (counts && latest.level > Number(ownLevel(store))) setLevel(store, String(latest.level));
  }

  followLocale(draw);
  void load();
  whenBack(load);
}

/*
 * Keeps the learner's profile in device storage and shows the dialogs and the badge that change
 * it. The stored record is the only state of the profile: `get` reads it anew each time, and
 * changes write the whole record back. `update` and the end of the wizard then tell the listeners.
 * The dialogs are drawn into a cover layer over the page, and closing one removes its layer.
 */
import { h, render } from 'preact';
import { userProfile as STORAGE_KEY } from '@/lib/device/shared-keys';
import { readRecord, type Store, safeStore, writeJson } from '@/lib/device/storage';
import { keepFocusInside } from '@/lib/page/focus';
import { addStyle } from '@/ui/add-style';
import { interests, languages, levels, type Profile } from './profile-choices';
import style from './user-profile.css' with { type: 'text' };
import { LevelPicker, ProfileWizard } from './user-profile-view';

/**
 * The record can hold keys of other code, which have to survive every save.
 */
type Kept = Profile & Record<string, unknown>;

const defaultProfile: Profile = { level: null, nativeLang: null, interest: null, onboarded: false };
/**
 * After a choice in the picker, the badge is drawn again in this container, whichever one it was
 * first drawn in.
 */
const badgePlace = 'kn-level-badge-container';

/** A learner's level, language and interest, kept on the device beside what others keep in the same record. */
export function userProfile(store: Store | undefined = safeStore()) {
  // Belongs to one call of `userProfile`: a second call has its own list and does not hear the
  // changes of the first.
  const listeners: ((profile: Kept) => void)[] = [];

  // Stored values go over the defaults, so an empty or partial record still gives all four fields.
  // The result is a fresh object, and changing it saves nothing.
  const get = (): Kept => ({ ...defaultProfile, ...readRecord(store, STORAGE_KEY) });
  // Replaces the whole record and tells no listener. Callers that change one part spread `get()`
  // in first, or the other keys would be lost.
  const save = (profile: object) => writeJson(store, STORAGE_KEY, profile);
  const notify = () => {
    const profile = get();
    for (const listener of listeners) {
      // A listener that throws must not keep the rest from hearing the change.
      try {
        listener(profile);
      } catch {}
    }
  };

  function update(field: string, value: unknown): Kept {
    const profile = { ...get(), [field]: value };
    save(profile);
    notify();
    return profile;
  }

  /** An empty layer over the page, in place of an open one of the same name. */
  function cover(id: string, name: string): HTMLElement {
    // Ids have to stay unique, and opening the same dialog twice would otherwise stack two layers.
    document.getElementById(id)?.remove();
    const layer = document.createElement('div');
    layer.id = id;
    layer.className = 'kn-cover';
    layer.lang = 'zh-CN';
    layer.setAttribute('role', 'dialog');
    layer.setAttribute('aria-modal', 'true');
    layer.setAttribute('aria-label', name);
    layer.addEventListener('keydown', (event) => keepFocusInside(layer, event));
    document.body.append(layer);
    return layer;
  }

  function showOnboarding(): boolean {
    if (get().onboarded) return false;
    const layer = cover('kn-onboarding', '你的中文水平？');
    const end = (draft: Profile) => {
      // Reads the record again instead of using an earlier copy, so keys that others wrote while
      // the wizard was open are kept.
      save({ ...get(), ...draft, onboarded: true });
      layer.remove();
      notify();
    };
    // Passes itself on as a prop, so each click draws the next state into the same layer.
    const show = (step: number, draft: Profile) =>
      render(h(ProfileWizard, { step, draft, show, end }), layer);
    show(0, defaultProfile);
    layer.querySelector('button')?.focus();
    return true;
  }

  function showLevelPicker(): void {
    const layer = cover('kn-level-picker', '选择你的中文水平');
    const close = () => layer.remove();
    const choose = (level: string) => {
      update('level', level);
      close();
      // Has to follow `update`, because the badge reads its level from storage.
      renderLevelBadge(badgePlace);
    };
    layer.addEventListener('click', (event) => {
      // Only a click on the layer itself closes it; one inside the card has another target.
      if (event.target === layer) close();
    });
    render(h(LevelPicker, { level: get().level, choose, close }), layer);
    layer.querySelector('button')?.focus();
  }

  function renderLevelBadge(containerId: string): void {
    const { level } = get();
    const badge = document.createElement('button');
    badge.type = 'button';
    badge.id = level ? 'kn-level-badge' : 'kn-set-level';
    // A stored level without an entry in the list is shown as it is, so 'hsk2' reads 'HSK 2' while
    // an unknown id appears raw.
    badge.textContent = level ? `📊 ${levels.find(({ id }) => id === level)?.label ?? level}` : '设置水平 ⚙️';
    if (level) badge.title = '点击修改中文水平';
    badge.addEventListener('click', showLevelPicker);
    document.getElementById(containerId)?.replaceChildren(badge);
  }

  function init(): void {
    addStyle('kn-onboarding-style', style);
    // `showOnboarding` checks again after the half second, so a profile completed meanwhile opens
    // nothing.
    if (!get().onboarded) setTimeout(showOnboarding, 500);
  }

  return {
    STORAGE_KEY,
    defaultProfile,
    levels,
    languages,
    interests,
    get,
    save,
    update,
    onChange: (listener: (profile: Kept) => void) => void listeners.push(listener),
    showOnboarding,
    renderLevelBadge,
    showLevelPicker,
    init,
  };
}

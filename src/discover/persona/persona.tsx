/*
 * Asks a new visitor for country, identity and interests, and shows a badge and short messages
 * from what was saved. `init` reads the stored persona and opens the questions if it has no
 * `createdAt`; finishing or skipping saves one, which ends the asking. The answers stay in a draft
 * until the last step, so closing the page midway saves nothing of them. Everything returned works
 * on the same stored record, read afresh for each change, and on one shared toast.
 */
import { render } from 'preact';
import type { DeviceKey } from '@/lib/device/keys';
import { userProfile } from '@/lib/device/shared-keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import { keepFocusInside } from '@/lib/page/focus';
import { addStyle } from '@/ui/add-style';
import { defaultProfile, logBehaviour, type Persona, readPersona, savePersona } from './record';
import style from './style.css' with { type: 'text' };
import { cities, countries, identities, industries } from './tables';
import { type Draft, lastStep, Steps } from './view';

/**
 * Kept for the session only, unlike the persona itself.
 */
const shownKey = 'onboarding_shown' as DeviceKey;
const unknown = '未设置';

const entryOf = <T extends { code: string }>(table: T[], code: string | undefined) =>
  table.find((entry) => entry.code === code);

/** An element of the persona, in Chinese like all its texts, at the end of the page. */
function put(tag: 'div' | 'button', id: string): HTMLElement {
  // Asked for with each element, so the style is there whichever of them comes first.
  addStyle('personalization-style', style);
  const element = document.createElement(tag);
  element.id = id;
  element.lang = 'zh-CN';
  document.body.append(element);
  return element;
}

/** Asks first-time visitors who they are, and remembers on the device what they look for. */
export function personalization() {
  let toastEnds: ReturnType<typeof setTimeout> | undefined;

  function showToast(message: string): void {
    // One variable holds whichever timer is pending, the wait or the fade. Left running, the old
    // wait would overwrite `toastEnds` with its own fade, and the new toast's timer could no
    // longer be stopped.
    clearTimeout(toastEnds);
    document.getElementById('personalization-toast')?.remove();
    const toast = put('div', 'personalization-toast');
    toast.setAttribute('role', 'status');
    toast.textContent = message;
    toastEnds = setTimeout(() => {
      toast.style.opacity = '0';
      // Leaves 300 ms after the opacity changes before the element goes, so a toast stands 2.8
      // seconds in all.
      toastEnds = setTimeout(() => toast.remove(), 300);
    }, 2500);
  }

  function showProfileDetails({ country, identity, interests }: Persona): void {
    // A stored record may lack interests or hold something else there, so the list is checked
    // before it is read.
    const names = Array.isArray(interests) ? interests.map(({ name }) => name).join('、') : '';
    showToast(
      `国家: ${entryOf(countries, country)?.name ?? unknown} | 身份: ${entryOf(identities, identity)?.name ?? unknown} | 兴趣: ${names || unknown}`,
    );
  }

  function showProfileBadge(profile: Persona): void {
    // Saving again calls this again; the id keeps the page to one badge.
    if (document.getElementById('profile-badge')) return;
    // A missing or unknown identity falls back to `general`, so that code has to stay in the
    // table.
    const { icon, name } = entryOf(identities, profile.identity) ?? entryOf(identities, 'general')!;
    const badge = put('button', 'profile-badge');
    badge.textContent = `${icon} ${name} · 个性化推荐`;
    badge.addEventListener('click', () => showProfileDetails(profile));
  }

  function applyPersonalization(): void {
    const profile = readPersona();
    // `createdAt` is null in the default profile and absent from a record that only the first
    // visit wrote; neither gets a badge.
    if (profile.createdAt) showProfileBadge(profile);
  }

  function finish({ country, identity, interests }: Draft): void {
    // Both lookups succeed because `next` lets nobody past the first two steps without a choice
    // from these tables.
    const identityName = entryOf(identities, identity)!.name;
    const countryName = entryOf(countries, country)!.name;
    // Spreading the stored record first keeps fields that other code has put there, such as a
    // level.
    savePersona({ ...readPersona(), country, countryName, identity, identityName, interests });
    applyPersonalization();
    showToast(`欢迎，${identityName}！我们为你准备了个性化推荐`);
  }

  function skip(): void {
    // Skipping counts as an answer, so later visits are not asked. No badge appears now, but the
    // next `init` draws one for `general`.
    savePersona({ ...readPersona(), createdAt: new Date().toISOString(), identity: 'general' });
  }

  /** Fills the modal and makes its buttons work. */
  function bindOnboardingEvents(modal: HTMLElement): void {
    let step = 0;
    let draft: Draft = { country: '', identity: '', interests: [] };

    function next(): void {
      // The step picks its own check: at step 0 an empty country gives the message, and a chosen
      // one gives `false`. Step 2 has no check and yields `undefined`, so interests may stay
      // empty.
      const missing = [!draft.country && '请选择你的国家', !draft.identity && '请选择你的身份'][step];
      if (missing) showToast(missing);
      else if (step < lastStep) {
        step++;
        draw();
      } else {
        modal.remove();
        finish(draft);
      }
    }
    // Step and draft are plain variables, not component state, so every change has to call this by
    // hand. Rendering into the same modal updates the buttons in place.
    const draw = () =>
      render(
        <div role="dialog" aria-modal="true" aria-labelledby="personalization-title">
          <Steps
            step={step}
            draft={draft}
            change={(changed) => {
              draft = changed;
              draw();
            }}
          />
          <footer>
            <button
              type="button"
              id="onboarding-skip"
              class="btn btn-quiet"
              onClick={() => {
                modal.remove();
                skip();
              }}
            >
              跳过
            </button>
            <button type="button" id="onboarding-next" class="btn" onClick={next}>
              {step < lastStep ? '下一步' : '完成'}
            </button>
          </footer>
        </div>,
        modal,
      );
    draw();
    modal.addEventListener('keydown', (event) => keepFocusInside(modal, event));
    // Has to follow the first `draw`, since the modal has no button before it.
    modal.querySelector('button')?.focus();
  }

  /** Once a visit. */
  function showOnboarding(): void {
    const visit = safeStore('sessionStorage');
    if (readText(visit, shownKey)) return;
    // Marked before anything is answered, so a reload in the same session does not ask again.
    writeText(visit, shownKey, 'true');
    bindOnboardingEvents(put('div', 'personalization-onboarding'));
  }

  return {
    STORAGE_KEY: userProfile,
    defaultProfile,
    countries,
    identities,
    industries,
    cities,
    init(): void {
      // For a new visitor the questions open and the next call does nothing, as there is no
      // `createdAt` until they finish or skip.
      if (!readPersona().createdAt) showOnboarding();
      applyPersonalization();
    },
    getProfile: () => readPersona(),
    saveProfile: (profile: Persona) => savePersona(profile),
    updateProfile(changes: Partial<Persona>): void {
      // The merge is shallow: passing `interests` replaces the whole list.
      savePersona({ ...readPersona(), ...changes });
      applyPersonalization();
    },
    trackBehavior: (type: string, data: object) => logBehaviour(type, data),
    showOnboarding,
    bindOnboardingEvents,
    applyPersonalization,
    showProfileBadge,
    showProfileDetails,
    showToast,
    /** Nothing is recommended from the persona yet. */
    getRecommendations: (_type?: string, _limit = 5): unknown[] => [],
  };
}

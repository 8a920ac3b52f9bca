/*
 * Leads a visitor through three controls of the page with one bubble that is refilled at each
 * stop. `start` waits for the translations, then `show` highlights a target, writes the bubble and
 * places it; its buttons lead to the next stop or to `finish`, which clears everything away and
 * remembers that the tour was seen. `at` and `target` hold the current stop, and are -1 and null
 * when no tour is open.
 */
import { t } from '@/i18n/t';
import type { DeviceKey } from '@/lib/device/keys';
import { readText, remove, safeStore, writeText } from '@/lib/device/storage';
import { escapeMarkup } from '@/lib/text';
import type { TextKey } from '@/lib/text-key';
import { addStyle } from '@/ui/add-style';
import style from './bubble-tour.css' with { type: 'text' };

declare global {
  interface Window {
    KorvaOnboarding?: { start(): void; finish(): void; reset(): void };
  }
}

type Text = [key: TextKey, fallback: string];

const stops: { target: string; title: Text; text: Text; centred?: boolean }[] = [
  {
    target: '#homeLangBtn',
    title: ['onboard.s1Title', '切换语言'],
    text: ['onboard.s1Text', '随时在这里切换 中文 / English / Français'],
  },
  {
    target: 'a.login-btn',
    title: ['onboard.s2Title', '登录 / 注册'],
    text: ['onboard.s2Text', '登录后保存您的学习进度和考试成绩'],
  },
  {
    target: '.main-grid .main-card',
    title: ['onboard.s3Title', '开始学习'],
    text: ['onboard.s3Text', '点击这里进入学中文课程'],
    centred: true,
  },
];
const skip: Text = ['onboard.btnSkip', '跳过'];
const next: Text = ['onboard.btnNext', '下一步'];
const done: Text = ['onboard.btnDone', '开始使用'];

const seen = 'korv_onboard_seen_v1' as DeviceKey;
const highlight = 'ko-target-highlight';
const width = 240;
const gap = 10;
const margin = 8;

/** Shows the main controls of a home page, one after another, to who has not seen them yet. */
export function bubbleTour(): NonNullable<Window['KorvaOnboarding']> {
  const element = (name: string) => Object.assign(document.createElement('div'), { className: name });
  const backdrop = element('ko-backdrop');
  const bubble = element('ko-tour');
  bubble.setAttribute('role', 'dialog');
  bubble.setAttribute('aria-labelledby', 'koTitle');
  addStyle('koStyle', style);

  let at = -1;
  let target: Element | null = null;

  function place(): void {
    if (!target) return;
    const { top, bottom, right } = target.getBoundingClientRect();
    const { style, offsetHeight } = bubble;
    const centred = stops[at]!.centred;
    // With the target's right edge at 900 in a window 1000 wide, this gives min(660, 752) = 660,
    // so the right edges line up. With it at 1000, 752 wins and leaves the margin.
    style.left = centred
      ? '50%'
      : `${Math.min(right - width, Math.max(margin, innerWidth - width - margin))}px`;
    style.transform = centred ? 'translateX(-50%)' : '';
    // Needs the bubble filled and in the document, or its height would be 0.
    const above = bottom + gap + offsetHeight > innerHeight;
    style.top = `${above ? Math.max(margin, top - offsetHeight - gap) : bottom + gap}px`;
  }

  function show(stop: number): void {
    target?.classList.remove(highlight);
    at = stop;
    const { target: selector, title, text } = stops[at]!;
    target = document.querySelector(selector);
    // A missing target ends the whole tour, which then counts as seen.
    if (!target) {
      finish();
      return;
    }
    // Closes the opening tag itself, which is why the tags in the markup below look unfinished.
    const keyed = ([key, fallback]: Text) => `data-i18n="${key}">${escapeMarkup(t(key, fallback))}`;
    const forward = at < stops.length - 1 ? next : done;
    bubble.innerHTML = `<div class="ko-bubble">
      <div class="ko-title" id="koTitle" ${keyed(title)}</div>
      <div class="ko-text" ${keyed(text)}</div>
      <div class="ko-actions">
        <button type="button" class="ko-skip btn btn-quiet btn-small" ${keyed(skip)}</button>
        <button type="button" class="ko-next btn btn-small">${escapeMarkup(t(...forward))}</button>
      </div>
    </div>`;
    bubble.querySelector('.ko-skip')!.addEventListener('click', finish);
    const button = bubble.querySelector<HTMLElement>('.ko-next')!;
    // Compares by identity, so `forward` must stay the very `done` array and not a copy.
    button.addEventListener('click', () => (forward === done ? finish() : show(at + 1)));
    target.classList.add(highlight);
    place();
    button.focus();
  }

  function finish(): void {
    writeText(safeStore(), seen, '1');
    backdrop.remove();
    bubble.remove();
    target?.classList.remove(highlight);
    target = null;
    at = -1;
  }

  // Looks again every 100 ms, so 80 checks give up silently after about eight seconds. The test of
  // `at` keeps a second start from restarting an open tour.
  function whenTranslated(checks: number): void {
    if (!window.KorvaI18n?.getLocale()) {
      if (checks) setTimeout(whenTranslated, 100, checks - 1);
    } else if (at < 0 && !readText(safeStore(), seen)) {
      document.body.append(backdrop, bubble);
      show(0);
    }
  }

  // Stays attached after the tour; `place` returns at once while there is no target.
  addEventListener('resize', place);
  return { start: () => whenTranslated(80), finish, reset: () => remove(safeStore(), seen) };
}

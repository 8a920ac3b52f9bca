import { addStyle } from '@/ui/add-style';
import style from './bar.css' with { type: 'text' };
import { contactSheet } from './contact-sheet';
import { eligible, type Field } from './field';
import { placeOf, visibleArea } from './position';

export type VoiceBar = ReturnType<typeof voiceBar>;

type Owner = { siteBase: string; toggleRecord(): void; isRecording(): boolean };

/** The microphone and the way to the team, beside the field in which the learner writes. */
export function voiceBar({ siteBase, toggleRecord, isRecording }: Owner) {
  let built: { bar: HTMLElement; mic: HTMLElement; label: HTMLElement } | undefined;
  let sheet: HTMLElement | undefined;
  let target: Field | undefined;
  let frame = 0;
  let clearing = 0;

  function build() {
    const bar = document.createElement('div');
    bar.id = 'korvaVoiceBar';
    bar.dataset['voiceBar'] = '1';
    bar.hidden = true;
    bar.innerHTML =
      '<button type="button" class="kv-mic" aria-pressed="false">🎙️</button><button type="button">📞</button><span class="kv-label" hidden></span>';
    const [mic, call] = bar.querySelectorAll('button');
    press(mic!, '语音转文字 / Dictée', toggleRecord);
    press(call!, "联系团队 / Appeler l'équipe", contact);
    keepFocus(bar);
    bar.addEventListener('touchstart', (event) => event.stopPropagation());
    addStyle('korvaVoiceStyle', style);
    document.body.append(bar);

    // The label makes the bar wider.
    new ResizeObserver(placeNow).observe(bar);
    for (const name of ['resize', 'scroll']) {
      window.visualViewport?.addEventListener(name, place);
      window.addEventListener(name, place, { capture: true, passive: true });
    }
    return { bar, mic: mic!, label: bar.querySelector<HTMLElement>('.kv-label')! };
  }

  function press(button: HTMLElement, title: string, action: () => void): void {
    button.title = title;
    button.setAttribute('aria-label', title);
    button.addEventListener('click', (event) => {
      event.preventDefault();
      event.stopPropagation();
      action();
    });
  }

  /** A press leaves the field its focus, and the phone its keyboard. */
  const keepFocus = (element: HTMLElement) =>
    element.addEventListener('mousedown', (event) => event.preventDefault());

  /** Moves the bar with the next frame, once. */
  function place(): void {
    if (frame) return;
    frame = requestAnimationFrame(() => {
      frame = 0;
      placeNow();
    });
  }

  function placeNow(): void {
    if (!built || built.bar.hidden || !target) return;
    const { bar } = built;
    const next = document.getElementById('next')?.getBoundingClientRect();
    const size = bar.getBoundingClientRect();
    const { x, y } = placeOf(
      target.getBoundingClientRect(),
      size,
      visibleArea(),
      next?.width && next.height ? next : undefined,
      (centre) => {
        const control = document.elementFromPoint(centre.x, centre.y)?.closest('button, a, [role="button"]');
        return !!control && !bar.contains(control);
      },
    );
    bar.style.left = `${bar.offsetLeft + x - size.left}px`;
    bar.style.top = `${bar.offsetTop + y - size.top}px`;
  }

  function showBar(field: Field): void {
    // The page's own chat has a microphone.
    if ('KorvaChatVoice' in window) return;
    target = field;
    built ??= build();
    built.bar.hidden = false;
    placeNow();
    place();
  }

  function hideBar(): void {
    if (!built || isRecording()) return;
    if (sheet) sheet.hidden = true;
    setLabel('');
    built.bar.hidden = true;
  }

  function setLabel(text: string): void {
    clearTimeout(clearing);
    built ??= build();
    const { label } = built;
    // The seconds of a recording are not read out.
    label.setAttribute('aria-live', isRecording() ? 'off' : 'polite');
    label.textContent = text;
    label.hidden = !text;
  }

  function toast(text: string, milliseconds = 2200): void {
    setLabel(text);
    clearing = window.setTimeout(() => setLabel(''), milliseconds);
  }

  function contact(): void {
    if (isRecording()) return;
    built ??= build();
    if (!sheet) {
      sheet = contactSheet(siteBase, () => {
        target?.focus();
        // A search field, for one, can have closed meanwhile.
        if (document.activeElement !== target) hideBar();
      });
      keepFocus(sheet);
    }
    sheet.hidden = false;
    // A phone's keyboard would cover the sheet; it closes when the field loses the focus.
    sheet.focus();
  }

  return {
    showBar,
    hideBar,
    setLabel,
    toast,
    contact,
    /** Where recognised text goes: into the field it was meant for, else into the one in use now. */
    field: (meant?: Field) =>
      [meant, target, document.activeElement].filter(eligible).find((field) => field.isConnected),
    holds: (element: Element | null) => !!element?.closest('#korvaVoiceBar, #korvaContactSheet'),
    showRecording(on: boolean): void {
      const { bar, mic } = (built ??= build());
      mic.textContent = on ? '⏹' : '🎙️';
      mic.setAttribute('aria-pressed', String(on));
      // The learner may have moved on while the browser asked for the microphone.
      if (on) bar.hidden = false;
      place();
    },
  };
}

/** The one channel through which a lesson sounds: a recording where there is one, else a Chinese voice of the device. */
import volume2 from 'icon:lucide/volume-2';
import { unlockSpeech } from '@/lib/speech/first-sound';
import { Icon } from '@/ui/icon';
import type { Audio, Part, ReadingItem } from '../contract';
import { mandarin, speakerGender, speakerVoice } from './voices';

const silence = 'Pas de fichier audio ni de voix chinoise sur cet appareil.';

/** Some browsers neither speak nor say that they can't. */
const patience = 4000;

const isFile = (file: string | null | undefined): file is string => !!file && /^[\w./-]+$/.test(file);

/** Some voices fall silent after a quarter of a minute, so a long text is spoken sentence by sentence. */
const sentences = (text: string): string[] =>
  (text.length > 50 && text.match(/[^。！？!?；;]+[。！？!?；;]*/g)) || [text];

type Sound = { text: string; file?: string | null; speaker?: string; role?: number };

export const audio: Part<Audio> = (player) => {
  const synthesis: SpeechSynthesis | undefined = window.speechSynthesis;
  unlockSpeech();
  const zhVoices = () => mandarin(synthesis?.getVoices() ?? []);
  let recording: HTMLAudioElement | undefined;
  /** Browsers forget utterances that nobody holds, and then never end them. */
  let utterances: SpeechSynthesisUtterance[] = [];
  /** The button whose sound is the current one. */
  let active: HTMLElement | null = null;
  let queue: { items: ReadingItem[]; at: number; button: HTMLElement } | undefined;
  /** Signals of a sound that something else has replaced come too late to matter. */
  let turn = 0;

  const mark = (button: HTMLElement | null | undefined, on: boolean) =>
    button?.setAttribute('data-on', on ? '1' : '0');

  function resetActive(): void {
    mark(active, false);
    active = null;
  }

  function hush(): void {
    turn++;
    recording?.pause();
    recording = undefined;
    utterances = [];
    synthesis?.cancel();
    resetActive();
  }

  /** Players that stand on the page, like that of a song, never sound together with anything else. */
  function pausePlayers(but?: EventTarget | null): void {
    for (const one of document.querySelectorAll<HTMLMediaElement>('main :is(audio, video)'))
      if (one !== but) one.pause();
  }
  document.addEventListener(
    'play',
    ({ target }) => {
      queue = undefined;
      hush();
      pausePlayers(target);
    },
    true,
  );

  function stopAudio(): void {
    queue = undefined;
    hush();
    pausePlayers();
  }

  /** Plays or speaks, and tells once how it ended: "silent" when the device can do neither. */
  function sound(
    { text, file, speaker, role }: Sound,
    rates: { file: number; voice: number },
  ): Promise<'over' | 'silent'> {
    const mine = ++turn;
    return new Promise((resolve) => {
      const end = (how: 'over' | 'silent') => {
        if (mine === turn) resolve(how);
      };
      let spoken = false;
      function say(): void {
        if (spoken || mine !== turn) return;
        spoken = true;
        recording = undefined;
        const voice = speakerVoice(zhVoices(), speaker, role);
        if (!synthesis || !voice) {
          end('silent');
          return;
        }
        const waiting = setTimeout(() => {
          if (mine !== turn) return;
          end('silent');
          synthesis.cancel();
        }, patience);
        const over = () => {
          clearTimeout(waiting);
          end('over');
        };
        utterances = sentences(text).map((sentence) =>
          Object.assign(new SpeechSynthesisUtterance(sentence), {
            voice,
            lang: voice.lang || 'zh-CN',
            rate: rates.voice,
            pitch: speakerGender(speaker) === 'm' ? 0.9 : 1,
            onstart: () => clearTimeout(waiting),
            onerror: over,
          }),
        );
        utterances.at(-1)!.onend = over;
        synthesis.resume();
        for (const utterance of utterances) synthesis.speak(utterance);
      }
      if (!isFile(file)) return say();
      try {
        const element = new window.Audio(`../${file}`);
        const waiting = setTimeout(() => {
          element.pause();
          say();
        }, patience);
        recording = Object.assign(element, {
          playbackRate: rates.file,
          onplaying: () => clearTimeout(waiting),
          onended: () => end('over'),
          onerror: say,
        });
        recording.play().catch(say);
      } catch {
        say();
      }
    });
  }

  const speak: Audio['speak'] = (text, file, quiet, button, speaker, role) => {
    stopAudio();
    active = button ?? null;
    mark(active, true);
    void sound({ text, file, speaker, role }, { file: 1, voice: 0.9 }).then((how) => {
      resetActive();
      if (how === 'silent' && !quiet) player.toast(silence);
    });
  };

  /** A second press pauses, a third one goes on. */
  function toggleSpeak(button: HTMLElement): void {
    if (button !== active) {
      const { say, file, readTarget } = button.dataset;
      const unit = player.READ_ITEMS.find(({ el }) => el && el === readTarget);
      speak(say!, file, false, button, unit?.speaker, unit?.role);
      return;
    }
    const plays = recording ? !recording.paused : !!synthesis?.speaking && !synthesis.paused;
    if (recording) {
      if (plays) recording.pause();
      else recording.play().catch(() => {});
    } else if (plays) synthesis?.pause();
    else synthesis?.resume();
    mark(button, !plays);
  }

  function highlightReadingEl(element: Element | null): void {
    for (const one of document.querySelectorAll('.lm-reading'))
      if (one !== element) one.classList.remove('lm-reading');
    element?.classList.add('lm-reading');
    element?.scrollIntoView({ behavior: 'smooth', block: 'nearest' });
  }

  /** Slow while a guided mode says so; its switch is out of sight otherwise. */
  const guideRate = () => (player.GUIDE.mode && player.GUIDE.slow ? 0.75 : 1);

  function playReadingItem(item: ReadingItem, done: () => void): void {
    hush();
    active = item.btn ?? queue?.button ?? null;
    mark(active, true);
    void sound(item, { file: guideRate(), voice: 0.9 * guideRate() }).then((how) => {
      resetActive();
      if (how === 'silent') player.toast(silence);
      done();
    });
  }

  function readNext(): void {
    if (!queue) return;
    const item = queue.items[++queue.at];
    if (!item) {
      stopAudio();
      highlightReadingEl(null);
      return;
    }
    highlightReadingEl(item.el ? document.getElementById(item.el) : null);
    playReadingItem(item, readNext);
  }

  const hasVoice = () => zhVoices().length > 0;
  let hadVoice = hasVoice();
  // Browsers load their voices late. What offers listening is then drawn again, unless the learner is in the middle of it
  // or reads the result.
  synthesis?.addEventListener?.('voiceschanged', () => {
    if (hadVoice === hasVoice()) return;
    hadVoice = hasVoice();
    if (player.quiz || document.querySelector('.lm-end')) return;
    if (player.step === 'exos' || player.step === 'exam') player.openStep(player.step);
  });
  addEventListener('pagehide', stopAudio);

  return {
    READ_ITEMS: [],
    audBtn: (text, file, label = 'Écouter', target) => (
      <button
        type="button"
        class="sound lc-btn lc-aud"
        data-say={text}
        data-file={file || undefined}
        data-read-target={target}
        aria-label={label}
      >
        <Icon of={volume2} />
      </button>
    ),
    speak,
    playReadingItem,
    stopAudio,
    highlightReadingEl,
    guideRate,
    applyGuideRate() {
      const song = document.getElementById('lmSongAudio') as HTMLAudioElement | null;
      for (const one of [recording, song]) if (one) one.playbackRate = guideRate();
    },
    canListen: (line) => hasVoice() || (line ? [line] : player.ctxSources().turns).some((one) => !!one.audio),
    actions: {
      clicks: {
        read(_, button) {
          if (queue) {
            stopAudio();
            return;
          }
          if (!player.READ_ITEMS.length) return;
          stopAudio();
          queue = { items: player.READ_ITEMS, at: -1, button };
          readNext();
        },
        say(_, button) {
          toggleSpeak(button);
          const target = document.getElementById(button.dataset['readTarget'] ?? '');
          if (target) highlightReadingEl(target);
        },
      },
    },
  };
};

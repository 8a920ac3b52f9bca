/** The frame of the lesson player: its views, the learner's progress, and what all parts lean on. */

import { type ComponentChildren, render } from 'preact';
import { storedLocale } from '@/i18n/preference';
import type { DeviceKey } from '@/lib/device/keys';
import { readText, safeStore, writeText } from '@/lib/device/storage';
import { byId } from '@/lib/page/by-id';
import { whenProgressArrives } from '@/lib/progress/arrived';
import { lessonNow } from '@/lib/progress/lesson-now';
import { Ring } from '@/ui/ring';
import type { LessonExample, LessonSession, LessonWord, SlotKey } from '../../lesson';
import { readLesson, writeLesson } from '../../progress-store';
import { toaster } from '../../toast';
import type { Filled, Part, Shell, Step, StepKey } from '../contract';
import { clampedPass, STEPS, stepOf, stepPct } from '../rules';
import { Chinese, syllables } from './chinese';
import { Context, ContextStrip, DemoBanner, lessonMetaText } from './context';
import { Badges, Figures, Next, Path } from './home';
import type { Loaded } from './load';
import { mediaUrl } from './media';
import { keepPlace } from './place';
import { isFilled, slotList } from './slots';
import { SideNav, StepFoot, StepHead } from './step-frame';
import { wayBack } from './way-back';

/**
 * The ids of the page's views, of which `show` leaves exactly one visible.
 */
const views = ['viewHome', 'viewStep', 'viewSession'] as const;
/**
 * Slots drawn on the overview. Story, dialogue and song are not among them, since they are the
 * material of steps.
 */
const homeSlots: readonly SlotKey[] = ['images', 'audio', 'video', 'coach', 'homework'];

/** Layers of the text that learners show and hide, each under its key, and whether it shows at first. */
const layers = {
  fr: { key: 'korvanest.lecon.showFr' as DeviceKey, shown: (kept: string) => kept === '1' },
  py: { key: 'korvanest.lecon.showPy' as DeviceKey, shown: (kept: string) => kept !== '0' },
};

/**
 * Takes the loaded lesson first and the player second, and returns the members that the shell adds
 * to it. Members of other parts are reached through `player` at the moment of a call, not copied
 * while this is being built.
 */
export const shell =
  ({ lesson, index, sentences, demo }: Loaded): Part<Shell> =>
  (player) => {
    const store = safeStore();
    // If two entries share the same characters, the later one wins.
    const words = new Map(lesson.words.map((word) => [word.hanzi, word]));
    // Replaced as a whole on saving and when progress arrives, so others should ask `lp()` again
    // rather than hold on to the object.
    let progress = readLesson(lesson.id, store);
    /** Where the focus goes back to when the sheet closes. */
    let opener: HTMLElement | null = null;

    const put = (id: string, content: ComponentChildren) => render(content, byId(id));
    /** Steps are drawn afresh: what others have put into a host must not outlive it. */
    let drawings = 0;

    // The summary goes into the record before it is written, so both are stored together.
    // `keepStep` comes last, because the next step has to be worked out from the new progress.
    function saveProg(): void {
      progress._summary = {
        pct: lessonPct(),
        passed: !!progress._exam?.passed,
        stars: progress._exam?.stars ?? 0,
      };
      progress = writeLesson(lesson.id, progress, store);
      keepStep();
    }

    /** Every way back into the lesson leads to the step that its overview names. */
    function keepStep(): void {
      // Who only looks into another lesson goes on with their own.
      if (lesson.id !== lessonNow(store).id && !lessonPct()) return;
      // When all is done there is no next step, and an empty key is kept.
      keepPlace(lesson.id, nextStep()?.k ?? '', index, store);
    }

    const pct = (step: string) => stepPct(step, lesson, progress);

    /** A step without material counts neither for nor against the lesson. */
    function hasContent({ k }: Step): boolean {
      // The exam counts as having material in any case, so `open()` has at least one step and
      // `lessonPct` cannot divide by zero. For the others one filled slot is enough, and sample
      // content counts as well, since `C` falls back to it.
      if (k === 'lex') return lesson.words.length > 0;
      const slots = {
        texte: ['story', 'dialogue'],
        chanson: ['song'],
        exos: ['story', 'dialogue', 'song'],
      } as const;
      return k === 'exam' || slots[k].some((slot) => C(slot));
    }
    const open = () => STEPS.filter(hasContent);
    // A plain mean over the steps with material. Without a song, shares of 100, 100, 50 and 0 make
    // 250 / 4 = 62.5, shown as 63.
    const lessonPct = () => Math.round(open().reduce((sum, { k }) => sum + pct(k), 0) / open().length);
    const nextStep = () => open().find(({ k }) => pct(k) < 100);

    // The lesson's own content comes before the sample, and `demo` tells which of them was taken.
    // Undefined means that neither has anything.
    function C<K extends SlotKey>(slot: K): Filled<K> | undefined {
      const own = lesson.content[slot];
      if (isFilled(own)) return { v: own!, demo: false };
      const sample = demo?.[slot];
      return isFilled(sample) ? { v: sample!, demo: true } : undefined;
    }

    // Only the beginning of the code counts: `fr-CA` gives `fr`, and a language other than these
    // three gives `en`.
    function uiLocale(): 'en' | 'fr' | 'zh' {
      const code = storedLocale(store);
      return (['en', 'zh', 'fr'] as const).find((one) => code.toLowerCase().startsWith(one)) ?? 'en';
    }
    const inEnglish = () => uiLocale() === 'en';
    // Every interface language but English gets French first, the Chinese one too. Each language
    // stands in for the other when it is empty.
    const tr = ({ fr, en }: { fr?: string; en?: string }) => (inEnglish() ? en || fr : fr || en) || '';

    // The word's own examples come first; ids that the sentence bank doesn't know drop out
    // silently.
    const examplesOf = ({ examples, sentIds }: LessonWord): LessonExample[] => [
      ...examples,
      ...sentIds.flatMap((id) => sentences.get(id) ?? []),
    ];

    /** The lesson that the page is about: in its title, its heading and its top line. */
    function nameLesson(): void {
      const title = lesson.title_fr || 'Leçon';
      byId('lmTitle').textContent = title;
      byId('lmTitleZh').textContent = lesson.title_zh;
      document.title = `${title} — KorvaNest`;
      refreshTopContext();
    }

    function refreshTopContext(): void {
      const line = document.getElementById('lmTopContext');
      const title = lesson.title_fr || lesson.title_zh;
      if (line) line.textContent = [lessonMetaText(lesson), title].filter(Boolean).join(' · ');
    }

    function show(view: (typeof views)[number]): void {
      for (const id of views) byId(id).hidden = id !== view;
      window.scrollTo({ top: 0, behavior: 'instant' });
    }

    // `way` is only set further down, so this must not run while the shell is still being built:
    // reading it before then throws.
    function setURL(suffix: string): void {
      keepStep();
      way.enter(suffix);
    }

    // Draws just what depends on progress and changes no view, so it can also run while a step is
    // open.
    function drawHome(): void {
      put('lmBadges', <Badges lesson={lesson} exam={progress._exam} />);
      put('lmRing', player.ring(lessonPct(), 76));
      put('lmNext', <Next step={nextStep()} />);
      put('lmPath', <Path now={nextStep()} pct={pct} />);
    }

    // `player.step` has to be cleared here, because arriving progress redraws a step whenever one
    // is set.
    function renderHome(): void {
      player.session = undefined;
      player.step = undefined;
      player.stopAll();
      show('viewHome');
      nameLesson();
      const cover = mediaUrl(lesson.cover);
      document
        .querySelector<HTMLElement>('.lm-hero')
        ?.style.setProperty('--cover', cover ? `url("${cover}")` : 'none');
      drawHome();
      put('lmDemoNote', player.lessonDemoBanner());
      put('lmMeta', <Figures lesson={lesson} />);
      const more = player.renderSlots(lesson.content, homeSlots);
      put('lmLessonContent', more);
      byId('lmLessonContent').closest<HTMLElement>('.lm-other')!.hidden = !more;
      setURL('');
    }

    // Functions, so that only the step being opened is drawn, with what the player holds at that
    // time.
    const bodies: Record<StepKey, () => ComponentChildren> = {
      lex: () => (
        <>
          {player.lessonDemoBanner()}
          {player.viewLex()}
        </>
      ),
      texte: () => player.viewTexte(),
      chanson: () => player.viewChanson(),
      exos: () => player.viewExos(),
      exam: () => player.viewExam(),
    };

    // Does nothing until a first step has been opened.
    let refreshStep = () => {};
    // A name that means no step, such as the empty one of the overview's address, leads to the
    // overview.
    function openStep(name: string): void {
      const step = stepOf(name);
      if (!step) {
        renderHome();
        return;
      }
      player.stopAll();
      player.session = undefined;
      player.step = step.k;
      show('viewStep');
      nameLesson();
      // The number is the key of the drawing. A new one makes Preact build the step anew, while a
      // refresh keeps it and so keeps the elements.
      const drawing = drawings++;
      // Made once for each opening. Refreshes hand over this same element, which Preact skips, so
      // the figures around it change but what the learner has done in it stays.
      const body = <div id="lmStepBody">{bodies[step.k]()}</div>;
      refreshStep = () =>
        put(
          'lmStep',
          <div key={drawing} class="lm-grid">
            <SideNav step={step} lesson={lesson} pct={pct} />
            <div class="lm-column">
              <StepHead step={step} lesson={lesson} pct={pct} ring={player.ring(pct(step.k), 60)} />
              {body}
              <StepFoot step={step} />
            </div>
          </div>,
        );
      refreshStep();
      setURL(`&step=${step.k}`);
      // These two follow the drawing, when the step's elements are on the page, and are not
      // repeated on a refresh.
      if (step.k === 'lex') player.bindLexSearch();
      if (step.k === 'chanson') player.initSong();
    }

    // The step is marked and saved first, so that the next one is drawn with the new figures.
    function done(step: 'texte' | 'chanson', name: string, next: StepKey): void {
      player.markStep(step);
      player.toast(`Étape « ${name} » validée ✓`);
      openStep(next);
    }

    const sheetBack = () => byId('lcSheetBg');
    // Stops early when already closed, or it would silence audio that plays outside the sheet.
    function closeSheet(): void {
      if (sheetBack().hidden) return;
      sheetBack().hidden = true;
      byId('lcSheet').classList.remove('wide');
      player.stopAudio();
      opener?.focus({ preventScroll: true });
      opener = null;
    }
    // Clicks inside the sheet bubble up to here as well; only one on the backdrop itself closes
    // it.
    sheetBack().addEventListener('click', (event) => {
      if (event.target === sheetBack()) closeSheet();
    });
    byId('lcClose').addEventListener('click', closeSheet);

    const way = wayBack({
      addressOf: (view) => `?id=${encodeURIComponent(lesson.id)}${view}`,
      // `&step=texte` gives the step `texte`, `&s=S2` the session `S2`, and an empty view neither,
      // which opens the overview. The step taken from `before` matters only to a session, since
      // `openStep` and `renderHome` set their own.
      open(view, before) {
        const [, step, session] = view.match(/^&(?:step=(.*)|s=(.*))/) ?? [];
        player.session = undefined;
        player.step = stepOf(before?.replace('&step=', '') ?? '')?.k;
        if (session) player.openSession(decodeURIComponent(session));
        else openStep(step ?? '');
      },
      isOpen: () => !sheetBack().hidden,
      close: closeSheet,
      // Asks only when a series already has answers.
      mayLeave: () =>
        !player.quiz?.results.length || confirm('Arrêter cette série ? Tes réponses ne compteront pas.'),
    });
    // The arrow at the top of the page is the same way back.
    document.querySelector('.lm-bar > .back-link')?.addEventListener('click', (event) => {
      // On the overview the link is simply followed, out of the lesson.
      if (way.isOverview()) return;
      event.preventDefault();
      history.back();
    });

    // `on` is the state after the click: if `lm-nopy` is there, the pinyin is hidden now, so the
    // class goes, the buttons become pressed and `1` is kept.
    function toggle(layer: string): void {
      const { key } = layers[layer as keyof typeof layers];
      const buttons = document.querySelectorAll(`[data-tgl="${layer}"]`);
      const on = document.body.classList.contains(`lm-no${layer}`);
      document.body.classList.toggle(`lm-no${layer}`, !on);
      for (const button of buttons) button.setAttribute('aria-pressed', String(on));
      writeText(store, key, on ? '1' : '0');
    }
    whenProgressArrives(() => {
      progress = readLesson(lesson.id, store);
      drawHome();
      if (player.step) refreshStep();
      player.renderWords();
    });
    // Without a kept choice the translation starts hidden and the pinyin shown. This runs before
    // any step is drawn, because the buttons read their state from these classes.
    for (const [layer, { key, shown }] of Object.entries(layers))
      document.body.classList.toggle(`lm-no${layer}`, !shown(readText(store, key)));

    return {
      lesson,
      index,
      countedAt: Date.now(),

      lp: () => progress,
      // Puts an empty record into the current progress when the session has none; it is not stored
      // until `saveProg` runs.
      sp(id) {
        const sessions = progress as Record<string, { seen: Record<string, number> }>;
        return (sessions[id] ??= { seen: {} });
      },
      saveProg,
      markStep(step) {
        (progress._steps ??= {})[step] = 1;
        saveProg();
      },
      stepPct: pct,
      lessonPct,
      nextStep,
      examPass: () => clampedPass(lesson.exam.pass_threshold),

      normalSessions: () => lesson.sessions.filter(({ synth }) => !synth),
      sessById: (id) => lesson.sessions.find((session) => session.id === id),
      // A point that is both introduced and reinforced comes once, at its first place; ids without
      // a grammar point are left out.
      sessionGrammar: ({ gIntro, gReinf }: LessonSession) =>
        [...new Set([...gIntro, ...gReinf])].flatMap(
          (id) => lesson.grammar.find((point) => point.id === id) ?? [],
        ),
      wordByHz: (hanzi) => words.get(hanzi),
      examplesOf,
      C,
      mapTr: tr,
      trText: tr,
      trTitle: ({ title_fr, title_en }) => tr({ fr: title_fr, en: title_en }),
      uiLocale,
      mediaUrl,

      hl: (zh, plain) => <Chinese of={zh} words={words} plain={plain} />,
      // Gives nothing when the syllables don't match the characters one to one.
      rubyText(zh, pinyin, plain) {
        const each = syllables(zh, pinyin);
        return each && <Chinese of={zh} words={words} pinyin={each} plain={plain} />;
      },
      lessonContextHtml: () => <Context of={lesson} />,
      contextStripHtml: () => <ContextStrip of={lesson} />,
      lessonDemoBanner: () => (lesson.demoLesson ? <DemoBanner /> : null),
      demoBanner: () => <DemoBanner />,
      ring: (percentage, size) => (
        <Ring done={percentage} of={100} size={size} label={`Fait à ${percentage} %`}>
          {percentage} %
        </Ring>
      ),
      renderSlots: slotList,

      show,
      setURL,
      refreshTopContext,
      renderHome,
      openStep,
      // Wrapped, because each opened step puts a new function into the variable; handing over the
      // variable itself would fix the first, empty one.
      refreshStep: () => refreshStep(),
      openSheet(title, kind, hanzi, content) {
        // Only from a closed sheet. If one thing leads to another within it, the focus still
        // returns to where the first was opened.
        if (sheetBack().hidden) opener = document.activeElement as HTMLElement | null;
        const sheet = byId('lcFiche');
        byId('lcSheetT').textContent = title;
        sheet.dataset['hz'] = hanzi;
        sheet.dataset['kind'] = kind;
        render(<div key={drawings++}>{content}</div>, sheet);
        byId('lcSheet').classList.add('wide');
        sheetBack().hidden = false;
        byId('lcSheet').scrollTop = 0;
        // What was said of the last thing would stand over what to do with this one.
        byId('lcToast').hidden = true;
        // Must come after the sheet is made visible, as hidden elements take no focus.
        byId('lcClose').focus();
        way.cover();
      },
      sheetOpen: () => !sheetBack().hidden,
      closeSheet,
      // Runs before a view changes. Dropping the quiz here also means that `mayLeave` has nothing
      // left to ask about.
      stopAll() {
        player.stopAudio();
        player.stopFlash();
        player.songStop();
        player.stopExamTimer();
        player.quiz = undefined;
        player.clearGuide();
      },
      toast: toaster(),

      actions: {
        clicks: { step: (name) => openStep(name), tgl: toggle },
        acts: {
          home: renderHome,
          // A session that was opened from a step goes back to it, any other to the overview.
          back: () => (player.session?.from ? openStep(player.session.from) : renderHome()),
          'done-texte': () => done('texte', 'Texte', 'chanson'),
          'done-chanson': () => done('chanson', 'Chanson', 'exos'),
        },
      },
    };
  };

/**
 * What the parts of the lesson player share. Each part is a factory that takes the player and returns its operations;
 * together they make the player. A part calls the others only through it, and only when something happens, never while
 * the player is being put together.
 *
 * Operations that give markup return nodes. The hosts `lmExam`, `lmCtx`, `lmTrain`, `lmFlash`, `lmGuideBar` and `lmWriters`
 * are drawn empty by those around them and filled by their owner alone.
 */
import type { ComponentChildren } from 'preact';
import type { MindMapOptions } from '@/syllabus/map/options';
import type { Drawing } from '@/ui/icon';
import type {
  LessonEntry,
  LessonExample,
  LessonGrammar,
  LessonIndex,
  LessonLine,
  LessonRecord,
  LessonSession,
  LessonWord,
  Scene,
  SlotKey,
  Slots,
  Song,
  Story,
  StoryQuestion,
  Turn,
} from '../lesson';
import type { GuideMark, GuideScope, GuideScore, LessonProgress, SessionProgress } from '../progress';

type Markup = ComponentChildren;

export type StepKey = 'lex' | 'texte' | 'chanson' | 'exos' | 'exam';
export type Step = { k: StepKey; t: string; zh: string; d: string; ic: Drawing };

/** A slot's value, and whether it is sample content. */
export type Filled<K extends SlotKey> = { v: NonNullable<Slots[K]>; demo: boolean };

/** One readable unit of the step on screen. */
export type ReadingItem = {
  /** The id of the element that shows it. */
  el?: string;
  text: string;
  py: string;
  fr: string;
  file?: string | null;
  btn?: HTMLElement | null;
  speaker: string;
  /** The rank of its speaker; 0 for stories and lyrics. */
  role: number;
  /** The place of a lyric line, and where it starts in the recording, in seconds. */
  line?: number;
  songT?: number | null;
};

/** What all parts lean on: the lesson, its progress, and the views. */
export type Shell = {
  /** There as soon as the lesson has loaded; no other part runs before. */
  lesson: LessonRecord;
  index?: LessonIndex;
  /** The open session, with the step it was opened from; the open step. */
  session?: LessonSession & { from?: StepKey };
  step?: StepKey;
  /** When the time of study was counted last, in ms. */
  countedAt: number;

  // Progress, kept at once.
  lp(): LessonProgress;
  sp(session: string): SessionProgress;
  saveProg(): void;
  markStep(step: 'texte' | 'chanson'): void;
  stepPct(step: string): number;
  lessonPct(): number;
  nextStep(): Step | undefined;
  examPass(): number;

  // The lesson.
  normalSessions(): LessonSession[];
  sessById(id: string): LessonSession | undefined;
  sessionGrammar(session: LessonSession): LessonGrammar[];
  wordByHz(hanzi: string): LessonWord | undefined;
  examplesOf(word: LessonWord): LessonExample[];
  C<K extends SlotKey>(slot: K): Filled<K> | undefined;
  /** The meaning, translation or title in the language of the interface; possibly empty. */
  mapTr(item: { fr?: string; en?: string }): string;
  trText(item: { fr?: string; en?: string }): string;
  trTitle(scene: { title_fr?: string; title_en?: string }): string;
  uiLocale(): 'en' | 'fr' | 'zh';
  mediaUrl(reference: string | null | undefined): string;

  // Markup that several parts place.
  hl(zh: string, plain?: boolean): Markup;
  /** Nothing when the pinyin doesn't fit the text. */
  rubyText(zh: string, pinyin: string, plain?: boolean): Markup | undefined;
  lessonContextHtml(): Markup;
  contextStripHtml(): Markup;
  lessonDemoBanner(): Markup;
  demoBanner(): Markup;
  ring(percentage: number, size: number): Markup;
  renderSlots(content: Slots, only?: readonly SlotKey[]): Markup;

  // Views.
  show(view: 'viewHome' | 'viewStep' | 'viewSession'): void;
  /** Rewrites the address to the lesson and, after it, something like `&step=lex`. */
  setURL(suffix: string): void;
  refreshTopContext(): void;
  renderHome(): void;
  openStep(step: string): void;
  /** Shows by how much the open step has advanced, and leaves its body as it is. */
  refreshStep(): void;
  /** The sheet with a word, a character or whatever else explains something. */
  openSheet(title: string, kind: 'word' | 'char', hanzi: string, content: Markup): void;
  sheetOpen(): boolean;
  closeSheet(): void;
  stopAll(): void;
  toast(message: string): void;
};

export type Audio = {
  READ_ITEMS: ReadingItem[];
  audBtn(text: string, file?: string | null, label?: string, target?: string): Markup;
  speak(
    text: string,
    file?: string | null,
    quiet?: boolean,
    btn?: HTMLElement | null,
    speaker?: string,
    role?: number,
  ): void;
  /** Plays one unit at the speed of the guided modes. */
  playReadingItem(item: ReadingItem, done: () => void): void;
  stopAudio(): void;
  highlightReadingEl(element: Element | null): void;
  guideRate(): number;
  /** Gives what plays at the moment that speed, too. */
  applyGuideRate(): void;
  /** A line, or any of the lesson, can be heard: there is a recording or a Chinese voice. That may come late: the step or session on screen is then drawn again. */
  canListen(line?: { audio?: string | null }): boolean;
};

export type Guide = {
  mode?: 'read' | 'mem';
  scope?: GuideScope;
  stage: 'phrase' | 'block' | 'whole';
  phase: 'discover' | 'listen' | 'recall' | 'repeat' | 'validate';
  idx: number;
  hint: number;
  flip: 'zh' | 'fr';
  slow: boolean;
  scores: Record<string, GuideScore>;
  /** The units of the step, what they are cut into, and all of them as one. */
  blocks: ReadingItem[];
  phrases: ReadingItem[];
  whole?: ReadingItem;
  review?: { order: number[]; pos: number };
  heard: Set<string>;
  recs: Map<string, { key: string; blob: Blob; url: string }>;
  recording: boolean;
};

/** The text step, guided reading and its bar. */
export type Reading = {
  GUIDE: Guide;
  viewTexte(): Markup;
  toolbar(scope?: 'chanson'): Markup;
  journalHtml(items: ReadingItem[], scope: GuideScope): Markup;
  clearGuide(): void;
  updateGuideBar(): void;
  guideMarks(expected: string, said: string): GuideMark[];
};

export type SongLine = { t: number | null; zh: string; py: string; fr: string };
export type SongStep = {
  viewChanson(): Markup;
  songLines(song: Song): SongLine[];
  setLine(index: number): void;
  initSong(): void;
  songStop(ended?: boolean): void;
  /** Plays a lyric line, or the whole song, from the recording; false when there is none. */
  playSung(item: ReadingItem, refused: () => void): boolean;
};

export type Vocabulary = {
  /** The body of the first step: words, characters and grammar, and the sessions. */
  viewLex(): Markup;
  bindLexSearch(): void;
  openSession(id: string, tab?: string): void;
  showTab(tab: string): void;
  renderWords(): void;
  openCard(hanzi: string): void;
  drawStrokes(text: string): void;
  srsReview(word: Pick<LessonWord, 'hanzi'>, known: boolean): void;
  srsAdd(word: Pick<LessonWord, 'hanzi'>): void;
  srsStatus(word: Pick<LessonWord, 'hanzi'>): string;
  srsReviewItem(item: ReadingItem, passed: boolean): void;
};

export type Characters = {
  charRows(): Markup;
  openChar(character: string): void;
  wordMapData(word: LessonWord, examples: LessonExample[], pinyin: Record<string, string>): MindMapOptions;
};

export type QuestionType =
  'sens' | 'pinyin' | 'char' | 'cloze' | 'gram' | 'comp' | 'tcloze' | 'order' | 'lyric' | 'listen';
export type QuizOption = { t: string; ok: boolean; w?: LessonWord };
export type QuizQuestion = {
  type: QuestionType;
  w?: LessonWord;
  prompt: string;
  opts: QuizOption[];
  field: 'fr' | 'pinyin' | 'hanzi';
  extra: {
    py?: string;
    fr?: string;
    full?: string;
    fullPy?: string;
    audio?: string | null;
    g?: LessonGrammar;
    par?: number;
    explain?: string;
  };
  say?: string;
  seq?: Turn[];
  shuffled?: number[];
  picked?: number[];
  /** Set by the exam. */
  section?: string;
};
export type ContextSources = {
  sents: (LessonLine & { par: number })[];
  turns: Turn[];
  lyrics: SongLine[];
  questions: StoryQuestion[];
  demo: boolean;
};
export type ContextCounts = {
  comp?: number;
  tcloze?: number;
  order?: number;
  lyric?: number;
  listen?: number;
};

/** Makes questions from what the lesson has. A maker whose material is missing gives nothing. */
export type Questions = {
  distract(
    word: LessonWord,
    field: 'fr' | 'pinyin' | 'hanzi',
    count: number,
    pool?: LessonWord[],
  ): LessonWord[];
  wordQ(word: LessonWord, type: 'sens' | 'pinyin' | 'char', pool?: LessonWord[]): QuizQuestion | undefined;
  grammarQ(point: LessonGrammar): QuizQuestion | undefined;
  buildQuiz(): QuizQuestion[];
  ctxSources(): ContextSources;
  buildCtxItems(counts?: ContextCounts): { items: QuizQuestion[]; sources: ContextSources };
  textWords(): string[];
};

export type QuizRun = {
  host: string;
  items: QuizQuestion[];
  i: number;
  ok: number;
  wrong: QuizQuestion[];
  answered: boolean;
  /** The option that was chosen. */
  chosen?: number;
  results: [question: QuizQuestion, right: boolean][];
  /** Shows the slot `lmTimer` in its head. */
  timer?: boolean;
  sectionOf?(question: QuizQuestion): string;
  onEnd(score: number, run: QuizRun, timedOut: boolean): void;
};

/** Runs questions in one place at a time. */
export type Quiz = {
  quiz?: QuizRun;
  runQuiz(host: string, items: QuizQuestion[], options: Pick<QuizRun, 'timer' | 'sectionOf' | 'onEnd'>): void;
  finishQuiz(timedOut?: boolean): void;
  wrongChips(wrong: QuizQuestion[]): Markup;
  renderTrainIntro(): void;
  viewExos(): Markup;
};

export type Exam = {
  viewExam(): Markup;
  stopExamTimer(): void;
  nextLessonInfo(): LessonEntry | undefined;
};

/** The flash round and the links to the games. */
export type Flash = {
  renderFlashIntro(): void;
  stopFlash(): void;
  gameLinks(words: string[]): Markup;
  renderGames(): void;
};

export type Player = Shell &
  Audio &
  Reading &
  SongStep &
  Vocabulary &
  Characters &
  Questions &
  Quiz &
  Exam &
  Flash;

/** Handles a click on a button or link that carries an attribute, with its value. */
export type Click = (value: string, button: HTMLElement, event: MouseEvent) => void;

/** What a part adds to the one table of clicks, by the name of the attribute in `dataset`, and to the keys. */
export type Actions = {
  clicks?: Record<string, Click>;
  /** Values of `data-act`. */
  acts?: Record<string, (button: HTMLElement) => void>;
  /** Tells whether the key was used. */
  key?(event: KeyboardEvent): boolean;
};

/** A part of the player: its operations for the others, and the clicks and keys that are its own. */
export type Part<Operations> = (player: Player) => Operations & { actions?: Actions };

export type { Scene, Story };

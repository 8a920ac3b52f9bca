/** What a lesson is made of: its file, as the build writes it and pages fetch it, and the one form that the player works on. */

/** A sentence or line with its pinyin and meanings. `audio` is a recording, as a path of the site. */
export type LessonLine = { zh: string; py?: string; fr?: string; en?: string; audio?: string };

export type StoryQuestion = {
  q_zh: string;
  q_fr?: string;
  q_en?: string;
  options: string[];
  options_en?: string[];
  /** The place of the right option. */
  answer: number;
  explain_fr?: string;
  explain_en?: string;
};
export type Story = {
  title?: string;
  title_fr?: string;
  title_en?: string;
  audio?: string;
  paragraphs: LessonLine[];
  questions?: StoryQuestion[];
};

export type Turn = LessonLine & { speaker?: string };
export type Scene = { title?: string; title_fr?: string; title_en?: string; audio?: string; turns: Turn[] };

export type Song = {
  /** The recording. */
  url?: string;
  src?: string;
  title?: string;
  title_fr?: string;
  /** In seconds. */
  duration?: number;
  lyrics?: (LessonLine & { t?: number | string })[];
  /** Timed lyrics as a text, read where there are no `lyrics`. */
  lrc?: string;
};

export type Media = {
  url?: string;
  src?: string;
  file?: string;
  title?: string;
  poster?: string;
  alt_fr?: string;
  caption_fr?: string;
};
type Task = string | { fr?: string; title_fr?: string; due?: string };
export type Tasks = { note_fr?: string; items?: Task[]; tasks?: Task[] } | Task[];

/** Texts and media of a lesson or a session; any may be missing. */
export type Slots = {
  story?: Story;
  dialogue?: Scene | Scene[] | Record<string, Scene>;
  song?: Song | Song[];
  images?: Media | Media[];
  audio?: Media | Media[];
  video?: Media | Media[];
  coach?: Tasks;
  homework?: Tasks;
};
export type SlotKey = keyof Slots;

export type LessonExample = {
  zh: string;
  py: string;
  fr: string;
  en: string;
  audio: string | null;
  src: string | null;
  status?: string;
};

export type LessonWord = {
  /** 1-based place in the lesson; missing in the bare record of a key word that is no lesson word. */
  n?: number;
  hanzi: string;
  pinyin: string;
  pos: string;
  fr: string;
  en: string;
  id: string;
  audio: string | null;
  /** Ids in the sentence bank. */
  sentIds: string[];
  examples: LessonExample[];
  /** Words that could be defended in its place, and are therefore no wrong answers. */
  like: string[];
  session: unknown;
  grammar: unknown;
  image: unknown;
  /** The first ordinary session that lists the word. */
  sid: string | null;
};

export type LessonGrammar = {
  id: string;
  /** Its id in the app's grammar reference. */
  platform: string | null;
  name_fr: string;
  name_zh: string;
  pattern: string;
  explanation: string;
  explanation_en: string;
  explSrc: string;
  /** `near` are words of the lesson that tempt where a key is missing, and are wrong there. */
  examples: (Omit<LessonExample, 'src' | 'status'> & { src: string; near: string[] })[];
  /** The words that the point is about, in characters. */
  keys: string[];
  /** The session that introduces it. */
  intro: string | null;
  reinforced: string[];
};

export type LessonSession = {
  id: string;
  order: number;
  title: string;
  title_zh: string;
  type: string;
  minutes: number | null;
  /** A mixed review of the whole lesson. */
  synth: boolean;
  words: LessonWord[];
  gIntro: string[];
  gReinf: string[];
  content: Slots;
};

export type ExamSettings = { sections?: string[]; timer_min?: number; pass_threshold?: unknown };

export type LessonRecord = {
  id: string;
  /** The file as it was read. */
  raw: Record<string, unknown>;
  level: string;
  /** Like "hsk1"; "hsk79" for the band. */
  levelKey: string;
  lesson: number;
  title_fr: string;
  title_zh: string;
  status: string;
  words: LessonWord[];
  grammar: LessonGrammar[];
  demoLesson: boolean;
  cover: string | null;
  content: Slots;
  sessions: LessonSession[];
  todo: unknown[];
  exam: ExamSettings;
  demoFile: string | null;
};

/** The catalogue of lessons. */
export type LessonIndex = {
  default_level: string;
  levels: LessonLevel[];
};
export type LessonLevel = {
  level: string;
  label: string;
  tagline_fr?: string;
  tagline_zh?: string;
  lessons_planned?: number;
  words_per_lesson?: number;
  lessons?: LessonEntry[];
};
export type LessonEntry = {
  id: string;
  lesson: number;
  title_fr?: string;
  title_zh?: string;
  theme_fr?: string;
  note_fr?: string;
  words?: number;
  cover?: string;
  /** "available" or "demo"; anything else is still to come. */
  status?: string;
  /** The lesson whose exam opens this one. */
  requires?: string;
  /** The one that did before new lessons came between. Whoever has passed it still finds this one open. */
  formerly?: string;
};

/** A lesson with the level that it belongs to. */
export type PlacedEntry = LessonEntry & Pick<LessonLevel, 'level' | 'label'>;

/** The lessons of all levels, in the order of the course. */
export const lessonsOf = (index?: LessonIndex): PlacedEntry[] =>
  index?.levels.flatMap(({ level, label, lessons = [] }) =>
    lessons.map((lesson) => ({ ...lesson, level, label })),
  ) ?? [];

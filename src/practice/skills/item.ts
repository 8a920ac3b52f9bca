/** What the files of the HSK 1 skill questions hold. */
export type Tab = 'rc' | 'lp' | 'fe';

export type SkillMaterial =
  /** The reading text that `sourceRef` names. */
  | { kind: 'passage' }
  /** A recording, or the Chinese that the device speaks where there is none. */
  | { kind: 'audio'; audioUrl: string; say?: string }
  | { kind: 'text'; text: string };

export type SkillItem = {
  stem: string;
  materials?: SkillMaterial[];
  options: { key: string; content: string }[];
  correct: string;
  analysis?: { text: string };
  sourceRef?: string;
};

export type ReadingText = { id: string; paragraphs: { zh: string }[] };

/** The sound of a paragraph; `partIndex` counts from 1. */
export type ReadingAudio = { role: string; srcId: string; partIndex: number; path: string; say?: string };

/** What a mind map shows: a root, branches, their sub-branches and leaves, and possibly a row of blocks above it. */

/** A plain text, or one with a second line or a link. */
export type MindMapLeaf = string | { text: string; sub?: string; href?: string };

export type MindMapSubBranch = {
  label?: string;
  hint?: string;
  leaves: MindMapLeaf[];
  /** How many further leaves were left out. */
  more?: number;
};

export type MindMapBranch = {
  label: string;
  /** Stands before the label in the drawing. */
  ic?: string;
  color: string;
  soft?: string;
  /** A count beside the label. */
  hint?: string;
  children?: MindMapSubBranch[];
  /** In place of `children`: one sub-branch without a label. */
  items?: MindMapLeaf[];
};

/** Blocks joined by operators, like the parts of a character that add up to it. */
export type MindMapPicture = {
  title?: string;
  aria?: string;
  caption?: string;
  blocks: { text: string; color?: string; soft?: string; op?: string }[];
};

export type MindMapOptions = {
  root: string;
  sub?: string;
  sense?: string;
  rootLabel?: string;
  aria?: string;
  branches: MindMapBranch[];
  picture?: MindMapPicture;
};

declare global {
  interface Window {
    /** Draws a mind map into an element. */
    korvMap?(host: Element | null, options: MindMapOptions): void;
  }
}

/** What the text of a lesson is made of, line by line, in the order in which it is read. */
import type { LessonLine, Media, Scene, Slots, Story } from '../../lesson';
import type { ReadingItem } from '../contract';

export const narrator = '旁白';

export const scenesOf = (dialogue: Slots['dialogue']): Scene[] => {
  if (!dialogue) return [];
  if (Array.isArray(dialogue)) return dialogue;
  return 'turns' in dialogue
    ? [dialogue as Scene]
    : Object.values(dialogue as Record<string, Scene>).filter(Boolean);
};

type Translated = (line: LessonLine) => string;

const unit = (line: LessonLine, el: string, speaker: string, role: number, fr: string): ReadingItem => ({
  el,
  text: line.zh ?? '',
  py: line.py ?? '',
  fr,
  file: line.audio,
  speaker,
  role,
});

export const storyUnits = ({ paragraphs }: Pick<Story, 'paragraphs'>, tr: Translated): ReadingItem[] =>
  paragraphs.map((paragraph, i) => unit(paragraph, `read-p${i}`, narrator, 0, tr(paragraph)));

/** The lines of each scene. Speakers are told apart by the order in which they first speak. */
export function sceneUnits(scenes: Scene[], before: number, tr: Translated): ReadingItem[][] {
  const speakers: string[] = [];
  let place = before;
  return scenes.map(({ turns }) =>
    (turns ?? []).map((turn) => {
      const name = turn.speaker?.trim() || narrator;
      if (!speakers.includes(name)) speakers.push(name);
      return unit(turn, `read-line-${place++}`, turn.speaker ?? '', speakers.indexOf(name), tr(turn));
    }),
  );
}

/** The pictures of the scenes, in their order. */
export const scenePictures = (images: Slots['images']): Media[] =>
  [images ?? []].flat().filter(({ caption_fr }) => /^sc[eè]ne/i.test(caption_fr ?? ''));

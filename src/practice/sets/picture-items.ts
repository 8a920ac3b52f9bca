/** Items with pictures. */
import { shuffled } from '@/lib/chance';
import type { Item } from '../item';
import type { Picture } from '../texts';
import { explained } from './options';
import { say } from './texts';

/**
 * Pictures of every level come from the hsk1 folder.
 */
const addressOf = (name: string) => `/images/learn/hsk1/${name}.jpg`;

/**
 * Both kinds of item about a picture share this sourceRef; only the end of their ids tells them
 * apart.
 */
const base = ({ name, said }: Picture, level: string) => ({
  level: Number(level),
  words: [],
  sourceRef: `picture-${name}`,
  analysis: explained(said),
});

/** Which picture shows what one hears. */
export function heardPicture(picture: Picture, level: string): Item {
  // Three others at most are drawn before the second shuffle, so the right picture is never cut
  // off and four letters are enough. The array holds the picture object itself, by which indexOf
  // finds its letter: in third place it makes the correct answer C.
  const pictures = shuffled([picture, ...shuffled(picture.others).slice(0, 3)]);
  return {
    ...base(picture, level),
    id: `picture-${picture.name}-heard`,
    type: 'listen_image_pick',
    rm: 'select_one',
    stem: say('heardPicture'),
    materials: [{ kind: 'audio', refId: picture.said.audio ?? '', say: picture.said.zh }],
    options: pictures.map(({ name, seen }, i) => ({
      key: 'ABCD'[i]!,
      content: 'ABCD'[i]!,
      image: addressOf(name),
      seen,
    })),
    correct: 'ABCD'[pictures.indexOf(picture)]!,
  };
}

/** What one sees, said or written, beside a possible sentence. */
export const described = (picture: Picture, level: string, spoken: boolean): Item => ({
  ...base(picture, level),
  id: `picture-${picture.name}-own`,
  type: spoken ? 'picture_speak' : 'write_picture_essay',
  rm: spoken ? 'speak' : 'open',
  stem: spoken ? say('sayPicture') : say('writePicture'),
  materials: [{ image: addressOf(picture.name), seen: picture.seen }],
  correct: picture.said.zh,
});

import { drawPicture } from '@/questions/at-build/pictures';
import { soundTexts } from '@/questions/at-build/texts';
import { mockQuestions } from '@/questions/hsk4/at-build/mock-papers';
import { realQuestions } from '@/questions/hsk4/at-build/real-paper';
import type { PictureName } from '@/questions/pictures';

/** Papers share their pictures, so each is drawn once. */
const drawn = new Map<PictureName, Promise<Uint8Array>>();
function draw(name: PictureName): Promise<Uint8Array> {
  const known = drawn.get(name) ?? drawPicture(name);
  drawn.set(name, known);
  return known;
}

const { texts } = soundTexts('hsk4');
// The exam screen shows pictures with questions 96 to 100 only.
const files = [...mockQuestions(texts), realQuestions(texts)].flatMap(([id, questions]) =>
  questions
    .slice(95)
    .map(async ({ picture }, i) => [`${id.replace('hsk4_', '')}_pic${i + 1}`, await draw(picture!)] as const),
);

export default Object.fromEntries(await Promise.all(files));

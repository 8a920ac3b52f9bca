import { diceFor, shuffled } from '@/lib/chance';
import { french } from '@/lib/french';
import { seen } from '@/questions/at-build/seen';
import { type PictureName, pictures } from '@/questions/pictures';
import { beyond } from '@/syllabus/base/cut';
import { meaningFor, type Reader } from '@/syllabus/items/item';
import type { Picture, Seen } from '../texts';
import { type Line, linesOf, partsFor } from './lines';

type Written = Line & { name: PictureName; level: number };

/** What `pictures.txt` says about pictures. */
export function readPictures(): Written[] {
  let level = 1;
  return linesOf('pictures').flatMap((line) => {
    const [name = '', source = ''] = line.source.split(' ');
    if (name === 'level') level = Number(source);
    return name && name !== 'level' ? { ...line, name: name as PictureName, source, level } : [];
  });
}

/** Parts of the names of symbols that say nothing about what one sees. */
const joining = new Set(['with', 'of', 'and', 'in', 's', 'person']);

const symbolsIn = Object.fromEntries(
  Object.entries(pictures).map(([name, [, ...symbols]]) => [
    name,
    symbols.flatMap((symbol) => symbol.split(/[-:]/)).filter((part) => !joining.has(part)),
  ]),
) as Record<PictureName, string[]>;

/** What is true of one of these may be said of the others as well: where it snows it is cold. */
const akin: PictureName[][] = [
  ['cold', 'snow'],
  ['ill', 'see_doctor', 'doctor', 'hospital'],
  ['sleep', 'get_up', 'tired', 'run', 'ill'],
  ['phone', 'phone_call'],
  ['driver', 'taxi', 'take_taxi'],
  ['birthday', 'gift'],
  ['sad', 'phone_call'],
];

/** Nothing that one sees or says belongs to both. */
const areApart = (a: PictureName, b: PictureName) =>
  !akin.some((group) => group.includes(a) && group.includes(b)) &&
  !symbolsIn[a].some((part) => symbolsIn[b].includes(part)) &&
  ![...pictures[a][0]].some((sign) => pictures[b][0].includes(sign));

/** So many to choose the wrong ones from. */
const spare = 6;

/** The pictures that a learner of a level can talk about. */
export function picturesOf(level: number, reader: Reader): Picture[] {
  const all = readPictures();
  const own = all.filter((line) => line.level === 1 && !beyond(line.source, level).length);
  const ofLevel = new Map(all.filter((line) => line.level === level).map((line) => [line.name, line]));
  const show = (name: PictureName): Seen => {
    const [fr, en] = seen[name];
    return { name, ...(reader !== 'all' && { seen: meaningFor({ fr: french(fr), en }, reader) }) };
  };
  return own.map((line) => ({
    ...show(line.name),
    said: partsFor(ofLevel.get(line.name) ?? line, level, reader),
    ...(level > 2 && !ofLevel.has(line.name) && { isEasy: true }),
    others: shuffled(
      own.flatMap(({ name }) => (areApart(line.name, name) ? name : [])),
      diceFor('wrong pictures', line.name),
    )
      .slice(0, spare)
      .map(show),
  }));
}

/** Parts of the site to take along: downloaded on demand, and served from the phone from then on. */
import type { Copies, Copy, Unit } from './copies';
import { coreFiles, isMediaPath } from './paths';

/**
 * Fetches files from the host and keeps them through `copies`, whose stored index tells which unit
 * holds what. `download` takes a whole unit and replaces its entry, while `cacheFiles` fills a
 * queue that `next` works off in the background, adding file by file. These can overlap, so the
 * index is read anew for each change and written back without a wait in between.
 */
export interface Packs {
  units(): Promise<string[]>;
  /** What a download would weigh, as far as the host tells. */
  estimate(unit: string): Promise<{ unit: string; files: number; bytes: number }>;
  download(unit: string): Promise<Unit>;
  /** False when there is no such unit. */
  remove(unit: string): Promise<boolean>;
  status(): { units: Record<string, Unit>; files: number; queued: number };
  has(path: string): boolean;
  /** Downloads sounds and pictures in the background, and tells how many will come. */
  cacheFiles(paths?: readonly unknown[], unit?: string): number;
}

/** What a unit may hold of sounds and pictures. */
const most = { files: 4000, bytes: 150 * 1024 * 1024 };
const atOnce = 2;

/**
 * Only `core` has a list. A name such as `t01` or `t01b` gets a message of its own, but throws
 * like any other unknown one; in the async callers that becomes a rejection.
 */
function filesFor(unit: string): string[] {
  if (unit === 'core') return [...coreFiles];
  throw new Error(
    /^t\d\d[a-z]?$/.test(unit)
      ? `paquet ${unit} retiré : dans la Publique V1, les questions sont les paquets JSON embarqués (data/hsk30/, content-registry.json), déjà hors ligne`
      : `unité inconnue : ${unit}`,
  );
}

export function packs(host: string, copies: Copies, request: typeof fetch): Packs {
  const waiting: { path: string; unit: string }[] = [];
  /** Whatever this page has asked for once. */
  const queued = new Set<string>();
  let running = 0;

  // Gives the copy, or the status when the host refuses, so that a caller can tell a missing file
  // from a network failure, which throws.
  async function fetchCopy(path: string): Promise<Copy | number> {
    const answer = await request(host + path, { cache: 'no-store' });
    return answer.ok ? copies.keep(path, await answer.arrayBuffer()) : answer.status;
  }

  function next(): void {
    while (running < atOnce) {
      const file = waiting.shift();
      if (!file) return;
      running++;
      fetchCopy(file.path)
        .then((copy) => typeof copy === 'object' && copies.register(file.unit, [copy]))
        .catch(() => {})
        .finally(() => {
          // Runs after success and failure alike, and hands the free place to the next file until
          // the queue is empty.
          running--;
          next();
        });
    }
  }

  return {
    units: async () => ['core'],

    async estimate(unit) {
      const files = filesFor(unit);
      const sizes = await Promise.all(
        files.map(async (path) => {
          const answer = await request(host + path, { method: 'HEAD' }).catch(() => undefined);
          // An unknown size counts as 0: with 1200 bytes, a failed request and 800 bytes, the
          // estimate is three files and 2000 bytes.
          return answer?.ok ? Number(answer.headers.get('content-length')) || 0 : 0;
        }),
      );
      return { unit, files: files.length, bytes: sizes.reduce((sum, size) => sum + size, 0) };
    },

    async download(unit) {
      if (!copies.canKeep) throw new Error('Filesystem indisponible');
      const files = filesFor(unit);
      // A network failure rejects here, before the index is touched. A 404 doesn't: its path ends
      // up in `missing`.
      const answers = await Promise.all(files.map(fetchCopy));
      const written = answers.filter((answer) => typeof answer === 'object');
      const index = copies.read();
      for (const { path, uri } of written) index.files.set(path, uri);
      const entry = {
        files: written.map(({ path }) => path),
        bytes: written.reduce((sum, { bytes }) => sum + bytes, 0),
        at: Date.now(),
        missing: files.filter((_, i) => typeof answers[i] === 'number'),
      };
      index.units.set(unit, entry);
      copies.write(index);
      return entry;
    },

    async remove(unit) {
      const ownFiles = () => {
        const index = copies.read();
        const others = [...index.units].flatMap(([name, { files }]) => (name === unit ? [] : files));
        // A file that another unit lists too stays: if `core` has a and b, and `lectures` has b,
        // removing `core` deletes a alone. An unknown unit gives undefined, an empty one an empty
        // list.
        const own = index.units.get(unit)?.files.filter((path) => !others.includes(path));
        return { index, own };
      };
      const { own } = ownFiles();
      if (!own) return false;
      await Promise.all(own.map((path) => copies.delete(path).catch(() => {})));
      // The index may have changed while the files were being deleted; writing the first reading
      // back would undo that.
      const { index, own: left = [] } = ownFiles();
      for (const path of left) index.files.delete(path);
      index.units.delete(unit);
      copies.write(index);
      return true;
    },

    status() {
      const { units, files } = copies.read();
      return { units: Object.fromEntries(units), files: files.size, queued: waiting.length + running };
    },

    has: (path) => copies.read().files.has(path),

    cacheFiles(paths, unit = 'lectures') {
      if (!copies.canKeep) return 0;
      const { files, units } = copies.read();
      const { files: listed, bytes } = units.get(unit) ?? { files: [], bytes: 0 };
      let count = 0;
      for (const path of paths ?? []) {
        // With 3998 files listed, two more get through. The bytes are those already registered,
        // since the size of a waiting file isn't known yet.
        if (listed.length + count >= most.files || bytes >= most.bytes) break;
        if (!isMediaPath(path) || files.has(path) || queued.has(path)) continue;
        queued.add(path);
        waiting.push({ path, unit });
        count++;
      }
      next();
      return count;
    },
  };
}

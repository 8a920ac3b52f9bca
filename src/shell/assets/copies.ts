/** Files of the site that lie on the phone, and the index by which they are found. */
import type { DeviceKey } from '@/lib/device/keys';
import { browserStore, isRecord } from '@/lib/device/storage';
import type { NativePlugins } from '@/lib/page/native';
import { quietly } from '../bridge';
import { writeFile } from '../native-files';
import { staysBelow } from './paths';

export type Unit = {
  /** Paths on the site, each once. */
  files: string[];
  bytes: number;
  /** When it was last changed, in milliseconds. */
  at: number;
  /** What the host didn't have. */
  missing: string[];
};
export type Index = { v: 1; files: Map<string, string>; units: Map<string, Unit> };
export type Copy = { path: string; uri: string; bytes: number };

const key = 'korva_app_packs_v1' as DeviceKey;

export type Copies = ReturnType<typeof localCopies>;

export function localCopies(files: NativePlugins['Files'] | undefined) {
  // Later bridges watch the storage; the index is none of their business.
  const { getItem, setItem } = Storage.prototype;
  /** The index as it was last read, for whoever can't wait for the storage. */
  let index: Index;

  function read(): Index {
    const text = quietly(() => getItem.call(browserStore(), key));
    index = indexOf(quietly(() => JSON.parse(text ?? '')));
    return index;
  }

  function write({ v, files, units }: Index): void {
    const text = JSON.stringify({ v, files: Object.fromEntries(files), units: Object.fromEntries(units) });
    quietly(() => setItem.call(browserStore(), key, text));
  }

  async function keep(path: string, content: ArrayBuffer): Promise<Copy> {
    const uri = await writeFile(files!, fileOf(path), content);
    return { path, uri, bytes: content.byteLength };
  }

  /** Adds copies to a unit. */
  function register(name: string, copies: Copy[]): Unit {
    const now = read();
    const unit = now.units.get(name) ?? { files: [], bytes: 0, at: 0, missing: [] };
    for (const { path, uri, bytes } of copies) {
      if (!uri) continue;
      now.files.set(path, uri);
      if (unit.files.includes(path)) continue;
      unit.files.push(path);
      unit.bytes += bytes;
    }
    unit.at = Date.now();
    now.units.set(name, unit);
    write(now);
    return unit;
  }

  /** The address under which the web view can load the copy of a path. */
  function addressOf(path: string): string | undefined {
    const uri = index.files.get(path);
    return uri && (window.KorvaNative?.fileUrl?.(uri) ?? uri);
  }

  read();
  return {
    canKeep: !!files,
    read,
    write,
    keep,
    register,
    addressOf,
    delete: async (path: string) => files?.delete(fileOf(path)),
  };
}

function fileOf(path: string) {
  if (!staysBelow(path)) throw new Error(`not a path of the site: ${path}`);
  return { folder: 'data', path: `packs${path}` } as const;
}

const recordOf = (value: unknown) => (isRecord(value) ? value : {});
const isText = (value: unknown): value is string => typeof value === 'string';
const texts = (value: unknown) => (Array.isArray(value) ? value.filter(isText) : []);

function indexOf(record: unknown): Index {
  const { files, units } = recordOf(record);
  return {
    v: 1,
    files: new Map(
      Object.entries(recordOf(files)).filter((file): file is [string, string] => isText(file[1])),
    ),
    units: new Map(Object.entries(recordOf(units)).map(([name, unit]) => [name, unitOf(unit)])),
  };
}

function unitOf(record: unknown): Unit {
  const { files, bytes, at, missing } = recordOf(record);
  return { files: texts(files), bytes: Number(bytes) || 0, at: Number(at) || 0, missing: texts(missing) };
}

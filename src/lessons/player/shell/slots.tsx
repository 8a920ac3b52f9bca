/** Texts and media of a lesson or a session, each in a block that opens and closes. */
import type { ComponentChildren } from 'preact';
import type { Media, Scene, SlotKey, Slots, Song, Story, Tasks } from '../../lesson';
import { mediaUrl } from './media';

/**
 * The blocks appear in the order of this list, because slotList filters it and keeps its order. A
 * slot left out here isn't drawn even if it has an entry in the views below.
 */
const SLOTS: readonly { k: SlotKey; t: string }[] = [
  { k: 'story', t: 'Histoire' },
  { k: 'dialogue', t: 'Dialogue' },
  { k: 'song', t: 'Chanson' },
  { k: 'images', t: 'Images' },
  { k: 'audio', t: 'Enregistrements' },
  { k: 'video', t: 'Vidéos' },
  { k: 'coach', t: 'Conseils du professeur' },
  { k: 'homework', t: 'À faire à la maison' },
];

/** Whether there is anything in a slot. */
export function isFilled(value: unknown): boolean {
  // Looks inside lists and objects, so a container counts only when something in it does: { turns:
  // [{ zh: ' ' }] } is as empty as [].
  if (Array.isArray(value)) return value.some(isFilled);
  if (value && typeof value === 'object') return Object.values(value).some(isFilled);
  // A number is content even when it is 0; text of blanks only, null, undefined and booleans are
  // not.
  return typeof value === 'string' ? !!value.trim() : typeof value === 'number';
}

/**
 * Lets a slot hold one item or a list of them, so that the views can map over both alike.
 */
const all = <T,>(value: T | T[]): T[] => (Array.isArray(value) ? value : [value]);

const StorySlot = ({ title, paragraphs }: Story) => (
  <>
    {title && (
      <p class="hanzi" lang="zh-CN">
        {title}
      </p>
    )}
    {(paragraphs ?? []).map(({ zh, fr }, i) => (
      <div key={i}>
        <p class="hanzi" lang="zh-CN">
          {zh}
        </p>
        {fr && <p class="soft">{fr}</p>}
      </div>
    ))}
  </>
);

const SceneSlot = ({ turns }: Scene) => (
  <>
    {turns.map(({ speaker, zh }, i) => (
      <p key={i} class="hanzi" lang="zh-CN">
        {speaker && <strong>{speaker}：</strong>}
        {zh}
      </p>
    ))}
  </>
);

/**
 * Draws nothing, rather than a broken image, when mediaUrl refuses the address.
 */
function Picture({ url, src, alt_fr, caption_fr }: Media) {
  // An empty url also falls through to src, which ?? would not do.
  const address = mediaUrl(url || src);
  return address ? (
    <figure>
      <img src={address} alt={alt_fr || caption_fr || ''} loading="lazy" />
      {caption_fr && <figcaption>{caption_fr}</figcaption>}
    </figure>
  ) : null;
}

/**
 * Serves sound, films and songs alike. A title is still shown when the address is missing or
 * refused; only the player is left out then.
 */
function Recording({ of: { url, src, title, poster }, film }: { of: Media; film?: boolean }) {
  const address = mediaUrl(url || src);
  return (
    <>
      {title && <p>{title}</p>}
      {address &&
        (film ? (
          // biome-ignore lint/a11y/useMediaCaption: lessons bring no captions
          <video controls playsInline preload="none" src={address} poster={mediaUrl(poster) || undefined} />
        ) : (
          // biome-ignore lint/a11y/useMediaCaption: lessons bring no captions
          <audio controls preload="none" src={address} />
        ))}
    </>
  );
}

function TaskList({ of: tasks }: { of: Tasks }) {
  // Tasks come as a bare list or as an object that holds it under items or tasks. An empty items
  // still wins over tasks, since ?? passes over null and undefined only.
  const list = Array.isArray(tasks) ? tasks : (tasks.items ?? tasks.tasks ?? []);
  return (
    <>
      {!Array.isArray(tasks) && tasks.note_fr && <p class="soft">{tasks.note_fr}</p>}
      <ol>
        {list.map((task, i) => (
          <li key={i}>
            {typeof task === 'string' ? task : task.fr || task.title_fr}
            {typeof task !== 'string' && task.due && <small> ({task.due})</small>}
          </li>
        ))}
      </ol>
    </>
  );
}

/**
 * Each view gets the value of its own slot, and the mapped type makes the compiler ask for an
 * entry when a SlotKey is added. slotList calls a view only for a slot that has passed isFilled.
 */
const views: { [K in SlotKey]: (value: NonNullable<Slots[K]>) => ComponentChildren } = {
  story: (story) => <StorySlot {...story} />,
  // Scenes under keys belong to the text step, which knows their order.
  dialogue: (value) =>
    all(value as Scene | Scene[])
      .filter(({ turns }) => Array.isArray(turns))
      .map((scene, i) => <SceneSlot key={i} {...scene} />),
  song: (value) => all<Song>(value).map((song, i) => <Recording key={i} of={song} />),
  images: (value) => all(value).map((picture, i) => <Picture key={i} {...picture} />),
  audio: (value) => all(value).map((one, i) => <Recording key={i} of={one} />),
  video: (value) => all(value).map((one, i) => <Recording key={i} of={one} film />),
  coach: (value) => <TaskList of={value} />,
  homework: (value) => <TaskList of={value} />,
};

/** Media without an address have nothing to show. */
const shows = (slot: SlotKey, value: unknown): boolean =>
  slot !== 'images' || all(value as Media).some(({ url, src }) => mediaUrl(url || src));

/** The filled slots, or nothing. */
export function slotList(content: Slots, only?: readonly SlotKey[]): ComponentChildren {
  // The order of the tests matters: shows takes url and src out of each picture, which would throw
  // for undefined, so isFilled has to turn away an absent slot first.
  const filled = SLOTS.filter(
    ({ k }) => (!only || only.includes(k)) && isFilled(content[k]) && shows(k, content[k]),
  );
  // Null instead of an empty array, which would count as true for a caller that tests whether
  // there is anything to show.
  if (!filled.length) return null;
  // The cast is needed because k is a union here: the compiler can't tell that views[k] and
  // content[k] belong to the same slot.
  return filled.map(({ k, t }) => (
    <details key={k} class="card lm-slot" open>
      <summary>
        {t} <span class="badge">disponible</span>
      </summary>
      {(views[k] as (value: unknown) => ComponentChildren)(content[k])}
    </details>
  ));
}

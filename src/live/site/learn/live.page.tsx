/*
 * Lays out the classroom page: the entry form, a place for trouble, and the room, which stays
 * hidden until a lesson is entered. The room's script finds its elements by id and gives them
 * texts by the key in `data-t`, so ids and keys must agree with what it looks for. The video
 * service is told to put its pictures into `local` and `remote`, which are ids here as well.
 */
import leave from 'icon:lucide/log-out';
import microphone from 'icon:lucide/mic';
import microphoneOff from 'icon:lucide/mic-off';
import share from 'icon:lucide/screen-share';
import shareOff from 'icon:lucide/screen-share-off';
import camera from 'icon:lucide/video';
import cameraOff from 'icon:lucide/video-off';
import { Page, type PageScript } from '@/frame/page';
import { settings } from '@/lib/settings';
import { LessonHead } from '@/live/head';
import { type RoomText, roomTexts } from '@/live/room/texts';
import { type Drawing, Icon } from '@/ui/icon';

/**
 * The French texts are what the markup starts with. Each one stands beside its key, so that the
 * script can replace it with the same text in another language.
 */
const texts = roomTexts.fr;

type FieldProps = { id: string; label: RoomText; digits?: boolean };
/**
 * The id of the wrapper is made from that of the field: `name` gives `nameField`, which the script
 * hides for a teacher. `digits` asks for a number keypad and stops typing at 10 characters, but it
 * doesn't keep letters out, so the script still has to cope with any text.
 */
const Field = ({ id, label, digits }: FieldProps) => (
  <div class="field" id={`${id}Field`}>
    <label for={id} data-t={label}>
      {texts[label]}
    </label>
    <input id={id} autocomplete="off" {...(digits && { inputMode: 'numeric', maxLength: 10 })} />
  </div>
);

/**
 * All drawings of a button are in the markup from the start; the script only toggles the class
 * `off` and never swaps an icon. The text needs a span of its own, because the script writes into
 * the first span it finds, and writing into the button itself would wipe out the icons. The place
 * can serve as key since the list doesn't change.
 */
const BarButton = ({ id, label, icons }: { id: string; label: RoomText; icons: Drawing[] }) => (
  <button id={id} type="button">
    {icons.map((icon, place) => (
      <Icon key={place} of={icon} />
    ))}
    <span data-t={label}>{texts[label]}</span>
  </button>
);

/** Its script speaks the language of the link. */
export default () => (
  <Page
    title="live.room.docTitle"
    lang="fr"
    oneLanguage
    frame={false}
    css={['/css/learning.css', '/css/teachers.css', '/css/live.css']}
    scripts={[
      settings.sdkUrl as PageScript,
      '/js/config/cloudbase.js',
      settings.videoSdkUrl as PageScript,
      { inline: 'src/live/room/start.inline.ts' },
    ]}
  >
    <LessonHead brand={texts.brand} />
    <main class="classroom">
      <form id="entry" novalidate>
        <header class="stack">
          <h1 data-t="title">{texts.title}</h1>
          <p id="hint" class="soft" data-t="hint">
            {texts.hint}
          </p>
        </header>
        <div class="door-fields">
          <Field id="booking" label="l1" digits />
          <Field id="code" label="l2" digits />
          <Field id="name" label="l3" />
        </div>
        <section class="stack">
          <h2 data-t="l4">{texts.l4}</h2>
          <p id="testOk" class="note" data-t="testOk" role="status" hidden>
            {texts.testOk}
          </p>
          <button id="test" type="button" class="btn btn-secondary" data-t="test">
            {texts.test}
          </button>
        </section>
        <p class="small soft" data-t="note">
          {texts.note}
        </p>
        <div class="dock">
          <p id="allow" class="note" data-t="allow" role="status" hidden>
            {texts.allow}
          </p>
          <button id="enter" type="submit" class="btn" data-t="enter">
            {texts.enter}
          </button>
        </div>
      </form>
      <div class="trouble">
        <p id="err" class="note note-wrong" role="alert" hidden />
        <div id="waysOn" />
      </div>
      <section id="room" hidden>
        <div class="room-chips">
          <span id="mRoom" />
          <span id="mUser" />
          <span id="mNet" />
          <button id="mCode" type="button" hidden />
        </div>
        <div class="stage">
          <div id="remote" />
          <p id="status" role="status" />
          <div id="local" />
        </div>
        <div class="room-bar">
          <BarButton id="mic" label="micOff" icons={[microphone, microphoneOff]} />
          <BarButton id="cam" label="camOff" icons={[camera, cameraOff]} />
          <BarButton id="share" label="share" icons={[share, shareOff]} />
          <BarButton id="quit" label="quit" icons={[leave]} />
        </div>
      </section>
    </main>
  </Page>
);

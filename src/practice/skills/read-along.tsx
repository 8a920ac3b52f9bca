/*
 * Shows a reading text and reads it aloud, paragraph by paragraph, from a recording or with the
 * device's voice. `Passage` finds the text by its id and hands it to `ReadAlong`, where the end of
 * one paragraph starts the next. Each start leaves a function in the `silence` ref that cuts off
 * its sound; pausing, switching the reading off and unmounting all go through it.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { canHear, hush, speak } from '@/lib/speech/chinese-voice';
import type { ReadingAudio, ReadingText } from './item';

export type Reading = { texts: readonly ReadingText[]; sounds: readonly ReadingAudio[] };

/** A recording only from our own site; without one the device speaks. */
function play({ path, say = '' }: ReadingAudio, onEnd: () => void): () => void {
  if (!path) {
    speak(say, { onEnd });
    return hush;
  }
  const audio = new Audio(`/${path}`);
  audio.onended = onEnd;
  audio.play().catch(() => {});
  return () => {
    // Detached first, so an `ended` event still on its way can't start the next paragraph.
    audio.onended = null;
    audio.pause();
  };
}

/** A text that is read out paragraph by paragraph. */
function ReadAlong({ text, sounds }: { text: ReadingText; sounds: readonly ReadingAudio[] }) {
  const [isOn, setOn] = useState(true);
  const [playing, setPlaying] = useState(false);
  const [current, setCurrent] = useState(0);
  const silence = useRef(() => {});
  const { id, paragraphs } = text;

  // A sound that can't be played here counts as missing. If that is so for the first paragraph,
  // the whole bar with the button is left out.
  const soundOf = (place: number) =>
    sounds.find(
      ({ role, srcId, partIndex, path, say }) =>
        role === 'para' && srcId === id && partIndex === place + 1 && (path || (say && canHear())),
    );

  function stop(): void {
    silence.current();
    silence.current = () => {};
    setPlaying(false);
  }

  function playFrom(place: number): void {
    const sound = soundOf(place);
    if (!sound) {
      stop();
      return;
    }
    setPlaying(true);
    setCurrent(place);
    let over = false;
    // Set before `play`: if the end were reported at once, the next paragraph's function would
    // already be in the ref and must not be overwritten. `over` makes an end reported after the
    // cut count for nothing.
    silence.current = () => {
      over = true;
      quiet();
    };
    const quiet = play(sound, () => {
      if (over) return;
      if (place + 1 < paragraphs.length) {
        playFrom(place + 1);
        return;
      }
      stop();
      // With three paragraphs `current` becomes 3: all look done, and `toggle` starts again from
      // 0. After a pause it still names the paragraph broken off, which is then read from its
      // beginning.
      setCurrent(paragraphs.length);
    });
  }

  function toggle(): void {
    if (!isOn) return;
    if (playing) stop();
    else playFrom(current < paragraphs.length ? current : 0);
  }

  function turn(on: boolean): void {
    if (!on) stop();
    setOn(on);
  }

  // Another question takes its place: nobody wants to hear this one any more.
  useEffect(() => () => silence.current(), []);

  return (
    <div id="passage">
      {soundOf(0) && (
        <div class="ra-bar">
          <button
            type="button"
            class="ra-btn btn btn-secondary btn-small"
            style={{ visibility: isOn ? undefined : 'hidden' }}
            onClick={toggle}
          >
            {playing ? '⏸ 暂停' : '▶ 跟读朗读'}
          </button>
          <label class="check">
            <input type="checkbox" checked={isOn} onChange={(event) => turn(event.currentTarget.checked)} />
            开启朗读
          </label>
        </div>
      )}
      {paragraphs.map(({ zh }, place) => (
        <p
          key={place}
          class={`ra-para hanzi${playing && place === current ? ' speaking' : ''}${place < current ? ' done' : ''}`}
          data-i={place}
        >
          {zh}
        </p>
      ))}
    </div>
  );
}

/** `reading` is missing while it loads. */
export function Passage({ reading, id }: { reading?: Reading; id?: string }) {
  if (!reading) return <p class="soft">短文加载中…</p>;
  const text = reading.texts.find((one) => one.id === id);
  return text ? <ReadAlong key={id} text={text} sounds={reading.sounds} /> : <p>短文数据缺失</p>;
}

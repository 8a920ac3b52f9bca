/** The song step: lyrics that follow the recording, or a voice that reads them in time. */
import type { Song } from '../../lesson';
import type { Part, ReadingItem, SongLine, SongStep } from '../contract';
import { duration, lineAt, paced, songLines } from './rules';
import { NoSong, SongView, startText } from './view';

/**
 * Looked up afresh at each use, because the element belongs to the drawn view. It is null when the
 * song has no recording, as SongView then offers the guided reading instead.
 */
const recording = () => document.getElementById('lmSongAudio') as HTMLAudioElement | null;

/**
 * The functions share the state below. viewChanson fills lines and length, so it has to run before
 * anything that plays; initSong needs the drawn audio element.
 */
export const song: Part<SongStep> = (player) => {
  let lines: SongLine[] = [];
  let length = 0;
  /** The reading by the device's voice, and the line that it is at. */
  let reading: { timer: number; line: number } | undefined;
  /** The current line is kept in view once something plays. */
  let follow = false;
  /** Where the line that the guided modes play ends, in seconds. */
  let until: number | undefined;

  // With -1, before the first line, no line is marked as current or past.
  function setLine(index: number): void {
    document.querySelectorAll('#lmLyrics .lm-lyric').forEach((line, i) => {
      line.classList.toggle('on', i === index);
      line.classList.toggle('past', i < index);
      if (i === index && follow) line.scrollIntoView({ behavior: 'smooth', block: 'nearest' });
    });
  }

  // Does nothing unless the guided reading runs, so it can be called at any time. The button
  // offers a replay only when the reading came to its own end.
  function songStop(ended = false): void {
    if (!reading) return;
    clearInterval(reading.timer);
    reading = undefined;
    player.stopAudio();
    const button = document.getElementById('lmSongBtn');
    if (button) button.textContent = ended ? '↻ Rejouer' : startText;
  }

  // The same button starts and stops: a second press ends the reading.
  function songPlay(): void {
    if (reading) {
      songStop();
      return;
    }
    const timed = paced(lines);
    // Time is taken from the clock rather than by counting ticks, so late or skipped timers don't
    // make the reading lag.
    const since = Date.now();
    const tick = () => {
      if (!reading) return;
      const seconds = (Date.now() - since) / 1000;
      const line = lineAt(timed, seconds);
      const bar = document.getElementById('lmSongBar');
      if (bar) bar.style.width = `${Math.min(100, (100 * seconds) / (length || 1))}%`;
      // Ticks come five times a second, but a line is spoken only when it changes; otherwise it
      // would be started over and over.
      if (line !== reading.line) {
        reading.line = line;
        setLine(line);
        if (timed[line]) player.speak(timed[line].zh, null, true);
      }
      if (seconds >= length) songStop(true);
    };
    follow = true;
    reading = { timer: window.setInterval(tick, 200), line: -1 };
    document.getElementById('lmSongBtn')!.textContent = '⏸ Arrêter';
    // Runs at once, so that a line at 0 seconds doesn't wait for the timer.
    tick();
  }

  const linesOf = (song: Song) => songLines(song, player.trText);

  return {
    viewChanson() {
      const slot = player.C('song');
      // The slot may hold one song or a list; only the first song is used.
      const value = [slot?.v ?? []].flat()[0];
      player.READ_ITEMS = [];
      if (!slot || !value) return <NoSong />;
      lines = linesOf(value);
      length = duration(value, lines);
      player.READ_ITEMS = lines.map(
        ({ zh, py, fr, t }, line): ReadingItem => ({
          el: `song-line-${line}`,
          text: zh,
          py,
          fr,
          speaker: 'Chanson',
          role: 0,
          line,
          songT: t,
        }),
      );
      const journal = player.journalHtml(player.READ_ITEMS, 'chanson');
      return <SongView player={player} song={value} lines={lines} demo={slot.demo} journal={journal} />;
    },
    songLines: linesOf,
    setLine,
    initSong() {
      const audio = recording();
      audio?.addEventListener('timeupdate', () => {
        // Pauses before setLine is reached: at this moment lineAt would already name the next line
        // and the highlight would jump ahead.
        if (player.GUIDE.mode && until !== undefined && audio.currentTime >= until) {
          audio.pause();
          return;
        }
        follow = true;
        setLine(lineAt(lines, audio.currentTime));
      });
    },
    songStop,
    playSung({ line, songT }, refused) {
      const audio = recording();
      // False tells the caller that nothing was started. A time of 0 is valid, hence the test for
      // null and undefined only.
      if (!audio || songT == null) return false;
      player.applyGuideRate();
      audio.currentTime = songT;
      // A line ends where the next one starts: with lines at 1.5 and 62, the first stops at 62.
      // The last line, or one before a line without a time, has no end and plays on.
      until = line === undefined ? undefined : (lines[line + 1]?.t ?? undefined);
      audio.play().catch(refused);
      return true;
    },
    actions: {
      clicks: {
        line(index) {
          const line = lines[Number(index)];
          const audio = recording();
          if (!line) return;
          // Jumping needs both a recording and a time for this line; without either, the voice
          // reads the line instead.
          if (audio && line.t !== null) {
            audio.currentTime = line.t;
            audio.play().catch(() => {});
            return;
          }
          setLine(Number(index));
          player.speak(line.zh);
        },
      },
      acts: { 'song-play': songPlay },
    },
  };
};

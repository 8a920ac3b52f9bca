/** The song: its recording, or a voice that reads it, and its lyrics. */

import disc from 'icon:lucide/disc-3';
import type { ComponentChildren } from 'preact';
import { AppState } from '@/ui/app-state';
import { Icon } from '@/ui/icon';
import type { Song } from '../../lesson';
import type { Player, SongLine } from '../contract';
import { fmtT } from './rules';

/**
 * Shared with songStop, which puts it back on the button when a reading is broken off.
 */
export const startText = '▶ Lecture guidée';

/**
 * The index ties three things together: the id is the one that READ_ITEMS names in el, data-line
 * is what the click action receives, and both count in the lines that the song step holds.
 */
const Line = ({ player, of: { t, zh, py, fr }, i }: { player: Player; of: SongLine; i: number }) => {
  // When this gives nothing, the plain text is shown with the pinyin on a line of its own;
  // otherwise that line is left out, so the pinyin doesn't stand there twice.
  const read = player.rubyText(zh, py, true);
  return (
    <button type="button" id={`song-line-${i}`} class="lm-lyric" data-line={i}>
      <span class="small soft">{fmtT(t)}</span>
      <span class="hanzi" lang="zh-CN">
        {read ?? player.hl(zh, true)}
      </span>
      {!read && py && <span class="pinyin lm-py">{py}</span>}
      {fr && <span class="soft lm-fr">{fr}</span>}
    </button>
  );
};

/**
 * The song step finds the button and the bar by their ids and changes label and width directly in
 * the page, so the ids have to stay the same in both files.
 */
const Reading = () => (
  <div class="lm-song-read">
    <p class="small soft">
      Pas encore de fichier audio : <strong>lecture guidée</strong> des paroles (voix du navigateur si
      disponible).
    </p>
    <button type="button" id="lmSongBtn" class="btn btn-secondary" data-act="song-play">
      {startText}
    </button>
    <div class="progress" aria-hidden="true">
      <span id="lmSongBar" style={{ width: '0%' }} />
    </div>
  </div>
);

/**
 * Shown when the lesson has no song slot or the slot holds no song.
 */
export const NoSong = () => (
  <AppState
    icon="🎵"
    title="Chanson à venir"
    text="La chanson et ses paroles seront ajoutées dans la prochaine version."
  />
);

/**
 * The lines are already merged and filtered by songLines; blank ones are gone, so positions here
 * can differ from those in song.lyrics.
 */
type Props = { player: Player; song: Song; lines: SongLine[]; demo: boolean; journal: ComponentChildren };

/**
 * The title falls back to a French word when the song has none, and the Chinese class and language
 * are then left off so that it isn't styled or read aloud as Chinese.
 */
export const SongView = ({ player, song, lines, demo, journal }: Props) => {
  // Decides between the two ways to play: with an address there is an audio element and no guided
  // reading, without one it is the other way round. The step's code tells the cases apart by
  // whether lmSongAudio exists.
  const recording = player.mediaUrl(song.url);
  const subtitle = player.trTitle(song);
  return (
    <>
      {player.toolbar('chanson')}
      <div class="lm-text">
        {demo && player.demoBanner()}
        <header class="lm-scene">
          <Icon of={disc} size={44} class="lm-disc" />
          <div>
            <h2 class={song.title ? 'hanzi' : undefined} lang={song.title ? 'zh-CN' : undefined}>
              {song.title || 'Chanson'}
            </h2>
            {subtitle && <p class="soft">{subtitle}</p>}
          </div>
        </header>
        {/* biome-ignore lint/a11y/useMediaCaption: the lyrics stand below it */}
        {recording ? <audio id="lmSongAudio" src={recording} controls preload="metadata" /> : <Reading />}
        <div id="lmLyrics">
          {lines.map((line, i) => (
            <Line key={i} player={player} of={line} i={i} />
          ))}
        </div>
        {journal}
        <div class="dock">
          <button type="button" class="btn" data-act="done-chanson">
            {player.lp()._steps?.chanson ? '✓ Chanson écoutée' : 'J’ai écouté la chanson ✓'}
          </button>
        </div>
      </div>
    </>
  );
};

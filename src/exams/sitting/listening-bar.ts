/** The recording of the real paper H41001, played from its notice and above its questions. */

import { t } from '@/i18n/t';
import { clock } from '@/lib/clock';
import { byId } from '@/lib/page/by-id';

declare global {
  interface Window {
    toggleListen?(): void;
    listenLabel?: typeof t;
  }
}

/**
 * The duration is NaN until the metadata has loaded. Flooring leaves it NaN and `|| 0` turns it
 * into 0, so the clock gets a number in any case.
 */
const time = (seconds: number) => clock(Math.floor(seconds) || 0);

export function listeningBar(paperKey: string): void {
  const recording = byId<HTMLAudioElement>('listenAudio');
  const [onNotice, inExam] = [byId('topListenBtn'), byId('examListenBtn')];
  let playing = false;

  window.listenLabel = t;
  window.toggleListen = () => {
    playing = !playing;
    // The promise of play() rejects when the browser refuses to start; without the catch that
    // would surface as an unhandled rejection.
    if (playing) recording.play().catch(() => {});
    else recording.pause();
    onNotice.textContent = playing
      ? t('learn.common.pause', '⏸ 暂停')
      : `▶ ${t('learn.common.play', '播放')}`;
    inExam.textContent = playing
      ? t('learn.common.pause', '⏸ 暂停')
      : `▶ ${t('learn.common.listening', '听力')}`;
  };
  onNotice.onclick = inExam.onclick = window.toggleListen;
  recording.ontimeupdate = () => {
    const text = `${time(recording.currentTime)} / ${time(recording.duration)}`;
    byId('listenTime').textContent = byId('listenTime2').textContent = text;
  };

  // The names and handlers above are set for any paper, but a source is given and the card and bar
  // are shown for this one alone.
  if (paperKey !== 'hsk4_41001') return;
  recording.src = recording.dataset['src']!;
  byId('h41001Card').hidden = byId('h41001Bar').hidden = false;
}

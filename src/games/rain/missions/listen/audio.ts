/*
 * Lets an item be heard and reports how. The speaker calls back with the source it found, which
 * sets lastSource and the text on the screen; without any source that text carries the pinyin
 * hint.
 */
import { mandarinVoice } from '@/lib/speech/mandarin';
import { type Source, speaker } from '../../../shared/speaker';
import { recordingPath } from '../../../shared/word';
import type { RainAudio, RainContent } from '../../contract';
import type { Game } from '../../game';
import { say } from '../../texts';

const names: Record<Source, RainAudio['lastSource']> = { recording: 'mp3', voice: 'tts', none: 'fallback' };

/** Says what is to be found. Where nothing can say it, its pinyin is shown. */
export function listeningAudio(game: Game): RainAudio {
  const { speak, stop } = speaker();

  function pinyinHint({ word, sent, text }: RainContent): string {
    // As a word of this level 吧 is ba alone.
    const asWord = game.data.everyWord.filter(({ hanzi }) => hanzi === text).map(({ pinyin }) => pinyin);
    // Readings from the word list come before those in pinyinOf, and both serve only an item
    // without pinyin of its own. Several are joined with a slash; none gives an empty string.
    const readings = asWord.length ? asWord : [...(game.data.pinyinOf.get(text) ?? [])];
    return word?.pinyin ?? sent?.pinyin ?? readings.join(' / ');
  }

  // Named so that the callback in speak can write lastSource on the very object that is returned.
  const audio: RainAudio = {
    lastSource: '',
    stop,
    pinyinHint,
    // A browser without speech synthesis counts as one with no voices.
    getZhVoice: () => mandarinVoice(window.speechSynthesis?.getVoices() ?? []),
    speak(item) {
      speak({
        text: item.text,
        recording: recordingPath(item.audioUrl) ?? game.data.audioByText.get(item.text),
        onSource(source) {
          audio.lastSource = names[source];
          const p = source === 'none' && pinyinHint(item);
          if (source !== 'none') game.screen.tell(say('listenPlaying'));
          else game.screen.tell(p ? say('listenFallback', { p }) : say('listenFallbackNoPy'));
        },
      });
    },
  };
  return audio;
}

/** Reads listening questions aloud: dialogues with a man's and a woman's voice. */
import { isMandarin } from '@/lib/speech/mandarin';
import { utter } from '@/lib/speech/utter';
import type { Asked } from './paper';

type Voice = Pick<SpeechSynthesisVoice, 'name' | 'lang'>;

/** One thing to say in one breath. */
export type Line<Of extends Voice = SpeechSynthesisVoice> = { text: string; pitch: number; voice?: Of };

/** What a listening question says; nothing where it only has something to read. */
const spokenText = ({ dialogue, passage, question }: Asked): string =>
  [dialogue, passage, question].find((text) => text?.trim()) ?? '';

function speakers<Of extends Voice>(voices: readonly Of[]) {
  const chinese = voices.filter(isMandarin);
  const [first, second] = chinese;
  return {
    any: first,
    man: chinese.find(({ name }) => /男|(^|[^e])male/i.test(name)) ?? first,
    woman: chinese.find(({ name }) => /女|female/i.test(name)) ?? second ?? first,
  };
}

/** A question as it is read; two voices take turns where a dialogue has several lines. */
export function linesOf<Of extends Voice>(
  question: Asked,
  voices: readonly Of[],
  twoVoices: boolean,
): Line<Of>[] {
  const text = spokenText(question);
  const { any, man, woman } = speakers(voices);
  if (!text) return [];
  if (!twoVoices || text !== question.dialogue || !text.includes('\n'))
    return [{ text: text.replace(/[A-D]\./g, '').replaceAll('\n', '，'), pitch: 1, voice: any }];
  return text
    .split('\n')
    .filter((line) => line.trim())
    .map((line) => {
      const [, who] = line.match(/^([男女])[：:]/) ?? [];
      return {
        text: line.replace(/^[男女][：:]/, '').trim(),
        pitch: who === '男' ? 0.8 : 1.2,
        voice: who === '男' ? man : who === '女' ? woman : any,
      };
    });
}

/** Between two turns of a dialogue, in milliseconds. */
const pause = 300;

export type Reading = { stop(): void };

/** Reads lines one after another. Once stopped, a reading says and reports nothing more, whatever its engine still tells. */
export function readAloud(
  synthesis: SpeechSynthesis,
  lines: readonly Line[],
  rate: number,
  onEnd: (heard: boolean) => void,
): Reading {
  let stopped = false;

  async function read(): Promise<void> {
    let heard = false;
    for (const { text, pitch, voice = null } of lines) {
      if (heard) await new Promise((resolve) => setTimeout(resolve, pause));
      if (stopped) return;
      const wasHeard = await utter(synthesis, text, { rate, pitch, voice });
      if (stopped) return;
      // What never began would hold up the next line.
      if (!wasHeard) synthesis.cancel();
      heard ||= wasHeard;
    }
    onEnd(heard);
  }

  void read();
  return {
    stop() {
      stopped = true;
      synthesis.cancel();
    },
  };
}

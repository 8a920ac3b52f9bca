/** Reads listening questions aloud: dialogues with a man's and a woman's voice. */
import { isMandarin } from '@/lib/mandarin';
import { type Asked, isListening } from './paper';

type Voice = Pick<SpeechSynthesisVoice, 'name' | 'lang'>;

/** One thing to say in one breath. */
export type Line<Of extends Voice = SpeechSynthesisVoice> = { text: string; pitch: number; voice?: Of };

/** What a listening question says; nothing where it only has something to read. */
export const spokenText = ({ dialogue, passage, question }: Asked): string =>
  [dialogue, passage, question].find((text) => text?.trim()) ?? '';

export function speakers<Of extends Voice>(voices: readonly Of[]) {
  const chinese = voices.filter(isMandarin);
  const [first, second] = chinese;
  return {
    any: first,
    man: chinese.find(({ name }) => /男|(?<!fe)male/i.test(name)) ?? first,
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
/** A voice that hasn't begun after so many milliseconds never will. */
const patience = 4000;

export type Reading = { stop(): void };

/** Reads lines one after another. Once stopped, a reading says and reports nothing more, whatever its engine still tells. */
export function readAloud(
  synthesis: SpeechSynthesis,
  lines: readonly Line[],
  rate: number,
  onEnd: (heard: boolean) => void,
): Reading {
  let timer = 0;
  let stopped = false;
  let heard = false;
  /** Kept, because some browsers forget an utterance that nobody holds, and then never end it. */
  let current: SpeechSynthesisUtterance | undefined;

  function next(i: number): void {
    const line = lines[i];
    if (!line) {
      stopped = true;
      onEnd(heard);
      return;
    }
    const utterance = Object.assign(new SpeechSynthesisUtterance(line.text), {
      lang: 'zh-CN',
      rate,
      pitch: line.pitch,
      volume: 1,
      voice: line.voice ?? null,
    });
    current = utterance;
    const isLate = () => stopped || current !== utterance;
    const goOn = (wait: number) => {
      current = undefined;
      clearTimeout(timer);
      timer = window.setTimeout(() => next(i + 1), wait);
    };
    utterance.onstart = () => {
      if (isLate()) return;
      heard = true;
      clearTimeout(timer);
    };
    utterance.onend = () => {
      if (!isLate()) goOn(i + 1 < lines.length ? pause : 0);
    };
    utterance.onerror = (event) => {
      if (isLate()) return;
      console.error('[H3] a line can’t be spoken:', event.error);
      goOn(0);
    };
    synthesis.speak(utterance);
    timer = window.setTimeout(() => {
      synthesis.cancel();
      if (!isLate()) goOn(0);
    }, patience);
  }

  next(0);
  return {
    stop() {
      stopped = true;
      clearTimeout(timer);
      synthesis.cancel();
    },
  };
}

export const canListen = (question: Asked): boolean => isListening(question) && !!spokenText(question);

/*
 * Mounts a HanziWriter quiz in a square once the strokes of its character have loaded. Each
 * outcome leaves through a callback: onQuiz when the quiz exists, then onDone or onFailure, or
 * onNoStrokes if loading fails.
 */
import type HanziWriter from 'hanzi-writer';
import type { CharacterJson } from 'hanzi-writer';
import { useEffect, useRef, useState } from 'preact/hooks';
import type {} from '@/syllabus/site/js/hanzi-writer';
import { say } from '../../texts';

type Props = {
  character: string;
  size: number;
  /** Fetches how the character is written. */
  loadStrokes(): Promise<CharacterJson>;
  onQuiz(quiz: HanziWriter, strokes: number): void;
  onDone(): void;
  onNoStrokes(): void;
  onFailure(): void;
};

/** The square in which a character is drawn stroke by stroke. */
export function Pad({ character, size, loadStrokes, onQuiz, onDone, onNoStrokes, onFailure }: Props) {
  const square = useRef<HTMLDivElement>(null);
  const [hasStrokes, setHasStrokes] = useState(true);

  // The empty list runs this once per mount with the first props, so another character needs a new
  // key, as its caller gives it.
  useEffect(() => {
    let quiz: HanziWriter | undefined;
    // Loading can't be cancelled; this flag makes a late result do nothing after unmounting.
    let isOpen = true;
    const ask = (shape: CharacterJson) => {
      if (!isOpen) return;
      try {
        quiz = window.HanziWriter!.create(square.current!, character, {
          width: size,
          height: size,
          padding: 8,
          showCharacter: false,
          showOutline: false,
          strokeColor: '#0d9488',
          drawingColor: '#0f2a3a',
          drawingWidth: 18,
          highlightColor: '#f5b301',
          charDataLoader: () => shape,
        });
        onQuiz(quiz, shape.strokes.length);
        quiz.quiz({ showHintAfterMisses: 2, onComplete: onDone }).catch(onFailure);
      } catch {
        onFailure();
      }
    };
    const miss = () => {
      if (!isOpen) return;
      setHasStrokes(false);
      onNoStrokes();
    };
    // miss catches only a failed load; ask handles its own errors.
    loadStrokes().then(ask, miss);
    return () => {
      isOpen = false;
      // Still undefined if the strokes never came.
      quiz?.cancelQuiz();
    };
  }, []);

  return (
    <>
      <p class="pl-prompt" lang="zh-CN">
        {character}
      </p>
      <p class="pl-label">{hasStrokes ? say('padHint') : say('writeNoData')}</p>
      <div ref={square} class="copybook pl-pad" style={{ width: `${size}px`, height: `${size}px` }} />
    </>
  );
}

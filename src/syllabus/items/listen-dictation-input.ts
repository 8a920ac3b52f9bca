/*
 * Turns short example sentences into dictation questions, leaving out those whose writing can't be
 * settled by ear. One unsuitable piece rules out the whole sentence.
 */
import { recordingOf } from '../at-build/recordings';
import type { Piece } from '../base/cut';
import { surnames } from '../base/lexicon';
import { type Generator, stemFor } from './item';
import { explain, isShort } from './pool';

/** Nobody hears whether 他, 她 or 它 is meant, how a name is written, or whether a number stands in digits. */
const counted = /^([点分月号日块元岁年页层楼路]|[十百千万])$/;
/**
 * A numeral is refused only right before a counting sign: 三 before 点 fails, 三 before 个 passes. A
 * piece that begins with a surname fails only if it is longer than one sign and its word has level
 * 0.
 */
const canBeHeard = (pieces: Piece[]) =>
  pieces.every(
    ({ text, word }, i) =>
      !/[他她它]/.test(text) &&
      !(surnames.has(text[0]!) && text.length > 1 && word?.level === 0) &&
      !(/^[零一二三四五六七八九十百千万两]$/.test(text) && counted.test(pieces[i + 1]?.text ?? '')),
  );

/**
 * The d keeps this id apart from that of the ordering question, which adds o to the same example
 * id.
 */
export const listenDictationInput: Generator = ({ examples }) =>
  examples.flatMap((example) =>
    isShort(example) && canBeHeard(example.pieces)
      ? (reader) => ({
          id: `${example.id}d`,
          type: 'listen_dictation_input',
          rm: 'type_text',
          stem: stemFor(
            {
              all: '听录音，把你听到的句子写下来：',
              fr: 'Écoutez, puis écrivez la phrase, en caractères ou en pinyin :',
              en: 'Listen, then write the sentence, in characters or in pinyin:',
            },
            reader,
          ),
          materials: [{ kind: 'audio', refId: recordingOf(example.zh) ?? '', say: example.zh }],
          correct: example.zh,
          ...explain(example, reader),
        })
      : [],
  );

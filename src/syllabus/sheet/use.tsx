/** What a word or a point of grammar means, and sentences that use it. */
import { Hanzi } from '@/ui/hanzi';
import { screenLocale } from '../language';
import type { UseRecord } from '../syllabus-record';
import { Listen } from './view';

type Meant = { fr: string; en: string };

/** Readers of Chinese get the English meaning. */
const meaningOf = (of: Meant) => (screenLocale() === 'fr' ? of.fr : of.en);

export const Meaning = ({ of }: { of: Meant }) => <p class="ch-sense">{meaningOf(of)}</p>;

export const Examples = ({ of: { sentences } }: { of: Pick<UseRecord, 'sentences'> }) =>
  sentences.map((sentence) => (
    <div key={sentence.zh} class="phrase">
      <p>
        <Hanzi text={sentence.zh} pinyin={sentence.py} />
      </p>
      <Listen text={sentence.zh} />
      <p class="meaning">{meaningOf(sentence)}</p>
    </div>
  ));

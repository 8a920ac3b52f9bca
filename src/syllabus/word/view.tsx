/*
 * Turns what collect found, and the use record that loads apart from it, into the parts of a
 * word's sheet. Composition, Family and Groups each take the whole Found and pick their share, in
 * the order collect gave it. Meaning and Examples take the record instead, so they can be drawn
 * later than the rest. Links to other words share one label, made by labelOf.
 */
import { Hanzi } from '@/ui/hanzi';
import { counted, number, say, screenLocale } from '../language';
import { levelLabel } from '../levels';
import { charHref, wordHref } from '../links';
import { Feed, Listen, Marked, Tag } from '../sheet/view';
import type { WordUseRecord } from '../syllabus-record';
import type { Word } from '../words';
import { className } from './classes';
import type { Found } from './rules';

/**
 * The comparison matters: a bare n would print a 0 for a word without a number, while an empty
 * class prints nothing.
 */
export const Tags = ({ entry: { n, lv, pos } }: Found) => (
  <>
    {n > 0 && <Tag>{say('syllabus.common.tagNo', { n })}</Tag>}
    <Tag kind="lv">{levelLabel(lv)}</Tag>
    {pos && <Tag kind="write">{className(pos)}</Tag>}
  </>
);

/** Readers of Chinese get the English meaning. */
const meaningOf = (of: { fr: string; en: string }) => (screenLocale() === 'fr' ? of.fr : of.en);

export const Meaning = ({ of }: { of: WordUseRecord }) => <p class="ch-sense">{meaningOf(of)}</p>;

/**
 * The Chinese sentence serves as key, so it has to be unique within a word. Hanzi sets the pinyin
 * over the words where the two fit together.
 */
export const Examples = ({ of: { sentences } }: { of: WordUseRecord }) =>
  sentences.map((sentence) => (
    <div key={sentence.zh} class="phrase">
      <p>
        <Hanzi text={sentence.zh} pinyin={sentence.py} />
      </p>
      <Listen text={sentence.zh} />
      <p class="meaning">{meaningOf(sentence)}</p>
    </div>
  ));

/**
 * The character can be the key because collect lists each once: 人人 gets a single card. The count
 * includes the word itself, so it is at least 1.
 */
export const Composition = ({ chars }: Found) => (
  <>
    <div class="ch-grid">
      {chars.map(({ c, p, count }) => (
        <a
          key={c}
          class="ch-card"
          href={charHref(c)}
          aria-label={`${c} · ${say('syllabus.common.openChar')}`}
        >
          <span class="hanzi" lang="zh-CN">
            {c}
          </span>
          {p && <span class="pinyin">{p}</span>}
          <small>{counted(count, 'syllabus.word.charWordOne', 'syllabus.word.charWords')}</small>
        </a>
      ))}
    </div>
    <p class="ch-note">{say('syllabus.word.compoNote')}</p>
  </>
);

/**
 * An aria-label replaces the content of a link for screen readers, so they hear the word and what
 * the link does, not its pinyin or level.
 */
const labelOf = ({ w }: Word) => `${w} · ${say('syllabus.common.openWord')}`;

/**
 * The signs to mark come from the bare text, not from w: for 会1 that is 会, without the digit.
 */
export const Family = ({ entry, family }: Found) => (
  <>
    <p class="ch-note">{counted(family.length, 'syllabus.word.famCountOne', 'syllabus.word.famCount')}</p>
    <Feed
      class="ch-grid"
      items={family}
      unit={counted(family.length, 'syllabus.word.wordsOne', 'syllabus.word.words')}
      item={(word) => (
        <a class="ch-card" href={wordHref(word)} aria-label={labelOf(word)}>
          <Marked of={word.w} class="ch-shr" signs={entry.text} />
          {word.p && <span class="pinyin">{word.p}</span>}
          <small>
            {levelLabel(word.lv)}
            {word.pos && ` · ${className(word.pos)}`}
            {word.n > 0 && (
              <>
                {' · '}
                <span>n° {word.n}</span>
              </>
            )}
          </small>
        </a>
      )}
    />
  </>
);

/**
 * Heading and feed both get the size of the full list, however many words are on show.
 */
const Group = ({ title, colour, words }: { title: string; colour: string; words: Word[] }) => (
  <section>
    <h3 class={`ch-ctxh ${colour}`}>
      {title} <small>{number(words.length)}</small>
    </h3>
    <Feed
      class="ch-chips"
      items={words}
      batch={18}
      unit={counted(words.length, 'syllabus.word.wordsOne', 'syllabus.word.words')}
      item={(word) => (
        <a class="ch-chip" href={wordHref(word)} aria-label={labelOf(word)}>
          <span class="hanzi" lang="zh-CN">
            {word.w}
          </span>
          {word.p && <small>{word.p}</small>}
        </a>
      )}
    />
  </section>
);

/**
 * A word can stand in both groups: another noun of the same level does. A word without a class has
 * no samePos, since collect leaves that list empty, so its first group is dropped.
 */
export const Groups = ({ samePos, sameLv }: Found) => (
  <>
    {samePos.length > 0 && <Group title={say('syllabus.word.groupPos')} colour="teal" words={samePos} />}
    {sameLv.length > 0 && <Group title={say('syllabus.word.groupLv')} colour="indigo" words={sameLv} />}
  </>
);

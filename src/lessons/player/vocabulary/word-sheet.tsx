/** All about one word: how it sounds, what it means, how it is written, where it is used. */
import type { LessonWord } from '../../lesson';
import type { Player } from '../contract';
import { WordClass } from './lexicon';
import { ST_FR } from './reviews';
import { officialNumber } from './rules';
import { Sentence } from './sentence';

/**
 * The language of the interface comes first and the other follows in softer type, only if it has
 * text. The first line falls back to the other language, and shows a dash when both are empty.
 */
const Meanings = ({ word: { fr, en }, inEnglish }: { word: LessonWord; inEnglish: boolean }) => {
  const [first, second] = inEnglish ? (['EN', 'FR'] as const) : (['FR', 'EN'] as const);
  const of = { FR: fr, EN: en };
  return (
    <div class="lm-meanings">
      <p>
        <b>{first}</b> {of[first] || of[second] || '—'}
      </p>
      {of[second] && (
        <p class="soft">
          <b>{second}</b> {of[second]}
        </p>
      )}
    </div>
  );
};

/**
 * The element lmWriters is left empty for drawStrokes, which finds it by id, so the sheet must be
 * in the document before that is called. The two buttons at the foot carry the learner's answer as
 * the strings "0" and "1" in data-know. A word without a sid simply has no session in the line
 * above them.
 */
export function WordSheet({ player, word }: { player: Player; word: LessonWord }) {
  const { hanzi, pinyin, pos, audio, id, sid } = word;
  // At most the first three examples are shown, in the order the player gives them. Each gets the
  // word itself, so that Sentence can mark its first occurrence; the status of an example is added
  // only behind a source.
  const examples = player.examplesOf(word).slice(0, 3);
  return (
    <div class="lm-fiche">
      <div class="lm-word-head">
        <p class="hanzi" lang="zh-CN">
          {hanzi}
        </p>
        <p class="row">
          <span class="pinyin">{pinyin}</span> <WordClass pos={pos} />
        </p>
        {player.audBtn(hanzi, audio, `Écouter ${hanzi}`)}
      </div>
      <div class="lm-sense">
        <Meanings word={word} inEnglish={player.uiLocale() === 'en'} />
        <div id="lmWriters" class="lm-writers" />
      </div>
      {examples.length ? (
        <section class="lm-examples">
          <h3>Exemples du dépôt</h3>
          {examples.map((example, i) => (
            <Sentence
              key={i}
              zh={example.zh}
              py={example.py}
              meaning={player.trText(example)}
              source={[example.src, example.src && example.status].filter(Boolean).join(' · ')}
              sound={player.audBtn(example.zh, example.audio, 'Écouter la phrase')}
              word={hanzi}
            />
          ))}
        </section>
      ) : (
        <p class="soft">Pas encore d’exemple pour ce mot.</p>
      )}
      <section class="lm-map">
        <h3>Carte mentale · connexions</h3>
        <div id="wMapHost" />
      </section>
      <p class="small soft">
        {[officialNumber(id), sid && `séance ${sid}`].filter(Boolean).join(' · ')} · révision :{' '}
        <b>{ST_FR[player.srsStatus(word)]}</b>
      </p>
      <div class="dock">
        <button type="button" class="btn btn-secondary" data-know="0">
          À revoir
        </button>
        <button type="button" class="btn" data-know="1">
          Je connais
        </button>
      </div>
    </div>
  );
}

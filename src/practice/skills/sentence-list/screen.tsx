/** Every sentence of HSK 1, with its sound. */
import { render } from 'preact';
import { languageMenu } from '@/i18n/language-menu';
import { currentLocale, followLocale, t } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { canHear, speak } from '@/lib/speech/chinese-voice';

type PublishedSentence = {
  chinese: string;
  pinyin: string;
  translations?: { fr?: string; en?: string };
  /** Path of a recording from the root of the site. */
  audio_url?: string;
  /** What the device speaks where there is no recording. */
  say?: string;
};

const listFile = '../data/published/parts/hsk1-pilot/sentences.json';

async function fetchSentences(): Promise<PublishedSentence[]> {
  const answer = await fetch(listFile);
  if (!answer.ok) throw new Error(`${listFile}: ${answer.status}`);
  const { items } = await answer.json();
  // Without a list the load counts as failed and the reader is told so, instead of being shown an
  // empty page.
  if (!Array.isArray(items)) throw new Error(`${listFile}: no items`);
  return items;
}

/** Within our own site: no scheme, no way up. */
const isSafe = (path: string) => !/^\/|^[a-z]+:|(^|\/)\.\.(\/|$)/i.test(path);

function play({ audio_url = '', say = '' }: PublishedSentence): void {
  // The path counts from the root, hence the `../`: `audio/a.mp3` becomes `../audio/a.mp3`. A path
  // such as `/a.mp3` or `../a.mp3` is turned down, and the sentence is then spoken if it has `say`
  // and the device has a voice.
  if (audio_url && isSafe(audio_url)) new Audio(`../${audio_url}`).play().catch(() => {});
  else if (say && canHear()) speak(say);
  else alert(t('learn.sentencelist.noAudio'));
}

function Sentence({ sentence }: { sentence: PublishedSentence }) {
  const { chinese, pinyin, translations } = sentence;
  // French is shown only when it is the current language and the sentence has it. In every other
  // case the English is shown or, failing that, an empty line.
  const translation = (currentLocale() === 'fr' && translations?.fr) || translations?.en || '';
  return (
    <li class="sentence-item card">
      <p class="sentence-chinese hanzi" lang="zh-CN">
        {chinese}
      </p>
      <p class="sentence-pinyin pinyin" lang="zh-Latn">
        {pinyin}
      </p>
      <p class="sentence-translation meaning">{translation}</p>
      <button type="button" class="sentence-audio btn btn-secondary btn-small" onClick={() => play(sentence)}>
        {t('learn.sentencelist.play')}
      </button>
    </li>
  );
}

export function startSentenceList(): void {
  const list = byId('sentenceList');
  let sentences: PublishedSentence[] | 'loading' | 'failed' = 'loading';

  // Reads `sentences` and the current language afresh on each call, so the same function serves
  // the loading note, the loaded list, a failure and a change of language.
  const draw = () =>
    render(
      typeof sentences === 'string' ? (
        <li class="loading soft" role="status">
          {t(sentences === 'loading' ? 'learn.sentencelist.loading' : 'learn.sentencelist.loadFail')}
        </li>
      ) : (
        sentences.map((sentence, place) => <Sentence key={place} sentence={sentence} />)
      ),
      list,
    );

  languageMenu({ id: 'slLang' });
  followLocale(draw);
  // The last step stands after `catch`, so it runs on success and on failure, and draws whichever
  // of the two is now in `sentences`.
  fetchSentences()
    .then((items) => {
      sentences = items;
    })
    .catch((error) => {
      console.warn('[sentence-list]', error);
      sentences = 'failed';
    })
    .then(draw);
}

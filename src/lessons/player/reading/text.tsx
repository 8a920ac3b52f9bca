/** The reading text: a story and a dialogue, each line to be heard, read and understood. */

import square from 'icon:lucide/square';
import volume2 from 'icon:lucide/volume-2';
import type { ComponentChildren } from 'preact';
import { AppState } from '@/ui/app-state';
import { Icon } from '@/ui/icon';
import type { Media } from '../../lesson';
import type { Player, ReadingItem } from '../contract';
import { scenePictures, scenesOf, sceneUnits, storyUnits } from './units';

/**
 * Shows one paragraph or turn. The unit must have its el, which serves as the element's id and is
 * handed to the audio button.
 */
const Line = ({ player, unit, label }: { player: Player; unit: ReadingItem; label: string }) => {
  const { el, text, py, fr, file, speaker } = unit;
  // When rubyText gives a result it replaces the highlighted text, and the separate pinyin line is
  // left out so that the reading doesn't appear twice.
  const read = player.rubyText(text, py);
  // The id tells the kinds apart: "read-p…" is a paragraph of the story, while a turn has an id
  // such as "read-line-3". Renaming these prefixes would give paragraphs a speaker.
  const isTurn = !el!.startsWith('read-p');
  // A turn without a speaker counts as narration and is shown under 旁白.
  const narrates = isTurn && (!speaker || speaker === '旁白');
  return (
    <div id={el} class={narrates ? 'lm-line nar' : 'lm-line'}>
      {isTurn && (
        <span class="who" lang="zh-CN">
          {speaker || '旁白'}：
        </span>
      )}
      <p class="hanzi" lang="zh-CN">
        {read ?? player.hl(text)}
      </p>
      {!read && py && <p class="pinyin lm-py">{py}</p>}
      {fr && <p class="soft lm-fr">{fr}</p>}
      {player.audBtn(text, file, label, el)}
    </div>
  );
};

const Picture = ({ player, of }: { player: Player; of: Media | undefined }) => {
  // An empty url falls through to src as well, since || is used. Without an address no figure is
  // drawn.
  const address = player.mediaUrl(of?.url || of?.src);
  return address ? (
    <figure>
      <img src={address} alt={of!.alt_fr || of!.caption_fr || ''} loading="lazy" />
      <figcaption class="small soft">{of!.caption_fr}</figcaption>
    </figure>
  ) : null;
};

const Title = ({ zh, fr, children }: { zh?: string; fr: string; children?: ComponentChildren }) => (
  <header class="lm-scene">
    <div>
      {zh ? (
        <h2 class="hanzi" lang="zh-CN">
          {zh}
        </h2>
      ) : (
        <h2>Lecture</h2>
      )}
      {fr && <p class="soft">{fr}</p>}
    </div>
    {children}
  </header>
);

/**
 * Besides building the view, this fills player.READ_ITEMS, so each call replaces the list of what
 * can be read aloud.
 */
export function viewTexte(player: Player): ComponentChildren {
  const [story, dialogue] = [player.C('story'), player.C('dialogue')];
  // Emptied before the early return, so that a lesson without a text doesn't keep the items of an
  // earlier view.
  player.READ_ITEMS = [];
  if (!story && !dialogue)
    return (
      <AppState
        icon="📖"
        title="Texte à venir"
        text="L’histoire et le dialogue de cette leçon seront ajoutés dans la prochaine version."
      />
    );

  const paragraphs = story ? storyUnits({ paragraphs: story.v.paragraphs ?? [] }, player.trText) : [];
  const scenes = scenesOf(dialogue?.v);
  // Lines are numbered on from the paragraphs, and lines[i] belongs to scenes[i]; the markup below
  // relies on that pairing.
  const lines = sceneUnits(scenes, paragraphs.length, player.trText);
  const pictures = scenePictures(player.C('images')?.v);
  // The order is that of the page and of the numbering: after three paragraphs, read-line-3 is at
  // index 3. The read-all button and the journal below use this list, so it must be complete
  // before the markup is built.
  player.READ_ITEMS = [...paragraphs, ...lines.flat()];
  // The story, or else the first scene, gives the page its heading. The scenes are compared with
  // this very object, so the first scene's title isn't repeated when it already stands at the top.
  const first = story?.v ?? scenes[0];
  const isRead = !!player.lp()._steps?.texte;

  return (
    <>
      {player.toolbar()}
      <div class="lm-text">
        <p class="small soft">
          Les mots de la leçon sont <span class="lm-hl lm-hl-demo">surlignés</span> : touche-les pour ouvrir
          leur fiche.
        </p>
        {(story?.demo || dialogue?.demo) && player.demoBanner()}
        <Title zh={first?.title} fr={first ? player.trTitle(first) : ''}>
          {player.READ_ITEMS.some(({ text }) => text) && (
            <button
              type="button"
              class="sound lc-btn lc-aud lm-read-all"
              data-read="dialogue"
              aria-label="Écouter le dialogue, ligne par ligne"
            >
              <Icon of={volume2} size={26} />
              <Icon of={square} size={22} class="lm-stop" />
            </button>
          )}
        </Title>
        {paragraphs.map((unit, i) => (
          <Line key={unit.el} player={player} unit={unit} label={`Écouter le paragraphe ${i + 1}`} />
        ))}
        {scenes.map((scene, i) => (
          <section key={i}>
            {scene !== first && scene.title && <Title zh={scene.title} fr={player.trTitle(scene)} />}
            <Picture player={player} of={pictures[i]} />
            {lines[i]!.map((unit) => (
              <Line key={unit.el} player={player} unit={unit} label="Écouter la ligne" />
            ))}
          </section>
        ))}
        {player.journalHtml(player.READ_ITEMS, 'texte')}
        <div class="dock">
          <button type="button" class="btn" data-act="done-texte">
            {isRead ? '✓ Texte lu — relire quand tu veux' : 'J’ai lu le texte ✓'}
          </button>
        </div>
      </div>
    </>
  );
}

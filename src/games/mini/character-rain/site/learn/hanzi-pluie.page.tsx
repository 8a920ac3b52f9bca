/*
 * Builds the page of the character rain. The characters with several readings are worked out here
 * and written into the page as data, where the game's script reads them, so it needn't carry the
 * whole character list. The extra row links to the sister game with words.
 */
import texts from 'texts:games.characters';
import type { TextKey } from '@/lib/text-key';
import { severalReadings } from '../../../at-build/readings';
import { GamePage } from '../../../page';
import { characterRain } from '../../card';
import { settings } from '../../settings';

/**
 * The cast switches off the check of the key, so a misspelt name passes the compiler.
 */
const key = (name: string) => `games.characters.${name}` as TextKey;

export default () => (
  <GamePage
    of={settings}
    branch="characters"
    texts={texts}
    card={characterRain}
    data-readings={severalReadings()}
    scripts={['/js/game-prep.js', { inline: 'src/games/mini/character-rain/prep.inline.ts' }]}
  >
    <div class="game-choice">
      <h3 id="varLbl" data-i18n={key('varLbl')} />
      <div class="game-row">
        <a id="varWords" class="tab" href="pluie-de-mots.html" data-i18n={key('varWords')} />
        <a
          id="varChars"
          class="tab on"
          href="hanzi-pluie.html"
          aria-current="page"
          data-i18n={key('varChars')}
        />
      </div>
    </div>
  </GamePage>
);

import farmer from 'icon:fluent-emoji-flat/farmer-light';
import man from 'icon:fluent-emoji-flat/man-light';
import redHair from 'icon:fluent-emoji-flat/man-red-hair-light';
import oldMan from 'icon:fluent-emoji-flat/old-man-light';
import oldWoman from 'icon:fluent-emoji-flat/old-woman-light';
import older from 'icon:fluent-emoji-flat/older-person-light';
import owl from 'icon:fluent-emoji-flat/owl';
import mage from 'icon:fluent-emoji-flat/person-mage-light';
import woman from 'icon:fluent-emoji-flat/woman-light';
import whiteHair from 'icon:fluent-emoji-flat/woman-white-hair-light';
import headscarf from 'icon:fluent-emoji-flat/woman-with-headscarf-light';

const chiefs = [farmer, oldMan, woman, older, oldWoman, man, whiteHair, redHair, headscarf, mage, owl];

/** The chiefs of the villages as pictures, put into the page once: `<use href="#chief-3" />`. */
export const Chiefs = () => (
  <svg width="0" height="0" class="map-things" aria-hidden="true">
    {chiefs.map(({ body }, v) => (
      // The markup comes from the installed picture set, never from a person.
      <g key={v} id={`chief-${v}`} dangerouslySetInnerHTML={{ __html: body }} />
    ))}
  </svg>
);

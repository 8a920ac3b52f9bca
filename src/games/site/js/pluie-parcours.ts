import { rainPath } from '@/games/path/path';
import { preparation } from '@/games/path/preparation';
import { byId } from '@/lib/page/by-id';

const rain = window.KorvaPluie;

/** Begins when the words of HSK 1 are there. */
rain?.listsOf('1').then(
  (lists) => {
    const path = rainPath(rain, lists);
    window.KorvaPluieParcours = path;
    window.KorvaPluieHook = path.hook;
    window.KorvaGamePrep?.mount(preparation(rain, path));
    byId('ovCfg').addEventListener(
      'click',
      (event) => {
        if (path.state().mode !== 'parcours') return;
        event.stopImmediatePropagation();
        path.showMap();
      },
      true,
    );
    byId('pathBtn').addEventListener('click', path.showMap);
  },
  // The game itself says that its words haven't come.
  () => {},
);

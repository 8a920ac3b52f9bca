import { points } from '@/ui/curves';

/** Where the villages stand, from the sea to the summit: on the tall map of a phone and on the wide one. */
export const tall = {
  width: 390,
  height: 1860,
  places: points(
    '112 1510, 278 1372, 116 1234, 280 1096, 110 958, 274 820, 116 682, 284 544, 120 406, 268 264, 150 142',
  ),
};

export const wide = {
  width: 1280,
  height: 760,
  places: points(
    '88 640, 226 572, 362 640, 500 556, 634 628, 744 522, 880 584, 982 470, 1112 412, 1010 276, 1160 190',
  ),
};

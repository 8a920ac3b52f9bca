/*
 * Starts the language menu and then one of three screens, chosen by the address: the full test, a
 * village or the map.
 */
import { languageMenu } from '@/i18n/language-menu';
import { startTest } from '@/levels/map/full-test/screen';
import { startMap } from '@/levels/map/overview/screen';
import { startVillage } from '@/levels/map/village/screen';

const address = new URLSearchParams(location.search);

languageMenu({ id: 'mapLang', title: 'levels.map.title' });
// `test` wins if both are given. `village=3` opens 3; a bare `village` gives NaN, where `Number`
// alone would make it 0.
if (address.has('test')) startTest();
else if (address.has('village')) startVillage(Number(address.get('village') || Number.NaN));
else startMap(JSON.parse(document.body.dataset['villages']!));

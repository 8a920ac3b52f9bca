/**
 * Marks every link to a page that is still to come, wherever it stands and whichever script has drawn it. A page that arrives
 * leaves the list, and its links lose the mark.
 */
import texts from 'texts:toCome';
import { locales } from '@/lib/locale';
import { toCome } from '../../../../build/to-come';

const links = toCome
  .map((address) => address.split('/').at(-1))
  .map((file) => `[href*="/${file}"],[href^="${file}"]`)
  .join();
const soon = (place = '') => `:where(${place || 'a'}):is(${links})`;

const words = locales.map((code) => `:root:lang(${code}){--soon:"${texts[code].mark}"}`).join('\n');
const boxes = '.card,.hero,.level-chips>a,#quickGrid>a';
const small = '.nav-link,.prep-bar>.badge,.kn-nav-links>a,.top-tool,.bottom-nav>a,.kn-bnav>a,.kn-rail-nav>a';

export default !links
  ? ''
  : `${words}
${soon()}::after{
  content:var(--soon);
  display:inline-block;
  margin-inline-start:6px;
  padding:0 8px;
  border-radius:999px;
  background:var(--page);
  color:var(--soft-ink);
  font:650 var(--tiny)/1.7 var(--face);
  letter-spacing:0;
  white-space:nowrap;
}
${soon(`${boxes},${small}`)}{position:relative}
${soon(boxes)}::after{position:absolute;top:var(--s2);right:var(--s2)}
${soon('.level-chips>a')} .arrow{visibility:hidden}
${soon(small)}::after{
  position:absolute;
  inset:auto 0 0;
  margin:0;
  padding:0;
  background:none;
  font-size:9px;
  line-height:1.2;
  text-align:center;
}
@media (min-width:1180px){
  ${soon('.kn-rail-nav>a')}::after{left:48px;text-align:start}
}
`;

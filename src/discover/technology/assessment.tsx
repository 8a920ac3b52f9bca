/*
 * Runs the page that weighs one technology against a region. The address picks the technology,
 * whose texts fill the head of the page, and the region select is filled from the records. A press
 * on the start button reads both selects, works the result out at once, shows a waiting state and
 * after the pause draws the result in the same section. A change of language redraws the region
 * names and, once it is on screen, the result, without weighing anything again.
 */
import { render } from 'preact';
import { currentLocale } from '@/i18n/t';
import { byId } from '@/lib/page/by-id';
import { emojiAddress } from '../emoji';
import { type InfraLevel, techData } from './data';
import { nameOf, say } from './names';
import { Result } from './result';
import { calculateAssessment } from './rules';

/** So long the reader sees what is being compared. */
const pause = 1800;

/** Weighs the technology that the address names against the region that the reader chooses. */
export function startAssessment(): void {
  const id = new URLSearchParams(location.search).get('tech');
  // A missing or unknown id falls back to the first record, so the page has a technology to show
  // whatever the address says.
  const technology = techData.getTechById(id ?? '') ?? techData.getTechs()[0]!;
  const regions = byId<HTMLSelectElement>('taRegionSelect');
  const section = byId('taResultSection');

  byId<HTMLImageElement>('taTechIcon').src = emojiAddress(technology.icon);
  // Two more hex digits make the colour translucent: 15 is 21 of 255, about 8%.
  byId('taTechIcon').style.background = `linear-gradient(135deg, ${technology.color}15, #fff)`;
  const texts = {
    taTechName: technology.name,
    taTechType: technology.type,
    taTechDesc: technology.description,
  };
  for (const [place, text] of Object.entries(texts)) {
    // The text now comes from the record, so the element must not keep a key that a translation
    // pass could fill in again.
    byId(place).removeAttribute('data-i18n');
    byId(place).textContent = text;
  }
  // The options are added without text; drawNames writes it, now and after each change of
  // language.
  for (const { id } of techData.getRegions()) regions.add(new Option('', id));
  function drawNames(): void {
    byId('taTechOwnName').textContent = currentLocale() === 'zh-CN' ? '' : `${nameOf(technology)} · `;
    techData.getRegions().forEach((region, i) => {
      // Counts on one option standing before the added ones: region 0 is option 1.
      regions.options[i + 1]!.text = `${nameOf(region)} (${say(`countries.${region.id}`)})`;
    });
  }
  drawNames();
  document.addEventListener('korva:locale-changed', drawNames);

  function assess(): void {
    const region = techData.getRegionById(regions.value);
    // A select left on its empty choice finds no region, and nothing on the page has changed yet.
    if (!region) {
      const message = say('selectRegionToast');
      if (window.showToast) window.showToast(message);
      else alert(message);
      return;
    }
    const infra = byId<HTMLSelectElement>('taInfraSelect').value as InfraLevel['id'];
    const result = calculateAssessment(technology, region, infra);
    // Keeps the result of this press, so drawing again changes the words and not the numbers.
    const show = () => render(<Result of={result} technology={technology} region={region} />, section);

    byId('taConfigSection').hidden = true;
    section.hidden = false;
    render(
      <div class="app-state" role="status">
        <span class="spinner" aria-hidden="true" />
        <p>{say('assessingTitle')}</p>
        <p class="soft small">{say('assessingSub')}</p>
      </div>,
      section,
    );
    setTimeout(() => {
      show();
      // The heading exists only once show has drawn it. The focus must not scroll by itself, or
      // the page would jump before the smooth scroll.
      section.querySelector('h2')!.focus({ preventScroll: true });
      section.scrollIntoView({ behavior: 'smooth', block: 'start' });
      // Listening from here on keeps a change of language during the pause from showing the result
      // early.
      document.addEventListener('korva:locale-changed', show);
    }, pause);
  }
  byId('taStartBtn').addEventListener('click', assess);
}

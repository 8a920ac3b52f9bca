/** The sections of the hub whose cards can be narrowed, with the attribute that names the kind of a card and of a chip. */
const sections = {
  companies: ['industry', 'company-card'],
  cities: ['cityType', 'city-card'],
  travel: ['travelType', 'travel-card'],
  products: ['productType', 'product-card'],
} as const;

/** Lets the chips of each section choose which of its cards show. */
export function startFilters(): void {
  for (const [id, [name, cardClass]] of Object.entries(sections)) {
    const attribute = `data-${name.replace(/[A-Z]/g, (letter) => `-${letter.toLowerCase()}`)}`;
    const all = [
      ...(document.getElementById(id)?.querySelectorAll<HTMLElement>(`[${attribute}], .${cardClass}`) ?? []),
    ];
    const cards = all.filter((element) => element.classList.contains(cardClass));
    const chips = all.filter((element) => !element.classList.contains(cardClass));
    for (const chip of cards.length ? chips : [])
      chip.addEventListener('click', () => {
        const kind = chip.dataset[name];
        for (const one of chips) one.setAttribute('aria-pressed', String(one === chip));
        for (const card of cards) card.hidden = kind !== 'all' && card.dataset[name] !== kind;
      });
  }
}

/** A round button in the corner that shows once the page is scrolled down. */
export function addBackToTop(page = document): void {
  const button = page.createElement('button');
  button.type = 'button';
  button.className = 'back-to-top';
  button.textContent = '↑';
  button.title = '回到顶部';
  button.setAttribute('aria-label', '回到顶部');
  button.dataset['i18nTitle'] = 'common.backToTop';
  button.dataset['i18nAriaLabel'] = 'common.backToTop';
  let waiting = false;
  // With the next frame: to ask earlier would lay the page out while its scripts still change it.
  const paint = () => {
    if (waiting) return;
    waiting = true;
    requestAnimationFrame(() => {
      waiting = false;
      button.classList.toggle('visible', scrollY > 300);
    });
  };
  addEventListener('scroll', paint, { passive: true });
  button.addEventListener('click', () => scrollTo({ top: 0, behavior: 'smooth' }));
  page.body.append(button);
  paint();
}

/** Pictures, sounds and films of a page, however it names them: in its markup, by a property, by an attribute, in a style. */
import { changeCalls, quietly } from '../bridge';
import { type Route, routeSizes, routeStyle } from './routes';

/**
 * Leads media addresses through `route` at two moments. The `src` setters, `setAttribute` and
 * `Audio` are replaced, so an address set by code is changed before the browser loads it; what
 * arrives as markup is mended by an observer once it is in the document. Script addresses go to
 * `swap` instead, and only when code sets them.
 */
const media = 'img[src], img[srcset], audio[src], video[src], source[src]';

/** `swap` changes the address of a script. */
export function routeElements(route: Route, swap: (address: string) => string): void {
  // Taken before the change below, so that `mend` can write a finished address without routing it
  // again.
  const { setAttribute } = Element.prototype;
  const routed = (address: string) => route(address) ?? address;

  changeCalls(Element.prototype, 'setAttribute', (values, element) => {
    const [name = '', value = ''] = values.map(String);
    switch (name.toLowerCase()) {
      case 'src':
        return [name, element instanceof HTMLScriptElement ? swap(value) : routed(value)];
      case 'poster':
        return [name, routed(value)];
      case 'srcset':
        return [name, routeSizes(value, route)];
      case 'style':
        return [name, routeStyle(value, route)];
      default:
        return values;
    }
  });

  for (const kind of [HTMLImageElement, HTMLMediaElement, HTMLSourceElement])
    changeSource(kind.prototype, routed);
  changeSource(HTMLScriptElement.prototype, swap);

  // The constructor takes its address without calling the changed setter. Without a source it must
  // get no argument, or the text "undefined" would become the address.
  window.Audio = new Proxy(Audio, {
    construct: (Own, [source]) => (source === undefined ? new Own() : new Own(routed(String(source)))),
  });

  function mend(element: Element): void {
    const source = element.matches(media) && route(element.getAttribute('src'));
    if (source) setAttribute.call(element, 'src', source);
    for (const [name, change] of [
      ['srcset', routeSizes],
      ['style', routeStyle],
    ] as const) {
      const value = element.getAttribute(name) ?? '';
      const better = change(value, route);
      // An equal value isn't written back: the observer hears of each write, and `mend` would
      // never come to rest.
      if (better !== value) setAttribute.call(element, name, better);
    }
  }

  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes)
      for (const node of type === 'attributes' ? [target] : addedNodes) {
        if (!(node instanceof Element)) continue;
        quietly(() => mend(node));
        // An inserted tree is reported by its root alone, so what lies inside has to be searched
        // for.
        if (type === 'childList')
          for (const one of node.querySelectorAll(`${media}, [style*="url("]`)) quietly(() => mend(one));
      }
  }).observe(document.documentElement, {
    childList: true,
    subtree: true,
    attributes: true,
    attributeFilter: ['src', 'srcset', 'style'],
  });
}

function changeSource(prototype: object, change: (address: string) => string): void {
  const own = Object.getOwnPropertyDescriptor(prototype, 'src');
  if (!own?.set) return;
  Object.defineProperty(prototype, 'src', {
    ...own,
    set(address) {
      // When `change` fails, `quietly` gives nothing and the page's own address is set.
      own.set!.call(this, quietly(() => change(String(address))) ?? address);
    },
  });
}

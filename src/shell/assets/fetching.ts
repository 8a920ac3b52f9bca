/** Requests of a page: led to where the file is, with the phone's copy of the core files when the network fails. */
import { quietly } from '../bridge';
import type { Copies } from './copies';
import { coreFiles } from './paths';
import type { Route } from './routes';

/**
 * Wraps `fetch`: `route` settles the address, and a GET for a routed core file then goes through
 * `networkFirst`. A good answer is returned and also stored in the unit `core`; when the network
 * fails or the host answers with an error, the stored copy steps in. Other requests just go out.
 */
export type FetchCounts = { netFirst: number; fromLocal: number; kept: number };

export function routedFetch(
  own: typeof fetch,
  route: Route,
  copies: Copies,
  counts: FetchCounts,
): typeof fetch {
  /** What this page has kept already. */
  const kept = new Set<string>();

  async function keep(path: string, answer: Response): Promise<void> {
    if (!copies.canKeep || kept.has(path)) return;
    // Marked before the first wait, so that two answers for one path lead to one write. `clone`
    // runs before the wait too, while the page can't have read the body yet.
    kept.add(path);
    copies.register('core', [await copies.keep(path, await answer.clone().arrayBuffer())]);
    counts.kept++;
  }

  function copyOf(path: string): Promise<Response> | undefined {
    copies.read();
    const address = copies.addressOf(path);
    if (!address) return undefined;
    counts.fromLocal++;
    return own(address);
  }

  async function networkFirst(path: string, asked: Promise<Response>): Promise<Response> {
    counts.netFirst++;
    let answer: Response;
    try {
      answer = await asked;
    } catch (error) {
      const copy = copyOf(path);
      if (copy) return copy;
      throw error;
    }
    // After a 503, say, the copy is tried; if there is none or it can't be loaded, the page gets
    // the 503 itself.
    if (!answer.ok) return (await copyOf(path)?.catch(() => undefined)) ?? answer;
    keep(path, answer).catch(() => {});
    return answer;
  }

  return (request, options) => {
    const address = request instanceof Request ? request.url : request;
    const routed = quietly(() => route(address));
    const asked = own(
      (routed && quietly(() => (request instanceof Request ? new Request(routed, request) : routed))) ||
        request,
      options,
    );
    const method = options?.method ?? (request instanceof Request ? request.method : 'GET');
    const path = routed && new URL(address, document.baseURI).pathname;
    // Only GET: the answer to a HEAD has no body, and would be kept as an empty file.
    return path && coreFiles.includes(path) && /^get$/i.test(method) ? networkFirst(path, asked) : asked;
  };
}

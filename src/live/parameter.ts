/** A parameter of the address, wherever it stands in the query. */
export function parameter(name: string, search = location.search): string {
  const value = search.match(new RegExp(`[?&]${name}=([^&]*)`))?.[1] ?? '';
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
}

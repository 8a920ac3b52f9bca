/** The address of an entry, from another page of Discover: `entry('city-detail', '荆州')`. */
export const entry = (page: string, title: string): string =>
  `${page}.html?title=${encodeURIComponent(title)}`;

/** The entry that an address names, `city-detail.html?title=北京`; without a title that can be read, the usual one. */
export function titleFrom(query: string, usual: string): string {
  const title = query.match(/[?&]title=([^&]+)/)?.[1];
  try {
    return title ? decodeURIComponent(title) : usual;
  } catch {
    return usual;
  }
}

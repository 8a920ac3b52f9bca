const entities: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

export function escapeMarkup(value: unknown): string {
  return String(value ?? '').replace(/[&<>"']/g, (sign) => entities[sign]!);
}

/** Replaces `{{name}}` or `{name}` by the variable of that name; unknown names stay as written. */
export function fill(text: string, variables?: Record<string, unknown>): string {
  if (!variables) return text;
  return text.replace(/\{?\{(\w+)\}\}?/g, (whole, name) =>
    Object.hasOwn(variables, name) ? String(variables[name]) : whole,
  );
}

export const hasChinese = (text: string): boolean => /\p{Script=Han}/u.test(text);

/** Chinese as it is compared: characters, Latin letters and digits. */
export const normZh = (text: string): string => text.replace(/[^\u4e00-\u9fa5a-z\d]/gi, '').toLowerCase();

/** Letters, characters and digits alone, without signs, blanks and capitals. */
export const bare = (text: string): string => text.replace(/[^\p{L}\p{N}]/gu, '').toLowerCase();

/** Without accents, tones and capitals. */
export const plain = (text: string): string => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

/** The same, with the apostrophe of keyboards. */
export const simple = (text: string): string => plain(text).replace(/[‘’]/g, "'");

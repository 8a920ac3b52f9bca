/** The bar speaks Chinese or French: Chinese on Chinese pages, French on all others. */
export const inChinese = () =>
  (document.documentElement.lang || navigator.language || '').toLowerCase().startsWith('zh');

/**
 * The Chinese text comes first and the French second, the order `msg` picks by. `as const` keeps
 * them pairs, so an entry with only one text fails to compile there.
 */
const messages = {
  listening: ['🎙️ 正在听…（再次点击结束）', "🎙️ À l'écoute… (cliquez pour finir)"],
  live: ['⚡ 实时听写中…', '⚡ Dictée en direct…'],
  working: ['转写中…', 'Transcription…'],
  done: ['✓ 已转写', '✓ Transcrit'],
  empty: ['没有听清，请再说一次', 'Rien entendu, réessayez'],
  denied: ['请允许麦克风权限', 'Autorisez le micro'],
  nosup: ['此浏览器不支持录音', 'Enregistrement non supporté'],
  net: ['转写失败，请稍后再试', 'Échec de transcription'],
  toolong: ['录音过长，请在 8 秒内说完', 'Enregistrement trop long — parlez en moins de 8 secondes'],
  noChannel: ['⚠️ 实时通道不可用', '⚠️ Dictée en direct indisponible'],
} as const;

export type Message = keyof typeof messages;

/**
 * The language is looked up at each call, so a new page language shows from the next message on.
 */
export const msg = (key: Message): string => messages[key][inChinese() ? 0 : 1];

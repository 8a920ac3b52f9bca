/*
 * Holds the assistant's interface wording in Chinese, English and French and picks the right one
 * when a string is asked for. The Chinese table defines the set of keys, and the types hold the
 * other two languages to it. `text` asks `locale` for the language on each call and keeps nothing,
 * so a language change shows the next time the caller renders. `locale` reads `window`, so both
 * need a browser page.
 */
import { storedLocale } from '@/i18n/preference';
import { localeOf } from '@/lib/locale';

export type AssistantLocale = 'fr' | 'en' | 'zh';

/**
 * The keys of this object become `AssistantText`, so a new string starts here; until `en` and `fr`
 * have it too, `TEXT` does not compile. `tooBig` ends in a colon because something is meant to
 * follow it.
 */
const zh = {
  title: 'Korva AI',
  status: '团队智能助手 · 支持中文 / Français / English',
  hello: '你好，我是 Korva AI。',
  intro: '关于中国、中文或者在中国的生活，什么都可以问我。',
  placeholder: '写下你的问题…',
  send: '发送',
  attach: '添加图片、视频或文件',
  remove: '移除',
  note: '图片和视频会显示在对话里，这一版助手还读不到内容；txt、csv 这类文本文件会读。不能联网搜索。',
  q1: '用中文怎么打招呼？',
  q2: '在中国玩10天，去哪些城市？',
  q3: '在中国生活：签证、住房、生活费',
  q4: '帮我看看我的中文消息',
  hint: '也可以直接打字、语音输入或加文件，我会用中文回复。',
  f1: '三种语言回答',
  f2: '图片、视频、文件',
  f3: '语音输入',
  dict: '语音输入',
  dictStop: '停止语音输入',
  dictLive: '麦克风已开启：说话即可，文字会自动填入。',
  dictDenied: '麦克风被拒绝。请在浏览器里允许麦克风后重试。',
  dictFail: '语音输入没有成功，请重试或直接打字。',
  errNet: '现在连不上助手，请稍后再试。',
  errBusy: '发得太快了，等几秒再发。',
  you: '我',
  tooBig: '文件太大（上限 60 MB）：',
  tooMany: '每条消息最多 6 个附件。',
};

export type AssistantText = keyof typeof zh;

/**
 * The limits in `tooBig` (60 MB) and `tooMany` (6) are plain words, so a changed limit has to be
 * edited in all three languages.
 */
export const TEXT: Record<AssistantLocale, Record<AssistantText, string>> = {
  zh,
  en: {
    title: 'Korva AI',
    status: 'Team assistant · replies in English, 中文, Français',
    hello: 'Hello, I am Korva AI.',
    intro: 'Ask me anything about China, the Chinese language or life here.',
    placeholder: 'Your message…',
    send: 'Send',
    attach: 'Attach an image, a video or a file',
    remove: 'Remove',
    note: 'Photos and videos appear in the conversation; the assistant cannot read them yet. Text files (txt, csv) are read. No web search.',
    q1: 'How do I greet someone in Chinese?',
    q2: 'Which cities should I see in China in 10 days?',
    q3: 'Living in China: visa, housing, cost of living',
    q4: 'Check my message in Chinese',
    hint: 'Or type, dictate or attach a file: I answer in English.',
    f1: 'Answers in 3 languages',
    f2: 'Photos, videos, files',
    f3: 'Dictate with the mic',
    dict: 'Dictate the message',
    dictStop: 'Stop dictation',
    dictLive: 'Mic on: speak and the text fills in by itself.',
    dictDenied: 'Microphone blocked. Allow the microphone in your browser, then try again.',
    dictFail: 'Voice dictation did not work. Try again or type your message.',
    errNet: 'The assistant is unreachable right now. Please try again in a moment.',
    errBusy: 'Too many messages at once. Wait a few seconds.',
    you: 'You',
    tooBig: 'File too large (max 60 MB): ',
    tooMany: 'Maximum 6 attachments per message.',
  },
  fr: {
    title: 'Korva AI',
    status: "Assistant de l'équipe · répond en français, 中文, English",
    hello: 'Bonjour, je suis Korva AI.',
    intro: 'Posez-moi vos questions sur la Chine, la langue chinoise ou la vie sur place.',
    placeholder: 'Votre message…',
    send: 'Envoyer',
    attach: 'Joindre une image, une vidéo ou un fichier',
    remove: 'Retirer',
    note: "Photos et vidéos s'affichent dans la conversation ; l'assistant ne sait pas encore les lire. Les fichiers texte (txt, csv) sont lus. Pas de recherche en ligne.",
    q1: 'Comment saluer quelqu’un en chinois\u00a0?',
    q2: 'Quelles villes voir en Chine en 10 jours\u00a0?',
    q3: 'Vivre en Chine\u00a0: visa, logement, coût de la vie',
    q4: 'Vérifier mon message en chinois',
    hint: 'Ou écrivez, dictez ou joignez un fichier : je réponds en français.',
    f1: 'Réponses en 3 langues',
    f2: 'Photos, vidéos, fichiers',
    f3: 'Dictée au micro',
    dict: 'Dicter le message',
    dictStop: 'Arrêter la dictée',
    dictLive: 'Micro actif : parlez, le texte se remplit tout seul.',
    dictDenied: 'Micro refusé. Autorisez le microphone dans votre navigateur, puis réessayez.',
    dictFail: "La dictée vocale n'a pas fonctionné. Réessayez ou écrivez le message.",
    errNet: "Connexion à l'assistant impossible pour le moment. Réessayez dans un instant.",
    errBusy: "Trop de messages d'un coup. Patientez quelques secondes.",
    you: 'Vous',
    tooBig: 'Fichier trop lourd (max 60 Mo) : ',
    tooMany: 'Maximum 6 pièces jointes par message.',
  },
};

/** The language of the page at this moment. */
export function locale(): AssistantLocale {
  // The page's own language comes first, then the stored choice, then English. `localeOf` decides
  // at each step: where it finds no locale, `??` goes on to the next. With no `KorvaI18n` on the
  // page and French stored, the result is 'fr'.
  const known = localeOf(window.KorvaI18n?.getLocale() ?? undefined) ?? localeOf(storedLocale()) ?? 'en';
  // Only Chinese has another name here: 'zh-CN' becomes the key 'zh', and the rest must already be
  // keys of `TEXT`.
  return known === 'zh-CN' ? 'zh' : known;
}

export const text = (key: AssistantText): string => TEXT[locale()][key];

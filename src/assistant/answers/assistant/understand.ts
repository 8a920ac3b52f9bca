/** What of a message is the question, and what is told beside it. */
import type { Part } from './find-topics';

const asks =
  /[?？]|^\W*(?:how|what|which|where|when|why|who|can|could|do|does|is|are|should|will|comment|quel|quand|combien|pourquoi|est-ce|c['’]est quoi|peut-on|faut-il)/i;

/** “Good morning, dear team, …” asks for no greeting. */
const politeness =
  /^\W*(?:(?:can|could) you |please )?tell me (?:more |something )?about (?=\w{2})|^\W*parle[sz]?[ -]moi (?:un peu )?(?:de la |du |des |de l['’]|de |d['’])(?=\p{L}{2})|^\W*(?:(?:bonjour|bonsoir|salut|coucou|hello|hi|hey|good (?:morning|afternoon|evening)|dear|madame|monsieur|please|there|你好|您好|请问|à tous|everybody|et|and)\b[\s,.!:，。！]*)+(?!\W*(?:en|in) (?:chinois|chinese|mandarin))(?=.{8})|[\s,]*\b(?:please|svp|stp|s['’]il (?:vous|te) pla[iî]t|merci(?: d['’]avance| beaucoup)?|thanks?(?: you)?(?: in advance)?)[\s.!]*$|,? (?:à peu près|en gros|roughly|approximately|exactly|exactement|au juste)\b/giu;

/** Nobody needs more to ask something. */
const longest = 600;

export function partsOf(message: string): Part[] {
  const sentences = message
    .slice(0, longest)
    .replace(politeness, '')
    .split(/(?<=[.!?。！？;])\s+|\n+/)
    .filter((sentence) => /\p{L}/u.test(sentence));
  const isAsked = sentences.some((sentence) => asks.test(sentence));
  return sentences.map((text) => ({ text, weight: !isAsked || asks.test(text) ? 1 : 0.8 }));
}

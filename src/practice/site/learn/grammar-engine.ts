/*
 * Builds the grammar engine from the vocabulary and data that earlier scripts left on the window.
 * If either is missing it logs an error and leaves `KorvaGrammar` unset.
 */
import { grammarEngine } from '@/practice/grammar/engine';

const { KorvaVocab, KorvaGrammarData } = window;
if (!KorvaVocab) console.error('[KorvaGrammar] 缺少 KorvaVocab，请先加载 vocab-engine');
else if (!KorvaGrammarData) console.error('[KorvaGrammar] 缺少 KorvaGrammarData，请先加载 grammar-data');
else window.KorvaGrammar = grammarEngine(KorvaVocab, KorvaGrammarData);

/*
 * Gives the Chinese names of categories and grammar points a meaning in French or English, ready
 * to be put behind the name. The language is read from the page's root element at each call, so
 * text that is already drawn keeps its old meaning until it is drawn again. A name that isn't in
 * the table, like any name on a Chinese screen, yields an empty string.
 */
import { screenLocale } from '../language';

/** What the Chinese names of categories and grammar points mean, in French and English. */
const glosses: Record<string, [fr: string, en: string]> = {
  语素: ['morphèmes', 'morphemes'],
  词类: ['classes de mots', 'word classes'],
  短语: ['groupes de mots', 'phrases'],
  句子成分: ['constituants de la phrase', 'sentence constituents'],
  句子的类型: ['types de phrases', 'sentence types'],
  特殊表达法: ['expressions particulières', 'special expressions'],
  固定格式: ['formes figées', 'fixed patterns'],
  '语段（句群）': ['séquences de phrases', 'discourse segments'],
  动作的态: ['aspects du verbe', 'verb aspects'],
  名词: ['noms', 'nouns'],
  动词: ['verbes', 'verbs'],
  形容词: ['adjectifs', 'adjectives'],
  代词: ['pronoms', 'pronouns'],
  数词: ['numéraux', 'numerals'],
  量词: ['spécificatifs', 'measure words'],
  副词: ['adverbes', 'adverbs'],
  介词: ['prépositions', 'prepositions'],
  连词: ['conjonctions', 'conjunctions'],
  助词: ['particules', 'particles'],
  叹词: ['interjections', 'interjections'],
  前缀: ['préfixes', 'prefixes'],
  后缀: ['suffixes', 'suffixes'],
  类前缀: ['préfixes d’usage', 'prefix-like'],
  类后缀: ['suffixes d’usage', 'suffix-like'],
  主语: ['sujet', 'subject'],
  谓语: ['prédicat', 'predicate'],
  宾语: ['objet', 'object'],
  定语: ['épithète', 'attributive'],
  状语: ['complément adverbial', 'adverbial'],
  补语: ['complément de résultat', 'complement'],
  句型: ['structures', 'sentence patterns'],
  句类: ['catégories de phrases', 'sentence categories'],
  复句: ['phrases complexes', 'complex sentences'],
  简单复句: ['complexes simples', 'simple complexes'],
  多重复句: ['complexes à plusieurs niveaux', 'multi-level complexes'],
  特殊句型: ['structures spéciales', 'special patterns'],
  特殊句式: ['tournures spéciales', 'special constructions'],
  固定短语: ['groupes figés', 'fixed phrases'],
  功能类型: ['types fonctionnels', 'functional types'],
  结构类型: ['types structurels', 'structural types'],
  数的表示法: ['expression des nombres', 'number expression'],
  数的表达法: ['expression des nombres', 'number expression'],
  时间表示法: ['expression du temps', 'time expression'],
};

/** Follows the name; readers of Chinese need none. */
export function gloss(name: string): string {
  // The check for an own key keeps names such as "constructor" from reaching what objects inherit.
  // An unknown name falls back to the empty list, which leaves both meanings undefined.
  const [fr, en] = (Object.hasOwn(glosses, name) && glosses[name]) || [];
  const meaning = { fr, en, 'zh-CN': undefined }[screenLocale()];
  // The separator belongs to the result, so callers add none: on an English screen 名词 gives " ·
  // nouns".
  return meaning ? ` · ${meaning}` : '';
}

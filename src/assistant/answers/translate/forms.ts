/** Which verb a French or English form belongs to: “mange” is manger, "went" is go. */
import { once } from '@/lib/once';
import { plain } from '@/lib/text';
import { findForeign } from '../reading/dictionary';
import type { Foreign } from '../talk';

export type Tense = 'present' | 'past' | 'future' | 'bare' | 'done' | 'doing';
export type Form = { verb: string; tense: Tense };

/** The verb, its forms in the present, and the participle. */
const french = `
être: suis es est sommes êtes sont; été
avoir: ai as a avons avez ont; eu
aller: vais vas va allons allez vont; allé
faire: fais fait faisons faites font; fait
venir: viens vient venons venez viennent; venu
revenir: reviens revient revenons revenez reviennent; revenu
tenir: tiens tient tenons tenez tiennent; tenu
voir: vois voit voyons voyez voient; vu
savoir: sais sait savons savez savent; su
pouvoir: peux peut pouvons pouvez peuvent; pu
vouloir: veux veut voulons voulez veulent voudrais voudrait voudrions voudriez; voulu
devoir: dois doit devons devez doivent devrais devrait; dû
prendre: prends prend prenons prenez prennent; pris
apprendre: apprends apprend apprenons apprenez apprennent; appris
comprendre: comprends comprend comprenons comprenez comprennent; compris
mettre: mets met mettons mettez mettent; mis
dire: dis dit disons dites disent; dit
lire: lis lit lisons lisez lisent; lu
écrire: écris écrit écrivons écrivez écrivent; écrit
boire: bois boit buvons buvez boivent; bu
croire: crois croit croyons croyez croient; cru
connaître: connais connaît connaissons connaissez connaissent; connu
partir: pars part partons partez partent; parti
sortir: sors sort sortons sortez sortent; sorti
dormir: dors dort dormons dormez dorment; dormi
servir: sers sert servons servez servent; servi
ouvrir: ouvre ouvres ouvrons ouvrez ouvrent; ouvert
offrir: offre offres offrons offrez offrent; offert
courir: cours court courons courez courent; couru
vivre: vis vit vivons vivez vivent; vécu
suivre: suis suit suivons suivez suivent; suivi
conduire: conduis conduit conduisons conduisez conduisent; conduit
recevoir: reçois reçoit recevons recevez reçoivent; reçu
rire: ris rit rions riez rient; ri
naître: nais naît naissons naissent; né
`;
/** The verb, its past and its participle, and other forms. */
const english = `
be: was been am are is were; do: did done does; have: had had has; go: went gone; come: came come; see: saw seen
eat: ate eaten; drink: drank drunk; buy: bought bought; bring: brought brought; think: thought thought; read: read read
write: wrote written; speak: spoke spoken; say: said said; tell: told told; give: gave given; take: took taken
make: made made; know: knew known; get: got got; find: found found; meet: met met; sleep: slept slept; run: ran run
swim: swam swum; sing: sang sung; sit: sat sat; stand: stood stood; wear: wore worn; teach: taught taught; sell: sold sold
drive: drove driven; ride: rode ridden; fly: flew flown; draw: drew drawn; leave: left left; lose: lost lost
forget: forgot forgotten; begin: began begun; hear: heard heard; feel: felt felt; win: won won; send: sent sent
spend: spent spent; understand: understood understood; wake: woke woken; put: put put; cut: cut cut; pay: paid paid
`;

const irregular = once(() => {
  const forms = { fr: new Map<string, Form[]>(), en: new Map<string, Form[]>() };
  const add = (language: Foreign, form: string, verb: string, tense: Tense) =>
    forms[language].set(form, [...(forms[language].get(form) ?? []), { verb, tense }]);
  for (const line of french.trim().split('\n')) {
    const [verb = '', present = '', participle = ''] = line.split(/: |; /);
    for (const form of present.split(' ')) add('fr', form, verb, 'present');
    for (const ending of ['', 'e', 's', 'es']) add('fr', participle + ending, verb, 'done');
  }
  for (const one of english.trim().split(/; |\n/)) {
    const [verb = '', rest = ''] = one.split(': ');
    const [past = '', participle = '', ...others] = rest.split(' ');
    add('en', past, verb, 'past');
    add('en', participle, verb, 'done');
    for (const form of others) add('en', form, verb, /^were$/.test(form) ? 'past' : 'present');
  }
  return forms;
});

/** What ends a regular form, and what ends its verb. */
const endings: Record<Foreign, [RegExp, string[], Tense][]> = {
  fr: [
    [/(?:er|ir|re)$/, ['$&'], 'bare'],
    [/(?:er|ir|r)(?:ai|as|a|ons|ez|ont)$/, ['er', 'ir', 're'], 'future'],
    [/(?:e|es|ent|ons|ez|eons)$/, ['er'], 'present'],
    [/(?:ais|ait|aient|ions|iez|eais|eait)$/, ['er', 'ir', 're'], 'present'],
    [/(?:issons|issez|issent|is|it)$/, ['ir'], 'present'],
    [/(?:s|)$/, ['re'], 'present'],
    [/ée?s?$/, ['er'], 'done'],
    [/ie?s?$/, ['ir'], 'done'],
    [/ue?s?$/, ['re'], 'done'],
  ],
  en: [
    [/$/, [''], 'bare'],
    [/ies$/, ['y'], 'present'],
    [/es$/, ['', 'e'], 'present'],
    [/s$/, [''], 'present'],
    [/(?:(.)\1)?ing$/, ['', 'e', '$1', '$1$1'], 'doing'],
    [/ied$/, ['y'], 'past'],
    [/(?:(.)\1)?ed$/, ['', 'e', '$1', '$1$1'], 'past'],
  ],
};

/** è in achète is e in acheter, and l and t double: appelle. */
const respelled = (verb: string): string[] => [
  verb,
  verb.replace(/è(?=[^aeiou]+er$)/, 'e'),
  verb.replace(/è(?=[^aeiou]+er$)/, 'é'),
  verb.replace(/(.)\1er$/, '$1er'),
  verb.replace(/ier$/, 'yer'),
];

const isVerb = (word: string, language: Foreign): boolean =>
  findForeign(word, language).some(
    (entry) =>
      entry.classes.includes('动') &&
      entry[language]
        .split(/[;,]/)
        .some((sense) => plain(sense).trim().replace(/^to /, '').startsWith(plain(word))),
  );

/** All verbs that a word may be a form of. */
export function formsOf(word: string, language: Foreign): Form[] {
  const small = word.toLowerCase();
  const known = irregular()[language];
  const found = [...(known.get(small) ?? [])];
  for (const [form, others] of known) if (!found.length && plain(form) === small) found.push(...others);
  for (const [ending, verbs, tense] of endings[language]) {
    const cut = small.match(ending);
    if (!cut) continue;
    for (const end of verbs) {
      const verb = small.replace(ending, end);
      const real = (language === 'fr' ? respelled(verb) : [verb]).find((one) => isVerb(one, language));
      if (real && !found.some((one) => one.verb === real)) found.push({ verb: real, tense });
    }
  }
  return found;
}

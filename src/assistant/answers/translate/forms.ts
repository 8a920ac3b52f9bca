/** Which verb a French or English form belongs to: “mange” is manger, "went" is go. */
import { once } from '@/lib/once';
import { plain } from '@/lib/text';
import type { Foreign } from '../talk';

/** `was` is a past that lasted: « je travaillais ». */
export type Tense = 'present' | 'past' | 'was' | 'future' | 'bare' | 'done' | 'doing';
/**
 * One spelling may hold several of these: “fait” is both the present and the participle of faire.
 * What reads them has to pick by tense. The verb is kept as plain gives it, not as the tables
 * spell it.
 */
export type Form = { verb: string; tense: Tense };

/**
 * The verb, with what may stand before it (venir, revenir, devenir); its forms in the present; the participle; what the
 * future begins with; other forms of the present.
 */
const french = `
devrait: devrais devrait devrions devriez devraient; ; ;
aimerait: aimerais aimerait aimerions aimeriez aimeraient; ; ;
être: suis es est sommes êtes sont; été; ser; sois soit soient
avoir: ai as a avons avez ont; eu; aur; aie ait aient
aller: vais vas va allons allez vont; allé; ir; aille aillent
faire (re): fais fait faisons faites font; fait; fer; fasse fassent
venir (re de sou par pré): viens vient venons venez viennent; venu; viendr; vienne viennes viennent
tenir (ob re sou main): tiens tient tenons tenez tiennent; tenu; tiendr
voir (re pré): vois voit voyons voyez voient; vu; verr; voie
savoir: sais sait savons savez savent; su; saur; sache
pouvoir: peux peut pouvons pouvez peuvent; pu; pourr; puisse
vouloir: veux veut voulons voulez veulent; voulu; voudr; veuille
devoir: dois doit devons devez doivent; dû; devr; doive
falloir: faut; fallu; faudr
pleuvoir: pleut; plu; pleuvr
prendre (ap com sur re): prends prend prenons prenez prennent; pris; prendr; prenne
mettre (re per pro): mets met mettons mettez mettent; mis; mettr
dire (re): dis dit disons dites disent; dit; dir; dise
lire (re é): lis lit lisons lisez lisent; lu; lir; lise
écrire: écris écrit écrivons écrivez écrivent; écrit; écrir
boire: bois boit buvons buvez boivent; bu; boir; boive
croire: crois croit croyons croyez croient; cru; croir
connaître (re): connais connaît connaissons connaissez connaissent; connu; connaîtr
partir (re): pars part partons partez partent; parti; partir; parte
sortir: sors sort sortons sortez sortent; sorti; sortir; sorte
dormir (en): dors dort dormons dormez dorment; dormi; dormir; dorme
entir (s m ress): ens ent entons entez entent; enti; entir; ente
servir: sers sert servons servez servent; servi; servir
ouvrir (c déc): ouvre ouvres ouvrons ouvrez ouvrent; ouvert; ouvrir
offrir: offre offres offrons offrez offrent; offert; offrir
courir: cours court courons courez courent; couru; courr
mourir: meurs meurt mourons mourez meurent; mort; mourr
vivre (sur): vis vit vivons vivez vivent; vécu; vivr; vive
rire (sou): ris rit rions riez rient; ri; rir
naître: nais naît naissons naissez naissent; né; naîtr
uire (cond constr trad prod c): uis uit uisons uisez uisent; uit; uir
indre (éte pe te rejo cra pla): ins int ignons ignez ignent; int; indr
crire (ins dé): cris crit crivons crivez crivent; crit; crir
cevoir (re aper dé): çois çoit cevons cevez çoivent; çu; cevr
cueillir (ac): cueille cueilles cueillons cueillez cueillent; cueilli; cueiller
suivre (pour): suis suit suivons suivez suivent; suivi; suivr
plaire: plais plaît plaisons plaisez plaisent; plu; plair
valoir: vaux vaut valons valez valent; valu; vaudr
battre: bats bat battons battez battent; battu; battr
asseoir: assieds assied asseyons asseyez asseyent; assis; assiér
coudre: couds coud cousons cousez cousent; cousu; coudr
résoudre: résous résout résolvons résolvez résolvent; résolu; résoudr
traire: trais trait trayons trayez traient; trait; trair
envoyer (r): envoie envoies envoyons envoyez envoient; envoyé; enverr
`;
/** The verb, its past and its participle, and other forms. */
const english = `
be: was been am are is were 's; do: did done does; have: had had has; go: went gone; come: came come; see: saw seen
eat: ate eaten; drink: drank drunk; buy: bought bought; bring: brought brought; think: thought thought; read: read read
write: wrote written; speak: spoke spoken; say: said said; tell: told told; give: gave given; take: took taken
make: made made; know: knew known; get: got got gotten; find: found found; meet: met met; sleep: slept slept; run: ran run
swim: swam swum; sing: sang sung; sit: sat sat; stand: stood stood; wear: wore worn; teach: taught taught; sell: sold sold
drive: drove driven; ride: rode ridden; fly: flew flown; draw: drew drawn; leave: left left; lose: lost lost
forget: forgot forgotten; begin: began begun; hear: heard heard; feel: felt felt; win: won won; send: sent sent
spend: spent spent; understand: understood understood; wake: woke woken; put: put put; cut: cut cut; pay: paid paid
fall: fell fallen; break: broke broken; catch: caught caught; shut: shut shut; quit: quit quit; hurt: hurt hurt; feed: fed fed
can: could could; would: would would; should: should should; must: must must; may: might might; will: will will
let: let let; keep: kept kept; ring: rang rung; grow: grew grown; show: showed shown
build: built built; become: became become; choose: chose chosen; cost: cost cost; fight: fought fought; hang: hung hung
hide: hid hidden; hit: hit hit; hold: held held; lend: lent lent; mean: meant meant; set: set set; steal: stole stolen
throw: threw thrown; bite: bit bitten; forgive: forgave forgiven; babysit: babysat babysat; shake: shook shaken; lead: led led
rise: rose risen; freeze: froze frozen; sweep: swept swept; sew: sewed sewn
`;

/**
 * Parts a verb before its last two letters: finir gives “fin” and “ir”, vendre gives “vend” and
 * “re”.
 */
const stemsOf = (verb: string): [string, string] =>
  verb.endsWith('er') ? [verb.slice(0, -2), 'er'] : [verb.slice(0, -2), verb.slice(-2)];

/** All forms of a regular French verb, without accents. */
function conjugated(verb: string): [string[], Tense][] {
  const [stem, kind] = stemsOf(verb);
  // A lone hyphen stands for no ending at all: “s -” after “vend” makes “vends” and “vend”. An
  // empty string would do the same but could hardly be seen in the list.
  const make = (base: string, endings: string) =>
    endings.split(' ').map((end) => base + end.replace('-', ''));
  // The future is built on the whole infinitive, “finir” + “ai”, but verbs in -re lose their last
  // letter first: “vendr” + “ai”.
  const future = make(kind === 're' ? verb.slice(0, -1) : verb, 'ai as a ons ez ont');
  if (kind === 'er') {
    // Manger, appeler, essayer
    const soft = stem.endsWith('g') ? `${stem}e` : stem;
    // Before a silent ending the stem may change: “appel” doubles to “appell”, “essay” becomes
    // “essai”. Both spellings are listed, as nothing here tells which one a verb takes. For other
    // stems the two are the same, and add drops the second.
    const strong = /[ea](?:l|t)$/.test(stem) ? [stem, stem + stem.at(-1)] : [stem, stem.replace(/y$/, 'i')];
    // As the participle has no accent, “mange” comes out as present and as done. The present is
    // listed first and stays first in the map.
    return [
      [
        [...strong.flatMap((one) => make(one, 'e es ent')), ...make(stem, 'ez'), ...make(soft, 'ons')],
        'present',
      ],
      [[...make(soft, 'ais ait aient'), ...make(stem, 'ions iez')], 'was'],
      [future, 'future'],
      [make(stem, 'e ee es ees'), 'done'],
      [[`${soft}ant`], 'doing'],
    ];
  }
  // Verbs in -ir grow before most endings: finir has “finissons”, “finissait” and “finissant”,
  // while “finis”, “finit” and the participle stay on the short stem. For vendre, both stems are
  // “vend”.
  const long = kind === 'ir' ? `${stem}iss` : stem;
  return [
    [[...make(stem, kind === 'ir' ? 'is it' : 's -'), ...make(long, 'ons ez ent')], 'present'],
    [make(long, 'ais ait ions iez aient'), 'was'],
    [future, 'future'],
    [make(stem, kind === 'ir' ? 'i ie is ies' : 'u ue us ues'), 'done'],
    [[`${long}ant`], 'doing'],
  ];
}

/**
 * Applies the regular rules to whatever verb it gets, so “eat” would yield “eated” too. It's
 * makeForms that keeps such a past out.
 */
function inflected(verb: string): [string[], Tense][] {
  const last = verb.at(-1)!;
  // One vowel between consonants doubles the last letter: “stop”, “stopped”. A final w, x or y
  // never doubles, and “rain” has two vowels. Longer verbs don't match the first pattern, so those
  // that double are named.
  const double = /^[^aeiou]*[aeiou][^aeiouwxy]$/.test(verb) || /^(?:travel|forget|begin|prefer)$/.test(verb);
  // Without doubling, a final e goes, so that “like” makes “liked” and “liking”. Verbs in -ee get
  // it back before -ing below: “agreeing”, not “agreing”.
  const stem = double ? verb + last : verb.replace(/e$/, '');
  // Empty unless a consonant stands before the y: “carry” gives “carri” for “carries” and
  // “carried”, while “play” keeps its y. The form in -ing doesn't use this.
  const y = /[^aeiou]y$/.test(verb) ? `${verb.slice(0, -1)}i` : '';
  return [
    [[y ? `${y}es` : /(?:s|sh|ch|x|o)$/.test(verb) ? `${verb}es` : `${verb}s`], 'present'],
    [[y ? `${y}ed` : `${stem}ed`, ...(verb === 'travel' ? ['traveled'] : [])], 'past'],
    [[/ee$/.test(verb) ? `${verb}ing` : `${stem}ing`, ...(verb === 'travel' ? ['traveling'] : [])], 'doing'],
  ];
}

/**
 * The tables of irregular verbs go in first, then the verbs handed over. This order is also that
 * of the forms under one spelling: « suis » is être before it is suivre.
 */
function makeForms(language: Foreign, verbs: Iterable<string>): Map<string, Form[]> {
  const forms = new Map<string, Form[]>();
  // Empty forms are dropped here, so the tables may leave a part blank and the callers may split
  // it without checking. The same verb in the same tense is kept once.
  const add = (form: string, verb: string, tense: Tense) => {
    const own = forms.get(plain(form)) ?? [];
    if (form && !own.some((one) => one.verb === plain(verb) && one.tense === tense))
      forms.set(plain(form), [...own, { verb: plain(verb), tense }]);
  };
  // Verbs that the tables spell out, so that the regular rules don't add wrong forms to them. The
  // verbs handed over are looked up here as they come, so they have to be in the shape that was
  // stored.
  const special = new Set<string>();
  const addFrench = (verb: string, [present = '', participle = '', future = '', others = '']: string[]) => {
    special.add(plain(verb));
    add(verb, verb, 'bare');
    for (const form of [...present.split(' '), ...others.split(' ')]) add(form, verb, 'present');
    if (participle) for (const end of ['', 'e', 's', 'es']) add(participle + end, verb, 'done');
    // What is left of the “nous” form without -ons carries two more tenses: “buvons” gives “buv”,
    // hence “buvant” and “buvait”. Falloir lists no such form, so it gets neither.
    const we = present
      .split(' ')
      .find((form) => /ons$/.test(form))
      ?.slice(0, -3);
    if (we) add(`${we}ant`, verb, 'doing');
    // “Sommes” has no -ons to take off, so être needs its stem told: “étais”. The name is compared
    // with its accent, as the table writes it.
    const past = verb === 'être' ? 'ét' : we;
    if (past) for (const end of ['ais', 'ait', 'ions', 'iez', 'aient']) add(past + end, verb, 'was');
    if (future) for (const end of ['ai', 'as', 'a', 'ons', 'ez', 'ont']) add(future + end, verb, 'future');
    // « Je voudrais » wants it now.
    if (future) for (const end of ['ais', 'ait', 'ions', 'iez', 'aient']) add(future + end, verb, 'present');
  };
  if (language === 'fr')
    for (const line of french.trim().split('\n')) {
      const [names = '', ...parts] = line.split(/: |; ?/);
      // “venir (re de)” splits into the name, its prefixes and an empty last piece, which is
      // filtered out below. The empty prefix put in front adds the verb by itself.
      const [name = '', ...prefixes] = names.split(/[ ()]+/);
      // The prefix goes before each word of each part: with “re”, “viens” becomes “reviens” and
      // “viendr” becomes “reviendr”.
      for (const prefix of ['', ...prefixes.filter(Boolean)])
        addFrench(
          prefix + name,
          parts.map((part) => part.replace(/[^ ]+/g, `${prefix}$&`)),
        );
    }
  else
    for (const one of english.trim().split(/; |\n/)) {
      const [verb = '', rest = ''] = one.split(': ');
      const [past = '', participle = '', ...others] = rest.split(' ');
      // Modals have no participle and their past isn't told as one: “could” is filed as a present
      // of “can”.
      const isModal = past === participle && /^(?:can|would|should|must|may|will)$/.test(verb);
      special.add(verb);
      if (isModal) for (const form of [verb, past]) add(form, verb, 'present');
      else {
        // “Read” tells no time by itself.
        if (past !== verb || verb === 'quit') add(past, verb, 'past');
        add(participle, verb, 'done');
        // What follows the participle is mostly present, like “does” and “has”; “were” and
        // “gotten” are the exceptions.
        for (const form of others)
          add(form, verb, /^were$/.test(form) ? 'past' : form === 'gotten' ? 'done' : 'present');
      }
    }
  for (const verb of verbs) {
    add(verb, verb, 'bare');
    // Irregular French verbs take nothing from the regular rules. English ones still take “eats”
    // and “eating” from them, as the table gives just past and participle, but not “eated”. “Be”
    // and the modals are kept out altogether, or there would be “bes” and “cans”.
    for (const [own, tense] of (language === 'fr' ? conjugated : inflected)(verb))
      if (
        !special.has(verb) ||
        (language === 'en' &&
          tense !== 'past' &&
          verb !== 'be' &&
          !/^(?:can|would|should|must|may|will)$/.test(verb))
      )
        for (const form of own) {
          add(form, verb, tense);
          // A regular English past is its participle as well: “walked”. The French rules yield no
          // tense named past, so this leaves them alone.
          if (tense === 'past') add(form, verb, 'done');
        }
  }
  if (language === 'en') {
    add('being', 'be', 'doing');
    // These stand beside “learned” and “spelled”, under both tenses. One l goes before the t:
    // “spelt”, “spilt”.
    for (const verb of ['learn', 'burn', 'dream', 'spell', 'spill'])
      for (const tense of ['past', 'done'] as const) add(`${verb.replace(/ll$/, 'l')}t`, verb, tense);
  }
  return forms;
}

/** Makes what tells the verbs that a word may be a form of. */
export function formsFrom(
  verbs: Record<Foreign, () => Iterable<string>>,
): (word: string, language: Foreign) => Form[] {
  const forms = {
    fr: once(() => makeForms('fr', verbs.fr())),
    en: once(() => makeForms('en', verbs.en())),
  };
  // The word is looked up as it is, so it must already be in the shape that plain gives. An
  // unknown word yields an empty list. A known one yields the very array held in the map, which
  // callers mustn't change.
  return (word, language) => forms[language]().get(word) ?? [];
}

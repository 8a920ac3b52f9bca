/** French and English words without what changes with person, number and time: “mangeons” and “mangé” have one stem. */
import { grammarWords } from './grammar-words.ts';
import { unaccented } from './unaccented.ts';

export type Foreign = 'fr' | 'en';

/** What is cut off a word that stands for one thing, as much as there is. */
const endings: Record<Foreign, RegExp[]> = {
  en: [
    /^(.{4,}?)(ness|ful|fully|ment)$/,
    /^(.{2,}[^aeiou])(e?ly)$/,
    /^(.+?[^aeou])(y|ying|ie|ied|ier|iest|ily|iness)$/,
    /^(.+[^e])(ed)$/,
    /^(.{2,}?)(e|ing|ingly|er|est)$/,
  ],
  fr: [
    /^(.+(?:[nr]d|tt|mp|[ei]v))(re|r(?:aient|ion|iez|ait|on|ont|ez|ai|a))$/,
    /^(.{4,}?)([ei]?ment|amment|emment|ation)$/,
    /^(.{3,}?)(euse|eu|eur|rice|ive|if|iss(?:on|ez|ent|ai|ait|aient|ant|e)|[ei]r(?:aient|ion|iez|ait|on|ont|ez|ai|a)|i?e?(?:aient|ion|iez|ait|ai|ante?|on)|ent|ez|er|ir|it|i|ie|ee?|t|u|uee?)$/,
  ],
};

/** Of several things, one. */
const singular = (word: string, language: Foreign): string =>
  language === 'fr'
    ? word
        .replace(/^(.{2,}[^ey])aux$/, '$1al')
        .replace(/^(.{3,}[ao]is)es?$/, '$1')
        .replace(/^(.{2,}(?:[gi]|ch))eres?$/, '$1er')
        // Essuie, essuyer
        .replace(/^(.+)(?:([ou])i(e(?:s|nt|r[a-z]+)?)|(a)i(es?|er[a-z]+))$/, '$1$2$4y$3$5')
        .replace(/^(.{2,}[^s])[sx]$/, '$1')
    : /ies$/.test(word)
      ? word.replace(/ies$/, 'y')
      : word.replace(/^(.{2,}(?:ss|x|z|ch|sh))es$|^(.{2,}[^sui])s$/, '$1$2').replace(/([ai]b)ly$/, '$1le');

/** Forms of one and the same word that share no beginning, and words that go back to one another. */
const sets: Record<Foreign, string> = {
  en: 'buy bought|get got gotten|see saw seen|write wrote written|eat ate eaten|drink drank drunk|take took taken|give gave given|come came|go went gone|say said|tell told|think thought|teach taught|bring brought|catch caught|fall fell fallen|feel felt|find found|forget forgot forgotten|hear heard|hold held|keep kept|know knew known|leave left|lose lost loss|make made|meet met|pay paid|read|run ran runner|sell sold sale|send sent|sing sang sung song|sit sat seat|sleep slept asleep|speak spoke spoken speech|spend spent|stand stood|swim swam swum|wake woke woken awake|wear wore worn|win won|build built|choose chose chosen choice|drive drove driven|break broke broken|fly flew flown flight|grow grew grown growth|draw drew drawn|ride rode ridden|raise rise rose risen|shake shook|steal stole stolen|throw threw thrown|understand understood|begin began begun|become became|lend lent|worry worried worrying|child children|man men|woman women|foot feet|tooth teeth|mouse mice|live life lives alive|young youth|decide decision|die dies dead death died dying|bear born birth|ill illness|mum mom mother mummy|dad father daddy|grandpa grandfather grandad granddad|grandma grandmother granny|favourite favorite|neighbour neighbor|colour color|centre center|theatre theater|metre meter|kilometre kilometer|programme program|big bigger biggest|good better best|bad worse worst|far further farther|phone telephone|tv television telly|fridge refrigerator|exam examination|maths mathematics|photo photograph|organise organize|realise realize|recognise recognize|apologise apologize|grey gray|jewellery jewelry|travel travelled|cancel cancelled|plan planned planning|lie lies lied lay lying|fat fatter|hot hotter|wet|thin thinner|sad sadder|tie ties tied tying|cost|hurt|easy ease|please pleased|marry marriage married|arrive arrival|learn learnt|spell spelt|smell smelt|dream dreamt|burn burnt|spill spilt|ring rang rung|beat beaten|mistake mistaken mistook|weep wept|tear tore torn|light lit|stick stuck|sweep swept|dig dug|hang hung|hide hid hidden|fight fought|lead led|mean meant|shine shone|shoot shot|sink sank sunk|freeze froze frozen|forgive forgave forgiven|blow blew blown|lay laid|deal dealt|show shown|bleed bled|swing swung|prove proven|misunderstand misunderstood|ski skis skied|bend bent|half halves|wife wives|knife knives|shelf shelves|thief thieves|scarf scarves|loaf loaves|taxi taxis|different difference|difficult difficulty|important importance|safe safety|able ability|strong strength|long length|deep depth|wide width|high height|warm warmth|true truth|sun sunny|rain rainy|wind windy|cloud cloudy|snow snowy|noise noisy|danger dangerous|success succeed successful|advise advice|believe belief|develop development|grow growth|free freedom|fast|practise practice|prepare preparation|invite invitation|explain explanation|discuss discussion|produce production product|pollute pollution|participate participation|celebrate celebration|compete competition|perform performance|protect protection|introduce introduction|pronounce pronunciation|economy economic|tradition traditional|nature natural|culture cultural|region regional|nation national',
  fr: 'être serait seraient serais serons serez serions|avoir aurais aurait auraient auras aurons aurez|voir vois voit voient voyons vu verrai vue|aller vais va vont irai all|venir viens vient viennent viendrai venu|revenir reviens revient reviendrai revenu retour retourner|devenir deviens devient deviendrai devenu|tenir tiens tient tiendrai tenu|prendre prends prenons prennent pris prise|apprendre apprends apprenons apprennent appris|comprendre comprends comprenons comprennent compris|mettre mets met mis mise|lire lis lisons lu lue lecture|écrire écris écrivons écrit écriture|dire dis disons dit dite|boire bois boit boivent buvons bu bue boisson|dormir dors dort dormons|partir pars part partons départ|sortir sors sort sortons sortie|servir sers sert servons|sentir sens sent sentons|courir cours courons couru course|mourir meurs meurt mort morte mourons|ouvrir ouvre ouvert ouverte|offrir offre offert|couvrir couvre couvert|découvrir découvre découvert découverte|souffrir souffre souffert souffrance|connaître connais connaît connaissons connu connaissance|naître nais né née naissance|savoir sais sait savons su saurai sachez|pouvoir peux peut peuvent pouvons pu pourrai puisse|vouloir veux veut veulent voulons voulu voudrais veuillez|devoir dois doit doivent devons dû devrai|croire crois croyons cru|recevoir reçois reçoit reçoivent recevons reçu|attendre attends attendons attendu attente|rendre rends rendons rendu|vendre vends vendons vendu vente|perdre perds perdons perdu perte|entendre entends entendons entendu|répondre réponds répondons répondu réponse|descendre descends descendons descendu descente|conduire conduis conduisons conduit conduite|construire construis construisons construit construction|produire produis produisons produit production|détruire détruis détruit détruisons destruction|choisir choisis choix|élire élu élue élus élues élisent élit élection|inscrire inscrit inscris inscrivez inscription|finir finis fini fin|vivre vis vit vivons vécu vie|suivre suis suit suivons suivi|rire ris rit riez rions rient riait riaient|sourire souris sourit souriez|plaire plaît plais plu|pleuvoir pleut pleuvra plu pluie|asseoir assis assieds assoyez asseyez|essayer essaie essai|payer paie paye paiement|envoyer envoie enverrai envoi|appeler appelle appel|jeter jette|acheter achète achat|employer emploie emploi|nettoyer nettoie|cheval chevaux|journal journaux|travail travaux travailler|œil yeux|mal maux|beau bel belle beaux|nouveau nouvel nouvelle nouveaux neuf neuve|vieux vieil vieille|an année|jour journée|matin matinée|soir soirée|mère maman|père papa|professeur prof enseignant|télé télévision téléviseur|photo photographie|vélo bicyclette|auto automobile|ordinateur ordi|ciné cinéma|restaurant resto|football foot|basket basketball|frigo réfrigérateur|chanter chanson chanteur|mariage marier|bon bonne bien meilleur mieux|faire fais font faisons fait fasse|long longue longueur|blanc blanche|sec sèche|frais fraîche|doux douce|gros grosse|gentil gentille|fou folle|public publique|tenter tentative|décider décision|réussir réussite|cuisine cuisiner cuisinier|pêche pêcher|danser danse danseur|nager nage natation|arriver arrivée|aider aide|expliquer explication|protéger protection|réduire réduit réduisent réduction|traduire traduit traduisent traduction|accueillir accueil|cueillir cueilli|battre bats battu|permettre permets permis permission|promettre promets promis promesse|important importance|différent différence|profond profondeur|haut hauteur|large largeur|jeune jeunesse|malade maladie|pauvre pauvreté|riche richesse|libre liberté|égal égalité|étudier étude étudiant|asie asiatique|europe européen|afrique africain|culture culturel|nature naturel|région régional|nation national|admettre admis|apercevoir aperçois aperçu|apparaître apparaît apparu apparaissent|disparaître disparaît disparu disparaissent|reconnaître reconnais reconnaît reconnu reconnaissent|contenir contient contiendra|prévenir préviens prévenu préviendra|souvenir souviens souvient souviendra souvenu|convenir convient conviendra|craindre crains craint craignait crainte|éteindre éteins éteint éteinte éteignez|peindre peint peinte peins peignait|plaindre plains plaint plaignent|rejoindre rejoins rejoint rejoignez|atteindre atteint atteinte atteignait|décrire décris décrit décrite décrivez|prévoir prévois prévu prévoyons|poursuivre poursuis poursuivi|reprendre reprends repris reprise reprennent|remettre remets remis remise|cuire cuit cuite cuisent cuisson|coudre coud cousu cousait|fuir fuit fuyait fuite|interdire interdis interdit interdite interdisent interdiction|vaincre vaincu vainqueur victoire|résoudre résolu résolvait solution|émouvoir ému émue émeut émouvant|jaloux jalouse jalousie|faux fausse|bas basse|époux épouse|mignon mignonne|champion championne|maître maîtresse|économie économique|histoire historique|industrie industriel|musique musicien musical|bruit bruyant|vent venteux|soleil ensoleillé|danger dangereux|succès|début débuter|nombre nombreux|intérêt intéresser intéressant|fatigue fatigué fatigant|fier fierté|triste tristesse|heureux bonheur|chaud chaleur',
};

/** Words that share their beginning with others by chance. */
const alone: Record<Foreign, string> = {
  en: 'litter littered|family families|reply replies replied replying|supply supplies supplied|ugly uglier|belly bellies|daily|july|only|lovely|friendly|elderly|bus buses|busy busier|ready|new newer newest newly|news|story stories|store stores stored|party parties|part parts|shower showers|early earlier earliest|ear ears|army armies|apply applies applied applying|app apps|huge|cute|hate hates hated|guest guests|guy guys|career careers|corner corners|tale tales|site sites|flower flowers|server servers|dry drier dried drying|weary|fine finer|full|bite bites biting bit bitten|bitter|goods|mad|theme themes|many|wine wines|beer beers|tired tiring tiredness|manner manners|layer|plane planes|plan plans planned planning planner|later|letter letters|number numbers|hotel|hot|car cars|care cares cared caring careful carefully',
  fr: 'avion avions|avis|litre litres|lit lits|salle salles|sale sales|salé salée salés salées|salon salons|aile ailes|ail|poulet poulets|poule poules|balle balles|ballon ballons|marron marrons|noir noire noirs noires|noix|fort forte forts fortes|patron patrons patronne|pâte pâtes|patte pattes|jambe jambes|jambon jambons|valeur valeurs|vallée vallées|camion camions|caméra caméras|chèvre chèvres|cheveu cheveux|foie|gare gares|garer garé garée garez|repas|statue statues|station stations|menu menus|file files|fille filles|goutte gouttes|moteur moteurs|mot mots|génération générations|généreux généreuse|base bases|façon façons|face faces|carton cartons|carte cartes|portrait portraits|sauce sauces|saucisse saucisses|violon violons|violent violente violence|parent parents|attention attentions|saison saisons|vert verte verts vertes|série séries|mètre mètres|paraître paraît|élève élèves|pleine plein pleins pleines|mois|prix|mer mers|vent vents venteux|petit petite petits petites|chat chats chatte chaton|lait|heure heures|saut sauter saute sauté|plat plats|plus|paris|voix|devant|court courte courts|cours|bougie bougies|couleur couleurs|paire paires|paix|content contente contents contentes|contre|autre autres|auteur auteurs|guérir guéri guérie|guerre guerres|état états|ordre ordres|vers|verre verres|boîte boîtes|vitre vitres|bâtiment bâtiments|vite|trou trous|pays|fils|fois|prison prisons prisonnier prisonniers|passion passions|genre genres|gêne gêner gêné gênée gênés gênent gênant gênante|génie génies|bras|dos|corps|temps|porte portes|livre livres|mur murs|mûr|note notes|notre|sûre sûres sûrs sécurité sûreté|sur',
};

/** What is whole, though it looks as if it had an ending: “gratuit” isn’t “gratu”. */
const whole: Record<Foreign, string> = {
  en: 'agree|arrest|contest|disagree|feed|forest|free|harvest|honest|interest|invest|modest|need|protest|request|seed|shower|speed|suggest|tower|weed',
  fr: 'admir|allum|angoiss|appreci|arriv|attenu|attir|avocat|cadet|candidat|clair|client|complet|confi|consider|continu|copi|correct|crois|cultiv|dechir|desert|desir|diminu|droit|echou|embaum|enchant|entr|esper|estim|etroit|etudi|evident|evolu|exact|excellent|expedi|exterieur|frequent|frisquet|gar|geant|gratuit|gris|habitu|imprim|incorrect|inform|innocent|inquiet|intelligent|interieur|lent|livr|maudit|mineur|modifi|montr|obeissant|oubli|parfum|patient|photocopi|photographi|plaisant|pleur|pollu|prefer|present|president|pret|prudent|publi|ravissant|recent|reclam|recopi|recuper|remerci|respir|resum|retir|salu|satisfait|secret|serr|signifi|situ|soldat|strict|sugger|superieur|suppli|supprim|transform|transpir|verifi|vrai',
};
const ending: Record<Foreign, string> = {
  en: 'e?s|e?d|ing|ingly|ly|y|ment',
  fr: '[sx]|es?|ees?|[ei]r|(?:[ei]?r|iss)?(?:ai[st]?|a|as|ons|ont|ez|ions|iez|aient)|ent|antes?|ants?|e?ment|ations?',
};
const wholly = (language: Foreign) => new RegExp(`^(${whole[language]})(?:${ending[language]})?$`);
const isWhole = { fr: wholly('fr'), en: wholly('en') };

const cutOff = (word: string, language: Foreign): string => {
  const [, root] = word.match(isWhole[language]) ?? [];
  if (root) return root;
  const one = singular(word, language);
  const [, cut = one, ending = ''] = endings[language].map((ending) => one.match(ending)).find(Boolean) ?? [];
  // Running, donner
  const single = (stem: string) => stem.replace(/([bdglmnprt])\1$/, '$1').replace(/([gq])u$/, '$1');
  // Answering and answer are one word, and the latter has an ending, too.
  return /^(?:ing|ed)$/.test(ending) ? single(single(cut).replace(/(..)er$/, '$1')) : single(cut);
};

const stems = { fr: new Map<string, string>(), en: new Map<string, string>() };

/** What all forms of a word have in common. */
export function stemOf(word: string, language: Foreign): string {
  const known = stems[language];
  if (!known.size) {
    for (const set of alone[language].split('|')) {
      const forms = set.split(' ').map(unaccented);
      for (const form of forms) known.set(form, forms[0]!);
    }
    for (const set of sets[language].split('|')) {
      const forms = set.split(' ').map(unaccented);
      const own = forms[0]!;
      for (const form of forms) {
        if (!known.has(form)) known.set(form, own);
        const stem = cutOff(form, language);
        if (!known.has(stem) && stem.length > 2) known.set(stem, own);
      }
    }
  }
  const plain = unaccented(word);
  const grammar = grammarWords[language];
  if (grammar.has(plain)) return plain;
  const cut = cutOff(plain, language);
  // “Maison” has nothing of “mais”.
  const stem = grammar.has(cut) && !known.has(cut) ? `${cut}-` : cut;
  return known.get(plain) ?? known.get(singular(plain, language)) ?? known.get(stem) ?? stem;
}

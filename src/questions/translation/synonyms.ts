/** French and English words that say the same wherever a sentence is to be translated, so that no list of ways needs them all. */
import { once } from '@/lib/once';
import { isLight } from './light-words';
import { stemOf } from './stems';
import type { Foreign } from './word-forms';

/**
 * Sets are parted by `|` and their words by blanks, so a line may end within a set. An expression
 * of two words can't be written here, since each would count as a synonym by itself. The first
 * word lends its stem to the whole set. A stem should stand in one set only, as the last set that
 * has it wins and roots aren't followed further: with “a b | c a”, a leads to c but b still to a,
 * and the two no longer meet. Different words can share a stem, so compare stems before adding
 * one.
 */
const sets: Record<Foreign, string> = {
  en: `
    a an | lot many much plenty loads numerous tons lots | start begin commence | like love enjoy adore fond keen |
    child kid youngster tot | phone mobile cellphone smartphone cell | big large huge enormous massive gigantic giant
    vast | small little tiny | house home flat apartment | company firm business | learn study | each every all
    everyone everybody | beautiful lovely pretty gorgeous nice stunning | good great excellent fantastic wonderful |
    class lesson course | speak talk chat | yuan kuai rmb | dad papa | beijing peking | pupil student schoolchild |
    fast quick rapid hurry swift rush | city town | film movie | want wish | shop store | grandma nan nana gran granny
    | grandpa gramps | road street | college university uni | entire whole completely totally | ill sick unwell | exam
    test | character hanzi | few several some | internet online web net | competition contest | buy purchase | need
    require necessary essential vital crucial | metro subway tube underground | football soccer | kind type sort |
    expensive pricey costly dear | delicious tasty yummy tastiest flavour flavor | friend mate pal buddy | end finish
    | close shut | dumpling jiaozi | often frequently regularly | photo picture | garden yard courtyard | cup mug |
    plane airplane aeroplane aircraft flight | minute min | abroad overseas | choose pick select | under underneath
    beneath below | kitten kitty | puppy doggy | professor prof teacher | bike bicycle | suitcase luggage baggage |
    quiet calm peaceful silent tranquil | difficult hard tough | especially particularly | somebody someone | medicine
    medication drug | until till | computer pc laptop | bookshop bookstore | cheap inexpensive | guest visitor | sea
    ocean | customer client | author writer | tired exhausted shattered knackered | boat ship | coat overcoat | mainly
    mostly chiefly primarily largely | famous renowned known celebrated | happy glad pleased delighted | trousers
    pants | term semester | almost nearly | ache hurt pain painful | sofa couch | always constantly | autumn fall |
    holiday vacation | taxi cab | rubbish trash garbage | lift elevator | maybe perhaps might possibly | bus coach |
    parcel package | email mail | chance opportunity opening | sleep bed | smart clever intelligent brainy | shirt
    blouse | fix repair mend | answer reply | clothes clothing outfit | rest break | help hand assist | thank grateful
    | angry mad cross | scared afraid frightened | strange weird odd | trip journey travel | cook prepare | america
    usa states | britain uk england kingdom | trainers sneakers | jumper sweater pullover | cinema theatre | pharmacy
    chemist drugstore | backpack rucksack schoolbag bag | petrol gas fuel | noon midday | about around roughly
    approximately | let allow permit | evening night | clean tidy | cry weep | strong powerful | thin slim skinny |
    fat chubby overweight | rich wealthy | sad unhappy upset | friendly warm | funny amusing hilarious | boring dull |
    correct right | wrong incorrect mistaken | cute adorable | simple easy | loud noisy | sometimes occasionally |
    finally eventually | usually normally generally | suddenly abruptly | near nearby | opposite facing | outside
    outdoors | inside indoors | boss manager director | worker employee staff | policeman policewoman officer cop |
    story tale | newspaper paper | advice suggestion tip | idea opinion view | reason cause | result outcome | money
    cash fund | price cost | salary wage | meeting conference | present gift | dinner supper | crisps chips | grow
    raise | throw toss chuck | drawing painting | shout yell scream | disappear vanish | collect gather | receive
    obtain | bloom blossom | delay late | sunny sun sunlight sunshine | rainy rain | windy wind | snowy snow | job
    work employment | see watch | game match | very really extremely super incredibly | mark grade score | error
    mistake | toilet restroom bathroom loo washroom lavatory | car vehicle | forest wood | kilometre km | kilogram
    kilo kg | hello hi | door entrance gate doorway | neighbourhood neighborhood community | vegetable veggie veg |
    lamp light | mrs ms | think believe reckon | leave depart | rabbit bunny | walk stroll | run jog | jump leap |
    smile grin | tall high | old ancient elderly senior | mountain hill | cold chilly freeze | convenient handy
    practical | queue line | bring take | say tell | find discover | important matter | enough sufficient | goods
    product item merchandise | damage harm | reduce cut lower decrease slice chop | build construct | hold host
    organise | attend join participate | show display screen | worry concern anxious | remember recall | plan intend |
    now currently | recently lately | still yet | together jointly | crowded packed | immediately instantly | factory
    plant | ban forbid prohibit | busy hectic | send post | hate dislike detest loathe | painter artist | move budge |
    box crate case carton | man guy bloke fellow | woman lady | thing stuff | awful terrible dreadful horrible |
    hungry starving famished | glasses spectacles specs | sweet candy | biscuit cookie | pavement sidewalk | lorry
    truck | tap faucet | wardrobe closet cupboard | motorway highway | timetable schedule | fire blaze | earthquake
    quake | fog mist | injured wounded | cure heal | surgery operation | injection jab | pill tablet | doctor
    physician doc | free complimentary | hike trek | beach shore seaside | scenery landscape | sunrise dawn | path
    trail track | stone rock | wet soaked damp drenched | smell scent | prize award | victory triumph | fan supporter
    | rule law regulation | task chore | goal aim target objective purpose | method technique | risk danger | benefit
    advantage | skill ability talent | habit custom | contain include comprise | own possess belong | rent lease |
    quit resign stop | practise rehearse train | solve resolve settle | refuse reject decline | argue quarrel | search
    seek | hide conceal | mix blend stir | roast grill barbecue bbq | helicopter chopper | snack nibble | teenager
    teen adolescent | headmaster headteacher | baby infant | thief burglar robber | novel book | melody tune | invite
    invitation | planet earth | environment nature | stubborn obstinate | polite courteous | rude impolite | shy timid
    | lazy idle | brave courageous | honest sincere | strict stern severe | gentle soft | careful cautious | modern
    contemporary | special particular | real genuine authentic true | empty vacant | narrow tight | pair couple |
    amount quantity | top summit peak | edge side | middle centre center | countryside rural | village hamlet |
    harbour port | lawn grass | video clip
  `,
  fr: `
    pouvoir peux peut peuvent pouvons pouvez | devoir dois doit doivent devons devez falloir faut fallait faudra
    faudrait | beaucoup plein nombreux tas énormément | professeur prof enseignant maître maîtresse instituteur
    institutrice | téléphone portable mobile smartphone cellulaire | vouloir souhaiter envie | travail boulot job
    bosser emploi poste métier taf | grandpère papy pépé papi | grandmère mamie mamy | entreprise société boîte
    firme compagnie | chinois mandarin | apprendre étudier | pékin beijing | enfant gosse gamin môme petit bambin
    mioche | vite rapide dépêcher | finir terminer achever | beau joli magnifique superbe splendide | ancien vieux âgé
    senior | livre bouquin ouvrage roman | cours classe leçon | gens personne | yuan kuai rmb | grand gros immense
    énorme géant gigantesque | servir utiliser employer | internet net web ligne | médecin docteur toubib | dehors
    extérieur | aussi également | magasin boutique | voiture auto bagnole véhicule | chambre pièce | université fac
    faculté | habiter vivre loger résider | ami copain pote copine | rue route | concours compétition | amener emmener
    conduire | parler discuter bavarder | instant moment | football foot | caractère sinogramme idéogramme hanzi | bon
    délicieux savoureux excellent | ordinateur pc ordi | manger dîner | minute min | billet ticket place | bâtiment
    immeuble | ravioli jiaozi | rentrer revenir | coucher dormir | encore toujours | chercher rechercher | télévision
    télé tv | facile simple | vélo bicyclette | davantage plus | genre type | souvent fréquemment régulièrement |
    immédiatement aussitôt | lentement doucement | content heureux joyeux enchanté ravi | calme tranquille silencieux
    | endroit lieu coin | directeur manager responsable gérant patron chef | femme épouse dame nana | mari époux |
    pareil identique même | choisir sélectionner | surtout principalement essentiellement majoritairement | fatigué
    épuisé crevé | médicament remède médoc | anniversaire anniv | bagage valise | vêtement fringue tenue | canapé sofa
    | difficile dur compliqué | rivière fleuve | examen contrôle test exam partiel | auteur écrivain | presque
    quasiment | aimer adorer plaire apprécier | parfois quelquefois | courriel mail email | frigo réfrigérateur |
    restaurant resto | cinéma ciné | appartement appart | maison domicile | marrant drôle amusant rigolo | intelligent
    malin rusé | aller rendre | cesser arrêter | gentil sympa sympathique | réparer arranger | malade souffrant |
    colis paquet | peur effrayer | amérique usa états | angleterre royaume bretagne | pull chandail tricot | cartable
    sac | permettre laisser autoriser | ranger nettoyer | recevoir obtenir | mince maigre | riche aisé | triste
    malheureux | intéressant passionnant | ennuyeux barbant | correct juste exact | mignon adorable | cadeau présent |
    prix tarif récompense | salaire paie | histoire récit conte | idée opinion avis | raison cause motif | argent sous
    fric | image photo photographie | problème souci difficulté | environ approximativement | finalement enfin |
    habitude généralement normalement habituellement coutume | soudain soudainement brusquement | probablement
    sûrement | quitter partir | bruyant bruit | police policier flic | collègue confrère | boisson boire | disparaître
    disparu | offrir donner | collectionner collection | dessin peinture tableau | vent venteux | ensoleillé soleil |
    clair dégagé | très hyper extrêmement | exiger nécessiter requérir | coûter valoir | près proche | seulement
    uniquement exclusivement | commencer débuter démarrer | célèbre connu réputé renommé fameux | maintenant désormais
    actuellement | kilomètre km | kilo kg kilogramme | gare station | usine fabrique | attention prudence gaffe |
    diminuer réduire baisser | provoquer entraîner | construire bâtir | remporter gagner | créer fonder instaurer
    établir | complètement totalement entièrement | toilette wc | navire bateau | circulation trafic | abîmer
    endommager | perdre égarer | pratique commode | erreur faute | enfuir sauver filer échapper | tête crâne | lumière
    lampe | essayer tenter | vrai véritable authentique | rédaction rédac | temps météo | imperméable imper | avion
    vol | fête soirée | nécessaire besoin | voir regarder | crucial décisif capital déterminant | ado adolescent |
    tomber chuter | gâcher gaspiller | lapin lièvre | envoyer expédier | détester haïr | occupé débordé | homme
    monsieur mec gars | chose truc machin | affreux horrible terrible | jeter lancer balancer | bonbon sucrerie |
    gâteau pâtisserie | placard armoire | incendie feu | séisme tremblement | brouillard brume | guérir soigner |
    opération intervention chirurgie | piqûre injection | comprimé cachet pilule | randonnée balade promenade |
    paysage panorama | aube aurore | chemin sentier | pierre caillou roche | mouillé trempé humide | odeur parfum |
    supporter supporteur fan | règle règlement loi | but objectif | méthode technique | risque danger | capacité
    compétence talent | contenir inclure | posséder détenir | refuser rejeter | disputer quereller engueuler | cacher
    dissimuler | mélanger mêler | couper trancher découper | griller rôtir | hélicoptère hélico | bébé nourrisson |
    voleur cambrioleur | environnement nature | planète terre | évoluer développer | têtu obstiné | poli courtois |
    malpoli impoli | paresseux fainéant flemmard | courageux brave | honnête sincère | sévère strict | moderne
    contemporain | spécial particulier | cassé brisé | sommet cime | bord côté rive | milieu centre | campagne rural |
    pelouse gazon herbe | batterie pile | message texto sms | vidéo clip | infirmier infirmière | doudoune manteau |
    chemise chemisier | chaussure godasse | bouchon embouteillage | essence carburant | voyageur passager | vacances
    congé | réveiller lever | blague plaisanterie | rigoler rire | crier hurler | chuchoter murmurer | raconter
    relater |  remarquer apercevoir | trouver dénicher | ramasser cueillir | porter transporter |
    monter grimper escalader gravir | nager baigner | sauter bondir | fort costaud | bête stupide idiot | fou dingue
    cinglé | invité convive | hôtel auberge
  `,
};

/** Light words have no endings, though others may begin like them: « par » is no form of « partir ». */
export const ownStem = (word: string, language: Foreign): string =>
  isLight(word, language) ? word : stemOf(word, language);

/**
 * Maps the stem of each listed word to the stem of the first word in its set. The keys are made by
 * `ownStem`, as `rootOf` is asked for stems and not for words as typed. With “buy purchase”, both
 * stems lead to that of “buy”, so that an answer with “purchase” has what a way with “buy” asks
 * for: `saysIn` in ways.ts takes the root on both sides before it compares. Its check for slips
 * sees the bare stems instead, so a mistyped synonym of the word asked for isn't found by way of
 * its set.
 */
const readRoots = (language: Foreign) =>
  new Map(
    sets[language].split('|').flatMap((set) => {
      // Trimming has to come before splitting. The sets have blanks around their bars, and “ buy
      // purchase ” would otherwise be split into an empty word, “buy”, “purchase” and another
      // empty one. The empty word would then come first and lend its stem to the set, and as this
      // would happen to nearly all sets, words that have nothing in common would get one root and
      // pass for one another. Splitting at any run of blanks also takes care of line breaks,
      // indents and double blanks within the lists.
      const stems = set
        .trim()
        .split(/\s+/)
        .map((word) => ownStem(word, language));
      // The first stem is paired with itself, too. That matters when an earlier set has it as
      // well: the later pair replaces the earlier one, so the word that leads a set stays with it
      // unless a still later set takes it away. Splitting gives at least one piece even for an
      // empty set, so there is always a first stem, and an empty set does no more than map its one
      // stem to itself. Two words with the same stem just give the same pair twice. Without `as
      // const` the pairs would be typed as arrays of any length, which `Map` doesn't accept.
      return stems.map((stem) => [stem, stems[0]!] as const);
    }),
  );
/**
 * Each language has a map of its own, because the same letters may say different things: “coin”
 * goes with “lieu” and “endroit” in French, while no English set has it, so there it stays as it
 * is. `rootOf` asks for the map at every single word that is compared, and reading the lists means
 * finding the stem of each word in them, which is too much work to repeat every time. What isn't
 * in the map comes back unchanged from `rootOf`, and ways.ts needs this: it also asks for numbers
 * such as “90” and for its sign of denial, which must only match themselves. So keep both out of
 * the sets.
 */
const roots = { fr: once(() => readRoots('fr')), en: once(() => readRoots('en')) };

/** One stem for all words that say the same. */
export const rootOf = (stem: string, language: Foreign): string => roots[language]().get(stem) ?? stem;

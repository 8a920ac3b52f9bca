/** Which French and English words belong together, where their endings don’t tell. */
export type Foreign = 'fr' | 'en';

/** Forms of one and the same word that share no beginning, and words that go back to one another. */
export const related: Record<Foreign, string> = {
  en: `
    be is are was were been being am s re m | have has had having ve d | do does did doing done | buy bought | get
    gets got gotten getting | see saw seen sight | write wrote written | eat ate eaten | drink drank drunk | take took
    taken | give gave given | come came | go went gone | say said | tell told | think thought | teach taught | bring
    brought | catch caught | fall fell fallen | feel felt | find found | forget forgot forgotten | hear heard | hold
    held | keep kept | know knew known knowledge | leave left | lose lost loss | make made | meet met | pay paid
    payment | run ran | sell sold sale | send sent | sing sang sung song | sit sat seat | sleep slept asleep | speak
    spoke spoken speech | spend spent | stand stood | swim swam swum | wake woke woken awake | wear wore worn | win
    won | build built | choose chose chosen choice | drive drove driven | break broke broken | fly flew flown flight |
    grow grew grown growth | draw drew drawn | ride rode ridden | raise rise rose risen | shake shook | steal stole
    stolen | throw threw thrown | understand understood | begin began begun | become became | lend lent | worry
    worried | child children | man men | woman women | foot feet | tooth teeth | mouse mice | live life alive | decide
    decision | die dead death died dying | bear born birth | ill illness | mum mom mother | dad father | grandpa
    grandfather grandad granddad | grandma grandmother granny | favourite favorite | neighbour neighbor | colour color
    | centre center central | theatre theater | metre meter | kilometre kilometer | good better best | bad worse worst
    | far further farther | phone telephone | tv television telly | fridge refrigerator | exam examination | maths
    mathematics | photo photograph | organise organize organization organisation | realise realize | recognise
    recognize | apologise apologize | grey gray | jewellery jewelry | lie lay lying | tie tying | please pleasure |
    marry marriage wedding | arrive arrival | different difference | important importance | safe safety | able ability
    | strong strength | long length | deep depth | wide width | high height | warm warmth | true truth | danger
    dangerous | success succeed | advise advice | believe belief | free freedom | practise practice | prepare
    preparation | invite invitation | explain explanation | discuss discussion | produce production product | pollute
    pollution | participate participation | celebrate celebration | compete competition | perform performance |
    protect protection protective | introduce introduction | pronounce pronunciation | economy economic | tradition
    traditional | nature natural | culture cultural | region regional | nation national | tear tore torn | undergo
    underwent | bend bent | dig dug | strike struck stricken | freeze froze frozen | sting stung | sink sank sunk |
    kneel knelt | spit spat | repay repaid | smell smelt | spoil spoilt | flee fled | rebuild rebuilt | hang hung |
    lead led | light lit | hide hidden | bite bitten | blow blew blown | ring rang rung | stick stuck | sweep swept |
    shine shone | shoot shot | swing swung | swear swore sworn | wind wound | deal dealt | feed fed | fight fought |
    forgive forgave forgiven | seek sought | dream dreamt | learn learnt | burn burnt | lean leant | spell spelt |
    visit visitor | hunger hungry | anger angry angrier | beauty beautiful | science scientific | art artistic | music
    musical | politics political | medicine medical | north northern | south southern | east eastern | west western |
    europe european | wood wooden | gold golden | week weekly | month monthly | year yearly | compare comparison |
    attract attraction attractive | invent invention | describe description | suggest suggestion | translate
    translation | educate education educational | connect connection | communicate communication | inform information
    | possible possibility | popular popularity | secure security | curious curiosity | prove proof | weigh weight |
    solve solution | permit permission | vary variety various | refuse refusal | appear appearance | sign signature |
    fail failure | mix mixture | taste tastier tastiest | happy happier happiest happiness | heavy heavier heaviest |
    funny funnier funniest | pretty prettier prettiest | dirty dirtier dirtiest | noisy noisier noisily | healthy
    healthier | lucky luckier luckily | busier busy | peace peaceful | power powerful | fame famous | value valuable |
    comfort comfortable | enjoy enjoyable | environment environmental | history historical historic | industry
    industrial | finance financial | relax relaxation | excite excitement | bore boredom | agree agreement | move
    movement | improve improvement | arrange arrangement | announce announcement | retire retirement | observe
    observation | operate operation | reserve reservation | imagine imagination | recommend recommendation | transport
    transportation | collect collection | select selection | elect election | correct correction correctly | instruct
    instruction | construct construction | reduce reduction | exist existence | assist assistance | guide guidance |
    complain complaint | deliver delivery | discover discovery | recover recovery | approve approval | propose
    proposal | survive survival | bury burial
  `,
  fr: `
    être est es suis sommes êtes sont étant était étaient étais étions étiez sera serai seras seront serez soit sois
    soient soyez serait | avoir ai as a avons avez ont avait avaient avais eu eue aura aurai auras auront aurait ayant
    | faire fais fait font fera feront fasse | aller vais vas va allons allez vont allait ira iront aille | pouvoir
    peux peut peuvent pouvons pu pourrai pourront puisse | devoir dois doit doivent devons dû devrai devront | valoir
    vaut valait vaudra | plaire plaît plais | voir vois voit voyons vu vus vue verrai verront | prendre prends prenons
    pris prendront | partir pars départ | apprendre apprends apprenons appris apprendront apprentissage | mettre mets
    mis mettront | lire lis lu lus lue liront lecture lecteur | dormir dors dort sommeil | boire bois boit buvons
    boivent bu bue boiront | écrire écris écrit écrivons écriture | rendre rends rendu rendront | venir viens vient
    venu viendrai viendront | vivre vis vit vivons vécu vivront vie | dire dis dit diront | arriver arrive | savoir
    sais sait savons su sus sue saurai sauront sache | répondre réponds répondu répondront réponse | servir sers sert
    | sortir sors | suivre suit suivons suivront | tenir tiens tient tenu tiendrai tiendront | comprendre comprends
    comprenons compris comprendront compréhension | construire construis construit construction | entendre entends
    entendu entendront | présenter présente | devenir deviens devient devenu deviendrai deviendront | ouvrir ouvert
    ouverture | retirer retirons | obtenir obtiens obtient obtenu obtiendrai obtiendront | perdre perds perdu perdront
    perte | conduire conduis conduit | remplir remplit remplissions | récupérer récupérons | pleuvoir pleut pleuvent
    plu pleuvra pleuvront pluie pluvieux | remettre remets remis remettront | attendre attends attendu attendront
    attente | découvrir découvert | courir couru courront course coureur | revenir reviens revient revenu reviendrai
    reviendront | sourire souris sourit sourient | asseoir assois assoit assoyons assoient assise assoirai | couvrir
    couvert | endormir endors endort | inscrire inscris inscrit inscrivons inscription | naître nais naît naissons né
    nés née naîtront naissance | offrir offert | nourrir nourrit nourrissions | réduire réduis réduit | réfléchir
    réfléchit réfléchissions | vérifier vérifie | choisir choisit choisissions choix | connaître connais connaissons
    connu connaissions connaîtront | recevoir reçois reçoit recevons reçoivent reçu recevrai recevront reçoive
    réception | rire ris rit rions riez rient ri riait riions riaient riront rie riant | admirer admirons | atteindre
    atteins atteint atteignons atteindront | bâtir bâtissions | réagir réagit réagissions | convertir convertit
    convertissions | cuire cuis cuit cuiront cuisson | descendre descends descendu descendront descente | décrire
    décris décrit décrivons | finir finit finissions | mordre mords mordu mordront | paraître parais paraissons paru
    paraissions paraîtront | parcourir parcourt parcouru parcourront | prévenir préviens prévient prévenu préviendrai
    préviendront | ralentir ralentit ralentissions | repérer repérons | revoir revois revoit revoyons revoient revu
    reverrai reverront | résoudre résous résout résolvons résoudront | souvenir souviens souvient souvenu souviendrai
    souviendront | vendre vends vendu vendront vente | apercevoir aperçois aperçoit apercevons aperçoivent aperçu
    apercevrai apercevront aperçoive | apprécier apprécie | battre bats battu battront | fournir fournit fournissions
    | guérir guérit guérissions guérison | poursuivre poursuis poursuit poursuivons poursuivront | produire produis
    produit production | remercier remercie | transmettre transmets transmis transmettront | agir agis agit agissons
    agiront | combattre combats combattu combattront | croire crois croit croyons croient cru | disparaître disparais
    disparaissons disparu disparaissions disparaîtront | envoyer envoie envoient enverrai enverront | fondre fonds
    fondu fondront | marier marie mariage | nettoyer nettoie nettoient nettoyage | nuire nuis nuit nuiront | oublier
    oublie | permettre permets permis permettront permission | promouvoir promeus promeut promouvons promeuvent promu
    promouvrai promouvront | refaire refais refont refasse | saisir saisissions | sentir sens | souffrir souffert |
    subvenir subviens subvient subvenu subviendrai subviendront | éteindre éteins éteint éteignons éteindront |
    abattre abats abattu abattront | accroître accrois accroît accroissons accrû accroissions accroîtront | apparaître
    apparais apparaissons apparu apparaissions apparaîtront | bénéficier bénéficie | contenir contiens contient
    contenu contiendrai contiendront | détruire détruis détruit destruction | gravir gravit gravissions | intervenir
    interviens intervient intervenu interviendrai interviendront | joindre joins joint joignons joindront | modifier
    modifie | négocier négocie | percevoir perçois perçoit percevons perçoivent perçu percevrai percevront perçoive |
    rejoindre rejoins rejoint rejoignons rejoindront | relire relis relit relu | représenter représente | ressentir
    ressens | retenir retiens retient retenu retiendrai retiendront | revivre revis revit revivons revécu revivront |
    traduire traduis traduit traduction | édifier édifie | établir établit établissions | accomplir accomplit
    accomplissions | acquérir acquiert acquérons acquièrent acquise acquerront | activer active | agrandir agrandit
    agrandissions | altérer altérons | asphyxier asphyxie | atterrir atterrit atterrissions atterrissage | bouillir
    bous bout | concevoir conçois conçoit concevons conçoivent conçu concevrai concevront conçoive | confier confie |
    côtoyer côtoie côtoient | dépendre dépends dépendu dépendront | détendre détends détendu détendront | employer
    emploie emploient | extraire extrais extrayons extrairai | fainéanter fainéante | insérer insérons | interagir
    interagit interagissions | interrompre interromps interrompt interrompu interrompront | maintenir maintiens
    maintient maintenu maintiendrai maintiendront | manier manie | mourir meurs meurt mort mourront | munir munit
    munissions | orienter oriente | parvenir parviens parvient parvenu parviendrai parviendront | prédire prédis
    prédit | prévoir prévoit prévoyons prévoient prévu | reconnaître reconnais reconnaissons reconnu reconnaissions
    reconnaîtront | refroidir refroidit refroidissions froid | renaître renais renaissons renaissions renaîtront |
    réunir réunit réunissions | salir salit salissions | satisfaire satisfais satisfont satisfasse | soumettre soumets
    soumis soumettront | souscrire souscris souscrit souscrivons | taire tais taît tu tus tue tairont | tendre tends
    tendu tendront | tondre tonds tondu tondront | transcrire transcris transcrit transcrivons | élargir élargit
    élargissions | étendre étends étendu étendront | admettre admets admis admettront | affranchir affranchit
    affranchissions | concourir concourt concouru concourront | conquérir conquiert conquérons conquièrent conquise
    conquerront | débattre débats débattu débattront | défendre défends défendu défendront | définir définit
    définissions | dépeindre dépeins dépeint dépeignons dépeindront | enfreindre enfreins enfreint enfreignons
    enfreindront | enfuir enfuit enfuyons enfuient | enrichir enrichit enrichissions | entretenir entretiens
    entretient entretenu entretiendrai entretiendront | falloir faut fallu fallait faudra faille | frire fris frit
    friront | garantir garantit garantissions | grandir grandit grandissions | interdire interdis interdit
    interdiction | introduire introduis introduit | investir investit investissions | mentir mens | obéir obéit
    obéissions | peindre peins peint peignons peindront peinture peintre | reconduire reconduis reconduit | recouvrir
    recouvert | reprendre reprends reprenons repris reprendront | ressurgir ressurgit ressurgissions | retransmettre
    retransmets retransmis retransmettront | revaloir revaux revaut revalons revalu revaudrai revaudront revaille |
    réussir réussit réussissions | rôtir rôtit rôtissions | soutenir soutiens soutient soutenu soutiendrai
    soutiendront | subir subit subissions | suffire suffis suffit | surgir surgit surgissions | survivre survis survit
    survivons survécu survivront | séduire séduis séduit | vouloir veux veut voulons veulent voulu voudrai voudront
    veuille | éclaircir éclaircit éclaircissions | éclore éclos éclôt écloront | émettre émets émis émettront | beau
    bel beauté | surprendre surprends surpris surprenant | souhaiter souhaite | nouveau nouvel neuf neuve | vieux
    vieil vieillir vieillesse | long longue longueur | blanc blanche | sec sèche | frais fraîche | doux douce | gros
    grosse | bas basse | fou folle | public publique | œil yeux | cheval chevaux | journal journaux | animal animaux |
    travail travaux travailler travailleur | jour journée | mère maman | père papa | professeur prof | télé télévision
    téléviseur | photo photographie | ordinateur ordi | cinéma ciné | restaurant resto | frigo réfrigérateur | chanter
    chanson chanteur | acheter achat | danser danseur | visiter visiteur | promener promenade | jouer joueur jeu |
    nager nageur natation | fermer fermeture | chaud chaleur | haut hauteur | large largeur | vite vitesse |
    tranquille tranquillité | propre propreté | facile faciliter facilité | important importance | jeune jeunesse |
    gagner gain | payer paiement | diminuer diminution | protéger protection | créer création | expliquer explication
    | discuter discussion | utiliser utilisation | proposer proposition | promettre promesse | joyeux joie | heureux
    bonheur | triste tristesse | fatigué fatigant | intéresser intérêt | aimer amour | haïr haine | pleurer pleurs |
    louer location loyer | voyager voyageur | réparer réparation | laver lavage | dessiner dessin | photographier
    photographe | organiser organisation | décider décision | obliger obligatoire obligation | livrer livraison |
    examiner examen | économiser économie | dangereux danger | silencieux silence | chauffer réchauffer chauffage |
    riche richesse | pauvre pauvreté | libre liberté | traditionnel tradition | historique histoire | mondial monde |
    familial famille | commercial commerce | industriel industrie | artistique art | musical musique | scientifique
    science | touristique tourisme | rapide rapidité | lent lenteur | clair clairement clarté | parfait parfaitement
    perfection | vrai vraiment vérité | possible possibilité | responsable responsabilité | patient patience
    patiemment | fier fierté | curieux curiosité | inquiéter inquiétude | soigner soin | blesser blessure | retourner
    retour | éclairer éclairage | allumer allumage | polluer pollution | croître croissance | exister existence |
    présent présence | absent absence | différent différence | ressembler ressemblance | égal égalité | corriger
    correction | décoller décollage | bouger mouvement
  `,
};

/** Words that share their beginning with others by chance. */
export const alone: Record<Foreign, string> = {
  en: `
    busy busier | ready | new newly | news | story | party | shower | early earlier earliest | army | apply applied
    applying | cute | hate hated | career | tale | site | flower | server | dry drier dried | weary | fine finer | full
    | bitter | goods | mad | theme | many | wine | beer | tired tiring | manner | layer | plane | later | letter | care
    caring | request | harvest | protest | arrest | interest | proceed | breed | mine mining | super | handy | matter matters | movie movies | cookie cookies | custom customs |
    trainers | jumper jumpers | mate mates | wounded | chopper choppers | worker workers | painter painters |
    business businesses | customer customers
  `,
  fr: `
    avion | salle | salé salée | salon | aile | ail | poule | balle | ballon | marron | patron | pâte | patte | jambe |
    vallée | camion | foie | gare gares | garer garé garée garez | repas | station | file | fille | goutte | génération
    | généreux généreuse | base | façon | face | carton | violon | violent violente violence | parent | attention |
    saison | pleurer pleure pleurent pleurait | série | serrer serre | paraître paraît | étude étudier étudie étudient
    étudiant étudiante étudions étudiez étudiait étudiais étudiera | élève | mois | prix | mer | heure | plus | paris |
    voix | devant | cours | bougie | paix | croiser croise croisée | content contente | autre | montre montrer montrent
    | guerre | vers | verre | boîte | vitre | vite | pays | maison | bus | papi papy pépé | fils | prison prisonnier | passion | gêne gêner gênée gênent
    gênant gênante | génie | porte | livre | note | sûre sûrs sécurité sûreté | saisir saisit saisi saisie saisissez
    saisissons | bâtir bâtit | chine | france | marrant marrante | croix | chéri chérie | pension | environ | moment |
    tellement | enfer | visa | vase | compte compter comptez | près | faute fautes | vent vents |
    département départements | peine peines | nation nations | chaleureux chaleureuse chaleureusement | emploi emplois | énorme énormes | environnement
  `,
};

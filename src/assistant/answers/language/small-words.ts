/** Words that a question about any word or sentence is made of, in French and English. */
export const small = new Set(
  `
  a an the this that these those it its one ones is are was were be been am isn't aren't wasn't it's that's there there's i i'm i've
  you your my me we one's he she do does did don't doesn't didn't done have has had can can't could should would shouldn't must
  need needed needs have to of in on at for from with and or not no nor but so if as than when where what what's which who how how's why
  then though too also always again still only just really exactly actually even ever here both all any some same like put puts
  go goes come comes use uses used using say says said saying write writes wrote written writing get got make made mean means meant
  call called tell please bit more well between before after end beginning middle start front back first last second third other another
  word words sentence sentences phrase thing things chinese mandarin teacher speak hear different instead rather than without
  people someone somebody everyone nobody necessary optional possible allowed supposed wrote typed sure quite kind sort doing
  un une le la les l' l'on de des du d' ce c' ca cela c'est c'etait est est-ce etait sont es suis il elle on ils je j' j'ai tu t' t'as te me m'
  moi toi vous nous se s' son sa ses mon ma mes ton ta tes votre y en a as ai ont avoir etre ne n' pas plus que qu' qu'on qu'il quoi
  qui quel quelle quels quelles ou quand comment pourquoi combien si alors donc aussi encore deja toujours jamais seulement juste vraiment
  et mais avec sans pour par dans sur sous entre avant apres devant derriere debut fin milieu place placer place-t-on met mets mettre mis
  met-on peut peux pouvoir peut-on dois doit doit-on faut fallait utilise utiliser utilise-t-on emploie employer sert servir sers dit dis dire dites
  dit-on ecrit ecris ecrire ecrit-on fait faire fais va vais aller aurait fallu besoin ici la-bas ceci meme memes autre autres chose choses
  mot mots phrase phrases chinois mandarin prof obligatoire possible necessaire obligé oblige tout tous toute toutes bien quelqu'un gens
  l'un l'autre l'autre plutot lieu non oui yes yeah
  leave left out drop skip add happen happens time every each many enlever retirer supprimer oublier laisser ajouter fois trop cas
  hi hey salut coucou que mix mixed up confuse confused confonds confondre melange vs forget keep forgetting remember oublie alone seul toute normal
  earth heck hell round way ways side laquelle lequel which trick astuce au aux change changes changer comme slowly slower lentement moins vite doucement again about rien nothing anything us him her them leur nous lui 1 2 savoir sais aimerais voudrais know wondering wonder if si grave`
    .trim()
    .split(/\s+/),
);

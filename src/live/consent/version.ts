/** Of both texts that are agreed to. With another one, earlier agreements no longer count. */
export const version = 'v1-2026-11-26';

/** What a learner agrees to by the recording box. Its digest is stored with each answer, whatever language was shown. */
export const recordingText = [
  `Enregistrement du cours : consentement (${version}).`,
  'Qui voit : le professeur du cours, et l equipe KorvaNest pour le support technique. Aucun autre eleve, aucun public, aucune indexation.',
  'Duree : 12 mois a compter du cours, puis suppression automatique.',
  'Suppression : demande par email (page Contact) ou au professeur ; effective sous 30 jours, sans supprimer le compte ni les reservations.',
  'Refus possible : le cours a lieu normalement, sans enregistrement et sans replay. Un refus ou un retrait est enregistre comme une acceptation.',
].join('\n');

/** What a guardian agrees to. */
export const guardianText = [
  `Autorisation parentale KorvaNest (${version}).`,
  'Je suis le parent ou le tuteur legal de l eleve mineur et j autorise sa participation aux cours reserves sur KorvaNest.',
  'J autorise egalement l enregistrement du cours si l eleve l accepte ; sans son accord, aucun enregistrement.',
  'Aucune publication, aucun partage, aucun usage marketing.',
  'Je peux retirer cet accord a tout moment ; les cours suivants sont alors bloques jusqu a un nouvel accord.',
].join('\n');

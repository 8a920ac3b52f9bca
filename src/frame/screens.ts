/** The screens that a learner can look for, in the order in which one meets them. Their texts stand under `screens`. */
export const screens = {
  home: '/index.html',
  learn: '/pages/learn.html',
  path: '/learn/learning-path.html',
  level: '/learn/level-center.html',
  lessons: '/learn/lecons.html',
  // Without a part of the book, its address goes on with the lesson that the learner is in.
  textbook: '/learn/textbook.html#dialogues',
  training: '/learn/training.html',
  games: '/learn/language-games.html',
  errorBook: '/learn/error-book.html',
  reference: '/learn/officiel-vocabulaire.html',
  characters: '/learn/officiel-caracteres.html',
  grammar: '/learn/officiel-grammaire.html',
  aiTeacher: '/learn/ai-teacher.html',
  teachers: '/learn/teachers.html',
  exams: '/learn/exam-prep.html',
  papers: '/learn/exams.html',
  assistant: '/pages/assistant.html',
  discover: '/pages/discover.html',
  services: '/pages/publish.html',
  messages: '/pages/messages.html',
  profile: '/pages/profile.html',
  feedback: '/user_feedback.html',
} as const;

export type Screen = keyof typeof screens;

/** What people call what they find there, besides the texts of a screen. */
export const alsoCalled: Partial<Record<Screen, string>> = {
  level: 'placement test, level test, test de niveau, quel niveau, find my level, 水平测试',
  lessons: 'cours, class, course, unité, unit, débuter, begin, start',
  training: 'exercices, exercises, drills, practice, flashcards, réviser, revision, écoute, listening',
  errorBook: 'fautes, mes erreurs, mistakes, wrong answers',
  reference: 'liste de mots, word list, dictionnaire, dictionary, vocabulary',
  characters: 'hanzi, strokes, ordre des traits, stroke order, écrire, write, radicals',
  grammar:
    'measure words, classifiers, spécificatifs, classificateurs, word order, tenses, temps, particules, particles',
  aiTeacher: 'parler, conversation, speak, chat, talk, prononciation, pronunciation',
  teachers: 'tutor, prof, real teacher, book a lesson, réserver, live, vidéo, video',
  exams: 'HSK, mock exam, test, annales',
  papers: 'HSK, mock exam, test, annales',
  assistant: 'question, aide, help, traduire, translate',
  services: 'fournisseur, supplier, usine, factory, import, interprète, interpreter',
  profile:
    'langue, language, changer de niveau, change level, se déconnecter, déconnexion, sign out, log out, login, connexion, settings, réglages, paramètres',
  feedback:
    'mot de passe, password, supprimer mon compte, delete my account, bug, problème, problem, support, contact',
};

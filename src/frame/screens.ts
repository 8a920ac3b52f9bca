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

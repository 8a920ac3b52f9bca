/*
 * Fills the table of lesson offers with example teachers. The list below holds what differs
 * between them, and `openSampleTeachers` adds the defaults, an address and a picture path made
 * from `picture`, and a note on where the teacher's link arrives. It can run again on the same
 * database: a teacher who is there already is updated, not added twice.
 */
import type { LocalisedText } from '../src/lib/locale.ts';
import type { Database } from './database.ts';

const week = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'];
/**
 * Gives several days the same hours: `on('Tue Thu', '16:00-22:00')` makes "Tue 16:00-22:00" and
 * "Thu 16:00-22:00". The days are parted by exactly one space.
 */
const on = (days: string, hours: string) => days.split(' ').map((day) => `${day} ${hours}`);

/**
 * What is written down for each teacher. `minutes` and `notice` may be left out and are then 30
 * and 1.
 */
type Teacher = {
  name: string;
  /**
   * Names the image file and the mail address alike, so it must differ between teachers. With a
   * new value, the next run adds another teacher beside the old one.
   */
  picture: string;
  languages: string[];
  hours: string[];
  minutes?: number;
  notice?: number;
  /**
   * Every language is required, since the note in `link` is added to each text under the same key.
   */
  about: Required<LocalisedText>;
};

/** The first has time at once, day and night, so that a newcomer can see both sides of a lesson. */
const teachers: Teacher[] = [
  {
    name: 'Lin Yue 林月',
    picture: 'lin-yue',
    languages: ['fr', 'en'],
    hours: week.map((day) => `${day} 00:00-24:00`),
    minutes: 15,
    notice: 0,
    about: {
      fr: 'Je suis là jour et nuit, pour essayer un cours tout de suite.',
      en: 'I am here day and night, for trying a lesson at once.',
      'zh-CN': '我全天都在，你可以马上试一节课。',
    },
  },
  {
    name: 'Zhou Ming 周明',
    picture: 'zhou-ming',
    languages: ['fr'],
    hours: [...on('Mon Tue Wed Thu Fri', '18:00-21:00'), ...on('Sat Sun', '15:00-18:00')],
    about: {
      fr: 'Je commence par ce que tu sais déjà dire. On parle dès la première minute, même avec dix mots.',
      en: 'I begin with what you can already say. We talk from the first minute, even with ten words.',
      'zh-CN': '我从你已经会说的开始。哪怕只有十个词，第一分钟就开口说。',
    },
  },
  {
    name: 'Chen Jing 陈静',
    picture: 'chen-jing',
    languages: ['en'],
    hours: on('Tue Thu Sat', '16:00-22:00'),
    about: {
      fr: 'Les tons et la prononciation d’abord : on écoute, on répète, on compare.',
      en: 'Tones and pronunciation first: we listen, repeat and compare.',
      'zh-CN': '先练声调和发音：听、跟读、对比。',
    },
  },
  {
    name: 'Wu Hao 吴浩',
    picture: 'wu-hao',
    languages: ['fr', 'en'],
    hours: [...on('Mon Wed Fri', '07:00-10:00'), ...on('Sun', '19:00-22:00')],
    about: {
      fr: 'Je prépare au HSK : les questions qui trompent, et le temps qui passe vite.',
      en: 'I prepare learners for the HSK: the questions that mislead, and the time that flies.',
      'zh-CN': '我帮你准备 HSK：容易出错的题目，还有时间安排。',
    },
  },
  {
    name: 'Su Lan 苏兰',
    picture: 'su-lan',
    languages: ['fr', 'en'],
    hours: on('Wed Sat Sun', '15:00-20:00'),
    about: {
      fr: 'Des cours pour les enfants et les adolescents, avec des images et des jeux.',
      en: 'Lessons for children and teenagers, with pictures and games.',
      'zh-CN': '为儿童和青少年上课，有图片，也有游戏。',
    },
  },
];

/** Where somebody who plays the teacher, too, finds the teacher's way in. */
const link: Required<LocalisedText> = {
  fr: 'Exemple : le lien du professeur arrive dans la boîte aux lettres locale, /dev/mail.',
  en: 'Example: the teacher’s link arrives in the local mailbox, /dev/mail.',
  'zh-CN': '示例：老师的链接会发到本地邮箱 /dev/mail。',
};

/** Teachers to try lessons with on this machine. A release has only those whom the team enters. */
export async function openSampleTeachers(database: Database): Promise<void> {
  for (const { name, picture, languages, hours, minutes = 30, notice = 1, about } of teachers)
    await database.query(
      `insert into lesson_offer (name, email, picture, languages, hours, minutes, notice, about, sample)
       values ($1, $2, $3, $4, $5, $6, $7, $8, true)
       on conflict (email) do update set (name, picture, languages, hours, minutes, notice, about) =
         (excluded.name, excluded.picture, excluded.languages, excluded.hours, excluded.minutes, excluded.notice, excluded.about)`,
      [
        name,
        `${picture}@example.com`,
        `/images/teachers/${picture}.svg`,
        languages,
        hours,
        minutes,
        notice,
        JSON.stringify(
          Object.fromEntries(
            Object.entries(about).map(([language, text]) => [
              language,
              `${text}\n${link[language as keyof typeof link]}`,
            ]),
          ),
        ),
      ],
    );
}

/*
 * Holds the words of the form for birth year and guardian, one set per language. `korvaAge` picks
 * a set by the widget's language when it builds the form and again when it names what is missing.
 * The types demand every entry in each language, so a new text has to be written for all of them.
 */
import type { Language } from '@/lib/locale';

type AgeTexts = {
  year: string;
  yearHint: string;
  minor: string;
  relation: string;
  /**
   * The keys are also the values of the options and are stored as the relation, so they have to
   * agree with `relations` in the widget.
   */
  rel: Record<'parent' | 'tuteur' | 'autre', string>;
  contact: string;
  contactHint: string;
  /**
   * Ticking the box with this label is what counts as the agreement.
   */
  box: string;
  more: string;
  /**
   * Returned as the reason that blocks a booking, like `needGuardian`; it must not be empty, since
   * an empty reason lets the booking through.
   */
  needYear: string;
  needGuardian: string;
};

export const ageTexts: Record<Language, AgeTexts> = {
  fr: {
    year: 'Année de naissance',
    yearHint: 'Pour vérifier l’âge (jamais la date complète).',
    minor: 'Élève mineur : l’accord d’un parent ou tuteur est obligatoire avant le premier cours.',
    relation: 'Lien',
    rel: { parent: 'Parent', tuteur: 'Tuteur légal', autre: 'Autre' },
    contact: 'Contact du tuteur (e-mail ou téléphone)',
    contactHint: 'Facultatif, mais recommandé pour confirmer ou retirer l’accord.',
    box: 'Je suis le parent ou le tuteur légal et j’autorise les cours de cet élève.',
    more: 'Lire l’autorisation parentale',
    needYear: 'Indique ton année de naissance.',
    needGuardian: 'Un élève de moins de 18 ans a besoin de l’accord d’un parent ou tuteur.',
  },
  zh: {
    year: '出生年份',
    yearHint: '仅用于判断年龄（不需要完整生日）。',
    minor: '未满 18 岁：首次上课前必须获得家长或监护人同意。',
    relation: '关系',
    rel: { parent: '父母', tuteur: '法定监护人', autre: '其他' },
    contact: '监护人联系方式（邮箱或电话）',
    contactHint: '可选，但建议填写，便于确认或撤回授权。',
    box: '我是家长或法定监护人，我同意该学生上课。',
    more: '阅读家长授权说明',
    needYear: '请填写出生年份。',
    needGuardian: '未满 18 岁的学生需要家长或监护人同意。',
  },
  en: {
    year: 'Birth year',
    yearHint: 'To check age only (never the full date).',
    minor: 'Student under 18: a parent or guardian must agree before the first lesson.',
    relation: 'Relationship',
    rel: { parent: 'Parent', tuteur: 'Legal guardian', autre: 'Other' },
    contact: 'Guardian contact (email or phone)',
    contactHint: 'Optional, but recommended to confirm or withdraw.',
    box: 'I am the parent or legal guardian and I authorise this student’s lessons.',
    more: 'Read the parental authorisation',
    needYear: 'Enter your birth year.',
    needGuardian: 'A student under 18 needs a parent or guardian’s consent.',
  },
};

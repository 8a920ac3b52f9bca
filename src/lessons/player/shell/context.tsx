/** Says which lesson one is in. */
import type { LessonRecord } from '../../lesson';

/**
 * Without a level this is empty, so that `lessonMetaText` can drop it instead of leaving a bare
 * prefix.
 */
const levelText = ({ level }: LessonRecord) => (level ? `HSK ${level}` : '');
const numberText = ({ lesson }: LessonRecord) => (lesson ? `Leçon ${lesson}` : '');

/**
 * Level 1 and lesson 3 give `HSK 1 · Leçon 3`; with no level it is `Leçon 3`, without a stray dot.
 */
export const lessonMetaText = (lesson: LessonRecord): string =>
  [levelText(lesson), numberText(lesson)].filter(Boolean).join(' · ');
export const lessonTitleText = ({ title_fr, title_zh }: LessonRecord): string =>
  title_fr || title_zh || 'Leçon';

/**
 * Stands only beside a French title. Where there is none, `lessonTitleText` already falls back to
 * the Chinese one, which would then appear twice.
 */
const ChineseTitle = ({ of: { title_fr, title_zh } }: { of: LessonRecord }) =>
  title_zh && title_fr ? (
    <span class="hanzi soft" lang="zh-CN">
      {title_zh}
    </span>
  ) : null;

export const Context = ({ of: lesson }: { of: LessonRecord }) => (
  <div class="lm-context" role="group" aria-label="Contexte de la leçon">
    <span class="badge">{levelText(lesson)}</span>
    <span class="badge">{numberText(lesson)}</span>
    <span>
      {lessonTitleText(lesson)} <ChineseTitle of={lesson} />
    </span>
  </div>
);

export const ContextStrip = ({ of: lesson }: { of: LessonRecord }) => (
  <p class="lm-strip small soft" role="group" aria-label="Contexte de la leçon">
    <strong>{lessonMetaText(lesson)}</strong> {lessonTitleText(lesson)} <ChineseTitle of={lesson} />
  </p>
);

/** Stands on everything that is sample content. */
export const DemoBanner = () => (
  <p class="note" role="note">
    🧪 Contenu de démonstration : un exemple fictif, en attendant le vrai.
  </p>
);

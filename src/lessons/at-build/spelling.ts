import { shown } from '@/syllabus/at-build/cut';
import { pinyinOf } from '@/syllabus/at-build/pinyin';
import { syllablesOf } from '@/syllabus/at-build/syllables';

/** The pinyin of a text with a blank after each character's, to stand above them one by one. */
export function pinyinByCharacter(source: string, level: number): string {
  const runs = shown(source).split(/[^\u4e00-\u9fff]+/);
  const said = pinyinOf(source, level).split(/[.,?!:;"…《》]+/);
  const parts = runs.filter(Boolean);
  const sounds = said.map((run) => run.trim()).filter(Boolean);
  const syllables = parts.flatMap((run, i) => syllablesOf(run, sounds[i] ?? '') ?? ['?']);
  return syllables.join(' ');
}

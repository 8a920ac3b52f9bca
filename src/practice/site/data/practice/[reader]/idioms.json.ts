import { ownTexts } from '@/practice/at-build/files';
import { idiomsFor } from '@/practice/at-build/idioms';
import { forReaders } from '@/practice/at-build/readers';
import { officialFiles } from '@/syllabus/base';

export const reads = [...officialFiles, ...ownTexts];
export default forReaders(idiomsFor);

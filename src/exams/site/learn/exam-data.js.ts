import { catalogueData } from '@/exams/at-build/catalogue-data';
import { createCatalogue } from '@/exams/catalogue/catalogue';
import { grammarFiles, officialFiles } from '@/syllabus/base';

export const reads = [...officialFiles, ...grammarFiles];
export default `window.ExamData = (${createCatalogue})(${JSON.stringify(catalogueData())});\n`;

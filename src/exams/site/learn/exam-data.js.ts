import { catalogueData } from '@/exams/at-build/catalogue-data';
import { createCatalogue } from '@/exams/catalogue/catalogue';
import { baseFiles } from '@/syllabus/at-build/base';

export const reads = baseFiles;
export default `window.ExamData = (${createCatalogue})(${JSON.stringify(catalogueData())});\n`;

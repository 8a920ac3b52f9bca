/*
 * Writes a script that builds window.ExamData in the browser. The source text of createCatalogue
 * is pasted in and called with the data as JSON, so that function can't use imports or anything
 * else outside its own body.
 */
import { catalogueData } from '@/exams/at-build/catalogue-data';
import { createCatalogue } from '@/exams/catalogue/catalogue';

export default `window.ExamData = (${createCatalogue})(${JSON.stringify(catalogueData())});\n`;

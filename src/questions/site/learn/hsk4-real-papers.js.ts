/*
 * Makes a script that calls the source text of `addPapers` with one paper, under its id, and its
 * questions; that function may use nothing from outside its body.
 */
import { soundTexts } from '@/questions/at-build/texts';
import { realPaper } from '@/questions/hsk4/at-build/real-paper';
import { addPapers } from '@/questions/registry';

const { paper, questions } = realPaper(soundTexts('hsk4').texts);

export default `(${addPapers})(${JSON.stringify({ papers: { [paper.id!]: paper }, questions })});\n`;

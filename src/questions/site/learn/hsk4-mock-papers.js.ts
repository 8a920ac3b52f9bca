/*
 * Builds the HSK 4 mock papers from their texts and makes one script of them, headed by a comment
 * that counts them. The heading holds the time of the build, so two builds differ even when the
 * papers are the same.
 */
import { registryScript } from '@/questions/at-build/registry-script';
import { soundTexts } from '@/questions/at-build/texts';
import { mockPapers } from '@/questions/hsk4/at-build/mock-papers';

const papers = mockPapers(soundTexts('hsk4').texts);
/**
 * One paper without `total_questions` would turn the whole sum into NaN.
 */
const count = papers.reduce((sum, { paper }) => sum + paper.total_questions!, 0);
const told = `/* Written for KorvaNest: ${papers.length} papers, ${count} questions. Made ${new Date().toISOString()}. */\n`;

export default told + registryScript(papers);

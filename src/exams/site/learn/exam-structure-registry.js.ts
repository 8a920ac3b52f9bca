/*
 * Writes a script that sets window.EXAM_REGISTRY to the exam structure as plain JSON data.
 */
import { examStructure } from '@/exams/registry/at-build/structure';

export default `window.EXAM_REGISTRY = ${JSON.stringify(examStructure())};\n`;

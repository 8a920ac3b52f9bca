/*
 * Starts the sentence list screen as soon as the script runs.
 */
import { startSentenceList } from '@/practice/skills/sentence-list/screen';

startSentenceList();

/*
 * Starts the grammar list screen as soon as the script runs.
 */
import { startGrammarList } from '@/practice/grammar/list/screen';

startGrammarList();

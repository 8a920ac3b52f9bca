/*
 * Puts the shell class itself on the window; a page starts it with `new`.
 */
import { PracticeShell } from '@/practice/shell/shell';

window.PracticeShell = PracticeShell;

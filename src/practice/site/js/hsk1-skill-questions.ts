/*
 * Starts the skill questions screen as soon as the script runs.
 */
import { startSkills } from '@/practice/skills/screen';

startSkills();

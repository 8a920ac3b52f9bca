/*
 * Runs the first-visit greeting as soon as the script is loaded.
 */
import { greetFirstVisit } from '@/home/first-visit/screen';

greetFirstVisit();

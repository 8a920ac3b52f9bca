/*
 * Starts the listening practice screen as soon as the script runs.
 */
import { startListening } from '@/practice/listening/screen';

startListening();

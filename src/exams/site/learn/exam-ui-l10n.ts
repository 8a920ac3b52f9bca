/*
 * Starts the localiser of the exam pages as soon as the script loads.
 */
import { startLocaliser } from '@/exams/centre/localiser';

startLocaliser();

/*
 * Shows the training steps in the page's element "training" as soon as the script runs.
 */
import { byId } from '@/lib/page/by-id';
import { showTraining } from './screen';

showTraining(byId('training'));

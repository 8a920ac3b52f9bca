import { byId } from '@/lib/by-id';
import { showTraining } from './screen';

showTraining(byId('training'));

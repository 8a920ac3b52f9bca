import { byId } from '@/lib/by-id';
import { showTypes } from './choice';

showTypes(byId('trainingTypes'));

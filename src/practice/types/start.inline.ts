import { byId } from '@/lib/by-id';
import { showTypes } from './screen';

showTypes(byId('trainingTypes'));

import { byId } from '@/lib/by-id';
import { showTextbook } from './screen';

showTextbook(byId('textbook'));

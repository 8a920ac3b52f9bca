import { byId } from '@/lib/by-id';
import { showResult } from './screen';

showResult(byId('result'));

import { startEntry } from './entry';

startEntry();

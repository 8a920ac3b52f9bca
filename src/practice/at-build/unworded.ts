import type { Reader } from '@/syllabus/items/item';
import type { Item } from '../item';

/** An item before it is worded for somebody: what is dear to find is found once for all languages. */
export type Unworded = (reader: Reader) => Item;

/*
 * Makes a phrase function for each of the four groups of texts, with the keys typed after
 * map.json.
 */
import map from 'texts:levels.map';
import run from 'texts:levels.run';
import tasks from 'texts:levels.tasks';
import test from 'texts:levels.test';
import { phrases } from '@/i18n/phrases';
import type all from '../texts/map.json';

/**
 * Keeps the key names, but widens each text to string.
 */
type Branch<Name extends keyof (typeof all)['levels']> = Record<keyof (typeof all)['levels'][Name], string>;

export const sayOnMap = phrases<Branch<'map'>>(map);
export const say = phrases<Branch<'run'>>(run);
export const sayTask = phrases<Branch<'tasks'>>(tasks);
export const sayInTest = phrases<Branch<'test'>>(test);

/*
 * Makes `say` for the frame's texts, its keys typed from the JSON.
 */
import texts from 'texts:practice.frame';
import { phrases } from '@/i18n/phrases';
import type all from '../texts/frame.json';

/**
 * Used for its keys only; the JSON is a type import and adds nothing at run time.
 */
type Frame = (typeof all)['practice']['frame'];

export const say = phrases<Record<keyof Frame, string>>(texts);

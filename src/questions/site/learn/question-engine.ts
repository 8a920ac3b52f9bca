/*
 * Creates the engine and sets it as `window.QE`, from which other page scripts take its parts.
 */
import type {} from '@/questions/components';
import { questionEngine } from '@/questions/engine';

window.QE = questionEngine();

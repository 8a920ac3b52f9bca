/*
 * Creates the vocabulary engine and puts it on the window as `KorvaVocab`.
 */
import { vocab } from '@/learner/vocab/vocab';

window.KorvaVocab = vocab();

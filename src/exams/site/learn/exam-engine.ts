/*
 * Publishes the exam engine as window.ExamEngine for scripts that don't import it.
 */
import { examEngine } from '@/exams/engine/engine';

window.ExamEngine = examEngine;

/*
 * Builds the exam catalogue and publishes it as window.ExamData for scripts that look it up there.
 */
import { examCatalogue } from '@/exams/catalogue/catalogue';

window.ExamData = examCatalogue();

/*
 * Publishes the exam service on the window, then sends kept exams at load and whenever the browser
 * comes back online.
 */
import { examService } from '@/exams/service';

const service = examService();
window.KorvaExamService = service;

void service.sendKept();
addEventListener('online', () => void service.sendKept());

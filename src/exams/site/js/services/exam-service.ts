import { examService } from '@/exams/service';
import { sendKeptExams } from '@/exams/to-send';

const service = examService();
window.KorvaExamService = service;

const send = () => void sendKeptExams(service);
send();
addEventListener('online', send);

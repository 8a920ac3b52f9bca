import { examService } from '@/exams/service';

window.KorvaExamService = examService();

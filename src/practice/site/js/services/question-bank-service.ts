/*
 * Creates one question bank service and shares it through the window.
 */
import { questionBankService } from '@/practice/quick/bank-service';

window.KorvaQuestionBankService = questionBankService();

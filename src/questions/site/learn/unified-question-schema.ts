import type {} from '@/questions/components';
import { isQuestion } from '@/questions/unified';

window.UnifiedQuestionSchema = { isQuestion };

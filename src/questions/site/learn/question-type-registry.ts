import type {} from '@/questions/components';
import { graders, type ResponseMode } from '@/questions/grading';

window.QuestionTypes = Object.keys(graders) as ResponseMode[];

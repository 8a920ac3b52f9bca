import type {} from '@/questions/components';
import { grade, saveWrong } from '@/questions/grader';

window.UnifiedGrader = { grade, saveWrong };

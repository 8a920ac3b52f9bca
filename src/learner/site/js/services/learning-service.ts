import { learningService } from '@/learner/learning-service';

window.KorvaLearningService = learningService();

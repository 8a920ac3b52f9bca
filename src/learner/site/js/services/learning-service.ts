/*
 * Creates one learning service, shared by the window and by `keepSending`.
 */
import { keepSending } from '@/learner/keep-sending';
import { learningService } from '@/learner/learning-service';

const service = learningService();
window.KorvaLearningService = service;
keepSending(service);

/*
 * Creates the training profile and puts it on the window for the page's other scripts.
 */
import { trainingProfile } from '@/learner/training-profile';

window.LearningProfile = trainingProfile();

/*
 * Creates the review service with its default connection and store, for use through the window.
 */
import { reviewService } from '@/learner/review-service';

window.KorvaReviewService = reviewService();

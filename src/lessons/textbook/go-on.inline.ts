/* Runs before anything shows. Whoever asks for no part of the book goes on with the lessons where they stopped. */
import { lessonAddress, lessonNow } from '@/lib/progress/lesson-now';

if (!location.hash) location.replace(lessonAddress(lessonNow()));

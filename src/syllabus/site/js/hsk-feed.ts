/*
 * Puts `feed` on the window, where `Feed` looks for it; without it the lists stay empty.
 */
import { feed } from '@/syllabus/feed/feed';

window.korvFeed = feed;

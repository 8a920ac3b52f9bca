/*
 * Publishes the mistakes functions as window.KorvaMistakes, where fetchPapers goes by the name
 * fetch.
 */
import { fetchPapers, tell } from '@/exams/mistakes';

window.KorvaMistakes = { fetch: fetchPapers, tell };

/*
 * Starts the technology assessment once the page is ready.
 */
import { startAssessment } from '@/discover/technology/assessment';
import { whenReady } from '@/lib/page/ready';

whenReady(startAssessment);

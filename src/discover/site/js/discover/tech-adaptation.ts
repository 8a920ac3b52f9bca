import { startAssessment } from '@/discover/technology/assessment';
import { whenReady } from '@/lib/ready';

whenReady(startAssessment);

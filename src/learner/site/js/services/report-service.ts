/*
 * Creates the report service with its default connection and store, for use through the window.
 */
import { reportService } from '@/learner/report-service';

window.KorvaReportService = reportService();

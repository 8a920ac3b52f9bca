/*
 * Starts the audit of the exam registry as soon as the script loads.
 */
import { startAudit } from '@/exams/registry/audit';

startAudit();

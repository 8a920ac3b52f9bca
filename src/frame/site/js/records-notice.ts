/*
 * Shows the records notice as soon as the script runs.
 */
import { showRecordsNotice } from '@/frame/records-notice/notice';

showRecordsNotice();

/*
 * Starts the countdown first, then the reminder box.
 */
import { startCountdown } from '@/discover/calendar/countdown';
import { startReminder } from '@/discover/calendar/reminder';

startCountdown();
startReminder();

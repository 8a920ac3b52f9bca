/*
 * Puts a messaging service on `window` as soon as the script runs.
 */
import { messagingService } from '@/requests/services/messaging-service';

window.KorvaMessagingService = messagingService();

/*
 * Shares one service, with default cloud and time limit, on `window`.
 */
import { aiService } from '@/assistant/service/ai-service';

window.KorvaAIService = aiService();

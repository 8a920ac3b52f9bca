/*
 * Puts a requirement service on `window` as soon as the script runs.
 */
import { requirementService } from '@/requests/services/requirement-service';

window.KorvaRequirementService = requirementService();

/*
 * Creates the content service when the script runs and shares it globally.
 */
import { contentService } from '@/cloud/content-service';

window.KorvaContentService = contentService();

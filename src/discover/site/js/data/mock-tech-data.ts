/*
 * Publishes the technology data on window for scripts loaded later.
 */
import { techData } from '@/discover/technology/data';

window.MockTechData = techData;

/*
 * Publishes the sample CRM data on window; the empty type import adds no run-time code.
 */
import type {} from '@/discover/crm/cloud-crm';
import { sampleCrm } from '@/discover/crm/sample';

window.MockCRMData = sampleCrm;

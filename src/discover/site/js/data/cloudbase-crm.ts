/*
 * Creates the cloud CRM and publishes it on window.
 */
import { cloudCrm } from '@/discover/crm/cloud-crm';

window.CloudBaseCRM = cloudCrm();

/*
 * Makes the backend's SDK available to page scripts as a global.
 */
import { sdk } from '../../../../backend/sdk/index';

window.cloudbase = sdk;

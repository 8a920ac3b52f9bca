/*
 * Shows the profile preview as soon as the script runs.
 */
import { showProfilePreview } from '@/accounts/profile-preview';

showProfilePreview();

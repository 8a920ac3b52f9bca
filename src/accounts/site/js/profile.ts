/*
 * Starts the profile screen as soon as the script runs.
 */
import { profileScreen } from '@/accounts/profile';

profileScreen();

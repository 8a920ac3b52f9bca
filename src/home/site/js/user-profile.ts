/*
 * Creates one user profile, exports it and hands its init to whenReady.
 */
import { userProfile } from '@/home/first-visit/user-profile';
import { whenReady } from '@/lib/page/ready';

export const UserProfile = userProfile();

whenReady(UserProfile.init);

import { userProfile } from '@/home/first-visit/user-profile';
import { whenReady } from '@/lib/ready';

export const UserProfile = userProfile();

whenReady(UserProfile.init);

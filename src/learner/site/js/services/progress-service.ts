/*
 * Puts on the window the service that `keepFollowing` returns.
 */
import { keepFollowing } from '@/learner/follow';

window.KorvaProgressService = keepFollowing();

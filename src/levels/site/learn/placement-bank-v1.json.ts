/*
 * Exports the bank of questions that the placement test fetches as JSON.
 */
import { placementBank } from '@/levels/placement/at-build/bank';

export { placementTest as guessesAt } from '@/levels/placement/at-build/asked';

export default placementBank();

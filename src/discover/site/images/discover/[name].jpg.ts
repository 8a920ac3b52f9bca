/*
 * Makes the site's photographs; the top-level await delays importers until they are ready.
 */
import { developed, photograph } from '@/discover/at-build/pictures/photograph';
import { photographs } from '@/discover/pictures';

export default await developed(photographs, photograph);

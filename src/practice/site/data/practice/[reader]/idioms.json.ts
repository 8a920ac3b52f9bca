/*
 * Puts `idiomsFor` through `forReaders` and exports what comes back.
 */
import { idiomsFor } from '@/practice/at-build/idioms';
import { forReaders } from '@/practice/at-build/readers';

export default forReaders(idiomsFor);
